using Gloomhall_5;

namespace Content.Puzzles;

/// <summary>
/// Once the player has found the tiny digit that is written on a picture, the picture's name says which digit it is,
/// and the magnifying glass beside the picture disappears.
/// </summary>
sealed class NotesDigit : Component
{
    [Required]
    public MagnifierCameraTween Search = null!;

    [Required]
    public EnvironmentInteractable Picture = null!;

    [Required]
    public SceneObject HangingGlass = null!;

    /// <summary>The index of the position where the magnifying glass shows the digit.</summary>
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
