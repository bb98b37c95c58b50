/*
 * Builds the menus and offers around a level and stores their panels, labels and buttons in the
 * fields of ui and hub that the running game works through. Add makes one shared sheet and calls a
 * builder for each page; Page gives the chapter and level-complete pages their common panel and
 * headings. Button presses travel through Call.To to ui, its parts, the arcade trigger or the
 * costume manager. Wardrobe sets hub.costumeManager, which CatLessons.Add reads, so this Add comes
 * first.
 */
using Content.People;
using Content.School;
using Whiskrun;
using static Content.School.Words;

namespace Content.CatMode;

/// <summary>The pages around a level: start, pause, settings, offers, costumes and coins.</summary>
static class CatPages
{
    /// <summary>
    /// Arguments such as ui.settings in Call.To(ui.settings, ...) are read at once, not at the
    /// click. So settings, dressing, offers and tasks must be set on ui before this runs, and
    /// replacing one of them later leaves the buttons calling the old one.
    /// </summary>
    public static void Add(UIManager ui, Whiskrun.GameManager hub, ArcadeTrigger arcade)
    {
        var sheet = Sheets.Sheet("Pages", SheetLayer.Offer).Under(ui.Object);
        ui.DisableControls = sheet.Shade("Leaving", SheetLayer.Curtain, color: Color.Clear);
        ui.levelCompleteCutscene = OnHerBed().Under(ui.Object);
        Chapter(ui, sheet, arcade);
        Complete(ui, sheet);
        Pause(ui, sheet);
        Settings(ui.settings, sheet);
        Wardrobe(ui, hub, sheet);
        ui.tasks.adQuestion = sheet.AdQuestion("Then paw prints lead you to what you need.");
        // Keeps the order of PowerUps.All, so offer i belongs to power-up i.
        ui.offers.vgps = [.. PowerUps.All.Select(thing => Offer(ui, sheet, thing))];
    }

    /// <summary>The cat on her bed, where it isn't allowed.</summary>
    static SceneObject OnHerBed()
    {
        // Cat, wool and camera are placed relative to this stage, so moving or turning it carries
        // the whole shot along.
        var stage = new SceneObject("On her bed") { LocalPosition = new(2.15f, 3.88f, 23.6f), LocalRotation = Turn.Yaw(160) };
        var cat = Copy("People/Cat", On(0, 0, 0, 18), 1.3).Under(stage);
        // These rules are made from the idle clip alone, so the cat has no other movement to
        // change to in this scene.
        cat.Get<Animator>()!.Rules = AnimatorRules.Of(Cast.Moves.Clip("cat_idle"));
        Prop(CatLooks.Yarn, (-0.32, -0.02, 0.05), 0.8).Under(stage);
        stage.Shot("Camera", new(0.3f, 0.42f, 1.35f), new(0.3f, 0.27f, 0), order: 3, fieldOfView: 42);
        return stage.Hidden();
    }

    /// <summary>
    /// The number and title labels start empty and are appended to lists in ui.tasks, once for each
    /// page built. Chapter runs before Complete, so its labels stand ahead of the others in both
    /// lists. Code that announces a level has to write to each entry, not just the first, or one
    /// page keeps a blank heading.
    /// </summary>
    static SceneObject Page(SceneObject screen, string heading, Tone tone, UIManager ui)
    {
        // Centred at -520 and 720 wide, the panel runs from -880 to -160 and leaves the middle and
        // right clear for the scene behind it.
        var page = screen.Panel("Page", -520, 0, 720, 880, tone, holes: true).Keeps(-1, 0).With(new Pops { FromBelow = 60 });
        page.Heading(heading, 88, 10, 345, 620, 120).Wraps = false;
        ui.tasks.levelNumbers.Add(page.Text("", 44, 10, 250, 600, 60));
        ui.tasks.levelTitles.Add(page.Heading("", 64, 10, 180, 600, 100, Tone.Plum));
        return page;
    }

    static void Chapter(UIManager ui, SceneObject sheet, ArcadeTrigger arcade)
    {
        ui.chapterPanel = sheet.Shade("Chapter", SheetLayer.Offer, color: Color.Clear);
        var page = Page(ui.chapterPanel, "Whiskrun", Tone.Honey, ui);
        page.Button("Play", Tone.Honey, 10, 50, 500, 124, Key.Enter, Call.To(ui, u => u.PlayBtnLog()), Call.To(ui, u => u.PlayGame()));
        SchoolMenus.Small(page, "Menu", "home", Tone.Plum, -180, -115, Key.Escape, Call.To(ui, u => u.ChapterHome()));
        SchoolMenus.Small(page, "Costumes", "eye", Tone.Sky, 10, -115, Key.C, Call.To(ui.dressing, u => u.OpenStore()));
        SchoolMenus.Small(page, "Settings", "gear", Tone.Mint, 200, -115, Key.O, Call.To(ui.settings, u => u.OpenSettings()));
        var seek = page.Button("Hide and seek", Tone.Mint, 10, -340, 460, 92, Key.B, Call.To(arcade, a => a.MenuButtonMiniGame())).Object;
        // Just the small ad badge is kept, not the button, so hiding miniGameAdBtn leaves Hide and
        // seek itself on the page.
        ui.miniGameAdBtn = seek.Show("Ad", Stickers.Ad, -220, 36, 70, 70).Object;
        // One strip plays three parts: the shop tutorial panel and both bubble parents of the
        // guide. Showing or hiding it through one of them does so for the others too.
        var news = ui.shopTutorialPanel = ui.chapterPanel.Strip("News", 330, -400, 680, 110).Hidden();
        news.Show("Biscuit", CatPictures.Dog.Sticker(), -330, 10, 180, 180);
        ui.storeGuide = ui.chapterPanel.Add(
            new badStundent.BullDogInstructions
            {
                ChatBubbleParent = news,
                ChatBubbleParentStore = news,
                text = news.Text("", 36, 40, 0, 560, 100),
            }
        );
    }

    static void Complete(UIManager ui, SceneObject sheet)
    {
        var screen = ui.levelCompletePanel = sheet.Shade("Level complete", SheetLayer.Offer, color: Color.Clear);
        screen.Whole("Confetti").Add(new Confetti());
        var page = Page(screen, "Purrfect!", Tone.Mint, ui);
        page.Show("Coin", Stickers.Coin, -160, 20, 150, 150);
        ui.CoinsValueInLevel = page.Heading("", 76, 100, 20, 360, 110);
        page.Button("Next", Tone.Honey, 10, -160, 500, 124, Key.Enter, Call.To(ui, u => u.LevelComplete()));
        page.Button("Menu", Tone.Plum, -120, -315, 240, 96, Key.Escape, Call.To(ui, u => u.Home()));
        ui.againButton = page.Button("Again", Tone.Sky, 140, -315, 240, 96, Key.R, Call.To(ui, u => u.RestartLevelComplete())).Object;
    }

    /// <summary>
    /// resume can be named ahead of the unnamed Again entry because it stands in its own position;
    /// the compiler rejects the call if the arguments before that entry are shuffled.
    /// </summary>
    static void Pause(UIManager ui, SceneObject sheet) =>
        ui.pausePanel = SchoolMenus.PausePage(
            sheet,
            SceneNames.GamePlayCat,
            "Catnap",
            resume: Call.To(ui, u => u.ClosePausePanel()),
            ("Again", "again", Call.To(ui, u => u.Restart())),
            settings: Call.To(ui.settings, u => u.OpenSettings()),
            leave: Call.To(ui, u => u.PauseHome())
        );

    static void Settings(CatSettings settings, SceneObject sheet)
    {
        var dialog = sheet.Dialog("Settings", "Settings", 860, 620, Tone.Mint);
        settings.settingsPanel = dialog.Screen;
        // The callbacks carry no value, so the new loudness has to be read from the sliders stored
        // in these two fields. Each field must therefore hold the slider whose callback belongs to
        // it.
        settings.backgroundMusicSlider = SchoolMenus.Loudness(dialog.Page, "Music", 80, Call.To(settings, s => s.ChangeVolumeFromSlider()));
        settings.SoundSlider = SchoolMenus.Loudness(dialog.Page, "Sounds", -40, Call.To(settings, s => s.ChangeSound()));
        dialog.Page.Button("Privacy", Tone.Plum, -230, -200, 280, 96, Key.None, Call.To(settings, s => s.OpenPrivacyPolicy()));
        dialog.Page.Button("Withdraw consent", Tone.Plum, 150, -200, 440, 96, Key.None, Call.To(settings, s => s.WithdrawConsent()));
        dialog.Cross();
    }

    static void Wardrobe(UIManager ui, Whiskrun.GameManager hub, SceneObject sheet)
    {
        var room = ui.dressing.characterSelectionPanel = ui.Object.Part("Dressing room").Hidden();
        var manager = hub.costumeManager = ui.Object.Add<CostumeManager>();
        var stage = room.Part("Stage", new Vector3(3.6f, 3.2f, 22.9f), 180);
        // Gets the manager to work on, and the lines below read PurchaseButton and costumeToggles,
        // which aren't set in this method. Keep this call ahead of them.
        var page = CostumePages.Choice(
            manager,
            room,
            stage,
            CatTeacher.Figure(),
            Call.To(ui.dressing, u => u.DisableCostumeSelectionPanel())
        );
        manager.backButton = page.Child("Close")!;
        // Taken by position: this relies on the ad button being the first child of PurchaseButton,
        // and a child put ahead of it would be stored instead.
        manager.PurchaseRAdButton = manager.PurchaseButton.Child(0);
        var buy = manager.PurchaseButton.PriceButton(
            "Buy",
            Stickers.Coin,
            300,
            0,
            -345,
            420,
            110,
            Key.Enter,
            Call.To(manager, m => m.PurchaseWithCoin())
        );
        manager.PurchaseCoinButton = buy.Object;
        manager.PurchaseCoinValue = buy.Label;
        manager.StoreTotalCoins = page.Parent!.Counter("Coins", Stickers.Coin, 780, 460);
        // Index counts from 0 and each pass has its own number, so tile 2 reports
        // SelectCostumeLogOnly(2) however late it is clicked. The calls are added to what the tile
        // already does. The tutorial call goes on each tile, not just the one that CatLessons
        // points at.
        foreach (var (number, tile) in manager.costumeToggles.Index())
            tile.OnClick.Add(Call.To(manager, m => m.SelectCostumeLogOnly(number)))
                .Add(Call.To(ui.dressing, u => u.SelectTutorialCostume()));

        // Must exist before the filler panel is built, because Filler is handed this object as it
        // stands at that moment.
        hub.costumeFillerManager = new Whiskrun.CostumeFillerManager();
        ui.costumeFillerPanel = CostumePages.Filler(
            sheet,
            hub.costumeFillerManager,
            Call.To(ui.dressing, u => u.FillerScreenContinuePressed()),
            Call.To(ui.dressing, u => u.SkipCostumeOniAd()),
            Call.To(ui.dressing, u => u.GetCostumeOnrAd())
        );
    }

    static Whiskrun.VGPs Offer(UIManager ui, SceneObject sheet, PowerUps.PowerUp thing)
    {
        var (screen, page, _) = sheet.Dialog(thing.Says + " offer", thing.Says, 1100, 660, Tone.Sky, SheetLayer.Offer);
        page.Show("Thing", thing.Picture.Sticker(), -310, -40, 400, 400).Object.Add(new Bobs());
        page.Text(thing.Promise, 44, 200, 70, 580, 180);
        // ActiveVGPItem isn't told which item was chosen, so ui.offers has to know by itself which
        // offer is open.
        page.AdButton("Get it", 200, -100, 460, 120, Key.V, Call.To(ui.offers, u => u.ActiveVGPItem()));
        // Enter and Escape both refuse the offer, while the ad has V, so pressing Enter here
        // doesn't start an ad. The object for the offer is made now, hidden and at the default
        // position, so it needs a place before it is shown.
        return new()
        {
            VGPPanel = screen,
            VGPObjects = thing.At(default).Under(ui.Object).Hidden(),
            NoThanks = page.Button("No thanks", Tone.Plum, 200, -235, 320, 88, Key.Enter, Call.To(ui.offers, u => u.NoThanksFirstTime()))
                .OnEscape()
                .Object.With(new Pops()),
        };
    }
}
