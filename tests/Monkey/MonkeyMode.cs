namespace Tests;

/// <summary>What the monkey knows of one mode. Deriving from it is all it takes; each run makes a fresh one.</summary>
public abstract class MonkeyMode
{
    /// <summary>The START of <c>tools/monkey</c>.</summary>
    public abstract string Name { get; }

    /// <summary>Its ways in, such as its levels; the seed chooses one, and each is a START too.</summary>
    public virtual IEnumerable<string> Starts => [Name];

    /// <summary>Its share of the runs of "all".</summary>
    public virtual int Weight => 1;

    /// <summary>Loads the mode into a fresh game.</summary>
    public abstract void Begin(string start);

    /// <summary>The game is in this mode now; the monkey comes by the menus too.</summary>
    public abstract bool IsOn { get; }

    /// <summary>The mode is being played, with no panel over it. Otherwise the monkey only presses buttons and keys.</summary>
    public virtual bool IsPlayed => Time.Scale > 0;

    /// <summary>Input for one step of play: <c>monkey.Walks(things)</c>, <c>monkey.Touches(things)</c>, or the mode's own.</summary>
    public virtual void Plays(Monkey monkey) => monkey.Touches(() => World.FindAll<Collider>().Select(c => c.Object));

    /// <summary>The mode's own checks, once a second: <c>monkey.Lasts("the dog stands still", !monkey.HasMoved(dog), seconds: 60)</c>.</summary>
    public virtual void Watches(Monkey monkey) { }

    /// <summary>What helps to understand a fault.</summary>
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
