namespace Engine;

/// <summary>A button, pressed with the pointer or a key. The widgets on the same object give it its appearance.</summary>
public sealed class Button : Component, IPointerTarget
{
    public bool IsUsable = true;

    /// <summary>What a click does: the calls that come with the content, and the listeners that code adds and removes.</summary>
    public SceneEvent OnClick = new();

    /// <summary>Raised when the button goes down and when it comes up again, for things that happen while it is held.</summary>
    public SceneEvent OnDown = new(),
        OnUp = new();

    /// <summary>The key that presses the button while the button is shown and reachable.</summary>
    public Key Key;

    /// <summary>True if Escape presses the button too, not just its own key.</summary>
    public bool IsWayBack;

    /// <summary>True if the key clicks as soon as it goes down, for controls that are used in a hurry.</summary>
    public bool ClicksAtOnce;

    /// <summary>
    /// True if the button ignores presses until the player has had time to see it, and to see what his last press did.
    /// For things that he must not start by accident, or do twice with a double click.
    /// </summary>
    public bool MustBeSeen;

    /// <summary>
    /// True if presses count from the moment the button appears. For buttons whose key nobody presses for anything else just
    /// before, or which do no harm if they are pressed by accident.
    /// </summary>
    public bool IsReadyAtOnce;

    /// <summary>The picture that the image on the same object shows while the button is held.</summary>
    public Picture? HeldPicture;

    /// <summary>How far the button and everything on it move down while it is held, in canvas units.</summary>
    public float Sinks;

    /// <summary>The button whose handlers are running, or were the last to run.</summary>
    public static Button? LastPressed { get; internal set; }

    /// <summary>Raised when any button is pressed, before its own handlers run.</summary>
    public static event Action<Button>? Clicked;

    /// <summary>Played when the pointer moves onto any button, and when a button goes down.
    /// Buttons that click at once are controls used during play, and stay silent.</summary>
    public static AudioClip? OverSound,
        DownSound;

    /// <summary>The volume of all button sounds. Set by a mode whose sounds can be turned down.</summary>
    public static float Loudness = 1;

    /// <summary>True while the pointer or a key holds the button down.</summary>
    public bool IsHeld { get; internal set; }

    /// <summary>True while the free pointer is over the button, or the arrow keys have selected it.</summary>
    public bool IsPointedAt { get; private set; }

    internal Blended Sunk;
    internal int ChangedInStep;
    bool wasDown;

    /// <summary>Presses the button as a person would. Does nothing if the button isn't usable.</summary>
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
    /// Reports that the button went down or came up. It also comes up if it
    /// disappears from under the finger, so that whatever it started always ends.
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
