using Gloomhall_5;

/// <summary>An item that raises events when it is taken in hand, put away or dropped.</summary>
public class LevelBasedItemCollectionWithEvents : LevelBasedItemCollection
{
    public SceneEvent? onSwitch,
        onDrop,
        onSelect;

    public override void OnItemSelectedByPlayer()
    {
        base.OnItemSelectedByPlayer();
        onSelect?.Invoke();
    }

    public override void OnItemSwitchedByPlayer()
    {
        base.OnItemSwitchedByPlayer();
        onSwitch?.Invoke();
    }

    public override void DropItem(bool isOnlyExcluding)
    {
        base.DropItem(isOnlyExcluding);
        onDrop?.Invoke();
    }
}
