namespace Engine;

/// <summary>Marks what lies over the game and wants an answer. While one is shown, Escape presses a button in reach or does nothing at all.</summary>
/// <remarks>It may come just as a key or the pointer goes down for something else. So it hears neither until a person can have seen it.</remarks>
public sealed class Modal : Component
{
    const float SecondsToSee = 0.5f;

    int shownInStep;

    public bool IsNew => (Time.Step - shownInStep) * Time.RealDelta < SecondsToSee;

    /// <summary>The widget lies on a page that was not there a moment ago.</summary>
    internal static bool IsTooNew(SceneObject? widget) => widget?.InParents<Modal>() is { IsRunning: true, IsNew: true };

    protected internal override void OnEnabled() => shownInStep = Time.Step;
}
