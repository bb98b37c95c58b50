namespace Content.Screens;

/// <summary>Tells a scene which of its screens is on top, and which is below it. Dialogs don't need this to be closed by Escape.</summary>
static class BackKey
{
    /// <param name="start">The screen on top when the scene begins.</param>
    /// <param name="screens">Each screen with the one below it.</param>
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
                        // The store opens from many screens, and returns to the one it came from.
                        storePreviousState = s.Screen != MenuStates.IAP_STORE,
                    }),
                ],
            }
        );
        return key;
    }
}
