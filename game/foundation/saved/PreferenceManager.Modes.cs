/// Settings, what the teacher and the house remember, the capture-the-flag game, multiplayer and the other modes.
public static partial class PreferenceManager
{
    /// <summary>The key under which the number of matches against the bot is saved.</summary>
    public static string TutorialLevelsWithBot = Saved.BotMatchesPlayed.Key;

    // -- settings and privacy

    /// <summary>0 is the boy, Jory, and 1 the girl, Welna.</summary>
    public static int CurrentCharacterIndex
    {
        // Reads any saved number other than 1 as the boy, so callers can use the result as an
        // index into two entries. The setter doesn't check: a 2 is stored as 2 and read back as 0.
        get => Saved.Character.Value == 1 ? 1 : 0;
        set => Set(Saved.Character, value);
    }

    public static float GetTouchSensitivityValue() => Saved.LookSensitivity.Value;

    public static void SetTouchSensitivityValue(float value) => Set(Saved.LookSensitivity, value);

    public static bool GetIsPrivacyPolicyShown() => Saved.PrivacyAsked.IsOn;

    /// <summary>
    /// Takes a number, while the getter reads the same entry as a flag. The other setters here with
    /// an int for a yes or no work the same way.
    /// </summary>
    public static void SetIsPrivacyPolicyShown(int value) => Set(Saved.PrivacyAsked, value);

    public static bool GetIsPrivacyPolicyAccepted() => Saved.PrivacyAccepted.IsOn;

    public static void SetIsPrivacyPolicyAccepted(int value) => Set(Saved.PrivacyAccepted, value);

    public static bool OptimizationMessageGiven
    {
        get => Saved.WeakDeviceTold.IsOn;
        // A bool picks the Set overload that writes IsOn; an int would write Value.
        set => Set(Saved.WeakDeviceTold, value);
    }

    public static bool getHasRated() => Saved.HasRated.IsOn;

    public static void setHasRated() => Set(Saved.HasRated, 1);

    public static int FirstTimeMenuStatus
    {
        // A number and not a flag, so callers can tell more than two states apart.
        get => Saved.CharacterMenuSeen.Value;
        set => Set(Saved.CharacterMenuSeen, value);
    }

    public static bool GetAdsStatus() => Saved.AdsAreOn.IsOn;

    public static bool GetUnlimitedHintsStatus() => Saved.UnlimitedHints.IsOn;

    public static bool GetUnlimitedReviveStatus() => Saved.UnlimitedRevive.IsOn;

    public static bool GetTeaserModeUnlocked() => Saved.TeaserUnlocked.IsOn;

    // -- what the teacher and the house remember, as JSON

    public static string GetTrackOfLevelPlayIterations() => Saved.LevelPlays.Value;

    /// <summary>
    /// Replaces the whole text, so pass the complete record and not just the new part. The same
    /// holds for the other JSON setters below; none of them checks or parses the text.
    /// </summary>
    public static void SetTrackOfLevelPlayIterations(string json) => Set(Saved.LevelPlays, json);

    public static string GetTrackOfEnemyObservedItem() => Saved.NoticedItems.Value;

    public static void SetTrackOfEnemyObservedItem(string json) => Set(Saved.NoticedItems, json);

    public static string GetDoorsUsedForPlayerEnterance() => Saved.EntranceDoors.Value;

    public static void SetDoorsUsedForPlayerEnterance(string json) => Set(Saved.EntranceDoors, json);

    public static string GetWindowsUsedForPlayerEnterance() => Saved.EntranceWindows.Value;

    public static void SetWindowsUsedForPlayerEnterance(string json) => Set(Saved.EntranceWindows, json);

    public static void SetHammerLevel(int level) => Set(Saved.HammerLevel, level);

    public static string GetTeaserPropsProgress() => Saved.TeaserProps.Value;

    public static void SetTeaserPropsProgress(string json) => Set(Saved.TeaserProps, json);

    // -- capture-the-flag game

    public static int GetTicketCount() => Saved.EventTickets.Value;

    public static void SetTicketCount(int count) => Set(Saved.EventTickets, count);

    /// <summary>
    /// Adds to the balance, while SetTicketCount replaces it.
    /// </summary>
    public static void AddTickets(int amount) => Saved.EventTickets.Add(amount);

    /// <returns>False, with no tickets spent, if there are too few.</returns>
    public static bool TryUseTickets(int amount)
    {
        // With 5 tickets, asking for 3 stores 2 and returns true; asking for 6 returns false
        // before anything is written. Callers must look at the result before they hand out what
        // was paid for.
        var owned = GetTicketCount();
        if (owned < amount)
            return false;
        // The clamp also caps what is left at 1,000,000.
        SetTicketCount(Math.Clamp(owned - amount, 0, 1_000_000));
        return true;
    }

    /// <summary>
    /// The entry behind this name is EventGrantGiven, so go by that when you decide which value to
    /// store.
    /// </summary>
    public static bool GetNotInEventSceneFirstTime() => Saved.EventGrantGiven.IsOn;

    public static void SetNotInEventSceneFirstTime(int value) => Set(Saved.EventGrantGiven, value);

    public static int GetPowerUp(PowerUpType type) => Saved.PowerUps(type).Value;

    /// <summary>
    /// A negative amount takes power-ups away, but the stock stops at 0: 2 in stock and an amount
    /// of -5 leave 0.
    /// </summary>
    public static void AddPowerUp(PowerUpType type, int amount) => Set(Saved.PowerUps(type), Math.Max(0, GetPowerUp(type) + amount));

    public static void MarkPowerUpUsed(PowerUpType type)
    {
        var used = Saved.PowerUpUsed(type);
        // Only the first use of each type writes anything; later calls return here and skip the
        // save.
        if (used.Value != 0)
            return;
        used.Value = 1;
        // Asks for a save right away, which the Set helpers don't do themselves.
        Preferences.Save();
    }

    /// <summary>
    /// Goes through the enum, so a newly added type counts too, and the result stays false while
    /// its mark reads 0.
    /// </summary>
    public static bool HasUsedAllPowerUps() => Enum.GetValues<PowerUpType>().All(type => Saved.PowerUpUsed(type).Value != 0);

    public static int getNoOfTotalPowerUpsUsed() => Saved.PowerUpsUsed.Value;

    /// <summary>
    /// Adds to the total in spite of its name: 4 saved and 3 passed make 7. Pass the number of new
    /// uses, not the new total.
    /// </summary>
    public static void setNoOfTotalPowerUpsUsed(int more) => Saved.PowerUpsUsed.Add(more);

    public static int getNoOfSprintAbilityUsed() => Saved.SprintsUsed.Value;

    /// <summary>
    /// Adds as well, so pass the new sprints and not the sum.
    /// </summary>
    public static void setNoOfSprintAbilityUsed(int more) => Saved.SprintsUsed.Add(more);

    public static int getNoOfFlags() => Saved.Flags.Value;

    /// <summary>
    /// Replaces the number with the amount plus the flags held at this moment: an amount of 5 with
    /// 3 flags stores 8. Flags won later don't change it until the next call.
    /// </summary>
    public static void setTotalNoOfPowerups(int amount) => Set(Saved.PowerUpsGranted, amount + getNoOfFlags());

    public static void SetAllFlagsCaptureNoCaught() => Set(Saved.AllFlagsUncaught, 1);

    public static bool GetAllFlagsCaptureNoCaught() => Saved.AllFlagsUncaught.IsOn;

    /// <summary>
    /// Adds to a count that is separate from the flags per badge; Unlock doesn't raise it, so a
    /// caller that wants both must call both.
    /// </summary>
    public static void setTotalUnlockedBadges(int more) => Saved.BadgesEarned.Add(more);

    /// <summary>
    /// Returns the key and not the value, for code that needs the entry's name.
    /// </summary>
    public static string GetUnlockKey(BadgeType type) => Saved.BadgeUnlocked(type).Key;

    public static string GetProgressKey(BadgeType type) => Saved.BadgeProgress(type).Key;

    public static bool IsUnlocked(BadgeType type) => Saved.BadgeUnlocked(type).IsOn;

    /// <summary>
    /// Sets the flag and leaves the badge's progress as it is.
    /// </summary>
    public static void Unlock(BadgeType type) => Set(Saved.BadgeUnlocked(type), 1);

    /// <summary>Takes away all badges, and all progress towards them.</summary>
    public static void ResetAll()
    {
        // Going through the enum covers new badge types without a change here. The BadgesEarned
        // count is a separate entry and keeps its value.
        foreach (var type in Enum.GetValues<BadgeType>())
        {
            Saved.BadgeProgress(type).Forget();
            Saved.BadgeUnlocked(type).Forget();
        }
    }

    // -- multiplayer

    public static int getPlayedMultiplayer() => Saved.MatchesPlayed.Value;

    /// <summary>
    /// Takes no value and adds 1, so call it once per match; a second call would count the match
    /// twice.
    /// </summary>
    public static void setPlayedMultiplayer() => Saved.MatchesPlayed.Add(1);

    public static int getMultiplayerWinCount() => Saved.MatchesWon.Value;

    /// <summary>
    /// Independent of the count of matches played, which has to be raised by its own call.
    /// </summary>
    public static void setMultiplayerWinCountIncrement() => Saved.MatchesWon.Add(1);

    /// <summary>Always 3, whatever is saved, so that no tutorial match is offered.</summary>
    public static int getIsTutorialLevelsWithBot() => 3;

    /// <summary>
    /// Still writes the number, though the getter above doesn't read it. It can be read through the
    /// entry or under the key in TutorialLevelsWithBot.
    /// </summary>
    public static void setIsTutorialLevelsWithBot(int value) => Set(Saved.BotMatchesPlayed, value);

    public static bool getFreeCoinsReceived() => Saved.FreeMatchCoins.IsOn;

    public static void setFreeCoinsReceived(int value) => Set(Saved.FreeMatchCoins, value);

    public static void SetLoginAsGuest(int value) => Set(Saved.PlaysAsGuest, value);

    // -- the other modes

    public static bool GetTeaserModeFirstEntry() => Saved.TeaserIsNew.IsOn;

    public static void SetTeaserModeFirstEntry(int value) => Set(Saved.TeaserIsNew, value);

    public static int RaveZedAveTut
    {
        // Passed on as a number, so steps other than 0 and 1 can be stored.
        get => Saved.PinLesson.Value;
        set => Set(Saved.PinLesson, value);
    }

    /// <summary>How many levels have been won towards unlocking the mini games.</summary>
    public static int levelCountForMinigames
    {
        get => Saved.LevelsForMiniGames.Value;
        // Replaces the count; to add a win, assign the old value plus 1.
        set => Set(Saved.LevelsForMiniGames, value);
    }

    public static bool MiniGameUnlockEffect
    {
        get => Saved.MiniGamesUnlockShown.IsOn;
        set => Set(Saved.MiniGamesUnlockShown, value);
    }
}
