/// <summary>A dot of the story board, which leads to its page.</summary>
public class ButtonAction : Component
{
    public void CallParentFunction() => InParents<Paging>()!.SetButtons(Name);
}
