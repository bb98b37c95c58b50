using Gloomhall_5;

/// <summary>The store, which also buys items for other screens.</summary>
public class StoreMenu : Component
{
    public static StoreMenu? Instance { get => field.IfExists(); private set; }

    public SceneObject? storeTabsMenu, tutorialInstructionBox;
    public Label? tutorialInstructionText;

    /// <summary>Makes the energy pack pulse.</summary>
    public ScaleAnim? storePackageScale;

    protected override void OnWake() => Instance = this;

    public virtual void HideStoreMenu()
    {
        if (storeTabsMenu is { Active: true } store) store.Active = false;
    }

    // -- lessons about the store

    public void ShowStoreMessage(string text)
    {
        ShowStoreMessageInstant("");
        Run(UtilityMethods.TypeProceduralText(tutorialInstructionText, text, 2));
    }

    public void ShowStoreMessageInstant(string text)
    {
        tutorialInstructionBox.Switch(true);
        if (tutorialInstructionText.Exists()) tutorialInstructionText.Text = text;
    }

    /// <summary>Pays an item with coins and puts it into the player's stock.</summary>
    public virtual void PurchaseItemForStock(ItemName item, out bool success)
    {
        success = false;
        if (InventoryList.instance is not { localInventory: { } wallet } catalog || catalog.GetItem(item) is not { } bought) return;
        if (wallet.currentCoins < bought.price) return;
        wallet.currentCoins -= bought.price;
        wallet.SaveItem(item, wallet.GetItemCount(item) + 1);
        success = true;
    }
}
