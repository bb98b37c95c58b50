namespace Tests.Foundation;

/// The class of the device decides what is drawn, and weak ones are told so once.
public class DeviceTests : Playing
{
    [Theory]
    [InlineData(1500, DevicePerformance.Low)]
    [InlineData(1501, DevicePerformance.Medium)]
    [InlineData(2200, DevicePerformance.Medium)]
    [InlineData(2201, DevicePerformance.High)]
    public void Memory_decides_the_class(int megabytes, DevicePerformance expected) => Assert.Equal(expected, Splash.PerformanceOf(megabytes));

    // megahertz x megabytes x processors, in thousands
    [Theory]
    [InlineData(3000, 16000, 8, false, -100, 0)]
    [InlineData(2500, 5000, 4, true, 23, 2)] // 50
    [InlineData(2501, 5000, 4, false, -100, 0)]
    [InlineData(2000, 5000, 2, true, 19, 3)] // 20
    [InlineData(2001, 5000, 2, true, 23, 2)]
    public void A_low_score_shortens_the_view(int megahertz, int megabytes, int processors, bool isWeak, float far, int textures)
    {
        (Device.ProcessorMegahertz, Device.MemoryMegabytes, Device.Processors) = (megahertz, megabytes, processors);
        Place<RenderSettingsManager>();
        Pass(0.1f);
        Assert.Equal((isWeak, far, textures), (Constant.isLowEndDevice, Constant.explicitPlayerCameraFar, Quality.TextureLimit));
        Assert.False(Constant.isLowRamDevice);
    }

    [Fact]
    public void The_message_comes_once_in_the_life_of_a_player_and_not_where_it_can_not_be_seen()
    {
        (Device.ProcessorMegahertz, Device.MemoryMegabytes, Device.Processors) = (1200, 1000, 2);
        Place<RenderSettingsManager>();
        Pass(0.1f);
        Assert.False(PreferenceManager.OptimizationMessageGiven);

        Assert.Equal((true, true), (Shown(), PreferenceManager.OptimizationMessageGiven));
        Assert.False(Shown());
        Assert.True(Constant.isLowRamDevice);

        static bool Shown()
        {
            var popup = World.Place(new("popup") { Active = false });
            Place<RenderSettingsManager>(r => r.performancePopup = popup);
            Pass(0.1f);
            return popup.Active;
        }
    }
}
