/// <summary>The settings' copy of the privacy panel. The answer takes effect the next time the game starts.</summary>
public class GDPRInMenu : Component
{
    [Required]
    public SceneObject GDPR_Panel = null!;

    /// <summary>Tells the player that his answer has been saved.</summary>
    [Required]
    public Label ToastMessage = null!;

    public string privacyPolicyURL = "privacy";

    protected override void OnEnabled() => Tell("Show");

    public void OnPrivacyPolicy()
    {
        Tell("PrivacyPolicy");
        Links.Open(privacyPolicyURL);
    }

    public void OnAccept() => Answer("Accept", 1);

    public void OnDecline() => Answer("Decline", 0);

    void Answer(string answer, int accepted)
    {
        Tell(answer);
        PreferenceManager.SetIsPrivacyPolicyAccepted(accepted);
        ToastMessage.Object.Active = true;
        GDPR_Panel.Active = false;
    }

    static void Tell(string what) => Constant.LogDesignEvent("Menu:Settings:GDPRPanel:" + what);
}
