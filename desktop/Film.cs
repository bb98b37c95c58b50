using System.Globalization;
using SkiaSharp;

namespace Desktop;

/// <summary>Draws poses and moments of clips side by side, so that a whole cast can be judged at a glance.</summary>
static class Film
{
    /// <summary>
    /// Each move is the name of a pose or clip of the cast, such as "walk" or "walk~" (its mirror image),
    /// or moments of a clip: "march:8" draws eight moments of it, "slip@0.6" the one at 0.6 seconds.
    /// </summary>
    public static SKBitmap Draw(GameWindow window, ViewOptions view, string[] moves)
    {
        var cast = Resources.Get<Moves>("People/Moves")!;
        var animator = World.FindAll<Animator>().First(a => a.Get<Figure>().Exists());
        var frames = moves.SelectMany(m => Moments(cast, m)).ToList();
        int columns = view.Columns > 0 ? view.Columns : (int)MathF.Ceiling(MathF.Sqrt(frames.Count * 1.7f)),
            rows = (frames.Count + columns - 1) / columns;
        var sheet = new SKBitmap(new SKImageInfo(columns * Screen.Width, rows * Screen.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(sheet);
        using var ink = new SKPaint { IsAntialias = true, Color = new(60, 40, 60) };
        using var font = new SKFont(SKTypeface.Default, 13);

        var playing = "";
        var now = 0f;
        for (var i = 0; i < frames.Count; i++)
        {
            var (name, time) = frames[i];
            if (name != playing || time < now)
            {
                animator.Rules = AnimatorRules.Of(cast.Clip(name));
                playing = name;
                now = 0;
                GameLoop.Step();
            }
            for (; now < time - 0.01f; now += Time.Delta)
            {
                window.Draw(); // bodies swing only while they are seen
                GameLoop.Step();
            }
            window.Draw();
            using var picture = View.Picture();
            int x = i % columns * Screen.Width,
                y = i / columns * Screen.Height;
            canvas.DrawBitmap(picture, x, y);
            canvas.DrawText($"{name} {time:0.##}", x + 6, y + Screen.Height - 7, font, ink);
        }
        return sheet;
    }

    static IEnumerable<(string Name, float Time)> Moments(Moves cast, string move)
    {
        if (move.Split('@') is [var name, var second])
            return [(name, float.Parse(second, CultureInfo.InvariantCulture))];
        if (move.LastIndexOf(':') is > 0 and var colon && int.TryParse(move[(colon + 1)..], out var count))
        {
            name = move[..colon];
            var length = cast.Clip(name).Length;
            return Enumerable.Range(0, count).Select(i => (name, length * i / (count - 0.99f)));
        }
        return [(move, 0)];
    }
}
