using Gloomhall_5;

namespace Content.Levels;

/// <summary>Keeps an item in the nearest closet out of reach until the closet has been opened.</summary>
sealed class ShutIn : Component
{
    [Required]
    public ItemCollection Item = null!;

    ClosetDoorsOpen closet = null!;

    protected override void OnStart() => closet = World.FindAll<ClosetDoorsOpen>().MinBy(c => Vector3.Distance(c.Position, Position))!;

    protected override void OnFrame()
    {
        // A booster may have fetched the item through the door.
        var isFree = closet.isDoorOpen || Item.IsCarried;
        Item.objectCollider!.Enabled = isFree && !Item.IsCarried;
        Enabled = !isFree;
    }
}
