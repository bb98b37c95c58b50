using static InLevel;

/// Once, the house stands still until the player has tried the button. That trail is free.
public partial class FootstepsGuideManager
{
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
        Time.Scale = 0;
    }

    void GiveFreeTrail()
    {
        Time.Scale = 1;
        updatePath();
        PreferenceManager.FootstepsTutotialShown = true;
        tutorialButtonPressed();
        EnableDisableObjectList(true);
        Player.ResumePlayerMovementRotation();
        Constant.LogDesignEvent("Footsteps:TutorialButton:Tap");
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
