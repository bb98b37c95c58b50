/*
 * Turns a button's name into an analytics event and a new game state by looking both up in one
 * table. A name missing from the table clicks but does nothing else.
 */
namespace PullTheString;

/// <summary>The buttons in the pin game's own menu.</summary>
public class MainMenuHandler : Component
{
    static readonly Dictionary<string, (string Event, GameState State)> buttons = new()
    {
        ["Play"] = ("MainMenu:MiniGame:PlayButtonTap", GameState.LOADING),
        ["LevelScreen"] = ("MainMenu:MiniGame:LevelScreen:Tap", GameState.LEVEL_SELECTION),
        ["Customization"] = ("MainMenu:MiniGame:Customization:Tap", GameState.CUSTOMIZATION),
        ["Settings"] = ("MainMenu:MiniGame:Settings:Tap", GameState.SETTINGS),
    };

    public void OnButtonPressed(string button)
    {
        SoundsManager.Click();
        if (!buttons.TryGetValue(button, out var pressed))
            return;
        GAHandler.LogDesignEvent(pressed.Event);
        // Only Play leads to a scene, and its path is stored before the state change that starts
        // loading.
        if (pressed.State == GameState.LOADING)
            Utilities.nextSceneToLoadPath = Utilities.GameplayScene;
        GameStateManager.Instance!.ChangeGameState(pressed.State);
    }
}
