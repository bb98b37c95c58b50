/*
 * Plays whole levels through a scripted pilot and checks what tickets and stars buy: where the
 * footprints lead, what the hints say and cost, and when he is told to hide or wait. A test starts
 * a level, watches its opening, and only then sets the wallet and moves people or traps, before it
 * presses the keys for help. Most results are read from the footprints guide, whose trail is
 * complete once it is active and its coroutine has ended. Where she matters, the test steers her
 * round directly or checks a condition after each step while time passes.
 */
using Gloomhall_5;

namespace Tests;

/// What a player gets for his tickets and stars.
public class PaidHelpTests
{
    public const string RingOfToys = "Ep3Lvl6Book";

    static FootstepsGuideManager Guide => FootstepsGuideManager.instance!;

    /// She lays traps at the doors and windows through which he has got in before. Here there is one at each.
    [Fact]
    public void Footprints_past_her_traps_never_lead_through_the_banister()
    {
        var pilot = Pilot.Plays("Ep3Lvl10Car").WatchesTheOpening().IsOverlooked();
        // With her switched off, energy unlimited and plenty of tickets for a new trail at each
        // trap, nothing but a trap can spoil the walk.
        GameManager.Instance!.neighbor.Active = false;
        EnergyManager.Instance!.isUnlimitedEnergyMode = true;
        Economy.Wallet.currentTickets = 99;
        var (doors, windows) = (Helps.Hub.doorLockManager, Helps.Hub.windowLockManager);
        // The index in each entry is the position in the manager's own list, so every door gets a
        // trap, and the windows likewise.
        doors.PlaceTrapsNearDoors([.. doors.allDoors.Select((_, i) => new DoorLockInfo { doorIndex = i, isPlaceTrap = true })]);
        windows.PlaceTrapsNearWindows([.. windows.allWindows.Select((_, i) => new WindowLockInfo { windowIndex = i, isPlaceTrap = true })]);
        var traps = World.FindAll<TrapPlacement>();
        // Without traps the loop would never run and the test would pass without having tested
        // anything.
        Assert.True(traps.Count > 5);
        foreach (var trap in traps)
        {
            // He stands a step away from the trap, on the side where he came in.
            pilot.Stands(Navigation.Nearest(trap.Position + trap.Object.Forward * 1.2f, 0.5f)!.Value);
            pilot.FollowsTheFootprints().Waits(0.5f);
            // Looks at all the traps after each walk, because a trail that avoids the nearest one
            // may still run into another.
            Assert.All(
                traps,
                trap => Assert.True(trap is { CanDamage: true, Object.IsDestroyed: false }, $"He stepped into {trap.Position:0.0}")
            );
            // Clears the trail, so that the next round follows a new one from where he is put
            // down.
            Guide.footstepsDisable(false);
        }
    }

    /// He comes back from the garden, and the dining room's glass door is right in front of him.
    [Fact]
    public void While_she_is_asleep_nobody_is_led_round_her_room()
    {
        var pilot = Pilot.Plays("Ep4Lvl3Necklace").WatchesTheOpening().IsOverlooked();
        pilot.Takes(ItemName.SLEEPING_PILLS).Uses(ItemName.SLEEPING_PILLS, on: "Her drink").WalksTo(18, 0, 14);
        pilot.Sees("Take the key", within: 150).Waits(2);
        Constant.FootStepRadNew = false;
        Economy.Wallet.currentTickets = 1;
        // Comes after the flag and the ticket have been set, so that the guide's check can take
        // both into account.
        Guide.InitCheckRewardType();
        pilot.Presses("Footsteps").WaitsUntil(() => Guide.activePath);
        // The glass door is close by, so a way of more than 6 metres means that he is being led
        // round.
        Assert.InRange(Adviser.Now.Way!.Metres, 0, 6);
    }

    /// Few players step on each footprint.
    [Theory]
    [InlineData(31, 36, 1.2f, 0.8f)] // on the front path, with the lawn on both sides
    [InlineData(22.1f, 28.5f, 0.8f, 0.5f)] // behind the front door, where the hall is narrow
    public void A_player_who_cuts_a_bend_still_keeps_clear_of_her_trap(float trapAt, float standsAt, float beside, float onTheCut)
    {
        // The number of footprints that he skips when he cuts a corner.
        const int LeavesOut = 3;
        // Taken off each distance below, so that the limits count from the trap's edge and not
        // from its centre.
        const float HalfATrap = 0.3f;
        var pilot = Pilot.Plays("Ep1Lvl12Party").WatchesTheOpening().IsOverlooked();
        Economy.Wallet.currentTickets = 1;
        Guide.Update_Tickets();
        Helps.Hub.doorLockManager.PlaceTrapsNearDoors([new() { doorIndex = (int)Content.Door.Front, isPlaceTrap = true }]);
        Vector3 trap = new(8, 0, trapAt);
        // Laying a trap at the front door creates it in the game's own way. The one nearest to the
        // door is then moved to the place under test.
        World.FindAll<TrapPlacement>().MinBy(laid => Vector3.Distance(laid.Position, new(8, 0, 22)))!.Position = trap;
        pilot.Stands(new(8, 0, standsAt)).Presses(Key.F).Presses("Yes");
        // While the coroutine runs, only some of the footprints are there, and the checks below
        // would miss the rest.
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 20, "the trail");
        // Heights are set to zero, so that only distances along the floor count.
        var prints = Guide.footStepsAll.FindAll(print => print.Active).ConvertAll(print => print.Position with { Y = 0 });
        // A limit of 1.2 keeps each print at least 1.5 metres from the trap's centre. The 99 is
        // there only because the range needs an upper end.
        Assert.All(prints, print => Assert.InRange(Vector3.Distance(print, trap) - HalfATrap, beside, 99));
        // Pairs each print with the fourth one after it, 0 with 4 and 1 with 5, and measures how
        // near the straight line between them comes to the trap. The last four have no partner,
        // and Zip drops them.
        foreach (var (from, to) in prints.Zip(prints.Skip(1 + LeavesOut)))
            Assert.InRange(Vector3.Distance(trap, Geometry.NearestOfSegment(trap, from, to)) - HalfATrap, onTheCut, 99);
    }

    [Fact]
    public void Footprints_lead_through_the_ring_of_toys_to_the_book_and_on_to_the_fire()
    {
        var pilot = Pilot.Plays(RingOfToys).WatchesTheOpening().IsOverlooked();
        Economy.Wallet.currentTickets = 9;
        pilot
            .FollowsTheFootprints()
            .WalksTo(5.3, 0, 11)
            .Sees("Step round")
            .Waits(1)
            .FollowsTheFootprints()
            .Sees("Take the book")
            .Waits(1)
            .Takes(ItemName.BOOK);
        pilot.Sees("Burn it").Waits(1).FollowsTheFootprints().Waits(3);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("Squeak"));
        // The last footprint is in front of the fender, and not in the flames.
        Assert.All(Guide.footStepsAll.FindAll(print => print.Active), print => Assert.InRange(print.Position.X, 1, 9));
        Assert.InRange(Vector3.Distance(Pilot.Feet, pilot.Finds("The fire").Position), 0, 1.6f);
    }

    [Fact]
    public void The_gap_between_the_toys_is_where_the_hint_says()
    {
        var pilot = Pilot.Plays(RingOfToys).WatchesTheOpening().IsOverlooked().Stands(new(5.3f, 0, 11)).Sees("Step round");
        // One star and no ticket set here: the hint itself brings the trail that is measured
        // below.
        Economy.Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Sees("the study, on the rug").Waits(1).Presses(Key.Escape);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 9);
        // The list also holds footprints that are not in use, so the end of the trail is the last
        // active one.
        var (end, rug) = (Guide.footStepsAll.Last(print => print.Active).Position, pilot.Finds("Study/Rug").Get<Model>()!.WorldBounds);
        // The print gets the height of the rug's centre, so that only its place on the floor
        // decides and not how far above the rug it lies.
        Assert.True(rug.Contains(end with { Y = rug.Center.Y }), $"The footprints end at {end:0.0}");
    }

    [Fact]
    public void The_big_box_is_where_the_hint_says()
    {
        var pilot = Pilot.Plays("Ep1Lvl7Cake").WatchesTheOpening().IsOverlooked();
        Economy.Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Sees("in front of her car");
        // The hint says in front of the car, which is towards greater Z here. The box may be up to
        // 2 metres beyond the car's furthest point.
        var bonnet = pilot.Finds("Drive/Car").Get<Model>()!.WorldBounds.Max.Z;
        Assert.InRange(pilot.Finds("BOXCARTON").Position.Z, bonnet, bonnet + 2);
    }

    /// Four portraits, and then the way into the lab: he pays once for each step, and nothing for what he knows already.
    [Fact]
    public void In_the_search_for_her_safe_a_trail_leads_on_to_each_thing_and_he_pays_only_for_news()
    {
        // Without any tickets, each trail in this test has to come from a hint. Of the nine stars
        // three are spent: on the hall, the study and the key card.
        var pilot = Pilot.Plays("Ep1Lvl11Safe").WatchesTheOpening().IsOverlooked();
        (Economy.Wallet.currentStars, Economy.Wallet.currentTickets) = (9, 0);
        Reveals("Where: the hall", costs: 1);
        for (var portrait = 0; portrait < 4; portrait++)
        {
            // No hint is bought within the loop, so the star for the first portrait has to pay for
            // the trails to all four.
            LeadsTo(portrait);
            pilot.Uses(Target(portrait)).Waits(1);
            var (cross, cap) = (Hand.Find("Close")!.Object, pilot.Finds("Her picture"));
            Assert.True(IsBeside(cross, cap), "The small picture of her covers the button that closes the magnifying glass");
            pilot.Presses(Key.Escape).Waits(0.5f);
        }
        pilot.Sees("Open the safe").Waits(1);
        // The way to the safe is news that he has not paid for yet, so no trail may run on from
        // the last portrait.
        Assert.False(Guide.activePath);
        Reveals("Where: the study", costs: 1);
        Reveals("Her portraits say 4719", costs: 0);

        pilot.Uses("SafePicture").Waits(1).Uses("Her safe").Waits(0.6f);
        // The digit keys follow one another, so '4' - '0' = 4 steps from D0 gives D4.
        foreach (var digit in "4719")
            pilot.Presses(Key.D0 + (digit - '0')).Waits(0.15f);
        pilot.Waits(3).Takes(ItemName.VIRUS_USB).Uses("Her note").Waits(0.5f).Presses(Key.Enter).Sees("Turn the dial").Waits(1);
        const string WhereTheCardIs = "Its key card is on the cellar floor";
        Reveals(WhereTheCardIs, costs: 1);
        Reveals("Her note says 38162", costs: 0);
        LeadsTo(5 + 2);
        pilot.WalksTo(Target(7).Position).Waits(1);
        // Once he has reached the place, the hint about it has to be gone from the screen.
        Assert.DoesNotContain(pilot.Reads, text => text.Contains(WhereTheCardIs));
        LeadsTo(8);

        // Compares the stars before and after one hint. The hint's text is in both tuples only so
        // that a failure shows which hint it was.
        void Reveals(string hint, int costs)
        {
            var stars = Economy.Wallet.currentStars;
            pilot.Presses(Key.H).Presses("Reveal").Sees(hint).Waits(1).Presses(Key.Escape).Waits(0.5f);
            Assert.Equal((hint, stars - costs), (hint, Economy.Wallet.currentStars));
        }

        // Waits for a finished trail and requires its last footprint to be within 2.5 metres of
        // the target, since a target on a wall or on furniture cannot be stepped on.
        void LeadsTo(int target)
        {
            pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 40, $"a trail to target {target}");
            var end = Guide.footStepsAll.Last(step => step.Active).Position;
            Assert.InRange(Vector3.Distance(end, Target(target).Position), 0, 2.5f);
        }

        static SceneObject Target(int number) => Helps.Hub.levelSpawner.currentLevelObject!.footstepsTargetItems[number];
    }

    /// <summary>
    /// Two rectangles are apart if, on either axis, their centres are further from each other than
    /// half their sizes together. With centres 100 apart and widths of 80 and 60, the gap is 100 -
    /// 70 = 30. If they just touch, the gap is 0 and counts as covered. Both widgets need a place
    /// on the screen, or this throws.
    /// </summary>
    static bool IsBeside(SceneObject widget, SceneObject other)
    {
        var ((at, size), (middle, room)) = (WidgetLayer.PlaceOf(widget)!.Value, WidgetLayer.PlaceOf(other)!.Value);
        var apart = Vector2.Abs(at - middle) - (size + room) / 2;
        return MathF.Max(apart.X, apart.Y) > 0;
    }

    [Fact]
    public void The_composer_whom_the_opening_named_costs_no_star()
    {
        var pilot = Pilot.Plays("Ep4Lvl6Piano").WatchesTheOpening().IsOverlooked();
        pilot.Takes(ItemName.RADIO).WalksTo("living/piano").Uses(ItemName.RADIO, on: "Beside the piano").Sees("Play the classical CD");
        // Two stars would pay for both hints, so an unchanged count shows that they were free and
        // not that he had nothing to pay with.
        Economy.Wallet.currentStars = 2;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses("Reveal").Sees("Grimaldo");
        Assert.Equal(2, Economy.Wallet.currentStars);
    }

    [Fact]
    public void A_hint_that_names_several_rooms_is_free_if_the_next_one_says_which()
    {
        var pilot = Pilot.Plays("Ep2Lvl2Sweets").WatchesTheOpening().IsOverlooked();
        Economy.Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Sees("the landing, her bedroom or the dressing room").Waits(1);
        // The vague hint leaves the star alone, and the second press, which narrows it down, takes
        // it.
        Assert.Equal(1, Economy.Wallet.currentStars);
        pilot.Presses("Reveal").Waits(1);
        Assert.Equal(0, Economy.Wallet.currentStars);
    }

    /// In these levels, her last task loses the level unless the prank has called her before.
    [Theory]
    [InlineData("Ep1Lvl5Dye")]
    [InlineData("Ep4Lvl2Jello")]
    [InlineData("Ep4Lvl8Wax")]
    public void Bought_help_never_changes_her_day(string level)
    {
        var (usual, helped) = (HerDay(level, buys: false), HerDay(level, buys: true));
        // Comes before the times, because it also fails if one day has more tasks than the other,
        // which Zip would hide.
        Assert.Equal(usual.Select(task => task.Name), helped.Select(task => task.Name));
        Assert.All(usual.Zip(helped), tasks => Assert.Equal(tasks.First.BeginsAt, tasks.Second.BeginsAt, 1f));
    }

    /// <summary>
    /// Notes each change of her next task with its time, looking every 0.2 seconds until 150
    /// seconds have passed or the level's display has gone. He spends that time in the nearest
    /// hiding place, so that the two runs differ only in the help he buys.
    /// </summary>
    static List<(TaskName? Name, float BeginsAt)> HerDay(string level, bool buys)
    {
        var pilot = Pilot.Plays(level).WatchesTheOpening();
        (Economy.Wallet.currentStars, Economy.Wallet.currentTickets) = (9, 9);
        pilot.TakesCoverIn(HidingSpot.Nearest(Pilot.Feet)!).Waits(3);
        if (buys)
            pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape).Presses(Key.F).Waits(0.3f);
        List<(TaskName?, float)> day = [];
        Task? task = null;
        // The old task is read before the assignment inside the comparison replaces it, so a
        // change is noted once. A change to no task at all is noted too, without a name.
        for (; Time.Now < 150 && HUD.Instance is { IsShown: true }; pilot.Waits(0.2f))
            if (task != (task = Helps.Hub.wayPointMovement.nextTask))
                day.Add((task?.taskName, Time.Now));
        return day;
    }

    /// <summary>
    /// Common start of the tests about her visits: he has the snake and the cover, stands by the
    /// sofa, and a hint has laid a finished trail to it. She can still notice him here, so a test
    /// that doesn't want that has to call IsOverlooked itself.
    /// </summary>
    static Pilot BesideTheSofa()
    {
        var pilot = Pilot.Plays("Ep3Lvl2Snake").WatchesTheOpening();
        pilot.Stands(new(13, 3.2f, 16)).Takes(ItemName.FROZEN_SNAKE).Stands(new(13, 3.2f, 21)).Takes(ItemName.SOFA_COVER);
        Economy.Wallet.currentStars = 1;
        pilot.Stands(new(3.8f, 0, 20.5f)).Sees("Put the snake on the sofa").Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        return pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 9, "the footprints to the sofa");
    }

    /// She walks straight towards the shut door of the room that he is in, and then turns to the stairs.
    [Fact]
    public void A_player_behind_a_shut_door_is_not_sent_to_hide_when_she_passes_it()
    {
        var pilot = BesideTheSofa();
        var she = Helps.Hub.neighbourController;
        // Stops her own round first, which could otherwise send her somewhere else than the
        // destination set below.
        Helps.Hub.wayPointMovement.StopAll();
        she.NavAgent.Warp(new(13, 0, 20.3f));
        she.NavAgent.Speed = 1.3f;
        she.NavAgent.Destination = new(9.3f, 0, 12);
        // Set before the wait, so that it is checked all the way along. A warning that came and
        // went would escape a check at the end.
        pilot.AfterStep = () => Assert.Null(Guide.SaysToWait);
        pilot.WaitsUntil(() => Vector3.Distance(she.Position, new(9.3f, 0, 12)) < 1, 30, "her to pass the door");
    }

    /// She stops in the hall and never opens the door.
    [Fact]
    public void A_player_behind_a_shut_door_is_not_told_to_wait_when_she_comes_no_further_than_the_hall()
    {
        var pilot = BesideTheSofa();
        // Makes her visit due at once instead of after the usual time.
        Helps.Hub.wayPointMovement.remainingTimeToMoveToPlayer = 0;
        var she = Helps.Hub.neighbourController;
        pilot.AfterStep = () => Assert.Null(Guide.SaysToWait);
        // Waits for the stop first, because she may well be working before the visit has begun,
        // and the second wait would then end too early.
        pilot.WaitsUntil(() => she.Doing == Doing.Pausing, 40, "her to stop").WaitsUntil(() => she.Doing == Doing.Working, 20);
        Assert.False(she.isAlert);
    }

    /// She stops in the hall and looks in through the open door before she turns back.
    [Fact]
    public void A_player_who_hides_from_her_visit_is_not_called_out_before_she_turns_back()
    {
        var pilot = BesideTheSofa().Uses("House/Living/Door3");
        Helps.Hub.wayPointMovement.remainingTimeToMoveToPlayer = 0;
        pilot.Sees("Hide behind the purple curtain", 30).TakesCover("living").Sees("Stay hidden till ", 2);
        var she = Helps.Hub.neighbourController;
        // The advice to wait may be missing only when she is back at work. At any earlier moment
        // he would be called out in front of her.
        pilot.AfterStep = () =>
            Assert.True(she.Doing == Doing.Working || Guide.SaysToWait != null, $"He is called out while she is at {she.Position:0.0}");
        pilot.WaitsUntil(() => she.Doing == Doing.Working, 40, "her to turn back").WaitsUntil(() => Guide.activePath, 20, "the footprints");
    }

    [Fact]
    public void Footprints_to_a_hiding_place_go_when_he_is_in_it_and_come_back_if_he_leaves_it()
    {
        var pilot = BesideTheSofa().IsOverlooked();
        pilot.Uses(ItemName.FROZEN_SNAKE, on: "Her sofa").Uses(ItemName.SOFA_COVER, on: "Her sofa").Sees("Hide behind the purple curtain");
        pilot
            .WaitsUntil(() => Guide.activePath, 9, "the footprints to the curtain")
            .TakesCover("living")
            .Sees("Stay hidden and watch")
            .Waits(1);
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith("Stay hidden till"));
        // Both the footprints and the arrow have to go, since either would still point to a place
        // where he already is.
        Assert.DoesNotContain(Guide.footStepsAll, step => step.Active);
        Assert.False(Guide.TargetArrowHandler_.Object.Active);
        pilot.Presses(Key.E).WaitsUntil(() => Guide.activePath, 3, "the footprints to the curtain");
    }

    /// She is having tea below the third portrait, so he is led to the fourth.
    [Fact]
    public void Of_several_portraits_he_is_led_to_one_that_she_is_not_sitting_below()
    {
        var pilot = Pilot.Plays("Ep1Lvl11Safe").WatchesTheOpening();
        // IsOverlooked changes the size of this collider, so it is read beforehand and put back
        // before the hint is bought. The trail is then chosen while she can see as usual.
        var eyes = Helps.Hub.alertComponent.lineOfSight.Get<BoxCollider>()!;
        var sees = eyes.Size;
        pilot.IsOverlooked();
        var portraits = Helps.Hub.levelSpawner.currentLevelObject!.footstepsTargetItems[..4];
        // Uses up the first two, which leaves her portrait, the third, and the one that he should
        // be led to.
        foreach (var portrait in portraits[..2])
            pilot.Uses(portrait).Waits(1).Presses(Key.Escape).Waits(0.5f);
        pilot.WaitsForHer(she => she is { X: > 10, Y: < 1, Z: < 19.5f }, 200).Stands(new(8, 0, 16)).Waits(4);
        eyes.Size = sees;
        Economy.Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Sees("Where: the dining room, the landing").Waits(1).Presses(Key.Escape);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 12, "a trail");
        var end = Guide.footStepsAll.Last(step => step.Active).Position;
        // Index 3 is the fourth portrait. A trail to the third, below which she sits, would end
        // too far away.
        Assert.InRange(Vector3.Distance(end, portraits[3].Position), 0, 2.5f);
    }

    /// She leaves the stove to have tea in the room where he is, far from any hiding place.
    [Theory]
    [InlineData(13.2f, 13.2f)] // he stands where she comes in
    [InlineData(15.2f, 13.4f)] // she sees him only when she sits down
    public void Nobody_is_told_to_wait_where_she_will_find_him(float x, float z)
    {
        var pilot = Pilot.Plays("Ep1Lvl11Safe").WatchesTheOpening().Stands(new(x, 0, z));
        Economy.Wallet.currentStars = 1;
        // The first wait makes sure that she has reached the stove. Without it, the second could
        // be met before she ever went there.
        pilot.WaitsForHer(she => she is { X: > 14, Z: > 22 }, 60).WaitsForHer(she => she.Z < 21, 120);
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        var isWarned = false;
        pilot.WaitsUntil(
            () =>
            {
                Assert.DoesNotContain(pilot.Reads, text => text.StartsWith("Wait here"));
                // Remembers the warning, which may have gone from the screen by the time she sees
                // him.
                isWarned |= pilot.Reads.Any(text => text.StartsWith("Hide in the bush at the back hedge till she "));
                return Helps.Hub.neighbourController.isAlert;
            },
            20,
            "her to see him"
        );
        Assert.True(isWarned);
    }
}
