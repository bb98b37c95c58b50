using Content;

namespace Tests;

/// An open leaf stands in the room, but never between him and the way out.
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
        Assert.True(door.isOpen, how);
    }

    /// <summary>She opens it from outside, or he runs into the corner behind it.</summary>
    [Theory]
    [InlineData("between the stove and the side door", Door.Side, 17f, 15.5f, 21.68f, 14f, 20f)]
    [InlineData("behind the front door", Door.Front, 27f, 6.9f, 24.9f, 8f, 21f)]
    [InlineData("behind the bedroom door", Door.Bedroom, 7f, 5.6f, 21.95f, 3f, 19f)]
    public void Nobody_is_caught_behind_an_open_door(string how, Door which, float openedFrom, float x, float z, float toX, float toZ)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var hub = GameManager.Instance!;
        hub.neighbor.Active = false;
        var door = hub.doorLockManager.At(which);
        var floor = door.Position.Y;
        door.isLocked = false;
        pilot.Stands(which == Door.Front ? new(8, floor, openedFrom) : new(openedFrom, floor, door.Position.Z)).Waits(0.3f);
        pilot.Stands(new(x, floor + 0.02f, z));
        door.OpenDoor(false, true);
        pilot.Waits(1.5f);
        var goal = new Vector3(toX, floor, toZ);
        hub.playerController!.cameraFollowExample.LookAlong(Vector3.Normalize((goal - hub.player!.Position) with { Y = 0 }));
        Hand.Hold(Key.W);
        pilot.WaitsUntil(() => Vector3.Distance(goal, hub.player.Position) < 1, 3, "him to get out from " + how);
        Hand.LetGo(Key.W);
    }
}
