using System.Globalization;
using System.Numerics;

namespace Desktop;

/// <summary>What the command line asks for.</summary>
sealed class Options
{
    public const string Help = """
        DameVorla [options]              plays the game
          --data DIR                     keeps saved games there; two folders are two players
          --network-test                 shows what two such games send each other, in place of the game
          --settings FILE                reads the settings from this file
          --developer                    shows a panel that gives rewards away
          --hasty                        traces light roughly where none is prepared
        DameVorla view NAME [options]    draws a scene or a template into a picture
          --from X,Y,Z  --look PITCH,YAW the eye point and where it looks; without them everything, or with --play what the player sees
          --plan [Y]                     from above, without what lies higher than Y; with --from only 16 m around there
          --marks                        shows solid shapes, volumes, walkable ground, and what levels call the furniture
          --play SECONDS                 lets the scene run first, scripts and all
          --moves NAMES [--columns N]    a person's poses and clips side by side: idle,walk:6,slip@0.5
          --size WIDTHxHEIGHT  --out FILE.png
          --hasty                        as above
          --times                        tells how long a picture takes
        DameVorla sounds DIR [NAME...]   writes the sounds whose names begin so, or all, as WAV files
        DameVorla pictures DIR [NAME]    draws rooms, garden, people, things and widgets, or only those whose names hold NAME
        DameVorla prepare [SCENE]        computes light, pictures and sounds ahead, or only the rooms of one scene
        DameVorla serve [options]        offers rooms for matches and the chapters; without it the game runs a server of its own
          --listen IP  --port NUMBER     where it listens, else at 127.0.0.1:7707; with 0.0.0.0 other machines reach it
          --store DIR                    offers the files there in place of this build's
        DameVorla bench [pictures]       measures how fast the game is, or how long a picture takes in each room
        DameVorla bench films [NAME]     measures how each level loads, and the pictures of its punchline, or only of those whose names hold NAME
        DameVorla bench WORD             measures only the rows that hold this word
        DameVorla day [HOURS [DAYS]]     lets the teacher live without a window; tells whether she ever stood about for long
        DameVorla help                   lists all this
        """;

    public string? Data,
        Settings,
        Problem;
    public ViewOptions? View;
    public string[]? Sounds,
        Pictures;
    public string? OnlyScene,
        BenchWord;
    public bool IsDeveloperRun { get; private set; }
    public bool WantsHelp,
        Prepare,
        Bench,
        BenchPictures,
        BenchFilms;

    /// <summary>How long, and how often with another chance.</summary>
    public (float Hours, int Days)? Day;

    public bool TestsNetwork;

    /// <summary>Tells when the first picture was shown, and ends.</summary>
    public bool UntilFirstPicture;

    public static Options Read(string[] args)
    {
        var options = new Options();
        var words = new Queue<string>(args);
        if (args.Any(a => a is "help" or "--help" or "-h"))
            return new() { WantsHelp = true };
        if (words.TryPeek(out var first) && first == "view")
        {
            words.Dequeue();
            if (!words.TryDequeue(out var name))
                return new() { Problem = "What shall be drawn? Name a scene or a template." };
            options.View = new(name);
        }
        else if (first == "sounds")
            return words.Count > 1
                ? new() { Sounds = [.. words.Skip(1)] }
                : new() { Problem = "Where shall the sounds go? Name a folder." };
        else if (first == "prepare")
        {
            options.Prepare = words.TryDequeue(out _);
            words.TryDequeue(out options.OnlyScene);
        }
        else if (first == "pictures")
            return words.Count > 1
                ? new() { Pictures = [.. words.Skip(1)] }
                : new() { Problem = "Where shall the pictures go? Name a folder." };
        else if (first == "day")
        {
            words.Dequeue();
            options.Day = (
                words.TryPeek(out _) ? options.Number(words.Dequeue()) : 1,
                words.TryPeek(out _) ? (int)options.Number(words.Dequeue()) : 3
            );
        }
        else if (first == "bench")
        {
            words.Dequeue();
            words.TryDequeue(out options.BenchWord);
            options.BenchPictures = options.BenchWord == "pictures";
            options.BenchFilms = options.BenchWord == "films";
            options.Bench = !options.BenchPictures && !options.BenchFilms;
            if (options.BenchFilms)
                words.TryDequeue(out options.BenchWord);
        }
        try
        {
            while (words.TryDequeue(out var word))
                options.Take(word, words);
        }
        catch (FormatException e)
        {
            options.Problem = e.Message;
        }
        return options;
    }

    float Number(string word)
    {
        if (float.TryParse(word, CultureInfo.InvariantCulture, out var number) && number > 0)
            return number;
        Problem = $"\"{word}\" is no number of hours or days.";
        return 0;
    }

    void Take(string word, Queue<string> rest)
    {
        switch (word, View)
        {
            case ("--data", _):
                Data = Next();
                break;
            case ("--settings", _):
                Settings = Next();
                break;
            case ("--network-test", null):
                TestsNetwork = true;
                break;
            case ("--until-first-picture", null):
                UntilFirstPicture = true;
                break;
            case ("--from", { } view):
                view.From = new(Numbers(Next(), 3));
                break;
            case ("--look", { } view):
                view.Look = new(Numbers(Next(), 2));
                break;
            case ("--plan", { } view):
                view.PlanFrom = rest.TryPeek(out var next) && !next.StartsWith("--") ? Numbers(rest.Dequeue(), 1)[0] : 1000;
                break;
            case ("--marks", { } view):
                view.HasMarks = true;
                break;
            case ("--play", { } view):
                view.Seconds = Numbers(Next(), 1)[0];
                break;
            case ("--moves", { } view):
                view.Moves = Next().Split(',');
                break;
            case ("--columns", { } view):
                view.Columns = (int)Numbers(Next(), 1)[0];
                break;
            case ("--size", { } view):
                var size = Numbers(Next().Replace('x', ','), 2);
                view.Size = ((int)size[0], (int)size[1]);
                break;
            case ("--developer", _):
                IsDeveloperRun = true;
                break;
            case ("--hasty", _):
                Preparation.IsHasty = Preparation.IsLazy = true;
                break;
            case ("--times", { } view):
                view.TellsTimes = true;
                break;
            case ("--out", { } view):
                view.File = Next();
                break;
            default:
                throw new FormatException(
                    $"There is no {(word.StartsWith('-') ? "option" : "command")} \"{word}\" here. The word help lists all of them."
                );
        }

        string Next() => rest.TryDequeue(out var value) ? value : throw new FormatException($"{word} needs a value.");

        float[] Numbers(string text, int count)
        {
            var numbers = text.Split(',').Select(t => float.TryParse(t, CultureInfo.InvariantCulture, out var n) ? n : float.NaN).ToArray();
            return numbers.Length == count && !numbers.Contains(float.NaN)
                ? numbers
                : throw new FormatException(
                    $"{word} needs {count} number{(count > 1 ? "s with commas between them" : "")}, not \"{text}\"."
                );
        }
    }
}

sealed class ViewOptions(string name)
{
    public string Name => name;
    public Vector3? From;
    public Vector2? Look;
    public float? PlanFrom;
    public bool HasMarks,
        TellsTimes;
    public float Seconds;
    public string[] Moves = [];
    public int Columns;
    public (int Width, int Height) Size = (1280, 720);
    public string File = "view.png";
}
