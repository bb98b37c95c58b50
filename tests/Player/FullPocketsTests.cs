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
        foreach (var item in (ItemName[])[TOMATO, BURGLAR_ALARM, SWEETBOX])
            TakesFromHisBag(pilot, item);
        pilot.Takes(FROZEN_SNAKE).Chooses(inHand).Takes(SOFA_COVER).Sees("Back in your school bag: ");
        Assert.Equal((true, true), (Carries(FROZEN_SNAKE), Carries(SOFA_COVER)));
        var inHisBag = new[] { TOMATO, BURGLAR_ALARM, SWEETBOX }.Single(item => !Carries(item));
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

    /// The chilli is a tool, which takes a pocket like everything else.
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void A_tool_gets_a_pocket_however_many_things_he_took_from_his_bag_before(int before)
    {
        ItemName[] bought = [LOCKPICK, BURGLAR_ALARM, SWEETBOX, STINKBOMB];
        var pilot = InTheVegetableGarden();
        foreach (var item in bought.Take(before))
            TakesFromHisBag(pilot, item);
        PicksTheChilli(pilot);
        foreach (var item in bought.Skip(before))
            TakesFromHisBag(pilot, item);
        HasTheChilliAnd(pilot, bought);
    }

    [Fact]
    public void On_his_second_try_a_tool_gets_a_pocket_too()
    {
        ItemName[] bought = [LOCKPICK, BURGLAR_ALARM, SWEETBOX, STINKBOMB];
        var pilot = InTheVegetableGarden();
        foreach (var item in bought)
            TakesFromHisBag(pilot, item);
        PicksTheChilli(pilot);
        pilot.Stands(new(-4.95f, 0, 13.5f)).Loses().LeavesTheResult(by: "Try again").Presses("Sneak in", 20);
        pilot.WatchesTheOpening().IsOverlooked().WaitsUntil(() => Hud.IsQuiet, 20);
        foreach (var item in bought)
            if (!Carries(item))
                TakesFromHisBag(pilot, item);
        PicksTheChilli(pilot);
        HasTheChilliAnd(pilot, bought);
    }

    [Fact]
    public void A_key_that_has_done_its_work_makes_room_before_anything_that_he_bought()
    {
        var pilot = LizardAndChandelier.OpensTheCrate(Pilot.Plays("Ep2Lvl3Lizard").WatchesTheOpening().IsOverlooked()).Takes("GLOVES");
        foreach (var item in (ItemName[])[BURGLAR_ALARM, SWEETBOX, TOMATO])
            TakesFromHisBag(pilot, item);
        pilot.Waits(1.5f).Takes(LIZARD).Sees("You put this down: Golden key");
        Assert.All((ItemName[])[LIZARD, BURGLAR_ALARM, SWEETBOX, TOMATO], item => Assert.True(Carries(item), $"{item} is gone"));
    }

    static Pilot InTheVegetableGarden() => Pilot.Plays("Ep4Lvl5Chilli").WatchesTheOpening().IsOverlooked().WaitsUntil(() => Hud.IsQuiet);

    static void PicksTheChilli(Pilot pilot) => pilot.Taps("Pick the chilli").Waits(2.5f);

    /// <summary>Checks that he finds the chilli in a pocket and takes it in hand, and that each bought thing is in a pocket or in his bag.</summary>
    static void HasTheChilliAnd(Pilot pilot, ItemName[] bought)
    {
        var pockets = Hub.inventoryManager;
        var pocket = Enumerable.Range(0, 4).Where(i => ToolInHand.InPocket(pockets, i)?.look == CHILLISAUCE).ToList();
        Assert.Single(pocket);
        pilot.Presses(Key.D1 + pocket[0]).Waits(0.3f);
        Assert.True(ToolInHand.IsAnyShown);
        Assert.All(bought, item => Assert.Equal(Carries(item) ? 0 : 1, Wallet.GetItemCount(item)));
        Assert.Equal(3, bought.Count(Carries));
    }

    static void TakesFromHisBag(Pilot pilot, ItemName item)
    {
        Wallet.SaveItem(item, 1);
        pilot.Presses(Key.I).Waits(0.6f).Presses(Hub.stockInventory.cells.Find(cell => cell.cellItem == item)!.cellBtn.Key);
        pilot.Presses(Key.I).Waits(0.6f);
    }
}
