namespace Whiskrun;

/// <summary>Shakes a camera less and less, and leaves it where the last jolt put it.</summary>
[Spare("Films shake their own cameras, and a blow rolls the cat's camera over")]
public class CameraShake : badStundent.CameraShake
{
    /// <summary>How quickly a shake dies down.</summary>
    public float shakeSpeed = 10;

    Vector3 rest;
    float shakeTimeRemaining;

    protected override void OnStart() => rest = Position;

    public void Shake(float amount, float seconds)
    {
        shakeAmount = amount;
        shakeDuration = shakeTimeRemaining = seconds;
    }

    protected override void OnFrame()
    {
        if (shakeTimeRemaining > 0)
            Rattle();
        else
            rest = Position;
        base.OnFrame();
    }

    void Rattle()
    {
        Position = rest + Chance.InSphere(shakeAmount);
        shakeTimeRemaining -= Time.Delta;
        shakeAmount *= 1 - MathF.Min(1, shakeSpeed * Time.Delta);
    }
}
