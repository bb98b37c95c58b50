/*
 * Checks that what a player is owed survives a restart and is handed out only once, be it a kept
 * help or the reward of a watched ad.
 */
namespace Tests;

public class TillTests
{
    [Fact]
    public void A_debt_outlives_the_closed_window_until_its_help_has_been_used()
    {
        var pilot = Pilot.Starts("Menu");
        Till.Keep("Booster", nameof(BoosterType.IceBucketBooster));
        Till.Keep("Footprints");
        pilot.Restarts("Menu");
        Assert.Equal(BoosterType.IceBucketBooster, Till.Owes<BoosterType>("Booster"));
        Assert.NotNull(Till.Owes("Footprints"));

        Till.Used("Booster");
        pilot.Restarts("Menu");
        Assert.Null(Till.Owes<BoosterType>("Booster"));
        Assert.NotNull(Till.Owes("Footprints"));
    }

    [Fact]
    public void An_ad_watched_to_its_end_counts_though_the_window_was_closed_before_he_took_the_reward()
    {
        var pilot = Pilot.Starts("Menu").Waits(2);
        Ads.Settings.Instant = false;
        var given = 0;
        Economy.ShowAd("here", () => given++);
        // Restarts before the reward is taken, so nothing has been given yet.
        pilot.Sees("Take reward", 10).Restarts("Menu").Waits(2);
        Economy.ShowAd("here", () => given++);
        pilot.Waits(0.2f);
        Assert.Equal(1, given);

        Ads.Settings.Instant = false;
        // An ad that isn't instant can't end within 0.2 s, so a second payment could only come
        // from the old debt.
        Economy.ShowAd("here", () => given++);
        pilot.Waits(0.2f);
        Assert.Equal(1, given);
    }
}
