/*
 * Holds three components that work separately and find the teacher through her tag or the
 * GameManager. The first shifts and turns the parent of her secondary camera while she is inside
 * its trigger. The second lets a level camera follow a target until she touches it. The third
 * tests once, when enabled, for a clear line from player to teacher, then stops the chase and
 * moves a redirect object to her.
 */
using System.Numerics;

/// <summary>Places in the house where she is best seen from another side.</summary>
public class CameraAngleChange : Component
{
    /// <summary>Degrees around her.</summary>
    public float Angle;

    public Vector3 Pos;
    public SceneObject? SecondaryCamera;

    protected override void ContactBegan(Collider other)
    {
        if (!IsTeacher(other)) return;
        SecondaryCamera = World.WithName("2ndaryCamera (1)")?.Parent;
        // The view changes only in single mode and outside episode 5.
        if (SecondaryCamera == null || CentralVariables.GAME_TYPE != CentralVariables.gType.single || Constant.currentEpisode == 5) return;
        SecondaryCamera.LocalPosition = Pos;
        // The position jumps at once while the turn takes 0.1 seconds. Both are local, so an Angle
        // of 90 is measured from the parent's own heading.
        Tween.Rotate(SecondaryCamera, new(0, Angle, 0), new() { Time = 0.1f, Local = true });
    }

    protected override void ContactEnded(Collider other)
    {
        if (IsTeacher(other) && SecondaryCamera.Exists()) SecondaryCamera.LocalPosition = Vector3.Zero;
    }

    static bool IsTeacher(Collider other) => other.Object == World.WithTag(Constant.TAG.ENEMY);
}

/// <summary>A camera of the level's own that follows something until she comes.</summary>
public class LookAtTargetUpdated : Component
{
    public SceneObject? target, CinematicCamera;

    protected override void OnEnabled()
    {
        // Without a target, her camera and the HUD stay as they are.
        if (!target.Exists()) return;
        ShowHerCamera(false);
        GameManager.Instance?.mhud?.ToggleHudItems(false);
    }

    protected override void OnFrame()
    {
        if (target.Exists() && CinematicCamera.Exists()) CinematicCamera.LookAt(target.Position);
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
            // If no such object is found, target becomes null and OnFrame stops turning the
            // camera.
            target = World.WithTag("DameVorlaBody");
            if (CinematicCamera.Exists()) Tween.ShakeRotation(CinematicCamera, new(3), new() { Time = 0.5f });
        }
    }

    IEnumerator<Wait> EndShot()
    {
        yield return Wait.Seconds(0.5f);
        if (CinematicCamera.Exists()) CinematicCamera.Active = false;
    }

    static void ShowHerCamera(bool on)
    {
        if (World.WithTag(Constant.TAG.ENEMY)?.Get<WayPointMovement>()?.SecondaryCamera is { } rig) rig.Active = on;
    }
}

/// <summary>Ends a chase when the player shows himself where the level wants her to see him.</summary>
public class CheckDameVorlaInCamera : Component
{
    /// <summary>In metres.</summary>
    public int rangeOffset = 100;

    public int layerContainingObjects = Layers.Everything;
    public SceneObject? RedirectPointsDetect;

    static GameManager? Hub => GameManager.Instance;

    protected override void OnEnabled()
    {
        if (IsDameVorlaInRange()) CheckDameVorlaIsVisible();
    }

    /// <summary>
    /// The pattern fails when the manager, player or teacher is missing, which gives false. The
    /// comparison is strict: with rangeOffset 100, a distance of exactly 100 is out of range.
    /// </summary>
    public bool IsDameVorlaInRange() =>
        Hub is { playerController: { } player, neighbourController: { } she } && Vector3.Distance(player.Position, she.Position) < rangeOffset;

    public void CheckDameVorlaIsVisible()
    {
        if (Hub?.neighbourController is not { } she || Hub.playerController?.playerPointForRaycasrFromEnemy is not { } eye
            || she.alert?.lineOfSight?.pointForRaycast is not { } hers) return;
        // A hit on something without the enemy tag, such as a wall between them, counts as not
        // seeing her.
        if (Physics.Ray(eye.Position, hers.Position - eye.Position, rangeOffset, layerContainingObjects) is not { } hit || hit.Object.Tag != Constant.TAG.ENEMY) return;
        she.StopContinuousChase();
        // The chase has already ended here, so a missing redirect object only skips the move.
        if (!RedirectPointsDetect.Exists()) return;
        RedirectPointsDetect.Position = she.Position;
        RedirectPointsDetect.Active = true;
    }
}
