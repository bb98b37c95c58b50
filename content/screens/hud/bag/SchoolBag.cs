/*
 * Builds the page of the school bag, the tray button that opens it, and the card for one item. Add
 * makes the page and its meters first, because GameplayStockInventory takes references to them,
 * and wires the closing cross last, because that calls back into the component. The cards come
 * from the template "Screens/Bag cell", which Cell supplies to the generator by name. The HUD must
 * already have its tray and tray canvas when Add runs.
 */
using Content.Menus;
using Gloomhall_5;
using static ItemName;

namespace Content.Screens;

/// <summary>The bag beside the pockets, and the page with what is in it.</summary>
static class SchoolBag
{
    /// <summary>
    /// Positions on the page count from its centre. Coins and energy share Foot, 74 above the lower
    /// edge at -420.
    /// </summary>
    const float Width = 1640,
        Height = 840,
        Foot = -346;

    public static void Add(SceneObject sheet, HUD hud)
    {
        var dialog = sheet.Dialog("School bag", "Your school bag", Width, Height, Tone.Wood, state: MenuStates.INVENTORY_STORE);
        var page = dialog.Page;
        dialog.Title.Object.Add<WarnsOfHer>();
        var coins = page.Counter("Coins", Stickers.Coin, Width / 2 - 200, Foot, 270);
        coins.Plus(dialog.Close, Call.To(hud, h => h.ShowRewardedPanel()));
        var energy = EnergyBar.Meter(
            page,
            -Width / 2 + 290,
            Foot,
            (316, 0),
            // Puts the countdown to more energy below the energy bar, because the list's scroll bar is right above it.
            -47,
            dialog.Close,
            Call.To(hud, h => h.ShowEnergyRefillOnRadPanel(true))
        );
        // During a lesson, this invisible cover lets him press only the things in the bag.
        var blocker = page.Cover("Lesson", Color.Clear).Hidden();
        // At 540 high and centred on -10, the list reaches down to -280, which leaves 66 above the
        // centre line of the meters at -346.
        var cells = page.List("Things", 0, -10, Width - 70, 540, columns: 0, gap: 28);
        var stock = dialog.Screen.Add(
            new GameplayStockInventory
            {
                accessBlocker = blocker,
                inventoryRect = cells.Parent!.Get<ScrollView>()!,
                coinText = coins,
                inventoryEnergyBar = energy,
                cellsGenerator = cells.Add(
                    new GameplayStockInventoryCellsGenerator
                    {
                        itemCellPrefab = Template("Screens/Bag cell"),
                        itemCellsToProduce = [LOCKPICK, SWEETBOX, BURGLAR_ALARM, TOMATO, STINKBOMB, BEAR_TRAP, TASER, CROWBAR],
                    }
                ),
            }
        );
        stock.closeStoreBtn = dialog.Cross(Call.To(stock, s => s.CloseGameplayInventory()), dialog.Close).Also(Key.I);
        // The close button is on the left instead of the right, because the teacher's picture is in the right corner.
        stock.closeStoreBtn.Get<Rect>()!.AnchoredPosition *= new Vector2(-1, 1);

        var tray = hud.InventoryTrayCanvas.Get<InventoryTrayCanvas>()!;
        var open = hud.InventoryTray.Press(
            "Bag",
            Tone.Wood,
            -384,
            48,
            112,
            108,
            Key.None,
            Call.To(tray, t => t.TutorialHandlingForTrayButton()),
            dialog.Open
        );
        open.Object.Add<StaysUncovered>();
        open.Object.Show("Picture", HudStickers.Bag, 0, 4, 100, 100);
        // The key is assigned inside the expression, so the cap that is drawn and the key that
        // works come from the same value.
        open.Object.Cap((open.Key = Key.I).Cap(), left: true);
        open.Object.Add(new CountsWhatIsIn { Number = open.Object.Badge("", Tone.Mint, 42, 44) });
        tray.openStoreButton = HintPage.Pulse(open.Object);
    }

    /// <summary>
    /// The path must stay equal to the one given as itemCellPrefab in Add. Texts and pictures that
    /// are empty here are placeholders for the item's own.
    /// </summary>
    [Template("Screens/Bag cell")]
    static SceneObject Cell()
    {
        var card = new SceneObject("Bag cell");
        card.Add(new Rect { SizeDelta = new(250, 460) });
        card.Add(
            new Tile
            {
                Tone = Tone.Cream,
                Corner = 36,
                Lip = 10,
            }
        );
        card.Show("Disc", Round.Disc, 0, 138, 168, 168).Color = Tone.Honey.Light.WithAlpha(0.55f);
        // SaysWhatFor and TellsOfFreeOnes look for this component on their own object, so they
        // have to be on the card too, not on one of its children.
        var cell = card.Add<GameplayStockInventoryCell>();
        cell.cellItemImage = card.Show("Picture", null, 0, 140, 152, 152);
        cell.itemName = card.Text("", 32, 0, -12, 230, 50);
        card.Add(new SaysWhatFor { Use = card.Text("", 23, 0, -78, 226, 90) });
        cell.redImage = HudStickers.Patch(Tone.Tomato);
        cell.greenImage = HudStickers.Patch(Tone.Mint);
        cell.itemAmountBG = card.Show("Owned", null, 90, 194, 68, 68);
        cell.previousItemQuantity = cell.itemAmountBG.Object.Word("0", Tone.Plum, 36, 0, 1, 52, 60);
        // It has the same centre as the button below, 0, -170, so the two overlap if both are
        // shown.
        cell.infiniteSign = card.Show("Endless", HudStickers.Endless, 0, -170, 130, 130).Object;

        var button = card.Area("Take or buy", 0, -170, 196, 78);
        cell.cellBtn = button.Add<Button>();
        button.Add<FadeGroup>();
        button.Add<PaleWhileUnusable>();
        // Both faces fill the whole button. If they were visible together, the coin and the price
        // would lie over "Take".
        cell.useImage = Face("Use", Tone.Mint);
        cell.useImage.Word("Take", Tone.Mint, 40, 0, 2, 170, 70);
        cell.buyImage = Face("Buy", Tone.Honey);
        cell.buyImage.Show("Coin", Stickers.Coin, -44, 1, 58, 58);
        cell.itemPrice = cell.buyImage.Word("", Tone.Honey, 42, 32, 2, 96, 70);
        card.Add(new NumberKey { Button = cell.cellBtn });
        var free = card.Card("Lies about", 0, 38, 228, 38);
        // This is on the card and not on the note, because it switches the note off and has to
        // keep checking in order to switch it on again.
        card.Add(new TellsOfFreeOnes { Note = free, Says = free.Text("", 22, 0, 0, 220, 40) });

        // The finger points from the side, because he needs to read the words above the button.
        cell.tutorialImage = card.Area("Finger", 146, -172, 0, 0).On(SheetLayer.Question).Hidden();
        // The turn is on the holder, which has no size, so the hand inside turns about the
        // holder's position, 21 beyond the card's right edge at 125.
        cell.tutorialImage.LocalAngles = new(0, 0, -90);
        cell.tutorialImage.Show("Hand", HudStickers.Finger, 0, 0, 110, 110).Object.Add(new Bobs { TimesASecond = 1.6f });
        return card;

        SceneObject Face(string name, Tone tone)
        {
            var face = button.Whole(name);
            face.Add(
                new Tile
                {
                    Tone = tone,
                    Lip = 9,
                    Rim = 0,
                }
            );
            return face;
        }
    }
}
