/*
 * Turns short outlines in SVG path notation into pictures that sign buttons put on their tiles. A
 * caller asks Of for a name and perhaps a tone; Of answers from the pictures made before, or looks
 * the outlines up in the table, wraps them in a new Picture and keeps it. The drawing itself sits
 * in a callback given to that Picture, which calls Draw once for a plain sign and twice for a
 * toned one.
 */
using SkiaSharp;

namespace Content.Widgets;

/// <summary>Flat signs for buttons: cream, with a darker copy a little below.</summary>
static class Signs
{
    /// <param name="Fill">Outlines to fill, in a box of 100 by 100 units, whose centre is the origin.</param>
    /// <param name="Lines">Strokes to draw.</param>
    /// <param name="Soft">How much the filled outlines are rounded.</param>
    readonly record struct Sign(string Fill = "", string Lines = "", float Width = 18, float Soft = 10);

    /// Size of a picture, in the units of the outlines. It leaves room around the sign.
    const float Size = 150;

    /// <summary>
    /// Unnamed arguments run Fill, Lines, Width, Soft, so the 17 and 9 of "again" are its stroke
    /// width and its rounding. As y grows downwards, the tip of "up" lies at -14 and that of "down"
    /// at 13.
    /// </summary>
    static readonly Dictionary<string, Sign> all = new()
    {
        ["pause"] = new("M-27-31h14v62h-14z M13-31h14v62h-14z"),
        ["play"] = new("M-20-30 30 0-20 30z", Soft: 17),
        ["back"] = new(Lines: "M2-30-28 0 2 30 M-26 0H34"),
        ["on"] = new(Lines: "M-2-30 28 0-2 30 M26 0H-34"),
        ["home"] = new("M-34-2 0-34 34-2H24V32H9V12H-9V32H-24V-2z", Soft: 9),
        ["again"] = new("M10-38 38-30 26-4z", "M25-18A32 32 0 1 0 31 14", 17, 9),
        ["tick"] = new(Lines: "M-30 2-8 25 32-25", Width: 20),
        ["plus"] = new(Lines: "M-26 0H26M0-26V26", Width: 19),
        ["cross"] = new(Lines: "M-23-23 23 23M23-23-23 23", Width: 19),
        ["bolt"] = new("M8-38-24 6H-4L-10 38 24-8H4z", Soft: 8),
        ["eye"] = new("M-12 0a12 12 0 1 0 24 0a12 12 0 1 0-24 0", "M-38 0Q0-42 38 0Q0 42-38 0z", 11, 0),
        ["feet"] = new(
            "M-33-4Q-38-30-24-31Q-11-30-14-2Q-16 6-24 6Q-32 5-33-4z M-27 17Q-16 14-15 22Q-16 32-22 31Q-29 30-27 17z M10-24Q10-44 22-43Q35-40 32-14Q29-5 21-7Q11-10 10-24z M13 4Q24 3 25 10Q23 20 17 19Q11 17 13 4z",
            Soft: 3
        ),
        ["bulb"] = new("M-24-12A24 24 0 1 1 24-12Q24 2 13 12V18H-13V12Q-24 2-24-12z M-11 29H11V31Q0 40-11 31z", Soft: 6),
        ["down"] = new(Lines: "M0-34V12M-21-8 0 13 21-8M-30 35H30", Width: 15),
        ["throw"] = new("M-41 22a13 13 0 1 0 26 0a13 13 0 1 0-26 0", "M-20-6Q2-36 27 0M31-24 29 5 2-2", 14, 0),
        ["up"] = new(Lines: "M-24 12 0-14 24 12"),
        ["stand"] = new("M-11-34a11 11 0 1 0 22 0a11 11 0 1 0-22 0", "M0-12V10M0 10-11 38M0 10 11 38M-19 6-13-10H13L19 6", 12, 0),
        ["crouch"] = new("M-4-22a11 11 0 1 0 22 0a11 11 0 1 0-22 0", "M2-2-14 16H14L6 38M-14 16-24 38H-14M2-2 22 10", 13, 0),
        ["jump"] = new(Lines: "M0 12V-32M-21-13 0-34 21-13M-30 34H30", Width: 15),
        ["run"] = new(
            "M6-33a11 11 0 1 0 22 0a11 11 0 1 0-22 0",
            "M10-14-4 8 14 18 6 38M-4 8-14 24-34 24M10-14-12-18-22-4M10-14 22-2 36-8",
            11,
            0
        ),
        ["hand"] = new(
            "M-25 2V-19Q-25-25-20-25T-15-19V-33Q-15-39-9-39T-3-33V-36Q-3-42 3-42T9-36V-31Q9-37 15-37T21-31V8L29-2Q34-7 38-3T37 6L20 30Q14 39 0 39-25 39-25 14z",
            Soft: 2
        ),
        ["gear"] = new(
            "M-7-38H7L10-27 19-23 29-29 38-19 32-9 36 0 34 8 38 19 29 29 19 23 10 27 7 38H-7L-10 27-19 23-29 29-38 19-32 9-36 0-32-9-38-19-29-29-19-23-10-27z M-13 0A13 13 0 1 0 13 0 13 13 0 1 0-13 0z",
            Soft: 4
        ),
        ["sound"] = new("M-34-12H-20L-2-28V28L-20 12H-34z", "M14-14Q24 0 14 14M25-26Q43 0 25 26", 9, 8),
        ["music"] = new("M-30 22a11 9 0 1 0 22 0a11 9 0 1 0-22 0 M10 14a11 9 0 1 0 22 0a11 9 0 1 0-22 0", "M-10 20V-24L30-32V12", 9, 2),
        ["skip"] = new("M-32-26 0 0-32 26z M2-26 32 0 2 26z", Soft: 10),
        ["camera"] = new("M-36-16H-20L-13-27H13L20-16H36V27H-36z M-14 5A14 14 0 1 0 14 5 14 14 0 1 0-14 5z", Soft: 7),
        ["mouse"] = new("M-4-26H4V-8H-4z", "M0-38Q22-38 22-14V14Q22 38 0 38T-22 14V-14Q-22-38 0-38z", 9, 3),
    };

    /// <summary>
    /// Keyed by tone as well as name, because the tone's colours are painted into the picture. A
    /// null tone has an entry of its own.
    /// </summary>
    static readonly Dictionary<(string, Tone?), Picture> made = [];

    public static IEnumerable<string> Names => all.Keys;

    /// <summary>A sign in the colours that suit a button of this tone; without a tone it is plain, for tinting.</summary>
    public static Picture Of(string name, Tone? on = null)
    {
        if (made.TryGetValue((name, on), out var known))
            return known;
        // An unknown name throws before anything is stored, so only names from the table get into
        // the cache.
        if (!all.TryGetValue(name, out var sign))
            throw new ArgumentException($"There is no sign \"{name}\"; the signs are {string.Join(", ", Names)}");
        return made[(name, on)] = new Picture(
            $"sign {name}",
            (int)Size,
            (int)Size,
            canvas =>
            {
                // Moves the origin from the corner to the middle, at 75, 75. An outline that
                // reaches 50 units from there still has 25 to spare for stroke widths and the
                // lower copy.
                canvas.Translate(Size / 2, Size / 2);
                if (on != null)
                {
                    // The darker copy goes first, so that the cream one covers all but its lower
                    // rim. Translations add up, hence the step back by 7 before the second copy.
                    canvas.Translate(0, 7);
                    Draw(canvas, sign, on.Deep);
                    canvas.Translate(0, -7);
                }
                Draw(canvas, sign, on == null ? Color.White : Tone.Chalk);
            }
        );
    }

    static void Draw(SKCanvas canvas, Sign sign, Color color)
    {
        using (var fill = Brush.Line(color, sign.Soft))
        using (var outline = SKPath.ParseSvgPathData(sign.Fill))
        {
            // Makes an outline inside another a hole, whichever way round it is drawn, as in
            // "gear" and "camera".
            outline.FillType = SKPathFillType.EvenOdd;
            // Stroking the outline widens the shape by half of Soft on each side and narrows holes
            // as much: the hole in "camera", radius 14 with Soft 7, ends up at 10.5. Zero must
            // skip this, since Skia draws a stroke of width 0 as a hairline.
            if (sign.Soft > 0)
                canvas.DrawPath(outline, fill);
            // The same paint now fills the inside, which the stroke along the edge leaves open.
            fill.Style = SKPaintStyle.Fill;
            canvas.DrawPath(outline, fill);
        }
        if (sign.Lines == "")
            return;
        // Strokes come after the fill and so lie on top of it, in the same colour.
        using var line = Brush.Line(color, sign.Width);
        using var strokes = SKPath.ParseSvgPathData(sign.Lines);
        canvas.DrawPath(strokes, line);
    }
}
