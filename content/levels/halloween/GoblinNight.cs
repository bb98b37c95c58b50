using static Content.Levels.LevelWords;
using static TaskName;

namespace Content.Levels;

/// <summary>A goblin in the garden sells a tripping wire for a gold coin, and the dead have coins.</summary>
static class GoblinNight
{
    [Template("Levels/Ep7Lvl1Goblin")]
    static SceneObject Goblin() => Level("Ep7Lvl1Goblin",
        playerAt: Start.Path,
        herDay: [WatchPortrait1, LookIntoMirror1],
        steps:
        [
            new("Dig at the crooked grave", "the back garden"),
            new("Pay the goblin", "the back garden, near the pool"),
            new("String the wire upstairs", "the landing, at the head of the stairs"),
        ]);
}
