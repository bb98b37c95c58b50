namespace Gloomhall_5;

/// <summary>A page of item cells, which show what the player owns whenever it opens.</summary>
public class StockInventoyMenu : Component
{
    protected override void OnEnabled() => UpdateChildCells();

    public void UpdateChildCells()
    {
        foreach (var cell in Object.AllInChildren<InventoryMenuCell>(activeOnly: true))
            cell.UpdateCell();
    }
}
