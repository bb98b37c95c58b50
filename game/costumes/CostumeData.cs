public enum CoustumeTypes
{
    DefaultDameVorla,
    Bunny,
    CowGirl,
    TiktokGranny,
}

/// <summary>One of the teacher's four costumes, used in both the cat game and the school.</summary>
public class CostumeData : Asset
{
    public CoustumeTypes coustumeType;
    public string costumeName = "";
    public int costumeNumber;

    /// <summary>How she moves while wearing this costume, in games where that depends on the costume.</summary>
    public AnimatorRules? animatorOverride;

    public Picture? costumeFillImage,
        costumeFillImageBG;

    public float chaseTime;

    public int PurchaseValue,
        UnlockOnLevel;

    public bool isPurchased;

    /// <summary>How much of the costume the player has earned, from 0 to 1. Each level that he wins adds to it.</summary>
    public float fillAmount
    {
        get => SharedProgress.GetCostumeFill(costumeNumber);
        set => SharedProgress.SetCostumeFill(costumeNumber, value);
    }

    /// <summary>True once the player has earned the whole costume.</summary>
    public bool isUnlocked
    {
        get => SharedProgress.GetCostumeData(costumeNumber) == 1;
        set => SharedProgress.SetCostumeData(costumeNumber, value ? 1 : 0);
    }
}
