namespace Engine;

/// <summary>Marks what lies over the game and wants an answer. While one is shown, Escape presses a button in reach or does nothing at all.</summary>
/// <remarks>One that comes by itself may do so just as a key goes down for something else. So it hears nothing until a person can have seen it.</remarks>
public sealed class Modal : Component
{
    const float SecondsToSee = 0.5f;

    int shownInStep;
    bool cameByItself;

    /// <summary>It was not there a moment ago, and nobody called it.</summary>
    public bool IsNew => cameByItself && (Time.Step - shownInStep) * Time.RealDelta < SecondsToSee;

    /// <summary>The widget lies on such a page.</summary>
    internal static bool IsTooNew(SceneObject? widget) => widget?.InParents<Modal>() is { IsRunning: true, IsNew: true };

    protected internal override void OnEnabled()
    {
        shownInStep = Time.Step;
        cameByItself = !Input.IsPressing || Rhythm.HasJustBegun;
    }
}
