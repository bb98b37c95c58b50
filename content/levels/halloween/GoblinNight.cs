using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>A goblin in the garden sells a tripping wire for a gold coin, and the dead have coins.</summary>
static class GoblinNight
{
    static readonly Spot grave = (3.6, 0, 5.1),
        goblin = (6, 0, 3.4),
        stairHead = (8.45, 3.2, 17.9);

    [Template("Levels/Ep7Lvl1Goblin")]
    static SceneObject Build()
    {
        SceneObject coin = Item(GOLD_COIN, grave.Shifted(0, 0.06, 0.1)),
            wire = Item(TRIPPING_WIRE, goblin.Shifted(0, 0.03, 0.7)),
            mound = Prop(Mound, grave);
        var dug = Tap<ToolCollection>("Dig", grave, spade => spade.mObject = mound, near: 2).Then(coin);
        var paid = Target("The goblin", goblin.Up(0.75), size: (0.6, 0.7, 0.6)).Wants(GOLD_COIN).Then(wire);
        var struts = SheComes(stairHead.Shifted(-0.6, 0, 0.9), Enemy_States.CatWalking).SetsOutAfter(6).Wins(Film(5, Wide()));
        var strung = Target("The banister", stairHead.Up(0.5), size: (0.3, 1, 0.3)).Wants(TRIPPING_WIRE, struts);
        return Level(
            "Ep7Lvl1Goblin",
            playerAt: Start.Path,
            herDay: [WatchPortrait1, LookIntoMirror1],
            comesLookingAfter: 600,
            steps:
            [
                new("Dig at the crooked grave", "the back garden", coin),
                new("Pay the goblin", "the back garden, near the pool", wire),
                new("String the wire upstairs", "the landing, at the head of the stairs", strung),
                new("Hide", "any place she doesn't look into"),
            ],
            parts: [dug, paid, Prop(Stone, grave.Ahead(-0.75)).Tipped(0, 9), Prop(Seller, goblin)]
        );
    }

    static void Mound(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "6B4A38");
        m.Puff(0, 0, 0, 0.8, 0.36, 1.3, 2.4, 5);
    }

    static void Stone(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "8C90A0");
        using (m.Tipped(0, 0, 0, pitch: -9))
        {
            m.Box(0, 0, 0, 0.62, 0.72, 0.14, 0.03);
            m.Puff(0, 0.72, 0, 0.62, 0.5, 0.14, 2.6, 5);
        }
        m.Use(Surfaces.Matt, "5E6B4E");
        m.Puff(-0.24, 0.05, 0.08, 0.3, 0.2, 0.1, 2, 4);
    }

    /// <summary>Green, long-eared and behind his counter, which is a barrel.</summary>
    static void Seller(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Bark);
        m.Lathe(0, 0, 0, [(0.24, 0), (0.31, 0.28), (0.26, 0.58), (0, 0.58)], 18);
        m.Use(Surfaces.Matt, "7FA845");
        m.Puff(0, 0.82, 0, 0.42, 0.36, 0.36, 2, 6);
        m.Puff(0, 0.60, 0, 0.34, 0.30, 0.26, 2, 5);
        m.Puff(0, 0.80, 0.20, 0.10, 0.09, 0.16, 2, 4);
        foreach (var side in (ReadOnlySpan<double>)[-1, 1])
        {
            m.Puff(side * 0.34, 0.88, 0, 0.36, 0.12, 0.06, 2, 4);
            m.Puff(side * 0.16, 0.60, 0.20, 0.10, 0.08, 0.12, 2, 4);
        }
        m.Use(Surfaces.Gloss, "FFD84A");
        foreach (var side in (ReadOnlySpan<double>)[-0.085, 0.085])
            m.Ball(side, 0.88, 0.145, 0.10, 4);
        m.Use(Surfaces.Gloss, "2A1A2E");
        foreach (var side in (ReadOnlySpan<double>)[-0.085, 0.085])
            m.Ball(side, 0.88, 0.185, 0.04, 3);
        m.Use(Surfaces.Fabric, Palette.Plum);
        m.Lathe(0, 0.95, 0, [(0.20, 0), (0.15, 0.10), (0.03, 0.30), (0, 0.31)], 16);
    }
}
