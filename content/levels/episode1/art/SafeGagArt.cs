/*
 * Builds the meshes and pictures for the gags around her computer, the lab props and the electric
 * shock. A public method takes a MeshBuilder, picks a surface with Use and then adds shapes, which
 * keep that surface until the next Use, so the order of the lines matters. The words on the screen
 * are drawn by functions from a point (u, v) to a colour, and static materials wrap them for the
 * methods that hang them. The screen pictures share one place and are told apart by small steps in
 * z, from 0.652 for the prompt to 0.662 for a child's face. Sleeve, LongArm, Grin and Frizz hold
 * what several gags have in common.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// <summary>The camera and the bomb in her lab, the pictures on her computer, and what the electric current does to her.</summary>
static partial class SafeGagArt
{
    /// <summary>
    /// The entire picture as left, top, right and bottom in fractions of its size. The homework
    /// pictures use it too.
    /// </summary>
    static readonly Vector4 whole = new(0, 0, 1, 1);

    /// <summary>
    /// These two differ in name and in the green of the letters. PressAnyKey must stay above
    /// prompt, which reads it: static fields are filled in the order of the text, so further down
    /// it would still be unset when prompt takes it.
    /// </summary>
    public static readonly Picture PressAnyKey = Drawn.Single(
            "press any key",
            256,
            160,
            (u, v) => Words(u, v, "PRESS", "ANY KEY", "7CFF8A")
        ),
        Dark = Drawn.Single("press any key, dim", 256, 160, (u, v) => Words(u, v, "PRESS", "ANY KEY", "3AA860"));

    /// <summary>
    /// The two faces are cut out, so that the picture behind them shows around their outlines. The
    /// rest are flat rectangles of colour.
    /// </summary>
    static readonly Material prompt = new("Prompt") { Picture = PressAnyKey, Kind = SurfaceKind.Flat },
        jory =
            new("Jory on her screen")
            {
                Picture = Snapshots.Faces[0],
                Kind = SurfaceKind.CutOut,
                Glow = 0.6f,
            },
        welna =
            new("Welna on her screen")
            {
                Picture = Snapshots.Faces[1],
                Kind = SurfaceKind.CutOut,
                Glow = 0.6f,
            },
        laughter = new("Laughter") { Picture = Drawn.Single("ha ha", 256, 160, Laughter), Kind = SurfaceKind.Flat },
        hello = new("Hello") { Picture = Drawn.Single("hello", 256, 160, Greets), Kind = SurfaceKind.Flat },
        dontPress =
            new("Don't press")
            {
                Picture = Drawn.Single("don't press", 256, 160, (u, v) => Words(u, v, "DO NOT", "PRESS!", Sun)),
                Kind = SurfaceKind.Flat,
            },
        toldYou =
            new("Told you")
            {
                Picture = Drawn.Single("told you", 256, 160, (u, v) => Words(u, v, "TOLD", "YOU!", Sun)),
                Kind = SurfaceKind.Flat,
            },
        flat = new("X-ray") { Kind = SurfaceKind.Flat };

    /// <summary>
    /// A cardboard box that stands on its origin, with a strip of tape and two dark eyeholes.
    /// </summary>
    public static void BoxWithEyeholes(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "D9A866");
        m.Box(0, 0, 0, 0.85, 1.1, 0.7, 0.015);
        // The tape is 0.01 deeper than the box and ends at 0.95 + 0.155 = 1.105, just above the
        // lid at 1.1. So it shows on the front, the back and the top instead of flickering in the
        // same plane as the cardboard.
        m.Use(Surfaces.Matt, "F2DDAE");
        m.Box(0, 0.95, 0, 0.14, 0.155, 0.71, 0);
        m.Use(Surfaces.Matt, "2A1A22");
        foreach (var x in (ReadOnlySpan<double>)[-0.13, 0.13])
            m.Puff(x, 0.8, 0.35, 0.15, 0.19, 0.02, 2, 4);
    }

    /// <summary>
    /// Gives the colour of one point of a picture with two lines of text. The pictures are 256 by
    /// 160, so u is multiplied by 1.6 to keep the letters from being stretched, and 0.8 is the
    /// middle. The lines run from 0.17 to 0.41 and from 0.57 to 0.81 of the height.
    /// </summary>
    static Color Words(double u, double v, string above, string below, Color color)
    {
        var ink = new Pictures.Ink("0C2A1C");
        Lettering.Write(ref ink, (u * 1.6, v), above, (0.8, 0.17), 0.24, color, weight: 0.12, centered: true);
        Lettering.Write(ref ink, (u * 1.6, v), below, (0.8, 0.57), 0.24, color, weight: 0.12, centered: true);
        return ink;
    }

    /// <summary>
    /// The words are centred at 1.26 of 1.6, well off the middle, because Grin hangs a face in
    /// front that hides much of this picture.
    /// </summary>
    static Color Laughter(double u, double v)
    {
        var ink = new Pictures.Ink("1E58C8");
        foreach (var top in (ReadOnlySpan<double>)[0.17, 0.57])
            Lettering.Write(ref ink, (u * 1.6, v), "HA!", (1.26, top), 0.24, Sun, weight: 0.14, centered: true);
        return ink;
    }

    /// <summary>
    /// One line, at the same place across as the laughter. It runs from 0.36 to 0.64, so it is
    /// centred in height.
    /// </summary>
    static Color Greets(double u, double v)
    {
        var ink = new Pictures.Ink("1E58C8");
        Lettering.Write(ref ink, (u * 1.6, v), "HI!", (1.26, 0.36), 0.28, Sun, weight: 0.14, centered: true);
        return ink;
    }

    /// <summary>
    /// Slightly larger than the prompt and 0.005 in front of it, so it covers the prompt
    /// completely.
    /// </summary>
    public static void DontPress(MeshBuilder m)
    {
        m.Use(dontPress, Color.White);
        m.Picture(-0.2, 1.01, 0.657, 0.6, 0.4, whole);
    }

    /// <summary>
    /// The same size and place as DontPress but 0.001 nearer, so it wins when both are shown.
    /// </summary>
    public static void ToldYou(MeshBuilder m)
    {
        m.Use(toldYou, Color.White);
        m.Picture(-0.2, 1.01, 0.658, 0.6, 0.4, whole);
    }

    /// <summary>
    /// The rearmost and smallest of the screen pictures. Anything else that is put on the screen
    /// must have a larger z than 0.652 to be seen.
    /// </summary>
    public static void Prompt(MeshBuilder m)
    {
        m.Use(prompt, Color.White);
        m.Picture(-0.2, 1.01, 0.652, 0.54, 0.34, whole);
    }

    public static void JorysGrin(MeshBuilder m) => Grin(m, jory);

    public static void WelnasGrin(MeshBuilder m) => Grin(m, welna);

    /// <summary>
    /// Laughter at the back, face 0.006 in front of it. The face is 0.12 off the centre of the
    /// laughter, which leaves a strip free on one side for the words.
    /// </summary>
    static void Grin(MeshBuilder m, Material face)
    {
        m.Use(laughter, Color.White);
        m.Picture(-0.2, 1.01, 0.656, 0.62, 0.42, whole);
        m.Use(face, Color.White);
        m.Picture(-0.08, 1.01, 0.662, 0.44, 0.44, whole);
    }

    /// <summary>The greeting on the computer screen, behind the child's face.</summary>
    public static void Greeting(MeshBuilder m)
    {
        // At 0.659 it lies between the laughter at 0.656 and the face at 0.662, and is as large as
        // the laughter. Shown together with a grin, it turns the words behind the same face from
        // laughter into a greeting.
        m.Use(hello, Color.White);
        m.Picture(-0.2, 1.01, 0.659, 0.62, 0.42, whole);
    }

    /// <summary>A hand that comes out of the screen, thumb up, with a joy buzzer in its palm.</summary>
    public static void HandWithABuzzer(MeshBuilder m)
    {
        // Nine points, 0.0425 apart, make a straight sleeve 0.34 long, which Sleeve cuts into four
        // bands.
        Sleeve(m, Curve.Line([.. Enumerable.Range(0, 9).Select(i => (0.0, 0.0, i * 0.0425))]));
        m.Use(Satin, Color.White);
        // The cuff starts at 0.33, inside the end of the sleeve, and is wider than it, so no gap
        // shows at the wrist.
        m.Tube(Curve.Line((0, 0, 0.33), (0, 0, 0.38)), 0.068, 12);
        m.Puff(0, 0, 0.46, 0.075, 0.18, 0.19, 3, 4);
        // The tips fan out a little, 0.046 apart against 0.042 at the knuckles. The term with 1.3
        // makes the second finger the longest: it ends at 0.654, the last one at 0.626.
        for (var finger = 0; finger < 4; finger++)
            m.Tube(
                Curve.Line((0, 0.062 - finger * 0.042, 0.5), (0, 0.07 - finger * 0.046, 0.66 - Math.Abs(finger - 1.3) * 0.02)),
                0.022,
                8
            );
        m.Tube(Curve.Line((0, 0.06, 0.42), (0, 0.13, 0.46), (0, 0.17, 0.52)), 0.025, 8);
        // Side serves as a sign, so that the same buzzer is mirrored onto the other face of the
        // hand.
        foreach (var side in BothSides)
        {
            m.Use(Satin, Sun);
            // The roll lays the axis of the disc sideways, so that it grows out of the hand. Its
            // middle ends at 0.036 + 0.022 = 0.058.
            using (m.Tipped(side * 0.036, 0, 0.47, roll: side * -90))
                m.Lathe(0, 0, 0, [(0.08, 0), (0.08, 0.02), (0, 0.022)], 20);
            m.Use(Satin, Tomato);
            // The yaw turns the front of the plate to the same side. It reaches 0.068, so the
            // lightning sign stands 0.01 proud of the disc.
            using (m.At(0, 0, 0.47, yaw: side * 90))
                m.Plate(
                    [(-0.014, -0.065), (0.043, 0.014), (0.007, 0.014), (0.021, 0.065), (-0.043, -0.007), (-0.004, -0.007)],
                    0.05,
                    0.068,
                    0
                );
        }
    }

    /// <summary>A sleeve along the given line, striped like the child's jersey.</summary>
    static void Sleeve(MeshBuilder m, Vector3[] way)
    {
        // The length of a band, counted in steps between points.
        const int Stripe = 2;
        // Stops before the last point, so that even the last band has two points to run between.
        for (var from = 0; from < way.Length - 1; from += Stripe)
        {
            m.Use(Matt, from / Stripe % 2 == 0 ? Tomato : Ivory);
            // A band includes the first point of the next one, so that the colours meet without a
            // gap. Nine points give 0 to 2, 2 to 4, 4 to 6 and 6 to 8. Min shortens the last band
            // when the steps don't divide evenly.
            m.Tube(way[from..Math.Min(way.Length, from + Stripe + 1)], 0.055, 14);
        }
    }

    /// <summary>
    /// Puts the comb's handle inside the curled fingers of LongArm. If the fist moves, this spot
    /// must move with it.
    /// </summary>
    public static void HandWithAComb(MeshBuilder m)
    {
        LongArm(m);
        using (m.At(0.35, 0.94, 1.6))
            Comb(m);
    }

    public static void HandWithItsThumbUp(MeshBuilder m)
    {
        LongArm(m);
        m.Use(Satin, Color.White);
        // The thumb narrows from 1.1 to 0.85 of its radius. That makes the tip about 0.054 across,
        // which is the diameter of the ball that rounds it off.
        m.Tube(Curve.Through(4, (0.31, 1.08, 1.56), (0.32, 1.17, 1.57), (0.31, 1.28, 1.57)), 0.032, 12, swell: along => 1.1 - 0.25 * along);
        m.Ball(0.31, 1.28, 1.57, 0.054, 8);
    }

    /// <summary>The child's arm, which comes out of the screen below his chin, and is long enough to reach her hair.</summary>
    static void LongArm(MeshBuilder m)
    {
        // Starts at z 0.5, behind the pictures on the screen at about 0.65, so that the arm seems
        // to come out of them.
        Sleeve(m, Curve.Through(8, (-0.02, 0.82, 0.5), (0, 0.83, 0.85), (0.1, 0.88, 1.25), (0.28, 0.98, 1.5)));
        m.Use(Satin, Color.White);
        m.Ball(0.28, 0.99, 1.5, 0.14, 8);
        m.Puff(0.34, 1.04, 1.56, 0.14, 0.16, 0.13, 3, 8);
        // Each finger bends forward to 1.635 and back to 1.6, as if closed around something
        // upright.
        for (var finger = 0; finger < 4; finger++)
            m.Tube(
                Curve.Through(
                    3,
                    (0.29, 0.99 + finger * 0.036, 1.6),
                    (0.35, 0.985 + finger * 0.036, 1.635),
                    (0.4, 0.99 + finger * 0.036, 1.6)
                ),
                0.02,
                8
            );
    }

    /// <summary>A comb. Its origin is the end of the handle, and its teeth point to the right.</summary>
    public static void Comb(MeshBuilder m)
    {
        m.Use(Gloss, "FF4F9A");
        m.Box(0, 0, 0, 0.06, 0.62, 0.035, 0.014);
        // The teeth sit from 0.23 to 0.59 on a bar 0.62 long, which leaves the lower part free as
        // a handle. They start inside the bar, so no gap shows.
        for (var tooth = 0; tooth < 9; tooth++)
            m.Bar((0.01, 0.23 + tooth * 0.045, 0), (0.15, 0.23 + tooth * 0.045, 0), 0.012, 8);
    }

    // -- the lab

    public static void Camera(MeshBuilder m)
    {
        m.Use(Satin, Ivory);
        m.Puff(0, 0, -0.08, 0.22, 0.22, 0.44, 5, 3);
        m.Use(Glow, Tomato);
        // The lens sits on the front end of the body, at -0.08 + 0.22 = 0.14, and is half sunk
        // into it.
        m.Ball(0, 0, 0.14, 0.14);
    }

    /// <summary>
    /// A cone of red light that falls on a ring on the floor.
    /// </summary>
    public static void Beam(MeshBuilder m)
    {
        m.Use(flat, "B01010");
        m.Tube(Curve.Ring(0, 0.01, 0, 0.55, 24), 0.025, 4, closed: true);
        // Turned upside down, the shaft runs down from 2.56 for 2.55 and so ends at 0.01, the
        // height of the ring. Its last radius, 0.55, is that of the ring as well. Change these
        // together.
        using (m.Tipped(0, 2.56, 0, pitch: 180))
            m.Shaft("FF3A2A", 2.55, 0.05, 0.55);
    }

    public static void Bomb(MeshBuilder m)
    {
        m.Use(Gloss, Palette.Soot);
        // The size of a ball is its diameter, so this one rests on the floor.
        m.Ball(0, 0.16, 0, 0.32, 5);
        m.Use(Satin, Sun);
        m.Lathe(0, 0.3, 0, [(0.08, 0), (0.08, 0.04), (0, 0.04)]);
        // The front of the lightning sign is at 0.165, just outside the ball's radius of 0.16. The
        // rest is sunk into the ball.
        m.Plate([(-0.02, 0.07), (0.06, 0.18), (0.01, 0.18), (0.03, 0.25), (-0.06, 0.15), (-0.005, 0.15)], 0.12, 0.165, 0);
        m.Use(Glow, Tomato);
        m.Puff(0, 0.35, 0, 0.11, 0.07, 0.11, 2.5, 3);
    }

    /// <summary>The button that nobody must press, on a striped base.</summary>
    public static void BigRedButton(MeshBuilder m)
    {
        m.Use(Satin, Sun);
        m.Lathe(0, 0, 0, [(0.19, 0), (0.19, 0.07), (0.16, 0.085), (0, 0.085)], 28);
        m.Use(Satin, Palette.Soot);
        // Eight slanted stripes, 45 degrees apart. They reach 0.194, slightly beyond the rim at
        // 0.19, so that they aren't buried in it.
        for (var i = 0; i < 8; i++)
            using (m.At(0, 0, 0, i * 45))
                m.Plate([(-0.045, 0.008), (0, 0.008), (0.045, 0.066), (0, 0.066)], 0.17, 0.194, 0);
        m.Use(Gloss, Tomato);
        m.Puff(0, 0.1, 0, 0.29, 0.17, 0.29, 2.4, 5);
    }

    // -- the electric current

    /// <summary>A jagged star behind her, and bolts that fly from it.</summary>
    public static void Bolts(MeshBuilder m)
    {
        // The larger yellow star lies behind the smaller blue one and shows as a border around it.
        foreach (var (color, size, z) in (ReadOnlySpan<(Color, double, double)>)[("D8A400", 1.1, -0.32), ("1478C8", 0.92, -0.3)])
        {
            m.Use(flat, color);
            var points = Enumerable
                .Range(0, 28)
                .Select(i =>
                {
                    var (sin, cos) = Math.SinCos(i * Math.Tau / 28);
                    // Even points are tips and odd ones notches, so the count must stay even for
                    // the outline to close properly. The tips take turns at three lengths: 1.05
                    // for point 0, 1.17 for point 2, 1.11 for point 4, then 1.05 again.
                    var reach = size * (i % 2 == 0 ? 1.05 + i % 3 * 0.06 : 0.74);
                    // Narrower and taller than a circle, around a middle at 1.28.
                    return (cos * reach * 0.85, 1.28 + sin * reach * 1.15);
                });
            m.Plate([.. points], z, z + 0.01, 0, hasBack: true);
        }
    }

    /// <summary>Her shape in black with white bones in front of it, arms and legs spread out by an electric shock.</summary>
    public static void Skeleton(MeshBuilder m)
    {
        m.Use(flat, "1A1430");
        // Flattens the silhouette to a fifth of its depth. Its widest part, 0.46, then reaches
        // only 0.092 forward, which is behind the bones at 0.11.
        using (m.Stretched(1, 1, 0.2))
        {
            m.Lathe(0, 0.42, 0, [(0, 0), (0.46, 0), (0.3, 0.45), (0.15, 0.78), (0.22, 1.05), (0.07, 1.15), (0.06, 1.35)]);
            m.Puff(0, 1.9, 0, 0.38, 0.48, 0.3, 2, 4);
            m.Ball(0, 2.24, 0, 0.34, 4);
            foreach (var side in BothSides)
            {
                m.Tube(Curve.Line((side * 0.12, 1.5, 0), (side * 0.44, 1.55, 0), (side * 0.62, 1.84, 0)), 0.065);
                m.Ball(side * 0.66, 1.92, 0, 0.26);
                m.Tube(Curve.Line((side * 0.2, 0.7, 0), (side * 0.36, 0.24, 0), (side * 0.5, 0.17, 0)), 0.07);
            }
        }

        // Holds until the end of the method, so everything below, Limb included, is drawn in front
        // of the silhouette.
        using var before = m.At(0, 0, 0.11);
        m.Use(flat, "FFFFFF");
        m.Puff(0, 1.95, 0, 0.3, 0.29, 0.05, 2.2, 4);
        m.Puff(0, 1.79, 0, 0.17, 0.2, 0.05, 3, 3);
        // Eleven vertebrae, from 1.1 up to 1.65.
        for (var y = 1.1; y < 1.7; y += 0.055)
            m.Puff(0, y, 0, 0.05, 0.04, 0.03, 3, 2);
        foreach (var side in BothSides)
        {
            // Needed again for the second side, because the first one ends with the red of the
            // ring around the eye.
            m.Use(flat, "FFFFFF");
            // The ribs get shorter downwards, from 0.17 to 0.125.
            for (var rib = 0; rib < 4; rib++)
                m.Tube(
                    Curve.Through(
                        3,
                        (0, 1.48 - rib * 0.06, 0),
                        (side * 0.1, 1.49 - rib * 0.06, 0),
                        (side * (0.17 - rib * 0.015), 1.44 - rib * 0.06, 0)
                    ),
                    0.014,
                    5
                );
            m.Puff(side * 0.08, 1.03, 0, 0.15, 0.13, 0.03, 2, 3);
            Limb((side * 0.17, 1.52), (side * 0.42, 1.55));
            Limb((side * 0.46, 1.59), (side * 0.61, 1.82));
            Limb((side * 0.11, 0.94), (side * 0.23, 0.62));
            Limb((side * 0.25, 0.56), (side * 0.35, 0.26));
            Limb((side * 0.38, 0.21), (side * 0.49, 0.17));
            // Four fingers, at -1.5, -0.5, 0.5 and 1.5, that fan out from one point.
            for (var finger = -1.5; finger < 2; finger++)
                m.Bar((side * 0.63, 1.86, 0), (side * 0.67 + finger * 0.05, 1.99, 0), 0.011, 5);
            m.Use(flat, "1A1430");
            m.Puff(side * 0.068, 1.94, 0.025, 0.09, 0.1, 0.02, 2, 3);
            m.Use(flat, "DA4A3A");
            // A ring lies flat, like the one under the beam, so it is tipped by 90 degrees to
            // stand upright around the eye.
            using (m.Tipped(side * 0.075, 1.94, 0.05, pitch: 90))
                m.Tube(Curve.Ring(0, 0, 0, 0.07, 14), 0.012, 5, closed: true);
        }
        m.Use(flat, "1A1430");
        m.Puff(0, 1.77, 0.025, 0.1, 0.1, 0.02, 3, 3);
        m.Puff(0, 1.865, 0.025, 0.03, 0.04, 0.02, 2, 2);
        m.Use(flat, Sun);
        m.Bar((-0.2, 2.34, 0), (0.2, 2.18, 0), 0.012, 5);
        m.Bar((0.2, 2.34, 0), (-0.2, 2.18, 0), 0.012, 5);

        // A bone with a knob at both ends, in the surface that was chosen last.
        void Limb((double X, double Y) from, (double X, double Y) to)
        {
            m.Bar((from.X, from.Y, 0), (to.X, to.Y, 0), 0.018, 6);
            m.Ball(from.X, from.Y, 0, 0.058, 2);
            m.Ball(to.X, to.Y, 0, 0.058, 2);
        }
    }

    public static void HerFrizz(MeshBuilder m) => Frizz(m, "6A3456", "E4D8E6");

    public static void JorysFrizz(MeshBuilder m) => Frizz(m, "C4591C", "E07F34");

    public static void WelnasFrizz(MeshBuilder m) => Frizz(m, "4A2C2C", "7A4A40");

    /// <summary>Hair after an electric shock: every lock stands on end.</summary>
    static void Frizz(MeshBuilder m, Color hair, Color streak)
    {
        const int Locks = 58;
        m.Use(Matt, hair);
        m.Puff(0, 0.06, 0, 0.36, 0.34, 0.34, 2, 4);
        // Turning by 137.5 degrees from lock to lock keeps them from lining up in rows, and the
        // square root spreads them evenly. They lean from 14 degrees at the crown to about 105 for
        // the last one, a little below level. Nine of the 58 get the streak.
        for (var i = 0; i < Locks; i++)
        {
            var length = m.Between(0.4, 0.5);
            m.Use(Matt, i % 7 == 0 ? streak : hair);
            using (m.Tipped(0, 0.06, 0, pitch: 14 + Math.Sqrt(i / (double)Locks) * 92, yaw: i * 137.5))
                m.Tube(
                    Curve.Through(3, (0, 0.08, 0), (0.02, length * 0.45, 0), (-0.02, length * 0.75, 0), (0.015, length, 0)),
                    0.044,
                    8,
                    swell: static along => 1 - along * along * 0.96
                );
        }
    }
}
