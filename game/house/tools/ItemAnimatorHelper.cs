using Gloomhall_5;

/// <summary>On the model of an item: its clip pours powder, and makes the item vanish when it is empty.</summary>
public class ItemAnimatorHelper : Component
{
    public LevelBasedItemCollection? levelBasedIteCollection;

    protected override void OnStart() => levelBasedIteCollection = InParents<LevelBasedItemCollection>();

    public void ToggleObject() => Object.Parent.Switch(false);

    public void Toggle_Particle(int i) => levelBasedIteCollection?.Toggle_Particle(i);
}
