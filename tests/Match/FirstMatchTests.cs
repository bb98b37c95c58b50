using static CentralVariables;

namespace Tests;

public class FirstMatchTests(Xunit.Abstractions.ITestOutputHelper output)
{
    [Theory]
    [InlineData("sets out at once", 6, 3)]
    [InlineData("waits outside", 45, 3)]
    [InlineData("dawdles", 16, 7)]
    public void Somebody_new_wins_about_half_of_his_first_matches_and_is_never_caught_before_he_has_found_his_way(
        string manner,
        float lookingAbout,
        int roomsTriedFirst
    )
    {
        const int Matches = 24;
        List<float> caughtAfter = [];
        var wins = 0;
        for (var seed = 1; seed <= Matches; seed++)
        {
            var pilot = Pilot.Starts("Menu", seed).Searches().WaitsForTheLaunch();
            var begun = Time.Now;
            var end = pilot.PlaysAFirstMatch(new(seed), lookingAbout, roomsTriedFirst);
            if (end == Mission_State.Escaped)
                wins++;
            else if (end == Mission_State.Caught)
                caughtAfter.Add(Time.Now - begun);
        }
        var told =
            $"Who {manner} wins {wins} of {Matches}, and is caught after {string.Join(", ", caughtAfter.Order().Select(s => $"{s:0}"))} s";
        output.WriteLine(told);
        Assert.True(wins >= Matches * 0.4 && wins <= Matches * 0.7 && caughtAfter.All(s => s > 30), told);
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
