/*
 * Builds the puddle and two pieces of shell for a dropped egg and hands them, hidden, to the egg's
 * item as its perished look; nothing here switches them on.
 */
using Gloomhall_5;
using static Content.Pictures.Surfaces;

namespace Content.Items;

/// <summary>The mess that a dropped egg makes.</summary>
static class BrokenEgg
{
    static readonly Mesh mess = MeshBuilder.Later(
        "Broken egg",
        static m =>
        {
            m.Use(Gloss, "FBF6E6");
            // The sine pushes the rim in and out five times around by up to 16 percent, so the
            // 0.20 radius runs from 0.168 to 0.232.
            m.Puff(0, 0.003, 0, 0.20, 0.010, 0.17, 2, 6, static p => p * (1 + 0.16f * MathF.Sin(MathF.Atan2(p.Z, p.X) * 5 + 1)));
            m.Use(Gloss, "FFB52E");
            m.Puff(0.014, 0.010, 0.006, 0.062, 0.030, 0.062, 2, 4);
            m.Use(Matt, "F6DCBA");
            using (m.Tipped(-0.055, 0.004, 0.03, pitch: 24, yaw: 40))
                m.Lathe(0, 0, 0, [(0, 0), (0.020, 0.006), (0.030, 0.022), (0.031, 0.030), (0.028, 0.029), (0.026, 0.020), (0, 0.004)], 9);
            using (m.Tipped(0.062, 0.006, -0.045, pitch: 70, yaw: 200))
                m.Lathe(0, 0, 0, [(0, 0), (0.018, 0.006), (0.027, 0.024), (0.024, 0.024), (0.015, 0.008), (0, 0.003)], 9);
        }
    );

    public static void Finish(SceneObject egg, ItemCollection item)
    {
        // Has to start hidden, because the splat plays on waking and would otherwise sound before
        // the egg breaks.
        var broken = egg.Part("Broken").Hidden();
        broken.Add(new Model { Mesh = mess });
        broken.Add(
            new AudioSource
            {
                Clip = Clip("egg_splat"),
                InSpace = true,
                PlaysOnWake = true,
            }
        );
        broken.Add<LiesFlat>();
        item.perishedMesh = broken;
    }
}
