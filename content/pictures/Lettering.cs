using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>Round strokes for the few words in the house's pictures: blackboards, labels, samplers.</summary>
static class Lettering
{
    /// <summary>Each letter's strokes as points on a grid of 5 columns and 7 rows: column, row, from the upper left.</summary>
    static readonly Dictionary<char, string> strokes = new()
    {
        ['A'] = "06 02 11 20 31 42 46/04 44",
        ['B'] = "00 06 36 45 44 33 03/00 30 41 42 33",
        ['C'] = "41 30 10 01 05 16 36 45",
        ['D'] = "00 06 26 44 42 20 00",
        ['E'] = "40 00 06 46/03 33",
        ['F'] = "40 00 06/03 33",
        ['G'] = "41 30 10 01 05 16 36 45 43 23",
        ['H'] = "00 06/40 46/03 43",
        ['I'] = "20 26",
        ['J'] = "40 45 36 16 05",
        ['K'] = "00 06/40 03 46",
        ['L'] = "00 06 46",
        ['M'] = "06 00 23 40 46",
        ['N'] = "06 00 46 40",
        ['O'] = "10 30 41 45 36 16 05 01 10",
        ['P'] = "06 00 30 41 42 33 03",
        ['Q'] = "10 30 41 45 36 16 05 01 10/24 46",
        ['R'] = "06 00 30 41 42 33 03/23 46",
        ['S'] = "41 30 10 01 02 13 33 44 45 36 16 05",
        ['T'] = "00 40/20 26",
        ['U'] = "00 05 16 36 45 40",
        ['V'] = "00 26 40",
        ['W'] = "00 16 23 36 40",
        ['X'] = "00 46/40 06",
        ['Y'] = "00 23 40/23 26",
        ['Z'] = "00 40 06 46",
        ['x'] = "12 35/32 15",
        ['='] = "02 42/04 44",
        ['-'] = "03 43",
        ['+'] = "03 43/21 25",
        ['!'] = "20 24/26 26",
        ['?'] = "01 10 30 41 42 24/26 26",
        ['.'] = "26 26",
        ['%'] = "40 06/00 10 11 01 00/35 45 46 36 35",
        ['&'] = "46 02 10 20 22 04 05 16 26 44",
        ['0'] = "10 30 41 45 36 16 05 01 10",
        ['1'] = "11 20 26",
        ['2'] = "01 10 30 41 42 06 46",
        ['3'] = "00 40 22 33 44 45 36 16 05",
        ['4'] = "36 30 04 44",
        ['5'] = "40 00 02 32 43 45 36 06",
        ['6'] = "31 20 03 05 16 36 45 44 33 13 04",
        ['7'] = "00 40 16",
        ['8'] = "10 30 41 42 33 13 02 01 10/13 04 05 16 36 45 44 33",
        ['9'] = "43 33 13 02 01 10 30 41 43 26",
    };

    static readonly Dictionary<char, (Spot From, Spot To)[]> lines = strokes.ToDictionary(static s => s.Key, static s => Lines(s.Value));

    /// <summary>Writes a line; <paramref name="at"/> is its upper left corner, or the centre of its upper edge if it is centred.</summary>
    /// <param name="weight">Thickness of a stroke as a fraction of the height.</param>
    public static void Write(
        ref Ink ink,
        Spot p,
        string text,
        Spot at,
        double height,
        Color color,
        double weight = 0.085,
        bool centered = false,
        double edge = 0.01
    )
    {
        const double Width = 0.8;
        var left = centered ? at.X - text.Length * Width * height / 2 : at.X;
        ink.Coat(color, (Distance(text, (p.X - left) / (Width * height), (p.Y - at.Y) / height) - weight) * height, edge);
    }

    /// <summary>How far a point is from the nearest stroke's centre line. One letter with its gap is 1 wide; the row is 1 high.</summary>
    static double Distance(string text, double x, double y)
    {
        var letter = (int)Math.Floor(x);
        if (letter < 0 || letter >= text.Length || y is < -0.3 or > 1.3 || !lines.TryGetValue(text[letter], out var own))
            return 1;
        Spot p = ((x - letter) * 0.8, y);
        var nearest = 1.0;
        foreach (var (from, to) in own)
            nearest = Math.Min(nearest, Line(p, from, to));
        return nearest;
    }

    static (Spot, Spot)[] Lines(string strokes)
    {
        var found = new List<(Spot, Spot)>();
        foreach (var stroke in strokes.Split('/'))
        {
            var points = stroke.Split(' ').Select(static p => new Spot((p[0] - '0') / 4.0 * 0.56 + 0.10, (p[1] - '0') / 6.0)).ToArray();
            for (var i = 0; i + 1 < points.Length; i++)
                // A dot is a very short line.
                found.Add((points[i], points[i + 1] == points[i] ? points[i] + (0, 0.01) : points[i + 1]));
        }
        return [.. found];
    }

    /// <summary>The strokes of a text as an SVG path, centred on x, with the upper edge at y.</summary>
    public static string Path(string text, int x, int y, int height)
    {
        var step = height / 6;
        var left = x - (text.Length * 6 - 2) * step / 2;
        return string.Concat(
            from stroke in Strokes(text)
            from point in stroke.Index()
            select $"{(point.Index == 0 ? 'M' : 'L')}{left + point.Item.Column * step} {y + point.Item.Row * step}"
        );
    }

    /// <summary>
    /// The points through which a hand writes each stroke of a line.
    /// A letter is 4 columns wide and 6 rows high, a gap 2 wide.
    /// </summary>
    public static IEnumerable<(int Column, int Row)[]> Strokes(string text) =>
        from letter in text.Index()
        where letter.Item != ' '
        from stroke in strokes[letter.Item].Split('/')
        select stroke.Split(' ').Select(point => (letter.Index * 6 + point[0] - '0', point[1] - '0')).ToArray();
}
