using System.Globalization;

namespace Engine;

/// <summary>What happens at one moment of a clip: an operation, called by name on all components of the animated object.</summary>
public readonly record struct ClipEvent(float Time, string Operation, object? Argument = null)
{
    internal void Raise(Component player)
    {
        var heard = player.Object.ComponentList;
        for (var i = 0; i < heard.Count; i++)
        {
            var component = heard[i];
            if (component == player || !component.Traits.Has(Operation))
                continue;
            try
            {
                component.Send(Operation, Argument);
            }
            catch (Exception e)
            {
                Log.Failure(component, e);
            }
        }
    }
}

/// <summary>The length of a movement and its events, without the movement itself.</summary>
/// <remarks>
/// In text, parts are separated by "|"; each begins with its time in seconds:
/// <c>loop 0.4 | 0.2 @FootStepsSound | 1.5 @ShowBeesOnFace 1</c>.
/// "loop" plays everything again, "loop 0.4" goes back to 0.4 seconds, so that the beginning is seen only once.
/// </remarks>
public sealed class Script
{
    public float Length { get; init; }

    /// <summary>The time in seconds from which the script repeats; null if it plays only once.</summary>
    public float? LoopsFrom { get; init; }

    /// <summary>In chronological order.</summary>
    public ClipEvent[] Events { get; init; } = [];

    /// <summary>Reads timing and events; every other part is passed to <paramref name="key"/> with its time.</summary>
    public static Script Read(string text, Action<float, string>? key = null)
    {
        float length = 0;
        float? loopsFrom = null;
        var events = new List<ClipEvent>();
        foreach (var part in text.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var (first, rest) = Cut(part);
            if (first == "loop")
            {
                loopsFrom = rest == "" ? 0 : Number(rest, text);
                continue;
            }
            var time = Number(first, text);
            length = MathF.Max(length, time);
            if (rest.StartsWith('@'))
            {
                var (operation, argument) = Cut(rest[1..]);
                events.Add(new(time, operation, Argument(argument)));
            }
            else if (rest != "")
            {
                if (key == null)
                    throw new FormatException($"\"{part}\" isn't an event (events begin with @) in \"{text}\"");
                key(time, rest);
            }
        }
        if (loopsFrom >= length)
            throw new FormatException($"The loop begins after the end of \"{text}\"");
        return new()
        {
            Length = length,
            LoopsFrom = loopsFrom,
            Events = [.. events.OrderBy(e => e.Time)],
        };
    }

    internal static float Number(string word, string text) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"\"{word}\" should be a number in \"{text}\"");

    static object? Argument(string word) =>
        word == "" ? null
        : float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number
        : word;

    static (string First, string Left) Cut(string text)
    {
        var space = text.IndexOf(' ');
        return space < 0 ? (text, "") : (text[..space], text[space..].Trim());
    }
}

/// <summary>How far a script has been played. Each event is raised once, however long a step is.</summary>
struct Playhead
{
    public float At;
    public bool Looped,
        Ended;

    /// <summary>Plays on and raises the events on the way. Stops at once when <paramref
    /// name="listener"/> says that the script is no longer being played.</summary>
    public void Advance(Script script, float seconds, IHearsClips listener)
    {
        if (Ended || seconds <= 0)
            return;
        while (true)
        {
            var to = At + seconds;
            var reachesEnd = to >= script.Length;
            foreach (var each in script.Events)
            {
                if (each.Time < At || (reachesEnd ? false : each.Time >= to))
                    continue;
                if (!listener.Raise(each))
                    return;
            }
            if (!reachesEnd)
            {
                At = to;
                return;
            }
            seconds = to - script.Length;
            if (script.LoopsFrom is not { } start || script.Length - start < 1e-4f)
            {
                At = script.Length;
                Ended = script.LoopsFrom == null;
                return;
            }
            At = start;
            Looped = true;
        }
    }
}

interface IHearsClips
{
    /// <summary>Calls what the event names. Returns false if that has stopped the clip, and with it any later events.</summary>
    bool Raise(ClipEvent happened);
}
