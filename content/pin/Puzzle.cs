namespace PullTheString;

/// <summary>One puzzle from puzzles.txt, where the words and signs are explained.</summary>
public sealed class Puzzle
{
    readonly Dictionary<string, string> words;

    public static IReadOnlyList<Puzzle> All { get; } = Read();

    Puzzle(int number, string[] lines)
    {
        Number = number;
        Name = lines[0];
        words = lines[1..^Board.Rows].Select(line => line.Split(' ', 2)).ToDictionary(word => word[0], word => word[1]);
        Board = new(Name, lines[^Board.Rows..]);
    }

    public int Number { get; }
    public string Name { get; }
    internal Board Board { get; }
    public string Says => words["says"];
    public string? Older => words.GetValueOrDefault("older");
    public string[] Goals => List("goal");

    /// <summary>The moves that solve the puzzle: pins by their number, L for the lift, Y for the handle of the chute.</summary>
    public string[] Solution => List("solve");

    public string[] WrongWay => [.. List("wrong").TakeWhile(word => word != ":")];

    /// <summary>The mishap that the wrong way leads to; null if there is none, and the goal just can't be reached any more.</summary>
    public Mishap? WrongEnd => Enum.TryParse<Mishap>(List("wrong").LastOrDefault(), out var mishap) ? mishap : null;

    /// <summary>The pins that have to be pulled before this pin.</summary>
    internal IEnumerable<char> Keys(char pin) => List("locks").Where(rule => rule[0] == pin).Select(rule => rule[2]);

    /// <summary>The pins that freeze when this pin is pulled or, for 'L', when the lift is moved.</summary>
    internal IEnumerable<char> Jammed(char pin) => List("jams").Where(rule => rule[0] == pin).Select(rule => rule[2]);

    string[] List(string word) => words.GetValueOrDefault(word, "").Split(' ', StringSplitOptions.RemoveEmptyEntries);

    static Puzzle[] Read()
    {
        using var text = new StreamReader(typeof(Puzzle).Assembly.GetManifestResourceStream("pin/puzzles.txt")!);
        var blocks = text.ReadToEnd().ReplaceLineEndings("\n").Split("\n= ")[1..];
        return [.. blocks.Select((block, index) => new Puzzle(index + 1, block.Split('\n', StringSplitOptions.RemoveEmptyEntries)))];
    }

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Templates() =>
        All.Select(puzzle => ($"Levels/Level{puzzle.Number}", (Func<object?>)(() => puzzle.Build())));

    SceneObject Build()
    {
        var toyBox = new ToyBox(this);
        if (Older == null)
            new NewerLevel(toyBox).Build();
        else
            new OlderLevel(toyBox).Build();
        return toyBox.Root;
    }
}
