/*
 * Plays ads and promotions at a watchable pace through a Pilot, which presses keys and buttons and
 * reads the texts on screen. Starts comes first in each test, since Facade needs a
 * MediationHandler.Instance; it also turns Instant off once the start is over. The tests then call
 * Facade as the game would and compare what is seen with the clock, the saved preferences and the
 * report log.
 */
using Content.Scenes;
using Content.Services;

namespace Tests;

/// What the player sees of ads and promotion.
public class AdScreenTests
{
    static MediationHandler Facade => MediationHandler.Instance!;

    static Pilot Starts()
    {
        var pilot = Pilot.Starts(() => Lasting.Things()).Waits(seconds: 2);
        Ads.Settings.Instant = false;
        return pilot;
    }

    [Theory, Film("ad-{0}")]
    [InlineData("watched", false, "Take reward", 1)]
    [InlineData("skipped", false, "Skip, no reward", 0)]
    [InlineData("upright", true, "Take reward", 1)]
    public void An_ad_says_what_it_is_and_pays_only_at_its_end(string film, bool isUpright, string wayOut, int rewards)
    {
        var pilot = Starts();
        Screen.IsPortrait = isUpright;
        // Game time is noted before the ad so that the check below can show it hasn't moved,
        // although the ad was watched for seconds.
        var (paid, clock) = (0, Time.Now);
        Facade.ShowAnyRewardedVideoAd(() => paid++, null, null, film, false);
        // Escape must not close a running ad. The rewarded cases watch 5.2 seconds, long enough
        // for the reward button; the skipping case leaves after 2.
        pilot.BeginsFilm().Sees("SAMPLE AD").Presses(Key.Escape).Watches(rewards == 1 ? 5.2f : 2, frames: 6);
        Assert.Equal((true, clock), (GameLoop.Halted, Time.Now));

        pilot.Presses("Tell me more").Sees("we made it up").Presses(Key.Escape).Presses(wayOut).Waits(seconds: 0.2f);
        Assert.Equal((rewards, false), (paid, GameLoop.Halted));
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("SAMPLE AD"));
    }

    [Fact, Film("ad-products")]
    public void The_products_take_turns_even_over_a_change_of_scene()
    {
        var pilot = Starts().BeginsFilm();
        foreach (var product in Ware.All)
        {
            // The scene is loaded again while the ad is open, so both the ad and the place in the
            // order of products have to outlive the scene.
            Facade.ShowAd();
            Scenes.Load(Scenes.Active);
            pilot.Sees(product.Name).Sees(product.SmallPrint).Waits(0.5f).Shows().Presses("Close ad").Waits(seconds: 2);
        }
    }

    [Fact, Film("ad-promotion")]
    public void Without_an_ad_the_chosen_product_fills_in_and_stops_the_clock_in_every_scene()
    {
        var pilot = Starts();
        // The value 5 picks Ware.All[5], whose promise is read further down; with Fills off no ad
        // can take its place.
        World.Find<ABTesting>()!.ChangeCP("5");
        Ads.Settings.Fills = false;
        Scenes.Load(Scenes.Active);
        pilot.Waits(seconds: 2).BeginsFilm();
        Facade.ShowCrossPromotion();
        pilot.Waits(seconds: 2).Shows();
        Facade.ShowAnyRewardedVideoAd(null, null, null, "Here", true);
        pilot.Waits(seconds: 1).Shows().Waits(seconds: 8);

        Facade.ShowAdForTeaserMode();
        pilot.Waits(seconds: 1).Shows();
        Assert.Equal(0, Time.Scale);
        pilot.Presses("Tell me more").Sees(Ware.All[5].Promise).Presses("Back");
        Assert.Equal(1, Time.Scale);
        Assert.Equal("SmallCP:Show FarvaleCP:Show FarvaleCP:Click", Reported.After("CrossPromotion:"));
    }

    [Theory]
    [InlineData("6", 6)]
    [InlineData("7", 0)]
    [InlineData(" 1", 0)]
    [InlineData("", 0)]
    public void The_product_is_chosen_by_its_exact_number(string value, int product)
    {
        // Without an exact match product 0 is used: 7 and an empty value fall back to it, and the
        // blank in " 1" isn't trimmed away.
        Starts();
        World.Find<ABTesting>()!.ChangeCP(value);
        Assert.Equal(Ware.All[product].Page, Facade.DefaultAndroidCPURL);
    }

    [Fact, Film("ad-popups")]
    public void Rating_links_leaderboard_and_the_ad_test_lead_somewhere_and_back()
    {
        var pilot = Starts().BeginsFilm();
        Resources.Clone("Popups/RateUs");
        pilot.Waits(seconds: 1.5f).Presses("Later");
        Assert.Equal(0, Preferences.GetInt("HAS_RATED", 0));
        Resources.Clone("Popups/RateUs");
        pilot.Presses("Rate it").Sees("Thank you").Presses("Back");
        Assert.Equal(1, Preferences.GetInt("HAS_RATED", 0));
        Facade.CloseCrossPromotion();

        Resources.Clone("Popups/Links");
        pilot.Waits(1).Presses("Club house").Sees("No talking").Presses("Back").Presses("More from us").Presses("Back").Presses(Key.Escape);
        Assert.Equal("Discord:Click:of the test", Reported.After("Link:"));

        // Twelve wins are counted one by one so that the leaderboard has the number 12 to show.
        for (var i = 0; i < 12; i++)
            PreferenceManager.setMultiplayerWinCountIncrement();
        PlayGamesScript.ShowLeaderBoardUI();
        pilot.Sees("12").Waits(1).Presses("Back");

        Resources.Clone("Popups/AdTest");
        pilot.Sees("Rewarded Video: Loaded").Waits(1).Presses("Load Booster").Waits(2).Presses("Show Booster").Presses("Close ad");
        Assert.EndsWith("Closed", Reported.After("Admob:iAdOnBooster:"));
    }
}
