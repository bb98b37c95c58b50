/// <summary>Has a child object for each playable character, and keeps only the player's. In a match, it keeps the thief's.</summary>
public class ChosenChild : Component
{
    static readonly string[] voices = ["jory_", "welna_"];

    /// <summary>The index of the chosen child. In a match it may be the other player's.</summary>
    public static int Index => GameManagerMultiplayer.Instance?.thiefsChild ?? PreferenceManager.CurrentCharacterIndex;

    /// <summary>The chosen child's own scream, giggle or ouch.</summary>
    public static string Voice(string sound) => voices[Index] + sound;

    // The other children must be gone before the first beat, so that no beat finds them.
    protected override void OnWake()
    {
        var chosen = Object.Child(Math.Clamp(Index, 0, Object.ChildCount - 1));
        foreach (var other in Object.Children.Where(child => child != chosen).ToList())
            World.RemoveNow(other);
    }
}
