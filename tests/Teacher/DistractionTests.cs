/*
 * Plays levels of the game through a Pilot and checks how the neighbour leaves her route for
 * pranks, laid items, sounds and hits, and how she recovers. Many tests begin with OnHerWay, which
 * waits until she is walking; Make or Lays then puts the trouble into the world, and the pilot
 * lets time pass until a condition holds or its limit runs out. GoesOn closes many of them by
 * waiting for one more finished task. The tests work on the live GameManager.Instance, so a level
 * must be playing before She or Route is read. Spot.Reached is static and outlives a test, so
 * whoever reads it clears it first.
 */
using Gloomhall_5;

namespace Tests;

/// What calls her away from her day: pranks, things in her way, things that hit her. Afterwards she always goes back to her day.
public class DistractionTests
{
    /// <summary>
    /// Looked up afresh at every use, so it follows the level that is playing now and keeps no
    /// neighbour from an earlier one.
    /// </summary>
    static NeighbourController She => GameManager.Instance!.neighbourController;
    static WayPointMovement Route => She.wayPointMovement;

    /// She is on her way through the house, and can't catch the player, because he has lost his tag. Doors don't open for him either,
    /// so tests in which he has to walk use <see cref="Pilot.IsOverlooked"/> instead.
    static Pilot OnHerWay()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free");
        GameManager.Instance!.player!.Tag = "Nobody";
        Route.taskManager!.specificTasksInLevel = [];
        // More than 5 metres must be left, so that a point such as Ahead(4.9f) still lies on her
        // path and not at its end. The upper bound turns away a huge or infinite distance, which
        // is no real path.
        return pilot.WaitsUntil(
            () => Route is { isCameraEnlarged: false, nextTask: not null } && She.NavAgent is { Speed: > 0, Remaining: > 5 and < 10000 },
            90
        );
    }

    /// <summary>
    /// A prank that behaves like its base class but also notes that she has arrived, which lets a
    /// test check both the order and the number of her arrivals.
    /// </summary>
    class Spot : RedirectToMe
    {
        public static readonly List<string> Reached = [];

        public override void ActionOnReach()
        {
            // Noted before the base class reacts, so the entry is there whatever that reaction
            // sets off.
            Reached.Add(Name);
            base.ActionOnReach();
        }
    }

    static SceneObject Make(RedirectType kind)
    {
        // Stays inactive until the caller sets Active, which is what calls her. Until then a test
        // can still change its position or timeForDoingTask.
        var spot = new SceneObject(kind == RedirectType.BoosterRedirect ? "booster" : "prank") { Active = false };
        spot.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, 0.8f, 0),
                Size = new(0.5f, 1.6f, 0.5f),
            }
        );
        spot.Add(
            new Spot
            {
                myRedirectType = kind,
                timeForDoingTask = 2,
                shouldContinueMovementOnReachNavigation = true,
                navAgentSpeedToStartNavigation = 3,
            }
        );
        World.Place(spot);
        spot.Position = kind == RedirectType.BoosterRedirect ? new(7, 0, 20) : new(4.5f, 0, 17);
        return spot;
    }

    [Theory]
    [InlineData("prank", "prank")]
    [InlineData("booster then prank", "booster prank")]
    [InlineData("prank then booster", "booster prank")]
    public void A_booster_comes_first_and_the_prank_starts_over(string order, string reached)
    {
        // In both mixed cases "booster prank" is expected: a prank that was called first has to
        // give way before she gets to it, and is then reached after the booster.
        var pilot = OnHerWay();
        Spot.Reached.Clear();
        foreach (var each in order.Split(" then "))
        {
            Make(each == "booster" ? RedirectType.BoosterRedirect : RedirectType.SimpleRedirect).Active = true;
            // Short enough that she is still walking to the first place when the second one calls.
            pilot.Waits(0.3f);
        }
        var wanted = reached.Split(' ').Length;
        // Waiting for the count alone would miss a visit too many. As the distraction must also be
        // over, a prank reached twice would show up as "booster prank prank".
        pilot.WaitsUntil(() => Spot.Reached.Count >= wanted, 60).WaitsUntil(() => !Route.isDistracted, 5);
        Assert.Equal(reached, string.Join(' ', Spot.Reached));
        GoesOn(pilot);
    }

    [Theory]
    [InlineData("SWEETBOX", "", "75.0")]
    [InlineData("BURGLAR_ALARM", "", "75.0")]
    [InlineData("BEAR_TRAP", "", "75.0")]
    [InlineData("SWEETBOX", "prank", "100.0")] // called away before she had it
    public void She_falls_for_what_lies_in_her_way(string thing, string interruption, string chance)
    {
        var pilot = OnHerWay();
        var item = Lays(thing, Ahead(thing == "BEAR_TRAP" ? 0.8f : 2.5f));
        if (interruption.Length > 0)
        {
            // The prank must come between her noticing the thing and her having it, so the test
            // waits until she has an enemyObservence. In that case her chance has to stay at 100.0
            // instead of falling to 75.0.
            pilot.WaitsUntil(() => Route.enemyObservence.Exists(), 5);
            Make(RedirectType.SimpleRedirect).Active = true;
        }
        else
            pilot.WaitsUntil(() => !item.Exists() || !item.Active, 25);
        GoesOn(pilot);
        // The chance is read from the stored preferences and not from her AI, so the level is left
        // for the menu before the text is looked up.
        SceneNames.Menu.Load();
        pilot.Waits(0.2f);
        Assert.Contains($"\"{thing}\":{chance}", Preferences.GetText("TrackOfEnemyObservedItem"));
    }

    [Fact]
    public void Whoever_throws_her_sweets_in_a_chase_is_told_that_she_will_not_stop()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().Stands(new(8, 0, 34));
        GameManager.Instance!.inventoryManager.GetItemFromStock(ItemName.SWEETBOX);
        pilot.Waits(1);
        // The chase has to be on before Q is pressed, because the answer he reads depends on what
        // she is doing at that moment.
        She.Alert(GameManager.Instance.player!, continuous: true);
        pilot.Presses(Key.Q).Sees("She won't stop for that while she is after you", within: 2);
    }

    [Fact]
    public void He_is_not_told_that_she_is_after_him_once_she_has_given_up()
    {
        const string InVain = "She won't stop for that while she is after you";
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().Stands(new(8, 0, 34));
        GameManager.Instance!.inventoryManager.GetItemFromStock(ItemName.BURGLAR_ALARM);
        pilot.Waits(1);
        // Puts her 6 metres from him (z 28 against 34), near enough for the alert to mean a chase.
        She.NavAgent.Warp(new(8, 0, 28));
        She.Alert(GameManager.Instance.player!, continuous: false);
        // The text must be seen first; otherwise its absence at the end would prove nothing.
        // Moving him far away then makes her give up, and the last 0.1 seconds give the text time
        // to go.
        pilot.Presses(Key.Q).Sees(InVain, within: 1).Stands(new(-5, 0, 10)).WaitsUntil(() => !She.isAlert, 7).Waits(0.1f);
        Assert.DoesNotContain(InVain, pilot.Reads);
    }

    [Fact]
    public void Whoever_throws_her_sweets_on_her_way_to_a_prank_is_told_that_she_will_not_stop()
    {
        var pilot = OnHerWay().Stands(new(8, 0, 34));
        GameManager.Instance!.inventoryManager.GetItemFromStock(ItemName.SWEETBOX);
        Make(RedirectType.SimpleRedirect).Active = true;
        // Q has to wait for isDistracted, since before that she would still be on her ordinary way
        // and the answer would be another one.
        pilot
            .WaitsUntil(() => Route.isDistracted, 5)
            .Presses(Key.Q)
            .Sees("She won't stop for that: she is busy with something else", within: 2);
    }

    /// She stops and listens before she comes, which leaves him time to hide.
    [Fact]
    public void A_player_whose_alarm_clock_she_has_heard_is_told_to_hide_before_she_comes()
    {
        var pilot = Pilot.Plays("Ep3Lvl3Vinegar").WatchesTheOpening().IsOverlooked();
        pilot.WaitsUntil(() => State == Enemy_States.SitDrinkTeaAndPlaceCup, 60).Stands(new(14, 0, 20));
        GameManager.Instance!.inventoryManager.GetItemFromStock(ItemName.BURGLAR_ALARM);
        pilot.Waits(1).Presses(Key.Q).Sees("She has heard it. Hide!", within: 2);
        // The call is already pending when he reads the warning, while BellReaction comes later.
        // That gap is his time to take cover.
        Assert.NotNull(WayPointMovement.Call);
        pilot.TakesCover().WaitsUntil(() => State == Enemy_States.BellReaction, 30, "her to come");
    }

    [Fact]
    public void A_player_who_lays_sweets_in_her_way_is_told_that_she_has_seen_them_and_that_she_will_not_fall_for_more()
    {
        var pilot = OnHerWay();
        var sweets = Lays("SWEETBOX", Ahead(2.5f));
        pilot.Sees("She has seen it", within: 3).WaitsUntil(() => !sweets.Active, 25);
        // She must have had the first sweets and finished a task before the second ones are laid,
        // so the new text can't be about the first.
        GoesOn(pilot);
        Lays("SWEETBOX", Ahead(2.5f));
        pilot.Sees("She won't fall for such a thing again", within: 3);
    }

    [Fact]
    public void A_player_who_throws_an_alarm_clock_at_the_sleeper_is_told_that_she_will_not_notice()
    {
        var pilot = Pilot.Plays("Ep4Lvl3Necklace").WatchesTheOpening().IsOverlooked();
        pilot.Takes(ItemName.SLEEPING_PILLS).Uses(ItemName.SLEEPING_PILLS, on: "Her drink").WalksTo(12, 0, 14);
        pilot.Sees("Take the key", within: 150).Waits(1);
        GameManager.Instance!.inventoryManager.GetItemFromStock(ItemName.BURGLAR_ALARM);
        pilot.Waits(1).Presses(Key.Q).Sees("She won't notice that: she is out cold", within: 2);
    }

    [Theory]
    [InlineData(ItemName.BURGLAR_ALARM, "She is too far away to hear it")]
    [InlineData(ItemName.SWEETBOX, "She hasn't seen it")]
    public void A_player_who_lays_a_lure_too_far_from_her_is_told_so(ItemName lure, string says)
    {
        // Both cases share level and place, so the difference in the text comes from the lure
        // alone: one is heard, the other is seen.
        var pilot = Pilot.Plays("Ep3Lvl3Vinegar").WatchesTheOpening().IsOverlooked().Stands(new(8, 0, 6));
        GameManager.Instance!.inventoryManager.GetItemFromStock(lure);
        pilot.Waits(1).Presses(Key.Q).Sees(says, within: 3);
    }

    [Fact, Film("clock-out-of-earshot")]
    public void He_reads_that_she_would_not_hear_his_alarm_clock_before_he_throws_it()
    {
        const string Far = "Too far for her to hear";
        var pilot = Pilot.Plays("Ep3Lvl3Vinegar").WatchesTheOpening().IsOverlooked().Stands(new(8, 0, 6)).BeginsFilm();
        GameManager.Instance!.inventoryManager.GetItemFromStock(ItemName.BURGLAR_ALARM);
        pilot.Sees(Far).Waits(1).Shows();
        // It is where the clock will land that counts, not where he is.
        She.NavAgent.Warp(new(-5, 0, 6));
        pilot.LooksAt(She.Object).Waits(0.4f).Shows();
        Assert.DoesNotContain(Far, pilot.Reads);
        // Looking away brings the warning back, which shows that it follows his aim and isn't
        // merely gone for good after the first change.
        pilot.LooksAt("backgarden/east hedge").Sees(Far, within: 0.5f).LooksAt(She.Object).Waits(0.4f);
        // Proves that the missing warning was right: thrown to where she stands, the clock does
        // make her investigate.
        pilot.Presses(Key.Q).WaitsUntil(() => She.Doing == Doing.Investigating, 5);
    }

    [Fact]
    public void What_he_is_told_about_a_lure_goes_when_he_takes_it_up_again()
    {
        const string InVain = "She hasn't seen it";
        var pilot = Pilot.Plays("Ep3Lvl3Vinegar").WatchesTheOpening().IsOverlooked().Stands(new(8, 0, 6));
        GameManager.Instance!.inventoryManager.GetItemFromStock(ItemName.SWEETBOX);
        // The text has to be there before he takes the sweets up again, so that its absence
        // afterwards is due to the taking.
        pilot.Waits(1).Presses(Key.Q).Sees(InVain, within: 3).Takes(ItemName.SWEETBOX).Waits(1);
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith(InVain));
    }

    [Fact]
    public void A_player_whose_alarm_clock_she_knows_too_well_is_told_that_she_will_not_come()
    {
        var pilot = Pilot.Plays("Ep3Lvl3Vinegar").WatchesTheOpening().IsOverlooked();
        pilot.WaitsUntil(() => State == Enemy_States.SitDrinkTeaAndPlaceCup, 60).Stands(new(14, 0, 20));
        // Sets her chance to fall for the clock to zero directly, which spares the test from
        // fooling her again and again.
        She.enemyAI!.enemyObservedItems[ItemName.BURGLAR_ALARM] = 0;
        GameManager.Instance!.inventoryManager.GetItemFromStock(ItemName.BURGLAR_ALARM);
        pilot.Waits(1).Presses(Key.Q).Sees("She heard it, but she won't come", within: 3);
    }

    [Theory]
    [InlineData("SWEETBOX")]
    [InlineData("BURGLAR_ALARM")]
    [InlineData("BEAR_TRAP")]
    public void She_walks_past_things_that_she_knows_too_well(string thing)
    {
        var pilot = OnHerWay();
        She.enemyAI!.enemyObservedItems[Enum.Parse<ItemName>(thing)] = 0;
        // Kept now, because her destination changes as soon as she turns to her next task.
        var goal = She.NavAgent.Destination;
        Lays(thing, Ahead(2.5f));
        // Checked after every step, since a short moment of interest would be over by the end of
        // the walk and go unnoticed. It stays in force during GoesOn.
        pilot.AfterStep = () => Assert.Null(Route.enemyObservence);
        pilot.WaitsUntil(() => Vector3.Distance(She.Position, goal) < 1, 60);
        GoesOn(pilot);
    }

    [Theory]
    [InlineData("Hall", "Gong")]
    [InlineData("Hall", "Phone")]
    [InlineData("FrontGarden", "DoorBell")]
    [InlineData("FrontGarden", "Knocker")]
    public void Ringing_something_in_her_house_brings_her(string room, string thing)
    {
        var pilot = OnHerWay();
        var rung = pilot.Finds("House").Child(room)!.Child(thing)!;
        // She starts farther off than the 2.2 metres that the wait below accepts, so she really
        // has to walk there.
        She.NavAgent.Warp(AtHome.Before($"{room}/{thing}", 6));
        pilot.Stands(AtHome.Before($"{room}/{thing}", 1.3f)).Uses(rung);
        // First she listens where she is.
        pilot.WaitsUntil(() => State == Enemy_States.LookAround && Vector3.Distance(She.Position, rung.Position) < 2.2f, 35);
        GoesOn(pilot);
        // What she was called by belongs to the house and must still be there afterwards, unlike
        // sweets, which vanish once she has had them.
        Assert.True(rung.Active);
    }

    static SceneObject Lays(string thing, Vector3 at)
    {
        // Clones the item by its name, puts it in place and only then drops it, so that it takes
        // effect where it should. An unknown name fails here at once. Items without a
        // DameVorlaDetection, which have nothing to arm, pass through the last step unchanged.
        var item = Resources.Clone("ItemsToSpawn/" + thing)!;
        item.Position = at;
        item.Get<ItemCollection>()!.DropItem(isOnlyExcluding: false);
        // Arms the trap at once, because she may step into it before it arms itself.
        item.InChildren<DameVorlaDetection>()?.Object.Active = true;
        return item;
    }

    /// <summary>
    /// Gives the point that lies so many metres along her path, measured around corners. With
    /// stretches of 2 and 4 metres, Ahead(2.5f) uses up the first, has 0.5 left and goes 0.5 / 4 =
    /// 0.125 of the way along the second. If the path is shorter than asked, its last point is
    /// given. A path without points would throw.
    /// </summary>
    static Vector3 Ahead(float metres)
    {
        var way = new List<Vector3>();
        Navigation.Path(She.Position, She.NavAgent.Destination, way);
        for (var i = 1; i < way.Count; i++)
        {
            var length = Vector3.Distance(way[i - 1], way[i]);
            // A stretch of no length is passed over as long as metres is above zero, so the
            // division below never has a zero under it.
            if (length >= metres)
                return Vector3.Lerp(way[i - 1], way[i], metres / length);
            metres -= length;
        }
        return way[^1];
    }

    /// <summary>
    /// Reads what her animator is playing, not what her AI intends. The animator gives a plain
    /// number, hence the step through int to the enum.
    /// </summary>
    static Enemy_States State => (Enemy_States)(int)She.EnemyAnimator.Get("State");

    /// <summary>
    /// Gives her a task through a NextTask placed in the world and returns once that task is the
    /// newest entry in trackOfDoneTasks.
    /// </summary>
    static Pilot AtHer(TaskName task)
    {
        var pilot = OnHerWay();
        World.Place(new SceneObject("Next")).Add(new NextTask { task = task });
        return pilot.WaitsUntil(() => Route.taskManager!.trackOfDoneTasks[^1].taskName == task, 60);
    }

    [Fact]
    public void She_finishes_eating_though_her_task_would_be_over_by_then()
    {
        var pilot = AtHer(TaskName.yawn);
        Lays("SWEETBOX", She.Position + She.Object.Forward * 2);
        // Counts from the moment she begins to eat, so 7.8 seconds later she must still be eating,
        // whatever has become of the yawn.
        pilot.WaitsUntil(() => State == Enemy_States.EatWhileStanding, 10).Waits(7.8f);
        Assert.Equal(Enemy_States.EatWhileStanding, State);
        GoesOn(pilot);
    }

    [Fact]
    public void She_keeps_her_seat_for_what_she_knows_too_well()
    {
        var pilot = AtHer(TaskName.SitOnSofa1);
        She.enemyAI!.enemyObservedItems[ItemName.SWEETBOX] = 0;
        var sweets = Lays("SWEETBOX", She.Position + She.Object.Forward * 2).InChildren<EnemyObserveableItem>()!;
        pilot.Waits(1);
        // Both halves matter: she stays seated, and she speaks the line that these very sweets
        // hold for being dodged, which proves that she did notice them.
        Assert.Equal((Enemy_States.Sit, sweets.endDialogueOnDodge), (State, She.lipSyncReference.Current));
    }

    [Fact, Film("Trap-on-a-visit")]
    public void A_trap_on_her_way_to_see_him_holds_her_as_long_as_any()
    {
        var pilot = OnHerWay();
        // He stands on her path, just inside the 5 metres that OnHerWay guarantees. His tag is
        // still "Nobody", so she can come to him without catching him.
        GameManager.Instance!.player!.Position = Ahead(4.9f);
        pilot.LooksAt(She.Object).BeginsFilm();
        // Shortens the countdown to her visit, which would otherwise start at a time that the test
        // doesn't know.
        Route.remainingTimeToMoveToPlayer = 1;
        pilot.WaitsUntil(() => Route.isMovingToPlayer, 3);
        // Laid only after she has set out for him, because Ahead measures along the path to her
        // present destination.
        Lays("BEAR_TRAP", Ahead(0.5f));
        pilot.WaitsUntil(() => State == Enemy_States.FootStepInAnimalTrap, 3).Watches(8.8f);
        Assert.Equal(Enemy_States.FootStepInAnimalTrap, State);
        GoesOn(pilot);
    }

    [Fact]
    public void An_alarm_that_she_cannot_come_to_rings_out()
    {
        var pilot = OnHerWay();
        var prank = Make(RedirectType.SimpleRedirect);
        // Keeps her busy far longer than the 8 seconds or so that the test lasts, so she can't
        // come to the alarm and end it herself.
        prank.Get<RedirectToMe>()!.timeForDoingTask = 20;
        prank.Active = true;
        pilot.WaitsUntil(() => Route.isDistracted, 1);
        var alarm = Lays("BURGLAR_ALARM", Ahead(2)).InChildren<EnemyObserveableItemBySound>()!.Get<AudioSource>()!;
        pilot.Waits(1);
        // Without this check, an alarm that never rang would pass for one that has rung out.
        Assert.True(alarm.IsPlaying);
        pilot.Waits(6);
        Assert.False(alarm.IsPlaying);
    }

    /// The alarm clock's text in the school bag says that she comes if she is in the next room.
    [Theory]
    [InlineData(8, 16, true)] // the hall
    [InlineData(14, 20, true)] // the kitchen
    [InlineData(8, 30, false)] // the front garden
    public void She_leaves_her_soup_for_an_alarm_clock_in_the_next_room(float x, float z, bool comes)
    {
        var pilot = Pilot.Plays("Ep3Lvl3Vinegar").WatchesTheOpening().IsOverlooked();
        pilot.WaitsUntil(() => State == Enemy_States.SitDrinkTeaAndPlaceCup, 60).Stands(new(x, 0, z));
        InventoryList.instance!.localInventory.SaveItem(ItemName.BURGLAR_ALARM, 1);
        var bag = GameManager.Instance!.stockInventory;
        pilot.Presses(Key.I).Waits(0.3f);
        pilot.Presses(bag.cells.Find(cell => cell.cellItem == ItemName.BURGLAR_ALARM)!.cellBtn.Key).Presses(Key.I).Waits(1);
        pilot.Presses(Key.Q).Waits(5);
        // After 5 seconds she must have left her tea if she is to come, and must still be at it if
        // she isn't.
        Assert.Equal(!comes, State == Enemy_States.SitDrinkTeaAndPlaceCup);
    }

    [Theory]
    [InlineData("SAUCE_PAN", "Torso", 7)]
    [InlineData("SAUCE_PAN", "Head", 8)]
    [InlineData("CAKE", "Torso", 9)]
    [InlineData("CAKE", "Head", 7)]
    [InlineData("EGG", "Head", 0)]
    [InlineData("TOMATO", "Neck", 0)]
    [InlineData("EGG", "Torso", 0)]
    public void What_hits_her_stops_her_for_a_while(string thing, string where, float seconds)
    {
        var pilot = OnHerWay();
        // How far below the collider's centre the thing flies. The neck has no collider of its own
        // here, so its value is negative: the thing flies 0.1 above the centre of the torso.
        var below =
            where == "Torso" ? 0.25f
            : where == "Neck" ? -0.1f
            : 0;
        // Her neck is where her torso and her head meet.
        var target = She.Object.AllInChildren<Collider>().First(c => c.Name == (where == "Neck" ? "Torso" : where));
        var thrown = Resources.Clone("ItemsToSpawn/" + thing)!;
        // Some items may come without a Body, and then one is added. Gravity is off so that the
        // flight stays level and hits the chosen height.
        var flies = thrown.Get<Body>() ?? thrown.Add<Body>();
        flies.IsFixed = false;
        flies.HasGravity = false;
        thrown.Position = target.WorldBounds.Center + She.Object.Forward * 0.9f - Vector3.UnitY * below;
        // Flies against her forward direction. At speed 9 the 0.9 metres take about 0.1 seconds,
        // well within the 0.3 that are waited below.
        flies.Velocity = She.Object.Forward * -9;
        var reaction = thrown.Get<ItemHitReaction>()!;
        pilot.Waits(0.3f);
        // An egg on the torso is the one case here that she doesn't feel. The text and IsObjectHit
        // must agree about it.
        Assert.Equal((thing, where) == ("EGG", "Torso"), pilot.Reads.Any(text => text.StartsWith("She didn't feel that")));
        Assert.Equal(thing != "EGG" || where != "Torso", reaction.IsObjectHit);

        // Starts at 0.3 because that much has already been waited since the throw. It then grows
        // by tenths while she stands still, and the limit of 20 keeps a neighbour who never moves
        // again from hanging the test.
        var stands = 0.3f;
        for (; She.NavAgent.Speed == 0 && stands < 20; stands += 0.1f)
            pilot.Waits(0.1f);
        // If she isn't meant to stop, the 0.3 seconds are taken off again, so a loop that never
        // ran gives 0. For the sauce pan on the torso, anything from 6.6 to 7.4 passes.
        Assert.Equal(seconds, seconds == 0 ? stands - 0.3f : stands, 0.4f);
        GoesOn(pilot);
    }

    [Fact]
    public void A_hit_at_her_task_stops_her_as_long_as_any()
    {
        var pilot = AtHer(TaskName.yawn);
        She.EnemyActionsOnItemHitting(7);
        pilot.Waits(6.8f);
        Assert.Equal(0, She.NavAgent.Speed);
        GoesOn(pilot);
    }

    [Fact]
    public void A_second_hit_holds_her_as_long_as_the_first()
    {
        var pilot = OnHerWay();
        She.EnemyActionsOnItemHitting(7);
        pilot.Waits(5);
        // The first hit alone would let her go after 7 seconds. The check comes 5 + 6.8 = 11.8
        // seconds after it, so it passes only if the second hit counts its full time anew.
        She.EnemyActionsOnItemHitting(7);
        pilot.Waits(6.8f);
        Assert.Equal(0, She.NavAgent.Speed);
        GoesOn(pilot);
    }

    [Fact]
    public void A_prank_that_is_called_off_lets_her_go_on()
    {
        var pilot = OnHerWay();
        var spot = Make(RedirectType.SimpleRedirect);
        spot.Active = true;
        pilot.WaitsUntil(() => Route.isDistracted, 1);
        // Switching the prank off while she is on her way to it is what calls it off.
        spot.Active = false;
        GoesOn(pilot);
    }

    [Fact]
    public void A_place_that_she_cannot_reach_is_an_error_and_never_comes_to_her()
    {
        // The logged error is wanted here, so the pilot is told to expect exactly one.
        var pilot = OnHerWay().Expects(errors: 1);
        Spot.Reached.Clear();
        var spot = Make(RedirectType.SimpleRedirect);
        // 12 metres up, where no path of hers leads.
        spot.Position = new(8, 12, 17);
        spot.Active = true;
        pilot.WaitsUntil(() => Log.Lines.Any(line => line.Contains("can't reach")), 40);
        GoesOn(pilot);
        // Giving up must not count as arriving, or the prank would go off without her.
        Assert.Empty(Spot.Reached);
    }

    [Fact]
    public void The_end_of_a_lure_does_not_call_off_the_prank_that_came_after_it()
    {
        var pilot = OnHerWay();
        Spot.Reached.Clear();
        Make(RedirectType.SimpleRedirect).Active = true;
        // The first prank lasts 2 seconds. The second begins 1.5 seconds into it, so the first
        // ends while she already has the second to go to.
        pilot.WaitsUntil(() => Spot.Reached.Count == 1, 30).Waits(1.5f);
        var prank = Make(RedirectType.SimpleRedirect);
        prank.Position = new(3, 3.2f, 21);
        prank.Active = true;
        // Takes the test past the end of the first prank, which is when a careless clean-up would
        // clear the new distractPoint.
        pilot.Waits(1.5f);
        Assert.Equal(prank, Route.distractPoint?.Object);
    }

    [Fact]
    public void A_lure_does_not_start_over_when_the_level_has_a_new_task_for_her()
    {
        var pilot = OnHerWay();
        Spot.Reached.Clear();
        var lure = Make(RedirectType.SimpleRedirect);
        // Long enough for the new task to arrive while she is still busy with the lure.
        lure.Get<RedirectToMe>()!.timeForDoingTask = 6;
        lure.Active = true;
        pilot.WaitsUntil(() => Spot.Reached.Count == 1, 30);
        World.Place(new SceneObject("Next")).Add(new NextTask { task = TaskName.yawn });
        pilot.WaitsUntil(() => Route.taskManager!.trackOfDoneTasks[^1].taskName == TaskName.yawn, 60);
        // A lure that started over would have put a second entry into the list.
        Assert.Single(Spot.Reached);
    }

    [Fact]
    public void A_task_that_is_broken_off_leaves_no_tan()
    {
        var pilot = OnHerWay();
        var looks = She.enemyAnimationEvents;
        World.Place(new SceneObject("Next")).Add(new NextTask { task = TaskName.MakeUp1 });
        // Waits until the tan is really on her face, because only then does breaking off the task
        // leave something to undo.
        pilot.WaitsUntil(() => looks.face!.Material == looks.tannicFace_Material, 60);
        Make(RedirectType.SimpleRedirect).Active = true;
        pilot.Waits(0.3f);
        Assert.Equal(looks.normalEyes_Material, looks.face!.Material);
    }

    [Fact]
    public void A_hit_ends_the_egg_that_she_was_about_to_throw()
    {
        var pilot = OnHerWay();
        She.isThrowingEgg = true;
        She.ThrowBackItem(ThrowableItemType.Hammer, 5);
        // Kept in a variable so that the test can still ask about this very hammer after it has
        // left her.
        var hammer = She.hitItem!;
        // By then the hammer is out of her hand, so a missing egg means that it was dropped and
        // not merely delayed.
        pilot.Waits(1.2f);
        Assert.Equal((null, null), (hammer.Parent, World.WithName("Egg(Clone)")));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void She_looks_out_again_after_a_prank(bool isCalledOff)
    {
        var pilot = OnHerWay();
        var spot = Make(RedirectType.SimpleRedirect);
        spot.Active = true;
        pilot.WaitsUntil(() => Route.isDistracted, 1);
        // Covers both ways for a prank to end: switched off under way, or played out to its end.
        spot.Active = !isCalledOff;
        pilot.WaitsUntil(() => !Route.isDistracted, 60).Waits(1.5f);
        var player = GameManager.Instance!.player!;
        // OnHerWay took his tag away. Without it she wouldn't notice him, and the test would fail
        // for the wrong reason.
        player.Tag = Constant.TAG.PLAYER;
        player.Position = new(8, 0, 24);
        She.NavAgent.Warp(new(8, 0, 20));
        // Her own height is 0, so his is set to 0 as well; otherwise she would tilt instead of
        // merely turning.
        She.Object.LookAt(player.Position with { Y = 0 });
        pilot.WaitsUntil(() => She.isAlert, 0.6f);
    }

    [Fact]
    public void A_hammer_may_come_back()
    {
        var pilot = OnHerWay();
        She.ThrowBackItem(ThrowableItemType.Hammer, 5);
        var hammer = She.hitItem!;
        pilot.Waits(0.5f);
        // She holds the hammer for a while first. It must leave her between 0.5 and about 1 second
        // after the call.
        Assert.NotNull(hammer.Parent);
        pilot.WaitsUntil(() => hammer.Parent == null, 0.5f).Waits(0.1f);
        // The dot product with her forward direction gives the speed straight ahead, so a hammer
        // that is fast but goes sideways or backwards fails.
        Assert.InRange(Vector3.Dot(hammer.Get<Body>()!.Velocity, She.Object.Forward), 15, 21);
        pilot.WaitsUntil(() => She.NavAgent.Speed > 0, 4.6f);
        GoesOn(pilot);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whatever_comes_together_she_gets_over_it(int seed)
    {
        var pilot = OnHerWay();
        She.StoppingDistance = 0;
        // Makes the choices and pauses repeatable, so a seed that fails can be run again with the
        // same troubles.
        Chance.Seed(seed);
        Action[] troubles =
        [
            () => She.Alert(GameManager.Instance!.player!, false),
            () => She.EnemyActionsOnItemHitting(7),
            () => She.ThrowBackItem(ThrowableItemType.Hammer, 5),
            () => Make(RedirectType.SimpleRedirect).Active = true,
            () => Make(RedirectType.BoosterRedirect).Active = true,
            () => Route.remainingTimeToMoveToPlayer = 0,
        ];
        for (var minute = 0; minute < 8; minute++)
        {
            // The number of troubles is drawn once a round. The pauses range from 0.1 to 12
            // seconds, so a new trouble may overlap the last one or come after it is over.
            for (var i = Chance.Between(1, 4); i > 0; i--)
            {
                Chance.Of(troubles)();
                pilot.Waits(Chance.Between(0.1f, 12f));
            }
            // Asked after every round, so a neighbour who is stuck is caught close to the troubles
            // that caused it.
            GoesOn(pilot);
        }
    }

    /// <summary>
    /// Proves that she is back in her day: the number of finished tasks must rise above what it is
    /// at the call, within 90 seconds. Tasks finished earlier don't count, so it has to be called
    /// after the trouble and not before.
    /// </summary>
    static void GoesOn(Pilot pilot)
    {
        var done = Route.taskManager!.GetNumberOfTasksDone();
        pilot.WaitsUntil(() => Route.taskManager.GetNumberOfTasksDone() > done, 90);
    }
}
