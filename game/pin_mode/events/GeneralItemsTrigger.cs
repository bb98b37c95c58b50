namespace PullTheString;

/// <summary>Raises its event some time after a beehive or something similar has touched this trigger.</summary>
public class GeneralItemsTrigger : Component
{
    public SceneEvent eventsOnEnable = new();
    public float delay;

    protected override void ContactBegan(Collider other)
    {
        if (other.Object.Layer == PinLayers.GeneralItems)
            Later(nameof(FireEvent), delay);
    }

    public void FireEvent() => eventsOnEnable.Invoke();
}
