/*
 * Shows the saved number of coins and the level's goal, and turns a press of the pause button into
 * a change of game state. The coin label isn't refreshed by itself: UpdateUI has to be called when
 * the number changes.
 */
namespace PullTheString;

/// <summary>What is shown on top of a puzzle: the coins, the pause button and the goal.</summary>
public class HUDRavezedAve : Component
{
    public static HUDRavezedAve? instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public Label coinsTxt = null!,
        objectivesText = null!;

    [Required]
    public FadeGroup canvasGroup = null!;

    [Required]
    public SceneObject objectiveObj = null!;

    /// <summary>
    /// Set on waking, because Verdict already uses it in its OnStart.
    /// </summary>
    protected override void OnWake() => instance ??= this;

    protected override void OnStart() => UpdateUI();

    public void UpdateUI() => coinsTxt.Text = PreferenceHandler.coins.ToString();

    public void OnButtonClicked(string btnEvent)
    {
        SoundsManager.Click();
        if (btnEvent != "Pause")
            return;
        GAHandler.LogDesignEvent("Gameplay:PauseTap");
        GameStateManager.Instance!.ChangeGameState(GameState.PAUSED);
    }

    public void OnPausePressed() => OnButtonClicked("Pause");

    public void ShowObjective(string txt)
    {
        objectiveObj.Active = true;
        objectivesText.Text = txt;
    }

    /// <summary>
    /// The object stays active, so the pointer has to be turned off too, or the invisible buttons
    /// would still react.
    /// </summary>
    public void disableHUD()
    {
        canvasGroup.Alpha = 0;
        canvasGroup.TakesPointer = false;
    }
}
