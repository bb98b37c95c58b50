/// <summary>Makes the camera nod up and down, as if it were on somebody's shoulders.</summary>
public class HeadBobbing : Component
{
    /// <summary>The nods per second, their height as a fraction of half the body's height, and the current phase of the nod.</summary>
    public float bobbingFreq = 1.8f,
        bobbingRatio = 0.08f,
        phase = MathF.PI;

    float heightDependency,
        offset;
    SceneObject? eye;
    Vector3 rest;

    /// <summary>True if the head has finished one bob, up and down, in this frame.</summary>
    public bool getIsStepping { get; private set; }

    protected override void OnStart()
    {
        heightDependency = (Get<Walker>()?.Height ?? 1) * 0.5f * Object.WorldScale.Y;
        eye = Camera.Main?.Object;
        rest = eye?.LocalPosition ?? default;
    }

    protected override void OnDisabled()
    {
        if (eye.Exists())
            eye.Position -= Vector3.UnitY * offset;
        offset = 0;
    }

    protected override void OnFrame()
    {
        if (!eye.Exists())
            return;
        var next = bobbingRatio * heightDependency * (1 + MathF.Cos(phase));
        eye.Position += Vector3.UnitY * (next - offset);
        offset = next;

        phase += MathF.Tau * bobbingFreq * Time.Delta;
        getIsStepping = phase > MathF.PI;
        if (!getIsStepping)
            return;
        phase -= MathF.Tau;
        eye.LocalPosition = rest;
        offset = 0;
    }
}
