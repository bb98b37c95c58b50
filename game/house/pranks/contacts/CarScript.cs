/// <summary>The teacher's car. She gets in, drives off and comes back on foot.</summary>
public class CarScript : Component
{
    /// <summary>
    /// True from the moment she gets in until DisableState, and OnFrame drives the car only during
    /// that time.
    /// </summary>
    public bool move;
    public SceneObject? enemy,
        tire1,
        tire2,
        tire3,
        tire4;
    public AudioSource? carSound;
    public SceneObject? neighborObj,
        neighbor;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY)
            return;
        // The object that touched the car is kept, so that DisableState can bring the same one
        // back.
        enemy = other.Object;
        enemy.Active = false;
        move = true;
        carSound?.Play();
        foreach (var tire in new[] { tire1, tire2, tire3, tire4 })
            if (tire.Exists())
                Tween.Rotate(tire, new(10000, 0, 0), new() { Time = 10, Local = true });
        Later(nameof(DisableState), 20);
    }

    protected override void OnFrame()
    {
        // The car travels against its own up axis. Scaling by the frame time makes it 4 units a
        // second at any frame rate, so about 80 units in the 20 seconds before DisableState.
        if (move)
            Position -= Object.Up * (4 * Time.Delta);
    }

    public void DisableState()
    {
        move = false;
        enemy.Switch(true);
        // Sending the agent to where it already stands replaces any destination left from before
        // the drive, and then the waypoint route is taken up again.
        if (neighborObj?.Get<Agent>() is { } agent)
            agent.Destination = neighborObj.Position;
        neighborObj?.Get<WayPointMovement>()?.redowayPointsMovementWithoutWait();
        neighbor?.Get<AlertComponent>()?.StartLookingForTarget();
        Object.Active = false;
    }
}
