/// <summary>Keeps parts of the splash screen hidden until the privacy question is settled.
/// The first gate of each kind lives for the whole run.</summary>
public abstract class ConsentGate : Component
{
    /// <summary>The pages that its popups lead to.</summary>
    public string TermsOfServiceUrl = "terms",
        PrivacyPolicyUrl = "privacy";

    public SceneObject[] splashItems = [];

    public void ShowSplashItems()
    {
        foreach (var item in splashItems)
            item.Switch(true);
        splashItems = [];
    }

    public void DisableLoading() => UMPConsentManager.Instance?.loadingScreen.Switch(false);

    /// <summary>Keeps the first gate for the whole run; destroys any later one and returns false.</summary>
    protected bool Stays(ConsentGate? first)
    {
        if (first == null)
            Scenes.Keep(Object);
        else
        {
            Enabled = false;
            Object.Destroy();
        }
        return first == null;
    }
}
