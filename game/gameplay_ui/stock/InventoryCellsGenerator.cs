/*
 * Makes one cell per listed item, so an item listed twice gets two; a subclass can override the
 * start and call CreateCellItem itself.
 */
namespace Gloomhall_5;

/// <summary>Fills a row with a cell for each of its items.</summary>
public class InventoryCellsGenerator : Component
{
    public SceneObject itemCellPrefab = null!;

    public List<ItemName> itemCellsToProduce = [];

    protected override void OnStart()
    {
        foreach (var item in itemCellsToProduce)
            CreateCellItem(item);
    }

    public void CreateCellItem(ItemName item)
    {
        var made = itemCellPrefab.Copy();
        made.Name = item.ToString();
        var cell = made.Get<InventoryMenuCell>()!;
        // The cell knows its item before it joins the row.
        cell.cellItem = item;
        made.SetParent(Object, keepWorldPose: false);
    }
}
