namespace Engine;

/// <summary>Fades a widget and everything below it, and can make them ignore the pointer.</summary>
public sealed class FadeGroup : Component
{
    public float Alpha = 1;
    public bool TakesPointer = true;

    internal Blended Drawn;
}
