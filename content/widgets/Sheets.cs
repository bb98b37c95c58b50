namespace Content.Widgets;

/// <summary>
/// Shorthand for building screens.
/// Positions are relative to the centre of the parent, y upwards, in units of a window of 1920 x 1080.
/// </summary>
static class Sheets
{
    /// <summary>A sheet over the whole window.</summary>
    public static SceneObject Sheet(string name, SheetLayer layer = SheetLayer.Screen)
    {
        var sheet = new SceneObject(name);
        return sheet.On(layer);
    }

    /// <summary>
    /// A sheet for modes that are played in an upright window: 1080 wide and 1920 high.
    /// Everything on it, even dialogs, is measured in those units.
    /// </summary>
    public static SceneObject Portrait(string name, SheetLayer layer = SheetLayer.Screen)
    {
        var sheet = Sheet(name, layer);
        sheet.Get<Canvas>()!.Reference = new(1080, 1920);
        return sheet;
    }

    /// <summary>Lifts a part of a sheet onto another layer. Nothing on the layer of effects can be pressed.</summary>
    public static SceneObject On(this SceneObject area, SheetLayer layer)
    {
        area.Add(new Canvas { Order = (int)layer, TakesPointer = layer != SheetLayer.Effects });
        return area;
    }

    public static SceneObject Area(this SceneObject parent, string name, float x, float y, float width, float height)
    {
        var area = new SceneObject(name);
        area.Add(new Rect { AnchoredPosition = new(x, y), SizeDelta = new(width, height) });
        area.Under(parent);
        return area;
    }

    /// <summary>
    /// Keeps an area at a fixed distance from an edge or corner, whatever the shape of the window.
    /// -1 is the left or bottom edge, 1 the right or top one.
    /// </summary>
    public static SceneObject Keeps(this SceneObject area, float across, float up)
    {
        var rect = area.Get<Rect>()!;
        var room = Room(area.Parent);
        var edge = new Vector2(across, up);
        rect.AnchoredPosition -= edge * room / 2;
        rect.AnchorMin = rect.AnchorMax = (edge + Vector2.One) / 2;
        return area;
    }

    /// <summary>The size of an area in a window of the reference size.</summary>
    static Vector2 Room(SceneObject? area) =>
        area?.Parent != null && area.Get<Rect>() is { } rect
            ? (rect.AnchorMax - rect.AnchorMin) * Room(area.Parent) + rect.SizeDelta
            : area?.Get<Canvas>()?.Reference ?? default;

    /// <summary>An area that covers its parent, whatever its size.</summary>
    public static SceneObject Whole(this SceneObject parent, string name)
    {
        var area = parent.Area(name, 0, 0, 0, 0);
        area.Get<Rect>()!.AnchorMin = Vector2.Zero;
        area.Get<Rect>()!.AnchorMax = Vector2.One;
        return area;
    }

    public static SceneObject Cover(this SceneObject parent, string name, Color color)
    {
        var area = parent.Whole(name);
        area.Add(new Image { Color = color });
        return area;
    }

    // -- paper

    /// <summary>A page of an exercise book on its coloured cover.</summary>
    public static SceneObject Panel(
        this SceneObject parent,
        string name,
        float x,
        float y,
        float width,
        float height,
        Tone? cover = null,
        bool holes = false
    )
    {
        var panel = parent.Area(name, x, y, width, height);
        panel.Add(new Page { Cover = cover ?? Tone.Plum, HasHoles = holes });
        return panel;
    }

    /// <summary>A loose strip of paper, held by two pieces of tape.</summary>
    public static SceneObject Strip(this SceneObject parent, string name, float x, float y, float width, float height)
    {
        var strip = parent.Area(name, x, y, width, height);
        strip.Add<Strip>();
        return strip;
    }

    // -- text and pictures

    /// <summary>Plain text, like ink on paper.</summary>
    public static Label Text(this SceneObject parent, string text, float size, float x, float y, float width, float height)
    {
        var area = parent.Area(text.Length > 0 ? text : "Text", x, y, width, height);
        return area.Add(
            new Label
            {
                Text = text,
                Size = size,
                Color = Tone.Ink,
            }
        );
    }

    /// <summary>Fat letters with an outline, as if stuck on by a child.</summary>
    public static Label Heading(
        this SceneObject parent,
        string text,
        float size,
        float x,
        float y,
        float width,
        float height,
        Tone? on = null
    )
    {
        var label = parent.Text(text, size, x, y, width, height);
        label.Color = "FFFFFF";
        label.Foot = "FFF0D6";
        label.Outline = (on ?? Tone.Tomato).Deep;
        label.Weight = 0.08f;
        label.Dance = 1;
        return label;
    }

    public static Image Show(this SceneObject parent, string name, Picture? picture, float x, float y, float width, float height)
    {
        var area = parent.Area(name, x, y, width, height);
        return area.Add(new Image { Picture = picture, TakesPointer = false });
    }

    // -- buttons

    /// <summary>A clay button with a word on it. A screen's main button is honey-coloured, and its key is Enter.</summary>
    public static Button Button(
        this SceneObject parent,
        string text,
        Tone tone,
        float x,
        float y,
        float width,
        float height,
        Key key,
        params Call[] clicked
    )
    {
        var button = parent.Press(text, tone, x, y, width, height, key, clicked);
        button.Object.Word(text, tone, MathF.Min(height * 0.42f, 70), 0, 0, width - 40, height);
        return button;
    }

    /// <summary>A square button with a sign on it.</summary>
    public static Button Sign(
        this SceneObject parent,
        string name,
        string sign,
        Tone tone,
        float x,
        float y,
        float size,
        Key key,
        params Call[] clicked
    )
    {
        var button = parent.Press(name, tone, x, y, size, size, key, clicked);
        button.Object.Add(new Image { Picture = Signs.Of(sign, tone) });
        return button;
    }

    /// <summary>A clay button with nothing on it but its key.</summary>
    public static Button Press(
        this SceneObject parent,
        string name,
        Tone tone,
        float x,
        float y,
        float width,
        float height,
        Key key,
        params Call[] clicked
    )
    {
        var area = parent.Area(name, x, y, width, height);
        var lip = Math.Clamp(height * 0.11f, 9, 18);
        area.Add(new Tile { Tone = tone, Lip = lip });
        var button = area.Add(
            new Button
            {
                OnClick = new(clicked),
                Key = key,
                Sinks = lip - 3,
            }
        );
        if (key != Key.None)
            area.Cap(key.Cap());
        return button;
    }

    /// <summary>Puts the cap of a key on a lower corner of the thing that the key presses.</summary>
    public static void Cap(this SceneObject area, string key, float size = 42, bool left = false)
    {
        var room = area.Get<Rect>()!.SizeDelta;
        var wide = KeyCap.WidthOf(key, size);
        area.Area("Key", (room.X / 2 - wide * 0.36f) * (left ? -1 : 1), -room.Y / 2, wide, size).Add(new KeyCap { Says = key });
    }

    /// <summary>Gives a small button its key, with a cap that leaves the sign on the button visible.</summary>
    public static Button PressedBy(this Button button, Key key)
    {
        button.Key = key;
        button.Object.Cap(key.Cap(), 30);
        return button;
    }

    /// <summary>A dark capsule that says how much of something the player has, with a picture of it on the left.</summary>
    public static Label Counter(this SceneObject parent, string name, Picture picture, float x, float y, float width = 210)
    {
        const float Height = 66,
            Size = 98;
        var area = parent.Area(name, x, y, width, Height);
        area.Add<Capsule>();
        area.Show("Picture", picture, -width / 2 + 22, 0, Size, Size);
        var amount = area.Text("0", 42, 27, 0, width - 90, Height);
        amount.Color = Tone.Chalk;
        amount.Wraps = false;
        amount.Smallest = 0.3f;
        return amount;
    }

    /// <summary>A slider: a knob on a honey bar.</summary>
    public static Slider Slider(this SceneObject parent, string name, float x, float y, float width, float min, float max)
    {
        const float Height = 40;
        var bar = parent.Area(name, x, y, width, Height);
        bar.Add<Capsule>();
        var fill = bar.Area("Fill", 0, 0, 0, 0);
        fill.Get<Rect>()!.AnchorMin = Vector2.Zero;
        fill.Get<Rect>()!.AnchorMax = Vector2.One;
        fill.Add(new Capsule { Fill = Tone.Honey.Face, HasEdge = false });
        bar.Area("Knob", -width / 2, 0, 92, 92).Keeps(-1, 0).Add<Knob>();
        return bar.Add(new Slider { Min = min, Max = max });
    }

    /// <summary>A word in the style that suits a clay button or tile.</summary>
    public static Label Word(this SceneObject parent, string text, Tone on, float size, float x, float y, float width, float height)
    {
        var word = parent.Text(text, size, x, y, width, height);
        word.Color = Tone.Chalk;
        word.Outline = on.Deep;
        word.OutlineWidth = 0.07f;
        word.Weight = 0.07f;
        word.Wraps = false;
        return word;
    }
}
