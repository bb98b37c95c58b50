using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>Plays the game without a window, as fast as it can, through the same widgets and keys as a person.</summary>
/// <remarks>
/// If he can't do something, he waits a while, as a person would, and then fails the test with what the game showed. Every error
/// that the game logs fails the test too.
/// <code>
/// Pilot.Plays("Ep3Lvl5Moustache").Takes("LIPSTICK").Uses("Her portrait").TakesCover().Wins();
/// </code>
/// </remarks>
public sealed partial class Pilot
{
    /// Seconds of play that a person would wait for something to appear.
    const float Patience = 15;

    static readonly string folder = Path.Combine(Path.GetTempPath(), $"pilot-{Environment.ProcessId}");

    readonly int seed;
    int errors;

    internal int Seed => seed;

    Pilot(int seed) => this.seed = seed;

    static Pilot() => AppDomain.CurrentDomain.ProcessExit += (_, _) => DeleteSaves();

    // -- starting

    /// <summary>A fresh game from its first scene, or from the named one.</summary>
    public static Pilot Starts(string? scene = null, int seed = 1)
    {
        BeginsAnew();
        return new Pilot(seed).Begins(() => Scenes.Load(scene ?? Launch.FirstScene.ToString()));
    }

    /// <summary>A fresh game in a scene that the test builds.</summary>
    public static Pilot Starts(Func<IEnumerable<SceneObject>> scene, int seed = 1)
    {
        BeginsAnew();
        return new Pilot(seed).Restarts(scene);
    }

    /// <summary>A small separate world, for things that need no game around them.</summary>
    public static Pilot Among(params SceneObject[] things)
    {
        BeginsAnew();
        return new Pilot(1).Begins(() => World.PlaceAll(things));
    }

    /// <summary>Quits and starts the game again with what it saved.</summary>
    /// <param name="errors">How many errors the start will log, if the test has damaged something.</param>
    public Pilot Restarts(string? scene = null, int errors = 0)
    {
        Session.End();
        return Begins(() => Scenes.Load(scene ?? Launch.FirstScene.ToString()), errors);
    }

    public Pilot Restarts(Func<IEnumerable<SceneObject>> scene)
    {
        Session.End();
        return Begins(() =>
        {
            Scenes.Register("of the test", scene);
            Scenes.Load("of the test");
        });
    }

    Pilot Begins(Action load, int expected = 0)
    {
        Launch.Begin(folder, seed);
        Settings.Read();
        Shoot.Current?.GameBegins();
        // Ads and questions end at once, the way most players would want. Tests of ads and questions change this.
        Ads.Settings.Instant = true;
        Rhythm.Settings.IsKept = false;
        Consent.Settings.Answer = true;
        RemoteValues.Set("OpenAd", "0,0");
        if (Films.WithGirl)
            PreferenceManager.CurrentCharacterIndex = 1;
        errors = expected;
        steered = null;
        load();
        Shoot.Current?.Opens();
        return Waits(steps: 2);
    }

    /// A veteran, who has been playing for weeks, begins with his own saved file.
    static void BeginsAnew()
    {
        var saved = Veteran.IsPlaying ? Veteran.SavedFile : null;
        DeleteSaves();
        if (saved != null)
            WholeFile.Write(Path.Combine(folder, "preferences.txt"), saved);
    }

    static void DeleteSaves()
    {
        Session.End();
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }

    // -- waiting

    public Pilot Waits(float seconds) => Waits((int)MathF.Ceiling(seconds * Time.StepsPerSecond));

    Pilot Waits(int steps)
    {
        for (var i = 0; i < steps; i++)
            Step();
        return this;
    }

    /// <summary>Plays on until a condition is true: <c>pilot.WaitsUntil(() => door.IsOpen)</c>.</summary>
    public Pilot WaitsUntil(Func<bool> holds, float within = Patience, [CallerArgumentExpression(nameof(holds))] string what = "") =>
        Comes(holds, within) ? this : throw Fails($"Waited {within} s in vain for {what.Replace("() => ", "")}");

    /// <summary>Plays on until a condition is true. Returns false if it never is.</summary>
    internal bool Comes(Func<bool> holds, float within)
    {
        for (var left = within * Time.StepsPerSecond; left > 0; left--)
        {
            if (holds())
                return true;
            Step();
        }
        return false;
    }

    /// <summary>True if levels can offer him a booster. An offer would throw off most scripts.</summary>
    public bool MeetsBoosters { get; set; }

    /// <summary>Called after each step, to keep pace with the game or to watch it.</summary>
    public Action? AfterStep { get; set; }

    void Step()
    {
        PassesByAfterAll();
        Constant.boosterShownInLevel |= !MeetsBoosters;
        GameLoop.Step();
        Shoot.Current?.Step();
        AfterStep?.Invoke();
        if (Log.Errors <= errors)
            return;
        errors = Log.Errors;
        throw Fails("The game reported an error");
    }

    /// <summary>Allows for this many errors, which the test itself causes.</summary>
    public Pilot Expects(int errors)
    {
        this.errors += errors;
        return this;
    }
}
