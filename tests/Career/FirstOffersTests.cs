/*
 * Starts from the menu as a player who still meets the boosters, and checks what two early levels
 * offer him. NewTo sets the preferences, chooses the level and enters it, then the shared level
 * scripts do the playing.
 */
namespace Tests;

/// What a new player is given and offered on his way through the first chapter.
public class FirstOffersTests
{
    static Pilot NewTo(string template)
    {
        var pilot = Pilot.Starts("Menu");
        pilot.MeetsBoosters = true;
        // These two are marked as seen before the level is chosen, which leaves the booster as the
        // lesson under test.
        PreferenceManager.IsEnergyTutorialPlayed = PreferenceManager.FootstepsTutotialShown = true;
        Pilot.Choose(template);
        return pilot.Presses("Sneak in", within: 30).BeginsFilm();
    }

    [Fact, Film("Ep1Lvl3-first-offers")]
    public void The_third_level_teaches_a_booster_and_brings_a_gift()
    {
        var pilot = NewTo("Ep1Lvl3Blanket").Sees("A trick up your sleeve").Waits(0.6f).Shows();
        pilot.Presses(Key.D1).Sees("Press B").Waits(0.6f).Shows().Presses(Key.B).Waits(seconds: 4).Shows();
        // The gift may take up to 70 seconds to come, but the lockpick must follow the G key
        // within 5.
        pilot.WaitsUntil(() => Hand.Find("Gift") != null, 70).Waits(0.6f).Shows().Presses(Key.G);
        pilot.WaitsUntil(() => GameManager.Instance!.inventoryManager.IsItemInInventory(ItemName.LOCKPICK), 5);
        BlanketCakeAndSpray.Blanket(pilot);
        pilot.Wins();
    }

    [Fact]
    public void The_sixth_level_offers_no_booster()
    {
        var pilot = NewTo("Ep1Lvl6Pictures").WatchesTheOpening();
        HairPicturesAndCat.Pictures(pilot);
        Assert.False(Constant.boosterShownInLevel);
    }
}
