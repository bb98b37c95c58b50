/// <summary>Asks about privacy on the very first run. The game's clock stands still until the player answers.</summary>
public class GDPRPanelHandler : Component
{
    /// <summary>Carries what starts the analytics service.</summary>
    public SceneObject? mGameAnalytics;

    /// <summary>Switched on when the player declines.</summary>
    public SceneObject? tapdaqHandler;

    public SceneObject? GDPR_Panel;
    public string privacyPolicyURL = "";

    protected override void OnStart()
    {
        var isFirstRun = !PreferenceManager.GetIsPrivacyPolicyShown();
        Show(mGameAnalytics, isFirstRun || PreferenceManager.GetIsPrivacyPolicyAccepted());
        if (!isFirstRun)
            return;
        Constant.LogDesignEvent("GDPRPanel:Show");
        Show(GDPR_Panel, true);
        Time.Scale = 0;
    }

    public void OnPrivacyPolicy() => Constant.LogDesignEvent("GDPRPanel:PrivacyPolicy");

    public void OnAccept()
    {
        Constant.LogDesignEvent("GDPRPanel:Accept");
        Answer(accepted: true);
    }

    public void OnDecline()
    {
        Constant.LogDesignEvent("GDPRPanel:Decline");
        Show(mGameAnalytics, false);
        Show(tapdaqHandler, true);
        Answer(accepted: false);
    }

    void Answer(bool accepted)
    {
        Time.Scale = 1;
        PreferenceManager.SetIsPrivacyPolicyAccepted(accepted ? 1 : 0);
        PreferenceManager.SetIsPrivacyPolicyShown(1);
        Object.Active = false;
    }

    static void Show(SceneObject? what, bool on)
    {
        if (what.Exists())
            what.Active = on;
    }
}
