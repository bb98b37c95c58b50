/// <summary>Some time after this is switched on, shows part of a thing in the house, but only if another thing is there.</summary>
public class OnEnableObjectManipulation : Component
{
    public float time_;
    public string ObjFindName = "";
    public int childNoToManipulate;
    public SceneObject? ObjToCompair,
        temp;

    protected override void OnEnabled() => Run(OnEnableObjectManipulate());

    public IEnumerator<Wait> OnEnableObjectManipulate()
    {
        yield return Wait.Seconds(time_);
        if (ObjToCompair is not { Active: true })
            yield break;
        temp = World.WithName(ObjFindName);
        if (temp != null && childNoToManipulate < temp.ChildCount)
            temp.Child(childNoToManipulate).Active = true;
    }
}
