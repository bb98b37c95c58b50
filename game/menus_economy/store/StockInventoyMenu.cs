namespace Gloomhall_5;

/// <summary>Holds the cells of the stock, and keeps their counts up to date.</summary>
public class StockInventoyMenu : WalletWatcher
{
    protected override void ShowWallet(LocalInventory wallet) => UpdateChildCells();

    public void UpdateChildCells()
    {
        foreach (var cell in Object.AllInChildren<InventoryMenuCell>(activeOnly: true))
            cell.UpdateCell();
    }
}
