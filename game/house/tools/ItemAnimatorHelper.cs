using Gloomhall_5;

/// <summary>Belongs on the model of an item. The model's animation calls it to pour powder, and to hide the empty item.</summary>
public class ItemAnimatorHelper : Component
{
    public LevelBasedItemCollection? levelBasedIteCollection;

    protected override void OnStart() => levelBasedIteCollection = InParents<LevelBasedItemCollection>();

    public void ToggleObject() => Object.Parent.Switch(false);

    public void Toggle_Particle(int i) => levelBasedIteCollection?.Toggle_Particle(i);
}
