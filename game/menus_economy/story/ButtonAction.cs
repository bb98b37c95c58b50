/// <summary>A dot on the story board that leads to its page.</summary>
public class ButtonAction : Component
{
    public void CallParentFunction() => InParents<Paging>()!.SetButtons(Name);
}
