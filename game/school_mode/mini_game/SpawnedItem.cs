using static badStundent.InSchool;

namespace badStundent;

/// <summary>A slot of the tray: it hands out its item, or three of them for an ad.</summary>
public class SpawnedItem : Component
{
    [Required]
    public PickableItemNew item = null!;

    [Required]
    public SceneObject adIcon = null!;

    [Required]
    public Label countText = null!;
    public bool isOnRad;

    /// <summary>Uses that an ad has paid for.</summary>
    public int count;

    public PickableTypes itemType => item.itemType;

    public void Press()
    {
        if (!isOnRad)
            GetItemInHand();
        else
            GetItemAfterRad();
    }

    public void GetItemAfterRad()
    {
        if (!SchoolAds.TryRewarded("Bonkfest:Items" + itemType, "ItemTray", AddCount))
            Toast.current?.Show("Ad Not Available", 0.5f);
    }

    public void GetItemInHandAfterRad()
    {
        if (isOnRad)
            item.PickItemMiniGame();
    }

    public void GetItemInHand()
    {
        if (Ui.miniGame.tutorialOneUI is { Active: true })
            Ui.miniGame.TeachAiming();
        Thrower.currentItem = this;
        item.PickItemMiniGame();
    }

    public void AddCount() => Count(3);

    public void DepleteCount()
    {
        if (count > 0)
            Count(count - 1);
    }

    public void SetOnRad(bool state) => adIcon.Active = isOnRad = state;

    void Count(int left)
    {
        count = left;
        countText.Text = left > 0 ? "x" + left : "";
        SetOnRad(left == 0);
    }
}
