/// <summary>A door of the house.</summary>
public class DoorManual : Component
{
    public SceneObject? footStepTargetTransform;

    /// <summary>The player can use it.</summary>
    public bool isInteractable = true;

    bool isOffered;

    /// <summary>Offers it on the interact button, or takes the offer back.</summary>
    public virtual void Toggle_PlayerDoorActivity(bool b)
    {
        if (GameManager.Instance?.mhud is not { } hud) return;
        hud.Toggle_Interact_Btn(b);
        if (b == isOffered) return;
        isOffered = b;
        if (b) hud.interactButton?.OnClick.AddListener(InterActDoor);
        else hud.interactButton?.OnClick.RemoveListener(InterActDoor);
    }

    public virtual void InterActDoor() { }
}
