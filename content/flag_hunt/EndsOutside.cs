namespace Content.FlagHunt;

/// <summary>Hides the warning that the teacher is coming as soon as the player has left the room that she is coming to.</summary>
sealed class EndsOutside : Component
{
    public string Room = "";

    protected override void OnFrame()
    {
        if (Engine.Room.At(GameManager.Instance!.player!.Position)?.Name != Room)
            Object.Active = false;
    }
}
