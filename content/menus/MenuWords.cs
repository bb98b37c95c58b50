namespace Content.Menus;

/// <summary>What the menus' screens have in common.</summary>
static class MenuWords
{
    /// <summary>The y position of the row with the back button, the title and the counters.</summary>
    public const float Top = 464;

    /// <summary>The back button and the screen's name, in the upper left corner.</summary>
    public static Button Title(this SceneObject sheet, string title, params Call[] back)
    {
        var heading = sheet.Heading(title, 92, -450, Top, 680, 130);
        heading.Align = TextAlign.Left;
        heading.Wraps = false;
        heading.Object.Keeps(-1, 1);
        var button = sheet.Sign("Back", "back", Tone.Plum, -874, Top - 4, 92, Key.Escape, back);
        button.Object.Keeps(-1, 1);
        return button;
    }

    /// <summary>Coins and stars in the upper right corner, each with a button that opens the store.</summary>
    public static MenuHeadeHandler Purse(this SceneObject sheet, float right = 920)
    {
        var strip = sheet.Area("Purse", right - 285, Top, 570, 90).Keeps(1, 1);
        var header = strip.Add<MenuHeadeHandler>();
        header.coinsText = strip.Counter("Coins", Stickers.Coin, -140, 0, 290);
        header.coinsText.Plus(Call.To(header, h => h.ShowCoinsMenu()));
        header.starsText = strip.Counter("Stars", Stickers.Star, 170, 0, 230);
        header.starsText.Plus(Call.To(header, h => h.ShowStarsMenu()));
        return header;
    }

    /// <summary>A thing in a burst of light, on a card.</summary>
    public static Image Showpiece(
        this SceneObject parent,
        Picture? picture,
        float x,
        float y,
        float width,
        float height,
        Tone? light = null
    )
    {
        var frame = parent.Area("Showpiece", x, y, width, height);
        frame.Add(new Sunburst { Tone = light ?? Tone.Honey });
        var size = MathF.Min(width, height) * 0.9f;
        var piece = frame.Show("Piece", picture, 0, 0, size, size);
        piece.Object.Add(new Bobs { By = 5, TimesASecond = 0.4f });
        return piece;
    }

    /// <summary>A button with a picture above its name, and its keyboard key shown in the upper left corner.</summary>
    public static SceneObject PictureTile(
        this SceneObject parent,
        string name,
        Picture picture,
        Tone tone,
        float x,
        float y,
        float width,
        float height,
        Key key,
        Call pressed
    )
    {
        var button = parent.Press(name, tone, x, y, width, height, Key.None, pressed);
        button.Key = key;
        var tile = button.Object;
        tile.Get<Tile>()!.Corner = 36;
        var size = height * 0.8f;
        tile.Show("Picture", picture, 0, height * 0.13f, size, size).Object.Add(new Lifts { Button = button });
        tile.Word(name, tone, 29, 0, -height / 2 + 26, width - 16, 40);
        tile.Area("Key", -width / 2 + 4, height / 2 - 4, 38, 38).Add<KeyCap>();
        return tile;
    }

    /// <summary>Adds a question to a dialog, with its two answers. Escape says no.</summary>
    public static void Ask(this Dialog dialog, string question, string yes, Call agreed, string no, Call refused)
    {
        dialog.Page.Text(question, 44, 0, 20, 780, 120);
        dialog.Page.Button(no, Tone.Plum, -200, -140, 320, 112, Key.Escape, refused);
        dialog.Page.Button(yes, Tone.Honey, 200, -140, 320, 112, Key.Enter, agreed);
    }

    /// <summary>Adds the button that enters the mode advertised on a page. Entering can be free, or cost coins or an ad.</summary>
    /// <param name="free">The button's key while the mode is free.</param>
    /// <param name="enter">Enters the mode for free or for an ad.</param>
    public static void WayIn(
        this SceneObject page,
        SceneNames mode,
        string says,
        float x,
        float y,
        float width,
        Key free,
        Call enter,
        Call pay
    )
    {
        const float Height = 124;
        var way = page.Area("Way in", x, y, 0, 0);
        var forCoins = way.Button($"{says}: {WaysIn.Fee} coins", Tone.Mint, 0, 0, width, Height, Key.V, pay);
        forCoins.MustBeSeen = true;
        way.Add(
            new ModeOffer
            {
                mode = mode,
                forFree = way.Button(says, Tone.Mint, 0, 0, width, Height, free, enter).Object.Hidden(),
                forCoins = forCoins.Object.Hidden(),
                forAd = way.AdButton(says, 0, 0, width, Height, Key.V, enter).Object.Hidden(),
            }
        );
    }

    /// <summary>Coins or stars that wait in a ring, hidden, until they fly off one after another.</summary>
    public static CoinsAnimation[] Flyers(this SceneObject parent, Picture picture, int count, float spread) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(i =>
                    parent
                        .Show("Flyer", picture, MathF.Sin(i * 2.4f) * spread, MathF.Cos(i * 2.4f) * spread, 100, 100)
                        .Object.Hidden()
                        .Add(
                            new CoinsAnimation
                            {
                                isStar = true,
                                time = 0.7f,
                                Delay = 0.1f + i * 0.07f,
                            }
                        )
                ),
        ];

    /// <summary>Nine copies of a picture, ready to fly in front of everything else.</summary>
    public static StarsEffect Burst(this SceneObject sheet, Picture picture)
    {
        var burst = sheet.Area("Burst", 0, 0, 0, 0).On(SheetLayer.Effects).Hidden();
        return burst.Add(new StarsEffect { stars = burst.Flyers(picture, count: 9, spread: 70) });
    }

    /// <summary>A cream tile to write on.</summary>
    public static SceneObject Card(this SceneObject parent, string name, float x, float y, float width, float height, Tone? tone = null)
    {
        var card = parent.Area(name, x, y, width, height);
        card.Add(
            new Tile
            {
                Tone = tone ?? Tone.Cream,
                Lip = 7,
                Rim = 4,
                Corner = MathF.Min(30, height / 3),
                TakesPointer = false,
            }
        );
        return card;
    }

    public static Label Note(this SceneObject parent, string text, float size, float x, float y, float width, float height)
    {
        var note = parent.Text(text, size, x, y, width, height);
        note.Color = Tone.Cream.Deep;
        return note;
    }

    /// <summary>Makes an ad button log when an ad becomes available.</summary>
    public static Button Offers(this Labelled button, string placement)
    {
        button.Object.Add(new RadAvailableCheck { Placement = placement });
        return button.Button;
    }

    public static Label Left(this Label label)
    {
        label.Align = TextAlign.Left;
        return label;
    }

    public static SceneObject Turned(this SceneObject thing, float degrees)
    {
        thing.LocalAngles = new(0, 0, degrees);
        return thing;
    }

    public static AudioSource Source(this SceneObject on, string sound) => on.Add(new AudioSource { Clip = Clip(sound) });
}
