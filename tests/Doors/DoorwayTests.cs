/*
 * Checks which way the leaves of doors swing and what they do to the player standing near them.
 * The pilot is a field, and xUnit creates the class anew for each test case, so each case starts
 * the level and watches its opening first. The tests put him at fixed points, work a door directly
 * or through him, give the leaf time to swing, and then measure where he or the leaf is.
 */
using Content;

namespace Tests;

/// A swinging door is solid, so it matters which way it swings and where it leaves him.
public class DoorwayTests
{
    readonly Pilot pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening().IsOverlooked();

    static DoorManual At(Door door) => GameManager.Instance!.doorLockManager.At(door);

    [Fact]
    public void A_door_that_has_shut_him_out_still_opens_away_from_him()
    {
        var door = At(Door.Front);
        pilot.Stands(new(8.45f, 0, 26.2f)).Waits(0.2f);
        door.InterActDoor();
        pilot.Waits(1.5f).Stands(new(8.45f, 0, 25.3f)).Waits(0.2f);
        door.InterActDoor();
        pilot.Waits(1.5f);
        var before = Pilot.Feet;
        // Makes sure that the shutting leaf really pushed him to the side of greater z. Otherwise
        // the check that he stays within 5 cm when it opens again would prove nothing.
        Assert.True(before.Z > door.Position.Z, "The leaf has not shoved him out");

        door.InterActDoor();
        pilot.Waits(1.5f);
        Assert.InRange(Vector3.Distance(before, Pilot.Feet), 0, 0.05f);
    }

    [Fact]
    public void He_slips_along_the_wall_beside_the_front_door_below_the_bell()
    {
        // The target lies 21 m away along x but 0.26 m lower in z, so he walks almost straight
        // along x. He has to get at least 0.94 m further in 0.6 s, which he can't if something
        // catches him.
        pilot.Stands(new(9.06f, 0, 25.56f)).LooksAt(World.Place(new SceneObject { Position = new(30, 1, 25.3f) })).Holds(Key.W, 0.6f);
        Assert.InRange(Pilot.Feet.X, 10, 12);
    }

    [Fact]
    public void The_pilot_goes_round_an_open_leaf()
    {
        var door = At(Door.GuestRoom);
        pilot.Stands(new(9, 3.2f, 22)).Waits(0.2f);
        door.InterActDoor();
        pilot.Waits(1.5f).Stands(new(11.8f, 3.2f, 20.8f)).WalksTo(8, 3.2, 20);
        Assert.True(door.isOpen);
    }

    [Fact]
    public void A_swing_door_that_he_meets_as_it_shuts_still_shuts_completely()
    {
        var door = World.Find<DoorController>()!;
        var shut = door.LeftDoor.Forward;
        Vector3 inside = door.Position,
            outside = inside + door.Object.Forward * 2.5f;
        pilot.Stands(inside).Waits(1.2f).Stands(outside).WaitsUntil(() => !door.DoorOpenState, within: 8);
        // He steps back in as soon as DoorOpenState turns false, without a pause. The last 1.5 s
        // let the leaves come to rest before the left one is compared with its direction at the
        // start.
        pilot.Stands(inside).Waits(1.2f).Stands(outside).WaitsUntil(() => !door.DoorOpenState, within: 8).Waits(1.5f);
        Assert.InRange(Vector3.Distance(shut, door.LeftDoor.Forward), 0, 0.01f);
    }

    [Theory]
    [InlineData(4.5f, 21.5f)]
    [InlineData(4.2f, 18.6f)]
    [InlineData(8.2f, 21.6f)]
    public void A_door_that_he_opens_from_some_steps_away_swings_away_from_him(float x, float z)
    {
        var door = At(Door.Living);
        pilot.Stands(new(x, 0, z)).LooksAt(door.doorPivot!).Waits(0.2f).Presses(Key.E).Waits(1.2f);
        Assert.True(door.isOpen);
        var leaf = door.doorPivot!.Get<Collider>()!.WorldBounds.Center;
        // The product is negative when he and the leaf are on opposite sides. If the door stood at
        // x = 6, he at 4.5 and the leaf's centre at 6.8, it would be 0.8 * -1.5 = -1.2.
        Assert.True((leaf.X - door.Position.X) * (x - door.Position.X) < 0, $"The leaf is at {leaf}");
    }
}
