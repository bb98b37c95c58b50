using Content;
using static ItemName;

namespace Tests;

public class HidingTests
{
    [Fact]
    public void Who_hides_while_he_looks_at_a_door_comes_out_with_the_key()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var hub = GameManager.Instance!;
        pilot.WalksTo(new Vector3(8, 0, 27)).LooksAt(hub.doorLockManager.At(Door.Front).doorPivot!);
        pilot.WaitsUntil(() => hub.mhud.interactButton.IsUsable);
        var hiding = HideSystem.instance!;
        hiding.currentHidingSpot = World.Find<HidingSpot>();
        hiding.HidePlayer();

        pilot.Waits(0.5f);
        Assert.True(hiding.isHidden);
        pilot.Presses(Key.E).Waits(0.5f);
        Assert.False(hiding.isHidden);
    }

    [Fact]
    public void Who_is_freed_in_his_hiding_place_only_waits_for_the_joke()
    {
        var pilot = ColdDays.FetchesSnakeAndCover(Pilot.Plays("Ep3Lvl2Snake").IsOverlooked()).Uses(FROZEN_SNAKE, on: "Her sofa");
        var hub = GameManager.Instance!;
        Assert.Equal(SOFA_COVER, hub.inventoryManager.currentItem?.itemName);
        pilot.Uses(SOFA_COVER, on: "Her sofa").TakesCover("living").Sees("Stay hidden");

        // She has seen him go in.
        hub.neighbor.MoveTo(hub.player!.Position + new Vector3(0, 0, -1), Quaternion.Identity);
        hub.neighbourController.Alert(hub.player, true);
        pilot.Sees("Caught!", 30).Presses("Wriggle free").WaitsUntil(() => HUD.Instance is { IsShown: true }, 1);
        Assert.DoesNotContain("Caught!", pilot.Reads);
        pilot.Sees("Stay hidden").WaitsUntil(() => hub.neighbourController.Doing == Doing.Answering, 4, "her to come to the sofa").Wins(40);
    }
}
