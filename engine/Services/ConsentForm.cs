namespace Engine;

/// <summary>The privacy question over the whole window. Its look comes from content, at the path named here.</summary>
public sealed class ConsentForm : Interruption
{
    public const string Path = "Outside/Consent";

    Action<bool>? answered;

    /// <summary>Shows the question. Anything that asks for it while it is already open hears the same answer.</summary>
    internal static void Open(Action<bool> answered) => (World.Find<ConsentForm>() ?? Open<ConsentForm>(Path)).answered += answered;

    public void Answer(bool granted) => Close(() => answered?.Invoke(granted));
}
