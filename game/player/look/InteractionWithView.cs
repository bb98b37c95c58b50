using static InLevel;

namespace Gloomhall_5;

/// <summary>The player's eyes. Ten times a second they decide what the use button does
/// with the object in the centre of the screen.</summary>
/// <remarks>Each look chooses one <see cref="Use"/>. The button's text, the outline,
/// the crosshair and the effect of a press all follow from it.</remarks>
public class InteractionWithView : Component
{
    [Fresh]
    public SceneObject? objectUnderView;

    /// <summary>The object in view, if he can take it, use it or at least look at it.</summary>
    [Fresh]
    public InteractableItem? interactableItem;

    /// <summary>The prank target in view, whether it accepts the item in his hand or not.</summary>
    [Fresh]
    public ItemPlacer? itemPlacer;

    /// <summary>The door in view, if he can use it.</summary>
    [Fresh]
    public DoorManual? doorScript;

    /// <summary>The point that he is looking at, where items are put down.</summary>
    [Fresh]
    public Vector3 observingPoint;

    public int layerContainingObjects = Layers.Everything;
    public bool isCheckingWithView;

    /// <summary>How far away he can see and use things, in metres.</summary>
    public float viewDistance = 3;

    /// <summary>Game seconds between two checks of what he is looking at.</summary>
    public float CheckingRoutineWait = 0.1f;

    public PlayerController? playerController;

    /// <summary>How far the crosshair can be from an item that he can still take, in metres.</summary>
    const float Generosity = 0.15f;

    static readonly Color outline = "FFF6DC";
    readonly Collider[] around = new Collider[64];

    Routine? checking;
    HideSystem? hiding;
    ThingButton? ownButton;
    SceneObject? outlined;

    /// <summary>What the use button does at the moment.</summary>
    public Use Use { get; private set; }

    /// <summary>True if the item in his hand can be used on the target in view.</summary>
    public bool IsPlacerMatched => Use == Use.Apply;

    /// <summary>True if the button throws the item in his hand.</summary>
    public bool IsDetected => Use == Use.Throw;

    /// <summary>The padlock of the locked door or cage in view.</summary>
    public DoorLocked? Padlock =>
        (
            doorScript is { isLocked: true } door ? door.LockOnDoor
            : objectUnderView?.Get<CageDoorInteraction>() is { isLocked: true } cage ? cage.Object.InChildren<DoorLocked>()
            : null
        ).IfExists();

    static HUD Screen => Hub.mhud;

    protected override void OnStart()
    {
        playerController = Get<PlayerController>();
        hiding = Get<HideSystem>();
        Toggle_CheckingWith_View(true);
    }

    // While the player hides, his object is switched off, so he stops looking for things to use. He starts again when he comes out.
    protected override void OnEnabled()
    {
        if (isCheckingWithView)
            Toggle_CheckingWith_View(true);
    }

    protected override void OnDisabled() => SeeNothing();

    public virtual void Toggle_CheckingWith_View(bool b)
    {
        isCheckingWithView = b;
        Stop(checking);
        if (b)
            checking = Run(CheckingRoutine());
        else
            SeeNothing();
    }

    IEnumerator<Wait> CheckingRoutine()
    {
        while (isCheckingWithView)
        {
            Look();
            yield return Wait.Seconds(CheckingRoutineWait);
        }
    }

    public (Vector3 From, Vector3 Direction) GetViewFromCamera() =>
        Camera.Main is { } eye ? eye.RayThrough(new(Engine.Screen.Width * 0.5f, Engine.Screen.Height * 0.5f)) : default;

    // -- what kind of object it is

    public bool IsCollectableItem(SceneObject seen) => seen.Get<ItemCollection>() != null;

    public bool IsPlacerItem(SceneObject seen) => seen.Get<ItemPlacer>() != null;

    public bool IsEnivronmentInteractable(SceneObject seen) => seen.Get<EnvironmentInteractable>() != null;

    public bool IsTeacher(SceneObject seen) => seen.Get<NeighbourController>() != null;

    public bool IsObjectHitable(SceneObject seen) => seen.Get<ItemHitReaction>() != null;

    public bool IsDoor(SceneObject seen) => seen.InParents<DoorManual>() != null;

    // -- looking

    void Look()
    {
        var (from, direction) = GetViewFromCamera();
        // During a film, the player's own camera shows nothing, so he sees nothing.
        if (Camera.Main is null or { Far: <= 1 })
            SeeNothing();
        else if (Physics.Ray(from, direction, viewDistance, layerContainingObjects) is { } hit)
            See(hit.Object, hit.Point);
        else
            See(null, default);
    }

    /// <summary>Forgets everything in view, so that the use button does nothing.</summary>
    public void SeeNothing()
    {
        objectUnderView = null;
        observingPoint = default;
        doorScript = null;
        Rest(ref itemPlacer, null);
        Rest(ref interactableItem, null);
        Choose(Use.Nothing);
    }

    void See(SceneObject? seen, Vector3 point)
    {
        if (ShelterAhead() is { } shelter)
        {
            (objectUnderView, observingPoint, doorScript) = (shelter, point, null);
            Rest(ref itemPlacer, null);
            Rest(ref interactableItem, null);
            Choose(Use.Hide);
            return;
        }
        objectUnderView = seen;
        observingPoint = point;
        var door = seen?.InParents<DoorManual>();
        doorScript = door is { isInteractable: true, Enabled: true } ? door : null;
        Rest(ref itemPlacer, seen?.Get<ItemPlacer>() ?? LockThatHeCanOpen());
        var canApply = itemPlacer != null && Takes(itemPlacer);
        var item = canApply || seen == null ? null : ItemIn(seen);
        var use = canApply ? Use.Apply : Decide(seen, item);
        if (use is Use.Nothing or Use.Hide && BesideCrosshair() is { } small)
            (objectUnderView, item, use) = (small.Object, small, Use.Thing);
        Rest(ref interactableItem, item);
        Choose(use);
    }

    /// <summary>If the player has to hide, returns the hiding place that he is looking at, even if a small thing such as the radio
    /// is in front of it. Doors and walls do hide it from him.</summary>
    SceneObject? ShelterAhead()
    {
        const float JustBehind = 0.01f;
        if (hiding == null || !HidingSpot.IsSought)
            return null;
        var things = Layers.Mask(Constant.LAYER.ITEMS, Constant.LAYER.INTERACTABLE);
        var (from, direction) = GetViewFromCamera();
        direction = Vector3.Normalize(direction);
        var left = viewDistance;
        while (left > 0 && Physics.Ray(from, direction, left, layerContainingObjects) is { } hit)
        {
            if (hiding.CanHideIn(hit.Object))
                return hit.Object;
            if ((things & 1 << hit.Object.Layer) == 0 || IsDoor(hit.Object) || hit.Object.InParents<InteractableDoor>() != null)
                return null;
            // Looks on from just inside this thing, because a ray ignores the thing that it begins in.
            from = hit.Point + direction * JustBehind;
            left -= hit.Distance + JustBehind;
        }
        return null;
    }

    /// <summary>Returns the lock of the door that he is looking at if he holds the key, so that he needn't aim at the lock itself.
    /// Anything that hangs in front of the lock comes first.</summary>
    ItemPlacer? LockThatHeCanOpen()
    {
        if (!Hub.inventoryManager.currentItem.Exists())
            return null;
        if (Padlock is not { } padlock)
            return null;
        var (from, _) = GetViewFromCamera();
        var middle = padlock.objectCollider.Exists() ? padlock.objectCollider.WorldBounds.Center : padlock.Position;
        var first = Physics.Ray(from, middle - from, viewDistance, layerContainingObjects)?.Object.Get<ItemPlacer>();
        return first != null && Takes(first) ? first : null;
    }

    /// <summary>Returns the item nearest to the crosshair, so that he needn't aim exactly.
    /// Used only if there is nothing else to use, or only a place to hide in that he doesn't need now.</summary>
    InteractableItem? BesideCrosshair()
    {
        var (from, direction) = GetViewFromCamera();
        direction = Vector3.Normalize(direction);
        InteractableItem? best = null;
        var nearest = Generosity;
        var things = layerContainingObjects & Layers.Mask(Constant.LAYER.ITEMS, Constant.LAYER.INTERACTABLE);
        var count = Physics.InSphere(from, viewDistance, around, things);
        foreach (var shape in around.AsSpan(0, count))
        {
            if (!IsCollectableItem(shape.Object))
                continue;
            var middle = shape.WorldBounds.Center;
            var ahead = Vector3.Dot(middle - from, direction);
            var passing = from + direction * ahead;
            var gap = Vector3.Distance(shape.Nearest(passing), passing);
            if (ahead <= 0 || gap >= nearest || !IsInSight(shape, from, middle) || ItemIn(shape.Object) is not { CanBeUsed: true } item)
                continue;
            (best, nearest) = (item, gap);
        }
        return best;
    }

    bool IsInSight(Collider shape, Vector3 from, Vector3 middle) =>
        Physics.Ray(from, middle - from, viewDistance, layerContainingObjects) is { } hit && hit.Object == shape.Object;

    static InteractableItem? ItemIn(SceneObject seen)
    {
        InteractableItem? item = seen.Get<ItemCollection>() ?? HidingSpot.At(seen)?.Offers;
        if (item is ItemCollection thing)
            TakeLevelValues(thing);
        else
            // Looking at the open casement of a window counts as looking at the window.
            item = seen.Get<EnvironmentInteractable>() ?? seen.InParents<InteractableDoor>();
        return item is { isInteractable: true } ? item : null;
    }

    /// <summary>If the level has its own settings for items of this name, copies them to the item.</summary>
    static void TakeLevelValues(ItemCollection item)
    {
        if (
            Hub.levelSpawner.currentLevelObject?.CheckForLevelBasedItem(item.itemName) is not { isUseForLevelItem: true } wanted
            || wanted == item
        )
            return;
        item.TakeItemValuesFrom(wanted);
        Log.Write("Values Are Copied From Level Item !");
    }

    /// <summary>Tells the previous object that he is no longer looking at it, and the next one that he is.</summary>
    static void Rest<T>(ref T? on, T? next)
        where T : InteractableItem
    {
        // After an object has been used, it must be told again that he is looking at it.
        if (on == next && next is null or { isDetected: true })
            return;
        if (on != next && on.Exists())
            on.OnDetected(false);
        on = next;
        next?.OnDetected(true);
    }

    // -- using what he sees

    /// <summary>Items that can be taken come first; the doors of the furniture that holds them come last.</summary>
    protected virtual Use Decide(SceneObject? seen, InteractableItem? item)
    {
        if (item is ItemCollection { CanBeUsed: true })
            return Use.Thing;
        var use = Use.Nothing;
        if (seen != null)
            use =
                hiding?.CanHideIn(seen) == true ? Use.Hide
                : item is { CanBeUsed: true } ? Use.Thing
                : IsTeacher(seen) && HoldsMissile ? Use.Throw
                : doorScript != null ? Use.Door
                : Use.Nothing;
        // A closed wardrobe may hide what he was sent for. If he looks at the wardrobe, that thing's own button appears.
        var target = seen == null ? null : HidingSpot.At(seen)?.SentFor;
        ownButton = ThingButton.Before(target?.Position ?? observingPoint, hasRival: use != Use.Nothing);
        return ownButton != null ? Use.OwnButton : use;
    }

    bool HoldsMissile => Hub.inventoryManager.currentItem is { } held && held.Exists() && IsObjectHitable(held.Object);

    static bool Takes(ItemPlacer target)
    {
        target.CheckDependency(Hub.inventoryManager.currentItem, out var isWanted);
        return isWanted;
    }

    void Choose(Use use)
    {
        Use = use;
        if (use != Use.OwnButton)
            ownButton = null;
        Show(canUse: use is not (Use.Nothing or Use.OwnButton), isAimed: use != Use.Nothing);
        Outline(
            use switch
            {
                Use.Apply => itemPlacer!.Object,
                Use.Thing => interactableItem!.Object,
                Use.Hide => hiding!.currentHidingSpot!.thing,
                Use.Door => doorScript!.Object,
                _ => null,
            }
        );
    }

    protected virtual void Show(bool canUse, bool isAimed)
    {
        Screen.Toggle_Interact_Btn(canUse);
        Screen.ChangeCrossHairToHighlightedMode(isAimed);
    }

    /// <summary>Returns whether the E key currently presses this object's own button.</summary>
    public bool GivesWayTo(ThingButton button) => ownButton == button;

    /// <summary>Called when the use button is pressed. Does what the button says, if that is still possible.</summary>
    public virtual void Press()
    {
        switch (Use)
        {
            case Use.Apply:
                var wasLocked = doorScript is { isLocked: true };
                playerController?.itemsHolder.ApplyItem();
                // A player who unlocks a door wants it open.
                if (wasLocked && doorScript is { isLocked: false } unlocked)
                    unlocked.InterActDoor();
                break;
            case Use.Thing when interactableItem is { CanBeUsed: true, Object.ActiveInScene: true } item:
                item.OnInteraction();
                break;
            case Use.Hide:
                hiding!.HidePlayer();
                break;
            case Use.Throw:
                playerController?.itemsHolder.ThrowCurrentItem();
                break;
            case Use.Door when doorScript.Exists():
                doorScript.InterActDoor();
                break;
        }
        // Looks again, because the object that he has used may be gone by now, or may do something else next time.
        if (isCheckingWithView && IsRunning)
            Look();
    }

    void Outline(SceneObject? thing)
    {
        if (thing == outlined)
            return;
        Paint(outlined, Color.Clear);
        Paint(outlined = thing, outline);

        static void Paint(SceneObject? thing, Color color)
        {
            if (!thing.Exists())
                return;
            foreach (var model in thing.AllInChildren<Model>())
                model.Highlight = color;
        }
    }
}
