/// <summary>A door of the house: the player opens it with the interact button, the teacher by walking up to it. With a padlock on it, it only shakes for him.</summary>
public class DoorManual : Component
{
    public bool isInteractable = true;

    /// <summary>He can use it one single time.</summary>
    public bool once;

    /// <summary>She doesn't open it either.</summary>
    public bool isTotallyClosed;

    public bool canOpenByTeacher = true;
    public float doorOpenTime = 2,
        doorCloseTime = 2;
    public bool isOpen,
        isLocked,
        isClosedDoor;
    public bool playOpenCloseSound = true;

    /// <summary>A heavy one, with sounds of its own.</summary>
    public bool isMainDoor;

    public SceneObject? trapPlacingPoint;

    /// <summary>The leaves; the second is there in double doors.</summary>
    public SceneObject? doorPivot,
        doorPivot2;

    /// <summary>The leaves run aside, and the values below are places in place of angles.</summary>
    public bool slides;

    /// <summary>How the leaves stand when open and when closed.</summary>
    public Vector3 doorOpeningValue,
        door2OpeningValue,
        doorClosingValue,
        door2ClosingValue;

    public SoundManager? soundObject;
    public HUD? mhud;
    public Gloomhall_5.DoorLocked? LockOnDoor;

    /// <summary>Brings a level's settings to the door of the house that it touches.</summary>
    public bool IsLevelTrigger;

    // What opening and closing it switches, with delays beside it.
    public List<SceneObject?> objectsToEnableOnOpen = [],
        objectsToDisableOnOpen = [];
    public List<float> timeForEnableObjectsOnOpen = [],
        timeForDisableObjectsOnOpen = [];
    public List<SceneObject?> objectsToEnableOnClose = [],
        objectsToDisableOnClose = [];
    public List<float> timeForEnableObjectsOnClose = [],
        timeForDisableObjectsOnClose = [];

    /// <summary>What the footsteps guide knows this by; the door itself when unset.</summary>
    public SceneObject? footStepTargetTransform;

    DoorLeaves Leaves => new(doorPivot, doorPivot2, slides);

    protected override void OnStart()
    {
        // The house also stands empty, to be looked at.
        soundObject = GameManager.Instance?.soundManager;
        mhud = GameManager.Instance?.mhud;
    }

    // -- the player

    /// <summary>A lock holds whoever comes from outdoors or from the hall. From within it opens by its latch: nobody is ever shut in.</summary>
    public bool HoldsHim => isLocked && !isOpen && Vector3.Dot(GameManager.Instance!.player!.Position - Position, Object.Forward) > 0;

    public void InterActDoor()
    {
        if (!isInteractable)
            return;
        FootstepsGuideManager.instance?.DisableUsedFootsteps(false, footStepTargetTransform ?? Object);
        if (HoldsHim)
        {
            Leaves.Rattle(soundObject);
            return;
        }
        if (isOpen)
            CloseDoor(false);
        else
        {
            DelayedSwitch.RunByFirstPlace(this, objectsToEnableOnOpen, timeForEnableObjectsOnOpen, true);
            DelayedSwitch.RunByFirstPlace(this, objectsToDisableOnOpen, timeForDisableObjectsOnOpen, false);
            OpenDoor(false, false);
        }
        if (once)
            isInteractable = false;
    }

    /// <summary>The other player of an online match used it.</summary>
    public void InterActDoorRemoteCall() => Swing(!isOpen);

    // -- opening and closing

    public virtual void OpenDoor(bool openedWithKey, bool TeacherOpening)
    {
        if (playOpenCloseSound && !TeacherOpening)
            DoorLeaves.Creak(soundObject, opens: true, isMainDoor);
        Swing(true);
        DoorLeaves.SwitchSides(Object, false);
    }

    public virtual void CloseDoor(bool TeacherOpening)
    {
        if (playOpenCloseSound && !TeacherOpening)
            DoorLeaves.Creak(soundObject, opens: false, isMainDoor);
        Swing(false);
        DelayedSwitch.RunByFirstPlace(this, objectsToEnableOnClose, timeForEnableObjectsOnClose, true);
        DelayedSwitch.RunByFirstPlace(this, objectsToDisableOnClose, timeForDisableObjectsOnClose, false);
        DoorLeaves.SwitchSides(Object, true);
    }

    public void OpenDoorManually() => Leaves.Open(doorOpeningValue, door2OpeningValue, doorOpenTime);

    public void CloseDoorManually() => Leaves.Close(doorClosingValue, door2ClosingValue, doorCloseTime);

    protected void Swing(bool open)
    {
        isOpen = open;
        if (open)
            OpenDoorManually();
        else
            CloseDoorManually();
    }

    public IEnumerator<Wait> ObjectManipulationOnDoor(SceneObject? obj, float time, bool enableStatus) =>
        DelayedSwitch.After(obj, time, enableStatus);

    bool IsShutToHim => !IsLevelTrigger && (isLocked || !isInteractable);

    bool IsBarred => !isOpen && IsShutToHim;

    /// <summary>The sills of all doors that he can't just open.</summary>
    public static List<Hurdle> Barred() => [.. from door in World.FindAll<DoorManual>() where door.IsBarred select door.Sill()];

    /// <summary>The sills of all locked doors, even of one that she holds open just now.</summary>
    public static List<Hurdle> Locked() => [.. from door in World.FindAll<DoorManual>() where door.IsShutToHim select door.Sill()];

    /// <summary>The sills of the doors of a room.</summary>
    /// <param name="detour">Metres that one rather walks than through it.</param>
    public static IEnumerable<Hurdle> Into(Room room, float detour) =>
        from door in World.FindAll<DoorManual>()
        where room.IsBeside(door.Position + Vector3.UnitY)
        select door.Sill() with
        {
            Cost = detour / 2,
        };

    /// <summary>Whoever is sent to a locked door comes to it from where he can unlock it. Any other place stays as it is.</summary>
    public static Vector3 BeforeTheLock(Vector3 place)
    {
        const float Near = 0.6f,
            AStep = 0.9f;
        var door = World.FindAll<DoorManual>().Find(door => door.IsBarred && Vector3.Distance(door.Position, place) < Near);
        return door == null ? place : door.Position + door.Object.Forward * AStep;
    }

    Hurdle Sill() => new(Position - Object.Right, Position + Object.Right);

    public bool IsOpenDoor() => isOpen;

    public void ToggleDoorLockStatus(bool status) => isLocked = status;

    public void EnableObstacleOfDoor() => SwitchObstacle(true);

    public void DisableObstacleOfDoor() => SwitchObstacle(false);

    /// <summary>Ways lead through doors, since she opens them; an obstacle makes them go round. The leaf stays solid either way.</summary>
    void SwitchObstacle(bool on)
    {
        foreach (var passable in Leaves.Each.SelectMany(leaf => leaf.AllInChildren<Passable>()))
            passable.Enabled = !on;
        Navigation.Prepare();
    }

    // -- the teacher, and a level's settings

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag is Constant.TAG.ENEMY or Constant.TAG.Halvric && DoorLeaves.YieldToHer)
        {
            if (!isTotallyClosed)
                OpenDoor(false, true);
        }
        else if (!IsLevelTrigger && other.Get<DoorManual>() is { IsLevelTrigger: true } wanted)
        {
            isInteractable = wanted.isInteractable;
            objectsToEnableOnOpen = wanted.objectsToEnableOnOpen;
            timeForEnableObjectsOnOpen = wanted.timeForEnableObjectsOnOpen;
            objectsToDisableOnOpen = wanted.objectsToDisableOnOpen;
            timeForDisableObjectsOnOpen = wanted.timeForDisableObjectsOnOpen;
            wanted.Object.Active = false;
        }
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY && DoorLeaves.YieldToHer)
            CloseDoor(true);
    }

    public void CheckForTeacher(string Tag)
    {
        if (canOpenByTeacher && Tag == Constant.TAG.ENEMY && CentralVariables.GAME_TYPE == CentralVariables.gType.single)
            Swing(!isOpen);
    }
}
