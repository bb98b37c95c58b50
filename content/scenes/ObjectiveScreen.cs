using Gloomhall_5;
using static ItemName;

namespace Content.Scenes;

/// <summary>Tells what to do, sells what helps, and covers the house while it loads.</summary>
static class ObjectiveScreen
{
    [Scene("LoadingScene")]
    static IEnumerable<SceneObject> Scene()
    {
        var sheet = Sheets.Sheet("Objective", order: 500);
        sheet.Cover("Wall", "2FB3A3");
        var screen = sheet.Add<LoadingScreen>();

        var page = sheet.Panel("Page", -360, -40, 1060, 840);
        screen.objectivePanelImg = page.Get<Image>();
        page.Text(Mission?.name ?? "", 84, 0, 300, 960, 130);
        screen.objectiveText = page.Text("", 48, 0, -40, 920, 480);
        (screen.objectiveText.Align, screen.objectiveText.Height) = (TextAlign.Left, 0);

        AddWallet(sheet, screen);
        AddPockets(sheet, screen);
        AddStore(sheet);

        screen.ProgressBoundary = sheet.Panel("Progress", 560, -420, 420, 120);
        screen.PercentageProgress = sheet.Text("0%", 76, 560, -420, 400, 110).Object;
        var go = sheet.Button("Sneak in", 560, -420, 420, 130, Call.To(screen, s => s.OnContinuePressed()));
        go.Key = Key.Enter;
        screen.Continue = go.Object;
        go.Object.Active = false;
        return [.. Lasting.Things(), sheet];
    }

    static LevelsList? Mission => EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, Constant.CurrLevel);

    static void AddWallet(SceneObject sheet, LoadingScreen screen)
    {
        var strip = sheet.Area("Wallet", 620, 470, 640, 90);
        screen.UpperStrip = strip;
        Label coins = Amount(-160, "Coins"), stars = Amount(160, "Stars");
        (screen.CoinsCount, screen.StarsCount) = (coins, stars);
        screen.headerStrip = strip.Add<MenuHeadeHandler>(h => (h.coinsText, h.starsText) = (coins, stars));

        Label Amount(float x, string of)
        {
            var field = strip.Panel(of, x, 0, 300, 84);
            field.Text(of, 32, -75, 0, 130, 60);
            return field.Text("0", 44, 65, 0, 140, 70);
        }
    }

    /// <summary>Four things that may help, for coins.</summary>
    static void AddPockets(SceneObject sheet, LoadingScreen screen)
    {
        var panel = sheet.Area("Pockets", 560, 60, 720, 640);
        screen.recommendedItemsPanel = panel;
        panel.Text("Fill your pockets", 60, 0, 270, 700, 90);
        screen.itemsforSlot1 = [ENERGY_DRINK];
        (screen.slotImages, screen.priceTexts, screen.buyButtons) = (new Image[4], new Label[4], new Button[4]);
        for (var slot = 0; slot < 4; slot++)
        {
            var buy = panel.Button("Buy " + (slot + 1), slot % 2 * 350 - 175, 90 - slot / 2 * 260, 330, 240, Bought(screen, slot));
            screen.buyButtons[slot] = buy;
            screen.priceTexts[slot] = buy.InChildren<Label>();
            screen.slotImages[slot] = buy.Object.Area("Picture", 0, 30, 150, 150).Add<Image>();
        }
    }

    /// <summary>Buys for the pockets, and says when the coins don't reach.</summary>
    static void AddStore(SceneObject sheet)
    {
        var store = sheet.Add<StoreMenu>();
        var panel = Sheets.Sheet("Too few coins", order: 510);
        panel.SetParent(sheet);
        panel.Active = false;
        store.notEnoughCoinsPanel = panel;
        var page = panel.Panel("Page", 0, 0, 900, 420);
        page.Text("You need more coins for that. Win a level to earn some.", 54, 0, 70, 780, 220);
        page.Button("Close", 0, -130, 320, 100, Call.To(store, s => s.HideStoreMenu()));
    }

    static Call Bought(LoadingScreen screen, int slot) => Call.To(screen, s => s.BuyBtnEvent(slot));
}
