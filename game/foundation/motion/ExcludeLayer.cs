/// <summary>Hides layers from the camera on this object.</summary>
public class ExcludeLayer : Component
{
    public Camera? camera;

    protected override void OnStart() => camera = Get<Camera>();

    public void UpdateLayers(int layer)
    {
        if (camera.Exists())
            camera.LayerMask &= ~(1 << layer);
    }
}
