namespace Content.Teaser;

/// <summary>Keeps a thing upright, with its best side towards the player, however her hand or head is tipped.</summary>
sealed class StaysUpright : Component
{
    protected override void OnLateFrame() => Rotation = Object.Root.Rotation;
}
