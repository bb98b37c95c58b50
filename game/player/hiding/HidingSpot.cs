/// <summary>A place to hide in, with an eye of its own that peeps out.</summary>
public class HidingSpot : Component
{
    /// <summary>Where the player comes out; where he went in when unset.</summary>
    public SceneObject? spawnPoint;

    public Camera? hidingCamera;

    /// <summary>Degrees for the pointer's way, and how far to each side.</summary>
    public float rotationSpeed = 3,
        maxRotationAngle = 45;

    public float currentRotationY;

    public SceneObject? SpawnPoint => spawnPoint;
    public Camera? HidingCamera => hidingCamera;

    protected override void OnWake()
    {
        if (hidingCamera.Exists())
            hidingCamera.Object.Active = false;
    }

    protected override void OnFrame()
    {
        if (!hidingCamera.Exists() || !hidingCamera.Object.Active)
            return;
        currentRotationY = Math.Clamp(
            currentRotationY + Input.PointerMove.X * Pointer.UnitsPerPixel * rotationSpeed,
            -maxRotationAngle,
            maxRotationAngle
        );
        hidingCamera.Object.LocalRotation = Turn.Yaw(currentRotationY);
    }
}
