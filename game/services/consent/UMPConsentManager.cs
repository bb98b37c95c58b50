/// <summary>The game's gateway to the consent service.
/// It asks the privacy question where that is needed, and passes the answer to its listeners in the next frame.</summary>
/// <remarks>Listeners receive the number of a <see cref="ConsentState"/>.
/// An error counts as unknown, so that no listener waits for ever.</remarks>
public class UMPConsentManager : Component
{
    public delegate void ConsentCallback(int consentStatus);

    const int Nothing = -1;

    public static UMPConsentManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    public static event ConsentCallback? consentCallback;

    /// <summary>Covers the screen while the consent service works. `ConsentGate.DisableLoading` hides it again.</summary>
    [Required]
    public SceneObject loadingScreen = null!;

    /// Called with the new status after the player has changed his answer in the settings.
    ConsentCallback? consentUpdatedCallback;

    /// <summary>The status to report in the next frame.</summary>
    protected int _consentValue = Nothing;

    bool canInvokeCallback,
        canInvokeWithdrawCallback;

    protected static int Status => (int)Consent.State;

    /// <summary>The status to report if there is nothing to ask.</summary>
    protected virtual int Settled => (int)ConsentState.Obtained;

    protected override void OnWake() => Instance = Scenes.KeepFirst(Instance, this);

    protected override void OnFrame()
    {
        var value = _consentValue;
        if (canInvokeCallback)
        {
            canInvokeCallback = false;
            _consentValue = Nothing;
            Tell(value);
        }
        if (!canInvokeWithdrawCallback)
            return;
        var waiting = consentUpdatedCallback;
        canInvokeWithdrawCallback = false;
        consentUpdatedCallback = null;
        _consentValue = Nothing;
        waiting?.Invoke(value);
    }

    protected virtual void Tell(int status) => consentCallback?.Invoke(status);

    void Deliver(int status)
    {
        _consentValue = status;
        canInvokeCallback = true;
    }

    /// Logs a step, and its error if there is one. Returns whether there was an error.
    static bool Failed(string step, string? error)
    {
        Log.Write("KX >> " + step);
        if (error != null)
            Log.Warn($"KX >> {step} errorCode : 1, message : {error}");
        return error != null;
    }

    // -- asking

    public void GetConsent()
    {
        Log.Write("KX >> GetConsent");
        loadingScreen.Active = true;
        Consent.Update(OnConsentInfoUpdated);
    }

    void OnConsentInfoUpdated(string? error)
    {
        if (error != null)
        {
            Log.Warn("KX >> OnConsentInfoUpdated, error: " + error);
            Deliver(0);
            return;
        }
        Log.Write("KX >> OnConsentInfoUpdated, status: " + Consent.State);
        if (Consent.AllowsAds)
            Deliver(Settled);
        else if (Consent.HasForm)
            LoadForm(isWithdrawing: false);
        else
            Deliver(0);
    }

    public void LoadConsentForm() => LoadForm(isWithdrawing: true);

    void LoadForm(bool isWithdrawing) => Consent.LoadForm(error => OnLoadFormCallback(error, isWithdrawing));

    void OnLoadFormCallback(string? error, bool isWithdrawing)
    {
        if (Failed(nameof(OnLoadFormCallback), error))
            Deliver(0);
        else if (Consent.State == ConsentState.Required)
            Consent.ShowForm(OnFormDismissed);
        // At every start two consent gates call this manager. Once one of them has an answer, the other must not ask again.
        else if (Consent.State == ConsentState.Obtained && isWithdrawing)
            Consent.ShowForm(OnPrivacyFormDismissed);
        else
            Deliver(Status);
    }

    void OnFormDismissed(string? error) => Deliver(Failed(nameof(OnFormDismissed), error) ? 0 : Status);

    // -- withdrawing consent

    /// <param name="_consentUpdatedCallback">Called after the new answer,
    /// at once if there is no consent to withdraw, and never after an error.</param>
    public void WihtdrawConsent(ConsentCallback? _consentUpdatedCallback)
    {
        Log.Write("KX >> WihtdrawConsent, status : " + Consent.State);
        if (Consent.State != ConsentState.Obtained)
        {
            Log.Write("KX >> consent not provided, no need to revoke.");
            _consentUpdatedCallback?.Invoke(_consentValue);
            return;
        }
        consentUpdatedCallback = _consentUpdatedCallback;
        Consent.ShowFormIfRequired(OnWithdrawFormDismissed);
    }

    void OnWithdrawFormDismissed(string? error)
    {
        if (Failed(nameof(OnWithdrawFormDismissed), error))
            return;
        if (Consent.HasForm)
            LoadConsentForm();
        else
            Consent.ShowForm(OnPrivacyFormDismissed);
    }

    void OnPrivacyFormDismissed(string? error)
    {
        if (Failed(nameof(OnPrivacyFormDismissed), error))
            return;
        _consentValue = Status;
        canInvokeWithdrawCallback = true;
    }
}
