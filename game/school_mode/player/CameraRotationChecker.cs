using badStundent;
using static badStundent.InSchool;

/// <summary>Notices the first turn of the camera, which the first lesson is waiting for.</summary>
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
        var degrees = DegreesBetween(_previousRotation, Rotation);
        _previousRotation = Rotation;
        if (degrees <= 2)
            return;
        Enabled = false;
        Hub.CameraRotateTutorial();
    }
}
