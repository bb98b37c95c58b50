namespace Engine;

/// <summary>Moves a figure's bones with its falling ragdoll while no animator poses the figure.</summary>
sealed class Limpness : Component
{
    protected internal override void OnLateFrame() => Get<Figure>()?.FollowBodies();
}
