namespace PullTheString;

/// <summary>Ends a pin puzzle of the older kind shortly after <see cref="isLevelCompleted"/> or <see cref="isPlayerCaught"/> becomes true.
/// If both are true, the player has won.</summary>
public class GameManager_Old : Component
{
    public static GameManager_Old? instance
    {
        get => field.IfExists();
        private set;
    }

    public bool isPrankDone,
        isLevelCompleted,
        isPlayerCaught,
        isJoryCaught;
    public float panelwaitTime = 3;
    public SceneObject[] Walls = [];

    bool isPaid,
        isPanelShown;

    protected override void OnWake() => instance ??= this;

    protected override void OnFrame()
    {
        if (isLevelCompleted && !isPaid)
            Pay();
        if (isPanelShown || !isLevelCompleted && !isPlayerCaught || (panelwaitTime -= Time.Delta) > 0)
            return;
        isPanelShown = true;
        if (isLevelCompleted)
            UIManager.instance!.showWinPanel();
        else
            UIManager.instance!.showLevelLosePanel();
    }

    /// Older levels pay twice what the newer ones do, because `MoveOnOneLevel` adds the coins again.
    void Pay()
    {
        isPaid = true;
        GAHandler.LogCoins(Utilities.coinsOnLevelComplete, "RewardedVid");
        Utilities.AddCoins(Utilities.coinsOnLevelComplete);
        Utilities.MoveOnOneLevel();
    }

    public void hideWalls()
    {
        Walls.Switch(false);
        HUDRavezedAve.instance!.disableHUD();
    }

    public void turnOnCinematics() { }
}
