/*
 * Computes the colour of one point (u, v) at a time for portraits of the family and the cat. Each
 * portrait turns the point into a Spot, starts an Ink with Backdrop, lays coats on it from back to
 * front and returns it through Varnish. A coat covers the points where its distance is below zero,
 * so Math.Max cuts one shape by another, Math.Min joins them and Math.Abs(d) - w leaves an
 * outline. The five people share Shoulders, Neck, Head, Brows and Eyes, called in this order
 * because later coats hide earlier ones.
 */
using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>The family on the walls: all of them have her chin, and none of them is amused.</summary>
static class Portraits
{
    /// <summary>
    /// How soft an edge is, in units of p. A portrait 272 pixels wide spans 2 units, so 0.012 is
    /// about 1.6 pixels.
    /// </summary>
    const double Soft = 0.012;
    static readonly Color skin = Palette.HerSkin,
        blush = Palette.HerBlush,
        hair = Palette.HerHair,
        strand = "E4D8E6",
        red = Palette.HerRed,
        line = "44253C",
        cream = "FBEED6";

    public static Color Vorla(double u, double v)
    {
        // The space is 2 wide and 2.5 high, with its origin in the middle and y growing downwards.
        // This matches the 368 by 460 pixels given to Paintings.Add, so circles stay round.
        var p = new Spot(u * 2 - 1, v * 2.5 - 1.25);
        var ink = Backdrop(p, u, v, "4F6650", "22302A");
        Shoulders(ref ink, p, "2F7F7B", "1F5A5E");
        Neck(ref ink, p);
        ink.Coat(cream, Leaf(p.Folded, (0, 0.64), (0.26, 0.98), 0.10), Soft);
        ink.Coat(red, Oval(p, (0, 0.74), 0.075, 0.09), Soft);
        ink.Coat("E9B04A", Math.Abs(Oval(p, (0, 0.74), 0.085, 0.10)) - 0.012, Soft);

        // Both pencils end inside the bun, so the bun has to be coated after them to look pierced.
        Pencil(ref ink, p, (-0.52, -1.02), (0.12, -0.86), "2F9C95");
        Pencil(ref ink, p, (0.50, -1.12), (-0.05, -0.80), "F1B23A");
        ink.Coat(hair, Oval(p, (0, -0.93), 0.33, 0.25), Soft);
        ink.Coat(strand, Math.Max(Math.Abs(p.Y + 1.00 + 0.22 * p.X) - 0.018, Oval(p, (0, -0.93), 0.32, 0.24)), Soft);
        ink.Coat(red, Box(p, (0, -0.715), 0.24, 0.035, 0.035), Soft);

        Head(ref ink, p, hair, lift: 0);
        // Has to follow Head, which paints the cap of hair and would cover this streak.
        ink.Coat(strand, Math.Max(Leaf(p, (-0.02, -0.74), (-0.10, -0.46), 0.05), Oval(p, (0, -0.16), 0.47, 0.56)), Soft);
        Brows(ref ink, p, slant: 0.09, thickness: 0.034, line);
        Eyes(ref ink, p, "86B554", lids: 0.35);
        CatEyeGlasses(ref ink, p);
        Nose(ref ink, p);
        Mouth(ref ink, p, "B93A40", sag: 0.045, width: 0.10);
        return Varnish(ink, p);
    }

    /// <summary>Dame Vorla at six, with plaits, already marking somebody's homework.</summary>
    public static Color LittleVorla(double u, double v)
    {
        var p = new Spot(u * 2 - 1, v * 2.5 - 1.25);
        var ink = Backdrop(p, u, v, "A9708C", "5E3450");
        Shoulders(ref ink, p, "6E9C94", "2F6E6A");
        Neck(ref ink, p);
        // Five beads a side make a plait. From y = 0.02 down to 0.54 their radius shrinks from
        // 0.10 to 0.068. Head comes later and covers the inner parts of the upper ones.
        foreach (var side in BothSides)
            for (var i = 0; i < 5; i++)
                ink.Coat(i % 2 == 0 ? hair : "6B4058", Oval(p, (side * (0.50 + 0.02 * i), 0.02 + i * 0.13), 0.10 - 0.008 * i, 0.09), Soft);
        ink.Coat(red, Leaf(p.Folded, (0.46, 0.66), (0.74, 0.60), 0.07, 0.5), Soft);
        Head(ref ink, p, hair, lift: 0.06);
        ink.Coat(cream, Leaf(p.Folded, (0, 0.62), (0.32, 0.82), 0.12), Soft);
        Brows(ref ink, p, slant: 0.06, thickness: 0.026, line);
        Eyes(ref ink, p, "86B554", lids: 0.25);
        CatEyeGlasses(ref ink, p);
        // This faint spot takes the place of Nose, so that the child's nose has no ridge.
        ink.Coat(blush, Oval(p, (0, 0.09), 0.05, 0.045), 0.03);
        Mouth(ref ink, p, "B93A40", sag: 0.035, width: 0.09);
        ink.Coat("F1B23A", Line(p, (0.30, 1.12), (0.74, 0.72), 0.03), Soft);
        ink.Coat(red, Line(p, (0.74, 0.72), (0.78, 0.68), 0.03), Soft);
        return Varnish(ink, p);
    }

    /// <summary>The general, who won no battle, but was never late for one.</summary>
    public static Color General(double u, double v)
    {
        var p = new Spot(u * 2 - 1, v * 2.5 - 1.25);
        var ink = Backdrop(p, u, v, "7A5A42", "3A2820");
        Shoulders(ref ink, p, "3D4A66", "27304A");
        foreach (var side in BothSides)
            ink.Coat("E0AC3E", Oval(p, (side * 0.70, 0.86), 0.22, 0.09), Soft);
        for (var i = 0; i < 3; i++)
            ink.Coat(i % 2 == 0 ? "E0AC3E" : red, Oval(p, (0.34, 0.98 + i * 0.11), 0.05, 0.05), Soft);
        Neck(ref ink, p);
        Color white = "DCD6CC";
        Head(ref ink, p, white, lift: -0.16);
        ink.Coat(white, Oval(p.Folded, (0.40, 0.06), 0.09, 0.26), Soft);
        Brows(ref ink, p, slant: 0.05, thickness: 0.045, white);
        Eyes(ref ink, p, "5C7FA8", lids: 0.45);
        // Uses p and not p.Folded, so that the ring goes round one eye only, the one that Eyes
        // puts at x = 0.165.
        ink.Coat("C98F28", Math.Abs(Oval(p, (0.17, -0.05), 0.13, 0.13)) - 0.012, Soft);
        ink.Coat("C98F28", Line(p, (0.29, 0.02), (0.38, 0.62), 0.006), Soft);
        Nose(ref ink, p);
        // The moustache covers the place of the mouth, so Mouth isn't called.
        ink.Coat(white, Leaf(p.Folded, (0, 0.25), (0.42, 0.10), 0.075, 0.6), Soft);
        return Varnish(ink, p);
    }

    /// <summary>The aunt, who counted the spoons after every visit.</summary>
    public static Color Aunt(double u, double v)
    {
        var p = new Spot(u * 2 - 1, v * 2.5 - 1.25);
        var ink = Backdrop(p, u, v, "5E7A82", "2A3C44");
        Shoulders(ref ink, p, "3A2E44", "241C2C");
        Neck(ref ink, p);
        // The cosine moves the edge in and out by 0.014, which makes scallops about 0.11 apart.
        ink.Coat(cream, Box(p, (0, 0.62), 0.25, 0.07, 0.05) - 0.014 * Math.Cos(p.X * 55), Soft);
        Color grey = "B9B0BC";
        // These curls reach further out than the cap in Head (0.62 against 0.47). They are coated
        // first, so that only their rim stays in sight.
        ink.Coat(grey, Oval(p, (0, -0.26), 0.62, 0.60) - 0.03 * Math.Cos(p.Angle * 14), Soft);
        Head(ref ink, p, grey, lift: 0.02);
        ink.Coat("5A3F6A", Leaf(p, (-0.58, -0.72), (0.58, -0.78), 0.13, 0.6), Soft);
        ink.Coat("5A3F6A", Oval(p, (0.02, -0.90), 0.28, 0.20), Soft);
        ink.Coat("8FBF5A", Leaf(p, (0.14, -0.86), (0.56, -1.14), 0.07), Soft);
        Brows(ref ink, p, slant: -0.03, thickness: 0.018, "7A7080");
        Eyes(ref ink, p, "7A6A50", lids: 0.55);
        Nose(ref ink, p);
        Mouth(ref ink, p, "9C4148", sag: 0.02, width: 0.07);
        return Varnish(ink, p);
    }

    /// <summary>The merry uncle, whose portrait hangs in the darkest corner.</summary>
    public static Color Uncle(double u, double v)
    {
        var p = new Spot(u * 2 - 1, v * 2.5 - 1.25);
        var ink = Backdrop(p, u, v, "8A7A4A", "463A22");
        Shoulders(ref ink, p, "8A4A34", "5E2E22");
        Neck(ref ink, p);
        ink.Coat("F1B23A", Leaf(p.Folded, (0, 0.74), (0.28, 0.74), 0.11, 0.5), Soft);
        ink.Coat("C98A22", Oval(p, (0, 0.74), 0.05, 0.05), Soft);
        Color ginger = "A9643A";
        Head(ref ink, p, ginger, lift: -0.10);
        // A large oval with a smaller one cut out of it. On the middle line the beard runs from y
        // = 0.40 to 0.74 and leaves the mouth at 0.24 free.
        ink.Coat(ginger, Math.Max(Oval(p, (0, 0.34), 0.40, 0.40), -Oval(p, (0, 0.10), 0.33, 0.30)), Soft);
        Brows(ref ink, p, slant: -0.06, thickness: 0.03, ginger);
        Eyes(ref ink, p, "6B4A2A", lids: 0.2);
        Nose(ref ink, p);
        ink.Coat("7A2430", Leaf(p, (-0.16, 0.24), (0.16, 0.24), 0.06, 0.6), Soft);
        ink.Coat(Color.White, Leaf(p, (-0.13, 0.225), (0.13, 0.225), 0.025, 0.6), Soft);
        return Varnish(ink, p);
    }

    /// <summary>
    /// The space is square here, 2 by 2 for 320 by 320 pixels. The ears come before the head, which
    /// hides their roots.
    /// </summary>
    public static Color Cat(double u, double v)
    {
        var p = new Spot(u * 2 - 1, v * 2 - 1);
        var folded = p.Folded;
        var ink = Backdrop(p, u, v, "C99A4A", "7A5A2A");
        Color fur = Palette.CatsFur,
            stripe = Palette.CatsStripes,
            white = "F1EAF2",
            pink = "E59AA0";
        ink.Coat(Palette.Plum, Oval(p, (0, 1.2), 1.1, 0.42), Soft);
        ink.Coat("E6B24A", Math.Abs(Oval(p, (0, 1.2), 1.02, 0.36)) - 0.012, Soft);
        ink.Coat(fur, Oval(p, (0, 0.62), 0.46, 0.50), Soft);
        ink.Coat(fur, Leaf(folded, (0.20, -0.15), (0.42, -0.76), 0.15, 0.7), Soft);
        ink.Coat(pink, Leaf(folded, (0.25, -0.25), (0.385, -0.62), 0.07, 0.7), Soft);
        ink.Coat(fur, Oval(p, (0, -0.12), 0.47, 0.38), Soft);
        for (var i = -1; i <= 1; i++)
            ink.Coat(stripe, Leaf(p, (i * 0.10, -0.48), (i * 0.07, -0.28), 0.03), Soft);
        ink.Coat(white, Oval(p, (0, 0.55), 0.20, 0.30), Soft);
        ink.Coat(white, Oval(folded, (0.075, 0.06), 0.12, 0.09), Soft);
        ink.Coat("D8D84A", Oval(folded, (0.19, -0.15), 0.105, 0.085), Soft);
        ink.Coat("1E1A20", Oval(folded, (0.185, -0.15), 0.028, 0.078), Soft);
        // Fur above y = -0.185 covers the top 0.05 of an eye that is 0.17 high, so the cat looks
        // half asleep. It has to follow the eye and the pupil.
        ink.Coat(fur, Math.Max(Oval(folded, (0.19, -0.15), 0.12, 0.10), p.Y + 0.185), Soft);
        ink.Coat(pink, Oval(p, (0, 0.01), 0.045, 0.03), Soft);
        ink.Coat(stripe, Line(folded, (0, 0.07), (0.075, 0.115), 0.009), Soft);
        for (var i = 0; i < 3; i++)
            ink.Coat(white, Line(folded, (0.17, 0.045 + i * 0.02), (0.52, -0.02 + i * 0.075), 0.005), Soft);
        ink.Coat("2F9C95", Box(p, (0, 0.27), 0.26, 0.032, 0.03), Soft);
        ink.Coat("E9B04A", Oval(p, (0, 0.33), 0.05, 0.05), Soft);
        return Varnish(ink, p);
    }

    // -- shared by all faces

    static Ink Backdrop(Spot p, double u, double v, Color light, Color dark)
    {
        // The light is centred at (-0.3, -0.35), up and to the left, and the colour is fully dark
        // from a distance of about 1.39.
        var ink = new Ink(light.Towards(dark, (float)Math.Clamp((p + (0.3, 0.35)).Length * 0.72, 0, 1)));
        ink.Shade(0.94 + 0.12 * Noise.Cloud(u, v, 12, 15, 3));
        return ink;
    }

    static void Shoulders(ref Ink ink, Spot p, Color cloth, Color trim)
    {
        // The middle of this oval lies below the lower edge at 1.25, so only its top shows, from y
        // = 0.72 down.
        var body = Oval(p, (0, 1.46), 0.94, 0.74);
        ink.Coat(cloth, body, Soft);
        if (body < 0)
            ink.Shade(1 - 0.30 * Rise(0, 0.8, p.X + 0.2));
        // The trim is 0.022 wide to each side of a slanting line. The cream front ends 0.02 inside
        // that line, so no cloth shows between them.
        ink.Coat(trim, Math.Max(Math.Abs(p.Folded.X - 0.12 - 0.30 * (1.35 - p.Y)) - 0.022, body), Soft);
        ink.Coat(cream, Math.Max(p.Folded.X - 0.10 - 0.30 * (1.35 - p.Y), body), Soft);
    }

    static void Neck(ref Ink ink, Spot p)
    {
        ink.Coat(Tinted(p, 0.86), Box(p, (0, 0.56), 0.125, 0.24, 0.05), Soft);
        // The same box again, cut to a wedge below the chin and darker: the shadow of the head.
        // Its soft edge of 0.05 keeps it from looking like a collar.
        ink.Coat(Tinted(p, 0.72), Math.Max(Box(p, (0, 0.56), 0.125, 0.24, 0.05), p.Y - 0.46 + 0.5 * Math.Abs(p.X)), 0.05);
    }

    /// <summary>A wide forehead that runs down to a long chin, under a cap of hair.</summary>
    /// <param name="lift">Moves the hairline down, or up if below 0, for people who are going bald.</param>
    static void Head(ref Ink ink, Spot p, Color cap, double lift)
    {
        // The whole cap goes on first, then ears and face over it; the hair over the forehead is
        // added at the end.
        ink.Coat(cap, Oval(p, (0, -0.22), 0.47, 0.56), Soft);
        ink.Coat(Tinted(p, 0.9), Oval(p.Folded, (0.41, 0.02), 0.07, 0.11), Soft);
        var face = Math.Min(Oval(p, (0, -0.12), 0.385, 0.42), Leaf(p, (0, -0.42), (0, 0.60), 0.30, 0.55));
        ink.Coat(Tinted(p, 1), face, Soft);
        ink.Coat(blush, Math.Max(Oval(p.Folded, (0.22, 0.16), 0.10, 0.075), face), 0.14);
        // Cuts the face's opening out of the cap. Its upper edge is at y = lift - 0.43: -0.59 for
        // the general's -0.16, but -0.37 for little Vorla's 0.06. Hair stops level with the middle
        // of the ears.
        if (p.Y < 0.02)
            ink.Coat(cap, Math.Max(Oval(p, (0, -0.22), 0.47, 0.56), -Oval(p.Folded, (0.15, 0.05 + lift), 0.27, 0.48)), Soft);
    }

    /// <summary>
    /// Skin darkens towards the right, by up to 55 % at x = 0.5, in keeping with the light from the
    /// left in Backdrop.
    /// </summary>
    static Color Tinted(Spot p, double light) => skin.Towards("C98A72", (float)(0.55 * Rise(0.0, 0.5, p.X))) * (float)light;

    /// <summary>
    /// A slant above 0 lowers the inner end and raises the outer one, for a stern look: 0.09 puts
    /// them at y = -0.154 and -0.303.
    /// </summary>
    static void Brows(ref Ink ink, Spot p, double slant, double thickness, Color color) =>
        ink.Coat(color, Leaf(p.Folded, (0.055, -0.19 + slant * 0.4), (0.31, -0.24 - slant * 0.7), thickness, 0.6), Soft);

    static void Eyes(ref Ink ink, Spot p, Color iris, double lids)
    {
        // Both eyes look the same way: at the person in front of the picture.
        var own = new Spot(p.X - (p.X > 0 ? 0.165 : -0.165), p.Y + 0.05);
        // Each eye is shifted and not mirrored, so the iris sits 0.012 to the right in both. With
        // p.Folded she would squint.
        var eye = Oval(own, (0, 0), 0.098, 0.078);
        ink.Coat("FFFFFF", eye, Soft);
        ink.Coat(iris, Math.Max(Oval(own, (0.012, 0.008), 0.046, 0.050), eye), Soft);
        ink.Coat("241820", Oval(own, (0.012, 0.008), 0.020, 0.024), Soft);
        ink.Coat("FFFFFF", Oval(own, (-0.004, -0.010), 0.010, 0.010), Soft);
        // Zero at the lower edge of the lid. The eye is 0.156 high, so lids is the share that is
        // covered: 0 is wide open, 1 is shut.
        var lid = own.Y + 0.078 - lids * 0.156;
        ink.Coat("D9A6B4", Math.Max(Oval(own, (0, 0), 0.104, 0.084), lid), Soft);
        ink.Coat(line, Math.Max(Math.Abs(lid) - 0.008, eye - 0.008), Soft);
    }

    static void CatEyeGlasses(ref Ink ink, Spot p)
    {
        var f = p.Folded;
        // Lens and wing are joined before the outline is taken, so no line crosses the glass where
        // they overlap.
        var rim = Math.Min(Oval(f, (0.175, -0.035), 0.155, 0.125), Leaf(f, (0.10, -0.09), (0.42, -0.20), 0.055));
        ink.Coat(red, Math.Abs(rim) - 0.016, Soft);
        ink.Coat(red, Line(f, (0, -0.07), (0.03, -0.06), 0.016), Soft);
        ink.Coat(red, Line(f, (0.38, -0.17), (0.46, -0.10), 0.012), Soft);
    }

    static void Nose(ref Ink ink, Spot p)
    {
        ink.Coat("D9A08A", Leaf(p, (0.02, -0.06), (0.065, 0.20), 0.045), 0.03);
        ink.Coat(
            blush.Towards(skin, 0.45f),
            Math.Min(Leaf(p, (0, -0.08), (0.01, 0.18), 0.034), Oval(p, (0.012, 0.135), 0.056, 0.060)),
            0.025
        );
        ink.Coat(Color.White, Oval(p, (-0.008, 0.115), 0.012, 0.014), 0.03);
    }

    static void Mouth(ref Ink ink, Spot p, Color color, double sag, double width)
    {
        // Bends the space, not the shape: the corners at x = ±width end up lower than the middle
        // by sag. Width must not be 0.
        var bent = new Spot(p.X, p.Y - 0.33 - sag * Math.Pow(p.X / width, 2));
        ink.Coat(color, Leaf(bent, (-width, 0), (width, 0), 0.022, 0.5), Soft);
    }

    static void Pencil(ref Ink ink, Spot p, Spot tip, Spot end, Color color)
    {
        ink.Coat(color, Line(p, tip, end, 0.026), Soft);
        // Bare wood over the first tenth of the pencil, then lead over the first 3 %. Each covers
        // part of the coat before.
        ink.Coat("F0D0A0", Line(p, tip, tip + (end - tip) * 0.10, 0.026), Soft);
        ink.Coat("3A2A30", Line(p, tip, tip + (end - tip) * 0.03, 0.012), Soft);
    }

    static Color Varnish(Ink ink, Spot p)
    {
        // Scaling y by 0.8 turns the height of 2.5 into 2, so that all four corners of a portrait
        // darken alike.
        ink.Shade(1 - 0.25 * Rise(0.9, 1.5, new Spot(p.X, p.Y * 0.8).Length));
        return ink;
    }
}
