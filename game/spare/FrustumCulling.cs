/// <summary>Hides scenery that the camera can't see, because it is outside the view or behind a wall.</summary>
[Spare("What can't be seen is not drawn anyway")]
public class FrustumCulling : Component
{
    public Camera? mainCamera;
    public SceneObject?[] objectsToCull = [];
    public int wallLayer;

    /// <summary>The six planes around the camera's last view: left, right, bottom, top, near and far. They face inwards.</summary>
    [Fresh]
    public Vector4[] frustumPlanes = new Vector4[6];

    protected override void OnStart() => mainCamera ??= Camera.Main;

    protected override void OnFrame()
    {
        if (!mainCamera.Exists())
            return;
        mainCamera.CopyPlanes(frustumPlanes);
        foreach (var culled in objectsToCull)
            if (culled.Exists() && culled.Get<Model>() is { } model)
                culled.Active = IsSeen(model.WorldBounds);
    }

    bool IsSeen(Box bounds)
    {
        if (!mainCamera!.Sees(bounds))
            return false;
        var way = bounds.Center - mainCamera.Position;
        return way == Vector3.Zero || Physics.Ray(mainCamera.Position, Vector3.Normalize(way), way.Length(), wallLayer) == null;
    }
}
