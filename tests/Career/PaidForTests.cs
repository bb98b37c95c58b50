/*
 * Puts one purchase through a series of interruptions and checks that the buyer can still use it
 * while his coins, stars and tickets stay as they were just after he paid. The table of goods
 * gives each one a pair of actions, one that pays and one that uses, and the main theory runs them
 * around the same sequence of full pockets, a hiding place, a level begun again, a capture and a
 * restart at the menu. The wallet and the hub are static, so each step works on what the one
 * before it left. Two more tests deal with the footprints: how often a faded trail is laid again
 * without a ticket, and what a hint costs while a trail is already there.
 */
using Gloomhall_5;
using static Tests.Helps;

namespace Tests;

/// Whatever comes between a player's payment and the help that he has paid for, he gets it in the end, and pays only once.
public class PaidForTests
{
    const string Level = "Ep3Lvl5Moustache";

    /// <param name="Pays">Buys the help.</param>
    /// <param name="Gets">Uses it in the end, without paying again.</param>
    sealed record Good(Action<Pilot> Pays, Action<Pilot> Gets);

    static readonly Dictionary<string, Good> sold = new()
    {
        ["a booster"] = new(
            pilot => BoosterTests.TakesOne(pilot),
            pilot => pilot.Presses(Key.B).WaitsUntil(() => Hub.boosterController!.isBoosterState, 5)
        ),
        ["footprints"] = new(
            pilot => pilot.Presses(Key.F).WaitsUntil(() => Guide.activePath, 5),
            pilot => pilot.Presses(Key.F).WaitsUntil(() => Guide.activePath, 5)
        ),
        ["a hint"] = new(
            pilot => pilot.Presses(Key.H).Presses("Reveal").Waits(1.5f).Presses(Key.Escape),
            pilot => pilot.Sees("Where: ", 5)
        ),
        ["a thing in a pocket"] = new(
            pilot => TakesOut(Buys(pilot, ItemName.STINKBOMB), ItemName.STINKBOMB),
            pilot => HasStill(pilot, ItemName.STINKBOMB)
        ),
        ["a thing that he dropped"] = new(
            pilot => TakesOut(Buys(pilot, ItemName.LOCKPICK), ItemName.LOCKPICK).Chooses(ItemName.LOCKPICK).Drops(),
            pilot => HasStill(pilot, ItemName.LOCKPICK)
        ),
        ["gloves"] = new(
            pilot =>
            {
                // They come from the pantry, because the bag sells them only where they are needed.
                Wallet.SaveItem(ItemName.GLOVES, 1);
                BeginsIt(pilot.Presses(Key.Escape).Presses("Again"));
                TakesOut(pilot, ItemName.GLOVES);
            },
            pilot => HasStill(pilot, ItemName.GLOVES)
        ),
        ["a drink"] = new(
            pilot => Buys(pilot, ItemName.ENERGY_DRINK),
            pilot =>
            {
                // Starting from a low 20, a reading above 30 can only mean that the drink worked.
                // With plenty of energy left, the check would prove nothing.
                EnergyManager.Instance!.currentEnergy = 20;
                TakesOut(pilot, ItemName.ENERGY_DRINK);
                Assert.True(EnergyManager.Instance.currentEnergy > 30);
            }
        ),
        ["a thing that fluttered in"] = new(
            pilot =>
            {
                PreferenceManager.SetFlyingInventoryTutorialPlayed(1);
                pilot.WaitsUntil(() => Hand.Find("Offered thing") != null, 62).Waits(0.5f);
                // Noted before he accepts, because the other action asks for this very item after
                // all the restarts.
                offered = FlyingInventory.flyingName;
                pilot.Presses(Key.G).Presses("Yes");
            },
            pilot => HasStill(pilot, offered)
        ),
    };

    /// <summary>
    /// Carries the item from the paying action to the using one. Only the case of the thing that
    /// fluttered in sets it and reads it.
    /// </summary>
    static ItemName offered;

    static FootstepsGuideManager Guide => FootstepsGuideManager.instance!;

    static void HasStill(Pilot pilot, ItemName item)
    {
        TakesOut(pilot, item);
        Assert.True(Hub.inventoryManager.HasTaken(item));
    }

    /// <summary>
    /// Buying and taking out are the same press on the item's cell. The two names only tell the
    /// reader which of them a step is meant to be.
    /// </summary>
    static Pilot Buys(Pilot pilot, ItemName item) => PressesInTheBag(pilot, item);

    static Pilot TakesOut(Pilot pilot, ItemName item) => PressesInTheBag(pilot, item);

    static Pilot PressesInTheBag(Pilot pilot, ItemName item)
    {
        pilot.Presses(Key.I).Waits(0.6f);
        // The first cell with the item counts. If the bag has none, the index is -1 and the lookup
        // below throws.
        var (bag, index) = (Hub.stockInventory, Hub.stockInventory.cells.FindIndex(cell => cell.cellItem == item));
        // Scrolls to the cell by its share of the row: the first gives 0, the last 1, and index 3
        // of 13 cells gives 3 / 12 = 0.25. This needs at least two cells.
        bag.inventoryRect.At = new(index / (bag.cells.Count - 1f), 1);
        return pilot.Waits(0.1f).Presses(bag.cells[index].cellBtn.Key).Presses(Key.I).Waits(0.6f);
    }

    /// <summary>
    /// Passes on the names alone, so that each good is a readable case of its own, and the test
    /// looks up the actions.
    /// </summary>
    public static TheoryData<string> Sold => [.. sold.Keys];

    [Theory, MemberData(nameof(Sold))]
    public void What_he_has_paid_for_outlives_whatever_comes_between(string what)
    {
        var pilot = OnTheDrive(coins: 500, stars: 1, tickets: 1);
        var (pays, gets) = sold[what];
        pays(pilot);
        pilot.Waits(1);
        // Read after the payment, so the price itself is not tested, only that nothing more is
        // taken up to the end.
        var purse = Purse();

        FillsHisPockets(pilot).TakesCover().Waits(1).ComesOut();
        pilot.Presses(Key.Escape).Waits(60).Presses("Again");
        BeginsIt(pilot);

        var she = Hub.neighbourController;
        // Putting her at a fixed place and alerting her brings about the capture within the time
        // limit, wherever her round had taken her.
        she.NavAgent.Warp(new(20, 0, 26));
        she.Alert(Hub.player!, continuous: true);
        pilot.WaitsUntil(() => she.HoldsHim, 60).Presses("Give in", 20).LeavesTheResult(by: "Try again");
        BeginsIt(pilot);

        pilot.Restarts("Menu").Waits(1);
        Pilot.Choose(Level);
        BeginsIt(pilot);
        gets(pilot);
        Assert.Equal(purse, Purse());
    }

    /// <summary>Whatever he carries has to make room for the next thing that he finds.</summary>
    static Pilot FillsHisPockets(Pilot pilot)
    {
        // As many tomatoes as there are pockets are enough to end the loop, even if he starts with
        // nothing.
        Wallet.SaveItem(ItemName.TOMATO, InventoryManager.PocketCount);
        while (!Hub.inventoryManager.IsInventoryFull)
            Hub.inventoryManager.GetItemFromStock(ItemName.TOMATO);
        return pilot.Takes(ItemName.CROWBAR);
    }

    static void BeginsIt(Pilot pilot) => pilot.Presses("Sneak in", within: 30).WaitsUntil(() => Hud.IsQuiet, 60).Waits(3);

    static (int Coins, int Stars, int Tickets) Purse() => (Wallet.currentCoins, Wallet.currentStars, Wallet.currentTickets);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_trail_that_fades_before_he_sets_out_is_made_good_once(bool hasJustFollowedAFreeOne)
    {
        var pilot = OnTheDrive(stars: 1, tickets: 1).IsOverlooked();
        if (hasJustFollowedAFreeOne)
            pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape).WaitsUntil(() => Guide.activePath, 5);
        // From the lipstick to her portrait he finds the way himself.
        foreach (var isLaid in new[] { true, true, false })
        {
            pilot.Takes("LIPSTICK").Sees("Paint").Stands(new(8, 0, 20)).Waits(1).Presses(Key.F).Waits(2);
            // He starts with one ticket. The first trail takes it, the second is laid although
            // none is left, and the third press lays nothing.
            Assert.Equal((isLaid, 0), (Guide.activePath, Wallet.currentTickets));
            if (!isLaid)
                return;
            pilot.WaitsUntil(() => !Guide.activePath, 60, "the trail to fade").Uses("Her portrait").Sees("Hide");
            BeginsIt(pilot.Presses(Key.Escape).Presses("Again"));
            pilot.IsOverlooked();
        }
    }

    [Fact]
    public void Nobody_pays_a_ticket_and_a_star_for_the_same_way()
    {
        var pilot = OnTheDrive(stars: 1, tickets: 1).Presses(Key.F).WaitsUntil(() => Guide.activePath, 5);
        pilot.Presses(Key.H).Sees("it is free").Presses("Reveal").Sees("Where: ").Waits(1).Presses(Key.Escape);
        // The trail has taken the ticket, and the hint about the same way must leave the star.
        Assert.Equal((0, 1, 0), Purse());
    }
}
