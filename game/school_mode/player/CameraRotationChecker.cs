using badStundent;
using static badStundent.InSchool;

/// <summary>Notices the first turn of the camera, while the first lesson waits for it.</summary>
public class CameraRotationChecker : Component
{
    Quaternion _previousRotation;

    protected override void OnStart()
    {
        Enabled = !PrefManagerVovAvuMode.IsTutorialLevel;
        _previousRotation = Rotation;
    }

    protected override void OnFrame()
    {
        if (!ConstantDivadizediGame.CameraRotate || !Ui.lookRegion.ActiveInScene)
            return;
        var degrees = float.RadiansToDegrees(2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(_previousRotation, Rotation)))));
        _previousRotation = Rotation;
        if (degrees <= 2)
            return;
        Enabled = false;
        Hub.CameraRotateTutorial();
    }
}
