/*
 * Draws the models that Build and OneBoom hand to Prop by method name. Each method sets a surface
 * with Use and then adds shapes around its own origin, which lands on the spot given to Prop, so
 * moving an origin moves the model in the game. Seat and Back are both made by Canvas, and they
 * have to fit the hinge in Legs.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class DogAndDrum
{
    static void Legs(MeshBuilder m)
    {
        m.Use(Surfaces.Wood, Palette.Honey);
        // On each side, two bars rise from the ground and meet at (0.3, -0.42), the hinge where
        // Build hangs the seat and the back.
        foreach (var side in (ReadOnlySpan<double>)[-0.37, 0.37])
        {
            m.Bar((side, 0, -0.75), (side, 0.3, -0.42), 0.025);
            m.Bar((side, 0, 0.2), (side, 0.3, -0.42), 0.025);
        }
    }

    static void Seat(MeshBuilder m) => Canvas(m, 1.15);

    /// <summary>
    /// The canvas is pitched by -90, so with no further turn the back is at a right angle to the
    /// seat. Build's -42 opens that to 132 degrees, and the end of the fold, -12 against -58,
    /// closes it to 44.
    /// </summary>
    static void Back(MeshBuilder m)
    {
        using (m.Tipped(0, 0, 0, pitch: -90))
            Canvas(m, 0.85);
    }

    /// <summary>The seat or the back of her folding chair: striped cloth in a frame.
    /// The hinge is at the origin, and the frame extends forwards from it.</summary>
    static void Canvas(MeshBuilder m, double length)
    {
        m.Use(Surfaces.Wood, Palette.Honey);
        // The tube follows three sides and stays open at the hinge.
        m.Tube(Curve.Line((-0.37, 0, 0), (-0.37, 0, length), (0.37, 0, length), (0.37, 0, 0)), 0.028);
        // Seven stripes of 0.1 reach from -0.35 to 0.35, just inside the frame at 0.37. The
        // remainder of a negative odd number is -1, so the comparison with 0 also works left of
        // the middle.
        for (var stripe = -3; stripe <= 3; stripe++)
        {
            m.Use(Surfaces.Fabric, stripe % 2 == 0 ? Palette.Ivory : Palette.Tomato);
            m.Box(stripe * 0.1, -0.012, length / 2, 0.1, 0.024, length, 0.002);
        }
    }

    static void SunHat(MeshBuilder m)
    {
        m.Use(Surfaces.Fabric, Palette.Gold);
        m.Lathe(0, 0, 0, [(0, 0), (0.38, -0.03), (0.39, -0.015), (0.19, 0.03), (0.2, 0.2), (0.15, 0.32), (0, 0.35)], 24);
        m.Use(Surfaces.Fabric, Palette.Plum);
        // The band is slightly wider than the crown at this height, or it would vanish inside it.
        m.Lathe(0, 0.035, 0, [(0.2, 0), (0.205, 0.08)], 24);
        m.Use(Surfaces.Satin, Palette.Pink);
        // 1.257 is about a fifth of a full turn in radians, so five petals make an even ring
        // around (0.08, 0.1).
        for (var petal = 0; petal < 5; petal++)
            m.Ball(0.08 + Math.Sin(petal * 1.257) * 0.045, 0.1 + Math.Cos(petal * 1.257) * 0.045, 0.2, 0.06, 2);
    }

    /// <summary>
    /// The origin lies in the grip, so the stick can hang directly from a hand.
    /// </summary>
    static void Beater(MeshBuilder m)
    {
        m.Use(Surfaces.Wood, Palette.Honey);
        m.Bar((0, 0, -0.05), (0, 0, 0.3), 0.015);
        m.Use(Surfaces.Fabric, Palette.Ivory);
        m.Ball(0, 0, 0.33, 0.16, 4);
    }

    static void CoffeeMaker(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Teal);
        m.Box(0, 0, -0.12, 0.32, 0.42, 0.16, 0.03);
        m.Box(0, 0.28, 0, 0.32, 0.14, 0.3, 0.04);
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Box(0, 0, 0.06, 0.3, 0.04, 0.24, 0.01);
        // The spout ends above the place where Build puts the cup.
        m.Bar((0, 0.28, 0.08), (0, 0.22, 0.08), 0.025);
        m.Use(Surfaces.Glow, Palette.Lime);
        m.Ball(0, 0.35, 0.15, 0.05, 2);
    }

    static void VanBody(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        m.Box(0, 0.35, -0.5, 1.8, 1.9, 3, 0.14);
        m.Box(0, 0.35, 1.5, 1.76, 0.85, 1.4, 0.2);
        m.Box(0, 1.1, 1.2, 1.7, 0.9, 0.9, 0.16);
        m.Use(Surfaces.Gloss, "5A86A8");
        // The first pane sticks out 0.015 at each side of the cab, and the second 0.015 at the
        // front. Flush panes would flicker against the paint.
        m.Box(0, 1.3, 1.32, 1.73, 0.5, 0.56, 0.03);
        m.Box(0, 1.3, 1.4, 1.4, 0.5, 0.53, 0.03);
        m.Use(Surfaces.Matt, Palette.Oak);
        // The parcel sign and its tape are each a little wider than what lies beneath, 1.8, 1.82
        // and 1.83, for the same reason.
        m.Box(0, 1, -0.5, 1.82, 0.8, 1, 0.01);
        m.Use(Surfaces.Matt, Palette.Ivory);
        m.Box(0, 1, -0.5, 1.83, 0.8, 0.14, 0.004);
        m.Use(Surfaces.Matt, Palette.Soot);
        foreach (var z in (ReadOnlySpan<double>)[-1.2, 1.4])
            m.Bar((-0.94, 0.38, z), (0.94, 0.38, z), 0.38, 16);
    }

    static void Robot(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Orange);
        m.Puff(0, 0.14, 0, 0.44, 0.2, 0.6, 3, 5);
        m.Use(Surfaces.Matt, Palette.Soot);
        m.Bar((-0.25, 0.11, -0.15), (0.25, 0.11, -0.15), 0.11, 12);
        m.Use(Surfaces.Glow, Palette.Ivory);
        foreach (var side in (ReadOnlySpan<double>)[-0.09, 0.09])
            m.Ball(side, 0.17, 0.28, 0.06, 2);
    }
}
