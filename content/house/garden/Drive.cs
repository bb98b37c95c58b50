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

    /// <summary>It mirrors the sky.</summary>
    public static readonly Material Paint = new("Car paint") { Roughness = 0.03f, Shine = 0.385f },
        Chrome =
            new("Chrome")
            {
                Roughness = 0.03f,
                Shine = 0.62f,
                Metal = true,
            };

    /// <summary>Long, open, plum, and polished every Sunday.</summary>
    public static readonly Piece Car = new(
        "Car",
        static m =>
        {
            CarWithoutWheel(m);
            using (m.At(0, Wheel.Y, Wheel.Z))
                SteeringWheel(m);
        }
    )
    {
        Solids = [new(1.78, 0.95, 4.2), new(0, 0.9, -0.25, 1.4, 0.5, 1.9)],
        Top = (0, 0.92, 1.3),
        IsLoose = true,
    };

    /// <summary>The middle of the steering wheel.</summary>
    public static readonly (double Y, double Z) Wheel = (1.2, 0.27);

    public static void CarWithoutWheel(MeshBuilder m)
    {
        m.Use(Paint, "9A40B4");
        Bodywork(m);
        Cockpit(m);
        Windscreen(m);
        Brightwork(m);
        Wheels(m);
    }

    /// <summary>A deep, dark hollow with a padded edge, a bench of cream leather, and the folded roof behind it.</summary>
    static void Cockpit(MeshBuilder m)
    {
        const double Middle = -0.16;
        var edge = Curve.Oval(0, Middle, 1.28, 1.26, 40, 0.5);
        m.Use(Matt, "2C1C34");
        m.Sheet(
            edge.Length,
            1,
            (round, out_) =>
            {
                var (x, z) = edge[(int)Math.Round(round * edge.Length) % edge.Length];
                return new((float)(x * out_), 0.912f, (float)(Middle + (z - Middle) * out_));
            },
            closed: true
        );
        m.Use(Satin, "F6E2C4");
        m.Tube([.. edge.Select(point => new Vector3((float)point.Item1, 0.915f, (float)point.Item2))], 0.05, 10, closed: true);
        for (var i = -2; i <= 2; i++)
            m.Puff(i * 0.225, 1.05, -0.66, 0.25, 0.46, 0.2, 3, 6);
        m.Use(Fabric, "F3DDBE");
        foreach (var (z, high) in (ReadOnlySpan<(double, double)>)[(-0.92, 0.2), (-1.04, 0.17), (-1.15, 0.12)])
            m.Puff(0, 0.93, z, 1.34, high, 0.17, 4, 7);
    }

    static void Windscreen(MeshBuilder m)
    {
        var frame = Curve.Through(
            6,
            (-0.7, 0.88, 0.42),
            (-0.64, 1.22, 0.42),
            (-0.5, 1.36, 0.46),
            (0, 1.4, 0.52),
            (0.5, 1.36, 0.46),
            (0.64, 1.22, 0.42),
            (0.7, 0.88, 0.42)
        );
        m.Use(Chrome, "B4BAC8");
        m.Tube(frame, 0.028, 10);
        m.Use(Glass, "CFEAF560");
        m.Sheet(
            frame.Length - 1,
            1,
            (along, down) =>
                frame[(int)Math.Round(along * (frame.Length - 1))] is var at ? at with { Y = float.Lerp(at.Y, 0.9f, (float)down) } : default
        );
    }

    public static void SteeringWheel(MeshBuilder m)
    {
        using (m.Tipped(0, 0, 0, pitch: -65))
        {
            m.Use(Gloss, "F6E2C4");
            m.Tube(Curve.Ring(0, 0, 0, 0.2, 28), 0.024, 10, closed: true);
            m.Use(Chrome, "B4BAC8");
            m.Bar((-0.2, 0, 0), (0.2, 0, 0), 0.015);
            m.Bar((0, 0, 0), (0, 0, 0.2), 0.015);
            m.Ball(0, 0, 0, 0.1);
        }
        m.Bar((0, 0, 0), (0, -0.3, 0.12), 0.026);
    }

    /// <summary>Bumpers with horns, a broad grin of a grille, big eyes, and a strip along each side.</summary>
    static void Brightwork(MeshBuilder m)
    {
        m.Use(Chrome, "B4BAC8");
        foreach (var end in BothSides)
        {
            m.Tube(
                Curve.Through(
                    6,
                    (-0.9, 0.42, end * 1.78),
                    (-0.74, 0.41, end * 2.08),
                    (0, 0.40, end * 2.17),
                    (0.74, 0.41, end * 2.08),
                    (0.9, 0.42, end * 1.78)
                ),
                0.075,
                12
            );
            foreach (var x in (ReadOnlySpan<double>)[-0.36, 0.36])
                m.Puff(x, 0.46, end * 2.18, 0.11, 0.26, 0.12, 2.4, 6);
        }
        m.Tube(
            Curve.Through(
                6,
                (-0.44, 0.68, 2.02),
                (0, 0.74, 2.06),
                (0.44, 0.68, 2.02),
                (0.34, 0.56, 2.04),
                (0, 0.53, 2.06),
                (-0.34, 0.56, 2.04),
                (-0.44, 0.68, 2.02)
            ),
            0.03,
            10
        );
        for (var i = -4; i <= 4; i++)
            m.Puff(i * 0.084, 0.63 - i * i * 0.0005, 2.05, 0.05, 0.16 - i * i * 0.003, 0.05, 3, 4);
        m.Use(Matt, Soot);
        m.Puff(0, 0.63, 2.01, 0.82, 0.19, 0.05, 3, 5);
        foreach (var x in (ReadOnlySpan<double>)[-0.66, 0.66])
        {
            m.Use(Chrome, "B4BAC8");
            using (m.Tipped(x, 0.71, 1.90, pitch: 90))
                m.Lathe(0, 0, 0, [(0.13, -0.1), (0.165, 0.04), (0.17, 0.09), (0.135, 0.115)], 28);
            m.Use(Glow, "FFF6D8");
            m.Puff(x, 0.71, 1.985, 0.27, 0.27, 0.09, 2, 8);
            m.Use(Paint, "E0302C");
            m.Puff(x * 1.16, 0.80, -2.0, 0.12, 0.2, 0.16, 2, 6);
        }
        m.Use(Chrome, "B4BAC8");
        foreach (var x in BothSides)
        {
            m.Tube(
                Curve.Through(6, (x * 0.84, 0.72, -1.84), (x * 0.874, 0.70, -0.6), (x * 0.874, 0.66, 0.7), (x * 0.85, 0.70, 1.72)),
                0.017,
                8
            );
            m.Puff(x * 0.885, 0.80, -0.42, 0.04, 0.03, 0.19, 3, 4);
        }
        // A lady who leans into the wind.
        m.Use(Gloss, "F2BE3E");
        m.Lathe(0, 0.80, 1.82, Curve.Soft(3, (0.045, 0), (0.016, 0.05), (0.032, 0.11), (0, 0.19)), 12);
    }

    static void Wheels(MeshBuilder m)
    {
        foreach (var x in BothSides)
        foreach (var z in wheels)
            using (m.Tipped(x * 0.70, 0.33, z, roll: x * -90))
            {
                m.Use(Satin, Soot);
                m.Lathe(0, 0, 0, Curve.Soft(3, (0.3, 0), (0.33, 0.03), (0.33, 0.15), (0.30, 0.19), (0.2, 0.19)), 32);
                m.Use(Satin, Ivory);
                m.Lathe(0, 0.19, 0, [(0.285, 0), (0.19, 0.006)], 32);
                m.Use(Chrome, "B4BAC8");
                m.Lathe(0, 0.185, 0, Curve.Soft(3, (0.2, 0), (0.17, 0.03), (0.08, 0.045), (0, 0.09)), 28);
            }
    }

    static readonly double[] wheels = [-1.28, 1.30];

    /// <summary>All of the car that is painted.</summary>
    public static void Bodywork(MeshBuilder m)
    {
        m.Puff(
            0,
            0.62,
            0,
            1.72,
            0.56,
            4.10,
            6,
            24,
            static p =>
            {
                // A low nose and tail fins.
                if (p.Z > 0.9f)
                    p.Y -= (p.Z - 0.9f) * 0.10f * (p.Y > 0 ? 1 : 0);
                if (p.Z < -1.0f && MathF.Abs(p.X) > 0.55f && p.Y > 0.1f)
                    p.Y += (-p.Z - 1.0f) * 0.3f * (MathF.Abs(p.X) - 0.55f) / 0.3f;
                return p;
            }
        );
        // Round shoulders above the wheels.
        foreach (var x in BothSides)
        foreach (var z in wheels)
        {
            m.Tube(
                [
                    .. Enumerable
                        .Range(0, 15)
                        .Select(i => Math.SinCos(Math.PI * i / 14))
                        .Select(round => new Vector3((float)(x * 0.84), (float)(0.34 + round.Sin * 0.37), (float)(z + round.Cos * 0.40))),
                ],
                0.085,
                12
            );
        }
    }
}
