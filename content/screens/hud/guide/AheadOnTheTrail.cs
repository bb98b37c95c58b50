using static InLevel;

namespace Content.Screens;

/// <summary>
/// Keeps a few steps ahead of the player on the trail of footprints,
/// so that its mark shows where to turn even when a bush hides the prints.
/// </summary>
sealed class AheadOnTheTrail : Component
{
    const int Ahead = 3;

    protected override void OnFrame()
    {
        var steps = FootstepsGuideManager.instance!.footStepsAll;
        var marker = Get<OffscreenMarker>()!;
        var wasHidden = marker.IsHidden;
        // In a chase the marks at the edge of the screen only show where she is.
        marker.IsHidden = steps is not [{ Active: true }, ..] || Hub.neighbourController.isAlert;
        if (marker.IsHidden)
            return;
        var player = Hub.player!.Position;
        int nearest = 0,
            last = 0;
        for (; last + 1 < steps.Count && steps[last + 1].Active; last++)
            if (Vector3.Distance(steps[last + 1].Position, player) < Vector3.Distance(steps[nearest].Position, player))
                nearest = last + 1;
        // Near the end of the trail, the arrow above the target shows the way.
        marker.IsHidden = nearest + Ahead > last;
        var above = steps[Math.Min(nearest + Ahead, last)].Position + new Vector3(0, 0.6f, 0);
        Position = wasHidden ? above : Vector3.Lerp(Position, above, MathF.Min(1, 6 * Time.Delta));
    }
}
