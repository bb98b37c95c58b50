namespace Tests;

/// From the start of the program to a level that is ready to play.
public class StartTests
{
    [Fact]
    public void A_new_player_answers_waits_chooses_a_level_and_begins_when_he_wants()
    {
        var pilot = Pilot.Starts().Waits(seconds: 1);
        Assert.Equal(0, Time.Scale);
        pilot.Presses("Accept").WaitsUntil(() => Scenes.Active == "LevelSelectionScreen", within: 8);
        World.Find<Paging>()!.OnCancelBtn();
        pilot.Picks("Mouse trap").Sees("side table").WaitsUntil(() => Time.Scale == 0, within: 20);

        var hub = GameManager.Instance!;
        var clock = hub.LevelProgressionTime;
        Assert.Equal("Ep1Lvl2Tutorial(Clone)", hub.levelSpawner.currentLevelObject!.Name);
        Assert.Equal(new(8, 0, 41), hub.player!.Position);
        // She is already sitting in front of her television, and her opening shot hasn't played unseen.
        Assert.InRange(Vector3.Distance(Content.House.Spot("living/armchair").Position, hub.neighbor.Position), 0, 0.8f);
        Assert.Equal(0, World.Find<OpeningShot>()!.Now);
        pilot.Waits(seconds: 5);
        Assert.Equal(clock, hub.LevelProgressionTime);

        pilot.Presses("Sneak in").Waits(seconds: 5);
        Assert.InRange(hub.LevelProgressionTime, clock + 4, clock + 6);
        pilot.Sees("Open the gate");
        Assert.Equal(("Mouse trap", 1), (Preferences.GetText("LastPlayedLevel"), hub.enemyAI.levelPlayIterations[1]));

        pilot.Restarts().WaitsUntil(() => Scenes.Active == "Menu", within: 8);
        Assert.DoesNotContain(pilot.Reads, t => t == "Accept");
    }

    [Fact]
    public void Pockets_are_filled_for_coins()
    {
        var pilot = Pilot.Starts("Menu");
        Preferences.SetInt("COINSBALANCE", 170);
        pilot.Restarts("Menu").Waits(seconds: 1).Picks("Mouse trap").Waits(seconds: 1);
        var wallet = Gloomhall_5.InventoryList.instance!.localInventory;

        pilot.Presses("More Coins").Presses("Back").Presses("Buy 1");
        Assert.Equal("CoinsPurchaseTap ItemPurchase:ENERGY_DRINK", Reported.After("ObjectiveScreen:"));
        Assert.Equal((70, 1), (wallet.currentCoins, wallet.GetItemCount(ItemName.ENERGY_DRINK)));
        Assert.DoesNotContain(Hand.InReach(), b => b.Name == "Buy 1");

        wallet.currentCoins = 5;
        pilot.Presses("Buy 2").Sees("more coins").Presses("Close").Presses("Buy 3").Presses("Close");
        Assert.Equal(5, wallet.currentCoins);

        wallet.currentCoins = 500;
        pilot.Presses("Buy 2").Presses("Buy 3").Presses("Buy 4");
        Assert.DoesNotContain("Pack your school bag", pilot.Reads);
    }

    [Fact]
    public void A_player_who_never_tires_is_offered_no_drink()
    {
        var pilot = Pilot.Starts("Menu");
        UnlimitedEnergyForSpecificDuration.Instance!.GiveUnlimitedEnergyForHours(1);
        pilot.Picks("Mouse trap").Waits(seconds: 1);
        Assert.Equal(["Buy 2", "Buy 3", "Buy 4"], Hand.InReach().Select(b => b.Name).Where(name => name.StartsWith("Buy")).Order());
    }
}

/// Whatever the ads do, the splash screen moves on to the next scene.
public class SplashTests
{
    [Theory]
    [InlineData(false, "1,1", true, true, 3)] // a player who has never won sees no ad here
    [InlineData(true, "0,0", true, true, 10)]
    [InlineData(true, "1,1", false, true, 10)]
    [InlineData(true, "1,1", true, true, 3)] // ads are ready after 1 s, load for 1 s, and the next scene comes 1 s later
    [InlineData(true, "1,1", true, false, 3)] // the ad refuses to open, which counts as closed
    public void The_next_scene_comes(bool hasWon, string openAd, bool fills, bool opens, float seconds)
    {
        var pilot = Pilot.Starts("SplashScene");
        PreferenceManager.SetIsPrivacyPolicyShown(1);
        if (hasWon)
            PreferenceManager.SetLevelCompletedStatus(1, 1);
        pilot.Restarts("SplashScene");
        RemoteValues.Set("OpenAd", openAd);
        Ads.Settings.Fills = fills;
        Ads.Settings.Opens = opens;

        var begun = Time.RealNow;
        pilot.WaitsUntil(() => Scenes.Active == "IntermediateToMenu");
        Assert.InRange(Time.RealNow - begun, seconds - 0.5f, seconds + 0.5f);
    }
}
