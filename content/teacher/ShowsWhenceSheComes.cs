using static InLevel;

namespace Content.Teacher;

/// <summary>
/// While she is out of his view, a mark at the edge of the screen shows which side she is on:
/// her bun when her footsteps come near, and an alarm while she is after him.
/// </summary>
sealed class ShowsWhenceSheComes : Component
{
    /// The mark shows where her steps come from if she is within this many metres.
    const float Near = 7;

    [Required]
    public NeighbourController Mind = null!;

    [Required]
    public OffscreenMarker Mark = null!;

    protected override void OnFrame()
    {
        Mark.Enabled = Mind.isAlert || IsHeard();
        Mark.Icon = Mind.isAlert ? School.SchoolPictures.Alert : Screens.HudStickers.Bun;
        Mark.IconSize = Mind.isAlert ? 10 : 8;
    }

    /// <summary>
    /// True if she is walking near him in the same room. He needs no mark while she is in another room,
    /// because the small picture of her shows him where that is.
    /// </summary>
    bool IsHeard() =>
        Mind.NavAgent is { IsRunning: true, Speed: > 0, Remaining: > 0.3f }
        && Hub.player is { } he
        && Vector3.Distance(he.Position, Position) < Near
        && Room.At(he.Position + Vector3.UnitY) == Room.At(Position + Vector3.UnitY);
}
