/// <summary>Lets an effect's clip hide the effect at its end.</summary>
public class EffectHandling : Component
{
    public void DisableObject() => Object.Active = false;
}
