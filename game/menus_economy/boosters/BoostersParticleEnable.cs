/// <summary>Lets a booster's fumes rise some time after the booster has appeared.</summary>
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
