/// <summary>Lets an animation clip show a puff of particles, and hides it a little later.</summary>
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
