using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class GreenCar
{
    static void RedTin(MeshBuilder m) => Helmet(m, Palette.Tomato);

    static void YellowTin(MeshBuilder m) => Helmet(m, Palette.Sun);

    /// <summary>An empty tin, upside down. The last of the paint still hangs from its rim.</summary>
    static void Helmet(MeshBuilder m, Color color)
    {
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Lathe(0, 0, 0, [(0.2, 0), (0.215, 0.01), (0.2, 0.025), (0.195, 0.29), (0.205, 0.3), (0.19, 0.31), (0, 0.3)], 32, exact: true);
        // The tin's handle has slipped behind his head.
        m.Tube(Curve.Through(6, (-0.205, 0.03, 0), (-0.2, 0, -0.12), (0, -0.03, -0.24), (0.2, 0, -0.12), (0.205, 0.03, 0)), 0.008);
        m.Use(Surfaces.Gloss, color);
        m.Lathe(0, 0.08, 0, [(0.201, 0), (0.207, 0.01), (0.207, 0.12), (0.201, 0.13)], 32);
        m.Tube(Curve.Ring(0, 0.012, 0, 0.207, 32), 0.018, closed: true);
        // A few tongues of paint have run down from the rim. His hair can be seen between them.
        foreach (
            var (yaw, length) in (ReadOnlySpan<(int, double)>)[(-62, 0.13), (-24, 0.07), (30, 0.1), (74, 0.15), (130, 0.1), (215, 0.12)]
        )
            using (m.At(0, 0, 0, yaw: yaw))
                m.Tube(
                    Curve.Through(4, (0, 0.02, 0.207), (0, -length * 0.5, 0.214), (0, -length, 0.212)),
                    0.016,
                    swell: along => 0.75 + 0.75 * along * along
                );
    }

    /// <summary>Waxed hair all round a child's head, except for the face. The origin is the centre of the face.</summary>
    static void WaxedHair(MeshBuilder m)
    {
        m.Use(wet, green);
        m.Sheet(
            64,
            14,
            (round, up) =>
            {
                var angle = (round - 0.5) * Math.Tau;
                // The hairline runs from the brow over the ears to the nape.
                var rim = 0.28 - 0.75 * Math.Pow(Math.Sin(angle / 2), 2);
                var rise = rim + (Math.PI / 2 - rim) * Math.Max(0, up * 1.08 - 0.08);
                var reach = (up == 0 ? 0.88 : 1) * (1 + 0.018 * Math.Cos(angle * 16) * (1 - up));
                return new(
                    (float)(Math.Sin(angle) * Math.Cos(rise) * 0.212 * reach),
                    (float)(0.04 + Math.Sin(rise) * 0.2 * reach),
                    (float)(-0.005 + Math.Cos(angle) * Math.Cos(rise) * 0.228 * reach)
                );
            }
        );
    }

    /// <summary>Waxed hair, all pulled up into one point.</summary>
    static void WaxedUp(MeshBuilder m)
    {
        WaxedHair(m);
        m.Lathe(
            0,
            0,
            0,
            Curve.Soft(8, (0.17, 0.17), (0.115, 0.23), (0.08, 0.31), (0.055, 0.41), (0.03, 0.5), (0, 0.55)),
            48,
            angle => 1 + 0.05 * Math.Cos(angle * 9),
            exact: true
        );
    }

    /// <summary>Her own hairdo, in green: bun, ribbons and all.</summary>
    static void HerHairdo(MeshBuilder m)
    {
        WaxedHair(m);
        m.Puff(0, 0.355, -0.01, 0.3, 0.28, 0.3, 2, 14);
        m.Use(Surfaces.Satin, Palette.Tomato);
        m.Tube(Curve.Ring(0, 0.235, -0.01, 0.1, 28), 0.026, 12, closed: true);
        m.Use(Surfaces.Satin, Palette.Ivory);
        foreach (var (height, radius) in (ReadOnlySpan<(double, double)>)[(0, 0.149), (0.09, 0.116)])
            using (m.Tipped(0, 0.355, -0.01, roll: 14))
                m.Tube(Curve.Ring(0, height, 0, radius, 36), 0.009, 8, closed: true);
        foreach (var side in BothSides)
            using (m.Tipped(side * -0.19, 0.27, side * 0.03, roll: side * -64))
                Pencil(m);
    }

    /// <summary>The origin is the tip of the pencil.</summary>
    static void Pencil(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "F2B632");
        m.Bar((0, 0.03, 0), (0, 0.4, 0), 0.012, 10);
        m.Use(Surfaces.Satin, Palette.Pink);
        m.Bar((0, 0.4, 0), (0, 0.43, 0), 0.013, 10);
        m.Use(Surfaces.Satin, Palette.Ivory);
        m.Lathe(0, 0, 0, [(0, 0), (0.012, 0.03)], 8, exact: true);
    }

    /// <summary>The streaks of wind round a fast car.</summary>
    static void Wind(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, Color.White);
        foreach (
            var (x, y, z, length) in (ReadOnlySpan<(double, double, double, double)>)
                [
                    (1, 2.5, 1.4, 2),
                    (1.1, 1.9, 0.9, 1.6),
                    (1, 1.35, 2, 1.3),
                    (-1, 2.3, 0.4, 1.8),
                    (-1, 1.3, 0.1, 1.8),
                    (0.3, 2.8, 0.6, 1.5),
                    (-1, 0.5, 1.2, 2),
                ]
        )
            m.Tube(
                [.. Enumerable.Range(0, 9).Select(i => new Vector3((float)x, (float)y, (float)(z - length * i / 8)))],
                0.012,
                swell: along => Math.Sin(along * Math.PI)
            );
    }

    /// <summary>Her scarf, which flies out behind her.</summary>
    static void Scarf(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Tube(Curve.Ring(0, 0.2, 0, 0.085, 24), 0.04, closed: true);
        foreach (var flipped in (bool[])[false, true])
            m.Sheet(
                20,
                3,
                static (u, v) =>
                    new((float)(-0.08 - u * 0.5), (float)(0.24 + Math.Sin(u * 8) * 0.07 + u * 0.12 - v * 0.17), (float)(-0.05 - u * 0.95)),
                flipped: flipped
            );
    }

    /// <summary>A coat of green wax over the bodywork, with drips that run down.</summary>
    static void Coat(MeshBuilder m)
    {
        m.Use(wet, green);
        foreach (var lift in (ReadOnlySpan<double>)[0.006, -0.012])
            using (m.At(0, lift, 0))
            using (m.Stretched(1.008, 1, 1.004))
                HouseParts.HerCar.Bodywork(m);
        // The wax covers the lady who decorates the bonnet, too.
        m.Lathe(0, HouseParts.HerCar.Top(0, 1.8) - 0.01, 1.8, Curve.Soft(3, (0.055, 0), (0.026, 0.05), (0.042, 0.11), (0, 0.2)), 12);
        foreach (var side in BothSides)
            for (var i = 0; i < 6; i++)
            {
                var z = -0.8 + i * 0.32;
                m.Puff(side * 0.82, 0.36, z, 0.05, m.Between(0.15, 0.4), 0.06, 2, 3);
                m.Puff(side * 0.85, 0.01, z, m.Between(0.15, 0.3), 0.02, m.Between(0.15, 0.3), 2, 3);
            }
    }

    /// <summary>Her print in the green wax. Where she lay, the car is plum again.</summary>
    static void HerPrint(MeshBuilder m)
    {
        m.Use(wiped, "B060E8");
        m.Sheet(60, 50, (u, v) => OnTheBonnet((0.5 - u) * 1.66, 0.57 + v * 1.36), wiped.Tile, wiped.Tile);
    }

    static Vector3 OnTheBonnet(double x, double z) => new((float)x, (float)(HouseParts.HerCar.Top(x, z) + 0.016), (float)z);

    static void Hearts(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "FF5F8F");
        for (var i = 0; i < 3; i++)
            using (m.At(0, i * 0.15, i % 2 * 0.16, yaw: 90))
                Items.Hits.Heart(m, 0.09 + i * 0.03);
    }

    static void Strings(MeshBuilder m)
    {
        m.Use(wet, green);
        for (var i = 0; i < 7; i++)
        {
            var (x, reach) = ((i - 3) * 0.1, 0.15 + i * 3 % 7 * 0.09);
            var line = Curve.Through(
                5,
                (x * 1.5, 0, reach),
                (x * 1.2, -0.02 + reach * 0.15, reach * 0.45),
                (x * 0.8, 0.1 + reach * 0.3, -0.1),
                (x * 0.5, 0.2 + reach * 0.5, -0.36)
            );
            m.Tube(line, 0.034, swell: along => 0.35 + 0.9 * Math.Pow(2 * along - 1, 4));
        }
    }

    static void Glob(MeshBuilder m)
    {
        m.Use(wet, green);
        m.Puff(0, 0, 0.02, 0.09, 0.14, 0.15, 2, 3);
    }
}
