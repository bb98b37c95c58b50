/*
 * Draws sweets, their boxes and wrappers, a padlock on a chain, emptied shelves, and cheeks
 * bulging with food. The public methods are finished meshes built from smaller shared ones: BigBox
 * fills an EmptyBox with pralines, the three bare shelves differ in the width they pass to Bare,
 * and the cheeks differ in skin colour. Each helper sets its own surfaces and so changes the
 * builder's current one, which is why callers call Use again before they draw more.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// <summary>Her sweets, the shelves without them, and the child who has eaten them.</summary>
static class SweetsArt
{
    static readonly Color chocolate = "5E3218";

    public static void BigBox(MeshBuilder m)
    {
        EmptyBox(m);
        // Five columns and four rows. The integer division i / 5 gives the row, so piece 7 is in
        // column 2 of row 1. At 0.14, with a half height of 0.036, the pralines rest on the lining
        // at 0.104.
        for (var i = 0; i < 20; i++)
            using (m.At((i % 5 - 2) * 0.105, 0.14, (i / 5 - 1.5) * 0.105, scale: 0.8))
                Praline(m);
    }

    public static void EmptyBox(MeshBuilder m)
    {
        m.Use(Satin, Tomato);
        m.Box(0, 0, 0, 0.62, 0.1, 0.52, 0.01);
        m.Use(Satin, Gold);
        m.Box(0, 0.1, 0, 0.57, 0.004, 0.47, 0);
    }

    public static void Praline(MeshBuilder m)
    {
        m.Use(Gloss, chocolate);
        m.Puff(0, 0, 0, 0.11, 0.09, 0.11, 3, 3);
        m.Use(Gloss, Ivory);
        m.Ball(0, 0.045, 0, 0.04, 2);
    }

    public static void Toffee(MeshBuilder m)
    {
        m.Use(Gloss, Teal);
        m.Puff(0, 0, 0, 0.15, 0.11, 0.11, 2, 3);
        Twists(m, Sun);
    }

    static void Wrapper(MeshBuilder m, Color color)
    {
        m.Use(Gloss, color);
        m.Puff(0, 0, 0, 0.14, 0.09, 0.025, 4, 3);
        Twists(m, Sun);
    }

    static void Twists(MeshBuilder m, Color color)
    {
        m.Use(Gloss, color);
        // The roll lays each cone on its side, pointing away from the middle. It starts at 0.06,
        // inside the ends of both the toffee and the wrapper, so no gap shows.
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.06, 0, 0, roll: side * -90))
                m.Lathe(0, 0, 0, [(0.01, 0), (0.05, 0.07), (0, 0.06)], 6);
    }

    public static void Lolly(MeshBuilder m)
    {
        m.Use(Gloss, Pink);
        m.Ball(0, 0.05, 0, 0.13, 5);
        m.Use(Matt, Ivory);
        m.Bar((0, 0, 0), (0, -0.16, 0), 0.01, 5);
    }

    public static void Padlock(MeshBuilder m)
    {
        m.Use(Metal, Brass);
        // The body's top is at -0.01 and the shackle's ends are at -0.02, so they are sunk into
        // it.
        m.Box(0, -0.14, 0, 0.15, 0.13, 0.05, 0.015);
        m.Use(Metal, Steel);
        // The padlock hangs on a chain across the narrowest shelf, or across the middle of a wider one.
        m.Tube(Curve.Through(6, (-0.48, 0.3, -0.02), (-0.25, 0.12, 0), (0, 0.06, 0), (0.25, 0.12, 0), (0.48, 0.3, -0.02)), 0.012, 5);
        m.Tube(Curve.Through(4, (-0.045, -0.02, 0), (-0.04, 0.05, 0), (0, 0.08, 0), (0.04, 0.05, 0), (0.045, -0.02, 0)), 0.012, 6);
    }

    // -- after the child's feast

    public static void BareShelf(MeshBuilder m) => Bare(m, 1.7);

    public static void BareLongShelf(MeshBuilder m) => Bare(m, 2.2);

    public static void BareLowShelf(MeshBuilder m) => Bare(m, 1);

    static void Bare(MeshBuilder m, double width)
    {
        HouseParts.Shelves.Case(m, width, 1.95, 0.32, Ivory);
        // The shelf is so bare that its back can be seen.
        m.Use(Matt, "A8E4FA");
        m.Box(0, 0.08, 0.03, width - 0.07, 1.78, 0.01, 0);
        m.Use(Satin, Ivory);
        // The boards are at 0.1, 0.54, 0.98 and 1.42, and 0.02 thick. Jars therefore start at
        // 0.12, and 0.44 is the step between rows in all three loops.
        for (var row = 0; row < 4; row++)
            m.Box(0, 0.1 + row * 0.44, 0.16, width - 0.07, 0.02, 0.29, 0.003);
        // The limit needn't be whole: a width of 1.7 gives 10.2, hence 11 jars. i * 3 % 4 puts
        // them on rows 0, 3, 2, 1 in turn, and jars 0, 3, 6 and so on lie on their side.
        for (var i = 0; i < width * 6; i++)
            using (m.At((i / (width * 6) - 0.42) * width, 0.12 + i * 3 % 4 * 0.44, 0.16))
                EmptyJar(m, Palette.Toys[i % 5], isUpright: i % 3 != 0);
        // He was in too much of a hurry to tidy up the wrappers.
        for (var i = 0; i < width * 7; i++)
            using (m.At(m.Between(-0.42, 0.42) * width, 0.15 + i % 4 * 0.44, m.Between(0.14, 0.26), yaw: i * 71))
                Wrapper(m, Palette.Toys[i % 5]);
    }

    /// <summary>A jar without its lid.</summary>
    static void EmptyJar(MeshBuilder m, Color rim, bool isUpright)
    {
        // The tilt lasts until the method returns, so it applies to glass, rim and mouth alike. A
        // lying jar is raised by 0.08, its largest radius, so that it rests on the shelf and
        // doesn't sink in.
        using var lies = m.Tipped(0, isUpright ? 0 : 0.08, 0, roll: isUpright ? 0 : 90);
        m.Use(Gloss, "E9F7FA");
        m.Lathe(0, 0, 0, Curve.Soft(3, (0.06, 0), (0.08, 0.015), (0.08, 0.15), (0.055, 0.19)), 14);
        m.Use(Gloss, rim);
        m.Lathe(0, 0.185, 0, [(0.06, 0), (0.06, 0.02), (0.045, 0.02)], 14);
        m.Use(Matt, "5E7F8C");
        // A dark disc just below the rim's top at 0.205 makes the jar look open.
        m.Lathe(0, 0.2, 0, [(0.046, 0), (0, 0.001)], 14);
    }

    /// <summary>Vorla's bulging cheeks, with the stick of a lolly poking out.</summary>
    public static void VorlasCheeks(MeshBuilder m)
    {
        Cheeks(m, HerSkin);
        m.Use(Matt, Ivory);
        // The stick starts inside the sweet between her lips and slants down to one side.
        m.Bar((0, 0.01, 0.15), (0.17, -0.08, 0.3), 0.011, 8);
        m.Use(Gloss, Pink);
        m.Ball(0, 0.012, 0.125, 0.09, 8);
    }

    public static void JorysCheeks(MeshBuilder m) => Cheeks(m, "F9C4A6");

    public static void WelnasCheeks(MeshBuilder m) => Cheeks(m, WelnasSkin);

    static void Cheeks(MeshBuilder m, Color skin)
    {
        foreach (var side in BothSides)
        {
            m.Use(Matt, skin);
            // Sunk into the face, so that the cheeks seem to grow out of it.
            m.Puff(side * 0.092, 0.05, 0.06, 0.18, 0.16, 0.19, 2, 6);
        }
    }

    public static void Litter(MeshBuilder m)
    {
        // A wrapper is thin along z and would stand upright, so the pitch of 80 lays it almost
        // flat on the floor. Steps of 71 degrees turn each one differently.
        for (var i = 0; i < 46; i++)
            using (m.Tipped(m.Between(-1.2, 1.2), 0.03, m.Between(-1.1, 1.1), pitch: 80, yaw: i * 71))
                Wrapper(m, Palette.Toys[i % 5]);
    }
}
