/*
 * Plays ads as the player meets them, in the menu, when he is caught, before a level and on the
 * way home, and checks where he is afterwards and what he got. WithRealAds turns instant ads off,
 * so the Pilot has to press the ad's own buttons. Other switches in Ads.Settings make an ad long,
 * keep it from opening or leave none to show. Some tests also read the event log for what the ad
 * reported.
 */
namespace Tests;

/// Each ad is watched on the screen where the player meets it.
public class AdFlowTests
{
    static int Coins => Economy.Wallet.currentCoins;

    /// <summary>
    /// The Pilot is an argument, so he has already got to his place when instant ads are turned
    /// off.
    /// </summary>
    static Pilot WithRealAds(Pilot pilot)
    {
        Ads.Settings.Instant = false;
        return pilot;
    }

    [Fact]
    public void Free_coins_come_for_an_ad_that_was_watched_and_are_still_there_after_a_restart()
    {
        var pilot = WithRealAds(Pilot.InTheMenu()).Waits(seconds: 2);
        var before = Coins;
        pilot.Presses("+50").Presses("Skip, no reward").Waits(seconds: 4);
        Assert.Equal(before, Coins);

        // Marks the end of the log, so the events of the skipped ad aren't counted with those of
        // the watched one.
        var mark = EventLog.Lines.Count;
        pilot.Presses("+50").Presses("Take reward").Waits(seconds: 0.2f);
        Assert.Equal("ShowCall WillDisplay Displayed PaidEvent Reward Closed", Reported.After("Admob:rAd:", mark));
        pilot.Restarts("Menu");
        Assert.Equal(before + 50, Coins);
    }

    [Theory]
    [InlineData("Take reward", true)]
    [InlineData("Skip, no reward", false)]
    public void A_long_ad_frees_him_and_one_that_is_skipped_does_not(string wayOut, bool isFreed)
    {
        var pilot = WithRealAds(Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening());
        Ads.Settings.ShowSeconds = 10;
        var hub = GameManager.Instance!;
        SheComesForHim();
        pilot.Presses("Wriggle free", within: 30).Presses(wayOut);
        if (!isFreed)
        {
            pilot.Loses(within: 10);
            return;
        }
        pilot.WaitsUntil(() => Input.IsCaptured, within: 3);
        // She was put 2 units from him, so a distance of at least 8 shows that they were parted.
        Assert.InRange(Vector3.Distance(hub.player!.Position, hub.neighbor.Position), 8, 100);
    }

    [Fact]
    public void A_caught_player_who_presses_before_there_is_an_ad_can_press_again()
    {
        var pilot = WithRealAds(Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening());
        SheComesForHim();
        pilot.Sees("Wriggle free", within: 30);
        // Takes away the ads that are ready, so the first press finds none. After the wait, the
        // same button must work.
        World.FindAll<MediationHandler>().ForEach(ads => ads.DestroyRewardedVideo());
        pilot.Presses("Wriggle free").Sees("Ad Not Available, Please Try Again").Waits(1.2f);
        pilot.Presses("Wriggle free").Presses("Take reward").WaitsUntil(() => Input.IsCaptured, within: 3);
    }

    static void SheComesForHim()
    {
        var hub = GameManager.Instance!;
        hub.neighbourController.NavAgent.Warp(hub.player!.Position + new Vector3(0, 0, -2));
        hub.neighbourController.Alert(hub.player, true);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_ad_before_a_level_leads_on_to_it_even_when_it_fails_to_open(bool opens)
    {
        var pilot = WithRealAds(Pilot.InTheMenu(() => PreferenceManager.setLevelLockingIndexEP(1, 2))).Waits(seconds: 3);
        Ads.Settings.Opens = opens;
        pilot.OpensTheCareer().Waits(seconds: 3).Presses("Mouse trap");
        if (opens)
            pilot.Sees("SAMPLE AD", within: 2.2f).Presses("Close ad");
        // An ad that doesn't open has no button to close it, so the game must go on by itself and
        // gets 2 seconds more.
        pilot.WaitsUntil(() => SceneNames.LoadingScene.IsActive(), within: opens ? 1.2f : 3.2f);
        Assert.Contains("WillDisplay", Reported.After("Admob:iAdOnLoading:"));
    }

    [Fact, Film("ad-break")]
    public void In_one_region_a_break_counts_down_to_the_ad_on_the_way_home()
    {
        var pilot = WithRealAds(Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening());
        Constant.currentRegion = CurrentRegion.india;
        GameManager.Instance!.mhud.LevelFailed(0, LevelFailCase.PrankFailed);
        pilot.Loses().BeginsFilm().Waits(seconds: 3).Presses("Home").Sees("sponsors").Watches(seconds: 4.4f, frames: 5);
        pilot.Presses("Close ad").Sees("Displayed").WaitsUntil(() => SceneNames.IntermediateToMenu.IsActive(), within: 1.2f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_fills_in_for_an_ad_on_the_way_home_stays_until_it_is_closed(bool hasWon)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        Ads.Settings.Fills = false;
        // Fills keeps new ads from coming, but one may already be loaded, so that has to go too.
        MediationHandler.Instance!.DestroyInterstitial();
        if (hasWon)
            GameManager.Instance!.mhud.ShowLevelWin();
        else
            GameManager.Instance!.mhud.LevelFailed(0, LevelFailCase.PrankFailed);
        pilot.Presses("Home", within: 30).Waits(seconds: 3).Sees("Also from Farvale", within: 0.1f).Presses(Key.Escape);
        pilot.WaitsUntil(() => SceneNames.IntermediateToMenu.IsActive(), within: 1.2f);
    }

    [Fact]
    public void The_menu_leads_to_the_leaderboard() =>
        Pilot.InTheMenu(PreferenceManager.setMultiplayerWinCountIncrement).Presses("Wins").Sees("Online matches won").Presses("Back");
}
