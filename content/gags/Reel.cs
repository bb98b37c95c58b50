using System.Collections;

namespace Content.Gags;

/// <summary>One or more beats of a punchline, as its author writes them.</summary>
sealed class Cue(params Beat[] beats)
{
    public Beat[] Beats => beats;

    public static implicit operator Cue(Beat beat) => new(beat);

    /// <summary>Gives these beats to somebody else, such as the cat, Pudrick or a prop.</summary>
    public Cue By(Role who) => Each<Beat>(beat => beat.who = who);

    public Cue After(double seconds) => Each<Beat>(beat => beat.time += (float)seconds);

    /// <summary>
    /// The camera's direction in degrees: 0 is in front of her face, 90 is on her right. `above` is how steeply it looks down.
    /// </summary>
    public Cue From(double degrees, double above = 8) =>
        Each<CutBeat>(cut =>
        {
            cut.shot.from = (float)degrees;
            cut.shot.above = (float)above;
        });

    /// <summary>
    /// Lets the film choose between this view and its mirror image. Turns in this cue are mirrored along with the view.
    /// </summary>
    public Cue OrMirrored() => Each<CutBeat>(cut => cut.shot.fromEitherSide = true).Each<TurnBeat>(turn => turn.goesWithView = true);

    /// <summary>Multiplies the space left round the things in the picture.</summary>
    public Cue Room(double factor) => Each<CutBeat>(cut => cut.shot.room = (float)factor);

    /// <summary>Leaves this fraction of the picture free on the left, for a card with text.</summary>
    public Cue Beside(double share) => Each<CutBeat>(cut => cut.shot.clearOnTheLeft = (float)share);

    /// <summary>The camera moves along with the things that it shows.</summary>
    public Cue Travels() => Each<CutBeat>(cut => cut.shot.travels = true);

    public Cue Eased(Ease ease) =>
        Each<MoveBeat>(beat => beat.ease = ease).Each<TurnBeat>(beat => beat.ease = ease).Each<SizeBeat>(beat => beat.ease = ease);

    Cue Each<T>(Action<T> change)
    {
        foreach (var beat in beats.OfType<T>())
            change(beat);
        return this;
    }
}

/// <summary>A punchline as plain data, before it is built into a component that plays it.</summary>
sealed record Reel(float Seconds, Beat[] Beats)
{
    /// <summary>Where the film is shot, in a mode that takes its actors to a stage.</summary>
    public Spot? Stage { get; init; }

    /// <summary>
    /// Builds the film for any actor in any place. Everything that it shows becomes its child.
    /// Add it to the scene, and start it with <see cref="Punchline.PlayOn"/>.
    /// </summary>
    public Punchline Build(string name, bool takesScreen = false, bool handsBack = true)
    {
        var film = On(new Punchline { takesScreen = takesScreen, handsBack = handsBack }, name);
        Gather(film.Object);
        return film;
    }

    /// <summary>Adds another film after the last beat.</summary>
    public Reel Then(Reel next) => new(Seconds + next.Seconds, [.. Beats, .. new Cue(next.Beats).After(Seconds).Beats]);

    /// <summary>A copy of this film for a lost level, with the bad news stamped onto its last moments.</summary>
    /// <param name="advice">A line that makes him grin, and says what to do next time.</param>
    public Reel Stamped(string news, string advice = "") =>
        this with
        {
            Beats =
            [
                .. Beats,
                .. GagWords
                    .At(
                        Math.Max(0, Seconds - (advice == "" ? 1.3 : 2)),
                        new CaptionBeat { text = news, advice = advice },
                        GagWords.Hear("thud_body")
                    )
                    .Beats,
            ],
        };

    /// <summary>Puts the film on a new object, which is switched off.</summary>
    public T On<T>(T film, string name)
        where T : Punchline
    {
        film.seconds = Seconds;
        film.stage = Stage?.Around(1);
        film.beats = [.. Beats.OrderBy(beat => beat.time)];
        return new SceneObject(name) { Active = false }.Add(film);
    }

    /// <summary>
    /// Finds everything that the root's components refer to.
    /// Objects without a parent become children of the root, so that nobody has to list them twice.
    /// </summary>
    /// <returns>All objects that some field refers to, and that something can therefore switch on.</returns>
    public static HashSet<SceneObject> Gather(SceneObject root)
    {
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var named = new HashSet<SceneObject>();
        Visit(root);
        return named;

        void Name(object? value)
        {
            if ((value as SceneObject ?? (value as Component)?.Object) is { } thing)
                named.Add(thing);
            Visit(value);
        }

        void Visit(object? value)
        {
            if (value is null or string or Asset or Delegate or ValueType || !seen.Add(value))
                return;
            if (value is SceneObject thing)
            {
                if (thing.Root != root && Resources.Holds(thing.Root))
                    return;
                if (thing.Root != root)
                {
                    var top = thing.Root;
                    top.SetParent(root, keepWorldPose: false);
                    Visit(top);
                }
                foreach (var part in thing.Components.Concat<object>(thing.Children).ToList())
                    Visit(part);
            }
            else if (value is IEnumerable list)
                foreach (var each in list)
                    Name(each);
            else
            {
                Visit((value as Component)?.Object);
                if (value is not Component { Object.Root: var top } || top == root)
                    foreach (var field in CopyPlan.Of(value.GetType()).Fields)
                        Name(field.GetValue(value));
            }
        }
    }
}
