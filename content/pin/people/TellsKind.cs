namespace PullTheString;

/// <summary>All people share one set of animation rules.
/// This component sets the switch that says whether the rules for a child or an ape apply.</summary>
sealed class TellsKind : Component
{
    public void Tell(string kind) => Get<Animator>()!.Set(kind, true);
}
