using badStundent;

namespace Content.School;

/// <summary>While she runs after the player and he can't see her, an alarm at the edge of the screen shows which side she is on.</summary>
sealed class ComesAfterHim : Component
{
    [Required]
    public AiLocomotion Mind = null!;

    [Required]
    public OffscreenMarker Mark = null!;

    protected override void OnFrame() => Mark.Enabled = Mind.IsAfterHim && !InSchool.IsFilming && !InSchool.Hub.isPlayerCaught;
}
