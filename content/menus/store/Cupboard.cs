namespace Content.Menus;

/// <summary>The furniture of both shops: a card that shows one thing enlarged, and a cupboard with goods on its shelves.</summary>
static class Cupboard
{
    public const float X = 290,
        Width = 1220,
        ShelfWidth = 1140,
        ShelfHeight = 330,
        GoodWidth = 272;

    /// <summary>The height at which things stand, measured from the centre of a shelf.</summary>
    public const float Standing = Shelf.Plank - ShelfHeight / 2;

    public static SceneObject Add(SceneObject parent, float top = 300)
    {
        const float Foot = -450;
        var cupboard = parent.Area("Cupboard", X, (top + Foot) / 2, Width, top - Foot);
        cupboard.Add(
            new Tile
            {
                Tone = Tone.Wood,
                Corner = 44,
                Lip = 16,
            }
        );
        return cupboard;
    }

    public static SceneObject AddShelf(this SceneObject parent, float y, float width = ShelfWidth)
    {
        var shelf = parent.Area("Shelf", 0, y, width, ShelfHeight);
        shelf.Add<Shelf>();
        return shelf;
    }

    /// <summary>The card that shows one thing enlarged, with room for one button at its foot.</summary>
    public static (SceneObject Card, Image Picture, Label Name, Label Says) AddCard(
        SceneObject parent,
        Picture? picture,
        string name,
        string says
    )
    {
        var card = parent.Panel("Card", -635, -45, 500, 790, Tone.Tomato);
        card.Get<Page>()!.Ruled = 0;
        var piece = card.Showpiece(picture, 0, 165, 448, 410);
        var title = card.Text(name, 50, 0, -82, 450, 66);
        title.Wraps = false;
        return (card, piece, title, card.Note(says, 30, 0, -165, 440, 112));
    }

    /// <summary>A thing that stands on a shelf with its tag hanging below; all of it is one button.</summary>
    public static (Button Button, Image Picture, Label Tag) Good(
        this SceneObject shelf,
        string name,
        Picture? picture,
        float x,
        Picture? currency,
        string price,
        params Call[] clicked
    )
    {
        var good = shelf.Area(name, x, 0, GoodWidth - 30, ShelfHeight - 10);
        var button = good.Add(
            new Button
            {
                OnClick = new(clicked),
                Sinks = 4,
                MustBeSeen = true,
            }
        );
        good.Show("Shadow", Round.Shadow, 0, Standing + 2, 190, 34).Stretches = true;
        var thing = good.Show("Thing", picture, 0, Standing + 92, 200, 200);
        thing.Object.Add(new Lifts { Button = button });
        var tag = good.Card("Tag", 0, Standing - 46, 186, 64);
        if (currency == null)
            return (button, thing, tag.Text(price, 34, 0, 1, 166, 60));
        tag.Show("Currency", currency, -54, 1, 58, 58);
        return (button, thing, tag.Text(price, 38, 28, 1, 106, 60));
    }
}
