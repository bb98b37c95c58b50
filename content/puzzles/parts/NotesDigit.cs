using Gloomhall_5;

namespace Content.Puzzles;

/// <summary>Once the glass has found the digit, the picture tells it at a glance, and no glass hangs on its frame any more.</summary>
sealed class NotesDigit : Component
{
    [Required]
    public MagnifierCameraTween Search = null!;

    [Required]
    public EnvironmentInteractable Picture = null!;

    [Required]
    public SceneObject HangingGlass = null!;

    /// <summary>Where on its way the glass meets the digit.</summary>
    public int Where;

    public string Says = "";

    protected override void OnLateFrame()
    {
        if (Search.PosIndex != Where)
            return;
        Picture.toolTipTex = Says;
        HangingGlass.Active = false;
    }
}
