namespace Engine;

/// <summary>Shows how the limp body lies while its animator is off.</summary>
sealed class Limpness : Component
{
    protected internal override void OnLateFrame() => Get<Figure>()?.FollowBodies();
}
