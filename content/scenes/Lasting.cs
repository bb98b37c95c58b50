namespace Content.Scenes;

/// <summary>
/// Things that exist for as long as the game runs: the chapters, the catalog with the wallet, ads, downloads and messages.
/// </summary>
static class Lasting
{
    /// <summary>The first scene creates these things, and later scenes reuse them. Only the ad managers are new in each scene.</summary>
    public static IEnumerable<SceneObject> Things(AdsOf ads = AdsOf.MainGame)
    {
        SceneObject[] first = EpisodeMetaManager.instance == null ? [Game(), .. Services.Always.Things()] : [];
        return [.. first, .. Services.Advertising.Managers(ads)];
    }

    static SceneObject Game()
    {
        var game = new SceneObject("Game");
        game.Add<MakeLiveObjects>();
        game.Add<Conductor>();
        Button.OverSound = Clip("ui_hover");
        Button.DownSound = Clip("ui_press");
        game.Add<LowMemory>();
        game.Add<SavingWarning>();
        game.Add(new EpisodeMetaManager { allEpisodes = Episodes.EpisodeRecords.All });
        AddWallet(game);
        game.Add<UnlimitedEnergyForSpecificDuration>();
        game.Add<UnlimitedTeaserModeForSpecificTime>();
        game.Add<UnlockChapterOnReward>();
        game.Add<ActivityIndicator>();
        game.Add(new RenderSettingsManager { performancePopup = WeakDevice(game) });
        Message(game);
        if (Launch.IsDeveloperRun)
            Menus.DeveloperPanel.Add(game);
        return game;
    }

    static void AddWallet(SceneObject game)
    {
        var wallet = game.Add(new LocalInventory { itemsToCheckForInitialPurchase = [.. Catalog.Select(i => i.itemName)] });
        game.Add(
            new Gloomhall_5.InventoryList
            {
                inventoryItems = Catalog,
                levelRecommendations = Resources.Get<LevelRecommendedItems>("LevelRecommendations")!,
                localInventory = wallet,
            }
        );
    }

    static Gloomhall_5.InventoryItem[] Catalog => Resources.Get<Gloomhall_5.InventoryItem[]>("Catalog")!;

    /// <summary>Short messages that fade away, over everything else.</summary>
    static void Message(SceneObject game)
    {
        var sheet = Sheets.Sheet("Toast", SheetLayer.Toast);
        sheet.Under(game);
        sheet.Add<Toast>();
        var clock = sheet.Area("Clock", 0, 0, 0, 0).Add(new FadeGroup { Alpha = 0 });
        // Messages appear just above the tray of things that the player carries.
        var band = sheet.Area("Band", 0, -212, 1060, 84).Keeps(0, -1);
        band.Add(new FadeGroup { Alpha = 0, TakesPointer = false });
        band.Add(new StaysReadable { Clock = clock });
        band.Add<KeepsClear>();
        sheet.Add<GoesWithTheButtons>();
        band.Add(new Capsule { TakesPointer = false });
        var words = band.Text("", 40, 0, 0, -60, -4);
        words.Color = Color.White;
        (words.Get<Rect>()!.AnchorMin, words.Get<Rect>()!.AnchorMax) = (Vector2.Zero, Vector2.One);
    }

    static SceneObject WeakDevice(SceneObject game)
    {
        var notice = game.Dialog("Weak device", "Taking it easy", 1000, 520, layer: SheetLayer.Notice);
        notice.Page.Text("This computer has to work hard for this game, so things look a little simpler here.", 44, 0, 10, 880, 200);
        notice.Page.Button("All right", Tone.Honey, 0, -165, 320, 100, Key.Enter, notice.Close).OnEscape();
        // This message waits until he is in the menu, because memory can run low in the middle of a chase.
        return game.Part("Weak device's turn").Hidden().With(new ComesInTheMenu { Page = notice.Screen });
    }
}
