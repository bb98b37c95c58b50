using badStundent;

/// <summary>Starts a classmate's clip as soon as he appears.
/// Two classmates who tug at one bag therefore move in time with each other.</summary>
public class BagPackKidSyncer : Component
{
    public string state = "";

    protected override void OnStart() => InChildren<Animator>()!.Act(state);
}
