/// <summary>Shows the menu's button for the mini games after a short delay, and tells the player once that they are unlocked.</summary>
public class MiniGameRemoteConfigSelect : Component
{
    /// How many seconds a message is shown, and after how many it counts as read.
    const float SecondsEach = 3,
        SecondsToRead = 1;

    /// How many of the two messages below the player has read since the program started.
    static int told;

    const string MiniGamesAreOpen = "The mini games are open!",
        PinsAreOpen = "The pin puzzles are open!";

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

    /// <summary>Shows the messages one after another.
    /// They wait while another page is open, or while the player is on his way into a mode.</summary>
    IEnumerator<Wait> TellTheNews()
    {
        Action[] news = [UnlockMinGame, RaveZedAve];
        while (told < news.Length)
        {
            while (!MainMenu.IsInView)
                yield return Wait.NextFrame;
            var now = told;
            news[now]();
            for (var read = 0f; read < SecondsEach && MainMenu.IsInView; read += Time.Delta)
            {
                if (read > SecondsToRead)
                    told = now + 1;
                yield return Wait.NextFrame;
            }
            Withdraw();
        }
        PreferenceManager.MiniGameUnlockEffect = true;
    }

    static void Withdraw()
    {
        Toast.current?.Withdraw(MiniGamesAreOpen);
        Toast.current?.Withdraw(PinsAreOpen);
    }

    public void UnlockMinGame() => Economy.Say(MiniGamesAreOpen);

    public void RaveZedAve() => Economy.Say(PinsAreOpen);
}
