/*
 * Builds interface objects through extension methods that go from parent to child. Sheet makes a
 * root with a Canvas; the other methods go through Area, which gives an object its Rect and hangs
 * it under its parent, and then add an Image, a Label or a Button. Cover, Area and Panel return
 * the new object, so more can be placed inside it, while Text and Button return the component.
 */
namespace Content.Scenes;

/// <summary>The words in which simple screens are written. Places are counted from the middle of the parent, in units of a window of 1920 x 1080.</summary>
static class Sheets
{
    static readonly Color paper = "FFF8E6", ink = "3B2440", button = "FFC233";

    /// <summary>A sheet over the whole window; higher orders lie on top.</summary>
    public static SceneObject Sheet(string name, int order = 0)
    {
        var sheet = new SceneObject(name);
        sheet.Add<Canvas>(c => c.Order = order);
        return sheet;
    }

    /// <summary>Covers its parent.</summary>
    public static SceneObject Cover(this SceneObject parent, string name, Color color)
    {
        // Once the anchors span the parent from corner to corner, the size only counts as a
        // difference from the parent's, so zero fills it.
        var area = parent.Area(name, 0, 0, 0, 0);
        area.Get<Rect>()!.AnchorMin = Vector2.Zero;
        area.Get<Rect>()!.AnchorMax = Vector2.One;
        area.Add<Image>(i => i.Color = color);
        return area;
    }

    public static SceneObject Area(this SceneObject parent, string name, float x, float y, float width, float height)
    {
        var area = new SceneObject(name);
        area.Add<Rect>(r => (r.AnchoredPosition, r.SizeDelta) = (new(x, y), new(width, height)));
        area.SetParent(parent, keepWorldPose: false);
        return area;
    }

    public static SceneObject Panel(this SceneObject parent, string name, float x, float y, float width, float height)
    {
        var panel = parent.Area(name, x, y, width, height);
        panel.Add<Image>(i => i.Color = paper);
        return panel;
    }

    public static Label Text(this SceneObject parent, string text, float size, float x, float y, float width, float height)
    {
        // An empty text can't name the object, so "Text" does.
        var area = parent.Area(text.Length > 0 ? text : "Text", x, y, width, height);
        return area.Add<Label>(l => (l.Text, l.Size, l.Color) = (text, size, ink));
    }

    public static Button Button(this SceneObject parent, string text, float x, float y, float width, float height, params Call[] clicked)
    {
        var area = parent.Area(text, x, y, width, height);
        area.Add<Image>(i => i.Color = button);
        area.Text(text, height * 0.4f, 0, 0, width * 0.9f, height * 0.9f);
        // Without any calls the list is empty, and callers can still add to OnClick later.
        return area.Add<Button>(b => b.OnClick = new(clicked));
    }
}
