namespace Content.People;

/// <summary>What a person is dyed with: stripes of one picture, a row for each. Another picture with the same rows is another costume.</summary>
/// <remarks>Written a row a line: <c>stocking: f1b23a 1, fbeed6 1</c> is one part yellow, one part cream.</remarks>
sealed class Dyes
{
    const int Width = 256, RowHeight = 16;

    /// <summary>Stripes are repeated so often in a row, so that they stay sharp from afar.</summary>
    const int Repeats = 4;

    readonly List<string> names = [];

    public Dyes(string name, string rows)
    {
        var lines = rows.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        names.AddRange(lines.Select(l => l[..l.IndexOf(':')]));
        Cloth = new(name)
        {
            Picture = new(name, Width, lines.Length * RowHeight, () => Paint(lines)) { Repeats = true },
        };
    }

    public Material Cloth { get; }

    float Row(string name) => names.IndexOf(name) is >= 0 and var row
        ? (row + 0.5f) / names.Count
        : throw new ArgumentException($"There is no dye \"{name}\"; known are {string.Join(", ", names)}");

    public Coat Plain(string name) => new(new Vector2(0.5f / Repeats, Row(name)));

    /// <summary>A colour that has no row of its own: skin, fur.</summary>
    public Coat Tinted(Color color) => Plain("white") with { Tone = _ => color };

    /// <param name="along">How many stripes lie before a point.</param>
    public Coat Stripes(string name, Func<Vector3, double> along)
    {
        var row = Row(name);
        return new(new Vector2(0, row)) { Pattern = at => new((float)along(at) / Repeats, row) };
    }

    /// <summary>A pattern that goes round once: hair.</summary>
    public Coat Round(string name, Func<Vector3, double> share)
    {
        var row = Row(name);
        return new(new Vector2(0, row)) { Pattern = at => new((float)(share(at) - Math.Floor(share(at))) / Repeats, row), Wraps = 1f / Repeats };
    }

    static byte[] Paint(string[] lines)
    {
        var pixels = new byte[Width * RowHeight * lines.Length * 4];
        for (var row = 0; row < lines.Length; row++)
        {
            var stripes = lines[row][(lines[row].IndexOf(':') + 1)..].Split(',', StringSplitOptions.TrimEntries)
                .Select(s => s.Split(' ') is [var color, var parts] ? ((Color)color, int.Parse(parts)) : ((Color)s, 1)).ToArray();
            var whole = stripes.Sum(static s => s.Item2);
            for (var x = 0; x < Width; x++)
            {
                var part = x * Repeats % Width * whole / Width;
                var i = 0;
                while (part >= stripes[i].Item2) part -= stripes[i++].Item2;
                var color = stripes[i].Item1;
                for (var y = 0; y < RowHeight; y++)
                {
                    var at = ((row * RowHeight + y) * Width + x) * 4;
                    (pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]) = ((byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255), 255);
                }
            }
        }
        return pixels;
    }
}
