using Content.Pictures;

namespace Content.Gags;

static partial class TraceLooks
{
    /// <summary>Soft and smooth: light goes a little way into it. Not quite white, or a bright room would burn its shape out.</summary>
    static readonly Material froth = new("Froth")
    {
        Roughness = 0.6f,
        Shine = 0.05f,
        Glow = 0.06f,
    };

    /// <summary>Foam where light reaches it, and in its creases.</summary>
    public static Color Froth(double shade)
    {
        var dark = (float)Math.Clamp(shade, 0, 1);
        return new(0.9f - 0.34f * dark, 0.92f - 0.26f * dark, 0.96f - 0.14f * dark);
    }

    static void Star(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Sun);
        var outline = Enumerable
            .Range(0, 10)
            .Select(i =>
            {
                var reach = i % 2 == 0 ? 0.062 : 0.028;
                return (Math.Sin(-i * Math.PI / 5) * reach, Math.Cos(i * Math.PI / 5) * reach);
            })
            .ToArray();
        m.Plate(outline, -0.012, 0.012, 0.004, hasBack: true);
    }

    static void Swarm(MeshBuilder m)
    {
        for (var i = 0; i < 9; i++)
            using (m.At(0, m.Between(-0.2, 0.3), 0, yaw: i * 40))
            {
                var away = m.Between(0.28, 0.48);
                m.Use(Surfaces.Satin, Palette.Sun);
                m.Puff(0, 0, away, 0.07, 0.042, 0.042, 2, 2);
                m.Use(Surfaces.Satin, Palette.Ink);
                m.Puff(0, 0, away, 0.018, 0.047, 0.047, 2, 2);
                m.Ball(0.034, 0, away, 0.03, 2);
                m.Use(Surfaces.Satin, Color.White);
                m.Puff(0, 0.03, away, 0.03, 0.012, 0.08, 2, 2);
            }
    }

    /// <summary>Half a metre across; stretch it for a tub. Lobes of whipped foam that melt into each other, and a few bubbles on them.</summary>
    static void FoamHeap(MeshBuilder m)
    {
        const double Soft = 0.018;
        (Vector3 At, double Radius)[] lobes =
        [
            (new(0, 0.02f, 0), 0.2),
            .. Enumerable
                .Range(0, 9)
                .Select(i => (new Vector3((float)Math.Sin(i * 2.4), -0.12f, (float)Math.Cos(i * 2.4)) * 0.155f, 0.085 + i % 3 * 0.022)),
            (new(0.09f, 0.13f, 0.05f), 0.105),
            (new(-0.1f, 0.11f, 0.07f), 0.09),
            (new(0.01f, 0.13f, -0.1f), 0.1),
            (new(-0.02f, 0.215f, 0.01f), 0.075),
        ];
        m.Use(froth);
        m.Sheet(
            56,
            36,
            (u, v) => Way(u, v) * (float)Reach(Way(u, v)),
            flipped: true,
            closed: true,
            paint: (u, v) => Froth(Crease(Way(u, v)) * 0.9 + Math.Max(0, -Way(u, v).Y) * 0.5)
        );
        m.Use(Surfaces.Gloss, "DDF4FF");
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = Math.SinCos(i * 1.9 + 0.4);
            var way = Vector3.Normalize(new((float)sin, 0.35f + i % 3 * 0.4f, (float)cos));
            var at = way * (float)Reach(way);
            m.Ball(at.X, at.Y, at.Z, 0.03 + i % 3 * 0.014, 3);
        }

        static Vector3 Way(double round, double down)
        {
            var (sin, cos) = Math.SinCos(round * Math.Tau);
            var (around, up) = Math.SinCos(down * Math.PI);
            return new((float)(sin * around), (float)up, (float)(cos * around));
        }

        // How far out the outermost lobe is that way; where two meet, the crease is rounded.
        double Reach(Vector3 way) => Soft * Math.Log(Lobes(way).Sum);

        // 0 on a lobe, and most where several meet.
        double Crease(Vector3 way) => Lobes(way) is var (sum, highest) ? Math.Log(sum / highest) : 0;

        (double Sum, double Highest) Lobes(Vector3 way)
        {
            double sum = 0,
                highest = 0;
            foreach (var (at, radius) in lobes)
            {
                double along = Vector3.Dot(at, way),
                    aside = radius * radius - at.LengthSquared() + along * along;
                if (aside <= 0)
                    continue;
                var lobe = Math.Exp((along + Math.Sqrt(aside)) / Soft);
                sum += lobe;
                highest = Math.Max(highest, lobe);
            }
            return (sum, highest);
        }
    }

    /// <summary>Tall enough for her bun.</summary>
    static void Cap(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Pink);
        (double, double)[] profile = [(0.15, 0), (0.2, 0.06), (0.222, 0.16), (0.222, 0.28), (0.19, 0.39), (0.1, 0.47), (0, 0.49)];
        using (m.Tipped(0, 0, 0, pitch: -10))
        {
            m.Lathe(0, 0, 0, Curve.Soft(4, profile), 72, angle => 1 + 0.02 * Math.Cos(angle * 12), exact: true);
            m.Use(Surfaces.Satin, Palette.Ivory);
            for (var i = 0; i < 16; i++)
                m.Ball(Math.Sin(i * Math.Tau / 16) * 0.158, 0, Math.Cos(i * Math.Tau / 16) * 0.158, 0.066, 3);
            for (var i = 0; i < 18; i++)
            {
                var (radius, height) = profile[2 + i % 3];
                using (m.At(0, height, 0, yaw: i * 20))
                    m.Puff(0, 0, radius, 0.05, 0.05, 0.022, 2, 4);
            }
        }
    }

    /// <summary>A flat puddle with a thick rim, and drops beside it.</summary>
    static void Pool(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Color.White);
        m.Lathe(
            0,
            0.002,
            0,
            [(0.5, 0), (0.495, 0.014), (0.465, 0.02), (0.43, 0.012), (0, 0.009)],
            40,
            angle => 1 + 0.13 * Math.Sin(angle * 3) + 0.08 * Math.Cos(angle * 5 + 1) + 0.04 * Math.Sin(angle * 9),
            exact: true
        );
        for (var i = 0; i < 5; i++)
            m.Puff(
                Math.Sin(i * 1.4) * (0.6 + i % 2 * 0.08),
                0.008,
                Math.Cos(i * 1.4) * (0.62 + i % 3 * 0.05),
                0.05 + i % 3 * 0.025,
                0.02,
                0.045 + i % 3 * 0.02,
                2,
                3
            );
    }
}
