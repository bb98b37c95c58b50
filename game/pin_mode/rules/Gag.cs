namespace PullTheString;

/// <summary>One mishap of one character.
/// Its object holds everything that is seen and heard of the mishap, and is shown when it happens.</summary>
public sealed class Gag : Component
{
    public Characters Who;
    public Mishap Mishap;
    public AnimState Does;
    public AudioClip? Voice;

    /// <summary>What the popup says if this mishap loses the level.</summary>
    public string Why = "";
}
