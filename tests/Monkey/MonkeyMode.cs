namespace Tests;

/// <summary>
/// Tells the monkey, which tests the game with random input, how to play one mode. To add a mode, derive a class from this one.
/// </summary>
public abstract class MonkeyMode
{
    /// <summary>The mode's name on the command line, as in <c>tools/monkey cat 1 10 5</c>.</summary>
    public abstract string Name { get; }

    /// <summary>
    /// The places where a run can start, such as the mode's levels. The seed chooses one, unless the command line names it.
    /// </summary>
    public virtual IEnumerable<string> Starts => [Name];

    /// <summary>How often this mode is chosen, compared with the others, if the command line says "all".</summary>
    public virtual int Weight => 1;

    /// <summary>Loads the mode into a fresh game.</summary>
    public abstract void Begin(string start);

    /// <summary>Whether the game is in this mode now; sometimes the monkey is in the menus.</summary>
    public abstract bool IsOn { get; }

    /// <summary>Whether the mode is being played, with no panel over it. Otherwise the monkey only presses buttons and keys.</summary>
    public virtual bool IsPlayed => Time.Scale > 0;

    /// <summary>Input for one step of play: <c>monkey.Walks(things)</c>, <c>monkey.Touches(things)</c>, or the mode's own.</summary>
    public virtual void Plays(Monkey monkey) => monkey.Touches(() => World.FindAll<Collider>().Select(c => c.Object));

    /// <summary>The mode's own checks, once a second: <c>monkey.Lasts("the dog stands still", !monkey.HasMoved(dog), seconds:
    /// 60)</c>.</summary>
    public virtual void Watches(Monkey monkey) { }

    /// <summary>Details of the game's state that are added to the report of a fault.</summary>
    public virtual string State => "";

    internal static List<MonkeyMode> All() =>
        [
            .. typeof(MonkeyMode)
                .Assembly.GetTypes()
                .Where(t => t.IsSubclassOf(typeof(MonkeyMode)) && !t.IsAbstract && !t.IsNested)
                .Select(t => (MonkeyMode)Activator.CreateInstance(t)!)
                .OrderBy(m => m.Name),
        ];
}
