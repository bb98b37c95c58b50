using static InLevel;

namespace Gloomhall_5;

/// <summary>Something that the player can pick up and carry. It flies towards him, goes into a pocket or his hands,
/// and can be put down, dropped or thrown.</summary>
/// <remarks>An item has a physical body only while it falls or flies. If it lands where he could never reach it, it comes back.</remarks>
public partial class ItemCollection : InteractableItem
{
    public ItemHoldingType itemHoldingProperty;
    public PushKind _addingForceMode = PushKind.Speed;

    /// <summary>True if the item goes into one of the four pockets; otherwise it is only held.</summary>
    public bool isInventoryItem;

    /// <summary>If true, the item can be used <see cref="reusabilityCount"/> times.</summary>
    public bool isReusable = true;

    /// <summary>True if the item breaks when it is dropped.</summary>
    public bool isPerishable;

    /// <summary>True if the item is put on its target when used; otherwise it is used up.</summary>
    public bool isPlaceableItem;

    /// <summary>If true, the item no longer counts as applied once it has been taken off again.</summary>
    public bool isRemovableApplier;

    /// <summary>True if the item is too big to be thrown. It then falls where he lets go of it.</summary>
    public bool isLargeObject;

    public bool isDroppable = true;

    /// <summary>If true, nothing else can be used on the target that this item lies on.</summary>
    public bool isCoveringItem = true;

    public bool followRotationOnPlacement = true;

    /// <summary>True if the item came from the player's stock. It goes back there when the level ends.</summary>
    public bool isPersistentItem;

    /// <summary>If true, the item hides the target that it lies on.</summary>
    public bool isPlacerVisibilityBlocker;

    /// <summary>The speed that the item needs to hit the teacher, in metres per second.</summary>
    public float thresholdSpeedToHit = 3;

    public float waitBeforeShowingPerishableMesh = 1,
        timeBeforeDestroy = 3;

    public Vector3 startEulerAngle;

    /// <summary>The broken pieces that are shown in place of the item.</summary>
    public SceneObject? perishedMesh;

    public int reusabilityCount = 10;
    public Vector3 offsetVectorForPlacement = new(0, 0.08f, 0);
    public Body? rb;

    /// <summary>True if other items can be used on this one.</summary>
    public bool IsHybridCollectible;

    public ItemPlacer? itemPlacer;
    public FlyingInventory? flyingInventory;
    public Model? meshRenderer;

    /// <summary>The object that the footsteps guide leads to, if it isn't this one.</summary>
    public SceneObject? footStepTargetTransform;

    /// <summary>True once the player has carried the item and let go of it somewhere.</summary>
    [Fresh]
    public bool wasDropped;

    /// Items that the player has taken and that are still flying into his hand.
    static readonly List<ItemCollection> onTheirWay = [];

    /// Items that the player has carried and that lie where he left them.
    static readonly List<ItemCollection> leftBehind = [];

    static InventoryManager Pockets => Hub.inventoryManager;
    static ItemsHolder? Hands => Player.itemsHolder;
    protected static bool IsSingleGame => CentralVariables.GAME_TYPE == CentralVariables.gType.single;

    protected override void OnStart()
    {
        flyingInventory = Hub.mhud._flyingInventory;
        base.OnStart();
        startEulerAngle = Object.Angles;
        rb ??= Get<Body>();
        itemPlacer = Get<ItemPlacer>() ?? itemPlacer;
        IsHybridCollectible = Get<ItemPlacer>() != null;
        meshRenderer = Get<Model>() ?? meshRenderer;
    }

    protected override void OnDisabled()
    {
        onTheirWay.Remove(this);
        leftBehind.Remove(this);
        if (IsSingleGame)
            OnDetected(false);
    }

    /// <summary>Returns whether the item is flying fast enough to hit somebody.</summary>
    public bool IsItemInThrowState => rb.Exists() && !rb.IsFixed && rb.Velocity.Length() >= thresholdSpeedToHit;

    /// <summary>Returns whether the item is in a pocket or in the hands.</summary>
    public bool IsCarried => Pockets.currentItem == this || Pockets.IsItemInInventory(this);

    /// <summary>Returns whether the player has carried the item and left it somewhere.</summary>
    public bool IsMislaid => (wasDropped || parentPlacer.Exists()) && !IsCarried;

    /// <summary>Returns whether an item of this name is flying into the player's hand.</summary>
    public static bool IsOnItsWay(ItemName item) => onTheirWay.Exists(coming => coming.itemName == item);

    /// <summary>Returns the items of this name that the player has left somewhere and can take again.</summary>
    public static List<SceneObject> LeftBehind(ItemName name) =>
        [.. from item in leftBehind where item.itemName == name && item.isInteractable && !item.parentPlacer.Exists() select item.Object];

    /// <summary>The items that the player has left somewhere and could still use. An alarm clock is used once she has come for it.</summary>
    public static IEnumerable<ItemCollection> Unused =>
        leftBehind.Where(item =>
            item.InChildren<EnemyObserveableItemBySound>() is { } rings
                ? !rings.hasEnemyDetectMe
                : item.isInteractable && !item.parentPlacer.Exists()
        );

    public void DisableUsability() => isInteractable = false;

    // -- being picked up

    public override void OnInteraction()
    {
        // The second half of a double tap must not take the item twice.
        if (onTheirWay.Contains(this))
            return;
        ReportUse(footStepTargetTransform);
        base.OnInteraction();
        if (InChildren<EnemyObserveableItem>(activeOnly: true) is { } notice)
            notice.Object.Active = false;
        Run(CollectObject(Object));
    }

    public virtual IEnumerator<Wait> CollectObject(SceneObject collected)
    {
        LeaveItsPlace();
        if (IsSingleGame)
            for (var flight = FlyToPlayer(); flight.MoveNext(); )
                yield return flight.Current;

        if (isInventoryItem)
            AddToInventory();
        else if (Get<SimpleAppliers>() is not { isHandHoldingItem: false })
            Pockets.SelectItem(this);
        SetChildToPlayer();
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.CARD_COLLECTION);
        if (Constant.currentEpisode != 1 || Constant.CurrLevel > 2)
            FlyingInventoryCollected();
    }

    protected void LeaveItsPlace()
    {
        Stop(falling);
        Toggle_RB(false);
        if (IsHybridCollectible)
            itemPlacer?.RemoveAllPlacedItems();
        if (parentPlacer.Exists())
            parentPlacer.RemoveFromPlacer(this, true);
    }

    /// <summary>Moves the item up, and then halfway to the player's eyes.</summary>
    protected IEnumerator<Wait> FlyToPlayer()
    {
        onTheirWay.Add(this);
        // Prevents the item from being taken again while it is on its way.
        var wasSolid = objectCollider is { IsDestroyed: false, Enabled: true };
        if (wasSolid)
            objectCollider!.Enabled = false;
        var eyes = Hub.playerCam?.Position ?? Position;
        var halfWay = (Position + eyes) / 2;
        Tween.Height(Object, Position.Y + 0.5f, new() { Time = 0.5f });
        yield return Wait.Seconds(0.5f);
        Tween.Move(Object, halfWay, new() { Time = 0.5f });
        yield return Wait.Seconds(0.5f);
        if (wasSolid)
            objectCollider!.Enabled = true;
        onTheirWay.Remove(this);
    }

    public void AddToInventory() => Pockets.AddToInventory(this, false);

    public virtual void SetParentOfObject() => Object.SetParent(Hub.playerCam);

    /// <summary>Attaches the item to the player and hides it; from now on only the model in the hands is shown.</summary>
    public virtual void SetChildToPlayer()
    {
        Tween.Stop(Object, TweenKind.Move);
        SetParentOfObject();
        Object.LocalPosition = default;
        Object.LocalPosition = Object.Forward * 0.2f;
        Object.Active = false;
    }

    /// <summary>Marks the item as found, so that the HUD no longer offers it.</summary>
    public void FlyingInventoryCollected()
    {
        if (flyingInventory is not { Levels: var level } offers || !offers.Exists())
            return;
        foreach (var offer in level.InventoryItems)
        {
            if (offer.name != itemName || offer.inInventory)
                continue;
            offer.inInventory = true;
            offers.init++;
            if (offer.name != FlyingInventory.flyingName)
                continue;
            Hub.mhud.flyingInventoryTutorial.Active = false;
            Hub.mhud.flyingInventory.Active = false;
        }
        offers.checkInventory();
    }

    // -- in the hands

    public override void Select()
    {
        Log.Write("KX >>Gameplay:PlayerInventory:SelectItem->Select");
        OnItemSelectedByPlayer();
        GetDummyPlacedItem()?.Toggle_Object(true, false);
    }

    public override void Hide()
    {
        Object.Active = false;
        GetDummyPlacedItem()?.Toggle_Object(false, false);
    }

    public virtual void OnItemSelectedByPlayer() { }

    public virtual void OnItemSwitchedByPlayer() { }

    /// <summary>The item's model in the player's hands.</summary>
    public virtual DummyItem? GetDummyPlacedItem() => Hands?.GetItem(this);

    // -- being used on something

    public virtual void ReduceUsability(out bool stillUsable)
    {
        stillUsable = isReusable && --reusabilityCount > 0;
        if (!stillUsable)
            isInteractable = false;
    }

    public virtual void OnApply(ItemPlacer placer)
    {
        if (InChildren<EnemyObserveableItem>() is { } notice)
            notice.Object.Active = true;
        if (itemPlacer is NotificationBasedItemPlacer own)
            own.CheckForPlacer(placer, true);
    }

    public virtual void OnRemovedFromPlacer(ItemPlacer placer)
    {
        if (itemPlacer is NotificationBasedItemPlacer own)
            own.CheckForPlacer(placer, false);
    }

    public void RestoreStartRotation()
    {
        if (followRotationOnPlacement)
            Object.Angles = startEulerAngle;
    }

    public override void ApplyObjectOnPoint(Vector3 point, float time, Vector3 eulerAngles, bool FollowRotation)
    {
        Tween.Move(Object, point + offsetVectorForPlacement, new() { Time = time });
        RigidbodyHandlingOnPlacement(time);
        Run(PositionOnPlacementPoint(point, time));
        if (FollowRotation)
            Object.Rotation = Quaternion.Identity;
    }

    /// <summary>Lets the item fall the last few centimetres, and then rest.</summary>
    public virtual void RigidbodyHandlingOnPlacement(float time)
    {
        Run(Toggle_Kinmatic(false, time - 0.3f));
        Run(Toggle_Kinmatic(true, rigidBodyDeactivationTime));
    }

    public virtual IEnumerator<Wait> PositionOnPlacementPoint(Vector3 point, float time)
    {
        yield return Wait.NextFrame;
    }

    // -- taking over the settings of the copy that a level puts in the same place

    public override void TakeItemValuesFrom(ItemCollection? source)
    {
        base.TakeItemValuesFrom(source);
        if (source == null)
            return;
        isInventoryItem = source.isInventoryItem;
        isReusable = source.isReusable;
        isPerishable = source.isPerishable;
        isPlaceableItem = source.isPlaceableItem;
        isPlacerVisibilityBlocker = source.isPlacerVisibilityBlocker;
        offsetVectorForPlacement = source.offsetVectorForPlacement;
        isInteractable = source.isInteractable;
        perishedMesh = source.perishedMesh;
        reusabilityCount = source.reusabilityCount;
    }

    public virtual void Take_ItemValuesFrom(AutomaticTargetCollectors source) => TakeItemValuesFrom(source);

    protected override void ContactBegan(Collider other)
    {
        if (isLevelObject || other.Object.Get<ItemCollection>() is not { isLevelObject: true } copy || copy.itemName != itemName)
            return;
        TakeItemValuesFrom(copy);
        if (other.Object.Get<ItemPlacer>() is { } target)
        {
            itemPlacer = Get<ItemPlacer>() ?? Object.Add(new ItemPlacer { itemName = itemName });
            itemPlacer.TakePlacerValuesFrom(target);
            IsHybridCollectible = true;
        }
        else if (Get<ItemPlacer>() is { } own)
            own.isInteractable = false;
        copy.Object.Active = false;
    }
}
