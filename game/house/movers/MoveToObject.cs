/// <summary>Moves to another object each time it is shown.</summary>
public class MoveToObject : MovePosition
{
    public SceneObject? targetObject;

    protected override void OnEnabled() => Go(targetObject?.Position);
}
