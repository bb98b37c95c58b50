/*
 * Plays whole visits to the cat game through a pilot that presses, waits and reads, then checks
 * saved numbers, coins and the log of reported events. Tests that need a quick win set taskNo to
 * totalTasks and call EndIfDone, which ends the level without playing it. Values that must be
 * there before the scene starts go into the saved lambda; values set later count while it runs or
 * at the next load. Where only new log entries matter, the number of lines is noted first and
 * given to Reported.After as a mark.
 */
using Whiskrun;
using static Whiskrun.InCatGame;

namespace Tests;

/// Getting into and out of the cat game, and everything that is offered on the way.
public class CatFlowTests : Playing
{
    [Fact]
    public void The_new_look_is_shown_only_when_the_last_joke_is_over()
    {
        var pilot = Kitten.Plays(2);
        // Tasks are counted from 0, so totalTasks is one past the last, and EndIfDone finds
        // nothing left to do.
        ThisLevel.taskNo = ThisLevel.totalTasks;
        ThisLevel.EndIfDone();
        var finale = ThisLevel.finale;
        pilot.WaitsUntil(() => finale.IsPlaying, 10);

        pilot.WaitsUntil(() => Ui.costumeFillerPanel.Active, 10);

        // The wait ends in the step in which the panel appears. The film's clock must then stand
        // between its full length and 0.1 more: less would mean that the panel cut the joke short.
        Assert.InRange(finale.Now, finale.seconds, finale.seconds + 0.1f);
    }

    [Fact, Film("cat-first-visit")]
    public void A_first_visit_leads_from_the_menu_through_the_lesson_and_back_and_a_second_works_too()
    {
        var pilot = Pilot.InTheMenu(() => PrefManager.FirstGameLaunchWhiskrunInterval = 2).Waits(3).BeginsFilm().Presses("Cat");
        pilot.Sees("Nine lives").Waits(1.2f).Shows();
        var coins = Economy.Wallet.currentCoins;

        CatLevelTests.FirstSteps(pilot.Sees("Skip").Waits(1.5f)).Collects();

        Assert.Equal(
            (false, true, 1, 1),
            (PrefManager.FirstGameLaunch, PrefManager.IsTutorialLevel, PrefManager.LevelNumber, PrefManager.CompletedLevels)
        );
        Assert.Equal(coins + 50 / Constant.LevelCompleteCoinsDivider, Economy.Wallet.currentCoins);
        // Both sides are sorted, so this checks which events were reported and how often, but not
        // their order. The second plain End counts too.
        Assert.Equal(
            "Start Step1:Start OkButton:Tap Step1:End Step2:Start Step2:End Step3:Start Step3:End Step4:Start Step4:End End End"
                .Split(' ')
                .Order(),
            Reported.After("Whiskrun:Tutorial1:").Split(' ').Order()
        );
        pilot
            .Presses("Next")
            .Sees("Hold W")
            .Waits(1)
            .Presses("Pause")
            .Waits(0.5f)
            .Presses("Home")
            .Presses("Leave")
            .WaitsUntil(() => SceneNames.Menu.IsActive());
        // He left from the pause page in the middle of the second level. Nothing of that may
        // remain: the throwing lesson is off, and time runs at full speed again.
        Assert.False(PrefManager.isTeacherThrowTutorialShowing);
        Assert.Equal(1, Time.Scale);

        pilot.Waits(3).WaitsForAnAd().Presses("Cat").Sees("Check out some new costumes").Waits(1.6f).Presses("Play").Sees("Hold W");
        // The cat's scene has been loaded twice by now, and a sound manager left over from the
        // first visit would show up here as a second one.
        Assert.Single(World.FindAll<Whiskrun.SoundManager>());
    }

    [Theory]
    [InlineData(8, "Level 3")]
    [InlineData(11, "Level 1")]
    [InlineData(0, "Level 1")]
    [InlineData(-4, "Level 1")]
    public void Any_saved_number_opens_a_level_and_a_win_leads_on(int saved, string opens)
    {
        var pilot = Kitten.Plays(1);
        // The number is changed only once level 1 is running, so it is the restart by "Again" that
        // has to make sense of it.
        PrefManager.LevelNumber = saved;

        pilot.Presses("Pause").Presses("Again").Waits(1);

        // Opening a level leaves the saved number as it was: 8 opens Level 3 and stays 8, while 0
        // and -4 fall back to Level 1. Only the win below brings the number into the range from 1
        // to totalLevels.
        Assert.Equal((opens + "(Clone)", saved), (ThisLevel.Name, PrefManager.LevelNumber));
        ThisLevel.taskNo = ThisLevel.totalTasks;
        ThisLevel.EndIfDone();
        Assert.InRange(PrefManager.LevelNumber, 1, ConstantCat.totalLevels);
    }

    [Fact]
    public void Lessons_left_unfinished_at_school_take_no_control_from_the_cat()
    {
        var pilot = Kitten.Plays(3, isTaught: false);
        PrefManager.LevelNumber = 9;
        // Both flags are set while the level already runs, so the restart has to cope with them.
        // Fetching and smashing a mug then proves that the controls answer.
        PrefManager.isSwipeTutorialShown = false;
        PrefManager.isTeacherThrowTutorialShowing = true;

        pilot.Presses("Pause").Presses("Again").Sees("Smash china").Waits(1.5f).Fetches(ItemsEnums.Mug).Smashes();

        Assert.True(Hub.teacher.Active);
        Assert.False(PrefManager.isTeacherThrowTutorialShowing);
    }

    [Fact]
    public void Whoever_closes_the_game_during_the_last_joke_keeps_the_coins()
    {
        var pilot = Kitten.Plays(0, isTaught: false);
        var coins = Economy.Wallet.currentCoins;
        CatLevelTests.FirstSteps(pilot).WaitsUntil(() => PrefManager.CompletedLevels == 1, 5);
        // The reward is booked before the joke is over: CompletedLevels is already 1 and the 25
        // coins are in the wallet, while isLevelCompleted is still false. A game closed at this
        // moment has lost nothing.
        Assert.Equal((false, coins + 25), (Hub.isLevelCompleted, Economy.Wallet.currentCoins));
    }

    [Fact]
    public void Back_from_a_minimised_window_the_cat_waits_on_its_pause_page()
    {
        var pilot = Kitten.Plays(3);
        Session.Pause(true);
        Session.Pause(false);
        // "Again" is on the pause page, so this press relies on the page having opened when the
        // window came back.
        pilot.Waits(0.6f).Presses("Again").Waits(1);
        Assert.False(Ui.isGamePaused);
    }

    [Fact]
    public void Again_after_a_win_plays_the_same_level()
    {
        var pilot = Kitten.Plays(3);
        ThisLevel.taskNo = ThisLevel.totalTasks;
        ThisLevel.EndIfDone();

        // The text "(0/1)" shows that the count of the task has begun anew, and the saved number
        // below shows that the win has not moved him on.
        pilot.Collects().Presses("Again").Sees("top (0/1)");

        Assert.Equal(3, PrefManager.LevelNumber);
    }

    [Theory]
    [InlineData("No thanks")]
    [InlineData("Get it")]
    public void An_offer_is_made_once_in_a_level_whatever_the_answer(string answer)
    {
        // No offer may come in the first 50 seconds, and the next wait allows 12 more, so the
        // offer has to appear between the two.
        var pilot = Kitten.Plays(2).Waits(50);
        Assert.False(Ui.offers.vgpPanelEnabled);

        var mark = EventLog.Lines.Count;
        pilot.Sees("Get it", 12).Presses(answer);
        // A yes puts a power-up into the cat's mouth, which is thrown to get it out of the way. A
        // no must not be followed by an ad, and the mark keeps earlier ads out of that check.
        if (answer == "Get it")
            pilot.WaitsUntil(() => Picker.pickedItem is { isAbility: true }, 2).Smashes();
        else
            Assert.DoesNotContain("Displayed", Reported.After("Admob:", mark));
        pilot.WaitsUntil(() => Ui.IsPlayed).Waits(130).WaitsTillSheIsCalm();
        Assert.False(Ui.offers.vgpPanelEnabled);
        Assert.NotEqual(TeacherState.Idle, Teacher.TeacherState);
    }

    [Theory]
    [InlineData("Again")]
    [InlineData("the arcade machine")]
    [InlineData("a closed window")]
    public void A_power_up_that_was_paid_for_is_the_cats_until_it_is_thrown(string after)
    {
        var pilot = Kitten.Plays(3, saved: () => ConstantCat.VGPTime = 5);
        pilot.Sees("Get it", 30).Presses("Get it").WaitsUntil(() => Picker.pickedItem is { isAbility: true }, 2);
        // Kinds are compared and not objects, because the item may be built anew when the scene is
        // loaded again.
        var kind = Picker.pickedItem!.Get<PowerupTrigger>()!.abilityType;
        if (after == "Again")
            pilot.Presses("Pause").Waits(0.6f).Presses("Again").Waits(1);
        else if (after == "the arcade machine")
            pilot.UsesPlace("Play for free").Sees("Watch him").Presses("Back").WaitsUntil(() => SceneNames.GamePlayCat.IsActive()).Waits(1);
        else
            pilot.IsKilled("GamePlayCat").Waits(1).Presses("Play");

        pilot.WaitsUntil(() => Picker.pickedItem is { isAbility: true }, 15);
        Assert.Equal(kind, Picker.pickedItem!.Get<PowerupTrigger>()!.abilityType);
        // Once thrown, the power-up is used up: after another restart and four seconds, the mouth
        // must still be empty.
        pilot.Smashes().WaitsTillSheIsCalm().Presses("Pause").Waits(0.6f).Presses("Again").Waits(4);
        Assert.False(Picker.m_Pick);
    }

    [Fact]
    public void Both_answers_to_an_offer_within_one_step_count_as_the_first()
    {
        var pilot = Kitten.Plays(2).Sees("Get it", 70).Waits(0.6f);
        var mark = EventLog.Lines.Count;
        // Both keys go down in the same step, Enter first. No ad may follow, so Enter has to count
        // as the refusal, and V has to be ignored.
        pilot.Hits(Key.Enter, Key.V).Waits(2);
        Assert.DoesNotContain("Displayed", Reported.After("Admob:", mark));
        Assert.True(Ui.IsPlayed);
    }

    [Fact]
    public void Without_an_ad_a_power_up_stays_and_a_hint_is_not_given()
    {
        var pilot = Kitten.Plays(1, saved: () => Ads.Settings.Fills = false);
        var balloon = World.FindAll<PowerupTrigger>().Single(each => each.Name == "Balloon");

        pilot
            .WalksTo(new Vector3(4.3f, 0, 16.3f))
            .LooksAt(balloon.Object)
            .Presses("Unlock")
            .Sees("Ad Not Available")
            .Presses("Hint")
            .Presses("Yes");

        Assert.False(Picker.m_Pick);
        Assert.True(balloon.ShinyVFX.Active);
        Assert.False(ThisLevel.Current!.taskOnHint);
        // The log is compared letter by letter, and the two places write the second event
        // differently: rAd2ndNotLoaded for the power-up, rad2ndNotLoaded for the hint.
        Assert.Equal("Tap rAdNotLoaded rAd2ndNotLoaded", Reported.After("Whiskrun:PowerUp:Balloon:"));
        Assert.Equal("Tap rAdNotLoaded rad2ndNotLoaded", Reported.After("Whiskrun:HintButton:"));
    }

    [Fact]
    public void The_arcade_is_free_once_and_as_the_last_task_still_ends_the_level()
    {
        var pilot = Kitten.Plays(5);
        // Without the second task, the visit to the arcade is the last thing to do, so the level
        // has to end on the way back from another scene.
        ThisLevel.tasks.RemoveAt(1);

        pilot.UsesPlace("Play for free").Sees("Watch him").Sees("Where is he?");
        var game = World.Find<HideAndSeek>()!;
        Assert.True(Screen.IsPortrait && ConstantCat.isInHideNSeekGame);
        // Hidden is the index of the box he is in, so the first click finds him whatever the seed
        // has chosen.
        pilot.Clicks(game.boxes[game.Hidden].Object).Sees("Found him").Sees("You found him once", 30).Waits(0.5f);
        PrefManager.LevelNumber = 5;
        pilot.Presses("Back to the house").WaitsUntil(() => SceneNames.GamePlayCat.IsActive()).Waits(1);

        Assert.Equal((1, false, false), (PrefManager.CompletedLevels, Screen.IsPortrait, ConstantCat.isInHideNSeekGame));
        pilot.UsesPlace("Play for an ad").WaitsUntil(() => Screen.IsPortrait);
        // The first Tap is the free game and has no ad after it. The second is the paid one, and
        // only that one loads and displays an ad.
        Assert.Equal("Tap Tap rAdLoaded rAdDisplayed", Reported.After("Whiskrun:HidenSeek:"));
    }

    [Fact]
    public void After_the_arcade_the_level_goes_on_with_the_hits_that_were_counted()
    {
        var pilot = Kitten.Plays(5);
        ThisLevel.taskNo = 1;
        // Two of three hits are entered by hand. The text "(2/3)" after the return shows that the
        // count outlives the change of scene.
        ThisLevel.Current!.done = 2;

        pilot.UsesPlace("Play for free").Sees("Watch him").Presses("Back").Sees("calms down (2/3)");
    }

    [Fact]
    public void Pausing_while_letting_go_of_E_at_the_arcade_machine_only_pauses()
    {
        var pilot = Kitten.Plays(5);
        pilot.GoesToPlace("Play for free").Holds(Key.E, () => Hand.Press(Key.Escape));
        Assert.True(Ui.isGamePaused);
        // Four seconds after the pause has ended, the house must still be in play, so the key let
        // go of earlier doesn't start the arcade late. The machine also still offers its free
        // game.
        pilot.Waits(1).Presses(Key.Escape).Waits(4);
        Assert.True(Ui.IsPlayed);
        pilot.Presses("Play for free").Sees("Watch him");
    }

    [Fact]
    public void Whoever_minimised_the_window_during_the_ad_still_gets_into_the_arcade_machine()
    {
        // With the free game already used, the machine asks for an ad. Ads then have to take their
        // time, or there would be no moment in which to minimise the window.
        var pilot = Kitten.Plays(5, saved: () => PrefManager.isPlayedMiniGameFree = true);
        Ads.Settings.Instant = false;

        pilot.UsesPlace("Play for an ad").Sees("SAMPLE AD");
        Session.Pause(true);
        Session.Pause(false);

        pilot.Sees("Take reward", 40).Presses("Take reward").Sees("Watch him");
    }

    [Fact, Film("cat-costumes")]
    public void Two_levels_fill_a_costume_and_once_claimed_she_changes_into_it()
    {
        var pilot = Kitten.Plays(1).BeginsFilm();
        Wins().Presses("Continue", 20).Waits(1.5f).Presses("Next").Waits(1);
        Wins().WaitsUntil(() => Hand.Find("Claim") != null, 20);
        // After the first level, Enter pressed "Continue" on this page. Now it must do nothing, or the new costume would be lost.
        pilot
            .Presses(Key.Enter)
            .Waits(1)
            .Presses("Claim")
            .Waits(1.5f)
            .Presses("Next")
            .WaitsUntil(() => ConstantCat.isCostumeChanging)
            .Watches(4.6f, frames: 6);

        pilot.WaitsUntil(() => Ui.IsPlayed);
        // Claiming has to do three things: add 1 to the list of owned costumes, mark costume 1 as
        // owned, and put it on her. The checks after this look for its model and its music.
        Assert.Equal(("0,1", 1, 1), (PrefManager.PurchaseCostumeNumber, PrefManager.GetCostumeData(1), Teacher.Costume));
        Assert.True(Teacher.characterCostumeHandler.Costumes[1].Active);
        Assert.Equal("music_school_bunny", Board.music.audioSource.Clip!.Name);
        pilot
            .Presses("Costumes")
            .Sees("She wears it")
            .Presses(Key.D3)
            .Sees("Win 4 levels to get it")
            .Waits(1)
            .Shows()
            .Presses(Key.D4)
            .Waits(1)
            .Shows();

        // Gives the shared pilot back, so that a win can begin a chain of presses.
        Pilot Wins()
        {
            ThisLevel.taskNo = ThisLevel.totalTasks;
            ThisLevel.EndIfDone();
            return pilot;
        }
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 3)]
    public void In_the_dressing_room_she_speaks_once_or_again_and_again_until_it_is_left(int costume, int times)
    {
        var pilot = Kitten.Plays(3).Presses("Costumes").Presses(Key.D1 + costume);
        var voice = Hub.costumeManager.audioSource;
        var (lines, before) = (0, 0f);
        // Counts the starts of a line after each step. A line starts when the position leaves 0 or
        // jumps back: the positions 0, 0.1, 0.2, 0.05 make two. That way a line that is repeated
        // without a gap is counted again.
        pilot.AfterStep = () =>
        {
            lines += voice.At > 0 && (before == 0 || voice.At < before) ? 1 : 0;
            before = voice.At;
        };

        // The second twelve seconds are spent outside the dressing room. A line spoken there would
        // push the count above the expected number.
        pilot.Waits(12).Presses(Key.Escape).Waits(12);

        Assert.Equal(times, lines);
    }

    [Theory]
    [InlineData(2, 599, false)]
    [InlineData(3, 900, true)]
    public void An_unlocked_costume_is_sold_only_for_its_price(int costume, int coins, bool isSold)
    {
        var pilot = Kitten.Plays(3);
        ConstantCat.CostumeBuy = true;
        PrefManager.CompletedLevels = 6;
        PrefManager.SetCostumeData(costume, 1);
        Economy.Wallet.currentCoins = coins;

        pilot.Presses("Costumes").Presses(Key.D1 + costume).Presses(Key.Enter);

        // With 900 coins costume 3 is bought and nothing is left, so the price is met exactly.
        // With 599 costume 2 is not sold, and the coins stay untouched.
        Assert.Equal((isSold, isSold ? 0 : coins), (Wardrobe.Has(costume), Economy.Wallet.currentCoins));
        // This Enter puts on a costume that was bought. If the sale was refused, it must change
        // nothing, and she keeps costume 0.
        pilot.Presses(Key.Enter).Presses(Key.Escape).WaitsUntil(() => Ui.IsPlayed);
        Assert.Equal(isSold ? costume : 0, Teacher.Costume);
    }

    [Fact]
    public void A_costume_that_was_declined_after_a_level_can_be_unlocked_by_an_ad_in_the_dressing_room()
    {
        var pilot = Kitten.Plays(3, saved: () => PrefManager.CompletedLevels = 1);
        // The costume is half full, so the one win below fills it and brings up the page on which
        // it can be declined.
        Teacher.characterCostumeHandler.costumeData[1].fillAmount = 0.5f;
        ThisLevel.taskNo = ThisLevel.totalTasks;
        ThisLevel.EndIfDone();

        pilot.Presses("No thanks", 20).Waits(1.5f).Presses("Menu").WaitsUntil(() => SceneNames.Menu.IsActive());
        Assert.False(Wardrobe.Has(1));
        // Goes straight back to the cat's scene, since the costume has to be found in the dressing
        // room and not on a page after a win.
        SceneNames.GamePlayCat.Load();
        pilot.Waits(4).Presses("Costumes").Presses(Key.D2).Presses("Unlock").Sees("Wear it");

        Assert.Equal([0, 1], CostumeScreen.GetPurchasedCostumes());
        Assert.Equal("Tap rAdLoaded rAdShow rAdDisplayed", Reported.After("Whiskrun:CharacterSelectionPanel:Bunny:rAd:"));
        Assert.Equal("Show NoThanks:Tap", Reported.After("Whiskrun:FillerScreen:"));
        Assert.StartsWith("Show Home:Tap Home:iAd", Reported.After("Whiskrun:LevelComplete:"));
    }

    [Fact]
    public void A_player_who_declines_the_costume_gets_no_ad_on_his_way_out()
    {
        var pilot = Kitten.Plays(3, saved: () => PrefManager.CompletedLevels = 1).Waits(10);
        (Rhythm.Settings.IsKept, Rhythm.Settings.QuietStart, Ads.Settings.Instant) = (true, 0, false);
        Teacher.characterCostumeHandler.costumeData[1].fillAmount = 0.5f;
        ThisLevel.taskNo = ThisLevel.totalTasks;
        ThisLevel.EndIfDone();

        pilot.Presses("No thanks", 20).Waits(1.5f).Presses("Menu").Waits(0.5f);
        // Ads are not instant here, so one that had been started would still be on the screen half
        // a second after "Menu".
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("SAMPLE AD"));
    }

    [Fact]
    public void Hide_and_seek_from_the_chapter_panel_leads_back_there_and_the_panel_to_the_menu()
    {
        var pilot = Kitten.Plays(3);
        // Loading the scene with isGameStarted off opens the chapter panel instead of a level.
        ConstantCat.isGameStarted = false;
        SceneNames.GamePlayCat.Load();

        pilot.Presses("Hide and seek").Sees("Watch him").Presses("Back").Sees("Whiskrun");

        Assert.Equal((true, false), (Ui.miniGameAdBtn.Active, Ui.isLevelStarted));
        pilot.Waits(1).Presses("Menu").WaitsUntil(() => SceneNames.Menu.IsActive());
    }

    [Fact]
    public void The_settings_open_over_the_pause_turn_the_music_down_and_give_the_game_back()
    {
        var pilot = Kitten.Plays(3).Presses("Pause").Waits(0.5f).Presses("Settings").Waits(0.5f);

        pilot.Clicks(Ui.settings.backgroundMusicSlider.Object).Presses("Privacy").Waits(0.5f);
        // The pages lie on top of each other and close in turn: the first Escape shuts the privacy
        // page, the second the settings, and "Keep going" ends the pause.
        pilot.Presses(Key.Escape).Waits(0.5f).Presses(Key.Escape).Waits(0.5f).Presses("Keep going").Waits(0.5f);

        Assert.Equal((true, 1f), (Ui.IsPlayed, Time.Scale));
        Assert.InRange(Board.BgAudioSource().Volume, 0.3f, 0.45f);
        Assert.Equal("PrivacyPolicyOkPressed", Reported.After("Whiskrun:SettingPopup:"));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)] // to the teacher, who has to be scratched; free, because its words are those of the task
    public void A_hint_lays_paw_prints_from_the_cat_to_what_it_marks_and_is_paid_once(int level)
    {
        var pilot = Kitten.Plays(level);
        Assert.Empty(Prints());

        // She has to stand still, because in level 2 she is the goal whose distance from the last
        // print is measured.
        Teacher.StopAI();
        // From this end of the hall, the cat can't see her.
        Cat.Position = level == 2 ? new(7.4f, 0.02f, 17) : new(8.6f, 0.02f, 22);
        // The hint is free while the cat can see a mug.
        pilot.AimsAt(() => Cat.Head.Position + new Vector3(0.1f, 1, 0)).Waits(0.6f).Presses("Hint");
        if (level == 1)
            pilot.Presses("Yes");
        pilot.WaitsUntil(() => Prints().Any(), 2).Waits(0.5f).Shows();

        var goals =
            level == 2 ? [Hub.teacher] : ThisLevel.Current!.taskRelatedItems!.AllInChildren<HintMark>().ConvertAll(mark => mark.Object);
        // The prints must begin within 1 of the cat and end within 1.5 of the nearest goal. In
        // level 1 any marked thing of the task will do.
        Assert.InRange(Vector3.Distance(Prints().First().Position, Cat.Position), 0, 1);
        Assert.InRange(goals.Min(goal => Vector3.Distance(goal.Position, Prints().Last().Position)), 0, 1.5f);
        // The hint has been given once, so asking again must not bring up the question about an
        // ad.
        pilot.Presses("Hint").Waits(0.2f);
        Assert.DoesNotContain("Watch an ad?", pilot.Reads);

        static IEnumerable<SceneObject> Prints() => World.Find<HintTrail>()!.prints.Where(print => print.Active);
    }

    [Fact]
    public void Under_a_board_the_jump_says_why_it_fails()
    {
        var pilot = Kitten.Plays(1);
        // The board hangs 0.75 above the cat's feet, which leaves room to stand but not to jump.
        var board = World.Place(new SceneObject { Position = Cat.Position + new Vector3(0, 0.75f, 0) });
        board.Add(new BoxCollider { Size = new(1, 0.05f, 1) });

        pilot.Waits(0.2f).Presses(Key.Space).Sees("There's no room to jump here", 1);
    }

    [Fact]
    public void The_wardrobe_stays_shut_while_a_mug_flies()
    {
        Kitten.Plays(1).Fetches(ItemsEnums.Mug).Throws().Presses(Key.C).Waits(0.5f);

        Assert.False(ConstantCat.isStorePanelActive);
    }

    [Fact]
    public void A_pause_silences_the_paws_of_cat_and_dog()
    {
        var pilot = Kitten.Plays(4).WaitsUntil(() => Dog.dogWalkAudioSource.Volume > 0, 30);
        // W stays held through the pause. The steps must therefore stop because of the pause, not
        // because the cat was told to stand still.
        Hand.Hold(Key.W);
        pilot.Waits(0.3f);
        Assert.True(Board.playerFootstepsSource!.IsPlaying);

        pilot.Presses("Pause").Waits(0.2f);

        Assert.Equal((false, 0f), (Board.playerFootstepsSource!.IsPlaying, Dog.dogWalkAudioSource.Volume));
    }

    [Theory]
    [InlineData("Later")]
    [InlineData("Try now")]
    public void After_the_result_the_cat_game_is_offered_and_a_no_leads_on_without_an_ad(string answer)
    {
        var pilot = Pilot.InTheMenu().WaitsForAnAd();
        var paid = Coins() + Constant.REWARDS.LEVELCOMPLETECOINS;
        Saved.UnlockedLevel(1).Value = Constant.CatPopUpLevel;

        // The offer must not cover the result, even after four seconds. It comes only with "Next",
        // and then within 0.1.
        Assert.DoesNotContain("Fancy being her cat?", pilot.HasWon(Constant.CatPopUpLevel).Sees("Perfect prank!").Waits(4).Reads);
        var mark = EventLog.Lines.Count;
        pilot.Presses("Next").Sees("Fancy being her cat?", within: 0.1f).Presses(answer);
        pilot.WaitsUntil(() => SceneNames.GamePlayCat.IsActive() || SceneNames.LoadingScene.IsActive());
        if (answer == "Later")
            Assert.DoesNotContain("Displayed", Reported.After("Admob:iAd:", mark));
        // Whatever the answer, the next level is unlocked and the reward is paid, since the offer
        // comes after the win has been booked.
        Assert.Equal((Constant.CatPopUpLevel + 1, paid), (Saved.UnlockedLevel(1).Value, Coins()));

        // These are the coins of the house's own inventory, not those of Economy.Wallet, which the
        // cat's tests use elsewhere.
        static int Coins() => Gloomhall_5.InventoryList.instance!.localInventory.currentCoins;
    }

    [Theory, Film("cat-offer-{0}-{3}")]
    [InlineData(0, "Try now", 1, 0)]
    [InlineData(4000, "Try now: 100 coins", 0, 3900)]
    [InlineData(4000, "Try now", 0, 4000, true)]
    public void The_offer_at_the_end_of_a_level_of_the_house_costs_what_the_tile_does(
        int coins,
        string button,
        int ads,
        int left,
        bool isFree = false
    )
    {
        // The rows cover three ways to pay: without coins he watches one ad, with 4000 he pays 100
        // and keeps 3900, and on a free visit he keeps them all and sees no ad.
        var pilot = Pilot.InTheMenu(() => PrefManager.FirstGameLaunchWhiskrunInterval = isFree ? 2 : 0).WaitsForAnAd();
        Economy.Wallet.currentCoins = coins;
        Constant.CurrLevel = Constant.CatPopUpLevel;
        SceneNames.LevelCompleteFail.Load();
        var mark = EventLog.Lines.Count;

        pilot
            .Presses("Home")
            .Sees("Fancy being her cat?")
            .Waits(0.6f)
            .Shows()
            .Presses(button)
            .WaitsUntil(() => SceneNames.GamePlayCat.IsActive());

        Assert.Equal((false, left), (PrefManager.FirstGameLaunch, Economy.Wallet.currentCoins));
        // The log is split into words and only exact matches count, so rAdDisplayed would not be
        // counted as rAdDisplay.
        Assert.Equal(ads, Reported.After("Gameplay:CatPopUp:", mark).Split(' ').Count(e => e == "rAdDisplay"));
    }

    [Fact]
    public void A_player_with_few_coins_can_pay_with_them_without_a_connection()
    {
        var pilot = Pilot.InTheMenu(() => PrefManager.FirstGameLaunchWhiskrunInterval = 0);
        // No ad can be had without a connection, so the button with the price has to be there
        // although he owns only 300 coins.
        Device.IsOnline = false;
        Economy.Wallet.currentCoins = 300;
        Constant.CurrLevel = Constant.CatPopUpLevel;
        SceneNames.LevelCompleteFail.Load();

        pilot.Presses("Home").Presses("Try now: 100 coins").WaitsUntil(() => SceneNames.GamePlayCat.IsActive());

        Assert.Equal(200, Economy.Wallet.currentCoins);
    }
}
