/*
 * Plays levels through a Pilot and follows things and coins between his school bag, which Wallet
 * counts, and his pockets, which inventoryManager holds. A test commonly saves things in the
 * Wallet, opens the bag with Key.I, presses a card by the key that KeyOf finds, and compares both
 * places. Taking something lowers the Wallet's count, so it must be saved there first. Other tests
 * cover the things that flutter in, which FlyingInventory names, the page before a level, and the
 * energy that cans, ads and coins give back.
 */
using Gloomhall_5;
using static ItemName;
using static Tests.Helps;

namespace Tests;

/// What he has bought, what ads bring him, and drinks for when he is tired.
public class SchoolBagTests
{
    static EnergyManager Energy => EnergyManager.Instance!;

    /// <summary>
    /// Looks the card up by its item because the order of the cards differs from level to level. It
    /// needs a level that is running, and an item without a card ends in a null reference.
    /// </summary>
    static Key KeyOf(ItemName item) => Hub.stockInventory.cells.Find(c => c.cellItem == item)!.cellBtn.Key;

    /// <summary>
    /// A lock pick costs 40, so 55 coins leave 15 and there is no second one. The pick and three
    /// tomatoes fill four pockets, so the fourth tomato stays in the bag, and so does the can, as
    /// he isn't tired.
    /// </summary>
    [Fact, Film("hud-school-bag")]
    public void In_slow_motion_he_buys_and_takes_until_coins_or_pockets_run_out()
    {
        var pilot = OnTheDrive(coins: 55);
        Wallet.SaveItem(TOMATO, 4);
        Wallet.SaveItem(ENERGY_DRINK, 1);
        pilot.Presses(Key.I).Waits(0.6f).Shows();
        Assert.Equal(0.2f, Time.Scale);
        pilot.Presses(KeyOf(LOCKPICK)).Presses(KeyOf(LOCKPICK)).Shows();
        Assert.Equal((15, 0, true), (Wallet.currentCoins, Wallet.GetItemCount(LOCKPICK), Carries(LOCKPICK)));
        for (var i = 0; i < 4; i++)
            pilot.Presses(KeyOf(TOMATO));
        pilot.Sees("already full").Presses(KeyOf(ENERGY_DRINK)).Sees("not low enough").Shows().Presses(KeyOf(LOCKPICK));
        Assert.Equal((15, 1, 1), (Wallet.currentCoins, Wallet.GetItemCount(TOMATO), Wallet.GetItemCount(ENERGY_DRINK)));
        // Pressing a card that he can't pay for may have brought up the store, which has to go
        // before Key.I can close the bag. If there is no store, nothing happens.
        StoreMenu.Instance?.HideStoreMenu();
        pilot.Waits(0.3f).Presses(Key.I).HasHisControls().Shows();

        // What he didn't use is his again when he leaves.
        pilot.Presses(Key.Escape).Presses("Again");
        // One tomato in the bag and three from his pockets make 4; the pick comes back as 0 + 1.
        Assert.Equal((4, 1), (Wallet.GetItemCount(TOMATO), Wallet.GetItemCount(LOCKPICK)));
        Assert.Empty(Leftovers.ListenersThatAreGone());
    }

    [Fact, Film("bag-in-a-chase")]
    public void While_she_is_after_him_his_open_bag_says_that_she_is_still_coming()
    {
        var pilot = OnTheDrive().Presses(Key.I).Sees("Your school bag").IsSeen().Sees("still coming", within: 1).Waits(0.4f).Shows();
        // Ends the chase by a direct call, so he needn't run from her while the bag is open.
        Hub.neighbourController.OnPlayerEscapeTheRange();
        pilot.Sees("Your school bag", within: 1);
    }

    /// <summary>
    /// Taking the one box leaves 0 in the Wallet, but the card must still say 1, for the pocket.
    /// Once he has dropped it, the card says 0. The same cell is read both times, so it has to
    /// outlive the closing of the bag.
    /// </summary>
    [Fact, Film("hud-bag-knows-his-pockets")]
    public void Each_card_counts_what_is_in_the_bag_and_in_his_pockets()
    {
        var pilot = OnTheDrive();
        Wallet.SaveItem(SWEETBOX, 1);
        var sweets = Hub.stockInventory.cells.Find(cell => cell.cellItem == SWEETBOX)!;
        pilot.Presses(Key.I).Waits(0.6f).Presses(KeyOf(SWEETBOX)).Waits(0.2f).Shows();
        Assert.Equal(("1", 0), (sweets.previousItemQuantity.Text, Wallet.GetItemCount(SWEETBOX)));
        pilot.Sees("It's in your pocket").Presses(Key.I).Waits(0.6f).Drops().Presses(Key.I).Waits(0.6f);
        Assert.Equal("0", sweets.previousItemQuantity.Text);
    }

    [Fact, Film("packing-what-he-has")]
    public void The_page_before_a_level_says_how_many_cans_he_has()
    {
        var pilot = Pilot.InTheMenu().KnowsTheHelps();
        Wallet.SaveItem(ENERGY_DRINK, 3);
        Pilot.Choose("Ep3Lvl5Moustache");
        pilot.Sees("Sneak in", 30).Waits(0.5f).Shows();
        // One label on the button must read exactly "3"; a longer text that has a 3 in it wouldn't
        // do.
        Assert.Contains("3", Hand.Find("Buy 1")!.Object.AllInChildren<Label>().Select(label => label.Text));
    }

    [Fact]
    public void The_plus_beside_his_energy_opens_a_can_before_it_opens_the_shop()
    {
        var pilot = OnTheDrive();
        Wallet.SaveItem(ENERGY_DRINK, 1);
        Energy.currentEnergy = Energy.maxEnergy / 2;
        pilot.Waits(0.6f).Presses(Key.M).Waits(1);
        Assert.Equal((0, MenuTab.NONE), (Wallet.GetItemCount(ENERGY_DRINK), StoreMenu.storeOpenedTab));
        // The can has just raised his energy, so it is halved again. Now the bag has no can left,
        // and the same key has to open the shop at the energy tab.
        Energy.currentEnergy = Energy.maxEnergy / 2;
        pilot.Presses(Key.M).Waits(0.6f);
        Assert.Equal(MenuTab.ENERGY_MENU, StoreMenu.storeOpenedTab);
    }

    /// <summary>
    /// Of two pairs, the first press takes one and the second is turned down, which leaves 1 in the
    /// bag.
    /// </summary>
    [Fact]
    public void A_second_pair_of_gloves_stays_in_the_bag()
    {
        var pilot = Pilot.Plays("Ep2Lvl3Lizard").WatchesTheOpening().WaitsUntil(() => Hud.IsQuiet);
        Wallet.SaveItem(GLOVES, 2);
        pilot.Presses(Key.I).Presses(KeyOf(GLOVES)).Presses(KeyOf(GLOVES)).Sees("wearing a pair already");
        Assert.Equal(1, Wallet.GetItemCount(GLOVES));
    }

    [Fact, Film("his-own-things-first")]
    public void What_the_level_needs_comes_first_then_what_he_owns_and_then_what_else_he_could_buy()
    {
        var pilot = Pilot.Plays(
            "Ep3Lvl5Moustache",
            remembers: () =>
            {
                // Saved while the level is being set up, so that he owns these things before the
                // order of the cards is read.
                foreach (var item in (ItemName[])[SCREWDRIVER, TASER, VINEGAR, SALT, GLUE])
                    Wallet.SaveItem(item, 1);
            }
        );
        pilot.WaitsUntil(() => Hud.IsQuiet).BeginsFilm().Presses(Key.I).Waits(0.6f).Shows();
        var order = Hub.stockInventory.cells.Select(cell => cell.cellItem).ToList();
        Assert.Equal([ENERGY_DRINK, LIPSTICK], order[..2]);
        // The two things that the level needs have a fixed order. The next five, at 2 to 6, are
        // what he owns and may come in any order; the cards after them aren't checked.
        Assert.Equivalent((ItemName[])[SCREWDRIVER, TASER, VINEGAR, SALT, GLUE], order[2..7]);
    }

    /// <summary>
    /// From 100 coins the gloves leave 60 and the glue 70, however often the card is pressed. The
    /// bag holds 0 because the one he paid for is on him.
    /// </summary>
    [Theory]
    [InlineData("Ep2Lvl3Lizard", GLOVES, 40)]
    [InlineData("Ep12Lvl1Rocket", GLUE, 30)]
    public void Nobody_pays_for_a_second_thing_of_which_one_is_enough(string level, ItemName thing, int price)
    {
        var pilot = Pilot.Plays(level).WatchesTheOpening().IsOverlooked().WaitsUntil(() => Hud.IsQuiet);
        Wallet.currentCoins = 100;
        pilot.Presses(Key.I).Presses(KeyOf(thing)).Presses(KeyOf(thing)).Waits(1.5f).Presses(KeyOf(thing)).Sees("You don't need any more");
        Assert.Equal((100 - price, 0), (Wallet.currentCoins, Wallet.GetItemCount(thing)));
    }

    /// <summary>
    /// The pick has to last through the chain and is gone after the cage door. If the chain used it
    /// up, the door would still be locked at the end.
    /// </summary>
    [Fact, Film("pick-for-the-cage")]
    public void One_lock_pick_opens_the_chain_and_the_padlock_of_the_cage()
    {
        var pilot = Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening().IsOverlooked();
        Wallet.SaveItem(LOCKPICK, 1);
        Hub.inventoryManager.GetItemFromStock(LOCKPICK);
        pilot.Waits(1).WalksTo(-6.9, 0, 4).Uses("Chain").Waits(1).Shows().Uses("Cage door").Waits(0.5f).Shows();
        Assert.False(Carries(LOCKPICK));
        pilot.Uses("Cage door").Sees("Fetch the trap").Waits(1).Shows();
        Assert.False(pilot.Finds("Cage door").Get<CageDoorInteraction>()!.isLocked);
    }

    /// <summary>
    /// Each thing gets two clicks. The first comes as the bag closes and must leave it in his
    /// hands; the second, once the verb can be read, must throw or drop it. His hands are then
    /// empty for the next round.
    /// </summary>
    [Fact, Film("throw-by-click")]
    public void He_reads_what_he_can_do_with_the_thing_in_his_hands_and_a_click_does_it()
    {
        var pilot = OnTheDrive().BeginsFilm();
        foreach (var (item, verb) in new[] { (TASER, "Throw"), (BEAR_TRAP, "Drop") })
        {
            Wallet.SaveItem(item, 1);
            Hub.inventoryManager.GetItemFromStock(item);
            var anywhere = new Vector2(Screen.Width, Screen.Height) / 2;
            // A click right after a page has closed was still meant for the page, so it throws nothing.
            pilot.Presses(Key.I).Waits(0.5f).Presses(Key.I).Clicks(anywhere).Waits(0.6f);
            Assert.True(Carries(item));
            pilot.Sees(verb, 1).Shows().Clicks(anywhere).WaitsUntil(() => !Carries(item), 1).Shows();
        }
    }

    /// <summary>
    /// She stands on the doorstep before the bag opens and is moved away while it is open. The
    /// scale must stay at the bag's 0.2 and not go back to normal with her leaving.
    /// </summary>
    [Fact]
    public void She_does_not_end_the_slow_motion_of_his_open_bag_by_leaving_the_doorstep()
    {
        var pilot = OnTheDrive();
        var she = Hub.neighbourController.NavAgent;
        she.Warp(new(8, 0, 24.2f));
        pilot.Presses(Key.I).Waits(0.5f);
        she.Warp(new(2, 0, 18));
        pilot.Waits(1);
        Assert.Equal(0.2f, Time.Scale);
    }

    /// <summary>
    /// He buys two things, but the can stays in the bag with a count of 1 and the other goes into a
    /// pocket. Assert.Single fails if there is no such thing or a second one; empty pockets are
    /// null and are passed over.
    /// </summary>
    [Fact]
    public void What_he_packs_for_a_level_is_in_his_pockets_there_even_when_he_begins_again()
    {
        var pilot = Pilot.InTheMenu().KnowsTheHelps();
        Wallet.currentCoins = 500;
        Pilot.Choose("Ep3Lvl5Moustache");
        pilot.Presses("Buy 1", within: 30).Presses("Buy 4").Presses("Sneak in", within: 30).WaitsUntil(() => Hud.IsQuiet, 60).Waits(1);
        var packed = Assert.Single(Hub.inventoryManager.inventoryItems, item => item != null)!.itemName;
        Assert.Equal((0, 1), (Wallet.GetItemCount(packed), Wallet.GetItemCount(ENERGY_DRINK)));

        pilot.Presses(Key.Escape).Presses("Again").Presses("Sneak in", within: 30).WaitsUntil(() => Hud.IsQuiet, 60).Waits(1);
        Assert.True(Carries(packed));
        // He hasn't bought it again, so a 1 here would mean that it was in the bag and in his
        // pocket at once.
        Assert.Equal(0, Wallet.GetItemCount(packed));
    }

    /// <summary>
    /// Two of each are saved and one of each is taken, so the bag holds 1, 1 and 1. The thrown
    /// tomato comes back, which makes 2; the alarm stays packed, so 1; the lock pick is left behind
    /// with Key.D6 on the page before the level, so 2 again.
    /// </summary>
    [Fact, Film("packed-from-the-last-level")]
    public void What_he_did_not_use_is_in_his_pockets_in_the_next_level_unless_he_leaves_it_in_the_bag()
    {
        var pilot = OnTheDrive();
        foreach (var item in (ItemName[])[TOMATO, BURGLAR_ALARM, LOCKPICK])
        {
            Wallet.SaveItem(item, 2);
            pilot.Presses(Key.I).Waits(0.6f).Presses(KeyOf(item)).Presses(Key.I).Waits(0.6f);
        }
        // Otherwise he would be told the story before he sees the levels.
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        // He throws the tomato away, and keeps the others. It hits nobody, so it is in his bag again.
        pilot.Chooses(TOMATO).Drops().Presses(Key.Escape).Presses("Home").Presses("Leave").WaitsUntil(() => SceneNames.Menu.IsActive());

        Wallet.SaveItem(ENERGY_DRINK, 2);
        Pilot.Choose("Ep3Lvl6Book");
        pilot.Sees("You take along", 30).Waits(0.5f).Shows();
        // The list outlives the level and the menu, which is how the next level learns what to put
        // in his pockets.
        Assert.Equal([BURGLAR_ALARM, LOCKPICK], InventoryManager.Packed);
        pilot.Presses(Key.D6).Waits(0.3f).Shows().Presses("Sneak in", within: 30).WaitsUntil(() => Hud.IsQuiet, 60).Waits(1).Shows();
        // OfType also leaves out the empty pockets, which are null.
        Assert.Equal([BURGLAR_ALARM], Hub.inventoryManager.inventoryItems.OfType<ItemCollection>().Select(item => item.itemName));
        Assert.Equal((2, 1, 2), (Wallet.GetItemCount(TOMATO), Wallet.GetItemCount(BURGLAR_ALARM), Wallet.GetItemCount(LOCKPICK)));
        // A click throws whatever is in his hands, so they are empty until he chooses something.
        Assert.Null(Hub.inventoryManager.currentItem);
        pilot.Chooses(BURGLAR_ALARM);
    }

    /// She is eating soup in the kitchen.
    [Theory]
    [InlineData(8, 6, 1)]
    [InlineData(14, 20, 0)]
    public void After_a_defeat_he_keeps_an_alarm_clock_that_she_has_not_heard(float x, float z, int kept)
    {
        var pilot = Pilot.Plays("Ep3Lvl3Vinegar").WatchesTheOpening().IsOverlooked();
        // Waits until she is at her task, so that the distance from which she might hear the alarm
        // is the same in each run.
        pilot.WaitsUntil(() => Hub.neighbourController.wayPointMovement.IsAtATask, 60).Stands(new(x, 0, z));
        Wallet.SaveItem(BURGLAR_ALARM, 1);
        Hub.inventoryManager.GetItemFromStock(BURGLAR_ALARM);
        pilot.Waits(1).Presses(Key.Q).Waits(7);
        // The alarm may have drawn her away, so she is put right beside him and alerted. He is
        // then caught wherever she was.
        Hub.neighbor.MoveTo(Hub.player!.Position + new Vector3(0, 0, 1), Quaternion.Identity);
        Hub.neighbourController.Alert(Hub.player, continuous: true);
        pilot.Presses("Give in", within: 30).WaitsUntil(() => SceneNames.LevelCompleteFail.IsActive(), 30);
        Assert.Equal(kept, Wallet.GetItemCount(BURGLAR_ALARM));
    }

    /// <summary>The very first lessons hide his pockets until they are over.</summary>
    [Fact, Film("packed-for-the-first-lessons")]
    public void In_the_first_lessons_too_he_finds_what_he_packed_in_his_pockets()
    {
        var pilot = Pilot.InTheMenu().KnowsTheHelps();
        Wallet.currentCoins = 500;
        Wallet.SaveItem(TOMATO, 2);
        Pilot.Choose("Ep1Lvl1Tutorial");
        pilot.Presses("Buy 4", within: 30).Presses("Sneak in", within: 30);
        // His pockets stay hidden until this lesson is done, so the alarm is looked for after it.
        // The second level gets up to 40 seconds for the same reason.
        FirstLessons.GuidedPin(pilot);
        pilot.WaitsUntil(() => Carries(BURGLAR_ALARM), 5).Waits(1).Shows();

        Pilot.Choose("Ep1Lvl2Tutorial");
        pilot.Presses("Buy 4", within: 30).Presses("Sneak in", within: 30);
        pilot.WaitsUntil(() => Carries(BURGLAR_ALARM), 40).Waits(1).Shows();
        FirstLessons.TakesThePick(pilot);
    }

    /// <summary>
    /// The names are kept because flyingName changes with the next offer. Two presses on the gift
    /// must bring one thing. He already owns two of the second thing, and after the ad there must
    /// still be two, so the one in his hands didn't come out of his bag.
    /// </summary>
    [Fact, Film("hud-offers")]
    public void The_first_thing_that_flutters_in_is_a_gift_and_the_next_costs_an_ad_but_none_of_his_own()
    {
        var pilot = OnTheDrive().WaitsUntil(() => Hand.Find("Gift") != null, 62).Waits(0.5f).Shows();
        var first = FlyingInventory.flyingName;
        pilot.Presses(Key.G).Presses(Key.G).Waits(1);
        Assert.Single(Hub.inventoryManager.inventoryItems, i => i != null);
        Assert.True(Carries(first));

        pilot.WaitsUntil(() => Hand.Find("Offered thing") != null, 62).Waits(0.5f).Shows();
        var second = FlyingInventory.flyingName;
        Wallet.SaveItem(second, 2);
        pilot.Presses(Key.G).Presses("Yes").WaitsUntil(() => Carries(second)).Waits(2);
        Assert.Equal((2, null), (Wallet.GetItemCount(second), Hand.Find("Offered thing")));
    }

    /// The drive has no padlock, so a lock pick would be of no use.
    [Fact]
    public void In_play_a_useful_thing_flutters_in_when_he_closes_a_page_and_goes_when_he_has_one()
    {
        var pilot = OnTheDrive();
        // With this set, the first thing to come is an offer and not the gift.
        PreferenceManager.SetFlyingInventoryTutorialPlayed(1);
        // No quiet start and no pause between offers are left to hold one back. If nothing comes
        // in 130 seconds of play, it is the closing of a page that brings it.
        Rhythm.Settings = new() { QuietStart = 0, OffersApart = 0 };
        pilot.Waits(130);
        Assert.Null(Hand.Find("Offered thing"));
        pilot.Presses(Key.Escape).Waits(0.6f).Presses(Key.Escape).WaitsUntil(() => Hand.Find("Offered thing") != null, 1);
        Wallet.SaveItem(FlyingInventory.flyingName, 1);
        pilot.Presses(Key.I).Waits(0.6f).Presses(KeyOf(FlyingInventory.flyingName)).Presses(Key.I).Waits(1);
        Assert.Null(Hand.Find("Offered thing"));
    }

    /// <summary>
    /// Three tomatoes and the pick fill his four pockets, so the gift goes into the bag. The
    /// lipstick pushes out the pick, which he took last and is holding. After the game is killed,
    /// the three tomatoes from his pockets must be in the bag too.
    /// </summary>
    [Fact, Film("hud-full-pockets")]
    public void With_full_pockets_nothing_that_he_bought_or_was_given_is_lost()
    {
        var pilot = OnTheDrive();
        Wallet.SaveItem(TOMATO, 3);
        Wallet.SaveItem(LOCKPICK, 1);
        pilot.Presses(Key.I);
        foreach (var item in (ItemName[])[TOMATO, TOMATO, TOMATO, LOCKPICK])
            pilot.Presses(KeyOf(item));
        pilot.Presses(Key.I).WaitsUntil(() => Hand.Find("Gift") != null, 62);
        var gift = FlyingInventory.flyingName;
        pilot.Presses(Key.G).Sees("pockets are full").Shows();
        Assert.Equal((1, true), (Wallet.GetItemCount(gift), Carries(LOCKPICK)));

        // What he finds takes the place of what he holds.
        pilot.Takes("LIPSTICK").Sees("Back in your school bag: ").Shows();
        Assert.Equal((1, false, true), (Wallet.GetItemCount(LOCKPICK), Carries(LOCKPICK), Carries(LIPSTICK)));
        pilot.IsKilled("Menu");
        Assert.Equal((3, 1, 1), (Wallet.GetItemCount(TOMATO), Wallet.GetItemCount(LOCKPICK), Wallet.GetItemCount(gift)));
    }

    /// <summary>
    /// Kills the game in the short time between the ad and the thing's arrival. It isn't in his
    /// hands yet, so the 1 in the Wallet shows that it was saved first.
    /// </summary>
    [Fact]
    public void A_thing_that_an_ad_has_paid_is_his_before_it_comes_into_his_hands()
    {
        var pilot = OnTheDrive();
        PreferenceManager.SetFlyingInventoryTutorialPlayed(1);
        pilot.WaitsUntil(() => Hand.Find("Offered thing") != null, 62);
        var offered = FlyingInventory.flyingName;
        pilot.Presses(Key.G).Presses("Yes").Waits(0.3f);
        Assert.False(Carries(offered));
        pilot.IsKilled("Menu");
        Assert.Equal(1, Wallet.GetItemCount(offered));
    }

    [Fact, Film("hud-tired")]
    public void A_can_flutters_in_for_the_tired()
    {
        var pilot = OnTheDrive().Waits(4);
        Energy.currentEnergy = 20;
        pilot.Waits(1.5f).Shows();
        Assert.Equal("Shakes", Hud.hudEnergyMeter.energyBarAnim.State());
        // From here on, only a few offers may come up in an hour. The can has already been offered, so it stays.
        Rhythm.Settings.IsKept = true;
        pilot.Presses(Key.Escape).Presses(Key.Escape).Presses(Key.I).Waits(0.5f).Presses(Key.I).Waits(0.5f);
        pilot.Presses("Offered can").Presses("Yes").WaitsUntil(() => !Energy.IsLowEnergy).HasHisControls().Shows();
        // A can gives 50, so 20 becomes 70; the tolerance allows for the time that passes in
        // between.
        Assert.Equal(70, Energy.currentEnergy, tolerance: 2);
        Assert.Null(Hand.Find("Offered can"));
    }

    /// <summary>
    /// The ad fills him up from 15 to 100 and costs no coins. Paying takes 100 coins for 30 energy:
    /// 130 coins leave 30, and 15 becomes 45. With 99 coins, or when he says no, nothing changes.
    /// </summary>
    [Theory, Film("hud-refill-{0}-{1}")]
    [InlineData("ad", 0, 100, 0)]
    [InlineData("coins", 130, 45, 30)]
    [InlineData("coins", 99, 15, 99)]
    [InlineData("no", 130, 15, 130)]
    public void The_refill_pages_give_time_back_whatever_he_chooses(string way, int coins, int energy, int coinsLeft)
    {
        var pilot = OnTheDrive(coins).Waits(4);
        Energy.currentEnergy = 15;
        pilot.Waits(0.5f).Presses(Key.I).Waits(0.5f).Shows().Presses("Fill up").Waits(0.5f).Shows();
        // The bag slows time down, but this page stops it.
        Assert.Equal(0, Time.Scale);
        if (way == "coins")
            pilot.Presses("Pay coins").Waits(0.5f).Shows();
        pilot
            .Presses(
                way == "ad" ? Key.V
                : way == "no" ? Key.Escape
                : Key.Enter
            )
            .Waits(1.5f);
        // With too few coins he may have ended up in the store, which has to be closed before he
        // can have his controls back.
        StoreMenu.Instance?.HideStoreMenu();
        pilot.HasHisControls();
        Assert.Equal(energy, Energy.currentEnergy, tolerance: 2);
        Assert.Equal(coinsLeft, Wallet.currentCoins);
    }
}
