/*
 * Scripts that win three levels, two of them in a second order as well. They wait for the game's
 * own hints with Sees before the steps that depend on her position, instead of guessing a delay.
 * The helpers take the pilot and return it, so they can stand at the start or in the middle of a
 * chain.
 */
using static ItemName;

namespace Tests;

/// The third, seventh and eighth levels of the first chapter.
static class BlanketCakeAndSpray
{
    [Wins("Ep1Lvl3Blanket")]
    public static void Blanket(Pilot pilot)
    {
        pilot.Taps("Take the crowbar").Sees("Open the jammed").WalksTo(8, 0, 7);
        OpensTheWindow(pilot).Sees("Take the blanket from").Taps("Take the blanket").Waits(seconds: 2.2f).Shows();
        SheIsBelow(pilot).Taps("Let the blanket fly");
    }

    /// <summary>
    /// The blanket is taken before the window is open, and a crowbar from another place must do as
    /// well.
    /// </summary>
    [Wins("Ep1Lvl3Blanket", "other-crowbar-blanket-first")]
    static void BlanketFirst(Pilot pilot)
    {
        pilot.WalksTo(-10, 0, 4).Takes(CROWBAR).Sees("Open the jammed").WalksTo(8, 0, 7).Taps("Take the blanket");
        SheIsBelow(OpensTheWindow(pilot)).Taps("Let the blanket fly");
    }

    /// <summary>
    /// Waits up to 40 s for the hint, since a blanket thrown at another moment could miss her.
    /// </summary>
    static Pilot SheIsBelow(Pilot pilot) => pilot.Sees("Throw it out", within: 40);

    /// <summary>
    /// He must already have the crowbar, and the board has to come off before the window can move.
    /// </summary>
    static Pilot OpensTheWindow(Pilot pilot) => pilot.Taps("Prise off the board").Taps("Push the window open");

    [Wins("Ep1Lvl7Cake")]
    static void Cake(Pilot pilot)
    {
        pilot.Takes(BOXCARTON).WalksTo(9, 0, 20.2).Uses(BOXCARTON, on: "In front of the cellar door");
        TakesTheCake(pilot).WalksTo(12, 0, 22.5).LooksAt("The kitchen floor").Shows().Drops().Sees("Hide").WalksTo("side path");
    }

    /// <summary>
    /// Putting the cake down in the hall must not spoil it: he picks it up after 3 s and places it
    /// before the box, the reverse of Cake.
    /// </summary>
    [Wins("Ep1Lvl7Cake", "cake-first-and-dropped-in-the-hall")]
    static void CakeFirst(Pilot pilot)
    {
        TakesTheCake(pilot).WalksTo(8, 0, 22).Drops().Waits(seconds: 3).Takes(CAKE).Uses(CAKE, on: "The kitchen floor");
        pilot.Takes(BOXCARTON).WalksTo(8, 0, 27).WalksTo(8.6, 0, 20.4).Uses(BOXCARTON, on: "In front of the cellar door").WalksTo("Living");
    }

    /// <summary>
    /// E opens the fridge, and the cake is taken a second later. It ends up chosen, so a caller can
    /// drop it at once.
    /// </summary>
    internal static Pilot TakesTheCake(Pilot pilot) =>
        pilot.WalksTo(11.9, 0, 22.3).LooksAt("Kitchen/Fridge").Waits(0.3f).Presses(Key.E).Waits(seconds: 1).Takes(CAKE).Chooses(CAKE);

    /// <summary>
    /// The hint to hide appears only after the third picture, so he stays until then.
    /// </summary>
    [Wins("Ep1Lvl8Spray")]
    static void Spray(Pilot pilot)
    {
        pilot.Taps("Take the spray paint").WalksTo(8, 0, 7).Taps("Paint her in a rage").Taps("Paint her as a witch");
        pilot.Taps("Paint her as a donkey").Sees("Hide").WalksTo("Bedroom");
    }
}
