using System.Numerics;

namespace Engine;

/// <summary>A knob on a bar. The object's child "Fill" grows and "Knob" moves with the value.</summary>
public sealed class Slider : Component, IPointerTarget
{
    [Authored]
    float value;

    public float Min,
        Max = 1;
    public bool IsUsable = true;

    /// <summary>True while the free pointer is over the slider, or the arrow keys have selected it.</summary>
    public bool IsPointedAt { get; private set; }

    /// <summary>Raised whenever the value changes, whether by the player or by code.</summary>
    public SceneEvent OnChanged = new();

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, MathF.Min(Min, Max), MathF.Max(Min, Max));
            if (value == this.value)
                return;
            this.value = value;
            Show();
            if (IsRunning)
                OnChanged.Invoke();
        }
    }

    public float Share => Max == Min ? 0 : (value - Min) / (Max - Min);

    protected internal override void OnWake() => Show();

    void Show()
    {
        if (Object?.Below("Fill") is { } fill)
        {
            if (fill.Get<Image>() is { Fill: not FillKind.None } image)
                image.FillAmount = Share;
            else if (fill.Get<Rect>() is { } rect)
                rect.AnchorMax = rect.AnchorMax with { X = Share };
        }
        if (Object?.Below("Knob")?.Get<Rect>() is { } knob)
        {
            knob.AnchorMin = knob.AnchorMin with { X = Share };
            knob.AnchorMax = knob.AnchorMax with { X = Share };
        }
    }

    protected internal override void OnDisabled() => IsPointedAt = false;

    void FollowPointer()
    {
        if (!IsUsable || WidgetLayer.ShareAt(Object, Input.Pointer) is not { } at)
            return;
        Value = Min + (Max - Min) * Math.Clamp(at.X, 0, 1);
    }

    bool IPointerTarget.TakesDrag => IsUsable;

    void IPointerTarget.PointerEntered() => IsPointedAt = true;

    void IPointerTarget.PointerLeft() => IsPointedAt = false;

    void IPointerTarget.PointerDown() => FollowPointer();

    void IPointerTarget.Dragged(Vector2 by) => FollowPointer();
}
