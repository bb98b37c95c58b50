/// <summary>The pause menu of a match. Only this player stops; the clock and the other player carry on.</summary>
public class PauseScreenMultiplayer : Component
{
    protected override void OnEnabled()
    {
        Constant.LogDesignEvent("Multiplayer:Pause:Show");
        Controls.Take(this, Control.All);
    }

    public void OnResumePressed()
    {
        Constant.LogDesignEvent("Multiplayer:Pause:Resume");
        GameManagerMultiplayer.Instance!.mUIControllerMultiplayer.ResumeGame();
    }

    public void OnHomePressed()
    {
        Constant.LogDesignEvent($"Multiplayer:PauseScreen_Home:RealGameplay:{CommonMethods.RoleName}");
        MediationHandler.Instance?.ShowAdForMultiplayer();
        LoadMenu();
    }

    public void LoadMenu()
    {
        PhotonConnectionManager.instance!.DisableConnection();
        SceneNames.IntermediateToMenu.Load();
    }
}
