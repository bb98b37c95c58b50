/// <summary>Counts down to an ad and then moves on to the next scene.</summary>
public class Commercialbreak : Component
{
    /// <summary>The next scene; the caller sets it before it shows the screen.</summary>
    public SceneNames currentScene;

    [Required]
    public Label countdownText = null!;

    /// <summary>The announcement of the ad, and the cover that hides the screen at the end.</summary>
    [Required]
    public SceneObject displayingText = null!,
        waitingBg = null!;

    protected override void OnEnabled()
    {
        Constant.LogDesignEvent("Commercial Break: Shown:" + Scenes.Active);
        Run(Break());
    }

    IEnumerator<Wait> Break()
    {
        for (var count = 3; count >= 0; count--)
        {
            countdownText.Text = count.ToString();
            yield return Wait.Seconds(1);
        }
        yield return Wait.Seconds(0.2f);
        displayingText.Active = false;
        countdownText.Text = "Displaying AD";
        yield return Wait.Seconds(0.4f);
        showad();
        yield return Wait.Seconds(1.2f);
        countdownText.Text = "Displayed";
        yield return Wait.Seconds(0.3f);
        waitingBg.Active = true;
        yield return Wait.Seconds(0.7f);
        LoadScene();
    }

    public void showad() => MediationHandler.Instance?.ShowAd();

    public void LoadScene() => currentScene.Load();
}
