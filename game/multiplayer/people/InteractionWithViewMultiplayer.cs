namespace Gloomhall_5;

/// <summary>The eyes of a person in a match: they know gift boxes too, and tell the other player of each door that is used.</summary>
public class InteractionWithViewMultiplayer : InteractionWithView
{
    InteractableMultiplayer? box;

    public GameManagerMultiplayer gameManagerMultiplayer => GameManagerMultiplayer.Instance!;
    MultiplayerUIController Screens => gameManagerMultiplayer.mUIControllerMultiplayer;

    /// The other player's copy has no eyes here; the controls open those of one's own.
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

    /// Nobody hides or jumps in a match, so no wardrobe and no window offers itself.
    static bool StaysShut(SceneObject seen) =>
        HidingSpot.At(seen) != null || seen.InParents<InteractableDoor>() is { itemName: ItemName.WINDOWS };

    public override void Press()
    {
        if (Use == Use.Steal)
            box!.onCollection();
        // Told first, since the use may use it up.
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
