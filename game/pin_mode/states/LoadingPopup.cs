namespace PullTheString;

/// <summary>Changes scenes behind a curtain with a bar that fills. The next puzzle, or another try, is there at once and needs none.</summary>
public class LoadingPopup : PopupBase
{
    [Required]
    public Image fillerImage = null!;
    public float fillAmount;
    public float fillerSpeed = 1;

    /// <summary>Hidden at first.</summary>
    [Required]
    public SceneObject curtain = null!;

    static bool IsOnlyAnotherPuzzle =>
        Utilities.nextSceneToLoadPath == Utilities.GameplayScene && Scenes.Active == nameof(SceneNames.RaveZedAve);

    protected override void OnStart()
    {
        Scenes.Keep(Object);
        fillerImage.FillAmount = 0;
        curtain.Active = !IsOnlyAnotherPuzzle;
        Run(Load());
    }

    IEnumerator<Wait> Load()
    {
        if (curtain.Active)
            yield return Wait.Seconds(1);
        var states = GameStateManager.Instance!;
        var loading = states.LoadSceneAsync(Utilities.nextSceneToLoadPath);
        if (curtain.Active)
            yield return Wait.For(Run(FillBar(loading)));
        while (!loading.IsDone)
            yield return Wait.EndOfFrame;
        if (Utilities.nextSceneToLoadPath == Utilities.GameplayScene)
            states.ChangeGameState(GameState.GAMEPLAY);
        states.StartAfresh();
        Object.Destroy();
    }

    IEnumerator<Wait> FillBar(SceneLoading loading)
    {
        while (fillAmount < 1)
        {
            yield return Wait.EndOfFrame;
            fillAmount += Time.Delta * fillerSpeed;
            fillerImage.FillAmount = fillAmount;
            if (loading.IsDone && fillerSpeed < 2)
                fillerSpeed = 10;
        }
        yield return Wait.Seconds(1);
    }
}
