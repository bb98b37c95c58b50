namespace PullTheString;

/// <summary>One square of a board, counted from the upper left.</summary>
readonly record struct Place(int Column, int Row)
{
    public Vector2 Middle => Board.Middle + new Vector2(Column - (Board.Columns - 1) / 2f, (Board.Rows - 1) / 2f - Row) * Board.Cell;
    public Vector2 Foot => Middle - new Vector2(0, Board.Cell / 2);

    /// <summary>People are wider than a square, so they keep away from the frame.</summary>
    public Vector2 Standing => Foot with { X = Math.Clamp(Foot.X, -2.42f, 2.42f) };

    /// <summary>The centre of a pin or plank whose top is level with a floor in the same row.</summary>
    public Vector2 Shelf => Middle + new Vector2(0, (Board.Cell - Board.PinThickness) / 2);

    public Place Step(int right, int down) => new(Column + right, Row + down);
}

/// <summary>A pin on a board, from the centre of its ring to its tip.</summary>
readonly record struct PinLine(char Number, Vector2 Head, Vector2 Along, float Length, bool HoldsLiquid);

/// <summary>The grid of signs (text characters) that describes a puzzle, and where each square of it is in the world.</summary>
sealed class Board
{
    public const int Columns = 13,
        Rows = 18;
    public const float Cell = 0.52f,
        PinThickness = 0.16f;
    public static readonly Vector2 Middle = new(0, -0.54f);

    /// <summary>The directions in which a pin's shaft can run from its head, and the signs that stand for the shaft.</summary>
    static readonly (int Right, int Down, string Shaft)[] ways = [(1, 0, "-+"), (-1, 0, "-+"), (0, 1, "|"), (1, 1, ">"), (-1, 1, "<")];

    readonly string[] rows;

    public Board(string name, string[] rows)
    {
        if (Array.Find(rows, row => row.Length != Columns) is { } crooked)
            throw new FormatException($"Board \"{name}\": each row needs {Columns} places, but \"{crooked}\" has {crooked.Length}");
        this.rows = rows;
    }

    public char this[Place at] => at.Column is >= 0 and < Columns && at.Row is >= 0 and < Rows ? rows[at.Row][at.Column] : '#';

    public bool IsWood(Place at) => this[at] is '#' or '+' or (>= '1' and <= '9');

    public static IEnumerable<Place> Places => Enumerable.Range(0, Columns * Rows).Select(i => new Place(i % Columns, i / Columns));

    public IEnumerable<Place> Find(string signs) => Places.Where(at => signs.Contains(this[at]));

    public Place One(char sign) => Find(sign.ToString()).Single();

    public bool Has(string signs) => Find(signs).Any();

    /// <summary>Each run of identical signs in a row: its first square, and how many signs it has.</summary>
    public IEnumerable<(Place First, int Count)> Runs(char sign) =>
        Find(sign.ToString()).Where(at => this[at.Step(-1, 0)] != sign).Select(at => (at, Count(at, 1, 0, next => this[next] == sign)));

    /// <summary>Divides the wood into a few boxes: each is as wide as possible, and then as high as possible.</summary>
    public IEnumerable<(Place First, int Wide, int High)> Blocks()
    {
        var taken = new HashSet<Place>();
        foreach (var first in Places.Where(IsFreeWood))
        {
            var wide = Count(first, 1, 0, IsFreeWood);
            var high = Count(first, 0, 1, row => Count(row, 1, 0, IsFreeWood) >= wide);
            for (var i = 0; i < wide * high; i++)
                taken.Add(first.Step(i % wide, i / wide));
            yield return (first, wide, high);
        }

        bool IsFreeWood(Place at) => at is { Column: < Columns, Row: < Rows } && IsWood(at) && !taken.Contains(at);
    }

    public IEnumerable<PinLine> Pins() => Find("123456789").OrderBy(head => this[head]).Select(PinFrom);

    PinLine PinFrom(Place head)
    {
        // In the grid, the sign beside a pin's head may be the tip of another pin, so looks for a shaft below the head first.
        var (right, down, shaft) = ways.OrderByDescending(way => way.Down)
            .First(way => way.Shaft.Contains(this[head.Step(way.Right, way.Down)]));
        var places = Count(head.Step(right, down), right, down, at => shaft.Contains(this[at]));
        var step = new Vector2(right, -down) * Cell;
        var beyond = this[head.Step(right * (places + 1), down * (places + 1))];
        var overlap =
            beyond == '|' ? Cell / 2
            : right != 0 && down != 0 ? 0.02f
            : 0.14f;
        var along = Vector2.Normalize(step);
        // At the sides of the board, a pin's ring has to stay inside the window.
        var inwards = head.Column is 0 or Columns - 1 ? 0.07f : 0;
        var start = (down == 0 ? head.Shelf : head.Middle) + along * inwards;
        var holdsLiquid = down == 0 && Enumerable.Range(1, places).Any(i => Liquids.Fill(this[head.Step(right * i, -1)]));
        return new(this[head], start, along, step.Length() * (places + 0.5f) + overlap - inwards, holdsLiquid);
    }

    static int Count(Place from, int right, int down, Func<Place, bool> fits)
    {
        var count = 0;
        while (fits(from.Step(right * count, down * count)))
            count++;
        return count;
    }
}
