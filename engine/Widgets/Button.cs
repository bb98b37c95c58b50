namespace Engine;

/// <summary>A button, pressed with the pointer or a key. The widgets on the same object make up its look.</summary>
public sealed class Button : Component, IPointerTarget
{
    public bool IsUsable = true;

    /// <summary>What a click does: the calls that come with the content, and the listeners that code adds and removes.</summary>
    public SceneEvent OnClick = new();

    /// <summary>Raised when the button goes down and when it comes up again, for things that last as long as it is held.</summary>
    public SceneEvent OnDown = new(),
        OnUp = new();

    /// <summary>Presses the button from the keyboard while it is shown and reachable.</summary>
    public Key Key;

    /// <summary>True if Escape presses it too, not just its own key.</summary>
    public bool IsWayBack;

    /// <summary>True if the key clicks as it goes down, not when it comes up again: for things that are done in a hurry.</summary>
    public bool ClicksAtOnce;

    /// <summary>
    /// True if the button ignores presses until the player has had time to see it, even on a page that he knows, and to see what his
    /// last press did. For things that he must not start by accident, or do twice with a double click.
    /// </summary>
    public bool MustBeSeen;

    /// <summary>What the image on the same object shows while the button is held.</summary>
    public Picture? HeldPicture;

    /// <summary>How far the button goes down while it is held, with everything on it; in canvas units.</summary>
    public float Sinks;

    /// <summary>The button whose handlers are running or ran last.</summary>
    public static Button? LastPressed { get; internal set; }

    /// <summary>Raised when any button is pressed, before its own handlers run.</summary>
    public static event Action<Button>? Clicked;

    /// <summary>Played when the pointer comes over any button, and when one goes down. Buttons
    /// that click at once are tools of the game and silent.</summary>
    public static AudioClip? OverSound,
        DownSound;

    /// <summary>How loud the sounds of buttons are. Set by a mode whose sounds can be turned down.</summary>
    public static float Loudness = 1;

    /// <summary>True while the pointer or a key holds the button down.</summary>
    public bool IsHeld { get; internal set; }

    /// <summary>True while the free pointer is over the button, or the arrow keys have chosen it.</summary>
    public bool IsPointedAt { get; private set; }

    internal Blended Sunk;
    internal int ChangedInStep;
    bool wasDown;

    /// <summary>Presses the button as a person would. Does nothing while the button isn't usable.</summary>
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

    /// <summary>
    /// Whatever began when the button was pressed ends when it is
    /// let go, even if the button disappears from under the finger.
    /// </summary>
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
