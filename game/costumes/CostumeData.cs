public enum CoustumeTypes
{
    DefaultDameVorla,
    Bunny,
    CowGirl,
    TiktokGranny,
}

/// <summary>One of the teacher's four costumes, in the cat game and in the school.</summary>
public class CostumeData : Asset
{
    public CoustumeTypes coustumeType;
    public string costumeName = "";
    public int costumeNumber;

    /// <summary>How she moves while she wears it, if a game has more than one way.</summary>
    public AnimatorRules? animatorOverride;

    public Picture? costumeFillImage,
        costumeFillImageBG;

    public float chaseTime;

    public int PurchaseValue,
        UnlockOnLevel;

    public bool isPurchased;

    /// <summary>How full the costume is, from 0 to 1. Won levels fill it.</summary>
    public float fillAmount
    {
        get => SharedProgress.GetCostumeFill(costumeNumber);
        set => SharedProgress.SetCostumeFill(costumeNumber, value);
    }

    /// <summary>True once the costume has been filled.</summary>
    public bool isUnlocked
    {
        get => SharedProgress.GetCostumeData(costumeNumber) == 1;
        set => SharedProgress.SetCostumeData(costumeNumber, value ? 1 : 0);
    }
}
