using static InLevel;

namespace Gloomhall_5;

/// <summary>A prank target that decides the level.
/// The right item lures the teacher into the prank; a wrong one gives the prank away.</summary>
public class LevelBasedItemPlacer : AnimatedItemPlacer
{
    public List<ItemName> desiredItems = [],
        restricteditems = [];

    /// <summary>True if this target calls the teacher. Other targets only record whether the right item was placed.</summary>
    public bool isMainTask = true;

    /// <summary>If true, a wrong item here permanently spoils the prank.</summary>
    public bool isCriticalTask;

    /// <summary>Where the teacher walks into the prank, and where she finds out about it.</summary>
    public RedirectToMe? levelSucessPoint,
        levelFailPoint;

    static LevelData? Level => Hub.levelSpawner.currentLevelObject;

    public virtual bool IsDesiredItem(ItemCollection item) => desiredItems.Contains(item.itemName);

    public virtual bool IsRestrictedItem(ItemCollection item) => restricteditems.Contains(item.itemName);

    public override bool WaitsFor(ItemCollection item) => base.WaitsFor(item) && !IsRestrictedItem(item);

    public bool HasRestrictedItem => itemsApplied.Exists(IsRestrictedItem);

    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        base.ApplyItem(item, point, useOnInteraction);
        if (IsDesiredItem(item))
            TakeRightThing();
        else if (IsRestrictedItem(item) && isMainTask && levelFailPoint.Exists())
            TakeWrongThing();
    }

    void TakeRightThing()
    {
        Logger.Log("Desired Item mein a gaya");
        if (HasRestrictedItem)
        {
            Log.Warn("Placed Desired Items, but unsuccessful");
            return;
        }
        if (isMainTask && levelSucessPoint.Exists())
        {
            // If he has placed a wrong item anywhere in the level, the prank fails even with the right one here.
            var isSpoilt = Level?.HasNegativeScenario() == true;
            if (!isSpoilt)
                levelSucessPoint.Object.Active = true;
            Switch(levelFailPoint, isSpoilt);
        }
        Level?.AddToFavourablePoints(true);
    }

    void TakeWrongThing()
    {
        if (isCriticalTask)
            Level?.AddToFavourablePoints(false);
        Switch(levelFailPoint, true);
        if (isCriticalTask)
            Switch(levelSucessPoint, false);
    }

    static void Switch(RedirectToMe? point, bool on)
    {
        if (point.Exists())
            point.Object.Active = on;
    }

    public override void RemoveFromPlacer(ItemCollection item, bool isCollectingFromPlacer)
    {
        base.RemoveFromPlacer(item, isCollectingFromPlacer);
        if (IsDesiredItem(item) && !isMainTask)
            Level?.RemoveFromFavourablePoints(true);
        if (!IsRestrictedItem(item))
            return;
        if (!isMainTask)
            Level?.RemoveFromFavourablePoints(false);
        Log.Warn("Removed Restricted Items");
    }

    public override void TakePlacerValuesFrom(ItemPlacer? source)
    {
        base.TakePlacerValuesFrom(source);
        if (source is not LevelBasedItemPlacer copy)
            return;
        desiredItems = copy.desiredItems;
        restricteditems = copy.restricteditems;
        isCriticalTask = copy.isCriticalTask;
        levelSucessPoint = copy.levelSucessPoint;
        levelFailPoint = copy.levelFailPoint;
    }
}
