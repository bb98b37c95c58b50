/// <summary>Moves to another thing.</summary>
public class MoveToObject : MovePosition
{
    public SceneObject? targetObject;

    protected override void OnEnabled() => Go(targetObject?.Position);
}
