/// <summary>The two faces of a chapter offer: what it promises, and that the chapter is open.</summary>
public class ChapterUnlockPopup : Component
{
    const float RefusalAfter = 4;

    [Required]
    public SceneObject OldPopup = null!,
        OfferText = null!,
        Popup = null!;

    /// <summary>"No, thanks", which comes after a while.</summary>
    public SceneObject? CloseBtn;

    protected override void OnEnabled() => Run(OfferRefusal());

    public void ShowUnlocked()
    {
        Popup.Active = true;
        OldPopup.Active = OfferText.Active = false;
    }

    public void OkPressed() => InParents<VGPs>()!.DestroyOpenedVGP();

    IEnumerator<Wait> OfferRefusal()
    {
        yield return Wait.RealSeconds(RefusalAfter);
        CloseBtn.Switch(true);
    }
}
