namespace PullTheString;

/// <summary>All people share one set of rules; this sets the switch that says whether they are for a child or an ape.</summary>
sealed class TellsKind : Component
{
    public void Tell(string kind) => Get<Animator>()!.Set(kind, true);
}
