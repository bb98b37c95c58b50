using System.Collections;

namespace Content.Gags;

/// <summary>One or more beats while a punchline is written.</summary>
sealed class Cue(params Beat[] beats)
{
    public Beat[] Beats => beats;

    public static implicit operator Cue(Beat beat) => new(beat);

    /// <summary>Somebody else does it, or is shown: the cat, Pudrick, a prop.</summary>
    public Cue By(Role who) => Each<Beat>(beat => beat.who = who);

    public Cue After(double seconds) => Each<Beat>(beat => beat.time += (float)seconds);

    /// <summary>Where the camera would like to stand: 0 looks her in the face, 90 at her right side; degrees from above.</summary>
    public Cue From(double degrees, double above = 8) =>
        Each<CutBeat>(cut =>
        {
            cut.shot.from = (float)degrees;
            cut.shot.above = (float)above;
        });

    /// <summary>The mirrored view will do as well; turns with this word go with it.</summary>
    public Cue OrMirrored() => Each<CutBeat>(cut => cut.shot.fromEitherSide = true).Each<TurnBeat>(turn => turn.goesWithView = true);

    /// <summary>Leaves more room in the picture, or less.</summary>
    public Cue Room(double factor) => Each<CutBeat>(cut => cut.shot.room = (float)factor);

    /// <summary>Leaves this share of the picture free, for a card on the left.</summary>
    public Cue Beside(double share) => Each<CutBeat>(cut => cut.shot.clearOnTheLeft = (float)share);

    /// <summary>The camera goes along.</summary>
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

/// <summary>A punchline as it is written, before it is given to whoever plays it.</summary>
sealed record Reel(float Seconds, Beat[] Beats)
{
    /// <summary>Where it is filmed, in a mode that takes its actors to a stage.</summary>
    public Spot? Stage { get; init; }

    /// <summary>For any actor anywhere, with all it shows below it. Hang it into the scene, and start it with <see cref="Punchline.PlayOn"/>.</summary>
    public Punchline Build(string name, bool takesScreen = false, bool handsBack = true)
    {
        var film = On(new Punchline { takesScreen = takesScreen, handsBack = handsBack }, name);
        Gather(film.Object);
        return film;
    }

    /// <summary>And after its last beat this.</summary>
    public Reel Then(Reel next) => new(Seconds + next.Seconds, [.. Beats, .. new Cue(next.Beats).After(Seconds).Beats]);

    /// <summary>The same film as a loss: in its last moments the bad news is stamped onto it.</summary>
    /// <param name="advice">A line that makes him grin, and tells what to do otherwise.</param>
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

    /// <summary>On an object of its own that is switched off.</summary>
    public T On<T>(T film, string name)
        where T : Punchline
    {
        film.seconds = Seconds;
        film.stage = Stage?.Around(1);
        film.beats = [.. Beats.OrderBy(beat => beat.time)];
        return new SceneObject(name) { Active = false }.Add(film);
    }

    /// <summary>Hangs below the root whatever is named in it and hangs nowhere yet, so that nobody has to list it twice.</summary>
    /// <returns>All that some field names, and so may switch on.</returns>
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
