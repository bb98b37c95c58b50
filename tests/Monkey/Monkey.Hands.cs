/*
 * Turns random numbers into key presses, pointer moves and button presses, one step at a time.
 * Acts runs when the hand isn't busy: it renews the mood once that has run out, then either mashes
 * or lets the current mode play. The mode calls back into Walks or Touches, and Walks goes on to
 * Roams or Fetches. The mood, the wanted thing and the way to it last from step to step. Choices
 * draw from the one dice, so an added or moved draw changes what a seed plays.
 */
namespace Tests;

/// What the monkey does with keys and pointer.
public sealed partial class Monkey
{
    enum Mood
    {
        Roams,
        Fetches,
        Mashes,
        Rests,
    }

    /// <summary>
    /// Repeats are weights: in eight draws, two roam, four fetch, one mashes and one rests.
    /// </summary>
    static readonly Mood[] moods =
    [
        Mood.Roams,
        Mood.Roams,
        Mood.Fetches,
        Mood.Fetches,
        Mood.Fetches,
        Mood.Fetches,
        Mood.Mashes,
        Mood.Rests,
    ];
    static readonly Key[] walking = [Key.W, Key.W, Key.A, Key.S, Key.D, Key.LeftShift];
    static readonly Key[] doing = [Key.E, Key.E, Key.E, Key.Q, Key.C, Key.Space, Key.Space, Key.D1, Key.D2, Key.D3, Key.D4];
    static readonly Key[] choosing = [Key.Enter, Key.Tab, Key.Up, Key.Down, Key.Left, Key.Right];
    /// <summary>
    /// GetValues sorts by value, so the slice leaves out the key with the lowest one.
    /// </summary>
    static readonly Key[] anyKey = Enum.GetValues<Key>()[1..];

    /// <summary>
    /// Points still ahead on the way to the wanted thing, next one first; empty on arrival or if no
    /// path was found.
    /// </summary>
    readonly List<Vector3> way = [];
    Mood mood;
    /// <summary>
    /// The step at which the mood is drawn anew; zero at first, so the first call of Acts picks
    /// one.
    /// </summary>
    int moodEnds;
    SceneObject? wanted;

    void Acts()
    {
        if (Time.Step >= moodEnds)
            ChangesMood();
        var played = !GameLoop.Halted && Mode is { IsPlayed: true } mode ? mode : null;
        // Every other monkey leaves the menus alone while it plays, so that its levels last longer.
        var mashes =
            played != null && seed % 2 == 0 && Input.IsCaptured ? 0
            : mood == Mood.Mashes ? 0.3
            : played != null ? 0.001
            : 0.03;
        if (Is(mashes))
            Mashes();
        else if (mood is Mood.Roams or Mood.Fetches)
            played?.Plays(this);
    }

    void ChangesMood()
    {
        // Roams leaves keys held from step to step; without this, the next mood would begin with
        // them still down.
        foreach (var key in walking)
            Hand.LetGo(key);
        mood = Of(moods);
        var mostSeconds =
            mood == Mood.Fetches ? 40
            : mood == Mood.Mashes ? 3
            : 12;
        // The upper bound is exclusive: fetching lasts 1 to 39 seconds, mashing 1 or 2, the others
        // 1 to 11.
        moodEnds = Time.Step + dice.Next(1, mostSeconds) * Time.StepsPerSecond;
        wanted = null;
    }

    void Mashes()
    {
        switch (dice.Next(12))
        {
            case < 4:
                PressesAButton();
                break;
            case 4:
                Presses(Key.Escape);
                break;
            case 5:
                Presses(Of(choosing));
                break;
            case 6:
                Presses(Of(anyKey));
                break;
            case 7:
                Presses(Of(doing));
                break;
            case 8:
                Hand.Drag(AnyPixel(), AnyPixel(), dice.Next(4));
                break;
            case 9:
                Input.Feed(InputKind.Wheel, new Vector2(0, dice.Next(-5, 6)));
                break;
            // If the guard fails, no case matches and nothing is pressed, so this comes up in
            // about 1 of 40 mashes.
            case 10 when Is(0.3):
                Input.Feed(InputKind.FocusLost);
                Input.Feed(InputKind.NextStep);
                Input.Feed(InputKind.FocusGained);
                break;
            case 11 when Is(0.3):
                Note("minimised");
                Session.Pause(true);
                // The date moves on during the pause; 100,000 seconds are over 27 hours, so the
                // game then resumes on another day.
                Time.SetDate(Time.Today.AddSeconds(Of([1, 60, 100_000])));
                Session.Pause(false);
                break;
        }
    }

    public void PressesAButton()
    {
        if (Hand.InReach() is not { Count: > 0 } buttons)
            return;
        var button = Of(buttons);
        Note($"button {button.Name}");
        Hand.Press(button.Object);
    }

    public void Presses(Key key)
    {
        Trace($"key {key}");
        Hand.Press(key);
    }

    Vector2 AnyPixel() => new(dice.Next(Screen.Width), dice.Next(Screen.Height));

    /// <summary>One step in a mode that is played with the pointer: now and then the monkey clicks or drags something.</summary>
    public void Touches(Func<IEnumerable<SceneObject>> things)
    {
        if (Is(0.01))
            PressesAButton();
        if (!Is(0.06))
            return;
        // The things are looked up only here, so the steps that neither click nor drag don't pay
        // for the search.
        var all = things().ToList();
        var from = PixelOfOne();
        var isClick = Is(0.5);
        Hand.Drag(from, isClick ? from : PixelOfOne(), isClick ? 0 : dice.Next(1, 10));

        Vector2 PixelOfOne()
        {
            if (all.Count == 0 || Is(0.2))
                return AnyPixel();
            var thing = Of(all);
            // Widgets give their own middle and other things are projected through the camera; if
            // neither yields a place, any pixel will do.
            return WidgetLayer.MiddleOf(thing) ?? (Camera.Main?.ToScreen(thing.Position) is { } seen ? new(seen.X, seen.Y) : AnyPixel());
        }
    }

    /// <summary>One step in a mode that is played on foot: the monkey roams blindly, or walks to one of the things and uses it.</summary>
    public void Walks(SceneObject player, Func<IEnumerable<SceneObject>> things)
    {
        if (mood == Mood.Roams)
        {
            Roams();
            return;
        }
        // A target is kept until it turns inactive, the mood changes or Fetches drops it, so its
        // path is searched only once.
        if (wanted is not { ActiveInScene: true })
        {
            wanted = things().ToList() is { Count: > 0 } all ? Of(all) : null;
            way.Clear();
            if (wanted != null && Navigation.Nearest(player.Position, 2) is { } from && Navigation.Nearest(wanted.Position, 2.5f) is { } to)
                Navigation.Path(from, to, way);
        }
        if (wanted != null && Camera.Main is { } eye)
            Fetches(wanted, player, eye);
    }

    void Roams()
    {
        if (Is(0.08))
            Hand.Hold(Of(walking));
        if (Is(0.06))
            Hand.LetGo(Of(walking));
        if (Is(0.06))
            Presses(Of(doing));
        if (Is(0.3))
            Input.Feed(InputKind.PointerBy, new Vector2(dice.Next(-120, 121), dice.Next(-50, 51)));
    }

    void Fetches(SceneObject thing, SceneObject player, Camera eye)
    {
        // Height is ignored. A point counts as reached within 0.35, the last one already within
        // 0.7.
        while (way.Count > 0 && ((way[0] - player.Position) with { Y = 0 }).Length() < (way.Count == 1 ? 0.7f : 0.35f))
            way.RemoveAt(0);
        // On the way the monkey looks level towards the next point; after that it aims from the
        // eye at the thing itself.
        var (pitch, yaw) = Turn.PitchYaw(way.Count > 0 ? (way[0] - player.Position) with { Y = 0 } : thing.Position - eye.Position);
        var (pitchNow, yawNow) = Turn.PitchYaw(eye.Object.Forward);
        var missing = new Vector2(Turn.Signed(yaw - yawNow), pitch - pitchNow);
        // Twice the missing angle, at most 200 per axis: 40 feeds 80, but 120 feeds 200. Later
        // steps make up the rest.
        Input.Feed(InputKind.PointerBy, Vector2.Clamp(missing * 2, new(-200), new(200)));
        // W stays up until the view is within 30 of the right direction, so the monkey turns
        // before it walks.
        Input.Feed(way.Count > 0 && MathF.Abs(missing.X) < 30 ? InputKind.KeyDown : InputKind.KeyUp, Key.W);
        if (Is(way.Count > 0 ? 0.02 : 0.1))
            Presses(Key.E);
        // Gives the thing up after about 67 steps on average, so that Walks picks another.
        if (way.Count == 0 && Is(0.015))
            wanted = null;
    }
}
