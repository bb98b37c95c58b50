namespace PullTheString;

/// <summary>One mishap of one person. Its object holds all that is seen and heard of it, and is shown when it happens.</summary>
public sealed class Gag : Component
{
    public Characters Who;
    public Mishap Mishap;
    public AnimState Does;
    public AudioClip? Voice;

    /// <summary>Told on the popup if the level is lost by it.</summary>
    public string Why = "";
}
