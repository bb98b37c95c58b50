namespace badStundent;

/// <summary>Operations on the physical bodies of a character's bones, which let him go limp and be thrown about.</summary>
public static class Limbs
{
    /// <summary>The highest speed in metres per second, so that no prank throws anybody through the roof.</summary>
    const float Fastest = 5.5f;

    public static void Fix(this List<Body> limbs, bool isFixed)
    {
        foreach (var limb in limbs)
        {
            limb.Velocity = default;
            limb.Spin = default;
            limb.IsFixed = isFixed;
            limb.Get<Collider>()!.Enabled = !isFixed;
        }
    }

    /// <summary>Pushes the whole body as hard as if each limb got this impulse.
    /// The limbs don't really get one each, because that would tear off the light hands.</summary>
    public static void PushEach(this List<Body> limbs, Vector3 impulse, float twist) => limbs.Push(impulse * limbs.Count, twist);

    public static void Push(this List<Body> limbs, Vector3 impulse, float twist)
    {
        var speed = impulse / limbs.Sum(limb => limb.Mass);
        if (speed.Length() > Fastest)
            speed = Vector3.Normalize(speed) * Fastest;
        var somersault = Vector3.Cross(Vector3.UnitY, speed) * 0.7f + Chance.InSphere(twist * 0.4f);
        foreach (var limb in limbs)
        {
            limb.Velocity = speed + Vector3.Cross(somersault, limb.Position - limbs[0].Position);
            limb.Spin = somersault + Chance.InSphere(twist);
        }
    }
}
