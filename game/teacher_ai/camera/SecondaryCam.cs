/// <summary>
/// Keeps the small picture of the teacher worth looking at: if a wall hides her, the camera jumps to another place around her.
/// </summary>
public class SecondaryCam : Component
{
    [Required]
    public Camera cam = null!;

    public SceneObject?[] CameraPositions = [];

    /// <summary>The point on her body that the camera has to see.</summary>
    [Required]
    public SceneObject RaycastPos = null!;

    public int layerContainingObjects = Layers.Everything;
    public int randomIndex;

    [Required]
    public SceneObject cameraForFullScreen = null!;

    protected override void OnEnabled()
    {
        Tween.Stop(cameraForFullScreen);
        if (Constant.explicitSecondaryCameraFar > 0)
            cam.Far = Constant.explicitSecondaryCameraFar;
        Run(CheckPosition());
    }

    protected override void OnDisabled() => StopAll();

    IEnumerator<Wait> CheckPosition()
    {
        while (CentralVariables.GAME_TYPE == CentralVariables.gType.single)
        {
            randomIndex = Chance.Between(0, CameraPositions.Length);
            for (var tries = 0; tries < 30 && IsHidden(); tries++)
            {
                if (CameraPositions.ElementAtOrDefault(randomIndex) is not { } place)
                    break;
                cam.Position = place.Position;
                cam.Object.LookAt(RaycastPos.Position);
            }
            yield return Wait.Seconds(1.5f);
        }
    }

    /// <summary>Checks only as far as her, because nothing behind her can hide her.</summary>
    bool IsHidden()
    {
        var way = RaycastPos.Position - cam.Position;
        return Physics.Ray(cam.Position, way, Math.Min(way.Length(), 5), layerContainingObjects) is { } hit
            && hit.Object.Tag != Constant.TAG.ENEMY;
    }
}
