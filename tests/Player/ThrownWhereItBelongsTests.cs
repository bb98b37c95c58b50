/*
 * Plays whole level scenes through a Pilot and checks that a thing thrown from some steps away
 * ends up in the object that wants it. Each test stands him at a given distance from the target
 * along one axis, turns him to it, throws, and then asks the receiving component what it holds.
 */
using Gloomhall_5;
using static ItemName;
using static Tests.Helps;

namespace Tests;

/// What happens when he throws a thing at the very place that wants it, instead of walking up to that place.
public class ThrownWhereItBelongsTests
{
    [Theory, Film("thrown-into-the-fire-{0}-{1}")]
    [InlineData(BOOK, 3.2f, true)]
    [InlineData(BOOK, 4.4f, true)]
    [InlineData(BOOK, 6.2f, false)] // too far away
    [InlineData(NEWS_PAPER, 4.4f, false)] // would give the prank away
    public void A_book_thrown_into_the_fire_burns(ItemName thing, float metres, bool burns)
    {
        var pilot = Pilot.Plays("Ep3Lvl6Book").WatchesTheOpening().IsOverlooked().WaitsUntil(() => Hud.IsQuiet);
        // Switched off before he takes anything, so that the outcome depends on the throw alone.
        World.FindAll<LevelFailPoint>().ForEach(toy => toy.Object.Active = false);
        pilot.Takes(thing).Waits(1.5f);
        var fire = pilot.Finds("The fire");
        pilot.Stands(new(fire.Position.X + metres, 0, 12)).LooksAt(fire).Waits(0.3f).BeginsFilm().Presses(Key.Q).Watches(1, frames: 4);
        Assert.Equal(burns, fire.Get<ItemPlacer>()!.HasItem(thing));
    }

    [Theory]
    [InlineData(1.5f)]
    [InlineData(4.5f)]
    public void The_stink_bomb_flies_into_the_sauna_from_a_few_steps_away(float metres)
    {
        var pilot = Pilot.Plays("Ep4Lvl1Ghost").WatchesTheOpening().IsOverlooked();
        pilot.Taps("Take the stink bomb").Waits(2.5f);
        var window = pilot.Finds("Throw it into the sauna");
        pilot.Stands(new(window.Position.X, 0, window.Position.Z + metres)).LooksAt(window).Waits(0.3f);
        // The pattern also holds when no BombPlacer is found, so the wait ends once the bomb is
        // placed or its placer is gone.
        pilot.Presses("Throw it into the sauna").WaitsUntil(() => World.Find<BombPlacer>() is not { paperPlaced: false }, 1);
    }
}
