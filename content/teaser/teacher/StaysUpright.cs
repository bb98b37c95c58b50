namespace Content.Teaser;

/// <summary>Keeps a thing upright:
/// it moves with her hand but doesn't tip with it, so that its best side stays towards the player.</summary>
sealed class StaysUpright : Component
{
    protected override void OnLateFrame() => Rotation = Object.Root.Rotation;
}
