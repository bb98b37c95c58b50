/*
 * Builds the career screen's object tree and wires its buttons to the components that run it.
 * Scene makes the sheet, the page and the chapter list, then Entry makes a tab and a page of
 * levels for each listed chapter. Tab puts an EpisodeManager on the entry, AddWaysIn fills in its
 * buttons, and LevelPage.Add then uses the same manager. The order matters, since later steps read
 * objects that earlier ones stored in the screen component. AddEgg serves both the tabs here and
 * the special levels on the pages.
 */
using Content.Episodes;
using Content.Pictures;
using Content.Scenes;

namespace Content.Menus;

/// <summary>The career: the chapters as tabs on the left, and the open chapter's levels on a page of the exercise book.</summary>
static class CareerScene
{
    /// <summary>
    /// Texts are centred on TextX, so they span -62 to 178 and begin just right of the chapter's
    /// picture, which ends at -68. Closed is both where a tab is placed and the closed position
    /// given to its expansion handler; the two must agree, or the tab would start out of place.
    /// </summary>
    const float TabWidth = 390,
        TabHeight = 130,
        TextX = 58,
        TextWidth = 240,
        Closed = -14,
        MakesRoom = -16;

    [Scene("LevelSelectionScreen")]
    static IEnumerable<SceneObject> Scene()
    {
        var sheet = Sheets.Sheet("Career");
        Backdrop.Add(sheet);
        var all = sheet.Whole("Selection");
        // Created before the controls, because their calls need it as their target. The two panels
        // and the chapter list are assigned further down.
        var screen = sheet.Add(new LevelSelectionScreen { selectionCanvas = all, objectiveScreen = sheet.Curtain() });
        all.Title("Career", Call.To(screen, s => s.GoBack()));
        all.Purse();

        var page = all.Panel("Page", 236, -56, 1330, 840, Tone.Plum, holes: true);
        screen.episodeSelectionPanel = Cover(page, Call.To(screen, s => s.OpenLastChapter()));
        // Starts hidden while the cover is visible. Each chapter's page inside it is hidden as
        // well, so both this panel and the page have to be shown before any levels can be seen.
        screen.levelSelectionPanel = page.Whole("Chapters").Hidden();

        var list = all.List("Chapters", -700, -66, 470, 900, gap: 26);
        // Climbs from the list's content to the object that holds the scroll bar. This depends on
        // how List nests its objects: with another nesting the lookup would find nothing and
        // building the scene would fail.
        list.Parent!.Parent!.Child("Bar")!.Get<Rect>()!.AnchoredPosition = new(-238, 0);
        screen.chapters = list.Add(new LevelScreenUIHandler { screen = screen, chapterScroller = list.InParents<ScrollView>()! });
        var trailer = Trailer(sheet);
        var stars = sheet.Burst(Stickers.Star);
        // The star counter is centred at x 635 + 170 = 805 and 230 wide, so it starts at 690. At
        // 740 the burst sits over its left part, 40 below its middle.
        stars.Object.Get<Rect>()!.AnchoredPosition = new(740, MenuWords.Top - 40);
        // Entry runs at once for every chapter, so levelSelectionPanel, screen.chapters, the
        // trailer and the stars must all be ready by now. The "coming soon" entry is made
        // afterwards so that it follows the chapters in the list.
        screen.chapters.allChapters = [.. Chapters.All.Select(Entry)];
        screen.chapters.comingSoonChapter = ComingSoon(list);
        sheet.Add(new DisableChapterFromRemoteConfig { Chapters = [.. screen.chapters.allChapters.Select(entry => entry.Object)] });

        var back = Screens.BackKey.For(
            MenuStates.CHAPTER_SELECTION,
            (MenuStates.IAP_STORE, MenuStates.CHAPTER_SELECTION),
            (MenuStates.DLC_DOWNLOADING, MenuStates.CHAPTER_SELECTION)
        );
        return [.. Lasting.Things(AdsOf.LevelSelection), LevelSounds.Effects(), back, sheet, StoreScreen.Build()];

        // A chapter that isn't shown still gets a hidden entry, so that an entry's position in the list matches the chapter's number.
        ChapterExpansionHandler Entry(Chapter chapter)
        {
            var entry = list.Area(chapter.Name + " entry", 0, 0, TabWidth + 44, TabHeight);
            // Made before the early return, so an unlisted chapter gets an empty page and the
            // pages keep the same order as the entries.
            var levels = screen.levelSelectionPanel.Whole(chapter.Name).Hidden();
            entry.Active = ChapterLooks.IsListed(chapter.Number);
            // Has to come before Tab, which calls ChapterLooks.Of: that lookup throws for a number
            // without an entry, such as 6.
            if (!entry.Active)
                return entry.Add(new ChapterExpansionHandler { outline = entry.Get<Rect>()! });
            var tab = Tab(entry, chapter, screen.chapters, trailer);
            // Must follow Tab, which is what adds the EpisodeManager fetched here.
            LevelPage.Add(levels, chapter, screen, entry.Get<EpisodeManager>()!, stars.Object);
            return tab;
        }
    }

    /// <summary>
    /// Builds the visible part of an entry. "Name" (name, star and progress) and "Locked" (chapter
    /// number and how to open it) occupy the same space on the tab, and the EpisodeManager receives
    /// both.
    /// </summary>
    static ChapterExpansionHandler Tab(SceneObject entry, Chapter chapter, LevelScreenUIHandler list, TrailerPanel trailer)
    {
        var number = chapter.Number;
        var looks = ChapterLooks.Of(number);
        var button = entry.Press(
            chapter.Name,
            looks.Tone,
            Closed,
            0,
            TabWidth,
            TabHeight,
            Key.None,
            Call.To(list, l => l.ToggleCompression(number))
        );
        // The second click of a double click is ignored; otherwise it would close the chapter again.
        button.MustBeSeen = true;
        var tab = button.Object;
        var name = tab.Area("Name", TextX, 0, 0, 0);
        var locked = tab.Area("Locked", 0, 0, 0, 0);
        // Sits on the entry, not on the tab, because Entry looks for it there. Its ad button, ad
        // count and download button are still unset; AddWaysIn supplies them below.
        var locks = entry.Add(
            new EpisodeManager
            {
                epNum = number,
                isFree = !chapter.OpensForAds,
                selectEpisodeBtnOnMe = button,
                watchTrailerPopup = trailer,
                chapName = name,
                chapLockImg = locked,
            }
        );
        name.Word(chapter.Name, looks.Tone, 35, 0, 22, TextWidth, 50).Left();
        name.Show("Star", Stickers.Star, -100, -26, 46, 46);
        // The label starts empty and ChapterProgress writes a text such as "3 / 12" into it. No
        // bar is given here, so only the text changes.
        name.Word("", looks.Tone, 30, 20, -26, 190, 44).Left().Object.Add(new ChapterProgress { Chapter = number });

        var thing = tab.Show("Thing", looks.Picture, -130, 4, 124, 124).Object;
        thing.Add(new Lifts { Button = button });
        // At 136 the egg is larger than the 124 picture, so it covers it.
        if (chapter.OpensForAds)
            AddEgg(thing, number, CurrentScreen.EpisodeScreen, 136);
        // Without an opener the ad button is 58 high around y -16, from -45 to 13. With one it is
        // 42 high around 3, from -18 to 24, which keeps it clear of the extra line at -51 and of
        // the chapter number, raised to 47.
        var opener = chapter.OpenedBy;
        // A chapter that can also be opened by winning another chapter needs a line below the button that says so.
        var (lift, high) = opener == null ? (0, 58) : (19, 42);
        // Shows the players' number, not the internal one: chapter 7 reads "Chapter 6", as no
        // chapter 6 is listed.
        locked.Note($"Chapter {ChapterLooks.Place(number)}", 30, TextX, opener == null ? 40 : 47, TextWidth, 40);
        if (opener != null)
            locked.Text($"or win \"{opener.Name}\"", 26, TextX, -51, TextWidth + 40, 34).Wraps = false;
        tab.Add(new NewChapterMark { Chapter = number, Ribbon = Ribbon(tab) });

        AddWaysIn(tab, chapter, locks, lift, high);
        // The outline is the tab's rectangle, not the entry's, so opening concerns the tab's x
        // (from -14 to 28) while the entry keeps its slot in the list.
        return entry.Add(
            new ChapterExpansionHandler
            {
                outline = tab.Get<Rect>()!,
                outlineClosedPos_x = Closed,
                outlineOpenPos_x = 28,
                previousExpandPos = MakesRoom,
                openArrow = tab.Show("Open", Signs.Of("play", looks.Tone), 166, -24, 60, 60).Object.Hidden(),
            }
        );
    }

    /// <summary>Buttons that open a locked chapter in exchange for watching ads, or download a chapter.</summary>
    static void AddWaysIn(SceneObject tab, Chapter chapter, EpisodeManager locks, float lift, float high)
    {
        var ads = tab.Press(
            $"Open chapter {chapter.Number}",
            Tone.Mint,
            TextX,
            -16 + lift,
            230,
            high,
            Key.None,
            Call.To(locks, l => l.ShowRadToUnlockEpisode())
        );
        ads.Object.Add(new RadAvailableCheck { Placement = "ChapterUnlock", Chapter = chapter.Number });
        ads.Object.Show("Ad", Stickers.Ad, -80, 3, high, high);
        locks.chapRadText = ads.Object.Word("3", Tone.Mint, 38, -30, 2, 40, 54);
        ads.Object.Word("to open", Tone.Mint, 27, 46, 2, 116, 54);
        locks.unlockByRadBtn = ads.Object;
        // Takes the same place and size as the ad button has when there is no opener. Both go to
        // the EpisodeManager.
        locks.downloadBtn = tab.Button(
            "Download",
            Tone.Sky,
            TextX,
            -16,
            230,
            58,
            Key.None,
            Call.To(locks, l => l.DowloadChapterContent())
        ).Object;
        locks.downloadBtn.InChildren<Label>()!.Size = 32;
        // A child of the button, so it shows and hides with it. Its y of 56 on a button at -16
        // comes to 40 on the tab, the line where a locked chapter has its number.
        locks.downloadBtn.Note(chapter.Name, 30, 0, 56, TextWidth, 40);
    }

    static SceneObject Ribbon(SceneObject tab)
    {
        // The text is added to the turned strip, so it tilts along with it.
        var ribbon = tab.Strip("New", 128, 52, 110, 44).Turned(8);
        ribbon.Text("New!", 30, 0, 0, 100, 40);
        return ribbon.Hidden();
    }

    /// <summary>
    /// Has a chapter entry's size but holds a plain card: there is no button, no EpisodeManager and
    /// no open position, since there is nothing to open.
    /// </summary>
    static ChapterExpansionHandler ComingSoon(SceneObject list)
    {
        var entry = list.Area("Coming soon", 0, 0, TabWidth + 44, TabHeight);
        var card = entry.Card("Card", Closed, 0, TabWidth, TabHeight - 30);
        card.Note("More pranks\nare brewing ...", 30, 0, 0, TabWidth - 40, 80).LineHeight = 36;
        return entry.Add(
            new ChapterExpansionHandler
            {
                outline = card.Get<Rect>()!,
                outlineClosedPos_x = Closed,
                previousExpandPos = MakesRoom,
            }
        );
    }

    /// <summary>Hides a locked chapter's or level's picture in an egg, from which it hatches once its ads have been watched.</summary>
    public static void AddEgg(SceneObject on, int number, CurrentScreen screen, float size)
    {
        // The last egg is the whole one, for three ads. The manager gets the complete set along
        // with the image, so that the picture can be swapped as ads are watched.
        var egg = on.Show("Egg", MenuStickers.Eggs[^1], 0, 0, size, size);
        var hatched = on.Show("Shell", MenuStickers.LowerShell, 0, -size * 0.12f, size * 0.8f, size * 0.8f).Object.Hidden();
        on.Add(
            new EasterUIManager
            {
                myIndex = number,
                currentScreen = screen,
                easterEgg = egg.Object,
                easterEggImage = egg,
                easterEggSprites = MenuStickers.Eggs,
                brokenEasterEgg = hatched,
                lid = on.Show("Lid", MenuStickers.UpperShell, 0, 0, size, size).Object.Hidden(),
            }
        );
        // The chapter's or level's own picture stays hidden until it hatches from the egg.
        if (on.Get<Image>() is not { } thing)
            return;
        // Only reached if the object has a picture of its own, as a chapter's does; a special
        // level's nest is a bare area and returns above. The copy lies between two lower shells
        // and so seems to sit inside. Afterwards just the image is disabled, because deactivating
        // the object would hide the egg, its child, too.
        hatched.Show("Hatched", thing.Picture, 0, size * 0.18f, size * 0.8f, size * 0.8f);
        hatched.Show("Shell in front", MenuStickers.LowerShell, 0, 0, size * 0.8f, size * 0.8f);
        thing.Enabled = false;
    }

    /// <summary>What the page shows while no chapter is open.</summary>
    static SceneObject Cover(SceneObject page, Call goOn)
    {
        var cover = page.Whole("Cover");
        cover.Heading("My book of pranks", 100, 20, 310, 1100, 140, Tone.Plum);
        cover.Show("She", Snapshots.Frightened.Sticker(0.014f), 300, -70, 640, 640);
        // Has no picture of its own at first; ByCharacter holds the candidates, one for each
        // laughing snapshot.
        cover
            .Show("Child", null, -330, -130, 470, 470)
            .Object.Add(new ByCharacter { Pictures = [.. Snapshots.Laughing.Select(s => s.Sticker(0.018f))] });
        cover.Strip("Advice", -290, 176, 520, 84).Turned(3).Text("Pick a chapter on the left", 36, 0, 0, 480, 70);
        cover.Button("Carry on", Tone.Honey, 0, -330, 440, 110, Key.Enter, goOn);
        return cover;
    }

    static TrailerPanel Trailer(SceneObject sheet)
    {
        var question = sheet.Dialog("Trailer question", "Trailer", 900, 480, Tone.Sky);
        // Added before the question so that both answers can call it. All chapters share this one
        // dialog.
        var panel = question.Screen.Add<TrailerPanel>();
        question.Ask(
            "Would you like to see what happens here?",
            "Show me",
            Call.To(panel, p => p.ViewEpisodeTrailerConfirmed()),
            "Not now",
            Call.To(panel, p => p.ViewEpisodeTrailerCancel())
        );
        return panel;
    }
}
