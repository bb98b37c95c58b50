/*
 * Ends levels in several ways and checks what follows: the screen shown, the coins paid, the
 * levels opened and the scene loaded next. InLevel sets up a level by hand; the test then calls
 * the HUD, lets time run with Pass and reads Shown, Coins or the preferences. Other tests play
 * through a Pilot or load the end scene directly. Level and episode are static state, so they have
 * to be set before the hub or scene that depends on them.
 */
using Gloomhall_5;

namespace Tests;

/// How a level ends, and what the screens after it do.
public class LevelEndTests : Playing
{
    /// <summary>
    /// Writes the same level number to Constant, the preferences and the spawner before the hub is
    /// placed, so that whichever of them is read gives the same level.
    /// </summary>
    static HUD InLevel(int episode = 1, int level = 1)
    {
        Place(SceneNames.Menu);
        Constant.currentEpisode = episode;
        Constant.CurrLevel = level;
        PreferenceManager.setCurrentLevel(level);
        LevelSpawner.currentLevel = level;
        var hud = PlaceHub().mhud;
        Pass(0.1f);
        return hud;
    }

    static void Place(SceneNames scene)
    {
        scene.Load();
        Pass(0.1f);
    }

    static int Coins => InventoryList.instance!.localInventory.currentCoins;
    static string? Shown =>
        World.Find<LevelComplete>() != null ? "won"
        : World.Find<LevelFail>() != null ? "lost"
        : null;

    /// <summary>
    /// The calls are made one after another before any time passes. "fail win" reports both ends
    /// but shows the win, whereas in "win fail" the later failure is neither shown nor reported.
    /// </summary>
    [Theory]
    [InlineData("win", "won", "Complete")]
    [InlineData("win win", "won", "Complete")]
    [InlineData("fail", "lost", "Fail")]
    [InlineData("fail win", "won", "Fail,Complete")]
    [InlineData("win fail", "won", "Complete")]
    public void The_first_win_counts_and_a_level_has_one_end(string calls, string shown, string reported)
    {
        var hud = InLevel();
        foreach (var call in calls.Split(' '))
            if (call == "win")
                hud.ShowLevelWin();
            else
                hud.LevelFailed(1, LevelFailCase.PrankDetected);
        var ends = 0;
        // Counting starts after the calls, because the end screen loads only while the next three
        // seconds pass. Two calls must still give one load.
        Scenes.Loaded += _ => ends++;
        Pass(3);
        Assert.Equal((shown, 1), (Shown, ends));
        Assert.Equal(reported, string.Join(',', EventLog.Lines.Where(l => l.Contains("progression")).Select(l => l.Split(' ')[2])));
    }

    [Fact]
    public void The_fail_screen_knows_the_reason_and_leads_back_into_the_same_level()
    {
        InLevel(level: 2).LevelFailed(0, LevelFailCase.PrankDetected);
        Pass(1);
        var screen = World.Find<LevelFail>()!;
        Assert.Equal((true, false), (screen.prankDetectedPopup!.Active, screen.prankFailPopup!.Active));
        Hand.Press("Try again");
        Pass(0.3f);
        Assert.Equal((nameof(SceneNames.LoadingScene), 2), (Scenes.Active, Constant.CurrLevel));
    }

    /// <summary>
    /// The last two numbers are the locking index before and after the win. Winning level 5 at
    /// index 5 gives 6, but winning level 3 at index 6 leaves it at 6.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, 2)]
    [InlineData(1, 3, 6, 6)]
    [InlineData(1, 5, 5, 6)]
    [InlineData(2, 1, 1, 1)]
    public void A_won_level_opens_the_next_one_but_an_old_or_special_one_opens_nothing(int episode, int level, int open, int then)
    {
        InLevel(episode, level);
        var record = EpisodeMetaManager.instance!.GetSpecificLevelMeta(episode, level)!;
        // Set in every row, so that the result doesn't hang on the level's own data. Episode 2 is
        // the special case, whose index stays at 1.
        record.isSpecialLevel = episode == 2;
        PreferenceManager.setLevelLockingIndexEP(episode, open);
        GameManager.Instance!.mhud.ShowLevelWin();
        Pass(1);
        Assert.Equal("won", Shown);
        Assert.Equal(then, PreferenceManager.getLevelLockingIndexEP(episode));
    }

    [Fact]
    public void Whoever_closes_the_game_while_her_film_runs_has_won()
    {
        var pilot = Helps.OnTheDrive().Takes("LIPSTICK").Uses("Her portrait").TakesCover();
        // The game is killed as soon as the film is on, without waiting for a win screen, so the
        // reward and the opened level must be stored by then.
        pilot.WaitsUntil(() => GameManager.Instance!.wayPointMovement.IsFilmed, within: 60).IsKilled("Menu");
        Assert.Equal((50, 2), (Coins, PreferenceManager.getLevelLockingIndexEP(3)));
    }

    [Fact]
    public void The_reward_is_counted_up_and_paid_once_more_for_an_ad()
    {
        Ads.Settings.Instant = true;
        var hud = InLevel();
        GameManager.Instance!.levelCollectedCoins = 4;
        Pass(4);
        var before = Coins;
        hud.ShowLevelWin();
        Pass(2.5f);
        var screen = World.Find<LevelComplete>()!;
        Assert.Equal((before + 50, "50", "4"), (Coins, screen.rewardTxt.Text, screen.starsTxt!.Text));

        Assert.Null(Hand.Find("Double it"));
        Pass(1);
        Assert.NotNull(Hand.Find("Next"));
        Hand.Press("Double it");
        Pass(4);
        // The second 50 must reach both the balance and the figure on the screen, and the button
        // must go, so that he can't press it again.
        Assert.Equal((before + 100, "100", false), (Coins, screen.rewardTxt.Text, screen.FreeCoinButton!.Active));
    }

    [Fact]
    public void A_player_who_presses_the_key_for_the_way_on_need_not_wait_for_it()
    {
        var hud = InLevel();
        Pass(4);
        hud.ShowLevelWin();
        // Too early for the button to come by itself, as the check before the key press shows. If
        // "Next" is there 0.1 seconds later, the key has brought it.
        Pass(1.5f);
        Assert.Null(Hand.Find("Next"));
        Hand.Press(Key.Enter);
        Pass(0.1f);
        Assert.NotNull(Hand.Find("Next"));
        // The press that brought up the button "Next" must not press it as well, because that would take him away from his result.
        Pass(0.5f);
        Assert.True(World.Find<LevelComplete>()!.lowerBtns.ActiveInScene);
    }

    /// A player whom she has caught must not read "Perfect prank!".
    [Theory, Film("end-mark-{0}")]
    [InlineData(0, "Perfect prank!")]
    [InlineData(1, "Great prank!")]
    public void The_mark_tells_how_often_she_caught_him(int catches, string says)
    {
        var pilot = Helps.OnTheDrive().Takes("LIPSTICK").WalksTo(7.3f, 3.2f, 18.6f);
        for (var i = 0; i < catches; i++)
        {
            var hub = GameManager.Instance!;
            // Puts her two units from him, so that she soon has him. Waiting for the HUD
            // afterwards completes one catch before the next begins or the prank goes on.
            hub.neighbor.MoveTo(hub.player!.Position + new Vector3(0, 0, -2), Quaternion.Identity);
            hub.neighbourController.Alert(hub.player, true);
            pilot.Sees("Caught!", 30).Presses("Wriggle free").WaitsUntil(() => HUD.Instance is { IsShown: true });
        }
        pilot.Uses("Her portrait").TakesCover().Wins().BeginsFilm().Sees(says).Waits(2).Shows();
        Assert.Contains(catches.ToString(), pilot.Reads);
    }

    [Fact, Film("end-rating")]
    public void His_opinion_is_asked_after_the_coins_have_flown_and_where_there_is_a_shop()
    {
        foreach (var hasShop in (bool[])[true, false])
        {
            var pilot = Pilot.InTheMenu();
            if (hasShop)
                Links.Set("store", "https://example.org");
            Constant.CurrLevel = 3;
            // No level is played here, so this flag has to tell the end scene that he won. The
            // test for a lost level leaves it alone.
            Constant.IS_LEVEL_COMPLETE = true;
            SceneNames.LevelCompleteFail.Load();
            pilot.Waits(1);
            var coins = World.Find<CoinMoveEffect>()!.AllActiveCoins;
            // He presses once a coin is flying. With a shop, the question must come within 0.1
            // seconds and "Later" leads on; without one, the same press leads straight to the
            // loading scene.
            pilot.WaitsUntil(() => coins.Exists(coin => coin.Active)).Presses("Next");
            if (hasShop)
                pilot.BeginsFilm().Sees("Mark our homework!", within: 0.1f).Waits(1).Shows().Presses("Later");
            pilot.WaitsUntil(() => SceneNames.LoadingScene.IsActive(), within: 2);
        }
    }

    [Fact]
    public void Nobody_asks_for_his_opinion_when_he_has_lost()
    {
        var pilot = Pilot.InTheMenu();
        // The shop link and the level are the same as for the winner who is asked, so only the
        // loss can explain why Escape leads to the menu without a question.
        Links.Set("store", "https://example.org");
        Constant.CurrLevel = 3;
        SceneNames.LevelCompleteFail.Load();
        pilot.Waits(1).Presses(Key.Escape).WaitsUntil(() => SceneNames.IntermediateToMenu.IsActive(), within: 2);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 5)]
    public void Next_leads_into_the_next_level(int episode, int level)
    {
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        InLevel(episode, level).ShowLevelWin();
        Pass(4);
        Hand.Press("Next");
        Pass(0.3f);
        Assert.Equal((nameof(SceneNames.LoadingScene), level + 1), (Scenes.Active, PreferenceManager.getCurrentLevel()));
    }

    [Fact]
    public void After_a_chapter_s_last_level_the_chapters_are_one_press_away()
    {
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        // Level 1, the default, is the last one of this episode, so there is no "Next" and Enter
        // leads to the chapters instead.
        InLevel(episode: 14).ShowLevelWin();
        Pass(4);
        Assert.Null(Hand.Find("Next"));
        Hand.Press(Key.Enter);
        Pass(0.5f);
        Assert.Equal(nameof(SceneNames.LevelSelectionScreen), Scenes.Active);
    }

    [Fact]
    public void Escape_leaves_once_for_the_menu()
    {
        Ads.Settings.Instant = true;
        InLevel().ShowLevelWin();
        Pass(1);
        Hand.Press(Key.Escape);
        Hand.Press(Key.Escape);
        var scenes = new List<string>();
        // Listening starts once the end screen is there, so its own load isn't recorded.
        // Assert.Single tolerates other scenes but fails if the named one was loaded twice, once
        // for each Escape.
        Scenes.Loaded += scenes.Add;
        Pass(2);
        Assert.Single(scenes, nameof(SceneNames.IntermediateToMenu));
    }

    /// <summary>
    /// In the rows where the offers haven't begun, level 3 brings none and level 4 the first. Once
    /// they have begun, the counter matters: 0 brings no offer, 1 brings one.
    /// </summary>
    [Theory]
    [InlineData(false, 4, 0, true)]
    [InlineData(false, 3, 0, false)]
    [InlineData(true, 5, 0, false)]
    [InlineData(true, 6, 1, true)]
    public void The_cat_game_is_offered_at_one_level_end_and_then_at_every_second(bool began, int level, int ends, bool offered)
    {
        var pilot = Pilot.InTheMenu();
        Constant.CurrLevel = level;
        PrefManager.StartPopUpIteration = began;
        Constant.CatPopUpIteration = ends;
        SceneNames.LevelCompleteFail.Load();
        pilot.Presses("Home").Waits(0.1f);
        Assert.Equal(offered, pilot.Reads.Contains("Fancy being her cat?"));
        if (!offered)
            return;

        // A player who said no isn't asked again at the end of the same level.
        pilot.Presses("Later").WaitsUntil(() => SceneNames.Menu.IsActive());
        Constant.CatPopUpIteration = 2;
        SceneNames.LevelCompleteFail.Load();
        pilot.Presses("Home").Waits(0.1f);
        Assert.DoesNotContain("Fancy being her cat?", pilot.Reads);
    }
}
