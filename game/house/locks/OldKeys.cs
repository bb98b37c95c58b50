using Gloomhall_5;

// Keys by number: the hub of the level keeps those that the player has.

/// <summary>A key that lies about, or what acts like one.</summary>
public class Collectable : Component
{
    /// <summary>The number of the key.</summary>
    public int ObjectID;

    public bool isFinaleObject;
    public GameManager? gameManager;

    protected override void OnStart() => gameManager = World.WithTag(Constant.TAG.MANAGER)?.Get<GameManager>();
    public virtual void onCollection() => gameManager?.AddKeyToInventory(ObjectID);
}

/// <summary>A lever that opens a secret door.</summary>
public class DoorLiver : Collectable
{
    public SceneObject? secretDoor, panel, interactionBtn;

    protected override void ContactBegan(Collider other) => Offer(other, true);
    protected override void ContactEnded(Collider other) => Offer(other, false);

    void Offer(Collider other, bool on)
    {
        if (other.Tag == Constant.TAG.PLAYER_CAM && interactionBtn.Exists()) interactionBtn.Active = on;
    }

    public override void onCollection()
    {
        if (interactionBtn.Exists()) interactionBtn.Active = false;
        if (panel.Exists()) Tween.Rotate(panel, new(-38, 0, 0), new() { Local = true });
        Later(nameof(openDoor), 1);
    }

    public void openDoor()
    {
        if (secretDoor.Exists()) Tween.Rotate(secretDoor, new(0, 90, 0), new() { Local = true });
    }
}

/// <summary>Gives the player a key as soon as it is there.</summary>
public class AddKeyForDoorOpen : Component
{
    public int keyId;

    protected override void OnStart() => World.Find<GameManager>()?.AddKeyToInventory(keyId);
}

/// <summary>A door that offers itself only to who has the tool for it.</summary>
public class DoorOpenByCrowBar : Interactable
{
    public int DependencyObjectId;
    public bool pinPlaced;

    bool HasTool => gameManager?.hasKey(DependencyObjectId) == true;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER_CAM || gameManager is not { } hub) return;
        hub.playerCam = other.Object;
        if (HasTool) Offer(true);
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER_CAM && !pinPlaced) Offer(false);
    }

    public override void OnInteraction()
    {
        if (!HasTool || !interactionBtn.Exists()) return;
        interactionBtn.Active = false;
        if (interactionBtn.Parent is { } panel) panel.Active = false;
    }

    void Offer(bool on)
    {
        if (!interactionBtn.Exists()) return;
        if (interactionBtn.Parent is { } panel) panel.Active = on;
        interactionBtn.Active = on;
        if (interactionBtn.ChildCount > 0) interactionBtn.Child(0).Active = on;
        if (interactionBtn.Get<Button>() is not { } button) return;
        button.OnClick.RemoveListener(OnInteraction);
        if (on) button.OnClick.AddListener(OnInteraction);
    }
}

/// <summary>A seal on a door or window, gone as soon as the player opens it.</summary>
public class MagicalSealController : Component
{
    public int index_;

    /// <summary>Set, the number is a door's; otherwise a window's.</summary>
    public bool isWindow;

    public DoorManual? door;
    public InteractableDoor? window;

    protected override void OnEnabled()
    {
        if (isWindow)
        {
            door = GameManager.Instance?.doorLockManager?.allDoors.ElementAtOrDefault(index_);
            door?.objectsToDisableOnOpen.Add(Object);
            door?.timeForDisableObjectsOnOpen.Add(0);
        }
        else
        {
            window = GameManager.Instance?.windowLockManager?.allWindows.ElementAtOrDefault(index_);
            window?.objectsToDisableOnOpen.Add(Object);
            window?.timeForDisableObjectsOnOpen.Add(0);
        }
    }
}
