/*
 * Measures how hard the match against the computer is by playing it many times with simulated
 * people, and checks what the radar tells them. Begins starts a match from a seed, a method of
 * Pilot plays it to its end, and the tests sort the durations by outcome. The limits apply to the
 * totals, so a single match may end either way.
 */
using static CentralVariables;

namespace Tests;

public class FirstMatchTests(Xunit.Abstractions.ITestOutputHelper output)
{
    /// <summary>
    /// How long each kind of newcomer looks around before he sets out, in seconds, and how many
    /// rooms he tries before he goes for a box.
    /// </summary>
    static readonly (string Who, float LooksAbout, int RoomsTriedFirst)[] newcomers =
    [
        ("sets out at once", 6, 3),
        ("waits outside", 45, 3),
        ("dawdles", 16, 7),
    ];

    [Fact]
    public void Somebody_new_wins_about_half_of_his_first_matches_and_none_is_over_within_a_minute()
    {
        const int MatchesEach = 24;
        var wins = 0;
        var shortest = float.MaxValue;
        foreach (var (who, looksAbout, rooms) in newcomers)
        {
            List<float> won = [],
                caught = [];
            for (var seed = 1; seed <= MatchesEach; seed++)
            {
                var (pilot, begun) = Begins(seed);
                var end = pilot.PlaysAFirstMatch(new(seed), looksAbout, rooms);
                // A match that ran out of time goes into neither list, but still counts among
                // those played, so it lowers the share of wins.
                if (end != Mission_State.TimeUp)
                    (end == Mission_State.Escaped ? won : caught).Add(Time.Now - begun);
            }
            output.WriteLine(
                $"A newcomer who {who} wins {won.Count} of {MatchesEach}, after {Seconds(won)}, and is caught after {Seconds(caught)}"
            );
            wins += won.Count;
            // Appending the shortest so far carries it from one newcomer to the next and keeps Min
            // from failing when both lists are empty.
            shortest = won.Concat(caught).Append(shortest).Min();
        }
        // Of 3 × 24 = 72 matches, 29 to 43 must be won.
        var share = wins / (float)(newcomers.Length * MatchesEach);
        Assert.True(share is > 0.4f and < 0.6f && shortest >= 60, $"{share:0%} are won, and the shortest takes {shortest:0.0} s");
    }

    [Fact]
    public void Whoever_only_sprints_through_the_house_meets_her_and_mostly_runs_into_her_arms()
    {
        const int Matches = 40;
        List<float> won = [],
            caught = [];
        var met = 0;
        for (var seed = 1; seed <= Matches; seed++)
        {
            var (pilot, begun) = Begins(seed);
            // The boxes take turns: seeds 1, 2, 3 give boxes 1, 2, 0. Whatever isn't an escape
            // counts as caught here, even if time ran out.
            var end = pilot.SprintsThrough(box: seed % 3);
            (end == Mission_State.Escaped ? won : caught).Add(Time.Now - begun);
            met += pilot.HasMetHisRival ? 1 : 0;
        }
        output.WriteLine(
            $"He wins {won.Count} of {Matches}, after {Seconds(won)}, is caught after {Seconds(caught)}, and meets her in {met}"
        );
        // With 40 matches, he must meet her in at least 36 and win at most 19.
        Assert.True(met >= Matches * 0.9f && won.Count < Matches / 2, $"He meets her in {met} of {Matches}, and wins {won.Count}");
    }

    static (Pilot Pilot, float Begun) Begins(int seed)
    {
        var pilot = Pilot
            .Starts("Menu", seed)
            .Searches()
            .WaitsUntil(() => GameManagerMultiplayer.Instance!.Now == GameManagerMultiplayer.Stage.Running, within: 60);
        // Taken before the wait for the launch, so a match's length includes whatever passes
        // between the start of the Running stage and the launch.
        var begun = Time.Now;
        return (pilot.WaitsForTheLaunch(), begun);
    }

    static string Seconds(IEnumerable<float> times) => string.Join(", ", times.Order().Select(each => $"{each:0}")) + " s";

    [Fact]
    public void The_radar_shows_her_face_only_while_she_is_near()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        var match = GameManagerMultiplayer.Instance!;
        Assert.DoesNotContain("She is near!", pilot.Reads);
        // Ten metres away counts as near here, farther than the distance below that doesn't.
        match.BotClone!.Position = match.mControlsAdapter!.Position + new Vector3(0, 0, -10);
        pilot.Sees("She is near!", within: 1);

        // They are only seven metres apart, but he is in the cellar and she is on the terrace behind the house.
        match.BotClone.Active = false;
        match.mControlsAdapter.Position = new(3, -3.1f, 11);
        match.BotClone.Position = new(3, 0, 5);
        match.BotClone.Active = true;
        pilot.Waits(0.5f);
        Assert.DoesNotContain("She is near!", pilot.Reads);
    }
}
