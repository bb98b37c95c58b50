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

    /// <summary>After a while, starts offering whatever item helps at the moment.
    /// The offer is checked often, because it must be gone as soon as he comes into a room in which such an item lies.</summary>
    public void ShowFlyingInventory()
    {
        CancelAll();
        Every(nameof(CheckForCustomizedFlyingInventory), 5, 0.25f);
    }

    public void CheckForCustomizedFlyingInventory()
    {
        var next = ThisLevel.tasks.Find(task => task.IsOpen);
        var isBusy = ThisLevel.IsVictimComing || Hub.isFoodFight;
        if (
            isBusy
            || PaidItem.IsInHand
            || next is not { IsScratch: false }
            || Thrower.IsHolding && next.Takes(Thrower.pickableItemNew!)
            || !CanPay()
        )
            Offer(null);
        else if (next.shouldUseCustomizedHint)
            ShowFlyingInventoryCustomized(next);
        else
            ShowFlyingInventoryGeneric(next);
    }

    /// <summary>Returns whether an ad is ready to pay with. If there is none, asks for one, so that the offer can come later.</summary>
    static bool CanPay()
    {
        if (!SchoolAds.AreOn || SchoolAds.HasRewarded)
            return true;
        SchoolAds.LoadRewarded();
        return false;
    }

    /// <summary>Returns whether an item is in the same room or yard as the player, so that it would be mean to sell it to him.</summary>
    static bool IsAtHand(PickableItemNew item) => !ObjectPicker.instance!.IsInAnotherRoom(item.Position);

    public void ShowFlyingInventoryCustomized(Tasks task)
    {
        var all = LevelData.Things.FindAll(item => item.CanBeFetched && task.Takes(item));
        Offer(all.Exists(IsAtHand) ? null : all.FirstOrDefault());
    }

    /// <summary>Offers a random item, and keeps offering it while it helps.</summary>
    public void ShowFlyingInventoryGeneric(Tasks task)
    {
        var all = LevelData.HelpFor(task);
        if (all.Exists(IsAtHand))
            Offer(null);
        else if (currentPickableItem == null || !all.Contains(currentPickableItem))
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
        // The offer is withdrawn while an ad is loading, so the item that he chose is remembered here.
        var chosen = currentPickableItem!;
        Report("Gameplay:HintButton:rAd:Tap");
        if (PaidItem.IsOwed)
            Fetch();
        else if (SchoolAds.CanReward)
            Ui.adQuestion.Ask(Watch, chosen.says);
        else
            Watch();

        void Watch()
        {
            if (!SchoolAds.TryRewarded("Gameplay:FlyingInventoryButton", "FlyingInventory", Fetch, OnAdShown))
                Ui.controls.ShowToastAdNotLoaded();
        }

        void OnAdShown() => chosen.Thing.Get<PowerupTrigger>()?.OnAdShown();

        void Fetch()
        {
            PaidItem.Give(chosen);
            Withdraw();
        }
    }

    /// <summary>Called by the button that costs nothing, because ads are off.</summary>
    public void GetItem()
    {
        currentPickableItem!.PickItem();
        Withdraw();
    }

    void Withdraw()
    {
        Offer(null);
        ShowFlyingInventory();
    }
}
