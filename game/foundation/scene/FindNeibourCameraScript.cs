/// <summary>Lets the camera of the full-screen films follow its target.</summary>
public class FindNeibourCameraScript : Component
{
    protected override void OnEnabled()
    {
        if (World.WithName("CameraForFullScreenCinematics")?.Get<LookToTarget>() is { } look)
            look.Enabled = true;
    }
}
