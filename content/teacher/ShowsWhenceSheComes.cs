using static InLevel;

namespace Content.Teacher;

/// <summary>
/// While she is out of his view, a mark at the edge of the screen shows on which side she is:
/// her bun when her heels come near, and an alarm while she is after him.
/// </summary>
sealed class ShowsWhenceSheComes : Component
{
    /// Metres within which her steps concern him.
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

    /// <summary>Only in the same room, because through a wall her steps tell him less than the small view of her.</summary>
    bool IsHeard() =>
        Mind.NavAgent is { IsRunning: true, Speed: > 0, Remaining: > 0.3f }
        && Hub.player is { } he
        && Vector3.Distance(he.Position, Position) < Near
        && Room.At(he.Position + Vector3.UnitY) == Room.At(Position + Vector3.UnitY);
}
