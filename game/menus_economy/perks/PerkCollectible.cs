using static InLevel;

namespace Gloomhall_5;

/// <summary>An energy drink or a star that can be found in the house. It is taken at once, never carried.</summary>
public class PerkCollectible : ItemCollection
{
    public PerkType perk;

    /// <summary>The item's own animation, and the trigger that starts it.</summary>
    public Animator? objectAnimator;

    public string objectAnimatorString = "Animate";

    /// <summary>True for the star that a lesson points at. Taking it completes the lesson.</summary>
    public bool isTutorialCollectible;

    /// <summary>If true, the item can be taken only once ever, so it is missing when the player plays the level again.</summary>
    public bool isPrefBasedItem;

    public float DestroyTime = 2;

    /// Keeps a double tap from taking the item twice.
    [Fresh]
    bool isTaken;

    public bool canPlayAnimation => itemName != ItemName.ENERGY_DRINK || EnergyManager.Instance?.CanRefillEnergy == true;

    protected override void OnStart()
    {
        if (isPrefBasedItem)
            Object.Active = !PreferenceManager.IsObjectCollected(Object.Name);
        base.OnStart();
        if (perk == PerkType.STAR)
            Every(nameof(TakeIfTouched), 0.1f, 0.1f);
    }

    /// <summary>Lets the player take a star by walking into it.</summary>
    public void TakeIfTouched()
    {
        const float Reach = 0.4f,
            Height = 1.6f;
        var way = Position - Player.Position;
        if (Hub.IsInputAllowed && way.Y is > -0.2f and < Height && new Vector2(way.X, way.Z).Length() < Reach)
            OnInteraction();
    }

    public override void OnInteraction()
    {
        if (isTaken)
            return;
        isTaken = true;
        // The item is still there, unseen, while the player drinks, and he mustn't use it again.
        isInteractable = false;
        PlaySound(SoundType.ON_INTERACT);
        Run(Collect());
        PreferenceManager.MarkObjectCollected(Object.Name);
    }

    IEnumerator<Wait> Collect()
    {
        if (objectAnimator.Exists() && canPlayAnimation)
            objectAnimator.Trigger(objectAnimatorString);
        if (perk == PerkType.STAR)
        {
            Constant.LogDesignEvent("Gameplay:Star:Collected");
            Hub.mhud.ShowStarFromPosition(Position.X, Position.Y, Position.Z);
            SoundManager.instance?.PlaySound(SoundManager.SoundEfect.CARD_COLLECTION);
            StarItemBehaviour();
        }
        else if (perk == PerkType.ENERGY_CAN)
        {
            for (var flight = FlyToPlayer(); flight.MoveNext(); )
                yield return flight.Current;
            foreach (var model in Object.AllInChildren<Model>())
                model.Enabled = false;
            Hold(true);
            Constant.LogDesignEvent("Gameplay:EnergyDrink:Collected");
            EnergyDrinkItemBehaviour();
            TutorialsHandler.instance?.EnergyFoundHandling();
            yield return Wait.Seconds(DestroyTime * 0.9f);
            Hold(false);
        }
        yield return Wait.NextFrame;
    }

    /// <summary>Shows the drink in the player's hands while he drinks, in place of what he carries.</summary>
    void Hold(bool isDrinking)
    {
        var hands = Player.itemsHolder;
        if (isDrinking)
            hands.ShowItem(itemName);
        else
            hands.GetItemByItemName(itemName)?.Toggle_Object(false, false);
        var carried = Hub.inventoryManager.currentItem;
        if (carried.Exists())
            carried.GetDummyPlacedItem()?.Toggle_Object(!isDrinking, true);
        else
            Hub.mhud.dropItemBtn.Object.Active = false;
    }

    /// <summary>A tired player drinks the energy drink at once; otherwise it is kept for later.</summary>
    public void EnergyDrinkItemBehaviour()
    {
        if (EnergyManager.Instance is { CanRefillEnergy: true } energy)
            energy.RefillEnergyByDrink(false);
        else
        {
            Economy.Wallet.AddItem(ItemName.ENERGY_DRINK);
            Economy.Say("Kept for when you are tired");
        }
        Hub.shouldReleaseMemory = true;
        Object.Destroy(DestroyTime);
    }

    public void StarItemBehaviour()
    {
        Economy.Wallet.currentStars += Constant.bonusHintsMultiplier;
        Hub.levelCollectedCoins += Constant.bonusHintsMultiplier;
        Constant.LogResourceEvent(ResourceFlow.Source, "Stars", 1, "StarInGameplay", "StarInGameplay");
        var level = EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, Constant.CurrLevel)?.name ?? "";
        Constant.FirebaseEarnCurrencyEvent(
            "star",
            1,
            "GamePlay",
            isTutorialCollectible ? "Tutorial" : "Free",
            Constant.currentEpisode,
            level
        );
        if (isTutorialCollectible)
            TutorialsHandler.instance?.CompleteCurrentTutorials();
        Object.Destroy(DestroyTime);
    }
}
