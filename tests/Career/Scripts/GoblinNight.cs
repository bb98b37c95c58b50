/*
 * Plays the goblin level in one chain: dig up the coin, trade it for the wire, string that across
 * the stairs.
 */
using static ItemName;

namespace Tests;

static class GoblinNight
{
    [Wins("Ep7Lvl1Goblin")]
    static void Goblin(Pilot pilot)
    {
        pilot.WalksTo(-5, 0, 20).Taps("Dig").Waits(seconds: 1).Shows();
        pilot.Takes(GOLD_COIN).WalksTo(5.6, 0, 4.8).Uses(GOLD_COIN, on: "The goblin").Waits(seconds: 1).Takes(TRIPPING_WIRE);
        pilot.WalksTo(9, 3.2, 19).Uses(TRIPPING_WIRE, on: "The head of the stairs").WalksTo(13, 3.2, 22);
    }
}
