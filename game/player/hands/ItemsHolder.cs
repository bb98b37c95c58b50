using static InLevel;

namespace Gloomhall_5;

/// <summary>The player's hands. They show the item that he holds, and use it, put it down or throw it.</summary>
public class ItemsHolder : Component
{
    const float RoomForFeet = 0.12f,
        SmallThing = 0.08f;

    /// How many metres he can throw an item to the place that wants it.
    const float ThrowingRange = 5;

    static int NotPlayer => ~Layers.Mask(Constant.LAYER.PLAYER);

    public DummyItem[] handItems = [];
    public float throwForce = 400;

    /// <summary>Where a thrown item leaves the hands.</summary>
    [Required]
    public SceneObject frontPoint = null!;

    /// <summary>The parent of the models in the hands.</summary>
    [Required]
    public SceneObject itemsHolderTransform = null!;

    public PlayerController? playerController;

    /// <summary>Screen effects for when animals bite him.</summary>
    [Required]
    public SceneObject beesParticleOnScreen = null!,
        PiranaFishEffect = null!,
        AntsBitenEffect = null!;

    /// <summary>The bare arms.</summary>
    public SceneObject?[] arms = [];

    /// <summary>The captured flags as they appear in the hands.</summary>
    public List<SceneObject> childFlagsInHand = [];

    public SceneObject? magnetInHand;
    public float ladderPointOffset = 0.1f;

    (ItemCollection Item, bool IsOnlyExcluding)? swing;

    /// The item that is flying to the place that wants it. It still counts as being in his hands.
    ItemCollection? flying;

    static InventoryManager Pockets => Hub.inventoryManager;
    PlayerModelController? Body => playerController?.playerModelController;

    protected override void OnStart()
    {
        playerController = Get<PlayerController>();
        if (Constant.isEventsBasedGame)
            childFlagsInHand.AddRange(itemsHolderTransform.Children);
    }

    // If he hides during the swing of a throw, the throw is cancelled.
    protected override void OnDisabled()
    {
        swing = null;
        if (flying.Exists() && Player.Exists())
            TakeBack(flying);
        flying = null;
    }

    // -- using the item in hand on what the player looks at

    public void ApplyItem()
    {
        if (Pockets.currentItem is not { } item || !item.Exists())
            return;
        if (playerController?.interactionWithView is not { itemPlacer: { } target } eyes || !target.Exists())
            return;
        // The button was set up for the item that he held when he last looked, so this checks again.
        target.CheckDependency(item, out var isWanted);
        if (isWanted)
            ApplyItem(item, target, eyes.observingPoint);
    }

    void ApplyItem(ItemCollection item, ItemPlacer target, Vector3 point)
    {
        // The level's own item has these switched off already, but one from the teacher or from his stock may not.
        if (target.usesUp)
            item.isPlaceableItem = item.isCoveringItem = item.isPlacerVisibilityBlocker = false;
        var eulerAngles = Vector3.Zero;
        var followsRotation = false;
        var place = target.GetPlacementPoint(point);
        if (place?.point is { } spot)
        {
            point = spot.Position;
            if (place.FollowRotation)
            {
                eulerAngles = spot.LocalAngles;
                followsRotation = true;
            }
        }

        var stillUsable = target.SparesItem;
        if (!stillUsable && item.isReusable)
            item.ReduceUsability(out stillUsable);
        target.ApplyItem(item, place, true);
        item.PlaySound(SoundType.APPLY_SOUND);
        target.PlaySound(SoundType.ON_APPLY_SOUND);

        if (item.isPlaceableItem && !target.SparesItem)
            PlaceCurrentItem(item, point, eulerAngles, followsRotation);
        if (stillUsable)
            return;
        item.isInteractable = false;
        if (!item.isPlaceableItem)
            DestroyItem(item, false);
        TakeNextToUse();
    }

    /// <summary>Takes in hand the item that the level needs next, if he has it and his hands are free.</summary>
    void TakeNextToUse()
    {
        var next = World.Find<LevelSteps>()?.NextToUse ?? ItemName.NONE;
        if (next != ItemName.NONE && !Pockets.currentItem.Exists())
            Pockets.SelectItem(Array.FindIndex(Pockets.inventoryItems, item => item.Exists() && item.itemName == next));
    }

    public void PlaceCurrentItem(ItemCollection item, Vector3 position, Vector3 eulerAngles, bool FollowRotation)
    {
        Body?.DoubleHandHolding(false);
        item.DropItem(true);
        item.RestoreStartRotation();
        item.ApplyObjectOnPoint(position, 0.6f, eulerAngles, FollowRotation);
        GetItem(item)?.Toggle_Object(false, false);
        Pockets.NullifyCurrentItem();
    }

    /// <summary>Uses the item up.</summary>
    public void DestroyItem(ItemCollection item, bool keepInSlots)
    {
        Logger.Log("Waste: " + item.Name);
        Body?.DoubleHandHolding(false);
        GetItem(item)?.Toggle_Object(false, false);
        if (!keepInSlots)
            item.DropItem(true);
        item.Object.Active = false;
        Pockets.NullifyCurrentItem();
    }

    // -- dropping and throwing

    /// <summary>Throws with a swing of the arm. The interact button does this when he aims at the teacher.</summary>
    public void ThrowCurrentItem() => DropCurrentItem(false, 0.2f);

    /// <param name="isOnlyExcluding">True to drop the item silently, without the level noticing.</param>
    /// <param name="wait">How many seconds the arm swings; 0 lets go at once.</param>
    public void DropCurrentItem(bool isOnlyExcluding, float wait)
    {
        if (Pockets is not { currentItem: { } item } pockets || !item.Exists() || item == flying)
            return;
        // He can't throw while his body is switched off, because there is no arm to swing.
        if (wait > 0 && !IsRunning)
        {
            if (HideSystem.instance is { isHidden: true })
                Economy.Say("Come out first!");
            return;
        }
        if (item.itemName == ItemName.LADDER)
        {
            // Puts the ladder down in front of his feet, so that he doesn't stand in it.
            item.Position = Position;
            SetAhead(item, 0.1f);
            PlaceCurrentItem(item, item.Position, Vector3.Zero, false);
            return;
        }

        if (wait == 0)
            ThrowItem(wait, item, isOnlyExcluding);
        else
        {
            if (item.itemHoldingProperty == ItemHoldingType.DOUBLE_HAND)
                Body?.Throw_DoubleHanded();
            else if (item.itemHoldingProperty == ItemHoldingType.SINGLE_HAND)
                Body?.Throw_SingleHanded();
            Run(ThrowWithDelay(wait, item, isOnlyExcluding));
        }
        pockets.isFlagPicked = false;
        if (Constant.isEventsBasedGame)
            GetRandomFlag();
    }

    public IEnumerator<Wait> ThrowWithDelay(float wait, ItemCollection item, bool isOnlyExcluding)
    {
        swing = (item, isOnlyExcluding);
        yield return Wait.Seconds(wait);
        // After a double tap, the item has already been thrown when the second swing ends.
        if (swing?.Item == item)
            FinishThrow();
    }

    /// <summary>Ends a swing of the arm at once, because he must let go before he takes another item in hand.</summary>
    public void FinishThrow()
    {
        if (swing is not var (item, isOnlyExcluding))
            return;
        swing = null;
        if (!item.Exists() || Pockets.currentItem != item)
            return;
        if (!isOnlyExcluding && PlaceThatWants(item) is var (place, point))
            Run(ThrowOnto(place, item, point));
        else
            ThrowItem(0, item, isOnlyExcluding);
    }

    /// <summary>Returns the place that he is aiming at and the exact point, if the place wants the item and is near enough.
    /// Returns null for a place where the item would give the prank away.</summary>
    (ItemPlacer Place, Vector3 Point)? PlaceThatWants(ItemCollection item)
    {
        if (item.isLargeObject || playerController?.interactionWithView is not { } eyes)
            return null;
        var (from, direction) = eyes.GetViewFromCamera();
        if (Physics.Ray(from, direction, ThrowingRange, eyes.layerContainingObjects) is not { } hit)
            return null;
        if (hit.Object.Get<ItemPlacer>() is not { } place || !place.HasDependencies())
            return null;
        if (place is LevelBasedItemPlacer prank && prank.IsRestrictedItem(item))
            return null;
        place.CheckDependency(item, out var isWanted);
        return isWanted ? (place, hit.Point) : null;
    }

    /// <summary>Lets the item fly to the place that wants it, and uses it there.</summary>
    IEnumerator<Wait> ThrowOnto(ItemPlacer place, ItemCollection item, Vector3 point)
    {
        const float Seconds = 0.25f;
        flying = item;
        AdjustItemAngle(item, false, false);
        GetItem(item)?.Toggle_Object(false, true);
        item.Object.Active = true;
        Tween.Move(item.Object, point, new() { Time = Seconds });
        yield return Wait.Seconds(Seconds);
        flying = null;
        // In the meantime, he may have taken another item in hand. He then keeps this one.
        if (!item.Exists() || Pockets.currentItem != item)
            yield break;
        TakeBack(item);
        ApplyItem(item, place, point);
    }

    void TakeBack(ItemCollection item)
    {
        Tween.Stop(item.Object, TweenKind.Move);
        item.Object.Active = false;
        if (Pockets.currentItem == item)
            GetItem(item)?.Toggle_Object(true, true);
    }

    public void ThrowItem(float wait, ItemCollection item, bool isOnlyExcluding)
    {
        AdjustItemAngle(item, false, false);
        if (item.isLargeObject)
            SetAhead(item, HalfWidth(item));
        else
            KeepBeforeWalls(item);
        item.Toggle_RB(true);
        if (!Constant.isEventsBasedGame)
        {
            item.DropItem(isOnlyExcluding);
            // An item that only makes room for another falls at his feet, where he can take it again.
            item.AddDropForce(isOnlyExcluding ? Vector3.Zero : ThrowDirection, throwForce);
            Hub.neighbourController.throwFilm.Follows(item);
            GetItem(item)?.Toggle_Object(false, false);
        }
        Body?.DoubleHandHolding(false);
        Pockets.NullifyCurrentItem();
    }

    /// <summary>Keeps a dropped item on this side of a wall, because his hands reach through any wall he stands close to.</summary>
    static void KeepBeforeWalls(ItemCollection item)
    {
        if (Camera.Main is not { } eye)
            return;
        var way = item.Position - eye.Position;
        if (Physics.SphereSweep(eye.Position, SmallThing, way, way.Length(), NotPlayer) is { } wall)
            item.Position = eye.Position + Vector3.Normalize(way) * wall.Distance;
    }

    /// <summary>Puts a big item down in front of his feet, wherever he looks, but never beyond a wall.</summary>
    void SetAhead(ItemCollection item, float half)
    {
        if (Camera.Main is not { } eye)
            return;
        var ahead = eye.Object.Forward with { Y = 0 };
        ahead = ahead.LengthSquared() > 1e-6f ? Vector3.Normalize(ahead) : Object.Forward;
        var body = Get<Walker>()?.Radius ?? 0;
        var distance = body + half + RoomForFeet;
        var from = item.Position with { X = Position.X, Z = Position.Z };
        // A sweep misses whatever it starts in, such as a gong that he is leaning against, so the sphere is no wider than he is.
        float wide = half * 0.8f,
            slim = MathF.Min(wide, body * 0.9f);
        var free = Physics.SphereSweep(from, slim, ahead, distance + wide - slim, NotPlayer)?.Distance + slim - wide ?? distance;
        item.Position = from + ahead * free;
    }

    /// <summary>Returns how far the item can extend from its centre, whichever way it is turned.</summary>
    static float HalfWidth(ItemCollection item)
    {
        if (item.objectCollider is not BoxCollider box)
            return 0;
        var corner = Vector3.Abs(box.Center) + box.Size / 2;
        return new Vector2(corner.X, corner.Z).Length();
    }

    /// <summary>Returns where a small item would come to rest if he threw it now: it flies until it touches something, and rolls on.</summary>
    public Vector3 WouldRestAt()
    {
        const float Longest = 3,
            RollsOn = 4;
        var solid = Layers.SolidTo(Layers.Number(Constant.LAYER.ITEMS));
        var way = Vector3.Normalize(ThrowDirection);
        var flight = new Flight(frontPoint.Position, way * throwForce * Time.RealDelta, SmallThing, solid);
        for (var seconds = 0f; seconds < Longest && !flight.IsStopped; seconds += Time.PhysicsStep)
            flight.Step();
        var onwards = Vector3.Normalize(way with { Y = 0 });
        var from = flight.At + Vector3.UnitY * SmallThing;
        return from + onwards * (Physics.SphereSweep(from, SmallThing, onwards, RollsOn, solid)?.Distance ?? RollsOn);
    }

    /// <summary>The vector from the player to a point 10 m ahead, in the centre of the screen.</summary>
    public Vector3 ThrowDirection => Camera.Main is { } eye ? eye.Position + eye.Object.Forward * 10 - Position : Object.Forward;

    public void AdjustItemAngle(ItemCollection item, bool onlyRotation, bool onlyPosition)
    {
        if (!onlyRotation)
            item.Position = frontPoint.Position;
        if (!onlyPosition)
            item.Object.LocalRotation = frontPoint.LocalRotation;
    }

    // -- the items seen in the hands

    public DummyItem? GetItem(ItemCollection item) => GetItemByItemName(item.itemName);

    public DummyItem? GetItemByItemName(ItemName item) => Array.Find(handItems, i => i.itemName == item);

    public void ShowItem(ItemName item) => GetItemByItemName(item)?.Toggle_Object(true, false);

    public bool HasItemInHand(ItemName item) => GetItemByItemName(item) is { IsObjectEquipped: true };

    public bool IsWearingGloves => HasItemInHand(ItemName.GLOVES);

    /// <summary>Hides his empty hands while he crouches. If he holds something they stay,
    /// so that the item doesn't hang in the air.</summary>
    public void ShowArms() => ToggleArmsRendering(playerController?.playerState != PlayerState.CROUCH || HoldsSomething);

    bool HoldsSomething =>
        magnetInHand is { Active: true } || Array.Exists(handItems, static item => item is { grip: not null, IsObjectEquipped: true });

    /// <summary>Shows or hides the arms, with gloves if he wears them.</summary>
    public void ToggleArmsRendering(bool b)
    {
        if (IsWearingGloves)
        {
            GetItemByItemName(ItemName.GLOVES)!.Toggle_Object(b, true);
            return;
        }
        var layer = Layers.Number(b ? Constant.LAYER.PLAYERVISIBLELAYER : Constant.LAYER.PLAYERNOTVISIBLELAYER);
        foreach (var arm in arms)
            if (arm.Exists())
                arm.Layer = layer;
    }

    /// <summary>Makes him put the item on, if it can be worn.</summary>
    public void CheckForWearables(ItemName item)
    {
        if (item == ItemName.GLOVES)
            ToggleArmsRendering(false);
        foreach (var worn in handItems)
        {
            if (worn.itemName != item)
                continue;
            Hub.levelSpawner.currentLevelObject?.UpdateContextByItem(item);
            worn.Toggle_Object(true, false);
        }
    }

    internal void ShowFlag(int number, bool on)
    {
        if (number >= 0 && number < childFlagsInHand.Count && childFlagsInHand[number].Exists())
            childFlagsInHand[number].Active = on;
    }

    public void GetRandomFlag()
    {
        foreach (var flag in childFlagsInHand)
            if (flag.Exists() && flag.Active)
                flag.Active = false;
    }
}
