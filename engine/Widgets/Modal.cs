namespace Engine;

/// <summary>Marks what lies over the game and wants an answer. While one is shown, Escape presses a button in reach or does nothing at all.</summary>
/// <remarks>
/// It may come just as a key goes down for something else, and the second half of a double click was meant for the page before.
/// So it hears nothing until a person can have seen it. Neither does a scene that has just begun, nor what a page uncovers as it closes.
/// </remarks>
public sealed class Modal : Component
{
    const float SecondsToSee = 0.5f;
    const int Never = -1000;

    static int closedInStep = Never;

    int shownInStep;

    /// <summary>It was not there a moment ago.</summary>
    public bool IsNew => HasJustCome(shownInStep);

    /// <summary>A page has closed a moment ago.</summary>
    internal static bool HasJustClosed => HasJustCome(closedInStep);

    /// <summary>The widget was not there a moment ago, or lies on a page or in a scene that was not, or was covered.</summary>
    internal static bool IsTooNew(SceneObject? widget)
    {
        if (widget == null)
            return false;
        var button = widget.Get<Button>();
        return HasJustCome(Scenes.BegunInStep)
            // The tools of the game work on: he may need them in a hurry.
            || HasJustClosed && button is not { ClicksAtOnce: true }
            || button is { MustBeSeen: true } && HasJustCome(button.ChangedInStep)
            || widget.InParents<Modal>() is { IsRunning: true, IsNew: true };
    }

    /// <summary>By steps, since neither a stopped clock nor an ad may hold it up.</summary>
    static bool HasJustCome(int inStep) => (Time.Step - inStep) * Time.RealDelta < SecondsToSee;

    protected internal override void OnEnabled() => shownInStep = Time.Step;

    protected internal override void OnDisabled() => closedInStep = Time.Step;

    internal static void Reset() => closedInStep = Never;
}
