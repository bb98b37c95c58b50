using static InLevel;

/// The lesson about footprints, which is given only once.
/// The game stops until the player either presses the footsteps button, which lays a free trail, or walks on.
public partial class FootstepsGuideManager
{
    static readonly Key[] goingOn = [Key.W, Key.A, Key.S, Key.D, Key.Escape];

    [Required]
    public Button footstepsButtonTutorial = null!;

    [Required]
    public SceneObject FootstepstutorialPanel = null!;

    /// <summary>All other buttons, which are hidden during the lesson.</summary>
    public List<SceneObject?> ObjectsList = [];

    public SceneObject? tutorialPanelEnabler;
    public footstepsTutorialEnabler? footstepsTutorialEnabler_;

    /// <summary>True if the footsteps key would lay a trail now. It lays none where the teacher would see him following it,
    /// and isn't needed for a trail that he has already paid for, because that one appears by itself.</summary>
    public bool CanShowTheWay => !IsPaid && Adviser.Now is { Move: Move.Go, Way.MeetsHer: false };

    public void Playtutorial()
    {
        footstepsButtonTutorial.Object.Active = FootstepstutorialPanel.Active = true;
        EnableDisableObjectList(false);
    }

    /// <summary>Lays the player's one free trail. If he already knows the key for it, he gets the trail without the lesson.
    /// If no trail can be laid here, he keeps the free one for later.</summary>
    void GiveFreeTrail()
    {
        updatePath();
        if (!activePath && !footstepsButtonTutorial.Object.Active)
            return;
        tutorialButtonPressed();
        Constant.LogDesignEvent("Footsteps:TutorialButton:Tap");
    }

    /// <summary>Ends the lesson when the player walks on. He has read it, isn't lost, and can still press the button later.</summary>
    void LetHimPass()
    {
        if (!footstepsButtonTutorial.Object.Active || !Array.Exists(goingOn, Input.WasPressed))
            return;
        Input.Take(Key.Escape);
        tutorialButtonPressed();
    }

    /// <summary>Ends the lesson for good.</summary>
    public void tutorialButtonPressed()
    {
        PreferenceManager.FootstepsTutotialShown = true;
        EnableDisableObjectList(true);
        footstepsButtonTutorial.Object.Active = false;
        footstepsButton.Object.Active = HasTarget;
        Later(nameof(disableTutorial), 2);
    }

    public void disableTutorial()
    {
        FootstepstutorialPanel.Active = false;
        Constant.LogDesignEvent("Footsteps:Tutorial:Complete");
    }

    public void EnableDisableObjectList(bool value) => ObjectsList.Switch(value);

    public void setTutorialEnabler() => tutorialPanelEnabler.Switch(true);
}
