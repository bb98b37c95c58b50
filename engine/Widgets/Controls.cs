using System.Numerics;

namespace Engine;

/// <summary>A knob on a bar. The object's child "Fill" grows and "Knob" moves with the value.</summary>
public sealed class Slider : Component, IPointerTarget
{
    public float Min, Max = 1;
    public float Value { get; set; }
    public bool IsUsable = true;
    public SceneEvent OnChanged = new();
}

/// <summary>A switch. Of those in one group exactly one is on.</summary>
public sealed class Toggle : Component, IPointerTarget
{
    public string? Group;
    public bool IsUsable = true;
    public bool IsOn { get; set; }
    public SceneEvent OnChanged = new();

    /// <summary>Changes it without raising <see cref="OnChanged"/>.</summary>
    public void SetSilently(bool on) => throw new NotImplementedException();
}

/// <summary>Shows a part of a larger child, moved by wheel and drag.</summary>
public sealed class ScrollView : Component, IPointerTarget
{
    public SceneObject? Inside;
    public bool MovesAcross, MovesUp = true;

    /// <summary>0 to 1 from left to right and from bottom to top.</summary>
    public Vector2 At { get; set; }
}

/// <summary>Puts its children in a row, a column or a grid.</summary>
public sealed class Arrange : Component
{
    public bool Down;
    public int Columns;
    public float Gap = 12;
    public Vector4 Padding;
    public bool FitsItself;
}

/// <summary>The stick that moves the player: dragged with the pointer, or fed by keys. It reads 0 while it is hidden.</summary>
public sealed class Joystick : Component, IPointerTarget
{
    public Key Up = Key.W, Down = Key.S, Left = Key.A, Right = Key.D;
    public float Horizontal => 0;
    public float Vertical => 0;
}

/// <summary>The pad that turns the view: dragged, or fed by the captured pointer. It reads 0 while it is hidden.</summary>
public sealed class LookPad : Component, IPointerTarget
{
    /// <summary>Axis value for a move of one pixel in a step.</summary>
    public float PerPixel = 0.015f;

    public float Horizontal => 0;
    public float Vertical => 0;
    public bool IsTouched => false;
    public event Action? Touched { add { } remove { } }
    public event Action? Lifted { add { } remove { } }
}
