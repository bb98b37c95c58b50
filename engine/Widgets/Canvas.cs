using System.Numerics;

namespace Engine;

/// <summary>A sheet over the picture that holds widgets. Its units are those of a window of the reference size.</summary>
public sealed class Canvas : Component
{
    public Vector2 Reference = new(1920, 1080);

    /// <summary>0 keeps the reference width, 1 its height, in between a mix; below 0 the smaller scale of both.</summary>
    public float MatchHeight = -1;

    /// <summary>Higher ones lie on top and get the pointer first.</summary>
    public int Order;

    /// <summary>Pixels of the window for one unit.</summary>
    public float Scale => throw new NotImplementedException();
}

/// <summary>Fades a widget with all below it, and can keep the pointer from them.</summary>
public sealed class FadeGroup : Component
{
    public float Alpha = 1;
    public bool TakesPointer = true;
}
