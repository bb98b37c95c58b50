/*
 * Plays the flag hunt from the choice of power-ups to the results and checks flags, base, clock,
 * power-ups, catches and rewards. AtTheChoice opens the page before the hunt, and Hunts goes on
 * from there until the clock runs. Tests then usually shorten the way: Fetches moves the player
 * straight to a flag, setting his position to home brings in what he carries, and KeepsHerAway
 * removes the neighbour. The results are read from static fields in Constant and from the stored
 * preferences, so they can be checked after the scene has changed.
 */
using Content;
using Content.FlagHunt;
using Gloomhall_5;
using static Tests.Helps;

namespace Tests;

public class FlagHuntTests
{
    static FlagManager Match => Hub.flagManager!;
    static int Tickets => PreferenceManager.GetTicketCount();
    /// <summary>
    /// Evaluated anew at each use. A fetched flag drops out, so loops that fetch first copy the
    /// list with ToList.
    /// </summary>
    static IEnumerable<ItemCollection> Standing => Match.currentFlags.Where(flag => flag.Object.ActiveInScene);

    /// <summary>
    /// The room test leaves out flags in the garden, and the height test those on other floors.
    /// </summary>
    static ItemCollection OnTheGroundFloor() => Standing.First(flag => Room.At(flag.Position) != null && MathF.Abs(flag.Position.Y) < 1);

    /// <summary>
    /// A spot at his base. Standing here is enough to put down the flags he carries.
    /// </summary>
    static readonly Vector3 home = new(8.7f, 0, 10.3f);

    /// <summary>
    /// Gives two of each listed power-up on top of the starter kit. The event flag must be set
    /// before the scene loads, or the hunt wouldn't open.
    /// </summary>
    public static Pilot AtTheChoice(params PowerUpType[] owned)
    {
        var pilot = Pilot.Starts("Menu");
        foreach (var type in owned)
            PreferenceManager.AddPowerUp(type, 2);
        Constant.isEventsBasedGame = true;
        SceneNames.IntermediateToMenu.Load();
        return pilot.Sees("Start the hunt").BeginsFilm().Waits(0.5f);
    }

    /// <summary>
    /// Pressing a power-up's number key selects it, and Enter starts the hunt. The film begins
    /// again here, so that it doesn't show the choice. Returns when the clock runs, which is after
    /// the first look at her.
    /// </summary>
    static Pilot Hunts(params PowerUpType[] along)
    {
        var pilot = AtTheChoice(along);
        foreach (var type in along)
            pilot.Presses(Key.D1 + (int)type);
        return pilot.Presses(Key.Enter).WaitsUntil(() => Hub.levelTimer!.isRunning).BeginsFilm();
    }

    /// <summary>Moves him straight to a flag, bypassing the teacher, and waits until he has it.</summary>
    static void Fetches(Pilot pilot, ItemCollection flag)
    {
        // The count is taken before he is moved, since the flag may be picked up at once. It must
        // rise by exactly one within 3 seconds; a second flag picked up at the same spot would
        // make the wait fail.
        var carried = Match.capturedFlags;
        Hub.player!.Position = flag.Position;
        pilot.WaitsUntil(() => Match.capturedFlags == carried + 1, 3);
    }

    /// <summary>
    /// Switches her object off for the rest of the hunt, so that no catch disturbs the test.
    /// </summary>
    static void KeepsHerAway() => Hub.neighbor.Active = false;

    [Fact, Film("flag-hunt-before")]
    public void The_starter_kit_comes_once_and_tickets_or_ads_buy_more()
    {
        var pilot = AtTheChoice().Shows();
        Assert.Equal(
            (20, 1, 1),
            (Tickets, PreferenceManager.GetPowerUp(PowerUpType.Magnet), PreferenceManager.GetPowerUp(PowerUpType.Sprint))
        );
        // Three Stealth cost 10 of the 20 tickets. The purchase also selects Stealth, so together
        // with Magnet from the starter kit two are chosen.
        pilot.Presses(Key.D1).Waits(0.5f).Shows().Presses("3 for").Presses(Key.D3).Waits(0.3f).Shows();
        Assert.Equal((10, 3), (Tickets, PreferenceManager.GetPowerUp(PowerUpType.Stealth)));
        Assert.Equal([PowerUpType.Stealth, PowerUpType.Magnet], HUD.selectedPowerUps.Order());

        // He has too few tickets to buy ten power-ups. Nothing is spent, and an ad brings more.
        pilot
            .Presses(Key.D4)
            .Presses("10 for")
            .Sees("More tickets")
            .Waits(4)
            .Shows()
            .Presses(Key.V)
            .WaitsUntil(() => Tickets == 20)
            .Presses(Key.Escape);
        // The next ad must be ready before V can pay with it. It brings one SeeThrough and selects
        // it at once, and D3 then takes Magnet out of the choice again.
        pilot
            .WaitsUntil(() => Economy.IsAdReady, 60)
            .Presses(Key.D5)
            .Presses(Key.V)
            .WaitsUntil(() => HUD.IsPowerUpSelected(PowerUpType.SeeThrough))
            .Presses(Key.D3);
        Assert.Equal([PowerUpType.Stealth, PowerUpType.SeeThrough], HUD.selectedPowerUps.Order());
        pilot.Presses(Key.B).Waits(0.3f).Shows().Sees("Comeback kid");
        Assert.DoesNotContain("Everywhere", pilot.Reads);
        // The first Escape closes the badges and the second leaves the hunt, which must also clear
        // the event flag. Otherwise the next career level would open as a hunt.
        pilot.Presses(Key.Escape).Presses(Key.Escape).WaitsUntil(() => SceneNames.Menu.IsActive());
        Assert.False(Constant.isEventsBasedGame);

        Constant.isEventsBasedGame = true;
        SceneNames.IntermediateToMenu.Load();
        pilot.Sees("Start the hunt");
        // The tickets and the single Magnet are unchanged, so the starter kit wasn't given a
        // second time. The choice begins empty.
        Assert.Equal((20, 1, 0), (Tickets, PreferenceManager.GetPowerUp(PowerUpType.Magnet), HUD.selectedPowerUps.Count));
    }

    [Fact]
    public void The_first_look_at_her_can_be_skipped_from_the_second_hunt_on()
    {
        var pilot = AtTheChoice();
        // Both rounds load the same scene. In the first the view of her can't be skipped, and in
        // the second the button must be there, because he has seen it before.
        foreach (var isKnown in new[] { false, true })
        {
            SceneNames.IntermediateToMenu.Load();
            pilot.Waits(3).Sees("Start the hunt").Presses(Key.Enter).WaitsUntil(() => Hub.wayPointMovement.isCameraEnlarged).Waits(1.5f);
            Assert.Equal(isKnown, Hand.Find("Skip") != null);
        }
        pilot.Presses("Skip").WaitsUntil(() => Hub.levelTimer!.isRunning, within: 1).HasHisControls();
    }

    [Fact, Film("flag-hunt-stand")]
    public void Flags_can_also_be_put_into_the_stand_from_outside_its_ring()
    {
        var pilot = Hunts();
        KeepsHerAway();
        // The flag nearest to this point stands in the garden.
        var garden = Standing.MinBy(flag => Vector3.Distance(flag.Position, new(8, 0, 0)))!;
        Hub.player!.Position = garden.Position + new Vector3(1, 0, 4.5f);
        pilot.LooksAt(garden.Object).Watches(1.2f, frames: 3);
        Fetches(pilot, garden);
        // Just outside the wall he is still in the garden, so the stand in the house doesn't take his flag yet.
        Hub.player.Position = new(9.3f, 0, 8.62f);
        pilot.Waits(0.5f);
        Assert.Equal(1, Match.capturedFlags);
        // Now he is inside the house but outside the ring, so the flag stays in his hand until he
        // uses the stand.
        Hub.player.Position = new(7.4f, 0, 12.2f);
        pilot.LooksAt("Stand").Presses("Use").Sees("1 / 8", 3).Watches(0.8f, frames: 4);
        // His controls are hidden while the flag is being put down, and come back a second later.
        Assert.False(Hub.playerController!.joyStick!.Active);
        pilot.Waits(1).HasHisControls();
    }

    [Fact]
    public void The_mark_of_his_base_makes_room_for_the_use_button()
    {
        var pilot = Hunts();
        KeepsHerAway();
        Hub.player!.Position = new(8, 0, 27);
        pilot.LooksAt(Hub.doorLockManager.At(Door.Front).doorPivot!).WaitsUntil(() => Hud.interactButton.IsUsable);
        var eye = Hub.playerCam!;
        // Moves the marker 5 units ahead of his eye and 1.4 to the right, where it would cover the
        // use button on the screen.
        World.WithName("Way home")!.Position = eye.Position + eye.Forward * 5 + eye.Right * 1.4f;
        pilot.Waits(0.2f);
        var (mark, use) = (MiddleOf(Content.Screens.HudStickers.Home), WidgetLayer.MiddleOf(Hud.interactButton.Object)!.Value);
        // The mark may stay close to the button sideways, but must keep 50 to 120 units from it
        // vertically.
        Assert.InRange(mark.X - use.X, -90, 90);
        Assert.InRange(mark.Y - use.Y, 50, 120);

        // Finds the icon by its picture. Single also fails if the same picture is shown twice.
        static Vector2 MiddleOf(Picture icon) => WidgetLayer.MiddleOf(World.FindAll<Image>().Single(i => i.Picture == icon).Object)!.Value;
    }

    [Fact, Film("flag-hunt")]
    public void He_brings_flags_home_until_the_time_is_up_and_gets_a_badge()
    {
        var pilot = Hunts().Waits(0.5f).Shows();
        KeepsHerAway();
        var garden = Standing.MinBy(flag => Vector3.Distance(flag.Position, new(8, 0, 0)))!;
        Hub.player!.Position = garden.Position + new Vector3(0, 0, 3);
        pilot.LooksAt(garden.Object).Waits(0.3f).Shows().WalksTo(garden.Position).Waits(1.6f).Sees("Bring them").Shows();
        // With the garden flag he now carries five. Take is copied to a list first, because each
        // catch changes Standing.
        foreach (var flag in Standing.Take(4).ToList())
            Fetches(pilot, flag);
        pilot.Sees("Carrying 5");
        Hub.player.Position = new(7.4f, 0, 13);
        pilot.LooksAt("Stand").Waits(0.3f).Shows().Holds(Key.W, 0.7f).Sees("5 / 8", 0.1f).Watches(0.6f, frames: 4);
        // This sixth flag is fetched after the others are home and is still in his hand when the
        // time runs out.
        Fetches(pilot, Standing.First());

        pilot.WaitsUntil(() => Hub.levelTimer!.timeRemaining < 9, 180).Shows();
        // In the last seconds the clock must be red and ticking.
        Assert.Equal((new Color(1, 0, 0), true), (Hud.timerText!.Color, Hub.levelTimer!.tickAudioSource.IsPlaying));
        pilot.Sees("Perfect run").Waits(0.6f).Shows().Presses(Key.Enter).Sees("Flags brought home").Waits(4).Shows();
        // The flag that he still carried doesn't count.
        Assert.Equal((25, 5, 5), (Constant.BestScores, Constant.totalSecuredFlags, PreferenceManager.getNoOfFlags()));
        // The badge for the perfect run brings 36 tickets, and a score of 25 brings 1 to 5 more.
        Assert.InRange(Constant.RewardTickets, 36 + 1, 36 + 5);
        Assert.Equal((20 + Constant.RewardTickets, 1), (Tickets, PreferenceManager.getLevelLockingIndexEP(1)));
        pilot
            .Sees(Constant.RewardTickets.ToString())
            .Presses(Key.B)
            .Waits(0.3f)
            .Shows()
            .Presses(Key.Escape)
            .Presses("Next")
            .Sees("Your best hunt")
            .Waits(0.6f)
            .Shows();
        pilot.Presses("Hunt again").Sees("Start the hunt");
    }

    /// <summary>
    /// Eight flags at 5 points each make 40. He is never seen, so he gets a second badge: 30
    /// tickets for that one and 36 for the perfect run.
    /// </summary>
    [Fact]
    public void With_all_flags_home_the_hunt_ends_early_and_home_leads_to_the_menu()
    {
        var pilot = Hunts();
        KeepsHerAway();
        foreach (var flag in Standing.ToList())
            Fetches(pilot, flag);
        Hub.player!.Position = home;
        pilot.Sees("Silent shadow", 4).Presses(Key.Enter).Sees("Perfect run").Presses(Key.Enter).Sees("Flags brought home");
        Assert.Equal((40, 30 + 36), (Constant.BestScores, Constant.badgeTicketReward));
        pilot.Presses(Key.Escape).WaitsUntil(() => SceneNames.Menu.IsActive() || SceneNames.LevelSelectionScreen.IsActive());
    }

    /// <summary>
    /// The game is killed as soon as the hunt is decided, before the results page. Coins, badge,
    /// tickets and best score must therefore be stored at that moment, and not when the page is
    /// shown.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_closes_the_game_before_he_has_seen_his_results_keeps_all_of_them(bool hasAllFlags)
    {
        var pilot = Hunts();
        KeepsHerAway();
        foreach (var flag in Standing.Take(hasAllFlags ? 8 : 5).ToList())
            Fetches(pilot, flag);
        Hub.player!.Position = home;
        // With five flags the hunt ends only by the clock, so its time is cut to 2 seconds. With
        // all eight it ends by itself.
        if (!hasAllFlags)
            Hub.levelTimer!.timeRemaining = 2;
        var coins = Economy.Wallet.currentCoins;
        pilot.WaitsUntil(() => hasAllFlags ? Match.placedFlags == 8 : pilot.Reads.Contains("Perfect run"), within: 4).IsKilled("Menu");

        Assert.Equal((coins + 50, true), (Economy.Wallet.currentCoins, BadgeManager.IsBadgeUnlocked(BadgeType.PerfectRun)));
        // The lower bound is 57: 20 from the kit, 36 for the perfect run and at least 1 for the
        // score. The upper bound of 96 also allows the second badge with its 30 and a score reward
        // of 10.
        Assert.InRange(Tickets, 20 + 36 + 1, 20 + 36 + 30 + 10);
        Assert.Equal(hasAllFlags ? 40 : 25, Scoreboard.Best(FlagManager.Board));
    }

    [FactForBoth]
    public void From_the_menu_into_a_room_whose_flag_the_magnet_brings_and_no_other()
    {
        var pilot = Pilot.InTheMenu(() => PreferenceManager.levelCountForMinigames = 9).Presses("Flags").Sees("Start the hunt");
        pilot.Presses(Key.D3).Presses(Key.Enter).WaitsUntil(() => Hub.levelTimer!.isRunning);
        KeepsHerAway();
        // The magnet is on, but no flag is in this room, so 20 seconds must bring none. It works
        // on the room he is in, not on the whole house.
        pilot.WalksTo(home).Presses(Key.D3).Waits(20);
        Assert.Equal((0, 0), (Match.capturedFlags, Match.placedFlags));
        pilot.WalksTo(OnTheGroundFloor().Position).WaitsUntil(() => Match.capturedFlags == 1).Waits(5);
        Assert.Equal(1, Match.capturedFlags);
    }

    /// <summary>
    /// Path fills the list with the way it finds. Its last point must lie within 0.2 of the flag,
    /// so a way that merely ends nearby, such as at a fence, doesn't count.
    /// </summary>
    [Fact]
    public void Every_place_of_a_flag_can_be_walked_to()
    {
        Hunts();
        List<Vector3> way = [];
        Assert.All(
            FlagHuntLevel.Places.SelectMany(places => places),
            place => Assert.True(Navigation.Path(home, place, way) && Vector3.Distance(way[^1], place) < 0.2f, $"{place}")
        );
    }

    [Theory, Film("flag-hunt-caught-{0}")]
    [InlineData(true)]
    [InlineData(false)]
    public void The_clock_stops_while_he_may_wriggle_free(bool wriggles)
    {
        // She comes down to look, and he is still standing at his base.
        var pilot = Hunts().Sees("Get out of the hall");
        pilot.Sees("Caught!", 30);
        // The clock must show the same time after 2 more seconds on the page.
        var left = Hub.levelTimer!.timeRemaining;
        pilot.Waits(2).Shows();
        Assert.Equal(left, Hub.levelTimer.timeRemaining);
        Assert.Equal((int)Enemy_States.Attack, Hub.neighbourController.EnemyAnimator.Get("State"));
        if (!wriggles)
        {
            pilot.Sees("all of your flags").Waits(1).Shows().Presses("Hunt again").Sees("Start the hunt");
            return;
        }
        pilot.Presses("Wriggle free").WaitsUntil(() => Hud.IsShown).HasHisControls();
        // When he is free again the clock runs on from where it stopped, and the catch has been
        // counted.
        Assert.Equal((1, true), (Match.noOfDetections, Hub.levelTimer.timeRemaining < left));
    }

    /// <summary>
    /// Two flags are home and a third is in his hand when she catches him. The two count 10 points
    /// and the catch costs 5, which leaves 5. The third flag is lost.
    /// </summary>
    [Fact, Film("flag-hunt-caught-with-flags-home")]
    public void Flags_that_are_home_stay_home_when_she_catches_him()
    {
        var pilot = Hunts();
        foreach (var flag in Standing.Take(2).ToList())
            Fetches(pilot, flag);
        Hub.player!.Position = home;
        pilot.Sees("2 / 8");
        Fetches(pilot, Standing.First());
        Hub.neighbourController.Alert(Hub.player, continuous: true);
        pilot.Sees("Caught!", 40).Presses("Give in").Sees("Comeback kid").Presses(Key.Enter).Sees("Flags brought home").Waits(3).Shows();
        Assert.Equal((2, 1, 5), (Constant.totalSecuredFlags, Constant.teacherDetectionScore, Constant.BestScores));
    }

    /// <summary>
    /// The clock is cut to 1 second while she already holds him, so the time could run out before
    /// the page appears. The page must come all the same, and after he is free the hunt ends with
    /// its results.
    /// </summary>
    [Fact]
    public void A_player_who_is_caught_in_the_last_second_may_wriggle_free_too()
    {
        var pilot = Hunts().WaitsUntil(() => Hub.neighbourController.HoldsHim, 30);
        Hub.levelTimer!.timeRemaining = 1;
        pilot.Sees("Caught!", 6).Waits(2).Presses("Wriggle free").Sees("Flags brought home");
    }

    /// <summary>
    /// Both power-ups are running when she catches him. The effect of SeeThrough must be off on the
    /// page and come back without a key press once he is free.
    /// </summary>
    [Fact]
    public void When_he_has_wriggled_free_his_power_ups_start_again()
    {
        var pilot = Hunts(PowerUpType.Sprint, PowerUpType.SeeThrough).Presses(Key.D2).Presses(Key.D5).Sees("Caught!", 30).Waits(2);
        var effect = Hub.playerController!.Get<PlayerVFX_SFX>()!.seeThroughVFX;
        Assert.False(effect.Active);

        pilot.Presses("Wriggle free").WaitsUntil(() => effect.Active).WaitsUntil(() => Hud.IsShown).HasHisControls();
        Assert.Equal(6, Hub.playerController.controller3DExample.originalSpeed);
    }

    /// <summary>
    /// The warp must also take him out of his hiding. If isHidden stayed set, he would stand at his
    /// base and still count as hidden.
    /// </summary>
    [Fact]
    public void The_short_cut_leads_home_even_out_of_a_hiding_place()
    {
        var pilot = Hunts(PowerUpType.CheckpointWarp);
        KeepsHerAway();
        pilot.TakesCover().Waits(1);
        Assert.True(HideSystem.instance!.isHidden);
        pilot.Presses(Key.D1 + (int)PowerUpType.CheckpointWarp).Waits(2).HasHisControls();
        Assert.False(HideSystem.instance.isHidden);
        Assert.InRange(Vector3.Distance(Hub.player!.Position, Hub.checkpoint!.Position), 0, 1);
    }

    [Fact, Film("flag-hunt-power-ups")]
    public void Each_power_up_works_and_only_the_short_cut_can_be_used_again()
    {
        var all = Enum.GetValues<PowerUpType>();
        var pilot = Hunts(all).Presses(Key.D1).Waits(1).Shows().Waits(2.5f);
        // He is invisible, so she looks right through him.
        Hub.player!.Position = Hub.neighbor.Position + Hub.neighbor.Forward * 0.9f;
        pilot.Waits(3).Shows();
        Assert.False(Hub.neighbourController.isAlert);
        // The invisible part is over, so she is removed before the slower checks begin.
        KeepsHerAway();

        Hub.player.Position = new(20, 0, 34);
        pilot.Presses(Key.D5).Waits(2).LooksAt("Stand").Shows().Presses(Key.D2).Waits(2);
        Assert.Equal(5, Hub.playerController!.controller3DExample.originalSpeed);

        // He stands 0.9 from the flag, so the magnet has to pull it to him.
        Hub.player.Position = OnTheGroundFloor().Position + new Vector3(0, 0, -0.9f);
        pilot
            .Presses(Key.D3)
            .Waits(6)
            .Shows()
            .Sees("Come to me!", 5)
            .Waits(0.4f)
            .Shows()
            .WaitsUntil(() => Match.capturedFlags == 1)
            .Waits(0.5f)
            .Shows();
        // The magnet puts the flag into his hand, not into the stand. The warp then takes him
        // home, which puts it down.
        Assert.Equal(0, Match.placedFlags);
        pilot.Presses(Key.D4).WaitsUntil(() => Match.placedFlags == 1, 2).Watches(0.8f, frames: 4).Waits(21);

        // The array is indexed by the enum's value below, so GetValues must yield the values from
        // 0 upwards without gaps.
        var owned = all.Select(PreferenceManager.GetPowerUp).ToArray();
        foreach (var type in all)
            pilot.Presses(Key.D1 + (int)type);
        // This time only the short cut is used up. The other power-ups last for the rest of the hunt, so their keys have no effect now.
        Assert.Equal(
            all.Select(type => owned[(int)type] - (type == PowerUpType.CheckpointWarp ? 1 : 0)),
            all.Select(PreferenceManager.GetPowerUp)
        );
        // Five power-ups used once and the short cut a second time make 6.
        Assert.Equal((6, true), (Constant.totalGadgetsUsed, PreferenceManager.HasUsedAllPowerUps()));
        Assert.Equal((1, 2), (PreferenceManager.getNoOfSprintAbilityUsed(), PreferenceManager.getNoOfTotalPowerUpsUsed()));
        pilot.Waits(2).HasHisControls();
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void After_its_rest_a_button_keeps_its_ring_while_one_is_left(int left, bool hasRing)
    {
        var pilot = Hunts(PowerUpType.CheckpointWarp);
        // Adds the difference, which may be negative, so that exactly left + 1 remain. If he owns
        // 2 and none shall be left, it adds -1, and the one press then uses the last.
        PreferenceManager.AddPowerUp(PowerUpType.CheckpointWarp, left + 1 - PreferenceManager.GetPowerUp(PowerUpType.CheckpointWarp));
        pilot.Presses(Key.D4).Waits(5.5f);
        var entry = Hub.eventsPowerUps!.powerUpButtons[(int)PowerUpType.CheckpointWarp];
        // The rest is over in both cases, so the ring is full. With none left, the button can't be
        // used and the ring is hidden.
        Assert.Equal((hasRing, hasRing, 1), (entry.button.IsUsable, entry.cooldownFiller.Object.Active, entry.cooldownFiller.FillAmount));
    }

    /// <summary>
    /// The single Sprint from the starter kit is used up at the start without a key press. It must
    /// count as a used power-up all the same.
    /// </summary>
    [Fact]
    public void A_power_up_that_starts_by_itself_has_no_button_and_spoils_a_perfect_run()
    {
        var pilot = AtTheChoice().Presses(Key.D2);
        HUD.autoActivatedPowerUps.Add(PowerUpType.Sprint);
        pilot.Presses(Key.Enter).WaitsUntil(() => Hub.levelTimer!.isRunning && Hub.eventsPowerUps!.isSprinting);
        Assert.DoesNotContain(Hub.eventsPowerUps!.powerUpButtons, entry => entry.button.Object.Active);
        Assert.Equal((0, true), (PreferenceManager.GetPowerUp(PowerUpType.Sprint), Constant.usedAnyPowerUp));
    }

    /// <summary>
    /// A flag gives 5 points, a used gadget 5, and a catch takes 5 away: 7 flags and one catch make
    /// 30, 6 flags and 5 gadgets make 55. The score doesn't fall below 0, as the first case shows.
    /// A higher score moves the range of tickets up.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 0, 1, 5)]
    [InlineData(7, 0, 1, 30, 1, 5)]
    [InlineData(7, 0, 0, 35, 5, 10)]
    [InlineData(6, 5, 0, 55, 10, 15)]
    public void The_score_decides_the_tickets(int flags, int gadgets, int catches, int score, int least, int most)
    {
        Pilot.Among();
        HashSet<int> given = [];
        for (var match = 0; match < 100; match++)
        {
            Assert.Equal(score, new FlagManager().SubmitFlagMatchScore(flags, gadgets, catches));
            given.Add(Constant.RewardTickets);
        }
        // The tickets are drawn at random within a range. Over 100 matches both of its ends must
        // turn up, and nothing beyond them.
        Assert.Equal((least, most), (given.Min(), given.Max()));
    }
}
