/*
 * Checks a five-digit code one digit at a time. Each accepted call of userLockCode turns the dial,
 * compares the digit with the one at the same place in unlockCode, and then shows a tick or counts
 * a mistake. The try ends at the fifth digit or the second mistake, and the dial closes in both
 * cases. OnEnabled clears the entered code and both counts, so each opening is a new try.
 */
using Gloomhall_5;

/// <summary>A dial lock with five digits. Each right digit gets a tick; the second wrong one sets off the alarm.</summary>
public class knob2D : Component
{
    const int Digits = 5,
        Mistakes = 2,
        DegreesPerDigit = 36;

    /// <summary>Turns the dial.</summary>
    [Required]
    public RotateTween rotateTween = null!;

    public string unlockCode = "38162",
        unlockUserCode = "";
    public int counter;
    public SceneObject? failPoint;

    /// <summary>Swings the door open.</summary>
    public RotateTween? SuccessPoint;
    public SceneObject? knob2DCanvas,
        LockHolder;
    /// <summary>
    /// Indexed by the place in the code, so it needs an object for each of the five digits.
    /// </summary>
    public SceneObject[] TicksArr = [];
    public SceneObject? RedCirc;
    public int WrongAttempts;
    public InteractableDoor? interactableDoor;
    public AudioSource? audioSource;

    /// <summary>The sounds of success and of the alarm.</summary>
    public AudioClip?[] clips = [];
    public SceneObject? WarningPanel;

    protected override void OnEnabled()
    {
        TicksArr.Switch(false);
        new[] { RedCirc, WarningPanel }.Switch(false);
        unlockUserCode = "";
        counter = WrongAttempts = 0;
    }

    public void userLockCode(string knobValue)
    {
        // The dial stays up for half a second after the try has ended, and a press in that time
        // must not index past the code.
        if (counter >= Digits || WrongAttempts >= Mistakes)
            return;
        unlockUserCode += knobValue;
        TurnTo(int.Parse(knobValue));
        if (unlockCode[counter] == knobValue[0])
            TicksArr[counter].Active = true;
        else
            Mistake();

        Logger.Log(counter + "countervalue before iteration");
        counter++;
        Logger.Log(counter + "countervalue after iteration");
        if (counter == Digits && unlockCode.Trim() == unlockUserCode.Trim())
            Unlock();
        // Entering 38163 gives four ticks and one mistake, so the dial closes with neither the
        // door opened nor the alarm set off.
        if (counter == Digits || WrongAttempts == Mistakes)
            Run(OnSuccess());
    }

    public void BackButton() => new[] { WarningPanel, knob2DCanvas }.Switch(false);

    public IEnumerator<Wait> Warning()
    {
        WarningPanel.Switch(true);
        yield return Wait.Seconds(1.5f);
        WarningPanel.Switch(false);
    }

    /// <summary>Closes the dial, whether or not the player found the code.</summary>
    public IEnumerator<Wait> OnSuccess() => DelayedSwitch.After(Object, 0.5f, false);

    void TurnTo(int digit)
    {
        // Ten digits share the full circle, so 3 turns the dial to 108 degrees.
        rotateTween.endRotation = new(0, 0, digit * DegreesPerDigit);
        rotateTween.Enabled = true;
        rotateTween.Enabled = false;
    }

    void Mistake()
    {
        RedCirc.Switch(true);
        Run(Warning());
        if (++WrongAttempts < Mistakes)
            return;
        failPoint.Switch(true);
        Play(clips.ElementAtOrDefault(1));
    }

    void Unlock()
    {
        Play(clips.ElementAtOrDefault(0));
        if (interactableDoor.Exists())
            interactableDoor.isInteractable = false;
        if (SuccessPoint.Exists())
            SuccessPoint.Enabled = true;
    }

    void Play(AudioClip? clip)
    {
        audioSource?.Stop();
        audioSource?.PlayOnce(clip);
    }
}
