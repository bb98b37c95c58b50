/*
 * Plays through the career pages with Pilot: opening chapters and levels by wins, ads, stars or
 * downloads, and finding them still open later. A test usually writes saved progress or changes
 * the chapter data first, then opens the career, presses buttons by their names and compares the
 * page with what PreferenceManager has stored. The stored index of a chapter is its newest open
 * level, counted from 1, while the lists of levels count from 0. Restarting or killing the game
 * between steps shows what was really saved.
 */
namespace Tests;

/// Chapters and levels: what is locked, and how it opens.
public class CareerMenuTests
{
    /// <summary>
    /// The chapter called "Goblin night". That name and the key "InAppLevels7" are written out in
    /// the tests, so they have to change together with this number.
    /// </summary>
    const int Locked = 7;

    static int Newest => PreferenceManager.getLevelLockingIndexEP(1);

    /// <summary>Opens the first chapter with level 2 as the newest one; level 3 costs three ads.</summary>
    static Pilot AtLevelTwo(bool hasAds)
    {
        // Index 2 is level 3, because the list counts from 0. Progress and price are set before
        // the career opens, so that the page is built from them.
        var pilot = Pilot.InTheMenu(() => PreferenceManager.setLevelLockingIndexEP(1, 2));
        Ads.Settings.Fills = hasAds;
        EpisodeMetaManager.instance!.GetLevels(1)![2].unlockByRadsCount = 3;
        return pilot.OpensTheCareer();
    }

    [Fact, Film("career-all-chapters")]
    public void Every_chapter_can_be_opened_and_won_to_its_end_and_stays_so()
    {
        var pilot = Pilot.InTheMenu();
        // These are the numbers of chapters and not positions in a list: 6, 8 and 15 to 17 are
        // missing.
        int[] listed = [1, 2, 3, 4, 5, 7, 9, 10, 11, 12, 13, 14, 18];
        StartsWithTheShippedConfiguration();
        foreach (var number in listed)
        {
            var chapter = EpisodeMetaManager.instance!.GetSpecificEpisodeMeta(number)!;
            var tab = TabOf(number);
            // Each round watches one ad, and the button goes away with the last one, so the loop
            // fits any price. The short wait lets the page catch up before the button is looked at
            // again.
            while (tab.unlockByRadBtn.Active)
                pilot.WaitsForAnAd().Quietly($"Open chapter {number}").Waits(seconds: 0.5f);
            if (tab.downloadBtn.Active)
            {
                // Buttons are found by name, so this one gets a name that no other chapter's
                // button shares.
                tab.downloadBtn.Name = $"Download {number}";
                pilot.Quietly(tab.downloadBtn.Name).Sees("DOWNLOAD SUCCESSFUL!", within: 60).Quietly("OK");
            }
            // A click on an open chapter closes it, so only a closed one is clicked.
            if (tab.Get<ChapterExpansionHandler>()!.isCompressed)
                pilot.Quietly(chapter.epName);
            pilot.Waits(seconds: 0.5f).Shows();

            foreach (var (index, level) in chapter.epLevels.Index())
            {
                Assert.NotNull(Hand.Find(level.name));
                // Checked before each win: the wins so far must have opened exactly one level
                // each. Before level 3 is played, for example, the stored index has to be 3.
                Assert.Equal(index + 1, PreferenceManager.getLevelLockingIndexEP(number));
                // Compares the texts rather than their number, so a failure names the labels that
                // are too long.
                Assert.Empty(World.FindAll<Label>().Where(label => label.IsRunning && !label.Fits).Select(label => label.Text));
                Wins(index + 1);
            }
        }

        // After this restart everything comes from what was saved, which shows that chapters stay
        // open and levels stay won.
        StartsWithTheShippedConfiguration();
        foreach (var number in listed)
        {
            var tab = TabOf(number);
            var all = tab.myMeta.epLevels.Count;
            Assert.True(tab.selectEpisodeBtnOnMe.IsUsable, $"chapter {number} has closed again");
            Assert.Contains($"{all} / {all}", tab.Object.AllInChildren<Label>().Select(label => label.Text));
        }
        TabOf(2);
        pilot.Quietly("Room by room").Sees("All done").Waits(seconds: 0.5f).Shows();

        void StartsWithTheShippedConfiguration() =>
            pilot.Restarts().WaitsUntil(() => SceneNames.Menu.IsActive(), within: 20).OpensTheCareer();

        // Scrolls to the chapter and gives the page a moment before searching. The tab is looked
        // up anew on each call, because tabs found before a restart belong to a page that is gone.
        EpisodeManager TabOf(int chapter)
        {
            World.Find<LevelScreenUIHandler>()!.ScrollTo(chapter);
            pilot.Waits(seconds: 0.1f);
            return World.FindAll<EpisodeManager>().Single(tab => tab.epNum == chapter);
        }

        void Wins(int level)
        {
            // Waits for the page of the win to run before leaving for the career, so that the win
            // has been dealt with.
            pilot.HasWon(level).WaitsUntil(() => World.Find<LevelComplete>() is { IsRunning: true }).OpensTheCareer();
        }
    }

    [Fact]
    public void A_double_click_on_a_chapter_opens_it_and_enter_opens_the_last_one_again()
    {
        // The career opens with the first chapter unfolded, so Escape folds it up to begin from a
        // closed one.
        var pilot = AtLevelTwo(hasAds: false).Presses(Key.Escape).Waits(1);
        var tab = pilot.PixelOf(Hand.Find("First lessons")!.Object);
        // A drag of no steps from a point to itself is a click. Two in a row without waiting make
        // a double click, which must open the chapter once and not open and close it.
        Hand.Drag(tab, tab, steps: 0);
        Hand.Drag(tab, tab, steps: 0);
        pilot.Waits(1);
        Assert.NotNull(Hand.Find("Mouse trap"));

        pilot.Clicks(tab).Waits(1);
        Assert.Null(Hand.Find("Mouse trap"));
        // Enter acts on the chapter clicked last. Two quick presses must also count as one, or the
        // chapter would close again.
        Hand.Press(Key.Enter);
        Hand.Press(Key.Enter);
        pilot.Waits(1);
        Assert.NotNull(Hand.Find("Mouse trap"));
    }

    [Fact, Film("career-new-chapter")]
    public void A_win_opens_the_next_chapter_and_both_pages_show_it()
    {
        // Level 10 is the last one of the first chapter, so winning it is what opens the second.
        var pilot = Pilot.InTheMenu(() => PreferenceManager.setLevelLockingIndexEP(1, 10)).OpensTheCareer().Sees("or win \"Her secret\"");
        Assert.Null(Hand.Find("Room by room"));
        // A win counts for the current chapter, so this has to be set before HasWon.
        Constant.currentEpisode = 1;
        pilot.HasWon(10).Sees("New chapter: Room by room").Waits(1.5f).Shows().IsKilled("Menu");

        // The mark for a new chapter survives the killed game but goes once the chapter has been
        // opened.
        pilot.OpensTheCareer().Sees("New!").Waits(0.5f).Shows().Presses("Room by room").Waits(0.5f).Shows();
        Assert.DoesNotContain("New!", pilot.Reads);
        Assert.NotNull(Hand.Find("The doll"));
    }

    [Fact]
    public void Her_secret_played_again_leaves_the_next_chapter_won()
    {
        var pilot = Pilot.InTheMenu(() => PreferenceManager.setEPUnlockedStatus(2, ChapterLocks.ForGood));
        PreferenceManager.setLevelLockingIndexEP(2, 5);
        // The second chapter is finished first. Winning the end of the first then opens the second
        // once more, which must not set its five won levels back.
        foreach (var (chapter, level) in new[] { (2, 5), (1, 10) })
        {
            Constant.currentEpisode = chapter;
            pilot.HasWon(level).Waits(seconds: 1).OpensTheCareer().Sees("5 / 5");
        }
    }

    [Fact]
    public void Ads_that_were_watched_for_a_level_still_count_after_a_look_at_another_chapter()
    {
        var pilot = Pilot.InTheMenu(() =>
        {
            PreferenceManager.setLevelLockingIndexEP(1, 4);
            PreferenceManager.setEPUnlockedStatus(18, ChapterLocks.ForGood);
        });
        pilot.Restarts().WaitsUntil(() => SceneNames.Menu.IsActive(), within: 20).OpensTheCareer();
        // The button shows the ads still to watch: two after the first ad and one after the
        // second. The look at chapter 18 must leave that last number as it is.
        foreach (var left in new[] { "2", "1" })
            pilot.WaitsForAnAd().Presses("Open level 5").WaitsUntil(() => Hand.Find("Open level 5") is { } ad && Hand.TextOn(ad) == left);
        pilot.Presses(Key.Escape).Waits(seconds: 0.5f);
        World.Find<LevelScreenUIHandler>()!.ScrollTo(18);
        pilot.Presses(EpisodeMetaManager.instance!.GetSpecificEpisodeMeta(18)!.epName).Waits(seconds: 0.5f).Presses(Key.Escape);
        World.Find<LevelScreenUIHandler>()!.ScrollTo(1);
        pilot.Presses("First lessons").WaitsUntil(() => Hand.Find("Open level 5") is { } ad && Hand.TextOn(ad) == "1");
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("LevelLockedEP3", "3")]
    [InlineData("Chap4Level1", "4")]
    [InlineData("LastPlayedEP", "2")]
    [InlineData("Chap3Level10", "4")]
    public void Chapters_that_were_open_from_the_first_day_stay_so_for_a_player_who_has_played_them(string saved, string open)
    {
        // The first case writes a key that means nothing, so nothing may open. Two of the keys get
        // the value 2 and the others 1.
        var pilot = Pilot.InTheMenu(() =>
            Preferences.SetInt(saved == "" ? "unused" : saved, saved == "LevelLockedEP3" || saved == "LastPlayedEP" ? 2 : 1)
        );
        pilot.OpensTheCareer();
        // The first chapter is left out because only chapters 2 to 4 are in question here.
        var chapters = World.FindAll<EpisodeManager>().Where(tab => tab.epNum is >= 2 and <= 4 && tab.selectEpisodeBtnOnMe.IsUsable);
        Assert.Equal(open, string.Join(' ', chapters.Select(tab => tab.epNum)));
    }

    [Fact, Film("career-level-by-ads")]
    public void Ads_open_the_next_level_for_good()
    {
        var pilot = AtLevelTwo(hasAds: true);
        Assert.Null(Hand.Find("Flying blanket"));
        foreach (var left in new[] { "3", "2", "1" })
        {
            // The stored level must stay at 2 until the third ad is over; the first two only lower
            // the number on the button.
            Assert.Equal(2, Newest);
            pilot
                .WaitsUntil(() => Hand.Find("Open level 3") is { } ad && Hand.TextOn(ad) == left)
                .Presses("Open level 3")
                .Waits(seconds: 0.3f);
        }
        // The game is killed before the stored level is read, so a level that is open only in
        // memory would be noticed.
        pilot.WaitsUntil(() => Hand.Find("Flying blanket") != null).Shows().IsKilled("Menu");
        Assert.Equal(3, Newest);
    }

    [Theory]
    [InlineData(12, 3, 0)]
    [InlineData(30, 3, 18)]
    [InlineData(11, 2, 11)]
    public void Stars_open_a_level_while_there_is_no_ad(int stars, int newest, int left)
    {
        var pilot = AtLevelTwo(hasAds: false);
        Economy.Wallet.currentStars = stars;
        // The button is kept before it is pressed, because it can't be found by name once the
        // level has opened.
        var button = Hand.Find("Open with stars")!;
        pilot.Presses("Open with stars");
        // A second click straight after the first must not be charged. The price is 12, so 30
        // stars have to become 18 and not 6, while 11 stay untouched and bring the message.
        button.OnClick.Invoke();
        pilot.Waits(seconds: 2);
        Assert.Equal((newest, left, newest == 2), (Newest, Economy.Wallet.currentStars, pilot.Reads.Contains("Too few stars")));
    }

    [Fact]
    public void One_ad_opens_the_special_level_and_breaks_its_egg()
    {
        var pilot = Pilot.InTheMenu(() => PreferenceManager.setEPUnlockedStatus(2, ChapterLocks.ForGood)).OpensTheCareer();
        // Its chapter is still folded up, so the search has to include inactive objects.
        var special = World.FindAll<SpecialLevelScreen>(activeOnly: false).Single();
        // Makes the level just before the special one the newest, so that the special one is next
        // on offer.
        PreferenceManager.setLevelLockingIndexEP(special.epIndex, special.index_ - 1);
        pilot.Presses("Room by room").WaitsForAnAd().Presses($"Open level {special.index_}").Waits(seconds: 1);
        Assert.Equal(special.index_, PreferenceManager.getLevelLockingIndexEP(special.epIndex));
        Assert.True(special.InChildren<EasterUIManager>()!.brokenEasterEgg.Active);
    }

    [Fact, Film("career-chapter-by-ads")]
    public void Three_ads_open_a_chapter_and_break_its_egg()
    {
        var pilot = Pilot.InTheMenu().OpensTheCareer();
        World.Find<LevelScreenUIHandler>()!.ScrollTo(Locked);
        // Eggs on other pages can carry the same index, so the screen has to match as well.
        var egg = World.FindAll<EasterUIManager>().Single(e => e is { myIndex: Locked, currentScreen: CurrentScreen.EpisodeScreen });
        EpisodeMetaManager.instance!.UpdateEpisodesLockStatus($"{Locked}");
        for (var left = 3; left > 0; left--)
        {
            // The picture follows the ads left: with three it is sprite 2, with one it is sprite
            // 0. The chapter's own button must not exist yet.
            Assert.Equal((null, egg.easterEggSprites[left - 1]), (Hand.Find("Goblin night"), egg.easterEggImage.Picture));
            pilot.WaitsForAnAd().Presses($"Open chapter {Locked}").Waits(seconds: 0.3f);
        }
        pilot.Sees("New chapter: Goblin night").Shows();
        Assert.Equal((1, false, true), (Preferences.GetInt("InAppLevels7"), egg.easterEgg.Active, egg.brokenEasterEgg.Active));
        // Once the chapter is open, its first level no longer counts as special.
        Assert.False(EpisodeMetaManager.instance.IsSpecialLevel(Locked, 1));

        pilot.Presses("Goblin night").Waits(seconds: 1).Presses(Key.Enter).WaitsUntil(() => SceneNames.LoadingScene.IsActive());
        Assert.Equal((Locked, 1), (Constant.currentEpisode, Constant.CurrLevel));
    }

    [Fact]
    public void Ads_for_a_level_and_a_chapter_that_a_win_opens_first_count_for_the_next_locked_ones()
    {
        var pilot = Pilot.InTheMenu(() => PreferenceManager.setLevelLockingIndexEP(1, 10));
        var chapters = EpisodeMetaManager.instance!;
        // Chapters 2 and 7 are the locked ones, in that order, and each level costs three ads. Two
        // ads are then spent on level 11 and two on chapter 2, one short each time.
        chapters.UpdateEpisodesLockStatus($"2,{Locked}");
        chapters.GetLevels(1)!.ForEach(level => level.unlockByRadsCount = 3);
        pilot.OpensTheCareer();
        foreach (var left in new[] { "2", "1" })
            pilot.WaitsForAnAd().Presses("Open level 11").WaitsUntil(() => Hand.Find("Open level 11") is { } ad && Hand.TextOn(ad) == left);
        World.Find<LevelScreenUIHandler>()!.ScrollTo(2);
        for (var ad = 0; ad < 2; ad++)
            pilot.WaitsForAnAd().Presses("Open chapter 2").Waits(seconds: 0.5f);

        Constant.currentEpisode = 1;
        pilot.HasWon(10).Waits(seconds: 1).OpensTheCareer().WaitsForAnAd();
        // The win has opened level 11 and chapter 2 without their last ads. The two ads already
        // watched pass on to level 12, which leaves 3 - 2 = 1, and in the same way chapter 7 needs
        // only one more.
        pilot.WaitsUntil(() => Hand.Find("Open level 12") is { } ad && Hand.TextOn(ad) == "1");
        World.Find<LevelScreenUIHandler>()!.ScrollTo(Locked);
        pilot.WaitsForAnAd().Presses($"Open chapter {Locked}").Sees("New chapter: Goblin night");
    }

    [Fact, Film("career-download")]
    public void A_chapter_opens_once_it_is_downloaded()
    {
        using var server = new TestServer();
        var pilot = server.Serves(Pilot.InTheMenu(() => PreferenceManager.setEPUnlockedStatus(3, ChapterLocks.ForGood)));
        var chapter = EpisodeMetaManager.instance!.GetSpecificEpisodeMeta(3)!;
        // Must be set before the career opens, so that the tab is built with a download button in
        // place of the chapter's own.
        chapter.isDLC = true;
        pilot.OpensTheCareer();
        var download = World.FindAll<EpisodeManager>().Single(tab => tab.epNum == 3).downloadBtn;
        download.Name = "Download the third";
        Assert.Null(Hand.Find(chapter.epName));

        // The failed attempt comes first to show that the same button still works once the device
        // is online.
        Device.IsOnline = false;
        pilot.Presses(download.Name).Sees("Internet not available");
        Device.IsOnline = true;
        pilot.Presses(download.Name).Sees("DOWNLOAD SUCCESSFUL!").Presses("OK").Presses(chapter.epName).Sees("Chapter 3").Shows();
        Assert.False(download.Active);
        pilot.Presses(Key.Escape).Sees("Pick a chapter");
    }

    [Fact]
    public void Escape_leaves_the_trailer_then_the_chapter_then_the_career()
    {
        var pilot = Pilot.InTheMenu().Presses("Career").Presses("Trailer").Sees("what happens here").Presses(Key.Escape).Sees("Mouse trap");
        // Each Escape goes back one page only, so the list of chapters must still be there before
        // the last one leads to the menu.
        pilot.Presses(Key.Escape).Sees("Pick a chapter");
        Assert.Equal("LevelSelectionScreen", Scenes.Active);
        pilot.Presses(Key.Escape).WaitsUntil(() => SceneNames.Menu.IsActive());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_level_starts_whether_or_not_the_ad_before_it_opens(bool opens)
    {
        var pilot = Pilot.InTheMenu().Waits(seconds: 3).Presses("Career").Sees("Mouse trap");
        // Without an ad that is ready, the case in which it fails to open would test nothing.
        pilot.WaitsUntil(() => AdmobAdsManagerForSecondInter.instance!.IsInterstitialAdReady_scnd);
        Ads.Settings.Opens = opens;
        // The level waits for the ad, so after 1.5 seconds the page must still be there. It then
        // has three seconds to go on, even if no ad ever opened.
        pilot.Presses("Pin on the couch").Waits(seconds: 1.5f);
        Assert.Equal("LevelSelectionScreen", Scenes.Active);
        pilot.WaitsUntil(() => SceneNames.LoadingScene.IsActive(), within: 3);
    }
}
