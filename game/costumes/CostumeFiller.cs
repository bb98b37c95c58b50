/// <summary>Each time it is shown, the picture of the next costume fills by half; a full one can be claimed.</summary>
public abstract class CostumeFiller : Component
{
    [Required]
    public Image costumeFillUI = null!,
        costumeBgUI = null!,
        progressBar = null!;

    [Required]
    public Label progressText = null!;

    [Required]
    public SceneObject rewardButton = null!,
        continueButton = null!,
        noThanksButton = null!,
        celebrations = null!;

    [Required]
    public AudioSource audioSource = null!;

    public AudioClip? ProgressBarSound,
        ClaimSound;

    public float fillSpeed = 0.3f;

    [Fresh]
    public CharacterCostumeHandler? characterCostumeHandler;

    [Fresh]
    public CostumeData? selectedCostume;

    /// <summary>Tells that the panel is shown, and gives the costumes of this game's teacher.</summary>
    protected abstract CharacterCostumeHandler Open();

    protected virtual void Unlock(CostumeData costume) => costume.isUnlocked = true;

    protected override void OnEnabled()
    {
        characterCostumeHandler = Open();
        selectedCostume = GetFirstUnpurchasedCostume();
        LevelCompleted();
    }

    public CostumeData GetFirstUnpurchasedCostume() => Wardrobe.NextToFill(characterCostumeHandler!.costumeData);

    public List<int> GetPurchasedCostumes() => Wardrobe.Owned;

    public void LevelCompleted()
    {
        if (selectedCostume is not { fillAmount: < 1 })
            selectedCostume = GetFirstUnpurchasedCostume();
        audioSource.PlayOnce(ProgressBarSound);
        var before = selectedCostume.fillAmount;
        selectedCostume.fillAmount = MathF.Min(before + 0.5f, 1);
        UpdateFillUI();
        Run(Fill(selectedCostume, before));
    }

    public void UpdateFillUI()
    {
        if (selectedCostume == null)
            return;
        costumeBgUI.Picture = selectedCostume.costumeFillImageBG;
        costumeFillUI.Picture = selectedCostume.costumeFillImage;
    }

    IEnumerator<Wait> Fill(CostumeData costume, float from)
    {
        for (var fill = from; fill < costume.fillAmount; fill += fillSpeed * Time.Delta)
        {
            Show(fill);
            yield return Wait.NextFrame;
        }
        Show(costume.fillAmount);

        var isFull = costume.fillAmount >= 1;
        rewardButton.Active = noThanksButton.Active = celebrations.Active = isFull;
        continueButton.Active = progressText.Object.Active = !isFull;
        if (!isFull)
            yield break;
        audioSource.PlayOnce(ClaimSound);
        Unlock(costume);
    }

    void Show(float fill)
    {
        costumeFillUI.FillAmount = progressBar.FillAmount = fill;
        progressText.Text = (int)(fill * 100) + "%";
    }
}
