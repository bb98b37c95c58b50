/*
 * Builds the flat screen of the teaser mode and hands its parts to the controller and to the small
 * components that drive them. Tiles, nerve meter and corner buttons go on a bar that fades as one,
 * while subtitles, throwing hint and pages hang on the sheet itself and so don't fade with it. The
 * helpers fill in the controller's fields as they go. Before Build runs, the controller needs its
 * neighbour, its animation controller and Tutorial_, which TeaserLesson.Build sets.
 */
using Content.Menus;
using Content.Pictures;
using Content.Screens;

namespace Content.Teaser;

/// <summary>The props left and right of her, and the pages in front of the room.</summary>
static class TeaserScreens
{
    const float TileSize = 136,
        Across = 164,
        Down = 176;
    /// <summary>
    /// Tiles on each side, in two columns of four. Tile 3 is at (-694, 54) and tile 9 at (858,
    /// 230). There are sixteen places and the shop takes one, so fifteen props fit: tile 16 would
    /// land on tile 8, at (694, 230).
    /// </summary>
    const int OnASide = 8;

    public static SceneObject Build(TeaserModeUIController teaser)
    {
        var sheet = Sheets.Sheet("Teaser screen");
        var bar = sheet.Whole("Bar");
        // StepsAside looks for this FadeGroup on its own object in each frame, so both have to be
        // on the bar.
        bar.Add<FadeGroup>();
        bar.Add(new StepsAside { Her = teaser.teaserAnimationController.teacherAnimator });
        AddBar(bar, teaser);

        var meter = bar.Area("Composure", -590, 470, 380, 60).Keeps(-1, 1);
        var nerves = meter.Bar("Health", 20, 0, 340, 44, Tone.Grass);
        meter.Word("Her nerves", Tone.Grass, 30, 26, 1, 280, 44);
        var goal = meter.Strip("Goal", 10, -62, 400, 60).Text("Slap and poke till they snap!", 26, 0, 0, 380, 50);
        var triumph = sheet.Area("Triumph", 0, -400, 0, 0).Keeps(0, -1).Hidden();
        triumph.Heading("Snap! You did it!", 110, 0, 0, 1500, 150, Tone.Honey);
        // Shown when she falls because her nerves have snapped, and gone again by the time she gets up.
        triumph.Acting("0 . size .001 | .35 . size .001 | .65 . size 1 back | 1.6 . size 1 | 1.75 . size .001 in");
        triumph.Source("win_fanfare").PlaysOnWake = true;
        // The neighbour must already have WearsDown here, and further down a Speech that
        // InChildren can find. The exclamation mark only quiets the compiler and would let a null
        // through.
        meter.Add(
            new HealthBar
            {
                teaser = teaser,
                her = teaser.Neighbour.Get<WearsDown>()!,
                fill = nerves,
                goal = goal,
                triumph = triumph,
            }
        );
        meter.Show("Her face", Snapshots.HerGlare.Sticker(), -160, 4, 120, 120);

        var aim = sheet.Strip("Aim", 0, -470, 620, 84).Keeps(0, -1).Hidden();
        aim.Text("Click where it should hit her!", 40, 0, 0, 580, 70);
        // The component is on the sheet and not on the strip that it switches, so that it keeps
        // running while the strip is inactive.
        sheet.Add(new TellsHowToThrow { teaser = teaser, told = aim });

        var bubble = sheet.Strip("She says", 500, 442, 580, 148);
        // SaysAloud changes only the alpha, so the bubble stays active even when it can't be seen.
        // TakesPointer is off so that the clear strip doesn't catch clicks meant for what is
        // behind it.
        bubble.Add(
            new SaysAloud
            {
                speech = teaser.Neighbour.InChildren<Speech>()!,
                words = bubble.Text("", 45, 0, 0, 540, 124),
                seen = bubble.Add(new FadeGroup { Alpha = 0, TakesPointer = false }),
            }
        );

        AddPauseAndBack(sheet, bar, teaser);
        AddStore(sheet, teaser);
        AddWaysOut(sheet, teaser);
        return sheet;
    }

    /// <summary>Where a tile goes: two columns on the left, then two on the right.</summary>
    public static Vector2 PlaceOf(int tile) =>
        new((tile < OnASide ? -858 : 858 - Across) + tile % 2 * Across, 230 - tile % OnASide / 2 * Down);

    /// <summary>
    /// Makes a tile for each prop in the order of Props.All, then the shop's tile in the next
    /// place. The two lists are counted differently: selectedImages goes by place and includes the
    /// free props, while Quantity starts at the first prop that isn't free.
    /// </summary>
    static void AddBar(SceneObject sheet, TeaserModeUIController teaser)
    {
        var counts = new List<Label>();
        var chosen = new List<SceneObject>();
        foreach (var (place, prop) in Props.All.Index())
        {
            // Negative for a free prop, and 0 for the first one that has a count. If FreeProps
            // were 2, places 0 to 3 would send -2, -1, 0 and 1 to EnableObject.
            var index = place - TeaserInventoryManager.FreeProps;
            var at = PlaceOf(place);
            // Wider than the tile by 26, taller by 30 and 4 lower, so it sticks out by 13 at the
            // sides, 11 above and 19 below.
            chosen.Add(sheet.Card("Chosen", at.X, at.Y - 4, TileSize + 26, TileSize + 30, Tone.Tomato).Keeps(MathF.Sign(at.X), 0).Hidden());
            var tile = Tile(
                place,
                prop.Title,
                prop.Picture,
                index < 0 ? Tone.Mint : Tone.Sky,
                prop.Key,
                Call.To(teaser, t => t.EnableObject(index))
            );
            if (index >= 0)
                counts.Add(tile.Badge("", Tone.Plum, TileSize / 2 - 22, TileSize / 2 - 8));
        }
        Tile(Props.All.Length, "Shop", MenuStickers.Bag, Tone.Honey, Key.F, Call.To(teaser, t => t.ShowStore()));
        teaser.Quantity = [.. counts];
        teaser.selectedImages = [.. chosen];

        SceneObject Tile(int place, string title, Picture picture, Tone tone, Key key, Call pressed)
        {
            var at = PlaceOf(place);
            return sheet.PictureTile(title, picture, tone, at.X, at.Y, TileSize, TileSize, key, pressed).Keeps(MathF.Sign(at.X), 0);
        }
    }

    static void AddPauseAndBack(SceneObject sheet, SceneObject bar, TeaserModeUIController teaser)
    {
        var pause = sheet.PausePage("Catch your breath", MenuStates.PAUSE_MENU);
        teaser.PauseScreen_ = pause.Screen;
        pause.Screen.Add<PauseScreenTeaserMode>();
        // The home button in the corner goes through ShowGoBackPopup, whereas the way home on the
        // pause page calls GoHome.
        Call close = Call.To(teaser, t => t.PauseMenuClose()),
            leave = Call.To(teaser, t => t.ShowGoBackPopup());
        pause.Offers(
            "Keep teasing",
            close,
            PauseWay.Settings(Call.Switch(SettingsPage.Add(sheet), true)),
            PauseWay.Home(close, Call.To(teaser, t => t.GoHome())) with
            {
                PaidMode = SceneNames.GamePlayTeaserMode,
            }
        );
        bar.PauseButton(Key.Escape, pause.Open);
        var back = bar.Sign("Back", "home", Tone.Plum, 880, 460, 92, Key.H, leave).Object.Keeps(1, 1);
        // Being on the lesson's root, the component hides the button when the lesson becomes
        // active and brings it back when the lesson ends.
        teaser.Tutorial_.Add(new HidesTheWayOut { wayOut = back });
    }

    static void AddStore(SceneObject sheet, TeaserModeUIController teaser)
    {
        var shop = sheet.Dialog("Prop shop", "The joke shop", 1760, 920, Tone.Honey);
        teaser.StorePanel = shop.Screen;
        shop.Screen.Add<StopsTheClock>();
        var store = shop.Screen.Add(
            new TeaserStoreManager
            {
                teaserModeUIController = teaser,
                teaserInventoryManager = teaser.teaserInventoryManager,
                btnClickedSound = shop.Screen.Source("coin"),
                totalQuantity = shop.Page.Counter("Coins", Stickers.Coin, 620, 372, 290),
            }
        );
        store.totalQuantity.Plus(Call.To(store, s => s.ShowPurchaseCoinsPanel()));
        shop.Cross(Call.To(store, s => s.GoBack()));

        var shelves = shop.Page.Grid("Shelves", 0, -76, columns: 7, gap: 26);
        // ToList makes the cards once. Without it, each of the two Selects below would run Card
        // again and put a second set on the shelves.
        var cards = Props.All[TeaserInventoryManager.FreeProps..].Select(Card).ToList();
        store.quantities = [.. cards.Select(card => card.Owned)];
        store.prices = [.. cards.Select(card => card.Price)];

        (Label Owned, Label Price) Card(TeaserProp prop, int index)
        {
            // The index counts from the first prop that isn't free, as in AddBar, so
            // PurchaseItem(0) and Quantity[0] mean the same prop. Both labels start empty and
            // reach the store manager through quantities and prices.
            var card = shelves.Card(prop.Title + " card", 0, 0, 212, 326);
            card.Show("Picture", prop.Picture, 0, 70, 170, 170);
            card.Text(prop.Title, 34, 0, -34, 190, 44);
            var buy = card.PriceButton("", Stickers.Coin, 0, 0, -104, 176, 72, Key.None, Call.To(store, s => s.PurchaseItem(index)));
            // The button is made with an empty title, so its object gets a name that tells it from
            // the other buy buttons.
            buy.Object.Name = "Buy " + prop.Title;
            return (card.Badge("", Tone.Tomato, 80, 138, 62, 54), buy.Label);
        }
    }

    static void AddWaysOut(SceneObject sheet, TeaserModeUIController teaser)
    {
        var leave = sheet.Dialog("Leave", "Had enough?", 900, 480, layer: SheetLayer.Question);
        teaser.goBackConfirmationpopup = leave.Screen;
        leave.Screen.Add<TeaserModeConfirmationExit>();
        leave
            .AskToLeave(
                "She was just getting comfortable.",
                "Leave",
                Call.To(teaser, t => t.HideGoBackPopup()),
                Call.To(teaser, t => t.ReturnToMainMenu())
            )
            .TellsPriceOfReturn(SceneNames.GamePlayTeaserMode);

        // The page is beside her and doesn't darken the room, because she is the one who shows him the door.
        var over = sheet.Shade("Time over", SheetLayer.Offer, color: Tone.Night.WithAlpha(0.1f));
        // The controller gets the whole shade and not just the page, so that the tint and the page
        // come and go together.
        teaser.timeOverPopup = over;
        var page = over.Panel("Page", 570, -60, 640, 540, Tone.Tomato);
        page.Add(new Pops { FromBelow = 60 });
        page.Heading("Time is up!", 84, 0, 180, 580, 120);
        page.Text("She has had enough of this. The real pranks wait in her house.", 42, 0, 20, 540, 190);
        page.Button("Sneak in", Tone.Honey, 0, -170, 420, 120, Key.Enter, Call.To(teaser, t => t.GoIntoGameplay()));

        teaser.WaitingBG = sheet.Curtain();
    }
}
