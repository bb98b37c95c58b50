/*
 * Runs the level Ep3Lvl5Moustache past its opening with the neighbor switched off, and lets the
 * pilot act as the player around an open door. One test opens the door by interaction from either
 * side and walks him on to the hall; the other swings it by the teacher's way of opening and has
 * him walk out of the corner beside it. The doors come from the running GameManager, so the pilot
 * has to start the level before they are fetched.
 */
using Content;

namespace Tests;

/// An open door sticks out into the room, but never between him and the way out.
public class PassageTests
{
    [Theory]
    [InlineData("Kitchen from the hall", Door.Kitchen, 8.6f, 21f, 11.6f, 17.2f)]
    [InlineData("Kitchen from within", Door.Kitchen, 11.2f, 21f, 11.6f, 17.2f)]
    [InlineData("Living room from the hall", Door.Living, 7.2f, 20f, 3f, 16.5f)]
    [InlineData("Living room from within", Door.Living, 5f, 20f, 3f, 16.5f)]
    public void He_gets_out_past_a_door_that_stands_open(string how, Door which, float openedX, float openedZ, float x, float z)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var hub = GameManager.Instance!;
        hub.neighbor.Active = false;
        var door = hub.doorLockManager.At(which);
        pilot.Stands(new(openedX, 0.02f, openedZ)).Waits(0.5f);
        door.InterActDoor();
        pilot.Waits(1.5f).Stands(new(x, 0.02f, z)).Waits(0.3f).WalksTo(8, 0, 21);
        // A walk that shut the door on its way does not count.
        Assert.True(door.isOpen, how);
    }

    /// <summary>He stands beside the door as she opens it from the hall.</summary>
    [Theory]
    [InlineData(Door.SweetsRoom, 10.2f)]
    [InlineData(Door.Grading, 9.9f)]
    public void Nobody_is_caught_behind_an_open_door(Door which, float z)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var hub = GameManager.Instance!;
        hub.neighbor.Active = false;
        var door = hub.doorLockManager.At(which);
        door.isLocked = false;
        pilot.Stands(door.Position + door.Object.Forward).Waits(0.3f);
        // The value is read while he stands in front of the door and written back after he has
        // moved, so the door swings as it would from that spot.
        var opens = door.doorOpeningValue;
        pilot.Stands(new(10.35f, door.Position.Y + 0.02f, z));
        door.doorOpeningValue = opens;
        door.OpenDoor(false, TeacherOpening: true);
        pilot.Waits(1.2f);
        var corner = hub.player!.Position;
        hub.playerController!.cameraFollowExample.LookAlong(Vector3.UnitZ);
        pilot.Holds(Key.W, 1.5f);
        Assert.True(Vector3.Distance(corner, hub.player.Position) > 0.8f, $"He still stands at {hub.player.Position}");
        pilot.Waits(1);
        Assert.True(door.isOpen, "He has pushed the door shut, and it is in his way");
    }
}
