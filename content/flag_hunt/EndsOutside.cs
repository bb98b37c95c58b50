namespace Content.FlagHunt;

/// <summary>A warning about a room goes as soon as he has left it.</summary>
sealed class EndsOutside : Component
{
    public string Room = "";

    protected override void OnFrame()
    {
        if (Engine.Room.At(GameManager.Instance!.player!.Position)?.Name != Room)
            Object.Active = false;
    }
}
