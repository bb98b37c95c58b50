/// <summary>A chapter offer. It shows what is on offer, and later that the chapter has been unlocked.</summary>
public class ChapterUnlockPopup : Component
{
    [Required]
    public SceneObject OldPopup = null!,
        OfferText = null!,
        Popup = null!;

    /// <summary>The "No, thanks" button.</summary>
    public SceneObject? CloseBtn;

    protected override void OnEnabled() => CloseBtn.Switch(true);

    public void ShowUnlocked()
    {
        Popup.Active = true;
        OldPopup.Active = OfferText.Active = false;
    }

    public void OkPressed() => InParents<VGPs>()!.DestroyOpenedVGP();
}
