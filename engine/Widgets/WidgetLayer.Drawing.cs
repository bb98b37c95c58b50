using System.Numerics;

namespace Engine;

/// Draws the widgets. Their pictures are painted once, kept in shared textures, and drawn as rectangles aligned to whole pixels.
public static partial class WidgetLayer
{
    /// A widget that turned or grew is repainted, to be sharp again, after it has been still for this many frames.
    const int RestsAfter = 6;

    static Batch? batch;
    static (int Width, int Height) drawnFor;

    /// <summary>Draws all widgets over the picture. <paramref name="share"/> is how far the
    /// frame is between the previous game step (0) and the latest one (1).</summary>
    public static void Draw(float share = 1)
    {
        if (drawnFor != (Screen.Width, Screen.Height))
        {
            drawnFor = (Screen.Width, Screen.Height);
            Sprites.GiveUpAll();
            Arrange();
        }
        Pose(share);
        var all = Nodes;
        foreach (var each in shown)
            if (IsSeen(each, all, share) && !each.Widget!.IsPlain)
                FindSprite(each.Widget, all[each.Node]);
        Sprites.PaintWishes();

        batch ??= new();
        batch.Begin();
        foreach (var each in shown)
            if (IsSeen(each, all, share))
                Draw(each.Widget!, all[each.Node], share);
        batch.Draw(Screen.Width, Screen.Height);
        Sprites.GiveUpOld();
    }

    /// <summary>Called when the window closes; the next window starts from scratch.</summary>
    internal static void Forget()
    {
        Sprites.GiveUpAll();
        Pages.Forget();
        batch = null;
        drawnFor = default;
    }

    static bool IsSeen(in Shown each, Span<Node> all, float share)
    {
        ref var node = ref all[each.Node];
        return each.Widget is { IsRunning: true } widget
            && node.Alpha * widget.TintAt(share).W > 0.002f
            && node.Area.Size is { X: > 0, Y: > 0 }
            && MathF.Abs(node.ToPixel.GetDeterminant()) > 1e-6f;
    }

    /// <summary>Finds the painted picture of a widget, or has it painted. While the widget
    /// turns or grows, its last picture is turned or stretched instead.</summary>
    static void FindSprite(Widget widget, in Node node)
    {
        ref var drawn = ref widget.Drawn;
        var look = widget.Look;
        var size = node.Area.Size;
        var turned = new Turned(node.ToPixel);
        drawn.RestsFor = turned == drawn.Turned ? drawn.RestsFor + 1 : 0;
        drawn.Turned = turned;

        var isSame = drawn.Sprite is { IsGone: false } && drawn.Key.Look == look && drawn.Key.Size == size;
        if (isSame && (drawn.Key.As == turned || drawn.RestsFor < RestsAfter))
            return;

        var isMoving = drawn.RestsFor < RestsAfter && node.Moves;
        var wanted = isMoving ? Turned.Upright(node.Sheet.Scale) : turned;
        drawn.Key = new(widget.GetType(), look, size, wanted);
        drawn.Sprite = Sprites.Find(drawn.Key);
        if (drawn.Sprite == null)
            Sprites.Wish(drawn.Key, widget);
    }

    static void Draw(Widget widget, in Node node, float share)
    {
        var tint = widget.TintAt(share);
        var alpha = tint.W * node.Alpha;
        var color = new Vector4(tint.X * alpha, tint.Y * alpha, tint.Z * alpha, alpha);
        if (widget.IsPlain)
        {
            DrawPlain(node, color, widget.Live ?? Textures.White);
            return;
        }
        ref var drawn = ref widget.Drawn;
        if ((drawn.Sprite ??= Sprites.Find(drawn.Key)) is not { } sprite)
            return;
        sprite.UsedAt = Time.ExactReal;
        if (sprite.IsEmpty)
            return;

        // The widget's top left corner in the window.
        var corner = Vector2.Transform(new Vector2(0, node.Area.Size.Y) - node.Area.Pivot * node.Area.Size, node.ToPixel);
        var inset = 0f;
        var toWindow = Matrix3x2.Identity;
        if (drawn.Key.As == drawn.Turned)
            corner = new(MathF.Round(corner.X), MathF.Round(corner.Y));
        else if (Matrix3x2.Invert(drawn.Key.As.Matrix, out var back))
        {
            toWindow = back * drawn.Turned.Matrix;
            // A picture that isn't aligned to whole pixels is cut off in the middle of its
            // transparent border, so that its neighbours on the shared texture don't show.
            inset = 0.5f;
        }
        toWindow.Translation = corner;

        var cut = new Cut(sprite, inset, toWindow, color, node.Clip);
        if (!drawn.Key.As.IsUpright || !widget.DrawParts(cut, node.Area.Size, share))
            cut.Whole();
    }

    static void DrawPlain(in Node node, Vector4 color, Texture texture)
    {
        Vector2 low = -node.Area.Pivot * node.Area.Size,
            high = low + node.Area.Size;
        float right = texture.Width,
            foot = texture.Height;
        Span<Batch.Corner> corners =
        [
            At(low, new(0, foot), node),
            At(new(high.X, low.Y), new(right, foot), node),
            At(high, new(right, 0), node),
            At(new(low.X, high.Y), default, node),
        ];
        batch!.Add(texture, corners, color, node.Clip);

        static Batch.Corner At(Vector2 corner, Vector2 onTexture, in Node node) => new(Vector2.Transform(corner, node.ToPixel), onTexture);
    }

    /// <summary>Draws parts of a widget's painted picture.</summary>
    internal readonly ref struct Cut(Sprite sprite, float inset, Matrix3x2 toWindow, Vector4 color, PixelBox clip)
    {
        readonly PixelBox clip = clip;

        /// Only the area between these corners is drawn. The rest of the texture belongs to other pictures.
        readonly Vector2 first = sprite.From + new Vector2(inset),
            last = sprite.From + new Vector2(sprite.On.Width, sprite.On.Height) - new Vector2(inset);

        public void Whole() => Box(first, last);

        /// <summary>Draws the part between two corners, in the widget's units from its top left corner.
        /// An infinite coordinate extends to the edge of the painted picture.</summary>
        public void Units(Vector2 from, Vector2 to)
        {
            var scale = new Vector2(sprite.As.Right.X, sprite.As.Down.Y);
            Box(Vector2.Clamp(from * scale, first, last), Vector2.Clamp(to * scale, first, last));
        }

        /// <summary>Draws the part between two corners, in pixels from the widget's top left corner.</summary>
        void Box(Vector2 from, Vector2 to)
        {
            if (to.X <= from.X || to.Y <= from.Y)
                return;
            Shape([from, new(to.X, from.Y), to, new(from.X, to.Y)]);
        }

        /// <summary>Draws a narrow wedge from a point inside the widget outwards between two directions, in the widget's units.</summary>
        public void Wedge(Vector2 tip, Vector2 from, Vector2 to)
        {
            var start = sprite.As.Apply(tip);
            Shape([start, Rim(start, sprite.As.Apply(from)), Rim(start, sprite.As.Apply(to))]);
        }

        /// Returns where a ray leaves the painted picture.
        Vector2 Rim(Vector2 start, Vector2 way)
        {
            var room = new Vector2(way.X < 0 ? first.X : last.X, way.Y < 0 ? first.Y : last.Y) - start;
            var steps = Vector2.Abs(room / way);
            return start + way * MathF.Min(steps.X, steps.Y);
        }

        void Shape(ReadOnlySpan<Vector2> points)
        {
            Span<Batch.Corner> corners = stackalloc Batch.Corner[points.Length];
            var onPage = new Vector2(sprite.On.Left, sprite.On.Top) - sprite.From;
            for (var i = 0; i < points.Length; i++)
                corners[i] = new(Vector2.Transform(points[i], toWindow), points[i] + onPage);
            batch!.Add(sprite.On.Page!.Texture, corners, color, clip);
        }
    }
}
