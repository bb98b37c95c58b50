/*
 * Plays the sleepwalker, itching powder, rocket, ice and dog levels through a Pilot, with winning
 * and losing variants. Where variants share a route, they share a helper: ClimbsIn leads into the
 * house by the window, and AtTheIce leads to the edge of the ice. Those helpers return the pilot,
 * so that the steps that differ can be chained on.
 */
using static ItemName;

namespace Tests;

/// The chapters that have only one level of their own.
static class LaterChapters
{
    [Wins("Ep5Lvl1Bot", "above-first")]
    static void SleepwalkerFromAbove(Pilot pilot)
    {
        pilot.Taps("Take the coin upstairs").Taps("Take the cellar coin").Waits(1);
        // Two of the three coins are taken, out of the usual order, and the count must still be 1
        // because the last coin is missing.
        Assert.Equal(1, Constant.InstructionsCount);
        pilot.Taps("Take the coin on the ground floor").Sees("Leave by the gate").WalksTo("front path").WalksTo(8, 0, 37.4);
    }

    [Wins("Ep5Lvl1Bot")]
    static void Sleepwalker(Pilot pilot) =>
        pilot
            .Taps("Take the cellar coin")
            .Taps("Take the coin on the ground floor")
            .Taps("Take the coin upstairs")
            .Sees("Leave by the gate")
            .WalksTo("front path")
            .WalksTo(8, 0, 37.4);

    [Wins("ItchingPowderLevel")]
    static void Itching(Pilot pilot) =>
        ClimbsIn(pilot).Takes(BLENDER_LID).Takes(ITCHPOWDER).WalksTo(4, 3.2, 14.8).Uses(ITCHPOWDER, on: "Her towel");

    [Loses("ItchingPowderLevel", "talc")]
    static void Talc(Pilot pilot) => ClimbsIn(pilot).Takes(TALCPOWDER).Uses(TALCPOWDER, on: "Her towel");

    /// <summary>
    /// The window has to be in view before E opens it, and the wait of 1.2 seconds gives it time
    /// before he climbs through.
    /// </summary>
    internal static Pilot ClimbsIn(Pilot pilot) =>
        pilot.WalksTo(17.3, 0, 23.5).LooksAt("Window12").Waits(0.3f).Presses(Key.E).Waits(1.2f).Clambers(14.8, 23.5).WalksTo(7.6, 0, 21);

    [Wins("Ep12Lvl1Rocket")]
    public static void Rocket(Pilot pilot) => pilot.Takes(GLUE).WalksTo(12.4, 0, 3.8).Uses(GLUE, on: "Her rocket").WalksTo(17.5, 0, 12);

    [Loses("Ep12Lvl1Rocket", "matches")]
    static void Matches(Pilot pilot) => pilot.WalksTo(12, 0, 6).Takes(MATCH_BOX).Uses(MATCH_BOX, on: "Her rocket");

    [Wins("Ep13Lvl1Ice")]
    static void Ice(Pilot pilot) => CracksSaltsAndFeeds(pilot.Takes(HAMMER).WalksTo(3, 0, 6.5));

    /// Uses the hammer that every garden has, instead of the level's own.
    [Wins("Ep13Lvl1Ice", "other-hammer")]
    static void IceWithTheOtherHammer(Pilot pilot) => CracksSaltsAndFeeds(pilot.WalksTo("drive/shelf").Takes(HAMMER));

    /// <summary>
    /// Makes two trips to the ice: he cracks it first, then fetches the salt and the fish food from
    /// the house and uses both.
    /// </summary>
    static void CracksSaltsAndFeeds(Pilot pilot)
    {
        AtTheIce(pilot).Uses(HAMMER, on: "The ice").Waits(1).Shows().WalksTo(13.6, 0, 20).Takes(SALT).Takes(FISHFOOD);
        AtTheIce(pilot).Uses(SALT, on: "The ice").Uses(FISHFOOD, on: "The ice").WalksTo(13, 0, 6);
    }

    /// <summary>
    /// AtTheIce stops at Z -0.9. One more metre, to -1.95, puts him on the ice and loses the level.
    /// </summary>
    [Loses("Ep13Lvl1Ice", "on-the-ice")]
    static void OnTheIce(Pilot pilot) => AtTheIce(pilot).Clambers(10.4, -1.95);

    /// <summary>
    /// Turns the usual order round, with food, then salt, then hammer, to show that the level can
    /// be won in either order.
    /// </summary>
    [Wins("Ep13Lvl1Ice", "hammer-last")]
    static void HammerLast(Pilot pilot)
    {
        AtTheIce(pilot.WalksTo(13.6, 0, 20).Takes(SALT).Takes(FISHFOOD)).Uses(FISHFOOD, on: "The ice").Uses(SALT, on: "The ice");
        AtTheIce(pilot.WalksTo(3, 0, 6.5).Takes(HAMMER).WalksTo(3, 0, 6.5)).Uses(HAMMER, on: "The ice").WalksTo(13, 0, 6);
    }

    public static Pilot AtTheIce(Pilot pilot) => pilot.WalksTo(10.4, 0, 5).WalksTo(10.4, 0, -0.4).Clambers(10.4, -0.9);

    [Wins("Ep14Lvl1Dog")]
    static void Dog(Pilot pilot)
    {
        pilot.Taps("Make coffee").Takes(COFFECUP).WalksTo(-2, 0, 17).Uses(COFFECUP, on: "Dog bowl").WalksTo(-2, 0, 15.5).Waits(10);
        pilot.LooksAt("Dog bowl").Shows().Takes(DRUM).WalksTo("back garden").WalksTo(10.8, 0, 5).Uses(DRUM, on: "Behind her chair");
        pilot.TakesCover();
    }
}
