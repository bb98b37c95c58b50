using static CentralVariables;

namespace Tests.Match;

public class FirstMatchTests
{
    [Fact]
    public void Somebody_new_wins_about_half_of_his_first_matches_and_is_rarely_caught_before_he_has_found_his_way()
    {
        const int Matches = 24;
        var (wins, caughtEarly) = (0, 0);
        for (var seed = 1; seed <= Matches; seed++)
        {
            var pilot = Pilot.Starts("Menu", seed).Searches().WaitsForTheLaunch();
            var begun = Time.Now;
            var end = pilot.PlaysAFirstMatch(new(seed));
            wins += end == Mission_State.Escaped ? 1 : 0;
            caughtEarly += end == Mission_State.Caught && Time.Now - begun < 30 ? 1 : 0;
        }
        Assert.InRange(wins, Matches * 0.4, Matches * 0.65);
        Assert.InRange(caughtEarly, 0, Matches * 0.15);
    }

    [Fact]
    public void The_radar_shows_her_face_only_while_she_is_near()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        var match = GameManagerMultiplayer.Instance!;
        Assert.DoesNotContain("She is near!", pilot.Reads);
        match.BotClone!.Position = match.mControlsAdapter!.Position + new Vector3(0, 0, -10);
        pilot.Sees("She is near!", within: 1);
    }
}
