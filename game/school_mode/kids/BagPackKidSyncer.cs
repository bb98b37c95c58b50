using badStundent;

/// <summary>Makes the classmates who tug at one bag start in step with each other.</summary>
public class BagPackKidSyncer : Component
{
    public string state = "";

    protected override void OnStart() => InChildren<Animator>()!.Act(state);
}
