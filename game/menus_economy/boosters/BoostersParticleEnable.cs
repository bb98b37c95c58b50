/// <summary>A booster's fumes rise some time after it has come.</summary>
public class BoostersParticleEnable : Component
{
    public Model[] meshToDisable = [];
    public SceneObject? particleSystemToEnable;
    public float delayToEnable;

    protected override void OnStart() => Later(nameof(EnableParticle), delayToEnable);

    public void EnableParticle() => particleSystemToEnable.Switch(true);

    public void DisableMesh()
    {
        foreach (var model in meshToDisable)
            model.Enabled = false;
    }
}
