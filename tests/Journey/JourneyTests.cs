namespace Tests;

/// One player's journey from the first start to the last level, with nothing but what the game gives him. An error in the log ends it.
public class JourneyTests
{
    [FactForBoth]
    public void A_player_gets_through_the_whole_game()
    {
        var he = new Traveller();
        he.GoesThroughTheWholeGame();
        // The rest checks the downloads, and the memory that the modes leave behind. Once is enough, so only the new player does it.
        if (Veteran.IsPlaying)
            return;
        Assert.Equal([9, 11], he.Downloaded);

        // Models, pictures and sounds are kept on purpose, and the first rounds add more of them.
        // A scene that is never released adds more than a megabyte in every round.
        he.TriesEveryOtherMode();
        var rounds = Enumerable.Range(0, 4).Select(_ => MegabytesAfterARound()).ToList();
        var more = rounds.Skip(1).Zip(rounds, static (after, before) => after - before).Min();
        Assert.True(more < 1, $"Each round through the modes leaves {more:0.00} MB behind");

        double MegabytesAfterARound()
        {
            he.TriesEveryOtherMode();
            return GC.GetTotalMemory(forceFullCollection: true) / 1048576.0;
        }
    }
}
