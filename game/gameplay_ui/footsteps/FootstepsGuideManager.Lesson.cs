using static InLevel;

/// Once, the house stands still until the player has tried the button, or goes on without it. That trail is free.
public partial class FootstepsGuideManager
{
    static readonly Key[] goingOn = [Key.W, Key.A, Key.S, Key.D, Key.Escape];

    [Required]
    public Button footstepsButtonTutorial = null!;

    [Required]
    public SceneObject FootstepstutorialPanel = null!;

    /// <summary>What else he could press meanwhile.</summary>
    public List<SceneObject?> ObjectsList = [];

    public SceneObject? tutorialPanelEnabler;
    public footstepsTutorialEnabler? footstepsTutorialEnabler_;

    public void Playtutorial()
    {
        footstepsButtonTutorial.Object.Active = FootstepstutorialPanel.Active = true;
        EnableDisableObjectList(false);
    }

    /// <summary>A player who knows the key gets this trail without the lesson. He keeps it for later where no way leads on.</summary>
    void GiveFreeTrail()
    {
        updatePath();
        if (!activePath && !footstepsButtonTutorial.Object.Active)
            return;
        EndLesson();
        Constant.LogDesignEvent("Footsteps:TutorialButton:Tap");
    }

    /// <summary>Whoever walks on isn't lost. He has read it, and the button stays.</summary>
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
