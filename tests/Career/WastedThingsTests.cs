using Gloomhall_5;
using Xunit.Sdk;

namespace Tests;

/// A player who is careless with what a level needs can still finish it.
public class WastedThingsTests
{
    static GameManager Hub => GameManager.Instance!;

    /// Whatever the winning script takes is thrown at her, thrown away and used on the house, and fetched again each time.
    /// Then the script goes on.
    [Theory, MemberData(nameof(LevelTests.MainWays), MemberType = typeof(LevelTests))]
    public void What_he_wastes_can_be_fetched_again_and_the_level_still_ends(string script)
    {
        var (mark, plays) = LevelScripts.Named(script);
        // She can't see him in this test, because running away from her would upset the script's timing.
        var pilot = Pilot.Plays(mark.Template).WatchesTheOpening().IsOverlooked();
        var wasted = new HashSet<ItemName>();
        pilot.AfterTaking = item =>
        {
            if (!wasted.Add(item))
                return;
            var stood = Pilot.Feet;
            foreach (var waste in (Action<Pilot, ItemCollection>[])[ThrowsAtHer, ThrowsAway, UsesOnTheHouse])
            {
                waste(pilot.Chooses(item), Hub.inventoryManager.currentItem!);
                if (!Hub.inventoryManager.IsItemInInventory(item) && !Fetches(pilot.Waits(seconds: 4), item, stood))
                    return;
                pilot.Stands(stood);
            }
        };
        try
        {
            plays(pilot);
            pilot.WaitsUntil(() => SceneNames.LevelCompleteFail.IsActive(), mark.Within, "the end of the level");
        }
        catch (XunitException) when (Log.Errors == 0 && IsEnding) { }
    }

    [Fact, Film("over-the-gate")]
    public void What_he_throws_over_the_locked_gate_comes_back_to_him()
    {
        var pilot = FirstLessons.TakesThePick(Pilot.Plays("Ep1Lvl2Tutorial").WatchesTheOpening());
        var pick = Hub.inventoryManager.currentItem!;
        var overTheGate = World.Place(new SceneObject("Over the gate") { LocalPosition = new(8, 3, 36) });
        pilot.LooksAt(overTheGate).Drops().Shows();
        Assert.True(pick.Position.Z < 38, $"It lies at {pick.Position:0.0}, on his side of the gate");
        pilot.WaitsUntil(() => pick.Position.Z > 38, 8, "the pick to come back over the gate").Watches(1).Waits(1);
        pilot.LooksAt(pick.Object).Waits(0.3f).Presses(Key.E).Waits(seconds: 1.5f).Chooses(ItemName.LOCKPICK);
        pilot.LooksAt("Padlock").Waits(0.3f).Presses(Key.E).Waits(seconds: 1.5f).Sees("Find the mouse trap");
    }

    static bool IsEnding => SceneNames.LevelCompleteFail.IsActive() || Hub.wayPointMovement.IsFilmed;

    static void ThrowsAway(Pilot pilot, ItemCollection thing) => pilot.Drops();

    static void ThrowsAtHer(Pilot pilot, ItemCollection thing)
    {
        if (thing.Get<ItemHitReaction>() == null)
            return;
        Hub.playerController!.itemsHolder.DropCurrentItem(false, wait: 0);
        HitsHer(thing);
    }

    /// <summary>Makes the thing hit her from right in front of her, because she is seldom near enough for a real throw.</summary>
    internal static void HitsHer(ItemCollection thing)
    {
        var she = Hub.neighbor;
        thing.Toggle_RB(true);
        thing.Position = she.Position + Vector3.UnitY * 1.2f + she.Forward * 0.7f;
        thing.rb!.Velocity = she.Forward * -8;
    }

    /// <summary>Uses the thing on everything that accepts it, except padlocks and what belongs to the level.</summary>
    static void UsesOnTheHouse(Pilot pilot, ItemCollection thing)
    {
        var he = Hub.playerController!;
        foreach (var target in World.FindAll<ItemPlacer>())
        {
            target.CheckDependency(Hub.inventoryManager.currentItem, out var takesIt);
            if (!takesIt || target.Object.IsInside(Hub.levelSpawner.currentLevelObject!.Object) || target.Name.Contains("Padlock"))
                continue;
            he.interactionWithView.itemPlacer = target;
            he.interactionWithView.observingPoint = target.Position;
            he.itemsHolder.ApplyItem();
        }
    }

    /// <summary>Tries the places around the thing that he can walk to, until the button offers to take it.</summary>
    static bool Fetches(Pilot pilot, ItemName item, Vector3 home)
    {
        var lying = World.FindAll<ItemCollection>().FindAll(thing => thing.itemName == item && thing.isInteractable);
        var views =
            from thing in lying.OrderBy(thing => Vector3.Distance(thing.Position, home))
            from away in (float[])[1, 1.5f, 2.1f]
            from turn in Enumerable.Range(0, 12)
            let ground = Navigation.Nearest(thing.Position + Vector3.Transform(new Vector3(0, -0.5f, away), Turn.Yaw(turn * 30)), 2)
            where ground != null && Navigation.Path(home, ground.Value, [])
            select (thing, ground.Value);
        foreach (var (thing, ground) in views.Concat(lying.Select(thing => (thing, home))))
        {
            // He stands further away from a trap, because it would bite him.
            if (Vector3.Distance(ground with { Y = thing.Position.Y }, thing.Position) < (thing is TrapPlacement ? 0.9f : 0.5f))
                continue;
            pilot.Stands(ground).Waits(0.1f).LooksAt(thing.Object).Waits(0.2f);
            if (Hub.playerController!.interactionWithView.interactableItem != thing)
                continue;
            pilot.Presses(Key.E).WaitsUntil(() => Hub.inventoryManager.IsItemInInventory(item), 4, $"{item} in a pocket again");
            return true;
        }
        // The throw itself may have set off the prank. In that case the level is about to end.
        var places = string.Join(", ", lying.Select(thing => $"{thing.Position:0.0}"));
        pilot
            .Stands(home)
            .WaitsUntil(() => IsEnding, 30, $"the end of the level, since {item} can't be fetched again (it lies at: {places})");
        return false;
    }
}
