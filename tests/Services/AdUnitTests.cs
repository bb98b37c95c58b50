/*
 * Runs the ad managers of several games against an ad service whose behaviour is set through
 * Ads.Settings, and compares what they write to the event log. A test starts the things of one
 * game, waits for loading, triggers a show or a return to the game, and reads the log with
 * Reported. Where earlier lines would get in the way, a mark (the count of log lines so far) cuts
 * them off. Two tables of actions, units and byHand, let one test body serve many ad units.
 * Expected texts are matched letter by letter and in order, odd spellings included.
 */
using Content;
using Content.Scenes;
using Whiskrun;

namespace Tests;

/// The ad managers of all games, and what they report.
public class AdUnitTests
{
    /// <summary>
    /// The argument chooses whose ad managers are placed. This has to run before Facade, Placed or
    /// an instance is used, since those look into the running world.
    /// </summary>
    static Pilot Starts(AdsOf ads = AdsOf.MainGame) => Pilot.Starts(() => Lasting.Things(ads));

    static MediationHandler Facade => MediationHandler.Instance!;

    /// <summary>
    /// Returns the component that is already in the world or adds one on a new object, so the load
    /// and the show of a unit reach the same manager.
    /// </summary>
    static T Placed<T>()
        where T : Component, new() => World.Find<T>() ?? World.Place(new SceneObject()).Add<T>();

    // csharpier-ignore
    static readonly Dictionary<string, (AdsOf Scene, Action Load, Action<Action> Show)> units = new()
    {
        ["main interstitial"]     = (AdsOf.MainGame,       () => Facade.LoadAd(),                                                      _ => Facade.ShowAd()),
        ["main rewarded"]         = (AdsOf.MainGame,       () => Facade.LoaddAllRad(),                                                 r => Facade.ShowAnyRewardedVideoAd(r, null, null, "Here", false)),
        ["loading screen"]        = (AdsOf.LevelSelection, () => { },                                                                  _ => AdmobAdsManagerForSecondInter.instance!.ShowInterstitial_scnd(null)),
        ["booster"]               = (AdsOf.MainGame,       () => Placed<AdmobAdmanagerForThirdInterstital>().LoadInterstitial_Third(), _ => AdmobAdmanagerForThirdInterstital.instance!.ShowInterstitial_Third()),
        ["portrait interstitial"] = (AdsOf.MainGame,       () => Placed<AdmobAdmanagerforPortriatAds>().LoadInterstitial(),            _ => AdmobAdmanagerforPortriatAds.instance!.ShowInterstitial()),
        ["portrait rewarded"]     = (AdsOf.MainGame,       () => Placed<AdmobAdmanagerforPortriatAds>().LoadRewardedVideo(),           r => AdmobAdmanagerforPortriatAds.instance!.ShowRewardedVideo(r, null, null, "Here", false)),
        ["footsteps"]             = (AdsOf.MainGame,       () => Placed<AdmobAdsManagerForSecondRewardedAD>(),                         r => AdmobAdsManagerForSecondRewardedAD.instance!.ShowRewardedVideo(r, null, null, "Here", false)),
        ["chapter offer"]         = (AdsOf.Menu,           () => { },                                                                  r => AdmobSmartSegmentationManager.instance!.ShowRewardedVideo(r, null, null, "Here", false)),
        ["pin interstitial"]      = (AdsOf.Pin,            () => { },                                                                  _ => AdmobAdsManagerForRaveZedAve.instance!.ShowAd()),
        ["pin rewarded"]          = (AdsOf.Pin,            () => { },                                                                  r => AdmobAdsManagerForRaveZedAve.instance!.ShowRewardedVideo(r, null, null, null, true)),
        ["school interstitial"]   = (AdsOf.School,         () => { },                                                                  _ => AdmobAdmanagerForDivAdizedi.instance!.ShowInterstitial()),
        ["school rewarded"]       = (AdsOf.School,         () => { },                                                                  r => AdmobAdmanagerForDivAdizedi.instance!.ShowRewardedVideo(r, null, null, "Here", false)),
        ["cat interstitial"]      = (AdsOf.Cat,            () => { },                                                                  _ => AdmobAdsManagerCat.Instance!.ShowAd()),
        ["cat rewarded"]          = (AdsOf.Cat,            () => { },                                                                  r => AdmobAdsManagerCat.Instance!.ShowRewardedVideo(r, null, null, "Here", false)),
        ["second cat interstitial"] = (AdsOf.Cat,          () => AdmobAdsManagerCat.Instance!.Load2ndInterstitial(),                   _ => AdmobAdsManagerCat.Instance!.Show2ndInterstitial()),
        ["second cat rewarded"]   = (AdsOf.Cat,            () => AdmobAdsManagerCat.Instance!.Load2ndRewardedVideo(),                  r => AdmobAdsManagerCat.Instance!.Show2ndRewardedVideo(r, null, null, "Here", false)),
    };

    // csharpier-ignore
    [Theory]
    [InlineData(
        "main interstitial",
        "iAd:ShowCall iAd:WillDisplay iAd:Displayed iAd:Clicked iAd:PaidEvent iAd:Closed",
        "Show InterstitialPlacement, Clicked InterstitialPlacement"
    )]
    [InlineData(
        "main rewarded",
        "rAd:ShowCall rAd:WillDisplay rAd:Displayed rAd:PaidEvent rAd:Reward rAd:Closed",
        "Show RewardedPlacemnetTimer, RewardReceived RewardedPlacemnet"
    )]
    [InlineData(
        "loading screen",
        "iAdOnLoading:ShowCall iAdOnLoading:WillDisplay iAdOnLoading:Displayed iAdOnLoading:Clicked iAdOnLoading:LoadingPaidEvent iAdOnLoading:Closed",
        "Show LoadingScreen, Clicked LoadingScreen"
    )]
    [InlineData(
        "booster",
        "iAdOnBooster:ShowCall iAdOnBooster:WillDisplay iAdOnBooster:Displayed iAdOnBooster:Clicked iAdOnLoading:LoadingPaidEvent iAdOnBooster:Closed",
        "Show Booster, Clicked Booster"
    )]
    [InlineData(
        "portrait interstitial",
        "iAdPotrait:ShowCall iAdPortrait:WillDisplay iAdPortrait:Displayed iAdPortrait:Clicked iAdPortrait:Closed",
        "Show InterstitialPortraitPlacement, Clicked InterstitialPortraitPlacement"
    )]
    [InlineData(
        "portrait rewarded",
        "rAdPotrait:ShowCall rAdPortrait:WillDisplay rAdPortrait:Displayed rAdPortrait:Reward rAdPortrait:Closed",
        "Show RewardedPortraitPlacemnetTimer, RewardReceived RewardedPortraitPlacemnet"
    )]
    [InlineData(
        "footsteps",
        "FootSteprAd:ShowCall FootSteprAd:WillDisplay FootSteprAd:Displayed FootSteprAd:PaidEvent FootSteprAd:Reward FootSteprAd:Closed",
        "Show FootStepRewardedPlacemnetTimer, RewardReceived FootStep"
    )]
    [InlineData(
        "chapter offer",
        "rAd:ShowCall rAd:WillDisplay rAd:Displayed rAd:PaidEvent rAd:Closed rAd:Reward",
        "Show RewardedPlacemnetTimer, RewardReceived RewardedPlacemnet"
    )]
    [InlineData(
        "pin interstitial",
        "iAdRaveZedAve:ShowCall iAdRaveZedAve:WillDisplay iAdRaveZedAve:Displayed iAdRaveZedAve:Clicked iAdRaveZedAve:Closed",
        "Show RaveZedAveInterstitial, Clicked RaveZedAveInterstitial"
    )]
    [InlineData(
        "pin rewarded",
        "rAdRaveZedAve:ShowCall rAdRaveZedAve:WillDisplay rAdRaveZedAve:Displayed rAdRaveZedAve:Reward rAdRaveZedAve:Closed rAdRaveZedAve:Request",
        "Show RaveZedAveRewarded, RewardReceived RaveZedAveRewarded, Request RaveZedAveRewarded"
    )]
    [InlineData(
        "school interstitial",
        "Bonkfest:iAd:ShowCall Bonkfest:iAd:WillDisplay Bonkfest:iAd:Displayed Bonkfest:iAd:Clicked Bonkfest:iAd:PaidEvent Bonkfest:iAd:Closed",
        "Show InterstitialPlacement, Clicked InterstitialPlacement"
    )]
    [InlineData(
        "school rewarded",
        "Bonkfest:rAd:ShowCall rAd:Bonkfest:WillDisplay Bonkfest:rAd:Displayed Bonkfest:rAd:Clicked Bonkfest:rAd:PaidEvent Bonkfest:rAd:Reward Bonkfest:rAd:Closed",
        "Show RewardedPlacemnetTimer, Clicked RewardedPlacement, RewardReceived RewardedPlacemnet"
    )]
    [InlineData(
        "cat interstitial",
        "Whiskrun:iAd:ShowCall Whiskrun:iAd:WillDisplay Whiskrun:iAd:Displayed Whiskrun:iAd:Clicked iAd:PaidEvent Whiskrun:iAd:Closed",
        "Show InterstitialPlacement, Clicked InterstitialPlacement"
    )]
    [InlineData(
        "cat rewarded",
        "Whiskrun:rAd:ShowCall Whiskrun:rAd:WillDisplay Whiskrun:rAd:Displayed Whiskrun:rAd:PaidEvent Whiskrun:rAd:Reward Whiskrun:rAd:Closed",
        "Show WhiskrunRewardeded, RewardReceived RewardedPlacemnet"
    )]
    [InlineData(
        "second cat interstitial",
        "Whiskrun:iAd2nd:ShowCall Whiskrun:iAd2nd:WillDisplay Whiskrun:iAd2nd:Displayed Whiskrun:iAd2nd:Clicked iAdBackfill:PaidEvent Whiskrun:iAd2nd:Closed",
        "Show 2ndInterstitialPlacement, Clicked 2ndInterstitialPlacement"
    )]
    [InlineData(
        "second cat rewarded",
        "Whiskrun:rAd2nd:ShowCall Whiskrun:rAd2nd:WillDisplay Whiskrun:rAd2nd:Displayed rAdBackfill:PaidEvent Whiskrun:rAd2nd:Reward Whiskrun:rAd2nd:Closed",
        "Show 2ndRewardedPlacemnet, RewardReceived 2ndRewardedPlacemnet"
    )]
    public void Each_unit_reports_a_show_in_its_own_words(string unit, string events, string adEvents)
    {
        // The table gives the game to start, how to request the ad and how to show it. Its entries
        // are lambdas, so Facade and the instances are looked up when they are called, after
        // Starts. An empty load means that the manager fetches its ad unasked; an interstitial's
        // show ignores the reward callback.
        var (scene, load, show) = units[unit];
        var pilot = Starts(scene);
        load();
        pilot.Waits(seconds: 4);
        // The mark is set after loading, which keeps the first request out of the comparison. A
        // Request that follows the show still counts, as in "pin rewarded", where it comes after
        // Closed.
        var (mark, rewards) = (EventLog.Lines.Count, 0);
        show(() => rewards++);
        // Half a second covers the ad from opening to closing because Instant isn't turned off
        // here.
        pilot.Waits(seconds: 0.5f);

        Assert.Equal(events, Reported.After("Admob:", mark));
        // The line "primary: ad FailedShow RewardedVideo admob RewardedAd NoFill" has the action
        // at index 2 and the placement at index 5, which gives "FailedShow RewardedAd".
        var told = Reported.Since(mark).Where(l => l.StartsWith("primary: ad ")).Select(l => l.Split(' '));
        Assert.Equal(adEvents, string.Join(", ", told.Select(words => $"{words[2]} {words[5]}")));
        // The number of rewards follows from the expected text: one if it holds ":Reward",
        // otherwise none. Its place doesn't matter, so "chapter offer", which reports Reward after
        // Closed, also pays once.
        Assert.Equal(events.Contains(":Reward") ? 1 : 0, rewards);
    }

    // csharpier-ignore
    [Theory]
    [InlineData("ready", false, "shown reward", null, "")]
    [InlineData("closed early", false, "shown", null, "")]
    [InlineData("won't open", false, "shown", null, "")]
    [InlineData("no fill", false, "none", "Please Try Again", "")]
    [InlineData("comes late", true, "shown reward", null, "Show AdRequest Close AdDisplayed")]
    [InlineData("no fill", true, "none", "Please Try Again", "Show AdRequest Close AdNotLoaded")]
    [InlineData("offline", true, "none", "check your internet", "InternetNotAvailable")]
    public void Whoever_offers_a_reward_hears_one_outcome_even_while_time_stands_still(
        string how,
        bool mayWait,
        string heard,
        string? toast,
        string spinner
    )
    {
        var pilot = Starts();
        // This first setting rules the loading at the start. With "comes late" it is false for two
        // seconds and true from then on, so no ad is ready when the reward is asked for, but a new
        // request can be filled. With "no fill" it stays false.
        Ads.Settings.Fills = how is not ("no fill" or "comes late");
        Ads.Settings.Opens = how != "won't open";
        Ads.Settings.ClosedEarly = how == "closed early";
        Device.IsOnline = how != "offline";
        pilot.Waits(seconds: 2);
        Ads.Settings.Fills = how != "no fill";
        // Game time is held at 0 from here on, so the waiting screen's time limit and the
        // callbacks have to work without it.
        Time.Hold(Facade, 0);

        var said = new List<string>();
        // The callbacks write into one list, which shows their order and that none comes twice: a
        // paid view gives "shown reward". An ad that is closed early or won't open still gives
        // "shown", and a missing one gives "none".
        Facade.ShowAnyRewardedVideoAd(() => said.Add("reward"), () => said.Add("shown"), () => said.Add("none"), "Here", mayWait);
        // The waiting screen must be up at once where the caller may wait and the device is
        // online. Offline the spinner log starts with "InternetNotAvailable", so no screen is
        // expected.
        Assert.Equal(spinner.StartsWith("Show"), Facade.waitingScreen.Active);
        pilot.Waits(seconds: 3.2f);

        Assert.Equal(heard, string.Join(' ', said));
        Assert.Equal(spinner, Reported.After("AdSpinner:"));
        Assert.False(Facade.waitingScreen.Active);
        // Finds the first text that starts with "Ad Not Available" and takes as many characters
        // from its end as the expected toast has: 16 for "Please Try Again". Without such a text
        // the result is an empty string.
        Assert.Equal(
            toast ?? "",
            pilot.Reads.FirstOrDefault(t => t.StartsWith("Ad Not Available", StringComparison.OrdinalIgnoreCase))?[^(toast?.Length ?? 0)..]
                ?? ""
        );
    }

    // csharpier-ignore
    static readonly Dictionary<string, Action> byHand = new()
    {
        ["iAdPortrait"] = () =>
        {
            // The handlers are called directly, in the order failed, loaded, opened, leaving,
            // closed, and each reports one event; leaving the application counts as Clicked. For
            // this slot a Request follows Closed, so closing also asks for the next ad. The
            // failure handler needs an error text and is wrapped in a lambda.
            var ads = Placed<AdmobAdmanagerforPortriatAds>();
            Take(() => ads.HandleOnAdFailedToLoad("NoFill"), ads.HandleOnAdLoaded, ads.HandleOnAdOpened, ads.HandleOnAdLeavingApplication, ads.HandleOnAdClosed);
        },
        ["iAdRaveZedAve"] = () =>
        {
            var ads = Placed<AdmobAdsManagerForRaveZedAve>();
            Take(() => ads.HandleOnAdFailedToLoad_scnd("NoFill"), ads.HandleOnAdLoaded_scnd, ads.HandleOnAdOpened_scnd, ads.HandleOnAdLeavingApplication_scnd, ads.HandleOnAdClosed_scnd);
        },
        ["iAdOnBooster"] = () =>
        {
            var ads = Placed<AdmobAdmanagerForThirdInterstital>();
            Take(ads.HandleOnAdFailedToLoad_scnd, ads.HandleOnAdLoaded_scnd, ads.HandleOnAdOpened_scnd, ads.HandleOnAdLeavingApplication_scnd, ads.HandleOnAdClosed_scnd);
        },
        ["rAdPortrait"] = () =>
        {
            var ads = Placed<AdmobAdmanagerforPortriatAds>();
            // These handlers report under two names. The test that runs this entry compares the
            // "rAdPortrait" lines, so the "rAd" lines are checked here, from the mark on, because
            // the main game's own rewarded ad can write under that name during the start.
            var mark = EventLog.Lines.Count;
            Take(() => ads.HandleRewardBasedVideoFailedToLoad("NoFill"), ads.HandleRewardedAdFailedToShow, ads.HandleRewardBasedVideoLoaded, ads.HandleRewardBasedVideoStarted);
            // After the four calls the status has to be NotLoaded and the message still the one
            // given to the first.
            Assert.Equal((AdLoadingStatus.NotLoaded, "NoFill"), (ads.rAdStatus, ads.latestRewardedErrorMessage));
            Take(ads.HandleRewardBasedVideoOpened, ads.HandleRewardBasedVideoRewarded, ads.HandleRewardBasedVideoClosed);
            Assert.Equal("Loaded Reward Closed", Reported.After("Admob:rAd:", mark));
        },
    };

    /// <summary>
    /// Runs the steps in the order given; the first one that throws ends the run.
    /// </summary>
    static void Take(params Action[] steps) => Array.ForEach(steps, step => step());

    /// <summary>
    /// The slot is both the key into byHand and the name in the log, so the two have to agree. No
    /// mark is used: anything the manager reported under this name during the start would count
    /// too.
    /// </summary>
    [Theory]
    [InlineData("iAdPortrait", "NoInventory Loaded Displayed Clicked Closed Request")]
    [InlineData("iAdRaveZedAve", "NoInventory Loaded Displayed Clicked Closed")]
    [InlineData("iAdOnBooster", "NoInventory Loaded Displayed Clicked Closed")]
    [InlineData("rAdPortrait", "NoInventory Displayed Request")]
    public void A_unit_that_is_driven_by_hand_reports_each_step(string slot, string events)
    {
        Starts().Waits(seconds: 1);
        byHand[slot]();
        Assert.Equal(events, Reported.After($"Admob:{slot}:"));
    }

    /// <summary>
    /// A show that fails for want of an ad is reported twice, under RewardedAd and then
    /// RewardedPlacemnet, and both lines carry the reason that loading gave. Fills is turned off
    /// before the wait, since the ads load during it.
    /// </summary>
    [Fact]
    public void A_missing_ad_is_reported_with_the_reason()
    {
        var pilot = Starts();
        Ads.Settings.Fills = false;
        pilot.Waits(seconds: 2);
        Facade.ShowAnyRewardedVideoAd(null, null, null, "Here", false);
        Assert.Equal(
            [
                "primary: ad FailedShow RewardedVideo admob RewardedAd NoFill",
                "primary: ad FailedShow RewardedVideo admob RewardedPlacemnet NoFill",
            ],
            EventLog.Lines.Where(l => l.Contains("FailedShow"))
        );
    }

    /// <summary>
    /// Whether the ad is shown, doesn't open, isn't filled, isn't allowed or is held back while the
    /// Rhythm is kept, the callback has to come once: without it the caller would be stuck, and a
    /// second call would make it go on twice.
    /// </summary>
    [Theory]
    [InlineData(true, true, true)]
    [InlineData(true, false, true)]
    [InlineData(false, true, true)]
    [InlineData(true, true, false)]
    [InlineData(true, true, true, true)]
    public void The_loading_screen_ad_lets_its_caller_go_on_exactly_once(bool fills, bool opens, bool allowed, bool comesTooEarly = false)
    {
        var pilot = Starts(AdsOf.LevelSelection);
        Ads.Settings.Fills = fills;
        Ads.Settings.Opens = opens;
        pilot.Waits(seconds: 3);
        Constant.showAdOnLoadScreen = allowed;
        Rhythm.Settings.IsKept = comesTooEarly;
        var calls = 0;
        AdmobAdsManagerForSecondInter.instance!.ShowInterstitial_scnd(() => calls++);
        pilot.Waits(seconds: 2);
        Assert.Equal(1, calls);
    }

    /// <summary>
    /// With AdsStatus at 1 an ad is due if isOpenBidding is set, whatever the level, or if the
    /// level is odd; with AdsStatus at 0 none is due. Level -1 is not due although it is odd: in C#
    /// -1 % 2 is -1, so a check for "not 0" would let it through while one for 1 does not.
    /// </summary>
    [Theory]
    [InlineData(true, 2, true, true)]
    [InlineData(false, 3, true, true)]
    [InlineData(false, 2, true, false)]
    [InlineData(false, -1, true, false)]
    [InlineData(true, 1, false, false)]
    public void An_interstitial_is_due_always_or_in_odd_levels(bool bidsOpenly, int level, bool adsOn, bool shown)
    {
        Starts().Waits(seconds: 2);
        Facade.isOpenBidding = bidsOpenly;
        Constant.CurrLevel = level;
        Preferences.SetInt("AdsStatus", adsOn ? 1 : 0);
        Facade.ShowAd();
        Assert.Equal(shown, Reported.After("Admob:iAd:").Contains("Displayed"));
    }

    [Fact]
    public void The_tables_send_their_texts_misspellings_included_and_nothing_for_other_numbers()
    {
        Pilot.Among();
        // A cast to an enum accepts numbers that have no member, so GA_Log has to keep quiet about
        // them. Over the three tables 26 numbers go in and 17 texts are expected, in the order of
        // the calls.
        foreach (var number in (int[])[-1, 0, 39, 51, 57, 71, 99, 103, 117, 122, 128, 129, 1000])
            AdmobGA_Helper.GA_Log((AdmobGAEvents)number);
        foreach (var number in (int[])[1, 48, 106, 119, 126, 133, 140])
            AdmobGA_HelperCat.GA_Log((Whiskrun.AdmobGAEvents)number);
        foreach (var number in (int[])[23, 26, 49, 61, 62, 63])
            badStundent.AdmobGA_Helper.GA_Log((badStundent.AdmobGA_Events)number);
        Assert.Equal(
            "Initializing iAdPotrait:ShowCall iAdBackfill:NoInventory rAdPotrait:ShowCall rAdBackfill:NoInventory rAd:NoInventory FootSteprAd:Reward "
                + "iAdOnLoading:LoadingPaidEvent AppOpenAd:Displayed AppOpenAd:FailToShow "
                + "Whiskrun:Initialized Whiskrun:rAdPotrait:ShowCall Whiskrun:iAdOnLoading:LoadingPaidEvent Whiskrun:iAd2nd:ShowCall "
                + "rAd:Bonkfest:WillDisplay Bonkfest:iAdOnLoading:LoadingPaidEvent iAd:RequestStatus:AdmobNotInitialized",
            Reported.After("Admob:")
        );
    }

    [Fact]
    public void The_secondary_service_hears_of_an_offer_its_use_and_its_revenue()
    {
        var pilot = Starts();
        World.Place(new SceneObject()).Add(new RadAvailableCheck { Placement = "Hint" });
        pilot.Waits(seconds: 5);
        Facade.ShowAnyRewardedVideoAd(null, null, null, "Hint", false);
        pilot.Waits(seconds: 5);
        const string Where = " placement=Hint chapter=1 sub_chapter=Pin on the couch";
        // The order is offer, acceptance, revenue, completion. The cast from float to double is
        // needed: the value is printed as 0.012500000186264515, which the plain double 0.0125
        // wouldn't match.
        Assert.Equal(
            [
                "rewarded_available" + Where,
                "rewarded_opt_in" + Where,
                $"ad_impression value={(double)0.0125f} currency=USD precision=1 adunitid=rAd network=local",
                "rewarded_completed" + Where,
            ],
            EventLog.Lines.Where(l => l.StartsWith("secondary: ")).Select(l => l["secondary: ".Length..])
        );
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_school_s_announcement_of_an_ad_goes_with_the_ad(bool opens)
    {
        // The announcement is switched on by hand and has to be gone a tenth of a second after the
        // show, even if the ad doesn't open; otherwise it would stay in front of the player.
        var pilot = Pilot.Starts("School").Waits(seconds: 2);
        Ads.Settings.Opens = opens;
        var announcement = badStundent.UIManager.instance!.noThanksAdScreen;
        announcement.Active = true;
        AdmobAdmanagerForDivAdizedi.instance!.ShowInterstitial();
        pilot.Waits(seconds: 0.1f);
        Assert.False(announcement.Active);
    }

    // -- ads that greet the player when he comes back to the game

    [Theory]
    [InlineData(true, false, 10)]
    [InlineData(false, false, 0)]
    [InlineData(true, true, 0)]
    public void Only_a_player_who_has_won_is_greeted_and_at_most_ten_times(bool hasWon, bool isInFilm, int greeted)
    {
        var pilot = Starts();
        Constant.IS_OPEN_AD = true;
        if (hasWon)
            PreferenceManager.SetLevelCompletedStatus(1, 1);
        // The presence of this component is enough to keep the greeting away, even from a player
        // who has won.
        if (isInFilm)
            Placed<StartCinematicOpenAppAdHandler>();
        // Twelve returns are two more than the limit, so a result of 10 shows the limit at work.
        // The wait is an argument of ComesBack and so runs before the return.
        for (var i = 0; i < 12; i++)
            ComesBack(pilot.Waits(seconds: 2.5f));
        Assert.Equal(greeted, Reported.After("Admob:AppOpenAd:").Split(' ').Count(step => step == "Displayed"));
    }

    [Fact]
    public void A_page_that_the_game_shows_itself_keeps_no_greeting_away()
    {
        var pilot = Starts();
        Constant.IS_OPEN_AD = true;
        PreferenceManager.SetLevelCompletedStatus(1, 1);
        OutsidePages.Open("store");
        ComesBack(pilot.Presses("Back").Waits(seconds: 2.5f));
        Assert.Contains("Displayed", Reported.After("Admob:AppOpenAd:"));
    }

    [Fact]
    public void A_player_who_comes_back_into_a_level_finds_it_paused_behind_the_ad()
    {
        var pilot = Pilot.Plays("Ep1Lvl2Free").Sees("Find a way").WaitsUntil(() => Hand.Find("Pause") != null);
        PreferenceManager.SetLevelCompletedStatus(1, 1);
        Constant.IS_OPEN_AD = true;
        // Allows the ad, as the end of the opening shot does in other levels.
        Constant.dontShowAppOpenAd = false;
        // Called once the switches above are set, so that an app open ad can load in the two
        // seconds that follow. Instant is turned off after that, which keeps the next ads on
        // screen until a button is pressed.
        AdmobAppOpenAdHandler.Instance!.OnAdmobInitialized();
        pilot.Waits(seconds: 2);
        Ads.Settings.Instant = false;

        // A player who comes back in the middle of an ad isn't shown another one.
        Facade.ShowAnyRewardedVideoAd(null, null, null, "Here", false);
        ComesBack(ComesBack(pilot)).Presses("Take reward").Waits(seconds: 0.1f);
        Assert.DoesNotContain("Displayed", Reported.After("Admob:AppOpenAd:"));

        ComesBack(pilot).Sees("SAMPLE AD").Presses("Close ad").Waits(seconds: 1);
        // The scale of 0 comes from the level's pause, while Halted being false shows that the ad
        // has let go of the loop.
        Assert.Equal((0, false), (Time.Scale, GameLoop.Halted));
    }

    [Fact]
    public void The_cat_game_spares_a_new_player_and_stays_paused()
    {
        var pilot = Starts(AdsOf.Cat).Waits(seconds: 3);
        Assert.Equal("Request Loaded", Reported.After("Admob:Whiskrun:AppOpenAd:"));
        // With the flag off, the first ShowAd logs FirstTimeAdNotShown instead of showing, and the
        // second gets as far as ShowCall.
        ConstantCat.FirstTimeAdShow = false;
        AdmobAdsManagerCat.Instance!.ShowAd();
        AdmobAdsManagerCat.Instance.ShowAd();
        Assert.StartsWith("Request Loaded FirstTimeAdNotShown ShowCall", Reported.After("Admob:Whiskrun:iAd:"));

        pilot.Restarts(() => Lasting.Things(AdsOf.Cat)).Waits(seconds: 4);
        var panel = World.Place(new SceneObject());
        World.Place(new SceneObject()).Add(new Whiskrun.UIManager { canvas = new SceneObject(), pausePanel = panel });
        panel.Add<StopsTheClock>();
        ComesBack(pilot).Waits(seconds: 1);
        // Before the restart this log held just Request and Loaded, and the test makes a single
        // return, so the other Displayed belongs to the second start, when the player isn't new
        // any more.
        Assert.Equal(2, Reported.After("Admob:Whiskrun:AppOpenAd:").Split(' ').Count(step => step == "Displayed"));
        Assert.Equal(0, Time.Scale);
    }

    /// <summary>
    /// Leaves the game and comes back: pause and resume follow each other with no frame between
    /// them, then a fifth of a second lets an ad appear. The pilot is returned so that calls can be
    /// nested or chained.
    /// </summary>
    static Pilot ComesBack(Pilot pilot)
    {
        Session.Pause(true);
        Session.Pause(false);
        return pilot.Waits(seconds: 0.2f);
    }
}
