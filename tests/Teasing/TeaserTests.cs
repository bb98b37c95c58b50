/*
 * Plays the teaser mode from outside through a pilot, who presses, hits, flicks and waits in game
 * time, then compares what the game shows, saves and reports. A test opens a game with Starts,
 * Teases or InTheMenu; the setup passed to Teases or InTheMenu writes saved preferences. Reaction
 * names the state she is in, and Teaser, TeaserModeHealth, Time and Session are static, so checks
 * must follow the pilot's last step directly. Many waits sit just before or after a limit in the
 * game, so changing one moves the limit that is tested. Checks on several values compare tuples,
 * so a failure shows them together.
 */
using Content.Teaser;
using static Tests.Pilot;
using static Tests.TeaserPropTests;

namespace Tests;

public class TeaserTests
{
    /// <summary>
    /// True while she can't be played with: after a fall, after a fifth blow to a leg, and once
    /// "Time is up" is showing.
    /// </summary>
    static bool IsBlocked => TeaserModeUIController.isItemApplying;

    [Fact]
    public void A_newcomer_learns_five_steps_and_after_a_minute_is_sent_into_the_story()
    {
        // The first Escape opens the pause page and the second closes it. The flick that follows
        // would slap her in free play, but here the lesson is still on the belly, so the reaction
        // has to stay SeeingNails.
        var pilot = Starts("GamePlayTeaserMode").Presses(Key.Escape).Sees("Keep teasing").Presses(Key.Escape).Flicks(-1, 60);
        Assert.Equal((false, false, "SeeingNails"), (Teaser.IsCovered, Teaser.IsAnyObjectEnabled, Reaction));

        pilot.LearnsToTease().Waits(0.6f);
        // The reports must come in exactly this order, and each step has to complete before the
        // next one starts.
        Assert.Equal(
            "HitOnBelly:Start HitOnBelly:Complete HitOnFace:Start HitOnFace:Complete SlapOnFace:Start SlapOnFace:Complete "
                + "SelectChalk:Start SelectChalk:Complete HitChalkOnFace:Start HitChalkOnFace:Complete",
            Reported.After("TeaserMode:Tutorial:")
        );
        // The lesson costs her nothing: 40 is full health, although in free play a single punch on
        // the face takes 5.
        Assert.Equal(40, TeaserModeHealth.health);

        // She lets a prop play out before she shows him the door.
        pilot.Waits(57f).Presses("Bees").Waits(9f);
        // By now 0.6 + 57 + 9 = 66.6 seconds have passed since the lesson, more than the minute,
        // yet the popup must wait for the bees to finish.
        Assert.Equal((false, "HoneyBeeReaction"), (Teaser.timeOverPopup.Active, Reaction));
        pilot.Sees("Time is up", within: 3);
        Assert.Equal("YourTimeIsOver", Reaction);
        pilot.Waits(1.5f).Waits(25f);
        // After 26.5 seconds without input she is still at rest. In free play she would have
        // yawned after about ten, so the popup also stops the idle states.
        Assert.Equal((true, "Rest"), (IsBlocked, Reaction));
        // Minimising the window doesn't put the pause page over "Time is up".
        Session.Pause(true);
        Session.Pause(false);
        Assert.False(Teaser.PauseScreen_.Active);
        pilot.Presses("Sneak in").Waits(0.5f);
        // The teaser's pause page must not come up over the story and stop it when the player comes back to the window.
        Session.Pause(true);
        Session.Pause(false);
        Assert.Equal(1, Time.Scale);
        pilot.ReadsTheStory().WaitsUntil(() => SceneNames.LoadingScene.IsActive());
        Assert.Equal((1, false), (Constant.CurrLevel, PreferenceManager.GetIsGamePlayedFirstTime()));
    }

    [Fact]
    public void The_lesson_can_be_left_at_any_time()
    {
        var pilot = Starts("GamePlayTeaserMode").Sees("belly").Waits(1);
        // During the lesson there is no Back button, which leaves Escape as the way to the pause
        // page.
        Assert.Null(Hand.Find("Back"));
        pilot.Presses(Key.Escape).Presses("Home").Presses("Leave").WaitsUntil(() => SceneNames.LevelSelectionScreen.IsActive(), within: 10);
    }

    [Fact]
    public void Whoever_takes_a_prop_before_the_lesson_is_over_needs_no_lesson()
    {
        var pilot = Starts("GamePlayTeaserMode").Sees("belly").Waits(1).Presses("Egg").Hits(Constant.TAG.FACE).Waits(0.5f);
        Assert.Equal((false, "EggOnFace"), (Teaser.Tutorial_.Active, Reaction));
        // The same pilot saw "belly" a moment ago, so Reads holds what is on the screen now and
        // not all that he has read.
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("belly"));
    }

    [Fact]
    public void A_player_who_has_come_to_a_third_level_may_stay_as_long_as_he_likes()
    {
        var pilot = Teases(() =>
        {
            // With this value he still gets the lesson that LearnsToTease goes through, so what
            // sets him apart from the newcomer is the level he has reached.
            PreferenceManager.SetTeaserModeFirstEntry(1);
            PreferenceManager.setLevelLockingIndexEP(2, 3);
        });
        Assert.DoesNotContain("Time is up!", pilot.LearnsToTease().Waits(70f).Reads);
    }

    [Fact]
    public void He_may_leave_in_the_very_step_of_a_brush_stroke()
    {
        // Ten fresh games, each left one frame later than the last, so that one of them hits the
        // frame of the stroke. There is no assertion: the half second after leaving gives late
        // callbacks time to throw, and that would fail the test.
        for (var step = 24; step <= 33; step++)
        {
            var pilot = Teases().Presses("Paint").Waits(step * Time.RealDelta);
            Teaser.ReturnToMainMenu();
            pilot.Waits(0.5f);
        }
    }

    [Fact]
    public void A_trick_shows_on_the_bar_though_her_health_is_full()
    {
        var pilot = Pilot.Teases();
        pilot.Presses("Egg").Hits(Constant.TAG.FACE).Waits(1.5f);
        Assert.Equal(TeaserModeHealth.teacherInitialHealth, TeaserModeHealth.health);
        // Health is back at its full value while the bar is partly filled, so the bar can't be a
        // plain picture of health.
        Assert.InRange(World.Find<HealthBar>()!.fill.FillAmount, 0.3f, 0.85f);
    }

    [Fact]
    public void After_a_prank_she_can_take_less_than_before()
    {
        var pilot = Teases().Hits("Face").Hits("Face").Hits("Face").Waits(1.5f);
        var bar = World.Find<HealthBar>()!.fill;
        // Kept as a number, because the same bar is read again after the shock.
        var before = bar.FillAmount;
        pilot.Presses("Shock").WaitsForHer().Waits(0.5f);
        Assert.InRange(bar.FillAmount, 0.1f, before - 0.05f);
    }

    /// <summary>
    /// Health starts at 40. A face blow takes 5, so seven leave 5 and the eighth uses up the rest:
    /// she falls and is refilled to 40. A body blow takes 3: 40 - 13 * 3 = 1, and the fourteenth
    /// fells her. A leg blow takes 1, and the fifth brings the high hit, which blocks. The chair
    /// costs nothing.
    /// </summary>
    [Theory]
    [InlineData("Face", 1, 35, "PunchOnFace", false)]
    [InlineData("Face", 7, 5, "PunchOnFace", false)]
    [InlineData("Face", 8, 40, "Fall", true)]
    [InlineData("Body", 13, 1, "PunchOnBelly", false)]
    [InlineData("Body", 14, 40, "Fall", true)]
    [InlineData("LeftLeg", 4, 36, "LeftFootLowHit", false)]
    [InlineData("LeftLeg", 5, 35, "LeftFootHighHit", true)]
    [InlineData("RightLeg", 5, 35, "RightFootHighHit", true)]
    [InlineData("Chair", 1, 40, "IDLE", false)]
    public void Bare_hits_wear_her_down(string zone, int hits, int health, string reaction, bool blocks)
    {
        Teases();
        // The controller is called directly and no time passes between blows, so the numbers
        // depend on the count of hits alone.
        for (var i = 0; i < hits; i++)
            Teaser.teaserAnimationController.PlayRelatedAnimations(zone, TeaserAnimationController.BareHand);
        Assert.Equal((health, reaction, blocks), (TeaserModeHealth.health, Reaction, IsBlocked));
    }

    [FactForBoth]
    public void Clicks_find_each_part_of_her_and_a_flick_slaps_only_towards_her()
    {
        var pilot = Teases();
        foreach (
            var (zone, reaction) in new[]
            {
                ("Body", "PunchOnBelly"),
                ("LeftLeg", "LeftFootLowHit"),
                ("RightLeg", "RightFootLowHit"),
                ("Face", "PunchOnFace"),
            }
        )
        {
            pilot.Hits(zone).Waits(0.1f);
            Assert.Equal(reaction, Reaction);
            // She has to be back at rest before the next zone is hit, or its reaction would be
            // mixed up with this one.
            pilot.Waits(0.7f).Waits(1f);
        }
        // None of these may slap: the first two go away from her, since side and movement have the
        // same sign, and the third is too short. Below, 16 is enough where 10 was not.
        pilot.Flicks(1, 60).Flicks(-1, -60).Flicks(-1, 10);
        Assert.StartsWith("Rest", Reaction);
        pilot.Flicks(-1, 16);
        Assert.Equal("SlapFromLeft", Reaction);
        pilot.Waits(0.8f).Flicks(1, -60);
        Assert.Equal(("SlapFromRight", 4), (Reaction, Teaser.teaserAnimationController.countOfHits));
        pilot.Waits(2f);
    }

    [Fact, Film("teaser-fall")]
    public void She_looks_worse_with_each_blow_falls_and_is_left_alone_for_five_seconds()
    {
        var pilot = Teases().Hits("Face").Hits("Face").Hits("Face").Waits(2f);
        Assert.Equal("RestRuffled", Reaction);
        pilot.Hits("Face").Hits("Face").Hits("Face").Waits(2f).BeginsFilm().Shows();
        Assert.Equal("RestBattered", Reaction);
        // Six face blows have left 40 - 30 = 10, so at 3 a blow the fourth body hit should fell
        // her.
        while (!IsBlocked)
            pilot.Hits("Body");
        pilot.Watches(4f, frames: 10).Waits(0.4f).Hits("Face");
        // The face was hit 4.4 seconds into the fall. Health of 40 and not 35 shows that she was
        // refilled and that the blow didn't count.
        Assert.Equal(("Fall", 40), (Reaction, TeaserModeHealth.health));
        pilot.Waits(1f);
        Assert.False(IsBlocked);
    }

    [Fact, Film("teaser-bored")]
    public void Left_alone_she_yawns_and_knocks_and_a_tap_gives_the_view_back()
    {
        // The kick restarts the idle time. At 9.5 seconds she must still be resting, and the yawn
        // has to come within the next two.
        var pilot = Teases().Hits("LeftLeg").Waits(9.5f).BeginsFilm();
        Assert.Equal("Rest", Reaction);
        pilot
            .WaitsUntil(() => Reaction == "Yawn", within: 2)
            .Waits(1.2f)
            .Shows()
            .WaitsUntil(() => Reaction == "Knock", within: 8.5f)
            .Waits(0.7f)
            .Watches(3.9f, 8);
        // The knock narrows the view from 60 to 54 degrees, and the next hit has to bring it back.
        Assert.Equal(54, Camera.Main!.FieldOfView, 0.1f);
        pilot.Hits("Face").Waits(2f);
        Assert.Equal(60, Camera.Main.FieldOfView, 0.1f);
    }

    [Fact]
    public void Every_state_ends_by_itself()
    {
        var pilot = Teases();
        foreach (var state in Enum.GetValues<TeaserModeAnimations>().Except([TeaserModeAnimations.RevolvingChairReaction]))
        {
            // Sets the idle clock far back, so that a yawn can't cut in while a state is given up
            // to 12 seconds to end. It has to be done again for every state, because the clock
            // keeps running.
            TeaserModeUIController.timeForCheckNoInput = -100;
            Teaser.teaserAnimationController.PlaySpecificAnimation(state);
            pilot.Waits(0.5f);
            Assert.Equal(state.ToString(), Reaction);
            pilot.WaitsUntil(() => Reaction.StartsWith("Rest"), within: 12);
        }
    }

    // -- stock and shop

    [Theory]
    [InlineData("quit")]
    [InlineData("killed")]
    public void Coins_and_eggs_agree_when_the_game_ends_with_the_shop_open(string how)
    {
        // The 30 coins pay for exactly three purchases at 10 each, so the wallet must end at 0.
        var pilot = Teases(() => PreferenceManager.CoinsBalance = 30).Presses("Egg").Hits("Face").WaitsForHer().Presses("Shop").Waits(0.5f);
        pilot.Presses("Buy Egg").Presses("Buy Egg").Presses("Buy Egg");
        Assert.Equal(0, Time.Scale);
        _ = how == "quit" ? pilot.Restarts("GamePlayTeaserMode") : pilot.IsKilled("GamePlayTeaserMode");
        pilot.Waits(1.2f);
        // The wallet, the saved stock and the number on the button are compared together after the
        // reload; coins spent without the eggs, or the reverse, would show here.
        Assert.Equal((0, 7, "7"), (Economy.Wallet.currentCoins, Saved("Egg"), Teaser.Quantity[0].Text));
    }

    [Fact]
    public void An_empty_prop_opens_the_shop_and_too_few_coins_buy_nothing()
    {
        // The first burger uses up the stock, so the second press opens the shop. Chalk is taken
        // in between to show that the shop also empties his hand.
        var pilot = Teases(() => PreferenceManager.CoinsBalance = 39).Presses("Burger").WaitsForHer().Presses("Chalk").Presses("Burger");
        Assert.Equal((true, false), (Teaser.StorePanel.Active, Teaser.IsAnyObjectEnabled));
        // Too few coins lead on to the coins panel, so one Escape leaves that and the next leaves
        // the shop.
        pilot.Presses("Buy Burger").Waits(0.5f).Presses(Key.Escape).Waits(0.5f).Presses(Key.Escape).Waits(0.5f);
        Assert.Equal((39, 0, false, 1f), (Economy.Wallet.currentCoins, Saved("BurgerBomb"), Teaser.IsCovered, Time.Scale));
        Assert.Equal(MenuStates.TEASER_MODE, BackButtonHandler.Instance!.currentState);
        Assert.Equal("Show BurgerBomb_Tap:NotEnoughCoins:ShowInApp", Reported.After("TeaserMode:Store:"));
    }

    [Fact]
    public void Back_from_the_coins_leads_to_the_props_and_only_then_to_her()
    {
        var pilot = Teases().Presses("Shop").Waits(0.5f);
        var shop = World.Find<TeaserStoreManager>()!;
        shop.ShowPurchaseCoinsPanel();

        shop.GoBack();
        pilot.Waits(1f);
        Assert.Equal((false, true), (StoreMenu.Instance!.storeTabsMenu.Active, Teaser.StorePanel.Active));

        pilot.Presses(Key.Escape).Waits(0.5f);
        Assert.Equal((false, MenuStates.TEASER_MODE), (Teaser.IsCovered, BackButtonHandler.Instance!.currentState));
    }

    const string OneEgg = """{"Name":"Egg","index_":0,"quantity":1,"price":10}""";

    /// <summary>
    /// The first two rows give the saved text as it is; in the last two it is built from the number
    /// of entries.
    /// </summary>
    [Theory]
    [InlineData("[{oops", 0, "0")]
    [InlineData("[]", 0, "0")]
    [InlineData("", 1, "1")]
    [InlineData("", 15, "1")]
    public void A_list_that_is_damaged_short_or_long_opens_the_mode_and_is_kept(string text, int entries, string eggs)
    {
        if (entries > 0)
            text = $"[{string.Join(',', Enumerable.Repeat(OneEgg, entries))}]";
        var pilot = Teases(() =>
        {
            PreferenceManager.SetTeaserPropsProgress(text);
            PreferenceManager.CoinsBalance = 500;
        });
        Assert.Equal(eggs, Teaser.Quantity[0].Text);
        pilot.Presses("Chalk").Hits("Face").WaitsForHer().Presses("Shop").Waits(0.5f);
        // The spin is on sale only when the list is long enough to reach it: 15 entries are, while
        // one or none are not.
        Assert.Equal(entries > 12, Hand.Find("Buy Spin") != null);
        pilot.Presses(Key.Escape);
        // Using chalk and opening the shop must not write over a list that doesn't have the
        // expected length.
        Assert.Equal(text, PreferenceManager.GetTeaserPropsProgress());
    }

    // -- getting in and out

    [Fact]
    public void The_menu_leads_in_and_without_an_ad_our_own_panel_holds_the_way_out()
    {
        var pilot = InTheMenu(() => PreferenceManager.SetTeaserModeFirstEntry(0)).WaitsForAnAd().Presses("Chair");
        // Has to come after WaitsForAnAd, which needs an ad to arrive. From here on none do, so
        // leaving falls back on the game's own panel.
        Ads.Settings.Fills = false;
        pilot.WaitsUntil(() => SceneNames.GamePlayTeaserMode.IsActive()).Waits(1.5f).Presses(Key.Escape).Waits(0.5f).Presses(Key.Escape);
        pilot.Presses(Key.H).Waits(0.5f).Presses("Stay");
        Assert.Equal((false, 1f), (Teaser.IsCovered, Time.Scale));

        pilot.Presses("Dance").Presses(Key.H).Presses("Leave").Sees("Also from Farvale").Waits(5f);
        Assert.Equal((true, 0f, 1f), (SceneNames.GamePlayTeaserMode.IsActive(), Time.Scale, Music.Volume));
        pilot.Presses("Close").Waits(1.7f);
        // The scene changes between 1.7 and 2.2 seconds after the panel is closed.
        Assert.True(SceneNames.GamePlayTeaserMode.IsActive());
        pilot.WaitsUntil(() => SceneNames.IntermediateToMenu.IsActive(), within: 0.5f).WaitsUntil(() => SceneNames.Menu.IsActive());
    }

    [Fact]
    public void An_ad_pauses_the_room_but_not_the_wheel_and_a_shop_that_closes_leaves_it_paused()
    {
        var pilot = Teases();
        Teaser.fortuneWheel.ShowFortuneWheel();
        World.Find<IPausesForAd>()!.PauseForAd();
        pilot.Waits(30f);
        // Thirty seconds would be long enough for a yawn, so Rest shows that the room stood still,
        // and the pause page must not cover the wheel.
        Assert.Equal((false, "Rest"), (Teaser.PauseScreen_.Active, Reaction));

        pilot.Presses(Key.Escape).Presses("Shop");
        World.Find<IPausesForAd>()!.PauseForAd();
        pilot.Presses(Key.Escape);
        // Closing the shop normally sets time going again. After an ad's pause it must stay at 0
        // until he presses "Keep teasing".
        Assert.Equal((false, 0f), (Teaser.StorePanel.Active, Time.Scale));
        pilot.Presses("Keep teasing");
        Assert.Equal(1, Time.Scale);
    }
}
