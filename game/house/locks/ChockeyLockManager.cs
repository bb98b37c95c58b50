using Gloomhall_5;

/// <summary>Puts padlocks on the closets that a level locks.</summary>
public class ChockeyLockManager : Component
{
    public List<ClosetDoorsOpen?> allChockeys = [];
    public List<ItemName> chockeyLockDependency = [];
    public List<Material> chockeyLockMaterials = [];

    public void LockChockeys(List<ChockeyLockInfo> chockeysToLock)
    {
        foreach (var wanted in chockeysToLock)
        {
            // A chapter's file can name a colour or a closet that doesn't exist.
            var color = (int)wanted.chockeykeyColor;
            if (allChockeys.ElementAtOrDefault(wanted.chockeyIndex) is not { } closet || color < 0 || color >= chockeyLockDependency.Count)
                continue;
            closet.ChockeyLocked_ = true;
            if (closet.LockOnChockey is not { } padlock)
                continue;
            padlock.Object.Active = true;
            padlock.dependencyItems = [.. padlock.dependencyItems, chockeyLockDependency[color]];
            DoorLockManager.Paint(padlock.Object, 1, chockeyLockMaterials.ElementAtOrDefault(color));
        }
    }
}
