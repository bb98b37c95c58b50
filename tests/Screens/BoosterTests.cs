/*
 * Plays levels with a scripted pilot to check how boosters are offered, paid for, used and carried
 * over, and what each does to the neighbour. Tests of the offer go through Offered, which reaches
 * the popup as a player would. Tests of an effect call Use, which enables a booster directly,
 * without popup or ad. The offer depends on static state, such as Constant.boosterShownInLevel and
 * the stored tutorial preference, so the helpers set it before the popup can appear.
 */
using Gloomhall_5;
using static Tests.Helps;

namespace Tests;

public class BoosterTests
{
    static NeighbourController She => Hub.neighbourController;
    static bool IsSpellbound => Hub.boosterController!.isBoosterState;

    /// <summary>
    /// Clearing boosterShownInLevel makes an offer possible in this level. With isFirst the stored
    /// mark of the tutorial is deleted too, so the free first booster is offered. Otherwise the
    /// preference stays as Plays left it. The pilot returns with the popup open and the game
    /// paused.
    /// </summary>
    internal static Pilot Offered(bool isFirst)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache");
        pilot.MeetsBoosters = true;
        Constant.boosterShownInLevel = false;
        if (isFirst)
            Preferences.Delete("BoosterTutorial");
        return pilot.Sees("A trick up your sleeve").BeginsFilm().Waits(0.6f).Shows();
    }

    /// <summary>Lets the level offer its boosters now, and takes one for an ad.</summary>
    internal static Pilot TakesOne(Pilot pilot)
    {
        // The popup is opened directly here, so the caller can be anywhere in a level. The second
        // booster is chosen and its ad accepted, and the time scale of 1 shows that the popup has
        // let the game go on.
        pilot.MeetsBoosters = true;
        Constant.boosterShownInLevel = false;
        Hud.ShowBoosterPopup();
        pilot.Sees("A trick up your sleeve").Waits(0.6f).Presses(Key.D2).Presses("Yes").WaitsUntil(() => Time.Scale == 1);
        // Switched off again, so that no further offer interrupts what the caller does next.
        pilot.MeetsBoosters = false;
        return pilot;
    }

    /// <summary>
    /// Adds the booster to the hub's own object and enables it at once. No button is pressed and no
    /// debt or brewing time is involved, so a test can cast at an exact moment.
    /// </summary>
    static T Use<T>()
        where T : Booster, new()
    {
        var booster = Hub.Object.Add(new T());
        booster.EnableBooster();
        return booster;
    }

    /// <summary>
    /// The help page behind the question mark is closed first, and the game must still be paused
    /// then. B is pressed twice in a row, yet a single spell may exist. The tutorial then counts as
    /// shown and the button is gone, but it returns within 21 seconds.
    /// </summary>
    [Fact, Film("booster-first")]
    public void The_first_booster_is_free_taught_and_comes_back()
    {
        var pilot = Offered(isFirst: true).Presses("?").Waits(3.5f).Shows().Presses(Key.Escape);
        Assert.Equal(0, Time.Scale);
        pilot.Presses(Key.D1).Sees("booster is ready").Waits(0.6f).Shows().Presses(Key.B).Presses(Key.B);
        pilot.WaitsUntil(() => !Hud.IsShown).WaitsUntil(() => Hud.IsShown).Waits(1).Shows().HasHisControls();
        Assert.Single(World.FindAll<BoosterSpell>());
        Assert.Equal((true, null), (PreferenceManager.IsBoosterTutorialShown(), Hand.Find("Booster")));
        pilot.WaitsUntil(() => Hand.Find("Booster") != null, 21);
    }

    /// <summary>
    /// The pilot doesn't meet boosters during the first 62 quiet seconds, so an offer that falls
    /// due then isn't seen. If it were counted anyway, it would use up the last of the three offers
    /// in the hour, and the popup would not appear after the restart.
    /// </summary>
    [Fact]
    public void An_offer_that_nobody_saw_does_not_keep_a_booster_away()
    {
        var pilot = Pilot.Starts("Menu").KnowsTheHelps();
        PreferenceManager.Player_Energy = 20;
        Pilot.Choose("Ep3Lvl5Moustache");
        // The menu's gift and the ad after "Again" count as offers too, so this leaves room for one more.
        Rhythm.Settings = new()
        {
            QuietStart = 0,
            OffersApart = 0,
            MostInAnHour = 3,
        };
        pilot.Presses("Sneak in", within: 30).WaitsUntil(() => Hud.IsQuiet, 60).Waits(62);
        pilot.MeetsBoosters = true;
        pilot.Presses(Key.Escape).Presses("Again").Presses("Sneak in", within: 30).Sees("A trick up your sleeve", 60);
    }

    /// <summary>
    /// Escape leaves the lesson without casting. No spell may exist then, and the button must still
    /// cast the booster afterwards.
    /// </summary>
    [Fact]
    public void The_first_booster_need_not_be_wasted()
    {
        var pilot = Offered(isFirst: true).Presses(Key.D1).Sees("booster is ready").Presses(Key.Escape).HasHisControls();
        Assert.Empty(World.FindAll<BoosterSpell>());
        pilot.Presses("Booster").WaitsUntil(() => World.Find<BoosterSpell>() != null, 5);
    }

    [Fact]
    public void A_level_can_be_begun_again_while_a_booster_holds_her()
    {
        var pilot = Offered(isFirst: true).Presses(Key.D1).Sees("booster is ready").Waits(0.6f).Presses(Key.B);
        pilot.WaitsUntil(() => !Hud.IsShown).WaitsUntil(() => Hud.IsShown).Waits(1);
        // The reference is taken before the restart, so that the same object can be followed. It
        // must be disabled at once, while the old scene still stands, and be gone when that scene
        // has been replaced.
        var booster = World.Find<Booster>()!;
        pilot.Presses(Key.Escape).Presses("Again");
        Assert.False(booster.isBoosterEnabled);
        pilot.WaitsUntil(() => !booster.Exists());
    }

    /// <summary>
    /// The first ad is closed early, so he gets nothing: the popup still holds the game at 0 and
    /// availableBooster stays -1. The second ad is watched to its end. B has no effect 6 seconds
    /// later, because the booster is still brewing. After it has worked, 21 more seconds must not
    /// bring the button back, unlike the first, free booster.
    /// </summary>
    [Fact, Film("booster-for-an-ad")]
    public void Later_boosters_cost_an_ad_brew_for_a_while_and_work_once()
    {
        var pilot = Offered(isFirst: false);
        Ads.Settings.ClosedEarly = true;
        pilot.Presses(Key.D2).Presses("Yes").Waits(2);
        Assert.Equal((0, -1), (Time.Scale, Hub.availableBooster));
        Ads.Settings.ClosedEarly = false;
        pilot.Presses(Key.D2).Presses("Yes");
        // A picture that is missing would be a white square.
        Assert.All(Hud.boosterLoadingBtn.AllInChildren<Image>(activeOnly: true), image => Assert.NotNull(image.Picture));
        pilot.WaitsUntil(() => Time.Scale == 1).HasHisControls().Waits(6).Shows().Presses(Key.B);
        Assert.False(IsSpellbound);
        pilot.Presses("Booster").WaitsUntil(() => IsSpellbound).WaitsUntil(() => !IsSpellbound, 40).Waits(21).HasHisControls();
        Assert.Null(Hand.Find("Booster"));
        Assert.Single(EventLog.Lines, line => line.EndsWith("BoosterPopup:Show"));
    }

    /// <summary>
    /// The booster must survive two kinds of break: beginning the level again, and restarting the
    /// whole game. The debt in the till is settled when he uses it, so a later start doesn't hand
    /// it out again.
    /// </summary>
    [Fact]
    public void A_booster_that_he_has_not_used_comes_with_him_until_he_uses_it()
    {
        var pilot = Offered(isFirst: false).Presses(Key.D2).Presses("Yes").WaitsUntil(() => Time.Scale == 1).Waits(1);
        pilot.Presses(Key.Escape).Presses("Again").Presses("Sneak in", within: 30).WaitsUntil(() => Hud.IsQuiet, 60).Waits(1);
        Assert.NotNull(Hand.Find("Booster"));
        pilot.Restarts("Menu").Waits(1);
        Pilot.Choose("Ep3Lvl5Moustache");
        pilot.Presses("Sneak in", within: 30).WaitsUntil(() => Hud.IsQuiet, 60).Waits(1).Presses(Key.B).WaitsUntil(() => IsSpellbound);
        Assert.Null(Till.Owes(BoosterPopup.Debt));
    }

    [Fact]
    public void A_booster_can_be_turned_down_at_once_and_no_ad_follows()
    {
        var pilot = Offered(isFirst: false);
        // Remembers how long the log is now, so that ads displayed before the refusal don't count.
        var mark = EventLog.Lines.Count;
        pilot.Presses(Key.Escape).HasHisControls().Waits(13);
        Assert.Null(Hand.Find("Booster"));
        Assert.DoesNotContain("Displayed", Reported.After("Admob:iAd:", mark));

        // He has refused the booster for this level, however often he restarts it.
        pilot.Presses(Key.Escape).Presses("Again").Presses("Sneak in", within: 30).WaitsUntil(() => Hud.IsQuiet, 60).Waits(1);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("A trick up your sleeve"));
    }

    /// <summary>
    /// The numbers are weights, and a weight of 0 keeps a booster out of the bag. With 0, 4, 0, 0,
    /// 1 three are asked for, but two can be drawn, so the result has length 2.
    /// </summary>
    [Theory]
    [InlineData(new[] { 3, 3, 3, 3, 2 }, 3)]
    [InlineData(new[] { 5, 0, 1, 1, 1 }, 3)]
    [InlineData(new[] { 0, 4, 0, 0, 1 }, 2)]
    public void The_bag_gives_no_booster_twice_and_none_that_is_not_in_it(int[] probabilities, int offered)
    {
        Pilot.Among();
        var popup = new BoosterPopup { data = [.. probabilities.Select(p => new BoosterData { probability = p })] };
        for (var level = 0; level < 40; level++)
        {
            var drawn = popup.Draw(3);
            // Counts the different boosters with a weight above 0. As the whole length must be the
            // same number, a repeated booster or one of weight 0 would make one of the two checks
            // fail. The draw is random, hence the 40 rounds.
            Assert.Equal(offered, drawn.Distinct().Count(booster => probabilities[booster] > 0));
            Assert.Equal(offered, drawn.Length);
        }
    }

    /// <summary>
    /// She is moved to a spot that suits the booster, except in the tub case, where she stays where
    /// the level has put her. A place that the switch doesn't name, such as the front path, falls
    /// to its last arm.
    /// </summary>
    [Theory, Film("booster-{0}")]
    [InlineData("laughing", "Living")]
    [InlineData("sneezing", "Living")]
    [InlineData("dancing", "Living")]
    [InlineData("wednesday", "front path")]
    [InlineData("ice-bucket", "Piano")]
    [InlineData("laughing-in-the-tub", "where she is")]
    public void Each_booster_holds_her_and_then_lets_her_go_on_with_her_day(string kind, string where)
    {
        var pilot = OnTheDrive();
        if (where != "where she is")
            She.Object.MoveTo(
                where switch
                {
                    "Kitchen" => new(13.6f, 0, 22),
                    "Living" => new(3, 0, 18.6f),
                    "Piano" => new(2.6f, 0, 16.4f),
                    _ => new(8, 0, 32),
                },
                Turn.Yaw(200)
            );
        Booster _ = kind switch
        {
            "laughing" or "laughing-in-the-tub" => Use<LaughingGasBooster>(),
            "sneezing" => Use<SneezingGasBooster>(),
            "dancing" => Use<DancingGasBooster>(),
            "wednesday" => Use<WednesdayDancingGasBooster>(),
            _ => Use<IceBucketBooster>(),
        };
        // The HUD is hidden while the booster is shown taking effect. It must vanish within a
        // second, stay away for about 6 seconds and then return with his controls.
        pilot
            .WaitsUntil(() => !Hud.IsShown, 1)
            .Watches(5.9f, frames: 11)
            .WaitsUntil(() => Hud.IsShown, 1)
            .Waits(2)
            .Shows()
            .HasHisControls();
        // Ten seconds later she must still be spellbound and stand on exactly this spot.
        var place = She.Position;
        pilot.Waits(10);
        Assert.Equal((true, place), (IsSpellbound, She.Position));
        // She goes on with what she was doing, which may be here.
        pilot.WaitsUntil(() => !IsSpellbound, 21);
        pilot.WaitsUntil(() => Hub.wayPointMovement.IsAtATask || Vector3.Distance(She.Position, place) > 2).Waits(5);
        var isInTheTub = where == "where she is";
        // Her traces must be clean after the spell, except in the tub case, where they are
        // expected not to be. In neither case may she be alert.
        Assert.Equal((!isInTheTub, false), (Traces.Of(She.Object).IsClean, She.isAlert));
        Assert.Empty(World.FindAll<BoosterSpell>());
    }

    /// <summary>
    /// She stands about 0.78 from the parasol (0.5 and 0.6 along the two axes), which is under a
    /// canopy of radius 1.35. The point above her must therefore be shifted to between 1.35 and
    /// 2.85 from the parasol.
    /// </summary>
    [Fact]
    public void What_comes_from_above_keeps_clear_of_the_parasol()
    {
        const float Canopy = 1.35f;
        Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening();
        var parasol = new Vector3(8.2f, 0, 1.9f);
        She.Object.MoveTo(parasol + new Vector3(-0.5f, 0, 0.6f), Turn.Yaw(200));
        Use<DancingGasBooster>();
        Assert.InRange(Vector3.Distance(Hub.boosterController!.boosterPoint!.Position, parasol), Canopy, Canopy + 1.5f);
    }

    /// In each of these levels her last task loses the level, or she has only one.
    [Theory]
    [InlineData("Ep1Lvl5Dye")]
    [InlineData("Ep4Lvl2Jello")]
    [InlineData("Ep3Lvl5Moustache")]
    public void After_a_booster_she_goes_on_with_her_task_for_the_rest_of_its_time(string level)
    {
        // The booster is cast 5 seconds into a task, with the task, her place and the remaining
        // time noted first. She must return to the same task within 1 unit of that place. With 20
        // seconds left before, 17 to 21 must be left after, so the stay neither starts afresh nor
        // runs out during the spell.
        var pilot = Pilot.Plays(level).WatchesTheOpening().IsOverlooked();
        pilot.WaitsUntil(() => Hub.wayPointMovement.IsAtATask, 60, "her to begin a task").Waits(5);
        var (task, place, stays) = (Hub.wayPointMovement.nextTask, She.Position, Hub.wayPointMovement.SecondsToStay);
        Use<LaughingGasBooster>();
        pilot.WaitsUntil(() => IsSpellbound, 10).WaitsUntil(() => !IsSpellbound, 60);
        pilot.WaitsUntil(() => Hub.wayPointMovement.IsAtATask, 30, "her to go back to her task");
        Assert.Equal(task, Hub.wayPointMovement.nextTask);
        Assert.InRange(Vector3.Distance(place, She.Position), 0, 1);
        Assert.InRange(Hub.wayPointMovement.SecondsToStay, stays - 3, stays + 1);
    }

    /// The level can't be won without it.
    [Fact]
    public void Her_phone_appears_even_if_a_booster_interrupts_her_on_the_treadmill()
    {
        var pilot = Shopping.SpeedsUp(Pilot.Plays("Ep11Lvl1Laptop").WatchesTheOpening().IsOverlooked());
        Use<LaughingGasBooster>();
        pilot.Sees("Search her phone", 90).Waits(1).Uses("Her phone");
    }

    /// <summary>
    /// She starts 6 units away from him and is already chasing when the booster is cast. After 20
    /// seconds the alert is over. He hasn't moved, so she must notice and catch him again within 15
    /// seconds.
    /// </summary>
    [Fact]
    public void A_booster_ends_a_chase_and_a_player_who_stays_to_laugh_is_chased_again()
    {
        var pilot = OnTheDrive();
        She.Object.MoveTo(Hub.player!.Position + new Vector3(0, 0, -6), Quaternion.Identity);
        She.Alert(Hub.player, true);
        pilot.WaitsUntil(() => Vector3.Distance(She.Position, Hub.player.Position) < 2.2f);
        Use<SneezingGasBooster>();
        pilot.Waits(20);
        Assert.Equal((true, false), (Hud.IsShown, She.isAlert));
        pilot.Sees("Caught!", 15);
    }

    /// <summary>
    /// He is moved away after setting the prank, so that she doesn't catch him. The second booster
    /// is cast 9 seconds after the first, and 25 seconds later she is still held. The prank must
    /// outlast both and win within a minute.
    /// </summary>
    [Fact]
    public void A_prank_waits_for_two_boosters_in_a_row_and_still_wins()
    {
        var pilot = OnTheDrive().Takes("LIPSTICK").Uses("Her portrait").Waits(1.5f);
        Hub.player!.Position = new(20, 0, 31);
        Use<LaughingGasBooster>();
        pilot.Waits(9);
        Use<IceBucketBooster>();
        pilot.Waits(25);
        Assert.True(IsSpellbound);
        pilot.Wins(60);
    }

    /// <summary>
    /// The order matters. His walking pace is measured before the speed booster and again after it,
    /// and the ratio must be 4/3. The one star is picked up after DoubleHintsBooster and gives 2.
    /// Winning must then set the hint multiplier back to 1 and end the unlimited energy.
    /// </summary>
    [Fact, Film("booster-gifts")]
    public void The_five_gifts_last_for_their_level_only()
    {
        var pilot = OnTheDrive();
        EnergyManager.Instance!.currentEnergy = 40;
        Use<RefillEnergyBooster>();
        Assert.Equal(100, EnergyManager.Instance.currentEnergy);
        var slow = Walks();
        Use<SpeedIncreaseBooster>();
        pilot.Waits(0.8f).Shows().WaitsUntil(() => Hud.IsShown).Presses(Key.H).Presses(Key.Escape);
        Use<UnlimitedEnergyBooster>();
        Use<DoubleHintsBooster>();
        Use<GoldenKeyBooster>();
        Assert.Equal(4 / 3f, Walks() / slow, tolerance: 0.05f);
        World.FindAll<PerkCollectible>().First(perk => perk.perk == PerkType.STAR).OnInteraction();
        pilot.Waits(0.3f).Shows();
        Assert.Equal((100, 2, true), (EnergyManager.Instance.currentEnergy, Wallet.currentStars, Carries(ItemName.GOLDENKEY)));

        Hud.ShowLevelWin();
        pilot.Wins();
        Assert.Equal((1, false), (Constant.bonusHintsMultiplier, Constant.isUnlimitedEnergyBoosterActive));

        // Holds W for a second and waits until he has come to rest. This is the straight distance
        // between start and end, so it is a fair measure only where nothing blocks his way.
        float Walks()
        {
            var before = Hub.player!.Position;
            pilot.Holds(Key.W, 1).Waits(0.5f);
            return Vector3.Distance(before, Hub.player.Position);
        }
    }
}
