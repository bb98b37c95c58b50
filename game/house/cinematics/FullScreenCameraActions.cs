using static InLevel;

/// <summary>Makes the small picture of the teacher fill the screen, and shows a little more around her.</summary>
public class FullScreenCameraActions : Component
{
    /// <summary>How many degrees wider this camera sees than the small one.</summary>
    public float vOffset = 15;

    /// <summary>The camera whose small picture of the teacher is enlarged; if null, the one that usually follows her.</summary>
    public SceneObject? smallCamera;
    public Camera? cam,
        smallCam;

    [Fresh]
    public Routine? routine;

    protected override void OnEnabled()
    {
        Tween.Stop(Object);
        smallCamera ??= Hub.secondaryCamera.Object;
        if (!smallCamera.Exists())
            return;
        Object.MoveTo(smallCamera.Position, smallCamera.Rotation);
        cam = Get<Camera>();
        smallCam = smallCamera.Get<Camera>();
        routine = Run(KeepView());
        smallCamera.Active = false;
        Hub.mhud.TurnOffSecondarySmallCam();
    }

    protected override void OnDisabled()
    {
        Stop(routine);
        smallCamera.Switch(true);
    }

    IEnumerator<Wait> KeepView()
    {
        while (cam.Exists() && smallCam.Exists())
        {
            cam.FieldOfView = smallCam.FieldOfView + vOffset;
            yield return Wait.Seconds(0.1f);
        }
    }
}
