/// <summary>Everything that the game saves, for every mode: the key, its type and its default.</summary>
/// <remarks>Players' files hold these keys, so they must never change.
/// Keys for an episode, a level or a type contain its number or name.</remarks>
public static class Saved
{
    // -- progress of the main game

    /// <summary>The level that loads when the episode is next played.</summary>
    public static SavedNumber CurrentLevel(int episode) => new($"Level{episode}", 1);

    /// <summary>The highest level that can be played.</summary>
    public static SavedNumber UnlockedLevel(int episode) => new($"LevelLockedEP{episode}", 1);

    /// <summary>The highest level that can be played, under the key that earlier versions used.</summary>
    public static SavedNumber OldUnlockedLevel(int episode) => new($"LevelLocked{episode}", 1);

    public static SavedNumber OldUnlockedLevelCopied => new("OLD_VALUES");

    public static SavedNumber LevelCompleted(int chapter, int level) => new($"Chap{chapter}Level{level}");

    public static SavedNumber TutorialLevelPlayed(int number) => new($"ITLP{number}");

    /// <summary>0 = locked, 1 = unlocked by ads (and can be locked again), 2 = unlocked permanently.</summary>
    public static SavedNumber EpisodeUnlocked(int episode) => new($"InAppLevels{episode}");

    public static SavedNumber NewChapter => new("NewChapter");

    public static SavedNumber EpisodeAdsLeft(int episode) => new($"Ep{episode}RadCount", 3);

    public static SavedNumber LevelAdsLeft(int level, int episode) => new($"radUnlockForLevel{level}ep{episode}");

    public static SavedNumber LastLevelAdsCount => new("unlockByRadsCountOriginalValue");

    public static SavedNumber ChapterDownloaded(int chapter) => new($"Chap{chapter}");

    public static SavedNumber LastPlayedEpisode => new("LastPlayedEP", 1);
    public static SavedText LastPlayedLevel => new("LastPlayedLevel");
    public static SavedNumber LastPickedEpisode => new("LastEpPlayed");
    public static SavedNumber EventsLevel => new("EventsBasedLevel", 1);
    public static SavedNumber IsFirstRun => new("is_Game_Played_First_Time", 1);

    // -- the pull-the-pin game

    public static SavedNumber PinLevel => new("Level", 1);
    public static SavedNumber PinCoins => new("Coins");

    /// <summary>The key isn't "Level" plus the number, because those keys belong to the episodes of the main game.</summary>
    public static SavedNumber PinLevelCompleted(int level) => new($"PinLevelCompleted{level}");

    public static SavedNumber PinTutorial(int level) => new($"TutorialLevel{level}");

    public static SavedNumber PinSound => new("Sound", 1);
    public static SavedNumber PinMusic => new("Music", 1);
    public static SavedFloat PinSplashDelay => new("SPLASHDELAY", 10);
    public static SavedNumber IsFirstPinGame => new("GAME_PLAYED_FIRST_TIME", 1);

    // -- wallet and stock

    public static SavedNumber Coins => new("COINSBALANCE");
    public static SavedNumber Stars => new("CURRENTSTARSBALANCE");
    public static SavedNumber Tickets => new("CURRENTTICKETSBALANCE", Constant.FreeTickets);
    public static SavedText Stock => new("ITEMSPREFS");

    public static SavedNumber OldStock(ItemName item) => new($"{item}:itemCount");

    public static SavedNumber OldStockTaken => new("OPC");

    /// <summary>How many hints the player has revealed for each instruction of a level that he hasn't won since.</summary>
    public static SavedText RevealedHints(int episode, int level) => new($"RevealedHintsEP{episode}L{level}");

    public static SavedNumber FreeHints => new("FREEHINTBALANCE");

    /// <summary>What the player has paid for and hasn't used yet; see <see cref="Till"/>.</summary>
    public static SavedText Owed(string help) => new("Owed:" + help);

    // -- energy and timed perks

    public static SavedFloat Energy => new("playerenergy", Constant.initialEnergy);
    public static SavedText GameClosedAt => new("lastGameCloseTime");
    public static SavedText GameOpenedAt => new("lasttGameOpenTime");
    public static SavedNumber UnlimitedEnergy => new("IsUnlimitedEnergyFull");

    public static SavedText PerkEnd(PerkType perk) => new($"{perk}startTime");

    public static SavedNumber PerkSecondsLeft(PerkType perk) => new($"{perk}remainingTimeseconds");

    public static SavedNumber TeaserPass => new("TeaserModeUnlockedForTime");
    public static SavedNumber EnergyRefillOffered => new("EnergyRefillFlow_Rad");

    // -- lessons and things that happen once

    public static SavedNumber EnergyLesson => new("ETP");
    public static SavedNumber AllLessons => new("ATP");

    public static SavedNumber Lesson(Gloomhall_5.TutorialType type) => new(type.ToString());

    public static SavedNumber ObjectCollected(string name) => new(name + "C");

    public static SavedNumber ToolLesson => new("KEYTUTORIAL", 1);
    public static SavedNumber DoorLesson => new("DOORUNLOCK");
    public static SavedNumber ForwardLesson => new("ForwardTutorial");
    public static SavedNumber CollectLesson => new("CollectTutorial");
    public static SavedNumber FootstepsLesson => new("FootstepsTutotialShown");
    public static SavedNumber BoosterLesson => new("BoosterTutorial");
    public static SavedNumber FlyingItemLesson => new("FlyingInventoryTutorial");

    public static SavedNumber FirstFlagPicked => new("FLAG_PICKED_FIRST_TIME");

    /// <summary>A flag that belongs to a single feature, saved under that feature's own name.</summary>
    public static SavedNumber Once(string name) => new(name);

    /// <summary>Whether a <see cref="ToldOnce"/> has been shown.
    /// Downloaded chapters choose these names, and the prefix keeps them away from all other keys.</summary>
    public static SavedNumber Told(string name) => new("Told:" + name);

    // -- daily gift, wheel, menu

    public static SavedText GiftClaimedAt => new("DailyReward", "Now");
    public static SavedNumber GiftsClaimed => new("DailyRewardIndex");
    public static SavedNumber NextGiftByVideo => new("NextDayRewardWithVideo");
    public static SavedNumber Spins => new("SpinCount", -1);
    public static SavedNumber FreeSpins => new("FreeSpinCount", -1);
    public static SavedText FreeOffersDay => new("DateTime");
    public static SavedNumber MenuStarts => new("mainMenuCounter", -1);

    // -- settings and privacy

    public static SavedNumber Character => new("CURRENTPLAYERINDEX");
    public static SavedFloat LookSensitivity => new("Touch_Sensitivity", 1.5f, Least: 0.05f, Most: 20);
    public static SavedFloat Volume => new("Volume", 1, Least: 0, Most: 1);
    public static SavedNumber PrivacyAsked => new("is_privacy_policy_shown");
    public static SavedNumber PrivacyAccepted => new("is_privacy_policy_accept", 1);
    public static SavedNumber WeakDeviceTold => new("OptimizationMessage");
    public static SavedNumber HasRated => new("HAS_RATED");
    public static SavedNumber CharacterMenuSeen => new("FirstTimeMenuForPS");

    // Switches that the game itself never changes; they can be set by hand in `preferences.txt`.
    public static SavedNumber AdsAreOn => new("AdsStatus", 1);
    public static SavedNumber UnlimitedHints => new("UnlimitedHints");
    public static SavedNumber UnlimitedRevive => new("UnlimitedRevive");
    public static SavedNumber AllEpisodesOpen => new("AllEpisodesUnlocked");
    public static SavedNumber TeaserUnlocked => new("TeaserModeUnlock");

    // -- what the teacher and the house remember, as JSON

    public static SavedText LevelPlays => new("TrackOfLevelPlayIterations");
    public static SavedText NoticedItems => new("TrackOfEnemyObservedItem");
    public static SavedText EntranceDoors => new("PlayerEnteranceDoors");
    public static SavedText EntranceWindows => new("PlayerEnteranceWindows");
    public static SavedText TeaserProps => new("TeaserProgress");
    public static SavedNumber HammerLevel => new("LevelNo");

    // -- capture-the-flag game

    public static SavedNumber EventTickets => new("PlayerTicketCount");
    public static SavedNumber EventGrantGiven => new("NotInEventSceneFirstTime");

    public static SavedNumber PowerUps(PowerUpType type) => new(type.ToString());

    public static SavedNumber PowerUpUsed(PowerUpType type) => new($"PowerUpUsed_{type}");

    public static SavedNumber PowerUpsUsed => new("NoOfTotalPowerUpsUsed");
    public static SavedNumber SprintsUsed => new("NoOfSprintAbilityUsed");
    public static SavedNumber Flags => new("NoOfFlags");
    public static SavedNumber HuntsPlayed => new("HuntsPlayed");
    public static SavedNumber PowerUpsGranted => new("TotalNoOfPowerups");
    public static SavedNumber AllFlagsUncaught => new("AllFlagsCaptureNoCaught");
    public static SavedNumber BadgesEarned => new("TotalUnlockedBadges");

    public static SavedNumber BadgeUnlocked(BadgeType type) => new($"Badge_{type}_Unlocked");

    public static SavedNumber BadgeProgress(BadgeType type) => new($"Badge_{type}_Progress");

    // -- multiplayer

    public static SavedNumber MatchesPlayed => new("HAS_PLAYED_MULTIPLAYER");
    public static SavedNumber MatchesWon => new("PLAYER_WIN_MULTIPLAYER");
    public static SavedNumber BotMatchesPlayed => new("TutorialLevelsWithBot");
    public static SavedNumber FreeMatch => new("FreeMatch");
    public static SavedNumber FreeMatchCoins => new("FREECOINS_RECEIVED");
    public static SavedNumber PlaysAsGuest => new("logInAsGuest");

    // -- what the main game saves about the other modes

    public static SavedNumber TeaserIsNew => new("TeaserModeFirstEntry", 1);
    public static SavedNumber PinLesson => new("RaveZedAveTutorial");
    public static SavedNumber LevelsForMiniGames => new("levelCountForUnlockMinigames");
    public static SavedNumber MiniGamesUnlockShown => new("unlockEffect");
    public static SavedNumber CatOffers => new("StartIterationPopUp");

    /// <summary>On from the moment the player pays for a mode until he is back in the menu.
    /// The key dates from when he could pay only by watching ads.</summary>
    public static SavedNumber PaidFor(SceneNames mode) => new($"AdWatchedFor{mode}");
}
