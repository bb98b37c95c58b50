using static InLevel;

namespace Gloomhall_5;

public enum TransactionType
{
    USE,
    BUY,
}

/// <summary>One kind of item in the school bag. Its button takes one out if the player owns any, and otherwise buys one.</summary>
public class GameplayStockInventoryCell : InventoryMenuCell
{
    public const string PocketsAreFull = "Inventory is already full. Drop or use items first";

    public TransactionType transactionType;

    /// <summary>What the button shows if the player owns the item, and if he has to buy it.</summary>
    [Required]
    public SceneObject useImage = null!,
        buyImage = null!;

    /// For this many seconds after the player has taken something out, an extra press doesn't buy another.
    const float Grace = 1;

    float sellsFrom;

    /// <summary>A hand that points at this button while a lesson is about its item.</summary>
    [Required]
    public SceneObject tutorialImage = null!;

    static TutorialsHandler? Lessons => TutorialsHandler.instance;

    GameplayStockInventory? stock => InParents<GameplayStockInventory>();
    int Owned => Wallet.GetItemCount(cellItem);

    /// <summary>Counts what he carries or wears as well as what is in the bag.</summary>
    protected override int HowManyHeHas =>
        Owned
        + Math.Max(
            Hub.inventoryManager.inventoryItems.Count(item => item.Exists() && item.itemName == cellItem),
            Hub.inventoryManager.HasTaken(cellItem) ? 1 : 0
        );

    /// <summary>Whether he would pay for nothing, because he has one or has done with it what this level asks for.</summary>
    bool HasEnough =>
        inventoryItem is { isOneEnough: true }
        && (Hub.inventoryManager.HasTaken(cellItem) || World.Find<LevelSteps>()?.IsDoneWith(cellItem) == true);

    public override void Init()
    {
        base.Init();
        cellBtn.OnClick.AddListener(BtnEvent);
    }

    public override void UpdateCell()
    {
        base.UpdateCell();
        stock?.UpdateCoins();
        transactionType = Owned > 0 ? TransactionType.USE : TransactionType.BUY;
        useImage.Active = transactionType == TransactionType.USE;
        buyImage.Active = transactionType == TransactionType.BUY;
    }

    /// <summary>Points at this cell if the lesson is about it, and disables its button if the lesson is about another.</summary>
    public void ShowLesson(ItemName about)
    {
        tutorialImage.Active = about == cellItem;
        cellBtn.IsUsable = about == cellItem || about == ItemName.NONE;
    }

    public override void BtnEvent()
    {
        Constant.LogDesignEvent("Inventory:Tap:" + cellItem);
        if (Owned == 0)
        {
            if (Time.RealNow < sellsFrom)
                return;
            if (HasEnough)
            {
                Economy.Say("You don't need any more of these");
                return;
            }
            PurchaseItem();
            if (Owned > 0 && stock?.Taught == cellItem)
                Lessons?.HandlePostPurchaseTutorial();
        }
        else
        {
            Constant.LogDesignEvent("Inventory:Use:" + cellItem);
            if (cellItem == ItemName.ENERGY_DRINK)
                Drink();
            else
                Take();
            sellsFrom = Time.RealNow + Grace;
        }
        UpdateCell();
    }

    void Drink()
    {
        var isLesson = stock?.Taught == cellItem;
        if (EnergyManager.Instance is not { } energy || !energy.CanRefillEnergy && !isLesson)
        {
            Economy.Say("Energy is not low enough to be refilled");
            return;
        }
        energy.RefillEnergyByDrink(true);
        if (isLesson)
            Lessons?.EnergyTutorialCompletionHandling();
    }

    void Take()
    {
        // The lesson can't wait for a free pocket, so if necessary the thing in the player's hands makes room.
        if (stock?.Taught == cellItem)
            Lessons?.LockPickTutorialCompletionHandling();
        else if (!Hub.inventoryManager.HasRoomFor(cellItem))
        {
            Economy.Say(PocketsAreFull);
            return;
        }
        if (cellItem == FlyingInventory.flyingName)
            Hub.mhud.HideFlyingInventoryOnUsingGamePLayInventoryCell();
        EquipItem();
    }

    public void EquipItem()
    {
        Hub.inventoryManager.GetItemFromStock(cellItem);
        UpdateCell();
    }
}
