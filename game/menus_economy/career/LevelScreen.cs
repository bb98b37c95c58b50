/// <summary>An ordinary level's button.
/// From the third level on, the next one can be unlocked early: by watching ads, or with stars if there is no ad.</summary>
public class LevelScreen : LevelTile
{
    /// <summary>
    /// If level 1 is the newest, level 2 is next but stays locked; once level 2 is the newest,
    /// level 3 can be opened early. Special levels are exempt.
    /// </summary>
    const int FirstToOpenEarly = 3;

    /// <summary>Raised when an ad for any level has been watched.</summary>
    public static event BasicCallBack? onRadCompleteForLevelUnlock;

    [Required]
    public SceneObject unlockByStarsBtn = null!,
        starsEffect = null!;

    [Required]
    public Label unlockByStarsPrice = null!;

    public LevelsList myMeta => EpisodeMetaManager.instance!.GetSpecificLevelMeta(epIndex, index_)!;

    protected override void OnEnabled()
    {
        // Runs before `Show`, which puts the number of ads left on the label and, for the next
        // level, subtracts ads already watched for levels since opened.
        if (index_ > Newest)
            UpdateUnlockByRadsValue();
        var canBeOpened = IsNext && (myMeta.isSpecialLevel || index_ >= FirstToOpenEarly);
        Show(canBeOpened);
        unlockByStarsPrice.Text = myMeta.unlockByStarsCount.ToString();
        // `Show` has already set the ad button. A special level returns below with that button
        // alone, since it can't be bought with stars.
        unlockByStarsBtn.Active = false;
        if (!canBeOpened || myMeta.isSpecialLevel)
            return;
        Offer(ads: Economy.IsAdReady);
        Run(CheckUnlockByRadStatus());
    }

    /// <summary>Sets how many ads unlock a level. If that number has been lowered, the lower number applies at once.</summary>
    public void UpdateUnlockByRadsValue()
    {
        var ads = myMeta.unlockByRadsCount;
        // With no ads left, a special level starts at its own count. For an ordinary level, if 3
        // are left, 3 was saved as the previous value and the metadata now says 2, both become 2.
        if (AdsLeft <= 0 && myMeta.isSpecialLevel)
            AdsLeft = myMeta.unlockBySpecialRadsCount;
        else if (AdsLeft <= 0 || ads < PreferenceManager.GetRadPreviousValue())
            PreferenceManager.SetRadPreviousValue(AdsLeft = ads);
    }

    IEnumerator<Wait> CheckUnlockByRadStatus()
    {
        // Looks once a second for an ad that has become ready and then replaces the stars offer.
        // It never switches back to stars, and ends when the level is no longer the next one.
        while (IsNext)
        {
            if (Economy.IsAdReady)
                ShowUnlockByRadBtn();
            yield return Wait.Seconds(1);
        }
    }

    public void ShowUnlockByRadBtn() => Offer(ads: true);

    void Offer(bool ads)
    {
        unlockByRads.Active = ads;
        unlockByStarsBtn.Active = !ads;
    }

    public void UnlockByStars()
    {
        // Once bought, the level is no longer the next one, so a second tap before the refresh
        // doesn't take the stars again.
        if (!IsNext)
            return;
        Tell("UnlockLevelByStars:Tap");
        var price = myMeta.unlockByStarsCount;
        if (Economy.Wallet.currentStars < price)
        {
            Tell("UnlockLevelByStars:NotEnoughStars");
            StoreMenu.Instance!.ShowStoreMenu(MenuTab.NOT_ENOUGH_STARS_MENU);
            return;
        }
        Economy.Wallet.currentStars -= price;
        Constant.LogResourceEvent(ResourceFlow.Sink, Constant.Currency_Star, price, Constant.LevelUnlock, Constant.LevelUnlock);
        Tell("UnlockLevelByStars:Success");
        Constant.FirebaseSpendCurrencyEvent(Constant.Currency_Star, price, Constant.LevelUnlock, "LevelSelection", epIndex, myMeta.name);
        // Set before the effect is switched on, because `StarsEffect` hands the target to its
        // stars in `OnEnabled`.
        starsEffect.Get<StarsEffect>()!.finalPosition = unlockByStarsBtn.Position + new Vector3(0, 20, 0);
        starsEffect.Active = true;
        unlockByStarsBtn.Active = false;
        // Progress is saved at once; only the refresh of the buttons waits a second, so the flying
        // stars can be seen first.
        Open(showsAfter: 1);
    }

    public void WatchRadToUnlockLevel()
    {
        if (AdsLeft <= 0)
            return;
        Tell("UnlockLevelByRads:Tap");
        Tell("UnlockLevelByRads:DisplayRad");
        if (Economy.IsAdReady)
            unlockByRads.Get<RadAvailableCheck>()?.CheckRadAvaile();
        Economy.ShowAd("LevelUnlock", RewardAfterRad);
    }

    public void RewardAfterRad()
    {
        CountAd();
        // If more ads are needed, stars are offered until the check that runs each second finds
        // another ad. If this ad opened the level, `IsNext` is already false.
        if (IsNext && !myMeta.isSpecialLevel)
            Offer(ads: false);
        onRadCompleteForLevelUnlock?.Invoke();
    }
}
