/*
 * Pins down the form of the saved data: the defaults on empty storage, the keys and numbers behind
 * each setter, and the text of lists and dates. The two tables feed one theory each, while the
 * facts below them follow a value through damage, limits and the move from older keys. The wallet
 * tests depend on order: a placed LocalInventory has read its saved items only after Pass has let
 * time run, and what is prepared in Preferences must be there before that.
 */
namespace Tests;

/// What outlives a run: players' files hold these keys, so a changed name, type or default would lose progress.
public class SavedDataTests : Playing
{
    /// <summary>
    /// Each row holds a getter instead of its result, so that the preferences are read inside the
    /// test and not while the table is being built.
    /// </summary>
    public static TheoryData<string, Func<object>, object> Fresh =>
        new()
        {
            { "level of the episode", () => PreferenceManager.getCurrentLevel(), 1 },
            { "highest open level", () => PreferenceManager.getLevelLockingIndexEP(7), 1 },
            { "episode 1 is open", () => PreferenceManager.getEPUnlocked(1), true },
            { "episode 2 is closed", () => PreferenceManager.getEPUnlocked(2), false },
            { "ads to open an episode", () => PreferenceManager.GetEpRadCount(5), 3 },
            { "first run", () => PreferenceManager.GetIsGamePlayedFirstTime(), true },
            { "last episode", () => PreferenceManager.getLastPlayedEP(), 1 },
            { "events level", () => PreferenceManager.getCurrentEventBasedLevel(), 1 },
            { "tickets are a gift", () => PreferenceManager.Tickets, 3 },
            { "energy", () => PreferenceManager.Player_Energy, 100f },
            { "gift was never claimed", () => PreferenceManager.GetDailyRewardDateTime(), "Now" },
            { "first spin is free", () => PreferenceManager.GetSpinCount(), -1 },
            { "privacy is accepted", () => PreferenceManager.GetIsPrivacyPolicyAccepted(), true },
            { "privacy was not asked", () => PreferenceManager.GetIsPrivacyPolicyShown(), false },
            { "look sensitivity", () => PreferenceManager.GetTouchSensitivityValue(), 1.5f },
            { "teaser mode is new", () => PreferenceManager.GetTeaserModeFirstEntry(), true },
            { "ads are on", () => PreferenceManager.GetAdsStatus(), true },
            { "tool lesson counts as done", () => PreferenceManager.getKeyTutorialValue(), 1 },
            { "bot matches", () => PreferenceManager.getIsTutorialLevelsWithBot(), 3 },
        };

    /// <summary>
    /// Equals on boxed values compares the type too: energy must be the float 100f, and an int 100
    /// would fail. A changed return type therefore shows up here as well as a changed default.
    /// </summary>
    [Theory]
    [MemberData(nameof(Fresh))]
    public void A_new_player_begins_with(string what, Func<object> value, object expected) =>
        Assert.True(expected.Equals(value()), $"{what}: {value()}");

    /// <summary>
    /// Key, expected number, and the call that stores it. Some rows show a conversion: 59.9 s is
    /// kept as 59, -0.5 s as 0, and a menu counter of 4 as 1. "Ep5RadCount" is 2 because one is
    /// deducted from the default of 3.
    /// </summary>
    public static TheoryData<string, int, Action> Keys =>
        new()
        {
            {
                "Level3",
                5,
                () =>
                {
                    // setCurrentLevel takes no episode. The 3 in "Level3" comes from this field,
                    // so it has to be set first.
                    Constant.currentEpisode = 3;
                    PreferenceManager.setCurrentLevel(5);
                }
            },
            { "LevelLockedEP12", 4, () => PreferenceManager.setLevelLockingIndexEP(12, 4) },
            { "Chap3Level1", 1, () => PreferenceManager.SetLevelCompletedStatus(3, 1) },
            { "Chap3", 1, () => PreferenceManager.SetChapterDownloadedStatus(3, 1) },
            { "ITLP0", 1, () => PreferenceManager.SetTutorialLevelPlayed(0) },
            { "InAppLevels5", 2, () => PreferenceManager.setEPUnlockedStatus(5, 2) },
            { "Ep5RadCount", 2, () => PreferenceManager.DeductEpRadCount(5) },
            { "radUnlockForLevel2ep4", 9, () => PreferenceManager.SetRadForUnlockLevel(2, 4, 9) },
            { "is_Game_Played_First_Time", 0, () => PreferenceManager.SetIsGamePlayedFirstTime(1) },
            { "CURRENTSTARSBALANCE", 7, () => PreferenceManager.StarsInPrefs = 7 },
            { "UNLIMITEDENERGYremainingTimeseconds", 59, () => PreferenceManager.RemainingUnlimitedEnergyTime_InSeconds = 59.9 },
            { "LIMITEDTEASERTIMEremainingTimeseconds", 0, () => PreferenceManager.RemainingUnlimitedTeaserTime_InSeconds = -0.5 },
            { "FOOTSTEP_TUTORIAL", 1, () => PreferenceManager.SetGivenTutorialPerformed(Gloomhall_5.TutorialType.FOOTSTEP_TUTORIAL) },
            { "Star 3C", 1, () => PreferenceManager.MarkObjectCollected("Star 3") },
            { "SpinCount", 1, () => PreferenceManager.UpdateSpinCount(10) },
            { "SpinCount", 0, () => PreferenceManager.UpdateSpinCount(-1) },
            { "mainMenuCounter", 1, () => PreferenceManager.mainMenuCounter = 4 },
            {
                "Magnet",
                0,
                () =>
                {
                    // One is added and three are taken away, which must stop at 0 and not be saved
                    // as -2.
                    PreferenceManager.AddPowerUp(PowerUpType.Magnet, 1);
                    PreferenceManager.AddPowerUp(PowerUpType.Magnet, -3);
                }
            },
            { "PowerUpUsed_Sprint", 1, () => PreferenceManager.MarkPowerUpUsed(PowerUpType.Sprint) },
            { "Badge_PerfectRun_Unlocked", 1, () => PreferenceManager.Unlock(BadgeType.PerfectRun) },
            { "PLAYER_WIN_MULTIPLAYER", 1, PreferenceManager.setMultiplayerWinCountIncrement },
        };

    [Theory]
    [MemberData(nameof(Keys))]
    public void Is_stored_as(string key, int value, Action store)
    {
        store();
        // Checked first, so that a renamed key fails with its name in the message.
        Assert.True(Preferences.Has(key), $"nothing is saved under \"{key}\"");
        // No row expects -99, so the fallback can't pass for a saved number.
        Assert.Equal(value, Preferences.GetInt(key, -99));
    }

    [Fact]
    public void Only_1_counts_as_yes_and_spent_tickets_are_not_given_again()
    {
        // Any number but 0 might pass for yes; this makes sure that 2 doesn't.
        Preferences.SetInt("Chap1Level1", 2);
        Assert.False(PreferenceManager.GetLevelCompletedStatus(1, 1));

        // A missing entry reads as 3 tickets. A saved 0 must be told apart from it, or spent
        // tickets would come back.
        PreferenceManager.Tickets = 0;
        Assert.Equal(0, PreferenceManager.Tickets);

        PreferenceManager.SetTicketCount(3);
        // Asking for 5 of 3 must fail without taking any, which the next line proves by spending
        // all 3.
        Assert.False(PreferenceManager.TryUseTickets(5));
        Assert.True(PreferenceManager.TryUseTickets(3));
        Assert.Equal(0, PreferenceManager.GetTicketCount());
    }

    [Fact]
    public void A_damaged_list_starts_empty_and_its_text_is_kept()
    {
        // The text breaks off inside the first entry, so it can't be parsed as a list.
        Preferences.SetText("PlayerEnteranceDoors", "[{\"doorIndex\":2,");
        Assert.Empty(Saved.EntranceDoors.ReadList<DoorLockInfo>());
        Saved.EntranceDoors.WriteList<DoorLockInfo>([
            new()
            {
                doorIndex = 16,
                doorkeyColor = doorKeyColor.BLUE,
                isPlaceTrap = true,
            },
        ]);

        // The write above replaced the list under its own key, so this copy is all that is left of
        // the player's old text.
        Assert.Equal("[{\"doorIndex\":2,", Preferences.GetText("PlayerEnteranceDoors_damaged"));
        // Compared letter by letter: the field names, the colour as a number and the order all
        // belong to the format. Renaming a field of DoorLockInfo would make older saves unreadable
        // for it.
        Assert.Equal("[{\"doorIndex\":16,\"doorkeyColor\":2,\"isPlaceTrap\":true}]", Preferences.GetText("PlayerEnteranceDoors"));
    }

    [Theory]
    [InlineData("Thu, 01 Jan 2026 08:05:09 GMT", "2026-01-01T08:05:09")]
    [InlineData("yesterday", null)]
    [InlineData("", null)]
    public void Dates_are_read_back_and_damaged_ones_count_as_now(string text, string? expected)
    {
        // Has no fraction of a second, since the saved text ends at seconds and the round trip
        // below would lose one.
        var now = new DateTime(2031, 5, 6, 7, 8, 9);
        // Sets the game's date, so that "counts as now" can be compared exactly.
        Time.SetDate(now);
        var date = Constant.ConverStringToDateTime(text);
        // The hour must come out as written, 08:05:09, without a shift to the local time zone.
        // DateTime equality compares the ticks and ignores the kind.
        Assert.Equal(expected == null ? now : DateTime.Parse(expected, null), date);
        // Writes the date out and reads it again, so both directions must agree on one format.
        Assert.Equal(date, Constant.ConverStringToDateTime(Constant.ConvertDateTimeToString(date)));
    }

    [Fact]
    public void The_wallet_is_saved_when_the_scene_changes_and_never_before_it_was_read()
    {
        PreferenceManager.CoinsBalance = 500;
        Preferences.SetText("ITEMSPREFS", "[{\"itemName\":80,\"itemsCount\":3}]");
        var wallet = Place<LocalInventory>();
        // The wallet has not read its data yet. If it wrote its own starting values now, the 500
        // coins would be gone.
        wallet.SerializeAndSaveItems();
        Assert.Equal(500, PreferenceManager.CoinsBalance);

        // Gives the wallet time to read the saved coins and items.
        Pass(1);
        Assert.Equal(3, wallet.GetItemCount(ItemName.ENERGY_DRINK));
        wallet.currentCoins -= 30;
        wallet.SaveItem(ItemName.ENERGY_DRINK, 4);
        // Nothing asks the wallet to save here; pausing the session alone must write both the
        // coins, 500 - 30 = 470, and the items.
        Session.Pause(true);
        Assert.Equal(470, PreferenceManager.CoinsBalance);
        Assert.Equal("[{\"itemName\":80,\"itemsCount\":4}]", Preferences.GetText("ITEMSPREFS"));
    }

    /// <summary>
    /// Reading and storing have different limits: 20,000,000 is read as 1,000,000 but stored as
    /// 10,000,000. A negative count becomes 0 and still keeps its entry in the list.
    /// </summary>
    [Theory]
    [InlineData(20_000_000, 1_000_000, 10_000_000)]
    [InlineData(-5, 0, 0)]
    [InlineData(7, 7, 7)]
    public void Counts_of_items_are_kept_in_bounds(int given, int read, int stored)
    {
        var wallet = Place<LocalInventory>();
        Pass(1);
        wallet.SaveItem(ItemName.GLUE, given);
        Assert.Equal(read, wallet.GetItemCount(ItemName.GLUE));
        wallet.SerializeAndSaveItems();
        Assert.Equal($"[{{\"itemName\":{(int)ItemName.GLUE},\"itemsCount\":{stored}}}]", PreferenceManager.PrefsItems);
    }

    [Fact]
    public void Counts_of_earlier_versions_move_in_once()
    {
        // The older form has one key per item. The three counts stand for a normal one, one that
        // is too large and a negative one.
        Preferences.SetInt("ENERGY_DRINK:itemCount", 4);
        Preferences.SetInt("GLUE:itemCount", 500_000);
        Preferences.SetInt("EGG:itemCount", -2);
        var wallet = Place<LocalInventory>(w => w.itemsToCheckForInitialPurchase = [ItemName.ENERGY_DRINK, ItemName.GLUE, ItemName.EGG]);
        Pass(1);
        // 4 moves in unchanged, 500,000 is cut to 100,000, and -2 leaves no entry, so the list
        // holds two items and not three.
        Assert.Equal(
            (4, 100_000, 2),
            (wallet.GetItemCount(ItemName.ENERGY_DRINK), wallet.GetItemCount(ItemName.GLUE), wallet.itemsTupleList.Count)
        );
        // The old key is gone and the flag below is set, so a later start has nothing to move in
        // again.
        Assert.False(Preferences.Has("GLUE:itemCount"));
        Assert.True(PreferenceManager.OlderPrefsChecked);
    }
}
