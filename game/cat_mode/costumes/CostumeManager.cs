/*
 * Shows the browsed costume on her preview and offers one way to pay for it, coins or an ad, as
 * `ConstantCat.CostumeBuy` decides. Both ways end in `CostumeReward`. Confirming only records the
 * choice in `PrefManager`; `Dressing.ChangesCostume` reads it after the page closes and plays the
 * change.
 */
using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// The page on which the player chooses the teacher's costume in the cat game. One that
/// he doesn't own costs an ad or coins. She changes when he closes the page.
/// </summary>
public class CostumeManager : CostumeScreen
{
    [Required]
    public SceneObject PurchaseRAdButton = null!,
        PurchaseCoinButton = null!,
        backButton = null!;

    [Required]
    public Label PurchaseCoinValue = null!,
        StoreTotalCoins = null!;

    string Event => "CharacterSelectionPanel:" + Browsed.costumeName;

    /// <summary>
    /// Undoes the locks that `OfferOnly` leaves behind, so a lesson must call `OfferOnly` after
    /// this, as `OpenStoreGP` does.
    /// </summary>
    public override void OnEnablePanel()
    {
        backButton.Active = true;
        costumeToggles.ForEach(tile => tile.IsUsable = true);
        base.OnEnablePanel();
    }

    /// <summary>For a lesson: makes this costume the only thing that can be pressed.</summary>
    public void OfferOnly(int costume)
    {
        DisableCostumeButtons();
        // Once `Teaching.Now` is no longer `ChooseCostume`, the same call leaves no tile usable.
        foreach (var (number, tile) in costumeToggles.Index())
            tile.IsUsable = number == costume && Teaching.Now == Lesson.ChooseCostume;
    }

    void DisableCostumeButtons() =>
        backButton.Active = SelectButton.Active = SelectedText.Active = PurchaseButton.Active = NotAvailableText.Object.Active = false;

    protected override void ShowOff(CostumeData costume)
    {
        dameVorlaanim.Play("Show" + costume.coustumeType);
        preview.Get<CostumeProps>()!.Show(costume.coustumeType);
        PurchaseCoinButton.Active = ConstantCat.CostumeBuy;
        PurchaseRAdButton.Active = !ConstantCat.CostumeBuy;
        PurchaseCoinValue.Text = costume.PurchaseValue.ToString();
        PurchaseCoinButton.Get<Button>()!.IsUsable = Economy.Wallet.currentCoins >= costume.PurchaseValue;
        StoreTotalCoins.Text = Economy.Wallet.currentCoins.ToString();
        Board.Click();
    }

    public void SelectCostumeLogOnly(int index) => Report($"CharacterSelectionPanel:{costumeData[index].costumeName}:Tap");

    public void PurchaseWithCoin()
    {
        // Checks again because the button's state dates from the last `ShowOff`. A balance equal
        // to the price is enough, and leaves 0.
        if (Economy.Wallet.currentCoins < Browsed.PurchaseValue)
            return;
        Economy.Wallet.currentCoins -= Browsed.PurchaseValue;
        CostumeReward();
    }

    public override void PurchaseCostume()
    {
        Report(Event + ":rAd:Tap");
        CatAds.Rewarded(Event + ":rAd", CatAds.Full with { Apologises = false }, "CharacterSelectionPanel", CostumeReward);
    }

    /// <summary>
    /// `SelectCostumeNumber` is the candidate and `SelectedCostumeNumber` the confirmed choice.
    /// With 2 confirmed and an owned 4 as candidate, previous becomes 2 and confirmed 4.
    /// </summary>
    public override void ConfirmCostumeSelection()
    {
        PrefManager.PreviousCostumeNumber = PrefManager.SelectedCostumeNumber;
        // Starts no change by itself: `ChangesCostume` also needs the confirmed number to differ
        // from the current one.
        PrefManager.CostumeChanged = true;
        Report(Event + ":Selected");
        if (!IsCostumePurchased(PrefManager.SelectCostumeNumber))
            return;
        PrefManager.SelectedCostumeNumber = PrefManager.SelectCostumeNumber;
        SelectedText.Active = true;
        SelectButton.Active = PurchaseButton.Active = false;
    }
}
