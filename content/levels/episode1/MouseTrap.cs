using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She sleeps in her armchair with one hand on the side table.</summary>
static class MouseTrap
{
    static readonly Vector3 table = House.Spot("bedroom/sidetable").Position;

    [Template("Levels/Ep1Lvl2Free")]
    static SceneObject Free() =>
        Level(
            "Ep1Lvl2Free",
            playerAt: Start.Path,
            herDay: [SitAndSleepOnChair1],
            steps:
            [
                new("Find a way into the house", "the garden, for keys and open windows"),
                new("Find the mouse trap", "the dining room, on the drawers", MOUSETRAP),
                new("Lay it on her side table", "her bedroom"),
                new("Keep away", "any room but hers"),
            ],
            doors: [(2, doorKeyColor.GREEN)],
            windows: [1],
            comesLookingAfter: 600,
            parts:
            [
                Reach("Indoors", new(8, 0, 17), new(15.4f, 2, 15.4f), step: 1),
                Dab(MOUSETRAP, on: "dining/drawers", at: new(-0.35f, 0.875f, 0.24f)),
                Target("bedroom/sidetable", "Her side table", size: new(0.5f, 0.4f, 0.5f), then: 3)
                    .Wants(
                        MOUSETRAP,
                        new Answer(table with { Y = 3.2f, Z = table.Z + 0.75f }, Faces: 300, Enemy_States.HandStuckInMouseTrap)
                        {
                            Says = "vorla_mouse_trap",
                            After = 6,
                            Shot = (195, 1.5f, 2.2f),
                        }.Wins(after: 5),
                        shows: Trap()
                    ),
            ]
        );

    static SceneObject Trap() => Resources.Get<SceneObject>($"Items/{MOUSETRAP}")!.Copy();
}
