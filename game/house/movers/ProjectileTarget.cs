/// <summary>The target of all homing projectiles. If there are several, the last one switched on counts.</summary>
public class ProjectileTarget : Component
{
    public static SceneObject? targetObject;

    protected override void OnEnabled() => targetObject = Object;
}
