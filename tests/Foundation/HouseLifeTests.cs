/*
 * Plays a level and listens at the front door for the change between indoor and outdoor sound,
 * then watches a fan and a blinking lamp.
 */
namespace Tests;

/// The house has its own sounds and movements.
public class HouseLifeTests
{
    [Fact]
    public void The_front_door_parts_the_sounds_of_indoors_and_outdoors()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").Waits(seconds: 8);
        Assert.Equal("outdoors_1", Heard);
        pilot.WalksTo(new Vector3(8, 0, 22));
        Assert.Equal("clock_tick_1", Heard);
        pilot.WalksTo(new Vector3(8, 0, 30));
        Assert.Equal("outdoors_1", Heard);
    }

    /// <summary>
    /// Joins the names of the clips playing, so two sounding at once would fail the comparison.
    /// </summary>
    static string Heard =>
        string.Join(
            ' ',
            World.FindAll<AudioSource>().Where(s => s.IsPlaying && s.Object.Name is "Way in" or "Way out").Select(s => s.Clip!.Name)
        );

    [Fact]
    public void A_fan_turns_and_the_freezer_blinks()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free");
        SceneObject fan = World.Find<Rotate>()!.Object,
            lamp = World.Find<LightBlinkEffect>()!.Light!;
        var before = fan.Rotation;
        // Waiting for off and then on proves a full blink and gives the fan time to turn.
        pilot.WaitsUntil(() => !lamp.Active, within: 1).WaitsUntil(() => lamp.Active, within: 1);
        Assert.NotEqual(before, fan.Rotation);
    }
}
