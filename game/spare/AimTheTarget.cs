namespace RumbleyardScripts;

/// <summary>Turns its object, within limits, while the aim pad is dragged.
/// Between two aims the object springs back, but the next aim continues from where the last one ended.</summary>
[Spare("The mouse aims")]
public class AimTheTarget : Component
{
    [Required]
    public MoveAim target = null!;

    /// <summary>Degrees per pixel dragged, and the limits of pitch and yaw.</summary>
    public float rotationSpeed = 5,
        limitXNeg = -15,
        limitXPositive = 15,
        limitYNeg = -30,
        limitYPositive = 30;
    public Vector3 currentEulerAngles,
        defultEulerAngles;
    public bool isAiming;

    public void AimTarget(bool status) => isAiming = status;

    protected override void OnStart() => currentEulerAngles = defultEulerAngles = Object.LocalAngles;

    protected override void OnFrame()
    {
        if (isAiming)
        {
            var turn = target.touchDirection * rotationSpeed;
            currentEulerAngles.X = Math.Clamp(Signed(currentEulerAngles.X) - turn.Y, limitXNeg, limitXPositive);
            currentEulerAngles.Y = Math.Clamp(Signed(currentEulerAngles.Y) + turn.X, limitYNeg, limitYPositive);
        }
        Object.LocalAngles = isAiming ? currentEulerAngles : defultEulerAngles;
    }

    static float Signed(float degrees) => degrees > 180 ? degrees - 360 : degrees;
}
