namespace Content.FlagHunt;

/// <summary>A warning about a room disappears as soon as the player has left that room.</summary>
sealed class EndsOutside : Component
{
    public string Room = "";

    protected override void OnFrame()
    {
        if (Engine.Room.At(GameManager.Instance!.player!.Position)?.Name != Room)
            Object.Active = false;
    }
}
