/// <summary>As it comes on, a camera of that name sees further or less far.</summary>
public class ChangeCameraFar : Component
{
    public string cameraNameForChangeFar = "";
    public int newFar;

    protected override void OnEnabled()
    {
        if (World.WithName(cameraNameForChangeFar)?.Get<Camera>() is { } camera)
            camera.Far = newFar;
    }
}
