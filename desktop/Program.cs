/*
 * Picks a command from the words on the command line, runs it and returns its exit code. A single
 * switch matches the words by their number and content; when no command fits, they are read as
 * options for playing the game. The small functions below turn results and problems into exit
 * codes: 0 after printing help, 2 when the words or the output folder can't be used. A Misuse
 * thrown while words are read ends up in the catch below the switch.
 */
using System.Globalization;
using Desktop;

// Written by hand, so a change to the commands below or to a Known table in the options has to be
// repeated here. The commands prepare-beside and rooms aren't listed, because the game starts them
// itself in processes of their own.
const string Help = """
    DameVorla [options]              plays the game
      --data DIR                     keeps saved games there; two folders are two players
      --network-test                 shows what two games started like this send each other, instead of the game
      --settings FILE                reads the settings from this file
      --developer                    shows a panel that gives rewards away
      --hasty                        traces light roughly where none is prepared
    DameVorla view NAME [options]    draws a scene or a template into a picture
      --from X,Y,Z  --look PITCH,YAW where the camera is and where it looks; by default it sees everything, or with --play what the player sees
      --plan [Y]                     from above, without anything higher than Y; with --from only the 16 m around that point
      --marks                        shows solid shapes, volumes, walkable ground, and the names by which levels know the furniture
      --play SECONDS                 lets the scene run first, scripts and all
      --moves NAMES [--columns N]    a person's poses and clips side by side: idle,march:6,slip@0.5
      --size WIDTHxHEIGHT  --out FILE.png
      --hasty                        as above
      --times                        tells how long a picture takes
    DameVorla sounds DIR [NAME...]   writes all sounds as WAV files, or only those whose names begin with NAME
    DameVorla pictures DIR [NAME]    draws rooms, garden, people, things and widgets, or only those whose names contain NAME
    DameVorla prepare [SCENE]        computes light, pictures and sounds ahead, or only the rooms of one scene
    DameVorla serve [options]        offers the chapters and rooms for matches; without it the game runs a server of its own
      --listen IP  --port NUMBER     where it listens, by default 127.0.0.1:7707; 0.0.0.0 lets other machines reach it
      --store DIR                    offers the files in DIR instead of this build's
    DameVorla bench [pictures]       measures how fast the game is, or how long a picture takes in each room
    DameVorla bench films [NAME]     measures how long each level takes to load and its punchline to draw, or only levels whose names contain NAME
    DameVorla bench WORD             measures only the rows that contain this word
    DameVorla day [HOURS [DAYS]]     lets the teacher live without a window; tells whether she ever stood about for long
    DameVorla help                   prints this list
    """;

Terminal.Join();
Launch.Introduce();
try
{
    // The arms are tried from top to bottom, so the order counts. Help comes first and wins
    // wherever it stands, even in "view Menu --help". "bench pictures" must come before the arm
    // that takes any word after bench as a filter. The arm for too many words is reached only when
    // the shorter forms of prepare, bench and day have failed. An unknown command such as "paint"
    // falls through to the last arm, where OptionValue.Read refuses it as an unknown option.
    return args switch
    {
        _ when args.Intersect(["help", "--help", "-h"]).Any() => Tell(Help),
        ["view", var name, .. var options] => Writes(() => View.Draw(OptionValue.Read(new(name), options, ViewOptions.Known))),
        ["view"] => Refuse("Nothing to view. Name a scene or a template."),
        ["sounds" or "pictures"] or ["sounds" or "pictures", "", ..] => Refuse($"Name the folder in which to put the {args[0]}."),
        ["sounds", var folder, .. var names] => Writes(() => Sounds.Write(folder, names)),
        ["pictures", var folder, .. var part] => Writes(() => Pictures.Draw(folder, part.FirstOrDefault() ?? "")),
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
        ["prepare" or "bench" or "day", ..] => Refuse($"There are too many words after {args[0]}. The command help lists what it takes."),
        _ => Play.Start(OptionValue.Read(new(), args, PlayOptions.Known)),
    };
}
catch (Misuse misuse)
{
    // Only the message is printed, without a stack trace, since the mistake is in the typed words.
    return Refuse(misuse.Message);
}

// Accepts only numbers above zero, with a decimal point whatever the system's language: "0.5" is
// half an hour, while "0", "-1" and "soon" are refused. NaN fails the comparison and is refused as
// well. For days the caller cuts off the fraction, so 2.9 becomes 2.
static float Number(string word) =>
    float.TryParse(word, CultureInfo.InvariantCulture, out var number) && number > 0
        ? number
        : throw new Misuse($"\"{word}\" isn't a number of hours or days.");

static int Tell(string text)
{
    Console.WriteLine(text);
    return 0;
}

// Writes to the error stream, so the message doesn't mix with output that is sent to a file. The
// code 2 differs from the 1 that Play and Pictures return when there is no window.
static int Refuse(string problem)
{
    Console.Error.WriteLine(problem);
    return 2;
}

// A folder that is missing or can't be written to isn't the program's fault, so it gets a message instead of a crash.
static int Writes(Func<int> files)
{
    // The work arrives as a function so that it runs inside this try. For view that includes
    // reading the options, but a Misuse isn't caught here and passes on to the outer catch.
    try
    {
        return files();
    }
    catch (Exception e) when (e is IOException or UnauthorizedAccessException)
    {
        // Missing folders and files arrive here too, since their exceptions derive from
        // IOException.
        return Refuse(e.Message);
    }
}
