using static badStundent.InSchool;
using Prefs = PrefManagerVovAvuMode;

namespace badStundent;

/// <summary>The school's dressing room. The teacher puts on a chosen costume at once.</summary>
public class CostumeManager : CostumeScreen
{
    string Button => "MainMenu:CharacterSelectionPanel:" + Browsed.costumeName;

    protected override void ShowOff(CostumeData costume)
    {
        dameVorlaanim.Act("Show" + costume.coustumeType);
        Board.Click();
    }

    public override void ConfirmCostumeSelection()
    {
        Prefs.PreviousCostumeNumber = Prefs.SelectedCostumeNumber;
        Prefs.CostumeChanged = true;
        Report(Button + ":Select:Tap");
        if (!IsCostumePurchased(Prefs.SelectCostumeNumber))
            return;
        Wear(Prefs.SelectCostumeNumber);
        SelectCostume(Prefs.SelectCostumeNumber);
    }

    /// <summary>Makes the teacher wear a costume from now on, in all lessons.</summary>
    public void Wear(int costume)
    {
        Teacher.characterCostumeHandler.ActivateCostume(costume);
        Band.SetMusicAccordingly();
    }

    public override void PurchaseCostume()
    {
        Report(Button + ":rAd:Tap");
        SchoolAds.Rewarded("CharacterSelectionPanel", CostumeReward, OnAdShown, mayWait: true);
    }

    public void OnAdShown() => Report(Button + ":rAd:rAdDisplayed");
}
