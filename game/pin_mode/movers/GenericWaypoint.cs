namespace PullTheString;

public record Waypoints(SceneObject transform, AnimState AnimState = AnimState.idle);

/// <summary>Glides from point to point in a loop, or to a single point and no further.
/// After each round of the loop, it pauses at the first point for as long as a move takes.</summary>
public class GenericWaypoint : Component
{
    /// <summary>At each point, the animators of these objects switch to the state that the point names.</summary>
    public SceneObject[] gameObjects = [];
    public Waypoints[] waypoints = [];
    public float rotationTime = 1,
        movetime = 1;
    public int movedtowaypointCount;
    public bool shouldmoveinloop = true,
        moveonetime;

    protected override void OnStart() => GoTo(movedtowaypointCount);

    public void movetonext()
    {
        if (moveonetime)
            return;
        if (!shouldmoveinloop)
        {
            GoTo(movedtowaypointCount);
            moveonetime = true;
        }
        else if (movedtowaypointCount == waypoints.Length)
            GoTo(movedtowaypointCount = 0);
        else
            GoTo(movedtowaypointCount++);
    }

    void GoTo(int index)
    {
        var (point, state) = waypoints[index];
        Tween.Rotate(Object, point.LocalAngles, new() { Time = rotationTime, Local = true });
        Tween.Move(
            Object,
            point.LocalPosition,
            new()
            {
                Time = movetime,
                Ease = Ease.Linear,
                Then = movetonext,
            }
        );
        foreach (var animated in gameObjects)
            animated.Get<Animator>()!.Set("State", (int)state);
    }

    public void StopItween()
    {
        movedtowaypointCount = 0;
        Tween.Stop(Object);
    }
}
