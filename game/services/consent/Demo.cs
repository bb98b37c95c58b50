/// <summary>For testing the consent popups: writes everything they do to the log, and can open the one for withdrawing consent.</summary>
public class Demo : ConsentPopupListener
{
    protected override void Hear(Step step) => Log.Write(step.Line);

    public void ShowWithdrawConsent() => CCPAHandler.Instance?.ShowConsentWithdrawPopup();
}
