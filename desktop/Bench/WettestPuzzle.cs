using PullTheString;

namespace Desktop;

/// <summary>The pin puzzle with the most liquid, as its water begins to pour into its lava and all of it turns to stone.</summary>
static class WettestPuzzle
{
    const int Level = 3,
        Rounds = 6;

    /// <summary>How many steps are measured; the water pours for that long.</summary>
    public const int Steps = 60;

    /// <remarks>All rounds but the last only warm the program up.</remarks>
    public static void GetThere()
    {
        for (var round = 1; round <= Rounds; round++)
        {
            PreferenceHandler.currentLevel = Level;
            Utilities.IsStartTap = true;
            Scenes.Load(Utilities.GameplayScene);
            for (var i = 0; i < 2 * Time.StepsPerSecond; i++)
                GameLoop.Step();
            World.Find<PinHandler>()!.PointerClicked();
            for (var i = 0; round < Rounds && i < Steps; i++)
                GameLoop.Step();
        }
    }
}
