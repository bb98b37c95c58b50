namespace badStundent;

/// <summary>Rattles a camera when something goes off.</summary>
public class CameraShake : Component
{
    public float shakeAmount = 0.7f,
        shakeDuration = 0.5f;

    public void Shake() => Tween.ShakePosition(Object, new(shakeAmount), new() { Time = shakeDuration, Local = true });
}
