/*
 * Describes how to reach each side mode from the main menu, how to tell that it has begun and what
 * to do in it. `Visit` runs these in turn: it presses the buttons, waits for `IsOn`, calls `Plays`
 * and presses its way back until the menu scene is active. Pages may still lie over the menu then,
 * so callers follow it with `Traveller.ComesToTheMenu`.
 */
namespace Tests;

/// <summary>A short visit to a mode other than the career.</summary>
/// <param name="WayIn">The buttons that lead there from the main menu.</param>
sealed record SideMode(string[] WayIn, Func<bool> IsOn, Action<Pilot> Plays)
{
    public static readonly SideMode[] All =
    [
        new(["Chair"], () => SceneNames.GamePlayTeaserMode.IsActive(), TeasesHer),
        new(["Cat"], () => SceneNames.GamePlayCat.IsActive(), LooksAround),
        new(["School"], () => SceneNames.MiniGame.IsActive(), LooksAround),
        new(["Pins"], () => PullTheString.SoundsManager.Instance != null, PullsAPin),
        new(["Hammer", "Swing it"], () => SceneNames.Bonkfest.IsActive(), LooksAround),
        new(["Flags"], () => Hand.Find("Start the hunt") != null, HuntsFlags),
        new(["Duel"], () => GameManagerMultiplayer.Instance != null, LosesToTheBot),
    ];

    /// <summary>
    /// The first button doubles as the name. `SavesAs` and the filter for "Pins" in `UnaskedTests`
    /// compare it, so a renamed button must be changed there too.
    /// </summary>
    public string Name => WayIn[0];

    /// <summary>No two modes may save under the same key. Only the cat and the school do so on purpose, so they count as one.</summary>
    public string SavesAs => Name is "Cat" or "School" ? "Cat and school" : Name;

    public void Visit(Pilot pilot)
    {
        pilot.WaitsForAnAd();
        foreach (var button in WayIn)
            pilot.Presses(button).Waits(0.5f);
        // The wait is evaluated before `Plays` is called, so no mode is played before its own sign
        // of life appears.
        Plays(pilot.WaitsUntil(IsOn, within: 30, $"the mode behind \"{Name}\""));
        pilot.PressesOnUntil(() => SceneNames.Menu.IsActive(), ["Menu", "Home", "Leave", "Yes", "Close"]);
    }

    static void LooksAround(Pilot pilot) => pilot.Waits(5).Holds(Key.W, seconds: 1).Waits(5);

    static void TeasesHer(Pilot pilot)
    {
        pilot.Waits(5);
        // The lesson is taken only when it is offered, so later visits go straight on.
        if (Hand.Find("Belly") != null)
            pilot.LearnsToTease();
        pilot.Waits(5).Hits("Body").Waits(3);
    }

    /// Only the first puzzle has pages before it.
    static void PullsAPin(Pilot pilot)
    {
        pilot.Waits(4);
        if (Hand.Find("Continue") != null)
            pilot.Presses("Continue").Waits(2);
        if (Hand.Find("Start the puzzle") != null)
            pilot.Presses("Start the puzzle");
        pilot.WaitsForPuzzle().Pulls(["1"]).Waits(5);
    }

    static void HuntsFlags(Pilot pilot) => pilot.TriesUntilHeGetsThrough(() => BringsAFlagHome(pilot), again: "Hunt again");

    /// <summary>
    /// One attempt, which `HuntsFlags` may repeat. The flag manager and its flags are therefore
    /// looked up anew after the timer runs.
    /// </summary>
    static void BringsAFlagHome(Pilot pilot)
    {
        pilot.Presses("Start the hunt").WaitsUntil(() => GameManager.Instance?.levelTimer is { isRunning: true });
        var hunt = GameManager.Instance!.flagManager!;
        // Nearest to a fixed point in the garden, not to him, so the choice doesn't depend on
        // where he starts.
        var inTheGarden = hunt.currentFlags.MinBy(flag => Vector3.Distance(flag.Position, new(8, 0, 0)))!;
        pilot.IsOverlooked().WalksTo(inTheGarden.Position).Sees("Bring them").WalksTo(8.7, 0, 10.3);
        pilot.WaitsUntil(() => hunt.placedFlags > 0).TakesCover().Sees("Flags brought home", within: 200).Waits(4);
    }

    static void LosesToTheBot(Pilot pilot)
    {
        // Read before the fee is taken. The match must cost exactly one fee and pay nothing back,
        // so he leaves the bot to win.
        var coins = Economy.Wallet.currentCoins;
        pilot.WaitsForTheLaunch().WaitsUntil(() => Hand.Find("Rematch") != null, within: 320);
        Assert.Equal(coins - Constant.MultiplayerFees, Economy.Wallet.currentCoins);
    }
}
