/// <summary>Counts down to an ad and then goes on to the next scene.</summary>
public class Commercialbreak : Component
{
    public SceneNames currentScene;
    public Label? countText;
    public SceneObject? waitBG;

    protected override void OnEnabled() => Run(Break());

    IEnumerator<Wait> Break()
    {
        for (var count = 3; count >= 0; count--)
        {
            Say(count.ToString());
            yield return Wait.RealSeconds(1);
        }
        Say("Displaying AD");
        if (PreferenceManager.GetAdsStatus())
            MediationHandler.Instance?.ShowInterstitial();
        yield return Wait.RealSeconds(0);
        Say("Displayed");
        if (waitBG.Exists())
            waitBG.Active = true;
        Time.Scale = 1;
        currentScene.Load();
    }

    void Say(string text)
    {
        if (countText.Exists())
            countText.Text = text;
    }
}
