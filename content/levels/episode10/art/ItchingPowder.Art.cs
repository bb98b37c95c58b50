using Content.Pictures;

namespace Content.Levels;

/// What is modelled for it alone.
static partial class ItchingPowder
{
    static void Post(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Brass);
        m.Lathe(0, 0, 0, [(0.22, 0), (0.2, 0.04), (0.05, 0.09), (0.04, 1.7), (0.075, 1.76), (0.06, 1.83), (0, 1.86)], 14);
        m.Bar((0, 1.3, 0), (0.1, 1.3, 0.05), 0.016);
        m.Bar((0.1, 1.3, 0.05), (0.66, 1.3, 0.05), 0.016);
    }

    static void Towel(MeshBuilder m)
    {
        m.Use(Surfaces.Fabric, Palette.Teal);
        m.Puff(0, -0.36, 0.02, 0.5, 0.76, 0.05, 8, 10, Folds);
        m.Puff(0, -0.24, -0.04, 0.5, 0.52, 0.05, 8, 10, Folds);
        m.Use(Surfaces.Fabric, Palette.Ivory);
        foreach (var y in (ReadOnlySpan<double>)[-0.56, -0.65])
            m.Puff(0, y, 0.02, 0.5, 0.04, 0.062, 8, 10, point => Folds(point with { Y = point.Y + (float)y + 0.36f }) with { Y = point.Y });
        for (var i = -4; i <= 4; i++)
            m.Bar((i * 0.05, -0.72, 0.02), (i * 0.052, -0.8, 0.02), 0.009, 5);
    }

    static Vector3 Folds(Vector3 point) => point with { Z = point.Z + MathF.Sin(point.X * 30) * 0.05f * (0.42f - point.Y) };

    static void Dust(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, powder);
        for (var i = 0; i < 60; i++)
            m.Ball(m.Between(-0.21, 0.21), -0.02 - 0.45 * Math.Pow(m.Between(0, 1), 2), 0.048, m.Between(0.015, 0.035), 1);
    }

    /// <summary>Bumps on brow, cheeks, nose and neck.</summary>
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
        foreach (var (x, y, z) in bumps)
        {
            m.Ball(x, y, z, 0.046, 2);
            m.Ball(-x, y + 0.008, z, 0.038, 2);
        }
        m.Ball(0, 0.135, 0.235, 0.055, 3);
    }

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

    /// <summary>Along an arm as it is built, 44 degrees below the shoulder.</summary>
    static void ArmRash(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FF4F8B");
        using (m.Tipped(0, 0, 0, roll: -44))
            for (var i = 0; i < 9; i++)
                m.Ball(0.05 + i * 0.025, Math.Sin(i * 2.4) * 0.032, Math.Cos(i * 2.4) * 0.032, 0.042, 2);
    }

    /// <summary>The zigzags of a comic, round a hand that can't keep still.</summary>
    static void ScratchMarks(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Ink);
        for (var mark = 0; mark < 3; mark++)
            using (m.Tipped(0, 0, 0, pitch: mark * 40, roll: mark * 120))
                m.Tube([.. Enumerable.Range(0, 5).Select(i => new Vector3(i % 2 * 0.045f, 0.14f + i * 0.035f, 0))], 0.007, 4);
    }

    /// <summary>Calm and dark, so that powder is seen before it; the lamp shines on its middle.</summary>
    static void Backdrop(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Color.White);
        Color lit = "5C57A0",
            dark = "2B2858";
        m.Sheet(
            24,
            16,
            (u, v) => new((float)(u * 7 - 3.5), (float)(v * 3.1), 0),
            paint: (u, v) => lit.Towards(dark, (float)Math.Min(1, Math.Sqrt(Math.Pow(u * 7 - 3.5, 2) + Math.Pow(v * 3.1 - 1.7, 2)) / 1.6))
        );
    }

    /// <summary>A head of hair like a powder puff, round a child's face. It hangs on the head.</summary>
    static void Mop(MeshBuilder m)
    {
        const int Tufts = 420;
        Vector3 middle = new(0, 0.26f, -0.07f);
        m.Use(Surfaces.Matt, fluff);
        m.Puff(0, middle.Y, middle.Z - 0.04, 0.46, 0.42, 0.36, 2, 8);
        for (var i = 0; i < Tufts; i++)
        {
            var up = Math.Clamp(1 - (i + 0.5) / Tufts * 2 + m.Between(-0.05, 0.05), -1, 1);
            var (x, z) = Math.SinCos(i * 2.39996 + m.Between(-0.12, 0.12));
            var flat = Math.Sqrt(1 - up * up);
            Vector3 way = new((float)(x * flat), (float)up, (float)(z * flat));
            var length = (float)m.Between(0.29, 0.32);
            var tip = middle + way * length;
            // The face stays free.
            if (tip.Z > 0 && Math.Pow(tip.X / 0.19, 2) + Math.Pow((tip.Y - 0.11) / 0.215, 2) < 1)
                continue;
            m.Tube(
                [.. new[] { 0.45f, 0.8f, 0.93f, 0.98f, 1 }.Select(share => middle + way * length * share)],
                0.034,
                9,
                swell: static along => 1 - Math.Pow(along, 3)
            );
        }
    }

    static void Crock(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Orange);
        m.Lathe(0, 0, 0, [(0.1, 0), (0.15, 0.05), (0.14, 0.1), (0.125, 0.1), (0.11, 0.02), (0, 0.02)], 18);
    }
}
