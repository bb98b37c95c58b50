/// <summary>Swells, bursts and settles the sky, and turns it ever slower.</summary>
public class SkyboxAnimator : Component
{
    public Material? skyboxMaterial;
    public float speed = 0.075f;
    public float currentTime,
        timeToAnimate;
    public bool goBig,
        goBoom,
        goSettle,
        goRotate;

    /// <summary>Its second part turns the sky.</summary>
    public Vector4 rotation = new(0, 0, 0, 0.1f);

    protected override void OnWake()
    {
        skyboxMaterial = ChangeSkybox.Sky.Material ??= new("Sky");
        skyboxMaterial.Numbers["_Formuparam"] = -60;
        skyboxMaterial.Numbers["_Rotation"] = rotation.Y;
    }

    public void StartEmbiggen() => Begin(ref goBig, 0.67f);

    public void StartBoomPow() => Begin(ref goBoom, 4.5f);

    public void StartSettling() => Begin(ref goSettle, 0.7f);

    public void StartRotating() => goRotate = true;

    void Begin(ref bool phase, float seconds)
    {
        phase = true;
        currentTime = 0;
        timeToAnimate = seconds;
    }

    protected override void OnFrame()
    {
        if (goBig)
            Blend(-10);
        if (goBoom)
            Blend(300);
        if (goSettle)
            Blend(450);
        if (!goRotate || skyboxMaterial is not { } sky)
            return;
        speed -= 0.1f * Math.Min(1, Time.Delta * 0.05f);
        rotation.Y = sky.Number("_Rotation");
        sky.Numbers["_Rotation"] = rotation.Y + 10 * Math.Clamp(Time.Delta * speed, 0, 1);
    }

    void Blend(float target)
    {
        currentTime += Time.Delta;
        if (skyboxMaterial is { } sky)
            sky.Numbers["_Formuparam"] = float.Lerp(sky.Number("_Formuparam"), target, Math.Clamp(currentTime / timeToAnimate, 0, 1));
    }
}
