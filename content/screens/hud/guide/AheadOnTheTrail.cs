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
        var guide = FootstepsGuideManager.instance!;
        var steps = guide.footStepsAll;
        var marker = Get<OffscreenMarker>()!;
        var wasHidden = marker.IsHidden;
        // Hidden in a chase, when the marks at the edge of the screen only show where she is.
        marker.IsHidden = steps is not [{ Active: true }, ..] || Hub.neighbourController.isAlert;
        if (marker.IsHidden)
            return;
        var next = guide.Reached;
        while (next < guide.Reached + Ahead && next + 1 < steps.Count && steps[next + 1].Active)
            next++;
        var above = steps[next].Position + new Vector3(0, 0.6f, 0);
        var isNearTheEnd = next < guide.Reached + Ahead && !guide.isCoroutineRunning;
        if (isNearTheEnd && guide.TargetArrowHandler_ is { Object.Active: true } arrow && IsOpen(arrow.targetPos))
            above = arrow.targetPos;
        // Near the end of the trail, the arrow above the target shows the way, unless he is looking elsewhere
        // or a wall or a shut door is in between.
        marker.IsHidden = isNearTheEnd && Camera.Main!.Sees(new(above - new Vector3(0, 0.6f, 0), above)) && IsOpen(above);
        Position = wasHidden ? above : Vector3.Lerp(Position, above, MathF.Min(1, 6 * Time.Delta));
    }

    /// <summary>Whether neither a wall nor a shut door is between the player and the place.</summary>
    static bool IsOpen(Vector3 place)
    {
        var eye = Camera.Main!.Position;
        var walls = Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR);
        return Physics.Ray(eye, place - eye, Vector3.Distance(eye, place), walls) == null;
    }
}
