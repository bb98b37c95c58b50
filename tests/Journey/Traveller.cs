namespace Tests;

/// <summary>A player on his way through the whole game.
/// Each of his errands ends in the main menu, and checks that it paid or cost what it should.</summary>
sealed class Traveller
{
    const int CoinsForALevel = 50;

    readonly Pilot pilot = Pilot.Starts();
    readonly Leftovers leftovers = new();

    public Pilot Pilot => pilot;
    public List<int> Downloaded { get; } = [];

    static LocalInventory Wallet => Economy.Wallet;
    static (int Coins, int Stars, int Drinks) Purse =>
        (Wallet.currentCoins, Wallet.currentStars, Wallet.GetItemCount(ItemName.ENERGY_DRINK));

    public void GoesThroughTheWholeGame()
    {
        if (Veteran.IsPlaying)
        {
            ComesBackTheNextDay();
            Enters(1);
        }
        else
            AgreesAndReadsTheStory();
        WinsChapter(1);

        TakesTheDailyGift();
        SpinsTheWheel();
        BuysADrink();
        TriesEveryOtherMode();
        IsKilled();

        WinsChapters(2, 3, 4);
        ComesBackTheNextDay();
        TakesTheDailyGift();
        WinsChapters(5, 7, 9, 10);
        IsKilled();
        WinsChapters(11, 12, 13, 14, 18);
    }

    // -- starting and stopping

    public void AgreesAndReadsTheStory()
    {
        Consent.Settings.Answer = null;
        pilot.Presses("Accept").ReadsTheStory();
    }

    public void IsKilled() => StartsAgain(() => pilot.IsKilled());

    public void ComesBackTheNextDay() =>
        StartsAgain(() =>
        {
            pilot.Restarts();
            Time.SetDate(Time.Today.AddHours(25));
        });

    void StartsAgain(Action restart)
    {
        var had = Purse;
        restart();
        ComesToTheMenu();
        Assert.Equal(had, Purse);
    }

    public void ComesToTheMenu()
    {
        pilot.WaitsUntil(() => SceneNames.Menu.IsActive(), within: 40).Waits(4);
        pilot.PressesOnUntil(() => Hand.Find("Career") != null, ["That's me", "Close"]);
    }

    // -- gifts and shops (a veteran's gift or prize can be something that `Purse` doesn't count)

    public void TakesTheDailyGift()
    {
        var had = Purse;
        pilot.Presses("Daily gift").Presses("Claim").Waits(2);
        ComesToTheMenu();
        Assert.True(Veteran.IsPlaying || Purse != had);
    }

    public void SpinsTheWheel()
    {
        var had = Purse;
        pilot.Presses("Wheel").Presses(Veteran.IsPlaying ? "Spin again" : "Free spin").Presses("Claim", within: 30).Presses(Key.Escape);
        ComesToTheMenu();
        Assert.True(Veteran.IsPlaying || Purse.Coins > had.Coins);
    }

    public void BuysADrink()
    {
        var had = Purse;
        pilot.Presses("More Coins").Presses("Energy").Presses("1 for coins").Sees("added successfully");
        ComesToTheMenu();
        Assert.Equal((had.Coins - 100, had.Stars, had.Drinks + 1), Purse);
    }

    // -- the other modes

    public void TriesEveryOtherMode()
    {
        pilot.AfterStep += Answers;
        foreach (var mode in SideMode.All)
            leftovers.Watch(
                mode,
                () =>
                {
                    mode.Visit(pilot);
                    ComesToTheMenu();
                }
            );
        pilot.AfterStep -= Answers;
    }

    // -- the career

    public void WinsChapters(params int[] chapters)
    {
        foreach (var chapter in chapters)
        {
            Enters(chapter);
            WinsChapter(chapter);
        }
    }

    /// <summary>Watches ads to open the chapter if it is locked, and downloads it if necessary.</summary>
    void Enters(int chapter)
    {
        pilot.Presses("Career").WaitsUntil(() => SceneNames.LevelSelectionScreen.IsActive(), within: 30).Waits(1);
        World.Find<LevelScreenUIHandler>()!.ScrollTo(chapter);
        var tab = World.FindAll<EpisodeManager>().Single(tab => tab.epNum == chapter);
        pilot.Waits(1);
        while (Hand.Find($"Open chapter {chapter}") != null)
            pilot.WaitsForAnAd().Presses($"Open chapter {chapter}").Waits(3);
        if (tab.downloadBtn is { Active: true } download)
        {
            pilot.Clicks(download).Sees("DOWNLOAD SUCCESSFUL!", within: 60).Waits(0.5f).Presses("OK").Waits(1);
            Downloaded.Add(chapter);
        }
        if (tab.Get<ChapterExpansionHandler>()!.isCompressed)
            pilot.Clicks(tab.Object);
        pilot.Sees($"Chapter {(Content.Menus.ChapterLooks.Place(chapter))}").Waits(1);
        // Enter opens the next level. A veteran has won them all, so he starts again with the first.
        if (Veteran.IsPlaying)
            pilot.Presses("1");
        else
            pilot.Presses(Key.Enter);
    }

    public void WinsChapter(int chapter)
    {
        var levels = EpisodeMetaManager.instance!.GetLevels(chapter)!.Count;
        for (var level = 1; level <= levels; level++)
        {
            Wins(chapter, level);
            pilot.LeavesTheResult(by: level == levels ? "Home" : "Next");
        }
        ComesToTheMenu();
    }

    void Wins(int chapter, int level)
    {
        var coins = Wallet.currentCoins;
        Scenes.Unloaded += SheForgetsHisWays;
        pilot.TriesUntilHeGetsThrough(() => Plays(chapter, level), again: "Try again");
        Scenes.Unloaded -= SheForgetsHisWays;
        pilot.Waits(5);
        Assert.Equal((chapter, level, coins + CoinsForALevel), (chapter, level, Wallet.currentCoins));
    }

    /// <summary>Plays a level in which she neither looks out for him nor has set traps at the doors that he used before.
    /// The tests of single levels cover both.</summary>
    void Plays(int chapter, int level)
    {
        pilot.Presses("Sneak in", within: 40);
        Assert.Equal((chapter, level), (Constant.currentEpisode, Constant.CurrLevel));
        var script = LevelScripts.Named(GameManager.Instance!.levelSpawner.currentLevelObject!.Name.Replace("(Clone)", ""));
        pilot.AfterStep += Answers;
        try
        {
            script.Plays(pilot.IsOverlooked().WatchesTheOpening());
            pilot.Wins(script.Mark.Within);
        }
        finally
        {
            pilot.AfterStep -= Answers;
        }
    }

    static void SheForgetsHisWays()
    {
        Saved.EntranceDoors.WriteList(new List<DoorLockInfo>());
        Saved.EntranceWindows.WriteList(new List<DoorLockInfo>());
    }

    /// <summary>Answers what comes up unasked while he plays: the offer of an energy drink when he is tired, and lessons.</summary>
    void Answers()
    {
        if (Time.Step % 10 != 0)
            return;
        pilot.AfterStep -= Answers;
        // Only the "Got it" button of a lesson is pressed here. A clue has one too, but he has to read the clue first.
        var lesson = World.Find<TutorialPanel>() == null ? null : Hand.Find("Got it");
        if (Hand.Find("Offered can") != null)
            pilot.Presses("Offered can").Presses("Yes");
        else if (lesson != null)
            Hand.Press(lesson.Object);
        if (Time.Scale == 0 && pilot.Reads.Any(text => text.Contains("follow the footprints")))
            pilot.Presses(Key.F).Waits(2.2f);
        pilot.AfterStep += Answers;
    }
}
