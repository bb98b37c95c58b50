namespace Content.FlagHunt;

/// <summary>Hides a warning about a room as soon as the player has left that room.</summary>
sealed class EndsOutside : Component
{
    public string Room = "";

    protected override void OnFrame()
    {
        if (Engine.Room.At(GameManager.Instance!.player!.Position)?.Name != Room)
            Object.Active = false;
    }
}
