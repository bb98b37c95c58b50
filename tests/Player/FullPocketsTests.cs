using Gloomhall_5;
using static ItemName;
using static Tests.Helps;

namespace Tests;

/// Which item makes room when the player takes something and his pockets are full.
public class FullPocketsTests
{
    [Theory]
    [InlineData(FROZEN_SNAKE)] // what he needs is in his hands
    [InlineData(SWEETBOX)]
    public void A_bought_thing_goes_back_into_the_bag_and_never_what_he_still_needs(ItemName inHand)
    {
        var pilot = Pilot.Plays("Ep3Lvl2Snake").WatchesTheOpening().IsOverlooked().WaitsUntil(() => Hud.IsQuiet);
        foreach (var item in (ItemName[])[LOCKPICK, BURGLAR_ALARM, SWEETBOX])
            TakesFromHisBag(pilot, item);
        pilot.Takes(FROZEN_SNAKE).Chooses(inHand).Takes(SOFA_COVER).Sees("Back in your school bag: ");
        Assert.Equal((true, true), (Carries(FROZEN_SNAKE), Carries(SOFA_COVER)));
        var inHisBag = new[] { LOCKPICK, BURGLAR_ALARM, SWEETBOX }.Single(item => !Carries(item));
        Assert.Equal(1, Wallet.GetItemCount(inHisBag));
        // A lure that only went back into his bag isn't meant for her, so no message says whether she will come for it.
        pilot.Waits(2);
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith("She "));
    }

    /// He faces the headboard of the guest bed. A thing that was thrown, not put down, would fly over it.
    [Fact]
    public void What_he_found_and_does_not_need_is_put_down_where_he_can_take_it_again()
    {
        var pilot = Pilot.Plays("Ep3Lvl2Snake").WatchesTheOpening().IsOverlooked().WaitsUntil(() => Hud.IsQuiet).Takes(FROZEN_SNAKE);
        foreach (var item in (ItemName[])[HAMMER, SALT, BOOK])
        {
            var thing = Resources.Clone($"ItemsToSpawn/{item}")!.Get<ItemCollection>()!;
            thing.SetChildToPlayer();
            Hub.inventoryManager.AddToInventory(thing, false);
        }
        var others = Hub.inventoryManager.inventoryItems.Where(item => item!.itemName != FROZEN_SNAKE).ToList();
        pilot.Chooses(FROZEN_SNAKE).Takes(SOFA_COVER).Sees("You put this down: ").Waits(2);
        Assert.Equal((true, true), (Carries(FROZEN_SNAKE), Carries(SOFA_COVER)));
        var down = others.Single(item => !item!.IsCarried)!;
        Assert.InRange(Vector3.Distance(down.Position with { Y = 0 }, Pilot.Feet with { Y = 0 }), 0, 1.2f);
        pilot.LooksAt(down.Object).Waits(0.3f).Presses(Key.E).WaitsUntil(() => down.IsCarried, 3);
    }

    static void TakesFromHisBag(Pilot pilot, ItemName item)
    {
        Wallet.SaveItem(item, 1);
        pilot.Presses(Key.I).Waits(0.6f).Presses(Hub.stockInventory.cells.Find(cell => cell.cellItem == item)!.cellBtn.Key);
        pilot.Presses(Key.I).Waits(0.6f);
    }
}
