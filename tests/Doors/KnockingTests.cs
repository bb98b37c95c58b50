/*
 * Plays the same level with two episode numbers and checks that pressing E at the front door opens
 * it in episode 3 but not in episode 5.
 */
using Content;

namespace Tests;

public class KnockingTests
{
    [Theory]
    [InlineData(5, false)]
    [InlineData(3, true)]
    public void In_the_midnight_show_the_front_door_does_not_open(int episode, bool opens)
    {
        var pilot = Pilot.Plays("Ep3Lvl4Tv");
        Constant.currentEpisode = episode;
        Constant.CurrLevel = 4;
        var door = GameManager.Instance!.doorLockManager.At(Door.Front);
        // The numbers change after the level has begun, so the door is switched off and on to be
        // enabled again under the new ones.
        door.Object.Active = false;
        door.Object.Active = true;
        pilot.WatchesTheOpening().WalksTo(8, 0, 26.6).LooksAt(door.doorPivot!).Waits(0.3f).Presses(Key.E).Waits(0.3f);
        Assert.Equal(opens, door.isOpen);
    }
}
