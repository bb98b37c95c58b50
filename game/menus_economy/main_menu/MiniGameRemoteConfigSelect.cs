/// <summary>Brings the button of the mini games into the menu, a moment after the rest, and tells him once that they are open.</summary>
public class MiniGameRemoteConfigSelect : Component
{
    /// Time to read a message.
    const float SecondsEach = 3;

    const string MiniGamesAreOpen = "Mini Game Mode Successfully Unlocked",
        PinsAreOpen = "Pull The Pin Game Mode Successfully Unlocked";

    [Required]
    public SceneObject Bonkfest = null!;

    protected override void OnEnabled()
    {
        Bonkfest.Active = false;
        Later(nameof(RemoteCall), 0.2f);
    }

    protected override void OnDisabled() => Withdraw();

    public void RemoteCall()
    {
        Bonkfest.Active = true;
        Constant.miniGamesCurrentMode = Constant.MiniGames.MiniGamesMode;
        if (WaysIn.AreMiniGamesOpen && !PreferenceManager.MiniGameUnlockEffect)
            Run(TellTheNews());
    }

    /// <summary>One after the other. Over a page or the way into a mode they would only be in the way, so they wait.</summary>
    IEnumerator<Wait> TellTheNews()
    {
        foreach (var tell in (Action[])[UnlockMinGame, RaveZedAve])
            for (var read = 0f; read < SecondsEach; read += Time.Delta)
            {
                while (!MainMenu.IsInView)
                {
                    Withdraw();
                    read = 0;
                    yield return Wait.NextFrame;
                }
                if (read == 0)
                    tell();
                yield return Wait.NextFrame;
            }
        PreferenceManager.MiniGameUnlockEffect = true;
        while (MainMenu.IsInView)
            yield return Wait.NextFrame;
        Withdraw();
    }

    static void Withdraw()
    {
        Toast.current?.Withdraw(MiniGamesAreOpen);
        Toast.current?.Withdraw(PinsAreOpen);
    }

    public void UnlockMinGame() => Economy.Say(MiniGamesAreOpen);

    public void RaveZedAve() => Economy.Say(PinsAreOpen);
}
