/*
 * Walks through the menus, popups and endings of the pin game with the pilot, then checks what is
 * left behind: coins, current level, stack of game states, logged events, music and the window's
 * shape. Won and Lost play a whole puzzle for the tests that are about what follows it. Saved
 * levels and remote values are set after the pilot has started, because the start deletes the
 * saves, and before the scene that uses them is loaded.
 */
using PullTheString;

namespace Tests;

/// Getting from screen to screen in the pull-the-pin game.
public class PinFlowTests
{
    /// <summary>
    /// An event counts if some line of the log ends with a space and its name, so "Level1" doesn't
    /// pass for "Level10". Neither the order nor the number of times is checked.
    /// </summary>
    static void Logged(params string[] events) =>
        Assert.All(events, each => Assert.Contains(EventLog.Lines, line => line.EndsWith(" " + each)));

    /// <summary>
    /// Levels count from 1 but Puzzle.All from 0, hence the minus one. EndsPuzzle fails the test if
    /// the solution doesn't win.
    /// </summary>
    static Pilot Won(int level = 1) =>
        Pilot.Puzzles(level).Waits(seconds: 3).Pulls(Puzzle.All[level - 1].Solution).EndsPuzzle(GameState.LEVEL_COMPLETE);

    /// <summary>
    /// In puzzle 3, pin 2 is the wrong one to pull first. The loss leaves the current level at 3,
    /// which the tests built on this rely on.
    /// </summary>
    static Pilot Lost() => Pilot.Puzzles(3).Waits(seconds: 3).Pulls(["2"]).EndsPuzzle(GameState.LEVEL_FAILED);

    [Fact, Film("pin-first-visit")]
    public void The_first_visit_wins_doubles_its_coins_and_goes_on()
    {
        var pilot = Pilot.Starts(Utilities.SplashScene).Waits(0.7f).Shows();
        Assert.True(Screen.IsPortrait);
        pilot.Sees("Welcome!").Sees("Double").Waits(0.7f).Shows().Presses("Continue");
        // During play this key pulls pin 1. Here it comes while the start popup is still open, so
        // the pin must stay closed.
        pilot.Sees("Start the puzzle").Waits(seconds: 2).Presses(Key.D1);
        Assert.Equal(PinState.CLOSE, World.Find<PinHandler>()!.pinState);
        pilot.Presses("Start the puzzle").WaitsForPuzzle().Sees("Click the pin!").Pulls(["1"]).EndsPuzzle(GameState.LEVEL_COMPLETE);
        // 250 for the welcome and 10 for the win, already paid before he chooses what to do next.
        Assert.Equal(260, PreferenceHandler.coins);

        pilot.Presses("Double").Sees("+20").Shows().Sees("Setting the pins").Waits(0.5f).Shows().Sees("LEVEL 2").WaitsForPuzzle().Shows();
        // The doubled reward reads +20, but 10 of it was paid at the win, so 260 grows to 270 and
        // not to 280.
        Assert.Equal((2, 270), (Preferences.GetInt("Level"), Preferences.GetInt("Coins")));
        Assert.False(Preferences.Has("Level2"));
        Assert.True(Preferences.GetInt("TutorialLevel1") == 1);
        Logged(
            "MainMenu:WelcomePopup:Show",
            "MainMenu:WelcomePopup:2xRewardShow",
            "MainMenu:WelcomePopup:Continue:Tap",
            "SplashRaveZedAve",
            "MiniGame:LevelStart:1",
            "Gameplay:Level1:TutorialShow",
            "Gameplay:Level1:TutorialComplete",
            "MiniGame:LevelComplete:Show:2",
            "MiniGame:LevelComplete:RewardPanel:2xReward:Received",
            "MiniGame:LevelStart:2"
        );
    }

    [Fact, Film("pin-no-ad")]
    public void Without_an_ad_the_meter_swings_and_continue_counts_once()
    {
        var pilot = Pilot.Starts(() => []);
        // With no ad to show, "Double" can't pay out and has to say so.
        Ads.Settings.Fills = false;
        pilot.EntersPuzzle().BeginsFilm().Pulls(["1"]).EndsPuzzle(GameState.LEVEL_COMPLETE);
        Assert.NotNull(World.WithName("Meter"));
        pilot.Presses("Double").Sees("Rewarded video not available!");

        var popup = World.Find<LevelCompletePopup>()!;
        // Two calls with no step between them stand for a double click. The second must neither
        // open another loading popup nor skip a level, so LEVEL 2 comes next.
        popup.OnButtonPressed("Continue");
        popup.OnButtonPressed("Continue");
        Assert.Single(World.FindAll<LoadingPopup>());
        pilot.Sees("LEVEL 2").WaitsForPuzzle();
        // The win alone pays 10. This game went straight to the puzzle and never got the welcome's
        // 250.
        Assert.Equal(10, PreferenceHandler.coins);
    }

    [Theory]
    [InlineData(1, 10)]
    [InlineData(10, 20)]
    public void Whoever_closes_the_game_as_soon_as_a_puzzle_is_won_keeps_its_coins(int level, int coins)
    {
        // This stops at the first sign of a win instead of using EndsPuzzle, which would wait for
        // the final state. Level and coins must be stored by then, while IsPuzzleOver is still
        // false; otherwise closing the game in that gap would lose them.
        Pilot
            .Puzzles(level)
            .Pulls(Puzzle.All[level - 1].Solution)
            .WaitsUntil(() => World.Find<Referee>() is { IsOver: true } || GameManager_Old.instance!.isLevelCompleted, within: 30)
            .Waits(0.1f);
        Assert.Equal((false, level + 1, coins), (Pilot.IsPuzzleOver, PreferenceHandler.currentLevel, PreferenceHandler.coins));
    }

    [Fact]
    public void A_level_won_by_flags_pays_twice_and_leads_on()
    {
        // Level 10 pays 20 where level 1 pays 10.
        Won(10).Presses("Continue").Sees("LEVEL 11");
        Assert.Equal(20, PreferenceHandler.coins);
    }

    [Fact]
    public void The_way_on_is_there_as_soon_as_the_offer_for_an_ad()
    {
        Won(10).Sees("Double").Waits(0.7f);
        // Hand.Find looks just once. Presses would wait for the button and so hide that it came
        // late.
        Assert.NotNull(Hand.Find("Continue"));
    }

    [Fact, Film("pin-menus")]
    public void After_a_loss_he_can_wander_through_all_screens_leave_and_come_back()
    {
        // The total is exactly 1000, since Lost skips the welcome and a loss pays nothing.
        var pilot = Lost().BeginsFilm().Shows().Presses("+1000 points").WaitsUntil(() => PreferenceHandler.coins == 1000);
        pilot.Presses("Home").Sees("Rooms").Waits(seconds: 2).Shows();
        // The two seconds before this give a welcome popup time to show up, if one were wrongly on
        // its way.
        Assert.DoesNotContain("Welcome!", pilot.Reads);

        pilot.Presses("Settings").Presses("Sound").Waits(0.5f).Shows().Presses(Key.Escape).Waits(seconds: 3);
        Assert.False(PreferenceHandler.IsSoundOn);
        Assert.True(SoundsManager.Instance!.soundEffectAudioSource.IsMute);
        pilot.Presses("Rooms").Waits(0.5f).Shows().Presses("Cellar").Presses("Puzzles").Waits(0.5f).Shows();
        // The loss left him at level 3, so the buttons 1 to 3 can be used. The other 27 are there
        // as well, but locked.
        Assert.Equal([1, 2, 3], World.FindAll<LevelButtonHandler>().Where(b => b.Get<Button>()!.IsUsable).Select(b => b.levelNo));
        Assert.Equal(30, World.FindAll<LevelButtonHandler>().Count);

        pilot.Presses(Key.Escape).Presses("Play").Sees("LEVEL 3").WaitsForPuzzle().Presses(Key.Escape).Waits(0.5f).Shows();
        Assert.Equal(3, World.Find<ChangeHouseBG>()!.spriteIndex);
        // The scene changes behind the loading popup, so the checks wait until it has gone.
        // Leaving must turn the window back to landscape and remove the sound manager, by which
        // PinCrossing tells whether the pin game is on.
        pilot.Presses("Home").Presses("Leave").WaitsUntil(() => World.Find<LoadingPopup>() == null);
        Assert.Equal(("Menu", false, null), (Scenes.Active, Screen.IsPortrait, SoundsManager.Instance));

        pilot.EntersPins().WaitsForPuzzle().Presses(Key.Escape).Presses("Resume").Waits(seconds: 4);
        Assert.Equal(("RaveZedAve", true), (Scenes.Active, Screen.IsPortrait));
        // Resume has to take the pause off the stack, not put a second GAMEPLAY on top of it.
        Assert.Equal([GameState.GAMEPLAY], GameStateManager.Instance!.States);
        // A manager left over from the first visit would show up here as a second one.
        Assert.Single(World.FindAll<SoundsManager>());
        Logged(
            "MiniGame:LevelFail:1000Coins:RewardUser",
            "MiniGame:LevelFail:Home",
            "MiniGame:MainMenu:Settings:Show",
            "MiniGame:MainMenu:Settings:Close",
            "MainMenu:MiniGame:PlayButtonTap",
            "Gameplay:PauseTap",
            "MiniGame:Pause:Home",
            "MiniGame:Pause:Resume"
        );
    }

    [Theory]
    [InlineData(1, Key.Escape, GameState.LEVEL_COMPLETE)]
    [InlineData(1, Key.L, GameState.LEVEL_COMPLETE)]
    [InlineData(3, Key.O, GameState.LEVEL_FAILED)]
    [InlineData(10, Key.Escape, GameState.LEVEL_FAILED)]
    public void A_page_that_was_left_open_gives_way_to_the_end_of_the_puzzle(int level, Key page, GameState end)
    {
        // Level 1 has no wrong way, so its one pin is pulled and wins.
        var wrong = Puzzle.All[level - 1].WrongWay;
        // The short pause opens the page while the pull is still taking effect, before the puzzle
        // has ended.
        Pilot.Puzzles(level).Pulls(wrong.Length > 0 ? wrong : ["1"], pause: 0.2f).Presses(page).EndsPuzzle(end);
        // The top of the stack comes first. The page's own state must be gone, leaving the end
        // directly above GAMEPLAY.
        Assert.Equal([end, GameState.GAMEPLAY], GameStateManager.Instance!.States);
        Assert.Single(World.FindAll<PopupBase>());
    }

    [Theory]
    [InlineData(3, "The next morning ...", false)]
    [InlineData(3, "The next morning ...", true)]
    [InlineData(10, "That evening ...", true)]
    public void A_press_ends_the_film_of_what_became_of_him(int level, string later, bool clicks)
    {
        var pilot = Pilot.Puzzles(level).Pulls(Puzzle.All[level - 1].WrongWay, pause: 0.2f).Sees(later, within: 20);
        // This press comes so early that it was still meant for a pin, so it doesn't end the film.
        Presses().Waits(0.35f);
        Assert.False(Pilot.IsPuzzleOver);

        // The wait is short on purpose: the press itself must end the film, which mustn't merely
        // happen to run out.
        Presses().WaitsUntil(() => Pilot.IsPuzzleOver, within: 0.2f).Waits(0.1f);
        // A hasty second press doesn't start the puzzle again, and the popup comes only once.
        Hand.Press(Key.Enter);
        // Long enough for a second popup or a restarted puzzle to show itself.
        pilot.Waits(2.5f);
        Assert.Equal([GameState.LEVEL_FAILED, GameState.GAMEPLAY], GameStateManager.Instance!.States);
        Assert.IsType<LevelFailedPopup>(Assert.Single(World.FindAll<PopupBase>()));
        pilot.Presses("Try again").Sees($"LEVEL {level}");

        Pilot Presses() => clicks ? pilot.Clicks(new Vector2(Screen.Width / 2f, Screen.Height * 0.5f)) : pilot.Presses(Key.Enter);
    }

    [Fact]
    public void The_button_of_an_earlier_puzzle_starts_the_current_one()
    {
        // The button of level 2 is pressed while the saved level is 4. The game opens 4, yet the
        // log names the button that was tapped.
        var pilot = Pilot.Starts(() => []);
        PreferenceHandler.currentLevel = 4;
        Scenes.Load(Utilities.MenuScene);

        pilot.Presses("Puzzles").Waits(seconds: 1);
        pilot.Clicks(World.FindAll<LevelButtonHandler>().Single(button => button.levelNo == 2).Object).Sees("LEVEL 4");

        Logged("MainMenu:LevelScreen:Level2Tap");
    }

    [Fact]
    public void The_welcome_pays_double_for_an_ad_and_comes_once_in_a_run()
    {
        // Twice the usual 250.
        var pilot = Pilot.Starts(Utilities.SplashScene).Presses("Double").WaitsUntil(() => PreferenceHandler.coins == 500);
        pilot.Sees("Start the puzzle");
        // Loading the splash scene again within the same run must lead straight to the puzzle,
        // without a second present: the coins stay at 500.
        Scenes.Load(Utilities.SplashScene);
        pilot.Sees("Start the puzzle");
        Assert.Equal(500, PreferenceHandler.coins);
        Logged("MainMenu:WelcomePopup:2xReward:Tap", "MainMenu:WelcomePopup:2xReward:Received");
    }

    [Fact]
    public void Another_scene_turns_the_window_back_and_ends_the_music()
    {
        var pilot = Pilot.Puzzles(1);
        Assert.True(SoundsManager.Instance!.bgMusicAudioSource.IsPlaying);
        Scenes.Load("IntermediateToMenu");
        pilot.Waits(0.2f);
        Assert.Equal((false, null), (Screen.IsPortrait, SoundsManager.Instance));
    }

    [Fact]
    public void The_music_stops_at_the_end_of_a_level_and_comes_back_with_the_next()
    {
        var pilot = Lost();
        // The same audio source is checked before and after the retry, so it has to outlive the
        // puzzle that was lost.
        var music = SoundsManager.Instance!.bgMusicAudioSource;
        Assert.False(music.IsPlaying);
        pilot.Presses("Try again");
        Assert.True(music.IsPlaying);
        Logged("MiniGame:LevelFail:Show:3", "MiniGame:LevelFail:Retry", "MiniGame:LevelFail:Retry:iAdLoaded");
    }

    /// <summary>
    /// A saved 0 or 1000 opens level 1. The list gives the template for each level in turn, and
    /// blanks don't matter: with "3, 2 ,1," level 1 opens Level3. Where the entry is "two" or 77,
    /// level 2 opens Level2. A level beyond the list still opens: level 4 gets Level9 when there
    /// are three entries.
    /// </summary>
    [Theory]
    [InlineData(0, "1,2,3,4,5,6,7,8,", 1, 1)]
    [InlineData(1000, "1,2,3,4,5,6,7,8,", 1, 1)]
    [InlineData(1, "3, 2 ,1,", 1, 3)]
    [InlineData(4, "3,2,1,", 4, 9)]
    [InlineData(9, "3,2,1,", 9, 9)]
    [InlineData(2, "1,two,3,", 2, 2)]
    [InlineData(2, "1,77,3,", 2, 2)]
    [InlineData(3, "1,2,1", 3, 19)]
    public void Any_saved_level_and_order_opens_a_level(int saved, string order, int shown, int template)
    {
        var pilot = Pilot.Starts(() => []);
        PreferenceHandler.currentLevel = saved;
        RemoteValues.Set("LvlSequence1", order);
        pilot.EntersPins().Sees($"LEVEL {shown}");
        Assert.Equal($"Level{template}", References.Instance!.spawner.levelObject!.Name);
    }

    [Fact]
    public void A_remote_value_that_is_not_a_number_ends_the_update_there()
    {
        var pilot = Pilot.Starts(() => []);
        // The update takes the teacher's value first, which hides him or her. It stops at "soon",
        // so the background that comes later stays 0 and doesn't become 2.
        RemoteValues.Set("lvl1Teacher", "0");
        RemoteValues.Set("AdSpinner", "soon");
        RemoteValues.Set("HouseBG", "2");
        pilot.EntersPins().Sees("LEVEL 1").Waits(seconds: 1);
        Assert.False(References.Person(PullTheString.Characters.TEACHER).Active);
        Assert.Equal(0, Utilities.currentHouseBG);
    }

    /// <summary>
    /// Stacks are written top first and start as GAMEPLAY. Asking for the state just below the top
    /// goes back to it: PAUSED, SETTINGS, PAUSED ends as PAUSED GAMEPLAY. A state further down is
    /// put on top again, as in the fifth row. Going back from the lone GAMEPLAY pauses, and so does
    /// asking for GAMEPLAY when it is already there.
    /// </summary>
    [Theory]
    [InlineData("GAMEPLAY", "PAUSED GAMEPLAY")]
    [InlineData("PAUSED back", "GAMEPLAY")]
    [InlineData("back", "PAUSED GAMEPLAY")]
    [InlineData("LOADING GAMEPLAY", "GAMEPLAY")]
    [InlineData("PAUSED LOADING GAMEPLAY", "GAMEPLAY LOADING PAUSED GAMEPLAY")]
    [InlineData("PAUSED SETTINGS PAUSED", "PAUSED GAMEPLAY")]
    public void Asking_for_the_state_before_goes_back(string requests, string stack)
    {
        var states = new SceneObject().Add<GameStateManager>();
        Pilot.Among(states.Object);
        GameState? told = null;
        GameStateManager.OnGameStateChangedEvent += state => told = state;
        foreach (var request in requests.Split(' '))
            if (request == "back")
                states.BackState();
            else
                states.ChangeGameState(Enum.Parse<GameState>(request));
        Assert.Equal(stack, string.Join(' ', states.States));
        // Listeners must hear of the state that is on top after the change, also when the change
        // was a step back.
        Assert.Equal(states.GetCurrentGameState(), told);
    }

    /// <summary>
    /// The dial is symmetric about 0 degrees, and 338 lies as far before it as 22 lies after it.
    /// The pairs 22 and 23, and 295 and 294, pin down where one multiple gives way to the next.
    /// </summary>
    [Theory]
    [InlineData(338, 5)]
    [InlineData(22, 5)]
    [InlineData(23, 3)]
    [InlineData(295, 3)]
    [InlineData(294, 2)]
    [InlineData(90, 2)]
    [InlineData(180, 0)]
    public void The_needle_names_a_multiple(float degrees, int multiple) => Assert.Equal(multiple, LevelCompletePopup.MultipleAt(degrees));

    [Fact]
    public void The_quit_popup_can_be_left_or_ends_the_program()
    {
        var pilot = Pilot.Puzzles(1);
        // The state is set directly, and the popup follows from it. "Stay" must return to GAMEPLAY
        // without asking the session to end.
        GameStateManager.Instance!.ChangeGameState(GameState.GAME_QUIT);
        pilot.Presses("Stay");
        Assert.Equal((GameState.GAMEPLAY, false), (Pilot.PinState, Session.WantsToEnd));
        GameStateManager.Instance.ChangeGameState(GameState.GAME_QUIT);
        pilot.Presses("Quit");
        Assert.True(Session.WantsToEnd);
    }

    [Fact]
    public void With_sound_and_music_off_a_press_is_silent()
    {
        var pilot = Pilot.Starts(Utilities.MenuScene).Presses("Settings").Presses("Music");
        // The values are dropped; reading them has both sounds ready before anything is recorded.
        _ = (Button.OverSound!.Samples, Button.DownSound!.Samples);
        // With just the music off, the press must still be heard. Without this check, the silence
        // below could come from a recorder that hears nothing.
        Assert.True(LoudestOf("Close") > 0);
        // "Close" has shut the settings, so they are opened again to turn off the sound too.
        pilot.Presses("Settings").Presses("Sound").Waits(1);
        Assert.Equal(0, LoudestOf("Close"), 1e-6f);

        float LoudestOf(string button)
        {
            // The buffer holds the sound of one step in two channels, so one recording after each
            // step covers the whole time without gaps.
            var (loudest, heard) = (0f, new float[2 * AudioClip.Rate / Time.StepsPerSecond]);
            Sound.OpenRecorder();
            // The pilot calls this after each step, also during the steps he spends waiting for
            // the button. The result is the highest peak of either sign.
            pilot.AfterStep = () =>
            {
                Sound.Record(heard);
                loudest = MathF.Max(loudest, heard.Max(MathF.Abs));
            };
            pilot.Presses(button).Waits(0.5f);
            pilot.AfterStep = null;
            Sound.Close();
            return loudest;
        }
    }
}
