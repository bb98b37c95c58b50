/*
 * Checks how a level goes on when the player gets its main thing from the store, or from his
 * stock, instead of finding it. Most tests start a level with a Pilot, let the opening pass and
 * keep the neighbour from interfering, then get the thing through Buys or straight from the
 * inventory manager. After that they look at the next instruction, at what is still carried, or at
 * the footprints and arrow that lead on. The theory over ForSale draws its cases from the level
 * templates and the catalog, so a new level or a new price can add cases by itself.
 */
using Content;
using Gloomhall_5;
using static ItemName;
using static Tests.Helps;

namespace Tests;

/// What a player still has to do once he has bought the thing that the level is about.
public class BoughtThingTests
{
    static FootstepsGuideManager Guide => FootstepsGuideManager.instance!;

    /// Leaves out guided levels, where a lesson has to come first.
    public static IEnumerable<object[]> ForSale =>
        from path in Resources.Templates
        where path.StartsWith("Levels/") && !path.EndsWith("Tutorial") && Resources.Get<SceneObject>(path)!.Get<LevelSteps>() != null
        from step in Resources.Get<SceneObject>(path)!.Get<LevelSteps>()!.steps
        where Array.Exists(Resources.Get<InventoryItem[]>("Catalog")!, good => good.itemName == step.carried && good.price > 0)
        select new object[] { path["Levels/".Length..], step.carried };

    /// <summary>
    /// A case is a level name without its "Levels/" prefix and a thing that one of its steps has
    /// him carry and that costs more than 0.
    /// </summary>
    [Theory, MemberData(nameof(ForSale))]
    public void He_can_walk_to_what_he_is_told_to_do_next(string level, ItemName thing)
    {
        var pilot = Pilot.Plays(level).WatchesTheOpening().IsOverlooked().WaitsUntil(() => Hud.IsQuiet);
        Buys(pilot, thing);
        // Without a next target there is nothing to walk to, and the case passes.
        if (Guide.NextTarget is not { } next)
            return;
        var to = DoorManual.BeforeTheLock(next.Position);
        var locked = DoorManual.Barred();
        var way = new List<Vector3>();
        // Path has to run first, because it fills the list that the next check reads. The two
        // checks tell apart a target with no way to it and one whose way leads through a locked
        // door. If no floor is found below the target, the point itself is used.
        Assert.True(Navigation.Path(Pilot.Feet, Guide.FloorBelow(to) ?? to, way, locked), $"There is no way to {next.Path}");
        Assert.False(locked.Exists(door => door.IsCrossed(way)), $"He can't get to {next.Path}, because a door on the way is locked");
    }

    [Theory]
    [InlineData("Ep3Lvl3Vinegar", VINEGAR, "Pick up a stone")] // the stone lures her away from her soup
    [InlineData("Ep14Lvl1Dog", COFFECUP, "Fill the dog's bowl")]
    public void Only_what_fetches_the_thing_is_skipped(string level, ItemName thing, string next) =>
        Buys(Pilot.Plays(level).WatchesTheOpening().IsOverlooked().WaitsUntil(() => Hud.IsQuiet), thing).Sees(next);

    /// Before, the matches could only be bought once he had thrown something away.
    [Fact]
    public void A_thing_that_he_buys_with_a_hint_gets_a_pocket_although_all_are_full()
    {
        var pilot = Pilot.Plays("Ep3Lvl9Clothes").WatchesTheOpening().IsOverlooked();
        // Four things fill his pockets, so the bought matches have to get a place although none is
        // free.
        foreach (var item in (ItemName[])[ItemName.LOCKPICK, ItemName.SWEETBOX, ItemName.STINKBOMB, ItemName.TOMATO])
            Hub.inventoryManager.GetItemFromStock(item);
        (Wallet.currentStars, Wallet.currentCoins) = (1, 20);
        pilot.Waits(1).Presses(Key.H).Presses("Reveal").Presses("Buy it").Waits(1);
        // He had exactly 20 coins, so 0 shows that the matches were paid for.
        Assert.Equal((0, true), (Wallet.currentCoins, Carries(ItemName.MATCH_BOX)));
    }

    [Fact]
    public void Matches_that_he_brought_from_the_pantry_light_all_three_piles()
    {
        var pilot = Pilot.Plays("Ep4_FireHazard").WatchesTheOpening().IsOverlooked();
        Hub.inventoryManager.GetItemFromStock(MATCH_BOX);
        pilot.Sees("open the grading room").Waits(2);
        // With matches already in his pocket, the level must no longer offer its own.
        Assert.Null(World.WithName("Take the matches"));
        pilot.WalksTo(9.2, 0, 10.8).Presses(Key.C).Taps("Unlock the door").Waits(1.2f);
        pilot.Taps("Light the essays").Taps("Light the sums").Taps("Light the dictations").Waits(0.5f);
        // The box has to last for all three piles and be gone after the last.
        Assert.False(Carries(MATCH_BOX));
    }

    /// <summary>
    /// The delay is the time between taking the level's matches and getting the second box from the
    /// stock.
    /// </summary>
    [Theory]
    [InlineData(0)] // the found ones are still on their way to him
    [InlineData(2)]
    public void Of_two_match_boxes_he_uses_only_the_one_that_he_found(float later)
    {
        var pilot = Pilot.Plays("Ep4_FireHazard").WatchesTheOpening().IsOverlooked().Taps("Take the matches").Waits(later);
        Hub.inventoryManager.GetItemFromStock(MATCH_BOX);
        pilot.WalksTo(9.2, 0, 10.8).Presses(Key.C).Taps("Unlock the door").Waits(1.2f);
        pilot.Taps("Light the essays").Taps("Light the sums").Taps("Light the dictations").Waits(0.5f);
        // One box is used up by the three piles, so a box that is still carried is the second one.
        Assert.True(Carries(MATCH_BOX));
    }

    [Fact]
    public void His_own_stink_bomb_does_for_the_sauna_and_the_one_upstairs_stays_there()
    {
        var pilot = Buys(Pilot.Plays("Ep4Lvl1Ghost").WatchesTheOpening().IsOverlooked(), STINKBOMB).HangsTheGhost().Waits(1);
        // The one in the house can't be taken any more, so the bomb thrown below has to be the
        // bought one.
        Assert.Null(World.WithName("Take the stink bomb"));
        pilot.WalksTo(18, 0, -2).Taps("Throw it into the sauna").Waits(0.5f);
        Assert.False(Carries(STINKBOMB));
    }

    /// He comes out of the house through the front door, and paints it where he stands.
    [Fact]
    public void The_front_door_shuts_when_he_has_painted_it()
    {
        var pilot = Pilot.Plays("Ep4Lvl7Glitter").WatchesTheOpening().IsOverlooked();
        pilot.Takes(ItemName.STICK).Chooses(ItemName.STICK).Uses("Beehive").Taps("Take the glitter paint");
        var door = Hub.doorLockManager.At(Door.Front);
        pilot.Stands(new(8, 0, 23)).Uses(door.Object).Waits(1);
        // Without this check the last one would also pass if the door had never opened.
        Assert.True(door.isOpen);
        pilot.Taps("Decorate the door").Waits(1);
        Assert.False(door.isOpen);
    }

    /// <summary>
    /// Buying the powder skips the search for it, but not the climb: the window comes first, and
    /// the towel only once he is inside.
    /// </summary>
    [Fact]
    public void Itching_powder_from_the_store_still_has_to_get_in_through_the_window()
    {
        var pilot = Buys(Pilot.Plays("ItchingPowderLevel").WatchesTheOpening().IsOverlooked(), ITCHPOWDER);
        LaterChapters.ClimbsIn(pilot.Sees("Climb in through the kitchen window")).Sees("Dust her towel");
    }

    [Fact]
    public void Gloves_from_the_store_count_as_put_on_but_he_still_needs_the_key_to_the_shed()
    {
        var pilot = Buys(Pilot.Plays("Ep2Lvl3Lizard").WatchesTheOpening().IsOverlooked(), GLOVES).Sees("Look under the mat");
        // Borrowed holds the gloves while the crate still has to be opened. Once he has the lizard
        // and is told to hide it, they must be gone from there.
        Assert.Contains(GLOVES, Hub.inventoryManager.Borrowed);
        LizardAndChandelier.OpensTheCrate(pilot).Sees("Take the thing").Takes(LIZARD).Sees("Hide it in her cookbook");
        Assert.DoesNotContain(GLOVES, Hub.inventoryManager.Borrowed);
    }

    /// She has lost him on the stairs, and will come up again.
    [Fact]
    public void Anyone_who_buys_what_he_needs_on_his_way_to_a_hiding_place_still_sees_the_way_there()
    {
        var pilot = Pilot.Plays("Ep3Lvl4Tv").WatchesTheOpening().Stands(new(6.5f, 3.2f, 13)).Waits(0.5f);
        Wallet.currentStars = 1;
        // The hint is revealed and closed again before the chase, so the purchase comes while a
        // hint is already open to him.
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        pilot.ShakesHerOffOnTheStairs().Sees("Hide in", 1);
        // Both instructions must show: the purchase moves the level on to the door, but he still
        // has to hide from her first.
        Buys(pilot, HAMMER).Sees("Knock at the front door").Sees("Hide in");
        Assert.True(Guide.footStepsAll.Exists(print => print.Active));
    }

    /// The level's own hammer lies in the shed.
    [Fact, Film("hint-bought-thing")]
    public void A_thrown_hammer_that_he_had_bought_is_the_one_that_all_help_leads_to_while_it_is_the_nearest()
    {
        var pilot = Pilot.Plays("Ep1Lvl9Haunted").WatchesTheOpening().IsOverlooked().Taps("Swap the paintings").Sees("Get a hammer");
        Buys(pilot, HAMMER)
            .Sees("Smash the clown")
            .Stands(new(8, 0, 21))
            .LooksAt("House/Hall/Phone")
            .Drops()
            .Sees("Pick up the hammer again")
            .Waits(3);
        Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Sees("Where: the hall").Waits(1).Shows();
        // The star is still there and nothing is for sale: the hint costs nothing here, and he
        // isn't offered a second hammer.
        Assert.Equal((1, null), (Wallet.currentStars, Hand.Find("Buy it")));

        // The level's own hammer is in the world too, and wasDropped tells them apart. Single
        // throws unless exactly one matches.
        var his = World.FindAll<ItemCollection>().Single(item => item is { itemName: HAMMER, wasDropped: true });
        pilot.Presses(Key.Escape).Sees("Where: the hall").Waits(1).Shows();
        Assert.InRange(Vector3.Distance(World.Find<Content.Screens.Twinkle>()!.Glints.Position, his.Position), 0, 1);
        LeadsTo(his.Position);

        // From here the chest in the shed is nearer than the dropped hammer, so the help has to
        // change over. Going back to the hall must turn it round again.
        pilot.Stands(new(-3, 0, 4)).Sees("Where: the shed");
        LeadsTo(pilot.Finds("shed/chest").Position);
        pilot.Stands(new(8, 0, 17)).Sees("Where: the hall").Takes(HAMMER).Sees("Smash the clown");

        // Waits until the guide has finished laying its prints, since a half-laid trail would end
        // too early. The last visible print may be up to 2.5 from the place and the arrow up to
        // 1.5.
        void LeadsTo(Vector3 place) =>
            pilot.WaitsUntil(
                () =>
                    Guide is { activePath: true, isCoroutineRunning: false }
                    && Vector3.Distance(Guide.footStepsAll.Last(step => step.Active).Position, place) < 2.5f
                    && Vector3.Distance(Guide.TargetArrowHandler_.targetPos, place) < 1.5f,
                9,
                $"footprints and an arrow to {place}"
            );
    }

    /// <summary>
    /// Buys a thing by keyboard, as a player would. It overwrites his coins with 500, so a test
    /// that checks a price has to set the wallet itself. The thing must have a cell in the stock,
    /// or the lookup fails, and the cell is looked up after the bag has opened.
    /// </summary>
    static Pilot Buys(Pilot pilot, ItemName thing)
    {
        Wallet.currentCoins = 500;
        pilot.Presses(Key.I).Waits(0.3f);
        var key = Hub.stockInventory.cells.Find(cell => cell.cellItem == thing)!.cellBtn.Key;
        return pilot.Presses(key).Presses(key).Presses(Key.I).Waits(1.5f);
    }
}
