/*
 * Checks the rules of items and of the targets they are used on, without a pilot. Tests build
 * their objects with Place, Thing or Standing, call the targets directly and, where touching or a
 * delay matters, let time go by with Pass. The first half covers the numbering of items, which
 * item a target accepts and what happens once it is applied. The second half covers levels that
 * carry a small copy of a thing in the house: the copy passes its settings to the thing it touches
 * and goes out of sight.
 */
using Gloomhall_5;
using static ItemName;

namespace Tests;

/// What prank targets accept, what they then do, and how a level tells things in the house what it wants from them.
public class ItemTests : Playing
{
    static ItemCollection Thing(ItemName name, Action<ItemCollection>? fill = null) =>
        Place<ItemCollection>(i =>
        {
            // The name is set before fill runs, so fill can build on it or replace it.
            i.itemName = name;
            fill?.Invoke(i);
        });

    // -- names and pictures

    [Fact]
    public void Saved_items_keep_their_numbers_and_every_thing_shows_in_a_pocket()
    {
        // The numbers must be -1 and 1 to 546, without 0, a gap or a number used twice.
        Assert.Equal(Enumerable.Range(1, 546).Prepend(-1), Enum.GetValues<ItemName>().Select(i => (int)i).Order());
        // Two names that changed places would still fill the range above, so some names are pinned
        // to their numbers.
        Assert.Equal(
            [1, 12, 29, 80, 112, 188, 250, 361, 479, 505, 546],
            new[]
            {
                CROWBAR,
                GLOVES,
                LADDER,
                ENERGY_DRINK,
                STINKBOMB,
                DAMEVORLADRESS,
                WAND_BOX_KEY,
                COFFIN_DAMEVORLA,
                Hot_Plate_Christmas,
                knife_Valentine,
                Flag,
            }.Select(i => (int)i)
        );

        // Whatever can be spawned needs a catalog entry with a tray image. Catalog entries that
        // have nothing to spawn are not reported.
        var shown = Resources
            .Get<InventoryItem[]>("Catalog")!
            .Where(i => i.itemTrayImage != null)
            .Select(i => $"ItemsToSpawn/{i.itemName}");
        Assert.Empty(Resources.Paths.Where(p => p.StartsWith("ItemsToSpawn/")).Except(shown));
    }

    // -- which items a prank target accepts

    [Theory]
    [InlineData("plain", true, "", "SALT", true)]
    [InlineData("plain", true, "NONE SUGAR_CUBE", "SALT", true)]
    [InlineData("plain", true, "SUGAR_CUBE", "SALT", false)]
    [InlineData("plain", true, "SUGAR_CUBE SALT", "SALT", true)]
    [InlineData("plain", true, "", "", false)]
    [InlineData("plain", false, "SALT", "SALT", false)]
    [InlineData("pairs", false, "SALT", "SALT", true)]
    [InlineData("pairs", true, "SUGAR_CUBE", "SALT", false)]
    [InlineData("pairs", true, "", "SALT", true)]
    [InlineData("carried, laid where it belongs", true, "SALT", "SALT", true)]
    [InlineData("carried, laid elsewhere", true, "SALT", "SALT", false)]
    public void A_target_accepts(string kind, bool isUsable, string list, string carried, bool isAccepted)
    {
        // An empty list stays empty, because empty pieces are dropped before parsing. In the rows,
        // an empty list and one with NONE in it both let the salt in.
        List<ItemName> wanted = [.. list.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<ItemName>)];
        // The last arm serves both carried kinds. They differ in the placer they are told about
        // next: TABLE is among the desired ones and SOFA is not.
        ItemPlacer target = kind switch
        {
            "plain" => new ItemPlacer { dependencyItems = wanted },
            "pairs" => new ActionBasedItemPlacer
            {
                dependencyObjects = [.. wanted.Select(w => new ItemDependency { primaryDependencyItem = w })],
            },
            _ => new NotificationBasedItemPlacer { dependencyItems = wanted, desiredPlacersForNotification = [TABLE] },
        };
        // The rows differ here by kind: a plain target that isn't interactable refuses even the
        // right item, while one with pairs accepts it.
        target.isInteractable = isUsable;
        (target as NotificationBasedItemPlacer)?.CheckForPlacer(
            new ItemPlacer { itemName = kind.EndsWith("belongs") ? TABLE : SOFA },
            true
        );
        target.CheckDependency(carried == "" ? null : Thing(Enum.Parse<ItemName>(carried)), out var flag);
        Assert.Equal(isAccepted, flag);
    }

    [Theory]
    [InlineData("FROZEN_SNAKE SOFA_COVER", true)]
    [InlineData("FROZEN_SNAKE", false)]
    [InlineData("SOFA_COVER", false)]
    [InlineData("SOFA_COVER FROZEN_SNAKE", true)]
    public void A_pair_is_complete_in_either_order(string items, bool isComplete)
    {
        // Starts hidden, so its being active afterwards can only come from the completed pair.
        var shown = World.Place(new SceneObject("shown") { Active = false });
        var sofa = Place<ActionBasedItemPlacer>(p =>
            p.dependencyObjects = [
                new()
                {
                    primaryDependencyItem = FROZEN_SNAKE,
                    secondaryDependencyItems = SOFA_COVER,
                    changedStateObjects = [shown],
                },
            ]
        );
        foreach (var item in items.Split(' '))
            sofa.ApplyItem(Thing(Enum.Parse<ItemName>(item)), null, true);
        Assert.Equal(isComplete, shown.Active);
    }

    [Theory]
    [InlineData("SUGAR_CUBE", "success")]
    [InlineData("PEPPER", "failure")]
    [InlineData("PEPPER SUGAR_CUBE", "failure")]
    [InlineData("SALT", "")]
    public void The_right_thing_calls_her_into_the_prank_and_a_wrong_one_before_it_spoils_it(string items, string point)
    {
        PlaceHub();
        // Both points start inactive, and which of them is active at the end tells what the bowl
        // decided.
        RedirectToMe Point(string name) => World.Place(new SceneObject(name) { Active = false }).Add<RedirectToMe>();
        var success = Point("success");
        var failure = Point("failure");
        var bowl = Place<LevelBasedItemPlacer>(p =>
        {
            p.desiredItems = [SUGAR_CUBE];
            p.restricteditems = [PEPPER];
            p.isCriticalTask = true;
            p.levelSucessPoint = success;
            p.levelFailPoint = failure;
        });
        foreach (var item in items.Split(' '))
            bowl.ApplyItem(Thing(Enum.Parse<ItemName>(item)), null, true);
        // Joining the names catches a double call too: if both points were active, the text would
        // be "success failure". After pepper the sugar must not add its success, and salt, which
        // is on neither list, calls nobody.
        Assert.Equal(point, string.Join(" ", new[] { success, failure }.Where(p => p.Object.Active).Select(p => p.Name)));
    }

    [Theory]
    [InlineData(false, 5, 1, false)]
    [InlineData(true, 1, 1, false)]
    [InlineData(true, 2, 1, true)]
    [InlineData(true, 2, 2, false)]
    public void A_thing_is_used_up_after_its_last_use(bool isReusable, int count, int uses, bool isLeft)
    {
        var thing = Thing(
            GLUE,
            i =>
            {
                i.isReusable = isReusable;
                i.reusabilityCount = count;
            }
        );
        var stillUsable = false;
        for (var i = 0; i < uses; i++)
            thing.ReduceUsability(out stillUsable);
        // The answer of the last use and the state of the thing have to agree. Without isReusable
        // the count is ignored: the row with 5 is used up after one use. With a count of 2 the
        // thing outlives the first use and not the second.
        Assert.Equal((isLeft, isLeft), (stillUsable, thing.isInteractable));
    }

    // -- copies by which a level changes things in the house

    static T Standing<T>(string name, float x, ItemName item, SceneObject? under = null, Action<T>? fill = null)
        where T : InteractableItem, new()
    {
        // Without a parent this is a thing of the house, solid and 0.4 m wide, placed in the world
        // at once. With one it is a level's copy, a trigger of 0.1 m that enters the world
        // together with its level.
        var thing = new SceneObject(name) { LocalPosition = new(x, 0, 0) };
        thing.Add(new BoxCollider { IsTrigger = under != null, Size = new(under == null ? 0.4f : 0.1f) });
        thing.Add<T>(i =>
        {
            i.itemName = item;
            i.isLevelObject = under != null;
            fill?.Invoke(i);
        });
        // The pose isn't kept when the copy gets its parent, so x is measured from the level.
        if (under == null)
            World.Place(thing);
        else
            thing.SetParent(under, keepWorldPose: false);
        return thing.Get<T>()!;
    }

    static SceneObject LevelTemplate()
    {
        // The level is returned unplaced. Copies have to be hung under it first, and the caller
        // places it when it is complete.
        var level = new SceneObject("Level");
        level.Add(new Body { IsFixed = true });
        return level;
    }

    [Fact]
    public void A_levels_copy_tells_its_twin_and_not_the_neighbours()
    {
        // The bowls leave gaps of 5 cm, and the copy at 0.45 reaches from 0.4 to 0.5, so it
        // touches the middle bowl and neither neighbour. The tap stands in the same spot under
        // another item name and has to stay as it was.
        var bowls = new[] { 0, 0.45f, 0.9f }
            .Select(x => Standing<ItemPlacer>($"bowl at {x}", x, BOWL_WITH_CEREALS, fill: p => p.dependencyItems = [DOOR]))
            .ToArray();
        var tap = Standing<EnvironmentInteractable>("tap", 0.45f, WATER);
        var level = LevelTemplate();
        var copy = Standing<ItemPlacer>("copy", 0.45f, BOWL_WITH_CEREALS, level, p => p.dependencyItems = [SUGAR_CUBE]);
        var switched = Standing<EnvironmentInteractable>(
            "switch",
            5,
            DOORBELL,
            level,
            i =>
            {
                i.objectsToDisable = [copy.Object];
                i.objectsDisableTime = [0.1f];
            }
        );
        World.Place(level);
        // Touching needs time to be noticed, so the level is given 0.2 s before the results are
        // read.
        Pass(0.2f);

        Assert.Equal("DOOR SUGAR_CUBE DOOR", string.Join(" ", bowls.Select(b => b.dependencyItems[0])));
        Assert.Equal((false, WATER), (copy.Object.Active, tap.itemName));

        // The switch is told to hide the level's copy, and hides the bowl in the house that the copy stands for.
        switched.OnInteraction();
        // Longer than the 0.1 s after which the switch hides its object.
        Pass(0.3f);
        Assert.Equal("True False True", string.Join(" ", bowls.Select(b => b.Object.Active)));
    }

    [Fact]
    public void Things_of_the_house_that_touch_tell_each_other_nothing()
    {
        // The two boxes overlap by 0.3 m, but neither is a level object, so both keep their own
        // wishes and stay active.
        var table = Standing<ItemPlacer>("table", 0, TABLE, fill: p => p.dependencyItems = [DOOR]);
        var bowl = Standing<ItemPlacer>("bowl", 0.1f, BOWL_WITH_CEREALS, fill: p => p.dependencyItems = [SALT]);
        bowl.Object.Add<Body>();
        Pass(0.2f);
        Assert.Equal(
            (true, true, DOOR, SALT),
            (table.Object.Active, bowl.Object.Active, table.dependencyItems[0], bowl.dependencyItems[0])
        );
    }

    [Fact]
    public void Taking_everything_off_ends_even_after_things_that_were_only_used()
    {
        var target = Place<ItemPlacer>();
        // One item is laid down on the target and the other is merely used on it. Taking
        // everything off has to come to an end after both and leave no child behind.
        foreach (var isPlaceable in new[] { true, false })
            target.ApplyItem(Thing(SALT, i => i.isPlaceableItem = isPlaceable), null, false);
        target.RemoveAllPlacedItems();
        Assert.Equal(0, target.Object.ChildCount);
    }
}
