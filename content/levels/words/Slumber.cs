/*
 * Builds three glowing letters as one mesh and loops a short drift on them, so they move and swell
 * together.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.Levels;

/// <summary>The letters that rise from a sleeper.</summary>
static class Slumber
{
    /// <summary>They are read from the front of the spot.</summary>
    public static SceneObject Letters(Spot at)
    {
        // Size ends at its starting .7, so only the position jumps when the loop restarts.
        const string Rises = "loop | 0 . at 0 0 0 | 2 . at -.06 .1 0 | 0 . size .7 | 1.5 . size 1.1 | 2 . size .7";
        return Group("Zzz", at, Prop(Zzz).Moving(Rises));
    }

    static void Zzz(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "7FC4FF");
        // Each letter is higher and larger: the last sits at x -0.22, y 0.30, scale 1.8.
        for (var i = 0; i < 3; i++)
            using (m.At(-i * 0.11, i * i * 0.02 + i * 0.11, 0, scale: 1 + i * 0.4))
            {
                m.Bar((0.035, 0.08, 0), (-0.035, 0.08, 0), 0.009);
                // The slant falls towards +x, the reader's left; from behind, the letter is
                // mirrored.
                m.Bar((-0.035, 0.08, 0), (0.035, 0, 0), 0.009);
                m.Bar((0.035, 0, 0), (-0.035, 0, 0), 0.009);
            }
    }
}
