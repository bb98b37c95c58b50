/// <summary>The two faces of a chapter offer: what it promises, and that the chapter is open.</summary>
public class ChapterUnlockPopup : Component
{
    [Required]
    public SceneObject OldPopup = null!,
        OfferText = null!,
        Popup = null!;

    /// <summary>"No, thanks".</summary>
    public SceneObject? CloseBtn;

    protected override void OnEnabled() => CloseBtn.Switch(true);

    public void ShowUnlocked()
    {
        Popup.Active = true;
        OldPopup.Active = OfferText.Active = false;
    }

    public void OkPressed() => InParents<VGPs>()!.DestroyOpenedVGP();
}
