using System.Text.RegularExpressions;
using Xunit.Sdk;

namespace Tests;

/// What comes in between, and how he gets back to playing.
public sealed partial class Pilot
{
    /// Seconds of the player's time after which he gives up and ends the program.
    const float GivesUpAfter = 20;

    /// How often the pause page may stay away in play, because he may have pressed Escape just as a film began.
    const int MostRefusals = 5;

    /// The player's own clock in seconds. The game's clocks stand still during an ad.
    static float Now => (float)Time.Step / Time.StepsPerSecond;

    /// <summary>Goes on with something until something else comes in between.</summary>
    internal Pilot GoesOnFor(float seconds, Action<Pilot>? doing)
    {
        var end = Now + seconds;
        if (doing != null)
        {
            var errorsBefore = Log.Errors;
            AfterStep = () =>
            {
                if (Now >= end || SceneNames.LevelCompleteFail.IsActive())
                    throw new OperationCanceledException();
            };
            try
            {
                doing(this);
            }
            catch (OperationCanceledException) { }
            // She may have caught him in the middle of it. Then that is what goes on.
            catch (XunitException) when (Log.Errors == errorsBefore) { }
            AfterStep = null;
            Halts();
        }
        while (Now < end && !SceneNames.LevelCompleteFail.IsActive())
            Step();
        return this;
    }

    /// <summary>
    /// At a certain moment, interrupts whatever he is going to do next. Afterwards he goes on from where he was.
    /// Once the level is over, or he has left it, an <see cref="OperationCanceledException"/> ends what he is doing.
    /// </summary>
    internal Pilot IsInterrupted(Func<bool> moment, Action by)
    {
        var level = Hub.levelSpawner.currentLevelObject;
        AfterStep = () =>
        {
            if (GameManager.Instance?.levelSpawner.currentLevelObject != level)
                throw new OperationCanceledException();
            if (Hand.IsBusy || !Input.IsCaptured || HideSystem.instance is { isHidden: true } || IsOver || Camera.Main == null || !moment())
                return;
            moment = () => false;
            var (place, looks) = (Hub.player!.Position, Eye.Object.Forward);
            Flees(() =>
            {
                by();
                Hub.playerController!.PutAt(place, looks);
            });
        };
        return this;
    }

    // -- what comes in between

    /// <summary>Presses several keys within one step.</summary>
    public Pilot Hits(params Key[] keys)
    {
        foreach (var key in keys)
            Hand.Hold(key);
        foreach (var key in keys)
            Hand.LetGo(key);
        return Finishes();
    }

    public Pilot Holds(Key key, Action meanwhile)
    {
        Hand.Hold(key);
        Waits(0.1f);
        meanwhile();
        Hand.LetGo(key);
        return Finishes();
    }

    public Pilot IsMinimised(float seconds)
    {
        Session.Pause(true);
        Time.SetDate(Time.Today.AddSeconds(seconds));
        Session.Pause(false);
        return Waits(0.1f);
    }

    /// <summary>Presses buttons that he has in reach, whatever they do.</summary>
    public Pilot PressesAnything(int times)
    {
        var dice = new Random(seed);
        for (; times > 0; times--)
        {
            if (Hand.InReach() is { Count: > 0 } buttons)
                Hand.Press(buttons[dice.Next(buttons.Count)].Object);
            Finishes().Waits(dice.NextSingle());
        }
        return this;
    }

    /// <summary>Watches an ad to its end, if one has just begun.</summary>
    internal Pilot WatchesTheAd()
    {
        const string AtItsEnd = "Take reward";
        Waits(0.1f);
        return GameLoop.Halted ? Presses(AtItsEnd) : this;
    }

    // -- getting back to play

    /// <summary>
    /// Checks that he gets back to play as a player would who knows no tricks: he closes the pages that come up and does what he is told.
    /// Then he walks, looks around, uses something, pauses and goes on.
    /// </summary>
    /// <param name="hasPlans">If true, he only has to get back to play, because what he does next will show whether everything works.</param>
    public Pilot PlaysOn(Crossing mode, bool hasPlans = false)
    {
        var (since, seen, before, tries, refusals) = (Now, new HashSet<string>(), "", 0, 0);
        while (mode.IsOn)
        {
            if (hasPlans && IsPlayed())
                return this;
            if (!hasPlans)
                mode.Learns(this);
            if (Obeys())
            {
                var pauses = PausesAndGoesOn(mode) && Obeys();
                if (pauses && mode.Uses(this))
                    return this;
                if (mode.IsOn && ++refusals > MostRefusals)
                    throw Fails($"He can walk, but not {(pauses ? "use anything" : "pause and go on")}");
                since = Now;
            }
            // A page or a scene that he hasn't seen before is progress; going round in circles isn't.
            var now = $"{Scenes.Active}: {string.Join(", ", Hand.InReach().Select(b => b.Name).Order())}";
            if (seen.Add(now))
                since = Now;
            if (Now - since > GivesUpAfter)
                throw Fails($"He can't play on for {GivesUpAfter} s");
            tries = now == before ? tries + 1 : 0;
            before = now;
            FindsAWayOn(mode, tries);
        }
        // The mode is over. Unless a button has led him into a menu or another mode, he gets on from the page that says so.
        var (last, modes) = (Scenes.Active, Crossing.Modes());
        return PressesOnUntil(
            () => IsInAMenu() || Scenes.Active != last || Hand.Find("Sneak in") != null || modes.Exists(other => other.IsOn),
            [],
            "a way on from the last page"
        );

        static bool IsInAMenu() =>
            SceneNames.Menu.IsActive() || SceneNames.MenuStore.IsActive() || SceneNames.LevelSelectionScreen.IsActive();

        bool IsPlayed() => !GameLoop.Halted && !mode.IsPaused && mode.IsPlayed;

        bool Obeys() => IsPlayed() && mode.Obeys(this);
    }

    /// <summary>Whether the keys move him, the mouse turns his view, and nothing moves him when he lets go.</summary>
    internal bool WalksAndLooksAround(Crossing mode)
    {
        Waits(0.2f);
        foreach (var key in (ReadOnlySpan<Key>)[Key.W, Key.S, Key.A, Key.D])
        {
            if (mode.Body is not { } body || !Input.IsCaptured)
                return false;
            var (place, right) = (body.Position, Eye.Object.Right);
            Holds(key, 0.4f);
            if (Vector3.Distance(place, body.Position) < 0.15f)
                continue;
            Input.Feed(InputKind.PointerBy, new Vector2(150, 0));
            Waits(0.5f);
            place = body.Position;
            Waits(0.2f);
            return Camera.Main != null && Vector3.Distance(right, Eye.Object.Right) > 0.1f && Vector3.Distance(place, body.Position) < 0.1f;
        }
        return false;
    }

    /// <summary>Puts a thing right in front of him. He looks at it and presses E. Returns whether he has got it within a few seconds.</summary>
    internal bool Gets(SceneObject thing, Func<bool> hasIt)
    {
        const float Within = 0.7f;
        var eyes = Feet with { Y = MathF.Min(Eye.Position.Y, Feet.Y + 1) };
        var ahead = Enumerable
            .Range(0, 8)
            .Select(eighth => Vector3.Transform(Eye.Object.Forward with { Y = 0 }, Turn.Yaw(eighth * 45)) * Within)
            .MaxBy(way => Physics.Ray(eyes, way, Within)?.Distance ?? Within);
        thing.Position = Vector3.Lerp(Feet, eyes, 0.8f) + ahead;
        Aims(thing, upAndDown: true);
        Waits(0.3f).Hits(Key.E);
        return Comes(hasIt, within: 3);
    }

    /// <param name="tries">How often he has tried on this page. First he presses Escape, then Enter, then one button after the other.</param>
    void FindsAWayOn(Crossing mode, int tries)
    {
        var buttons = Hand.InReach();
        if (Hand.Find("Come out") != null)
            Presses("Come out");
        else if (!GameLoop.Halted && !mode.IsPaused && mode.IsPlayed)
        {
            // In play, he only uses what he is looking at, and the keys that he is told to press.
            // Escape may help, too, but nobody would think of that.
            if (mode.Body != null)
                foreach (var key in ToldToPress.Append(Key.E).Distinct().ToList())
                    Presses(key);
        }
        else if (buttons.Count > 0 && tries >= 2)
            Hand.Press(buttons[tries % buttons.Count].Object);
        else if (buttons.Count > 0 || GameLoop.Halted)
            Presses(tries == 0 ? Key.Escape : Key.Enter);
        Waits(0.6f);
    }

    bool PausesAndGoesOn(Crossing mode)
    {
        Presses(Key.Escape).Waits(0.6f);
        if (!mode.IsPaused)
            return false;
        Presses(Key.Escape).Waits(0.6f);
        return !mode.IsPaused;
    }

    /// <summary>The keys that a text on the screen tells him to press.</summary>
    public IEnumerable<Key> ToldToPress =>
        from text in Reads
        from Match told in ToldKey().Matches(text)
        let name = told.Groups[1].Value
        select char.IsDigit(name[0]) ? Key.D0 + (name[0] - '0') : Enum.Parse<Key>(name);

    [GeneratedRegex(@"(?:[Pp]ress|with) ([A-Z0-9])\b")]
    private static partial Regex ToldKey();
}
