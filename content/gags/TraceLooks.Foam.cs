using static Content.People.Forms;

namespace Content.Gags;

/// <summary>Foam in all its shapes: heaps, pools, and splats on walls.</summary>
static partial class TraceLooks
{
    /// Light that enters foam comes out again on all sides, so foam looks white in any room.
    const float FoamGlow = 0.3f;

    static readonly Material froth = new("Froth")
    {
        Roughness = 0.9f,
        Shine = 0.02f,
        Glow = FoamGlow,
    };

    static readonly Material foamShade = new("Foam's shade") { Kind = SurfaceKind.Clear, Roughness = 1 };

    /// <summary>The colour of foam. A shade of 0 is where light reaches it, and 1 is deep in a crease.</summary>
    public static Color Froth(double shade)
    {
        var dark = (float)Math.Clamp(shade, 0, 1);
        return new(0.98f - 0.28f * dark, 0.985f - 0.18f * dark, 1 - 0.06f * dark);
    }

    /// <summary>
    /// A heap half a metre across, which can be stretched for a tub: blobs that have sunk into each other, with a drooping tip.
    /// </summary>
    static void FoamHeap(MeshBuilder m) =>
        Whipped(
            m,
            Dollops(8, away: 0.16, up: -0.08, size: 0.1)
                .Ball(V(0, -0.03, 0), V(0.18, 0.14, 0.18))
                .Ball(V(0.1, 0.06, 0.05), 0.095)
                .Ball(V(-0.06, 0.07, 0.09), 0.085)
                .Ball(V(-0.09, 0.05, -0.06), 0.095)
                .Ball(V(0.05, 0.06, -0.1), 0.08)
                .Ball(V(0, 0.13, 0), 0.08)
                .Cone(V(0, 0.16, 0), V(0.02, 0.22, 0.01), 0.05, 0.026)
                .Cone(V(0.02, 0.22, 0.01), V(0.055, 0.225, 0.02), 0.026, 0.013)
        );

    /// <summary>A puddle of foam on the ground, nearly a metre across.</summary>
    public static void FoamPool(MeshBuilder m) =>
        Whipped(
            m,
            Dollops(9, away: 0.25, up: 0, size: 0.115)
                .Ball(V(0, 0, 0), V(0.27, 0.12, 0.27))
                .Ball(V(0.07, 0.09, 0.08), V(0.13, 0.1, 0.13))
                .Ball(V(-0.11, 0.08, 0.03), V(0.12, 0.09, 0.12))
                .Ball(V(0.02, 0.08, -0.11), V(0.12, 0.09, 0.12))
        );

    /// <summary>
    /// Foam that has hit a wall, and slides down it in lazy lumps. The origin is on the wall.
    /// </summary>
    public static void FoamSplat(MeshBuilder m) =>
        Clinging(
            m,
            Dollops(9, away: 0.25, up: -0.035, size: 0.115)
                .Ball(V(0, -0.02, 0), V(0.27, 0.12, 0.27))
                .Ball(V(0.11, 0.06, 0.09), 0.105)
                .Ball(V(-0.12, 0.06, 0.06), 0.115)
                .Ball(V(-0.07, 0.06, -0.12), 0.1)
                .Ball(V(0.1, 0.07, -0.09), 0.11)
                .Ball(V(0, 0.11, 0.02), 0.09),
            (-0.21, 0.37, 0.055),
            (-0.05, 0.54, 0.075),
            (0.11, 0.36, 0.045),
            (0.23, 0.45, 0.06)
        );

    /// <summary>A small dab, with one long drip.</summary>
    public static void FoamDab(MeshBuilder m) =>
        Clinging(
            m,
            new Clay(0.034)
                .Ball(V(-0.02, -0.02, 0), V(0.19, 0.09, 0.085))
                .Ball(V(0.13, 0.01, -0.06), 0.085)
                .Ball(V(0.02, 0.03, -0.05), 0.08)
                .Ball(V(-0.12, 0.01, 0.04), 0.075)
                .Ball(V(0.24, -0.01, -0.14), 0.05)
                .Ball(V(0.35, -0.01, -0.2), 0.03),
            (-0.13, 0.56, 0.032),
            (-0.03, 0.17, 0.035),
            (0.13, 0.11, 0.035)
        );

    /// <summary>Foam that hit the wall at an angle, and left a long smear.</summary>
    public static void FoamSmear(MeshBuilder m) =>
        Clinging(
            m,
            new Clay(0.034)
                .Ball(V(0.25, -0.02, -0.09), V(0.19, 0.12, 0.17))
                .Ball(V(0.34, 0.04, -0.12), 0.1)
                .Ball(V(0.2, 0.05, -0.16), 0.11)
                .Ball(V(0.22, 0.06, -0.02), 0.1)
                .Ball(V(0.03, 0, -0.02), V(0.14, 0.1, 0.12))
                .Ball(V(-0.14, 0, 0.05), V(0.12, 0.075, 0.08))
                .Ball(V(-0.3, -0.01, 0.1), V(0.08, 0.05, 0.05))
                .Ball(V(-0.45, -0.01, 0.15), 0.035),
            (0.31, 0.36, 0.06),
            (0.1, 0.24, 0.045)
        );

    /// <summary>Foam that burst where it hit, and shot out in all directions.</summary>
    public static void FoamBurst(MeshBuilder m)
    {
        var burst = new Clay(0.05)
            .Ball(V(0, -0.02, 0), V(0.17, 0.13, 0.16))
            .Ball(V(0.05, 0.06, -0.04), 0.09)
            .Ball(V(-0.06, 0.06, 0.03), 0.09);
        foreach (
            var (x, z, size) in (ReadOnlySpan<(double, double, double)>)
                [
                    (0.33, -0.1, 0.055),
                    (0.2, -0.29, 0.04),
                    (-0.04, -0.36, 0.06),
                    (-0.25, -0.22, 0.045),
                    (-0.36, 0.03, 0.05),
                    (0.27, 0.13, 0.04),
                ]
        )
            burst.Cone(V(x * 0.3, 0, z * 0.3), V(x, 0, z), 0.075, size * 0.5).Ball(V(x, 0, z), size);
        Clinging(m, burst, (-0.1, 0.42, 0.055), (0.08, 0.28, 0.04));
    }

    /// <summary>Foam on a wall. Its rim is sunk into the wall, so that no lump bulges over a gap.</summary>
    static void Clinging(MeshBuilder m, Clay splat, params ReadOnlySpan<(double Aside, double End, double Size)> drips)
    {
        foreach (var (aside, end, size) in drips)
            splat
                .Cone(V(aside, -0.02, 0.04), V(aside, 0, end), size * 1.5, size * 0.65)
                .Ball(V(aside, 0.01, end), V(size, size * 0.9, size * 1.25));
        Whipped(m, splat, Vector3.UnitZ);
        Meets(m, splat);
    }

    /// <summary>Darkens the wall close to the foam. If it were dark further away, the foam would seem to float in the air.</summary>
    static void Meets(MeshBuilder m, Clay foam)
    {
        const float Reach = 0.035f;
        var (least, most) = (foam.Box.Min - new Vector3(Reach), foam.Box.Max + new Vector3(Reach));
        m.Use(foamShade);
        m.Sheet(
            33,
            38,
            At,
            flipped: true,
            paint: (across, down) =>
            {
                var light = Math.Clamp(foam.Distance(At(across, down)) / Reach, 0, 1);
                return ((Color)"3A1E3C").WithAlpha(0.3f * (1 - light) * (1 - light));
            }
        );

        Vector3 At(double across, double down) =>
            new(float.Lerp(least.X, most.X, (float)across), 0.004f, float.Lerp(least.Z, most.Z, (float)down));
    }

    /// <summary>A ring of lumps, no two alike.</summary>
    static Clay Dollops(int count, double away, double up, double size)
    {
        var ring = new Clay(0.034);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = Math.SinCos((i + i % 2 * 0.25) * Math.Tau / count);
            var own = size * (0.8 + i * 3 % 5 * 0.1);
            ring.Ball(V(sin * away, up + i * 2 % 3 * 0.022, cos * away), V(own, own * 0.9, own));
        }
        return ring;
    }

    /// <summary>Anything made of foam: a beard, a pool, a bath.</summary>
    /// <param name="below">
    /// The downward direction, for foam on a wall.
    /// The undersides of its lumps are darker; otherwise it would look flat from the front.
    /// </param>
    public static void Whipped(MeshBuilder m, Clay foam, Vector3 below = default)
    {
        const float Deep = 0.06f;
        m.Use(froth);
        m.Moulded(
            foam,
            0.024,
            at =>
            {
                // Creases are darker: in them, a point just outside the surface is closer to foam than elsewhere.
                var away = Vector3.Normalize(foam.Slope(at, 0.01f));
                return Froth(1.7 - 1.7 * foam.Distance(at + away * Deep) / Deep + Math.Max(0, Vector3.Dot(away, below) * 0.5));
            }
        );
    }
}
