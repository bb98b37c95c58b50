/// <summary>Takes the necklace off the teacher's neck.</summary>
public class NecklaceCollection : ToolCollection
{
    protected override void OnEnabled() => mObject = World.WithTag("Necklace");
}
