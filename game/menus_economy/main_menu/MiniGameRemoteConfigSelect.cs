/// <summary>Brings the button of the mini games into the menu, a moment after the rest.</summary>
public class MiniGameRemoteConfigSelect : Component
{
    [Required]
    public SceneObject Bonkfest = null!;

    protected override void OnEnabled()
    {
        Bonkfest.Active = false;
        Later(nameof(RemoteCall), 0.2f);
    }

    public void RemoteCall()
    {
        Bonkfest.Active = true;
        Constant.miniGamesCurrentMode = Constant.MiniGames.MiniGamesMode;
    }

    public void UnlockMinGame() => Economy.Say("Mini Game Mode Successfully Unlocked");

    public void RaveZedAve() => Economy.Say("Pull The Pin Game Mode Successfully Unlocked");
}
