/// <summary>Lets an effect's animation hide the effect when it ends.</summary>
public class EffectHandling : Component
{
    public void DisableObject() => Object.Active = false;
}
