/*
 * Loads the next scene while a bar fills, then resets the game states and removes itself.
 */
namespace PullTheString;

/// <summary>Hides the change of scenes behind a progress bar.</summary>
public class LoadingPopup : PopupBase
{
    [Required]
    public Image fillerImage = null!;
    public float fillAmount;
    public float fillerSpeed = 1;

    protected override void OnStart()
    {
        fillerImage.FillAmount = 0;
        // Keeps the popup, and with it the running routine, alive while the scenes change.
        Scenes.Keep(Object);
        Run(Load());
    }

    IEnumerator<Wait> Load()
    {
        yield return Wait.Seconds(1);
        var states = GameStateManager.Instance!;
        var loading = states.LoadSceneAsync(Utilities.nextSceneToLoadPath);
        while (fillAmount < 1)
        {
            yield return Wait.EndOfFrame;
            fillAmount += Time.Delta * fillerSpeed;
            fillerImage.FillAmount = fillAmount;
            // Hurries the bar once the scene is ready: from half full, it needs only 0.05 seconds
            // more.
            if (loading.IsDone && fillerSpeed < 2)
                fillerSpeed = 10;
        }
        yield return Wait.Seconds(1);
        // Comes before StartAfresh, which raises no event, so that listeners such as the music
        // hear of the change.
        if (Utilities.nextSceneToLoadPath == Utilities.GameplayScene)
            states.ChangeGameState(GameState.GAMEPLAY);
        states.StartAfresh();
        Object.Destroy();
    }
}
