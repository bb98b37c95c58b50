/// <summary>A door of the house. The player opens it with the interact button, and the teacher by walking up to it.
/// A padlocked door only shakes when he tries to open it.</summary>
public class DoorManual : Component
{
    public bool isInteractable = true;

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

    /// <summary>True for a heavy door, which has its own sounds.</summary>
    public bool isMainDoor;

    public SceneObject? trapPlacingPoint;

    /// <summary>The leaves; only double doors have a second one.</summary>
    public SceneObject? doorPivot,
        doorPivot2;

    /// <summary>True if the leaves slide aside. The values below are then positions, not angles.</summary>
    public bool slides;

    /// <summary>The angles of the leaves when open and when closed.</summary>
    public Vector3 doorOpeningValue,
        door2OpeningValue,
        doorClosingValue,
        door2ClosingValue;

    public SoundManager? soundObject;
    public HUD? mhud;
    public Gloomhall_5.DoorLocked? LockOnDoor;

    /// <summary>True if this isn't a real door, but only passes a level's settings on to the house door that it touches.</summary>
    public bool IsLevelTrigger;

    // Objects that are switched on or off when the door opens or closes, and their delays in seconds.
    public List<SceneObject?> objectsToEnableOnOpen = [],
        objectsToDisableOnOpen = [];
    public List<float> timeForEnableObjectsOnOpen = [],
        timeForDisableObjectsOnOpen = [];
    public List<SceneObject?> objectsToEnableOnClose = [],
        objectsToDisableOnClose = [];
    public List<float> timeForEnableObjectsOnClose = [],
        timeForDisableObjectsOnClose = [];

    /// <summary>The object that the footsteps guide leads to; null means the door itself.</summary>
    public SceneObject? footStepTargetTransform;

    DoorLeaves Leaves => new(doorPivot, doorPivot2, slides);

    protected override void OnStart()
    {
        // There is no hub when the house is shown empty, just to be looked at.
        soundObject = GameManager.Instance?.soundManager;
        mhud = GameManager.Instance?.mhud;
    }

    // -- the player

    /// <summary>Whether the lock stops the player. It does if he comes from outdoors or from the hall.
    /// From the inside, the latch opens the door, so that he is never shut in.</summary>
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
            if (Camera.Main is { } eye)
                OppositeSideDoorOpen.OpensAwayFrom(eye.Position, Object);
            OpenDoor(false, false);
        }
        if (once)
            isInteractable = false;
    }

    /// <summary>Called when the other player of an online match has used the door.</summary>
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

    /// <summary>Returns all doors that the player can't simply open, as hurdles for path-finding.</summary>
    public static List<Hurdle> Barred() => [.. from door in World.FindAll<DoorManual>() where door.IsBarred select door.Bar];

    /// Nothing that he can get opens a bolted door, from either side.
    bool IsBolted => IsBarred && !isInteractable;

    /// From the inside, a padlocked door opens. Of several such doors, paths lead to the one that he has the key for.
    Hurdle Bar =>
        Sill() with
        {
            Cost =
                IsBolted ? 1000
                : Padlock is { HisTool: not ItemName.LOCKPICK } ? 100
                : 200,
            Side = isInteractable ? Position + Object.Forward : null,
        };

    /// <summary>Returns whether the player can't get from one place to the other without passing an outer door that nothing opens.</summary>
    /// <param name="barred">The result of <see cref="Barred"/>.</param>
    public static bool IsBoltedBetween(Vector3 from, Vector3 to, List<Hurdle> barred)
    {
        var bolted = World.FindAll<DoorManual>().FindAll(door => door.IsBolted && door.IsOuter);
        var way = new List<Vector3>();
        return bolted.Count > 0 && Navigation.Path(from, to, way, barred) && bolted.Exists(door => door.Bar.IsCrossed(way));
    }

    bool IsOuter => Room.At(Outside) == null;

    Vector3 Outside => Position + Object.Forward + Vector3.UnitY;

    Gloomhall_5.DoorLocked? Padlock => InChildren<Gloomhall_5.DoorLocked>(activeOnly: true);

    /// <summary>Returns the first padlock that the player has to open on a way; null if there is none.</summary>
    public static Gloomhall_5.DoorLocked? PadlockOn(List<Vector3> way) =>
        (
            from door in World.FindAll<DoorManual>()
            where door.IsBarred
            let metres = door.Bar.MetresTo(way)
            where float.IsFinite(metres)
            orderby metres
            select door.Padlock
        ).FirstOrDefault();

    /// <summary>Returns all locked doors as hurdles for path-finding, including a door that the teacher is holding open.</summary>
    public static List<Hurdle> Locked() => [.. from door in World.FindAll<DoorManual>() where door.IsShutToHim select door.Sill()];

    /// <summary>Returns all closed doors, each as a line across its doorway.</summary>
    public static List<Hurdle> Shut() =>
        [.. from door in World.FindAll<DoorManual>() where door is { isOpen: false, IsLevelTrigger: false } select door.Sill()];

    /// <summary>Returns the doors of a room, as hurdles for path-finding.</summary>
    /// <param name="detour">The longest detour, in metres, that a path makes to avoid the room.</param>
    public static IEnumerable<Hurdle> Into(Room room, float detour) =>
        from door in World.FindAll<DoorManual>()
        where room.IsBeside(door.Position + Vector3.UnitY)
        select door.Sill() with
        {
            Cost = detour / 2,
        };

    /// <summary>Returns the outer doors that the player can't see from where he is, as hurdles for path-finding.
    /// Otherwise, a path that is a little shorter would lead him away from the door in front of him.</summary>
    /// <param name="detour">The longest detour, in metres, that a path makes to avoid such a door.</param>
    public static IEnumerable<Hurdle> WaysInOutOfView(float detour) =>
        from door in World.FindAll<DoorManual>()
        where door.IsOuter && !IsInView(door.Outside)
        select door.Sill() with
        {
            Cost = detour,
        };

    static bool IsInView(Vector3 place) =>
        Camera.Main is { } eye
        && eye.Sees(new(place, place))
        && Physics.Ray(eye.Position, place - eye.Position, Vector3.Distance(eye.Position, place), Layers.Mask(Constant.LAYER.ENVIRONMENT))
            == null;

    /// <summary>If the place is at a locked door, returns the spot from which the player can unlock the door.
    /// Any other place is returned unchanged.</summary>
    public static Vector3 BeforeTheLock(Vector3 place)
    {
        const float Near = 0.6f,
            AStep = 0.9f;
        var door = World.FindAll<DoorManual>().Find(door => door.IsBarred && Vector3.Distance(door.Position, place) < Near);
        return door == null ? place : door.Position + door.Object.Forward * AStep;
    }

    /// <summary>Returns the way with a corner past the free end of each leaf that stands across it. Otherwise it would lead behind the leaf.
    /// A door that is still shut will open away from whoever comes along the way.</summary>
    /// <param name="isSafe">Where the way may have a corner.</param>
    public static List<Vector3> RoundTheLeaves(IReadOnlyList<Vector3> way, Func<Vector3, bool> isSafe)
    {
        const float PastItsEnd = 1.4f,
            AStep = 0.8f;
        List<Vector3> round = [.. way];
        foreach (var door in World.FindAll<DoorManual>())
        {
            if (door.slides || door.IsLevelTrigger || LegAcross(door.Sill()) is not (> 0 and var through))
                continue;
            var ahead = MathF.Sign(Vector3.Dot(round[through] - round[through - 1], door.Object.Forward)) * door.Object.Forward;
            foreach (var leaf in door.Leaves.Each.Select(leaf => leaf.Get<Collider>()).OfType<Collider>())
            {
                var toItsEnd = 2 * (leaf.WorldBounds.Center - leaf.Position) with { Y = 0 };
                if (!door.isOpen)
                    toItsEnd = toItsEnd.Length() * ahead;
                var corner = leaf.Position + PastItsEnd * toItsEnd;
                if (LegAcross(new(leaf.Position, leaf.Position + toItsEnd)) is not (> 0 and var behind) || !isSafe(corner))
                    continue;
                // Anyone who turned right at the corner would catch on the leaf.
                var onwards = round[behind] - corner;
                onwards -= Vector3.Dot(onwards, toItsEnd) / toItsEnd.LengthSquared() * toItsEnd;
                round.InsertRange(behind, [corner, corner + onwards * MathF.Min(1, AStep / onwards.Length())]);
            }
        }
        return round;

        // Stairs can pass above a door.
        int LegAcross(Hurdle line) =>
            Enumerable
                .Range(1, round.Count - 1)
                .FirstOrDefault(i => MathF.Abs(round[i].Y - round[i - 1].Y) < 1 && line.IsCrossed([round[i - 1], round[i]]));
    }

    Hurdle Sill() => new(Position - Object.Right, Position + Object.Right);

    public bool IsOpenDoor() => isOpen;

    public void ToggleDoorLockStatus(bool status) => isLocked = status;

    public void EnableObstacleOfDoor() => SwitchObstacle(true);

    public void DisableObstacleOfDoor() => SwitchObstacle(false);

    /// <summary>Makes paths go round this door or lead through it.
    /// They normally lead through, because the teacher opens doors. The leaves are solid either way.</summary>
    void SwitchObstacle(bool on)
    {
        foreach (var passable in Leaves.Each.SelectMany(leaf => leaf.AllInChildren<Passable>()))
            passable.Enabled = !on;
        Navigation.Prepare();
    }

    // -- touched by the teacher, or by a copy with new settings that a level puts in the same place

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
