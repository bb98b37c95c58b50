namespace Content.Widgets;

static class WidgetGallery
{
    [Scene("WidgetGallery")]
    static IEnumerable<SceneObject> Build()
    {
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        var back = new SceneObject("Back");
        back.Add<Rect>(r => (r.AnchorMax, r.AnchorMin, r.SizeDelta) = (Vector2.One, default, default));
        back.Add<Image>(i => i.Color = "2FB3A3");
        back.SetParent(canvas, false);
        var text = new SceneObject("Text");
        text.Add<Rect>(r => r.SizeDelta = new(900, 300));
        text.Add<Label>(l => (l.Text, l.Size, l.Outline, l.Dance) = ("Caught <color=#FFE07A>red</color> handed!\nThe quick brown fox jumps over the lazy dog", 90, "86202F", 1));
        text.SetParent(canvas, false);
        return [canvas];
    }
}
