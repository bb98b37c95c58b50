/*
 * Leads a player through the first story, the choice of a child, the popups of the main menu and
 * the doors into the modes. Most tests of the modes begin in WithAllModes, which opens the tiles
 * and decides on ads, coins and first visits. They press a tile, let Arrives or IsOnHisWay carry
 * the player into the scene, and compare the wallet and PriceOf with what the entry should have
 * cost. Many of them kill the game along the way, because a fee or an ad must neither be lost nor
 * taken twice. Wallet, preferences, Ads.Settings and the active scene are shared, so the order of
 * the steps matters.
 */
namespace Tests;

/// Getting to the main menu, its popups, and getting from there into the modes.
public class MainMenuTests
{
    static LocalInventory Wallet => Economy.Wallet;
    /// <summary>
    /// Read afresh from the handler each time, so it gives the state after the latest key and not
    /// one from before.
    /// </summary>
    static MenuStates State => BackButtonHandler.Instance!.currentState;

    [Fact, Film("menu-first-run")]
    public void A_new_player_reads_the_story_wins_and_keeps_what_he_earned_through_a_kill()
    {
        var pilot = Pilot
            .Starts()
            .Presses("Accept")
            .Waits(seconds: 1)
            .Shows()
            .Sees("strictest teacher", within: 20)
            .Waits(seconds: 3)
            .Shows();
        // A pull to the left turns the page of the story, and the Escape on the next line turns it
        // back instead of leaving.
        Hand.Drag(new(900, 300), new(500, 300));
        pilot.Sees("next door").Waits(seconds: 3).Shows().Presses(Key.Escape).Sees("strictest teacher");
        pilot
            .Presses("3")
            .Waits(seconds: 3)
            .Shows()
            .Presses("Next")
            .Waits(seconds: 3)
            .Presses("Let's go!")
            .Shows()
            .Presses("Welna")
            .Presses("Sneak in", within: 30);
        // The pages of the story must be gone once the level runs. Welna is the second child,
        // hence the index 1.
        Assert.Null(World.Find<Paging>());
        Assert.Equal((1, 1, 1), (Constant.currentEpisode, Constant.CurrLevel, PreferenceManager.CurrentCharacterIndex));

        // The win is declared through the display, so the test doesn't have to play the level.
        GameManager.Instance!.mhud.ShowLevelWin();
        pilot.WaitsUntil(() => Wallet.currentCoins > 0);
        // Remembered in the moment the coins arrive, just before the kill. The same sum afterwards
        // shows that the reward was saved at once and not on the way out.
        var earned = Wallet.currentCoins;
        pilot.IsKilled().WaitsUntil(() => SceneNames.Menu.IsActive(), within: 20).Waits(seconds: 1).Shows();
        // The player has already chosen the girl, so the menu doesn't ask.
        Assert.False(MainMenu.Instance!.playerSelectionCanvas.Active);
        Assert.Equal(
            (earned, 2, 1),
            (Wallet.currentCoins, PreferenceManager.getLevelLockingIndexEP(1), PreferenceManager.levelCountForMinigames)
        );
    }

    [Fact, Film("menu-player")]
    public void The_first_visit_asks_who_plays()
    {
        // Starts leaves the choice of a child open, while most other tests begin with InTheMenu
        // and go straight to the menu. Enter confirms the choice that the press on Welna made.
        var pilot = Pilot.Starts("Menu").Waits(seconds: 1).Presses("Welna").Waits(seconds: 1).Presses(Key.Enter).Watches(seconds: 9);
        var menu = MainMenu.Instance!;
        Assert.Equal((1, menu.selectionSprite[1]), (Preferences.GetInt("CURRENTPLAYERINDEX"), menu.playerSelection.Picture));
        // Exactly the second model may be seen, as two children standing in one place would go
        // unnoticed in the preferences.
        Assert.Equal([false, true], menu.characterModels.Select(child => child.Active));
        Assert.DoesNotContain("Who dares?", pilot.Restarts("Menu").Reads);
        Assert.True(MainMenu.Instance!.characterModels[1].Active);
    }

    [Fact]
    public void A_quick_choice_of_a_child_counts_before_the_quick_enter_that_follows()
    {
        var pilot = Pilot.Starts("Menu").WaitsUntil(() => MainMenu.Instance is { playerSelectionCanvas.Active: true }).Waits(0.3f);
        Hand.Press(Key.D2);
        // A quarter of a second between the two keys is quick for a player. If Enter confirmed an
        // older choice, the index would be 0 and not 1.
        pilot.Waits(0.25f);
        Hand.Press(Key.Enter);
        pilot.Waits(0.5f);
        Assert.Equal((false, 1), (MainMenu.Instance!.playerSelectionCanvas.Active, PreferenceManager.CurrentCharacterIndex));
    }

    [Theory]
    [InlineData("Rate the game", "is not sold in any shop")]
    [InlineData("Our page", "our fan page")]
    [InlineData("Our videos", "our channel")]
    [InlineData("News", "our latest notes")]
    [InlineData("Chat", "our club house")]
    public void A_link_without_an_address_leads_to_a_page_of_its_own(string link, string says) =>
        Pilot.InTheMenu().Presses("Settings").Presses(link).Sees(says, within: 1);

    [Fact]
    public void The_volume_changes_at_once_and_is_kept()
    {
        var pilot = Pilot.InTheMenu().Presses("Settings").Waits(seconds: 0.5f);
        // At full volume, half of the knob is beyond the end of the bar. He grabs that half.
        var knob = WidgetLayer.MiddleOf(World.Find<VolumeSlider>()!.Object.Child("Knob")!)!.Value + new Vector2(20, 0);
        // The knob is held off its centre and pulled 60 to the left, which has to lower the full
        // volume by a part and not throw it to an end.
        pilot.Drags(knob, knob - new Vector2(60, 0));
        Assert.InRange(Sound.Volume, 0.6f, 0.9f);
        // A click on the bar itself goes to the middle, about one half. The restart then has to
        // bring that value back from what was saved.
        pilot.Clicks(World.Find<VolumeSlider>()!.Object);
        Assert.Equal(0.5f, Sound.Volume, tolerance: 0.05f);
        pilot.Restarts("Menu");
        Assert.Equal(0.5f, Sound.Volume, tolerance: 0.05f);
    }

    [Fact, Film("menu-escape")]
    public void Each_escape_closes_exactly_the_top_screen()
    {
        var pilot = Pilot.InTheMenu().Presses("Settings").Presses("Privacy policy");
        // The list holds the state after each Escape: policy to settings, settings to menu, menu
        // to the question about quitting, and from there back to the menu.
        Escapes(MenuStates.SETTINGS, MenuStates.MAIN_MENU, MenuStates.GAME_QUIT, MenuStates.MAIN_MENU);
        pilot.Presses("Offers").Presses("Our pages").Sees("Meet us outside");
        Escapes(MenuStates.IAP_STORE, MenuStates.MAIN_MENU);
        pilot.Presses("Daily gift");
        Escapes(MenuStates.MAIN_MENU, MenuStates.GAME_QUIT);
        // Enter at the question means staying. The game may end only after the button Quit, which
        // the last lines check from both sides.
        pilot.Presses(Key.Enter);
        Assert.Equal(MenuStates.MAIN_MENU, State);
        Assert.False(Session.WantsToEnd);
        pilot.Presses(Key.Escape).Presses("Quit");
        Assert.True(Session.WantsToEnd);

        // Checks after each single key, so an Escape that closes two screens fails at that step
        // even if the last state is right. The half second lets the screen before it settle.
        void Escapes(params MenuStates[] states)
        {
            foreach (var state in states)
            {
                pilot.Waits(seconds: 0.5f).Presses(Key.Escape);
                Assert.Equal(state, State);
            }
        }
    }

    /// <summary>The main menu of a player who may enter every mode.</summary>
    static Pilot WithAllModes(bool hasAds, int coins, bool isNewcomer = false)
    {
        // The menu has to be running before its preferences are changed, and is loaded again at
        // the end so that its tiles start with them. A value set after that load wouldn't be there
        // when the tiles are built.
        var pilot = Pilot.InTheMenu();
        Ads.Settings.Fills = hasAds;
        Wallet.currentCoins = coins;
        // Set to the exact number that opens the mini games, so that one level fewer closes them
        // again.
        PreferenceManager.levelCountForMinigames = Constant.miniGameEnableLevelCount;
        PreferenceManager.RaveZedAveTut = isNewcomer ? 0 : 1;
        PrefManager.FirstGameLaunch = PrefManager.FirstGameLaunchDivAdizedi = isNewcomer;
        PrefManager.FirstGameLaunchWhiskrunInterval = 2;
        PrefManagerVovAvuMode.VGP1stTime = 1;
        Constant.ShowScufflewickPanel = 0;
        SceneNames.Menu.Load();
        return pilot.Waits(seconds: 4);
    }

    /// <summary>
    /// The fee is 100 coins. With an ad at hand as well, Chair takes coins from 500 on and the ad
    /// below that: 500 leaves 400, while 499 stays 499. A newcomer enters free even without an ad
    /// and with no coins, and the scene is the first one loaded, which for some modes is a splash.
    /// </summary>
    [Theory]
    [InlineData("Chair", "ad", 100, "GamePlayTeaserMode", 100)]
    [InlineData("Chair", "coins", 100, "GamePlayTeaserMode", 0)]
    [InlineData("Chair", "either", 500, "GamePlayTeaserMode", 400)]
    [InlineData("Chair", "either", 499, "GamePlayTeaserMode", 499)]
    [InlineData("Cat", "new", 100, "SplashSceneCat", 100)]
    [InlineData("Cat", "ad", 0, "SplashSceneCat", 0)]
    [InlineData("Cat", "coins", 250, "SplashSceneCat", 150)]
    [InlineData("School", "new", 0, "MiniGame", 0)]
    [InlineData("School", "ad", 100, "MiniGame", 100)]
    [InlineData("School", "coins", 200, "MiniGame", 100)]
    [InlineData("School", "either", 4000, "MiniGame", 3900)]
    [InlineData("Pins", "new", 100, WaysIn.PinSplash, 100)]
    [InlineData("Pins", "ad", 100, WaysIn.PinSplash, 100)]
    [InlineData("Pins", "coins", 100, WaysIn.PinSplash, 0)]
    public void A_mode_is_free_or_takes_an_ad_or_one_fee(string tile, string way, int coins, string scene, int left)
    {
        var pilot = WithAllModes(hasAds: way is "ad" or "either", coins, isNewcomer: way == "new");
        var loaded = new List<string>();
        // The scenes are collected as they load, because a splash may have given way to its mode
        // by the time the test looks.
        Scenes.Loaded += loaded.Add;
        var button = Hand.Find(tile)!;
        pilot.Presses(tile);
        if (way == "coins")
        {
            // The second click goes straight to the button, past the block on the player's input,
            // and must not take another fee. The menu stays for 1.8 seconds more and already shows
            // what is left.
            button.Click();
            Assert.Empty(Hand.InReach());
            pilot.Waits(seconds: 1.8f);
            Assert.Equal(("Menu", left.ToString()), (Scenes.Active, MainMenu.Instance!.CoinsValueInMenu.Text));
        }
        pilot.WaitsUntil(() => loaded.Count > 0, within: 2);
        Assert.Equal((scene, tile == "Pins"), (loaded[0], Screen.IsPortrait));
        // The way goes on for eight seconds more before the coins are counted, so a fee taken
        // late, by a splash or by the mode itself, is noticed too.
        IsOnHisWay(pilot, seconds: 8);
        Assert.Equal(left, Wallet.currentCoins);
    }

    [Theory]
    [InlineData("Chair", "GamePlayTeaserMode")]
    [InlineData("School", "MiniGame")]
    [InlineData("Cat", "GamePlayCat")]
    [InlineData("Pins", "RaveZedAve")]
    public void Whoever_closes_the_game_on_the_way_into_a_mode_or_in_it_never_pays_twice(string tile, string scene)
    {
        var isClosedAt = 0f;
        // Each round starts over and closes the game 0.7 seconds later than the last, until one
        // round gets as far as the mode.
        for (var isThere = false; !isThere; isClosedAt += 0.7f)
        {
            var pilot = WithAllModes(hasAds: false, coins: 250).Presses(tile);
            IsOnHisWay(pilot, isClosedAt);
            isThere = Scenes.Active == scene;
            pilot.IsKilled("Menu").Waits(1);
            // Before the mode is reached, the 250 coins must still be there and nothing is owed.
            // From then on the 100 are spent, but the next entry is free, since he hasn't had his
            // go.
            Assert.Equal((isThere ? 150 : 250, isThere), (Wallet.currentCoins, PriceOf(tile) == EntryPrice.FreeOnce));
        }
        // The counter is raised once more after the last round, so 2 stands for at least three
        // rounds. A mode that opened at once would leave the way there untested.
        Assert.InRange(isClosedAt, 2, 8);
    }

    [Theory]
    [InlineData("Pins", SceneNames.RaveZedAve)]
    [InlineData("Cat", SceneNames.GamePlayCat)]
    [InlineData("School", SceneNames.MiniGame)]
    public void The_free_first_go_lasts_until_he_is_back_in_the_menu(string tile, SceneNames scene)
    {
        // The game is killed on the way into the mode, and again during the first film.
        var pilot = WithAllModes(hasAds: false, coins: 0, isNewcomer: true).Presses(tile).Waits(0.5f);
        // There is neither an ad nor a coin to pay with, so he can arrive only if the free go has
        // outlived the kill.
        Arrives(pilot.IsKilled("Menu").Waits(seconds: 4).Presses(tile), scene);
        pilot.IsKilled("Menu").Waits(seconds: 4);
        Assert.Equal(EntryPrice.FreeOnce, PriceOf(tile));
        Arrives(pilot.Presses(tile), scene);
        PlaysABit(pilot, scene);
        SceneNames.Menu.Load();
        pilot.Waits(seconds: 4);
        // Playing and then reaching the menu uses up the free go. Before that, a kill inside the
        // mode had still left it at FreeOnce.
        Assert.Equal(EntryPrice.Ad, PriceOf(tile));
    }

    [Theory]
    [InlineData("School", SceneNames.MiniGame)]
    [InlineData("Cat", SceneNames.GamePlayCat)]
    public void A_player_who_only_looks_at_the_levels_pays_nothing_the_next_time(string tile, SceneNames scene)
    {
        var pilot = WithAllModes(hasAds: false, coins: 250);
        // He has been there before.
        PrefManager.IsTutorialLevel = PrefManagerVovAvuMode.IsTutorialLevel = PrefManagerVovAvuMode.ShouldShowChapterPanel = true;
        PrefManagerVovAvuMode.IsMiniGameTutorial = false;
        LooksAtTheLevels();
        pilot.PressesOnUntil(() => SceneNames.Menu.IsActive(), ["Menu", "Close"]).Waits(4);
        // Looking cost the first 100 coins, and because he played nothing, that payment still
        // stands for another visit.
        Assert.Equal((150, EntryPrice.FreeOnce), (Wallet.currentCoins, PriceOf(tile)));

        LooksAtTheLevels();
        pilot.Presses("Play").Waits(3);
        SceneNames.Menu.Load();
        pilot.Waits(4);
        // The second visit takes no coins, but this time he pressed Play, so the next one has its
        // price again.
        Assert.Equal((150, EntryPrice.Coins), (Wallet.currentCoins, PriceOf(tile)));

        void LooksAtTheLevels()
        {
            Arrives(pilot.Presses(tile), scene);
            // The page with the level may be open already on arrival. If it isn't, the key K opens
            // it.
            if (Hand.Find("Play") == null)
                pilot.Presses(Key.K);
            pilot.WaitsUntil(() => Hand.Find("Play") != null, 10, "the page with his level");
        }
    }

    [Fact]
    public void An_ad_still_pays_the_next_time_if_he_closes_the_game_before_its_mode_begins()
    {
        // Coins can be handed back after a kill, but an ad can't be unseen. It is therefore kept
        // as a free entry.
        WithAllModes(hasAds: true, coins: 0).Presses("Cat").Waits(1).IsKilled("Menu").Waits(seconds: 4);
        Assert.Equal(EntryPrice.FreeOnce, PriceOf("Cat"));
    }

    [Theory]
    [InlineData("Chair", SceneNames.GamePlayTeaserMode)]
    [InlineData("School", SceneNames.MiniGame)]
    [InlineData("Cat", SceneNames.GamePlayCat)]
    [InlineData("Pins", SceneNames.RaveZedAve)]
    [InlineData("Hammer", SceneNames.Bonkfest)]
    public void An_ad_that_was_watched_opens_its_mode_until_he_is_back_in_the_menu(string tile, SceneNames scene)
    {
        var pilot = WithAllModes(hasAds: false, coins: 0);
        // Marks the mode as paid without showing an ad. With no ad and no coins at hand, this mark
        // is the one thing that can open it.
        Saved.PaidFor(scene).IsOn = true;
        // The tile looks at its price only now and then, so it needs a moment before it can be
        // asked.
        pilot.Waits(0.5f);
        Assert.Equal(EntryPrice.FreeOnce, PriceOf(tile));
        pilot.Presses(tile);
        if (tile == "Hammer")
            pilot.Presses("Swing it");
        Arrives(pilot, scene);
        // The payment still counts inside the mode, so that a kill there doesn't cost him another
        // ad. It ends with the return to the menu after playing.
        Assert.True(Admission.IsPaid(scene));
        PlaysABit(pilot, scene);
        Ads.Settings.Fills = true;
        SceneNames.Menu.Load();
        pilot.Waits(seconds: 4);
        Assert.Equal(EntryPrice.Ad, PriceOf(tile));
    }

    /// Takes the welcome present on the way, if there is one, as before the first puzzle.
    static void IsOnHisWay(Pilot pilot, float seconds, SceneNames? to = null)
    {
        // Without a scene to wait for, the comparison with null never stops the loop, and it runs
        // for the full time. The last step is cut to what is left, so 0.25 seconds are waited as
        // 0.1, 0.1 and 0.05. A time of zero does nothing.
        for (; seconds > 0 && to?.IsActive() != true; seconds -= 0.1f)
        {
            if (Hand.Find("Continue") != null)
                Hand.Press("Continue");
            pilot.Waits(MathF.Min(0.1f, seconds));
        }
    }

    static void Arrives(Pilot pilot, SceneNames scene)
    {
        // Gives the way twelve seconds at most and stops as soon as the scene is there. The
        // assertion is needed because the loop also ends quietly when the time is up.
        IsOnHisWay(pilot, 12, scene);
        Assert.True(scene.IsActive());
        pilot.Waits(1);
    }

    /// Every other mode begins with playing. At school, he has to throw something.
    static void PlaysABit(Pilot pilot, SceneNames scene)
    {
        if (scene == SceneNames.MiniGame)
            pilot.Waits(0.5f).Presses(Key.D1).Waits(1).Presses(Key.Q).Waits(0.5f);
    }

    /// <summary>
    /// Needs the menu, where the tiles are, and throws if the tile is missing or there twice.
    /// </summary>
    static EntryPrice PriceOf(string tile) => World.FindAll<ModeButton>().Single(button => button.Name == tile).Price;

    /// <summary>
    /// The wallet is what remains after entering: Cat with 400 coins will ask for an ad, Pins with
    /// 600 for coins. At School the row without play keeps its paid entry, so there is no price to
    /// tell.
    /// </summary>
    [Theory, Film("leaving-{0}-{2}")]
    [InlineData("School", SceneNames.MiniGame, 4000, true, EntryPrice.Coins)]
    [InlineData("School", SceneNames.MiniGame, 400, false, EntryPrice.FreeOnce)]
    [InlineData("Cat", SceneNames.GamePlayCat, 400, true, EntryPrice.Ad)]
    [InlineData("Pins", SceneNames.RaveZedAve, 600, true, EntryPrice.Coins)]
    [InlineData("Hammer", SceneNames.Bonkfest, 4000, true, EntryPrice.Ad)]
    [InlineData("Chair", SceneNames.GamePlayTeaserMode, 4000, true, EntryPrice.Coins)]
    public void A_player_who_leaves_a_mode_is_told_what_coming_back_costs(
        string tile,
        SceneNames scene,
        int coins,
        bool hasPlayed,
        EntryPrice price
    )
    {
        var pilot = WithAllModes(hasAds: true, coins).BeginsFilm().Presses(tile);
        if (tile == "Hammer")
            pilot.Presses("Swing it");
        Arrives(pilot, scene);
        if (hasPlayed)
            PlaysABit(pilot, scene);
        // Goes on through whatever page is in the way until the pause menu is open. Play must be
        // gone as well, because Home alone may also stand on the page before the game.
        pilot.PressesOnUntil(() => Hand.Find("Home") != null && Hand.Find("Play") == null, ["Play", "Got it", "Pause"]);
        pilot.Presses("Home").Sees("start over").Waits(0.5f).Shows();
        // Finding no such line is allowed and gives null, but two of them would throw.
        var told = pilot.Reads.SingleOrDefault(text => text.Contains("Coming back costs"));

        pilot.PressesOnUntil(() => SceneNames.Menu.IsActive(), ["Leave"]).Waits(4).Shows();
        Assert.Equal(price, PriceOf(tile));
        // What he was told on leaving must match the price on the tile afterwards. "Coming back
        // costs an ad." becomes "an ad", and a free return must have said nothing about a price.
        Assert.Equal(
            price switch
            {
                EntryPrice.Coins => "100 coins",
                EntryPrice.Ad => "an ad",
                _ => null,
            },
            told?.Split("costs ")[1].TrimEnd('.')
        );
    }

    [Fact]
    public void A_player_who_clicks_again_right_after_an_ad_pays_no_coins_as_well()
    {
        // The tile updates its price only four times a second, so right after the ad it still shows the old one.
        var pilot = WithAllModes(hasAds: true, coins: 100).Waits(0.1f);
        // The ad has to last for a while here and end with a button, so that there is a moment
        // right after it to click in.
        Ads.Settings.Instant = false;
        Ads.Settings.ShowSeconds = 1;
        // The place on the screen is taken before the ad covers the tile, since the later click
        // goes to that place and doesn't look for the tile.
        var chair = pilot.PixelOf(Hand.Find("Chair")!.Object);
        pilot.Presses("Chair").WaitsUntil(() => Hand.Find("Take reward") != null);
        Hand.Press("Take reward");
        // Runs single frames until the hand is free, without a further wait that would give the
        // tile time to renew its price.
        while (Hand.IsBusy)
            GameLoop.Step();
        // A drag from a point to itself in no steps is a plain click. The 100 coins would be
        // enough for a second payment, so their staying shows that none was taken.
        Hand.Drag(chair, chair, steps: 0);
        pilot.WaitsUntil(() => SceneNames.GamePlayTeaserMode.IsActive(), within: 3);
        Assert.Equal(100, Wallet.currentCoins);
    }

    [Fact]
    public void Too_few_coins_open_the_store_and_escape_closes_only_that()
    {
        // 99 is one coin short of the fee. The three seconds after Escape would show a mode that
        // opens late or a question about quitting.
        var pilot = WithAllModes(hasAds: false, coins: 99).Presses("Cat").Sees("Too few coins").Presses(Key.Escape).Waits(seconds: 3);
        Assert.Equal(("Menu", 99, MenuStates.MAIN_MENU), (Scenes.Active, Wallet.currentCoins, State));
        Assert.NotNull(Hand.Find("Career"));
        Assert.DoesNotContain("Leaving already?", pilot.Reads);
    }

    [Fact]
    public void Too_few_coins_goes_away_once_they_have_come()
    {
        var pilot = WithAllModes(hasAds: false, coins: 99).Presses("Cat").Sees("Too few coins");
        Ads.Settings.Fills = true;
        // The ad adds 50 to the 99 coins. The message must then go without a key from the player,
        // as its reason is gone.
        pilot.Presses("+50 free").WaitsUntil(() => Wallet.currentCoins > 99).Waits(0.3f);
        Assert.Equal((149, false), (Wallet.currentCoins, pilot.Reads.Contains("Too few coins")));
    }

    [Fact]
    public void The_mini_games_wait_for_five_won_levels()
    {
        var pilot = WithAllModes(hasAds: true, coins: 500).Sees("The pin puzzles are open!", within: 1);
        // One win fewer closes the tiles again without a new load of the menu. The six seconds let
        // the first message pass, so the second has to come from Hammer.
        PreferenceManager.levelCountForMinigames--;
        pilot.Presses("Pins").Sees("Win any 5 career levels").Waits(6).Presses("Hammer").Sees("Win any 5 career levels");
        PreferenceManager.levelCountForMinigames++;
        pilot.Presses("Hammer").Presses("Swing it").WaitsUntil(() => SceneNames.Bonkfest.IsActive());
    }

    [Fact]
    public void News_of_the_menu_comes_only_where_the_menu_is_seen()
    {
        const string News = "The pin puzzles are open!";
        var pilot = WithAllModes(hasAds: true, coins: 500).Sees(News, within: 1).Presses("Settings").Waits(0.5f);
        Assert.DoesNotContain(News, pilot.Reads);
        // The news was held back and not used up, so it returns once Settings is closed.
        pilot.Presses(Key.Escape).Sees(News, within: 1).Presses("School").Waits(0.1f);
        // Checked after every step on the way to school, because a message that flashes up for a
        // moment would be missed by a single look at the end.
        pilot.AfterStep = () => Assert.DoesNotContain(News, pilot.Reads);
        pilot.Sees("Take something from the tray");
    }

    [Fact]
    public void Opening_the_choice_of_player_changes_nobody()
    {
        var pilot = Pilot.InTheMenu(() => PreferenceManager.CurrentCharacterIndex = 1);
        // The child in the preferences is the second one, so a window that opens on the first and
        // saves it would show up as 0.
        pilot.Presses("Player").Presses(Key.Escape);
        Assert.Equal(1, PreferenceManager.CurrentCharacterIndex);
        // This time the choice is confirmed, and the kill shows that it was saved at once.
        pilot.Presses("Player").Presses("Jory").Presses("That's me").IsKilled("Menu");
        Assert.Equal(0, PreferenceManager.CurrentCharacterIndex);
    }

    [Fact]
    public void The_school_is_advertised_once_and_then_at_every_third_visit()
    {
        var pilot = WithAllModes(hasAds: true, coins: 0);
        // Puts the menu back to a player who hasn't seen the advertisement. WithAllModes had
        // marked it as seen.
        PrefManagerVovAvuMode.VGP1stTime = Constant.ShowScufflewickPanel = 0;
        var shown = Enumerable
            .Range(0, 7)
            .Select(_ =>
            {
                SceneNames.Menu.Load();
                return pilot.Waits(seconds: 0.2f).Reads.Contains("Back to school!");
            });
        Assert.Equal([true, false, false, true, false, false, true], shown.ToList());
    }

    [Theory]
    [InlineData(false, 50)]
    [InlineData(true, 0)]
    public void An_ad_gives_coins_only_when_it_is_watched(bool closedEarly, int coins)
    {
        var pilot = Pilot.InTheMenu().WaitsForAnAd();
        Ads.Settings.ClosedEarly = closedEarly;
        pilot.Presses("+50").Waits(seconds: 1);
        // The number in the menu is compared along with the wallet, because it is a text of its
        // own that could lag behind.
        Assert.Equal((coins, coins.ToString()), (Wallet.currentCoins, MainMenu.Instance!.CoinsValueInMenu.Text));
    }

    [Fact]
    public void Only_a_developer_has_the_panel_that_gives_things_away()
    {
        var pilot = Pilot.InTheMenu();
        Assert.Null(World.Find<HintsTestScript>());
        // The switch is set inside the restart, just before the scene is built, so that the panel
        // is there from the beginning. In the ordinary menu above it must not exist at all.
        pilot.Restarts(() =>
        {
            Launch.IsDeveloperRun = true;
            return Scenes.Build("MenuStore");
        });
        pilot.Presses("Dev").Presses("3 drinks").Presses("Teaser pass").Presses("5 free spins");
        Assert.Equal(
            (3, true, 5),
            (
                Wallet.GetItemCount(ItemName.ENERGY_DRINK),
                PreferenceManager.GetTeaserModeUnlockedForTime(),
                PreferenceManager.GetFreeSpinCount()
            )
        );

        // Twelve steps are logged but only the last ten are expected, so steps 1 and 2 must have
        // dropped out. The range starts at 3 and has 10 numbers, which ends it at 12.
        for (var step = 1; step <= 12; step++)
            Constant.LogDesignEvent("step " + step);
        // The report comes as an error in the log, so the pilot is told to expect one.
        pilot.Expects(errors: 1).Presses("Log the last steps");
        Assert.Contains(
            Log.Lines,
            line => line.EndsWith($"Trace On GameMenu {string.Join('\n', Enumerable.Range(3, 10).Select(step => "step " + step))}")
        );
    }
}
