/// <summary>Brings the button of the mini games into the menu, a moment after the rest, and tells him once that they are open.</summary>
public class MiniGameRemoteConfigSelect : Component
{
    /// Time to read the first message.
    const float SecondsBetween = 3;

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
        if (!WaysIn.AreMiniGamesOpen || PreferenceManager.MiniGameUnlockEffect)
            return;
        PreferenceManager.MiniGameUnlockEffect = true;
        UnlockMinGame();
        Later(nameof(RaveZedAve), SecondsBetween);
    }

    public void UnlockMinGame() => Economy.Say("Mini Game Mode Successfully Unlocked");

    public void RaveZedAve() => Economy.Say("Pull The Pin Game Mode Successfully Unlocked");
}
