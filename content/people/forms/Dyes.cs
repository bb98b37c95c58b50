namespace Content.People;

/// <summary>
/// The colours of a person's clothes: rows of stripes on one picture.
/// Another picture with the same rows is another costume.
/// </summary>
/// <remarks>
/// Neighbouring rows blend into each other from afar, so similar colours go side by side. Each line of the text is a row:
/// <c>stocking: f1b23a 1, fbeed6 1</c> is one part yellow, one part cream.
/// </remarks>
sealed class Dyes
{
    const int Width = 256,
        RowHeight = 32;

    readonly Dictionary<string, Row> rows = [];

    /// <param name="Height">How far down the picture the row is.</param>
    /// <param name="Repeats">
    /// How many times the stripes are repeated in their row: once, or more often if they are coarse, which keeps them clear from afar.
    /// </param>
    readonly record struct Row(float Height, (Color Color, int Parts)[] Stripes, int Whole, int Repeats);

    readonly string text;

    public Dyes(string name, string text)
    {
        this.text = text;
        var lines = text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        foreach (var line in lines)
        {
            var stripes = line[(line.IndexOf(':') + 1)..]
                .Split(',', StringSplitOptions.TrimEntries)
                .Select(s => s.Split(' ') is [var color, var parts] ? ((Color)color, int.Parse(parts)) : ((Color)s, 1))
                .ToArray();
            var whole = stripes.Sum(static s => s.Item2);
            rows[line[..line.IndexOf(':')]] = new((rows.Count + 0.5f) / lines.Length, stripes, whole, whole > 40 ? 1 : 4);
        }
        Cloth = new(name)
        {
            Picture = new(name, Width, lines.Length * RowHeight, Paint) { Repeats = true },
            Kind = rows.Values.Any(static row => row.Stripes.Any(static s => s.Color.A == 0)) ? SurfaceKind.CutOut : SurfaceKind.Solid,
        };
    }

    public Material Cloth { get; }

    /// <summary>Returns the same rows, some of them in other colours. Clothes that are dyed 00000000 aren't worn at all.</summary>
    public Dyes With(string name, params string[] changed) =>
        new(
            name,
            string.Join(
                '\n',
                text.Split('\n').Select(line => Array.Find(changed, c => c.Split(':')[0] == line.Split(':')[0].Trim()) ?? line)
            )
        );

    Row Find(string name) =>
        rows.TryGetValue(name, out var row)
            ? row
            : throw new ArgumentException($"There is no dye \"{name}\"; the dyes are {string.Join(", ", rows.Keys)}");

    public Coat Plain(string name) => new(new Vector2(0.1f, Find(name).Height));

    /// <summary>A colour that has no row of its own, such as skin or fur.</summary>
    public Coat Tinted(Color color) => Plain("white") with { Tone = _ => color };

    /// <param name="along">Where a point is along the stripes: each whole number is one run through the row.</param>
    public Coat Stripes(string name, Func<Vector3, double> along)
    {
        var row = Find(name);
        return new(new Vector2(0, row.Height)) { Pattern = at => new((float)along(at) / row.Repeats, row.Height) };
    }

    /// <summary>A pattern that wraps round something once, as on hair.</summary>
    public Coat Round(string name, Func<Vector3, double> share)
    {
        var row = Find(name);
        return new(new Vector2(0, row.Height))
        {
            Pattern = at => new((float)(share(at) - Math.Floor(share(at))) / row.Repeats, row.Height),
            Wraps = 1f / row.Repeats,
        };
    }

    byte[] Paint()
    {
        var pixels = new List<byte>(Width * RowHeight * rows.Count * 4);
        foreach (var row in rows.Values)
        {
            var line = new List<byte>();
            for (var x = 0; x < Width; x++)
            {
                var part = x * row.Repeats % Width * row.Whole / Width;
                var i = 0;
                while (part >= row.Stripes[i].Parts)
                    part -= row.Stripes[i++].Parts;
                var color = row.Stripes[i].Color;
                line.AddRange([(byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255), (byte)(color.A * 255)]);
            }
            for (var y = 0; y < RowHeight; y++)
                pixels.AddRange(line);
        }
        return [.. pixels];
    }
}
