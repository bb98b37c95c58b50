using Content;
using Gloomhall_5;
using static ItemName;
using static Tests.Helps;

namespace Tests;

/// A player who buys every help and does exactly what it says is never misled, and wins.
public class ObedienceTests
{
    /// Seconds after the opening at which he sets out.
    static readonly float[] moments = [0, 33, 60];

    /// Seconds for which he looks at a new message: a quick player, and one who reads everything.
    const float Quick = 0.6f,
        Slow = 1.5f;

    /// Leaves out levels with lessons, because their versions without lessons lead through the same places. Also leaves out
    /// the level with a ring of toys on the floor: its script knows only one way through them, so `PaidHelpTests` has tests for it.
    public static TheoryData<string, float, float, float> Plays
    {
        get
        {
            var plays = new TheoryData<string, float, float, float>();
            foreach (var script in LevelScripts.All)
                if (script.Mark is WinsAttribute { Template: var level, Name: var name } && name == level && !level.EndsWith("Tutorial"))
                    foreach (var moment in level == PaidHelpTests.RingOfToys ? [] : moments)
                    {
                        plays.Add(level, moment, Quick, 0);
                        plays.Add(level, moment, Slow, 0);
                        plays.Add(level, moment, Slow, Obedient.Reads);
                    }
            return plays;
        }
    }

    [Theory, MemberData(nameof(Plays))]
    public void A_player_who_buys_every_help_and_obeys_it_wins_unseen(string level, float setsOutAfter, float dawdles, float reads) =>
        Obedient.Plays(level, setsOutAfter, dawdles, reads: reads);

    /// He stands about in the hall or on the stairs until something tells him that she is coming.
    [Theory]
    [InlineData("Ep1Lvl10Secret", 3, Slow)]
    [InlineData("Ep1Lvl10Secret", 17, Quick)]
    [InlineData("Ep3Lvl10Car", 36, Quick)]
    [InlineData("Ep4Lvl5Chilli", 17, Slow)]
    [InlineData("Ep9Lvl1", 36, Slow)]
    [InlineData("Ep11Lvl1Laptop", 3, Slow)]
    [InlineData("Ep11Lvl1Laptop", 17, Quick)]
    [InlineData("Ep11Lvl1Laptop", 36, Quick)]
    public void A_player_who_stands_about_on_his_way_is_warned_before_she_sees_him(string level, float setsOutAfter, float dawdles) =>
        Obedient.Plays(level, setsOutAfter, dawdles, standsAbout: true);

    /// She remembers the doors by which he has come in before. First she lays a trap behind each, then she padlocks them too.
    [Theory]
    [InlineData("Ep1Lvl10Secret", 0, Slow, 1, Door.Front, Door.Terrace, Door.Back)]
    [InlineData("Ep1Lvl10Secret", 0, Quick, 3, Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding)]
    [InlineData("Ep1Lvl10Secret", 60, Slow, 3, Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding)]
    [InlineData("Ep2Lvl2Sweets", 0, Slow, 3, Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding)]
    [InlineData("Ep2Lvl4Childhood", 33, Quick, 3, Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding)]
    [InlineData("Ep3Lvl5Moustache", 0, Quick, 3, Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding)]
    [InlineData("Ep4Lvl6Piano", 33, Slow, 3, Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding)]
    public void A_player_whose_old_ways_in_are_barred_is_led_in_unseen(
        string level,
        float setsOutAfter,
        float dawdles,
        int played,
        params Door[] usedBefore
    ) => Obedient.Plays(level, setsOutAfter, dawdles, standsAbout: false, reads: 0, played, usedBefore);

    [Fact]
    public void Somebody_who_reads_each_message_is_hardly_ever_led_into_her_sight()
    {
        const int Plays = 100,
            MostSeen = 1;
        var seen = Enumerable
            .Range(1, Plays)
            .Select(Obedient.PlaysFromAnywhere)
            .Where(play => play.Outcome == Obedient.Outcome.Seen)
            .Select(play => $"{play.Level}\n{play.Diary}")
            .ToList();
        Assert.True(seen.Count <= MostSeen, string.Join('\n', seen));
    }

    /// In each of these plays she is in his way now and then. Reading an offer, fetching a lure and throwing it takes him ten seconds.
    [Fact]
    public void Hardly_anybody_is_told_how_to_lure_her_away_just_before_she_leaves_by_herself()
    {
        const float ToDoIt = 10;
        const int MostInVain = 1;
        string[] levels = ["Ep3Lvl2Snake", "Ep3Lvl10Car", "Ep4Lvl2Jello", "Ep4Lvl6Piano", "Ep9Lvl1", "Ep12Lvl1Rocket", "Ep14Lvl1Dog"];
        var offers = levels.SelectMany(level => Obedient.Plays(level, setsOutAfter: 60, Slow, reads: Obedient.Reads));
        Assert.InRange(offers.Count(seconds => seconds < ToDoIt), 0, MostInVain);
    }

    /// She still stays in the shed for a few seconds, and then comes out right beside him.
    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void Anyone_who_has_thrown_the_stone_is_told_to_hide_nearby_before_he_goes_for_the_key(float waits)
    {
        const string Hides = "Hide in the bush at the corner of the house";
        var pilot = Pilot.Plays("Ep3Lvl1Stone").WatchesTheOpening().Waits(waits);
        Constant.FootStepRadNew = false;
        Wallet.currentTickets = 1;
        FootstepsGuideManager.instance!.InitCheckRewardType();
        pilot.Presses("Footsteps").Waits(0.6f).Taps("Throw the stone").Sees(Hides, within: 0.5f);
        while (Hub.neighbourController.Doing != Doing.Answering)
            Assert.Contains(pilot.Waits(0.2f).Reads, text => text.StartsWith(Hides));

        // If he misses his chance, he isn't sent into the shed behind her back.
        pilot
            .WalksTo(-1.6, 0, 9.8)
            .TakesCover()
            .WaitsTillSheIsLured()
            .WaitsUntil(() => Hub.neighbourController.Doing == Doing.Working, 60);
        const string LuresHerAgain = "throw another stone from the stump";
        pilot.Sees(LuresHerAgain, within: 30);
        for (var seconds = 0; seconds < 150; seconds++)
            Assert.Contains(pilot.Waits(1).Reads, text => text.EndsWith(LuresHerAgain));
    }

    /// She is dazed for only a few seconds, and then sees whoever still stands there.
    [Fact]
    public void A_player_who_has_dazed_her_is_told_to_run()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        Constant.FootStepRadNew = false;
        Wallet.currentTickets = 1;
        FootstepsGuideManager.instance!.InitCheckRewardType();
        pilot.WalksTo("drive/shelf").Takes(HAMMER).WalksTo("front path").Presses("Footsteps").Waits(1);
        pilot.IsSeen().ThrowsAt(Hub.neighbor).Sees("Run, and hide", within: 2);
        Assert.Equal(Doing.Pausing, Hub.neighbourController.Doing);
    }

    /// She spends minutes where his way leads, now downstairs, now upstairs. A player who hid in the garden was kept there all the while.
    [Theory]
    [InlineData(60, Quick)]
    [InlineData(90, Slow)]
    [InlineData(150, Slow)]
    public void He_is_soon_called_out_of_a_distant_bush_and_led_to_the_cupboards_unseen(float hidesAfter, float dawdles)
    {
        var pilot = Pilot.Plays("Ep2Lvl4Childhood").WatchesTheOpening();
        (Wallet.currentStars, Wallet.currentTickets) = (99, 99);
        FootstepsGuideManager.instance!.InitCheckRewardType();
        var eyes = Hub.alertComponent.lineOfSight;
        var sees = eyes.layerContainingObjects;
        eyes.layerContainingObjects = 0;
        foreach (var key in new[] { REDDOORKEY, GREENDOORKEY, BLUEDOORKEY })
            pilot.GoesRoundTheHouse(World.FindAll<ItemCollection>().Single(item => item.itemName == key).Position).Takes(key);
        pilot.Waits(hidesAfter).TakesCoverIn(World.FindAll<HidingSpot>().Find(spot => spot.called.Contains("back hedge"))!).Waits(0.5f);
        eyes.layerContainingObjects = sees;
        Obedient.IsLedOn(pilot, dawdles);
    }
}
