using badStundent;

/// <summary>Starts the same clip for all classmates who tug at one bag, so that they move in time with each other.</summary>
public class BagPackKidSyncer : Component
{
    public string state = "";

    protected override void OnStart() => InChildren<Animator>()!.Act(state);
}
