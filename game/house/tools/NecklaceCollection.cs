/// <summary>Takes the necklace off her neck.</summary>
public class NecklaceCollection : ToolCollection
{
    protected override void OnEnabled() => mObject = World.WithTag("Necklace");
}
