/// <summary>Makes the sky glow, flare up and settle again, and turn more and more slowly.</summary>
public class SkyboxAnimator : Component
{
    const string Phase = "_Formuparam";

    /// The stages that the sky goes through: the value of its material's `Phase`, and how brightly it glows then.
    static readonly (float Value, float Glow) calm = (-60, 0),
        big = (-10, 0.5f),
        boom = (300, 2),
        settled = (450, 0);

    public Material? skyboxMaterial;
    public float speed = 0.075f;
    public float currentTime,
        timeToAnimate;
    public bool goBig,
        goBoom,
        goSettle,
        goRotate;

    /// <summary>Only Y is used: it is the angle by which the sky is turned.</summary>
    public Vector4 rotation = new(0, 0, 0, 0.1f);

    protected override void OnWake()
    {
        // Works on a copy; otherwise the next level would begin under the sky that this one left.
        var sky = Get<Sky>() ?? ChangeSkybox.Sky;
        skyboxMaterial = sky.Material = sky.Material?.Own() ?? new("Sky");
        skyboxMaterial.Numbers[Phase] = calm.Value;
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
            Blend(big.Value);
        if (goBoom)
            Blend(boom.Value);
        if (goSettle)
            Blend(settled.Value);
        if (!goRotate || skyboxMaterial is not { } sky)
            return;
        speed -= 0.1f * Math.Min(1, Time.Delta * 0.05f);
        rotation.Y = sky.Number("_Rotation");
        sky.Numbers["_Rotation"] = rotation.Y + 10 * Math.Clamp(Time.Delta * speed, 0, 1);
    }

    void Blend(float target)
    {
        currentTime += Time.Delta;
        if (skyboxMaterial is not { } sky)
            return;
        var value = sky.Numbers[Phase] = float.Lerp(sky.Number(Phase), target, Math.Clamp(currentTime / timeToAnimate, 0, 1));
        var (from, to) =
            value < big.Value ? (calm, big)
            : value < boom.Value ? (big, boom)
            : (boom, settled);
        sky.Glow = float.Lerp(from.Glow, to.Glow, (value - from.Value) / (to.Value - from.Value));
    }
}
