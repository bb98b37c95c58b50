/// <summary>
/// Begins a match, and a new one for each rematch. Everything that belongs to a match lies under one object and goes
/// with it: the two players, the gift boxes, all pages and films, and whatever was going to happen later.
/// </summary>
public class Matches : Component
{
    /// <summary>A match as it was authored. It always stays hidden, because each match is a copy of it.</summary>
    [Required]
    public SceneObject original = null!;

    SceneObject? current;

    protected override void OnStart() => Begin();

    public GameManagerMultiplayer Begin()
    {
        // Removed at once, so that the next message from the other player already reaches the new match.
        if (current != null)
            World.RemoveNow(current);
        current = original.Clone(Object);
        current.Active = true;
        return current.InChildren<GameManagerMultiplayer>()!;
    }
}
