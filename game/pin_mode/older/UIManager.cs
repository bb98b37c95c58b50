namespace PullTheString;

/// <summary>Opens the popups at the end of a pin puzzle of the older kind, and restarts puzzles of either kind.</summary>
public class UIManager : Component
{
    public static UIManager? instance
    {
        get => field.IfExists();
        private set;
    }

    protected override void OnWake() => instance ??= this;

    public void showWinPanel() => MenusManager.Instance!.ShowLevelEnd(GameState.LEVEL_COMPLETE);

    public void showLevelLosePanel() => MenusManager.Instance!.ShowLevelEnd(GameState.LEVEL_FAILED);

    public void ReloadLevel() => Utilities.Load(Utilities.GameplayScene);
}
