using Content.Levels;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;

namespace Tests.Career;

/// What the words of levels promise, where no level's own script shows it.
public class LevelWordTests
{
    static GameManager Hub => GameManager.Instance!;

    [Fact]
    public void A_dropped_thing_leads_back_a_step_and_a_destroyed_one_lies_in_its_place_again()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening().Takes(LIPSTICK).Sees("Paint her portrait");
        var lipstick = Hub.inventoryManager!.currentItem!;
        pilot.Drops().Sees("Find her lipstick");
        lipstick.Object.Destroy();
        pilot.Waits(seconds: 2.5f).Takes(LIPSTICK).Uses(LIPSTICK, on: "Her portrait").Waits(seconds: 3);
        Assert.DoesNotContain(World.FindAll<ItemCollection>(), item => item.itemName == LIPSTICK);
    }

    [Fact]
    public void A_locked_room_needs_the_key_and_leaving_by_the_gate_wins_after_a_film()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var room = LockedRoom(Door.Shed, Item(GOLDENKEY, (-2, 0.02, 6)));
        var child = TheChild(On(8, 0, 39));
        var escaped = ReachTheGate().After(room).Then(Won(Film(2, Show(child), Wide().By(child), Plays("child_cheer").By(child))));
        var level = Group("Level", default, room);
        level.Add(new Body { IsFixed = true });
        global::Content.Gags.Reel.Gather(level);
        World.Place(level);

        var shed = Hub.doorLockManager!.allDoors[(int)Door.Shed]!;
        pilot.GoesRoundTheHouse(shed.Position).WalksTo(-4.1, 0, 4).Presses("Unlock the door").Waits(seconds: 1);
        Assert.Equal((false, false), (shed.isOpen, escaped.Object.ActiveInScene));
        pilot.Takes(GOLDENKEY).WalksTo(-4.1, 0, 4).Presses("Unlock the door").Waits(seconds: 1);
        Assert.True(shed.isOpen);
        pilot.GoesRoundTheHouse(new(8, 0, 36)).WalksTo(8, 0, 35.5).LooksAt("Door45").Holds(Key.W, 0.6f).Waits(seconds: 0.5f);
        Assert.Single(child.Children);
        pilot.Wins(within: 3);
    }
}
