using Content.Gags;

namespace Content.Levels;

/// <summary>One task of her day in a level: one that the house knows, as it is or changed, or the level's own.</summary>
sealed class Chore(TaskName name)
{
    Task? own;

    public static implicit operator Chore(TaskName name) => new(name);

    /// <summary>The level's own copy of its point.</summary>
    public Task It => own ??= Template.Copy().Hidden().Get<Task>()!;

    SceneObject Template =>
        Resources.Get<SceneObject>($"Tasks/{name}")
        ?? throw new ArgumentException($"She has no task {name}; those that she has are in content/teacher/HerDay.cs");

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

    /// <summary>She doesn't look out for him there.</summary>
    public Chore Blind()
    {
        It.shouldDetectOnReachNavigationPoint = false;
        return this;
    }

    /// <summary>On her way she has no eyes for him.</summary>
    public Chore Blindly()
    {
        It.shouldDetectOnStartNavigation = false;
        return this;
    }

    /// <summary>Played there, without its cuts: a clip of the level's own, something that she wears.</summary>
    public Chore Does(Reel film)
    {
        It.punchline = film.On(new Punchline(), "Chore");
        return this;
    }

    /// <summary>Her coming here plays the level's punchline and wins.</summary>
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

    /// <summary>These are switched off until so many seconds after she has come.</summary>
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
