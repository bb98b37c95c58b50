using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// Opens her dressing room, changes her costume, and handles the buttons of the page
/// that says how much of the next costume the player has earned.
/// </summary>
public class Dressing : Component
{
    const int FreeCostume = 1;

    [Required]
    public SceneObject characterSelectionPanel = null!;

    public void OpenStore()
    {
        characterSelectionPanel.Active = true;
        Ui.chapterPanel.Active = Ui.shopTutorialPanel.Active = false;
        Report("CharacterSelection:Tap");
        Hub.costumeManager.OnEnablePanel();
        Report("CharacterSelectionPanel:Show");
    }

    public void OpenStoreGP()
    {
        Teacher.StopAI();
        TheScreen.Take(this);
        OpenStore();
        if (Teaching.Now != Lesson.FreeCostume)
            return;
        Report("Tutorial3:Start");
        Ui.plan.HideBullDogInstructions();
        Teaching.Teach(Lesson.ChooseCostume);
        Hub.costumeManager.OfferOnly(FreeCostume);
    }

    public void SelectTutorialCostume()
    {
        if (Teaching.Now != Lesson.ChooseCostume)
            return;
        Teaching.Did(Lesson.ChooseCostume);
        Hub.costumeManager.OfferOnly(FreeCostume);
    }

    public void DisableCostumeSelectionPanel()
    {
        CloseStore();
        Report("CharacterSelectionPanel:Back");
        if (!ConstantCat.IsGPBackButton)
            Ui.chapterPanel.Active = true;
        else if (!ChangesCostume())
        {
            TheScreen.GiveBack(this);
            Teacher.StartDameVorla();
        }
    }

    static void CloseStore() => Hub.costumeManager.DisableCostumeSelectionPanel();

    /// <summary>If the player has chosen a new costume, shows her changing into it before play begins. Returns whether he has.</summary>
    public bool ChangesCostume()
    {
        var isDue = PrefManager.CostumeChanged && PrefManager.SelectedCostumeNumber != PrefManager.CurrentSelectedCostumeNumber;
        PrefManager.CostumeChanged = false;
        if (isDue)
            Run(Change(PrefManager.SelectedCostumeNumber));
        return isDue;
    }

    /// <summary>Puts her into the lesson's costume, which she wears for this level only.</summary>
    public void RewardTutorialCostume()
    {
        Report("CharacterSelectionPanel:Free:Tap");
        Teaching.End("Tutorial3");
        CloseStore();
        Run(Change(FreeCostume));
    }

    IEnumerator<Wait> Change(int costume)
    {
        TheScreen.Take(this);
        var change = Hub.CostumeChangePrefeb.Clone(null, Hub.changeCostumePlace.Position, Hub.changeCostumePlace.Rotation);
        change.InChildren<ConstumeChange>()!.index_ = Teacher.Costume = costume;
        change.Active = true;
        yield return Wait.Seconds(5);
        change.Destroy();
        PrefManager.IsTutorialCostumePanelUsed = true;
        TheScreen.GiveBack(this);
        Ui.BeginPlay();
    }

    // -- the buttons of the page that shows how much of the next costume has been earned

    public void GetCostumeOnrAd()
    {
        var button = $"FillerScreen:{Hub.costumeFillerManager.selectedCostume!.costumeName}:Claim";
        Report(button + ":Tap");
        CatAds.Rewarded(button, CatAds.Full, "FillerScreen", RewardCostume);
    }

    public void RewardCostume()
    {
        PrefManager.IsTutorialCostumePanelUsed = true;
        PrefManager.SelectCostumeNumber = Hub.costumeFillerManager.selectedCostume!.costumeNumber;
        Hub.costumeManager.CostumeRewardFillerGP(PrefManager.SelectCostumeNumber);
        Hub.costumeManager.ConfirmCostumeSelection();
        Ui.ShowLevelCompletePanel();
    }

    public void SkipCostumeOniAd()
    {
        Report("FillerScreen:NoThanks:Tap");
        Rhythm.Decline();
        Ui.ShowLevelCompletePanel();
    }

    public void FillerScreenContinuePressed()
    {
        Report("FillerScreen:Continue:Tap");
        Ui.ShowLevelCompletePanel();
    }
}
