namespace Content.Pictures;

/// <summary>
/// All the pictures that don't repeat as a pattern: portraits, dials, labels, children's art.
/// They share one picture, so that a whole room of them is as cheap to draw as a single one.
/// </summary>
static class Paintings
{
    const int Size = 2048;

    sealed record Painting(Vector4 Part, int Left, int Top, int Width, int Height, Drawn.Function Paint);

    static readonly List<Painting> all = [];

    /// <summary>How far down each column of 8 pixels is filled. The next painting goes into the highest free space.</summary>
    static readonly int[] filled = new int[Size / 8];

    // -- the family
    public static readonly Vector4 Vorla = Add(368, 460, Portraits.Vorla),
        General = Add(272, 340, Portraits.General),
        Aunt = Add(272, 340, Portraits.Aunt),
        Uncle = Add(272, 340, Portraits.Uncle),
        LittleVorla = Add(272, 340, Portraits.LittleVorla),
        Cat = Add(320, 320, Portraits.Cat);

    // -- views and prints
    public static readonly Vector4 School = Add(470, 338, Prints.School(dusk: false)),
        SchoolAtDusk = Add(470, 338, Prints.School(dusk: true)),
        Cabbage = Add(368, 300, Prints.Cabbage),
        Sampler = Add(400, 336, Notices.Sampler),
        Rules = Add(280, 400, Notices.Rules),
        Diploma = Add(400, 288, Notices.Diploma),
        Blackboard = Add(640, 320, Notices.Blackboard),
        Calendar = Add(240, 340, Notices.Calendar),
        EyeChart = Add(220, 320, Notices.EyeChart),
        StainedGlass = Add(256, 410, Prints.StainedGlass),
        Clock = Add(320, 320, Prints.Clock),
        Ship = Add(400, 300, Prints.Ship),
        Apple = Add(250, 300, Prints.Apple),
        WhereToPlay = Add(364, 280, Notices.WhereToPlay),
        Growth = Add(120, 360, Notices.Growth),
        KeepOff = Add(256, 256, Notices.KeepOff),
        DuckFilm = Add(400, 300, Prints.DuckFilm),
        Newspaper = Add(256, 340, Notices.Newspaper),
        Screen = Add(320, 200, Prints.Screen),
        Dance = Add(288, 288, Prints.Dance);

    // -- the children's drawings
    public static readonly Vector4 ChildsHouse = Add(240, 240, Drawings.House),
        ChildsVorla = Add(240, 240, Drawings.Vorla),
        ChildsRainbow = Add(240, 240, Drawings.Rainbow);

    // -- labels
    public static readonly Vector4 Cereal = Add(224, 336, Labels.Cereal),
        Glue = Add(448, 224, Labels.Glue),
        Pills = Add(256, 128, Labels.Pills),
        Talc = Add(256, 160, Labels.Baby),
        Itch = Add(256, 160, Labels.Powder("C93A2C", "ITCH")),
        Salt = Add(256, 128, Labels.Powder("3E6FB5", "SALT")),
        FishFood = Add(256, 160, Labels.FishFood),
        Soda = Add(320, 200, Labels.Soda);

    public static readonly Material Material = new("Paintings")
    {
        Picture = Drawn.Single("paintings", Size, Size, At),
        Roughness = 0.5f,
        Shine = 0.04f,
    };

    /// <summary>The same picture, lit from within, for screens.</summary>
    public static readonly Material Lit = new("Lit paintings")
    {
        Picture = Material.Picture,
        Roughness = 0.1f,
        Shine = 0.2f,
        Glow = 1,
    };

    static Vector4 Add(int width, int height, Drawn.Function paint)
    {
        int columns = (width + 7) / 8,
            best = 0,
            top = Size;
        for (var column = 0; column + columns <= filled.Length; column++)
        {
            var reach = filled.AsSpan(column, columns).ToArray().Max();
            if (reach < top)
            {
                best = column;
                top = reach;
            }
        }
        if (top + height > Size)
            throw new InvalidOperationException("The shared picture is full: make one of the paintings smaller");
        filled.AsSpan(best, columns).Fill(top + height);
        var left = best * 8;
        // One pixel at each edge is left out, so that the neighbouring paintings don't show.
        var part = new Vector4(left + 1.5f, top + 1.5f, left + width - 1.5f, top + height - 1.5f) / Size;
        all.Add(new(part, left, top, width, height, paint));
        return part;
    }

    static Color At(double u, double v)
    {
        double x = u * Size,
            y = v * Size;
        foreach (var painting in all)
            if (x >= painting.Left && y >= painting.Top && x < painting.Left + painting.Width && y < painting.Top + painting.Height)
                return painting.Paint((x - painting.Left) / painting.Width, (y - painting.Top) / painting.Height);
        return "808080";
    }
}
