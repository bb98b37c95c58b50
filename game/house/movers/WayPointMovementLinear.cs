/// <summary>Goes round and round a circuit.</summary>
public class WayPointMovementLinear : Component
{
    public LinearWaypointsCircuit? wayPoints;
    public float movementSpeed,
        rotationSpeed,
        stoppingDistance,
        movementRoutineAccuracy;
    public LinearWaypoints? currentWayPoint;
    public bool isMoving;
    public int currentWayPointIndex;

    protected override void OnStart()
    {
        // An empty circuit must be turned away here, since the first stop is read below.
        if (wayPoints is not { wayPoints.Count: > 0 } circuit)
            return;
        isMoving = true;
        currentWayPoint = circuit.wayPoints[0];
        Position = currentWayPoint.Position;
        Run(MovementRoutine());
    }

    public IEnumerator<Wait> MovementRoutine()
    {
        // Moving comes before checking, so an arrival is noticed in the same pass.
        while (isMoving)
        {
            NavigateTowardsWayPoint();
            CheckForTargetSwitching();
            var pause = 1 - movementRoutineAccuracy;
            // Accuracy 0.95 leaves a pause of 0.05 and runs each frame; 0.5 waits half a second
            // between passes.
            yield return pause < 0.1f ? Wait.EndOfFrame : Wait.Seconds(pause);
        }
    }

    public void NavigateTowardsWayPoint()
    {
        if (currentWayPoint is not { } next)
            return;
        var way = next.Position - Position;
        if (way.LengthSquared() > 1e-6f)
            Rotation = Quaternion.Slerp(Rotation, Turn.Towards(way), Math.Min(1, rotationSpeed * Time.Delta));
        var step = movementSpeed * Time.Delta;
        // A stop within one step is taken exactly, which prevents overshooting and dividing by a
        // zero length.
        Position = way.Length() <= step ? next.Position : Position + Vector3.Normalize(way) * step;
    }

    public void CheckForTargetSwitching()
    {
        if (wayPoints is not { } circuit || currentWayPoint is not { } next || Vector3.Distance(Position, next.Position) > stoppingDistance)
            return;
        // Counts up without being reset; the remainder brings it round. With four stops, 3 becomes
        // 4 and picks stop 0.
        currentWayPoint = circuit.wayPoints[++currentWayPointIndex % circuit.wayPoints.Count];
    }
}
