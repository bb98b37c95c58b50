/// <summary>A terminal offers a button to who stands before it; what the button does is the level's affair.</summary>
public class ControlTerminal : Interactable
{
    public int DependencyObjectId;

    public override void OnInteraction() { }
}
