/// <summary>Changes how far the named camera can see.</summary>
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
