/*
 * Lets the teacher live through her day in loaded scenes and checks her movements, her tasks, her
 * memory and the small view of her. Most tests set episode and level first, load the scene, let
 * time pass, and then read her controller or its TaskManager. Two of them skip the waiting and
 * draw tasks straight from a TaskManager, which shows the choice itself over many draws. The
 * memory test needs no scene: it makes an EnemyAI alone and compares the saved text before and
 * after.
 */
namespace Tests;

/// Dame Vorla's day in her house.
public class TeacherDayTests : Playing
{
    /// <summary>
    /// Ten times the test notes where she stands and waits until she is more than half a metre
    /// away. The longest of these waits is kept, so one long standstill is enough to fail.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void She_always_has_something_to_do(int seed)
    {
        Chance.Seed(seed);
        Constant.currentEpisode = 1;
        Constant.CurrLevel = 1;
        SceneNames.GamePlay_OptimizeEnv.Load();
        Pass(1);
        var she = GameManager.Instance!.neighbourController;
        var longest = 0f;
        for (var minute = 0; minute < 10; minute++)
        {
            var place = she.Position;
            longest = Math.Max(longest, Until(() => Vector3.Distance(place, she.Position) > 0.5f));
            // The pause shrinks as the longest wait grows, but never below 30 seconds: a longest
            // wait of 20 gives 60 - 10 = 50 seconds, one of 60 or more gives 30.
            Pass(60 - Math.Min(60, longest) / 2);
        }

        // Her longest tasks take 50 seconds, and she may need a moment to get going again.
        Assert.InRange(longest, 0, 62);
        Assert.InRange(she.taskManager!.GetNumberOfTasksDone(), 8, 30);
        // The number of tasks alone would also be reached by a few tasks in turn, so at least six
        // different ones must be among them.
        Assert.True(she.taskManager.trackOfDoneTasks.Select(t => t.taskName).Distinct().Count() >= 6);
    }

    /// Her seats are placed to fit the spots of her tasks, and the small view in the corner of the screen must show her there.
    [Fact]
    public void She_comes_to_rest_where_and_how_each_task_wants_her_and_is_seen_there()
    {
        Constant.currentEpisode = 1;
        Constant.CurrLevel = 2;
        SceneNames.GamePlay_OptimizeEnv.Load();
        Pass(0.5f);
        var she = GameManager.Instance!.neighbourController;
        var day = she.taskManager!;
        // Nothing that looks for the player by his usual tag finds him now, so he should not draw
        // her away from the task under test.
        GameManager.Instance.player!.Tag = "Nobody";
        Until(() => !she.wayPointMovement.isCameraEnlarged);
        // Misses are collected instead of asserted one by one, so a single run names each task
        // that is badly placed.
        var wrong = new List<string>();
        foreach (var meta in day.allTasksMeta)
        {
            // If this task is the second of a chain, she does the first one before it.
            day.SetLevelSpecificTasks([new() { taskName = meta.taskName, taskNumberInSequence = day.taskNumber + 1 }]);
            // The task was set for the next number in the sequence, so what she is doing now must
            // end before she turns to it.
            she.wayPointMovement.CutTaskShort(0);
            Pass(0.1f);
            she.NavAgent.Speed = 5;
            Until(() => day.trackOfDoneTasks[^1].taskName == meta.taskName, 40);
            Photographer.IsWatching = true;
            Pass(2);
            Photographer.IsWatching = false;
            float away = Vector3.Distance(she.Position, meta.Position),
                turned = MathF.Abs(Turn.Signed(she.Object.Angles.Y - day.trackOfDoneTasks[^1].Object.Angles.Y)),
                missing = she.secondaryCamera.Get<Viewfinder>()!.FaceMissing();
            // She may be 10 centimetres and 5 degrees off, and three tenths of her face may be out
            // of the small view. One value beyond its limit is enough to list the task.
            if (away > 0.1f || turned > 5 || missing > 0.3f)
                wrong.Add($"{meta.taskName}: {away:0.00} m away, {turned:0} degrees, {missing:0%} of her face missing");
        }
        // An error in the log fails the test even if she stood right each time, and the message
        // then carries the logged lines.
        Assert.True(wrong.Count == 0 && Log.Errors == 0, string.Join("; ", wrong.Concat(Log.Lines.Where(l => l.StartsWith("error")))));
    }

    /// <summary>
    /// Counts the steps in a row in which more than half of her face is missing from the small
    /// view. One good step sets the count back to zero, so hidden for 3 steps, seen for 1 and
    /// hidden for 2 gives a longest run of 3. Up to 4 are allowed, over 2700 steps.
    /// </summary>
    [Fact]
    public void Her_small_picture_comes_through_the_doorways_with_her()
    {
        var pilot = Pilot.Plays("Ep1Lvl10Secret").WatchesTheOpening();
        GameManager.Instance!.player!.Position = new(8, 0.1f, 45);
        var finder = GameManager.Instance.neighbourController.secondaryCamera.Get<Viewfinder>()!;
        int hiddenFor = 0,
            longest = 0;
        Photographer.IsWatching = true;
        for (var step = 0; step < 30 * 90; step++)
        {
            pilot.Waits(Time.RealDelta);
            hiddenFor = finder.FaceMissing() > 0.5f ? hiddenFor + 1 : 0;
            longest = Math.Max(longest, hiddenFor);
        }
        Photographer.IsWatching = false;
        Assert.InRange(longest, 0, 4);
    }

    [Fact]
    public void She_has_a_look_at_the_clock_when_she_first_comes_by()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening();
        var (clock, she) = (World.Find<PlaySoundAtPoint>()!, GameManager.Instance!.neighbourController);
        // This puts her one metre in front of the clock, as Forward has length one.
        she.NavAgent.Warp(clock.Position + clock.Object.Forward);
        pilot.Waits(0.2f);
        // She must be saying the clock's own line, and the collider must be off after this first
        // visit.
        Assert.Equal((clock.audioToPlay, false), (she.lipSyncReference.Current, clock.ColliderToDetect.Enabled));
    }

    /// <summary>
    /// Draws eight tasks in a row for each of 1000 seeds, without waiting for her to carry them
    /// out. Each seed gets a new TaskManager with the scene's task list, so no history is carried
    /// over from the seed before.
    /// </summary>
    [Fact]
    public void She_never_runs_out_of_tasks()
    {
        Constant.currentEpisode = 1;
        Constant.CurrLevel = 2;
        SceneNames.GamePlay_OptimizeEnv.Load();
        Pass(0.2f);
        var all = World.Find<TaskManager>()!.allTasksMeta;
        // Maps each task to the one that must follow it, or to None. A name listed twice would
        // throw here.
        var chains = all.ToDictionary(m => m.taskName, m => m.nextTask);
        for (var seed = 0; seed < 1000; seed++)
        {
            Chance.Seed(seed);
            // The difficulty runs through 0 to 59 and the scripted task through the whole list.
            // With seed 61, for instance, the level is 1.
            GameManager.Instance!.enemyAI.enemyAI_Level = seed % 60;
            var script = all[seed % all.Count].taskName;
            var day = World
                .Place(new SceneObject("Day"))
                .Add(
                    new TaskManager { allTasksMeta = all, specificTasksInLevel = [new() { taskName = script, taskNumberInSequence = 2 }] }
                );
            var done = new List<TaskName>();
            for (var i = 0; i < 8; i++)
            {
                var next = day.GetNextTask();
                Assert.True(next != null, $"Seed {seed}: nothing after {string.Join(", ", done)}");
                // A task with a follower must be followed by exactly that one. After a task
                // without one the choice is free, except that the same task may not come again at
                // once.
                if (done.Count > 0 && chains[done[^1]] is not TaskName.None and var follows)
                    Assert.Equal(follows, next.taskName);
                else
                    Assert.True(done.Count == 0 || done[^1] != next.taskName, $"Seed {seed}: {next.taskName} twice");
                done.Add(next.taskName);
                // The task has to be recorded before the next draw, because both the chain and the
                // place in the sequence depend on what was done.
                day.UpdateDoneTasksList(next);
            }
            // The task scripted for second place must turn up among the eight, even where a chain
            // is in its way.
            Assert.Contains(script, done);
            day.Object.Destroy();
            Pass(0.03f);
        }
    }

    /// <summary>
    /// Compares average distances over 200 draws each. At hardness 14 the tasks must be at least 2
    /// metres nearer than at 2: if the easy average is 12, the hard one may be 10 at most.
    /// </summary>
    [Fact]
    public void The_harder_the_level_the_nearer_to_him_are_the_tasks_that_she_chooses()
    {
        Constant.currentEpisode = 1;
        Constant.CurrLevel = 2;
        SceneNames.GamePlay_OptimizeEnv.Load();
        Pass(0.2f);
        var day = World.Find<TaskManager>()!;
        Assert.InRange(MetresAway(hardness: 14), 0, MetresAway(hardness: 2) - 2);

        float MetresAway(int hardness)
        {
            // Both measurements start from the same seed, so luck differs as little as possible
            // between them. Nothing is recorded as done between the draws.
            Chance.Seed(1);
            GameManager.Instance!.enemyAI.enemyAI_Level = hardness;
            return Enumerable
                .Range(0, 200)
                .Average(_ => Vector3.Distance(day.GetNextTask()!.Position, GameManager.Instance.player!.Position));
        }
    }

    [Fact]
    public void Her_memory_keeps_its_format_and_survives_damage()
    {
        var mind = Remembers();
        Assert.Equal("{\"SWEETBOX\":100.0,\"CAKE\":100.0}", Preferences.GetText("TrackOfEnemyObservedItem"));
        // The array of 29 zeros is joined to the exact text expected for a player who has not
        // played yet.
        Assert.Equal("[" + string.Join(",", new int[29]) + "]", Preferences.GetText("TrackOfLevelPlayIterations"));

        Constant.CurrLevel = 2;
        // Five increases are expected to leave a 3, so the count stops there. It stands second in
        // the list because the current level is 2.
        for (var i = 0; i < 5; i++)
            mind.IncreaseLevelPlayIterations();
        // Each sighting leaves three quarters of the value: 100, 75, 56.25, 42.1875. The sweet box
        // was not seen and keeps its 100.
        for (var i = 0; i < 3; i++)
            mind.SetProbabilityForObservedItems(ItemName.CAKE);
        mind.Object.Destroy();
        Pass(0.1f);
        Assert.Equal("{\"SWEETBOX\":100.0,\"CAKE\":42.1875}", Preferences.GetText("TrackOfEnemyObservedItem"));
        Assert.StartsWith("[0,3,0,", Preferences.GetText("TrackOfLevelPlayIterations"));

        // Both texts break off in the middle. A new EnemyAI must then start with full values and
        // 29 entries instead of failing.
        Preferences.SetText("TrackOfEnemyObservedItem", "{\"SWEETBOX\":");
        Preferences.SetText("TrackOfLevelPlayIterations", "[0,");
        mind = Remembers();
        Assert.Equal((100, 29), (mind.enemyObservedItems[ItemName.CAKE], mind.levelPlayIterations.Count));

        // Readable text that lacks an item keeps what it has, and the missing item gets 100.
        Preferences.SetText("TrackOfEnemyObservedItem", "{\"CAKE\":75.0}");
        mind = Remembers();
        Assert.Equal((75, 100), (mind.enemyObservedItems[ItemName.CAKE], mind.enemyObservedItems[ItemName.SWEETBOX]));

        static EnemyAI Remembers()
        {
            var made = Place<EnemyAI>(m => m.itemsCanObserved = [ItemName.SWEETBOX, ItemName.CAKE]);
            Pass(0.1f);
            return made;
        }
    }

    /// <summary>
    /// Gathers the names of the hand objects that the task resources switch on at either end of her
    /// walk. Each must exist under EnemyHandsItems with an EnemyHandObject on it, or she would go
    /// about a task empty-handed.
    /// </summary>
    [Fact]
    public void Her_hands_can_hold_what_her_day_asks_for()
    {
        var wanted = Resources
            .Paths.Where(p => p.StartsWith("Tasks/"))
            .Select(p => Resources.Get<SceneObject>(p)!.Get<Task>()!)
            .SelectMany(t => t.enemyObjectsToEnableOnNavStart.Concat(t.enemyObjectsToEnableOnNavEnd))
            .Distinct()
            .ToList();
        // Without this, a list that came out empty would let the next check pass with nothing
        // checked.
        Assert.NotEmpty(wanted);
        Assert.All(
            wanted,
            w => Assert.True(Resources.Get<SceneObject>("EnemyHandsItems/" + w)?.Get<EnemyHandObject>() != null, $"She has no {w}")
        );
    }
}
