using Gloomhall_5;

namespace Content.Screens;

/// <summary>Marks a thing for sale in the school bag if the player has one in his pocket or wears it,
/// or can find one for free in this level.</summary>
sealed class TellsOfFreeOnes : Component
{
    [Required]
    public SceneObject Note = null!;

    [Required]
    public Label Says = null!;

    bool isAround;

    static InventoryManager Pockets => GameManager.Instance!.inventoryManager;
    ItemName Thing => Get<GameplayStockInventoryCell>()!.cellItem;

    protected override void OnEnabled()
    {
        isAround = World.FindAll<ItemCollection>().Exists(item => item.itemName == Thing && !Pockets.inventoryItems.Contains(item));
        Tell();
    }

    // Checked in every frame, because he can take the thing out of the bag while this page is open.
    protected override void OnFrame() => Tell();

    void Tell()
    {
        var hasIt = Pockets.HasTaken(Thing);
        Note.Active = hasIt || isAround;
        Says.Text =
            !hasIt ? "There's one around here"
            : Thing == ItemName.GLOVES ? "You are wearing them"
            : "It's in your pocket";
    }
}
