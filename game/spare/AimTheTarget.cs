namespace RumbleyardScripts;

/// <summary>Turns its object as the aim pad is dragged, within limits. It rests between two aims, and goes on where it was.</summary>
[Spare("The mouse aims")]
public class AimTheTarget : Component
{
    [Required]
    public MoveAim target = null!;

    /// <summary>Degrees for each pixel, and the least and most of pitch and yaw.</summary>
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
