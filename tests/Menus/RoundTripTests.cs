namespace Tests.Menus;

/// From the main menu into every side mode and back, again and again, in one sitting.
public class RoundTripTests
{
    /// The buttons that lead in, and the scene in which one plays.
    static readonly (string[] Way, Func<bool> IsOn)[] modes =
    [
        (["Chair"], () => SceneNames.GamePlayTeaserMode.IsActive()),
        (["Cat"], () => SceneNames.GamePlayCat.IsActive()),
        (["School"], () => SceneNames.MiniGame.IsActive()),
        (["Pins"], () => Screen.IsPortrait && Scenes.Active != MainMenu.PinSplash),
        (["Hammer", "Bonkfest"], () => SceneNames.Bonkfest.IsActive()),
    ];

    static readonly string[] waysOut = ["Menu", "Home", "Leave", "Yes", "Close"];

    [Fact]
    public void No_mode_leaves_anything_in_the_way_of_the_next()
    {
        var pilot = Pilot.InTheMenu(() => PreferenceManager.levelCountForMinigames = Constant.miniGameEnableLevelCount).Waits(4);
        // The lesson at her chair has no way out.
        PreferenceManager.SetTeaserModeFirstEntry(0);
        var atFirst = Leftovers();
        var memory = new List<long>();
        for (var round = 0; round < 3; round++)
        {
            foreach (var (way, isOn) in modes)
            {
                foreach (var button in way)
                    pilot.WaitsForAnAd().Presses(button);
                Presses(pilot, () => isOn(), [], way[0]);
                pilot.Waits(seconds: 10);
                Presses(pilot, () => SceneNames.Menu.IsActive(), waysOut, $"the menu, out of {way[0]}");
                pilot.Waits(seconds: 4);
                Presses(pilot, () => Hand.Find("Career") != null, ["Close"], "a free menu");
                Assert.Equal($"{way[0]}: {atFirst}", $"{way[0]}: {Leftovers()}");
            }
            memory.Add(GC.GetTotalMemory(forceFullCollection: true));
        }
        // The first round fills what is kept on purpose: models, pictures, sounds.
        Assert.InRange((memory[2] - memory[1]) >> 20, long.MinValue, 4);
    }

    /// <summary>Presses one of these buttons where it can, and else Escape or Enter in turn, until he has arrived.</summary>
    static void Presses(Pilot pilot, Func<bool> hasArrived, string[] buttons, string where)
    {
        for (var press = 0; press < 40 && !hasArrived(); press++)
        {
            if (Array.Find(buttons, button => Hand.Find(button) != null) is { } found)
                Hand.Press(found);
            else if (press > 0 || buttons.Length > 0)
                Hand.Press(press % 2 == 0 ? Key.Escape : Key.Enter);
            for (var tenth = 0; tenth < 25 && !hasArrived(); tenth++)
                pilot.Waits(0.1f);
        }
        pilot.WaitsUntil(hasArrived, within: 1, where);
    }

    static string Leftovers() =>
        $"time {Time.Scale}, upright {Screen.IsPortrait}, paused {Sound.IsPaused}, volume {Sound.Volume}, pointer caught {Input.IsCaptured}, "
        + $"ads by {MediationHandler.Instance?.GetType().Name}, loops "
        + string.Join(
            " ",
            World.FindAll<AudioSource>().Where(source => source is { IsPlaying: true, Loop: true }).Select(s => s.Clip!.Name).Order()
        );
}
