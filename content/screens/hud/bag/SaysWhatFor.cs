using Gloomhall_5;

namespace Content.Screens;

/// <summary>Says what a thing in the school bag is good for, with the description from the shop in the main menu.</summary>
sealed class SaysWhatFor : Component
{
    [Required]
    public Label Use = null!;

    protected override void OnStart()
    {
        var item = Get<GameplayStockInventoryCell>()!.cellItem;
        Use.Text = InventoryList.instance?.GetItem(item)?.UseInLevel ?? "";
    }
}
