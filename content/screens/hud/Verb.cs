using Gloomhall_5;

namespace Content.Screens;

/// <summary>Says on the use button what it does with the thing in view.
/// If that is only to rattle a padlock, and there is a lock pick in his school bag, he is reminded of it.</summary>
sealed class Verb : Component
{
    const string Rattles = "Rattle";

    bool wasLocked;

    protected override void OnFrame()
    {
        if (HUD.Eyes is not { } eyes)
            return;
        var verb = Says(eyes);
        var isLocked = verb == Rattles;
        if (isLocked && !wasLocked && HasForgottenHisPick(eyes))
            Economy.Say("Locked! Press I: there is a lock pick in your bag");
        wasLocked = isLocked;
        // The button keeps its text while it fades away.
        if (verb != null && Get<Label>() is { } label && label.Text != verb)
            label.Text = verb;
    }

    /// <summary>Whether a lock pick in his bag would open what he is looking at. A lesson about locks says so itself.</summary>
    static bool HasForgottenHisPick(InteractionWithView eyes) =>
        eyes.Padlock?.dependencyItems.Contains(ItemName.LOCKPICK) == true
        && InventoryList.instance?.localInventory.GetItemCount(ItemName.LOCKPICK) > 0
        && !GameManager.Instance!.inventoryManager.IsItemInInventory(ItemName.LOCKPICK)
        && TutorialsHandler.instance is not { IsTeaching: true };

    static string? Says(InteractionWithView eyes) =>
        eyes.Use switch
        {
            Use.Apply => "Use it",
            Use.Steal => "Steal",
            Use.Throw => "Throw",
            Use.Hide => "Hide",
            Use.Door => Opens(eyes.doorScript!.isOpen, eyes.doorScript.HoldsHim),
            Use.Thing => eyes.interactableItem switch
            {
                ItemCollection => "Take",
                OpenableThing thing => Opens(thing.isDoorOpen),
                InteractableDrawer drawer => Opens(drawer.isDrawerOpen),
                CageDoorInteraction cage => Opens(cage.isOpen, cage.isLocked),
                _ => "Use",
            },
            _ => null,
        };

    /// <summary>A locked door only rattles: the key goes into its padlock, not into the door.</summary>
    static string Opens(bool isOpen, bool isLocked = false) =>
        isOpen ? "Close"
        : isLocked ? Rattles
        : "Open";
}
