namespace Content.Screens;

/// <summary>Keeps a few steps ahead of the player on his trail, so that its mark at the edge of the screen says where to turn.</summary>
sealed class AheadOnTheTrail : Component
{
    const int Ahead = 3;

    protected override void OnFrame()
    {
        var steps = FootstepsGuideManager.instance!.footStepsAll;
        var marker = Get<OffscreenMarker>()!;
        marker.IsHidden = steps is not [{ Active: true }, ..];
        Get<Model>()!.Enabled = !marker.IsHidden;
        if (marker.IsHidden)
            return;
        var player = GameManager.Instance!.player!.Position;
        int nearest = 0,
            last = 0;
        for (; last + 1 < steps.Count && steps[last + 1].Active; last++)
            if (Vector3.Distance(steps[last + 1].Position, player) < Vector3.Distance(steps[nearest].Position, player))
                nearest = last + 1;
        // At the end the arrow over the thing takes over.
        marker.IsHidden = nearest + Ahead > last;
        var print = steps[Math.Min(nearest + Ahead, last)].Child(0);
        Object.MoveTo(print.Position - new Vector3(0, 0.004f, 0), print.Rotation);
    }
}
