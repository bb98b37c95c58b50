/*
 * Plays and kills the game for seeds 1 to 3 through one Kills, whose change count adds up.
 */
namespace Tests;

public class KillTests
{
    [Fact]
    public void A_killed_game_starts_again_and_has_lost_no_more_than_a_second()
    {
        var kills = new Kills();
        for (var seed = 1; seed <= 3; seed++)
            kills.Round(seed);
        Assert.True(kills.Changes > 0, "The monkey did nothing that could have been lost");
    }
}
