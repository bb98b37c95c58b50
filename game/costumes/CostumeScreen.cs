using static SharedProgress;

/// <summary>The dressing room: the teacher shows a costume, which can be chosen or unlocked.</summary>
public abstract class CostumeScreen : Component
{
    public CostumeData[] costumeData = [];

    /// <summary>What she says when she shows each costume.</summary>
    public CharacterCustomData[] customDataClips = [];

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

    /// <summary>The text shown instead of the buttons; `{0}` stands for the level that unlocks the costume.</summary>
    public string NotAvailableTextDescription = "{0}";

    /// <summary>One tile for each costume.</summary>
    public List<Button> costumeToggles = [];

    protected CostumeData Browsed => costumeData[SelectCostumeNumber];

    public static List<int> GetPurchasedCostumes() => Wardrobe.Owned;

    public static bool IsCostumePurchased(int number) => Wardrobe.Has(number);

    public static void SavePurchasedCostumes(List<int> numbers) => Wardrobe.Owned = numbers;

    public virtual void OnEnablePanel() => SelectCostume(Math.Clamp(SelectedCostumeNumber, 0, costumeData.Length - 1));

    public virtual void SelectCostume(int index)
    {
        var costume = costumeData[index];
        preview.ActivateCostumeForTutorial(index);
        ShowOff(costume);
        Voice(customDataClips[index]);
        var isOwned = IsCostumePurchased(index);
        var isOffered = !isOwned && costume.isUnlocked && CompletedLevels >= costume.UnlockOnLevel;
        SelectedText.Active = isOwned && index == SelectedCostumeNumber;
        SelectButton.Active = isOwned && !SelectedText.Active;
        PurchaseButton.Active = isOffered;
        NotAvailableText.Object.Active = !isOwned && !isOffered;
        NotAvailableText.Text = string.Format(NotAvailableTextDescription, costume.UnlockOnLevel);
        SelectCostumeNumber = index;
    }

    void Voice(CharacterCustomData voice)
    {
        Hush();
        audioSource.Clip = voice.CharactersClips;
        if (voice.audioinLoop)
            Every(nameof(PlayAudioForCharacter), 1, voice.waitbetweenNextClipToPlay);
        else
            PlayAudioForCharacter();
    }

    public void PlayAudioForCharacter() => audioSource.Play();

    void Hush()
    {
        Cancel(nameof(PlayAudioForCharacter));
        audioSource.Stop();
    }

    protected abstract void ShowOff(CostumeData costume);

    public abstract void ConfirmCostumeSelection();

    /// <summary>Unlocks the costume that is being shown, in return for an ad.</summary>
    public abstract void PurchaseCostume();

    public void CostumeReward()
    {
        CostumeRewardFillerGP(SelectCostumeNumber);
        SelectCostume(SelectCostumeNumber);
    }

    public void CostumeRewardFillerGP(int number)
    {
        costumeData[number].isPurchased = true;
        Wardrobe.Add(number);
    }

    public void DisableCostumeSelectionPanel()
    {
        Hush();
        costumeSelectionPanel.Active = false;
    }
}

/// <summary>What she says when she shows one costume: once, or over and over while she is wearing it.</summary>
public class CharacterCustomData
{
    [Required]
    public AudioClip CharactersClips = null!;

    public bool audioinLoop;

    /// <summary>If she says it over and over: the seconds from one start to the next.</summary>
    public float waitbetweenNextClipToPlay;
}
