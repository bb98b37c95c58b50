using Gloomhall_5;
using static InLevel;

/// <summary>A place that moves the lessons on, but only once: when the player gets there, or after a while.</summary>
public class TutorialWayPoints : Component
{
    /// <summary>The analytics event to log; if empty, nothing is logged.</summary>
    public string eventToLog = "";

    /// <summary>If true, the current step ends here.</summary>
    public bool CompleteTutorial;

    public TutorialType tutorialToStart;

    /// <summary>True if the lessons move on when the player touches this.</summary>
    public bool useTrigger = true;

    /// <summary>True if the lessons move on after a while, even if the player doesn't touch this.</summary>
    public bool startEvent;

    /// <summary>If true, `tutorialToStart` isn't started for a player who has already done it.</summary>
    public bool checkPrefsBeforeStart;

    public bool hideInstructionPanels;

    [Fresh]
    public bool isEventLogged;

    /// <summary>Seconds until the lessons move on, counted from the player's touch
    /// or, with `startEvent`, from the moment this appears.</summary>
    public float waitBeforeTriggerEvent;

    public List<SceneObject?> objectsToEnable = [],
        objectsToDisable = [];
    public float enableTime,
        disableTime;

    protected override void OnStart()
    {
        if (startEvent)
            Later(nameof(StartEvent), waitBeforeTriggerEvent);
    }

    protected override void ContactBegan(Collider other)
    {
        if (!useTrigger || other.Tag != Constant.TAG.PLAYER)
            return;
        if (waitBeforeTriggerEvent > 0)
            Later(nameof(TutorialPointTriggerEvent), waitBeforeTriggerEvent);
        else
            TutorialPointTriggerEvent();
    }

    public void StartEvent()
    {
        EventLogging();
        CheckForTutoriail();
        ObjectsManipulation();
    }

    public virtual void TutorialPointTriggerEvent()
    {
        ObjectsManipulation();
        EventLogging();
        if (CompleteTutorial)
            TutorialsHandler.instance?.CompleteCurrentTutorial();
        if (hideInstructionPanels)
            Hub.mhud.HideInstructionPanels();
        CheckForTutoriail();
        Object.Active = false;
    }

    public void EventLogging()
    {
        if (eventToLog.Length == 0 || isEventLogged)
            return;
        isEventLogged = true;
        Constant.LogDesignEvent(eventToLog);
    }

    public void CheckForTutoriail()
    {
        if (!checkPrefsBeforeStart || !PreferenceManager.IsGivenTutorialPerformed(tutorialToStart))
            TutorialsHandler.instance?.StartTutorial(tutorialToStart);
    }

    public void ObjectsManipulation()
    {
        objectsToEnable.Switch(true);
        objectsToDisable.Switch(false);
    }
}
