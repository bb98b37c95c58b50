using Gloomhall_5;
using static InLevel;

/// <summary>The player's school bag. He can take out what he has bought, buy more or have a drink,
/// while the house moves in slow motion.</summary>
public class GameplayStockInventory : StockInventoyMenu
{
    const float SlowMotion = 0.2f;

    [Required]
    public EnergyMeter inventoryEnergyBar = null!;

    [Required]
    public Button closeStoreBtn = null!;

    /// <summary>While this is shown, only the cell that the lesson is about can be pressed.</summary>
    [Required]
    public SceneObject accessBlocker = null!;

    [Required]
    public ScrollView inventoryRect = null!;

    [Required]
    public Label coinText = null!;

    [Required]
    public GameplayStockInventoryCellsGenerator cellsGenerator = null!;

    [Fresh]
    public List<GameplayStockInventoryCell> cells = [];

    /// <summary>True while a lesson leads the player through this screen. The lesson closes it at the end.</summary>
    [Fresh]
    public bool closeOnPurchase;

    /// <summary>The item that the current lesson is about.</summary>
    public ItemName Taught { get; private set; } = ItemName.NONE;

    static TutorialsHandler? Lessons => TutorialsHandler.instance;

    public void Init()
    {
        cellsGenerator.GenerateInventoryItems();
        cells = Object.AllInChildren<GameplayStockInventoryCell>();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateCoins();
        Hub.mhud.CoverCan();
        Constant.LogDesignEvent("Inventory:Show");
        if (Lessons is not { IsTeaching: true })
            normalizeInventory();
        Time.Hold(this, SlowMotion);
        Controls.Take(this, Control.Legs);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        CloseGameplayInventory();
        Constant.LogDesignEvent("Inventory:Close");
        Hub.mhud.OfferCanIfTired();
    }

    public void CloseGameplayInventory() => BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.INVENTORY_STORE);

    public void UpdateCoins() => coinText.Text = (InventoryList.instance?.localInventory.currentCoins ?? 0).ToString();

    // -- in a lesson

    public void ShowTutorialStuff()
    {
        var isAboutLocks = Lessons is { currentTutorial: TutorialType.ITEM_PURCHASE_TUTORIAL or TutorialType.DOOR_LOCK_TUTORIAL };
        Lead(isAboutLocks ? ItemName.LOCKPICK : ItemName.ENERGY_DRINK);
        if (isAboutLocks)
            inventoryRect.At = new((cells.FindIndex(c => c.cellItem == Taught) + 1f) / cells.Count - Constant.storeTutorialOffset, 1);
        inventoryRect.MovesAcross = false;
    }

    public void normalizeInventory() => Lead(ItemName.NONE);

    void Lead(ItemName to)
    {
        Taught = to;
        closeOnPurchase = accessBlocker.Active = to != ItemName.NONE;
        inventoryRect.MovesAcross = true;
        inventoryRect.At = new(0, 1);
        closeStoreBtn.Object.Active = !closeOnPurchase;
        foreach (var cell in cells)
            cell.ShowLesson(to);
    }
}
