namespace Content.School;

/// <summary>Keeps turning a thing about its vertical axis, such as stars round a head, a swarm of bees or a mirror ball.</summary>
sealed class Spins : Component
{
    public float DegreesPerSecond = 240;

    /// <summary>True to stay level even while the head or body that carries the thing is tilted.</summary>
    public bool StaysLevel;

    protected override void OnLateFrame()
    {
        var turn = Turn.Yaw(Time.Now * DegreesPerSecond % 360);
        if (StaysLevel)
            Rotation = turn;
        else
            Object.LocalRotation = turn;
    }
}
