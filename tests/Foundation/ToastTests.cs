/*
 * Sends a second message while the first still shows, and checks that it gets its full time and
 * not the rest.
 */
namespace Tests;

public class ToastTests : Playing
{
    [Fact]
    public void A_message_that_follows_another_is_shown_just_as_long()
    {
        var pilot = Pilot.InTheMenu().Waits(3).Presses("Pins").Sees("career levels").Waits(2.5f);
        Assert.True(Toast.current!.IsShown);

        pilot.Presses("Pins").Waits(4.5f);

        Assert.True(Toast.current.IsShown);
        pilot.WaitsUntil(() => !Toast.current.IsShown, 1);
    }
}
