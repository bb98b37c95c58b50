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
            ItemName.TOMATO => Bursts(where, Palette.Tomato, "splat", Prop(TraceLooks.Pulp)),
            ItemName.EGG => Bursts(where, Palette.Sun, "egg_splat", Prop(TraceLooks.Yolk)),
            // What stays of a cake, her own clips show.
            ItemName.CAKE => Film(1.5, Spatter(where, Trace.Crumbs, "F7C9D8"), Spatter(where, Trace.Crumbs, "7A4A2C")),
            _ => Bounces(where, Prop(item).Hidden()),
        };

    static Cue Spatter(Role where, Trace trace, Color? color = null) => Hangs(Effect(trace, default, 0.8, color), where, (0, 0.14, 0.2));

    /// <summary>It sits on her brow for a while. She looks round for whoever threw it.</summary>
    static Reel Bursts(Role where, Color color, string sound, SceneObject splat) =>
        Film(
            5,
            At(
                0,
                Hear(sound),
                Spatter(where, Trace.Crumbs, color),
                Hangs(splat.Hidden(), where, (0, 0.23, 0.125)),
                Pops(splat, seconds: 0.15)
            ),
            At(0, Wobbles(Her, 0.08, 0.5, 5)),
            At(0.3, LooksAt("CameraPivot/Eye").By(Her)),
            At(2.8, LooksAway().By(Her)),
            At(4.4, Grows(splat, 0.01, 0.4).Eased(Ease.InQuad))
        );

    static Reel Bounces(Role where, SceneObject thing)
    {
        Spot lands = (0.35, 0.05, 0.85);
        return Film(
            5,
            At(0, Spatter(where, Trace.Pow), Hangs(thing, where, (0, 0.14, 0.25))),
            At(0.05, Flies(thing, lands, 0.75, arc: 0.8, spin: 720)),
            At(0.8, Hear("drop"), Flies(thing, lands.Ahead(0.2), 0.25, arc: 0.12, spin: 0)),
            where.bone == Bone.Head ? At(0.4, Hangs(Effect(Trace.Stars), where, (0, 0.4, 0))) : new(),
            At(4.5, Grows(thing, 0.01, 0.4).Eased(Ease.InQuad))
        );
    }
}
