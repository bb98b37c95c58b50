/*
 * Makes the bees, fish and ants that hover before the player's eye, and draws their shapes. The
 * three public methods differ only in what they pass to Make: number, distance, shape, sound and
 * habits. Make hangs a hidden group under the eye, fills it with creatures that share one mesh,
 * and adds the Swarm that moves these children in each frame. Whoever shows the group starts
 * motion and sound together.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Player;

/// <summary>
/// What the player sees of creatures that bite him:
/// bees round his nose, fish that snap at it, ants that crawl over the picture.
/// </summary>
static class Swarms
{
    /// <summary>
    /// Swarm keeps each creature within Space on either side of the centre, so the bees fly between
    /// 0.24 and 0.48 metres from the eye.
    /// </summary>
    public static SceneObject Bees(SceneObject eye) =>
        Make(eye, "Bees", 14, 0.36f, Bee, "bees", new() { Space = new(0.26f, 0.15f, 0.12f), Speed = 3.2f });

    public static SceneObject Piranhas(SceneObject eye) =>
        Make(eye, "Piranhas", 9, 0.6f, Piranha, "splash", new() { Space = new(0.46f, 0.3f, 0.16f), Speed = 2.4f });

    /// <summary>
    /// The depth of 0.004 keeps the ants almost in one plane, 0.36 metres away, as Crawls needs.
    /// They make no sound, hence the null.
    /// </summary>
    public static SceneObject Ants(SceneObject eye) =>
        Make(
            eye,
            "Ants",
            26,
            0.36f,
            Ant,
            null,
            new()
            {
                Space = new(0.34f, 0.19f, 0.004f),
                Speed = 0.9f,
                Crawls = true,
            }
        );

    /// <param name="ahead">Metres in front of the eye.</param>
    static SceneObject Make(SceneObject eye, string name, int count, float ahead, Action<MeshBuilder> shape, string? sound, Swarm habits)
    {
        var swarm = eye.Part(name, new(0, 0, ahead)).Hidden();
        // Built once and shared, so 26 ants need one mesh.
        var mesh = MeshBuilder.Later(name, shape);
        for (var i = 0; i < count; i++)
        {
            // Only the player's own camera shows these creatures; in a film seen from elsewhere they would hover in mid-air.
            var one = new SceneObject("One") { Layer = Layers.Number(Constant.LAYER.PLAYERVISIBLELAYER) }.Under(swarm);
            one.Add(new Model { Mesh = mesh, CastsShadow = false });
        }
        if (sound != null)
            swarm.Add(
                new AudioSource
                {
                    Clip = Clip(sound),
                    Loop = true,
                    PlaysOnWake = true,
                }
            );
        // Swarm moves every child of its object, so anything else hung under the group would fly
        // along; the sound is a component and stays out of that.
        swarm.Add(habits);
        return swarm;
    }

    public static void Bee(MeshBuilder m)
    {
        m.Use(Satin, Sun);
        m.Puff(0, 0, 0, 0.020, 0.020, 0.032, 2, 4);
        m.Use(Satin, Soot);
        // The stripes are a little thicker than the body, 0.0212 against 0.020, so they stand out
        // from it instead of vanishing inside.
        foreach (var z in (ReadOnlySpan<double>)[-0.008, 0.002])
            m.Puff(0, 0, z, 0.0212, 0.0212, 0.005, 2, 4);
        foreach (var side in BothSides)
            m.Ball(side * 0.005, 0.004, 0.014, 0.005, 2);
        m.Use(Leaf, "E8F4FA");
        foreach (var side in BothSides)
            m.Puff(side * 0.013, 0.012, -0.002, 0.022, 0.002, 0.012, 2, 3);
    }

    /// <summary>A piranha: more teeth than fish.</summary>
    static void Piranha(MeshBuilder m)
    {
        m.Use(Gloss, "58BFD0");
        m.Puff(0, 0, 0, 0.034, 0.062, 0.080, 2.2, 5);
        m.Use(Gloss, Tomato);
        m.Puff(0, -0.014, 0.008, 0.030, 0.040, 0.062, 2.2, 4);
        m.Use(Gloss, "3F93A6");
        m.Puff(0, 0.004, -0.048, 0.005, 0.056, 0.026, 3, 3);
        m.Puff(0, 0.034, -0.008, 0.005, 0.024, 0.034, 3, 3);
        m.Use(Gloss, Ivory);
        foreach (var side in BothSides)
        {
            m.Ball(side * 0.013, 0.013, 0.024, 0.014);
            // The teeth follow the curve of the mouth: from i = 0 to 2 they move out from 0.003 to
            // 0.011 and back from z = 0.038 to 0.030.
            for (var i = 0; i < 3; i++)
                m.Puff(side * (0.003 + i * 0.004), -0.007, 0.038 - i * 0.004, 0.004, 0.012, 0.004, 2, 2);
        }
        m.Use(Gloss, Soot);
        foreach (var side in BothSides)
            m.Ball(side * 0.017, 0.013, 0.028, 0.007, 2);
    }

    static void Ant(MeshBuilder m)
    {
        m.Use(Gloss, "5A2E22");
        m.Ball(0, 0.004, 0.009, 0.008);
        m.Ball(0, 0.004, 0, 0.006);
        m.Puff(0, 0.005, -0.011, 0.010, 0.009, 0.014, 2, 3);
        foreach (var side in BothSides)
        {
            // Three legs on each side; the feet spread wider than the roots, z = -0.008, 0 and
            // 0.008 against -0.003, 0 and 0.003.
            for (var i = -1; i <= 1; i++)
                m.Bar((0, 0.003, i * 0.003), (side * 0.011, 0, i * 0.008), 0.0007, 4);
            m.Bar((side * 0.002, 0.006, 0.012), (side * 0.006, 0.007, 0.019), 0.0005, 4);
        }
    }
}
