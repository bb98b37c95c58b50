/*
 * Turns the words of the command line into option objects. OptionValue.Read takes words from a
 * queue and looks each one up in the Known table of the options being filled; the action found
 * there stores the setting. That action gets an OptionValue over the same queue, so reading a
 * value also removes it from the words still to come. Whatever doesn't fit ends in a Misuse, which
 * the main program turns into a message.
 */
using System.Globalization;
using System.Numerics;

namespace Desktop;

/// <summary>The options for playing the game.</summary>
sealed class PlayOptions
{
    public string? Data,
        Settings;
    public bool IsDeveloperRun,
        TestsNetwork;

    /// <summary>Prints when the first picture was shown, then ends the program.</summary>
    public bool UntilFirstPicture;

    /// <summary>
    /// An action that ignores its value takes no word from the queue, which is what makes an option
    /// a plain switch. If an option is repeated, the last one wins.
    /// </summary>
    public static readonly Dictionary<string, Action<PlayOptions, OptionValue>> Known = new()
    {
        ["--data"] = (play, value) => play.Data = value.Word,
        ["--settings"] = (play, value) => play.Settings = value.Word,
        ["--network-test"] = (play, _) => play.TestsNetwork = true,
        ["--until-first-picture"] = (play, _) => play.UntilFirstPicture = true,
        ["--developer"] = (play, _) => play.IsDeveloperRun = true,
        ["--hasty"] = (_, _) => OptionValue.BeHasty(),
    };
}

/// <summary>What to draw of a scene or a template, and from where.</summary>
sealed class ViewOptions(string name)
{
    public string Name => name;
    public Vector3? From;
    public Vector2? Look;
    /// <summary>
    /// Null unless --plan was given.
    /// </summary>
    public float? PlanFrom;
    public bool HasMarks,
        TellsTimes;
    public float Seconds;
    public string[] Moves = [];
    public int Columns;
    public (int Width, int Height) Size = (1280, 720);
    public string File = "view.png";

    /// <summary>
    /// The height that --plan uses when no number follows it.
    /// </summary>
    const float AboveAll = 1000;

    public static readonly Dictionary<string, Action<ViewOptions, OptionValue>> Known = new()
    {
        ["--from"] = (view, value) => view.From = new(value.Numbers(3)),
        ["--look"] = (view, value) => view.Look = new(value.Numbers(2)),
        ["--plan"] = (view, value) => view.PlanFrom = value.IsGiven ? value.Numbers(1)[0] : AboveAll,
        ["--marks"] = (view, _) => view.HasMarks = true,
        ["--play"] = (view, value) => view.Seconds = value.Numbers(1)[0],
        ["--moves"] = (view, value) => view.Moves = value.Word.Split(','),
        ["--columns"] = (view, value) => view.Columns = (int)value.Numbers(1)[0],
        ["--size"] = (view, value) => view.Size = value.Numbers(2, between: 'x') is var size ? ((int)size[0], (int)size[1]) : default,
        ["--times"] = (view, _) => view.TellsTimes = true,
        ["--out"] = (view, value) => view.File = value.Word,
        ["--hasty"] = (_, _) => OptionValue.BeHasty(),
    };
}

/// <summary>Thrown if the command line makes no sense. The message is for the person who typed it.</summary>
sealed class Misuse(string message) : Exception(message);

/// <summary>The value that may follow an option on the command line.</summary>
sealed class OptionValue(string option, Queue<string> rest)
{
    public static T Read<T>(T options, string[] words, Dictionary<string, Action<T, OptionValue>> known)
    {
        var rest = new Queue<string>(words);
        while (rest.TryDequeue(out var word))
            if (known.TryGetValue(word, out var take))
                take(options, new(word, rest));
            else
                throw new Misuse($"There is no option \"{word}\" here. The command help lists all commands and options.");
        return options;
    }

    /// <summary>
    /// Only peeks, so the word stays in the queue. A single dash is allowed, so that --plan -3
    /// passes a negative height.
    /// </summary>
    public bool IsGiven => rest.TryPeek(out var next) && !next.StartsWith("--");

    /// <summary>
    /// Each read removes a word, so an action must read its value just once.
    /// </summary>
    public string Word => rest.TryDequeue(out var word) && word != "" ? word : throw new Misuse($"{option} needs a value.");

    public float[] Numbers(int count, char between = ',')
    {
        // Kept in a variable because the error message needs the text again, and a second read of
        // Word would take the next one.
        var text = Word;
        // Parts that aren't numbers become NaN and are refused below together with a wrong count:
        // "1,2,x" gives 1, 2 and NaN. The invariant culture keeps the decimal sign a point, so a
        // comma can separate.
        var numbers = text.Split(between)
            .Select(part => float.TryParse(part, CultureInfo.InvariantCulture, out var n) ? n : float.NaN)
            .ToArray();
        return numbers.Length == count && !numbers.Contains(float.NaN)
            ? numbers
            : throw new Misuse($"{option} needs {count} number{(count > 1 ? $"s with {between} between them" : "")}, not \"{text}\".");
    }

    /// <summary>
    /// Changes state of the whole process while the words are still being read; the option objects
    /// don't record it. Being hasty also keeps Prepare.StartBeside from starting its helper.
    /// </summary>
    internal static void BeHasty() => Preparation.IsHasty = Preparation.IsLazy = true;
}
