/*
 * Plays one level and checks that the glints hang at what he needs next: the mousetrap, and her
 * side table once he has taken it.
 */
using Content.Screens;

namespace Tests;

public class TwinkleTests : Playing
{
    [Fact]
    public void What_the_instruction_asks_for_twinkles_while_he_is_near_until_he_aims_at_it()
    {
        var pilot = Pilot.Plays("Ep1Lvl2Free");
        // Found once and read to the end, so the same glints have to move from one thing to the
        // next.
        var glints = World.Find<Twinkle>()!.Glints;
        Assert.False(glints.Active);

        pilot.WalksTo("side path").WalksTo(14.6, 0, 21).WalksTo(12, 0, 16.8).Waits(seconds: 1);
        Assert.True(glints.Active);
        Assert.InRange(Vector3.Distance(glints.Position, World.WithName("MOUSETRAP")!.Position), 0, 0.4f);

        pilot.WalksTo(11, 0, 15.4).LooksAt("MOUSETRAP").Waits(seconds: 0.3f);
        Assert.False(glints.Active);

        pilot.Takes(ItemName.MOUSETRAP).WalksTo(5.3, 3.2, 20.2).Waits(seconds: 1);
        Assert.True(glints.Active);
        Assert.InRange(Vector3.Distance(glints.Position, World.WithName("Her side table")!.Position), 0, 0.6f);
    }
}
