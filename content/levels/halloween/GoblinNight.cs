using Content.Pictures;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>A goblin in the garden sells a tripping wire for a gold coin, and the dead have coins.</summary>
static class GoblinNight
{
    static readonly Vector3 grave = new(3.6f, 0, 5.1f),
        goblin = new(6, 0, 3.4f),
        stairHead = new(8.45f, 3.2f, 17.9f);

    [Template("Levels/Ep7Lvl1Goblin")]
    static SceneObject Goblin()
    {
        var coin = Lying(GOLD_COIN, new(0, 0.06f, 0.1f));
        var mound = Shape("Mound", grave, Mound);
        var dig = Tap<ToolCollection>("Dig", grave, 2, t => t.mObject = mound, coin);
        return Level(
            "Ep7Lvl1Goblin",
            playerAt: Start.Path,
            herDay: [WatchPortrait1, LookIntoMirror1],
            comesLookingAfter: 600,
            steps:
            [
                new("Dig at the crooked grave", "the back garden", GOLD_COIN),
                new("Pay the goblin", "the back garden, near the pool", TRIPPING_WIRE),
                new("String the wire upstairs", "the landing, at the head of the stairs"),
                new("Hide", "any place she doesn't look into"),
            ],
            parts:
            [
                mound,
                dig.Object,
                Shape("Crooked grave", grave - new Vector3(0, 0, 0.75f), Stone, roll: 9),
                Shape("Goblin", goblin, Seller),
                Target("The goblin", goblin + new Vector3(0, 0.75f, 0), size: new(0.6f, 0.7f, 0.6f))
                    .Gives(GOLD_COIN, Lying(TRIPPING_WIRE, new(0, -0.72f, 0.7f))),
                Target("The banister", stairHead + new Vector3(0, 0.5f, 0), size: new(0.3f, 1, 0.3f), then: 3)
                    .Wants(
                        TRIPPING_WIRE,
                        new Answer(stairHead + new Vector3(-0.6f, 0, 0.9f), Faces: 0, Enemy_States.CatWalking)
                        {
                            Says = "vorla_prank_2",
                            After = 6,
                            Shot = (200, 1.5f, 2.6f),
                        }.Wins(after: 5),
                        shows: Resources.Get<SceneObject>($"Items/{TRIPPING_WIRE}")!.Copy()
                    ),
            ]
        );
    }

    /// <summary>Used up where it is used.</summary>
    static SceneObject Lying(ItemName name, Vector3 at)
    {
        var thing = Resources.Get<SceneObject>($"ItemsToSpawn/{name}")!.Copy();
        thing.Get<Gloomhall_5.ItemCollection>()!.isPlaceableItem = false;
        thing.LocalPosition = at;
        return thing;
    }

    static SceneObject Shape(string name, Vector3 at, Action<MeshBuilder> make, float roll = 0)
    {
        var shape = new SceneObject(name) { LocalPosition = at, LocalAngles = new(0, 0, roll) };
        shape.Add(new Model { Mesh = MeshBuilder.Later(name, make) });
        return shape;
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
