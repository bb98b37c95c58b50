namespace Gloomhall_5;

/// <summary>An item that detaches from its parent and raises its events when it is first switched on.</summary>
public class LevelBasedItemCollectionUnParent : LevelBasedItemCollection
{
    public bool isExcluded,
        unparent = true;
    public List<UEvents> events = [];

    protected override void OnEnabled()
    {
        if (isExcluded)
            return;
        isExcluded = true;
        if (unparent)
            Object.Detach();
        foreach (var each in events)
            Run(each.CallUEvent());
    }
}
