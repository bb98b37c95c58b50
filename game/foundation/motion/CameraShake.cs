using static InLevel;

/// <summary>Shakes the camera for a while, then puts it back and switches itself off.</summary>
public class CameraShake : Component
{
    /// <summary>The object that is shaken; this object if null.</summary>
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

    /// Puts the camera back even if it is switched off in the middle; otherwise each shake would shift it a little more.
    protected override void OnDisabled() => camTransform!.LocalPosition = originalPos;
}
