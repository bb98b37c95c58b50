namespace Engine;

/// <summary>Marks a page that covers the game and wants an answer. While such a page is
/// shown, Escape presses a button within reach or does nothing at all.</summary>
/// <remarks>
/// The page may appear just as a key is pressed for something else, or between the two clicks of a double click. So it
/// ignores presses until the player has had time to see it. The same is true of a scene that has just begun, and of
/// everything uncovered by a page that has just closed.
/// </remarks>
public sealed class Modal : Component
{
    const float SecondsToSee = 0.5f;
    const int Never = -1000;

    static int closedInStep = Never;

    int shownInStep;

    /// <summary>True if the page has only just appeared.</summary>
    public bool IsNew => HasJustCome(shownInStep);

    /// <summary>True if a page has only just closed.</summary>
    internal static bool HasJustClosed => HasJustCome(closedInStep);

    /// <summary>True if a widget has only just appeared, alone or with its page or scene, or was covered until a moment ago.</summary>
    internal static bool IsTooNew(SceneObject? widget)
    {
        if (widget == null)
            return false;
        var button = widget.Get<Button>();
        if (button is { IsReadyAtOnce: true })
            return false;
        // A page that was already open when the scene behind it changed isn't new.
        return HasJustCome(Scenes.BegunInStep) && !Scenes.IsOlderThanScene(widget)
            // Buttons that click at once keep working, because the player may need them in a hurry.
            || HasJustClosed && button is not { ClicksAtOnce: true }
            || button is { MustBeSeen: true } && HasJustCome(button.ChangedInStep)
            || widget.InParents<Modal>() is { IsRunning: true, IsNew: true };
    }

    /// <summary>Whether what came up in this step is too new to have been seen. Steps go on even while game time stands still.</summary>
    static bool HasJustCome(int inStep) => (Time.Step - inStep) * Time.RealDelta < SecondsToSee;

    protected internal override void OnEnabled() => shownInStep = Time.Step;

    protected internal override void OnDisabled() => closedInStep = Time.Step;

    internal static void Reset() => closedInStep = Never;
}
