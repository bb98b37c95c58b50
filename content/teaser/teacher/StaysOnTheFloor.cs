namespace Content.Teaser;

/// <summary>Keeps the foot of the office chair on the floor. It neither turns with her nor rises.</summary>
sealed class StaysOnTheFloor : Component
{
    protected override void OnLateFrame()
    {
        Position = Object.Root.Position;
        Rotation = Object.Root.Rotation;
    }
}
