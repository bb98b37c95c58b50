namespace Gloomhall_5;

/// <summary>A thing that detaches from its parent when it is first switched on, and sets something off.</summary>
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
