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
        var degrees = DegreesBetween(_previousRotation, Rotation);
        _previousRotation = Rotation;
        if (degrees <= 2)
            return;
        Enabled = false;
        Hub.CameraRotateTutorial();
    }
}
