using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.Levels;

/// <summary>What a lost game has done to the child.</summary>
enum Trouble
{
    /// Something blew up, or had a current in it.
    Sooty,
    Stung,
    Ants,
    Frozen,

    /// In a puddle of glue, jam or tar.
    Stuck,
}

/// The last beat of a loss: the child, and what has become of him.
static partial class LevelWords
{
    /// <summary>Three seconds of him: he stands there as it left him, takes it in, and looks at the player. Hang it onto a film with <see cref="Reel.Then"/>.</summary>
    /// <param name="clip">How he bears it; no two levels share it.</param>
    /// <param name="wears">What else has come of it.</param>
    /// <param name="with">Things that must be in the picture.</param>
    public static Reel InTrouble(Trouble trouble, Spot at, string? clip = null, Func<SceneObject, Cue>? wears = null, params Role[] with)
    {
        var look = troubles[trouble];
        return HePays(at, clip ?? look.Clip, child => At(0, look.On(child), wears?.Invoke(child) ?? new(), Hear(look.Sound)), with);
    }

    static readonly Dictionary<Trouble, (string Clip, string Sound, Func<SceneObject, Cue> On)> troubles = new()
    {
        [Trouble.Sooty] = (
            "trouble_sooty",
            "fuse",
            child =>
                At(
                    0,
                    Dusted("B9BECB", 0.66).By(child),
                    Hangs(Prop(Smudged).Hidden(), BoneOf(child, Bone.Head)),
                    Wears(Trace.Smoke, body: child)
                )
        ),
        [Trouble.Stung] = (
            "trouble_stung",
            "bees",
            child => At(0, Hangs(Prop(Stings).Hidden(), BoneOf(child, Bone.Head)), Wears(Trace.Bees, 0.95, body: child))
        ),
        [Trouble.Ants] = (
            "trouble_ants",
            "scratch",
            child => At(0, Crawls(child, Bone.Head, 0.315, 0.165), Crawls(child, Bone.Chest, 0.02, 0.165))
        ),
        [Trouble.Frozen] = (
            "trouble_frozen",
            "ice_crack",
            child =>
                At(
                    0,
                    Frosted(0.52).By(child),
                    Hangs(Prop(StockProps.Icicle, size: 0.7).Hidden(), BoneOf(child, Bone.Head), (0, 0.118, 0.185))
                )
        ),
        [Trouble.Stuck] = (
            "trouble_stuck",
            "glue",
            child => At(0, Splashed("E8B43A", 0.6, Stained.Clothes).By(child), Hangs(Effect(Trace.Puddle, default, 1.1, "E8B43A"), child))
        ),
    };

    /// <summary>A file of ants that march round him.</summary>
    static Cue Crawls(SceneObject child, Bone over, double up, double away)
    {
        var file = Prop(Ants, size: away / 0.2).Hidden();
        file.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 60 });
        return Hangs(file, BoneOf(child, over), (0, up, 0));
    }

    // -- on a child's head, from its foot

    static void Smudged(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "5A5864");
        (double X, double Y, double Z)[] places = [(0.1, 0.07, 0.115), (-0.11, 0.09, 0.11), (0.035, 0.285, 0.115)];
        foreach (var (i, (x, y, z)) in places.Index())
            // Thin blots that run into each other, flat on his skin.
            using (m.At(0, y, 0, yaw: Math.Atan2(x, z) * 180 / Math.PI))
                for (var blot = 0; blot < 4; blot++)
                    m.Puff(
                        Math.Sin(blot * 1.9 + i) * 0.02,
                        Math.Cos(blot * 2.3 + i) * 0.014,
                        Math.Sqrt(x * x + z * z) - 0.002,
                        0.045 + blot % 2 * 0.014,
                        0.036,
                        0.018,
                        2,
                        4
                    );
        m.Ball(0, 0.125, 0.184, 0.055, 4);
    }

    /// <summary>A nose like a tomato, and swollen cheeks and brow.</summary>
    static void Stings(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "F0503C");
        m.Ball(0, 0.125, 0.21, 0.095, 5);
        foreach (
            var (x, y, z, size) in ((double, double, double, double)[])
                [(0.115, 0.07, 0.125, 0.085), (-0.12, 0.1, 0.12, 0.07), (-0.055, 0.265, 0.135, 0.065), (0.09, 0.25, 0.13, 0.045)]
        )
        {
            m.Use(Surfaces.Satin, "F58A76");
            m.Ball(x, y, z, size, 4);
            m.Use(Surfaces.Satin, "E0402E");
            m.Ball(x * 1.08, y, z + size * 0.42, size * 0.28, 3);
        }
    }

    /// <summary>Nine of them on a ring of a fifth of a metre.</summary>
    static void Ants(MeshBuilder m)
    {
        for (var i = 0; i < 9; i++)
            using (m.At(0, Math.Sin(i * 2.2) * 0.05, 0, yaw: i * 40))
            using (m.At(0, 0, 0.2, yaw: 90))
            {
                m.Use(Surfaces.Gloss, "3A2228");
                m.Puff(0, 0.01, -0.034, 0.034, 0.03, 0.046, 2, 3);
                m.Ball(0, 0.01, 0, 0.022, 3);
                m.Ball(0, 0.013, 0.028, 0.03, 3);
                foreach (var side in BothSides)
                    for (var leg = -1; leg <= 1; leg++)
                        m.Bar((side * 0.008, 0.008, leg * 0.01), (side * 0.034, -0.01, leg * 0.024), 0.0028, 4);
            }
    }
}
