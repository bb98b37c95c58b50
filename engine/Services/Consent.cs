namespace Engine;

/// <summary>What is known about the player's consent. The game passes these values on as numbers, so their order matters.</summary>
public enum ConsentState
{
    Unknown,
    NotRequired,
    Required,
    Obtained,
}

/// <summary>How the privacy question behaves. Set by the settings file and by tests.</summary>
public sealed class ConsentSettings
{
    /// <summary>Whether the player has to be asked. No real ad is ever shown, so his answer changes nothing.</summary>
    public bool IsRequired;

    public bool HasForm = true;

    /// <summary>The error with which every request is answered, or null for none.</summary>
    public string? Error;

    /// <summary>Answers the form at once, for headless play. Null lets the player answer.</summary>
    public bool? Answer;
}

/// <summary>
/// Asks the privacy question, as a phone's consent service would. Its answer is kept
/// apart from the game's preferences. Each request is answered once, a moment later.
/// </summary>
public static class Consent
{
    const string Name = "consent.txt";
    const float Moment = 0.1f;

    public static ConsentSettings Settings { get; set; } = new();

    public static ConsentState State { get; private set; }

    /// <summary>What the player answered, or null before his first answer.</summary>
    public static bool? IsGranted { get; private set; }

    /// <summary>Raised when the player has answered, for the first time or again.</summary>
    public static event Action? Changed;

    public static bool AllowsAds => State is ConsentState.NotRequired or ConsentState.Obtained;
    public static bool HasForm => Settings.HasForm;

    /// <summary>Finds out whether the player has to be asked.</summary>
    public static void Update(Action<string?> answered) =>
        Answers.After(
            Moment,
            () =>
            {
                if (Settings.Error == null && State != ConsentState.Obtained)
                    State =
                        !Settings.IsRequired ? ConsentState.NotRequired
                        : IsGranted == null ? ConsentState.Required
                        : ConsentState.Obtained;
                answered(Settings.Error);
            }
        );

    public static void LoadForm(Action<string?> loaded) =>
        Answers.After(Moment, () => loaded(Settings.Error ?? (Settings.HasForm ? null : "There is no form")));

    /// <summary>Shows the question; the game stands still until it is answered.</summary>
    public static void ShowForm(Action<string?> dismissed)
    {
        if (Settings.Error is { } error)
            Answers.Post(() => dismissed(error));
        else if (Settings.Answer is { } answer)
            Answers.Post(() => Take(answer));
        else
            ConsentForm.Open(Take);

        void Take(bool granted)
        {
            State = ConsentState.Obtained;
            IsGranted = granted;
            KeptText.Write(Name, [KeyValuePair.Create("granted", granted ? "yes" : "no")]);
            Changed.Raise();
            dismissed(null);
        }
    }

    public static void ShowFormIfRequired(Action<string?> dismissed)
    {
        if (State == ConsentState.Required)
            ShowForm(dismissed);
        else
            Answers.Post(() => dismissed(Settings.Error));
    }

    internal static void Open()
    {
        Settings = new();
        State = ConsentState.Unknown;
        Changed = null;
        IsGranted = KeptText.Read(Name).TryGetValue("granted", out var said) ? said == "yes" : null;
    }
}
