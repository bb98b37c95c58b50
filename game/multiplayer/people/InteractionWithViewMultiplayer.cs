namespace Gloomhall_5;

/// <summary>The eyes of a person in a match: they know gift boxes too, and tell the other player of each door that is used.</summary>
public class InteractionWithViewMultiplayer : InteractionWithView
{
    InteractableMultiplayer? box;
    Action? tellDoor;

    public GameManagerMultiplayer gameManagerMultiplayer => GameManagerMultiplayer.Instance!;
    MultiplayerUIController Screens => gameManagerMultiplayer.mUIControllerMultiplayer;

    public bool SeesGiftBox => box != null;

    /// The other player's copy has no eyes here; the controls open those of one's own.
    protected override void OnStart() { }

    public override void Toggle_CheckingWith_View(bool b)
    {
        tellDoor ??= TellDoor;
        NullifyDoor();
        SeeMore(null);
        Screens.DoorOpenCloseButton.OnClick.RemoveListener(tellDoor);
        if (b)
            Screens.DoorOpenCloseButton.OnClick.AddListener(tellDoor);
        base.Toggle_CheckingWith_View(b);
    }

    /// Heard before the door's own listener, which may use it up.
    void TellDoor()
    {
        if (doorScript is { isDetected: true, isInteractable: true, isLocked: false } door)
            Get<ControlsAdapter>()!.interactWithDoorLocal(door.Name);
    }

    protected override void SeeMore(SceneObject? seen)
    {
        var now = seen?.Get<InteractableMultiplayer>();
        if (box != null && box != now)
        {
            box.GiftBoxDetected(false);
            Screens.Toggle_Interact_Btn(doorScript != null || interactableItem != null);
        }
        box = now;
        if (box == null)
            return;
        HighlightCrosshair(true);
        Screens.Toggle_Interact_Btn(true);
        box.GiftBoxDetected(true);
    }

    protected override void HighlightCrosshair(bool on) => Screens.ChangeCrossHairToHighlightedModeMultiplayer(on);
}
