using badStundent;

/// <summary>Starts those who tug at a bag in step with each other.</summary>
public class BagPackKidSyncer : Component
{
    public string state = "";

    protected override void OnStart() => InChildren<Animator>()!.Act(state);
}
