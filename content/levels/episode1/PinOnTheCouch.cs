using static Content.Levels.LevelWords;
using static TaskName;

namespace Content.Levels;

/// <summary>She cooks, smells her meal and drops onto the couch, where a pin waits.</summary>
static class PinOnTheCouch
{
    [Template("Levels/Ep1Lvl1Free")]
    static SceneObject Free() => Level("Ep1Lvl1Free",
        playerAt: Start.Path,
        herDay: [Cooking, SmellMeal],
        steps:
        [
            new("Walk to the house", "the front garden"),
            new("Open the door", "the porch"),
            new("Search the coat", "the hall, on the coat stand"),
            new("Put the pin on the couch", "the living room"),
            new("Cover it and wait", "the living room"),
        ]);
}
