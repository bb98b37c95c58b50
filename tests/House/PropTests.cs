/*
 * Tests single props in an otherwise empty world, where Place and PlaceHub set the scene and Pass
 * lets game time run. No player takes part: each prop is called directly, given time to finish,
 * and then read. The seconds passed are therefore tied to how long tunes, rides and door swings
 * last.
 */
using Gloomhall_5;

namespace Tests;

/// <summary>Props on their own, without a house around them.</summary>
public class PropTests : Playing
{
    /// <summary>
    /// The hits lie in two bands beside 0, but 0 itself is a miss. The bands are not mirror images:
    /// 330, which is 30 before zero, hits, while 30 does not.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(25, true)]
    [InlineData(30, false)]
    [InlineData(35, false)]
    [InlineData(315, false)]
    [InlineData(320, false)]
    [InlineData(330, true)]
    public void The_gauge_counts_only_the_flames_as_a_hit(float degrees, bool isHit) => Assert.Equal(isHit, SpeedoMeter.IsHit(degrees));

    [Fact]
    public void A_radio_that_was_switched_off_is_not_confused_by_the_end_of_its_old_tune()
    {
        var tune = AudioClip.Named("radio_1");
        var radio = Place<RadioOperator>(r => r.EnabledObjectSounds = [tune]);
        radio.Sound = radio.Object.Add<AudioSource>();
        radio.StartRadio();
        Pass(tune.Seconds - 1);
        // Switched off one second before the tune ends and on again at once. The next two seconds
        // cross the moment when the first run would have ended, and the radio must stay on until
        // its second run is over.
        radio.StartRadio();
        radio.StartRadio();
        Pass(2);
        Assert.True(radio.isRadioOn);
        Pass(tune.Seconds);
        Assert.False(radio.isRadioOn);
    }

    [Fact]
    public void A_toy_car_comes_back_to_its_place_on_an_upper_floor()
    {
        var floor = new SceneObject("Upstairs") { LocalPosition = new(0, 3.2f, 0) };
        var car = new SceneObject("Car") { LocalPosition = new(3, 0, 10) };
        car.SetParent(floor, keepWorldPose: false);
        var toy = car.Add(new DriveToyCar { CarMovementValue = new(2, 0, 10) });
        World.Place(floor);
        // The first ride goes to x 2 and the second back to 3. The target has y 0 but the car must
        // stay at 3.2, so it is measured from the floor that carries the car.
        foreach (var x in (ReadOnlySpan<float>)[2, 3])
        {
            Pass(0.1f);
            toy.OnInteraction();
            Pass(2);
            Assert.Equal(new(x, 3.2f, 10), car.Position);
        }
    }

    [Fact]
    public void A_cage_only_shakes_until_its_padlock_is_sprung_which_takes_one_key()
    {
        PlaceHub();
        var cage = new SceneObject("Cage");
        var leaf = new SceneObject("Leaf");
        var hung = Resources.Get<SceneObject>("House/Padlock")!.Copy();
        leaf.SetParent(cage);
        hung.SetParent(leaf);
        var door = cage.Add(
            new CageDoorInteraction
            {
                doorPivot = leaf,
                doorOpeningValue = new(0, 90, 0),
                isLocked = true,
            }
        );
        World.Place(cage);
        door.OnInteraction();
        Pass(2.5f);
        Assert.Equal(0, leaf.Angles.Y, 0.1f);

        var padlock = hung.Get<DoorLocked>()!;
        var pick = World.Place(Resources.Get<SceneObject>("ItemsToSpawn/" + ItemName.LOCKPICK)!.Copy()).Get<ItemCollection>()!;
        padlock.CheckDependency(pick, out var fits);
        padlock.ApplyItem(pick, null, false);
        padlock.CheckDependency(pick, out var fitsAgain);
        // The same pick fits before the padlock is sprung and no longer afterwards, so a second
        // one cannot be spent on it.
        Assert.Equal((true, false), (fits, fitsAgain));
        door.OnInteraction();
        Pass(2.5f);
        Assert.Equal(90, leaf.Angles.Y, 0.1f);
    }
}
