/// <summary>Food in the water. It attracts the fish.</summary>
public class PiranaFishRedirectWithFood : Component
{
    public SceneObject?[] piranafishes = [];

    protected override void OnEnabled()
    {
        foreach (var each in piranafishes)
            if (each?.Get<PiranaMove>() is { } fish)
            {
                // Must be cleared, or the fish's repeated redirecting would soon swap the food for
                // one of its usual points.
                fish.redDirecting = false;
                fish.CurrentRedirectPoint = Object;
                fish.moveSpeed = 5;
            }
    }
}
