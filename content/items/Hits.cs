using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.Items;

/// <summary>What becomes of a thing that hits her: soft ones burst and stick, hard ones bounce off. Places count from her feet.</summary>
static class Hits
{
    const string Her = "Neighbor/DameVorla";

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Templates() =>
        from item in ForHer.Thrown
        from bone in new[] { Bone.Head, Bone.Chest }
        let name = $"{item} on her {bone}"
        select ("Hits/" + name, new Func<object?>(() => Hit(item, new() { path = Her, bone = bone }).Build(name, handsBack: false).Object));

    static Reel Hit(ItemName item, Role where) =>
        item switch
        {
            ItemName.TOMATO => Bursts(where, Palette.Tomato, "splat", Prop(TraceLooks.Pulp), Prop(HalfATomato)),
            ItemName.EGG => Bursts(where, Palette.Sun, "egg_splat", Prop(TraceLooks.Yolk), Prop(FriedEgg)),
            // What stays of a cake on her front, her own clips show.
            ItemName.CAKE when where.bone == Bone.Head => Bursts(where, "F7C9D8", "splat", null, Prop(CakeHat)),
            ItemName.CAKE => Film(1.5, Spatter(where, Trace.Splat, "F7C9D8"), Spatter(where, Trace.Crumbs, "7A4A2C")),
            _ => Bounces(where, Prop(item, size: 1.8).Hidden()),
        };

    static Cue Spatter(Role where, Trace trace, Color? color = null) =>
        Hangs(Effect(trace, default, 1, color), where, (0, where.bone == Bone.Head ? 0.34 : 0.1, 0));

    /// <summary>Some of it sits on her brow for a while, and the rest on her bun, where he sees it from any side. She looks round for him.</summary>
    static Reel Bursts(Role where, Color color, string sound, SceneObject? onBrow, SceneObject onBun) =>
        Film(
            6,
            At(0, Hear(sound), Spatter(where, Trace.Splat, color), Wobbles(Her, 0.2, 0.8, 4)),
            Stays(onBun, new() { path = Her, bone = Bone.Hair }, (0, 0.215, -0.035)),
            onBrow == null ? new() : Stays(onBrow, where, (0, 0.23, 0.125)),
            At(0.3, LooksRoundAt("CameraPivot/Eye").By(Her)),
            At(2.8, LooksAway().By(Her))
        );

    static Cue Stays(SceneObject mess, Role where, Spot at) =>
        At(0, Hangs(mess.Hidden(), where, at), Pops(mess, seconds: 0.15), At(5.4, Grows(mess, 0.01, 0.4).Eased(Ease.InQuad)));

    static Reel Bounces(Role where, SceneObject thing)
    {
        Spot lands = (0.8, 0.05, 0.1);
        return Film(
            5,
            At(
                0,
                Spatter(where, Trace.Pow),
                Wobbles(Her, 0.22, 0.7, 4),
                Hangs(thing, where, (0, where.bone == Bone.Head ? 0.62 : 0.1, 0.1))
            ),
            At(0.1, Flies(thing, lands, 1.1, arc: 1, spin: 720)),
            At(1.2, Hear("drop"), Flies(thing, lands.Ahead(0.2), 0.25, arc: 0.12, spin: 0)),
            where.bone == Bone.Head ? At(0.4, Hangs(Effect(Trace.Stars), where, (0, 0.4, 0))) : new(),
            At(4.5, Grows(thing, 0.01, 0.4).Eased(Ease.InQuad))
        );
    }

    static void HalfATomato(MeshBuilder m)
    {
        Runs(m, "F0523A");
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Puff(0, 0.08, 0, 0.26, 0.17, 0.26, 2, 5);
        m.Use(Surfaces.Satin, "4F9A34");
        m.Bar((0, 0.15, 0), (0.015, 0.23, 0), 0.014);
        for (var i = 0; i < 5; i++)
            using (m.At(0, 0.16, 0, yaw: i * 72))
                m.Puff(0, 0, 0.05, 0.04, 0.02, 0.12, 2, 2);
    }

    static void FriedEgg(MeshBuilder m)
    {
        Runs(m, "FFFDF4");
        m.Use(Surfaces.Gloss, "FFB81F");
        m.Puff(0, 0.08, 0, 0.19, 0.15, 0.19, 2, 5);
    }

    static void CakeHat(MeshBuilder m)
    {
        Runs(m, "FF5FA8");
        using (m.Tipped(0, 0.04, 0, roll: 14))
        {
            m.Use(Surfaces.Satin, "7A4A2C");
            m.Lathe(0, 0, 0, [(0, 0), (0.22, 0), (0.21, 0.1)]);
            m.Use(Surfaces.Gloss, "F7A9C4");
            m.Lathe(0, 0.09, 0, [(0.21, 0), (0.23, 0.03), (0.2, 0.08), (0, 0.09)]);
            m.Use(Surfaces.Satin, "7CCBF5");
            m.Bar((0, 0.17, 0), (0, 0.3, 0), 0.016);
            m.Use(Surfaces.Gloss, Palette.Sun);
            m.Puff(0, 0.34, 0, 0.04, 0.08, 0.04, 2, 3);
        }
    }

    /// <summary>Over the top of her bun, and down its sides.</summary>
    static void Runs(MeshBuilder m, Color color)
    {
        m.Use(Surfaces.Gloss, color);
        m.Puff(0, 0, 0, 0.33, 0.16, 0.32, 2, 5);
        for (var i = 0; i < 9; i++)
            using (m.At(0, 0, 0, yaw: i * 40))
                m.Puff(0, -0.06 - i % 3 * 0.02, 0.135, 0.12, 0.2 + i % 3 * 0.05, 0.07, 2, 3);
    }
}
