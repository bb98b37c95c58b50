/// <summary>Moves a little each time it is shown.</summary>
public class MovePosition : Component
{
    public bool nullifyParent;
    public Vector3 positionOffset = new(0, 0.1f, 0);
    public float moveTime;
    public Ease easeType = Ease.OutBounce;
    public bool destroyAfterTime;
    public float destroyTime;

    /// <summary>
    /// The goal is reckoned from the present place, so showings add up: with the default offset,
    /// height 1 leads to 1.1, then to 1.2.
    /// </summary>
    protected override void OnEnabled() => Go(Position + positionOffset);

    protected void Go(Vector3? target)
    {
        if (nullifyParent)
            Object.Detach();
        // A null target skips only the move; detaching and the timed removal still happen.
        if (target is { } place)
            Tween.Move(Object, place, new() { Time = moveTime, Ease = easeType });
        if (destroyAfterTime)
            Later(nameof(Destroy), destroyTime);
    }
}
