namespace Whiskrun;

/// <summary>Rattles a camera ever less, and can swing it round to one of two grown-ups.</summary>
public class CameraShake : Component
{
    /// <summary>Metres at the start of a shake, and how quickly that dies down.</summary>
    public float shakeAmount = 0.7f,
        shakeSpeed = 10;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 5;

    public SceneObject? dadAI,
        momAI;

    SceneObject? target;
    Vector3 rest;
    float shakeTimeRemaining;

    protected override void OnStart() => rest = Position;

    public void Shake(float amount, float seconds)
    {
        shakeAmount = amount;
        shakeTimeRemaining = seconds;
    }

    public void RotateCamera(bool male) => target = male ? dadAI : momAI;

    protected override void OnFrame()
    {
        if (shakeTimeRemaining > 0)
            Rattle();
        else
            rest = Position;
        if (target.Exists())
            SwingTo(Turn.Towards(target.Position - Position));
    }

    void SwingTo(Quaternion goal)
    {
        var degrees = float.RadiansToDegrees(2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(Rotation, goal)))));
        var step = rotationSpeed * Time.Delta;
        Rotation = degrees <= step ? goal : Quaternion.Slerp(Rotation, goal, step / degrees);
    }

    void Rattle()
    {
        Position = rest + Chance.InSphere(shakeAmount);
        shakeTimeRemaining -= Time.Delta;
        shakeAmount *= 1 - MathF.Min(1, shakeSpeed * Time.Delta);
    }
}
