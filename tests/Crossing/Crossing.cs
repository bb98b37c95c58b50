using Xunit.Sdk;

namespace Tests;

/// <summary>
/// Lets one thing begin or end in the middle of another, and checks that the player can play on afterwards. Every situation is crossed
/// with every event. To add a case, add a row to one of the two tables; to add a mode, derive a class from this one, in any file.
/// </summary>
public abstract class Crossing
{
    /// <summary>Something that goes on while something else comes in between.</summary>
    /// <param name="Begins">Brings the game there as a player gets there, in a fresh game with this seed.</param>
    /// <param name="Seconds">How long it lasts. The seed chooses the moment within these seconds at which the event comes.</param>
    /// <param name="Meanwhile">What he goes on doing until then; if null, he waits.</param>
    public record Situation(string Name, Func<int, Pilot> Begins, float Seconds = 4, Action<Pilot>? Meanwhile = null)
    {
        /// <summary>Lets an event come in between, and checks that he can play on.</summary>
        public virtual void IsCrossedWith(Event what, Pilot pilot, Crossing mode)
        {
            pilot.GoesOnFor(new Random(pilot.Seed).NextSingle() * Seconds, Meanwhile);
            what.Comes(pilot);
            pilot.PlaysOn(mode);
        }
    }

    /// <summary>Something that comes in between. It does what the player or the game does then, and needn't wait for the end.</summary>
    public sealed record Event(string Name, Action<Pilot> Comes);

    /// <summary>The mode's name on the command line, as in <c>tools/monkey pairs career 1 50</c>.</summary>
    public abstract string Name { get; }

    public abstract IReadOnlyList<Situation> Situations { get; }

    /// <summary>The mode's own events. <see cref="Anywhere"/> comes in every mode.</summary>
    protected virtual IReadOnlyList<Event> Events => [];

    /// <summary>Whether the game is still in this mode. Once it is over, the player only has to get on to another scene.</summary>
    public abstract bool IsOn { get; }

    /// <summary>Whether no page or film covers play. A lesson may have taken his view away all the same.</summary>
    public virtual bool IsPlayed => Input.IsCaptured;

    public virtual bool IsPaused => Time.Scale == 0;

    /// <summary>The body that the keys move, while the player has the keys; null while he hasn't, and in a mode without a body.</summary>
    public virtual SceneObject? Body => null;

    /// <summary>Whether the game does what the player wants: the keys move his body, and the mouse turns his view.
    /// A mode that is played with the pointer asks for something else.</summary>
    public virtual bool Obeys(Pilot pilot) => Body != null && Input.IsCaptured && pilot.WalksAndLooksAround(this);

    /// <summary>Whether he can use something that is in front of him.</summary>
    public virtual bool Uses(Pilot pilot) => true;

    /// <summary>Does what a lesson asks for, if one is going on. Until then it may hold him.</summary>
    public virtual void Learns(Pilot pilot) { }

    static readonly Event[] Anywhere =
    [
        new("nothing", _ => { }),
        new("Escape", p => p.Presses(Key.Escape)),
        new("Escape twice", p => p.Hits(Key.Escape, Key.Escape)),
        new("E and Escape at once", p => p.Hits(Key.E, Key.Escape)),
        new("Escape with E held", p => p.Holds(Key.E, () => p.Presses(Key.Escape))),
        new("Enter and V at once", p => p.Hits(Key.Enter, Key.V)),
        new("E twice", p => p.Hits(Key.E, Key.E)),
        new("minimised for 7 s", p => p.IsMinimised(seconds: 7)),
        new("minimised for an hour", p => p.IsMinimised(seconds: 3600)),
        new("memory low", _ => Device.TellMemoryIsLow()),
        new("some button", p => p.PressesAnything(1)),
        new("one button after the other", p => p.PressesAnything(5)),
    ];

    public IEnumerable<Event> All => [.. Events, .. Anywhere];

    public static List<Crossing> Modes() =>
        [
            .. typeof(Crossing)
                .Assembly.GetTypes()
                .Where(t => t.IsSubclassOf(typeof(Crossing)) && !t.IsAbstract)
                .Select(t => (Crossing)Activator.CreateInstance(t)!)
                .OrderBy(m => m.Name),
        ];

    /// <summary>Plays one pair. Returns what went wrong, with what the player saw; null if he can play on.</summary>
    public string? Play(Situation situation, Event what, int seed)
    {
        Pilot? pilot = null;
        try
        {
            pilot = situation.Begins(seed);
            Assert.True(IsOn, $"That is not {Name}, but {Scenes.Active}");
            // From here on, every second player has to sit through his ads.
            Ads.Settings.Instant = seed % 2 == 0;
            situation.IsCrossedWith(what, pilot, this);
            return null;
        }
        catch (Exception e)
        {
            return $"{(pilot == null ? "He doesn't even get there: " : "")}{(e is XunitException ? e.Message : e)}";
        }
    }
}
