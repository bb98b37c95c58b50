/*
 * Checks how memory and processor decide the quality settings, when the message about a weak
 * device appears, and how a model reports that it came into or left the camera's view. The first
 * class places its components straight into the world and lets a moment pass; WeakDeviceTests
 * drives a real level through a pilot. The limits are tested on both sides, so a changed
 * comparison shows up.
 */
namespace Tests;

/// How powerful the device is decides what is drawn, and a player with a weak device is told so once.
public class DeviceTests : Playing
{
    [Theory]
    [InlineData(1500, DevicePerformance.Low)]
    [InlineData(1501, DevicePerformance.Medium)]
    [InlineData(2200, DevicePerformance.Medium)]
    [InlineData(2201, DevicePerformance.High)]
    public void Memory_decides_the_class(int megabytes, DevicePerformance expected) =>
        Assert.Equal(expected, Splash.PerformanceOf(megabytes));

    // The score is gigahertz x gigabytes x processors.
    [Theory]
    [InlineData(3000, 16000, 8, false, -100, 0)]
    [InlineData(2500, 5000, 4, true, 23, 2)] // a score of 50 still counts as low
    [InlineData(2501, 5000, 4, false, -100, 0)]
    [InlineData(2000, 5000, 2, true, 19, 3)] // a score of 20 still counts as very low
    [InlineData(2001, 5000, 2, true, 23, 2)]
    public void A_low_score_shortens_the_view(int megahertz, int megabytes, int processors, bool isWeak, float far, int textures)
    {
        // For example, 2500 MHz, 5000 MB and 4 processors give 2.5 x 5 x 4 = 50, which is weak.
        // One megahertz more gives 50.02, which isn't.
        Device.ProcessorMegahertz = megahertz;
        Device.MemoryMegabytes = megabytes;
        Device.Processors = processors;
        Place<RenderSettingsManager>();
        Pass(0.1f);
        Assert.Equal((isWeak, far, textures), (Constant.isLowEndDevice, Constant.explicitPlayerCameraFar, Quality.TextureLimit));
        Assert.False(Constant.isLowRamDevice);
    }

    [Fact]
    public void The_message_comes_once_in_the_life_of_a_player_and_not_where_it_can_not_be_seen()
    {
        Device.ProcessorMegahertz = 1200;
        Device.MemoryMegabytes = 1000;
        Device.Processors = 2;
        // This manager has no popup to show, so the message must not be marked as given, or the
        // player would never see it.
        Place<RenderSettingsManager>();
        Pass(0.1f);
        Assert.False(PreferenceManager.OptimizationMessageGiven);

        // The order in the tuple matters: Shown runs first, and the preference is read afterwards.
        Assert.Equal((true, true), (Shown(), PreferenceManager.OptimizationMessageGiven));
        Assert.False(Shown());
        Assert.True(Constant.isLowRamDevice);

        static bool Shown()
        {
            // Starts hidden, so that being active afterwards proves the manager opened it.
            var popup = World.Place(new("popup") { Active = false });
            Place<RenderSettingsManager>(r => r.performancePopup = popup);
            Pass(0.1f);
            return popup.Active;
        }
    }
}

public class WeakDeviceTests
{
    [Fact]
    public void Memory_that_runs_low_in_a_level_is_told_in_the_menu()
    {
        var pilot = Helps.OnTheDrive();
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        Device.TellMemoryIsLow();
        pilot.Waits(1);
        // The notice is held back during play and must appear after the return to the menu.
        Assert.DoesNotContain("Taking it easy", pilot.Reads);
        pilot.Presses(Key.Escape).Presses("Home").Presses("Leave").Sees("Taking it easy", within: 20).Presses("All right");
    }
}

public class SightTests : Playing
{
    class Told : Component
    {
        public int Came,
            Went;

        public void Comes() => Came++;

        public void Goes() => Went++;
    }

    [Fact]
    public void A_thing_knows_when_it_is_seen()
    {
        var eye = World.Place(new("eye"));
        eye.Add<Camera>();
        var thing = new SceneObject("thing") { Position = new(0, 0, 5) };
        thing.Add(new Model { Mesh = MeshBuilder.Later("cube", b => b.Box(0, 0, 0, 1, 1, 1)) });
        var told = thing.Add<Told>();
        thing.Add(
            new MeshVisibilityEvents
            {
                onBecameVisibleEvent = new(Call.To(told, t => t.Comes())),
                onBecameInvisibleEvent = new(Call.To(told, t => t.Goes())),
            }
        );
        // Placed after its model and events are attached, so the first sighting is counted.
        World.Place(thing);
        Pass(0.2f);
        Assert.Equal((1, 0), (told.Came, told.Went));
        // Half a turn puts the thing, 5 units ahead, behind the camera.
        eye.Angles = new(0, 180, 0);
        Pass(0.2f);
        Assert.Equal((1, 1), (told.Came, told.Went));
    }
}
