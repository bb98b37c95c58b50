/// <summary>Turns its object while the pointer is pressed and moved.</summary>
[Spare("CameraOrbit turns the child on the menu's stage")]
public class MouseLook2 : Component
{
    public enum Axes
    {
        Both,
        YawOnly,
        PitchOnly,
    }

    public Axes axes;
    public float sensitivityX = 5,
        sensitivityY = 5,
        minimumY = -60,
        maximumY = 60;

    /// <summary>How far the object is tilted upwards, in degrees.</summary>
    public float rotationY;

    protected override void OnStart()
    {
        if (Get<Body>() is { } body)
            body.KeepsRotation = true;
    }

    protected override void OnFrame()
    {
        if (!Pointer.IsPressedInWorld)
            return;
        var moved = Input.PointerMove * Pointer.UnitsPerPixel;
        if (axes == Axes.YawOnly)
        {
            // This mode turns the object relative to its present rotation and leaves rotationY
            // alone.
            Object.LocalRotation *= Turn.Yaw(moved.X * sensitivityX);
            return;
        }
        // The limits apply to the running total: at 58, a move of -1 with sensitivity 5 gives 63,
        // which is cut to 60.
        rotationY = Math.Clamp(rotationY - moved.Y * sensitivityY, minimumY, maximumY);
        var yaw = Object.LocalAngles.Y + (axes == Axes.Both ? moved.X * sensitivityX : 0);
        // The tilt comes from rotationY and not from the object's own angles, so any other tilt or
        // roll is overwritten while the pointer is pressed.
        Object.LocalAngles = new(-rotationY, yaw, 0);
    }
}
