/*
 * Builds the props of one level as meshes, one method to a model, all drawn through the
 * MeshBuilder that is passed in. A method first picks a surface and colour with Use, and that
 * choice holds for the shapes after it until the next Use, so the order of calls matters. The
 * plain extinguisher and the rocket share one method and differ in the curve of the horn that they
 * hand to it.
 */
using Content.Gags;
using Content.Pictures;
using static Content.People.Forms;

namespace Content.Levels;

/// Models unique to this level.
static partial class FireHazard
{
    static readonly Material written = new("Lines")
    {
        Picture = new(
            "Lines",
            800,
            400,
            canvas =>
            {
                canvas.Clear(((Color)"2E5A48").ToSkia());
                // The five lines are set 63 apart, at 42, 105, 168, 231 and 294, which fits the
                // height of 400. The last one breaks off a word early, and takes 298 where the
                // full lines take 370.
                for (var line = 0; line < 5; line++)
                    Strokes.Write(
                        canvas,
                        line == 4 ? "I WILL NOT LIGHT" : "I WILL NOT LIGHT FIRES",
                        48,
                        "F4F1E4",
                        line == 4 ? 298 : 370,
                        42 + line * 63
                    );
            }
        ),
    };

    static void Lines(MeshBuilder m)
    {
        m.Use(written, Color.White);
        m.Picture(0, -0.02, 0, 1.9, 0.98, new(0, 0, 1, 1));
    }

    static void Chalk(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Color.White);
        m.Bar((0, 0, -0.04), (0, 0, 0.15), 0.02);
    }

    static void Match(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Honey);
        m.Bar((0, -0.06, 0), (0, 0.16, 0), 0.011);
        m.Use(Surfaces.Matt, Palette.Tomato);
        m.Ball(0, 0.17, 0, 0.04, 3);
    }

    static void Homework(MeshBuilder m)
    {
        // The steps are 0.036 and the boxes 0.035 thick, so a box can be turned and shifted at
        // random without cutting into the next. Even steps take toy colours 0 to 3, so that
        // palette needs at least four.
        for (var i = 0; i < 8; i++)
            using (m.At(m.Between(-0.02, 0.02), i * 0.036, m.Between(-0.02, 0.02), yaw: m.Between(-20, 20)))
            {
                m.Use(Surfaces.Matt, i % 2 == 0 ? Palette.Toys[i / 2] : Palette.Ivory);
                m.Box(0, 0, 0, 0.3, 0.035, 0.38, 0.004);
            }
    }

    /// <summary>Ink pots as buttons for a snowman of foam, because there is no coal in a grading room.</summary>
    static void Buttons(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Ink);
        // The pots grow and move forwards on the way down, from 0.2 to 0.32, to follow a belly
        // that swells.
        m.Puff(0, 0.1, 0.2, 0.07, 0.07, 0.07, 2, 4);
        m.Puff(0, -0.02, 0.27, 0.08, 0.08, 0.08, 2, 4);
        m.Puff(0, -0.2, 0.32, 0.09, 0.09, 0.09, 2, 4);
    }

    /// <summary>A carrot, for the nose of the foam snowman.</summary>
    static void Carrot(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Orange);
        using (m.Tipped(0, 0, 0, pitch: 90))
            m.Lathe(0, 0, 0, [(0, -0.02), (0.045, 0), (0.032, 0.09), (0.015, 0.19), (0, 0.22)], 12);
    }

    static void Extinguisher(MeshBuilder m) => Extinguisher(m, [(0, 0.64, 0), (0, 0.66, 0.12), (0, 0.58, 0.3)]);

    /// <summary>The extinguisher with its horn stretched out behind it.</summary>
    static void Rocket(MeshBuilder m) => Extinguisher(m, [(0, 0.64, 0), (0, 0.76, -0.01), (0, 0.94, -0.07)]);

    /// <summary>
    /// The horn should start near (0, 0.64, 0), inside the iron collar that runs from 0.6 to 0.68,
    /// or it hangs loose.
    /// </summary>
    static void Extinguisher(MeshBuilder m, (double X, double Y, double Z)[] horn)
    {
        m.Use(Surfaces.Gloss, "E8301C");
        m.Lathe(0, 0, 0, [(0, 0), (0.11, 0), (0.13, 0.03), (0.13, 0.5), (0.09, 0.58), (0, 0.61)]);
        m.Use(Surfaces.Satin, Palette.Ivory);
        // The label stands 0.003 proud of the body, and fits because the wall is straight from
        // 0.03 to 0.5.
        m.Lathe(0, 0.2, 0, [(0.133, 0), (0.133, 0.16)]);
        m.Use(Surfaces.Satin, Palette.Iron);
        m.Lathe(0, 0.6, 0, [(0.035, 0), (0.035, 0.08), (0, 0.08)], 10);
        m.Box(0, 0.68, -0.04, 0.04, 0.025, 0.2);
        // The horn flares with the square of the way along: 0.02 at the valve, 0.032 halfway and
        // 0.068 at the mouth.
        m.Tube(Curve.Through(4, horn), 0.02, swell: along => 1 + 2.4 * along * along);
    }

    /// <summary>The last of the foam, hanging by a thread from the origin.
    /// It is modelled at twice the size at which it is shown.</summary>
    static void Drop(MeshBuilder m) =>
        TraceLooks.Whipped(
            m,
            new Clay(0.03)
                .Ball(V(0, 0, 0), V(0.08, 0.04, 0.05))
                .Ball(V(0.04, 0.015, 0.01), 0.035)
                .Cone(V(0, -0.02, 0), V(0, -0.13, 0), 0.026, 0.013)
                .Cone(V(0, -0.13, 0), V(0, -0.25, 0), 0.013, 0.05)
                .Ball(V(0, -0.31, 0), V(0.085, 0.09, 0.085))
                .Ball(V(0.05, -0.3, 0.05), 0.055)
                .Ball(V(-0.05, -0.33, 0.045), 0.06)
                .Ball(V(0.02, -0.37, 0.02), 0.055)
                .Ball(V(0.04, -0.31, -0.055), 0.055)
                .Ball(V(-0.055, -0.28, -0.03), 0.05)
        );
}
