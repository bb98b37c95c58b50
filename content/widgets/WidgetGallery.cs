namespace Content.Widgets;

/// <summary>All widgets of the kit on one sheet, to look at them.</summary>
static class WidgetGallery
{
    [Scene("WidgetGallery")]
    static IEnumerable<SceneObject> Build()
    {
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        Put("Back", 0, 0, 1920, 1080).Add<Image>(i => i.Color = "35A79F");

        Tone[] tones = [Tone.Honey, Tone.Tomato, Tone.Mint, Tone.Plum, Tone.Sky, Tone.Cream, Tone.Locked, Tone.Wood];
        for (var i = 0; i < tones.Length; i++)
        {
            var tone = tones[i];
            Put("Tile", 60 + i * 220, 60, 180, 120).Add<Tile>(t => (t.Tone, t.Glows) = (tone, i == 0));
        }
        string[] signs = ["pause", "play", "back", "home", "again", "tick", "plus", "cross", "bolt", "eye", "feet", "bulb", "down", "up", "low", "stand", "crouch", "jump",
            "hand", "gear", "sound", "music", "skip", "camera", "lock", "cart", "mouse"];
        for (var i = 0; i < signs.Length; i++)
        {
            var at = Put("Sign", 60 + i % 14 * 130, 260 + i / 14 * 140, 100, 100);
            at.Add<Tile>(t => t.Tone = Tone.Plum);
            at.Add<Image>(p => p.Picture = Signs.Of(signs[i], Tone.Plum));
        }
        Picture[] stickers = [Stickers.Star, Stickers.NoStar, Stickers.Coin, Stickers.Bulb, Stickers.Can, Stickers.Lock, Stickers.Ticket, Stickers.Gift, Stickers.Bolt];
        for (var i = 0; i < stickers.Length; i++) Put("Sticker", 60 + i * 200, 560, 180, 180).Add<Image>(p => p.Picture = stickers[i]);
        Put("Key", 60, 800, 60, 56).Add<KeyCap>(k => k.Says = "E");
        Put("Key", 160, 800, 120, 56).Add<KeyCap>(k => k.Says = "Enter");
        return [canvas];

        SceneObject Put(string name, float left, float top, float width, float height)
        {
            var made = new SceneObject(name);
            made.Add<Rect>(r => (r.AnchorMin, r.AnchorMax, r.Pivot, r.AnchoredPosition, r.SizeDelta) = (new(0, 1), new(0, 1), new(0, 1), new(left, -top), new(width, height)));
            made.SetParent(canvas, false);
            return made;
        }
    }
}
