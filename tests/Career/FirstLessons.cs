/*
 * Plays the first, second and fourth level with a pilot, step by step, up to the last deed or
 * walk. LevelScripts finds the marked methods by reflection and makes an Action<Pilot> of each, so
 * they have to be static and take just a Pilot. The caller then waits for the end of the level.
 */
using static ItemName;

namespace Tests.Career;

/// The first, second and fourth level.
static class FirstLessons
{
    [Wins("Ep1Lvl1Tutorial")]
    public static void GuidedPin(Pilot pilot)
    {
        pilot.Sees("W, A, S and D").WalksTo(8, 0, 31.5).Sees("with the mouse").WalksTo(8, 0, 27.5).Sees("use it with E");
        pilot.Taps("Search the coat").Taps("Take the pin").Waits(seconds: 1.5f).Shows();
        pilot.WalksTo(3, 0, 20.6).Taps("Place the pin").Taps("Cover the pin").WalksTo(8, 0, 30);
    }

    [Wins("Ep1Lvl1Free")]
    static void Pin(Pilot pilot)
    {
        pilot.WalksTo(7.4, 0, 23.6).Taps("Search the coat").Waits(seconds: 1.5f).Shows();
        pilot.WalksTo(3, 0, 20.6).Taps("Place the pin").Taps("Cover it").Hides(near: "Living");
    }

    [Wins("Ep1Lvl2Free")]
    static void MouseTrap(Pilot pilot)
    {
        pilot.Sees("Find a way").WalksTo("side path").WalksTo(14.6, 0, 21).Sees("Find the mouse trap");
        pilot.Takes(MOUSETRAP).Sees("Lay it on").Uses(MOUSETRAP, on: "Her side table").WalksTo(9.3, 3.2, 11);
    }

    [Wins("Ep1Lvl4Cat")]
    static void CatAndTrap(Pilot pilot)
    {
        pilot.Takes(BEAR_TRAP).Sees("Lay it").Takes(CAGELOCKKEY).WalksTo("side path").WalksTo(10, 0, 29.5);
        pilot.Uses(BEAR_TRAP, on: "Before her door").Sees("Free the cat").WalksTo(8, 0, 30).WalksTo(-3, 0, 27);
        FreesTheCat(pilot);
    }

    /// <summary>
    /// The way makes the name "Ep1Lvl4Cat-cat-first". That differs from the template, so MainWays
    /// leaves the script out and it isn't played on the other seeds.
    /// </summary>
    [Wins("Ep1Lvl4Cat", "cat-first")]
    static void CatFirst(Pilot pilot)
    {
        pilot.GoesRoundTheHouse(new(17.5f, 0, 21)).WalksTo("side path").Takes(CAGELOCKKEY).WalksTo("side path");
        // The walk round the house is the argument, so it is over before the freeing begins.
        FreesTheCat(pilot.GoesRoundTheHouse(new(-3, 0, 4)));
        pilot.Sees("Fetch the trap").Takes(BEAR_TRAP).WalksTo(8, 0, 7).GoesRoundTheHouse(new(6, 0, 28.5f)).WalksTo(6.5, 0, 29.5);
        pilot.Uses(BEAR_TRAP, on: "Before her door").WalksTo(-3, 0, 27);
    }

    /// <summary>
    /// It bears no mark, so it isn't collected as a script of its own. The chain comes before the
    /// cage lock, and the door last.
    /// </summary>
    static void FreesTheCat(Pilot pilot) =>
        pilot
            .WalksTo(-6.9, 0, 4)
            .Uses(CAGELOCKKEY, on: "Chain")
            .Waits(seconds: 1)
            .Uses(CAGELOCKKEY, on: "Cage lock")
            .Waits(seconds: 1)
            .Uses("Cage door");
}
