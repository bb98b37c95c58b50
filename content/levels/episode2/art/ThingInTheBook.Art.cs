/*
 * Draws the meshes that the level places with Prop: the lizard in parts, the child's gloves and
 * noses, the cookbook with its loose page, and the lectern, mat, crate and stool. The lizard is
 * split into trunk, head, tongue and jaws so that the films can move each part, which makes each
 * mesh's origin its joint or hinge. Several sizes here are matched by positions in the level's
 * code, such as the height of the stool and the tilt of the lectern, so check both when you change
 * one.
 */
using Content.Pictures;
using static Content.People.Forms;

namespace Content.Levels;

/// Models unique to this level.
static partial class ThingInTheBook
{
    /// <summary>
    /// Shared by trunk, head, jaws and tail, so that the tail in the book matches the lizard. Both
    /// noses share the red in the same way.
    /// </summary>
    static readonly Color green = "5FD23A",
        sore = "FF5A48";

    /// <summary>The lizard's body. All four legs are spread, so that they fit round a face.</summary>
    static void Trunk(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, green);
        // Runs from the neck to the curled tip of the tail, which decides where the swelling below
        // falls.
        var spine = Curve.Through(
            5,
            (0, 0.06, 0.18),
            (0, 0.05, 0.08),
            (0, 0.06, -0.03),
            (0.02, 0.03, -0.15),
            (0.08, 0.02, -0.25),
            (0.15, 0.02, -0.24),
            (0.15, 0.02, -0.17)
        );
        // The lizard is well fed.
        m.Tube(spine, 0.038, 14, swell: along => 1 - 0.7 * along + 0.8 * Math.Exp(-Math.Pow((along - 0.26) / 0.17, 2)));
        // The first pair is the front legs, the second the back ones. The feet end below the
        // belly, and the middle toe reaches 0.012 farther out than its neighbours. Green is set
        // again for each leg because the toes leave the surface orange.
        foreach (var side in BothSides)
        foreach (var (from, to) in (ReadOnlySpan<(double, double)>)[(0.13, 0.19), (-0.05, -0.07)])
        {
            m.Use(Surfaces.Gloss, green);
            m.Tube(Curve.Through(3, (0, 0.05, from), (side * 0.085, 0.04, from - 0.005), (side * 0.115, -0.04, to)), 0.016);
            m.Use(Surfaces.Gloss, Palette.Orange);
            for (var toe = -1; toe <= 1; toe++)
                m.Ball(side * (0.135 - 0.012 * toe * toe), -0.05, to + toe * 0.026, 0.028, 2);
        }
        m.Use(Surfaces.Gloss, Palette.Sun);
        // The heights rise and fall with the fat belly, so that the spots stay on its back.
        foreach (
            var (y, z) in (ReadOnlySpan<(double, double)>)[(0.1, 0.1), (0.108, 0.058), (0.115, 0.016), (0.111, -0.026), (0.095, -0.068)]
        )
            m.Puff(0, y, z, 0.026, 0.026, 0.026, 2, 2);
    }

    static void Head(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, green);
        m.Puff(0, 0, 0.025, 0.14, 0.08, 0.15, 2.3, 5);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, "FFFBE6");
            m.Ball(side * 0.045, 0.05, 0.03, 0.072, 4);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.045, 0.055, 0.056, 0.034, 3);
        }
        // The corners of the mouth are 0.02 higher than its middle, which makes it smile. The line
        // keeps to the front of the head, which ends at 0.1.
        m.Tube(
            Curve.Through(
                4,
                (-0.066, 0.004, 0.055),
                (-0.04, -0.012, 0.088),
                (0, -0.016, 0.098),
                (0.04, -0.012, 0.088),
                (0.066, 0.004, 0.055)
            ),
            0.005
        );
    }

    /// <summary>The lizard's jaws, wide open to fit round whatever they bite.</summary>
    static void Jaws(MeshBuilder m)
    {
        // One round draws the upper jaw and the other the lower one, each tipped 21 degrees, so
        // that the mouth opens by 42. The teeth are on the inner sides, and the outermost are set
        // back by 0.028 to follow the round snout.
        foreach (var side in BothSides)
            using (m.Tipped(0, side * 0.012, 0.06, pitch: side * -21))
            {
                m.Use(Surfaces.Gloss, green);
                m.Puff(0, side * 0.012, 0.045, 0.13, 0.036, 0.15, 2.4, 4);
                m.Use(Surfaces.Gloss, "E0405A");
                m.Puff(0, side * 0.002, 0.045, 0.11, 0.026, 0.13, 2.4, 3);
                m.Use(Surfaces.Gloss, Color.White);
                for (var tooth = -2; tooth <= 2; tooth++)
                    m.Ball(tooth * 0.022, side * -0.01, 0.112 - tooth * tooth * 0.007, 0.022, 2);
            }
    }

    static void Tongue(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "FF7FB0");
        // The tongue starts at the origin, so scaling it makes it shoot out of the mouth or shrink
        // back into it.
        m.Tube(
            Curve.Through(4, (0, 0, 0), (0, -0.02, 0.06), (-0.03, -0.08, 0.04), (-0.08, -0.1, -0.1)),
            0.014,
            swell: along => 1 + along * 0.7
        );
    }

    /// <summary>A glove of thick rubber, with its fingers spread.</summary>
    static void Glove(MeshBuilder m)
    {
        // Palm and cuff come first, then four fingers and, as the last entry, the thumb.
        // Everything is centred on y = 0, so one shape does for both hands: the film rolls it by
        // 90 for the right and by -90 for the left.
        var hand = new Clay(0.03).Ball(V(0, 0, 0), V(0.07, 0.045, 0.085)).Cone(V(0, 0, -0.05), V(0, 0, -0.12), 0.05, 0.062);
        foreach (
            var (x, z, toX, toZ) in (ReadOnlySpan<(double, double, double, double)>)
                [
                    (-0.05, 0.04, -0.088, 0.115),
                    (-0.018, 0.06, -0.03, 0.145),
                    (0.018, 0.06, 0.03, 0.145),
                    (0.05, 0.04, 0.088, 0.115),
                    (0.055, -0.01, 0.125, 0.03),
                ]
        )
            hand.Cone(V(x, 0, z), V(toX, 0, toZ), 0.022, 0.027, 0.012);
        m.Use(Surfaces.Gloss, Palette.Sun);
        m.Moulded(hand, 0.01);
    }

    /// <summary>The child's nose after the bite, as red as a clown's.</summary>
    static void SoreNose(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, sore);
        m.Ball(0, 0, 0, 0.108, 6);
    }

    /// <summary>The child's elastic nose, stretched by the lizard.</summary>
    static void PulledNose(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, sore);
        // The root is at the origin and the nose points along z, so when the film grows z to 1.2
        // it stretches away from the face, and the tip's centre moves from 0.27 to 0.324.
        m.Moulded(new Clay(0.05).Cone(V(0, 0, 0), V(0, 0, 0.25), 0.035, 0.018).Ball(V(0, 0, 0.27), 0.035), 0.008);
    }

    static void Tail(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, green);
        m.Tube(
            Curve.Through(4, (0, 0, 0.1), (0.1, 0, 0.05), (0.2, 0.06, 0), (0.22, 0.17, 0), (0.15, 0.2, 0)),
            0.026,
            swell: along => 1 - 0.7 * along
        );
    }

    static void Book(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Teal);
        m.Box(0, -0.02, 0, 0.7, 0.025, 0.48, 0.008);
        // The two halves leave a gap of 0.01 at the spine. The print is at 0.043, just above the
        // paper's top at 0.042, or the paper would cover it.
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Matt, Palette.Cream);
            m.Box(side * 0.165, 0, 0, 0.32, 0.042, 0.44, 0.012);
            Recipe(m, side * 0.165, 0.043);
        }
    }

    /// <summary>The page turns about the spine of the book.</summary>
    static void Page(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Ivory);
        // Reaches from x = 0 to 0.32, so its inner edge is on the spine and turning the object
        // about z turns the page.
        m.Box(0.16, 0, 0, 0.32, 0.006, 0.44, 0.002);
        Recipe(m, 0.16, 0.007);
    }

    static void Recipe(MeshBuilder m, double x, double y)
    {
        m.Use(Surfaces.Matt, Palette.Walnut);
        // The last line is shorter, like the end of a paragraph. The picture of the dish is on the
        // other side of the title bar, at negative z.
        for (var line = 0; line < 5; line++)
            m.Box(x, y, 0.02 + line * 0.038, line == 4 ? 0.14 : 0.24, 0.001, 0.01, 0);
        m.Box(x, y, -0.07, 0.17, 0.001, 0.06, 0);
        m.Use(Surfaces.Matt, Palette.Pink);
        m.Puff(x, y, -0.11, 0.19, 0.004, 0.07, 3, 3);
        m.Use(Surfaces.Matt, Palette.Tomato);
        m.Puff(x, y, -0.16, 0.04, 0.005, 0.04, 2, 2);
    }

    static void Lectern(MeshBuilder m)
    {
        m.Use(Surfaces.Wood, Palette.Oak);
        m.Lathe(0, 0, 0, [(0.24, 0), (0.22, 0.04), (0.05, 0.1), (0.035, 0.4), (0.065, 0.5), (0.035, 0.6), (0.04, 0.98)], 14);
        // The desk's tilt of 24 is repeated where Build places the book. If they differ, the book
        // sinks in or floats.
        using (m.Tipped(0, 0.99, 0, pitch: 24))
            m.Box(0, 0, 0, 0.56, 0.025, 0.42, 0.008);
    }

    static void BulgingMat(MeshBuilder m)
    {
        m.Use(Surfaces.Carpet, "A9793F");
        m.Box(0, 0, 0, 0.92, 0.03, 0.56, 0.008);
        m.Puff(0, 0.03, 0, 0.4, 0.07, 0.26, 2, 4);
        m.Use(Surfaces.Carpet, Palette.Plum);
        // The long strips are 0.76, twice the 0.38 at which the short ones stand, so the border
        // closes at the corners.
        foreach (var side in BothSides)
        {
            m.Box(side * 0.38, 0.03, 0, 0.03, 0.004, 0.44, 0);
            m.Box(0, 0.03, side * 0.21, 0.76, 0.004, 0.03, 0);
        }
    }

    /// <summary>The crate that the lizard is in, with air holes, straw, and a warning.</summary>
    static void Box(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Pine);
        foreach (var side in BothSides)
        {
            m.Box(0, 0, side * 0.29, 0.8, 0.68, 0.03);
            m.Box(side * 0.39, 0, 0, 0.03, 0.68, 0.6);
        }
        m.Use(Surfaces.Matt, Palette.Gold);
        // The filling ends at 0.63, a little below the walls at 0.68, so the lizard can lie on it
        // under the lid.
        m.Box(0, 0, 0, 0.76, 0.63, 0.56);
        m.Use(Surfaces.Satin, Palette.Sun);
        // The sign stands out from the front wall, whose face is at 0.305, and the exclamation
        // mark is on the sign's front at 0.312. The air holes are at 0.58, above its tip at 0.5.
        m.Plate([(-0.2, 0.14), (0.2, 0.14), (0, 0.5)], 0.3, 0.312, 0.002);
        m.Use(Surfaces.Matt, Palette.Ink);
        m.Box(0, 0.26, 0.312, 0.035, 0.13, 0.004, 0);
        m.Puff(0, 0.2, 0.312, 0.045, 0.045, 0.008, 2, 2);
        for (var i = -2; i <= 2; i++)
            m.Puff(i * 0.14, 0.58, 0.305, 0.055, 0.055, 0.008, 2, 2);
    }

    static void Lid(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Oak);
        // Nearly all of the lid lies in front of its origin, so that it opens like a hinged lid
        // and doesn't spin about its middle.
        m.Box(0, -0.02, 0.3, 0.84, 0.04, 0.64);
    }

    static void Stool(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Bark);
        // The last point closes the seat at 0.7, the height on which the gloves' position depends.
        m.Lathe(0, 0, 0, [(0.22, 0), (0.19, 0.1), (0.19, 0.7), (0, 0.7)], 12);
    }
}
