using Gloomhall_5;
using static InLevel;

/// <summary>The door of a cage or pen. Like a door of the house, it swings, shakes under a padlock and lets the teacher through.
/// But the player uses it as he would any other object, not as a door.</summary>
public class CageDoorInteraction : EnvironmentInteractable
{
    /// <summary>True if the player can use the door only once.</summary>
    public bool once;

    /// <summary>True if the door stays shut even for the teacher.</summary>
    public bool isTotallyClosed;
    public bool canOpenByTeacher = true;
    public float doorOpenTime = 2,
        doorCloseTime = 2;
    public bool isOpen,
        isLocked,
        isClosedDoor;
    public bool playOpenCloseSound = true;
    public bool isMainDoor;

    /// <summary>The leaves of the door, and their angles when open and when closed.</summary>
    public SceneObject? doorPivot,
        doorPivot2;
    public Vector3 doorOpeningValue,
        door2OpeningValue,
        doorClosingValue,
        door2ClosingValue;
    public SoundManager? soundObject;
    public HUD? mhud;
    public DoorLocked? LockOnDoor;
    public bool IsLevelTrigger;

    // Objects that are switched on or off when the door opens or closes, and their delays in seconds.
    public List<SceneObject?> objectsToEnableOnOpen = [],
        objectsToDisableOnOpen = [],
        objectsToEnableOnClose = [],
        objectsToDisableOnClose = [];
    public List<float> timeForEnableObjectsOnOpen = [],
        timeForDisableObjectsOnOpen = [],
        timeForEnableObjectsOnClose = [],
        timeForDisableObjectsOnClose = [];

    public Material? doorLockMaterial;
    public Vector3 Previousangle;

    DoorLeaves Leaves => new(doorPivot, doorPivot2);

    protected override void OnStart()
    {
        base.OnStart();
        soundObject = Hub.soundManager;
        mhud = Hub.mhud;
        Previousangle = doorPivot?.Angles ?? default;
    }

    // -- the player

    public override void OnInteraction() => InterActDoor();

    public void InterActDoor()
    {
        if (!isInteractable)
            return;
        if (isLocked)
        {
            Leaves.Rattle(soundObject);
            Economy.Say("Its padlock is shut! Find a key or a lock pick.");
            return;
        }
        ReportUse(Object);
        if (mhud?.multiplayerControlAdapter is { } match)
        {
            Logger.Log("Call in Interaction View");
            match.interactWithDoorLocal(Name);
        }
        if (isOpen)
            CloseDoor(false);
        else
        {
            DelayedSwitch.Run(this, objectsToEnableOnOpen, timeForEnableObjectsOnOpen, true);
            DelayedSwitch.Run(this, objectsToDisableOnOpen, timeForDisableObjectsOnOpen, false);
            OpenDoor(false, false);
        }
        isInteractable = !once;
    }

    /// <summary>Called when the other player of an online match has used the door.</summary>
    public void InterActDoorRemoteCall()
    {
        isOpen = !isOpen;
        if (isOpen)
            OpenDoorManually();
        else
            CloseDoorManually();
    }

    // -- opening and closing

    public bool IsOpenDoor() => isOpen;

    public virtual void OpenDoor(bool openedWithKey, bool TeacherOpening)
    {
        SetOpen(true, isHeard: !TeacherOpening);
        OpenDoorManually();
    }

    public virtual void CloseDoor(bool TeacherOpening)
    {
        SetOpen(false, isHeard: !TeacherOpening);
        CloseDoorManually();
        DelayedSwitch.Run(this, objectsToEnableOnClose, timeForEnableObjectsOnClose, true);
        DelayedSwitch.Run(this, objectsToDisableOnClose, timeForDisableObjectsOnClose, false);
    }

    public void OpenDoorManually() => Leaves.Open(doorOpeningValue, door2OpeningValue, doorOpenTime);

    public void CloseDoorManually() => Leaves.Close(doorClosingValue, door2ClosingValue, doorCloseTime);

    void SetOpen(bool open, bool isHeard)
    {
        isOpen = open;
        DoorLeaves.SwitchSides(Object, !open);
        if (isHeard && playOpenCloseSound)
            DoorLeaves.Creak(soundObject, open, isMainDoor);
    }

    // -- touched by the teacher, or by a copy with new settings that a level puts in the same place

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY && DoorLeaves.YieldToHer && !isTotallyClosed)
            OpenDoor(false, true);
        if (IsLevelTrigger || other.Get<DoorManual>() is not { IsLevelTrigger: true } wanted)
            return;
        objectsToEnableOnOpen = wanted.objectsToEnableOnOpen;
        objectsToDisableOnOpen = wanted.objectsToDisableOnOpen;
        timeForEnableObjectsOnOpen = wanted.timeForEnableObjectsOnOpen;
        timeForDisableObjectsOnOpen = wanted.timeForDisableObjectsOnOpen;
        wanted.Object.Active = false;
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY && DoorLeaves.YieldToHer)
            CloseDoor(true);
    }
}
