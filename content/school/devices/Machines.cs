/*
 * Models the devices and their parts from simple shapes, each field passing a name and a building
 * function to MeshBuilder.Later. Within a function, Use sets the material for the shapes that
 * follow, so the order of the calls matters. Meshes that are shown together share coordinates: the
 * glow and the hole are measured from the microwave's origin, and the suds from the slide's.
 * Devices.cs relies on many of these numbers when it places effects, hinges and colliders, so a
 * change of size here may need one there.
 */
using Content.Pictures;
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>The meshes of everything that a prank shakes, opens or blows up. Each stands on y = 0 and faces along z.</summary>
static class Machines
{
    /// <summary>
    /// A box is given by the middle of its foot, then width, height and depth, so the body reaches
    /// from 0.02 to 0.58. The front is layered: the body ends at z = 0.28, the ivory panel at 0.29
    /// and the window at 0.3. Surfaces in the same plane would flicker.
    /// </summary>
    public static readonly Mesh Microwave = MeshBuilder.Later(
        "Microwave",
        m =>
        {
            m.Use(Gloss, Tomato);
            m.Box(0, 0.02, 0, 0.92, 0.56, 0.56, 0.06);
            m.Use(Satin, Ivory);
            m.Box(0, 0.06, 0.27, 0.84, 0.48, 0.04, 0.02);
            m.Use(Gloss, "3A4658");
            m.Box(0.11, 0.12, 0.29, 0.52, 0.36, 0.02, 0.01);
            m.Use(Gloss, Lime);
            m.Box(-0.31, 0.42, 0.29, 0.14, 0.06, 0.02);
            m.Use(Metal, Steel);
            m.Bar((-0.2, 0.14, 0.33), (-0.2, 0.46, 0.33), 0.015);
            m.Ball(-0.31, 0.32, 0.29, 0.09);
            m.Ball(-0.31, 0.18, 0.29, 0.09);
        }
    );

    /// <summary>The microwave's window while it is running, with the player's spoon inside.</summary>
    public static readonly Mesh MicrowaveGlow = MeshBuilder.Later(
        "Microwave glow",
        m =>
        {
            m.Use(Glow, "C06A10");
            // The pane is 0.01 smaller than the window on each side, which leaves a dark rim, and
            // it ends at z = 0.31, just in front of the window's 0.3.
            m.Box(0.11, 0.13, 0.3, 0.5, 0.34, 0.02);
            m.Use(Gloss, "7C88A4");
            // The tilt lasts until the function ends, so both parts of the spoon are given
            // relative to its own middle. Anything added below would be tilted too.
            using var _ = m.Tipped(0.11, 0.3, 0.32, roll: 25);
            m.Puff(0.12, 0, 0, 0.18, 0.125, 0.03, 2, 3);
            m.Bar((0.05, 0, 0), (-0.22, 0, 0), 0.018);
        }
    );

    /// <summary>
    /// The door on its own, with its foot at y = 0. The pane is 0.05 deep and the frame 0.04, so
    /// the glass shows on both sides.
    /// </summary>
    public static readonly Mesh MicrowaveDoor = MeshBuilder.Later(
        "Microwave door",
        m =>
        {
            m.Use(Satin, Ivory);
            m.Box(0.1, 0, 0, 0.62, 0.48, 0.04, 0.02);
            m.Use(Gloss, "3A4658");
            m.Box(0.11, 0.06, 0, 0.52, 0.36, 0.05, 0.01);
        }
    );

    /// <summary>The hole where the oven's door was, with torn tin all round.</summary>
    public static readonly Mesh MicrowaveHole = MeshBuilder.Later(
        "Microwave hole",
        m =>
        {
            m.Use(Matt, "17141A");
            m.Box(0.1, 0.06, 0.31, 0.64, 0.48, 0.08);
            // Eleven strips of tin start on an ellipse around the middle of the hole and bend
            // outwards and forwards. The first goes from (0.1, 0.52, 0.33) to (0.1, 0.7, 0.46).
            // The swell falls from 1.05 to 0.05, so each ends in a point. The colours alternate,
            // but as eleven is odd, the first and the last strip are neighbours of the same
            // colour.
            for (var i = 0; i < 11; i++)
            {
                var (sin, cos) = Math.SinCos(i * Math.Tau / 11);
                m.Use(Satin, i % 2 == 0 ? Tomato : Steel);
                m.Tube(
                    Curve.Line((0.1 + sin * 0.3, 0.3 + cos * 0.22, 0.33), (0.1 + sin * 0.48, 0.3 + cos * 0.4, 0.46)),
                    0.06,
                    3,
                    swell: t => 1.05 - t
                );
            }
        }
    );

    /// <summary>Glue on the rocking horse's saddle, running down its flanks.</summary>
    public static readonly Mesh Glue = MeshBuilder.Later(
        "Glue",
        m =>
        {
            // The glue has a thick rim, so that a rider sits in it and not on top.
            var glue = new Clay(0.05).Ball(V(0, 0.585, -0.01), V(0.14, 0.045, 0.16)).Ring(V(0, 0.605, -0.01), 0.125, 0.14, 0.034);
            // Each drip starts at a height of 0.59 near the edge of the saddle, and the lengths
            // differ so that the glue looks runny. The drips have to be in the clay before it is
            // moulded below, or they would be missing from the mesh.
            foreach (
                var (x, z, length) in (ReadOnlySpan<(double, double, double)>)
                    [(-0.135, -0.07, 0.17), (-0.14, 0.06, 0.08), (0.14, -0.09, 0.08), (0.14, 0.04, 0.19)]
            )
                glue.Drips(V(x, 0.59, z), length, 0.03);
            m.Use(Gloss, Looks.GlueColor);
            m.Moulded(glue, 0.018);
        }
    );

    public static readonly Mesh Vending = MeshBuilder.Later(
        "Vending machine",
        m =>
        {
            m.Use(Gloss, "2F86D0");
            m.Box(0, 0, 0, 1.1, 1.9, 0.76, 0.06);
            // The lettering is made for 0.96 by 0.26, the same size as the picture below, so that
            // it isn't stretched. The picture lies at z = 0.385, just in front of the cabinet's
            // 0.38.
            m.Use(Boards.Written("soda", 0.96, 0.26, Tomato, Ivory, 0.17, "SODA"));
            m.Picture(0, 1.7, 0.385, 0.96, 0.26, new(0, 0, 1, 1));
            m.Use(Satin, "D8F0FA");
            m.Box(0.12, 0.7, 0.38, 0.72, 0.82, 0.02);
            // Three rows of four cans, filled from the lower left. Whole-number division gives the
            // row: can 6 is in column 2 of row 1, at x = 0.205 and y = 1. Adding the row to the
            // colour's index shifts the colours from row to row.
            for (var i = 0; i < 12; i++)
            {
                // The shift ends with each pass of the loop, so the cans' positions don't add up.
                using var _ = m.At(-0.135 + i % 4 * 0.17, 0.74 + i / 4 * 0.26, 0.4, scale: 1.2);
                Looks.Can(m, Palette.Toys[(i + i / 4) % Palette.Toys.Length]);
            }
            m.Use(Satin, Soot);
            m.Box(0.12, 0.28, 0.38, 0.72, 0.26, 0.03, 0.01);
            m.Use(Gloss, Sun);
            for (var i = 0; i < 4; i++)
                m.Box(-0.4, 0.9 + i * 0.15, 0.38, 0.14, 0.09, 0.05, 0.015);
        }
    );

    public static readonly Mesh Cannon = MeshBuilder.Later(
        "Confetti launcher",
        m =>
        {
            // The barrel's axis. The rings and the dark disc are derived from it, so they follow
            // when either end is moved. The effects in Devices.cs are not.
            Vector3 breech = new(0, 0.42f, -0.5f),
                mouth = new(0, 0.88f, 0.4f),
                along = Vector3.Normalize(mouth - breech);
            m.Use(Gloss, "E04FA0");
            m.Tube([breech, mouth], 0.24, 16);
            m.Ball(breech.X, breech.Y, breech.Z, 0.5);
            m.Use(Gloss, Sun);
            foreach (var share in (float[])[0.15f, 0.55f, 1])
                m.Tube(People.Forms.RingAcross(Vector3.Lerp(breech, mouth, share), along, 0.25), 0.045, 8, closed: true);
            m.Use(Matt, Soot);
            // A dark disc, 0.01 beyond the mouth and narrower than the barrel, passes for the
            // opening.
            m.Tube([mouth, mouth + along * 0.01f], 0.21, 12);
            m.Use(Satin, Teal);
            // The hub is at a height of 0.34, which is the ring's radius of 0.29 plus the 0.05 of
            // its rim, so the wheels just touch the ground.
            foreach (var x in (float[])[-0.34f, 0.34f])
            {
                m.Tube(People.Forms.RingAcross(new(x, 0.34f, -0.15f), Vector3.UnitX, 0.29), 0.05, 8, closed: true);
                m.Bar((x, 0.06, -0.15), (x, 0.62, -0.15), 0.03);
                m.Bar((x, 0.34, -0.43), (x, 0.34, 0.13), 0.03);
            }
        }
    );

    /// <summary>Wet sand is dark enough to stand out from dry sand, and from fair hair.</summary>
    public static readonly Color WetSand = "E6BC7A";

    /// <summary>
    /// The castle combines this material with WetSand, so its colour can be changed there without
    /// touching the pattern.
    /// </summary>
    public static readonly Material Sand = new("Sand")
    {
        Picture = Drawn.Pattern("sand", 256, 256, Floors.Sand, samples: 1),
        Tile = 0.34f,
        Roughness = 0.95f,
        Shine = 0.02f,
    };

    public static readonly Mesh Castle = MeshBuilder.Later(
        "Sand castle",
        m =>
        {
            m.Use(Sand, WetSand);
            m.Box(0, 0, 0, 0.6, 0.24, 0.6, 0.03);
            // The outline is a list of radius and height above the foot. The wider step from 0.14
            // to 0.18 makes the roof overhang. The tip is at 0.2 + 0.52 = 0.72, so the flagpole,
            // which starts at 0.7, is rooted in it.
            m.Lathe(0, 0.2, 0, [(0.17, 0), (0.14, 0.3), (0.18, 0.32), (0, 0.52)], 10, exact: true);
            // The remainder and the whole-number division by 2 give the four corners: i = 2 lands
            // at x = -0.3, z = 0.3.
            for (var i = 0; i < 4; i++)
                m.Lathe(i % 2 * 0.6 - 0.3, 0, i / 2 * 0.6 - 0.3, [(0.13, 0), (0.1, 0.34), (0.13, 0.36), (0, 0.5)], 10, exact: true);
            m.Use(Satin, Tomato);
            m.Bar((0, 0.7, 0), (0, 0.95, 0), 0.008, 4);
            m.Plate([(0, 0.82), (0.18, 0.88), (0, 0.95)], -0.005, 0.005, 0.002);
        }
    );

    public static readonly Mesh Suds = MeshBuilder.Later(
        "Suds",
        m =>
        {
            // The lather is moulded in one piece, because balls that only touch would look like pebbles.
            var lather = new Clay(0.09);
            for (var i = 0; i < 46; i++)
            {
                // Runs from 0 to exactly 1 over the 46 balls. The first lies at the top of the
                // chute and the last at its end, 0.02 above the ground. The divisor has to be a
                // float, or all but the last ball would pile up at the top.
                var down = i / 45f;
                lather.Ball(
                    new(
                        MathF.Sin(i * 2.4f) * 0.2f,
                        (float)Places.SlideHeight * (1 - down) + 0.02f,
                        (float)(Yard.ChuteTop + down * (Yard.ChuteEnd - Yard.ChuteTop))
                    ),
                    0.085 + i % 4 * 0.022
                );
            }
            Gags.TraceLooks.Whipped(m, lather);
        }
    );

    /// <summary>The lid of the chest, hinged at x = 0, and as long as the chest along z.</summary>
    public static readonly Mesh Lid = MeshBuilder.Later(
        "Chest lid",
        m =>
        {
            m.Use(Wood, Walnut);
            m.Box(0.3, 0, 0, 0.62, 0.34, 1.02, 0.1);
            m.Use(Metal, Brass);
            // The brass bands are 0.02 wider and 0.01 higher than the lid, so that they show on
            // its surface.
            foreach (var z in (double[])[-0.34, 0.34])
                m.Box(0.3, 0, z, 0.64, 0.35, 0.07, 0.03);
        }
    );

    /// <summary>The cupboard's door, hinged at x = 0.</summary>
    public static readonly Mesh CupboardDoor = MeshBuilder.Later(
        "Cupboard door",
        m =>
        {
            m.Use(Satin, Teal);
            // The door reaches from the hinge at x = 0 to 0.8, and the knob sits near the free
            // edge, at 0.72.
            m.Box(0.4, 0.02, 0, 0.8, 1.48, 0.03, 0.01);
            m.Use(Boards.Written("keep out", 0.56, 0.36, Sun, Soot, 0.11, "KEEP", "OUT"));
            m.Picture(0.4, 1.1, 0.02, 0.56, 0.36, new(0, 0, 1, 1));
            m.Use(Metal, Brass);
            m.Ball(0.72, 0.75, 0.04, 0.06);
        }
    );

    public static readonly Mesh LockedDoors = MeshBuilder.Later(
        "Locked doors",
        m =>
        {
            // Each leaf is 0.99 wide, which leaves a gap of 0.01 in the middle. The panes and kick
            // plates are deeper than the leaf, so they show on both sides.
            foreach (var x in (double[])[-0.5, 0.5])
            {
                m.Use(Satin, Teal);
                m.Box(x, 0, 0, 0.99, 2.6, 0.06, 0.015);
                m.Use(Gloss, "BFE4F2");
                m.Box(x, 1.45, 0, 0.55, 0.8, 0.075, 0.02);
                m.Use(Metal, Steel);
                m.Box(x, 0.04, 0, 0.9, 0.25, 0.07);
            }
            m.Use(Metal, Brass);
            m.Box(0, 0.85, 0, 0.26, 0.22, 0.18, 0.04);
            // The shackle's ring is centred at 1.09 and the lock's body ends at 1.07, so the lower
            // part of the ring is hidden inside it.
            m.Tube(People.Forms.RingAcross(new(0, 1.09f, 0.06f), Vector3.UnitZ, 0.085), 0.02, 6, closed: true);
        }
    );

    /// <summary>A giant bath duck on a spring, with a saddle and something to hold on to.</summary>
    public static readonly Mesh SpringDuck = MeshBuilder.Later(
        "Spring duck",
        m =>
        {
            const int Turns = 5,
                Steps = 14;
            m.Use(Metal, Steel);
            m.Lathe(0, 0, 0, [(0.17, 0), (0.16, 0.025), (0, 0.025)], 20);
            // The spring needs one point more than 5 times 14, or the last turn would stay open.
            // It climbs from 0.03 to 0.3, which is 0.054 for each turn.
            m.Tube(
                [
                    .. Enumerable
                        .Range(0, Turns * Steps + 1)
                        .Select(i =>
                        {
                            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Steps);
                            return new Vector3(cos * 0.095f, 0.03f + i * 0.27f / (Turns * Steps), sin * 0.095f);
                        }),
                ],
                0.016
            );
            m.Use(Gloss, Sun);
            // The last argument bends the body: points further back than z = -0.13 are raised by
            // 0.8 of the excess, which makes the tail. A point at -0.23 rises by 0.08.
            m.Puff(0, 0.42, -0.04, 0.28, 0.24, 0.58, 2.4, 5, static p => p with { Y = p.Y + MathF.Max(0, -p.Z - 0.13f) * 0.8f });
            m.Puff(0, 0.6, 0.24, 0.15, 0.3, 0.16, 2.4, 4);
            m.Ball(0, 0.8, 0.27, 0.25, 4);
            m.Use(Gloss, Orange);
            m.Puff(0, 0.775, 0.42, 0.14, 0.05, 0.13, 2.4, 3);
            m.Use(Gloss, Soot);
            foreach (var x in (double[])[-0.08, 0.08])
                m.Ball(x, 0.84, 0.365, 0.04, 2);
            m.Use(Satin, Tomato);
            m.Puff(0, 0.535, -0.05, 0.23, 0.05, 0.24, 5, 3);
            m.Bar((-0.17, 0.66, 0.25), (0.17, 0.66, 0.25), 0.016, 6);
        }
    );
}
