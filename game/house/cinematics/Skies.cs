// Other skies for some levels.

/// <summary>Evening falls as soon as the level begins.</summary>
public class ChangeSkybox : Component
{
    public Material? eveningSkybox;

    protected override void OnStart() => Show(eveningSkybox);

    internal static void Show(Material? picture)
    {
        if (picture != null) Sky.Material = picture;
    }

    /// <summary>What every change of the sky works on.</summary>
    internal static Sky Sky => World.Find<Sky>() ?? World.Place(new SceneObject("Sky")).Add<Sky>();
}

/// <summary>The same some time after it is switched on, also behind a panel that halts the game.</summary>
public class ChangeSkyBoxDelay : Component
{
    public Material? eveningSkybox;
    public float delay;

    protected override void OnEnabled() => Run(Change());

    IEnumerator<Wait> Change()
    {
        yield return Wait.RealSeconds(delay);
        ChangeSkybox.Show(eveningSkybox);
    }
}

/// <summary>Swells, bursts and settles the sky, and turns it ever slower.</summary>
public class SkyboxAnimator : Component
{
    public Material? skyboxMaterial;
    public float speed = 0.075f;
    public float currentTime, timeToAnimate;
    public bool goBig, goBoom, goSettle, goRotate;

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

    void Begin(ref bool phase, float seconds) => (phase, currentTime, timeToAnimate) = (true, 0, seconds);

    protected override void OnFrame()
    {
        if (goBig) Blend(-10);
        if (goBoom) Blend(300);
        if (goSettle) Blend(450);
        if (!goRotate || skyboxMaterial is not { } sky) return;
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

/// <summary>Fireworks run over a surface.</summary>
public class Animate_GH_Fireworks : Component
{
    public Material? materialForAnimating;
    public float newVal;

    protected override void OnFrame()
    {
        newVal += Time.Delta;
        if (materialForAnimating != null) materialForAnimating.PictureOffset = new(newVal, 0);
    }
}
