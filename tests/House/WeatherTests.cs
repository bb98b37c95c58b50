/*
 * Films three versions of the house and checks what season, weather or night changes in each.
 * Every test gets a pilot, compares parts of the world with what they should be and sends him
 * through `Tour`, five views in a fixed order. The last view is the one at the piano, so the rain
 * test has to measure the outdoor volume before the tour and the indoor volume after it.
 */
using Content;
using Content.HouseParts;
using static Tests.AtHome;

namespace Tests;

public class WeatherTests
{
    /// <summary>
    /// One enabled "Crown" makes this false. With no crowns at all it is true, because `All` holds
    /// for an empty sequence.
    /// </summary>
    static bool AreTreesBare => World.FindAll<Model>().Where(m => m.Name == "Crown").All(m => !m.Enabled);

    [Fact, Film("Winter")]
    public void In_winter_trees_are_bare_and_steps_crunch_outdoors_only()
    {
        var pilot = Alone(new(8, 0, 36.5f));
        Tour(pilot);
        Assert.True(AreTreesBare);
        Assert.Same(Ground.Snow, Ground.Below(new(20, 0, 30)));
        Assert.NotSame(Ground.Snow, Ground.Below(new(7.4f, 0, 20)));
    }

    [Fact, Film("Rain")]
    public void Rain_follows_him_and_is_quieter_indoors()
    {
        var pilot = Pilot.Plays("Ep1Lvl2Free").WaitsUntil(() => Input.IsCaptured, within: 60).BeginsFilm();
        GameManager.Instance!.environmentManager.AlterEnvironment(GameSeasonType.Rainy, isDLC: false);
        var rain = pilot.Stands(new(-6, 0, 17)).Waits(2).Finds("Rain").Get<FallsAround>()!;
        Assert.InRange(Vector3.Distance(rain.Cloud.Position, Child.Position), 0, 2);
        var outdoors = rain.Heard.Volume;
        Tour(pilot);
        // The lower bound keeps the rain audible indoors. At 0.8 outdoors, for example, 0.1 to 0.4
        // passes.
        Assert.InRange(rain.Heard.Volume, 0.1f, outdoors / 2);
        Assert.False(AreTreesBare);
    }

    [Fact, Film("HalloweenHouse")]
    public void The_Halloween_house_has_a_night_sky_and_the_doors_of_the_day()
    {
        var pilot = Pilot.Plays("Ep7Lvl1Goblin").WaitsUntil(() => Input.IsCaptured, within: 90).BeginsFilm();
        GameManager.Instance!.neighbor.Active = false;
        Assert.Same(Skies.Night, Sky.Current.Material);
        // Compares door names in list order, with null for an empty slot, so a reordered list
        // fails too.
        Assert.Equal(Doors(Resources.Get<SceneObject>("House")!), Doors(pilot.Finds("House")));
        Tour(pilot, "grave2");

        static IEnumerable<string?> Doors(SceneObject house) => house.Get<DoorLockManager>()!.allDoors.Select(d => d?.Name);
    }

    /// <summary>Takes him round the house and into the living room.</summary>
    static void Tour(Pilot pilot, string behind = "PoolChair")
    {
        foreach (
            var (from, sight) in (ReadOnlySpan<(Vector3, string)>)
                [
                    (new(9, 0, 42), "Window7"),
                    (new(21, 0, 35), Door.Side.InHouse()),
                    (new(-3, 0, 37), "Window5"),
                    (new(3, 0, 2), behind),
                    (new(4.5f, 0, 18.5f), "Piano"),
                ]
        )
            pilot.Stands(from).LooksAt(sight).Waits(2).Shows();
    }
}
