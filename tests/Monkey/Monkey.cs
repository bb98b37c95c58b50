using System.Text.RegularExpressions;

namespace Tests;

/// <summary>Plays the game without a window, with random input, and notes what goes wrong.
/// The same seed always plays the same game.</summary>
public sealed partial class Monkey(int seed)
{
    // Seconds after which a state counts as a fault.
    const int NoButtons = 45,
        NoButtonsWhileTimeStands = 10,
        Interrupted = 120,
        PlayerStands = 20,
        NoReward = 60;

    public sealed record Fault(string Kind, int Step, string Scene, string Details)
    {
        public override string ToString() => $"FAULT at step {Step} in {Scene}: {Kind}\n    {Details}";
    }

    readonly Random dice = new(seed);
    readonly List<MonkeyMode> modes = MonkeyMode.All();
    readonly Dictionary<string, int> lasted = [];
    readonly Dictionary<SceneObject, Vector3> lastPlaces = [];

    public List<Fault> Faults { get; } = [];

    /// <summary>How often each scene, button and warning came up, which shows how far the monkey got.</summary>
    public Dictionary<string, int> Seen { get; } = [];

    public bool Traces { get; init; }

    public Action? AfterStep { get; set; }

    MonkeyMode? Mode => modes.Find(m => m.IsOn);

    public void Plays(string start, float seconds)
    {
        Launch.Begin(seed: seed);
        Plays(modes.First(m => m.Starts.Contains(start)), start, seconds);
    }

    internal void Plays(MonkeyMode mode, string start, float seconds)
    {
        if (!modes.Contains(mode))
            modes.Insert(0, mode);
        Time.SetDate(new(2030, 1, 1));
        Log.Written += Reads;
        Scenes.Loaded += Arrives;
        try
        {
            mode.Begin(start);
            while (Time.Step < seconds * Time.StepsPerSecond)
            {
                if (!Hand.IsBusy)
                    Acts();
                GameLoop.Step();
                AfterStep?.Invoke();
                if (Time.Step % Time.StepsPerSecond == 0)
                    Watches();
            }
            Session.End();
        }
        catch (Exception e)
        {
            Finds($"crash: {e.GetType().Name} {e.StackTrace?.Split('\n')[0]}", e.ToString());
        }
        Log.Written -= Reads;
    }

    public bool Is(double share) => dice.NextDouble() < share;

    public T Of<T>(IReadOnlyList<T> things) => things[dice.Next(things.Count)];

    // -- checks, once a second

    void Watches()
    {
        Lasts("an ad or a question holds the game", GameLoop.Halted, Interrupted);
        if (GameLoop.Halted)
            return;
        var hasButtons = Hand.InReach().Count > 0;
        Lasts("no button is in reach", !hasButtons, NoButtons);
        Lasts("time stands still and no button is in reach", !hasButtons && Time.Scale == 0, NoButtonsWhileTimeStands);
        Lasts("an ad that he has watched brings no reward", Till.Owes("Ad " + Constant.PlacementforAds) != null, NoReward);
        if (Mode is not { } mode)
            return;
        Count($"seconds in {mode.Name}");
        mode.Watches(this);
    }

    /// <summary>Notes a fault once a state has lasted for this many seconds.</summary>
    public void Lasts(string state, bool holds, int seconds)
    {
        lasted[state] = holds ? lasted.GetValueOrDefault(state) + 1 : 0;
        if (lasted[state] == seconds)
            Finds(state, $"{Mode?.State}; time runs at {Time.Scale}; buttons [{string.Join(", ", Hand.InReach().Select(b => b.Name))}]");
    }

    /// <summary>Whether somebody is at least half a metre away from where he was when this last returned true.</summary>
    public bool HasMoved(SceneObject who)
    {
        if (lastPlaces.TryGetValue(who, out var was) && Vector3.Distance(who.Position, was) < 0.5f)
            return false;
        lastPlaces[who] = who.Position;
        return true;
    }

    /// <summary>Notes a fault if the keys don't move the player. Only blind walking counts,
    /// because a monkey on its way to a thing may push against a locked door for a long time.</summary>
    public void Moves(SceneObject player)
    {
        var hasMoved = HasMoved(player);
        if (hasMoved || mood == Mood.Roams && Mode is { IsPlayed: true })
            Lasts("the player can't move", !hasMoved, PlayerStands);
    }

    void Arrives(string scene)
    {
        lasted.Clear();
        lastPlaces.Clear();
        Note($"scene {scene}");
    }

    void Reads(string line)
    {
        Trace(line);
        if (line.StartsWith("error: "))
            Finds(KindOf(line), line);
        else if (line.StartsWith("warning: "))
            Count(KindOf(line));

        static string KindOf(string line) => Numbers().Replace(string.Join(' ', line.Split('\n').Take(2)), "#");
    }

    void Finds(string kind, string details)
    {
        if (!Faults.Exists(f => f.Kind == kind))
            Faults.Add(new(kind, Time.Step, Scenes.Active, details));
    }

    void Note(string what)
    {
        Count(what);
        Trace(what);
    }

    void Count(string what) => Seen[what] = Seen.GetValueOrDefault(what) + 1;

    void Trace(string what)
    {
        if (Traces)
            Console.WriteLine($"{Time.Step} {what}");
    }

    [GeneratedRegex(@"(?<!line \d*)\d+")]
    private static partial Regex Numbers();
}
