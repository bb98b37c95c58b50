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
}
