using Content.Gags;

namespace Content.Levels;

/// <summary>A task in her day in one level: a standard task of the house, unchanged or adapted, or a task unique to the level.</summary>
sealed class Chore(TaskName name)
{
    Task? own;

    public static implicit operator Chore(TaskName name) => new(name);

    /// <summary>The level's own copy of the task.</summary>
    public Task It => own ??= Template.Copy().Hidden().Get<Task>()!;

    SceneObject Template =>
        Resources.Get<SceneObject>($"Tasks/{name}")
        ?? throw new ArgumentException($"She has no task {name}. Her tasks are listed in content/teacher/HerDay.cs");

    public Chore For(double seconds)
    {
        It.timeForDoingTask = (float)seconds;
        It.timeForDisableEnemyObjectsOnNavEnd = [.. It.enemyObjectsToDisableOnNavEnd.Select(_ => (float)seconds - 0.1f)];
        return this;
    }

    public Chore At(Spot spot)
    {
        spot.Put(It.Object);
        return this;
    }

    /// <summary>She doesn't notice him while she is there.</summary>
    public Chore Blind()
    {
        It.shouldDetectOnReachNavigationPoint = false;
        return this;
    }

    /// <summary>She doesn't notice him on her way there.</summary>
    public Chore Blindly()
    {
        It.shouldDetectOnStartNavigation = false;
        return this;
    }

    /// <summary>
    /// Plays a film while she is there, without its camera cuts. The film can show a clip unique to the level, or make her wear something.
    /// </summary>
    public Chore Does(Reel film)
    {
        It.punchline = film.On(new Punchline(), "Chore");
        return this;
    }

    /// <summary>When she gets here, the level's punchline plays and the level is won.</summary>
    public Chore Wins(Reel film)
    {
        It.shouldLevelComplete = true;
        It.waitToCompleteLevel = film.Seconds;
        It.shouldDetectOnReachNavigationPoint = false;
        It.punchline = film.On(new LevelFilm { takesScreen = true, mark = It.Object }, "Film");
        return this;
    }

    public Chore OnSettingOut(SceneObject thing)
    {
        It.objectsToEnableOnNavStart.Add(thing.Hidden());
        It.timeForEnableObjectsOnNavStart.Add(0);
        return this;
    }

    /// <summary>Switches these things on `after` seconds after she has arrived.</summary>
    public Chore OnArrival(double after, params SceneObject[] things)
    {
        It.objectsToEnableOnNavEnd.AddRange(things.Select(thing => thing.Hidden()));
        It.timeForEnableObjectsOnNavEnd.AddRange(things.Select(_ => (float)after));
        return this;
    }

    internal SceneObject Point => own?.Object ?? Template;

    internal EnemyTasksInLevel Step(int number) =>
        new()
        {
            taskName = own?.taskName ?? name,
            taskNumberInSequence = number,
            point = own,
        };
}
