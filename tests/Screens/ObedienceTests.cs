using static Tests.Helps;

namespace Tests;

/// A player who buys all help and does exactly what it says stays out of the teacher's sight.
public class ObedienceTests
{
    static FootstepsGuideManager Guide => FootstepsGuideManager.instance!;
    static bool IsHidden => HideSystem.instance!.isHidden;
    static Vector3 His => Hub.player!.Position;

    /// From her chair by the pool, she sees the door of the shed in which he has to program the drone.
    [Theory]
    [InlineData(0, 60)]
    [InlineData(1.5f, 10)]
    [InlineData(1.5f, 90)]
    public void Whoever_does_what_the_help_says_programs_the_drone_unseen(float dawdles, float beginsAfter)
    {
        var pilot = Pilot.Plays("Ep9Lvl1").WatchesTheOpening();
        Wallet.currentStars = 3;
        var told = "";
        pilot.AfterStep = () =>
        {
            if (GameManager.Instance == null || Hub.wayPointMovement.IsFilmed)
                return;
            Assert.False(Hub.neighbourController.isAlert, $"She sees him at {His:0.0}");
            var says = Guide.SaysToWait ?? "";
            Assert.False(told.StartsWith("Hide") && says.StartsWith("Hide") && says != told, $"\"{told}\" became \"{says}\" at {His:0.0}");
            told = says;
        };
        pilot.Waits(beginsAfter);
        foreach (var note in new[] { "A colour note", "A torn colour note" })
        {
            BuysTheHint(pilot);
            Obeys(pilot, pilot.Finds(note), dawdles);
            pilot.Uses(note).Waits(1).Presses(Key.Escape);
        }
        BuysTheHint(pilot);
        Obeys(pilot, pilot.Finds("Egg drone"), dawdles);
        pilot.Uses("Egg drone").Waits(0.6f);
        foreach (var key in new[] { Key.R, Key.G, Key.B, Key.Y, Key.G })
            pilot.Presses(key).Waits(0.15f);
        pilot.Wins(60);
    }

    static Pilot BuysTheHint(Pilot pilot) => pilot.Waits(1).Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape).Waits(0.5f);

    /// She comes from upstairs to look at her cookbook, through the hall that he would have to cross.
    [Theory]
    [InlineData(0, true)]
    [InlineData(0.6f, false)]
    [InlineData(1.5f, true)]
    [InlineData(1.5f, false)]
    public void Whoever_is_told_to_hide_after_his_prank_does_so_unseen(float dawdles, bool isUpstairs)
    {
        var pilot = Pilot.Plays("Ep2Lvl3Lizard").WatchesTheOpening();
        var eyes = Hub.alertComponent.lineOfSight.Get<BoxCollider>()!;
        var sees = eyes.Size;
        LizardAndChandelier.OpensTheCrate(pilot.IsOverlooked()).Takes("GLOVES").Waits(1.5f).Takes(ItemName.LIZARD);
        pilot.WaitsForHer(she => she.Y > 2.5f == isUpstairs && Hub.wayPointMovement.IsAtATask, 400);
        pilot.Uses(ItemName.LIZARD, on: "Her cookbook");
        eyes.Size = sees;
        HidesAsHeIsTold(BuysTheHint(pilot), dawdles);
    }

    /// She may be anywhere on her rounds when he has drugged her drink.
    [Theory]
    [InlineData(45)]
    [InlineData(75)]
    [InlineData(90)]
    [InlineData(105)]
    public void Whoever_is_told_to_hide_till_she_sleeps_does_so_unseen(float after)
    {
        var pilot = Pilot.Plays("Ep4Lvl3Necklace").WatchesTheOpening();
        var eyes = Hub.alertComponent.lineOfSight.Get<BoxCollider>()!;
        var sees = eyes.Size;
        pilot
            .IsOverlooked()
            .Takes(ItemName.SLEEPING_PILLS)
            .Waits(after)
            .Stands(new(15, 0, 16))
            .Uses(ItemName.SLEEPING_PILLS, on: "Her drink");
        pilot.Waits(0.3f);
        eyes.Size = sees;
        HidesAsHeIsTold(BuysTheHint(pilot), dawdles: 0.6f);
    }

    /// <param name="dawdles">Seconds for which he hesitates at each third footprint.</param>
    static void HidesAsHeIsTold(Pilot pilot, float dawdles)
    {
        var steps = Hub.levelSpawner.currentLevelObject!.Get<LevelSteps>()!;
        for (var givesUpAt = Time.Now + 60; !IsHidden && !Hub.wayPointMovement.IsFilmed; )
        {
            Assert.True(Time.Now < givesUpAt, "He never gets there");
            Assert.False(Hub.neighbourController.isAlert, $"She sees him at {His:0.0}");
            if (Adviser.Now.Spot is { } spot && Vector3.Distance(His, spot.thing!.Position) < 2.2f)
                pilot.Waits(dawdles / 2).TakesCoverIn(spot).Waits(0.5f);
            else if (Guide.activePath && NextPrint() is { } print)
                pilot.WalksTo(print).Waits(dawdles / 3);
            else if (!HasFootprints && Adviser.Now.Spot is { } named)
                pilot.WalksTo(named.spawnPoint.Position);
            else
                pilot.Waits(0.2f);
        }
    }

    /// In the first level, he is only told where to hide, because he can see the place.
    static bool HasFootprints => Constant.CurrLevel > 1 || Constant.currentEpisode > 1;

    static float Flat(Vector3 way) => (way with { Y = 0 }).Length();

    /// Leaves out levels whose scripts need her in a certain place at a certain moment, or can use any of several things,
    /// and the sleepwalker, because nobody can foresee where she walks.
    static readonly string[] byTheClock =
    [
        "Ep1Lvl11Safe",
        "Ep2Lvl4Childhood",
        "Ep2Lvl5Chandelier",
        "Ep3Lvl1Stone",
        "Ep3Lvl9Clothes",
        "Ep5Lvl1Bot",
    ];

    public static TheoryData<string> AtHisLeisure =>
        [
            .. from object[] row in (System.Collections.IEnumerable)PaidHelpTests.Levels
            where !byTheClock.Contains(row[0])
            select (string)row[0],
        ];

    /// Each time the winning script sends him somewhere, he first buys footprints and does what the help says.
    [Theory, MemberData(nameof(AtHisLeisure))]
    public void In_every_level_whoever_buys_all_footprints_and_does_what_the_help_says_stays_unseen(string level)
    {
        const float Near = 3;
        var (mark, script) = LevelScripts.Named(level);
        var pilot = Pilot.Plays(mark.Template).WatchesTheOpening();
        SceneObject? sentTo = null;
        var isObeying = false;
        pilot.BeforeHeSetsOut = AsksTheWay;
        pilot.AfterStep = () =>
        {
            if (GameManager.Instance?.neighbourController is not { isAlert: true } she)
                return;
            Assert.False(isObeying, $"From {she.Position:0.0} she sees him at {His:0.0} on the way to {sentTo?.Path}");
            // Whether she comes across the script doesn't matter here.
            she.alert.StopLookingForTarget();
        };
        script(pilot);

        void AsksTheWay()
        {
            if (isObeying || Hand.Find("Footsteps") == null || !Guide.HasTarget || World.Find<LevelSteps>() is { IsToHide: true })
                return;
            var next = Guide.currentItems[Guide.footstepCounter];
            if (next == sentTo || Vector3.Distance(next.Position, His) < Near)
                return;
            sentTo = next;
            isObeying = true;
            Obeys(pilot, next, dawdles: 0.6f, buys: true);
            isObeying = false;
        }
    }

    sealed class IsToldToHide : Exception;

    /// The script ends where he is told to hide, and from then on he does what the help says.
    [Theory, MemberData(nameof(LevelTests.MainWays), MemberType = typeof(LevelTests))]
    public void In_every_level_whoever_is_told_to_hide_does_so_unseen(string level)
    {
        // If he runs into her before that, he tries again and sets out later.
        var pilot = IsTold(level, after: 0) ?? IsTold(level, after: 9);
        Assert.NotNull(pilot);
        if (Hub.levelSpawner.currentLevelObject!.Get<LevelSteps>()!.IsToHide)
            HidesAsHeIsTold(BuysTheHint(pilot), dawdles: 0.6f);
    }

    /// <returns>Null if she has caught him.</returns>
    static Pilot? IsTold(string level, float after)
    {
        var (mark, script) = LevelScripts.Named(level);
        var pilot = Pilot.Plays(mark.Template).WatchesTheOpening().Waits(after);
        var steps = Hub.levelSpawner.currentLevelObject!.Get<LevelSteps>()!;
        if (!steps.steps.Exists(step => step.hidingPlace != null))
            return pilot;
        pilot.AfterStep = () =>
        {
            if (steps.IsToHide)
                throw new IsToldToHide();
        };
        try
        {
            script(pilot);
        }
        catch (IsToldToHide) { }
        catch (Xunit.Sdk.XunitException) when (Hub.neighbourController.HoldsHim || Hub.neighbourController.isAlert)
        {
            return null;
        }
        pilot.AfterStep = null;
        return pilot;
    }

    /// <summary>Follows the footprints, hides, waits and comes out as he is told, until he can reach the thing.</summary>
    /// <param name="dawdles">Seconds for which he hesitates before he hides or comes out; at each footprint he takes a third of that.</param>
    /// <param name="buys">Whether he buys footprints whenever there are none.</param>
    static void Obeys(Pilot pilot, SceneObject thing, float dawdles, bool buys = false)
    {
        const float Reach = 2.2f,
            Patience = 240,
            AsksAgainAfter = 3,
            HidesFor = 15;
        var asked = 0f;
        for (var givesUpAt = Time.Now + Patience; Time.Now < givesUpAt; )
        {
            var isToGo = Guide is { SaysToWait: null, activePath: true };
            if (IsHidden)
            {
                pilot.Waits(isToGo ? dawdles : 0.5f);
                if (isToGo)
                    pilot.ComesOut();
            }
            else if (Guide.SaysToWait == null && Vector3.Distance(His, thing.Position) < Reach)
                return;
            else if (Told() is { } spot && Vector3.Distance(His, spot.thing!.Position) < Reach)
                pilot.Waits(dawdles / 2).TakesCoverIn(spot).Waits(0.5f);
            else if (Guide.activePath && NextPrint() is { } print)
                pilot.WalksTo(print).Waits(dawdles / 3);
            else if (
                buys
                && Hand.Find("Footsteps") != null
                && Guide is { SaysToWait: null, activePath: false }
                && Time.Now > asked + AsksAgainAfter
            )
            {
                asked = Time.Now;
                pilot.Presses("Footsteps").Waits(0.3f);
                if (pilot.Reads.Contains("Watch an ad?"))
                    pilot.Presses("Yes").Waits(0.3f);
                // Nothing is sold while she is in the way, and he is only told where to hide.
                if (Named(pilot.Reads.FirstOrDefault(text => text.EndsWith("till she is out of the way"))) is { } near)
                    pilot.WalksTo(near.spawnPoint.Position).TakesCoverIn(near).Waits(HidesFor).ComesOut();
            }
            else
                pilot.Waits(0.2f);
        }
        Assert.Fail($"The help doesn't lead him to \"{thing.Name}\"");
    }

    /// The hiding place that he is told to go to.
    static HidingSpot? Told() => Named(Guide.SaysToWait);

    static HidingSpot? Named(string? says) =>
        says != null && says.StartsWith("Hide")
            ? World
                .FindAll<HidingSpot>()
                .Where(spot => says.Contains(spot.called))
                .MinBy(spot => Vector3.Distance(His, spot.thing!.Position))
            : null;

    /// The nearest one that he hasn't come to yet. On the stairs, the prints are a little above the steps.
    static Vector3? NextPrint() =>
        Guide
            .footStepsAll.Skip(Guide.Reached)
            .Where(step => step.Active && (Flat(step.Position - His) > 1 || MathF.Abs(step.Position.Y - His.Y) > 1))
            .Select(step => (Vector3?)step.Position)
            .FirstOrDefault();

    /// She goes from the pool to the kitchen and soon comes back through the hall, where he has to find the second note.
    [Theory]
    [InlineData(0.5f, 0, 0)]
    [InlineData(2, 3, 0.9f)]
    [InlineData(5, 3, 0)]
    [InlineData(5, 3, 2)]
    public void Whoever_is_called_out_of_his_hiding_place_gets_there_without_being_stopped(float hesitates, float looksRound, float dawdles)
    {
        var pilot = HidesInFront(seconds: 5).WaitsUntil(() => Guide is { SaysToWait: null, activePath: true }, 90, "the footprints");
        pilot.AfterStep = () => Assert.Equal((null, false), (Guide.SaysToWait, Hub.neighbourController.isAlert));
        pilot.Sees("She is leaving. Go!", within: 0.5f);
        pilot.Waits(hesitates).ComesOut().Waits(looksRound);
        Obeys(pilot, pilot.Finds("A torn colour note"), dawdles);
    }

    [Fact]
    public void Whoever_comes_out_and_dawdles_till_she_is_back_is_sent_into_the_same_hiding_place()
    {
        var pilot = HidesInFront(seconds: 100).WaitsUntil(() => Guide is { SaysToWait: null, activePath: true }, 90, "the footprints");
        pilot.ComesOut().WaitsUntil(() => Guide.SaysToWait != null, 60, "her to come back");
        Assert.Equal("Hide in the bushes of the front garden till she is out of the way", Guide.SaysToWait);
        pilot.TakesCoverIn(Told()!).Sees("Stay hidden till she is out of the way", 2);
    }

    /// <summary>He has read the first note, hides in the front garden, and buys the hint for the second note after a while.</summary>
    static Pilot HidesInFront(float seconds)
    {
        var pilot = Pilot.Plays("Ep9Lvl1").WatchesTheOpening();
        pilot.Uses("A colour note").Waits(1).Presses(Key.Escape).Waits(0.5f);
        Wallet.currentStars = 1;
        var bushes = World.FindAll<HidingSpot>().First(spot => spot.called.Contains("bushes of the front garden"));
        return BuysTheHint(pilot.TakesCoverIn(bushes).Waits(seconds));
    }

    [Fact]
    public void A_hiding_place_stays_the_named_one_while_he_stands_in_front_of_it()
    {
        var pilot = WithTheCode(new(8, 0, 22)).WaitsUntil(() => Told() != null, 60, "the advice to hide");
        var told = Told()!;
        pilot.Stands(told.spawnPoint.Position).LooksAt(told.thing!);
        pilot.AfterStep = () => Assert.True(Guide.SaysToWait == null || Told() == told, $"\"{Guide.SaysToWait}\" at {told.called}");
        pilot.Waits(4f);
    }

    /// He is on the lawn between the house and the shed, and she is lying by the pool.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void He_is_sent_into_the_bush_beside_him(bool isChased)
    {
        var pilot = WithTheCode(new(-3.2f, 0, 9.6f));
        if (isChased)
            Hub.neighbourController.Alert(Hub.player!, continuous: true);
        pilot.Sees($"{(isChased ? "Run, and hide" : "Hide")} in the bush at the corner of the house", within: 1.5f);
    }

    /// <summary>He has read both notes and bought the hint for the drone.</summary>
    static Pilot WithTheCode(Vector3 stands)
    {
        var pilot = Pilot.Plays("Ep9Lvl1").WatchesTheOpening();
        foreach (var note in new[] { "A colour note", "A torn colour note" })
            pilot.Uses(note).Waits(1).Presses(Key.Escape).Waits(0.5f);
        Wallet.currentStars = 1;
        return BuysTheHint(pilot.Stands(stands));
    }

    /// She has settled in the living room for good, and the thing that he needs is in front of her.
    [Fact]
    public void He_is_told_of_an_alarm_clock_only_where_she_would_come_for_it()
    {
        const string Near = "An alarm clock would lure her away!",
            Far = "Lay an alarm clock nearer to her!";
        var pilot = Pilot
            .Plays("Ep3Lvl4Tv")
            .WatchesTheOpening()
            .WaitsUntil(() => Hub.wayPointMovement is { IsAtATask: true, StaysForGood: true }, 90);
        var (she, curtain) = (Hub.neighbor, World.FindAll<HidingSpot>().Single(spot => spot.called.Contains("purple curtain")));
        pilot.Waits(11f);
        Wallet.currentTickets = 1;
        Guide.Update_Tickets();
        Hub.levelSpawner.currentLevelObject!.Get<LevelSteps>()!.Destroy();
        Guide.currentItems[0].Position = she.Position + she.Forward * 3;
        pilot.Stands(new(8, 0, 30)).Presses(Key.F).Waits(0.3f);
        if (pilot.Reads.Contains("Watch an ad?"))
            pilot.Presses("Yes");
        Sees(Far);
        pilot.Stands(curtain.spawnPoint.Position).LooksAt(curtain.thing!).Presses(Key.E).Waits(3f);
        Assert.True(IsHidden);
        Assert.DoesNotContain(pilot.Reads, text => text.EndsWith(Near));
        pilot.ComesOut().Stands(new(8, 0, 21));
        Sees(Near);
        Hub.inventoryManager.GetItemFromStock(ItemName.BURGLAR_ALARM);
        pilot.Waits(0.5f).Presses(Key.Q).WaitsUntil(() => Hub.neighbourController.Doing == Doing.Investigating, 4, "her to come");

        void Sees(string says) => pilot.WaitsUntil(() => pilot.Reads.Any(text => text.EndsWith(says)), 5, says);
    }
}
