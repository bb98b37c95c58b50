using Gloomhall_5;

namespace Tests.Foundation;

/// The first missions, played from the objective screen to their ends.
public class MissionTests
{
    [Theory, Film("Ep3Lvl5Moustache-{0}-{1}")]
    [InlineData("LIPSTICK", true, true)]
    [InlineData("LIPSTICK", false, false)] // who stays to watch is caught
    [InlineData("CHALK", true, false)]
    public void Her_portrait_decides_the_level(string item, bool hides, bool isWon)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").Waits(seconds: 8).Takes(item).Uses("Her portrait/Target");
        // The far corner of her bedroom.
        if (hides)
            pilot.WalksTo(new Vector3(1, 3.2f, 19.6f));
        Ends(pilot, isWon);
    }

    [Fact, Film("Ep1Lvl1Free")]
    public void She_sits_down_on_the_pin()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").Waits(seconds: 8);
        pilot.WalksTo(new Vector3(7.2f, 0, 23.6f)).Presses("Search the coat").Waits(seconds: 3);
        pilot.WalksTo(new Vector3(3, 0, 20.6f)).Presses("Place the pin").Presses("Cover it").WalksTo(new Vector3(8, 0, 30));
        pilot.Wins();
    }

    [Fact, Film("Ep1Lvl2Free")]
    public void Her_hand_finds_the_mouse_trap()
    {
        var pilot = Pilot
            .Plays("Ep1Lvl2Free")
            .Waits(seconds: 8)
            .Sees("Find a way")
            .WalksTo(new Vector3(17.5f, 0, 21))
            .WalksTo(new Vector3(14.6f, 0, 21))
            .Sees("Find the mouse trap");
        pilot.Takes("MOUSETRAP").Waits(seconds: 3).Sees("Lay it on").Uses("Her side table/Target").WalksTo(new Vector3(9.3f, 3.2f, 11));
        pilot.Wins();
    }

    [Fact, Film("Ep7Lvl1Goblin")]
    public void A_goblin_sells_what_she_trips_over()
    {
        var pilot = Pilot
            .Plays("Ep7Lvl1Goblin")
            .Waits(seconds: 8)
            .WalksTo(new Vector3(-5, 0, 20))
            .WalksTo(new Vector3(3.6f, 0, 6.4f))
            .Presses("Dig")
            .Waits(seconds: 3);
        pilot.Takes("GOLD_COIN").Waits(seconds: 2).Uses("The goblin/Target").Waits(seconds: 2).Takes("TRIPPING_WIRE").Waits(seconds: 2);
        pilot.WalksTo(new Vector3(8.2f, 3.2f, 19)).Uses("The banister/Target").WalksTo(new Vector3(13, 3.2f, 22));
        pilot.Wins();
    }

    [Fact, Film("Ep1Lvl1Tutorial")]
    public void The_first_play_teaches_it_and_never_comes_again()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Tutorial").Sees("W, A, S and D");
        pilot.WalksTo(new Vector3(8, 0, 31.5f)).Sees("with the mouse").WalksTo(new Vector3(8, 0, 27.5f)).Sees("use it with E");
        pilot.WalksTo(new Vector3(7.2f, 0, 23.6f)).Presses("Search the coat").Presses("Take the pin").Waits(seconds: 3);
        pilot.WalksTo(new Vector3(3, 0, 20.6f)).Presses("Place the pin").Presses("Cover the pin").WalksTo(new Vector3(8, 0, 30));
        // The joke fills the screen, wherever he hides.
        pilot.WaitsUntil(() => GameManager.Instance!.neighbourController!.cameraForFullScreenReaction!.ActiveInScene, within: 200);
        pilot.Wins();
        Assert.True(PreferenceManager.IsTutorialLevelPlayed(0));
    }

    [Fact]
    public void The_pilot_knows_rooms_places_pockets_and_hiding_places()
    {
        var pilot = Pilot
            .Plays("Ep3Lvl5Moustache")
            .Takes("BLUEDOORKEY")
            .Waits(seconds: 2)
            .WalksTo("drive")
            .Takes("REDDOORKEY")
            .Waits(seconds: 2);
        pilot.Chooses(ItemName.BLUEDOORKEY).Drops();
        Assert.False(GameManager.Instance!.inventoryManager!.IsItemInInventory(ItemName.BLUEDOORKEY));
        pilot.WalksTo("front path").WalksTo("Kitchen").Hides(near: "Living");
        Assert.True(HideSystem.instance!.isHidden);
        pilot.ComesOut().WalksTo("bedroom/vanity");
        Assert.InRange(
            Vector3.Distance(GameManager.Instance.player!.Position, global::Content.House.Spot("bedroom/vanity").Position),
            0,
            2
        );
    }

    [Fact]
    public void Every_key_can_be_fetched_from_outdoors()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").Takes("BLUEDOORKEY").Waits(seconds: 2).WalksTo(new Vector3(18, 0, 28));
        foreach (var key in new[] { "REDDOORKEY", "GREENDOORKEY", "CROWBAR" })
            pilot.Takes(key).Waits(seconds: 2);
        Assert.True(GameManager.Instance!.inventoryManager!.IsInventoryFull);
    }

    [Theory]
    [InlineData(40, 70, 0)]
    [InlineData(80, 80, 1)] // who is awake keeps it
    public void A_drink_refreshes_the_tired(float energy, float after, int kept)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache");
        EnergyManager.Instance!.currentEnergy = energy;
        var drink = pilot.Finds("First drink 3.5");
        drink.Get<PerkCollectible>()!.OnInteraction();
        pilot.WaitsUntil(() => !drink.Exists());
        Assert.Equal(
            (after, kept),
            (MathF.Round(EnergyManager.Instance.currentEnergy), InventoryList.instance!.localInventory!.GetItemCount(ItemName.ENERGY_DRINK))
        );
    }

    [Fact]
    public void She_remembers_the_side_door()
    {
        var pilot = Pilot.Plays("Ep1Lvl2Free").WalksTo(new Vector3(17.5f, 0, 21)).WalksTo(new Vector3(14.6f, 0, 21));
        Assert.Equal((false, false), SideDoor);
        GameManager.Instance!.mhud!.LevelFailed(0, LevelFailCase.PrankDetected);
        pilot.Presses("Try again", within: 20).Presses("Sneak in", within: 30).Waits(seconds: 2);
        Assert.Equal((true, false), SideDoor);
        pilot.Restarts("Menu").Presses("Mouse trap").Presses("Sneak in", within: 30).Waits(seconds: 2);
        Assert.Equal((true, true), SideDoor);
    }

    static (bool IsTrapped, bool IsLocked) SideDoor =>
        (
            World.FindAll<TrapPlacement>().Exists(t => Vector3.Distance(t.Position, new(16, 0, 21)) < 2.5f),
            World.FindAll<DoorLocked>().Exists(l => Vector3.Distance(l.Position, new(16, 1, 21)) < 1.5f)
        );

    static Pilot Ends(Pilot pilot, bool isWon) => isWon ? pilot.Wins() : pilot.Loses();
}
