/// <summary>Keeps its object turning: fans, coins, rays of light.</summary>
public class Rotate : Component
{
    /// <summary>Degrees per second, multiplied by <see cref="speed"/>.</summary>
    public Vector3 rotateAngle;

    public float speed;

    protected virtual float Passed => Time.Delta;

    protected override void OnFrame() => Object.LocalRotation *= Turn.Of(rotateAngle * (Passed * speed));
}

/// <summary>Turns even while the game is paused.</summary>
public class RotateUnscale : Rotate
{
    protected override float Passed => Time.RealDelta;
}
