/// <summary>Brings the button of the mini games into the menu, a moment after the rest, and tells him once that they are open.</summary>
public class MiniGameRemoteConfigSelect : Component
{
    /// Time to read the first message.
    const float SecondsBetween = 3;

    const string MiniGamesAreOpen = "Mini Game Mode Successfully Unlocked",
        PinsAreOpen = "Pull The Pin Game Mode Successfully Unlocked";

    [Required]
    public SceneObject Bonkfest = null!;

    protected override void OnEnabled()
    {
        Bonkfest.Active = false;
        Later(nameof(RemoteCall), 0.2f);
    }

    /// <summary>In the mode that he has gone to, the news would lie over what he is told there.</summary>
    protected override void OnDisabled()
    {
        Toast.current?.Withdraw(MiniGamesAreOpen);
        Toast.current?.Withdraw(PinsAreOpen);
    }

    public void RemoteCall()
    {
        Bonkfest.Active = true;
        Constant.miniGamesCurrentMode = Constant.MiniGames.MiniGamesMode;
        if (!WaysIn.AreMiniGamesOpen || PreferenceManager.MiniGameUnlockEffect)
            return;
        UnlockMinGame();
        Later(nameof(TellTheRest), SecondsBetween);
    }

    /// <summary>Whoever was gone before that is told when he comes back.</summary>
    void TellTheRest()
    {
        PreferenceManager.MiniGameUnlockEffect = true;
        RaveZedAve();
    }

    public void UnlockMinGame() => Economy.Say(MiniGamesAreOpen);

    public void RaveZedAve() => Economy.Say(PinsAreOpen);
}
