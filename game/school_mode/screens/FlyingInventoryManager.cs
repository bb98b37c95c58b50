using static badStundent.InSchool;

namespace badStundent;

/// <summary>Offers the item that the next task needs, so that the player need not walk to it.</summary>
public class FlyingInventoryManager : Component
{
    public static FlyingInventoryManager? instance
    {
        get => field.IfExists();
        private set;
    }

    [Fresh]
    public PickableItemNew? currentPickableItem;

    /// <summary>What lies about for the taking, not locked away.</summary>
    static List<PickableItemNew> Items => ThisLevel.Object.AllInChildren<PickableItemNew>().FindAll(item => item.CanBeFetched);

    protected override void OnWake() => instance = this;

    public IEnumerator<Wait> ShowFlyingInventory()
    {
        yield return Wait.Seconds(5);
        CheckForCustomizedFlyingInventory();
    }

    public void CheckForCustomizedFlyingInventory()
    {
        if (ThisLevel.tasks.Find(task => !task.IsDone) is not { shouldScratchKid: false, shouldScratchTeacher: false } next)
            return;
        if (next.shouldUseCustomizedHint)
            ShowFlyingInventoryCustomized(next.hintPickableType);
        else
            ShowFlyingInventoryGeneric();
    }

    public void ShowFlyingInventoryCustomized(PickableTypes kind) => Offer(Items.Find(item => item.itemType == kind));

    public void ShowFlyingInventoryGeneric() => Offer(Items is [_, ..] all ? Chance.Of(all) : null);

    void Offer(PickableItemNew? item)
    {
        currentPickableItem = item;
        Ui.ToggleFlyingInventory(item?.picture, item != null);
        Ui.SetFlyingInventoryButtonListener(GetItem);
    }

    public void GetFlyingInventoryItem()
    {
        Report("Gameplay:HintButton:rAd:Tap");
        if (!SchoolAds.TryRewarded("Gameplay:FlyingInventoryButton", "FlyingInventory", InvokeFlyingInventoryButton, OnAdShown))
            Ui.ShowToastAdNotLoaded();
    }

    void OnAdShown() => currentPickableItem?.Thing.Get<PowerupTrigger>()?.OnAdShown();

    public void InvokeFlyingInventoryButton() => Later(nameof(GetItem), 0.2f);

    public void GetItem()
    {
        if (currentPickableItem is { CanBeFetched: true })
            currentPickableItem.PickItem();
        Offer(null);
        Run(ShowFlyingInventory());
    }
}
