/*
 * Switches between the teacher's secondary camera and CinematicCamera. Enabling it with an
 * existing target hides the secondary camera, and each frame then aims CinematicCamera at that
 * target. Contact with the enemy tag shows the secondary camera again and starts the routine that
 * switches CinematicCamera off.
 */
using static InLevel;

/// <summary>A spot that ends the shot of a level's own camera when the teacher reaches it.
/// Until then, the camera follows something.</summary>
public class LookAtTargetUpdated : Component
{
    public SceneObject? target,
        CinematicCamera;

    protected override void OnEnabled()
    {
        if (!target.Exists())
            return;
        ShowHerCamera(false);
        Controls.Take(this, Control.Buttons);
    }

    protected override void OnFrame()
    {
        if (target.Exists() && CinematicCamera.Exists())
            CinematicCamera.LookAt(target.Position);
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY)
        {
            ShowHerCamera(true);
            Run(EndShot());
        }
        else if (other.Tag == "ThrownBlanket")
        {
            // OnFrame reads target afresh, so the camera turns to her body from its next run.
            target = World.WithTag("DameVorlaBody");
            if (CinematicCamera.Exists())
                Tween.ShakeRotation(CinematicCamera, new(3), new() { Time = 0.5f });
        }
    }

    IEnumerator<Wait> EndShot()
    {
        yield return Wait.Seconds(0.5f);
        // Checked after the wait, because the camera may have gone in the meantime.
        if (CinematicCamera.Exists())
            CinematicCamera.Active = false;
    }

    static void ShowHerCamera(bool on)
    {
        if (World.WithTag(Constant.TAG.ENEMY)?.Get<WayPointMovement>()?.SecondaryCamera is { } rig)
            rig.Active = on;
    }
}
