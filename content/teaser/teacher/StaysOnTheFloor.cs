namespace Content.Teaser;

/// <summary>The foot of her chair, which neither turns with her nor rises.</summary>
sealed class StaysOnTheFloor : Component
{
    protected override void OnLateFrame()
    {
        Position = Object.Root.Position;
        Rotation = Object.Root.Rotation;
    }
}
