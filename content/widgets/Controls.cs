namespace Content.Widgets;

/// <summary>A button with a label that the game changes, such as a price or the reward for an ad.</summary>
sealed record Labelled(Button Button, Label Label)
{
    public SceneObject Object => Button.Object;
}

/// <summary>Shorthand for controls that are made of several widgets.</summary>
static class Controls
{
    /// <summary>A button that shows what something costs, in coins or in another currency.</summary>
    /// <param name="says">The text in front of the price, such as "Buy"; can be empty.</param>
    public static Labelled PriceButton(
        this SceneObject parent,
        string says,
        Picture currency,
        int price,
        float x,
        float y,
        float width,
        float height,
        Key key,
        params Call[] clicked
    )
    {
        var tone = Tone.Honey;
        var button = parent.Press(says == "" ? "Buy" : says, tone, x, y, width, height, key, clicked);
        button.MustBeSeen = true;
        var size = MathF.Min(height * 0.48f, 60);
        var left = -width / 2 + height * 0.2f;
        if (says != "")
        {
            var room = MathF.Min(width * 0.46f, new Label { Text = says, Size = size }.TextWidth * 1.1f + 20);
            button.Object.Word(says, tone, size, left + room / 2 + 8, 2, room, height);
            left += room + 12;
        }
        var sticker = height * 0.72f;
        button.Object.Show("Currency", currency, left + sticker / 2, 0, sticker, sticker);
        left += sticker;
        var rest = width / 2 - height * 0.2f - left;
        return new(button, button.Object.Word(price.ToString(), tone, size, left + rest / 2, 2, rest, height));
    }

    /// <summary>A button that gives something for watching an ad; the little screen on it says so.</summary>
    /// <param name="key">V or none. No game is played with V, so nobody starts an ad by accident.</param>
    public static Labelled AdButton(
        this SceneObject parent,
        string says,
        float x,
        float y,
        float width,
        float height,
        Key key,
        params Call[] clicked
    )
    {
        if (key is not (Key.V or Key.None))
            throw new ArgumentException(
                $"A player who presses {key} for something else would start the ad \"{says}\". Give the ad the key V."
            );
        var button = parent.Press(says, Tone.Mint, x, y, width, height, key, clicked);
        button.MustBeSeen = true;
        var sticker = MathF.Min(height * 0.86f, 104);
        button.Object.Show("Ad", Stickers.Ad, -width / 2 + sticker / 2 + height * 0.14f, 2, sticker, sticker);
        var word = button.Object.Word(
            says,
            Tone.Mint,
            MathF.Min(height * 0.42f, 56),
            sticker / 2,
            2,
            width - sticker - height * 0.4f,
            height
        );
        return new(button, word);
    }

    /// <summary>A button that skips a film, for players who have seen it before. Hidden at first.</summary>
    public static SceneObject SkipButton(this SceneObject sheet, params Call[] skips)
    {
        var skip = sheet.Press("Skip", Tone.Plum, 800, -460, 220, 88, Key.Enter, skips).Object;
        skip.Word("Skip", Tone.Plum, 40, -28, 2, 130, 80);
        skip.Show("Sign", Signs.Of("skip", Tone.Plum), 62, 0, 96, 96);
        return skip.Keeps(1, -1).Hidden();
    }

    /// <summary>A button beside the crosshair that says what the E key does at the moment.</summary>
    /// <param name="room">The width available to the text.</param>
    public static Labelled UseButton(this SceneObject parent, string says, float room) =>
        parent.KeyButton(says, Tone.Mint, Key.E, 85, 20, room);

    /// <summary>
    /// A button with its key in front of its words.
    /// It begins at <paramref name="left"/>, and is as wide as the key and the words together.
    /// </summary>
    public static Labelled KeyButton(
        this SceneObject parent,
        string says,
        Tone tone,
        Key key,
        float left,
        float y,
        float room,
        params Call[] clicked
    )
    {
        var width = room + 90;
        var button = parent.Press(says, tone, left + width / 2, y, width, 78, Key.None, clicked);
        button.Key = key;
        button.Object.Area("Key", 39 - width / 2, 2, 52, 48).Add<KeyCap>();
        button.Object.Add<StaysUncovered>();
        return new(button, button.Object.Word(says, tone, 40, 32, 3, room, 70));
    }

    /// <summary>Adds a plus button to the right end of a <see cref="Sheets.Counter"/>, for getting more of what it counts.</summary>
    public static Button Plus(this Label counter, params Call[] clicked)
    {
        const float Size = 46;
        var capsule = counter.Object.Parent!;
        var amount = counter.Get<Rect>()!;
        amount.SizeDelta -= new Vector2(Size - 10, 0);
        amount.AnchoredPosition -= new Vector2(Size / 2 - 5, 0);
        var x = capsule.Get<Rect>()!.SizeDelta.X / 2 - Size / 2 - 10;
        var plus = capsule.Sign("More " + capsule.Name, "plus", Tone.Mint, x, 3, Size, Key.None, clicked);
        plus.Get<Tile>()!.Rim = 0;
        plus.Get<Tile>()!.Lip = 6;
        return plus;
    }

    /// <summary>Tabs side by side, each of which shows its page and hides the others. The first page is open to begin with.</summary>
    /// <remarks>
    /// <paramref name="y"/> is the upper edge of the panel that they belong to.
    /// Add them before that panel, so that they stick out from behind it.
    /// </remarks>
    public static Button[] Tabs(
        this SceneObject parent,
        float x,
        float y,
        float width,
        params (string Name, Picture? Picture, SceneObject Page)[] tabs
    )
    {
        const float Height = 110,
            Hidden = 26,
            Gap = 18;
        var wide = width / tabs.Length - Gap;
        // If a tab is hidden, those to its right move left to close the gap.
        var row = parent.Area("Tabs", x, y + Height / 2 - Hidden, width - Gap, Height);
        row.Add(new Arrange { Gap = Gap, Align = new(0, 0.5f) });
        return [.. tabs.Select((tab, index) => Tab(tab.Name, tab.Picture, tab.Page, index))];

        Button Tab(string name, Picture? picture, SceneObject page, int index)
        {
            page.Active = index == 0;
            Call[] turns = [.. tabs.Where(t => t.Page != page).Select(t => Call.Switch(t.Page, false)), Call.Switch(page, true)];
            var tab = row.Press(name, Tone.Plum, 0, 0, wide, Height, Key.None, turns);
            var sticker = picture == null ? 0 : 72;
            if (picture != null)
                tab.Object.Show("Picture", picture, -wide / 2 + 46, Hidden / 2, sticker, sticker);
            var word = tab.Object.Word(name, Tone.Plum, 38, sticker / 2, Hidden / 2, wide - sticker - 28, 70);
            tab.Object.Add(new TabFace { Page = page, Word = word });
            return tab;
        }
    }

    /// <summary>A switch. While it is on, its knob is on the right and its background is mint.</summary>
    public static Toggle Toggle(this SceneObject parent, string name, float x, float y, params Call[] changed)
    {
        const float Width = 130,
            Height = 60;
        var area = parent.Area(name, x, y, Width, Height);
        area.Add<Capsule>();
        area.Show("Off", Round.Disc, -34, 0, 62, 62);
        var on = area.Area("On", 0, 0, Width, Height);
        on.Add(new Capsule { Fill = Tone.Mint.Face, HasEdge = false });
        on.Show("Tick", Signs.Of("tick"), -28, 0, 60, 60);
        on.Show("Knob", Round.Disc, 34, 0, 62, 62);
        return area.Add(new Toggle { OnChanged = new(changed) });
    }

    /// <summary>A bar that fills from the left. Its image's <see cref="Image.FillAmount"/> says how far.</summary>
    public static Image Bar(this SceneObject parent, string name, float x, float y, int width, int height = 40, Tone? tone = null)
    {
        tone ??= Tone.Honey;
        var bar = parent.Area(name, x, y, width, height);
        bar.Add(new Capsule { TakesPointer = false });
        var filling = new Picture(
            "filling",
            width,
            height,
            canvas => canvas.Pillow(Brush.Fall(0, height, tone.Light, tone.Face, 0.7f), 3, 3, width - 6, height - 6, height / 2f, 0)
        );
        var fill = bar.Show("Fill", filling, 0, 0, width, height);
        fill.Fill = FillKind.Across;
        return fill;
    }

    /// <summary>A number or a short word on a small patch of clay, to stick on a corner. The patch is the label's parent.</summary>
    public static Label Badge(this SceneObject parent, string text, Tone tone, float x, float y, float width = 52, float height = 48)
    {
        var patch = parent.Area("Badge", x, y, width, height);
        patch.Add(
            new Tile
            {
                Tone = tone,
                Lip = 4,
                Rim = 4,
                Corner = height / 2,
                TakesPointer = false,
            }
        );
        return patch.Word(text, tone, height * 0.62f, 0, 1, width - 12, height);
    }
}
