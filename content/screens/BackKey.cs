namespace Content.Screens;

/// <summary>Tells the back key which screen is on top, and which is below each screen. Escape closes dialogs even without this.</summary>
static class BackKey
{
    /// <param name="start">The screen on top when the scene begins.</param>
    /// <param name="screens">Each screen, and the screen below it.</param>
    public static SceneObject For(MenuStates start, params (MenuStates Screen, MenuStates Below)[] screens)
    {
        var key = new SceneObject("Back key");
        key.Add(
            new BackButtonHandler
            {
                currentState = start,
                statesData =
                [
                    .. screens.Select(s => new StatesData
                    {
                        state = s.Screen,
                        previousState = s.Below,
                        // The store can be opened from many screens, and goes back to the screen that opened it.
                        storePreviousState = s.Screen != MenuStates.IAP_STORE,
                    }),
                ],
            }
        );
        return key;
    }
}
