/// <summary>Circles around an object, such as the preview of a character, as the player drags and zooms.</summary>
public class CameraOrbit : Component
{
    public float targetHeight = 1.7f,
        distance = 10,
        maxDistance = 20,
        minDistance = 0.6f;
    public float xSpeed = 200,
        ySpeed = 200,
        yMinLimit = -80,
        yMaxLimit = 80;
    public float zoomRate = 40,
        rotationDampening = 3,
        zoomDampening = 5;
    public SceneObject? target;

    float yaw,
        pitch,
        wanted,
        current;

    protected override void OnStart()
    {
        pitch = Object.Angles.X;
        yaw = Object.Angles.Y;
        // Both distances start equal, so that no zoom plays at the start.
        wanted = current = distance;
    }

    protected override void OnLateFrame()
    {
        if (!target.Exists())
            return;
        if (Pointer.IsPressedInWorld)
        {
            // At the default speeds, one pixel turns the view by 200 * 0.02 * 0.05 = 0.2 degrees.
            yaw += Input.PointerMove.X * xSpeed * 0.02f * Pointer.UnitsPerPixel;
            pitch += Input.PointerMove.Y * ySpeed * 0.02f * Pointer.UnitsPerPixel;
        }
        else if (IsWalking())
            yaw += Turn.Signed(target.Angles.Y - yaw) * Math.Clamp(rotationDampening * Time.Delta, 0, 1);

        pitch = Math.Clamp(pitch % 360, yMinLimit, yMaxLimit);
        // Each step is proportional to the distance, so zooming slows down close to the target. At
        // distance 10, a wheel value of 1 in a frame of 0.01 seconds takes off 4.
        wanted = Math.Clamp(wanted - Input.Wheel * Time.Delta * zoomRate * wanted, minDistance, maxDistance);
        current = Math.Clamp(float.Lerp(current, wanted, Math.Clamp(zoomDampening * Time.Delta, 0, 1)), minDistance, maxDistance);
        Rotation = Turn.Of(pitch, yaw);
        // This must come after the rotation is set, because Forward depends on it. The camera
        // backs away from a point targetHeight above the target, which therefore stays in the
        // centre of the view.
        Position = target.Position + Vector3.UnitY * targetHeight - Object.Forward * current;
    }

    static bool IsWalking() =>
        Input.IsDown(Key.W)
        || Input.IsDown(Key.A)
        || Input.IsDown(Key.S)
        || Input.IsDown(Key.D)
        || Input.IsDown(Key.Up)
        || Input.IsDown(Key.Left)
        || Input.IsDown(Key.Down)
        || Input.IsDown(Key.Right);
}
