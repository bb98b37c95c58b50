namespace Whiskrun;

/// <summary>The names of her states at the places of her round.</summary>
// csharpier-ignore
public enum Enemy_States
{
    Movement,
    Task1,
    Task2,
    Task3,
    Task4,
    Task5,
    Task6,
}

/// <summary>A place on her round, and what she does there.</summary>
public class WayPoint : Component
{
    /// <summary>Seconds before she sets out for it, and that she stays.</summary>
    public float waitTime = 0.5f,
        TaskTime = 7;

    public Enemy_States animationOnReach;

    /// <summary>What she says there, after a moment.</summary>
    public AudioClip? line;

    /// <summary>What she holds there.</summary>
    public SceneObject? prop;
}
