using System.Numerics;

namespace Engine;

/// <summary>
/// Modelling clay: balls, cones and rings that melt into each other where they touch. The clay only
/// knows how far its surface is from any point, and becomes a mesh at the end.
/// </summary>
public sealed class Clay
{
    readonly List<Lump> lumps = [];
    Bone bone;

    /// <param name="melt">How close lumps have to be, in metres, to flow into each other.</param>
    public Clay(double melt) => Melt = (float)melt;

    public float Melt { get; }

    /// <summary>How far the surface is raised at a given point, for folds, ribs or knitting.</summary>
    public Func<Vector3, float>? Relief { get; set; }

    /// <summary>Everything that is added after this is moved by the bone.</summary>
    public Clay On(Bone bone)
    {
        this.bone = bone;
        return this;
    }

    // -- shapes; the optional `melt` replaces the clay's usual value

    public Clay Ball(Vector3 middle, double radius, double? melt = null) => Ball(middle, new Vector3((float)radius), null, melt);

    /// <param name="half">Half the width, height and depth.</param>
    public Clay Ball(Vector3 middle, Vector3 half, Quaternion? turn = null, double? melt = null) =>
        Add(new Egg(middle, half, turn ?? Quaternion.Identity), melt);

    public Clay Cone(Vector3 from, Vector3 to, double fromRadius, double toRadius, double? melt = null) =>
        Add(new Cone(from, to, (float)fromRadius, (float)toRadius), melt);

    /// <summary>A ring that lies flat.</summary>
    public Clay Ring(Vector3 middle, double width, double depth, double thickness, double? melt = null) =>
        Add(new Ring(middle, (float)width, (float)depth, (float)thickness), melt);

    /// <summary>Cuts off everything beyond a point in the given direction.</summary>
    public Clay Cut(Vector3 at, Vector3 away, double round = 0.005) => Add(new HalfSpace(at, Vector3.Normalize(away)), round, cuts: true);

    public Clay CutBall(Vector3 middle, Vector3 half, double round) => Add(new Egg(middle, half, Quaternion.Identity), round, cuts: true);

    Clay Add(Lump lump, double? melt, bool cuts = false)
    {
        lumps.Add(lump with { Bone = bone, Melt = (float)(melt ?? Melt), Cuts = cuts });
        return this;
    }

    // -- how far away the surface is

    /// <summary>How far a point is from the surface; negative inside.</summary>
    public float Distance(Vector3 at)
    {
        var distance = 1000f;
        foreach (var lump in lumps)
        {
            var own = lump.Distance(at);
            distance = lump.Cuts ? -Melted(-distance, own, lump.Melt) : Melted(distance, own, lump.Melt);
        }
        return Relief == null ? distance : distance - Relief(at);
    }

    static float Melted(float a, float b, float melt)
    {
        var near = MathF.Max(melt - MathF.Abs(a - b), 0);
        return near == 0 ? MathF.Min(a, b) : MathF.Min(a, b) - near * near / (4 * melt);
    }

    /// <summary>The direction out of the clay. Its length is how much the distance grows per metre in that direction.</summary>
    public Vector3 Slope(Vector3 at, float step)
    {
        Vector3 a = new(1, -1, -1),
            b = new(-1, -1, 1),
            c = new(-1, 1, -1),
            d = new(1, 1, 1);
        return (a * Distance(at + a * step) + b * Distance(at + b * step) + c * Distance(at + c * step) + d * Distance(at + d * step))
            / (4 * step);
    }

    /// <summary>The point of the surface that is seen at x and y from the front, which is +z.</summary>
    public Vector3 FrontAt(double x, double y, double lift = 0)
    {
        Vector3 at = new((float)x, (float)y, Box.Max.Z + 0.05f);
        for (var i = 0; i < 80; i++)
        {
            var left = Distance(at);
            if (left < 0.0004f)
                break;
            at.Z -= left * 0.9f;
        }
        return at + Vector3.UnitZ * (float)lift;
    }

    /// <summary>The nearest point on the surface, or a point `lift` metres above it.</summary>
    public Vector3 Onto(Vector3 at, double lift = 0)
    {
        for (var i = 0; i < 5; i++)
        {
            var way = Slope(at, 0.004f);
            if (way.LengthSquared() < 1e-6f)
                break;
            at -= Vector3.Normalize(way) * (Distance(at) - (float)lift);
        }
        return at;
    }

    /// <summary>Everything that the shape depends on, as text.</summary>
    internal string Recipe()
    {
        var relief = Relief == null ? "" : string.Concat(lumps.Select(l => Relief(l.Box.Min)));
        return $"{Melt} {string.Join(' ', lumps)} {relief}";
    }

    public Box Box
    {
        get
        {
            Vector3 min = new(1000),
                max = new(-1000);
            foreach (var lump in lumps.Where(static l => !l.Cuts))
            {
                min = Vector3.Min(min, lump.Box.Min);
                max = Vector3.Max(max, lump.Box.Max);
            }
            return new(min, max);
        }
    }

    /// <summary>The bones that move a point: those whose clay is nearest.</summary>
    /// <param name="softness">The distance over which one bone gives way to the next.</param>
    internal List<(Bone Bone, float Weight)> BonesAt(Vector3 at, float softness)
    {
        var nearest = new Dictionary<Bone, float>();
        foreach (var lump in lumps)
        {
            if (lump.Cuts)
                continue;
            var distance = lump.Distance(at);
            if (!nearest.TryGetValue(lump.Bone, out var known) || distance < known)
                nearest[lump.Bone] = distance;
        }
        var closest = nearest.Values.Min();
        return [.. nearest.Select(n => (n.Key, MathF.Exp((closest - n.Value) / softness))).Where(static w => w.Item2 > 0.03f)];
    }
}

abstract record Lump
{
    public Bone Bone { get; init; }
    public float Melt { get; init; }
    public bool Cuts { get; init; }
    public abstract Box Box { get; }

    public abstract float Distance(Vector3 at);
}

sealed record Egg(Vector3 Middle, Vector3 Half, Quaternion Turn) : Lump
{
    readonly Quaternion back = Quaternion.Inverse(Turn);

    public override Box Box
    {
        get
        {
            var reach = new Vector3(MathF.Max(Half.X, MathF.Max(Half.Y, Half.Z)));
            return new(Middle - reach, Middle + reach);
        }
    }

    public override float Distance(Vector3 at)
    {
        var from = Vector3.Transform(at - Middle, back);
        var share = (from / Half).Length();
        return share < 1e-4f ? -MathF.Min(Half.X, MathF.Min(Half.Y, Half.Z)) : share * (share - 1) / (from / (Half * Half)).Length();
    }
}

/// A bar with round ends of different sizes.
sealed record Cone(Vector3 From, Vector3 To, float FromRadius, float ToRadius) : Lump
{
    public override Box Box
    {
        get
        {
            var reach = new Vector3(MathF.Max(FromRadius, ToRadius));
            return new(Vector3.Min(From, To) - reach, Vector3.Max(From, To) + reach);
        }
    }

    public override float Distance(Vector3 at)
    {
        Vector3 way = To - From,
            off = at - From;
        float length2 = way.LengthSquared(),
            shrink = FromRadius - ToRadius;
        float slant2 = length2 - shrink * shrink;
        if (slant2 <= 0)
            return off.Length() - FromRadius; // one end swallows the other
        float along = Vector3.Dot(off, way),
            beyond = along - length2;
        var across2 = (off * length2 - way * along).LengthSquared();
        float along2 = along * along * length2,
            beyond2 = beyond * beyond * length2;
        var edge = MathF.Sign(shrink) * shrink * shrink * across2;
        if (MathF.Sign(beyond) * slant2 * beyond2 > edge)
            return MathF.Sqrt(across2 + beyond2) / length2 - ToRadius;
        if (MathF.Sign(along) * slant2 * along2 < edge)
            return MathF.Sqrt(across2 + along2) / length2 - FromRadius;
        return (MathF.Sqrt(across2 * slant2 / length2) + along * shrink) / length2 - FromRadius;
    }
}

sealed record Ring(Vector3 Middle, float Width, float Depth, float Thickness) : Lump
{
    public override Box Box
    {
        get
        {
            var reach = new Vector3(Width + Thickness, Thickness, Depth + Thickness);
            return new(Middle - reach, Middle + reach);
        }
    }

    public override float Distance(Vector3 at)
    {
        var off = at - Middle;
        float x = off.X / Width,
            z = off.Z / Depth;
        var from = (MathF.Sqrt(x * x + z * z) - 1) * MathF.Min(Width, Depth);
        return MathF.Sqrt(from * from + off.Y * off.Y) - Thickness;
    }
}

sealed record HalfSpace(Vector3 At, Vector3 Away) : Lump
{
    public override Box Box => default;

    public override float Distance(Vector3 at) => -Vector3.Dot(at - At, Away);
}
