/*
 * Walks through the pages around a level: the objective page while it loads, the opening that can
 * be skipped, and the results of a win or a failure. Tests mostly start in the menu, choose a
 * level by its name, and then measure with time limits when "Sneak in" or the Hud appears, since
 * the level loads behind the page. Coins, counters and limits are static, so values that a check
 * depends on are set before the step that uses them. Where the play itself does not matter, the
 * win or failure is called on Hud directly.
 */
using static Tests.Helps;

namespace Tests;

/// The screens before and after a level, as the real scenes have them.
public class AroundALevelTests
{
    [Theory, Film("objective-{0}")]
    [InlineData("Ep1Lvl1Free")]
    [InlineData("Ep3Lvl5Moustache")]
    [InlineData("Ep4Lvl2Jello")]
    public void The_objective_page_names_its_things_lists_the_steps_and_has_a_photo_of_the_place(string level)
    {
        var pilot = Pilot.Starts("Menu");
        Pilot.Choose(level);
        pilot.Sees("Fizzy pop").BeginsFilm().Waits(2).Shows().WaitsUntil(() => Hand.Find("Sneak in") != null).Watches(1, frames: 3);
        var data = Hub.levelSpawner.currentLevelObject!;
        Assert.All(data.Instructions, step => Assert.Contains(step, pilot.Reads));
        var camera = World.Find<Gloomhall_5.LoadingScreen>()!.InChildren<Camera>()!;
        // At least one of the level's footstep targets must lie within 4 of the page's camera;
        // this shows that the photo was taken at a place that matters in this level.
        Assert.Contains(data.footstepsTargetItems, target => Vector3.Distance(target.Position, camera.Position) < 4);
    }

    [Theory]
    [InlineData(1)] // while the level is still loading
    [InlineData(25)] // when the house is ready behind the page
    public void From_the_page_before_a_level_Escape_leads_back_to_the_levels(float seconds)
    {
        var pilot = Pilot.Starts("Menu").Picks("Mouse trap").WaitsUntil(() => SceneNames.LoadingScene.IsActive()).Waits(seconds);
        // He must be back within a second. The eight seconds after that give a load still under
        // way the chance to pull him out of the list again, which the next check would notice.
        pilot.Presses(Key.Escape).WaitsUntil(() => SceneNames.LevelSelectionScreen.IsActive(), within: 1).Waits(8);
        Assert.Equal((true, 1f), (SceneNames.LevelSelectionScreen.IsActive(), Time.Scale));
        // Choosing the same level again shows that the load he broke off has left nothing behind
        // that blocks a new one.
        pilot.Presses("Mouse trap").Presses("Sneak in", within: 40).Sees("Open the gate", within: 60);
    }

    [Theory]
    [InlineData(0.6f)]
    [InlineData(4.2f)] // just after the house has begun behind the page
    public void A_thing_can_be_bought_with_its_number_while_the_level_loads(float seconds)
    {
        var pilot = Pilot.Starts("Menu");
        Wallet.currentCoins = 500;
        Pilot.Choose("Ep3Lvl5Moustache");
        pilot.WaitsUntil(() => SceneNames.LoadingScene.IsActive()).Waits(seconds);
        // Key down and key up are fed separately, 0.1 s apart, so the game runs while the key is
        // held. Any drop below 500 coins proves the purchase.
        Input.Feed(InputKind.KeyDown, Key.D2);
        pilot.Waits(0.1f);
        Input.Feed(InputKind.KeyUp, Key.D2);
        pilot.Waits(1);
        Assert.True(Wallet.currentCoins < 500);
    }

    /// The first level has nothing to open, the second a locked door, the third a locked closet, the fourth a locked cage.
    [Theory, Film("no-lock-{0}")]
    [InlineData("Ep4Lvl2Jello", false)]
    [InlineData("Ep3Lvl5Moustache", true)]
    [InlineData("Ep1Lvl5Dye", true)]
    [InlineData("Ep1Lvl4Cat", true)]
    public void A_lock_pick_says_before_it_is_bought_that_nothing_is_locked(string level, bool hasLock)
    {
        const string NoUse = "no door has a padlock";
        var pilot = Pilot.Starts("Menu").KnowsTheHelps();
        Pilot.Choose(level);
        pilot.Sees("Lock pick").BeginsFilm().Shows();
        // The warning must show exactly where there is no lock; where one exists it must be
        // absent, so both directions are tested with one line.
        Assert.Equal(!hasLock, pilot.Reads.Any(text => text.Contains(NoUse)));
        pilot.Presses("Sneak in", within: 30).WaitsUntil(() => Hud.IsQuiet, 40).Presses(Key.I).Sees("Lock pick").Waits(0.5f).Shows();
        var cells = Hub.stockInventory.cells;
        // Opened in the level, the stock must agree with the page: the lock pick sits in the last
        // cell only where it is of no use.
        Assert.Equal(!hasLock, cells[^1].cellItem == ItemName.LOCKPICK);
        Assert.Equal(!hasLock, pilot.Reads.Any(text => text.Contains(NoUse)));
        // This checks the test's own table against the house. Padlocks under a CageLockManager are
        // not counted.
        Assert.Equal(hasLock, World.FindAll<Gloomhall_5.Padlock>().Exists(padlock => padlock.InParents<CageLockManager>() == null));
    }

    [Fact, Film("objective-in-a-hurry")]
    public void A_player_who_has_read_enough_goes_on_as_soon_as_the_level_is_ready()
    {
        var pilot = Pilot.Starts("Menu");
        Pilot.Choose("Ep3Lvl5Moustache");
        pilot.Sees("Fizzy pop").BeginsFilm().Waits(0.3f).Shows();
        // After 0.3 s the button must not be there yet; otherwise the following lines could not
        // show that Enter brings it sooner.
        Assert.Null(Hand.Find("Sneak in"));
        pilot.Presses(Key.Enter).Shows().WaitsUntil(() => Hand.Find("Sneak in") != null, within: 1.5f).Shows();
        Assert.Contains(pilot.Reads, text => text.EndsWith("lacked something."));

        // When he starts the level again, he already knows the objective page, so he can leave it sooner.
        pilot.Presses(Key.Enter).WaitsUntil(() => Hud.IsShown, 30).Waits(1).Presses(Key.Escape).Presses("Again");
        // This time no key is pressed: the button has to come by itself within three seconds
        // because he has seen the page before.
        pilot.WaitsUntil(() => Hand.Find("Sneak in") != null, within: 3).Shows();
    }

    [Fact, Film("skip-the-opening")]
    public void A_player_who_plays_a_level_again_may_skip_its_opening()
    {
        // The level is played once until the Hud shows and then restarted with R, since only a
        // repeated opening offers "Skip".
        var pilot = Pilot
            .Plays("Ep3Lvl5Moustache")
            .WaitsUntil(() => Hud.IsShown)
            .Waits(1)
            .Presses(Key.Escape)
            .Presses(Key.R)
            .Presses("Sneak in", within: 30);
        pilot.BeginsFilm().WaitsUntil(() => Hand.Find("Skip") != null).Shows();
        Assert.False(Hud.IsShown);
        pilot.Presses(Key.Enter).WaitsUntil(() => Hud.IsShown, 1.5f).HasHisControls().Shows();
        Assert.Null(Hand.Find("Skip"));
        // Skipping must not swallow what follows the opening: the footsteps still have to turn up
        // within five seconds.
        pilot.WaitsUntil(() => Hand.Find("Footsteps") != null, 5);
    }

    [Fact, Film("end-screens")]
    public void The_first_win_of_a_level_counts_for_the_other_games_and_the_cat_comes_after_the_result()
    {
        var pilot = OnTheDrive();
        Hud.ShowLevelWin();
        pilot.Shows().Sees("Perfect prank!").Waits(4).Shows().Presses("Double it").Waits(2).Shows();
        // The doubled win makes 100 coins. The second win below is not doubled and adds 50, giving
        // 150, while the count for the other games stays at 1 because the level was already won.
        Assert.Equal((100, 1), (Wallet.currentCoins, PreferenceManager.levelCountForMinigames));

        pilot.Presses("Again").Presses("Sneak in", within: 30);
        // The limit is set before the second win. The cat's text is looked for only after "Next",
        // and within 0.1 s, so it has to follow the result directly.
        Constant.CatPopUpLevel = 5;
        Hud.ShowLevelWin();
        pilot.Sees("Perfect prank!").Waits(4);
        Assert.Equal((150, 1), (Wallet.currentCoins, PreferenceManager.levelCountForMinigames));
        pilot.Presses("Next").Sees("being her cat", within: 0.1f).Waits(0.6f).Shows().Presses(Key.Escape);

        pilot.Presses("Sneak in", within: 30);
        // The failure is called with its cause, and the cause decides the text: PrankDetected has
        // to give "She knew!".
        Hud.LevelFailed(0, LevelFailCase.PrankDetected);
        pilot.Sees("She knew!").Waits(1).Shows().Presses("Home").Waits(0.5f).Shows();
    }
}
