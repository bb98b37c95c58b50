/// <summary>A popup that leads to the privacy policy and the terms, and lets the player accept them.</summary>
public abstract class ConsentPopup : Component
{
    protected abstract ConsentGate? Gate { get; }

    protected abstract (Action? Accepted, Action? Privacy, Action? Terms, Action? Closed) Listeners { get; }

    protected abstract void Remember();

    public void AcceptBtnClicked()
    {
        Remember();
        Gate?.ShowSplashItems();
        Listeners.Accepted.Raise();
        ClosePopup();
    }

    public void PrivacyBtnClicked()
    {
        Links.Open(Gate!.PrivacyPolicyUrl);
        Listeners.Privacy.Raise();
    }

    public void TermsBtnClicked()
    {
        Links.Open(Gate!.TermsOfServiceUrl);
        Listeners.Terms.Raise();
    }

    public void ClosePopup()
    {
        Listeners.Closed.Raise();
        Object.Destroy();
    }
}
