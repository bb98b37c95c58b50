namespace Gloomhall_5;

/// <summary>The player's eyes: ten times a second they decide what the one interact button does with the thing in the middle of the screen.</summary>
public class InteractionWithView : Component
{
    [Fresh]
    public SceneObject? objectUnderView;

    [Fresh]
    public InteractableItem? interactableItem;

    [Fresh]
    public ItemPlacer? itemPlacer;

    [Fresh]
    public DoorManual? doorScript;

    /// <summary>Where the eyes rest; things are laid down there.</summary>
    [Fresh]
    public Vector3 observingPoint;

    public int layerContainingObjects = Layers.Everything;
    public bool isCheckingWithView;

    /// <summary>Metres.</summary>
    public float viewDistance = 3;

    /// <summary>Game seconds between two looks.</summary>
    public float CheckingRoutineWait = 0.1f;

    public PlayerController? playerController;

    /// <summary>What is carried can be used on what the eyes rest on.</summary>
    [Fresh]
    public bool IsPlacerMatched;

    /// <summary>The button throws what is carried.</summary>
    [Fresh]
    public bool isDetected;

    /// <summary>The button uses this.</summary>
    [Fresh]
    public InteractableItem? currentlyDetectedItem;

    [Fresh]
    public bool canDetect = true;

    static readonly Color outline = "FFF6DC";

    Routine? checking;
    SceneObject? outlined;

    static GameManager? Hub => GameManager.Instance;
    protected static HUD? Screen => Hub?.mhud;

    public bool IsDetected => isDetected;

    protected override void OnStart()
    {
        playerController = Get<PlayerController>();
        Toggle_CheckingWith_View(true);
    }

    // A hidden player's eyes close; when he comes out they open again.
    protected override void OnEnabled()
    {
        if (isCheckingWithView)
            Toggle_CheckingWith_View(true);
    }

    public virtual void Toggle_CheckingWith_View(bool b)
    {
        isCheckingWithView = b;
        Stop(checking);
        if (b)
            checking = Run(CheckingRoutine());
        else
        {
            HighlightCrosshair(false);
            Outline(null);
        }
    }

    protected override void OnDisabled() => Outline(null);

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

    // -- what a thing is

    public bool IsCollectableItem(SceneObject seen) => seen.Get<ItemCollection>() != null;

    public bool IsPlacerItem(SceneObject seen) => seen.Get<ItemPlacer>() != null;

    public bool IsEnivronmentInteractable(SceneObject seen) => seen.Get<EnvironmentInteractable>() != null;

    public bool IsTeacher(SceneObject seen) => seen.Get<NeighbourController>() != null;

    public bool IsObjectHitable(SceneObject seen) => seen.Get<ItemHitReaction>() != null;

    public bool IsDoor(SceneObject seen) => seen.InParents<DoorManual>() != null;

    // -- one look

    void Look()
    {
        var (from, direction) = GetViewFromCamera();
        // While a film has the screen his own picture is dark, and he sees nothing.
        if (Camera.Main is { Far: <= 1 } || Physics.Ray(from, direction, viewDistance, layerContainingObjects) is not { } hit)
        {
            SeeNothing();
            return;
        }
        objectUnderView = hit.Object;
        observingPoint = hit.Point;
        SeeItem(hit.Object);
        SeePlacer(hit.Object);
        SeeDoor(hit.Object);
        if (IsTeacher(hit.Object))
            OnDetectedForThrow(Hub?.inventoryManager?.currentItem is { } item && item.Exists() && IsObjectHitable(item.Object));
        SeeMore(hit.Object);
        BindItem();
        Outline(Usable);
    }

    /// <summary>What a press of the button would act on.</summary>
    SceneObject? Usable =>
        IsPlacerMatched && itemPlacer.Exists() ? itemPlacer.Object
        : interactableItem.Exists() ? interactableItem.Object
        : doorScript is { isInteractable: true } door && door.Exists() ? door.Object
        : null;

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

    /// <summary>For matches, which know more kinds of things.</summary>
    protected virtual void SeeMore(SceneObject? seen) { }

    /// <summary>Lets go of all that the use button was bound to.</summary>
    public void SeeNothing()
    {
        Outline(null);
        HighlightCrosshair(false);
        observingPoint = default;
        if (objectUnderView != null)
        {
            Screen?.HideObjectInstruction();
            NullifyPickable();
            NullifyPlacer();
            NullifyDoor();
            OnDetectedForThrow(false);
            objectUnderView = null;
        }
        SeeMore(null);
    }

    void SeeItem(SceneObject seen)
    {
        InteractableItem? item = seen.Get<ItemCollection>();
        if (item is ItemCollection collectable)
            TakeLevelValues(collectable);
        else
            item = seen.Get<EnvironmentInteractable>();

        if (item != null)
            interactableItem = item;
        if (item is { isInteractable: true })
            HighlightCrosshair(true);
        else
            NullifyPickable();
    }

    /// <summary>The level may want something of every item of this name.</summary>
    static void TakeLevelValues(ItemCollection item)
    {
        if (
            Hub?.levelSpawner?.currentLevelObject?.CheckForLevelBasedItem(item.itemName) is not { isUseForLevelItem: true } wanted
            || wanted == item
        )
            return;
        item.TakeItemValuesFrom(wanted);
        Log.Write("Values Are Copied From Level Item !");
    }

    void SeePlacer(SceneObject seen)
    {
        if (seen.Get<ItemPlacer>() is not { } placer)
        {
            NullifyPlacer();
            return;
        }
        if (itemPlacer != placer)
            NullifyPlacer();
        itemPlacer = placer;
        placer.OnDetected(true);
        placer.CheckDependency(Hub?.inventoryManager?.currentItem, out IsPlacerMatched);
        if (IsPlacerMatched && placer.itemBehaviour is { } carried && carried.Exists())
        {
            carried.ToggleDetectionFalse();
            NullifyPickable();
            Screen?.ButtonForPlacer();
            isDetected = false;
        }
        HighlightCrosshair(IsPlacerMatched);
        Screen?.Toggle_Interact_Btn(IsPlacerMatched);
    }

    void SeeDoor(SceneObject seen)
    {
        if (seen.InParents<DoorManual>() is not { } door)
        {
            NullifyDoor();
            return;
        }
        if (doorScript != door)
            NullifyDoorExplicit(doorScript);
        doorScript = door;
        if (door.isInteractable)
        {
            door.Toggle_PlayerDoorActivity(true);
            HighlightCrosshair(true);
        }
        else
            NullifyDoor();
    }

    /// <summary>An item wins over the door it lies in.</summary>
    void BindItem()
    {
        if (interactableItem is not { } item || !item.Exists())
            return;
        NullifyDoor();
        canDetect = currentlyDetectedItem != item || !item.isDetected;
        HighlightCrosshair(true);
        Screen?.Toggle_Interact_Btn(true);
        if (!canDetect)
            return;
        if (currentlyDetectedItem.Exists() && currentlyDetectedItem != item)
            currentlyDetectedItem.OnDetected(false);
        item.OnDetected(true);
        currentlyDetectedItem = item;
    }

    // -- letting go of what was seen

    public void NullifyPickable()
    {
        HighlightCrosshair(false);
        if (currentlyDetectedItem.Exists())
            currentlyDetectedItem.OnDetected(false);
        currentlyDetectedItem = null;
        if (interactableItem.Exists())
            interactableItem.OnDetected(false);
        interactableItem = null;
    }

    public void NullifyPlacer()
    {
        IsPlacerMatched = false;
        HighlightCrosshair(false);
        if (itemPlacer is not { } placer)
            return;
        if (placer.Exists())
        {
            placer.OnDetected(false);
            Screen?.Toggle_PlacementBtn(false);
            placer.HideItemInfo();
        }
        else
            // It has done its job and is gone, and can't take the button with it.
            Screen?.Toggle_Interact_Btn(false);
        itemPlacer = null;
    }

    public void NullifyDoor()
    {
        NullifyDoorExplicit(doorScript);
        doorScript = null;
    }

    public void NullifyDoorExplicit(DoorManual? door)
    {
        if (door.Exists())
            door.Toggle_PlayerDoorActivity(false);
    }

    // -- throwing at the teacher

    public virtual void OnDetectedForThrow(bool b)
    {
        Screen?.Toggle_Interact_Btn(b);
        HighlightCrosshair(b);
        if (isDetected && !b)
            ToggleDetectionFalseForThrow();
        else if (!isDetected && b && playerController?.itemsHolder is { } hands)
        {
            Screen?.interactButton?.OnClick.AddListener(hands.ThrowCurrentItem);
            isDetected = true;
        }
    }

    public void ToggleDetectionFalseForThrow()
    {
        if (playerController?.itemsHolder is { } hands)
            Screen?.interactButton?.OnClick.RemoveListener(hands.ThrowCurrentItem);
        isDetected = false;
    }

    protected virtual void HighlightCrosshair(bool on) => Screen?.ChangeCrossHairToHighlightedMode(on);
}
