namespace Tests;

/// <summary>What the monkey knows about one mode. To add a mode, derive a class; each run makes a new instance of it.</summary>
public abstract class MonkeyMode
{
    /// <summary>The word that <c>tools/monkey</c> takes as its START.</summary>
    public abstract string Name { get; }

    /// <summary>The ways into the mode, such as its levels. The seed chooses one, and each is a START too.</summary>
    public virtual IEnumerable<string> Starts => [Name];

    /// <summary>How large its share is in the runs of "all".</summary>
    public virtual int Weight => 1;

    /// <summary>Loads the mode into a fresh game.</summary>
    public abstract void Begin(string start);

    /// <summary>Whether the game is in this mode now; sometimes the monkey is in the menus.</summary>
    public abstract bool IsOn { get; }

    /// <summary>Whether the mode is being played, with no panel over it. Otherwise the monkey only presses buttons and keys.</summary>
    public virtual bool IsPlayed => Time.Scale > 0;

    /// <summary>Input for one step of play: <c>monkey.Walks(things)</c>, <c>monkey.Touches(things)</c>, or the mode's own.</summary>
    public virtual void Plays(Monkey monkey) => monkey.Touches(() => World.FindAll<Collider>().Select(c => c.Object));

    /// <summary>The mode's own checks, once a second: <c>monkey.Lasts("the dog stands still", !monkey.HasMoved(dog), seconds: 60)</c>.</summary>
    public virtual void Watches(Monkey monkey) { }

    /// <summary>Anything that helps to understand a fault.</summary>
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
