/// <summary>When switched on, makes a camera, found by its name, see further or less far.</summary>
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
