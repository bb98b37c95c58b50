namespace PullTheString;

public enum PinState
{
    CLOSE,
    OPEN,
    LOCK,
}

/// <summary>A pin that slides out when it is tapped, and rattles while it is locked or waits for another one.</summary>
public class PinHandler : Component, IPointerTarget
{
    public int pinID;
    public float openPinTime = 1;

    /// <summary>In world coordinates.</summary>
    public Vector3 openPosition;
    public Vector3 shakePosition;

    /// <summary>The pins that must be out first, and the pins that this one locks.</summary>
    public PinHandler[] preDependantPins = [],
        postDependantPins = [];
    public PinState pinState;
    public SceneEvent OnPinOpened = new();
    public float delayTime = 1;
    public SceneEvent OnPinOpenedEventDelay = new();

    public bool CanOpenPin => Array.TrueForAll(preDependantPins, static pin => pin.pinState == PinState.OPEN);

    public void PointerClicked()
    {
        if (References.Instance!.spawner.CoversLevel)
            return;
        if (pinState != PinState.CLOSE || !CanOpenPin)
        {
            SoundsManager.Instance?.PlaySound(SoundClipName.PIN_LOCKED);
            // A shake that began during a move would leave the pin stuck halfway.
            if (!Tween.IsRunningOn(Object))
                Tween.ShakePosition(Object, shakePosition, new() { Time = 0.5f });
            return;
        }
        pinState = PinState.OPEN;
        SoundsManager.Instance?.PlaySound(SoundClipName.PIN_PULLED);
        MovePin();
        OnPinOpened.Invoke();
        Later(nameof(OpenPinDelayEvent), delayTime);
        foreach (var pin in postDependantPins)
            pin.LockPin();
    }

    public void MovePin()
    {
        Tween.Stop(Object);
        Tween.Move(Object, openPosition, new() { Time = openPinTime, Ease = Ease.InQuad });
    }

    public void OpenPinDelayEvent() => OnPinOpenedEventDelay.Invoke();

    public void ResetPinStatus() => pinState = PinState.CLOSE;

    public void LockPin() => pinState = PinState.LOCK;

    public void DelayResetPinStatus(float delay) => Later(nameof(ResetPinStatus), delay);
}
