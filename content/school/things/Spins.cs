namespace Content.School;

/// <summary>Turns for ever about its upright: stars round a head, a swarm, a mirror ball.</summary>
sealed class Spins : Component
{
    public float DegreesPerSecond = 240;

    /// <summary>Stays level, however the one that it hangs on lies.</summary>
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
