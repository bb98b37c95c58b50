/// <summary>A terminal that shows a button to a player in front of it. The level decides what the button does.</summary>
public class ControlTerminal : Interactable
{
    public int DependencyObjectId;

    public override void OnInteraction() { }
}
