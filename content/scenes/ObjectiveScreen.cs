using Content.Pictures;
using Gloomhall_5;
using static ItemName;

namespace Content.Scenes;

/// <summary>Tells what to do, sells what helps, and covers the house while it loads.</summary>
static class ObjectiveScreen
{
    [Scene("LoadingScene")]
    static IEnumerable<SceneObject> Scene()
    {
        var sheet = Sheets.Sheet("Objective", SheetLayer.Objective);
        Backdrop.Add(sheet);
        var screen = sheet.Add<LoadingScreen>();

        var page = sheet.Panel("Page", -390, -30, 980, 820, Tone.Tomato, holes: true);
        Left(page.Text($"{Chapter?.epName}, level {Math.Max(1, Constant.CurrLevel)}", 36, 30, 330, 800, 50));
        Left(page.Heading(Mission?.name ?? "", 92, 30, 250, 800, 120));
        screen.objectiveText = page.Text("", 48, 30, -60, 800, 460);
        screen.objectiveText.Align = TextAlign.Left;
        screen.objectiveText.Height = 0;
        screen.objectiveText.LineHeight = 58;

        AddDrawing(page, screen);
        AddWallet(sheet, screen);
        AddPockets(sheet, screen);
        Menus.StoreScreen.Build().SetParent(sheet);

        var x = 540;
        var y = -420;
        screen.ProgressBoundary = sheet.Strip("Progress", x, y, 400, 120);
        screen.PercentageProgress = sheet.Text("0%", 76, x, y, 380, 110).Object;
        var go = sheet.Button("Sneak in", Tone.Honey, x, y, 420, 140, Key.Enter, Call.To(screen, s => s.OnContinuePressed()));
        screen.Continue = go.Object;
        go.Object.Active = false;
        return [.. Lasting.Things(), sheet];
    }

    static void Left(Label label) => label.Align = TextAlign.Left;

    static EpisodeMeta? Chapter => EpisodeMetaManager.instance?.GetSpecificEpisodeMeta(Constant.currentEpisode);
    static LevelsList? Mission => EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, Constant.CurrLevel);

    /// <summary>What the chosen child drew on the page.</summary>
    static void AddDrawing(SceneObject page, LoadingScreen screen)
    {
        var paper = page.Area("Drawing", 250, -225, 330, 330);
        paper.LocalAngles = new(0, 0, -5);
        screen.objectivePanelImg = paper.Show("Crayons", null, 0, 0, 336, 336);
        paper.Whole("Border").Add<Photo>();
        screen.objectivePanelSprites = [Crayons("Jory", Drawings.Vorla), Crayons("Welna", Drawings.House)];

        static Picture Crayons(string who, Drawn.Function drawing) => Drawn.Single($"objective by {who}", 330, 330, drawing);
    }

    static void AddWallet(SceneObject sheet, LoadingScreen screen)
    {
        var strip = sheet.Area("Wallet", 600, 465, 660, 90).Keeps(1, 1);
        screen.UpperStrip = strip;
        Label coins = Amount(-150, Stickers.Coin),
            stars = Amount(170, Stickers.Star);
        screen.CoinsCount = coins;
        screen.StarsCount = stars;
        screen.headerStrip = strip.Add(new MenuHeadeHandler { coinsText = coins, starsText = stars });

        Label Amount(float x, Picture of)
        {
            var field = strip.Area(of.Name, x, 0, 250, 74);
            field.Add(new Tile { Tone = Tone.Plum, Lip = 5 });
            field.Show("Sticker", of, -112, 2, 104, 104);
            return field.Word("0", Tone.Plum, 44, 24, 0, 160, 70);
        }
    }

    /// <summary>Four things that may help, for coins.</summary>
    static void AddPockets(SceneObject sheet, LoadingScreen screen)
    {
        const float Width = 320,
            Height = 230;
        var panel = sheet.Area("Pockets", 540, 60, 720, 640);
        screen.recommendedItemsPanel = panel;
        panel.Heading("Fill your pockets", 64, 0, 270, 700, 100, Tone.Plum);
        // The two in the middle follow the level.
        screen.itemsforSlot1 = [ENERGY_DRINK];
        screen.itemsforSlot4 = [BURGLAR_ALARM, BEAR_TRAP, STINKBOMB, TASER];
        screen.slotImages = new Image[4];
        screen.priceTexts = new Label[4];
        screen.buyButtons = new Button[4];
        for (var slot = 0; slot < 4; slot++)
        {
            float x = slot % 2 * (Width + 36) - (Width + 36) / 2,
                y = 90 - slot / 2 * (Height + 44);
            var buy = panel.Press("Buy " + (slot + 1), Tone.Cream, x, y, Width, Height, Key.None, Bought(screen, slot));
            screen.buyButtons[slot] = buy;
            screen.slotImages[slot] = buy.Object.Show("Picture", null, 0, 32, 150, 150);
            var price = buy.Object.Area("Price", 0, -74, 190, 60);
            price.Add(
                new Tile
                {
                    Tone = Tone.Honey,
                    Lip = 6,
                    Rim = 0,
                }
            );
            price.Show("Coin", Stickers.Coin, -56, 0, 54, 54);
            screen.priceTexts[slot] = price.Word("", Tone.Honey, 40, 22, 0, 110, 56);
        }
    }

    static Call Bought(LoadingScreen screen, int slot) => Call.To(screen, s => s.BuyBtnEvent(slot));
}
