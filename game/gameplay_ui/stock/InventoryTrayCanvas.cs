using Gloomhall_5;
using static InLevel;

/// <summary>The tray with the player's pockets, and beside it the button for his stock.</summary>
public class InventoryTrayCanvas : Component
{
    /// <summary>Makes a button pulse: the one that opens his stock.</summary>
    [Required]
    public ScaleAnim openStoreButton = null!;

    /// <summary>Called when the stock opens.
    /// In a lesson, the player is given the coins for what he must buy there, unless he already has it.</summary>
    public void TutorialHandlingForTrayButton()
    {
        BackButtonHandler.Instance?.ChangeState(MenuStates.INVENTORY_STORE);
        Constant.LogDesignEvent("Gameplay:InventoryTap");
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.BUTTONCLICKSOUND);
        if (TutorialsHandler.instance is not { currentTutorial: TutorialType.ENERGY_TUTORIAL or TutorialType.DOOR_LOCK_TUTORIAL } lessons)
            return;
        var (needed, purchase) = lessons.CurrentTutorialIs(TutorialType.ENERGY_TUTORIAL)
            ? (ItemName.ENERGY_DRINK, TutorialType.STORE_TUTORIAL)
            : (ItemName.LOCKPICK, TutorialType.ITEM_PURCHASE_TUTORIAL);
        Hub.stockInventory.ShowTutorialStuff();
        if (TutorialsHandler.Owns(needed))
            lessons.GoOnTo(TutorialType.ITEM_EQUIP_TUTORIAL);
        else
        {
            lessons.GoOnTo(purchase);
            lessons.GiveCoinsFor(needed, placement: "Tutorial");
        }
        openStoreButton.Object.LocalScale = Vector3.One;
    }
}
