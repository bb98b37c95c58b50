namespace Tests;

/// One player's way from the first start to the last level, on nothing but what the game gives him. An error in the log ends it.
public class JourneyTests
{
    [FactForBoth]
    public void A_player_gets_through_the_whole_game()
    {
        var he = new Traveller();
        he.GoesThroughTheWholeGame();
        // To see what is downloaded, and to weigh the modes, one player is enough.
        if (Veteran.IsPlaying)
            return;
        Assert.Equal([9, 11], he.Downloaded);

        // What is kept on purpose (models, pictures, sounds) fills up over some rounds. A scene that is never let go of weighs more than
        // this, and in every round.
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
