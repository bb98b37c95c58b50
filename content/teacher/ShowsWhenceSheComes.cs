namespace Content.Teacher;

/// <summary>While she is after the player and out of his view, a mark at the edge of the screen shows on which side she is.</summary>
sealed class ShowsWhenceSheComes : Component
{
    [Required]
    public NeighbourController Mind = null!;

    [Required]
    public OffscreenMarker Mark = null!;

    protected override void OnFrame() => Mark.Enabled = Mind.isAlert;
}
