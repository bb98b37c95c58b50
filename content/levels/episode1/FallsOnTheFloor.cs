using Gloomhall_5;

namespace Content.Levels;

/// <summary>
/// A stretch of floor that waits for a certain item.
/// When the item is dropped or thrown here, it vanishes, and the level shows what became of it.
/// </summary>
public class FallsOnTheFloor : Component
{
    public ItemName item;

    [Required]
    public SceneObject mark = null!;

    protected override void ContactBegan(Collider other)
    {
        if (mark.Active || other.Get<ItemCollection>() is not { IsCarried: false } thing || thing.itemName != item)
            return;
        thing.Object.Active = false;
        mark.Active = true;
    }
}
