/*
 * Models two kinds of cartoon ant from rounded puffs, tubes and balls. Porter and Cook are the
 * entry points, and both build on Limb for arms and legs and on Face for the head. Face draws
 * around its own origin, so the callers open a placement first and add mouth, moustache or hat
 * inside it, in the same coordinates. The helpers leave the builder set to their last colour, so a
 * caller must call m.Use again before it draws shapes of its own.
 */
using Content.Gags;
using Content.Pictures;

namespace Content.Levels;

/// <summary>The ants of the vegetable bed, each as long as a hand: porters, and their cook.</summary>
static class AntFolk
{
    static readonly Color skin = "5A45C8",
        pale = "9C86F2";

    public static void Porter(MeshBuilder m)
    {
        ReadOnlySpan<(double Z, double Size)> rings = [(-0.045, 0.075), (-0.08, 0.1), (-0.12, 0.095), (-0.155, 0.06)];
        for (var i = 0; i < rings.Length; i++)
        {
            m.Use(Surfaces.Gloss, i % 2 == 0 ? pale : skin);
            m.Puff(0, 0.075, rings[i].Z, rings[i].Size, rings[i].Size * 0.92, 0.065, 2, 4);
        }
        m.Use(Surfaces.Gloss, skin);
        m.Puff(0, 0.065, 0, 0.06, 0.055, 0.08, 2, 4);
        // Two sides with three legs each. The knee, at 0.085, is higher than both hip and foot,
        // and leg spreads the feet to the front and back.
        foreach (var side in BothSides)
            for (var leg = -1; leg <= 1; leg++)
                Limb(
                    m,
                    (side * 0.02, 0.055, leg * 0.022),
                    (side * 0.075, 0.085, leg * 0.045),
                    (side * 0.095, 0.008, leg * 0.06),
                    Palette.Ink
                );
        using (m.At(0, 0.1, 0.075))
        {
            Face(m);
            // An open mouth with a tongue, because the ant is looking forward to its dinner.
            m.Use(Surfaces.Gloss, "7A1638");
            m.Puff(0, -0.02, 0.036, 0.046, 0.028, 0.022, 2, 4);
            m.Use(Surfaces.Gloss, Palette.Pink);
            // The tongue's front is at 0.051 and the mouth's at 0.047, so the tongue shows.
            m.Puff(0.006, -0.028, 0.044, 0.024, 0.016, 0.014, 2, 3);
        }
    }

    /// <summary>The ants' cook, who stands upright, with a hat, a moustache, a fork and the salt.</summary>
    public static void Cook(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, skin);
        m.Puff(0, 0.1, 0, 0.125, 0.14, 0.11, 2, 7);
        m.Puff(0, 0.185, 0, 0.065, 0.07, 0.06, 2, 4);
        foreach (var side in BothSides)
        {
            Limb(m, (side * 0.025, 0.05, 0), (side * 0.04, 0.03, 0.005), (side * 0.04, 0.008, 0.012), Palette.Ink);
            Limb(m, (side * 0.04, 0.15, 0.01), (side * 0.095, 0.135, 0.01), (side * 0.06, 0.1, 0.035), Color.White);
        }
        Limb(m, (0.025, 0.195, 0.01), (0.08, 0.175, 0.02), (0.115, 0.215, 0.035), Color.White);
        Limb(m, (-0.025, 0.195, 0.01), (-0.09, 0.23, 0.04), (-0.115, 0.32, 0.06), Color.White);
        // Shares x and z with the hand that ends the limb at (0.115, 0.215, 0.035), so that the
        // fork runs through the fist. Move both together.
        using (m.At(0.115, 0.16, 0.035, scale: 0.62))
            StockProps.Fork(m);
        Salt(m);

        m.Use(Surfaces.Satin, Color.White);
        // The apron is a little smaller than the body but 0.012 further forward. It stands out by
        // 0.01 at the front and disappears into the body at the back and sides.
        m.Puff(0, 0.092, 0.012, 0.112, 0.122, 0.106, 2.5, 6);
        m.Use(Surfaces.Satin, Palette.Tomato);
        m.Tube(Curve.Ring(0, 0.128, 0.002, 0.056, 24), 0.006, closed: true);
        m.Tube(Curve.Ring(0, 0.212, 0.002, 0.03, 16), 0.013, closed: true);
        foreach (var side in BothSides)
            m.Puff(side * 0.014, 0.19, 0.04, 0.02, 0.035, 0.014, 2, 3);

        using (m.At(0, 0.268, 0.006, scale: 1.15))
        {
            Face(m);
            m.Use(Surfaces.Satin, Palette.Ink);
            // The two halves start at the same point under the face. The swell thins each one
            // outwards, from 1.1 times the radius through 0.9 halfway to 0.3 at the tip.
            foreach (var side in BothSides)
                m.Tube(
                    Curve.Through(
                        5,
                        (0, -0.014, 0.046),
                        (side * 0.02, -0.024, 0.046),
                        (side * 0.042, -0.016, 0.036),
                        (side * 0.05, 0.002, 0.03)
                    ),
                    0.0095,
                    8,
                    swell: along => 1.1 - 0.8 * along * along
                );
            m.Use(Surfaces.Satin, Color.White);
            m.Lathe(
                0,
                0.032,
                -0.004,
                Curve.Soft(4, (0.043, 0), (0.046, 0.05), (0.074, 0.08), (0.08, 0.11), (0.055, 0.135), (0, 0.14)),
                48,
                angle => 1 + 0.06 * Math.Cos(angle * 8),
                exact: true
            );
        }
    }

    /// <summary>The salt shaker, upside down over the dish.</summary>
    static void Salt(MeshBuilder m)
    {
        // The pivot lies close to the raised hand at (-0.115, 0.32, 0.06), so the shaker has to
        // follow if that arm in Cook is changed.
        using (m.Tipped(-0.128, 0.335, 0.062, roll: 125))
        {
            m.Use(Surfaces.Gloss, "BFE9F7");
            m.Lathe(0, -0.02, 0, [(0, 0), (0.017, 0), (0.021, 0.045)], 16);
            m.Use(Surfaces.Metal, Palette.Steel);
            // The cap starts at 0.025, exactly where the glass ends, and its radius of 0.023
            // overlaps the glass by 0.002.
            m.Lathe(0, 0.025, 0, Curve.Soft(3, (0.023, 0), (0.023, 0.012), (0.014, 0.024), (0, 0.026)), 16);
        }
    }

    /// <summary>
    /// Bends a thin tube from one point through the joint to the last, then covers its end with a
    /// ball in the glove colour. The ball is 0.03 across and the tube 0.019, so it reads as a hand
    /// or a foot. Only the last point is taken apart, which is why it alone has named parts.
    /// </summary>
    static void Limb(
        MeshBuilder m,
        (double, double, double) from,
        (double, double, double) joint,
        (double X, double Y, double Z) to,
        Color glove
    )
    {
        m.Use(Surfaces.Gloss, skin);
        m.Tube(Curve.Through(4, from, joint, to), 0.0095);
        m.Use(Surfaces.Satin, glove);
        m.Ball(to.X, to.Y, to.Z, 0.03);
    }

    /// <summary>An ant's face, with heavy lids, round cheeks, and feelers that end in a knob.</summary>
    static void Face(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, skin);
        m.Puff(0, 0, 0, 0.105, 0.095, 0.09, 2, 6);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, skin);
            m.Tube(Curve.Through(5, (side * 0.018, 0.035, 0.01), (side * 0.04, 0.085, 0.02), (side * 0.062, 0.085, 0.045)), 0.006);
            m.Use(Surfaces.Gloss, Palette.Sun);
            m.Ball(side * 0.064, 0.084, 0.048, 0.02, 4);
            m.Use(Surfaces.Satin, Palette.Pink);
            m.Puff(side * 0.038, -0.012, 0.028, 0.024, 0.018, 0.016, 2, 3);
            m.Use(Surfaces.Gloss, Color.White);
            // The eye is layered from back to front: the white ends at z 0.048, the pupil at 0.05
            // and the glint at about 0.054. A layer moved back by a few thousandths would vanish
            // inside the one behind it.
            m.Puff(side * 0.023, 0.016, 0.031, 0.042, 0.048, 0.034, 2, 6);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Puff(side * 0.02, 0.016, 0.043, 0.022, 0.027, 0.014, 2, 6);
            m.Use(Surfaces.Gloss, Color.White);
            // The 0.004 is not mirrored, so both glints sit to the same side of their pupils, as
            // if lit by one lamp.
            m.Ball(side * 0.02 + 0.004, 0.022, 0.05, 0.007, 2);
            m.Use(Surfaces.Gloss, pale);
            m.Puff(side * 0.024, 0.037, 0.026, 0.046, 0.022, 0.04, 2, 4);
        }
    }
}
