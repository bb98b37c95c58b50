namespace Gloomhall_5;

/// <summary>The shelves of the pantry, or the player's school bag. Keeps the counts of the items up to date.</summary>
public class StockInventoyMenu : WalletWatcher
{
    protected override void ShowWallet(LocalInventory wallet) => UpdateChildCells();

    public void UpdateChildCells()
    {
        foreach (var cell in Object.AllInChildren<InventoryMenuCell>(activeOnly: true))
            cell.UpdateCell();
    }
}
