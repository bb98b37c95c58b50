namespace Gloomhall_5;

/// <summary>The eyes of a player in a match. They also recognise gift boxes, and report each door he uses to the other player.</summary>
public class InteractionWithViewMultiplayer : InteractionWithView
{
    InteractableMultiplayer? box;

    public GameManagerMultiplayer gameManagerMultiplayer => GameManagerMultiplayer.Instance!;
    MultiplayerUIController Screens => gameManagerMultiplayer.mUIControllerMultiplayer;

    /// Doesn't start looking by itself: the other player's copy has no eyes here, and <see cref="ControlsAdapter"/> opens this player's.
    protected override void OnStart() { }

    protected override Use Decide(SceneObject? seen, InteractableItem? item)
    {
        var now = seen?.Get<InteractableMultiplayer>();
        if (now != box)
            box?.GiftBoxDetected(false);
        box = now;
        box?.GiftBoxDetected(true);
        return box != null ? Use.Steal
            : seen != null && StaysShut(seen) ? Use.Nothing
            : base.Decide(seen, item);
    }

    /// Nobody hides or jumps in a match, so wardrobes and windows can't be used.
    static bool StaysShut(SceneObject seen) =>
        HidingSpot.At(seen) != null || seen.InParents<InteractableDoor>() is { itemName: ItemName.WINDOWS };

    public override void Press()
    {
        if (Use == Use.Steal)
            box!.onCollection();
        // The other player is told first, because the door may no longer be in view once it has been used.
        if (Use == Use.Door && doorScript is { isLocked: false } door)
            Get<ControlsAdapter>()!.interactWithDoorLocal(door.Name);
        base.Press();
    }

    protected override void Show(bool canUse, bool isAimed)
    {
        Screens.Toggle_Interact_Btn(canUse);
        Screens.ChangeCrossHairToHighlightedModeMultiplayer(isAimed);
    }
}
