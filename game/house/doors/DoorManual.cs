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

    /// <summary>The interact button is this door's.</summary>
    [Fresh]
    public bool isDetected;

    static bool IsSingleOrBot => CentralVariables.GAME_TYPE == CentralVariables.gType.single || CentralVariables.isLocalMultiplayer;

    protected override void OnStart()
    {
        soundObject = GameManager.Instance?.soundManager;
        mhud = GameManager.Instance?.mhud;
    }

    // -- the player

    public void InterActDoor()
    {
        if (!isInteractable)
            return;
        FootstepsGuideManager.instance?.DisableUsedFootsteps(false, footStepTargetTransform ?? Object);
        if (isLocked)
        {
            soundObject?.PlaySound(SoundManager.SoundEfect.DOORSHAKESOUND);
            foreach (var leaf in Leaves)
                Tween.ShakePosition(leaf, new(0, 0, 0.05f), new() { Time = 0.5f, Local = true });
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

    /// <summary>His eyes came to rest on it, or left it.</summary>
    public void Toggle_PlayerDoorActivity(bool b)
    {
        if (b && !isInteractable || GameManager.Instance?.mhud is not { } hud)
            return;
        hud.Toggle_Interact_Btn(b);
        if (!b)
        {
            isDetected = false;
            hud.interactButton?.OnClick.RemoveListener(InterActDoor);
        }
        else if (!isDetected)
        {
            isDetected = true;
            hud.interactButton?.OnClick.AddListener(InterActDoor);
        }
    }

    /// <summary>The other player of an online match used it.</summary>
    public void InterActDoorRemoteCall() => Swing(!isOpen);

    // -- opening and closing

    public virtual void OpenDoor(bool openedWithKey, bool TeacherOpening)
    {
        Sound(TeacherOpening, SoundManager.SoundEfect.OPEN_DOOR, SoundManager.SoundEfect.MAINDOOROPENSOUND);
        Swing(true);
        SwitchSides(false);
    }

    public virtual void CloseDoor(bool TeacherOpening)
    {
        Sound(TeacherOpening, SoundManager.SoundEfect.CLOSE_DOOR, SoundManager.SoundEfect.MAINDOORCLOSESOUND);
        Swing(false);
        DelayedSwitch.RunByFirstPlace(this, objectsToEnableOnClose, timeForEnableObjectsOnClose, true);
        DelayedSwitch.RunByFirstPlace(this, objectsToDisableOnClose, timeForDisableObjectsOnClose, false);
        SwitchSides(true);
    }

    public void OpenDoorManually()
    {
        Turn(doorPivot, doorOpeningValue, doorOpenTime);
        Turn(doorPivot2, door2OpeningValue, doorOpenTime);
    }

    public void CloseDoorManually()
    {
        Turn(doorPivot, doorClosingValue, doorCloseTime);
        Turn(doorPivot2, door2ClosingValue, doorCloseTime);
        foreach (var leaf in Leaves)
            if (leaf.Get<Collider>() is { } solid)
                solid.Enabled = true;
    }

    protected void Swing(bool open)
    {
        isOpen = open;
        if (open)
            OpenDoorManually();
        else
            CloseDoorManually();
    }

    void Turn(SceneObject? leaf, Vector3 value, float seconds)
    {
        if (!leaf.Exists())
            return;
        var options = new TweenOptions { Time = seconds, Local = true };
        if (slides)
            Tween.Move(leaf, value, options);
        else
            Tween.Rotate(leaf, value, options);
    }

    void Sound(bool teacher, SoundManager.SoundEfect plain, SoundManager.SoundEfect heavy)
    {
        if (teacher || !playOpenCloseSound)
            return;
        if (isMainDoor)
            Logger.Log("Main Gate Sound Played");
        soundObject?.PlaySound(isMainDoor ? heavy : plain);
    }

    /// <summary>While it stands open nobody changes the side to which it opens.</summary>
    void SwitchSides(bool on)
    {
        foreach (var side in Object.AllInChildren<OppositeSideDoorOpen>())
            if (side.Get<BoxCollider>() is { } volume)
                volume.Enabled = on;
    }

    IEnumerable<SceneObject> Leaves
    {
        get
        {
            if (doorPivot.Exists())
                yield return doorPivot;
            if (doorPivot2.Exists())
                yield return doorPivot2;
        }
    }

    public IEnumerator<Wait> ObjectManipulationOnDoor(SceneObject? obj, float time, bool enableStatus) =>
        DelayedSwitch.After(obj, time, enableStatus);

    /// <summary>The sills of all doors that he can't just open.</summary>
    public static List<Hurdle> Barred() =>
        [
            .. from door in World.FindAll<DoorManual>()
            where !door.isOpen && !door.IsLevelTrigger && (door.isLocked || !door.isInteractable)
            select new Hurdle(door.Position - door.Object.Right, door.Position + door.Object.Right),
        ];

    public bool IsOpenDoor() => isOpen;

    public void ToggleDoorLockStatus(bool status) => isLocked = status;

    public void EnableObstacleOfDoor() => SwitchObstacle(true);

    public void DisableObstacleOfDoor() => SwitchObstacle(false);

    /// <summary>Ways lead through doors, since she opens them; an obstacle makes them go round. The leaf stays solid either way.</summary>
    void SwitchObstacle(bool on)
    {
        foreach (var passable in Leaves.SelectMany(leaf => leaf.AllInChildren<Passable>()))
            passable.Enabled = !on;
        Navigation.Prepare();
    }

    // -- the teacher, and a level's settings

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag is Constant.TAG.ENEMY or Constant.TAG.Halvric && IsSingleOrBot)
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
        if (other.Tag == Constant.TAG.ENEMY && IsSingleOrBot)
            CloseDoor(true);
    }

    public void CheckForTeacher(string Tag)
    {
        if (canOpenByTeacher && Tag == Constant.TAG.ENEMY && CentralVariables.GAME_TYPE == CentralVariables.gType.single)
            Swing(!isOpen);
    }
}
