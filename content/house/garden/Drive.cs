using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Gravel that gives everybody away, and her car below its own roof.</summary>
static class Drive
{
    public static void Furnish(Site drive)
    {
        Carport(drive);
        drive.Put(Car, 20, 18, name: "Car");
        drive.Put(Shelves.Rack("Shelf", 2.0, 1.7, 0.42, 3, Pine), 23.5, 15, 270);
        drive.Put(GardenTools.Tins, 23.3, 14.6, 270, Shelves.RackHeight(1.7, 3, 1));
        drive.Put(CellarThings.Crate, 23.3, 15.4, 275, Shelves.RackHeight(1.7, 3, 0));
        drive.Put(Tires, 22.9, 12.9);
        drive.Mark("ladder", 23.3, 0, 17.2, 270);
        drive.Put(Tables.Step, Plan.East + 0.15, 23.5, 90);
        drive.Put(Kitchenware.Bin, 16.5, 22.35);
        drive.Put(Greenery.Hedge("Hedge", 26, 1.7), 23.8, 25, 90);
        Barrier(drive);
    }

    static void Carport(Site drive)
    {
        drive.Build(
            "Carport",
            static m =>
            {
                const double West = 17.4,
                    East = 23.55,
                    South = 12.4,
                    North = 21.6,
                    High = 2.62;
                m.Use(Wood, Timber);
                foreach (var x in (ReadOnlySpan<double>)[West, East])
                {
                    foreach (var z in (ReadOnlySpan<double>)[South + 0.2, (South + North) / 2, North - 0.2])
                        m.Box(x, 0, z, 0.15, High, 0.15, 0.012, Faces.UpDown);
                    m.Box(x, High, (South + North) / 2, 0.15, 0.18, North - South + 0.5, 0.012);
                }
                for (var z = South; z <= North + 0.01; z += (North - South) / 6)
                    m.Box((West + East) / 2, High + 0.10, z, East - West + 0.5, 0.14, 0.08, 0.010);
                // Milky glass, so that the car can be admired.
                m.Use(Glass, "DDE8E0B0");
                const int Panes = 7;
                double wide = (East - West + 0.7) / Panes,
                    deep = (North - South + 0.7) / Panes;
                for (var i = 0; i < Panes * Panes; i++)
                {
                    double x = West - 0.35 + i % Panes * wide,
                        z = South - 0.35 + i / Panes * deep;
                    m.Floor(x, z, x + wide, z + deep, High + 0.26);
                }
                m.Use(Satin, Ivory);
                m.Box((West + East) / 2, High + 0.16, North + 0.36, East - West + 0.74, 0.16, 0.04, 0.008);
            }
        );
        foreach (var x in (ReadOnlySpan<double>)[17.4, 23.55])
        foreach (var z in (ReadOnlySpan<double>)[12.6, 17.0, 21.4])
            drive.Block(x - 0.08, 0, z - 0.08, x + 0.08, 2.6, z + 0.08);
    }

    /// <summary>A bar across the way to the street; only cars make it rise.</summary>
    static void Barrier(Site drive)
    {
        var post = drive.Put(BarrierPost, 16.75, 37.8, name: "StreetBar");
        Site.Leaf(post, "Hinge", BarrierArm.Mesh, 0, 0.95, 0, new(3.45, -0.06, 0, 6.9, 0.12, 0.08));
        drive.Block(16.6, 0, 37.75, 23.9, 1.9, 37.85);
    }

    static readonly Piece BarrierPost = new(
        "Barrier post",
        m =>
        {
            m.Use(Satin, Plum);
            m.Box(0, 0, 0, 0.30, 1.12, 0.30, 0.03, Faces.Bottom);
            m.Crest(0, 1.12, 0.30, 0.14, 0.30, -0.15);
        }
    )
    {
        Solids = [new(0.32, 1.3, 0.32)],
    };

    static readonly Piece BarrierArm = new(
        "Barrier",
        m =>
        {
            for (var i = 0; i < 10; i++)
            {
                m.Use(Satin, i % 2 == 0 ? Ivory : Tomato);
                m.Box(0.34 + i * 0.68, -0.05, 0, 0.68, 0.10, 0.06, 0.008, (i > 0 ? Faces.Left : 0) | (i < 9 ? Faces.Right : 0));
            }
        }
    );

    static readonly Piece Tires = new(
        "Tires",
        m =>
        {
            m.Use(Matt, Soot);
            for (var i = 0; i < 3; i++)
                m.Lathe(
                    i * 0.03,
                    i * 0.19,
                    i * 0.02,
                    [(0.20, 0), (0.31, 0.01), (0.34, 0.05), (0.34, 0.14), (0.31, 0.18), (0.20, 0.19), (0.19, 0.10), (0.20, 0)],
                    18
                );
        }
    )
    {
        Solids = [new(0.68, 0.56, 0.68)],
        Top = (0, 0.57, 0),
    };

    /// <summary>Long, plum, polished every Sunday. It ends in points.</summary>
    public static readonly Piece Car = new(
        "Car",
        static m =>
        {
            CarBelow(m);
            CarTop(m);
        }
    )
    {
        Solids = [new(1.78, 0.95, 4.2), new(0, 0.9, -0.25, 1.4, 0.5, 1.9)],
        Top = (0, 0.92, 1.3),
        IsLoose = true,
    };

    static readonly Color carPaint = "A862B4";

    /// <summary>Its roof with the windows, which can come off.</summary>
    public static void CarTop(MeshBuilder m)
    {
        m.Use(Gloss, carPaint);
        Cabin(m);
        m.Use(Gloss, "3C5064");
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Pane(m, new(0, 0, side), middle: 0, halfWidth: 0.74);
            foreach (var middle in (ReadOnlySpan<double>)[-0.38, 0.38])
                Pane(m, new(side, 0, 0), middle, halfWidth: 0.34);
        }
    }

    /// <summary>All but that.</summary>
    public static void CarBelow(MeshBuilder m)
    {
        m.Use(Gloss, carPaint);
        Hull(m);
        Trim(m);
        m.Use(Metal, Steel);
        foreach (var end in BothSides)
            m.Tube(
                Curve.Through(
                    3,
                    (-0.84, 0.42, end * 1.86),
                    (-0.70, 0.42, end * 2.06),
                    (0, 0.42, end * 2.12),
                    (0.70, 0.42, end * 2.06),
                    (0.84, 0.42, end * 1.86)
                ),
                0.060,
                8
            );
        m.Plate(Curve.Oval(0, 0.62, 0.74, 0.26, 20, 0.5), 1.99, 2.06, 0.02, round: true);
        m.Use(Matt, Soot);
        for (var i = -4; i <= 4; i++)
            m.Box(i * 0.072, 0.53, 2.055, 0.020, 0.18, 0.012, 0.003, Faces.Back);
        foreach (var x in (ReadOnlySpan<double>)[-0.62, 0.62])
        {
            m.Use(Metal, Steel);
            using (m.Tipped(x, 0.68, 1.93, pitch: 90))
                m.Lathe(0, 0, 0, [(0.115, 0), (0.125, 0.05), (0.105, 0.075)], 14);
            m.Use(Glow, "FFF2CC");
            m.Puff(x, 0.68, 1.985, 0.20, 0.20, 0.07, 2.2, 4);
            m.Use(Gloss, "C8322E");
            m.Lathe(x * 1.08, 0.74, -1.98, [(0.05, 0), (0.05, 0.10), (0, 0.17)], 8);
        }
        foreach (var x in BothSides)
        {
            foreach (var z in (ReadOnlySpan<double>)[-1.28, 1.30])
                using (m.Tipped(x * 0.70, 0.33, z, roll: x * -90))
                {
                    m.Use(Matt, Soot);
                    m.Lathe(0, 0, 0, [(0.33, 0), (0.33, 0.16), (0.30, 0.19), (0.22, 0.19)], 20);
                    m.Use(Matt, Ivory);
                    m.Lathe(0, 0.188, 0, [(0.285, 0), (0.20, 0.006)], 20);
                    m.Use(Metal, Steel);
                    m.Lathe(0, 0.185, 0, [(0.20, 0), (0.17, 0.03), (0.06, 0.045), (0, 0.06)], 16);
                }
            m.Use(Metal, Steel);
            m.Bar((x * 0.868, 0.66, -1.7), (x * 0.868, 0.64, 1.6), 0.012, 5);
            m.Box(x * 0.872, 0.80, -0.20, 0.03, 0.025, 0.16, 0.008);
        }
        m.Use(Metal, Brass);
        m.Lathe(0, 0.84, 1.86, [(0.03, 0), (0.015, 0.03), (0.03, 0.07), (0, 0.14)], 8);
    }

    /// <summary>A pale flank, doors, and chrome round the wheels.</summary>
    static void Trim(MeshBuilder m)
    {
        m.Use(Gloss, Ivory);
        m.Puff(0, 0.52, 0, 1.728, 0.2, 3.7, 6, 9);
        foreach (var x in BothSides)
        {
            m.Use(Matt, "5A2C68");
            foreach (var z in (ReadOnlySpan<double>)[-0.72, 0.1, 0.78])
                m.Tube(Curve.Through(4, (x * 0.836, 0.42, z), (x * 0.858, 0.6, z), (x * 0.841, 0.81, z)), 0.006, 5);
            m.Use(Metal, Steel);
            foreach (var wheel in (ReadOnlySpan<double>)[-1.28, 1.30])
                m.Tube(
                    [
                        .. Enumerable
                            .Range(0, 15)
                            .Select(i => Math.SinCos((15 + i * 150 / 14.0) * Math.PI / 180))
                            .Select(way => new Vector3(
                                (float)(x * 0.858),
                                (float)(0.33 + way.Sin * 0.385),
                                (float)(wheel + way.Cos * 0.4)
                            )),
                    ],
                    0.026,
                    8
                );
        }
    }

    static Vector3 Tapered(Vector3 p) =>
        p with
        {
            X = p.X * (1 - 0.18f * MathF.Max(0, p.Y / 0.28f)),
            Z = p.Z * (1 - 0.20f * MathF.Max(0, p.Y / 0.28f)),
        };

    /// <summary>A window with round corners that lies on the cabin. Places along its side count from -1 to 1.</summary>
    static void Pane(MeshBuilder m, Vector3 outward, double middle, double halfWidth) =>
        m.Sheet(
            28,
            4,
            (round, reach) =>
            {
                var (sin, cos) = Math.SinCos(round * Math.Tau);
                var edge = Math.Max(reach, 0.001) / Math.Pow(Math.Pow(sin, 6) + Math.Pow(cos, 6), 1 / 6.0);
                double along = middle + cos * edge * halfWidth,
                    up = 0.14 + sin * edge * 0.52;
                var depth = Math.Pow(1 - Math.Pow(along, 4) - Math.Pow(up, 4), 0.25);
                var onCabin = outward * (float)depth + Vector3.Cross(outward, Vector3.UnitY) * (float)along + Vector3.UnitY * (float)up;
                return new Vector3(0, 1.08f, -0.25f) + Tapered(onCabin * new Vector3(0.72f, 0.28f, 0.975f)) + outward * 0.028f;
            },
            closed: true
        );

    /// <summary>All of the car that is painted.</summary>
    public static void Bodywork(MeshBuilder m)
    {
        Hull(m);
        Cabin(m);
    }

    static void Cabin(MeshBuilder m) => m.Puff(0, 1.08, -0.25, 1.44, 0.56, 1.95, 4, 16, Tapered);

    static void Hull(MeshBuilder m)
    {
        const double Wide = 1.72;
        m.Puff(
            0,
            0.62,
            0,
            Wide,
            0.56,
            4.10,
            6,
            9,
            static p =>
            {
                // A low nose and tail fins.
                if (p.Z > 0.9f)
                    p.Y -= (p.Z - 0.9f) * 0.10f * (p.Y > 0 ? 1 : 0);
                if (p.Z < -1.0f && MathF.Abs(p.X) > 0.55f && p.Y > 0.1f)
                    p.Y += (-p.Z - 1.0f) * 0.22f;
                return p;
            }
        );
    }
}
