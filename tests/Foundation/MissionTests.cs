/*
 * Plays levels through a pilot and checks what the player can do and what lasts: being caught,
 * items, hiding, energy, and the traps and locks left at a side door. Most steps go through the
 * pilot as a player's would; some tests set energy or report a loss directly to reach a state
 * sooner. Results are read from the game's shared managers.
 */
using Gloomhall_5;

namespace Tests;

/// The first missions, played from the objective screen to their ends.
public class MissionTests
{
    /// <summary>
    /// The mark also makes this test a film, so it must play the same way twice.
    /// </summary>
    [Fact, Film("Caught")]
    public void A_player_who_stays_to_watch_is_caught() =>
        Pilot.Plays("Ep3Lvl5Moustache").Waits(seconds: 8).Takes("LIPSTICK").Uses("Her portrait").Loses();

    [Fact]
    public void The_first_play_never_comes_again()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Tutorial");
        FirstLessons.GuidedPin(pilot);
        pilot.Wins();
        Assert.True(PreferenceManager.IsTutorialLevelPlayed(0));
    }

    [Fact]
    public void The_pilot_knows_rooms_places_pockets_and_hiding_places()
    {
        var pilot = Pilot
            .Plays("Ep3Lvl5Moustache")
            .Takes("GREENDOORKEY")
            .Waits(seconds: 2)
            .WalksTo("drive")
            .Takes("CROWBAR")
            .Waits(seconds: 2);
        // An item has to be chosen before it can be dropped, and must then be gone from the
        // inventory.
        pilot.Chooses(ItemName.GREENDOORKEY).Drops();
        Assert.False(GameManager.Instance!.inventoryManager.IsItemInInventory(ItemName.GREENDOORKEY));
        pilot.WalksTo("front path").WalksTo("Kitchen").TakesCover(near: "Living");
        Assert.True(HideSystem.instance!.isHidden);
        pilot.ComesOut().WalksTo("bedroom/vanity");
        Assert.InRange(Vector3.Distance(GameManager.Instance.player!.Position, Content.House.Spot("bedroom/vanity").Position), 0, 2);
    }

    [Fact]
    public void Every_key_can_be_fetched_from_outdoors()
    {
        var pilot = Pilot
            .Plays("Ep2Lvl4Childhood")
            .Waits(seconds: 8)
            .Takes("BLUEDOORKEY")
            .Waits(seconds: 2)
            .WalksTo(new Vector3(18, 0, 28));
        foreach (var key in new[] { "REDDOORKEY", "GREENDOORKEY", "CROWBAR" })
            pilot.Takes(key).Waits(seconds: 2);
        // The blue key taken first and the three items from the loop must together fill the
        // inventory.
        Assert.True(GameManager.Instance!.inventoryManager.IsInventoryFull);
    }

    [Theory]
    [InlineData(40, 70, 0)]
    [InlineData(80, 80, 1)] // a player who isn't tired keeps the drink
    public void A_drink_refreshes_a_tired_player(float energy, float after, int kept)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache");
        EnergyManager.Instance!.currentEnergy = energy;
        var drink = pilot.Finds("First drink 3.5");
        // Energy of 40 rises by 30 to 70 and the drink is used up. At 80 nothing is added, and the
        // drink goes into the inventory.
        drink.Get<PerkCollectible>()!.OnInteraction();
        pilot.WaitsUntil(() => !drink.Exists());
        Assert.Equal(
            (after, kept),
            (MathF.Round(EnergyManager.Instance.currentEnergy), InventoryList.instance!.localInventory.GetItemCount(ItemName.ENERGY_DRINK))
        );
    }

    [Fact]
    public void Six_minutes_away_from_the_window_give_six_points_of_energy()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache");
        EnergyManager.Instance!.currentEnergy = 20;
        pilot.IsMinimised(seconds: 360);
        // Six minutes at one point a minute take 20 to 26. Half a point either way allows for the
        // time played around it.
        Assert.Equal(26, EnergyManager.Instance.currentEnergy, 0.5f);
    }

    [Fact]
    public void She_remembers_the_side_door()
    {
        // The two points lie on either side of the door at x = 16, so the walk leads through it.
        var pilot = Pilot.Plays("Ep1Lvl2Free").WalksTo(new Vector3(17.5f, 0, 21)).WalksTo(new Vector3(14.6f, 0, 21));
        Assert.Equal((false, false), SideDoor);
        GameManager.Instance!.mhud.LevelFailed(0, LevelFailCase.PrankDetected);
        pilot.Presses("Try again", within: 20).Presses("Sneak in", within: 30).Waits(seconds: 2);
        Assert.Equal((true, false), SideDoor);
        // The restart and another level show that what she learned is saved, not merely held in
        // memory. By now the door is both trapped and locked.
        pilot.Restarts("Menu").Picks("Mouse trap").Presses("Sneak in", within: 30).Waits(seconds: 2);
        Assert.Equal((true, true), SideDoor);
    }

    /// <summary>
    /// Looks for a trap within 2.5 units of the doorway and for a lock within 1.5 units of a point
    /// one unit above the floor.
    /// </summary>
    static (bool IsTrapped, bool IsLocked) SideDoor =>
        (
            World.FindAll<TrapPlacement>().Exists(t => Vector3.Distance(t.Position, new(16, 0, 21)) < 2.5f),
            World.FindAll<DoorLocked>().Exists(l => Vector3.Distance(l.Position, new(16, 1, 21)) < 1.5f)
        );
}
