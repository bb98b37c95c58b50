/// <summary>Lets the last moment of an effect's clip hide it.</summary>
public class EffectHandling : Component
{
    public void DisableObject() => Object.Active = false;
}
