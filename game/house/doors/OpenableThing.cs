using static InLevel;

namespace Gloomhall_5;

/// <summary>A cupboard, window, closet or fridge. Its leaves swing open or shut when it is used, unless a padlock is on it.</summary>
public abstract class OpenableThing : EnvironmentInteractable
{
    public AudioClip? openDoorSound,
        closeDoorSound;
    public SceneObject?[] door = [];

    /// <summary>The angles of each leaf when open. Its angles at the start count as closed.</summary>
    public Vector3[] doorOpenValue = [];

    [Fresh]
    public Vector3[] doorCloseValue = [];
    public bool isDoorOpen;
    public AudioSource? Sound;
    public WindowLocked? LockOnWindow;

    /// <summary>True while this is padlocked.</summary>
    public bool ChockeyLocked_;

    public ChockeyLocked? LockOnChockey;
    public SceneObject? CatPosition;

    // Objects that are switched on or off when this closes, and their delays in seconds.
    public List<SceneObject?> objectsToEnableOnClose = [],
        objectsToDisableOnClose = [];
    public List<float> timeForEnableObjectsOnClose = [],
        timeForDisableObjectsOnClose = [];

    /// <summary>The object that the footsteps guide leads to; null means this one.</summary>
    public SceneObject? footStepTargetTransform;

    protected override void OnStart()
    {
        base.OnStart();
        doorCloseValue = DoorLeaves.AnglesOf(door);
    }

    public override bool CanBeUsed => isInteractable && !ChockeyLocked_;

    public override void OnDetected(bool b)
    {
        if (!ChockeyLocked_)
            base.OnDetected(b);
    }

    public override void OnInteraction()
    {
        ReportUse(footStepTargetTransform);
        base.OnInteraction();
        SwitchOther();
        if (objectCollider.Exists())
            objectCollider.Enabled = isIterative;
        Sound?.Play();
        if (!ChockeyLocked_)
            OpenCloseDoor();
    }

    /// <summary>Switches other objects when this is opened or closed. Called before its doors or flaps move.</summary>
    protected virtual void SwitchOther()
    {
        if (!isDoorOpen)
            return;
        SwitchByFirstPlace(objectsToEnableOnClose, timeForEnableObjectsOnClose, true);
        SwitchByFirstPlace(objectsToDisableOnClose, timeForDisableObjectsOnClose, false);
    }

    /// <summary>Switches objects after their delays. An object that is listed twice gets its first delay both times.</summary>
    protected void SwitchByFirstPlace(List<SceneObject?> objects, List<float> delays, bool on)
    {
        foreach (var each in objects)
            Run(ObjectManipulation(each, DelayedSwitch.DelayAt(this, delays, objects.IndexOf(each)), on));
    }

    public void OpenCloseDoor()
    {
        PlayLeafSound();
        DoorLeaves.Turn(door, isDoorOpen ? doorCloseValue : doorOpenValue);
        isDoorOpen = !isDoorOpen;
    }

    /// <summary>Plays the sound of the leaves. Windows and cupboards have their own sounds.</summary>
    void PlayLeafSound()
    {
        var sounds = Hub.soundManager;
        if (itemName == ItemName.WINDOWS)
            Play("Window", SoundManager.SoundEfect.WINDOWOPENSOUND, SoundManager.SoundEfect.WINDOWCLOSESOUND);
        else if (itemName == ItemName.CABIN)
            Play("Cabin", SoundManager.SoundEfect.CABINOPENSOUND, SoundManager.SoundEfect.CABINCLOSESOUND);
        else
            sounds.PlaySingle(isDoorOpen ? closeDoorSound : openDoorSound, 1);

        void Play(string kind, SoundManager.SoundEfect open, SoundManager.SoundEfect close)
        {
            Logger.Log(kind + (isDoorOpen ? "CloseSound" : "OpenSound"));
            sounds.PlaySound(isDoorOpen ? close : open);
        }
    }
}
