namespace Tests;

/// <summary>The menus of a player who has coins to spend.</summary>
public sealed class MenuMonkey : MonkeyMode
{
    public override string Name => "menu";
    public override bool IsOn => false;

    public override void Begin(string start)
    {
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        PreferenceManager.CoinsBalance = 700;
        PreferenceManager.StarsInPrefs = 90;
        SceneNames.Menu.Load();
    }
}
