namespace Engine;

/// <summary>Marks what lies over the game and wants an answer. While one is shown, Escape presses a button in reach or does nothing at all.</summary>
/// <remarks>
/// It may come just as a key goes down for something else, and the second half of a double click was meant for the page before.
/// So it hears nothing until a person can have seen it, and neither does a scene that has just begun.
/// </remarks>
public sealed class Modal : Component
{
    const float SecondsToSee = 0.5f;

    int shownInStep;

    /// <summary>It was not there a moment ago.</summary>
    public bool IsNew => HasJustCome(shownInStep);

    /// <summary>The widget was not there a moment ago, or lies on a page or in a scene that was not.</summary>
    internal static bool IsTooNew(SceneObject? widget) =>
        widget != null
        && (
            HasJustCome(Scenes.BegunInStep)
            || widget.Get<Button>() is { MustBeSeen: true } button && HasJustCome(button.ShownInStep)
            || widget.InParents<Modal>() is { IsRunning: true, IsNew: true }
        );

    /// <summary>By steps, since neither a stopped clock nor an ad may hold it up.</summary>
    static bool HasJustCome(int inStep) => (Time.Step - inStep) * Time.RealDelta < SecondsToSee;

    protected internal override void OnEnabled() => shownInStep = Time.Step;
}
