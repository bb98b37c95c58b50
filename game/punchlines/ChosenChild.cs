/// <summary>Of the children below it, one for each character, only the one stays that the player plays.</summary>
public class ChosenChild : Component
{
    static readonly string[] voices = ["jory_", "welna_"];

    /// <summary>The chosen child's own scream, giggle or ouch.</summary>
    public static string Voice(string sound) => voices[PreferenceManager.CurrentCharacterIndex] + sound;

    protected virtual int Chosen => PreferenceManager.CurrentCharacterIndex;

    // What beats look for must be gone before the first of them.
    protected override void OnWake()
    {
        var chosen = Object.Child(Math.Clamp(Chosen, 0, Object.ChildCount - 1));
        foreach (var other in Object.Children.Where(child => child != chosen).ToList())
            World.RemoveNow(other);
    }
}
