/*
 * Starts a film in the middle of two levels, upsets it with a booster, the Escape key or a thrown
 * rock, and checks that the level can still be won. The theories pass the upset by name, and the
 * dictionary turns that name into an action once the level is running. Both tests first make the
 * player unseen, then wait for the film before they strike.
 */
using Gloomhall_5;

namespace Tests;

/// What happens when something interrupts a film in the middle of a level, or wakes the teacher.
public class CutawayTests
{
    static GameManager Hub => GameManager.Instance!;

    static readonly Dictionary<string, Action<Pilot>> upsets = new()
    {
        ["booster"] = _ => Hub.Object.Add<LaughingGasBooster>().EnableBooster(),
        ["escape"] = pilot => pilot.Presses(Key.Escape).Waits(1).Presses(Key.Escape),
        ["hit"] = _ => WastedThingsTests.HitsHer(Resources.Clone($"ItemsToSpawn/{ItemName.ROCK}", null)!.Get<ItemCollection>()!),
    };

    public static TheoryData<string> Upsets => [.. upsets.Keys];

    /// <summary>
    /// False when there is no Cutaway as well as when it isn't playing, so it can be polled before
    /// the film exists.
    /// </summary>
    static bool CutsAway => World.Find<Cutaway>() is { IsPlaying: true };

    [Theory, MemberData(nameof(Upsets))]
    public void She_still_runs_from_the_sauna_to_the_ghost(string upset)
    {
        var pilot = Unseen("Ep4Lvl1Ghost").HangsTheGhost().ThrowsTheBomb().WaitsUntil(() => CutsAway).Waits(1);
        upsets[upset](pilot);
        pilot.Wins();
    }

    [Theory]
    [InlineData("booster", 2), InlineData("escape", 2), InlineData("hit", 2)]
    [InlineData("booster", 12), InlineData("escape", 12), InlineData("hit", 12)]
    public void He_still_gets_the_key_from_her_necklace(string upset, float secondsAfterSheSits)
    {
        var pilot = Unseen("Ep4Lvl3Necklace").Takes(ItemName.SLEEPING_PILLS);
        // Mixes returns once the film plays, so 2 and 12 are seconds counted from its start.
        Mixes().Waits(secondsAfterSheSits);
        upsets[upset](pilot);
        pilot.Waits(10).WaitsUntil(() => !Hub.boosterController!.isBoosterState, 40).Waits(1);
        // By now she is either still asleep, or awake and in need of another sleeping pill.
        pilot.WaitsUntil(() => !CutsAway && (Sleeps() || Reads("Mix one into her drink")), 60).HasHisControls();
        // The upset may have undone the first pill. The necklace being there to collect is the
        // sign that she sleeps.
        if (!Sleeps())
            Mixes().WaitsUntil(Sleeps);
        pilot.Taps("Take the key").Wins();

        Pilot Mixes() => pilot.Uses(ItemName.SLEEPING_PILLS, on: "Her drink").WalksTo(17, 0, 12).WaitsUntil(() => CutsAway, 40);
        bool Sleeps() => World.Find<NecklaceCollection>() != null;
        bool Reads(string step) => pilot.Reads.Contains(step);
    }

    static Pilot Unseen(string template) => Pilot.Plays(template).WatchesTheOpening().IsOverlooked();
}
