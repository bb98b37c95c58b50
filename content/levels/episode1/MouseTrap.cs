using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She sleeps in her armchair with one hand on the side table.</summary>
static class MouseTrap
{
    static readonly Spot table = "bedroom/sidetable";

    [Template("Levels/Ep1Lvl2Free")]
    static SceneObject Free()
    {
        var trap = Item(MOUSETRAP, On("dining/drawers").Shifted(-0.35, 0.875, 0.24));
        var set = Prop(MOUSETRAP, table);
        var reaches = SheComes(table.Floor.Ahead(0.75).Facing(300), Enemy_States.HandStuckInMouseTrap)
            .SetsOutAfter(6)
            .Wins(Film(5, Wide()));
        return Level(
            "Ep1Lvl2Free",
            playerAt: Start.Path,
            herDay: [SitAndSleepOnChair1],
            locks: [Locked(Door.Front, doorKeyColor.GREEN), Boarded(Window.Living)],
            steps:
            [
                new("Find a way into the house", "the garden, for keys and open windows", ReachIndoors()),
                new("Find the mouse trap", "the dining room, on the drawers", trap),
                new(
                    "Lay it on her side table",
                    "her bedroom",
                    Target("Her side table", table, (0.5, 0.4, 0.5)).Wants(MOUSETRAP, reaches).Then(set)
                ),
                new("Keep away", "any room but hers"),
            ]
        );
    }
}
