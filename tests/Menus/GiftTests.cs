/*
 * Plays the daily gifts, the fortune wheel, energy and the timed perks from outside, as a player
 * would. A Pilot starts the game in the menu, presses buttons and lets time of play run, while
 * Time.SetDate moves the calendar date separately. The results are then read back from the wallet,
 * the preferences and the managers, mostly as tuples so that one assertion covers the prize and
 * the counter together. Those places are shared static state, so what a test needs has to be set
 * before the step that reads it. IsKilled and Restarts begin the game again and show what was
 * really saved.
 */
using Gloomhall_5;

namespace Tests;

/// Daily gifts, the wheel, energy, and the perks that last a while. The tests set the clock themselves.
public class GiftTests
{
    /// <summary>
    /// The saved dates in The_next_gift_takes_one_day_whatever_was_saved are written around this
    /// moment, so the two have to move together.
    /// </summary>
    static readonly DateTime noon = new(2030, 3, 4, 12, 0, 0);

    static LocalInventory Wallet => Economy.Wallet;
    /// <summary>
    /// Counts on past a week: it is 1 after the first claim and 15 after the fifteenth.
    /// </summary>
    static int Claimed => PreferenceManager.GetLatestDailyRewardIndex();
    /// <summary>
    /// Looked up again at each use, because a kill or a new scene leaves an older wheel behind.
    /// Keep no reference to it across such a step.
    /// </summary>
    static FortuneWheel Wheel => World.Find<FortuneWheel>()!;

    /// <summary>
    /// The clock is set after the menu has started, so the start itself still runs on the date
    /// before. What the player already has goes into the callback, which is handed to the start.
    /// </summary>
    static Pilot AtNoon(Action? remembers = null)
    {
        var pilot = Pilot.InTheMenu(remembers);
        Time.SetDate(noon);
        return pilot;
    }

    /// <summary>
    /// Single throws when the prop is missing or listed twice, so a merge that adds a second entry
    /// instead of raising the quantity fails here too.
    /// </summary>
    static int Props(string name) => Saved.TeaserProps.ReadList<ObjectInfo>().Single(prop => prop.Name == name).quantity;

    [Fact, Film("daily-gifts")]
    public void The_calendar_opens_by_itself_and_pays_each_day_once()
    {
        var pilot = AtNoon(() => PreferenceManager.SetFunctionPerformed("FirstTimeGiftPopUpShown", 1))
            .Sees("Daily gifts")
            .Waits(seconds: 0.5f);
        // The button is kept from before the claim, so that its handler can be called once more
        // when a press might no longer reach it. The second call must pay nothing: the index stays
        // 1 and the coins stay 100.
        var claim = Hand.Find("Claim")!;
        pilot.Presses("Claim").Watches(seconds: 1);
        claim.OnClick.Invoke();
        Assert.Equal((1, 100), (Claimed, Wallet.currentCoins));

        // An ad closed early must leave both the index and the stars as they were. The same button
        // then works with a full ad, which brings day 2 and its 3 stars.
        Ads.Settings.ClosedEarly = true;
        pilot.WaitsForAnAd().Presses("Tomorrow's gift now").Waits(seconds: 2);
        Assert.Equal((1, 0), (Claimed, Wallet.currentStars));
        Ads.Settings.ClosedEarly = false;
        pilot.WaitsForAnAd().Presses("Tomorrow's gift now").Sees("Come back tomorrow").Waits(seconds: 2).Shows();
        Assert.Equal((2, 3), (Claimed, Wallet.currentStars));
        // Escape closes the calendar, and the button behind it counts down from a whole day, of
        // which a few seconds are gone.
        pilot.Presses(Key.Escape).Sees("23:59:");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_player_who_has_something_else_in_mind_finds_the_calendar_at_his_next_visit(bool opensAPage)
    {
        // At 0.3 seconds the calendar hasn't come up yet, so the player gets in first. With a page
        // open it has to hold back for the full two seconds that follow.
        var pilot = AtNoon(() => PreferenceManager.SetFunctionPerformed("FirstTimeGiftPopUpShown", 1)).Waits(seconds: 0.3f);
        if (opensAPage)
        {
            pilot.Presses("Settings").Waits(seconds: 2);
            Assert.DoesNotContain("Daily gifts", pilot.Reads);
            pilot.Presses(Key.Escape);
        }
        // The two Escapes lead from the career back to the menu, and this second visit must bring
        // the calendar that was missed.
        pilot.Presses("Career").WaitsUntil(() => SceneNames.LevelSelectionScreen.IsActive()).Presses(Key.Escape).Presses(Key.Escape);
        pilot.WaitsUntil(() => SceneNames.Menu.IsActive()).Sees("Daily gifts");
    }

    [Fact, Film("daily-gifts-weeks")]
    public void Fifteen_days_bring_two_weeks_of_gifts_and_one_more()
    {
        var pilot = AtNoon();
        for (var day = 0; day < 15; day++)
        {
            // Steps of 25 hours leave more than a day between two claims, although the waits in
            // each round also take time. With exactly 24 the next gift might not be due yet.
            Time.SetDate(noon.AddHours(day * 25));
            pilot.Presses("Daily gift").Presses("Claim").Waits(seconds: 2);
            // Some gifts answer with a card that covers the calendar, and it has to go before
            // Close can be pressed.
            if (Hand.Find("Thank you") != null)
                pilot.Presses("Thank you");
            pilot.Presses("Close");
        }
        // The week repeats, so the gift of day 1 comes on days 1, 8 and 15, which makes its 100
        // coins count three times. In all, that is 800 coins and 18 stars.
        Assert.Equal((15, 3 * 100 + 2 * 250, (3 * 2 + 3) * 2), (Claimed, Wallet.currentCoins, Wallet.currentStars));
        Assert.Equal(
            [1, 1, 1, 1, 4],
            new[] { ItemName.SCREWDRIVER, ItemName.GLUE, ItemName.HAMMER, ItemName.BEAR_TRAP, ItemName.ENERGY_DRINK }.Select(
                Wallet.GetItemCount
            )
        );
        Assert.Equal((6, 2 * 2, 3 + 2 * 3), (PreferenceManager.FreeHintBalance, PreferenceManager.GetFreeSpinCount(), Props("Cake")));
        // Chapter 3 is asked for as well, so that gifts which open too many chapters don't pass.
        Assert.True(PreferenceManager.getEPUnlocked(9) && PreferenceManager.getEPUnlocked(2) && !PreferenceManager.getEPUnlocked(3));
        // He got two gifts of time, and has used up a few minutes of each.
        Assert.InRange(UnlimitedEnergyForSpecificDuration.Instance!.SecondsLeft, 6600, 7200);
        Assert.InRange(UnlimitedTeaserModeForSpecificTime.Instance!.SecondsLeft, 3000, 3600);
    }

    [Fact]
    public void The_mystery_box_holds_coins_for_a_player_who_has_every_chapter()
    {
        var pilot = AtNoon(() =>
        {
            for (var chapter = 2; chapter <= 18; chapter++)
                PreferenceManager.setEPUnlockedStatus(chapter, ChapterLocks.ForGood);
            // Six gifts count as taken, so the next claim is the seventh, the box. With chapters 2
            // to 18 open for good it has none left to give and pays 500 coins instead.
            PreferenceManager.SetLatestDailyRewardIndex(6);
        });
        pilot.Presses("Daily gift").Presses("Claim").Waits(2);
        Assert.Equal((500, false), (Wallet.currentCoins, pilot.Reads.Contains("A whole chapter")));
    }

    /// <summary>
    /// A day runs from the saved moment: 11:00 plus 24 hours is 23 hours after noon, so 22 is too
    /// early and 23.1 is enough. A date far ahead may not lock the gifts for years. It counts from
    /// the noon when the calendar was opened, so 23 hours are too few and 25 will do. Text that is
    /// no date may not block the gift either.
    /// </summary>
    [Theory]
    [InlineData("Mon, 04 Mar 2030 11:00:00 GMT", 22, false)]
    [InlineData("Mon, 04 Mar 2030 11:00:00 GMT", 23.1, true)]
    [InlineData("Sat, 04 Mar 2090 12:00:00 GMT", 23, false)] // claimed while the clock was far ahead
    [InlineData("Sat, 04 Mar 2090 12:00:00 GMT", 25, true)]
    [InlineData("rubbish", 25, true)]
    public void The_next_gift_takes_one_day_whatever_was_saved(string saved, double hours, bool isDue)
    {
        var pilot = AtNoon();
        PreferenceManager.SetDailyRewardDataTime(saved);
        // This visit lets the calendar meet the saved text while it is still noon. Without it, a
        // date from 2090 would first be seen at the later hour.
        pilot.Presses("Daily gift").Presses("Close");
        Time.SetDate(noon.AddHours(hours));
        pilot.Presses("Daily gift").Waits(seconds: 0.5f);
        Assert.Equal(isDue, Hand.Find("Claim") != null);
    }

    [Theory]
    [InlineData(13, "10:59:", false)] // it is past midnight, but a whole day hasn't passed
    [InlineData(23.9, "00:05:", false)]
    [InlineData(24.1, "Ready", true)]
    public void The_button_counts_down_to_the_moment_when_the_gift_can_be_claimed(double hours, string reads, bool isDue)
    {
        var pilot = AtNoon().Presses("Daily gift").Presses("Claim").Waits(seconds: 2).Presses("Close");
        // The extra half minute keeps the countdown away from a full minute: 13 hours and 30
        // seconds after the claim, about 10:59:30 is left, and the few seconds of waiting can't
        // change the minutes.
        Time.SetDate(noon.AddHours(hours).AddSeconds(30));
        pilot.Sees(reads, within: 2);
        // The label, the mark on the button and the Claim button in the calendar must agree about
        // whether the gift is due.
        Assert.Equal(isDue, DailyGifts.instance!.dailyRewardGiftAvailable.Active);
        pilot.Presses("Daily gift").Waits(seconds: 0.5f);
        Assert.Equal(isDue, Hand.Find("Claim") != null);
    }

    [Fact]
    public void Damaged_lists_are_set_aside_and_never_written_over()
    {
        var pilot = Pilot.InTheMenu();
        Preferences.SetText("TeaserProgress", "[{oops");
        Preferences.SetText("ITEMSPREFS", "[{dear");
        // The broken texts are put in while the game runs, so it takes a new start to read them.
        // Both lists are changed afterwards, because a later save is what could destroy the old
        // text.
        pilot.IsKilled("Menu");
        Wallet.AddItem(ItemName.GLUE);
        World.Find<GlobalInventory>()!.MergeRewardInInventory(new() { name = RewardItemNames.Egg, rewardQuantity = 2 }, "DailyGifts");
        // The props begin again with their first stock of 5 eggs, to which the gift adds 2, while
        // the unreadable texts stay under keys of their own.
        Assert.Equal(
            ("[{oops", "[{dear", 5 + 2),
            (Preferences.GetText("TeaserProgress_damaged"), Preferences.GetText("ITEMSPREFS_damaged"), Props("Egg"))
        );
    }

    // -- the wheel

    [Fact, Film("wheel")]
    public void The_wheel_rests_on_what_it_pays_and_then_asks_for_an_ad()
    {
        var pilot = Pilot.InTheMenu().Presses("Wheel").Presses("Free spin").Watches(seconds: 6).Presses(Key.Escape);
        // Escape and a second Spin both come while the wheel turns. Neither may leave the scene,
        // and no coins may arrive before it rests.
        Wheel.Spin();
        Assert.Equal(("FortuneWheel", 0), (Scenes.Active, Wallet.currentCoins));
        pilot.WaitsUntil(() => !Wheel.isWheelSpinning, within: 10).Waits(seconds: 1).Shows();

        var slot = Wheel.fortuneWheelSlots.Single(each => each.selectedImage.Active);
        // The winning picture has to rest straight above the hub: the same X to within one unit,
        // and a greater Y.
        Assert.InRange(slot.rewardThumbnail.Position.X - Wheel.fortuneWheel.Position.X, -1, 1);
        Assert.True(slot.rewardThumbnail.Position.Y > Wheel.fortuneWheel.Position.Y);
        // The wallet began empty, so its coins are exactly this prize and can be compared with the
        // text on the slot. The count has gone from 2 to 3.
        Assert.Equal((Wallet.currentCoins + "x", 3), (slot.rewardQuantity.Text, Preferences.GetInt("SpinCount")));
        Assert.Equal(slot.rewardThumbnail.Picture, Wheel.rewardThumbnail.Picture);
        pilot.Sees($"{Wallet.currentCoins} Coins").Presses("Claim").Presses("Spin again").WaitsUntil(() => Wheel.isWheelSpinning);
    }

    [Fact]
    public void Enter_ends_the_spin_and_the_prize_comes_once()
    {
        var pilot = Pilot.InTheMenu().Presses("Wheel").Presses("Free spin").Waits(1).Presses(Key.Enter);
        Assert.False(Wheel.isWheelSpinning);
        var resting = Wheel.Angle;
        // A spin that was still running underneath would turn the wheel or log a second end during
        // this wait.
        pilot.Waits(seconds: 17);
        Assert.Equal(resting, Wheel.Angle);
        Assert.Single(EventLog.Lines, line => line.Contains("FortuneWheel:SpinEnd:"));
    }

    [Fact, Film("wheel-prop")]
    public void A_prop_that_is_won_goes_to_her_chair_and_the_card_says_so()
    {
        var pilot = Pilot.InTheMenu().Presses("Wheel").Sees("Free spin");
        // A first spin draws from the list at index 1. Leaving slot 3 alone in it makes the three
        // eggs certain.
        Wheel.wheelSpinProbability[1].indexesForResults = [3];
        var had = Eggs();
        pilot.Presses("Free spin").Sees("Round and round").Waits(seconds: 1).Shows().Sees("3 Eggs").Sees("For her chair");
        pilot.Waits(seconds: 1).Shows();
        Assert.Equal(had + 3, Eggs());

        static int Eggs() => Wheel.inventory.GetDataFromJson().Single(prop => prop.Name == "Egg").quantity;
    }

    /// <summary>
    /// The list is the count less one, and the count then goes up by one. After 10 it starts again
    /// at 1, so the tenth spin uses list 9 and the next one list 0.
    /// </summary>
    [Theory]
    [InlineData(10, 9, 1)]
    [InlineData(1, 0, 2)]
    public void The_count_of_spins_chooses_the_slots_that_can_win(int count, int list, int then)
    {
        var pilot = Pilot.InTheMenu(() => Preferences.SetInt("SpinCount", count)).Presses("Wheel").Sees("Spin again");
        // Slot 6 pays the 5 stars and stands only in the expected list, while the others lead to
        // slot 1. A spin that draws from a wrong list therefore never shows them.
        foreach (var (index, each) in Wheel.wheelSpinProbability.Index())
            each.indexesForResults = [index == list ? 6 : 1];
        pilot.Presses("Spin again").Sees("5 Stars", within: 20);
        Assert.Equal((5, then), (Wallet.currentStars, Preferences.GetInt("SpinCount")));
    }

    [Fact]
    public void A_spin_that_he_got_for_an_ad_is_given_back_if_the_game_is_killed()
    {
        var pilot = Pilot.InTheMenu(() => Preferences.SetInt("SpinCount", 4)).Presses("Wheel").Presses("Spin again");
        pilot.WaitsUntil(() => Wheel.isWheelSpinning).Waits(seconds: 8).IsKilled("FortuneWheel");
        // With the same prize in each slot, a random stop still pays 50 coins. It has to be done
        // after the kill, because the new start has a new wheel.
        Array.Fill(Wheel.rewards, Wheel.rewards[0]);
        pilot.Presses("Gift spin").Presses("Claim", within: 20).Presses("Spin again").Presses("Claim", within: 20).Sees("Spin again");
        // The spin that was given back and the one after it pay 50 each. No gift spin may be left,
        // or a finished spin would be given back as well.
        Assert.Equal((100, 0), (Wallet.currentCoins, PreferenceManager.GetFreeSpinCount()));
    }

    [Fact]
    public void A_gift_spin_is_paid_and_a_killed_one_is_not_lost()
    {
        var pilot = Pilot.InTheMenu(() =>
        {
            Preferences.SetInt("SpinCount", 4);
            PreferenceManager.UpdateFreeSpinCount(1);
        });
        pilot.Presses("Wheel").Presses("Gift spin").Waits(seconds: 8).IsKilled("FortuneWheel");
        Array.Fill(Wheel.rewards, Wheel.rewards[0]);
        pilot.Presses("Gift spin").Presses("Claim", within: 20).Sees("Spin again");
        // The gift was started twice but is paid once. It also leaves SpinCount at 4, so gifts
        // don't move the player along the lists of slots.
        Assert.Equal((50, 0, 4), (Wallet.currentCoins, PreferenceManager.GetFreeSpinCount(), Preferences.GetInt("SpinCount")));
    }

    [Fact]
    public void In_the_teaser_a_gift_box_drops_and_the_wheel_closes_back_to_the_room()
    {
        var pilot = Pilot.InTheMenu(() => Preferences.SetInt("SpinCount", 4)).WaitsForAnAd();
        PreferenceManager.SetTeaserModeFirstEntry(0);
        SceneNames.GamePlayTeaserMode.Load();
        pilot.Waits(seconds: 5);
        var box = Wheel.giftBoxInTeaserMode!;
        // After five seconds the box has landed at height 0, and the wheel stays hidden until the
        // box is clicked.
        Assert.Equal((true, 0, false), (box.Active, box.Position.Y, Wheel.fortuneWheelPopup.Active));

        pilot.Clicks(box);
        pilot.Presses("Spin again").WaitsUntil(() => Wheel.isWheelSpinning).Presses("Claim", within: 20).Presses(Key.Escape);
        // Escape has to close the wheel and leave the room running, unlike an Escape that goes
        // back to the menu.
        Assert.Equal((true, false), (SceneNames.GamePlayTeaserMode.IsActive(), Wheel.fortuneWheelPopup.Active));
    }

    // -- energy and perks

    [Theory]
    [InlineData(30, 0, 50)]
    [InlineData(900, 0, 100)]
    [InlineData(-600, 0, 20)]
    [InlineData(30, 62, 51)]
    public void Time_away_is_credited_once(int minutes, float playsOn, float energy)
    {
        var pilot = AtNoon();
        EnergyManager.Instance!.currentEnergy = 20;
        Session.Pause(true);
        Time.SetDate(noon.AddMinutes(minutes));
        Session.Pause(false);
        pilot.Waits(playsOn);
        // Each visit to the menu is a chance to credit the same absence again, so three of them
        // must change nothing.
        for (var visit = 0; visit < 3; visit++)
        {
            SceneNames.Menu.Load();
            pilot.Waits(seconds: 0.1f);
        }
        Assert.Equal(energy, EnergyManager.Instance!.currentEnergy, tolerance: 0.1f);
    }

    [Fact]
    public void A_player_who_closes_a_minimised_game_has_rested_since_he_minimised_it()
    {
        var pilot = Pilot.InTheMenu();
        EnergyManager.Instance!.currentEnergy = 20;
        // The game is minimised half an hour ago by its own clock and is closed without coming
        // back. The 30 points can therefore only come from the moment saved at the pause, not from
        // the moment of closing.
        Time.SetDate(DateTime.Now.AddMinutes(-30));
        Session.Pause(true);
        Time.SetDate(null);
        pilot.Restarts("Menu").Waits(seconds: 0.1f);
        Assert.Equal(50, EnergyManager.Instance!.currentEnergy, tolerance: 0.5f);
    }

    [Fact]
    public void A_point_of_energy_comes_back_every_61_seconds()
    {
        var pilot = Pilot.InTheMenu();
        EnergyManager.Instance!.currentEnergy = 20;
        pilot.Waits(seconds: 59);
        // After 59 of the 61 seconds, the countdown shows the 2 that are left and the point hasn't
        // come yet.
        Assert.Equal((20, "02"), (EnergyManager.Instance.currentEnergy, EnergyManager.Instance.currentTime));
        pilot.Waits(seconds: 2);
        Assert.Equal(21, EnergyManager.Instance.currentEnergy);
    }

    [Theory]
    [InlineData("quit")]
    [InlineData("kill")]
    [InlineData("clock back")]
    [InlineData("clock ahead")]
    public void Perks_last_their_time_of_play(string meanwhile)
    {
        var pilot = AtNoon();
        // Both perks take hours, so 20 / 3600 is twenty seconds. They still run after 10.2 + 8 =
        // 18.2 seconds of play and have ended after 21.2, whatever happens to the game or the
        // clock in between.
        UnlimitedEnergyForSpecificDuration.Instance!.GiveUnlimitedEnergyForHours(20 / 3600f);
        UnlimitedTeaserModeForSpecificTime.Instance!.GiveTeaserModeForTime(20 / 3600f);
        pilot.Waits(seconds: 10.2f);
        if (meanwhile == "quit")
            pilot.Restarts("Menu");
        else if (meanwhile == "kill")
            pilot.IsKilled("Menu");
        else
            Time.SetDate(noon.AddYears(meanwhile == "clock back" ? -3 : 3));

        pilot.Waits(seconds: 8);
        Assert.Equal((100, true), Runs());
        pilot.Waits(seconds: 3);
        Assert.Equal((90, false), Runs());

        // This is no plain reading, since each call tries to spend 10 points. They cost nothing
        // while the perk runs, so the first call finds 100 and the second 90. Rounding hides the
        // little that has come back meanwhile.
        static (float Energy, bool HasPass) Runs()
        {
            EnergyManager.Instance!.ConsumeEnergy(10);
            return (MathF.Round(EnergyManager.Instance.currentEnergy), PreferenceManager.GetTeaserModeUnlockedForTime());
        }
    }

    [Fact]
    public void A_perk_that_ran_out_unseen_ends_at_the_next_start()
    {
        var pilot = Pilot.InTheMenu();
        UnlimitedEnergyForSpecificDuration.Instance!.GiveUnlimitedEnergyForHours(1);
        UnlimitedTeaserModeForSpecificTime.Instance!.GiveTeaserModeForTime(1);
        // The saved time is emptied while both perks are still switched on. The next start then
        // finds a perk without time and has to end it.
        PreferenceManager.RemainingUnlimitedEnergyTime_InSeconds = PreferenceManager.RemainingUnlimitedTeaserTime_InSeconds = 0;
        pilot.IsKilled("Menu");
        Assert.False(EnergyManager.Instance!.isUnlimitedEnergyMode || PreferenceManager.GetTeaserModeUnlockedForTime());
    }
}
