using Gloomhall_5;

/// <summary>While it is on, the player is seen to hold a tool that takes no pocket. What he takes out of a pocket comes first.</summary>
public class ToolInHand : Component
{
    /// <summary>The item whose look it has.</summary>
    public ItemName look;

    public bool takesBothHands;

    bool isShown;

    protected override void OnFrame() => Show(!GameManager.Instance!.inventoryManager!.currentItem.Exists());

    protected override void OnDisabled() => Show(false);

    void Show(bool on)
    {
        if (on == isShown || GameManager.Instance is not { playerController.itemsHolder: { } hands } hub || !hands.Exists())
            return;
        isShown = on;
        hands.GetItemByItemName(look)?.Toggle_Object(on, false);
        hands.itemsHolderTransform!.Get<HandGrip>()!.HoldsWideTool = on && takesBothHands;
        var body = hub.playerController.playerModelController;
        var item = hub.inventoryManager!.currentItem.IfExists();
        body?.DoubleHandHolding(on ? takesBothHands : item is { itemHoldingProperty: ItemHoldingType.DOUBLE_HAND });
        body?.SingleHandHolding(on || item != null);
        // It can't be dropped.
        hub.mhud?.dropItemBtn?.Object.Switch(item != null);
    }
}
