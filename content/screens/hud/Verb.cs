using Gloomhall_5;

namespace Content.Screens;

/// <summary>Says on the use button what it does with the thing in view.</summary>
sealed class Verb : Component
{
    protected override void OnFrame()
    {
        if (
            (GameManager.Instance?.playerController?.interactionWithView ?? GameManager.Instance?.multiplayerControlerAdpter?.view)
                is not { } eyes
            || Get<Label>() is not { } label
        )
            return;
        // While the button fades away it keeps its word.
        if (GameManager.Instance!.mhud?.interactButton is not { IsUsable: true })
            return;
        var verb =
            eyes.IsPlacerMatched ? "Use it"
            : eyes is InteractionWithViewMultiplayer { SeesGiftBox: true } ? "Steal"
            : eyes.isDetected ? "Throw"
            : eyes.interactableItem switch
            {
                ItemCollection => "Take",
                OpenableThing thing => Opens(thing.isDoorOpen, thing.ChockeyLocked_),
                InteractableDrawer drawer => Opens(drawer.isDrawerOpen),
                CageDoorInteraction cage => Opens(cage.isOpen, cage.isLocked),
                _ => eyes.doorScript is { } door && door.Exists() ? Opens(door.isOpen, door.isLocked) : "Use",
            };
        if (label.Text != verb)
            label.Text = verb;
    }

    /// <summary>A locked one only rattles: its padlock, not the door, takes the key.</summary>
    static string Opens(bool isOpen, bool isLocked = false) =>
        isOpen ? "Close"
        : isLocked ? "Rattle"
        : "Open";
}
