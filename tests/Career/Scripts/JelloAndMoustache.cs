/*
 * Plays the jello and portrait levels with the right item and with a wrong one, along nearly the
 * same route, and once lets the time run out.
 */
using static ItemName;

namespace Tests;

/// The levels that have to do with her bath.
static class JelloAndMoustache
{
    [Wins("Ep4Lvl2Jello")]
    static void Jello(Pilot pilot)
    {
        // Hiding the salts is what lures her off, so the script waits for that before he fetches
        // the jello and goes to her tub.
        pilot.Taps("Take her bath salts").Taps("Hide the bath salts").WaitsTillSheIsLured();
        pilot.Uses("Cellar/Freezer").Takes(JELLO).Uses(JELLO, on: "Her bath tub").WalksTo("FosterRoom");
    }

    [Loses("Ep4Lvl2Jello", "soap")]
    static void Soap(Pilot pilot) => pilot.Takes(SOAPBUBBLES).Uses(SOAPBUBBLES, on: "Her bath tub").WalksTo("FosterRoom");

    [Loses("Ep4Lvl2Jello", "too-late", Within = 200)]
    static void TooLate(Pilot pilot) => pilot.WalksTo("back garden");

    [Wins("Ep3Lvl5Moustache")]
    static void Moustache(Pilot pilot) =>
        pilot.Takes(LIPSTICK).WalksTo(7.3, 3.2, 18.6).Uses(LIPSTICK, on: "Her portrait").WalksTo(1, 3.2, 19.6);

    [Loses("Ep3Lvl5Moustache", "chalk")]
    static void Chalk(Pilot pilot) => pilot.Takes(CHALK).WalksTo(7.3, 3.2, 18.6).Uses(CHALK, on: "Her portrait").WalksTo(1, 3.2, 19.6);
}
