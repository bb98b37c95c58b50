/*
 * Builds the level's props, rashes and stage dressing as geometry in code, with the few materials
 * they need. A method here is handed a MeshBuilder, picks a surface and colour with Use, and adds
 * shapes that take that choice until the next Use, so the order of calls matters. Folds bends the
 * cloth of Towel, and Fluff grows the hairs for both Puff and SoftBody. Static fields are
 * initialised from top to bottom, and powdered is derived from bathrobe, so bathrobe must stay
 * above it.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class ItchingPowder
{
    /// <summary>
    /// Two-sided because a hair in Fluff is a single flat triangle, turned at random, and would
    /// vanish when seen from behind.
    /// </summary>
    static readonly Material fluff = new("Fluff") { Roughness = 1, TwoSided = true },
        gloom = new("Gloom") { Kind = SurfaceKind.Clear, Roughness = 1 };

    /// <summary>The colours of the bathrobe that hangs on the wall.</summary>
    static readonly People.Dyes bathrobe = People.Vorla.BathingDress.With(
        "Her bathrobe",
        "wool: f78fb3 80",
        "edge: fbf0dc",
        "brass: fbf0dc",
        "skirt: f78fb3",
        "lining: c9557f"
    );

    /// <summary>Her bathrobe, and an even layer of talcum on her hair.</summary>
    static readonly Material powdered = bathrobe
        .With(
            "Her powdered hair",
            "hair: a89fb6 30, 8b819c 2, a89fb6 30, 8b819c 2, a89fb6 30, 8b819c 2",
            "bun: a89fb6 7, b3aac0 6, 8b819c 1, f4eef4 3, 8b819c 1, a89fb6 3"
        )
        .Cloth;

    /// <summary>
    /// The lathe profile pairs a radius with a height, from the foot up, and ends at radius 0 to
    /// close the top at 1.86. The two bars share the point (0.1, 1.3, 0.05), so the arm has no gap
    /// at its bend.
    /// </summary>
    static void Post(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Brass);
        m.Lathe(0, 0, 0, [(0.22, 0), (0.2, 0.04), (0.05, 0.09), (0.04, 1.7), (0.075, 1.76), (0.06, 1.83), (0, 1.86)], 14);
        m.Bar((0, 1.3, 0), (0.1, 1.3, 0.05), 0.016);
        m.Bar((0.1, 1.3, 0.05), (0.66, 1.3, 0.05), 0.016);
    }

    /// <summary>
    /// Two layers hang from the same top edge, at about 0.02: the front one is 0.76 long and the
    /// back one 0.52, as if thrown over a rail.
    /// </summary>
    static void Towel(MeshBuilder m)
    {
        m.Use(Surfaces.Fabric, Palette.Teal);
        m.Puff(0, -0.36, 0.02, 0.5, 0.76, 0.05, 8, 10, Folds);
        m.Puff(0, -0.24, -0.04, 0.5, 0.52, 0.05, 8, 10, Folds);
        m.Use(Surfaces.Fabric, Palette.Ivory);
        // The stripes must follow the front layer's waves. A point is relative to its own stripe,
        // so its Y is moved into the front layer's frame for Folds and then put back. The middle
        // of the stripe at -0.56 counts as -0.56 + 0.36 = -0.2. Being 0.062 thick against 0.05,
        // the stripes stand out from the cloth.
        foreach (var y in (ReadOnlySpan<double>)[-0.56, -0.65])
            m.Puff(0, y, 0.02, 0.5, 0.04, 0.062, 8, 10, point => Folds(point with { Y = point.Y + (float)y + 0.36f }) with { Y = point.Y });
        for (var i = -4; i <= 4; i++)
            m.Bar((i * 0.05, -0.72, 0.02), (i * 0.052, -0.8, 0.02), 0.009, 5);
    }

    /// <summary>
    /// The waves grow downwards, because cloth is held flat at the top. On the front layer their
    /// depth is 0.05 * (0.42 - 0.38) = 0.002 at the top edge and 0.04 at the bottom one.
    /// </summary>
    static Vector3 Folds(Vector3 point) => point with { Z = point.Z + MathF.Sin(point.X * 30) * 0.05f * (0.42f - point.Y) };

    static void Dust(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, powder);
        // Squaring the random number crowds the specks near the top of the towel: a draw of 0.5
        // lands at -0.02 - 0.45 * 0.25, about -0.13, not halfway down.
        for (var i = 0; i < 60; i++)
            m.Ball(m.Between(-0.21, 0.21), -0.02 - 0.45 * Math.Pow(m.Between(0, 1), 2), 0.045, m.Between(0.008, 0.028), 4);
    }

    /// <summary>A rash: bumps on her brow, cheeks, nose and neck.</summary>
    static void Rash(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FF4F8B");
        (double X, double Y, double Z)[] bumps =
        [
            (0.07, 0.09, 0.122),
            (0.11, 0.11, 0.07),
            (0.075, 0.035, 0.09),
            (0.03, 0.275, 0.098),
            (0.1, 0.225, 0.06),
            (0.025, -0.035, 0.1),
            (0.03, -0.09, 0.025),
            (0.012, -0.14, 0.035),
        ];
        // The list holds one half of the face. The mirrored bump is smaller and 0.008 higher, so
        // that the rash doesn't look symmetrical.
        foreach (var (x, y, z) in bumps)
        {
            m.Ball(x, y, z, 0.046, 2);
            m.Ball(-x, y + 0.008, z, 0.038, 2);
        }
        // On the centre line, so it stays out of the mirrored list, which would double it.
        m.Ball(0, 0.135, 0.235, 0.055, 3);
    }

    /// <summary>
    /// Written for one half of the duck; multiplying x by the side places the other half.
    /// </summary>
    static void DuckRash(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FF4F8B");
        foreach (var side in BothSides)
        foreach (
            var (x, y, z) in (ReadOnlySpan<(double, double, double)>)
                [
                    (0.046, 0.05, 0.005),
                    (0.038, 0.07, 0.03),
                    (0.04, 0.055, -0.035),
                    (0.036, 0.13, 0.045),
                    (0.02, 0.152, 0.045),
                    (0.038, 0.11, 0.02),
                ]
        )
            m.Ball(side * x, y, z, 0.024, 2);
    }

    /// <summary>A rash along an arm. People are modelled with their arms pointing down at 44 degrees.</summary>
    static void ArmRash(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FF4F8B");
        // The roll lays the local x axis along the arm. Bumps then wind round it at a radius of
        // 0.032, from 0.05 to 0.25 along, turning 2.4 radians (about 137 degrees) a step so that
        // they don't form rows.
        using (m.Tipped(0, 0, 0, roll: -44))
            for (var i = 0; i < 9; i++)
                m.Ball(0.05 + i * 0.025, Math.Sin(i * 2.4) * 0.032, Math.Cos(i * 2.4) * 0.032, 0.042, 2);
    }

    /// <summary>Comic-strip zigzags, which go round a hand that can't keep still.</summary>
    static void ScratchMarks(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Ink);
        // The zigzag's x alternates between 0 and 0.045 while y climbs from 0.14 to 0.28. Starting
        // at 0.14 leaves room for the hand at the origin.
        for (var mark = 0; mark < 3; mark++)
            using (m.Tipped(0, 0, 0, pitch: mark * 40, roll: mark * 120))
                m.Tube([.. Enumerable.Range(0, 5).Select(i => new Vector3(i % 2 * 0.045f, 0.14f + i * 0.035f, 0))], 0.007, 4);
    }

    /// <summary>A dark sheet between the people and the room. It gets darker towards its edges.</summary>
    static void Shade(MeshBuilder m)
    {
        // These must be constants, since the static lambdas below can't capture local variables.
        // Opacity is lowest, 0.34, in the middle at height 1.7, and reaches its cap of 0.7 at a
        // distance of about 1.73, where 0.12 * 3 = 0.36 is added.
        const double Width = 7,
            Height = 3.1;
        m.Use(gloom, Color.White);
        m.Sheet(
            40,
            20,
            static (u, v) => new((float)((u - 0.5) * Width), (float)(v * Height), 0),
            paint: static (u, v) =>
                ((Color)"381C2C").WithAlpha(
                    (float)Math.Min(0.7, 0.34 + 0.12 * (Math.Pow((u - 0.5) * Width, 2) + Math.Pow(v * Height - 1.7, 2)))
                )
        );
    }

    static void LitMirror(MeshBuilder m)
    {
        const int Lamps = 8;
        // The mirror is modelled lying flat, because the lathe turns about the y axis, and is
        // tipped upright as a whole. Inside this block, y is the distance out from the glass.
        using (m.Tipped(0, 0, 0, pitch: 90))
        {
            m.Use(Surfaces.Satin, "7FA0D0");
            m.Lathe(0, 0, 0, [(0.33, 0), (0.33, 0.02), (0, 0.02)], 40);
            m.Use(Surfaces.Satin, "A9C2E6");
            foreach (var (at, wide) in (ReadOnlySpan<(double, double)>)[(-0.05, 0.05), (0.06, 0.022)])
                m.Bar((at - 0.15, 0.022, 0.15), (at + 0.15, 0.022, -0.15), wide, 4);
            m.Use(Surfaces.Satin, Palette.Gold);
            m.Tube(Curve.Ring(0, 0.02, 0, 0.33, 40), 0.025, 10, closed: true);
            m.Use(Surfaces.Glow, "E89E2C");
            // Lamps are spaced by a full turn divided by their number, 45 degrees for eight, on a
            // circle of 0.4 that lies outside the frame's 0.33.
            for (var i = 0; i < Lamps; i++)
                m.Ball(0.4 * Math.Cos(i * Math.Tau / Lamps), 0.06, 0.4 * Math.Sin(i * Math.Tau / Lamps), 0.15, 8);
        }
    }

    /// <summary>Her towel, gathered in her arms: it sags between two corners, in soft folds.</summary>
    static void Cuddled(MeshBuilder m)
    {
        m.Use(Surfaces.Fabric, Color.White);
        m.Sheet(
            72,
            120,
            static (u, v) =>
            {
                // u runs once round the bundle and v from top to bottom.
                var (across, deep) = Math.SinCos(u * Math.Tau);
                // A quarter circle that rounds off the top: 0 at v = 0, about 0.87 at 0.045, and 1
                // from 0.09 down.
                var round = Math.Sqrt(1 - Math.Pow(1 - Math.Min(1, v / 0.09), 2));
                // The absolute value turns the sine into soft ridges with sharp creases between
                // them. The terms in across and the inner sine tilt and vary the folds, so they
                // don't look like even rings.
                var fold = Math.Abs(Math.Sin(v * 13 + across * 1.3 + Math.Sin(v * 9) * 0.6));
                // The cosine term makes the sag: at the top edge the middle hangs 0.08 lower while
                // the two corners, where across is 1 or -1, stay put. The sag lessens to 0.056 at
                // the bottom.
                return new(
                    (float)(across * (0.125 + 0.03 * v + 0.014 * fold) * (0.7 + 0.3 * round)),
                    (float)(-v * 0.45 - 0.04 * (1 + Math.Cos(across * Math.PI)) * (1 - 0.3 * v)),
                    (float)(deep * round * (0.05 + 0.04 * fold))
                );
            },
            flipped: true,
            closed: true,
            paint: static (_, v) => v is > 0.2 and < 0.25 or > 0.3 and < 0.35 ? Palette.Ivory : Palette.Teal
        );
    }

    /// <summary>
    /// A ball of fine fluff all round a child's face, with a bow below: a powder puff on its handle. It is attached to the head.
    /// </summary>
    static void Puff(MeshBuilder m)
    {
        // The test passed to Fluff leaves out hairs whose tips lie in front, inside an ellipse
        // centred 0.1 up. A tip at (0.1, 0.1) scores 0.28 and is dropped; one at (0.1, 0.27)
        // scores 1.22 and stays.
        m.Use(fluff, "E4E6FA");
        // Covers his own hair.
        m.Puff(0, 0.315, 0, 0.34, 0.16, 0.36, 2, 8);
        // The fluff surrounds the child's face without covering it.
        Fluff(
            m,
            new(0, 0.165f, -0.05f),
            size: 1,
            static tip => tip.Z > 0 && Math.Pow(tip.X / 0.19, 2) + Math.Pow((tip.Y - 0.1) / 0.175, 2) < 1
        );

        m.Use(Surfaces.Satin, Palette.Pink);
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.085, -0.17, 0.2, roll: side * 14))
                m.Puff(0, 0, 0, 0.17, 0.12, 0.06, 2.6, 8, static at => at with { Y = at.Y * (0.4f + Math.Abs(at.X) * 8) });
        m.Ball(0, -0.17, 0.215, 0.055, 6);
    }

    /// <summary>A second ball of fluff, which hides the child from the neck down.</summary>
    static void SoftBody(MeshBuilder m)
    {
        // The hairs are rooted 0.16 from the middle, inside this solid core of about 0.22, so no
        // gaps show between them.
        m.Use(fluff, "E4E6FA");
        m.Puff(0, 0, 0, 0.44, 0.46, 0.42, 2, 10);
        Fluff(m, default, size: 0.8, static _ => false);
    }

    /// <summary>
    /// Grows hairs outwards from a sphere round the middle, scaled by size, and skips those whose
    /// tip isBare accepts.
    /// </summary>
    static void Fluff(MeshBuilder m, Vector3 middle, double size, Func<Vector3, bool> isBare)
    {
        const int Hairs = 11000;
        for (var i = 0; i < Hairs; i++)
        {
            // Equal steps in height, with a golden-angle turn of 2.39996 radians between hairs,
            // spread them evenly over the sphere. The added half keeps the first and last hair off
            // the poles.
            var up = 1 - (i + 0.5) / Hairs * 2;
            var (x, z) = Math.SinCos(i * 2.39996);
            var flat = Math.Sqrt(1 - up * up);
            var way = new Vector3((float)(x * flat), (float)up, (float)(z * flat));
            var tip = middle + way * (float)(m.Between(0.315, 0.35) * size);
            if (isBare(tip))
                continue;
            // The cross product is at right angles to the hair, and the random vector twists each
            // blade differently. The 0.3 keeps that vector from being zero.
            var side = Vector3.Normalize(Vector3.Cross(way, new((float)m.Between(-1, 1), (float)m.Between(-1, 1), 0.3f))) * 0.011f;
            var root = middle + way * (float)(0.2 * size);
            // The colour is set before the points that take it, so a hair shades from lilac at its
            // root to white at its tip.
            m.Color = "C9CDEE";
            int left = m.Point(root - side, way),
                right = m.Point(root + side, way);
            m.Color = Color.White;
            m.Triangle(left, right, m.Point(tip, way));
        }
    }

    /// <summary>A round, open box heaped with powder.</summary>
    static void PowderBox(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "8FE0D6");
        // The profile runs out along the base, up the wall, over the rim and down to an inner
        // floor at 0.08, which makes the box hollow.
        m.Lathe(0, 0, 0, Curve.Soft(4, (0, 0), (0.2, 0), (0.245, 0.03), (0.25, 0.13), (0.235, 0.14), (0.22, 0.08), (0, 0.08)), 40);
        m.Use(Surfaces.Gloss, Palette.Gold);
        m.Tube(Curve.Ring(0, 0.135, 0, 0.242, 40), 0.014, 8, closed: true);
        m.Tube(Curve.Ring(0, 0.025, 0, 0.242, 40), 0.01, 8, closed: true);
        m.Use(Surfaces.Matt, blusher);
        // The heap rises to about 0.11 + 0.095 = 0.205, well above the rim at 0.14, with ripples
        // of up to 0.008.
        m.Puff(
            0,
            0.11,
            0,
            0.45,
            0.19,
            0.45,
            2,
            14,
            static at => at with { Y = at.Y + MathF.Sin(at.X * 34) * MathF.Cos(at.Z * 30) * 0.008f }
        );
    }

    /// <summary>Her dressing table. Only the top can be seen.</summary>
    static void Table(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "5A3068");
        // Centred half its thickness down, so the table top lies at height 0 and things can stand
        // on it without an offset.
        m.Puff(0, -0.04, 0, 4, 0.08, 0.7, 9, 10);
        m.Puff(0, -0.5, 0, 3.9, 0.9, 0.6, 9, 8);
    }

    /// <summary>The round mark that a powder puff leaves on her cheek. It is attached to her head.</summary>
    static void Dab(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "FF7FA0");
        m.Puff(-0.071, 0.098, 0.1, 0.085, 0.085, 0.055, 2, 10);
    }

    static void Crock(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Orange);
        // As the profile turns inwards at the rim and drops to 0.02, the crock is open and has a
        // floor.
        m.Lathe(0, 0, 0, [(0.1, 0), (0.15, 0.05), (0.14, 0.1), (0.125, 0.1), (0.11, 0.02), (0, 0.02)], 18);
    }
}
