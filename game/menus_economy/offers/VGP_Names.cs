/// <summary>The offer panels. The template of each is "VGP/" followed by its name.</summary>
public enum VGP_Names
{
    None = -1,
    UserSegmentationWatchRADVGP = 18,
    ChristmasChapterSpecialOfferVGP = 20,
    UserSegmentationWatchRADVGP_SecretPageantDiaries = 22,
    CrossPromotion = 34,
    LinksPortal = 35,
}
