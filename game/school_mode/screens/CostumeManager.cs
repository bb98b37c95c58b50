using static badStundent.InSchool;
using Prefs = PrefManagerVovAvuMode;

namespace badStundent;

/// <summary>The school's dressing room: the teacher shows a costume, which can be chosen or unlocked by an ad.</summary>
public class CostumeManager : Component
{
    public List<Toggle> costumeToggles = [];
    public CostumeData[] costumeData = [];

    /// <summary>What she says in each costume.</summary>
    public AudioClip[] customDataClips = [];

    [Required]
    public CharacterCostumeHandler preview = null!;

    [Required]
    public Animator dameVorlaanim = null!;

    [Required]
    public AudioSource audioSource = null!;

    [Required]
    public SceneObject SelectButton = null!,
        SelectedText = null!,
        PurchaseButton = null!,
        costumeSelectionPanel = null!;

    [Required]
    public Label NotAvailableText = null!;

    /// <summary>With a place for the level that unlocks it.</summary>
    public string NotAvailableTextDescription = "{0}";

    string Button => "MainMenu:CharacterSelectionPanel:" + costumeData[Prefs.SelectCostumeNumber].costumeName;

    public static List<int> GetPurchasedCostumes() => Wardrobe.Owned;

    public static bool IsCostumePurchased(int number) => Wardrobe.Has(number);

    public static void SavePurchasedCostumes(List<int> numbers) => Wardrobe.Owned = numbers;

    public void OnEnablePanel()
    {
        var worn = Math.Clamp(Prefs.SelectedCostumeNumber, 0, costumeData.Length - 1);
        for (var i = 0; i < costumeToggles.Count; i++)
            costumeToggles[i].SetSilently(i == worn);
        SelectCostume(worn);
    }

    public void OnToggleChanged(int index)
    {
        if (costumeToggles[index].IsOn)
            SelectCostume(index);
    }

    public void SelectCostume(int index)
    {
        var costume = costumeData[index];
        preview.ActivateCostumeForTutorial(index);
        dameVorlaanim.Act("Show" + costume.coustumeType);
        audioSource.Play(customDataClips[index]);

        var isOwned = IsCostumePurchased(index);
        var isOffered = !isOwned && costume.isUnlocked && Prefs.CompletedLevels >= costume.UnlockOnLevel;
        SelectedText.Active = isOwned && index == Prefs.SelectedCostumeNumber;
        SelectButton.Active = isOwned && !SelectedText.Active;
        PurchaseButton.Active = isOffered;
        NotAvailableText.Object.Active = !isOwned && !isOffered;
        NotAvailableText.Text = string.Format(NotAvailableTextDescription, costume.UnlockOnLevel);
        Prefs.SelectCostumeNumber = index;
        Board.Click();
    }

    public void ConfirmCostumeSelection()
    {
        Prefs.PreviousCostumeNumber = Prefs.SelectedCostumeNumber;
        Prefs.CostumeChanged = true;
        Report(Button + ":Select:Tap");
        if (!IsCostumePurchased(Prefs.SelectCostumeNumber))
            return;
        Teacher.characterCostumeHandler.ActivateCostume(Prefs.SelectCostumeNumber);
        Band.SetMusicAccordingly();
        SelectCostume(Prefs.SelectCostumeNumber);
    }

    public void PurchaseCostume()
    {
        Report(Button + ":rAd:Tap");
        SchoolAds.Rewarded("CharacterSelectionPanel", CostumeReward, OnAdShown, mayWait: true);
    }

    public void OnAdShown() => Report(Button + ":rAd:rAdDisplayed");

    public void CostumeReward()
    {
        CostumeRewardFillerGP(Prefs.SelectCostumeNumber);
        SelectCostume(Prefs.SelectCostumeNumber);
    }

    public void CostumeRewardFillerGP(int number)
    {
        costumeData[number].isPurchased = true;
        Wardrobe.Add(number);
    }

    public void DisableCostumeSelectionPanel() => costumeSelectionPanel.Active = false;
}
