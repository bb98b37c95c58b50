/// <summary>What all homing things fly to; the last one switched on.</summary>
public class ProjectileTarget : Component
{
    public static SceneObject? targetObject;

    protected override void OnEnabled() => targetObject = Object;
}
