using static Content.HouseParts.Plan;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The stairs to the upper floor, panelled below, with the cellar stairs behind the panels.</summary>
static class Staircase
{
    const double Wide = 8.66,
        WallFace = Stairs.East - InnerWall / 2,
        Height = StoreyHeight,
        RunnerWidth = 0.78,
        RailHeight = 0.90;
    const double Middle = (Wide + WallFace) / 2;

    static double Step(int i) => Stairs.South + i * Stairs.Tread;

    /// <summary>Height, at a given z, of the line that touches the edges of all steps.</summary>
    static double Slope(double z) => (z - Stairs.South) / Stairs.Tread * Stairs.Rise + Stairs.Rise;

    /// <summary>
    /// The z at which a line that runs <paramref name="over"/> metres above the steps meets the ceiling.
    /// Whatever is above the ceiling belongs to the landing and is lit with it.
    /// </summary>
    static double End(double over) => Stairs.South + (Ceiling - over - Stairs.Rise) / Stairs.Rise * Stairs.Tread;

    public static void Build(Site hall)
    {
        hall.Build("Steps", Steps);
        hall.Build("Stair runner", Carpet);
        hall.Build("Stair panels", Side);
        hall.Build("Banister", Banister);
        hall.Ramp(Wide - 0.05, WallFace, Stairs.South - Stairs.Tread, 0, Stairs.North, Height);
        // The solid side of the stairs, panels included, extends to the edge of the stairwell.
        // If a ledge were left beside the steps, the player would walk on it and fall off.
        var side = Stairs.Well.West;
        // The railing begins at its post, and is as high as the handrail.
        const int LowSteps = 4;
        for (var i = 0; i < LowSteps; i++)
            hall.Block(Wide - 0.08, 0, i == 0 ? Stairs.South - 0.14 : Step(i), side, Slope(Step(i + 1)) + RailHeight, Step(i + 1));
        hall.Block(Wide - 0.08, 0, Step(LowSteps), side, 3.0, Stairs.North + 0.14);
        hall.Block(Wide - 0.08, 3.0, Stairs.South + 0.1, side, 4.3, Stairs.North);
        // The wall with the cellar door.
        foreach (
            var part in (ReadOnlySpan<(double From, double To, double Low, double High)>)
                [(Wide - 0.08, 8.8, 0, 3), (9.8, WallFace, 0, 3), (8.8, 9.8, 2.35, 3)]
        )
            hall.Block(part.From, part.Low, Stairs.North + 0.02, part.To, part.High, Stairs.North + 0.18);
    }

    static void Steps(MeshBuilder m)
    {
        for (var i = 0; i < Stairs.Risers; i++)
        {
            double z = Step(i),
                y = i * Stairs.Rise;
            m.Use(Satin, Ivory);
            using (m.At(Middle, 0, z, yaw: 180))
                m.Wall(-(WallFace - Wide) / 2, (WallFace - Wide) / 2, y, y + Stairs.Rise - 0.03, []);
            if (i == Stairs.Risers - 1)
                break;
            m.Use(Wood, Oak);
            m.Box(
                Middle - 0.02,
                y + Stairs.Rise - 0.035,
                z + Stairs.Tread / 2 - 0.02,
                WallFace - Wide + 0.04,
                0.035,
                Stairs.Tread + 0.04,
                0.010,
                Faces.Right | Faces.Front,
                Grain.X
            );
        }
        // A sloping board along the wall, and panels that follow its slope.
        m.Use(Wood, Walnut);
        using (m.At(WallFace, 0, 0, yaw: 270))
        {
            // The wall's local x axis is the plan's z here.
            var south = Stairs.South - 0.02;
            Band(-Stairs.Rise, 0.10, 0.020, 0.005);
            Band(0.10, 0.78, 0.006, 0.001);
            Band(0.76, 0.82, 0.036, 0.012);
            const double Pitch = 0.55;
            for (var from = south + 0.07; from + Pitch - 0.08 < End(0.68); from += Pitch)
            {
                var to = from + Pitch - 0.08;
                m.Frame(
                    [(from, Slope(from) + 0.18), (to, Slope(to) + 0.18), (to, Slope(to) + 0.68), (from, Slope(from) + 0.68)],
                    [(-0.03, 0.006), (-0.02, 0.018), (-0.008, 0.016), (0, 0.007)]
                );
            }

            void Band(double low, double high, double thick, double edge) =>
                m.Plate(
                    [(south, Slope(south) + low), (End(low), Ceiling), (End(high), Ceiling), (south, Slope(south) + high)],
                    0,
                    thick,
                    edge
                );
        }
    }

    static void Carpet(MeshBuilder m)
    {
        m.Use(Runner);
        var run = 0f;
        float left = (float)(Middle - RunnerWidth / 2),
            right = (float)(Middle + RunnerWidth / 2);
        for (var i = 0; i < Stairs.Risers; i++)
        {
            float z = (float)Step(i) - 0.046f,
                y = (float)(i * Stairs.Rise),
                // The last riser ends under the landing's sill.
                top = (float)((i + 1) * Stairs.Rise) + (i < Stairs.Risers - 1 ? 0.006f : -0.03f);
            Strip(new(0, y + (i == 0 ? 0.002f : 0.006f), z), new(0, top, z), -Vector3.UnitZ, (float)Stairs.Rise);
            if (i < Stairs.Risers - 1)
                Strip(new(0, top, z), new(0, top, (float)Step(i + 1) - 0.046f), Vector3.UnitY, (float)Stairs.Tread);
            m.Use(Metal, Brass);
            if (i > 0)
                m.Bar((left - 0.05, y + 0.016, z - 0.008), (right + 0.05, y + 0.016, z - 0.008), 0.007, 5);
            m.Use(Runner);
        }

        void Strip(Vector3 near, Vector3 far, Vector3 normal, float length)
        {
            float start = run / 1.1f,
                end = (run += length) / 1.1f;
            m.Quad(
                m.Point(near with { X = left }, normal, new(0, start)),
                m.Point(near with { X = right }, normal, new(1, start)),
                m.Point(far with { X = right }, normal, new(1, end)),
                m.Point(far with { X = left }, normal, new(0, end))
            );
        }
    }

    /// <summary>The side of the stairs under the steps, as seen from the hall, and the partition with the cellar door.</summary>
    static void Side(MeshBuilder m)
    {
        double south = Stairs.South,
            north = Stairs.North + 0.18;
        m.Use(Wood, Walnut);
        using (m.At(Wide, 0, 0, yaw: 270))
        {
            // A stepped board under the treads, then panels down to the floor.
            m.Plate([(south, 0), (north, 0), (north, 3), (Stairs.North - 0.2, 3), (south, 0.19)], -0.04, 0, 0.002, hasBack: true);
            for (var i = 0; i < Stairs.Risers - 1; i++)
                m.Plate(
                    [
                        (Step(i), i * Stairs.Rise - 0.05),
                        (Step(i + 1), (i + 1) * Stairs.Rise - 0.05),
                        (Step(i + 1), (i + 1) * Stairs.Rise - 0.035),
                        (Step(i), (i + 1) * Stairs.Rise - 0.035),
                    ],
                    0,
                    0.012,
                    0.002
                );
            const int Panels = 7;
            for (var i = 1; i < Panels; i++)
            {
                double from = south + 0.05 + i * (north - south) / Panels,
                    to = south - 0.05 + (i + 1) * (north - south) / Panels;
                double low = Math.Min(Slope(from) - 0.42, 2.86),
                    high = Math.Min(Slope(to) - 0.42, 2.86);
                if (low < 0.3)
                    continue;
                (double, double)[] shape = [(from, 0.2), (to, 0.2), (to, high), (from, low)];
                m.Frame(shape, [(-0.03, 0.002), (-0.02, 0.014), (-0.008, 0.014), (0, 0.001)]);
            }
            m.Run(south, north, 0, Woodwork.Skirting);
        }
        using (m.At(Middle, 0, north))
        {
            var half = (WallFace - Wide) / 2 + 0.04;
            double door = 9.3 - Middle;
            m.Use(Wood, Walnut);
            m.Wall(-half, half, 0, 3, [new(door - 0.5, 0, door + 0.5, 2.35)]);
            m.Frame([(door + 0.5, 0), (door + 0.5, 2.35), (door - 0.5, 2.35), (door - 0.5, 0)], Woodwork.Casing, closed: false);
            CellarDoorLining(m, door, 0.08);
        }
    }

    /// <summary>
    /// The lining of the cellar's doorway, from one side up to the door.
    /// Hall and cellar each draw their own half; with only one half, the sky would show in the other.
    /// </summary>
    public static void CellarDoorLining(MeshBuilder m, double door, double depth)
    {
        m.Use(Wood, Walnut);
        foreach (var side in BothSides)
            m.Box(door + side * 0.51, 0, -depth / 2, 0.02, 2.35, depth, 0, Faces.Front | Faces.Back | Faces.UpDown);
        m.Box(door, 2.35, -depth / 2, 1.0, 0.02, depth, 0, Faces.Front | Faces.Back | Faces.Top | Faces.Ends);
    }

    static void Banister(MeshBuilder m)
    {
        double x = Wide + 0.05,
            newel = Stairs.South - 0.08,
            top = End(RailHeight - 0.05);
        Newel(m, x, 0, newel, 1.28);
        m.Use(Wood, DarkWalnut);
        // The handrail runs into the beam at the edge of the upper floor, where the gallery takes over.
        m.Tube(Curve.Line((x, Slope(newel) + RailHeight, newel), (x, Slope(top) + RailHeight, top)), 0.034, 8);
        for (var i = 0; i < Stairs.Risers - 2; i++)
        for (var half = 0; half < 2; half++)
        {
            double z = Step(i) + (half + 0.5) * Stairs.Tread / 2,
                y = (i + 1) * Stairs.Rise;
            Baluster(m, x, y, z, Math.Min(Slope(z) + RailHeight, Ceiling + 0.01) - y);
        }
    }

    /// <summary>The rail round the stairwell upstairs.</summary>
    public static void Gallery(Site landing)
    {
        landing.Build(
            "Gallery",
            m =>
            {
                double x = Wide - 0.05,
                    south = Stairs.South - 0.06,
                    north = Stairs.North;
                Newel(m, x, 0, north + 0.02, 1.2);
                Newel(m, x, 0, south, 1.2);
                // This post is half inside the wall; otherwise the rail would seem to stop short of it.
                Newel(m, WallFace, 0, south, 1.2);
                m.Use(Wood, DarkWalnut);
                m.Tube(Curve.Line((x, 0.95, south), (x, 0.95, north)), 0.034, 8);
                m.Tube(Curve.Line((x, 0.95, south), (WallFace, 0.95, south)), 0.034, 8);
                m.Box(x, 0, (south + north) / 2, 0.09, 0.03, north - south, 0.006, Faces.Bottom | Faces.Back | Faces.Front);
                m.Box((x + WallFace) / 2, 0, south, WallFace - x, 0.03, 0.09, 0.006, Faces.Bottom | Faces.Ends);
                for (var z = south + 0.16; z < north - 0.08; z += 0.165)
                    Baluster(m, x, 0.03, z, 0.90);
                for (var at = x + 0.16; at < WallFace - 0.06; at += 0.165)
                    Baluster(m, at, 0.03, south, 0.90);

                // The edge of the floor as seen from the stairs.
                m.Use(Wood, Walnut);
                m.Box(
                    Stairs.Well.West + 0.03,
                    -0.203,
                    (Stairs.South + north) / 2,
                    0.09,
                    0.205,
                    north - Stairs.South,
                    0.008,
                    default,
                    Grain.Z
                );
                m.Use(Wood, Oak);
                m.Box(Middle + 0.04, -0.035, north + 0.01, WallFace - Wide - 0.08, 0.043, 0.14, 0.010, Faces.Ends, Grain.X);
                m.Use(Wood, Walnut);
                using (m.At(0, 0, Stairs.South))
                    m.Wall(Stairs.Well.West, WallFace, -0.2, 0, []);
                using (m.At(WallFace, 0, 0, yaw: 270))
                    m.Run(Stairs.South, Stairs.North, -0.2, [(0, 0), (0.020, 0.01), (0.020, 0.19), (0, 0.2)]);
            }
        );
        landing.Block(Wide - 0.10, 0, Stairs.South - 0.1, Wide, 1.1, Stairs.North + 0.05);
        landing.Block(Wide - 0.10, 0, Stairs.South - 0.1, WallFace, 1.1, Stairs.South);
    }

    static void Newel(MeshBuilder m, double x, double y, double z, double height)
    {
        m.Use(Wood, DarkWalnut);
        m.Box(x, y, z, 0.12, 0.36, 0.12, 0.008, Faces.Bottom);
        m.Lathe(
            x,
            y + 0.36,
            z,
            [(0.052, 0), (0.058, 0.02), (0.036, 0.05), (0.048, 0.18), (0.040, height * 0.36), (0.056, height * 0.40)],
            10
        );
        m.Box(x, y + 0.36 + height * 0.40, z, 0.11, height * 0.60 - 0.50, 0.11, 0.008);
        m.Box(x, y + height - 0.14, z, 0.145, 0.03, 0.145, 0.010);
        // The knob is a drop that ends in a point, like everything she owns.
        m.Lathe(x, y + height - 0.11, z, [(0.030, 0), (0.026, 0.015), (0.062, 0.06), (0.058, 0.09), (0.022, 0.145), (0, 0.19)], 10);
    }

    static void Baluster(MeshBuilder m, double x, double y, double z, double height)
    {
        m.Use(Wood, Walnut);
        m.Lathe(
            x,
            y,
            z,
            [(0.016, 0), (0.016, height * 0.18), (0.021, height * 0.24), (0.013, height * 0.5), (0.010, height)],
            5,
            exact: true
        );
    }
}
