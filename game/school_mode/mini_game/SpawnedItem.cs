using static badStundent.InSchool;

namespace badStundent;

/// <summary>A slot of the tray. It hands out its item, or three of them for an ad.</summary>
public class SpawnedItem : Component
{
    const float SecondsToSee = 1.5f;

    [Required]
    public PickableItemNew item = null!;

    [Required]
    public SceneObject adIcon = null!;

    [Required]
    public Label countText = null!;
    public bool isOnRad;

    /// <summary>The remaining uses that an ad has paid for. They are still there on his next visit.</summary>
    public int count;

    const int ForOneAd = 3;

    string Help => "Tray:" + itemType;

    /// <summary>True if this slot has only just begun to cost an ad.
    /// A player who presses it out of habit must not get an ad that he never chose.</summary>
    bool isNews;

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
        if (isNews)
            Toast.current?.Show("This one costs an ad now", 0.9f);
        else
            Ui.adQuestion.Ask(WatchForItem, item.says);
    }

    void WatchForItem()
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
        if (Ui.miniGame.TeachesTaking)
            Ui.miniGame.TeachAiming();
        Thrower.currentItem = this;
        item.PickItemMiniGame();
    }

    public void AddCount() => Count(ForOneAd);

    /// <summary>Shows the uses that are left from an earlier visit.</summary>
    public void Restore()
    {
        if (int.TryParse(Till.Owes(Help), out var left) && left is > 0 and <= ForOneAd)
            Count(left);
    }

    public void DepleteCount()
    {
        if (count > 0)
            Count(count - 1);
    }

    public void SetOnRad(bool state)
    {
        isNews = state && !isOnRad;
        adIcon.Active = isOnRad = state;
        // Waits until the last throw has landed, because it may trigger a film, during which the player can't see the ad icon.
        if (isNews)
            this.After(1.5f, () => this.AfterFilm(() => this.After(SecondsToSee, () => isNews = false)));
    }

    void Count(int left)
    {
        count = left;
        if (left > 0)
            Till.Keep(Help, left.ToString());
        else
            Till.Used(Help);
        countText.Text = left > 0 ? "x" + left : "";
        SetOnRad(left == 0);
    }
}
