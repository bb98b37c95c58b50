/// <summary>A clip shows a puff of particles at its own moment, and it is gone a little later.</summary>
public class SimpleAnimationEvents : Component
{
    public SceneObject? particleObject;
    public float particleDuration = 1;

    public void VisibleParticleObject()
    {
        if (!particleObject.Exists())
            return;
        particleObject.Active = true;
        Later(nameof(DisableParticleObject), particleDuration);
    }

    public void DisableParticleObject() => particleObject.Switch(false);
}
