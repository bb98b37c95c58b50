using static InLevel;

/// <summary>Shakes the camera for a while, then puts it back in place and switches itself off.</summary>
public class CameraShake : Component
{
    /// <summary>The object to shake, or null for this object.</summary>
    public SceneObject? camTransform;

    /// <summary>Seconds until the shaking ends.</summary>
    public float shakeDuration;

    public float shakeAmount = 0.7f,
        decreaseFactor = 1;

    Vector3 originalPos;
    float originalTime;

    protected override void OnWake()
    {
        originalTime = shakeDuration;
        camTransform ??= Object;
    }

    protected override void OnEnabled()
    {
        shakeDuration = originalTime;
        originalPos = camTransform!.LocalPosition;
    }

    public void ShakeForSeconds(float seconds) => shakeDuration = seconds;

    protected override void OnFrame()
    {
        if (shakeDuration > 0)
        {
            camTransform!.LocalPosition = originalPos + Chance.InSphere(shakeAmount);
            shakeDuration -= Time.Delta * decreaseFactor;
            return;
        }
        Hub.mhud.Toggle_ScreenEffect(false);
        shakeDuration = 0;
        Enabled = false;
    }

    /// Puts the camera back in place even if a shake is cut short; otherwise each shake would shift the camera a little more.
    protected override void OnDisabled() => camTransform!.LocalPosition = originalPos;
}
