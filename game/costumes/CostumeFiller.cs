/// <summary>After a win, fills in a costume's picture to show how much of the costume the player
/// has earned. Once the whole picture is filled in, he can claim the costume.</summary>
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

    /// <summary>Reports to the analytics service that this panel is shown, and returns the costumes of this game's teacher.</summary>
    protected abstract CharacterCostumeHandler Open();

    protected override void OnEnabled()
    {
        characterCostumeHandler = Open();
        selectedCostume = characterCostumeHandler.costumeData[SharedProgress.FilledCostumeNumber];
        audioSource.PlayOnce(ProgressBarSound, Punchline.Loudness);
        UpdateFillUI();
        Run(Fill(selectedCostume.fillAmount));
    }

    public CostumeData GetFirstUnpurchasedCostume() => Wardrobe.NextToFill(characterCostumeHandler!.costumeData);

    public List<int> GetPurchasedCostumes() => Wardrobe.Owned;

    public void UpdateFillUI()
    {
        if (selectedCostume == null)
            return;
        costumeBgUI.Picture = selectedCostume.costumeFillImageBG;
        costumeFillUI.Picture = selectedCostume.costumeFillImage;
    }

    IEnumerator<Wait> Fill(float to)
    {
        for (var fill = MathF.Max(0, to - Wardrobe.PerLevel); fill < to; fill += fillSpeed * Time.Delta)
        {
            Show(fill);
            yield return Wait.NextFrame;
        }
        Show(to);

        var isFull = to >= 1;
        rewardButton.Active = noThanksButton.Active = celebrations.Active = isFull;
        continueButton.Active = progressText.Object.Active = !isFull;
        if (isFull)
            audioSource.PlayOnce(ClaimSound, Punchline.Loudness);
    }

    void Show(float fill)
    {
        costumeFillUI.FillAmount = progressBar.FillAmount = fill;
        progressText.Text = (int)(fill * 100) + "%";
    }
}
