/*
 * Models a pigeon from a body and one wing shape used twice, and holds the scripts that move its
 * wings. The scripts address the wings by the names Right and Left, which Pigeon gives them, so
 * renaming a wing there would leave it still.
 */
using Content.Pictures;
using static Content.Levels.LevelWords;
using static Content.People.Forms;

namespace Content.Levels;

/// <summary>What sits down on every statue, and on a child who has to stand like one.</summary>
static partial class GreenCar
{
    /// <summary>
    /// Each wing beats between two angles every .12 seconds and is folded back to 0 at .6. The left
    /// wing has the signs of y and z reversed, which mirrors the right one.
    /// </summary>
    const string Flaps =
            "0 Right turn 0 -80 40 | .12 Right turn 0 -80 -35 | .24 Right turn 0 -80 40 | .36 Right turn 0 -80 -35 | .48 Right turn 0 -80 40"
            + " | .6 Right turn 0 0 0 | 0 Left turn 0 80 -40 | .12 Left turn 0 80 35 | .24 Left turn 0 80 -40 | .36 Left turn 0 80 35"
            + " | .48 Left turn 0 80 -40 | .6 Left turn 0 0 0",
        Poses = "0 Right turn 0 0 0 | .15 Right turn 25 -60 0 back | 0 Left turn 0 0 0 | .15 Left turn 25 60 0 back";

    /// <summary>It stands on its origin.</summary>
    static SceneObject Pigeon() =>
        Group(
            "Pigeon",
            default,
            Prop(PigeonBody),
            Prop(PigeonWing, (0.105, 0.2, 0.03)).Named("Right"),
            Prop(PigeonWing, (-0.105, 0.2, 0.03)).Named("Left")
        );

    static void PigeonBody(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "93A4D6");
        var body = new Clay(0.05).Ball(V(0, 0.16, 0), V(0.125, 0.12, 0.15)).Cone(V(0, 0.17, -0.1), V(0, 0.13, -0.28), 0.05, 0.035);
        m.Moulded(body, 0.014);
        m.Use(Surfaces.Satin, "4FB79A");
        m.Moulded(new Clay(0.04).Cone(V(0, 0.2, 0.06), V(0, 0.33, 0.09), 0.1, 0.07), 0.014);
        m.Use(Surfaces.Satin, "7484C0");
        m.Puff(0, 0.38, 0.1, 0.19, 0.18, 0.19, 2, 8);
        // side flips x, so eyes, legs and feet are written once. The legs end at y 0, which is
        // what lets the pigeon stand on its origin.
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, "FFFBE6");
            m.Ball(side * 0.052, 0.405, 0.165, 0.082, 5);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.045, 0.405, 0.195, 0.036, 4);
            m.Use(Surfaces.Satin, Palette.Tomato);
            m.Bar((side * 0.05, 0.06, 0.02), (side * 0.055, 0, 0.02), 0.012);
            m.Puff(side * 0.055, 0.008, 0.045, 0.07, 0.018, 0.1, 2, 3);
        }
        m.Use(Surfaces.Satin, Palette.Orange);
        m.Moulded(new Clay(0.01).Cone(V(0, 0.36, 0.18), V(0, 0.335, 0.26), 0.032, 0.012), 0.008);
    }

    /// <summary>From its shoulder backwards.</summary>
    static void PigeonWing(MeshBuilder m)
    {
        // Four feathers overlap like steps: each sits 0.03 lower and is 0.03 shorter than the one
        // before, from 0.3 down to 0.21, and the two colours alternate to keep them apart.
        for (var i = 0; i < 4; i++)
        {
            m.Use(Surfaces.Satin, i % 2 == 0 ? "7484C0" : "4E5A94");
            using (m.Tipped(0, 0.02 - i * 0.03, -0.03 - i * 0.015, pitch: 10))
                m.Puff(0, 0, -0.06, 0.045, 0.08, 0.3 - i * 0.03, 2, 4);
        }
    }
}
