/*
 * Builds the shop where things for the school bag are bought with coins. The card on the left is
 * run by PantryCard, which shows one thing and buys it; the cupboard beside it gets a shelf for
 * every four goods in the catalog, with an InventoryMenuCell for each good. Scene adds a good's
 * cell and its text in the same step, because PantryCard looks both up by one index.
 */
using Content.Scenes;
using Gloomhall_5;

namespace Content.Menus;

/// <summary>The scene that sells the things a prankster keeps in his school bag.</summary>
static class Pantry
{
    const int OnAShelf = 4;

    [Scene("MenuStore")]
    static IEnumerable<SceneObject> Scene()
    {
        var sheet = Sheets.Sheet("Pantry");
        Backdrop.Add(sheet);
        sheet.Title("The pantry", Call.To(sheet.Add<MenuStoreHandler>(), h => h.OnBackBtnPressed()));
        sheet.Purse();

        var (card, picture, name, says) = Cupboard.AddCard(sheet, null, "", "");
        var shown = card.Add(
            new PantryCard
            {
                Picture = picture,
                Title = name,
                Says = says,
            }
        );
        // Set only now because the button's call needs the finished component. The 0 is replaced
        // when PantryCard first shows a thing.
        shown.Price = card.PriceButton("Buy", Stickers.Coin, 0, 0, -298, 420, 118, Key.Enter, Call.To(shown, s => s.Buy())).Label;

        var shelves = Cupboard.Add(sheet, top: 360).List("Shelves", -14, 0, 1150, 770, gap: 16);
        shelves.Get<Arrange>()!.Padding = new(0, 10, 0, 10);
        shelves.Add<StockInventoyMenu>();
        foreach (var row in Items.Catalog.Goods.Chunk(OnAShelf))
        {
            var shelf = shelves.AddShelf(0, Cupboard.ShelfWidth - 24);
            foreach (var (place, good) in row.Index())
            {
                var choose = Call.To(shown, s => s.Choose(shown.Cells.Count));
                // Centres a full shelf: places 0 to 3 stand at x = -408, -136, 136 and 408. A
                // shorter last row keeps these places and fills up from the left.
                shown.Cells.Add(Cell(shelf, good.Item, (place - (OnAShelf - 1) / 2f) * Cupboard.GoodWidth, choose));
                shown.Texts.Add(good.Says);
            }
        }
        var back = Screens.BackKey.For(MenuStates.INVENTORY_STORE, (MenuStates.IAP_STORE, MenuStates.INVENTORY_STORE));
        return [.. Lasting.Things(), LevelSounds.Effects(), back, sheet, StoreScreen.Build()];
    }

    static InventoryMenuCell Cell(SceneObject shelf, ItemName item, float x, Call choose)
    {
        var place = shelf.Area(item + " cell", x, 0, 0, 0);
        // Repeats the measures of Cupboard.Good, so the endless version stands exactly where the
        // one for sale does. It has no button, so it can't be chosen.
        var endless = place.Area("Endless", 0, 0, 0, 0).Hidden();
        endless.Show("Thing", MenuStickers.Item(item), 0, Cupboard.Standing + 92, 200, 200);
        endless.Card("Tag", 0, Cupboard.Standing - 46, 186, 64, Tone.Mint).Word("∞", Tone.Mint, 60, 0, 3, 160, 60);

        var (button, picture, price) = place.Good(item.ToString(), null, 0, Stickers.Coin, "", choose);
        var badge = button.Object.Show("Owned", null, 92, Cupboard.Standing + 36, 62, 62);
        return place.Add(
            new InventoryMenuCell
            {
                cellItem = item,
                cellBtn = button,
                cellItemImage = picture,
                itemPrice = price,
                itemName = place.Word("", Tone.Wood, 26, 0, Cupboard.ShelfHeight / 2 - 24, Cupboard.GoodWidth - 20, 36),
                itemAmountBG = badge,
                redImage = Round.NoneOwned,
                greenImage = Round.SomeOwned,
                previousItemQuantity = badge.Object.Word("0", Tone.Plum, 32, 0, 1, 48, 50),
                infiniteSign = endless,
            }
        );
    }
}
