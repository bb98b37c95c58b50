namespace Content.School;

/// <summary>Turns for ever about its vertical axis: stars round a head, a swarm, a mirror ball.</summary>
sealed class Spins : Component
{
    public float DegreesPerSecond = 240;

    /// <summary>Stays level, even if the thing that it hangs on is tilted.</summary>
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
