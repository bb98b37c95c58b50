using static Constant;

/// <summary>Slots from 1 to 8 that can win; one that is listed twice wins twice as often.</summary>
public class Probabilty
{
    public List<int> indexesForResults = [];
}

/// <summary>The wheel of fortune. One spin is free, and each further one costs an ad.
/// The wheel has its own scene, but is a popup in the teaser mode.</summary>
public partial class FortuneWheel : Component
{
    public const float SpinSeconds = 15;

    /// <summary>The player's very first spin, which is free, has the same
    /// chances as spin 2 in <see cref="wheelSpinProbability"/>.</summary>
    const int FreeSpinCount = 2;

    /// <summary>The whole panel, and the wheel on it.</summary>
    [Required]
    public SceneObject fortuneWheelPopup = null!,
        fortuneWheel = null!;

    [Required]
    public SceneObject freeSpinBtn = null!,
        watchVideoAndSpinBtn = null!,
        backBtn = null!;

    /// <summary>The card that shows the passing prizes during a spin, and then the one that was won. The others are its parts.</summary>
    [Required]
    public SceneObject rewardRecievedPopup = null!,
        congratulationText = null!,
        rewardRecievedClaimBtn = null!,
        visualBgEffect = null!;

    [Required]
    public Image rewardThumbnail = null!;

    [Required]
    public Label rewardQuantity = null!;

    /// <summary>The chosen child: beside the wheel before a spin, and in the corner during it.</summary>
    [Required]
    public Image bundleWithCharacterImg = null!,
        kidOnTheCornerImg = null!;

    public Picture[] bundlesWithCharacter = [];

    [Beside(nameof(bundlesWithCharacter))]
    public Picture[] kidsOnTheCorner = [];

    public FortuneWheelSlot[] fortuneWheelSlots = [];

    [Beside(nameof(fortuneWheelSlots))]
    public RewardItem[] rewards = [];

    /// <summary>The chances of each spin, by the saved count of spins, which runs from 1 to 10.</summary>
    public List<Probabilty> wheelSpinProbability = [];

    [Required]
    public GlobalInventory inventory = null!;

    /// <summary>The spins that the player got as gifts.</summary>
    [Required]
    public FreeSpinReward freeSpins = null!;

    [Fresh]
    public bool isWheelSpinning;

    /// <summary>The slot that was drawn, from 1.</summary>
    [Fresh]
    public int index_;

    /// <summary>The number of spins since the panel was opened, minus one.</summary>
    [Fresh]
    public int continuousSpin = -1;

    /// <summary>What the player won with the last spin.</summary>
    public RewardItem Prize => rewards[index_ - 1];

    Action? spinEnds;
    float restsAt;

    public static bool IsFirstSpin => PreferenceManager.GetSpinCount() < 0;

    static bool IsInTeaser => SceneNames.GamePlayTeaserMode.IsActive();
    static string Place => IsInTeaser ? "TeaserMode" : "MainMenu";
    static int SpinCount => IsFirstSpin ? FreeSpinCount : Math.Clamp(PreferenceManager.GetSpinCount(), 1, 10);

    protected override void OnWake()
    {
        foreach (var (slot, reward) in fortuneWheelSlots.Zip(rewards))
        {
            slot.name = reward.name;
            slot.rewardQuantity.Text = reward.rewardQuantity + "x";
            slot.rewardThumbnail.Picture = reward.rewardThumbnail;
        }
        if (!PreferenceManager.GetTeaserModeFirstEntry())
            CheckFortuneWheelInTeaserMode();
    }

    protected override void OnEnabled()
    {
        if (IsInTeaser)
            Run(WatchForGiftBox());
        else
            ShowFortuneWheel();
    }

    // -- the panel

    public void ShowFortuneWheel()
    {
        continuousSpin = -1;
        if (IsInTeaser)
            LogDesignEvent("TeaserMode:FortuneWheel:Tap");
        LogDesignEvent("FortuneWheel:Show");
        var child = Math.Clamp(PreferenceManager.CurrentCharacterIndex, 0, kidsOnTheCorner.Length - 1);
        bundleWithCharacterImg.Picture = bundlesWithCharacter[child];
        kidOnTheCornerImg.Picture = kidsOnTheCorner[child];
        ShowIdle(true);
        fortuneWheelPopup.Active = true;
    }

    public void HideFortuneWheel()
    {
        Economy.Click();
        LogDesignEvent("FortuneWheel:Back:AgainSpinCount:" + continuousSpin);
        if (!IsInTeaser)
        {
            SceneNames.IntermediateToMenu.Load();
            return;
        }
        Engine.World.Find<TeaserModeUIController>()?.FillQuantities();
        fortuneWheelPopup.Active = false;
    }

    public void ClaimReward()
    {
        LogDesignEvent("FortuneWheel:ClaimReward:" + rewardQuantity.Text);
        ShowIdle(true);
    }

    /// <summary>Shows either the child and the one button for the next spin, or the card with the prize.</summary>
    void ShowIdle(bool isIdle)
    {
        var hasGiftSpins = freeSpins.HasSpins;
        freeSpinBtn.Active = isIdle && IsFirstSpin;
        freeSpins.Show(isIdle && hasGiftSpins);
        watchVideoAndSpinBtn.Active = isIdle && !IsFirstSpin && !hasGiftSpins;
        bundleWithCharacterImg.Object.Active = isIdle;
        rewardRecievedPopup.Active = kidOnTheCornerImg.Object.Active = !isIdle;
        ShowPrize(false);
    }

    void ShowPrize(bool on) => new[] { congratulationText, rewardRecievedClaimBtn, visualBgEffect, rewardQuantity.Object }.Switch(on);

    public void DisableVisualEffect() => visualBgEffect.Active = false;

    // -- spinning

    public void Spin()
    {
        if (isWheelSpinning)
            return;
        continuousSpin++;
        if (IsFirstSpin)
        {
            LogDesignEvent(Place + ":FortuneWheel:FreeSpin");
            giftBoxInTeaserMode.Switch(false);
        }
        else
        {
            LogDesignEvent("FortuneWheel:rAdDisplayed");
            LogDesignEvent("FortuneWheel:SpinStart:LoadrAd");
            // The ad has paid for this spin. If the player leaves before the wheel stops, he gets a gift spin instead.
            PreferenceManager.AddFreeSpins(1);
        }
        TurnTo(Chance.Of(wheelSpinProbability[SpinCount - 1].indexesForResults), OnSpinEnd);
    }

    /// <summary>Counts the spin and gives its prize together, so that the player loses neither if the game is closed.</summary>
    public void OnSpinEnd()
    {
        if (!IsFirstSpin)
            PreferenceManager.AddFreeSpins(-1);
        Award();
        LogDesignEvent("FortuneWheel:SpinEnd:Reward_" + rewardQuantity.Text);
        LogDesignEvent($"FortuneWheel:AttempCount:{SpinCount}:Reward_{rewardQuantity.Text}");
        PreferenceManager.UpdateSpinCount(SpinCount);
    }

    /// <summary>Returns the angle, after many turns, at which a slot stops under the needle.</summary>
    public static float GetAngle(int slot) => Chance.Between(10, 20) * 360 - (slot - 1) * 45 + 22.5f;

    internal void TurnTo(int slot, Action ends)
    {
        index_ = slot;
        spinEnds = ends;
        isWheelSpinning = true;
        backBtn.Active = false;
        ShowIdle(false);
        foreach (var each in fortuneWheelSlots)
            each.selectedImage.Active = false;
        restsAt = GetAngle(slot);
        Tween.Value(fortuneWheel, Angle, restsAt, Turn, new() { Time = SpinSeconds, Ease = Ease.OutCubic });
        Later(nameof(Rest), SpinSeconds);
    }

    /// <summary>Stops the wheel, because it has run down or the player has seen enough.</summary>
    public void Rest()
    {
        if (!isWheelSpinning)
            return;
        Cancel(nameof(Rest));
        Tween.Stop(fortuneWheel);
        Turn(restsAt);
        spinEnds!();
    }

    /// <summary>The wheel's angle in degrees anticlockwise, below 360.</summary>
    public float Angle { get; private set; }

    void Turn(float degrees)
    {
        Angle = degrees % 360;
        fortuneWheel.LocalAngles = new(0, 0, Angle);
        rewardThumbnail.Picture = rewards[(rewards.Length - (int)(Angle / 45)) % rewards.Length].rewardThumbnail;
    }

    internal void Award()
    {
        isWheelSpinning = false;
        backBtn.Active = true;
        rewardQuantity.Text = $"{Prize.rewardQuantity} {Prize.name}{(Prize.rewardQuantity > 1 ? "s" : "")}";
        fortuneWheelSlots[index_ - 1].selectedImage.Active = true;
        ShowPrize(true);
        Sound.Play(AudioClip.Named("coins"));
        Later(nameof(DisableVisualEffect), 5);
        inventory.MergeRewardInInventory(Prize, Place + "_FortuneWheel");
    }

    // -- a spin for an ad

    public void WatchVideoForSpin()
    {
        LogDesignEvent("FortuneWheel:WatchVideoForSpin");
        if (Economy.IsAdReady)
            watchVideoAndSpinBtn.Get<RadAvailableCheck>()?.CheckRadAvaile();
        else
            LogDesignEvent("FortuneWheel:rAdNotLoaded");
        Economy.ShowAd(Place + "_FortuneWheel", Spin, OnAdShown, OnAdNotShown);
    }

    public void OnAdShown() => AdShown("rAdDisplay");

    public void OnBackfillAdShown() => AdShown("rAdBackfillDisplay");

    public void OnAdNotShown() => AdNotShown("loadRAD");

    public void OnbackfillAdNotShown() => AdNotShown("loadBackfillRAD");

    void AdShown(string step)
    {
        LogDesignEvent("FortuneWheel:" + step);
        isGiftBoxShown = false;
        giftBoxInTeaserMode.Switch(false);
    }

    void AdNotShown(string step)
    {
        LogDesignEvent($"{Place}:FortuneWheel:{step}");
        giftBoxInTeaserMode.Switch(false);
    }
}
