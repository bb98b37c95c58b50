namespace Engine;

/// <summary>The privacy question over the whole window. Its design is in the content's template at the path below.</summary>
public sealed class ConsentForm : Interruption
{
    public const string Path = "Outside/Consent";

    Action<bool>? answered;

    /// <summary>Shows the question. If it is already open, the new caller gets the same answer.</summary>
    internal static void Open(Action<bool> answered) => (World.Find<ConsentForm>() ?? Open<ConsentForm>(Path)).answered += answered;

    public void Answer(bool granted) => Close(() => answered?.Invoke(granted));
}
