/*
 * Paints the flat parts of a puzzle as Picture objects, each made from a name, a size in pixels
 * and a callback that draws in metres. Painted sets up that coordinate system for them all. Block
 * gives the wood and the wallpaper a common outline, and Rooms turns the open places of a board
 * into the holes that Wood leaves in it. Pin and Plank only supply a shape; Bar shades it and
 * keeps the finished picture in a dictionary, the only state here that changes. Paths and brushes
 * are made inside the callbacks and disposed there.
 */
using SkiaSharp;

namespace PullTheString;

/// <summary>The painted parts of a puzzle: its wooden block, its pins, the wallpaper in its rooms, and the house behind it.</summary>
static class BoardPictures
{
    /// <summary>The size of a board's picture, and the margin around the shaft in a pin's picture, in metres.</summary>
    public const float Width = 6.7f,
        Height = 9.3f,
        PinMargin = 0.42f;

    /// <summary>Pixels per metre, and the width in metres of the wooden frame around the rooms.</summary>
    const float Fineness = 110,
        Frame = 0.3f;

    /// <summary>
    /// Keyed by kind, length in whole centimetres and tone, so that bars which look alike share one
    /// picture.
    /// </summary>
    static readonly Dictionary<(string, int, Tone), Picture> bars = [];

    public static readonly Picture[] Wallpapers =
    [
        Wallpaper("teal", "2F9C96", "278884"),
        Wallpaper("plum", "7A5596", "684684"),
        Wallpaper("night", "3F6FA8", "345E94"),
    ];

    public static readonly (string Name, Picture Picture)[] Houses =
    [
        ("Hall", House("hall", "35A79F", "E5A0A0", "C9703F")),
        ("Parlour", House("parlour", "E8A860", "F7DDB4", "9C5A35")),
        ("Bedroom", House("bedroom", "C97BA8", "F7D4DE", "8A5A78")),
        ("Cellar", House("cellar", "4A4A7A", "6E6488", "4A3448")),
    ];

    /// <param name="draw">Draws in metres; the origin is the centre, and y points down.</param>
    static Picture Painted(string name, float width, float height, float fineness, Action<SKCanvas> draw) =>
        new(
            name,
            (int)(width * fineness),
            (int)(height * fineness),
            canvas =>
            {
                // The scale has to come first, so that the shift after it is in metres too. On a
                // board of 6.7 by 9.3 metres at 110 pixels per metre, the origin lands at pixel
                // (368.5, 511.5).
                canvas.Scale(fineness);
                canvas.Translate(width / 2, height / 2);
                draw(canvas);
            }
        );

    /// <summary>
    /// Takes over the paint and disposes it, so pass a fresh brush on each call and draw directly
    /// on the canvas with one that is used again. A positive value of lower moves the shape down; a
    /// clip set earlier stays where it is.
    /// </summary>
    static void Draw(this SKCanvas canvas, SKPath path, SKPaint paint, float lower = 0)
    {
        using (paint)
        {
            canvas.Translate(0, lower);
            canvas.DrawPath(path, paint);
            canvas.Translate(0, -lower);
        }
    }

    /// <summary>
    /// The outline reaches Frame beyond the inside of the board, and grown is added on each side:
    /// 0.05 makes the block 0.1 metres wider and higher, and a negative value shrinks it.
    /// </summary>
    static SKPath Block(float grown = 0) =>
        Brush.Pillow(
            -HalfInside.X - Frame - grown,
            -HalfInside.Y - Frame - grown,
            2 * (HalfInside.X + Frame + grown),
            2 * (HalfInside.Y + Frame + grown),
            0.5f,
            0.012f
        );

    /// <summary>
    /// Half the size of the board without its outermost ring of cells, hence one column or row less
    /// on each side.
    /// </summary>
    static Vector2 HalfInside => new Vector2(Board.Columns - 2, Board.Rows - 2) * Board.Cell / 2;

    // -- the block

    /// <summary>A puzzle's wooden block with its rooms cut out. It is in front of everything in them, and casts a shadow there.</summary>
    public static Picture Wood(Board board, int seed) =>
        Painted(
            $"board {seed}",
            Width,
            Height,
            Fineness,
            canvas =>
            {
                using var rooms = Rooms(board);
                using var block = Block();
                using var rim = Block(0.05f);
                using var wood = block.Op(rooms, SKPathOp.Difference);

                // The wood's shadow may fall only into the rooms. The saved state must be restored
                // before the next clip, which would otherwise leave nothing to draw on.
                canvas.Save();
                canvas.ClipPath(rooms, SKClipOperation.Intersect, true);
                canvas.Draw(wood, Brush.Soft(Tone.Night.WithAlpha(0.55f), 0.11f), lower: 0.1f);
                canvas.Restore();

                // From here on the rooms are cut out of everything, so they keep only the shadow
                // and whatever lies behind the picture shows through. The layers go from back to
                // front: shadow, edge, lower lip, face.
                canvas.ClipPath(rooms, SKClipOperation.Difference, true);
                canvas.Draw(rim, Brush.Soft(Tone.Night.WithAlpha(0.5f), 0.05f), lower: 0.08f);
                canvas.Draw(rim, Brush.Fill(Tone.Edge), lower: 0.06f);
                canvas.Draw(rim, Brush.Fill(Tone.Edge));
                canvas.Draw(block, Brush.Fill(Tone.Wood.Lip), lower: 0.06f);
                canvas.Draw(block, Brush.Fall(-Height / 2, Height / 2, "DA9A5C", "B8713E"));

                canvas.ClipPath(block, SKClipOperation.Intersect, true);
                Grain(canvas, new(seed));
                // The rooms themselves are clipped away, so a shifted copy shows only where it
                // sticks out over the wood: a dark band above each room, then a bright one below
                // it. Of the line along the outline, only the outer half remains.
                canvas.Draw(rooms, Brush.Soft(Tone.Wood.Lip.WithAlpha(0.75f), 0.025f), lower: -0.07f);
                canvas.Draw(rooms, Brush.Soft("FFE2B0", 0.02f), lower: 0.06f);
                canvas.Draw(rooms, Brush.Line("FFF0D2", 0.04f));
            }
        );

    static SKPath Rooms(Board board)
    {
        using var places = new SKPath();
        foreach (var at in Board.Places.Where(at => !board.IsWood(at)))
        {
            List<SKPoint> corners =
            [
                new(at.Column, at.Row),
                new(at.Column + 1, at.Row),
                new(at.Column + 1, at.Row + 1),
                new(at.Column, at.Row + 1),
            ];
            // The corners run clockwise from the top left. A '/' loses the bottom right one, which
            // leaves a slope from top right to bottom left; a '\\' loses the bottom left one.
            // Either way the upper half is open and the lower half is wood.
            if (board[at] is '/' or '\\')
                corners.RemoveAt(board[at] == '/' ? 2 : 3);
            places.AddPoly([.. corners]);
        }
        // Merges neighbouring cells into whole rooms. Without this, the rounding below would round
        // the corners of each single cell.
        using var joined = places.Simplify();
        joined.Transform(
            SKMatrix.CreateScaleTranslation(Board.Cell, Board.Cell, -Board.Columns * Board.Cell / 2, -Board.Rows * Board.Cell / 2)
        );
        // The path is already in metres and centred on the origin, so the radius is 0.2 metres.
        using var round = SKPathEffect.CreateCorner(0.2f);
        using var rounding = new SKPaint { PathEffect = round };
        // The scale of 100 asks for finer curves, because a path in metres has very small numbers.
        // The caller owns the returned path and must dispose it.
        return rounding.GetFillPath(joined, 100);
    }

    static void Grain(SKCanvas canvas, Random random)
    {
        // Lines lie 0.12 to 0.32 metres apart. The random numbers are taken in a fixed order, so a
        // seed gives the same grain again, and one more or one fewer call changes all the lines
        // after it.
        for (var y = -Height / 2; y < Height / 2; y += 0.12f + 0.2f * random.NextSingle())
        {
            using var line = new SKPath();
            line.MoveTo(-Width / 2, y);
            line.CubicTo(-1, y + Wander(), 1, y + Wander(), Width / 2, y + Wander() / 3);
            canvas.Draw(
                line,
                Brush.Line(Tone.Wood.Lip.WithAlpha(0.06f + 0.12f * random.NextSingle()), 0.012f + 0.02f * random.NextSingle())
            );
        }

        float Wander() => (random.NextSingle() - 0.5f) * 0.4f;
    }

    // -- pins and planks, drawn from left to right

    public static Picture Pin(float length, Tone tone) =>
        Bar(
            "pin",
            length,
            tone,
            shape =>
            {
                // The ring is centred on the left end of the length and reaches 0.265 metres past
                // it, which PinMargin has to hold. For a length of 2, the ring starts at -1.265
                // and the picture at -1.42.
                var head = -length / 2;
                shape.AddRoundRect(new(head + 0.18f, -0.09f, length / 2, 0.09f), 0.09f, 0.09f);
                shape.AddOval(new(head + 0.28f, -0.145f, head + 0.43f, 0.145f));
                shape.AddCircle(head, 0, 0.265f);
                // Running against the outer circle makes the two cancel out, which leaves a hole.
                // The shaft starts 0.18 from the centre, outside the hole's radius of 0.12.
                shape.AddCircle(head, 0, 0.12f, SKPathDirection.CounterClockwise);
            }
        );

    public static Picture Plank(float length, Tone tone) =>
        Bar("plank", length, tone, shape => shape.AddRoundRect(new(-length / 2, -0.085f, length / 2, 0.085f), 0.08f, 0.08f));

    /// <summary>An outlined shape, dark at its rim and bright along its middle, so that it looks round however it is turned.</summary>
    static Picture Bar(string kind, float length, Tone tone, Action<SKPath> outline)
    {
        // Lengths of 1.2 and 1.204 both give 120, so the second bar gets the picture drawn for the
        // first.
        var key = (kind, (int)MathF.Round(length * 100), tone);
        if (bars.TryGetValue(key, out var known))
            return known;
        return bars[key] = Painted(
            kind,
            length + 2 * PinMargin,
            2 * PinMargin,
            150,
            canvas =>
            {
                using var parts = new SKPath();
                outline(parts);
                // Joins the overlapping parts, so that the strokes below follow the outer rim and
                // not the seams between shaft, collar and ring.
                using var shape = parts.Simplify();
                canvas.Draw(shape, Brush.Soft(Tone.Night.WithAlpha(0.7f), 0.05f), lower: 0.03f);
                canvas.Draw(shape, Brush.Line(tone.Deep.Towards(Tone.Night, 0.3f), 0.05f));
                canvas.Draw(shape, Brush.Fill(tone.Light.Towards(Color.White, 0.55f)));
                canvas.ClipPath(shape, SKClipOperation.Intersect, true);
                // The clip hides the outer half of each stroke, so the wide one reaches 0.0625
                // metres inwards. On a shaft with a half height of 0.09, that leaves a bright
                // strip about 0.055 wide along the middle. The narrow, darker stroke comes second,
                // or the wide one would cover it.
                foreach (
                    var (color, width, blur) in ((Color, float, float)[])
                        [(tone.Face.Towards(tone.Light, 0.25f), 0.125f, 0.012f), (tone.Lip.Towards(tone.Face, 0.4f), 0.03f, 0.012f)]
                )
                {
                    using var rim = Brush.Soft(color, blur);
                    rim.Style = SKPaintStyle.Stroke;
                    rim.StrokeWidth = width;
                    canvas.DrawPath(shape, rim);
                }
            }
        );
    }

    // -- behind the puzzle

    static Picture Wallpaper(string name, Color light, Color dark) =>
        Painted(
            "wallpaper " + name,
            Width,
            Height,
            80,
            canvas =>
            {
                // Slightly smaller than the wooden block, so the paper doesn't stick out around
                // it.
                using var block = Block(-0.05f);
                canvas.ClipPath(block, SKClipOperation.Intersect, true);
                canvas.Draw(block, Brush.Fall(-Height / 2, Height / 2, light.Towards(Color.White, 0.08f), light));
                using var stripe = Brush.Fill(dark.WithAlpha(0.8f));
                using var flower = Brush.Line(light.Towards(Color.White, 0.22f), 0.04f);
                for (var column = -8; column <= 8; column++)
                {
                    var x = column * 0.4f;
                    if (column % 2 == 0)
                        canvas.DrawRect(x - 0.2f, -Height / 2, 0.4f, Height, stripe);
                    // Odd columns are shifted by half a step. For negative ones the remainder is
                    // -1, so column -3 starts at -5.05 and column 3 at -4.25, but the step of 0.8
                    // puts both on the same rows.
                    for (var y = -Height / 2 + column % 2 * 0.4f; y < Height / 2; y += 0.8f)
                    {
                        canvas.DrawLine(x - 0.06f, y, x + 0.06f, y, flower);
                        canvas.DrawLine(x, y - 0.08f, x, y + 0.08f, flower);
                    }
                }
            }
        );

    /// <summary>A room of her house, far out of focus. It extends beyond the screen, because the view moves when a level ends.</summary>
    static Picture House(string name, Color wall, Color panel, Color floor) =>
        Painted(
            "pin house " + name,
            10,
            22,
            24,
            canvas =>
            {
                using var blur = new SKPaint();
                blur.Filter(SKImageFilter.CreateBlur(0.07f, 0.07f));
                canvas.Clear(wall.ToSkia());
                // All that follows is collected in a layer and blurred as a whole when it is
                // restored. The bands reach a metre beyond the picture, so their ends don't fade
                // in at its edges.
                canvas.SaveLayer(blur);
                Band(-6, -12, 12, 13, wall * 0.6f, wall);
                for (var x = -5.2f; x < 5; x += 0.9f)
                    Band(x, -12, 0.42f, 13, wall * 0.54f, wall * 0.9f);
                Band(-6, 0.1f, 12, 1.9f, panel, panel * 0.8f);
                Band(-6, 0, 12, 0.2f, panel * 1.1f, panel * 0.7f);
                Band(-6, 2, 12, 10, floor, floor * 0.45f);
                using var gap = Brush.Line((floor * 0.6f).WithAlpha(0.6f), 0.05f);
                // The gaps between the floorboards fan out towards the viewer: one at 0.6 at the
                // back is at 2.1 at the foot. Extended upwards, they would meet at (0, -2).
                for (var x = -6f; x <= 6; x += 0.6f)
                    canvas.DrawLine(x, 2, x * 3.5f, 12, gap);
                canvas.Restore();

                void Band(float left, float top, float width, float height, Color above, Color below)
                {
                    using var fill = Brush.Fall(top, top + height, above, below);
                    canvas.DrawRect(left, top, width, height, fill);
                }
            }
        );
}
