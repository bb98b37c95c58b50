namespace PullTheString;

/// <summary>One mishap of one person. Its object holds everything that can be seen and heard of it, and is shown when it happens.</summary>
public sealed class Gag : Component
{
    public Characters Who;
    public Mishap Mishap;
    public AnimState Does;
    public AudioClip? Voice;

    /// <summary>The popup says this if the mishap loses the level.</summary>
    public string Why = "";
}
