using Gloomhall_5;
using static InLevel;

/// The small offers during a level: energy for an ad or for coins, a useful item that flutters in, free coins, the cat game.
public partial class HUD
{
    public const int RefillPrice = 100,
        FreeCoins = 50;

    [Required]
    public SceneObject energyRefillPanelOnRad = null!,
        energyRefillPanelOnCoins = null!,
        coinsDeductionParent = null!;

    [Required]
    public SceneObject rewardedPanel = null!,
        defaultViewRewardedPanel = null!,
        AdnotLoadedViewRewardedPanel = null!,
        congratulationText = null!,
        ConfirmationPopUpForRAd = null!,
        WhiskrunPopUp = null!;

    /// <summary>Asks the player before the ad for something that flutters in begins, because he may have pressed its key by accident.</summary>
    [Required]
    public AdQuestion adQuestion = null!;

    /// <summary>Which reward the `rewardedPanel` offers.</summary>
    public int rewardedKey;

    static LocalInventory Wallet => Economy.Wallet;

    bool IsAdReady => mediationHandler?.IsAnyRadAvaiable() == true;

    // -- energy

    /// True if a page covered the can of energy drink while the can was on offer.
    bool isCanCovered;

    public void CoverCan()
    {
        isCanCovered = EnergyCanFlyAnimation.Active;
        EnergyCanFlyAnimation.Active = false;
    }

    /// <summary>Called when a page closes: offers a can of energy drink to a tired player.
    /// The first time he is tired, he gets a lesson instead.</summary>
    public void OfferCanIfTired()
    {
        if (
            EnergyManager.Instance is { IsLowEnergy: true }
            && PreferenceManager.IsEnergyTutorialPlayed
            && (isCanCovered || UnaskedOffers.Begin("flying can"))
        )
            EnergyCanFlyAnimation.Switch(true);
        isCanCovered = false;
    }

    public void RefillEnergy() => EnergyManager.Instance?.RefillEnergyByDrink(false);

    public void ShowEnergyRefillOnRadPanel(bool b) => ShowRefillPanel(energyRefillPanelOnRad, b);

    public void ShowEnergyRefillOnCoinsPanel(bool b) => ShowRefillPanel(energyRefillPanelOnCoins, b);

    void ShowRefillPanel(SceneObject? panel, bool on)
    {
        if (on)
            hudEnergyMeter.RefillEnergyBtn.Switch(false);
        panel.Switch(on);
    }

    public void OnWatchVideoToRefillEnergy() =>
        mediationHandler?.ShowAnyRewardedVideoAd(RefillEnergyWithRad, null, null, "EnergyRefill", true);

    public void RefillEnergyWithRad()
    {
        EnergyManager.Instance?.AddToEnergy(100);
        EnergyCanFlyAnimation.Switch(false);
        OnRadEnergyRefillNoPressed();
    }

    /// <summary>Called when the player presses the fluttering can of energy drink.</summary>
    public void AskForCan() => AskForAd(ItemName.ENERGY_DRINK, OnWatchVideoToRefillEnergyRAD);

    void AskForAd(ItemName thing, Action watch) => adQuestion.Ask(watch, InventoryList.instance!.GetItem(thing)!.Title);

    public void OnWatchVideoToRefillEnergyRAD()
    {
        Constant.LogDesignEvent("Gameplay:PlayerEnergy:FlyingEnergyCan:Tap");
        if (!IsAdReady)
            Constant.LogDesignEvent("Gameplay:PlayerEnergy:FlyingEnergyCan:rAdNotAvailable");
        mediationHandler?.ShowAnyRewardedVideoAd(RefillEnergyWithRadVideo, OnAdShown, OnAdNotShown, "EnergyRefillRAD", true);
    }

    public void RefillEnergyWithRadVideo()
    {
        Constant.LogDesignEvent("Gameplay:PlayerEnergy:FlyingEnergyCan:RewardReceived");
        EnergyManager.Instance?.AddToEnergy(50);
        EnergyCanFlyAnimation.Switch(false);
        Player?.playerEnergyHandler.isDrain = false;
        OnRadEnergyRefillNoPressed();
    }

    public void OnAdShown() => Constant.LogDesignEvent("Gameplay:PlayerEnergy:FlyingEnergyCan:rAdShow");

    public void OnBackfillAdShown() => Constant.LogDesignEvent("Gameplay:PlayerEnergy:FlyingEnergyCan:rAdBackfillShow");

    /// <summary>Does nothing, so the can of energy drink stays on the screen.</summary>
    public void OnAdNotShown() { }

    public void OnSpendCoinsToRefillEnergy()
    {
        if (!energyRefillPanelOnCoins.Active)
            return;
        OnCoinsEnergyRefillNoPressed();
        if (Wallet.currentCoins < RefillPrice)
        {
            StoreMenu.Instance?.SpawnCoinsMenu();
            return;
        }
        PlayCoinsDeductionEffect();
        Wallet.currentCoins -= RefillPrice;
        RefillEnergy();
    }

    public void PlayCoinsDeductionEffect() => coinsDeductionParent.Switch(true);

    public void OnRadEnergyRefillNoPressed()
    {
        ShowEnergyRefillOnRadPanel(false);
        ForgetTiredness();
    }

    public void OnCoinsEnergyRefillNoPressed()
    {
        ShowEnergyRefillOnCoinsPanel(false);
        ForgetTiredness();
    }

    static void ForgetTiredness()
    {
        if (Player?.playerEnergyHandler is { } body)
            body.isLow = body.isLowForlog = false;
    }

    /// <summary>Drinks a can from the bag, or opens the store at the drinks if there is none.
    /// During the lesson, the player is given the coins for one drink.</summary>
    public void OpenEnergyPurchasePanel()
    {
        Constant.LogDesignEvent("Gameplay:EnergyPurchaseTap");
        var lessons = TutorialsHandler.instance;
        if (TutorialsHandler.Owns(ItemName.ENERGY_DRINK) && EnergyManager.Instance is { CanRefillEnergy: true } energy)
        {
            energy.RefillEnergyByDrink(true);
            lessons?.EnergyFoundHandling();
            return;
        }
        if (lessons is { currentTutorial: TutorialType.ENERGY_TUTORIAL })
        {
            StoreMenu.Instance?.Toggle_TutorialBlock(true);
            lessons.GoOnTo(TutorialType.STORE_TUTORIAL);
            StoreMenu.Instance?.ShowStoreMessage(lessons._currentTutorial!.tutorialText);
            lessons.GiveCoinsFor(ItemName.ENERGY_DRINK, placement: "GamePlay_EnergyPanel");
            hudEnergyMeter.refillBtn?.Object.LocalScale = Vector3.One;
        }
        StoreMenu.Instance?.ShowStoreMenu(MenuTab.ENERGY_MENU);
    }

    // -- the offer that flutters in

    /// <summary>Called when the player presses the fluttering thing.</summary>
    public void AskForFlyingThing()
    {
        if (IsPending(nameof(FlyingInventoryReward)))
            return;
        given = FlyingInventory.flyingName;
        AskForAd(given, OnWatchVideoToGetFlyingInventoryRAD);
    }

    public void OnWatchVideoToGetFlyingInventoryRAD()
    {
        Constant.LogDesignEvent("Gameplay:PlayerInventory:FlyingInventory:Tap");
        if (!IsAdReady)
        {
            Constant.LogDesignEvent("Gameplay:PlayerInventory:FlyingInventory:rAdNotAvailable");
            Economy.Say("Check your internet connection and try again!");
        }
        mediationHandler?.ShowAnyRewardedVideoAd(
            FlyingInventoryWithRad,
            OnAdShown_FlyingInventory,
            OnAdNotShown_FlyingInventory,
            "FlyingInventoryRAD",
            true
        );
    }

    /// The item that he has asked for. While an ad is on its way, something else may flutter in.
    ItemName given = ItemName.NONE;

    public void FlyingInventoryWithRad()
    {
        KeepOffered();
        Later(nameof(FlyingInventoryReward), 1);
    }

    public void FlyingInventoryReward()
    {
        Logger.Log("KX >>Gameplay:PlayerInventory:FlyingInventory:" + FlyingInventory.flyingName);
        Logger.Log("KX >>Gameplay:PlayerInventory:Ad CAll:");
        Constant.LogDesignEvent("Gameplay:PlayerInventory:FlyingInventory:Displayed");
        Constant.LogDesignEvent("Gameplay:PlayerInventory:FlyingInventory:RewardReceived");
        HandOver();
    }

    public void FlyingInventoryTutorial()
    {
        if (!flyingInventoryTutorial.Active)
            return;
        Constant.LogDesignEvent("Gameplay:PlayerInventory:Tutorial:FlyingInventory:Tap");
        Constant.LogDesignEvent("Gameplay:PlayerInventory:Tutorial:FlyingInventory:ItemReceived");
        PreferenceManager.SetFlyingInventoryTutorialPlayed(1);
        given = FlyingInventory.flyingName;
        KeepOffered();
        HandOver();
    }

    /// <summary>Adds the offered item to the player's stock at once, so that he keeps it even if the level ends
    /// before `HandOver` can put it into his pocket.</summary>
    void KeepOffered()
    {
        if (given != ItemName.NONE)
            Wallet.AddItem(given);
    }

    void HandOver()
    {
        if (given == ItemName.NONE)
            return;
        if (Hub.inventoryManager.HasRoomFor(given))
            Hub.inventoryManager.GetItemFromStock(given);
        else
            Economy.Say("Your pockets are full. It is in your school bag");
        given = ItemName.NONE;
        _flyingInventory?.CloseOffer();
    }

    public void HideFlyingInventoryOnUsingGamePLayInventoryCell()
    {
        const string Here = "Inside of HideFlyingInventoryOnUsingGamePLayInventoryCell";
        Logger.Log(Here);
        _flyingInventory?.CloseOffer();
        Logger.Log(Here + ": ends");
    }

    public void OnAdShown_FlyingInventory() => Constant.LogDesignEvent("Gameplay:PlayerInventory:FlyingInventory:rAdShow");

    public void OnBackfillAdShown_FlyingInventory() => Constant.LogDesignEvent("Gameplay:PlayerInventory:FlyingInventory:rAdBackfillShow");

    /// <summary>Does nothing, so the player can still get the item with another ad.</summary>
    public void OnAdNotShown_FlyingInventory() { }

    // -- other rewards that scenes can offer

    public void ShowRewardedPanel()
    {
        rewardedPanel.Switch(true);
        defaultViewRewardedPanel.Switch(IsAdReady);
        AdnotLoadedViewRewardedPanel.Switch(!IsAdReady);
        congratulationText.Switch(false);
    }

    public void HideRewardedPanel()
    {
        rewardedPanel.Switch(false);
        ConfirmationPopUpForRAd.Switch(false);
        mediationHandler?.LoaddAllRad();
    }

    public void StunRewardedVideo()
    {
        rewardedKey = 2;
        ShowRewardedPanel();
    }

    public void EnableConfirmationPopUpForRAd() => ConfirmationPopUpForRAd.Switch(true);

    public void Stun() => Hub.stunnModule?.Stunned();

    public void ShowRewardedVideoEvent()
    {
        mediationHandler?.ShowAnyRewardedVideoAd(onRewarded, null, null, "FreeCoins", true);
        LevelWinScreen?.Get<LevelComplete>()?.rewardTxt.Text = "40";
    }

    public void GameOverReward() => mediationHandler?.ShowAnyRewardedVideoAd(onRewarded, null, null, "GameOver", true);

    public void onRewarded()
    {
        Constant.LogDesignEvent("Gameplay:FreeCoinsReceived");
        Wallet.currentCoins += FreeCoins;
        Constant.LogResourceEvent(ResourceFlow.Source, "Coins", FreeCoins, "RewardedVid", "RewardedVid");
        Economy.ReportEarned("Coins", FreeCoins, "GameOver", "Ad");
        Toast.current?.Show($"{FreeCoins} coins are yours.", 2);
        defaultViewRewardedPanel.Switch(false);
        congratulationText.Switch(true);
    }

    /// <summary>Does nothing; kept for its callers.</summary>
    public void PurchaseStarOnRad() { }

    // -- the cat game

    public void EnableCatPopUp() => ShowCatPopUp(true);

    public void DisableCatPopUp() => ShowCatPopUp(false);

    void ShowCatPopUp(bool on)
    {
        WhiskrunPopUp.Switch(on);
    }

    // -- loading ads in advance

    public void LoadiAdWithTimeMethod() => Later(nameof(LoadiAdWithTime), 3);

    public void LoadiAdWithTime()
    {
        if (PreferenceManager.GetAdsStatus())
            mediationHandler?.LoadAd();
    }

    public void InternetConnectionDoubleCheck() => isInternetAvailableInGame = Constant.IsInternetReacheable;
}
