/// <summary>Reads and writes what the main game saves. The keys and their defaults are in <see cref="Saved"/>.</summary>
public static partial class PreferenceManager
{
    // -- levels and episodes

    public static int getCurrentLevel() => Saved.CurrentLevel(Constant.currentEpisode).Value;

    /// <summary>
    /// Getter and setter use the entry of Constant.currentEpisode, so that must be set first.
    /// Changing it between the two calls would read one episode's level and write another's.
    /// </summary>
    public static void setCurrentLevel(int level) => Set(Saved.CurrentLevel(Constant.currentEpisode), level);

    public static int getLevelLockingIndexEP(int episode) => Saved.UnlockedLevel(episode).Value;

    /// <summary>
    /// Overwrites without comparing, so a lower number than the saved one takes levels away again.
    /// Callers that only mean to unlock should compare first.
    /// </summary>
    public static void setLevelLockingIndexEP(int episode, int value) => Set(Saved.UnlockedLevel(episode), value);

    /// <summary>
    /// Reads the older entry, chosen by Constant.CurrEP and not by currentEpisode. The newer number
    /// per episode comes from getLevelLockingIndexEP.
    /// </summary>
    public static int getLevelLockingIndex() => Saved.OldUnlockedLevel(Constant.CurrEP).Value;

    public static int getIsOldValuesCopy() => Saved.OldUnlockedLevelCopied.Value;

    /// <param name="value">Ignored: 1 is always stored.</param>
    public static void setIsOldValuesCopy(int value) => Set(Saved.OldUnlockedLevelCopied, 1);

    /// <summary>
    /// Chapter comes first and level second. Both are ints, so swapped arguments compile and reach
    /// another level's entry.
    /// </summary>
    public static bool GetLevelCompletedStatus(int chapter, int level) => Saved.LevelCompleted(chapter, level).IsOn;

    public static void SetLevelCompletedStatus(int chapter, int level) => Set(Saved.LevelCompleted(chapter, level), 1);

    /// <param name="number">The level's number minus 1.</param>
    public static bool IsTutorialLevelPlayed(int number) => Saved.TutorialLevelPlayed(number).IsOn;

    /// <summary>
    /// Takes the same number as IsTutorialLevelPlayed, the level's number minus 1: level 1 is
    /// stored as 0.
    /// </summary>
    public static void SetTutorialLevelPlayed(int number) => Set(Saved.TutorialLevelPlayed(number), 1);

    /// <returns>0 = locked, 1 = unlocked by ads, 2 = unlocked permanently.</returns>
    public static int GetEpUnlockedMethod(int episode) => Saved.EpisodeUnlocked(episode).Value;

    /// <summary>
    /// Episode 1 is open whatever is saved, so GetEpUnlockedMethod(1) may give 0 while this gives
    /// true. For the others, 1 and 2 both count as open.
    /// </summary>
    public static bool getEPUnlocked(int episode) => episode == 1 || Saved.EpisodeUnlocked(episode).Value > 0;

    /// <summary>
    /// Replaces the old state: storing 1 over a 2 would turn a permanent unlock into one by ads.
    /// </summary>
    public static void setEPUnlockedStatus(int episode, int value) => Set(Saved.EpisodeUnlocked(episode), value);

    /// <summary>The newly won chapter that the player hasn't looked at yet; 0 if there is none.</summary>
    public static int NewChapter
    {
        get => Saved.NewChapter.Value;
        // Store 0 once the player has looked at the chapter; reading doesn't clear it.
        set => Set(Saved.NewChapter, value);
    }

    public static int GetEpRadCount(int episode) => Saved.EpisodeAdsLeft(episode).Value;

    /// <summary>
    /// Lowers the episode's own count by one, from 3 to 2 for example, so call it once for each ad
    /// that counts.
    /// </summary>
    public static void DeductEpRadCount(int episode) => Saved.EpisodeAdsLeft(episode).Add(-1);

    /// <summary>
    /// Level comes before episode here, the other way round from the methods for completed levels.
    /// </summary>
    public static int GetRadForUnlockLevel(int level, int episode) => Saved.LevelAdsLeft(level, episode).Value;

    public static void SetRadForUnlockLevel(int level, int episode, int value) => Set(Saved.LevelAdsLeft(level, episode), value);

    public static int GetRadPreviousValue() => Saved.LastLevelAdsCount.Value;

    /// <summary>
    /// One number shared by all levels and episodes, unlike the count above, which is kept for each
    /// level.
    /// </summary>
    public static void SetRadPreviousValue(int value) => Set(Saved.LastLevelAdsCount, value);

    public static bool GetChapterDownloadedStatus(int chapter) => Saved.ChapterDownloaded(chapter).IsOn;

    public static void SetChapterDownloadedStatus(int chapter, int status) => Set(Saved.ChapterDownloaded(chapter), status);

    public static int getLastPlayedEP() => Saved.LastPlayedEpisode.Value;

    /// <summary>
    /// Kept apart from SetLastEpisodePlayed below, which writes LastPickedEpisode. Writing one
    /// doesn't update the other.
    /// </summary>
    public static void setLastPlayedEP(int episode) => Set(Saved.LastPlayedEpisode, episode);

    public static void setLastPlayedLevel(string name) => Set(Saved.LastPlayedLevel, name);

    public static void SetLastEpisodePlayed(int episode) => Set(Saved.LastPickedEpisode, episode);

    public static int getCurrentEventBasedLevel() => Saved.EventsLevel.Value;

    public static bool GetIsGamePlayedFirstTime() => Saved.IsFirstRun.IsOn;

    /// <param name="value">Ignored: 0 is always stored, because a first run ends only once.</param>
    public static void SetIsGamePlayedFirstTime(int value) => Set(Saved.IsFirstRun, 0);

    // -- wallet and stock

    public static int CoinsBalance
    {
        get => Saved.Coins.Value;
        // Replaces the balance and checks nothing, so a purchase has to compare the price with the
        // balance first. Stars, tickets and free hints work the same way.
        set => Set(Saved.Coins, value);
    }
    public static int StarsInPrefs
    {
        get => Saved.Stars.Value;
        set => Set(Saved.Stars, value);
    }
    /// <summary>
    /// A different entry from the tickets of the capture-the-flag game, which GetTicketCount reads;
    /// the two balances don't mix.
    /// </summary>
    public static int Tickets
    {
        get => Saved.Tickets.Value;
        set => Set(Saved.Tickets, value);
    }
    public static string PrefsItems
    {
        get => Saved.Stock.Value;
        // The whole stock as one text, so a write replaces every item's count at once.
        set => Set(Saved.Stock, value);
    }
    public static bool OlderPrefsChecked
    {
        get => Saved.OldStockTaken.IsOn;
        set => Set(Saved.OldStockTaken, value);
    }
    public static int FreeHintBalance
    {
        get => Saved.FreeHints.Value;
        set => Set(Saved.FreeHints, value);
    }

    /// <summary>
    /// Asks the live inventory, not the saved text. If there is no inventory yet, the count is
    /// null, and null &gt; 0 is false, so the answer is no.
    /// </summary>
    public static bool HasItemInStock(ItemName item) => Gloomhall_5.InventoryList.instance?.localInventory.GetItemCount(item) > 0;

    /// <summary>Reads the item's count from its old key, and deletes that key.</summary>
    public static int GetOlderItemsCount(ItemName item)
    {
        var old = Saved.OldStock(item);
        // Keeps odd saved values within range: -3 becomes 0, and 250,000 becomes 100,000. The
        // count has to be read before the key is deleted.
        var count = Math.Clamp(old.Value, 0, 100_000);
        // The old count is handed out just once, so the caller must store it, or the items are
        // lost.
        old.Forget();
        return count;
    }

    // -- energy and timed perks

    public static float Player_Energy
    {
        get => Saved.Energy.Value;
        set => Set(Saved.Energy, value);
    }
    public static string Last_Game_Close_Time
    {
        get => Saved.GameClosedAt.Value;
        // Times are kept as plain text here; whoever writes and reads them must agree on the
        // format.
        set => Set(Saved.GameClosedAt, value);
    }
    public static string Last_Game_Open_Time
    {
        get => Saved.GameOpenedAt.Value;
        set => Set(Saved.GameOpenedAt, value);
    }
    public static bool IsUnlimitedEnergyFull
    {
        get => Saved.UnlimitedEnergy.IsOn;
        set => Set(Saved.UnlimitedEnergy, value);
    }

    public static string UnlimitedEnergyEndTime
    {
        get => Saved.PerkEnd(PerkType.UNLIMITEDENERGY).Value;
        // End time and seconds left are separate entries. Setting one leaves the other as it was,
        // so callers must keep them in step.
        set => Set(Saved.PerkEnd(PerkType.UNLIMITEDENERGY), value);
    }

    /// <summary>Only whole seconds are stored.</summary>
    public static double RemainingUnlimitedEnergyTime_InSeconds
    {
        get => Saved.PerkSecondsLeft(PerkType.UNLIMITEDENERGY).Value;
        // The cast cuts off the fraction: 59.9 is stored as 59, and anything from 0 up to just
        // under 1 as 0. The value must fit into an int.
        set => Set(Saved.PerkSecondsLeft(PerkType.UNLIMITEDENERGY), (int)value);
    }

    public static string UnlimitedTeaserEndTime
    {
        get => Saved.PerkEnd(PerkType.LIMITEDTEASERTIME).Value;
        // Same scheme as for unlimited energy, under the key of another perk type, so the two
        // perks run independently.
        set => Set(Saved.PerkEnd(PerkType.LIMITEDTEASERTIME), value);
    }

    /// <summary>Only whole seconds are stored.</summary>
    public static double RemainingUnlimitedTeaserTime_InSeconds
    {
        get => Saved.PerkSecondsLeft(PerkType.LIMITEDTEASERTIME).Value;
        set => Set(Saved.PerkSecondsLeft(PerkType.LIMITEDTEASERTIME), (int)value);
    }

    public static bool GetTeaserModeUnlockedForTime() => Saved.TeaserPass.IsOn;

    /// <summary>
    /// Sets the pass itself and not its end time, which UnlimitedTeaserEndTime holds.
    /// </summary>
    public static void SetTeaserModeUnlockedForTime(int value) => Set(Saved.TeaserPass, value);

    public static int GetEnergyRefillFlow_Rad() => Saved.EnergyRefillOffered.Value;

    public static void SetEnergyRefillFlow_Rad(int value) => Set(Saved.EnergyRefillOffered, value);

    // -- lessons and things that happen once

    public static bool IsEnergyTutorialPlayed
    {
        get => Saved.EnergyLesson.IsOn;
        set => Set(Saved.EnergyLesson, value);
    }
    public static bool AllTutorialsPerformed
    {
        get => Saved.AllLessons.IsOn;
        set => Set(Saved.AllLessons, value);
    }

    /// <summary>
    /// Each type has its own flag. AllTutorialsPerformed is a separate entry and is not worked out
    /// from these.
    /// </summary>
    public static bool IsGivenTutorialPerformed(Gloomhall_5.TutorialType type) => Saved.Lesson(type).IsOn;

    public static void SetGivenTutorialPerformed(Gloomhall_5.TutorialType type)
    {
        Set(Saved.Lesson(type), 1);
        Logger.Log($"{type} 1");
    }

    /// <summary>
    /// The name is the identity: two objects with the same name share one flag, and a renamed
    /// object counts as not yet collected.
    /// </summary>
    public static bool IsObjectCollected(string name) => Saved.ObjectCollected(name).IsOn;

    public static void MarkObjectCollected(string name) => Set(Saved.ObjectCollected(name), 1);

    public static int getKeyTutorialValue() => Saved.ToolLesson.Value;

    public static void setKeyTutorialValue(int value) => Set(Saved.ToolLesson, value);

    /// <summary>In matches and in episodes 4 and 5, the lesson about doors always counts as shown.</summary>
    public static int getDoorUnlockTutorial() =>
        CentralVariables.GAME_TYPE == CentralVariables.gType.multi || Constant.currentEpisode is 4 or 5 ? 1 : Saved.DoorLesson.Value;

    /// <summary>
    /// Stores the value even in matches and in episodes 4 and 5, but there the getter answers 1
    /// without reading it, so a stored 0 shows only elsewhere.
    /// </summary>
    public static void setDoorUnlockTutorial(int value) => Set(Saved.DoorLesson, value);

    public static int getForwardTutorialValue() => Saved.ForwardLesson.Value;

    public static void setForwardTutorialValue(int value) => Set(Saved.ForwardLesson, value);

    public static int getCollectTutorial() => Saved.CollectLesson.Value;

    public static bool FootstepsTutotialShown
    {
        get => Saved.FootstepsLesson.IsOn;
        set
        {
            Set(Saved.FootstepsLesson, value);
            // Reads the entry again after writing, so the log shows what was really stored, as a
            // number.
            Log.Write(Saved.FootstepsLesson.Value.ToString());
        }
    }

    public static bool IsBoosterTutorialShown() => Saved.BoosterLesson.IsOn;

    public static void BoosterTutorialShown() => Set(Saved.BoosterLesson, 1);

    public static bool GetFlyingInventoryTutorialPlayed() => Saved.FlyingItemLesson.IsOn;

    public static void SetFlyingInventoryTutorialPlayed(int value) => Set(Saved.FlyingItemLesson, value);

    /// <summary>
    /// Number and flag views of the same entry, chosen by name. Callers that share a name share the
    /// state too.
    /// </summary>
    public static int GetFunctionStatus(string name) => Saved.Once(name).Value;

    public static bool IsFunctionPerfomed(string name) => Saved.Once(name).IsOn;

    public static void SetFunctionPerformed(string name, int value) => Set(Saved.Once(name), value);

    // -- daily gift, wheel, menu

    public static string GetDailyRewardDateTime() => Saved.GiftClaimedAt.Value;

    /// <summary>
    /// Stored apart from the gift index below, so claiming a gift means updating both.
    /// </summary>
    public static void SetDailyRewardDataTime(string time) => Set(Saved.GiftClaimedAt, time);

    public static int GetLatestDailyRewardIndex() => Saved.GiftsClaimed.Value;

    public static void SetLatestDailyRewardIndex(int value) => Set(Saved.GiftsClaimed, value);

    public static int GetNextDayRewardWithVideo() => Saved.NextGiftByVideo.Value;

    public static void SetNextDayRewardWithVideo(int value) => Set(Saved.NextGiftByVideo, value);

    /// <summary>If this is below 0, the next spin is the first one, which is free.</summary>
    public static int GetSpinCount() => Saved.Spins.Value;

    /// <summary>Stores <paramref name="value"/> plus 1; after 10, the count starts again at 1.</summary>
    public static void UpdateSpinCount(int value) => Set(Saved.Spins, value % 10 + 1);

    public static int GetFreeSpinCount() => Saved.FreeSpins.Value;

    public static void UpdateFreeSpinCount(int value) => Set(Saved.FreeSpins, value);

    /// <summary>
    /// A saved count below 0 is treated as 0 first: -1 saved and 2 more make 2, not 1.
    /// </summary>
    public static void AddFreeSpins(int more) => UpdateFreeSpinCount(Math.Max(0, GetFreeSpinCount()) + more);

    /// <summary>
    /// If no day is saved, or the text is empty, today's date is returned instead. That date isn't
    /// stored, so tomorrow the answer would be tomorrow's date.
    /// </summary>
    public static string GetDateTime() =>
        Saved.FreeOffersDay.Value is { Length: > 0 } saved ? saved : Constant.ConvertDateTimeToString(Time.Today);

    /// <summary>Counts the visits to the menu: 0, 1, 2, then 0 again.</summary>
    public static int mainMenuCounter
    {
        get => Saved.MenuStarts.Value;
        // The remainder is taken when storing, so callers can simply add 1: 2 plus 1 is 3, and 3 %
        // 3 stores 0.
        set => Set(Saved.MenuStarts, value % 3);
    }

    /// <summary>
    /// The overloads let the members above be single expressions. The argument types choose between
    /// them: for a SavedNumber, an int writes Value and a bool writes IsOn.
    /// </summary>
    static void Set(SavedNumber saved, int value) => saved.Value = value;

    static void Set(SavedNumber saved, bool value) => saved.IsOn = value;

    static void Set(SavedFloat saved, float value) => saved.Value = value;

    static void Set(SavedText saved, string value) => saved.Value = value;
}
