using static badStundent.InSchool;

namespace badStundent;

/// <summary>Offers the item that the next task needs, so that the player doesn't have to walk to it.</summary>
public class FlyingInventoryManager : Component
{
    public static FlyingInventoryManager? instance
    {
        get => field.IfExists();
        private set;
    }

    [Fresh]
    public PickableItemNew? currentPickableItem;

    PickableItemNew? held;

    protected override void OnWake() => instance = this;

    /// <summary>Stops offering an item that he has just taken.</summary>
    protected override void OnFrame()
    {
        var now = Thrower.IsHolding ? Thrower.pickableItemNew : null;
        if (now == held)
            return;
        held = now;
        if (currentPickableItem != null)
            CheckForCustomizedFlyingInventory();
    }

    /// <summary>After a while, starts offering whatever item helps at the moment.</summary>
    public void ShowFlyingInventory()
    {
        CancelAll();
        Every(nameof(CheckForCustomizedFlyingInventory), 5, 2);
    }

    public void CheckForCustomizedFlyingInventory()
    {
        var next = ThisLevel.tasks.Find(task => task.IsOpen);
        if (next is not { IsScratch: false } || Thrower.IsHolding && next.Takes(Thrower.pickableItemNew!))
            Offer(null);
        else if (next.shouldUseCustomizedHint)
            ShowFlyingInventoryCustomized(next);
        else
            ShowFlyingInventoryGeneric(next);
    }

    public void ShowFlyingInventoryCustomized(Tasks task) => Offer(LevelData.Things.Find(item => item.CanBeFetched && task.Takes(item)));

    /// <summary>Offers a random item, and keeps offering it while it helps.</summary>
    public void ShowFlyingInventoryGeneric(Tasks task)
    {
        var all = LevelData.HelpFor(task);
        if (currentPickableItem == null || !all.Contains(currentPickableItem))
            Offer(all.Count > 0 ? Chance.Of(all) : null);
    }

    void Offer(PickableItemNew? item)
    {
        if (item == currentPickableItem)
            return;
        currentPickableItem = item;
        Ui.controls.ToggleFlyingInventory(item?.picture, item != null);
        Ui.controls.SetFlyingInventoryButtonListener(GetItem);
    }

    public void GetFlyingInventoryItem()
    {
        Report("Gameplay:HintButton:rAd:Tap");
        Ui.adQuestion.Ask(WatchForItem);
    }

    void WatchForItem()
    {
        if (!SchoolAds.TryRewarded("Gameplay:FlyingInventoryButton", "FlyingInventory", InvokeFlyingInventoryButton, OnAdShown))
            Ui.controls.ShowToastAdNotLoaded();
    }

    void OnAdShown() => currentPickableItem?.Thing.Get<PowerupTrigger>()?.OnAdShown();

    public void InvokeFlyingInventoryButton() => Later(nameof(GetItem), 0.2f);

    public void GetItem()
    {
        if (currentPickableItem is { CanBeFetched: true })
            currentPickableItem.PickItem();
        Offer(null);
        ShowFlyingInventory();
    }
}
