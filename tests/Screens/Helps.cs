using Gloomhall_5;

namespace Tests;

/// Shared by the tests of hints, footprints and other kinds of help: a level whose opening is over, and access to the wallet.
static class Helps
{
    public static GameManager Hub => GameManager.Instance!;
    public static HUD Hud => HUD.Instance!;
    public static LocalInventory Wallet => InventoryList.instance!.localInventory;

    /// <summary>He stands on the drive and has to find her lipstick.</summary>
    public static Pilot OnTheDrive(int coins = 0, int stars = 0, int tickets = 0)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache");
        // In the real game, the splash screen sets this from the remote configuration.
        Constant.FootStepRadNew = false;
        pilot.WaitsUntil(() => Hud.IsQuiet).BeginsFilm();
        Wallet.currentCoins = coins;
        Wallet.currentStars = stars;
        Wallet.currentTickets = tickets;
        Hud.UpdateStarsText();
        FootstepsGuideManager.instance!.InitCheckRewardType();
        return pilot;
    }

    public static bool Carries(ItemName item) => Hub.inventoryManager.IsItemInInventory(item);

    /// <summary>Checks that time runs, that he can walk, and that Escape pauses the game and resumes it.</summary>
    public static Pilot HasHisControls(this Pilot pilot)
    {
        pilot.Waits(0.4f);
        Assert.Equal(1, Time.Scale);
        var before = Hub.player!.Position;
        pilot.Holds(Key.S, 0.4f);
        Assert.True(Vector3.Distance(before, Hub.player.Position) > 0.2f, "He can't walk");
        pilot.Presses(Key.Escape).Sees("Keep sneaking", 1).Presses(Key.Escape).Waits(0.2f);
        Assert.Equal(1, Time.Scale);
        return pilot;
    }
}
