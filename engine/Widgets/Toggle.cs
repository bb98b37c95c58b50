namespace Engine;

/// <summary>A switch. In a group, exactly one switch is on. The object's child "On" is shown while the switch is on.</summary>
public sealed class Toggle : Component, IPointerTarget
{
    [Authored]
    bool isOn;

    /// <summary>Toggles with the same group name under the same parent belong together.</summary>
    public string? Group;

    public bool IsUsable = true;

    /// <summary>Raised when the toggle is switched on or off.</summary>
    public SceneEvent OnChanged = new();

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            SetSilently(value);
            if (IsRunning)
                OnChanged.Invoke();
            if (value)
                SwitchOthersOff();
        }
    }

    /// <summary>Switches the toggle without raising <see cref="OnChanged"/>.</summary>
    public void SetSilently(bool on)
    {
        isOn = on;
        Show();
    }

    protected internal override void OnWake() => Show();

    void Show()
    {
        if (Object?.Child("On") is { } mark)
            mark.Active = isOn;
    }

    void SwitchOthersOff()
    {
        if (Group == null || Object?.Parent is not { } parent)
            return;
        foreach (var each in parent.Children)
            if (each != Object && each.Get<Toggle>() is { } other && other.Group == Group)
                other.IsOn = false;
    }

    void IPointerTarget.PointerClicked()
    {
        if (IsUsable && (Group == null || !isOn))
            IsOn = !isOn;
    }
}
