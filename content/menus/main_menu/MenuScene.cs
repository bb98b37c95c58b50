/*
 * Builds the main menu scene: a set with the children, a sheet with the front of the menu, its
 * popups, and the page for choosing a child. Scene first makes the components that hold the
 * behaviour; the Add methods then lay out widgets, bind presses to those components with Call.To,
 * and store widgets in their fields for later use. Order counts: AddTop needs menu.modes, and
 * PlayerPage.Add reads menu.characterModels and menu.canvases, so these are set before.
 */
using Content.Pictures;
using Content.Scenes;
using static Content.Menus.MenuWords;

namespace Content.Menus;

/// <summary>The main menu: logo and career on the left, the other modes below them, gifts and shops on the right.</summary>
static class MenuScene
{
    [Scene("Menu")]
    static IEnumerable<SceneObject> Scene()
    {
        var sheet = Sheets.Sheet("Menu");
        var (set, children) = MenuStage.Add(sheet);
        // Both arrays are indexed by character, 0 for Jory and 1 for Welna, so their orders have
        // to agree.
        var menu = sheet.Add(new MainMenu { characterModels = children, selectionSprite = [.. Snapshots.Faces.Select(f => f.Sticker())] });
        var modes = menu.modes = sheet.Add(new WaysIn { menu = menu });
        var settings = sheet.Add<MenuSettings>();
        sheet.Add<Gloomhall_5.EnergyManager>();
        sheet.Add<ConsentEvents>();

        // PlayerPage hangs its screen on the sheet and not in this group, so hiding the group, the
        // one entry in menu.canvases, leaves that page visible.
        var all = sheet.Whole("All but the choice of the player");
        var front = all.Whole("Front");
        menu.canvases = [all];
        menu.intro = front;
        front.Show("Logo", Logo.Picture, -440, 319, 960, 458).Object.Keeps(-1, 0).Add(new Bobs { By = 4, TimesASecond = 0.25f });
        AddCareer(front, modes);
        ModeTiles.Add(front, all, modes);
        AddTop(front, menu, settings);
        AddShops(front, all, sheet, menu);
        AddPlayer(front, menu);

        MenuPopups.Add(all, menu, settings);
        PlayerPage.Add(sheet, menu);
        menu.waitingBG = sheet.Curtain();
        // The set is a root of its own beside the sheet: its camera renders into the picture that
        // the sheet shows as the stage.
        return [.. Lasting.Things(AdsOf.Menu), LevelSounds.Effects(), BackKey(), set, sheet, StoreScreen.Build()];
    }

    static void AddCareer(SceneObject front, WaysIn modes)
    {
        var career = front
            .Press("Career", Tone.Honey, -570, -26, 620, 168, Key.Enter, Call.To(modes, m => m.ShowLevelSelectionScreen()))
            .Object;
        career.Keeps(-1, 0);
        career.Show("Play", Signs.Of("play", Tone.Honey), -220, 2, 160, 160);
        career.Word("Career", Tone.Honey, 84, 70, 24, 420, 100).Left();
        var next = career.Text("", 30, 74, -44, 420, 44).Left();
        next.Color = Tone.Honey.Deep;
        next.Wraps = false;
        // Has to sit on the label's own object, because it looks the label up there when enabled
        // and replaces the empty text. With 3 levels passed it writes "Level 4" and the name at
        // index 3.
        next.Object.Add<NextLevelName>();
    }

    static void AddTop(SceneObject front, MainMenu menu, MenuSettings settings)
    {
        var purse = front.Purse(right: 790);
        menu.CoinsValueInMenu = purse.coinsText;
        menu.StarValueInMenu = purse.starsText;
        front
            .Sign("Settings", "gear", Tone.Plum, 868, Top, 92, Key.O, Call.To(settings, s => s.OnSettingButtonPressed()))
            .Object.Keeps(1, 1);
        front.AdButton("+50", 84, Top, 170, 66, Key.None, Call.To(menu, m => m.GetFreeCoins())).Offers("MainMenu").Object.Keeps(1, 1);

        var fee = purse.coinsText.Object.Parent!.Area("Fee", -120, 0, 0, 0).On(SheetLayer.Effects);
        fee.Source("coins");
        menu.modes.Coins = fee.Flyers(Stickers.Coin, count: 9, spread: 0);
    }

    static void AddShops(SceneObject front, SceneObject all, SceneObject sheet, MainMenu menu)
    {
        var gifts = GiftCalendar.Add(sheet, all);
        var gift = Shop("Daily gift", Stickers.Gift, Tone.Mint, 0, Key.G, Call.To(gifts, g => g.ShowDailyRewardPopup()));
        // Looked up before the badge adds its "1", so the badge's text can't be taken for the
        // remaining time.
        gifts.remainingTimeText = gift.InChildren<Label>()!;
        gifts.dailyRewardGiftAvailable = gift.Badge("1", Tone.Tomato, 66, 62).Object.Parent!;
        gift.Child("Picture")!.Add(new Sways { Degrees = 4, Seconds = 1.6f });
        Shop("Wheel", MenuStickers.Wheel, Tone.Plum, 1, Key.W, Call.To(menu, m => m.ShowFortuneWheel()));
        Shop("Pantry", MenuStickers.Bag, Tone.Sky, 2, Key.B, Call.To(menu, m => m.StoreBtn()));
        Shop("Offers", MenuStickers.Chest, Tone.Tomato, 3, Key.F, Call.To(menu, m => m.Offers()));

        // Places count downwards from 0 in steps of 182, so the tiles stand at y = 290, 108, -74
        // and -256, with 40 between them.
        SceneObject Shop(string name, Picture picture, Tone tone, int place, Key key, Call pressed) =>
            front.PictureTile(name, picture, tone, 838, 290 - place * 182, 156, 142, key, pressed).Keeps(1, 0);
    }

    static void AddPlayer(SceneObject front, MainMenu menu)
    {
        var card = front.Press("Player", Tone.Cream, 820, -462, 200, 80, Key.C, Call.To(menu, m => m.PlayerSelectionPressed())).Object;
        card.Keeps(1, -1);
        menu.playerSelection = card.Show("Face", null, -84, 14, 136, 136);
        // The text is placed so that the key cap doesn't cover it.
        card.Text("Change\nplayer", 25, 22, 10, 110, 70).LineHeight = 27;
    }

    static SceneObject BackKey()
    {
        // Back leads from each of these straight to the main menu; only the privacy policy goes
        // one step up, to the settings.
        MenuStates[] overMenu =
        [
            MenuStates.MAIN_MENU,
            MenuStates.GAME_QUIT,
            MenuStates.SETTINGS,
            MenuStates.PLAYER_SELECTION,
            MenuStates.DAILY_REWARD,
            MenuStates.VGP,
            MenuStates.GDPR,
            MenuStates.IAP_STORE,
        ];
        return Screens.BackKey.For(
            MenuStates.MAIN_MENU,
            [.. overMenu.Select(state => (state, MenuStates.MAIN_MENU)), (MenuStates.PRIVACY_POLICY, MenuStates.SETTINGS)]
        );
    }
}
