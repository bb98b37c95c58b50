namespace Gloomhall_5;

/// <summary>A place for one item on a prank target.</summary>
public class PlacementPoint
{
    public SceneObject? point;
    public bool isOccupied;

    /// <summary>If true, an item put here takes on the point's rotation.</summary>
    public bool FollowRotation;

    public InteractableItem? occupancyObject;

    public void ChangeStatusToIdle()
    {
        occupancyObject = null;
        isOccupied = false;
    }
}

/// <summary>Objects that appear or disappear when a certain item is used on a prank target.</summary>
public class ItemBasedObjectsHandling
{
    public string name = "";
    public ItemName dependencyItem;

    /// <summary>The objects that appear or disappear. The array below holds the delay for each, in seconds.</summary>
    public SceneObject?[] objectsToManipulate = [];

    public float[] manipulationTime = [];

    /// <summary>If true, nothing else can ever be used on the target after this item.</summary>
    public bool disableOnApply;
}

/// <summary>A prank target: something in the house that carried items can be used on.
/// It knows which items can be used, where they are put, and what then appears or disappears.</summary>
public class ItemPlacer : InteractableItem
{
    /// <summary>The items that can be used on this target.
    /// If the list is empty or contains <see cref="ItemName.NONE"/>, any item can.</summary>
    public List<ItemName> dependencyItems = [];

    public PlacementPoint[] placementPoints = [];

    /// <summary>The items that have been used on this target, each listed once.</summary>
    [Fresh]
    public List<ItemCollection> itemsApplied = [];

    /// <summary>If true, every item used on this target disappears, and the level shows the result itself.</summary>
    public bool usesUp;

    /// <summary>True if the target itself can be carried.</summary>
    public bool isHybrid;

    public ItemCollection? itemBehaviour;

    /// <summary>The target's models, which are hidden while an item that covers them lies on it.</summary>
    public Model?[] meshObjects = [];

    public ItemBasedObjectsHandling[] enable_itemBasedObjectsHandling_OnPlacement = [],
        disble_itemBasedObjectsHandling_OnPlacement = [],
        enable_itemBasedObjectsHandling_OnRemoval = [],
        disble_itemBasedObjectsHandling_OnRemoval = [];

    /// <summary>The object that the footsteps guide leads to, if it isn't this one.</summary>
    public SceneObject? footStepTargetTransform;

    /// <summary>True if an item that is used on this target can be used once more, whatever it is.</summary>
    public virtual bool SparesItem => false;

    public bool IsHybridNature
    {
        get => isHybrid;
        set => isHybrid = value;
    }

    protected override void OnStart()
    {
        base.OnStart();
        itemBehaviour = Get<ItemCollection>() ?? itemBehaviour;
        isHybrid = Get<ItemCollection>() != null;
    }

    protected override void OnDisabled() => OnDetected(false);

    // -- what can be used on the target

    public virtual bool HasDependencies() => dependencyItems.Count > 0 && !dependencyItems.Contains(ItemName.NONE);

    public virtual void CheckDependency(ItemCollection? item, out bool flag) =>
        flag = isInteractable && item.Exists() && (!HasDependencies() || dependencyItems.Contains(item.itemName));

    /// <summary>Returns whether the player needs the item here. Items that would spoil the prank don't count, although he can use them.</summary>
    public virtual bool WaitsFor(ItemCollection item) => isInteractable && dependencyItems.Contains(item.itemName);

    public bool HasItem(ItemName item) => itemsApplied.Exists(i => i.itemName == item);

    /// <summary>Returns the free place nearest to a point; null if there is none.</summary>
    public PlacementPoint? GetPlacementPoint(Vector3 position)
    {
        PlacementPoint? nearest = null;
        var least = float.MaxValue;
        foreach (var place in placementPoints)
        {
            if (place.isOccupied || !place.point.Exists())
                continue;
            var distance = Vector3.DistanceSquared(place.point.Position, position);
            if (distance < least)
            {
                nearest = place;
                least = distance;
            }
        }
        return nearest;
    }

    // -- putting an item on the target

    public virtual void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        if (useOnInteraction)
            OnInteraction();
        ReportUse(footStepTargetTransform);
        ItemBasedObjectsEnabling(item);
        ItemBasedObjectsDisabling(item);
        Toggle_Placer_Covered(item.isCoveringItem, item.isPlacerVisibilityBlocker);
        item.OnApply(this);
        if (!itemsApplied.Contains(item))
            itemsApplied.Add(item);
        if (item.isPlaceableItem)
        {
            item.Object.SetParent(Object);
            item.parentPlacer = this;
            if (point != null)
            {
                point.occupancyObject = item;
                point.isOccupied = true;
            }
        }
        item.PlaySound(SoundType.ON_APPLY_SOUND);
    }

    public void Toggle_Placer_Covered(bool covered, bool visibilityBlocking)
    {
        isInteractable = !covered && isIterative;
        if (isHybrid && itemBehaviour.Exists())
            itemBehaviour.isInteractable = !covered;
        if (objectCollider.Exists())
            objectCollider.Enabled = !visibilityBlocking;
        Logger.Log("Applying Renderers");
        foreach (var mesh in meshObjects)
        {
            if (!mesh.Exists())
            {
                Logger.Log("Missing Renderers");
                break;
            }
            mesh.Enabled = !visibilityBlocking;
        }
    }

    public void InvokeDisabling() => isInteractable = Enabled = false;

    // -- taking an item off

    public virtual void RemoveFromPlacer(ItemCollection item, bool isCollectingFromPlacer)
    {
        if (item.isCoveringItem)
            Toggle_Placer_Covered(false, false);
        item.OnRemovedFromPlacer(this);
        ItemRemovalObjectsEnabling(item);
        ItemRemovalObjectsDisabling(item);
        if (!item.isPlaceableItem)
            return;

        if (item.isRemovableApplier)
            itemsApplied.Remove(item);
        item.Object.Detach();
        item.parentPlacer = null;
        if (!isCollectingFromPlacer)
        {
            Run(item.Toggle_Kinmatic(false, 0));
            Run(item.Toggle_Kinmatic(true, 1.5f));
        }
        foreach (var place in placementPoints)
            if (place.occupancyObject == item)
                place.ChangeStatusToIdle();
    }

    public void RemoveAllPlacedItems()
    {
        foreach (var item in itemsApplied.ToArray())
            if (item.Exists())
                RemoveFromPlacer(item, false);
    }

    /// <summary>Forgets the items that were used on this target, so that the player has to bring them again.</summary>
    public void ForgetItems() => itemsApplied.Clear();

    // -- objects that appear and disappear with an item

    public virtual void ItemBasedObjectsEnabling(ItemCollection item)
    {
        if (SwitchFor(item, enable_itemBasedObjectsHandling_OnPlacement, true) is { disableOnApply: true })
            Later(nameof(InvokeDisabling), 0.1f);
    }

    public virtual void ItemBasedObjectsDisabling(ItemCollection item) =>
        SwitchFor(item, disble_itemBasedObjectsHandling_OnPlacement, false);

    public virtual void ItemRemovalObjectsEnabling(ItemCollection item) => SwitchFor(item, enable_itemBasedObjectsHandling_OnRemoval, true);

    public virtual void ItemRemovalObjectsDisabling(ItemCollection item) =>
        SwitchFor(item, disble_itemBasedObjectsHandling_OnRemoval, false);

    ItemBasedObjectsHandling? SwitchFor(ItemCollection item, ItemBasedObjectsHandling[] list, bool on)
    {
        var entry = Array.Find(list, e => e.dependencyItem == item.itemName);
        if (entry != null)
            Switch(entry.objectsToManipulate, entry.manipulationTime, on);
        return entry;
    }

    // -- taking over the settings of the copy that a level puts in the same place

    public override void TakePlacerValuesFrom(ItemPlacer? source)
    {
        base.TakePlacerValuesFrom(source);
        if (source == null)
            return;
        if (source.Get<CopyUtility>() is not { isCopyAll: false, isCopyOnPlacementEnableHandling: false })
        {
            enable_itemBasedObjectsHandling_OnPlacement = source.enable_itemBasedObjectsHandling_OnPlacement;
            disble_itemBasedObjectsHandling_OnPlacement = source.disble_itemBasedObjectsHandling_OnPlacement;
        }
        placementPoints = source.placementPoints;
        dependencyItems = source.dependencyItems;
        enable_itemBasedObjectsHandling_OnRemoval = source.enable_itemBasedObjectsHandling_OnRemoval;
        disble_itemBasedObjectsHandling_OnRemoval = source.disble_itemBasedObjectsHandling_OnRemoval;
    }

    protected override void ContactBegan(Collider other)
    {
        if (isLevelObject || other.Object.Get<ItemPlacer>() is not { isLevelObject: true } copy)
            return;
        TakePlacerValuesFrom(copy);
        if (other.Object.Get<ItemCollection>() is { } carried)
        {
            itemBehaviour = Get<ItemCollection>() ?? Object.Add(new ItemCollection { itemName = itemName });
            itemBehaviour.TakeItemValuesFrom(carried);
            isHybrid = true;
        }
        else if (Get<ItemCollection>() is { } own)
            own.isInteractable = false;
        copy.Object.Active = false;
    }
}
