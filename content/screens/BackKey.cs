namespace Content.Screens;

/// <summary>The table of screens that the back key of a scene goes by.</summary>
static class BackKey
{
    /// <param name="start">The screen on top when the scene begins.</param>
    /// <param name="screens">Each with the one below it, and the screen's object, whose first squashing button closes it.</param>
    public static SceneObject For(MenuStates start, params (MenuStates Screen, MenuStates Below, SceneObject? Object)[] screens)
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
                        backButton = s.Object?.InChildren<ButtonClickEvent>(),
                    }),
                ],
            }
        );
        return key;
    }
}
