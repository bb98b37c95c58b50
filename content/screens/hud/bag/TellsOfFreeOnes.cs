using Gloomhall_5;

namespace Content.Screens;

/// <summary>Marks a thing on sale in the school bag if the player can find one for free in this level.</summary>
sealed class TellsOfFreeOnes : Component
{
    [Required]
    public SceneObject Note = null!;

    protected override void OnEnabled()
    {
        var wanted = Get<GameplayStockInventoryCell>()!.cellItem;
        var pockets = GameManager.Instance!.inventoryManager.inventoryItems;
        Note.Active = World.FindAll<ItemCollection>().Exists(item => item.itemName == wanted && !pockets.Contains(item));
    }
}
