using Gloomhall_5;

namespace Content.Screens;

/// <summary>Says on the use button what it does with the thing in view.</summary>
sealed class Verb : Component
{
    protected override void OnFrame()
    {
        // The button keeps its text while it fades away.
        if (HUD.Eyes is not { } eyes || Says(eyes) is not { } verb || Get<Label>() is not { } label)
            return;
        if (label.Text != verb)
            label.Text = verb;
    }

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
        : isLocked ? "Rattle"
        : "Open";
}
