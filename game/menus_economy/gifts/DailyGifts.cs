using static PreferenceManager;

/// <summary>The seven-day calendar. There is one gift every 24 hours, and watching an ad brings the next gift early.</summary>
public class DailyGifts : Component
{
    const int Week = 7;

    /// <summary>The index, from 0, of the day whose gifts are items for the stock.</summary>
    const int ItemsDay = 2;

    /// <summary>The key of a value that is 1 once a level has been played,
    /// and 2 from the next visit to the menu on. Only then can the calendar open by itself.</summary>
    const string HasPlayed = "FirstTimeGiftPopUpShown";

    public static DailyGifts? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>True if the calendar has opened by itself since the program started.</summary>
    public static bool isPopUpShown;

    public DailyGiftDaysData[] daysDatas = [];

    [Beside(nameof(daysDatas))]
    public List<RewardItemsIteration> rewardsDay = [];

    /// <summary>Given in place of a chapter to a player who already has all of them.</summary>
    [Required]
    public RewardItem inPlaceOfChapter = null!;

    [Required]
    public SceneObject freeRewardPopup = null!,
        claimBtn = null!,
        claimNextBtn = null!,
        mysteryBoxPanel = null!;

    /// <summary>Shown in place of the buttons while there is nothing to claim.</summary>
    [Required]
    public SceneObject nothingToClaim = null!;

    /// <summary>The mark that the menu's button shows while a gift is waiting, and the time until the next gift.</summary>
    [Required]
    public SceneObject dailyRewardGiftAvailable = null!;

    [Required]
    public Label remainingTimeText = null!;

    [Required]
    public StarsEffect CoinAnimation = null!,
        StarAnimation = null!;

    [Required]
    public AudioSource claimSoundEffect = null!;

    [Required]
    public GlobalInventory inventory = null!;

    /// <summary>The gifts that are being opened.</summary>
    public RewardItemGroup? Claimed { get; private set; }

    Routine? countdown;

    /// <summary>The index, from 0, of the day whose gift is claimed next.</summary>
    static int Day => Math.Max(0, GetLatestDailyRewardIndex()) % Week;

    static DateTime ClaimedAt => Constant.ConverStringToDateTime(GetDailyRewardDateTime());
    static bool CanClaimEarly => GetNextDayRewardWithVideo() == 1;
    bool IsAvailable => GetDailyRewardDateTime() == Saved.GiftClaimedAt.Default || CheckGiftAvailability();
    string Availability => IsAvailable ? ":GiftAvailable" : ":GiftNotAvailable";

    protected override void OnWake() => instance = this;

    protected override void OnStart()
    {
        if (GetFunctionStatus(HasPlayed) == 1)
        {
            isPopUpShown = false;
            SetFunctionPerformed(HasPlayed, 2);
        }
        ShowOnMenuButton();
        Later(nameof(OpenByItself), 1.5f);
    }

    public bool CheckGiftAvailability()
    {
        var last = ClaimedAt;
        // If the saved time can't be read, or is in the future because the clock was set back, the player waits one day from now at most.
        if (last >= Time.Today)
            SetDailyRewardDataTime(Constant.ConvertDateTimeToString(Time.Today));
        return (Time.Today - last).TotalDays >= 1;
    }

    // -- the menu's button

    void ShowOnMenuButton()
    {
        Stop(countdown);
        countdown = Run(CountDown(IsAvailable ? Time.Today : ClaimedAt.AddDays(1)));
    }

    IEnumerator<Wait> CountDown(DateTime to)
    {
        dailyRewardGiftAvailable.Active = false;
        while (Time.Today < to)
        {
            var left = to - Time.Today;
            remainingTimeText.Text = $"{(int)left.TotalHours:00}:{left.Minutes:00}:{left.Seconds:00}";
            yield return Wait.Seconds(1);
        }
        remainingTimeText.Text = "Ready";
        dailyRewardGiftAvailable.Active = true;
    }

    // -- the popup

    public void OpenByItself()
    {
        if (!IsAvailable || isPopUpShown || GetFunctionStatus(HasPlayed) != 2)
            return;
        // If the player is leaving the menu or reading another page, the popup waits until his next visit.
        if (!MainMenu.IsInView)
            return;
        if (!UnaskedOffers.Begin("daily gift"))
            return;
        isPopUpShown = Constant.fromSplashScreen = true;
        Constant.LogDesignEvent("DailyGift:AutoShow");
        Open();
    }

    public void ShowDailyRewardPopup()
    {
        Constant.LogDesignEvent("DailyGift:Tap");
        if (IsAvailable || CanClaimEarly)
            Tell("Show", Availability);
        Open();
    }

    public void Back()
    {
        Economy.Click();
        Tell("Back", Availability);
        isPopUpShown = true;
        mysteryBoxPanel.Active = freeRewardPopup.Active = false;
        ShowOnMenuButton();
    }

    void Open()
    {
        ShowDays(Day);
        freeRewardPopup.Active = true;
    }

    /// <param name="claimed">How many days are ticked off: all seven if he has just completed a week.</param>
    void ShowDays(int claimed)
    {
        var isAvailable = IsAvailable;
        // For an ad, the player gets the next day's gift early. That offer ends once the gift is due anyway.
        if (isAvailable)
            SetNextDayRewardWithVideo(0);
        foreach (var (day, cell) in daysDatas.Index())
        {
            cell.fadeEffect.Active = false;
            cell.Show(
                day < claimed ? cell.claimed
                : day == claimed && isAvailable ? cell.selected
                : day == claimed && CanClaimEarly ? cell.tomorrow
                : cell.locked
            );
        }
        claimBtn.Active = isAvailable;
        claimNextBtn.Active = CanClaimEarly && claimed < Week;
        nothingToClaim.Active = !claimBtn.Active && !claimNextBtn.Active;
    }

    // -- claiming

    public void Claim()
    {
        if (!IsAvailable)
            return;
        Economy.Click();
        Tell("Claim");
        SetDailyRewardDataTime(Constant.ConvertDateTimeToString(Time.Today));
        SetNextDayRewardWithVideo(1);
        ClaimCoroutineMethod();
    }

    public void ClaimWithWatchVideo()
    {
        Tell("ClaimNext");
        if (!Economy.IsAdReady)
            Tell("ClaimNext", ":VideoNotAvailable");
        Economy.ShowAd("DailyGifts", ClaimNextRewardConditional, OnAdShown);
    }

    public void OnAdShown() => Tell("ClaimNext", ":rAdDisplay");

    public void OnBackfillAdShown() => Tell("ClaimNext", ":rAdBackfillDisplay");

    void ClaimNextRewardConditional()
    {
        if (!CanClaimEarly)
            return;
        Tell("ClaimNext", ":RAdDisplayed");
        Tell("ClaimNext", ":Received");
        SetNextDayRewardWithVideo(0);
        ClaimCoroutineMethod();
    }

    /// <summary>Credits and counts everything at once, so that nothing is lost if the game is closed.
    /// The animation comes after that.</summary>
    public void ClaimCoroutineMethod()
    {
        var day = Day;
        Claimed = WithSomethingNew(NextGroup(day));
        foreach (var reward in Claimed.rewardItemsList)
        {
            GiveSpecial(reward);
            inventory.MergeRewardInInventory(reward, "DailyGifts");
            if (day == ItemsDay && Gloomhall_5.InventoryList.instance!.GetItemForDailyGift(reward) is var item and not ItemName.NONE)
                Economy.Wallet.AddItem(item, reward.rewardQuantity);
        }
        if (day == Week - 1)
            Constant.DailyGiftCycleIndex++;
        SetLatestDailyRewardIndex(GetLatestDailyRewardIndex() + 1);
        Run(Celebrate(day, Claimed));
    }

    RewardItemGroup NextGroup(int day)
    {
        var groups = rewardsDay[day].optionsRewardItemGroup;
        // The items change from week to week, all other gifts from claim to claim.
        return groups[(day == ItemsDay ? Constant.DailyGiftCycleIndex : rewardsDay[day].currentIterationIndex++) % groups.Count];
    }

    /// <summary>Replaces a free chapter with another gift if the player already has every chapter.</summary>
    RewardItemGroup WithSomethingNew(RewardItemGroup group)
    {
        if (!group.rewardItemsList.Exists(reward => reward.name == RewardItemNames.FreeChapter) || NewChapter != null)
            return group;
        return new()
        {
            displayInSeperatePanel = group.displayInSeperatePanel,
            rewardItemsList = group.rewardItemsList.ConvertAll(reward =>
                reward.name == RewardItemNames.FreeChapter ? inPlaceOfChapter : reward
            ),
        };
    }

    /// <summary>The chapter to give: the planned one or, if he has that, the first one that he lacks. Null if he has them all.</summary>
    static int? NewChapter =>
        EpisodeMetaManager
            .instance!.allEpisodes.Where(chapter => chapter.canUnlockByRads && !PreferenceManager.getEPUnlocked(chapter.epNum))
            .OrderByDescending(chapter => chapter.epNum == Constant.ChapterUnlockOnDailyGift)
            .FirstOrDefault()
            ?.epNum;

    static void GiveSpecial(RewardItem reward)
    {
        var hours = reward.rewardQuantity / 3600f;
        switch (reward.name)
        {
            case RewardItemNames.UnlimitedEnergyForSpecificTime:
                UnlimitedEnergyForSpecificDuration.Instance!.GiveUnlimitedEnergyForHours(hours);
                break;
            case RewardItemNames.FreeTeaserModeEntryForSpecificTime:
                UnlimitedTeaserModeForSpecificTime.Instance!.GiveTeaserModeForTime(hours);
                break;
            case RewardItemNames.FreeHints:
                FreeHintBalance += reward.rewardQuantity;
                break;
            case RewardItemNames.FreeSpin:
                AddFreeSpins(reward.rewardQuantity);
                break;
            case RewardItemNames.FreeChapter:
                UnlockChapterOnReward.Instance!.UnlockChapter(NewChapter!.Value);
                break;
            case RewardItemNames.DoubleStar:
                var wallet = Economy.Wallet;
                wallet.currentStars = 2 * Math.Max(1, wallet.currentStars);
                Constant.LogResourceEvent(ResourceFlow.Source, Constant.Currency_Star, wallet.currentStars, "DailyGifts", "DailyGifts");
                break;
        }
    }

    IEnumerator<Wait> Celebrate(int day, RewardItemGroup gifts)
    {
        claimSoundEffect.Play();
        claimBtn.Active = claimNextBtn.Active = false;
        var cell = daysDatas[day];
        cell.fadeEffect.Active = true;
        cell.reward.Object.Active = !gifts.displayInSeperatePanel;
        mysteryBoxPanel.Active = gifts.displayInSeperatePanel;
        foreach (var reward in gifts.rewardItemsList)
            if (reward.name == RewardItemNames.Coin)
                Fly(CoinAnimation, MainMenu.Instance!.CoinsValueInMenu);
            else if (reward.name == RewardItemNames.Star)
                Fly(StarAnimation, MainMenu.Instance!.StarValueInMenu);
        yield return Wait.Seconds(1.1f);
        ShowDays(day + 1);

        static void Fly(StarsEffect burst, Label? counter)
        {
            burst.finalPosition = counter?.Position ?? default;
            burst.Object.Active = true;
        }
    }

    static void Tell(string what, string more = "") => Constant.LogDesignEvent($"DailyGift:{what}:Day{Day + 1}{more}");
}
