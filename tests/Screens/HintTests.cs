/*
 * Plays real levels through a Pilot and checks the help a stuck player gets: the hint page, the
 * strip of text left on the screen afterwards, and the footprints. The usual path is to start a
 * level, bring him to a step, set the stars in the wallet, open the page with H, press Reveal and
 * close it with Escape. What is seen before Escape is on the page; what is seen after it is on the
 * strip. Prices are checked by comparing the wallet before and after. The tests read and change
 * the static managers of the running level, so a level has to be started before any of them is
 * touched.
 */
using Content;
using static Tests.Helps;

namespace Tests;

public class HintTests
{
    /// <summary>
    /// Reads the text from the hint manager of the level that is running now, so the tests needn't
    /// repeat the wording. It fails if no level is loaded, and after a restart it has to be called
    /// again, because the index then refers to the new level's steps.
    /// </summary>
    static string FirstHint(int step) => Hub.hintManager.contexualHints[step].hints[0].hint;

    /// The dining room has purple curtains too, and nobody can hide behind those.
    [Fact, Film("hint-where-to-hide")]
    public void A_player_who_needs_a_hiding_place_reads_which_rooms_curtain_he_can_use()
    {
        var pilot = Pilot.Plays("Ep3Lvl3Vinegar").WatchesTheOpening().IsOverlooked();
        // The vinegar has to be in her soup before the instruction tells him to hide, and only
        // then does the page speak of hiding places.
        pilot.Takes(ItemName.VINEGAR).Uses(ItemName.VINEGAR, on: "Her soup").Sees("Keep out of her sight").Waits(0.5f);
        // The curtain is looked for after Escape, so it is the strip on the screen that has to
        // name the living room, not just the page.
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Shows().Presses(Key.Escape).Sees("the purple curtain in the living room").Shows();
    }

    [Fact, Film("hint-hide")]
    public void A_player_who_has_to_hide_can_read_for_free_how()
    {
        // The level's script does what comes before the hiding step, so the test opens the page
        // exactly when hiding is asked for.
        var pilot = Pilot.Plays("Ep7Lvl1Goblin").WatchesTheOpening().IsOverlooked();
        LevelScripts.Named("Ep7Lvl1Goblin").Plays(pilot);
        pilot
            .Presses(Key.H)
            .BeginsFilm()
            .Presses("Reveal")
            .Sees("Press E there")
            .Waits(0.5f)
            .Shows()
            .Presses(Key.Escape)
            .Waits(0.5f)
            .Shows();

        // Once he is hidden, neither the screen nor the page tells him to press the key that would bring him out.
        pilot.TakesCover().Sees("Stay hidden and watch").Waits(0.6f).Shows();
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith("Press E"));
        // The same rule is checked twice, because the strip and the page are separate texts: first
        // with the page closed, then with it open. If either still began with the key, a child who
        // obeyed it would leave his hiding place.
        pilot.Presses(Key.H).Sees("You don't need a hint").Sees("Stay hidden and watch").Shows();
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith("Press E"));
    }

    [Fact]
    public void A_player_who_has_to_wait_is_sent_to_a_hiding_place_that_he_reaches_before_her()
    {
        var pilot = Pilot.Plays("Ep4Lvl3Necklace").IsOverlooked().Takes(ItemName.SLEEPING_PILLS);
        pilot.Uses(ItemName.SLEEPING_PILLS, on: "Her drink").Sees("Wait till she sleeps").Waits(0.5f);
        Assert.False(HUD.Eyes!.IsPlacerMatched);
        // She is put at a known place before the page is opened, since the advice depends on who
        // gets to a hiding place first. The wait after it gives the game time to take her new
        // position into account.
        Hub.neighbourController.NavAgent.Warp(new(8, 0, 22));
        pilot.Waits(1.2f);
        Wallet.currentStars = 2;
        // C# runs the calls to the left before it evaluates this argument, so the adviser is asked
        // for its spot after Reveal has been pressed. Reading it into a variable earlier could
        // give a spot that has changed by then.
        pilot.Presses(Key.H).Presses("Reveal").Sees(Adviser.Now.Spot!.called).Presses(Key.Escape);
        Assert.Equal(2, Wallet.currentStars);
        var guide = FootstepsGuideManager.instance!;
        // The path is laid step by step by a coroutine, so its target is read only once the path
        // is active and the coroutine has ended. The check then accepts the entrance of whichever
        // hiding place lies within 0.1 of that target.
        pilot.WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false });
        Assert.Contains(World.FindAll<HidingSpot>(), spot => Vector3.Distance(spot.spawnPoint.Position, guide.NextTarget!.Position) < 0.1f);
    }

    [Fact, Film("hud-hints")]
    public void A_free_star_pays_a_hint_whose_thing_can_be_bought_at_once()
    {
        // He starts with 25 coins and no star, so the first Reveal has to be refused. The event
        // log shows the reason for the refusal, and the next check shows that the hint didn't slip
        // out all the same.
        var pilot = OnTheDrive(coins: 25).Shows().Presses(Key.H).Waits(0.6f).Shows().Presses("Reveal").Waits(1);
        Assert.Contains(EventLog.Lines, line => line.EndsWith("HintPopup:HintReveal:NotEnoughStars:EP3:Level5_Hint0"));
        Assert.DoesNotContain(FirstHint(0), pilot.Reads);
        // Reveal without a star brings up the store, which would be in the way of the buttons
        // pressed next.
        StoreMenu.Instance?.HideStoreMenu();

        // The star is not in the wallet the moment the button is pressed, so the test waits for
        // it. After that, Enter alone is enough to reach the hint, and the star is spent: 0 + 1 -
        // 1 = 0.
        pilot.Presses("Free star").WaitsUntil(() => Wallet.currentStars == 1);
        pilot.Presses(Key.Enter).Presses(Key.Enter).Sees(FirstHint(0)).Waits(0.6f).Shows();
        Assert.Equal(0, Wallet.currentStars);
        pilot.Presses(Key.Escape).Waits(0.2f).Sees(FirstHint(0)).HasHisControls().Shows();

        pilot.Presses(Key.H).Presses("Buy it").Waits(1);
        // The lipstick costs 20 of his 25 coins, which leaves 5. Comparing both values as one pair
        // also shows, on failure, whether the money or the lipstick is wrong.
        Assert.Equal((5, true), (Wallet.currentCoins, Carries(ItemName.LIPSTICK)));
        pilot.HasHisControls().Shows().Presses(Key.H).Waits(0.5f);
        // With the lipstick in his pocket, the instruction has moved on. The old hint therefore
        // has to be gone from the page, and Reveal is back because the hint for the new step is
        // not yet paid.
        Assert.DoesNotContain(FirstHint(0), pilot.Reads);
        Assert.NotNull(Hand.Find("Reveal"));
    }

    [Fact]
    public void A_hint_that_he_has_bought_stays_his_until_he_has_won_the_level()
    {
        var pilot = OnTheDrive(stars: 3).Presses(Key.H).Presses("Reveal").Sees(FirstHint(0)).Presses(Key.Escape);
        // The failure is reported straight to the HUD, which spares the test from playing until a
        // prank goes wrong.
        Hud.LevelFailed(0, LevelFailCase.PrankFailed);
        // The argument is evaluated after Begins has returned, so the text comes from the hint
        // manager of the restarted level. The hint has to appear without the page being opened.
        Begins("Try again").Sees(FirstHint(0), 2);
        pilot.WaitsUntil(() => FootstepsGuideManager.instance!.activePath, 8, "the footprints that come with the hint");
        pilot.Presses(Key.H).Sees(FirstHint(0));
        Assert.Null(Hand.Find("Reveal"));
        pilot.Presses(Key.Escape);
        // One of three stars paid for the hint before the failure. That there are still 2 shows
        // that seeing it again after the restart cost nothing.
        Assert.Equal(2, Wallet.currentStars);

        // Winning ends his right to the hint. He goes back to the same level by way of the menu,
        // and there Reveal has to be on offer again.
        Hud.ShowLevelWin();
        pilot.Restarts("Menu");
        Pilot.Choose("Ep3Lvl5Moustache");
        Begins("Sneak in").Presses(Key.H).Waits(0.5f);
        Assert.NotNull(Hand.Find("Reveal"));

        // Presses the given button and waits until the opening is over. "Try again" leads to a
        // page where "Sneak in" has to be pressed as well; if "Sneak in" is itself the given
        // button, a second press would wait for a button that is gone.
        Pilot Begins(string button)
        {
            pilot.Presses(button, within: 30);
            if (button != "Sneak in")
                pilot.Presses("Sneak in", within: 30);
            return pilot.WaitsUntil(() => Hud.IsQuiet, 40);
        }
    }

    [Fact, Film("hint-drone")]
    public void A_hint_that_repeats_his_notes_is_free_and_can_be_read_at_the_drone()
    {
        var pilot = Pilot.Plays("Ep9Lvl1").WatchesTheOpening().IsOverlooked();
        // Both notes have to be opened and closed, because a hint is free only if it repeats what
        // he has read already.
        foreach (var note in (string[])["A colour note", "A torn colour note"])
            pilot.Uses(note).Waits(1).Presses(Key.Escape).Waits(0.5f);
        Wallet.currentStars = 1;
        pilot
            .Sees("Program the drone")
            .Presses(Key.H)
            .Presses("Reveal")
            .Waits(1)
            .Presses("Reveal")
            .Sees("Red, green, blue")
            .Presses(Key.Escape);
        // There were two reveals but only one star. The place of the drone used it up, so the
        // order of the colours, which he knows from the notes, can't have cost one: 1 - 1 - 0 = 0.
        Assert.Equal(0, Wallet.currentStars);
        pilot.BeginsFilm().Uses("Egg drone").Waits(1).Sees("Red, green, blue, then yellow, green").Shows();
    }

    [Fact]
    public void A_hint_about_hiding_adds_the_key_to_the_place_that_the_instruction_names()
    {
        // The instruction already names the wardrobe in her bedroom, so the hint needn't repeat
        // the place and has only the key to add.
        var pilot = Pilot.Plays("Ep3Lvl7Window").WatchesTheOpening().IsOverlooked();
        pilot.Takes(ItemName.ROPE).Takes(ItemName.BEAR_TRAP).Uses(ItemName.BEAR_TRAP, on: "Her bedroom floor");
        pilot.Uses(ItemName.ROPE, on: "The window handle").Sees("Hide in her bedroom wardrobe").Presses(Key.H).Presses("Reveal");
        pilot.Sees("Press E there");
    }

    /// <summary>
    /// The numbers are the place where he stands; a height of 3.2 is upstairs and 0 is the ground
    /// floor. For the same bathroom, y = 0 gives "Upstairs, turn round" and y = 3.2 gives "From the
    /// top of the stairs, turn round". The placeholders put the level and the position into the
    /// film's name, which keeps the rows from sharing one film.
    /// </summary>
    [Theory, Film("hint-way-{0}-{1}-{2}-{3}")]
    [InlineData("Ep9Lvl1", 20, 0, 30, "the kitchen, on the table. Follow the footprints")]
    [InlineData("Ep9Lvl1", -3, 0, 12, "the kitchen, on the table. Follow the footprints")]
    [InlineData("Ep1Lvl4Cat", 3, 0, 5, "the cellar, on the shelf with the jam. Follow the footprints")]
    [InlineData("Ep9Lvl1", 8, 0, 13, "the kitchen, on the table. Follow the footprints")]
    [InlineData("Ep9Lvl1", 8, 0, 12, "the kitchen, on the table. From the front door: first door on the left")]
    [InlineData("Ep9Lvl1", 3, 3.2, 11, "the kitchen, on the table. Downstairs, turn round: first door on the right")]
    [InlineData("Ep1Lvl8Spray", 20, 0, 30, "the shed in the back garden, on the crate. Follow the footprints")]
    [InlineData("Ep4Lvl2Jello", 3, 0, 20, "the bathroom, on the linen chest. Upstairs, turn round: first door on the right")]
    [InlineData(
        "Ep4Lvl2Jello",
        3,
        3.2,
        20,
        "the bathroom, on the linen chest. From the top of the stairs, turn round: first door on the right"
    )]
    public void A_hint_tells_the_way_wherever_he_is_and_says_where_it_begins(string level, double x, double y, double z, string says)
    {
        var pilot = Pilot.Plays(level).WatchesTheOpening().IsOverlooked().Stands(new((float)x, (float)y, (float)z)).Waits(0.3f);
        // The expected text also decides the set-up. At (8, 0, 13) the row expects footprints, so
        // they stay; at (8, 0, 12) it expects directions, so they are taken away first. A new row
        // gets the right set-up by its wording alone, and it has to be done before Reveal.
        if (!says.Contains("footprints"))
            LaysNoFootprints();
        Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Sees(HintManager.Where + says).Presses(Key.Escape).Waits(0.2f);
        pilot.Sees(HintManager.Where + says).Waits(0.5f).Shows();
        var line = Hud.instructionManager.hintText;
        // The pattern fails for a missing label too, not only for letters smaller than 28 or a
        // text that doesn't fit. This matters most for the longest directions in the rows above.
        Assert.True(line is { Size: >= 28, Fits: true }, "A child can't read such small letters");
    }

    /// Directions are for a player to whom no footprints show the way.
    static void LaysNoFootprints() => FootstepsGuideManager.instance!.currentItems = [];

    /// In the first levels, he hasn't been taught about footprints, and none are laid.
    [Fact]
    public void Behind_the_house_a_player_without_footprints_is_told_the_way_from_the_front_door()
    {
        // Searching the coat finishes the first step, so the hint is about the couch.
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().IsOverlooked().Taps("Search the coat").Sees("Put the pin on the couch");
        // In the drone level, the same spot behind the house gets "Follow the footprints". Here
        // none are laid, so the way has to be told in words, and it begins at the front door
        // although he stands elsewhere.
        pilot.Stands(new(-3, 0, 12)).Waits(0.3f);
        Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Shows();
        Assert.Contains(pilot.Reads, text => text.Contains("From the front door"));
    }

    [Fact]
    public void The_hint_mentions_the_footprints_until_he_follows_them()
    {
        const string Way = "Follow the footprints";
        var pilot = Pilot.Plays("Ep9Lvl1").WatchesTheOpening().IsOverlooked().Stands(new(8, 0, 36));
        Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        var guide = FootstepsGuideManager.instance!;
        // The path has to be complete before a footprint is picked from the list by its number.
        // The short limit for the sentence makes sure that it is on the strip already and doesn't
        // just turn up later.
        pilot.WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false }, 20, "the footprints").Waits(1).Sees(Way, 0.1f);
        // Walking to the seventh footprint counts as following them. The strip is then compared as
        // a whole, so that a leftover of the sentence about footprints would fail the test.
        pilot.WalksTo(guide.footStepsAll[6].Position).Waits(1);
        Assert.Equal(HintManager.Where + "the kitchen, on the table", Hud.instructionManager.hintText.Text);
    }

    /// He has packed the lock pick, knows the lesson about padlocks, and has something else in his hand.
    [Fact, Film("hint-lock-pick")]
    public void A_hint_says_in_which_pocket_his_lock_pick_is_and_costs_no_star()
    {
        // He starts in the menu because he has to buy his things on the loading screen, before the
        // level begins. The lessons are marked as done and the coins are set before the level is
        // chosen.
        var pilot = Pilot.Starts("Menu").KnowsTheHelps();
        PreferenceManager.AllTutorialsPerformed = true;
        Wallet.currentCoins = 500;
        Pilot.Choose("Ep1Lvl2Tutorial");
        pilot.Sees("Fizzy pop");
        var page = World.Find<Gloomhall_5.LoadingScreen>()!;
        // The buttons count from 1 and the list from 0, so the thing at index 0 is bought with
        // "Buy 1". Looking up the index keeps the test working if the goods change their order.
        foreach (var item in (ItemName[])[ItemName.LOCKPICK, ItemName.SWEETBOX])
            pilot.Presses($"Buy {page.itemsToBuy.IndexOf(item) + 1}");
        // Choosing the box of sweets takes the lock pick out of his hand. Otherwise there would be
        // no need to tell him which pocket it is in.
        pilot.Presses("Sneak in", within: 30).WatchesTheOpening().BeginsFilm().Sees("Open the gate").Chooses(ItemName.SWEETBOX).Waits(0.5f);
        Wallet.currentStars = 1;
        // Empty pockets are null, hence the question mark. The index counts from 0 and the keys
        // from 1: for index 1, the hint has to say "Press 2", and D1 + 1 is the key 2 that is
        // pressed below.
        var pocket = Array.FindIndex(Hub.inventoryManager.inventoryItems, item => item?.itemName == ItemName.LOCKPICK);
        pilot.Presses(Key.H).Presses("Reveal").Sees($"There is a lock pick in your pocket. Press {pocket + 1}").Waits(0.5f).Shows();
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("school bag"));
        Assert.Equal(1, Wallet.currentStars);
        pilot.Presses(Key.Escape).Waits(0.5f).Presses(Key.D1 + pocket).Sees("Use the lock pick in your hand", 2).Shows();
    }

    [Fact]
    public void In_the_hall_a_player_who_comes_from_upstairs_is_told_the_way_from_the_stairs()
    {
        // He begins upstairs on purpose, because the game has to remember from where he came into
        // the hall.
        var pilot = Pilot.Plays("Ep9Lvl1").WatchesTheOpening().IsOverlooked().Stands(new(8, 3.2f, 21));
        LaysNoFootprints();
        Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Presses(Key.Escape).Sees("Downstairs, turn round: first door on the right");
        // Where he has been decides the wording. At (8, 0, 12) he is told the way from the stairs
        // because he was upstairs just before, while the same spot in the test of the ways gives
        // "From the front door". Once he has been at (8, 0, 30), the front door is the start, even
        // back in the hall. The order of these three calls therefore matters.
        Reads("From the foot of the stairs, turn round: first door on the right", at: new(8, 0, 12));
        Reads("From the front door: first door on the left", at: new(8, 0, 30));
        Reads("From the front door: first door on the left", at: new(8, 0, 20));

        // Opens the page again without Reveal: the hint is already paid, and only its directions
        // are worked out anew for the place where he now stands.
        void Reads(string way, Vector3 at) =>
            pilot.Stands(at).Waits(0.6f).Presses(Key.H).Waits(0.6f).Sees(way).Presses(Key.Escape).Waits(0.6f);
    }

    [Fact, Film("hint-bush")]
    public void A_hint_about_a_bush_says_on_which_side_of_the_house_it_is()
    {
        // The script brings him to the point where he has to hide. The instruction only says that
        // the bush is at a corner of the house, so the hint has to add which side that is.
        var pilot = Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening().IsOverlooked();
        LevelScripts.Named("Ep1Lvl4Cat").Plays(pilot);
        pilot.Sees("Hide in the bush at the corner of the house").Presses(Key.H).Presses("Reveal").Presses(Key.Escape);
        pilot.Sees("Behind the house, near the shed. Press E there").Waits(0.5f).Shows();
    }

    [Fact]
    public void A_warning_about_a_thing_is_free_and_waits_until_he_carries_it()
    {
        const string Warning = "Don't drop it on the way, or she will hear it";
        var pilot = Pilot.Plays("Ep4Lvl6Piano").WatchesTheOpening().IsOverlooked();
        Wallet.currentStars = 2;
        pilot.Presses(Key.H).Presses("Reveal").Sees("Where: the foster room").Waits(1.2f);
        // A second hint exists, but it is about carrying the radio, which he doesn't have yet. As
        // long as that is so, the page must not offer it.
        Assert.Null(Hand.Find("Reveal"));
        pilot.Presses(Key.Escape).Takes(ItemName.RADIO).Sees("Hide it beside the piano").Waits(0.5f);
        pilot.Presses(Key.H).Presses("Reveal").Waits(1.2f).Presses("Reveal").Sees(Warning);
        // Three hints were revealed for two stars: the foster room for one, the first hint after
        // he took the radio for the other, and the warning for none. 2 - 1 - 1 - 0 = 0.
        Assert.Equal(0, Wallet.currentStars);
    }

    [Fact, Film("hint-car")]
    public void What_he_saw_when_the_level_began_costs_no_star()
    {
        var pilot = Pilot
            .Plays("Ep4Lvl8Wax")
            .WatchesTheOpening()
            .IsOverlooked()
            .Takes(ItemName.GREEN_PAINTBUCKET)
            .Sees("Polish her car")
            .Waits(0.5f);
        Wallet.currentStars = 1;
        // The page has to say that the hint is free before he presses Reveal, so that he needn't
        // fear for his last star.
        pilot.Presses(Key.H).Sees("You could know this one already, so it is free").Presses("Reveal").Sees("Where: the carport").Shows();
        Assert.Equal(1, Wallet.currentStars);
    }

    [Fact, Film("hint-side-garden")]
    public void A_hint_says_on_which_side_of_the_house_the_side_garden_is_or_that_he_is_in_it()
    {
        var pilot = Pilot.Plays("Ep4Lvl5Chilli").WatchesTheOpening().IsOverlooked().Stands(new(8, 0, 20));
        // With footprints, the hint would send him after them instead of describing the side of
        // the house.
        LaysNoFootprints();
        Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Presses(Key.Escape).Sees("Facing the front door: on the right").Shows();
        // The hint is paid, so the page shows it without Reveal, but its end has changed:
        // directions make no sense to someone who is already in the garden.
        pilot.Stands(new(-6, 0, 17)).Presses(Key.H).Waits(0.6f).Sees("by the vegetable bed. You are in that garden now").Shows();
    }

    [Fact, Film("hint-in-his-bag")]
    public void Anyone_who_has_the_thing_in_his_bag_is_told_so_for_free_and_gets_no_other_one_offered()
    {
        var pilot = OnTheDrive(stars: 1).Sees("Find her lipstick");
        // Puts the lipstick into the bag that he keeps between levels, not into a pocket. The
        // instruction has to notice this by itself and tell him to take it out.
        Wallet.SaveItem(ItemName.LIPSTICK, 1);
        pilot.Sees("Take the lipstick out of your bag (I)").Waits(1).Shows();
        // Gifts fly past only now and then, so the wait is long. The thing on offer must not be
        // the one that he already owns.
        pilot.WaitsUntil(() => Hand.Find("Gift") != null, 130);
        Assert.NotEqual(ItemName.LIPSTICK, FlyingInventory.flyingName);

        pilot.Presses(Key.H).Waits(0.6f).Shows();
        Assert.Null(Hand.Find("Reveal"));
        pilot.Presses("Take it").Sees("Paint her portrait").Waits(1).HasHisControls().Shows();
        // The lipstick has moved from the bag to his pocket: none is left in the bag, he carries
        // it, and the star is untouched.
        Assert.Equal((0, 1, true), (Wallet.GetItemCount(ItemName.LIPSTICK), Wallet.currentStars, Carries(ItemName.LIPSTICK)));

        // What he has thrown away is no longer in his bag.
        pilot.Drops().Sees("Pick up the lipstick again");
    }

    [Fact]
    public void Free_hints_go_before_stars_and_a_paid_hint_is_told_though_the_page_was_closed()
    {
        var pilot = OnTheDrive(stars: 3);
        PreferenceManager.FreeHintBalance = 1;
        // Escape follows Reveal without a pause, so the hint has to count as given the moment it
        // is paid and not only once it has been shown on the page.
        pilot.Presses(Key.H).Presses("Reveal").Presses(Key.Escape).Sees(FirstHint(0), 2).HasHisControls();
        // The one free hint is used up, from 1 to 0, and all three stars remain.
        Assert.Equal((3, 0), (Wallet.currentStars, PreferenceManager.FreeHintBalance));
    }

    [Fact, Film("hud-hint-leads")]
    public void A_paid_hint_leads_to_the_place_that_it_names()
    {
        var pilot = Pilot.Plays("ItchingPowderLevel").WatchesTheOpening().WalksTo(17.3f, 0, 23.5f).LooksAt("Window12").Waits(0.3f);
        // He gets in through the window, which brings him to the step about the jar without the
        // rest of the level being played.
        pilot.Presses(Key.E).Waits(1.2f).Clambers(14.8f, 23.5f).Sees("Lift the lid off the jar in the cellar").Waits(1);
        (Wallet.currentStars, Wallet.currentTickets) = (1, 0);
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        var guide = FootstepsGuideManager.instance!;
        pilot.WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false }).Shows();
        // The list also holds footprints that are not in use, so only the active ones count. The
        // ground floor is at height 0, so a last footprint between -4 and -2 lies in the cellar; a
        // path that ended at the top of the stairs would fail.
        Assert.InRange(guide.footStepsAll.Last(step => step.Active).Position.Y, -4, -2);
        Assert.Equal((0, 0), (Wallet.currentStars, Wallet.currentTickets));
    }

    /// He can hide under the bed, but now he wants what lies on it.
    [Fact, Film("hint-blanket")]
    public void A_player_who_follows_the_footprints_to_the_blanket_takes_it_instead_of_hiding_under_the_bed()
    {
        var pilot = Pilot.Plays("Ep3Lvl2Snake").WatchesTheOpening().IsOverlooked().Takes(ItemName.FROZEN_SNAKE).Sees("Find a blanket");
        Wallet.currentStars = 1;
        pilot.Stands(new(8, 3.2f, 20)).Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        var guide = FootstepsGuideManager.instance!;
        pilot.WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false }, 20, "the footprints");
        // He stands where the footprints end and looks at the bed, so that one key could mean
        // either hiding or taking. The blanket has to win because the current step asks for it.
        pilot.WalksTo(guide.footStepsAll.Last(step => step.Active).Position).LooksAt("GuestRoom/Bed").Waits(0.3f).Shows();
        pilot.Presses(Key.E).WaitsUntil(() => Carries(ItemName.SOFA_COVER), 3, "the blanket in his pocket");
    }

    [Fact, Film("hud-free-hint")]
    public void A_hint_without_news_costs_no_star()
    {
        // Digging up the coin puts it right before him, and a hint that only names that place
        // tells him nothing new.
        var pilot = Pilot.Plays("Ep7Lvl1Goblin").WatchesTheOpening().Taps("Dig").Sees("Take the gold coin");
        Wallet.currentStars = 2;
        pilot.Presses(Key.H).Sees("it is free").Waits(0.5f).Shows().Presses("Reveal").Sees("the crooked grave").Presses(Key.Escape);
        Assert.Equal(2, Wallet.currentStars);
    }

    [Fact, Film("hud-hint-in-view")]
    public void A_thing_that_lies_in_front_of_him_is_neither_hinted_for_a_star_nor_sold()
    {
        var pilot = OnTheDrive(coins: 100, stars: 1).IsOverlooked();
        var lipstick = pilot.Finds("LIPSTICK");
        // The offset puts him 3 to the side of the lipstick and 0.7 below it, so that he stands
        // beside it with the lipstick in view.
        pilot.Stands(lipstick.Position + new Vector3(3, -0.7f, 0)).LooksAt(lipstick).Waits(0.5f).Presses(Key.H);
        pilot.Sees("it is free").Waits(0.5f).Shows().Presses("Reveal").Sees(FirstHint(0)).Waits(0.5f).Shows();
        // He has 100 coins and the lipstick costs 20, so it isn't for want of money that "Buy it"
        // is missing.
        Assert.Equal((1, null), (Wallet.currentStars, Hand.Find("Buy it")));

        // From the hall he can't see the lipstick, so the page offers to sell him one.
        pilot.Presses(Key.Escape).Stands(new(8, 0, 20)).Presses(Key.H).Waits(0.5f);
        Assert.NotNull(Hand.Find("Buy it"));
    }

    [Fact]
    public void A_player_in_the_room_pays_no_star_to_be_told_the_room()
    {
        // He needs both the snake and the blanket before the instruction sends him to the sofa.
        var pilot = Pilot.Plays("Ep3Lvl2Snake").WatchesTheOpening().IsOverlooked().Takes(ItemName.FROZEN_SNAKE).Takes(ItemName.SOFA_COVER);
        // He has his back to the sofa.
        pilot.Stands(new(2.6f, 0, 19.6f)).LooksAt("Living/TV").Sees("Put the snake on the sofa").Waits(0.5f);
        pilot.Presses(Key.H).Sees("it is free");
    }

    [Fact]
    public void A_player_who_sees_the_thing_through_a_glass_door_pays_no_star_to_be_told_the_room()
    {
        var pilot = Pilot.Plays("Ep3Lvl4Tv").WatchesTheOpening().IsOverlooked().Takes(ItemName.HAMMER);
        // From this spot he looks through the glass at the TV. He isn't in the room, yet he can
        // see where it is, so its name is no news to him.
        pilot.Stands(new(6.6f, 0, 27)).Uses("Knocker").Stands(new(-1.2f, 0, 17)).LooksAt("Living/TV").Sees("Break the TV").Waits(0.5f);
        pilot.Presses(Key.H).Sees("it is free");
    }

    [Fact, Film("hint-oven")]
    public void At_an_open_puzzle_the_first_hint_says_how_to_solve_it()
    {
        const string How = "Press Stop while the needle is in the flames";
        var pilot = Pilot.Plays("Ep3Lvl8Pizza").WatchesTheOpening().IsOverlooked();
        // The oven knob opens the puzzle, and the page is opened on top of it. From then on, the
        // hint has to explain the puzzle rather than the way to the oven.
        pilot.Stands(new(2, 0, 18)).Uses("Living/Radio").Sees("Turn up the oven").Stands(new(14.5f, 0, 21)).Uses("Oven knob");
        pilot.Sees("Stop the needle in the flames!").Waits(0.6f);
        Wallet.currentStars = 2;
        pilot.BeginsFilm().Presses(Key.H).Presses("Reveal").Sees(How).Waits(1).Shows().Presses(Key.Escape).Sees(How).Waits(0.6f).Shows();
        // He is already at the oven, so no text may tell him where it is, neither on the page nor
        // on the strip.
        Assert.DoesNotContain(pilot.Reads, text => text.Contains(HintManager.Where));
        Assert.Equal(2, Wallet.currentStars);
    }

    [Fact, Film("hud-many-hints")]
    public void The_page_scrolls_once_it_is_full()
    {
        var pilot = OnTheDrive(stars: 9);
        var hints = Hub.hintManager;
        // Four hints at 2 stars each replace those of the first step before the page is opened. He
        // has 9 stars, so 9 - 4 * 2 = 1 is left at the end.
        hints.contexualHints[0].hints = [.. Enumerable.Range(1, 4).Select(n => new Hint { hint = $"Hint number {n}", costToReveal = 2 })];
        pilot.Presses(Key.H);
        for (var n = 1; n <= 4; n++)
        {
            pilot.Presses("Reveal").Sees($"Hint number {n}").Waits(0.5f).Shows();
            // Three hints fit on the page and the fourth doesn't, so the page may scroll only in
            // the last round.
            Assert.Equal(n == 4, hints.myScrollRect.MovesUp);
        }
        Assert.Equal((1, false), (Wallet.currentStars, hints.IsHintAvailable));

        // All hints stay on the screen if there is room. Otherwise only the first one does, because it names the place.
        pilot.Presses(Key.Escape).Sees("Hint number 1. Hint number 2. Hint number 3. Hint number 4");
        // The text is changed while the strip is showing, so the strip has to measure its hints
        // again. When they no longer fit together, the first stays alone.
        hints.contexualHints[0].hints[3].hint = "A joke that is so long that nobody could read it together with all the others";
        pilot.Waits(1);
        Assert.Equal("Hint number 1", Hud.instructionManager.hintText.Text);
    }

    [Fact]
    public void Nothing_happens_to_him_while_he_reads_hints_or_shops()
    {
        // He has no star, so Reveal opens the store over the page. The test thus covers both kinds
        // of pause in one go.
        var pilot = OnTheDrive().Waits(4).Presses(Key.H);
        var her = Hub.neighbor;
        her.MoveTo(Hub.player!.Position + new Vector3(0, 0, -4), Quaternion.Identity);
        Hub.neighbourController.Alert(Hub.player, true);
        var before = her.Position;
        pilot.Waits(5).Presses("Reveal").Waits(5);
        Assert.True(StoreMenu.Instance!.storeTabsMenu.Active);
        // She was alerted right behind him, and ten seconds have gone by. Her position must be
        // exactly the same, since even a small step would mean that time had run on. Once the page
        // is closed, the chase goes on and she catches him.
        Assert.Equal(before, her.Position);
        StoreMenu.Instance.HideStoreMenu();
        pilot.Waits(0.5f).Presses(Key.Escape).Sees("Caught!", 30);
        Assert.Equal(1, Time.Scale);
    }

    [Fact, Film("hud-hint-chase")]
    public void In_a_chase_the_page_only_says_where_to_hide()
    {
        // He buys a hint first, so that there is something that the page has to hold back during
        // the chase.
        var pilot = OnTheDrive(coins: 100, stars: 1).Presses(Key.H).Presses("Reveal").Sees(FirstHint(0)).Presses(Key.Escape).Waits(0.5f);
        Hub.neighbor.MoveTo(Hub.player!.Position + new Vector3(0, 0, -14), Quaternion.Identity);
        Hub.neighbourController.Alert(Hub.player, true);
        pilot.Waits(0.3f).Presses(Key.H).Sees("She is after you!").Sees(Adviser.Now.Spot!.called).Waits(0.5f).Shows();
        Assert.Equal((null, null), (Hand.Find("Reveal"), Hand.Find("Buy it")));
        // A slot that is switched off may still hold its old text, so only the active ones are
        // looked at.
        Assert.DoesNotContain(Hub.hintManager.hintSlots, slot => slot.Active && slot.Child(0).Get<Label>()!.Text == FirstHint(0));
    }

    [Fact]
    public void No_hint_calls_him_out_of_his_bush_while_she_walks_past_it()
    {
        var pilot = Pilot.Plays("Ep2Lvl3Lizard").WatchesTheOpening();
        pilot.Presses(Key.H).Presses("Reveal").Sees(FirstHint(0)).Waits(1).Presses(Key.Escape).Waits(0.5f);
        FootstepsGuideManager.instance!.footstepsDisable(false);
        var bush = HidingSpot.Nearest(Hub.player!.Position)!;
        pilot.TakesCoverIn(bush).Waits(1);
        var outside = bush.spawnPoint;
        // She is moved only while she is between two tasks, so that she goes on walking from the
        // new spot, 5 in front of the way out of the bush.
        pilot.WaitsUntil(() => !Hub.wayPointMovement.IsAtATask, 120, "her to go to her next task");
        Hub.neighbourController.NavAgent.Warp(outside.Position + outside.Forward * 5);
        // While she is near, the paid hint has to give way to the warning, and it has to come back
        // by itself once she has gone.
        pilot.Sees("Stay hidden till ", 0.6f).Sees(FirstHint(0), 60);
    }

    [Fact]
    public void Caught_over_his_open_bag_he_is_held_and_after_his_escape_free()
    {
        var pilot = OnTheDrive().Waits(4).Presses(Key.I);
        Hub.neighbor.MoveTo(Hub.player!.Position + new Vector3(0, 0, -2), Quaternion.Identity);
        Hub.neighbourController.Alert(Hub.player, true);
        pilot.Sees("Caught!", 30);
        // Three things have to hold at once: time runs again although the open bag had stopped it,
        // the stick for walking is gone, and the bag no longer covers the screen. The last one is
        // also true if nothing is open at all.
        Assert.Equal((1, false, false), (Time.Scale, Hud.JoyStick.Active, World.Find<Modal>()?.Name is "School bag"));
        pilot.Presses("Wriggle free").WaitsUntil(() => Hud.IsShown).HasHisControls();
    }

    [Fact]
    public void A_thing_that_flies_into_his_hand_needs_no_hint()
    {
        var pilot = OnTheDrive(stars: 1).IsOverlooked();
        var lipstick = pilot.Finds("LIPSTICK");
        pilot.Stands(lipstick.Position + new Vector3(1, -0.7f, 0)).LooksAt(lipstick).Waits(0.5f).Presses(Key.E).Waits(0.5f);
        // Makes sure that the lipstick is still on its way. If it had arrived already, the page
        // would speak of the next step anyway and the test would prove nothing.
        Assert.False(Carries(ItemName.LIPSTICK));
        pilot.Presses(Key.H).Sees("Paint her portrait upstairs").Presses("Reveal").Sees("the landing");
    }

    /// After each way in which the instruction can go back and forth, he is told and led again without opening the page.
    [Fact]
    public void A_paid_hint_is_told_and_leads_again_whenever_its_step_comes_back()
    {
        // He has one star for the whole test, and it goes on the first Reveal. All that follows
        // has to work with an empty wallet.
        var pilot = OnTheDrive(stars: 1)
            .IsOverlooked()
            .Takes(ItemName.LIPSTICK)
            .Stands(new(8, 0, 20))
            .Sees("Paint her portrait")
            .Waits(0.5f);
        var guide = FootstepsGuideManager.instance!;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        LeadsTo("the landing");

        pilot.Drops().Sees("Pick up the lipstick again").Waits(2);
        // The lipstick lies at his feet, and nothing has been revealed for picking it up, so
        // neither the footprints nor the strip of the earlier step may linger.
        Assert.False(guide.activePath);
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith(HintManager.Where));
        // Revealing the hint for picking it up works with 0 stars, so it is free here. As soon as
        // he has the lipstick again, the first hint returns without the page.
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape).Takes(ItemName.LIPSTICK).Sees("Paint her portrait");
        LeadsTo("the landing");

        // This time he drops it in the kitchen and walks away. The hint for picking it up was
        // revealed before, so it has to come by itself, with the new place in it.
        pilot.Stands(new(15, 0, 22)).Drops().Sees("Pick up the lipstick again").Stands(new(8, 0, 14));
        LeadsTo("the kitchen");
        pilot.Takes(ItemName.LIPSTICK).Sees("Paint her portrait");
        LeadsTo("the landing");
        // The footprints are gone when she catches him.
        pilot.WaitsUntil(() => !guide.activePath, 40, "the footprints to go");
        var she = Hub.neighbourController;
        she.Alert(Hub.player!, continuous: true);
        pilot.WaitsUntil(() => she.HoldsHim, 60).Presses("Wriggle free", within: 20).WaitsUntil(() => !she.HoldsHim);
        LeadsTo("the landing");
        Assert.Equal(0, Wallet.currentStars);

        // Looks for the place on the strip first and then waits for the footprints to be complete.
        // It never opens the page, because the hint has to return without that.
        void LeadsTo(string place) =>
            pilot
                .Sees(HintManager.Where + place, 4)
                .WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false }, 9, $"the footprints to {place}");
    }

    [Fact]
    public void A_hint_waits_till_a_thrown_thing_has_landed_and_then_names_that_place()
    {
        // The door has to be open before he throws, or the lipstick would not get into the
        // kitchen.
        var pilot = OnTheDrive(stars: 1).IsOverlooked().Takes(ItemName.LIPSTICK).Sees("Paint her portrait");
        // He throws the lipstick from the hall through the open door into the kitchen.
        pilot.Stands(new(8, 0, 21)).Uses(Hub.doorLockManager.At(Door.Kitchen).Object);
        pilot
            .Waits(1)
            .Stands(new(9.5f, 0, 21))
            .LooksAt("Kitchen/Table")
            .Presses(Key.Q)
            .Sees("Pick up the lipstick again")
            .Presses(Key.H)
            .Presses("Reveal");
        // While it flies, there is no place to name. After it has landed, the strip has to change
        // by itself, though the page was closed in the meantime.
        pilot.Sees("still in the air").Presses(Key.Escape).Sees("Where: the kitchen. ", 4);
        var guide = FootstepsGuideManager.instance!;
        pilot.WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false });
        // Both positions are read after the landing, so the footprints have to end within 2 of
        // where the lipstick really lies, not where he threw it from.
        Assert.InRange(Vector3.Distance(guide.footStepsAll.Last(step => step.Active).Position, pilot.Finds("LIPSTICK").Position), 0, 2);
    }

    [Fact]
    public void A_hint_follows_the_thing_that_took_the_place_of_a_lost_one()
    {
        var pilot = OnTheDrive(stars: 1).IsOverlooked();
        pilot.Finds("LIPSTICK").Destroy();
        // After the first lipstick is destroyed, the wait gives the game time to put a new one in
        // its place. The hint must follow that one.
        pilot.Waits(4).Takes(ItemName.LIPSTICK).Stands(new(13, 0, 22)).Presses(Key.Q).Sees("Pick up the lipstick again").Waits(0.5f);
        pilot.Presses(Key.H).Presses("Reveal").Sees("Where: the kitchen");
    }

    [Theory]
    [InlineData("ItchingPowderLevel", false)]
    [InlineData("Ep1Lvl11Safe", true)]
    public void Only_a_player_who_needs_her_key_card_is_told_what_it_is_for(string level, bool isTold)
    {
        var pilot = Pilot.Plays(level).WatchesTheOpening().IsOverlooked();
        var card = pilot.Finds("Key card");
        // He starts beside the card and walks over it, which picks it up. In both levels it has to
        // be gone; only the explanation depends on whether the level needs it.
        pilot.Stands(card.Position + new Vector3(-1.5f, 0, 0)).WalksTo(card.Position).Waits(0.5f);
        Assert.Equal((false, isTold), (card.Active, pilot.Reads.Any(text => text.StartsWith("Her key card!"))));
    }

    [Fact, Film("hint-only-watch")]
    public void Where_he_only_has_to_watch_he_is_told_that_he_needs_no_hint()
    {
        var pilot = Pilot.Plays("Ep9Lvl1").WatchesTheOpening().IsOverlooked();
        LevelScripts.Named("Ep9Lvl1").Plays(pilot);
        pilot
            .Sees("Watch the sky")
            .Presses(Key.H)
            .Sees("You don't need a hint. Keep out of her sight and watch. It will happen in the back garden");
        pilot.Waits(0.5f).Shows().Presses(Key.Escape).Waits(2);
        // The drone's remote control is in his hand, but it is in no pocket, and nobody should throw it away.
        Assert.Null(Hand.Find("Drop"));
    }

    /// Her bedroom has two windows.
    [Fact, Film("hint-which-window")]
    public void The_hint_about_the_jammed_window_says_which_one_it_is()
    {
        var pilot = Pilot.Plays("Ep1Lvl3Blanket").WatchesTheOpening().IsOverlooked().Taps("Take the crowbar").Sees("jammed bedroom window");
        Wallet.currentStars = 1;
        pilot.Waits(1).Presses(Key.H).Presses("Reveal").Sees("the window beside the bed").Waits(0.5f).Shows();
        pilot.Presses(Key.Escape).Waits(3).Shows().Stands(new(3.6f, 3.2f, 21.5f)).LooksAt("Jammed window").Waits(1).Shows();
    }

    [Theory, Film("hint-she-sees-nobody-{0}")]
    [InlineData("Ep1Lvl1Tutorial", "watch her sit down")]
    [InlineData("Ep1Lvl2Free", "Watch her reach for her tea")]
    public void Where_she_cannot_see_him_he_is_not_told_to_keep_out_of_her_sight(string level, string task)
    {
        var pilot = Pilot.Plays(level).WatchesTheOpening();
        LevelScripts.Named(level).Plays(pilot);
        // The sentence stops before the name of the room, because that differs between the two
        // levels.
        pilot
            .Sees(task)
            .Presses(Key.H)
            .Sees("You don't need a hint. She can't see you, so just watch. It will happen in ")
            .Waits(0.5f)
            .Shows();
    }

    /// Both strips of paper let her be seen: the one with the task, and the one with the hint below it.
    [Fact, Film("hint-over-her-face")]
    public void A_hint_that_covers_her_face_lets_it_be_seen()
    {
        var pilot = OnTheDrive(stars: 1).IsOverlooked().Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape).Waits(5);
        var hint = Hud.instructionManager.hintText.Object;
        var she = Hub.neighbourController;
        // The height is taken out of his line of sight before it is multiplied by 3, so she stands
        // on his level, up to 3 in front of him, even if he looks a little up or down.
        she.NavAgent.Warp(Hub.player!.Position + 3 * Hub.playerCam!.Forward with { Y = 0 });
        pilot.Waits(0.1f);
        var below = World.Place(new SceneObject("Below her face"), she.face!.Position);
        // He looks down until the hint is over her face.
        while (Camera.Main!.ToScreen(she.face.Position).Y > pilot.PixelOf(hint).Y)
        {
            // He looks at an invisible point that sinks by 0.1 each time. The lower he looks, the
            // higher her face moves in the picture, until it reaches the hint.
            below.Position -= 0.1f * Vector3.UnitY;
            pilot.LooksAt(below);
        }
        pilot.Waits(0.4f).Shows();
        Assert.InRange(hint.Get<FadeGroup>()!.Alpha, 0, 0.6f);
    }

    [Fact]
    public void A_new_instruction_can_be_read_at_once_even_if_the_last_one_was_see_through()
    {
        var pilot = OnTheDrive().IsOverlooked().Waits(5);
        var line = Hud.instructionManager.instructionsText.Object;
        var she = Hub.neighbourController;
        she.NavAgent.Warp(Hub.player!.Position + 3 * Hub.playerCam!.Forward with { Y = 0 });
        var below = World.Place(new SceneObject("Below her face"), she.face!.Position);
        while (Camera.Main!.ToScreen(she.face.Position).Y > pilot.PixelOf(line).Y)
        {
            below.Position -= 0.1f * Vector3.UnitY;
            pilot.LooksAt(below);
        }
        pilot.Waits(0.4f);
        // The line has to be see-through first, or the check at the end would hold even if nothing
        // had changed.
        Assert.InRange(line.Get<FadeGroup>()!.Alpha, 0, 0.6f);
        // Both the cause and the text change: she is sent upstairs, and the line gets new words.
        // After 0.4 seconds it has to be fully opaque, not still fading in.
        she.NavAgent.Warp(new(3, 3.2f, 20));
        Hud.instructionManager.Reword(Constant.InstructionsCount, "Something new");
        pilot.Waits(0.4f);
        Assert.Equal(1, line.Get<FadeGroup>()!.Alpha);
    }

    /// The hint sends him through the kitchen, so he looks for its sign, but not for the living room's.
    [Theory, Film("hint-over-{0}")]
    [InlineData("Sign Kitchen", true)]
    [InlineData("Sign Living room", false)]
    public void A_hint_that_covers_the_sign_of_the_door_that_it_names_lets_it_be_seen(string sign, bool isNamed)
    {
        var pilot = Pilot.Plays("Ep1Lvl2Free").WatchesTheOpening().IsOverlooked().Stands(new(8, 0, 24)).Sees("Find the mouse trap");
        Wallet.currentStars = 1;
        pilot.Waits(4).Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape).Sees("Go through the kitchen");
        // She is sent away so that her face can't be the reason why the hint fades.
        Hub.neighbourController.NavAgent.Warp(new(3, 3.2f, 20));
        var plate = pilot.Finds(sign);
        var middle = plate.Position + plate.Forward * 0.3f;
        var hint = Hud.instructionManager.hintText.Object;
        var below = World.Place(new SceneObject("Below the sign"), middle);
        pilot.LooksAt(below);
        while (Camera.Main!.ToScreen(middle).Y > pilot.PixelOf(hint).Y)
        {
            below.Position -= 0.1f * Vector3.UnitY;
            pilot.LooksAt(below);
        }
        pilot.Waits(0.4f).Shows();
        // Both signs are brought under the hint in the same way, and only the kitchen's may make
        // it fade. For the living room's, the strip has to stay at 0.6 or more.
        Assert.Equal(isNamed, hint.Get<FadeGroup>()!.Alpha < 0.6f);
    }

    [Fact]
    public void A_free_hint_about_a_place_leads_there_too()
    {
        var pilot = Pilot.Plays("Ep4Lvl2Jello").WatchesTheOpening().IsOverlooked();
        pilot
            .Taps("Take her bath salts")
            .Taps("Hide the bath salts")
            .Uses("Cellar/Freezer")
            .Takes(ItemName.JELLO)
            .Sees("Mix it into the tub");
        // Since nothing is paid here, this shows that the footprints depend on the hint being
        // revealed and not on a star being spent.
        pilot.Presses(Key.H).Sees("it is free").Presses("Reveal").Sees("the bathroom").Presses(Key.Escape);
        var guide = FootstepsGuideManager.instance!;
        pilot.WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false });
    }

    /// She comes into the kitchen to look for her biscuits, and can see him there.
    [Fact]
    public void Before_she_drives_off_he_is_sent_into_hiding()
    {
        var pilot = Pilot.Plays("Ep3Lvl10Car").WatchesTheOpening().IsOverlooked();
        pilot.Takes(ItemName.NAILS).Uses(ItemName.NAILS, on: "In front of her car").Sees("Steal the biscuits");
        Wallet.currentStars = 5;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1.2f);
        // He has already laid the nails in front of her car, so a hint to do that first would be a waste of a star.
        Assert.Null(Hand.Find("Reveal"));
        pilot
            .Presses(Key.Escape)
            .Takes(ItemName.BrownCookies_Winter)
            .Sees("Hide ", 2)
            .Presses(Key.H)
            .Presses("Reveal")
            .Waits(1)
            .Presses(Key.Escape);
        var guide = FootstepsGuideManager.instance!;
        pilot.WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false });
        // The footprints have to end at the entrance of a hiding place. Any of them will do, since
        // the best one depends on where she is.
        Assert.Contains(World.FindAll<HidingSpot>(), spot => Vector3.Distance(spot.spawnPoint.Position, guide.NextTarget!.Position) < 0.1f);
    }

    [Theory]
    [InlineData("Ep1Lvl6Pictures", "Search the cupboards")]
    [InlineData("Ep2Lvl1Doll", "Look under the blankets")]
    public void The_second_hint_for_a_thing_that_may_be_in_several_rooms_names_the_one(string level, string says)
    {
        var pilot = Pilot.Plays(level).WatchesTheOpening().IsOverlooked().Sees(says).Waits(2.5f);
        Wallet.currentStars = 2;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1.2f).Presses("Reveal").Waits(1.2f);
        // The room is worked out from where the footprints lead, so the test needn't know which
        // room was chosen, and the words and the footprints have to agree. The point is raised by
        // 0.3 to lie inside the room and not on its floor.
        var room = Room.At(FootstepsGuideManager.instance!.NextTarget!.Position + 0.3f * Vector3.UnitY)!;
        pilot.Sees(HintManager.Where + Content.HouseParts.Plan.Of(room).Called + ". Follow the footprints");
    }

    [Fact]
    public void A_hint_about_a_hiding_place_tells_the_way_there()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening().IsOverlooked().Takes("LIPSTICK").WalksTo(7.3f, 3.2f, 18.6f);
        pilot.Uses("Her portrait").Sees("Hide in the dark wardrobe of the dressing room", 2);
        // Without footprints, the hint has to tell the way in words. The room is already in the
        // instruction, so only the way and the key are added.
        LaysNoFootprints();
        pilot.Presses(Key.H).Presses("Reveal");
        pilot.Sees("From the top of the stairs: first door on the right. Press E there");
    }

    [Fact]
    public void The_second_hint_for_a_key_that_may_be_in_three_rooms_names_the_one()
    {
        var pilot = Pilot.Plays("Ep2Lvl2Sweets").WatchesTheOpening().IsOverlooked().Sees("Find the room key");
        Wallet.currentStars = 2;
        pilot.Presses(Key.H).Presses("Reveal").Sees("the landing, her bedroom or").Waits(1).Presses("Reveal").Waits(1.2f);
        // The key's own position says which room is right, so the test works in each of the three.
        var room = Room.At(pilot.Finds("GOLDENKEY").Position + 0.3f * Vector3.UnitY)!;
        var exactly = HintManager.Where + Content.HouseParts.Plan.Of(room).Called;
        pilot.Sees(exactly).Presses(Key.Escape).Waits(1);
        Assert.StartsWith(exactly, Hud.instructionManager.hintText.Text);
        // The strip has room for several hints, but the first one, with its three rooms, would
        // only confuse him now that the second has named the right one.
        Assert.DoesNotContain("or the dressing room", Hud.instructionManager.hintText.Text);
    }

    [Fact, Film("hint-over-puzzle")]
    public void The_hint_for_the_questions_on_her_phone_can_be_read_while_he_answers_them()
    {
        var pilot = Shopping.SpeedsUp(Pilot.Plays("Ep11Lvl1Laptop").WatchesTheOpening()).Sees("Search her phone", 12);
        Wallet.currentStars = 2;
        pilot.Uses("Her phone").Waits(0.6f).Presses(Key.D).Waits(0.4f).Presses(Key.D3).Sees("Are you really").Waits(1).BeginsFilm();
        pilot.Presses(Key.H).Waits(0.6f).Shows();
        // Reveals hints until the button is gone, so the test doesn't depend on how many there
        // are.
        while (Hand.Find("Reveal") != null)
            pilot.Presses("Reveal").Waits(1.5f);
        pilot.Shows().Presses(Key.Escape).Waits(1).Shows();

        // The phone is still open, its answers can still be pressed, and the strip with the hint is below it.
        var strip = World.FindAll<Content.Puzzles.KeepsTheHint>().Single(hint => hint.IsRunning).Object;
        Assert.Contains("Plum, cabbages and detention", strip.Get<Label>()!.Text);
        var casing = strip.Parent!.Child("Casing")!;
        // Compares the upper edge of the strip with the lower edge of the phone: each is the
        // middle plus or minus half the height. If they overlapped, the hint would hide the
        // answers.
        Assert.True(strip.Position.Y + strip.Get<Rect>()!.Size.Y / 2 < casing.Position.Y - casing.Get<Rect>()!.Size.Y / 2);
        Assert.False(Hud.JoyStick.Active);
        // The questions needn't come in a fixed order: each time he presses whichever of the three
        // right answers he can read. If none is there, First throws and the test fails.
        for (var i = 0; i < 3; i++)
            pilot.Presses(new[] { "Plum", "Cabbages", "Detention" }.First(pilot.Reads.Contains)).Waits(1.5f);
        pilot.Sees("CABBAGE").Presses(Key.Enter).Waits(0.5f).HasHisControls();
    }
}
