using Gloomhall_5;

namespace Content.Screens;

/// <summary>Says what the button beside the pockets does with the thing in his hands.</summary>
sealed class ThrowsOrDrops : Component
{
    protected override void OnFrame()
    {
        // The button keeps its text while it fades away.
        if (GameManager.Instance?.inventoryManager.currentItem is not { IsDestroyed: false } held)
            return;
        var verb = held.isLargeObject ? "Drop" : "Throw";
        if (Get<Label>() is { } label && label.Text != verb)
            label.Text = verb;
    }
}
