/*
 * Builds an open car, nose towards +z and tail towards -z, as routines that add shapes to a
 * MeshBuilder. Top and OnTheSide work out one surface for the body, and Side cuts it at shared
 * ribs into nose, doors and tail, so the pieces meet edge to edge. WithoutWheel puts the parts
 * together, and Whole adds the steering wheel. Chassis, Engine and the rims aren't drawn by Whole;
 * they serve for a car in pieces. Use sets the material for what is drawn after it, so the order
 * of calls matters.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>
/// A long open car with a grin.
/// It is built from the parts that can come off: nose, tail, two doors, and what is below them.
/// </summary>
static class HerCar
{
    /// <summary>Shiny enough to reflect the sky.</summary>
    public static readonly Material Paint = new("Car paint") { Roughness = 0.03f, Shine = 0.385f },
        Chrome =
            new("Chrome")
            {
                Roughness = 0.03f,
                Shine = 0.62f,
                Metal = true,
            };

    const string Lacquer = "9A40B4",
        Leather = "F6E2C4",
        Silver = "B4BAC8";

    /// <summary>
    /// ArchMiddle + ArchRadius is 0.29 + 0.37 = 0.66, the same as Waist, so a wheel arch reaches
    /// just to the top of the flank. With a larger sum the lower edge would lie above the waist and
    /// the flank would fold over.
    /// </summary>
    const double Half = 2.08,
        Sill = 0.27,
        Waist = 0.66,
        ArchRadius = 0.37,
        ArchMiddle = 0.29,
        OpeningMiddle = -0.2,
        OpeningHalf = 0.72;

    /// <summary>The higher this is, the squarer the car's shoulders.</summary>
    const double Shoulder = 2.8;

    /// <summary>
    /// Rear first, then front: the tail parts read index 0, the nose parts index 1. Static fields
    /// are set from top to bottom and ribs reads this array, so it has to stay above ribs.
    /// </summary>
    static readonly double[] wheels = [-1.28, 1.30];

    /// <summary>z of the doors' rear edge, where the tail begins, and of their front edge, where the nose begins.</summary>
    const double Doors = -0.86,
        Scuttle = 0.5;

    /// <summary>The whole car: long, open, plum, and polished every Sunday.</summary>
    public static readonly Piece Whole = new(
        "Car",
        static m =>
        {
            WithoutWheel(m);
            using (m.At(0, Wheel.Y, Wheel.Z))
                SteeringWheel(m);
        }
    )
    {
        Solids = [new(1.78, 0.95, 4.2), new(0, 0.9, -0.25, 1.4, 0.5, 1.9)],
        Top = (0, 0.92, 1.3),
        IsLoose = true,
    };

    /// <summary>The centre of the steering wheel.</summary>
    public static readonly (double Y, double Z) Wheel = (1.03, 0.14);

    public static void WithoutWheel(MeshBuilder m)
    {
        Underside(m);
        Nose(m);
        Windscreen(m);
        Tail(m);
        foreach (var side in BothSides)
            Door(m, side);
        Cockpit(m);
        Bench(m);
        // A tyre is modelled lying with its hubcap up. The roll follows the side, so both hubcaps
        // face outwards. The centre is at 0.33, the tyre's radius, so the tread just touches
        // height 0.
        foreach (var x in BothSides)
        foreach (var z in wheels)
            using (m.Tipped(x * 0.63, 0.33, z, roll: x * -90))
                Tyre(m);
    }

    /// <summary>Everything on the car that is painted.</summary>
    public static void Bodywork(MeshBuilder m) => Shell(m, -Half, Half);

    /// <summary>The top of the bodywork along the car's centre line, from tail to nose.</summary>
    static readonly Vector3[] ridge = Curve.Through(
        12,
        (0, 0.74, -2.1),
        (0, 0.85, -1.6),
        (0, 0.92, -1),
        (0, 0.90, -0.2),
        (0, 0.97, 0.55),
        (0, 0.94, 1.1),
        (0, 0.87, 1.6),
        (0, 0.76, 2.1)
    );

    /// <summary>Height of the bodywork at a point. The result is a low bonnet between two round wings.</summary>
    public static double Top(double x, double z)
    {
        var across = Math.Min(1, Math.Abs(x) / HalfWidth(z));
        // A superellipse: the power is 1 on the centre line and 0 at the edge, where the height is
        // Waist. Halfway out it is still about 0.95, which makes the shoulder square. Rounding
        // then brings the whole section down to Waist at both ends.
        return Waist + (Crown(x, z) - Waist) * Math.Pow(1 - Math.Pow(across, Shoulder), 1 / Shoulder) * Rounding(z);
    }

    /// <summary>
    /// Stays near 1 along most of the car, is about 0.72 at z = 2 and 0 at the ends. Without Max, a
    /// z past the ends would give NaN.
    /// </summary>
    static double Rounding(double z) => Math.Pow(Math.Max(0, 1 - Math.Pow(Math.Abs(z) / Half, 8)), 0.25);

    /// <summary>
    /// A slight taper times rounded corners. The fourth root of 1e-4 is 0.1, so the width at the
    /// very ends is still about 0.08 and can be divided by.
    /// </summary>
    static double HalfWidth(double z) => (0.87 - 0.03 * z * z * 0.5) * Math.Pow(Math.Max(1e-4, 1 - Math.Pow(Math.Abs(z) / Half, 7)), 0.25);

    static double Crown(double x, double z)
    {
        // Finds the first ridge point at or beyond z and blends from the one before it, so ridge
        // must be in order of rising z. At the first point both indices are 0, and the share is 0
        // instead of a division by zero.
        var i = Array.FindIndex(ridge, at => at.Z >= z);
        var (before, after) = (ridge[Math.Max(0, i - 1)], ridge[Math.Max(0, i)]);
        var share = after.Z > before.Z ? (z - before.Z) / (after.Z - before.Z) : 0;
        // The front wings peak at z = 1.3 with 0.13, the rear ones at z = -1.6 with 0.2. Both peak
        // 0.64 from the centre line and are gone at 0.34, which keeps the bonnet low.
        var wings = 0.13 * Bump((z - 1.3) / 1) + 0.2 * Bump((z + 1.6) / 0.95);
        return before.Y + (after.Y - before.Y) * share + wings * Bump((Math.Abs(x) - 0.64) / 0.3);
    }

    /// <summary>
    /// A smooth hill: 1 at 0, 0.5 at ±0.5, and 0 from ±1 on. It ends level, so the wings leave no
    /// crease.
    /// </summary>
    static double Bump(double at) => Math.Abs(at) < 1 ? Math.Pow(Math.Cos(at * Math.PI / 2), 2) : 0;

    /// <summary>Half the width of the opening above the seats.</summary>
    static double Opening(double z) => 0.6 * Math.Pow(Math.Max(0, 1 - Math.Pow(Math.Abs(z - OpeningMiddle) / OpeningHalf, 3.2)), 1 / 3.2);

    /// <summary>
    /// A point on one side of the car.
    /// <paramref name="up"/> runs from 0 at the lower edge, above the wheels, to 1 at the centre line or the edge of the cockpit.
    /// </summary>
    static Vector3 OnTheSide(double side, double z, double up)
    {
        const double Flank = 0.36;
        double wide = HalfWidth(z),
            low = Sill;
        // Over a wheel the lower edge follows the arch: 0.66 at the wheel's middle, and about 0.51
        // at 0.3 away from it.
        foreach (var wheel in wheels)
            if (Math.Abs(z - wheel) < ArchRadius)
                low = Math.Max(low, ArchMiddle + Math.Sqrt(ArchRadius * ArchRadius - (z - wheel) * (z - wheel)));
        // The lower edge rises to the waist at the ends, where Top sinks to it, so the body closes
        // there.
        low = Waist - (Waist - low) * Rounding(z);
        if (up < Flank)
        {
            var y = low + (Waist - low) * up / Flank;
            return new((float)(side * wide * Tuck(y)), (float)y, (float)z);
        }
        // The angle at which the shoulder meets the opening. Where Opening is 0 it is a right
        // angle, and the surface runs to the centre line. At z = -0.2 it is about 53 degrees, and
        // the surface stops at x = 0.6.
        var to = Math.Acos(Math.Min(1, Math.Pow(Opening(z) / wide, Shoulder / 2)));
        // Undoes the power above, so equal steps of up are equal angles round the shoulder. Max
        // catches a cosine a hair below zero, which would give NaN.
        var x = wide * Math.Pow(Math.Max(0, Math.Cos((up - Flank) / (1 - Flank) * to)), 2 / Shoulder);
        return new((float)(side * x), (float)Top(x, z), (float)z);
    }

    /// <summary>How wide the car is at a given height, as a fraction of its full width. Its sides taper towards the ground.</summary>
    static double Tuck(double y) => 1 - 0.5 * Math.Pow(Math.Max(0, Waist - y), 2);

    /// <summary>
    /// The z values where the body has a cross-section, crowded where the outline turns steeply: at
    /// the ends, the arches and the opening. Doors and Scuttle must be among them, because Side can
    /// cut only at a rib, and Side relies on the rising order.
    /// </summary>
    static readonly double[] ribs =
    [
        .. Enumerable
            .Range(-36, 73)
            .Select(static i => i * 0.05)
            .Concat([.. new[] { 1.85, 1.9, 1.95, 1.99, 2.02, 2.045, 2.06, 2.072, 2.08 }.SelectMany(static z => new[] { z, -z })])
            .Concat(wheels.SelectMany(static z => new[] { z - 0.369, z + 0.369, z - 0.355, z + 0.355, z - 0.33, z + 0.33 }))
            .Concat([Doors, Scuttle, OpeningMiddle - 0.719, OpeningMiddle + 0.719, OpeningMiddle - 0.705, OpeningMiddle + 0.705])
            .Order(),
    ];

    static void Shell(MeshBuilder m, double from, double to, bool inside = false)
    {
        foreach (var side in BothSides)
            Side(m, side, from, to, inside);
    }

    static void Side(MeshBuilder m, double side, double from, double to, bool inside = false)
    {
        // Both cuts are included, and the tolerance keeps a rib on the cut from being lost to
        // rounding. Nose and door thus share the rib at Scuttle.
        double[] along = [.. ribs.Where(z => z >= from - 1e-6 && z <= to + 1e-6)];
        // The share on is turned back into an index of along. The lining is the same surface,
        // slightly smaller. Mirroring turns the faces round and so does the view from inside, so
        // flipped is set when exactly one of the two holds.
        m.Sheet(
            along.Length - 1,
            20,
            (on, up) =>
                OnTheSide(side, along[(int)Math.Round(on * (along.Length - 1))], up)
                * (inside ? new Vector3(0.975f, 0.985f, 0.99f) : Vector3.One),
            flipped: side > 0 != inside
        );
    }

    /// <summary>The underside of the car from the tail to the dashboard, seen once the bodywork is off: rails and axles.</summary>
    public static void Chassis(MeshBuilder m)
    {
        Rails(m, -1.85, Scuttle);
        foreach (var z in (ReadOnlySpan<double>)[wheels[0], -0.46, 0.3])
            Axle(m, z);
    }

    /// <summary>The little engine under the car's nose, with the rails and the axle that carry it.</summary>
    public static void Engine(MeshBuilder m)
    {
        Rails(m, Scuttle, 1.85);
        Axle(m, wheels[1]);
        m.Use(Satin, "E05A3A");
        m.Puff(0, 0.46, 1.2, 0.44, 0.34, 0.6, 5, 6);
        m.Use(Chrome, Silver);
        foreach (var z in (ReadOnlySpan<double>)[1.02, 1.2, 1.38])
            m.Lathe(0, 0.62, z, [(0.07, 0), (0.07, 0.06), (0.03, 0.08), (0, 0.12)], 16);
    }

    static void Rails(MeshBuilder m, double from, double to)
    {
        m.Use(Satin, "55506A");
        foreach (var side in BothSides)
            m.Box(side * 0.34, 0.2, (from + to) / 2, 0.12, 0.12, to - from, 0.03);
    }

    /// <summary>
    /// Sets no material of its own: it takes the one chosen by Rails, which must therefore be
    /// called first.
    /// </summary>
    static void Axle(MeshBuilder m, double z) => m.Bar((-0.62, 0.28, z), (0.62, 0.28, z), 0.045);

    /// <summary>The dark space behind the car's wheels.</summary>
    static void Underside(MeshBuilder m)
    {
        m.Use(Matt, "2A2030");
        m.Puff(0, 0.36, 0, 1.14, 0.24, 3.9, 8, 6);
    }

    /// <summary>A broad grin of a grille below two big eyes.</summary>
    public static void Nose(MeshBuilder m)
    {
        m.Use(Paint, Lacquer);
        Shell(m, Scuttle, Half);
        m.Use(Matt, "2A2030");
        Shell(m, Scuttle, Half, inside: true);
        Arches(m, wheels[1]);
        Bumper(m, 1);
        m.Use(Matt, "2A2030");
        m.Puff(0, 0.60, 2.06, 0.86, 0.2, 0.1, 3, 8);
        m.Use(Chrome, Silver);
        m.Tube(
            Curve.Closed(
                6,
                (-0.46, 0.66, 2.04),
                (0, 0.72, 2.11),
                (0.46, 0.66, 2.04),
                (0.3, 0.52, 2.08),
                (0, 0.48, 2.11),
                (-0.3, 0.52, 2.08)
            ),
            0.032,
            10,
            closed: true
        );
        // Nine teeth, still in chrome. They shrink and step back with the square of i to follow
        // the mouth: the middle one is 0.2 high, the outer ones 0.104.
        for (var i = -4; i <= 4; i++)
            m.Puff(i * 0.086, 0.60 - i * i * -0.001, 2.115 - i * i * 0.002, 0.045, 0.2 - i * i * 0.006, 0.05, 3, 4);
        foreach (var x in (ReadOnlySpan<double>)[-0.62, 0.62])
        {
            m.Use(Chrome, Silver);
            using (m.Tipped(x, 0.76, 1.80, pitch: 90))
                m.Lathe(0, 0, 0, Curve.Soft(3, (0.1, -0.24), (0.16, 0), (0.18, 0.14), (0.175, 0.17), (0.145, 0.185)), 32);
            m.Use(Glow, "FFF6D8");
            m.Puff(x, 0.76, 1.975, 0.3, 0.3, 0.11, 2, 9);
        }
        // The bonnet ornament: a lady who leans into the wind.
        m.Use(Gloss, "F2BE3E");
        // The height comes from Top, so the figure follows the bonnet if its shape changes. It is
        // sunk by 0.01 to leave no gap.
        m.Lathe(0, Top(0, 1.8) - 0.01, 1.8, Curve.Soft(3, (0.045, 0), (0.016, 0.05), (0.032, 0.11), (0, 0.19)), 12);
    }

    public static void Tail(MeshBuilder m)
    {
        m.Use(Paint, Lacquer);
        Shell(m, -Half, Doors);
        m.Use(Matt, "2A2030");
        Shell(m, -Half, Doors, inside: true);
        Arches(m, wheels[0]);
        Bumper(m, -1);
        foreach (var x in (ReadOnlySpan<double>)[-0.64, 0.64])
        {
            m.Use(Chrome, Silver);
            m.Puff(x, 0.80, -1.95, 0.17, 0.26, 0.18, 2.4, 7);
            m.Use(Glow, "F0403A");
            m.Puff(x, 0.80, -2.01, 0.12, 0.2, 0.14, 2, 7);
        }
        m.Use(Satin, Ivory);
        m.Box(0, 0.52, -2.1, 0.5, 0.16, 0.02, 0.008);
    }

    /// <summary>One of the car's doors: plum above and cream below, as was the fashion.</summary>
    public static void Door(MeshBuilder m, double side)
    {
        m.Use(Paint, Lacquer);
        Side(m, side, Doors, Scuttle);
        m.Use(Satin, Leather);
        Side(m, side, Doors, Scuttle, inside: true);
        m.Use(Paint, "FFF0D6");
        // The panel is held 0.007 off the paint, because two surfaces in the same place would
        // flicker through each other.
        m.Sheet(
            24,
            6,
            (along, up) => Flank(-0.84 + along * 1.68, Lower(along) + up * (Upper(along) - Lower(along)), 0.007),
            flipped: side > 0
        );
        m.Use(Chrome, Silver);
        m.Tube([.. Enumerable.Range(0, 25).Select(i => Flank(-0.84 + i * 0.07, Upper(i / 24.0), 0.008))], 0.016, 8);
        m.Puff(side * 0.885, 0.72, -0.62, 0.05, 0.035, 0.2, 3, 5);
        m.Use(Matt, "5A2070");
        // The lines of the door's gaps, 0.06 in from each cut; the factor 1.001 lifts them clear
        // of the paint.
        foreach (var z in (ReadOnlySpan<double>)[Doors + 0.06, Scuttle - 0.06])
            m.Tube([.. Enumerable.Range(0, 20).Select(i => OnTheSide(side * 1.001, z, 0.05 + i * 0.045))], 0.006, 5);

        // The same width as in the lower part of OnTheSide, plus a distance outwards. It fits the
        // body only up to Waist; Upper is at most 0.64.
        Vector3 Flank(double z, double y, double out_) => new((float)(side * (HalfWidth(z) * Tuck(y) + out_)), (float)y, (float)z);

        double Upper(double along) => 0.64 - 0.1 * along * along;

        double Lower(double along) => 0.31 + 0.02 * along;
    }

    /// <summary>The thick rim of a part that has come off. It can't be seen while the car is whole.</summary>
    public static void Rim(MeshBuilder m, bool ofNose)
    {
        m.Use(Satin, Leather);
        foreach (var side in BothSides)
            m.Tube([.. Enumerable.Range(0, 21).Select(i => WithinTheSide(side, ofNose ? Scuttle : Doors, i / 20.0))], 0.026, 8);
    }

    /// <inheritdoc cref="Rim"/>
    public static void DoorRim(MeshBuilder m, double side)
    {
        m.Use(Satin, Leather);
        var steps = Enumerable.Range(0, 20).Select(i => i / 20.0);
        // One loop: up the rear edge, forwards along the top, down the front and back along the
        // bottom. The shares stop at 0.95, because the next run begins with the corner, which
        // would otherwise be listed twice.
        m.Tube(
            [
                .. steps.Select(share => WithinTheSide(side, Doors, share)),
                .. steps.Select(share => WithinTheSide(side, Doors + (Scuttle - Doors) * share, 1)),
                .. steps.Select(share => WithinTheSide(side, Scuttle, 1 - share)),
                .. steps.Select(share => WithinTheSide(side, Scuttle + (Doors - Scuttle) * share, 0)),
            ],
            0.03,
            8,
            closed: true
        );
    }

    /// <summary>
    /// Puts the rim between the paint and the lining, which is scaled by 0.975 and 0.985. z is
    /// kept, so the rim stays on the cut.
    /// </summary>
    static Vector3 WithinTheSide(double side, double z, double up) => OnTheSide(side, z, up) * new Vector3(0.98f, 0.99f, 1);

    static void Arches(MeshBuilder m, double wheel)
    {
        m.Use(Chrome, Silver);
        // Uses the same centre and radius as the cut in OnTheSide, so the chrome lies on its edge:
        // i = 10 is the top, at 0.66.
        foreach (var side in BothSides)
            m.Tube(
                [
                    .. Enumerable
                        .Range(0, 21)
                        .Select(i => Math.SinCos(Math.PI * i / 20))
                        .Select(round => (Y: ArchMiddle + round.Sin * ArchRadius, Z: wheel + round.Cos * ArchRadius))
                        .Select(at => new Vector3((float)(side * (HalfWidth(at.Z) * Tuck(at.Y) + 0.002)), (float)at.Y, (float)at.Z)),
                ],
                0.02,
                8
            );
    }

    static void Bumper(MeshBuilder m, int end)
    {
        m.Use(Chrome, Silver);
        m.Tube(
            Curve.Through(
                6,
                (-0.90, 0.36, end * 1.76),
                (-0.80, 0.35, end * 2.05),
                (0, 0.34, end * 2.17),
                (0.80, 0.35, end * 2.05),
                (0.90, 0.36, end * 1.76)
            ),
            0.055,
            12
        );
        foreach (var x in (ReadOnlySpan<double>)[-0.36, 0.36])
            m.Puff(x, 0.39, end * 2.17, 0.09, 0.22, 0.1, 2.4, 6);
    }

    /// <summary>A cockpit deep enough to sit in, with a padded edge.</summary>
    static void Cockpit(MeshBuilder m)
    {
        const double Floor = 0.42;
        Vector3[] edge = [.. Enumerable.Range(0, 48).Select(OnTheEdge)];
        m.Use(Satin, "6E3450");
        m.Sheet(
            48,
            2,
            (round, down) =>
            {
                // Column 48 wraps round to point 0 and closes the wall. Only Y changes on the way
                // down, so the wall is upright.
                var at = edge[(int)Math.Round(round * 48) % 48];
                return at with { Y = float.Lerp(at.Y, (float)Floor, (float)down) };
            },
            closed: true
        );
        m.Use(Matt, "3A2034");
        // A rectangle round the whole opening. Its corners reach past the rounded wall, but the
        // body is wider there and covers them.
        m.Floor(-0.6, OpeningMiddle - OpeningHalf, 0.6, OpeningMiddle + OpeningHalf, Floor);
        m.Use(Satin, Leather);
        m.Tube(edge, 0.045, 10, closed: true);

        static Vector3 OnTheEdge(int i)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 48);
            // The same outline as Opening, written by angle. Its 0.6 and 3.2 must change together
            // with those in Opening. Top then lays the edge on the bodywork.
            double x = 0.6 * Squared(sin),
                z = OpeningMiddle + OpeningHalf * Squared(cos);
            return new((float)x, (float)Top(x, z), (float)z);
        }
    }

    /// <summary>
    /// Keeps the sign apart, because Pow gives NaN for a negative base with such an exponent.
    /// </summary>
    static double Squared(double round) => Math.Sign(round) * Math.Pow(Math.Abs(round), 2 / 3.2);

    /// <summary>The seat, in buttoned cream leather.</summary>
    public static void Bench(MeshBuilder m)
    {
        m.Use(Satin, Leather);
        m.Puff(0, 0.44, -0.46, 1.06, 0.2, 0.56, 5, 8);
        for (var i = -2; i <= 2; i++)
            m.Puff(i * 0.21, 0.78, -0.76, 0.235, 0.62, 0.2, 3, 7);
    }

    public static void Windscreen(MeshBuilder m)
    {
        // Both curves need the same number of given points and of steps, because the posts and the
        // glass pair foot and head by index.
        Vector3[] foot = Curve.Through(8, (-0.66, 0.90, 0.34), (-0.5, 0.93, 0.54), (0, 0.96, 0.64), (0.5, 0.93, 0.54), (0.66, 0.90, 0.34)),
            head = Curve.Through(8, (-0.6, 1.16, 0.24), (-0.46, 1.22, 0.41), (0, 1.25, 0.49), (0.46, 1.22, 0.41), (0.6, 1.16, 0.24));
        m.Use(Chrome, Silver);
        m.Tube(foot, 0.024, 10);
        m.Tube(head, 0.02, 10);
        foreach (var end in (ReadOnlySpan<int>)[0, foot.Length - 1])
            m.Tube([foot[end], head[end]], 0.022, 10);
        m.Use(Glass, "CFEAF540");
        m.Sheet(
            foot.Length - 1,
            1,
            (along, up) =>
            {
                var i = (int)Math.Round(along * (foot.Length - 1));
                return Vector3.Lerp(foot[i], head[i], (float)up);
            }
        );
    }

    public static void SteeringWheel(MeshBuilder m)
    {
        // Only the wheel and its spokes lean. The column is drawn after this block, in upright
        // axes, from the hub down and forwards.
        using (m.Tipped(0, 0, 0, pitch: -65))
        {
            m.Use(Gloss, Leather);
            m.Tube(Curve.Ring(0, 0, 0, 0.2, 28), 0.024, 10, closed: true);
            m.Use(Chrome, Silver);
            m.Bar((-0.2, 0, 0), (0.2, 0, 0), 0.015);
            m.Bar((0, 0, 0), (0, 0, 0.2), 0.015);
            m.Ball(0, 0, 0, 0.1);
        }
        m.Bar((0, 0, 0), (0, -0.3, 0.12), 0.026);
    }

    /// <summary>A whitewall tyre with a hubcap, lying on its inner side.</summary>
    public static void Tyre(MeshBuilder m)
    {
        m.Use(Satin, Soot);
        m.Lathe(0, 0, 0, Curve.Soft(3, (0.3, 0), (0.33, 0.03), (0.33, 0.15), (0.30, 0.19), (0.2, 0.19)), 32);
        m.Use(Satin, "55506A");
        m.Lathe(0, 0, 0, [(0, 0.03), (0.2, 0.03), (0.3, 0)], 32);
        m.Use(Satin, Ivory);
        // The white ring rises up to 0.006 above the tyre's flat wall, so it shows. The hubcap's
        // radius of 0.2 covers the ring's inner edge at 0.19.
        m.Lathe(0, 0.19, 0, [(0.285, 0), (0.19, 0.006)], 32);
        m.Use(Chrome, Silver);
        m.Lathe(0, 0.185, 0, Curve.Soft(3, (0.2, 0), (0.18, 0.035), (0.11, 0.03), (0.1, 0.05), (0, 0.09)), 28);
        m.Use(Gloss, Lacquer);
        m.Puff(0, 0.27, 0, 0.09, 0.03, 0.09, 2, 5);
    }
}
