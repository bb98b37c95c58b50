using System.Text.RegularExpressions;
using Xunit.Sdk;

namespace Tests;

/// What comes in between, and how he gets back to playing.
public sealed partial class Pilot
{
    /// Seconds of the player's time after which he gives up and ends the program.
    const float GivesUpAfter = 20;

    /// <summary>Goes on with something until something else comes in between.</summary>
    internal Pilot GoesOnFor(float seconds, Action<Pilot>? doing)
    {
        var end = Time.RealNow + seconds;
        if (doing != null)
        {
            var errorsBefore = Log.Errors;
            AfterStep = () =>
            {
                if (Time.RealNow >= end || SceneNames.LevelCompleteFail.IsActive())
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
        while (Time.RealNow < end && !SceneNames.LevelCompleteFail.IsActive())
            Step();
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

    // -- getting back to play

    /// <summary>
    /// Checks that he gets back to play as a player would who knows no tricks: he closes the pages that come up and does what he is told.
    /// Then he walks, looks around, uses something, pauses and goes on.
    /// </summary>
    public Pilot PlaysOn(Crossing mode)
    {
        var (since, seen, before, tries) = (Time.RealNow, new HashSet<string>(), "", 0);
        while (mode.IsOn)
        {
            if (HasControl(mode))
            {
                mode.Uses(this);
                if (!mode.IsOn)
                    break;
                if (PausesAndGoesOn() && HasControl(mode))
                    return this;
            }
            // A page or a scene that he hasn't seen before is progress; going round in circles isn't.
            var now = $"{Scenes.Active}: {string.Join(", ", Hand.InReach().Select(b => b.Name).Order())}";
            if (seen.Add(now))
                since = Time.RealNow;
            if (Time.RealNow - since > GivesUpAfter)
                throw Fails($"He can't play on for {GivesUpAfter} s");
            tries = now == before ? tries + 1 : 0;
            before = now;
            FindsAWayOn(tries);
        }
        // The mode is over. He gets on from the page that says so.
        var last = Scenes.Active;
        return PressesOnUntil(() => Scenes.Active != last || Hand.Find("Sneak in") != null, [], "a way on from the last page");
    }

    /// <summary>Whether he stands still by himself, and the keys and the mouse move him.</summary>
    bool HasControl(Crossing mode)
    {
        if (GameLoop.Halted || Time.Scale == 0 || !Input.IsCaptured || mode.Body is not { } body)
            return false;
        Waits(0.2f);
        var (place, right) = (body.Position, Eye.Object.Right);
        foreach (var key in (ReadOnlySpan<Key>)[Key.W, Key.S, Key.A, Key.D])
        {
            Holds(key, 0.4f);
            if (mode.Body == null || !Input.IsCaptured)
                return false;
            if (Vector3.Distance(place, body.Position) < 0.15f)
                continue;
            Input.Feed(InputKind.PointerBy, new Vector2(150, 0));
            Waits(0.2f);
            var hasTurned = Vector3.Distance(right, Eye.Object.Right) > 0.1f;
            // Nobody else moves him any more.
            Waits(0.3f);
            var stops = body.Position;
            Waits(0.2f);
            return hasTurned && Vector3.Distance(stops, body.Position) < 0.1f;
        }
        return false;
    }

    /// <param name="tries">How often he has tried on this page. First he presses Escape, then Enter, then one button after the other.</param>
    void FindsAWayOn(int tries)
    {
        var buttons = Hand.InReach();
        if (Hand.Find("Come out") != null)
            Presses("Come out");
        else if (!GameLoop.Halted && Input.IsCaptured)
        {
            // In play, only the keys that he is told to press help him. Escape may help too, but nobody would think of that.
            foreach (var key in ToldToPress.Distinct().ToList())
                Presses(key);
        }
        else if (buttons.Count > 0 && tries >= 2)
            Hand.Press(buttons[tries % buttons.Count].Object);
        else if (buttons.Count > 0 || GameLoop.Halted)
            Presses(tries == 0 ? Key.Escape : Key.Enter);
        Waits(0.6f);
    }

    bool PausesAndGoesOn()
    {
        Presses(Key.Escape).Waits(0.6f);
        if (Time.Scale != 0)
            // A film or a page may have begun just before.
            return !Input.IsCaptured ? false : throw Fails("Escape doesn't pause the game");
        Presses(Key.Escape).Waits(0.6f);
        return Time.Scale == 1;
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
