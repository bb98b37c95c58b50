namespace Engine;

/// <summary>Makes a figure follow its limp bodies while its animator is off.</summary>
sealed class Limpness : Component
{
    protected internal override void OnLateFrame() => Get<Figure>()?.FollowBodies();
}
