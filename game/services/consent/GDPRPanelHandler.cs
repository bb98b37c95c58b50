/// <summary>Asks about privacy on the very first run.</summary>
public class GDPRPanelHandler : Component
{
    /// <summary>The object that starts the analytics service.</summary>
    [Required]
    public SceneObject mGameAnalytics = null!;

    /// <summary>If set, this object is switched on when the player declines.</summary>
    public SceneObject? tapdaqHandler;

    [Required]
    public SceneObject GDPR_Panel = null!;

    public string privacyPolicyURL = "privacy";

    protected override void OnStart()
    {
        var isFirstRun = !PreferenceManager.GetIsPrivacyPolicyShown();
        // On the first run the analytics object is on before the player has answered. On later
        // runs it follows the stored answer, so a player who declined starts with it off.
        mGameAnalytics.Active = isFirstRun || PreferenceManager.GetIsPrivacyPolicyAccepted();
        if (!isFirstRun)
            return;
        Constant.LogDesignEvent("GDPRPanel:Show");
        GDPR_Panel.Active = true;
    }

    public void OnPrivacyPolicy()
    {
        Constant.LogDesignEvent("GDPRPanel:PrivacyPolicy");
        Links.Open(privacyPolicyURL);
    }

    public void OnAccept()
    {
        Constant.LogDesignEvent("GDPRPanel:Accept");
        Answer(accepted: true);
    }

    public void OnDecline()
    {
        Constant.LogDesignEvent("GDPRPanel:Decline");
        // OnStart has switched this object on for the first run, so declining has to switch it off
        // again within the same session.
        mGameAnalytics.Active = false;
        tapdaqHandler.Switch(true);
        Analytics.Stop();
        Answer(accepted: false);
    }

    void Answer(bool accepted)
    {
        PreferenceManager.SetIsPrivacyPolicyAccepted(accepted ? 1 : 0);
        // The panel counts as shown only once it is answered. If the player quits while it is
        // open, OnStart asks again next time.
        PreferenceManager.SetIsPrivacyPolicyShown(1);
        Object.Active = false;
    }
}
