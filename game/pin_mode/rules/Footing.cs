namespace PullTheString;

/// <summary>Keeps a character on whatever is below him: he steps up onto rubble, and falls where a pin has been pulled.</summary>
public sealed class Footing : Component
{
    const float Foot = 0.14f,
        Step = 0.62f;

    /// <summary>In metres per second.</summary>
    const float Climbing = 3,
        Fastest = 9;

    float falling;

    protected override void OnStep()
    {
        falling = MathF.Min(Fastest, falling - Physics.Gravity.Y * 1.3f * Time.PhysicsStep);
        var drop = falling * Time.PhysicsStep;
        if (
            Physics.SphereSweep(
                Position + new Vector3(0, Step + Foot, 0),
                Foot,
                -Vector3.UnitY,
                Step + drop + 0.03f,
                1 << PinLayers.Ground
            ) is
            { } ground
        )
        {
            drop = MathF.Max(ground.Distance - Step, -Climbing * Time.PhysicsStep);
            if (falling > 4)
                SoundsManager.Instance?.PlaySound(SoundClipName.ITEM_DROPPED);
            falling = 0;
        }
        if (MathF.Abs(drop) > 0.002f)
            Position -= new Vector3(0, drop, 0);
    }
}
