/*
 * Builds the 3D shapes of the small tools a player can pick up. The table pairs an item name with
 * an action, and running that action on a MeshBuilder adds the item's solids to it. Inside a
 * builder method the order of calls matters: Use sets the surface and colour for the solids that
 * follow, and Tipped moves and turns what is added until its using block ends. The methods share
 * no state except the builder they are given, so one shape can be changed without touching
 * another.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;
using static ItemName;

namespace Content.Items;

/// <summary>Keys, tools and other things that open something.</summary>
static class ToolLooks
{
    /// <summary>
    /// Items that differ only in colour share a builder through a small lambda that fixes the
    /// colour, while the others name their method directly. A new look needs a row here as well as
    /// a method, since the builder methods are private.
    /// </summary>
    public static readonly (ItemName, Action<MeshBuilder>)[] All =
    [
        (REDDOORKEY, static m => Key(m, Tomato)),
        (GREENDOORKEY, static m => Key(m, Lime)),
        (BLUEDOORKEY, static m => Key(m, SkyBlue)),
        (GOLDENKEY, static m => Key(m, Gold, isMetal: true)),
        (CAGELOCKKEY, static m => Key(m, Iron, isMetal: true)),
        (CROWBAR, Crowbar),
        (LOCKPICK, LockPick),
        (SCREWDRIVER, Screwdriver),
        (HAMMER, Hammer),
        (LADDER, Ladder),
        (ROPE, Rope),
        (STICK, Stick),
        (ROCK, Rock),
        (VIRUS_USB, static m => MemoryStick(m, Tomato)),
        (USB, static m => MemoryStick(m, SkyBlue)),
        (GREEN_PAINTBUCKET, static m => PaintTin(m, Lime)),
        (RED_PAINT_BUCKET, static m => PaintTin(m, Tomato)),
        (YELLOW_PAINT_BUCKET, static m => PaintTin(m, Sun)),
        (TASER, Zapper),
        (TV_REMOTE, RemoteControl),
        (NAILS, SpikeStrip),
        (TRIPPING_WIRE, TripWire),
    ];

    /// <summary>The drone's remote control: four coloured buttons that show on both sides, and an aerial.</summary>
    static void RemoteControl(MeshBuilder m)
    {
        m.Use(Gloss, Steel);
        m.Box(0, 0, 0, 0.09, 0.16, 0.03, 0.012);
        m.Bar((0.025, 0.16, 0), (0.035, 0.25, 0), 0.004);
        // Index supplies the position that places a button: i % 2 picks the column and the
        // whole-number division i / 2 picks the row. SkyBlue has i = 2, so it lands at x -0.02 and
        // y 0.135 - 0.036 = 0.099.
        foreach (var (i, color) in new[] { Tomato, Lime, SkyBlue, Sun }.Index())
        {
            m.Use(Gloss, color);
            // The depth of 0.046 exceeds the 0.03 of the case, which is what lets one button stand
            // out by 0.008 at the front and the back.
            m.Puff(i % 2 * 0.04 - 0.02, 0.135 - i / 2 * 0.036, 0, 0.03, 0.03, 0.046, 2, 3);
        }
        m.Ball(0.035, 0.25, 0, 0.02, 2);
    }

    /// <summary>A key that lies flat. Its ring is a heart, so that it can be recognised from afar.</summary>
    static void Key(MeshBuilder m, Color color, bool isMetal = false)
    {
        m.Use(isMetal ? Metal : Gloss, color);
        // The key is modelled upright, with y running along the shaft, and this tilt lays it down.
        // Sizes inside the block are therefore measured before the tilt.
        using (m.Tipped(0, 0.013, 0, pitch: -90))
        {
            // Two rings side by side, 0.052 apart, form the two lobes of the heart.
            foreach (var x in (ReadOnlySpan<double>)[-0.026, 0.026])
                m.Frame(
                    Curve.Oval(x, 0.072, 0.030, 0.030, 14),
                    [(0, -0.009), (0, 0.006), (0.006, 0.010), (0.014, 0.010), (0.020, 0.004), (0.020, -0.009)],
                    round: true
                );
            m.Box(0, -0.095, 0, 0.019, 0.135, 0.020, 0.006);
            // This collar spans y 0.030 to 0.048 and so hides the end of the shaft at -0.095 +
            // 0.135 = 0.040, where it meets the ring.
            m.Box(0, 0.030, 0, 0.040, 0.018, 0.022, 0.006);
            // Both teeth start at x 0.007, inside the shaft's half width of 0.0095, so no gap
            // opens between them and the shaft.
            m.Box(0.022, -0.092, 0, 0.030, 0.020, 0.015, 0.004);
            m.Box(0.018, -0.056, 0, 0.022, 0.018, 0.015, 0.004);
        }
    }

    static void Crowbar(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Tube(
            Curve.Through(
                5,
                (-0.26, 0.020, 0.01),
                (-0.10, 0.018, 0),
                (0.14, 0.018, 0),
                (0.23, 0.022, 0.010),
                (0.275, 0.030, 0.060),
                (0.250, 0.040, 0.115)
            ),
            0.022,
            9
        );
        m.Use(Metal, Steel);
        // The steel ends start at 0.0235, a little thicker than the 0.022 bar, so that the red
        // does not show through. The swell then narrows this one to 0.45 of that, about 0.0106.
        m.Tube(Curve.Line((0.262, 0.036, 0.095), (0.235, 0.044, 0.135)), 0.0235, 8, swell: static t => 1 - 0.55 * t);
        m.Tube(Curve.Line((-0.245, 0.020, 0.009), (-0.31, 0.012, 0.012)), 0.0235, 8, swell: static t => 1 - 0.6 * t);
    }

    static void LockPick(MeshBuilder m)
    {
        m.Use(Metal, Brass);
        m.Tube(Curve.Ring(0, 0.007, -0.075, 0.034, 14), 0.006, 5, closed: true);
        m.Use(Metal, Steel);
        // Both picks start at z -0.045, within the thickness of the ring, whose edge lies at
        // -0.075 + 0.034 = -0.041. Moving the ring means moving these starts too.
        m.Tube(
            Curve.Through(
                3,
                (0.008, 0.010, -0.045),
                (0.018, 0.012, 0.03),
                (0.024, 0.012, 0.080),
                (0.038, 0.012, 0.088),
                (0.040, 0.012, 0.076)
            ),
            0.0045,
            5
        );
        m.Tube(Curve.Through(3, (-0.010, 0.008, -0.045), (-0.026, 0.008, 0.02), (-0.036, 0.008, 0.078), (-0.050, 0.008, 0.088)), 0.0045, 5);
        m.Use(Gloss, Teal);
        m.Bar((0.006, 0.012, -0.050), (0.012, 0.012, -0.008), 0.010, 6);
        m.Bar((-0.008, 0.010, -0.050), (-0.018, 0.010, -0.008), 0.010, 6);
    }

    static void Screwdriver(MeshBuilder m)
    {
        // The screwdriver is modelled standing on its handle and then laid along z. It is 0.209
        // long, so starting at z -0.10 leaves it nearly centred.
        using (m.Tipped(0, 0.022, -0.10, pitch: 90))
        {
            m.Use(Gloss, Sun);
            m.Lathe(
                0,
                0,
                0,
                [(0, 0), (0.018, 0.003), (0.023, 0.020), (0.022, 0.075), (0.014, 0.088), (0.017, 0.100), (0.012, 0.106)],
                12,
                static a => 1 + 0.05 * Math.Cos(a * 6)
            );
            m.Use(Gloss, Tomato);
            m.Lathe(0, 0.080, 0, [(0.0185, 0), (0.0150, 0.010)], 12);
            m.Use(Metal, Steel);
            // The blade starts at 0.104, just below the handle's end at 0.106, and its rounded end
            // at 0.190 is buried in the flat tip that starts at 0.185.
            m.Lathe(0, 0.104, 0, [(0.006, 0), (0.006, 0.085), (0, 0.086)], 7);
            m.Box(0, 0.185, 0, 0.018, 0.024, 0.005, 0.001);
        }
    }

    static void Hammer(MeshBuilder m)
    {
        m.Use(Wood, Honey);
        m.Tube(Curve.Line((0, 0.035, -0.17), (0, 0.035, -0.02), (0, 0.035, 0.13)), 0.017, 8, swell: static t => 1.2 - 0.35 * t);
        // The grip has to stay thicker than the wood beneath it, which is at most 1.2 * 0.017 =
        // 0.0204.
        m.Use(Gloss, Tomato);
        m.Bar((0, 0.035, -0.172), (0, 0.035, -0.095), 0.022, 8);
        m.Use(Metal, Steel);
        // The head is centred on the handle's height, 0.008 + 0.054 / 2 = 0.035, and the handle
        // ends inside it at z 0.13.
        m.Box(0, 0.008, 0.142, 0.085, 0.054, 0.050, 0.008);
        // The roll turns the lathe's axis sideways, so the striking face grows out of the head
        // along x. It starts at 0.040, just inside the head's side at 0.0425.
        using (m.Tipped(0.040, 0.035, 0.142, roll: -90))
            m.Lathe(0, 0, 0, [(0.020, 0), (0.020, 0.020), (0.032, 0.028), (0.032, 0.050), (0, 0.054)], 12);
        // The factors 0.6, 1 and 1.3 spread the two claws apart towards their tips, from 0.009 to
        // 0.0195 either side of the middle.
        foreach (var z in (ReadOnlySpan<double>)[-0.015, 0.015])
            m.Tube(
                Curve.Through(3, (-0.035, 0.038, 0.142 + z * 0.6), (-0.080, 0.036, 0.142 + z), (-0.115, 0.020, 0.142 + z * 1.3)),
                0.014,
                6,
                swell: static t => 1.1 - 0.6 * t
            );
    }

    static void Ladder(MeshBuilder m)
    {
        // The ladder lies flat. It is just long enough to reach the roof of the shed.
        m.Use(Wood, Honey);
        foreach (var x in (ReadOnlySpan<double>)[-0.23, 0.23])
            m.Box(x, 0, 0, 0.05, 0.075, 2.60, 0.010);
        // Nine rungs 0.29 apart run from -1.16 to 1.16, so the ladder is the same from both ends.
        // Another count or spacing needs another start.
        for (var i = 0; i < 9; i++)
            m.Bar((-0.23, 0.038, -1.16 + i * 0.29), (0.23, 0.038, -1.16 + i * 0.29), 0.018, 7);
        // The end caps are slightly larger than the rails in width and height, and reach z 1.31
        // where the rails stop at 1.30, so they enclose the wood.
        m.Use(Gloss, Tomato);
        foreach (var x in (ReadOnlySpan<double>)[-0.23, 0.23])
        foreach (var z in (ReadOnlySpan<double>)[-1.27, 1.27])
            m.Box(x, -0.002, z, 0.056, 0.080, 0.08, 0.012);
    }

    static void Rope(MeshBuilder m)
    {
        m.Use(Fabric, Honey);
        // With 15 steps to a turn, 61 points make four full turns, because the last point closes
        // the fourth.
        var coil = new Vector3[61];
        for (var i = 0; i < coil.Length; i++)
        {
            // A turn climbs 15 * 0.0016 = 0.024, less than the rope's thickness of 0.028, so the
            // turns touch. The small sine terms vary the radius to make the coil look hand-laid.
            var angle = i * Math.Tau / 15;
            coil[i] = new(
                (float)(Math.Cos(angle) * (0.115 + 0.008 * Math.Sin(i * 1.7))),
                (float)(0.016 + i * 0.0016),
                (float)(Math.Sin(angle) * (0.115 + 0.008 * Math.Cos(i * 2.1)))
            );
        }
        m.Tube(coil, 0.014, 6);
        m.Tube(Curve.Through(4, (0.10, 0.11, 0.04), (0.16, 0.06, 0.08), (0.20, 0.016, 0.11), (0.24, 0.014, 0.06)), 0.014, 6);
        m.Use(Fabric, Tomato);
        // This tie loops around the whole stack of turns at x -0.115, so its height must follow if
        // the coil gets taller.
        m.Tube(Curve.Closed(3, (-0.15, 0.05, 0.01), (-0.115, 0.13, 0), (-0.08, 0.05, -0.01), (-0.115, -0.004, 0)), 0.013, 6, closed: true);
    }

    static void Stick(MeshBuilder m)
    {
        m.Use(RawWood, "9A6A44");
        m.Tube(
            Curve.Through(4, (-0.30, 0.022, 0.02), (-0.10, 0.018, -0.02), (0.10, 0.024, 0.015), (0.32, 0.020, -0.01)),
            0.023,
            8,
            swell: static t => 1.25 - 0.6 * t
        );
        m.Tube(
            Curve.Through(3, (0.08, 0.026, 0.010), (0.15, 0.045, 0.06), (0.20, 0.050, 0.11)),
            0.009,
            5,
            swell: static t => 1.2 - 0.6 * t
        );
        // A hand grips a thing at the centre of its outline. Twigs on both sides keep that centre on the stick itself.
        m.Tube(
            Curve.Through(3, (0.14, 0.024, 0.008), (0.21, 0.03, -0.08), (0.27, 0.03, -0.17)),
            0.009,
            5,
            swell: static t => 1.2 - 0.6 * t
        );
        // The leaves are placed around (0.19, 0.05, 0.10), close to the tip of the first twig, and
        // have to be moved along with it.
        m.Use(Surfaces.Leaf, Lime);
        m.Leaves(
            5,
            0.075,
            static (u, v) => (new((float)(0.19 + u * 0.02), 0.05f, (float)(0.10 + v * 0.03)), Vector3.Normalize(new(0.4f, 0.5f, 0.6f))),
            [Lime, "7CB83A"]
        );
    }

    static void Rock(MeshBuilder m)
    {
        m.Use(Matt, "A9A2B4");
        // The last argument scales a point by 0.9 to 1.1 to make the surface lumpy. It depends on
        // position alone, so the rock comes out the same on each build.
        m.Puff(
            0,
            0.045,
            0,
            0.15,
            0.092,
            0.12,
            2.8,
            5,
            static p => p * (1 + 0.10f * MathF.Sin(p.X * 60 + p.Z * 22) * MathF.Cos(p.Y * 50 + p.X * 30))
        );
        m.Use(Matt, "7FA05C");
        // This patch spans y 0.072 to 0.092, so it is mostly sunk into the top of the rock.
        m.Puff(-0.03, 0.082, 0.01, 0.07, 0.020, 0.06, 2.4, 3);
    }

    /// <summary>
    /// The colour also decides the face: the eyes depend on it being equal to Tomato, so giving the
    /// virus stick another colour in the table would remove them.
    /// </summary>
    static void MemoryStick(MeshBuilder m, Color color)
    {
        m.Use(Gloss, color);
        m.Box(0, 0, -0.022, 0.036, 0.016, 0.070, 0.006);
        m.Use(Metal, Steel);
        m.Box(0, 0.003, 0.028, 0.024, 0.010, 0.032, 0.002);
        m.Use(Matt, Ivory);
        // The red memory stick has eyes, because it carries a virus.
        if (color == Tomato)
            foreach (var x in (ReadOnlySpan<double>)[-0.007, 0.007])
                m.Lathe(x, 0.016, -0.028, [(0.005, 0), (0, 0.001)], 8, exact: true);
        m.Box(0, 0.016, -0.010, 0.020, 0.001, 0.004, 0, Faces.Bottom);
        m.Use(Fabric, color * 0.7f);
        m.Tube(
            Curve.Closed(3, (0, 0.008, -0.056), (0.020, 0.006, -0.080), (0, 0.005, -0.098), (-0.020, 0.006, -0.080)),
            0.0028,
            4,
            closed: true
        );
    }

    static void PaintTin(MeshBuilder m, Color color)
    {
        m.Use(Metal, Steel);
        // The last two points turn the rim inwards and down to 0.180, which gives the tin an inner
        // wall for the paint to meet.
        m.Lathe(0, 0, 0, [(0.100, 0), (0.104, 0.006), (0.100, 0.012), (0.100, 0.185), (0.108, 0.192), (0.096, 0.198), (0.094, 0.180)], 18);
        m.Use(Gloss, color);
        m.Lathe(0, 0.035, 0, [(0.1015, 0), (0.1015, 0.125)], 18, exact: true);
        // The paint lies at 0.182 with radius 0.095, just wide enough to reach into the inner wall
        // and close the tin.
        m.Lathe(0, 0.182, 0, [(0.095, 0), (0, 0.001)], 16);
        // Paint has run down the side of the tin, and the brush is still in it.
        foreach (var (turn, length) in (ReadOnlySpan<(double, double)>)[(0.4, 0.085), (0.75, 0.130), (1.05, 0.060), (3.4, 0.10)])
        {
            // SinCos returns the sine first. The drip with length 0.130 runs over the rim and ends
            // at height 0.188 - 0.130 = 0.058; a length above 0.188 would pass below the tin.
            var (s, c) = Math.SinCos(turn);
            m.Tube(
                Curve.Line((c * 0.100, 0.198, s * 0.100), (c * 0.108, 0.188, s * 0.108), (c * 0.106, 0.188 - length, s * 0.106)),
                0.011,
                6,
                swell: static t => 0.8 + 0.4 * t
            );
        }
        m.Use(Metal, Steel);
        m.Tube(
            Curve.Through(4, (-0.104, 0.165, 0), (-0.115, 0.24, 0.03), (0, 0.305, 0.045), (0.115, 0.24, 0.03), (0.104, 0.165, 0)),
            0.0045,
            4
        );
        m.Use(Wood, Honey);
        // The brush handle starts at height 0.16, under the paint's surface at 0.182, so its lower
        // end is hidden.
        m.Bar((0.03, 0.16, -0.02), (0.075, 0.32, -0.055), 0.011, 6);
    }

    static void Zapper(MeshBuilder m)
    {
        m.Use(Gloss, Sun);
        m.Puff(0, 0.105, 0.02, 0.058, 0.070, 0.22, 5, 4);
        // The grip tilts around a point near the underside of the body, and its top rises 0.010
        // above that point so the joint stays closed.
        using (m.Tipped(0, 0.075, -0.055, pitch: 16))
            m.Box(0, -0.085, 0, 0.044, 0.095, 0.056, 0.012);
        m.Use(Gloss, Soot);
        m.Box(0, 0.134, 0.01, 0.030, 0.016, 0.13, 0.005);
        m.Tube(Curve.Through(3, (0, 0.068, -0.018), (0, 0.040, 0.010), (0, 0.070, 0.034)), 0.006, 5);
        m.Use(Metal, Copper);
        // Multiplying x keeps the prongs mirrored: they bow out to 0.0256 and then close to
        // 0.0096, on either side of the glowing ball.
        foreach (var x in (ReadOnlySpan<double>)[-0.016, 0.016])
            m.Tube(Curve.Through(3, (x, 0.105, 0.125), (x * 1.6, 0.112, 0.155), (x * 0.6, 0.108, 0.178)), 0.006, 5);
        m.Use(Glow, "9FE6FF");
        m.Ball(0, 0.108, 0.180, 0.030, 2);
        m.Use(Gloss, Tomato);
        m.Plate([(-0.012, 0.085), (0.004, 0.110), (-0.006, 0.110), (0.014, 0.136), (0.004, 0.114), (0.014, 0.114)], 0.028, 0.031, 0);
    }

    static void SpikeStrip(MeshBuilder m)
    {
        m.Use(Gloss, Sun);
        for (var i = 0; i < 10; i++)
        {
            // Setting only the colour keeps the gloss surface from Use while the ten slabs
            // alternate.
            m.Color = i % 2 == 0 ? Sun : Soot;
            m.Box(-0.50 + (i + 0.5) * 0.10, 0, 0, 0.10, 0.020, 0.16, 0.004, Faces.Ends);
        }
        m.Use(Metal, Steel);
        // The whole-number division i / 2 gives two spikes the same x, and i % 2 puts them on
        // opposite sides. For i = 5 that is x -0.46 + 2 * 0.102 = -0.256 and z 0.040.
        for (var i = 0; i < 20; i++)
            m.Lathe(-0.46 + i / 2 * 0.102, 0.018, i % 2 == 0 ? -0.040 : 0.040, [(0.014, 0), (0, 0.070)], 6, exact: true);
    }

    static void TripWire(MeshBuilder m)
    {
        foreach (var x in (ReadOnlySpan<double>)[-0.17, 0.17])
        {
            m.Use(Gloss, Tomato);
            m.Lathe(x, 0, 0, [(0, 0), (0.016, 0.05), (0.020, 0.16), (0.034, 0.165), (0.034, 0.180), (0, 0.190)], 9);
        }
        m.Use(Metal, Steel);
        // The wire ends at height 0.115 on both posts, within the three windings added below at
        // 0.100, 0.112 and 0.124, which cover its ends.
        m.Tube(
            Curve.Through(5, (-0.17, 0.115, 0), (-0.08, 0.085, 0.06), (0, 0.075, -0.02), (0.08, 0.090, 0.05), (0.17, 0.115, 0)),
            0.005,
            4
        );
        foreach (var x in (ReadOnlySpan<double>)[-0.17, 0.17])
            for (var i = 0; i < 3; i++)
                m.Tube(Curve.Ring(x, 0.100 + i * 0.012, 0, 0.021, 9), 0.005, 4, closed: true);
        m.Use(Metal, Brass);
        // The top of this brass piece is at 0.030 + 0.040 = 0.070, exactly the underside of the
        // wire at its middle point (0.075 less 0.005), so it seems to hang there. Changing the
        // wire's middle point means moving it too.
        m.Lathe(0, 0.030, -0.02, [(0.026, 0), (0.022, 0.014), (0.014, 0.034), (0, 0.040)], 9);
    }
}
