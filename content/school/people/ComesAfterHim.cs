using badStundent;

namespace Content.School;

/// <summary>While she runs after the player and he can't see her, an alarm at the edge of the screen shows which side she is on.
/// In the mini game she is his target, so her face is shown there even while she does nothing to him.</summary>
sealed class ComesAfterHim : Component
{
    [Required]
    public AiLocomotion Mind = null!;

    [Required]
    public OffscreenMarker Mark = null!;

    protected override void OnFrame()
    {
        Mark.Enabled = (Mind.IsAfterHim || Mind.isMiniGame) && !InSchool.IsFilming && !InSchool.Hub.isPlayerCaught;
        Mark.Icon = Mind.isMiniGame && !Mind.fieldOfView.IsComing ? Screens.HudStickers.Bun : SchoolPictures.Alert;
    }
}
