/// <summary>Lets the camera of the full-screen films follow its target.</summary>
[Spare("Viewfinder finds a place from which she can be seen, even on stairs and at the pool")]
public class FindNeibourCameraScript : Component
{
    protected override void OnEnabled()
    {
        if (World.WithName("CameraForFullScreenCinematics")?.Get<LookToTarget>() is { } look)
            look.Enabled = true;
    }
}
