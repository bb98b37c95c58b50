namespace Engine;

/// <summary>Can be pressed with the pointer or its key. What it looks like is the widgets on its object.</summary>
public sealed class Button : Component, IPointerTarget
{
    public bool IsUsable = true;

    /// <summary>The calls that content bound and the listeners that code adds and removes.</summary>
    public SceneEvent OnClick = new();

    /// <summary>It goes down, and comes up again: for what lasts as long as it is held.</summary>
    public SceneEvent OnDown = new(),
        OnUp = new();

    /// <summary>Presses the button from the keyboard while it is shown and reachable.</summary>
    public Key Key;

    /// <summary>Escape presses it, beside its own key.</summary>
    public bool IsWayBack;

    /// <summary>The key clicks as it goes down, not when it comes up again: for what is done in a hurry.</summary>
    public bool ClicksAtOnce;

    /// <summary>
    /// It hears nothing until a person can have seen it, even where it comes up on a page that he knows, nor until he can have seen
    /// what his last press did. For what he must not start unawares, or do twice by a double click.
    /// </summary>
    public bool MustBeSeen;

    /// <summary>What the image on the same object shows while the button is held.</summary>
    public Picture? HeldPicture;

    /// <summary>How far it goes down, with all that is on it, while it is held; in canvas units.</summary>
    public float Sinks;

    /// <summary>The button whose handlers run now or ran last.</summary>
    public static Button? LastPressed { get; internal set; }

    /// <summary>Any button was pressed; its own handlers run after this.</summary>
    public static event Action<Button>? Clicked;

    /// <summary>Heard when the pointer comes over any button, and when one goes down; those that click at once are tools of the game and silent.</summary>
    public static AudioClip? OverSound,
        DownSound;

    /// <summary>How loud they are; a mode whose sounds can be turned down sets it.</summary>
    public static float Loudness = 1;

    /// <summary>The pointer or key holds it down.</summary>
    public bool IsHeld { get; internal set; }

    /// <summary>The free pointer is over it, or the arrow keys chose it.</summary>
    public bool IsPointedAt { get; private set; }

    internal Blended Sunk;
    internal int ChangedInStep;
    bool wasDown;

    /// <summary>Presses it as a person would; nothing happens while it is not usable.</summary>
    public void Click()
    {
        if (!IsUsable || !IsRunning)
            return;
        LastPressed = this;
        ChangedInStep = Time.Step;
        Clicked?.Invoke(this);
        OnClick.Invoke();
    }

    void IPointerTarget.PointerDown() => Hold(true);

    void IPointerTarget.PointerUp() => Hold(false);

    void IPointerTarget.PointerClicked() => Click();

    void IPointerTarget.PointerEntered()
    {
        IsPointedAt = true;
        Say(OverSound);
    }

    void IPointerTarget.PointerLeft() => IsPointedAt = false;

    /// <summary>What was begun by holding it ends with it, also when it is taken away from under the finger.</summary>
    void Hold(bool down)
    {
        if (wasDown == down || down && !IsUsable)
            return;
        wasDown = down;
        if (down)
            Say(DownSound);
        (down ? OnDown : OnUp).Invoke();
    }

    void Say(AudioClip? clip)
    {
        if (IsUsable && !ClicksAtOnce)
            Sound.Play(clip, Loudness, ignoresPause: true);
    }

    protected internal override void OnEnabled() => ChangedInStep = Time.Step;

    protected internal override void OnDisabled()
    {
        Hold(false);
        IsHeld = IsPointedAt = false;
    }
}
