using static InLevel;

namespace Gloomhall_5;

/// <summary>The screen between choosing a level and playing it.
/// It types out the objective, sells four items, counts to 100, and covers the house until the player continues.</summary>
public partial class LoadingScreen : Component
{
    /// <summary>When this screen has counted up to this number, the house begins to load behind it.</summary>
    const int LoadsAt = 80;

    /// <summary>Seconds to wait for the level to load. After that, the game returns to the menu.</summary>
    const float GivesUpAfter = 60;

    /// <summary>True for a copy of this screen that only shows its panel on another screen.</summary>
    public bool isFake;

    /// <summary>True while this screen covers the house. The level behind it may already be running.</summary>
    public static bool HidesTheLevel => World.Find<LoadingScreen>() is { isFake: false };

    // -- the objective

    [Required]
    public Image objectivePanelImg = null!;

    /// <summary>The panel's background for each of the player's characters.</summary>
    public Picture?[] objectivePanelSprites = [];

    [Required]
    public Label objectiveText = null!;

    public float typingDuration = 4;

    // -- the items that this screen sells

    public ItemName[] itemsforSlot1 = [],
        itemsforSlot2 = [],
        itemsforSlot3 = [],
        itemsforSlot4 = [];
    public List<ItemName> itemsToBuy = [ItemName.NONE, ItemName.NONE, ItemName.NONE, ItemName.NONE];
    public Image?[] slotImages = [];
    public Label?[] priceTexts = [],
        nameTexts = [],
        useTexts = [];
    public Button?[] buyButtons = [];

    /// <summary>The items that will be in his pockets when the level begins. Pressing one leaves it in the bag.</summary>
    public Button?[] pocketButtons = [];
    public Image?[] pocketImages = [];
    public SceneObject? pocketsPanel;

    /// <summary>How many energy drinks he takes along. They need no pocket.</summary>
    public Label? drinkCount;

    /// <summary>How many other things are in the school bag, which he always has with him.</summary>
    public Label? bagCount;

    [Required]
    public SceneObject recommendedItemsPanel = null!,
        UpperStrip = null!;

    // -- the wallet

    [Required]
    public MenuHeadeHandler headerStrip = null!;

    public Label? CoinsCount,
        StarsCount;

    // -- the progress count, and the button to continue

    [Required]
    public SceneObject PercentageProgress = null!,
        ProgressBoundary = null!;

    public Label? progressText;
    public int percentage;
    public float increaseProgressWait = 0.05f;

    [Required]
    public SceneObject Continue = null!;

    public bool EnabledFirstTime;

    string objective = "";
    Routine? typing,
        loading;
    bool isHurried;

    static EpisodeMetaManager? Episodes => EpisodeMetaManager.instance;
    static LocalInventory? Wallet => InventoryList.instance?.localInventory;

    protected override void OnWake()
    {
        progressText = PercentageProgress.Get<Label>();
        if (!isFake)
            Scenes.Keep(Object);
        Constant.boosterShownInLevel = false;
        if (
            !isFake
            && AdmobAdsManagerForSecondInter.isMainMenu
            && AdmobAdsManagerForSecondInter.instance is { IsInterstitialAdReady_scnd: true }
        )
            ShowOffers(false);
    }

    protected override void OnEnabled()
    {
        Controls.Take(this, Control.Pockets);
        if (TutorialsHandler.instance?.tutorialsHUD is { } lessons)
            lessons.Active = false;
        ShowWallet();
        ChooseItems();
        if (!isFake)
            Begin();
        objectivePanelImg.Picture = objectivePanelSprites.ElementAtOrDefault(PreferenceManager.CurrentCharacterIndex);
    }

    void Begin()
    {
        if (!IsCurrentEpisodeReady())
        {
            Constant.DLCDownloadingChapterNo = Constant.currentEpisode;
            DLCHandler.Instance?.LoadAssets(Constant.currentEpisode);
        }
        objective = Episodes?.GetLevelObjective(Constant.currentEpisode, Constant.CurrLevel) ?? "";
        typing = Run(UtilityMethods.TypeProceduralText(objectiveText, objective, typingDuration));
        if (hasReadIt)
            Hurry();
        loading = Run(Count());
        Later(nameof(ShowScndInter), 0.2f);
    }

    /// <summary>Shows the whole text at once, and lets the player continue as soon as the level is built.</summary>
    public void Hurry()
    {
        isHurried = true;
        Stop(typing);
        objectiveText.Text = objective;
    }

    /// <summary>False only while a downloaded chapter is still loading.</summary>
    public bool IsCurrentEpisodeReady() =>
        DLCHandler.Instance is not { } chapters
        || !chapters.isCurrentChapterFromDLC(Constant.currentEpisode)
        || chapters.IsCurrentChapterLoaded(Constant.currentEpisode);

    public void ShowScndInter()
    {
        if (PreferenceManager.GetAdsStatus())
            ShowOffers(true);
    }

    void ShowOffers(bool on)
    {
        recommendedItemsPanel.Active = on;
        UpperStrip.Active = on;
    }

    // -- counting, loading, waiting

    IEnumerator<Wait> Count()
    {
        var next = Time.Now;
        for (percentage = 0; percentage < 100; )
        {
            increaseProgressWait = IsCurrentEpisodeReady() ? 0.05f : 0.3f;
            next += increaseProgressWait;
            if (!isHurried && next > Time.Now)
                yield return Wait.Seconds(next - Time.Now);
            percentage++;
            if (progressText != null)
                progressText.Text = $"{percentage}%";
            if (percentage != LoadsAt)
                continue;

            var waited = 0f;
            for (; !IsCurrentEpisodeReady() && waited < GivesUpAfter; waited += 0.1f)
                yield return Wait.Seconds(0.1f);
            if (!IsCurrentEpisodeReady())
            {
                GiveUp("The chapter could not be downloaded");
                yield break;
            }
            HouseOf(Constant.currentEpisode).Load();
        }
        loading = Run(WaitForLevel());
    }

    /// <summary>Returns the scene with the house in which an episode is played.</summary>
    public static SceneNames HouseOf(int episode) =>
        episode is 7 or 12 or 18 ? SceneNames.GamePlay_Halloween : SceneNames.GamePlay_OptimizeEnv;

    IEnumerator<Wait> WaitForLevel()
    {
        // Gives the house time to set itself up for the level.
        yield return Wait.Seconds(0.5f);
        var look = isHurried ? 0.1f : 0.8f;
        yield return Wait.RealSeconds(look);
        var giveUpAt = Time.RealNow + GivesUpAfter;
        while (!SceneNames.GamePlay_OptimizeEnv.IsActive() && !SceneNames.GamePlay_Halloween.IsActive() && Time.RealNow < giveUpAt)
            yield return Wait.RealSeconds(look);
        while (GameManager.Instance?.levelSpawner is not { isLevelInstantiated: true } && Time.RealNow < giveUpAt)
            yield return Wait.RealSeconds(0.1f);
        if (GameManager.Instance?.levelSpawner is not { isLevelInstantiated: true })
        {
            GiveUp("The level could not be built");
            yield break;
        }
        ProgressBoundary.Active = false;
        PercentageProgress.Active = false;
        Continue.Active = true;
        AnimateScale();
        Time.Hold(this, 0);
    }

    /// <summary>Returns the player to the menu because his level can't be loaded.</summary>
    public void GiveUp(string why)
    {
        Log.Error($"{why}: episode {Constant.currentEpisode}, level {Constant.CurrLevel}");
        Toast.current?.Show(why + ". Please try again later.", 1.5f);
        SceneNames.Menu.Load();
        Object.Destroy();
    }

    // -- going back or continuing

    /// <summary>Goes back to the level selection, opened at this chapter. The player keeps the items that he has bought here.</summary>
    public void GoBack()
    {
        Stop(loading);
        SceneNames.LevelSelectionScreen.Load();
        Run(Vanish());

        // This screen covers the house until the level selection has loaded.
        IEnumerator<Wait> Vanish()
        {
            yield return Wait.NextFrame;
            Object.Destroy();
        }
    }

    public void OnContinuePressed()
    {
        Constant.dontShowAppOpenAd = true;
        BackButtonHandler.Instance?.ChangeState(MenuStates.GAMEPLAY);
        Hub.onLevelStarted();
        Hub.inventoryManager.TakeOutPacked(inHand: bought);
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.BUTTONCLICKSOUND);
        Constant.LogDesignEvent("ObjectiveScreen:PlayTap");
        Hub.enemyAI.IncreaseLevelPlayIterations();
        Hub.mhud.ShowHideBoosterButton(false);
        PreferenceManager.setLastPlayedEP(Constant.currentEpisode);
        PreferenceManager.setLastPlayedLevel(Episodes?.GetSpecificLevelMeta(Constant.currentEpisode, Constant.CurrLevel)?.name ?? "");
        Object.Destroy();
    }

    /// <summary>Makes the continue button pulse: it grows, then shrinks, and so on.</summary>
    public void AnimateScale()
    {
        EnabledFirstTime = true;
        Pulse(1.2f, nameof(ResetScale));
    }

    public void ResetScale()
    {
        Logger.Log("ResetScale Called out");
        Pulse(1, nameof(AnimateScale));
    }

    void Pulse(float scale, string then)
    {
        Tween.Scale(
            Continue,
            new(scale),
            new()
            {
                Ease = Ease.InQuad,
                Loop = LoopKind.Loop,
                RealTime = true,
                ThenCall = (this, then),
            }
        );
    }

    // -- taps on the header strip, which does nothing on this screen except report them

    public void StarPurchaseTap() => Constant.LogDesignEvent("ObjectiveScreen:StarsPurchaseTap");

    public void CoinsPurchaseTap() => Constant.LogDesignEvent("ObjectiveScreen:CoinsPurchaseTap");

    public void EnergyPurchaseTap() => Constant.LogDesignEvent("ObjectiveScreen:EnergyPurchaseTap");
}
