using static InLevel;

namespace Gloomhall_5;

/// <summary>A cupboard, window, closet or fridge: its leaves turn open and shut at a touch. A padlock on it keeps it shut.</summary>
public abstract class OpenableThing : EnvironmentInteractable
{
    public AudioClip? openDoorSound,
        closeDoorSound;
    public SceneObject?[] door = [];

    /// <summary>How each leaf stands when open; how it stands at the start counts as closed.</summary>
    public Vector3[] doorOpenValue = [];

    [Fresh]
    public Vector3[] doorCloseValue = [];
    public bool isDoorOpen;
    public AudioSource? Sound;
    public WindowLocked? LockOnWindow;

    /// <summary>A padlock hangs on it.</summary>
    public bool ChockeyLocked_;

    public ChockeyLocked? LockOnChockey;
    public SceneObject? CatPosition;

    // What closing it switches, with delays beside it.
    public List<SceneObject?> objectsToEnableOnClose = [],
        objectsToDisableOnClose = [];
    public List<float> timeForEnableObjectsOnClose = [],
        timeForDisableObjectsOnClose = [];

    /// <summary>What the footsteps guide knows this by; the object itself when unset.</summary>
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

    /// <summary>What follows a use, before the leaves turn.</summary>
    protected virtual void SwitchOther()
    {
        if (!isDoorOpen)
            return;
        SwitchByFirstPlace(objectsToEnableOnClose, timeForEnableObjectsOnClose, true);
        SwitchByFirstPlace(objectsToDisableOnClose, timeForDisableObjectsOnClose, false);
    }

    /// <summary>An object that is listed twice takes the delay of its first place both times.</summary>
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

    /// <summary>Windows and cabins have sounds of their own.</summary>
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
