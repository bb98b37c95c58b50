using static InLevel;

namespace Gloomhall_5;

/// <summary>Walking, running, jumping and pain use up the player's energy.
/// When he is tired, he is slow until he drinks something.</summary>
public class PlayerEnergyHandler : Component
{
    /// The player counts as running at this speed or faster, in metres per second.
    const float RunsFrom = 3.5f;

    /// <summary>The energy that a step or a jump costs.</summary>
    public float walkEnergy = 0.1f,
        runEnergy = 0.2f,
        jumpEnergy = 0.3f;

    public PlayerController? playerController;

    /// <summary>Whether two events have been logged: that the player is tired and has nothing to drink,
    /// and that he is tired at all.</summary>
    public bool isDrain,
        isLowForlog;

    /// <summary>Not used here; other code still clears it.</summary>
    public bool isLow;

    public bool canShowRefillPopup = true;

    static EnergyManager? Energy => EnergyManager.Instance;
    static HUD Screen => Hub.mhud;
    static bool IsGuidedLevel => Constant.CurrLevel == 1 && Hub.levelSpawner.currentLevelObject is { IsTutorialLevel: true };

    protected override void OnStart() => playerController = InParents<PlayerController>();

    protected override void OnEnabled()
    {
        if (Energy is { } energy)
            energy.onEnergyUpdated += CheckEnergy;
    }

    protected override void OnDisabled()
    {
        if (Energy is { } energy)
            energy.onEnergyUpdated -= CheckEnergy;
    }

    // -- what costs energy

    /// <summary>Uses up the energy for one step, walking or running.</summary>
    public void ConsumeWalkingEnergy()
    {
        if (CentralVariables.GAME_TYPE != CentralVariables.gType.single || IsGuidedLevel || Constant.isEventsBasedGame)
            return;
        if (playerController?.controller3DExample is { movementSpeed: < RunsFrom })
            Spend(walkEnergy, "Walking");
        else
            ConsumeRunEnergy();
    }

    public void ConsumeRunEnergy()
    {
        if (!IsGuidedLevel)
            Spend(runEnergy, "Running");
    }

    public void ConsumeJumpEnergy() => Suffer(jumpEnergy, "Jumping");

    public void ConsumeLongJumpEnergy(float damage, string by) => Suffer(damage, by);

    static void Suffer(float damage, string from)
    {
        if (!Constant.isEventsBasedGame)
            Spend(damage, from);
    }

    static void Spend(float energy, string on)
    {
        Energy?.cause = on;
        Energy?.ConsumeEnergy(energy);
    }

    // -- being tired

    public void CheckEnergy() => Later(nameof(BCheckEnergy), 0.1f);

    public void BCheckEnergy()
    {
        if (Energy is not { } energy)
            return;
        SlowDownWhenTired(energy);
        if (!energy.IsLowEnergy)
            return;

        if (!isLowForlog)
            Constant.LogDesignEvent("Gameplay:PlayerEnergy:Low");
        isLowForlog = true;
        if (!PreferenceManager.IsEnergyTutorialPlayed)
        {
            energy.CheckForTutorial();
            Screen.flyingInventory.Switch(false);
            Screen.flyingInventoryTutorial.Active = false;
        }
        else if (InventoryList.instance?.localInventory.GetItemCount(ItemName.ENERGY_DRINK) > 0)
        {
            Constant.LogDesignEvent("Gameplay:PlayerEnergy:Refill");
            isDrain = false;
            energy.RefillEnergyByDrink(true);
        }
        else if (!isDrain)
        {
            isDrain = true;
            Constant.LogDesignEvent("Gameplay:PlayerEnergy:FullyDrain");
            if (PreferenceManager.GetEnergyRefillFlow_Rad() == 1 && UnaskedOffers.Begin("flying can"))
                OfferCan();
            SlowDownWhenTired(energy);
        }
    }

    void SlowDownWhenTired(EnergyManager energy) => playerController?.controller3DExample.ToggleLowEnergyMode(energy.IsLowEnergy);

    /// <summary>Offers an energy drink: a can flies in, and the player pays for it by watching an ad.</summary>
    static void OfferCan()
    {
        if (MediationHandler.Instance is { } ads && !ads.IsRewardedAdReady())
            ads.LoadRewardedVideo();
        Screen.EnergyCanFlyAnimation.Active = true;
        Screen.EnergyCanFlyAnimation.Get<Animator>()?.Enabled = true;
        Constant.LogDesignEvent("Gameplay:PlayerEnergy:FlyingEnergyCan:Show");
    }

    public void CheckEnergyRefillPopup() => canShowRefillPopup = true;
}
