using static InLevel;

/// The lesson about footprints: once, the house stands still until the player tries the button or walks on. That trail is free.
public partial class FootstepsGuideManager
{
    static readonly Key[] goingOn = [Key.W, Key.A, Key.S, Key.D, Key.Escape];

    [Required]
    public Button footstepsButtonTutorial = null!;

    [Required]
    public SceneObject FootstepstutorialPanel = null!;

    /// <summary>Everything else that he could press; hidden during the lesson.</summary>
    public List<SceneObject?> ObjectsList = [];

    public SceneObject? tutorialPanelEnabler;
    public footstepsTutorialEnabler? footstepsTutorialEnabler_;

    public void Playtutorial()
    {
        footstepsButtonTutorial.Object.Active = FootstepstutorialPanel.Active = true;
        EnableDisableObjectList(false);
    }

    /// <summary>Lays the free trail, even without the lesson if he knows the key.
    /// If no trail can be laid here, he keeps it for later.</summary>
    void GiveFreeTrail()
    {
        updatePath();
        if (!activePath && !footstepsButtonTutorial.Object.Active)
            return;
        EndLesson();
        Constant.LogDesignEvent("Footsteps:TutorialButton:Tap");
    }

    /// <summary>Ends the lesson when he walks on: he isn't lost, he has read it, and the button stays.</summary>
    void LetHimPass()
    {
        if (!footstepsButtonTutorial.Object.Active || !Array.Exists(goingOn, Input.WasPressed))
            return;
        Input.Take(Key.Escape);
        EndLesson();
    }

    void EndLesson()
    {
        PreferenceManager.FootstepsTutotialShown = true;
        tutorialButtonPressed();
        EnableDisableObjectList(true);
        Player.ResumePlayerMovementRotation();
    }

    public void tutorialButtonPressed()
    {
        footstepsButtonTutorial.Object.Active = false;
        footstepsButton.Object.Active = HasTarget;
        Later(nameof(disableTutorial), 2);
    }

    public void disableTutorial()
    {
        FootstepstutorialPanel.Active = false;
        Constant.LogDesignEvent("Footsteps:Tutorial:Complete");
    }

    public void EnableDisableObjectList(bool value)
    {
        ObjectsList.Switch(value);
        Hub.mhud.Toggle_MovementControls(value);
    }

    public void setTutorialEnabler() => tutorialPanelEnabler.Switch(true);
}
