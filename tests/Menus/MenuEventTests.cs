/*
 * Presses its way through the menus by the names of the buttons and compares what was reported
 * with an exact text. Each case gives the buttons, the beginning that picks out the events of one
 * place, and the rest of these events in their order. The first test has an ad ready before each
 * press; the second turns the ads off and also checks that no coins came in.
 */
namespace Tests;

/// What the menus report to the analytics service. Most of these texts are put together from pieces.
public class MenuEventTests
{
    /// <param name="presses">The buttons to press, one after the other. Before each press, the pilot waits until an ad is ready.</param>
    [Theory]
    [InlineData(
        "Daily gift,Claim,Tomorrow's gift now,Close",
        "DailyGift:",
        "Tap Show:Day1:GiftAvailable Claim:Day1 ClaimNext:Day2 ClaimNext:Day2:rAdDisplay ClaimNext:Day2:RAdDisplayed ClaimNext:Day2:Received Back:Day3:GiftNotAvailable"
    )]
    [InlineData("More Coins,Free", "Store:CoinsTab:", "Show Free:DisplayRad Free:rAdDisplayed")]
    [InlineData("Wheel,Free spin", "MainMenu:FortuneWheel:", "Tap FreeSpin")]
    [InlineData("Chair", "MainMenu:TeaserMode:", "Tap ShowRad RadDisplayed Rad:Request LoadTeaserScene:ByRad")]
    [InlineData("Career,Open level 3", "Menu:UnlockLevelByRads:", "Tap:Ep1lvl3 DisplayRad:Ep1lvl3 DisplayedRad:Ep1lvl3")]
    [InlineData("Career,Trailer,Not now", "MainMenu:LevelScreen:Episode1:", "ViewEpisodeTrailer:Tap ViewEpisodeTrailer:Cancel")]
    [InlineData("Settings,Our videos,Back", "MainMenu:Youtube", "Pressed")]
    [InlineData("Settings,Privacy policy,Read it,Back", "MainMenu:PrivacyPolicy", "Pressed OkPressed")]
    [InlineData("Settings,Link Account", "MainMenu:RuriviRedu:", "LogInOptionsPopup:PlayAsGuest:Tap")]
    [InlineData("Career,Trailer,Show me,Back", "MainMenu:LevelScreen:Episode1:", "ViewEpisodeTrailer:Tap ViewEpisodeTrailer:Confirm")]
    [InlineData("Duel,Close", "Menu:Multiplayer:FreeEntryMultiplayer:", "Show Cancel")]
    [InlineData("Duel,Earn coins,OK", "Menu:Multiplayer::", "SpecialOffer:ReplayLevelPopup")]
    public void The_ways_through_the_menus_are_reported(string presses, string beginning, string events)
    {
        var pilot = Pilot.InTheMenu(() => PreferenceManager.setLevelLockingIndexEP(1, 2));
        // A comma separates two presses, so a button with a comma in its name can't be used in a
        // case. "More Coins,Free" makes two presses, each followed by 1.5 seconds in which its
        // events can arrive.
        foreach (var button in presses.Split(','))
            pilot.WaitsForAnAd().Presses(button).Waits(seconds: 1.5f);
        // The whole text is compared, so one event too many, too few or out of turn fails the
        // case.
        Assert.Equal(events, Reported.After(beginning));
    }

    [Theory]
    [InlineData("Hammer,Swing it", "MainMenu:Bonkfest:", "Pressed rAdShowCall rAdNotAvailable")]
    [InlineData("Wheel,Spin again", "FortuneWheel:", "Show WatchVideoForSpin rAdNotLoaded")]
    [InlineData("More Coins,Free", "Store:CoinsTab:", "Show Free:rAdNotAvailable")]
    [InlineData("Offers,Thin ice,Open it", "MainMenu:ChristmasBundle:", "rAdShowCall rAdNotAvailable")]
    [InlineData("Offers,Sleepwalker,Open it", "MainMenu:SmartSegmentation:", "LoadRad rAdNotAvailable")]
    [InlineData("Duel,Play for an ad,OK", "Menu:Multiplayer:FreeEntryMultiplayer:", "Show Cancel")]
    public void Without_an_ad_nothing_is_given_and_that_is_reported(string presses, string beginning, string events)
    {
        var pilot = Pilot.InTheMenu(() =>
        {
            PreferenceManager.levelCountForMinigames = 9;
            PreferenceManager.UpdateSpinCount(1);
        });
        // Ads stop filling only once the menu is up. From here on the loop must not wait for an
        // ad, as the test above does.
        Ads.Settings.Fills = false;
        foreach (var button in presses.Split(','))
            pilot.Presses(button).Waits(seconds: 5);
        // Both are compared as one pair, so a failure shows the events together with the coins.
        Assert.Equal((events, 0), (Reported.After(beginning), Economy.Wallet.currentCoins));
    }
}
