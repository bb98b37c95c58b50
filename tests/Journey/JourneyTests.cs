namespace Tests;

/// One player's way from the first start to the last level, on nothing but what the game gives him. An error in the log ends it.
public class JourneyTests
{
    [Fact]
    public void A_new_player_gets_through_the_whole_game()
    {
        var he = new Traveller();
        he.AgreesAndReadsTheStory();
        he.WinsChapter(1);

        he.TakesTheDailyGift();
        he.SpinsTheWheel();
        he.BuysADrink();
        he.TriesEveryOtherMode();
        he.IsKilled();

        he.WinsChapters(2, 3, 4);
        he.ComesBackTheNextDay();
        he.TakesTheDailyGift();
        he.WinsChapters(5, 7, 9, 10);
        he.IsKilled();
        he.WinsChapters(11, 12, 13, 14, 18);
        Assert.Equal([9, 11], he.Downloaded);

        // The first round of a sitting fills what is kept on purpose: models, pictures, sounds. Some of that comes and goes by
        // megabytes, so the smaller of two rounds counts; a scene that is never let go of weighs in both.
        var before = MegabytesAfterARound();
        var more = Math.Min(MegabytesAfterARound(), MegabytesAfterARound()) - before;
        Assert.True(more < 4, $"A round through the modes left {more} MB behind");

        long MegabytesAfterARound()
        {
            he.TriesEveryOtherMode();
            return GC.GetTotalMemory(forceFullCollection: true) >> 20;
        }
    }
}
