namespace Tests.Player;

public class HidingTests
{
    [Fact]
    public void Who_hides_while_he_looks_at_a_door_comes_out_with_the_key()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var hub = GameManager.Instance!;
        pilot.WalksTo(new Vector3(8, 0, 27)).LooksAt(hub.doorLockManager!.allDoors[2]!.doorPivot!);
        pilot.WaitsUntil(() => hub.mhud!.interactButton!.IsUsable);
        var hiding = HideSystem.instance!;
        hiding.currentHidingSpot = World.Find<HidingSpot>();
        hiding.HidePlayer();

        pilot.Waits(0.5f);
        Assert.True(hiding.isHidden);
        pilot.Presses(Key.E).Waits(0.5f);
        Assert.False(hiding.isHidden);
    }
}
