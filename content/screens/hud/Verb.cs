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
        if (verb != null && Get<Label>()!.Text != verb)
            Say(verb);
    }

    /// <summary>Writes the verb on the button, and makes the button as wide as that needs. Its left end stays beside the crosshair.</summary>
    void Say(string verb)
    {
        const float Shortest = 120,
            Ends = 12;
        var label = Get<Label>()!;
        label.Text = verb;
        var word = Get<Rect>()!;
        var wider = new Vector2(MathF.Max(Shortest, label.TextWidth + Ends) - word.SizeDelta.X, 0);
        var button = Object.Parent!;
        word.SizeDelta += wider;
        button.Get<Rect>()!.SizeDelta += wider;
        button.Get<Rect>()!.AnchoredPosition += wider / 2;
        button.Child("Key")!.Get<Rect>()!.AnchoredPosition -= wider / 2;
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
            Use.Apply => eyes.itemPlacer is Padlock padlock ? padlock.Verb : "Use it",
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
