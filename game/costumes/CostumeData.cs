public enum CoustumeTypes
{
    DefaultDameVorla,
    Bunny,
    CowGirl,
    TiktokGranny,
}

/// <summary>One of the teacher's four costumes, in the cat game and in the school. Its flags and its fill last as long as the run.</summary>
public class CostumeData : Asset
{
    public CoustumeTypes coustumeType;
    public string costumeName = "";
    public int costumeNumber;

    /// <summary>How she moves while she wears it, where a game has more than one way.</summary>
    public AnimatorRules? animatorOverride;

    public Picture? costumeFillImage,
        costumeFillImageBG;

    public float fillAmount,
        chaseTime;

    public int PurchaseValue,
        UnlockOnLevel;

    public bool isUnlocked,
        isPurchased;
}
