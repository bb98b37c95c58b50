/*
 * Plays levels through a Pilot, who presses keys, walks and reads the screen, and checks that each
 * lesson appears, survives a pause and is recorded as done. Most tests start on the drive, make a
 * lesson due by resetting its preference or placing its trigger, and then chain Learns for each
 * step. Learns leaves the lesson open, so the caller performs the action that ends it. AreOver
 * closes such a chain. Lessons, wallet, energy and preferences are reached through statics, so the
 * order of the set-up lines matters.
 */
using Content.Levels;
using Gloomhall_5;
using static Gloomhall_5.TutorialType;
using static Tests.Helps;

namespace Tests;

/// Every kind of lesson teaches its step, keeps its few controls after a pause, and ends when it is done.
public class LessonTests
{
    /// <summary>
    /// Waits until the handler teaches this very step, then takes the expected text from the
    /// running lesson, so the tests need no copy of the wording. By default it also pauses and
    /// resumes, and demands the same text and the same controls afterwards. Pass canPause: false
    /// for steps where Escape does not open the pause page, such as those inside the store or the
    /// hints.
    /// </summary>
    static Pilot Learns(Pilot pilot, TutorialType step, bool canPause = true)
    {
        pilot.WaitsUntil(
            () => TutorialsHandler.instance is { IsTeaching: true } lessons && lessons.currentTutorial == step,
            15,
            step.ToString()
        );
        var says = TutorialsHandler.instance!._currentTutorial!.tutorialText;
        pilot.Sees(says).Waits(2.1f).Shows();
        if (!canPause)
            return pilot;
        var before = Controls();
        pilot.Presses(Key.Escape).Sees("Keep sneaking").Presses(Key.Escape).Waits(0.5f).Sees(says);
        Assert.Equal(before, Controls());
        return pilot;

        // Lists the buttons within reach plus the two active flags of the stick and the energy
        // panel, for example "True False". Sorting keeps a mere change of order from failing the
        // comparison.
        static string Controls() =>
            string.Join(", ", Hand.InReach().Select(b => b.Name).Append($"{Hud.JoyStick.Active} {Hud.energyPanel.Active}").Order());
    }

    /// <summary>
    /// The handler must be gone and the hint button back within 4 s before the controls are tried.
    /// Only then are the records read, one for each step that the caller names.
    /// </summary>
    static void AreOver(Pilot pilot, params TutorialType[] steps)
    {
        // `HasHisControls` also pauses the game, so this checks the controls that he gets back after a pause.
        pilot
            .WaitsUntil(() => TutorialsHandler.instance == null)
            .WaitsUntil(() => Hand.Find("Hint") != null, 4)
            .HasHisControls()
            .Waits(0.5f);
        Assert.All(steps, step => Assert.True(PreferenceManager.IsGivenTutorialPerformed(step), step.ToString()));
        // Lessons take these buttons away, so finding all three again shows that the full set came
        // back.
        Assert.All(new[] { "Hint", "Bag", "Jump" }, name => Assert.NotNull(Hand.Find(name)));
    }

    /// <summary>
    /// Each action ends one lesson and the next Learns waits for its successor, so the chain also
    /// fixes the order of the steps.
    /// </summary>
    [Fact, Film("lesson-first-steps")]
    public void Walking_looking_and_the_door_end_as_soon_as_they_are_done()
    {
        var pilot = Learns(Pilot.Plays("Ep1Lvl1Tutorial"), MOVEMENT_TUTORIAL);
        Assert.Null(Hand.Find("Jump"));
        Learns(pilot.Holds(Key.W, 0.8f), LOOK_CAMERA_TUTORIAL);
        // One short flick of the mouse is enough for the lesson on looking around.
        Input.Feed(InputKind.PointerBy, new Vector2(12, 0));
        Learns(pilot, FOOTSTEP_TUTORIAL).WalksTo(new Vector3(8, 0, 26.9f));
        Learns(pilot, INTERACT_OPEN_DOOR_TUTORIAL).Presses(Key.E);
        Learns(pilot, COLLECT_ITEM_TUTORIAL);
        // He was led to Z 26.9 and the house lies towards smaller Z. The lesson on collecting must
        // therefore begin before he has walked on past 25.5.
        Assert.True(Hub.player!.Position.Z > 25.5f);
    }

    [Fact]
    public void Before_the_first_lesson_he_sees_no_button_that_it_takes_away_again()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Tutorial");
        var steps = 0;
        pilot.WaitsUntil(
            () =>
            {
                // The condition is evaluated again and again while waiting, so this counts every
                // look at which the hint button was within reach. The last look, when teaching
                // begins, counts too, and the sum must be 0.
                steps += Hand.Find("Hint") != null ? 1 : 0;
                return TutorialsHandler.instance is { IsTeaching: true };
            },
            within: 40
        );
        Assert.Equal(0, steps);
    }

    /// The bulb beside the task looks like the one on the hint button, so a player who sees it presses H.
    [Fact, Film("lesson-no-bulb")]
    public void The_bulb_beside_the_task_is_seen_only_while_H_opens_the_hints()
    {
        var pilot = Pilot.Plays("Ep1Lvl2Tutorial").WatchesTheOpening().Holds(Key.W, 0.5f).Sees("Locked!", 15).Waits(2).Shows();
        // Tuple items are evaluated from left to right, so the bulb is looked at before H is
        // pressed, which may open a page over it.
        Assert.Equal((false, false), (SeesTheBulb(), OpensTheHints()));
        FirstLessons.OpensTheGate(pilot).Sees("Find the mouse trap").Waits(2).Shows();
        Assert.Equal((true, true), (SeesTheBulb(), OpensTheHints()));

        // An active bulb can still be faded out, so both the flag and the alpha have to agree.
        static bool SeesTheBulb() =>
            Hud.instructionManager.InstructionLogo1 is { ActiveInScene: true } bulb && bulb.Get<FadeGroup>()!.Alpha > 0;
        // Pressing H is a side effect: if the hints open they stay open, which is why this comes
        // last in each pair.
        bool OpensTheHints() => pilot.Presses(Key.H).Waits(0.5f).Reads.Contains("Psst ... a hint?");
    }

    [Fact, Film("lesson-hints")]
    public void The_hint_lesson_needs_no_star()
    {
        var pilot = OnTheDrive();
        // Deleting the record makes the lesson due again. The other test on hints below relies on
        // the same step.
        Preferences.Delete(nameof(REVEAL_HINT_TUTORIAL));
        // Nothing else is done to call for the lesson; it comes by itself after about a minute on
        // the level.
        pilot.Waits(62);
        Learns(pilot, HINT_TUTORIAL).Presses(Key.H);
        // Escape comes first to show that it does not end this step. Enter then reveals the hint,
        // and the next lesson follows.
        Learns(pilot, REVEAL_HINT_TUTORIAL, canPause: false).Presses(Key.Escape).Presses(Key.Enter);
        Learns(pilot, USE_HINT_TUTORIAL, canPause: false);
        Learns(pilot, CLOSE_HINT_TUTORIAL, canPause: false).Presses(Key.Escape);
        AreOver(pilot, HINT_TUTORIAL, REVEAL_HINT_TUTORIAL, USE_HINT_TUTORIAL, CLOSE_HINT_TUTORIAL);
    }

    /// <summary>
    /// He presses H without being told, so the chain joins at the reveal step and just that one has
    /// to be recorded.
    /// </summary>
    [Fact]
    public void Whoever_opens_the_hints_by_himself_gets_the_first_for_free_too()
    {
        var pilot = OnTheDrive();
        Preferences.Delete(nameof(REVEAL_HINT_TUTORIAL));
        pilot.Presses(Key.H).Sees("This one is free").Presses("Reveal").Sees("Read it carefully").Presses(Key.Escape);
        AreOver(pilot, REVEAL_HINT_TUTORIAL);
    }

    [Fact, Film("lesson-energy")]
    public void Tired_for_the_first_time_he_is_given_a_drink()
    {
        var pilot = OnTheDrive();
        // Clearing this flag makes the player count as one who has never been tired; without it
        // the trigger below would not tire him.
        PreferenceManager.IsEnergyTutorialPlayed = false;
        World.Place(Teach.Energy(Hub.player!.Position)).Add(new Body { IsFixed = true });
        Learns(pilot, ENERGY_TUTORIAL).Presses(Key.I);
        // The lesson hands him exactly the price of one drink: 100 coins now, 0 at the end.
        Assert.Equal(100, Wallet.currentCoins);
        // Neither Escape nor choosing another thing ends the lesson.
        Learns(pilot, STORE_TUTORIAL, canPause: false).Presses(Key.Escape).Presses(Key.D2);
        // Choosing the second thing must not bring up the offer of coins in the middle of the
        // lesson.
        Assert.Null(Hand.Find("More coins"));
        pilot.Presses(Key.D1);
        // The key is the same as for buying: the first D1 pays for the drink and this one uses it.
        Learns(pilot, ITEM_EQUIP_TUTORIAL, canPause: false).Presses(Key.D1);
        AreOver(pilot, ENERGY_TUTORIAL, STORE_TUTORIAL, ITEM_EQUIP_TUTORIAL);
        Assert.Equal(
            (0, true, false),
            (Wallet.currentCoins, PreferenceManager.IsEnergyTutorialPlayed, EnergyManager.Instance!.IsLowEnergy)
        );
    }

    /// <summary>
    /// With a drink in the bag the lesson skips the store: the meter's button uses the drink up,
    /// and no coins are handed out.
    /// </summary>
    [Fact]
    public void A_tired_player_who_has_a_drink_needs_no_other()
    {
        var pilot = OnTheDrive();
        PreferenceManager.IsEnergyTutorialPlayed = false;
        Wallet.AddItem(ItemName.ENERGY_DRINK);
        World.Place(Teach.Energy(Hub.player!.Position)).Add(new Body { IsFixed = true });
        pilot.Sees("there is a fizzy pop in your bag", within: 15).Presses(Key.Tab);
        pilot.Clicks(Hub.mhud.hudEnergyMeter.refillBtn!.Object).Waits(1);
        AreOver(pilot, ENERGY_TUTORIAL);
        Assert.Equal((0, false, 0), (Wallet.GetItemCount(ItemName.ENERGY_DRINK), EnergyManager.Instance!.IsLowEnergy, Wallet.currentCoins));
    }

    [Fact, Film("lesson-energy-in-the-store")]
    public void The_first_drink_can_come_from_the_store_as_well()
    {
        var pilot = OnTheDrive();
        PreferenceManager.IsEnergyTutorialPlayed = false;
        World.Place(Teach.Energy(Hub.player!.Position)).Add(new Body { IsFixed = true });
        // Tab frees the pointer, which the click on the energy meter needs.
        Learns(pilot, ENERGY_TUTORIAL).Presses(Key.Tab).Clicks(Hub.mhud.hudEnergyMeter.refillBtn!.Object);
        Learns(pilot, STORE_TUTORIAL, canPause: false).Presses(Key.Escape).Presses("1 for coins").Waits(1).Shows();
        // Bought here, the drink works at once, so there is no equip step to check. Time has to
        // run again and Escape must open the usual pause page.
        AreOver(pilot, ENERGY_TUTORIAL, STORE_TUTORIAL);
        Assert.Equal((0, false, 1), (Wallet.currentCoins, EnergyManager.Instance!.IsLowEnergy, Time.Scale));
        pilot.Presses(Key.Escape).Sees("Keep sneaking");
    }

    [Fact]
    public void The_first_drink_can_be_the_free_one_in_the_hall()
    {
        var pilot = OnTheDrive().Stands(new(8, 0, 22)).Waits(0.1f);
        PreferenceManager.IsEnergyTutorialPlayed = false;
        World.Place(Teach.Energy(Hub.player!.Position)).Add(new Body { IsFixed = true });
        Learns(pilot, ENERGY_TUTORIAL);
        // Single throws unless exactly one panel has this mode, so a second one would fail here
        // and not mislead the test.
        var message = Hud.instructionPanels.Single(panel => panel.instructionMode == InstructionMode.ENERGY_REFIL_MESSAGE).instructionBox!;
        SeesBehind(pilot, message, pilot.Finds("First drink 3.5"));
        // With the drink behind it the message has to fade to 0.6 or less, so that he can see what
        // he is to take.
        Assert.InRange(message.Get<FadeGroup>()!.Alpha, 0, 0.6f);
        pilot.Takes("First drink 3.5");
        AreOver(pilot, ENERGY_TUTORIAL);
        // The free drink fills him up without any coins, yet the lesson still counts as played.
        Assert.InRange(EnergyManager.Instance!.currentEnergy, 95, 100);
        Assert.Equal((0, true), (Wallet.currentCoins, PreferenceManager.IsEnergyTutorialPlayed));
    }

    /// <summary>Turns his view until a message covers the thing.</summary>
    static void SeesBehind(Pilot pilot, SceneObject message, SceneObject thing)
    {
        var eye = Camera.Main!;
        var yaw = Turn.PitchYaw(thing.Position - eye.Position).Yaw;
        // Each round turns the view by a twentieth of the horizontal gap in pixels: a gap of 100
        // changes the yaw by 5, and the next round measures again. There are 20 rounds whether or
        // not he is there sooner.
        for (var i = 0; i < 20; i++)
        {
            Hub.playerController!.cameraFollowExample.LookAlong(Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw)));
            pilot.Waits(0.1f);
            yaw += (eye.ToScreen(thing.Position).X - pilot.PixelOf(message).X) * 0.05f;
        }
        var seen = eye.ToScreen(thing.Position);
        // The loop corrects only the yaw, so a height that is off by more than 40 pixels fails
        // here as well.
        Assert.InRange(Vector2.Distance(new(seen.X, seen.Y), pilot.PixelOf(message)), 0, 40);
        // Gives the message time to fade before the caller reads its alpha.
        pilot.Waits(0.5f);
    }

    [Fact]
    public void Running_is_taught_by_her_first_chase_and_hiding_is_not()
    {
        var pilot = OnTheDrive();
        // Both lessons are made due, so if hiding is not taught below, it is because of the chase
        // and not because it was learnt before.
        foreach (var lesson in new[] { "RunTutorialShown", "HidingTutorialShown" })
            PreferenceManager.SetFunctionPerformed(lesson, 0);
        Hub.neighbourController.Alert(Hub.player!, true);
        pilot.Sees("Hold it to run", 2).Holds(Key.LeftShift, 0.3f);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("Hold it to run"));

        var bushes = World.FindAll<HidingSpot>().Single(spot => spot.Object.Path.Contains("Bushes"));
        pilot.Stands(bushes.spawnPoint.Position).LooksAt(bushes.thing!).Waits(0.6f);
        // The hiding card would stop time. A scale of 1 while she is still alert shows that it
        // stayed away.
        Assert.Equal((1, true), (Time.Scale, Hub.neighbourController.isAlert));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Hiding_is_taught_when_it_is_time_for_it_but_not_to_a_player_who_has_hidden_before(bool hasHidden)
    {
        var pilot = OnTheDrive().IsOverlooked();
        PreferenceManager.SetFunctionPerformed("HidingTutorialShown", 0);
        // Hiding once by himself is what teaches the second player, so his record is written by
        // the game and not by the test.
        if (hasHidden)
            pilot.TakesCover().ComesOut();
        // These steps bring the level to the point where hiding is wanted; before IsToHide the
        // card would not be due.
        pilot.Takes("LIPSTICK").WalksTo(7.3f, 3.2f, 18.6f).Uses("Her portrait").WaitsUntil(() => World.Find<LevelSteps>()!.IsToHide, 3);
        var bushes = World.FindAll<HidingSpot>().Single(spot => spot.Object.Path.Contains("Bushes"));
        // The lesson counts as learnt until he has turned to the bushes, so that it doesn't come too early.
        var learnt = PreferenceManager.GetFunctionStatus("HidingTutorialShown");
        PreferenceManager.SetFunctionPerformed("HidingTutorialShown", 1);
        pilot.Stands(bushes.spawnPoint.Position).LooksAt(bushes.thing!);
        // With her at his heels he has no time to read.
        var her = Hub.neighbourController;
        var away = her.Position;
        // She is set down about 4.2 units away (3 along X and 3 along Z).
        her.NavAgent.Warp(bushes.spawnPoint.Position + new Vector3(3, 0, 3));
        // The true record returns only once she is close. For the player who has never hidden, her
        // nearness is then all that keeps the card away.
        PreferenceManager.SetFunctionPerformed("HidingTutorialShown", learnt);
        pilot.Waits(0.3f);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("Press E to hide here"));
        her.NavAgent.Warp(away);
        // She is gone and nothing else has changed, so the card must now appear for him, and still
        // not for the one who has hidden.
        pilot.Waits(0.6f);
        Assert.Equal(!hasHidden, pilot.Reads.Any(text => text.Contains("Press E to hide here")));
        if (!hasHidden)
        {
            // The lesson's card already pauses the game, so no pause page opens when the player comes back to the window.
            // Escape closes the card.
            Session.Pause(true);
            Session.Pause(false);
            Assert.False(Hud.PauseScreen.Active);
            pilot.Presses(Key.Escape);
        }
        pilot.HasHisControls();
    }

    /// <summary>
    /// Unlike the tests above, this one leaves the energy flag alone. The same trigger then takes
    /// nothing from him, and after 5 s he is still at 95 or more.
    /// </summary>
    [Fact]
    public void A_player_who_knows_what_a_drink_is_good_for_is_not_tired_by_the_lesson()
    {
        var pilot = OnTheDrive();
        World.Place(Teach.Energy(Hub.player!.Position)).Add(new Body { IsFixed = true });
        pilot.Waits(5);
        Assert.InRange(EnergyManager.Instance!.currentEnergy, 95, 100);
    }

    [Fact]
    public void A_player_who_drinks_at_once_still_reads_what_has_tired_him()
    {
        var pilot = Pilot.Plays(
            "Ep3Lvl5Moustache",
            remembers: () =>
                Saved.EntranceDoors.WriteList<DoorLockInfo>([new() { doorIndex = (int)Content.Door.Front, isPlaceTrap = true }])
        );
        pilot.WatchesTheOpening().IsOverlooked();
        // At half energy the trap leaves him in need of the drink in his bag. The test presses no
        // key for it, so the drink must follow by itself.
        EnergyManager.Instance!.currentEnergy = 50;
        Wallet.AddItem(ItemName.ENERGY_DRINK);
        var trap = World.FindAll<TrapPlacement>().MinBy(trap => Vector3.Distance(trap.Position, new(8, 0, 25)))!;
        pilot.Stands(trap.Position with { Z = trap.Position.Z - 1.5f }).LooksAt(trap.Object).Holds(Key.W, 1);
        // The cause has to stay readable: it is seen, is still there a second later, and only then
        // gives way to the news of the drink.
        pilot.Sees("-3 Bear trap!", within: 2).Waits(1).Sees("-3 Bear trap!", within: 0.1f).Sees("+3 Fizzy pop", within: 2);
    }

    [Fact]
    public void A_lesson_waits_while_a_short_message_is_read()
    {
        var pilot = Pilot.Plays(
            "Ep3Lvl5Moustache",
            remembers: () => Saved.EntranceWindows.WriteList<WindowLockInfo>([new() { windowIndex = 12, isPlaceTrap = true }])
        );
        // The opening messages must be over first, or they would mix with the one that the test
        // waits for.
        pilot.WaitsUntil(() => Hud.IsQuiet);
        PreferenceManager.IsEnergyTutorialPlayed = false;
        World.Place(Teach.Energy(Hub.player!.Position)).Add(new Body { IsFixed = true });
        pilot.Sees("You are tired", within: 15);
        // Standing at the trapped window 12 brings up the short message. The lesson has to make
        // room for it and come back once it has gone, so the two are never read together.
        pilot
            .Stands(Hub.windowLockManager.allWindows[12]!.trapPlacingPoint!.Position + Vector3.UnitY * 0.5f)
            .Sees("She laid a bear trap!", within: 2)
            .Waits(0.2f);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("You are tired"));
        pilot.Waits(5).Sees("You are tired", within: 1);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("She laid a bear trap!"));
    }

    [Fact, Film("lesson-lock-pick")]
    public void In_front_of_a_padlock_he_is_given_a_lock_pick()
    {
        var pilot = OnTheDrive().Waits(2);
        var padlock = World.FindAll<DoorLocked>().MinBy(l => Vector3.Distance(l.Position, new(8, 1, 9)))!;
        World.Place(Teach.Lockpick(padlock.Position, until: "Hide"));
        pilot.WalksTo(new Vector3(17, 0, 7)).WalksTo(new Vector3(8, 0, 5));
        // He is set down 1.6 units before the padlock, as the lesson depends on his being near it.
        Hub.player!.Position = new(8, 0, 7.4f);
        Learns(pilot, DOOR_LOCK_TUTORIAL).Presses(Key.I);
        // The key is read from the cell that holds the lock pick, so a new order of goods does not
        // break the test. It buys at the first press and equips at the second.
        var key = Hub.stockInventory.cells.Find(c => c.cellItem == ItemName.LOCKPICK)!.cellBtn.Key;
        Learns(pilot, ITEM_PURCHASE_TUTORIAL, canPause: false).Presses(key);
        Learns(pilot, ITEM_EQUIP_TUTORIAL, canPause: false).Presses(key);
        Learns(pilot, USE_ITEM_TUTORIIAL).Presses(Key.E);
        AreOver(pilot, DOOR_LOCK_TUTORIAL, ITEM_PURCHASE_TUTORIAL, ITEM_EQUIP_TUTORIAL, USE_ITEM_TUTORIIAL);
    }

    [Theory, Film("lesson-own-lock-pick-{0}")]
    [InlineData("bag")]
    [InlineData("pocket")]
    public void A_player_who_has_a_lock_pick_is_not_told_to_get_one(string where)
    {
        var pilot = OnTheDrive().Waits(2);
        var padlock = World.FindAll<DoorLocked>().MinBy(l => Vector3.Distance(l.Position, new(8, 1, 9)))!;
        World.Place(Teach.Lockpick(padlock.Position, until: "Hide"));
        Wallet.AddItem(ItemName.LOCKPICK);
        // For "pocket" he equips the pick beforehand, which leaves only the step of using it. For
        // "bag" he is first told to open the bag and then taught to equip it.
        if (where == "pocket")
            pilot
                .Presses(Key.I)
                .Presses(Hub.stockInventory.cells.Find(c => c.cellItem == ItemName.LOCKPICK)!.cellBtn.Key)
                .Presses(Key.Escape);
        Hub.player!.Position = new(8, 0, 7.4f);
        if (where == "bag")
        {
            pilot.Sees("there is a lock pick in your bag", within: 15).Waits(1).Shows().Presses(Key.I);
            Learns(pilot, ITEM_EQUIP_TUTORIAL, canPause: false)
                .Presses(Hub.stockInventory.cells.Find(c => c.cellItem == ItemName.LOCKPICK)!.cellBtn.Key);
        }
        Learns(pilot, USE_ITEM_TUTORIIAL).Presses(Key.E);
        AreOver(pilot, USE_ITEM_TUTORIIAL);
        // No coins were handed out, and the one pick he owned is used up.
        Assert.Equal((0, 0), (Wallet.currentCoins, Wallet.GetItemCount(ItemName.LOCKPICK)));
    }

    [Theory, Film("lesson-packed-lock-pick-{0}")]
    [InlineData("at-once")]
    [InlineData("again")]
    public void A_player_who_has_packed_a_lock_pick_at_the_gate_opens_the_gate_with_it(string when)
    {
        var pilot = Pilot.Starts("Menu").KnowsTheHelps();
        Wallet.currentCoins = 500;
        Pilot.Choose("Ep1Lvl2Tutorial");
        pilot.Sees("Fizzy pop");
        var page = World.Find<Gloomhall_5.LoadingScreen>()!;
        // The buttons count from 1 and the list from 0: a pick at index 2 is bought with "Buy 3".
        pilot.Presses($"Buy {page.itemsToBuy.IndexOf(ItemName.LOCKPICK) + 1}").Presses("Sneak in", within: 30).BeginsFilm();
        ComesToTheGate();
        // Beginning again before the gate is opened must not cost him the pick that he packed, as
        // the same message has to come a second time.
        if (when == "again")
        {
            pilot.Presses(Key.Escape).Presses("Again").Presses("Sneak in", within: 30);
            ComesToTheGate();
        }
        pilot.Presses(Key.E).Sees("Find the mouse trap");
        Assert.Equal(0, Wallet.GetItemCount(ItemName.LOCKPICK));

        void ComesToTheGate() => pilot.Sees("Open the gate").Holds(Key.W, 0.5f).Sees("open it with E").Waits(1).Shows();
    }

    [Fact]
    public void When_the_level_begins_again_he_is_not_told_again_what_he_has_read()
    {
        var pilot = Pilot.Plays("Ep1Lvl2Tutorial").WatchesTheOpening();
        ComesToHerDoor(pilot).Sees("Hush!").Presses("Got it");
        pilot.Presses(Key.Escape).Presses("Again").Presses("Sneak in", within: 30).WatchesTheOpening();
        // The texts are joined into one string, so the phrase is found even inside a longer text.
        Assert.DoesNotContain("Hush!", string.Concat(ComesToHerDoor(pilot).Reads));
        // A card stops time, so a scale of 1 also rules out one whose wording differs.
        Assert.Equal(1, Time.Scale);

        // Her nap is awaited first, for up to 90 s, and only then is he put upstairs, so that both
        // visits meet her asleep.
        static Pilot ComesToHerDoor(Pilot pilot)
        {
            FirstLessons.OpensTheGate(pilot).WalksTo(new Vector3(8, 0, 33));
            pilot.WaitsUntil(() => Hub.neighbourController.enemyAnimationEvents.isSleeping, 90, "her nap");
            Hub.player!.Position = new(8.6f, 3.2f, 21);
            return pilot.WalksTo(new Vector3(6, 3.2f, 21)).Waits(1);
        }
    }

    [Fact, Film("lesson-star")]
    public void A_cupboard_leads_to_a_star()
    {
        var pilot = OnTheDrive();
        var wardrobe = World.FindAll<ClosetDoorsOpen>().MinBy(c => Vector3.Distance(c.Position, new(13, 1, 15)))!;
        // The wardrobe is picked by its distance from a fixed point. The trigger takes its place
        // but a height of 1.
        World.Place(Teach.CupboardAndStar(wardrobe.Position with { Y = 1 }, star: new(14.6f, 0.9f, 21)));
        Learns(pilot.WalksTo(wardrobe.Object).LooksAt(wardrobe.Object), CUPBOARD_TUTORIAL).Sees("Open it with E").Uses(wardrobe.Object);
        // Walking near the star ends this step, and taking the star ends the next.
        Learns(pilot, STAR_LEVEL).WalksTo(new Vector3(14.2f, 0, 19.8f));
        Learns(pilot, STAR_COLLECT_TUTORIAL).Takes("Star of the lesson 3.5").Waits(0.3f).Shows();
        AreOver(pilot, CUPBOARD_TUTORIAL, STAR_LEVEL, STAR_COLLECT_TUTORIAL);
        Assert.Equal((1, "1"), (Wallet.currentStars, Hud.starCountText.Text));
    }

    [Fact, Film("hud-chat-and-radar")]
    public void Her_chat_closes_by_itself_and_the_radar_turns_with_him()
    {
        var pilot = OnTheDrive();
        var ahead = World.Place(new SceneObject("Ahead"), Hub.player!.Position + Hub.playerCam!.Forward * 10);
        var radar = World
            .Place(LevelWords.RadarFor(Content.Widgets.Stickers.Coin, [ahead], ("The radar shows the coins, and her.", new(8, 0, 26))))
            .Get<Radar>()!;
        World.Place(
            LevelWords.Chat(
                "Aunt Edda",
                LevelWords.SheReads("The piano is yours, dear. Mind the ghost!"),
                LevelWords.SheWrites("Ghost? What ghost?!"),
                LevelWords.SheReads("Uncle Otto. He only ever plays waltzes."),
                LevelWords.SheWrites("I do not believe in ghosts.")
            )
        );
        pilot.Watches(11, frames: 4);
        // Ten units ahead lie 40 pixels above the centre, so the radar shows 4 pixels for each
        // unit, and Y grows downwards.
        Assert.Equal(0, Vector2.Distance(radar.radar_Center - new Vector2(0, 40), radar.BlipPlace(ahead)!.Value), tolerance: 1);
        ahead.Position = Hub.player.Position + Hub.playerCam.Right * 10;
        Assert.Equal(0, Vector2.Distance(radar.radar_Center + new Vector2(40, 0), radar.BlipPlace(ahead)!.Value), tolerance: 1);
        // He is now 110 units from it, and a thing out of range gets no blip instead of one at the
        // rim.
        ahead.Position += Hub.playerCam.Right * 100;
        Assert.Null(radar.BlipPlace(ahead));
        Assert.DoesNotContain("Aunt Edda", pilot.Waits(2).Reads);

        HideSystem.instance!.currentHidingSpot = World.Find<HidingSpot>();
        HideSystem.instance.HidePlayer();
        var peephole = Camera.Main!.Object;
        // The hiding place looks another way than the player's own camera, by more than 10.
        // Without that difference the last check would pass even if the radar still followed the
        // old camera.
        Assert.NotEqual(Hub.playerCam.Angles.Y, peephole.Angles.Y, 10f);
        ahead.Position = Hub.player.Position + peephole.Right * 10;
        Assert.Equal(0, Vector2.Distance(radar.radar_Center + new Vector2(40, 0), radar.BlipPlace(ahead)!.Value), tolerance: 1);
    }
}
