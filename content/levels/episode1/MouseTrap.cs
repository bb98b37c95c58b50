using static Content.Levels.LevelWords;
using static TaskName;

namespace Content.Levels;

/// <summary>She sleeps in her armchair with one hand on the side table.</summary>
static class MouseTrap
{
    [Template("Levels/Ep1Lvl2Free")]
    static SceneObject Free() => Level("Ep1Lvl2Free",
        playerAt: Start.Path,
        herDay: [SitAndSleepOnChair1],
        steps:
        [
            new("Find a way into the house", "the garden, for keys and open windows"),
            new("Find the mouse trap", "the dining room, in a drawer"),
            new("Lay it on her side table", "her bedroom"),
            new("Keep away", "any room but hers"),
        ],
        doors: [(2, doorKeyColor.GREEN)],
        windows: [1],
        comesLookingAfter: 600);
}
