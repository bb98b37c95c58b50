/*
 * Builds a BackButtonHandler from a small table of screens, replays a written sequence of openings
 * and closings on it, and compares the screen that is current at the end.
 */
namespace Tests;

/// The back key closes exactly the screen on top.
public class BackKeyTests : Playing
{
    /// <summary>
    /// previousState names the screen that closing leads to. The store has none, because it can lie
    /// over different screens.
    /// </summary>
    static BackButtonHandler Handler() =>
        Place<BackButtonHandler>(b =>
            b.statesData = [
                new() { state = MenuStates.MAIN_MENU },
                new() { state = MenuStates.SETTINGS, previousState = MenuStates.MAIN_MENU },
                new() { state = MenuStates.PRIVACY_POLICY, previousState = MenuStates.SETTINGS },
                new() { state = MenuStates.IAP_STORE, storePreviousState = false },
            ]
        );

    /// <summary>
    /// In the second case SETTINGS is told to close while PRIVACY_POLICY lies on top, so nothing
    /// changes. VGP has no entry in the table, and opening it leaves the main menu current.
    /// </summary>
    [Theory]
    [InlineData("+SETTINGS -SETTINGS", MenuStates.MAIN_MENU)]
    [InlineData("+SETTINGS +PRIVACY_POLICY -SETTINGS", MenuStates.PRIVACY_POLICY)]
    [InlineData("+SETTINGS +PRIVACY_POLICY -PRIVACY_POLICY", MenuStates.SETTINGS)]
    [InlineData("+VGP", MenuStates.MAIN_MENU)]
    [InlineData("+SETTINGS +IAP_STORE +IAP_STORE store", MenuStates.SETTINGS)]
    public void Closing_a_screen_leads_to_the_one_below(string steps, MenuStates then)
    {
        var back = Handler();
        // The game is paused here, because the store must close even then.
        Time.Hold(back, 0);
        foreach (var step in steps.Split(' '))
            if (step == "store")
                back.IAPStoreClose();
            else if (step[0] == '+')
                back.ChangeState(Enum.Parse<MenuStates>(step[1..]));
            else
                back.BackButtonTabbed(Enum.Parse<MenuStates>(step[1..]));
        Pass(0.5f);
        Assert.Equal(then, back.currentState);
    }
}
