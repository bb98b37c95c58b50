/// <summary>A door that shows its button only to a player who has the tool for it.</summary>
public class DoorOpenByCrowBar : Interactable
{
    public int DependencyObjectId;
    public bool pinPlaced;

    /// <summary>
    /// Asks the manager afresh each time, so a key gained after the start counts. Without a manager
    /// the answer is false.
    /// </summary>
    bool HasTool => gameManager?.hasKey(DependencyObjectId) == true;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER_CAM || gameManager is not { } hub)
            return;
        // The camera is noted even if the player lacks the tool.
        hub.playerCam = other.Object;
        if (HasTool)
            Offer(true);
    }

    protected override void ContactEnded(Collider other)
    {
        // Once pinPlaced is set, walking away no longer hides the button.
        if (other.Tag == Constant.TAG.PLAYER_CAM && !pinPlaced)
            Offer(false);
    }

    public override void OnInteraction()
    {
        if (!HasTool || !interactionBtn.Exists())
            return;
        interactionBtn.Active = false;
        if (interactionBtn.Parent is { } panel)
            panel.Active = false;
    }

    protected override void Offer(bool on)
    {
        // The button's parent and first child are switched here, before the base class does its
        // share.
        interactionBtn?.Parent.Switch(on);
        interactionBtn?.Children.FirstOrDefault().Switch(on);
        base.Offer(on);
    }
}
