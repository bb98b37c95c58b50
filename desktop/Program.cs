using System.Globalization;
using Desktop;

const string Help = """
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
      --moves NAMES [--columns N]    a person's poses and clips side by side: idle,march:6,slip@0.5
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

Terminal.Join();
Launch.Introduce();
try
{
    return args switch
    {
        _ when args.Intersect(["help", "--help", "-h"]).Any() => Tell(Help),
        ["view", var name, .. var options] => Writes(() => View.Draw(OptionValue.Read(new(name), options, ViewOptions.Known))),
        ["view"] => Refuse("What shall be drawn? Name a scene or a template."),
        ["sounds", var folder, .. var names] => Writes(() => Sounds.Write(folder, names)),
        ["pictures", var folder, .. var part] => Writes(() => Pictures.Draw(folder, part.FirstOrDefault() ?? "")),
        ["sounds" or "pictures"] => Refuse($"Where shall the {args[0]} go? Name a folder."),
        ["prepare"] or ["prepare", _] => Prepare.All(args.ElementAtOrDefault(1)),
        ["prepare-beside"] => Prepare.Beside(),
        ["serve", .. var options] => Serve.Run(options),
        ["rooms"] => Serve.RoomsWhileUsed(),
        ["bench", "pictures"] => PlayedLevel.TellPictures(),
        ["bench", "films"] or ["bench", "films", _] => PlayedFilms.Tell(args.ElementAtOrDefault(2)),
        ["bench"] or ["bench", _] => Bench.Run(args.ElementAtOrDefault(1) ?? ""),
        ["day"] => HerDays.Live(hours: 1, days: 3),
        ["day", var hours] => HerDays.Live(Number(hours), days: 3),
        ["day", var hours, var days] => HerDays.Live(Number(hours), (int)Number(days)),
        ["prepare" or "bench" or "day", ..] => Refuse($"These are too many words for {args[0]}. The word help tells what it takes."),
        _ => Play.Start(OptionValue.Read(new(), args, PlayOptions.Known)),
    };
}
catch (Misuse misuse)
{
    return Refuse(misuse.Message);
}

static float Number(string word) =>
    float.TryParse(word, CultureInfo.InvariantCulture, out var number) && number > 0
        ? number
        : throw new Misuse($"\"{word}\" is no number of hours or days.");

static int Tell(string text)
{
    Console.WriteLine(text);
    return 0;
}

static int Refuse(string problem)
{
    Console.Error.WriteLine(problem);
    return 2;
}

// A folder that isn't there or takes nothing is no fault of the program.
static int Writes(Func<int> files)
{
    try
    {
        return files();
    }
    catch (Exception e) when (e is IOException or UnauthorizedAccessException)
    {
        return Refuse(e.Message);
    }
}
