/// <summary>A corner of the dog's round. The dog turns back to its post here, once, and then the next corner takes over.</summary>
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
