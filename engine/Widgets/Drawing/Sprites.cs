namespace Engine;

/// <summary>The painted pictures of all widgets. Widgets that look the same share one.
/// Pictures that haven't been seen for a while are removed.</summary>
static class Sprites
{
    const double KeptSeconds = 20;

    sealed class Wanted(SpriteKey key, Widget widget)
    {
        public readonly SpriteKey Key = key;
        public readonly Widget Widget = widget;
        public Painted? Painted;
    }

    static readonly Dictionary<SpriteKey, Sprite> known = [];
    static readonly List<Wanted> wishes = [];
    static readonly HashSet<SpriteKey> wished = [];
    static double lookedAt;

    public static Sprite? Find(in SpriteKey key) => known.GetValueOrDefault(key);

    /// <summary>Requests that a widget be painted before this frame is drawn.</summary>
    public static void Wish(in SpriteKey key, Widget widget)
    {
        if (!wished.Add(key))
            return;
        widget.Prepare();
        wishes.Add(new(key, widget));
    }

    /// <summary>Paints all requested widgets on several threads, so that a whole screen opens without a hitch.</summary>
    public static void PaintWishes()
    {
        if (wishes.Count == 0)
            return;
        if (wishes.Count == 1)
            Paint(wishes[0]);
        else
            Parallel.ForEach(wishes, Paint);
        foreach (var wish in wishes)
        {
            var painted = wish.Painted!;
            known[wish.Key] = new()
            {
                On = Pages.Put(painted),
                From = painted.From,
                As = wish.Key.As,
                UsedAt = Time.ExactReal,
            };
        }
        wishes.Clear();
        wished.Clear();
    }

    static void Paint(Wanted wish)
    {
        var widget = wish.Widget;
        var size = wish.Key.Size;
        try
        {
            wish.Painted = Painted.Of(canvas => widget.Paint(canvas, size.X, size.Y), size, widget.Margin, wish.Key.As);
        }
        catch (Exception e)
        {
            // An empty picture leaves the widget transparent, so that painting it isn't tried again in every frame.
            Log.Failure(widget, e);
            wish.Painted = new();
        }
    }

    public static void GiveUpOld()
    {
        if (Time.ExactReal >= lookedAt && Time.ExactReal < lookedAt + KeptSeconds / 4)
            return;
        lookedAt = Time.ExactReal;
        foreach (var (key, sprite) in known)
            if (sprite.UsedAt < lookedAt - KeptSeconds || sprite.UsedAt > lookedAt)
                Remove(key, sprite);
    }

    /// <summary>Removes all painted pictures. Call this when the window's size changes, because they no longer fit.</summary>
    public static void GiveUpAll()
    {
        foreach (var (key, sprite) in known)
            Remove(key, sprite);
    }

    static void Remove(in SpriteKey key, Sprite sprite)
    {
        Pages.Free(sprite.On);
        sprite.IsGone = true;
        known.Remove(key);
    }
}
