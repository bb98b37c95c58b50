using Gloomhall_5;

namespace Content.Puzzles;

/// <summary>
/// Once the magnifying glass has found the digit, the picture's name says which one it is, and the glass disappears from its frame.
/// </summary>
sealed class NotesDigit : Component
{
    [Required]
    public MagnifierCameraTween Search = null!;

    [Required]
    public EnvironmentInteractable Picture = null!;

    [Required]
    public SceneObject HangingGlass = null!;

    /// <summary>The number of the place at which the glass meets the digit.</summary>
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
