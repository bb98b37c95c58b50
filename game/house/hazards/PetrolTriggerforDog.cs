/// <summary>A corner of the dog's patrol.
/// The first time that the dog gets here, it turns back to its post, and the next corner takes over.</summary>
public class PetrolTriggerforDog : Component
{
    public SceneObject? Petrolpoint,
        lastpoint;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != "Dog" || other.Get<DogManager>() is not { } dog)
            return;
        dog.agent.Destination = dog.GuardPoint.Position;
        Petrolpoint.Switch(true);
        new[] { lastpoint, Object }.Switch(false);
    }
}
