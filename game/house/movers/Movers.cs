// Things that move by themselves: once when they are shown, or on and on.

/// <summary>Moves by a little each time it is shown.</summary>
public class MovePosition : Component
{
    public bool nullifyParent;
    public Vector3 positionOffset = new(0, 0.1f, 0);
    public float moveTime;
    public Ease easeType = Ease.OutBounce;
    public bool destroyAfterTime;
    public float destroyTime;

    /// <summary>
    /// Starts from wherever the object is now, so repeated showings carry it further each time.
    /// </summary>
    protected override void OnEnabled() => Go(Position + positionOffset);

    /// <summary>
    /// Shared with MoveToObject, which passes its own goal. Null means no move, yet the object is
    /// still detached and destroyed if so set.
    /// </summary>
    protected void Go(Vector3? target)
    {
        if (nullifyParent) Object.Detach();
        if (target is { } place) Tween.Move(Object, place, new() { Time = moveTime, Ease = easeType });
        if (destroyAfterTime) Later(nameof(Destroy), destroyTime);
    }
}

/// <summary>Moves to another thing.</summary>
public class MoveToObject : MovePosition
{
    public SceneObject? targetObject;

    /// <summary>
    /// Reads the target's position once, so the object doesn't follow a target that moves later.
    /// </summary>
    protected override void OnEnabled() => Go(targetObject?.Position);
}

/// <summary>Drives straight on and stands for a while at each stop.</summary>
public class ObjectMovementStraight : Component
{
    public float movementSpeed = 5;
    public AudioClip? movementSound;
    public bool canMove;
    /// <summary>
    /// The first is the pause before setting off, the second the pause at each stop.
    /// </summary>
    public float waitBeforeMovement = 1, interWait = 1;
    public RotateTween?[] tyres = [];
    public AudioSource? audioSou;

    protected override void OnStart()
    {
        // Replaces any source assigned beforehand with the one on this object.
        audioSou = Get<AudioSource>();
        if (audioSou != null && movementSound != null)
        {
            audioSou.Clip = movementSound;
            audioSou.Play();
        }
        Run(StartMovement(waitBeforeMovement));
    }

    /// <summary>
    /// Serves both the first start and each restart after a stop. The wheels and canMove are
    /// switched on together, so the wheels don't turn while the vehicle stands.
    /// </summary>
    public IEnumerator<Wait> StartMovement(float seconds)
    {
        yield return Wait.Seconds(seconds);
        ToggleTyres(true);
        canMove = true;
    }

    protected override void OnFrame()
    {
        if (canMove) Position += Object.Forward * (movementSpeed * Time.Delta);
    }

    protected override void ContactBegan(Collider other)
    {
        // Stops are recognized by this exact object name; renaming one makes the vehicle drive
        // through it.
        if (other.Name != "StopPoint") return;
        // The stop is switched off so that it can't halt the vehicle again when it drives on.
        // Nothing here switches it back on, so each stop works once.
        other.Object.Active = false;
        canMove = false;
        ToggleTyres(false);
        Run(StartMovement(interWait));
    }

    public void ToggleTyres(bool on)
    {
        // Empty places in the array and destroyed wheels are passed over.
        foreach (var tyre in tyres)
            if (tyre.Exists()) tyre.Enabled = on;
    }
}

/// <summary>
/// A stop on a circuit. The movement uses its position and doesn't read the radius.
/// </summary>
public class LinearWaypoints : Component
{
    public float gizmoRadius = 1;
}

/// <summary>
/// Holds the stops in the order of travel; after the last one comes the first again.
/// </summary>
public class LinearWaypointsCircuit : Component
{
    public List<LinearWaypoints> wayPoints = [];
    public bool drawGizmos;
}

/// <summary>Goes round and round a circuit.</summary>
public class WayPointMovementLinear : Component
{
    public LinearWaypointsCircuit? wayPoints;
    public float movementSpeed, rotationSpeed, stoppingDistance, movementRoutineAccuracy;
    public LinearWaypoints? currentWayPoint;
    public bool isMoving;
    public int currentWayPointIndex;

    protected override void OnStart()
    {
        // Without a circuit or stops, the routine isn't started and the object stays where it is.
        if (wayPoints is not { wayPoints.Count: > 0 } circuit) return;
        isMoving = true;
        currentWayPoint = circuit.wayPoints[0];
        // Jumps to the first stop, so the journey begins there wherever the object was placed.
        Position = currentWayPoint.Position;
        Run(MovementRoutine());
    }

    public IEnumerator<Wait> MovementRoutine()
    {
        // Clearing isMoving ends the routine at its next pass; setting it again doesn't restart
        // it.
        while (isMoving)
        {
            NavigateTowardsWayPoint();
            CheckForTargetSwitching();
            // A higher accuracy means a shorter pause: 0.5 waits half a second, while 0.95 leaves
            // 0.05 and so runs every frame.
            var pause = 1 - movementRoutineAccuracy;
            yield return pause < 0.1f ? Wait.EndOfFrame : Wait.Seconds(pause);
        }
    }

    public void NavigateTowardsWayPoint()
    {
        if (currentWayPoint is not { } next) return;
        var way = next.Position - Position;
        if (way.LengthSquared() > 1e-6f) Rotation = Quaternion.Slerp(Rotation, Turn.Towards(way), Math.Min(1, rotationSpeed * Time.Delta));
        var step = movementSpeed * Time.Delta;
        // Lands exactly on the stop when it is within one step. At speed 5 and 0.02 seconds the
        // step is 0.1, so a stop 0.08 away is reached, not overshot. This also keeps a zero
        // distance from being normalized.
        Position = way.Length() <= step ? next.Position : Position + Vector3.Normalize(way) * step;
    }

    public void CheckForTargetSwitching()
    {
        // Runs after the move, so even a stoppingDistance of 0 works once the step has landed on
        // the stop.
        if (wayPoints is not { } circuit || currentWayPoint is not { } next || Vector3.Distance(Position, next.Position) > stoppingDistance) return;
        // The index keeps counting and the remainder wraps it: with three stops, 2 becomes 3,
        // which picks stop 0.
        currentWayPoint = circuit.wayPoints[++currentWayPointIndex % circuit.wayPoints.Count];
    }
}

/// <summary>Comes nearer as long as it is near already.</summary>
public class PositionTowardsObject : Component
{
    public SceneObject? target;
    public float movementSpeed = 5, offsetForMovement;

    /// <summary>
    /// Must be run by a caller. It ends for good once the target is gone or further off than
    /// offsetForMovement, and has to be run again after that.
    /// </summary>
    public IEnumerator<Wait> Movement()
    {
        while (target.Exists() && Vector3.Distance(Position, target.Position) <= offsetForMovement)
        {
            // Covers a share of what is left, 5 * 0.02 = 10% in a frame of 0.02 seconds, so it
            // slows as it gets near.
            Position = Vector3.Lerp(Position, target.Position, Math.Clamp(movementSpeed * Time.Delta, 0, 1));
            yield return Wait.EndOfFrame;
        }
    }
}

/// <summary>Flies to the player and is his.</summary>
public class ItemTweeningMovingToPlayer : Component
{
    public IEnumerator<Wait> TweeningMovingTowardsPlayer()
    {
        if (GameManager.Instance?.playerCam is not { } eye) yield break;
        // Fixed before the rise, so it lies midway between the starting place and the camera, and
        // later camera movement doesn't change it.
        var halfWay = (Position + eye.Position) / 2;
        Tween.Height(Object, Position.Y + 0.5f, new() { Time = 0.5f });
        yield return Wait.Seconds(0.5f);
        Tween.Move(Object, halfWay, new() { Time = 0.5f });
        // Lets a caller that waits for this routine go on only when the flight is over, one second
        // after it began.
        yield return Wait.Seconds(0.5f);
    }
}

/// <summary>A saw that slides to and fro.</summary>
public class SawImplementation : Component
{
    public Vector3 to;
    public float duration = 1, delay;
    public LoopKind Looptype = LoopKind.Loop;
    public Ease easing;

    protected override void OnEnabled()
    {
        StartCutting();
        // The slide may loop without end, so this timer is what ends it. The delay counts towards
        // the two seconds: a delay of 0.5 leaves 1.5 of sliding.
        Later(nameof(DisableObject), 2);
    }

    /// <summary>
    /// The goal is in the parent's space, because the tween is local.
    /// </summary>
    public void StartCutting() => Tween.Move(Object, to, new() { Time = duration, Delay = delay, Loop = Looptype, Ease = easing, Local = true });
    public void DisableObject() => Object.Active = false;
}
