namespace Tests.Career;

/// One player's way from the first start to the last level, on nothing but what the game gives him.
/// She neither looks out for him here nor traps his old ways: that he gets past both is proved level by level.
public class JourneyTests
{
    readonly Pilot pilot = Pilot.Starts();

    [Fact]
    public void The_whole_career_is_won_in_its_order()
    {
        pilot.Presses("Accept").ReadsTheStory();
        foreach (var chapter in (int[])[1, 2, 3, 4, 5, 7, 9, 10, 11, 12, 13, 14, 18])
        {
            if (chapter > 1)
                Enters(chapter);
            var levels = EpisodeMetaManager.instance!.GetLevels(chapter)!.Count;
            for (var level = 1; level <= levels; level++)
                Wins(chapter, level, isLast: level == levels);
            if (chapter % 3 == 0)
                pilot.IsKilled();
        }
        // Each level has paid once.
        Assert.Equal(49 * 50, Economy.Wallet.currentCoins);
    }

    /// <summary>From the menu: ads open the chapter if it is shut, and it is fetched if it must be.</summary>
    void Enters(int chapter)
    {
        pilot.WaitsUntil(() => SceneNames.Menu.IsActive(), within: 40).Waits(3);
        for (var popups = 0; Hand.Find("Career") == null && popups < 5; popups++)
            pilot.Presses(Hand.Find("That's me") != null ? Key.Enter : Key.Escape).Waits(3);
        pilot.Presses("Career").WaitsUntil(() => SceneNames.LevelSelectionScreen.IsActive(), within: 30).Waits(1);
        World.Find<LevelScreenUIHandler>()!.ScrollTo(chapter);
        var tab = World.FindAll<EpisodeManager>().Single(tab => tab.epNum == chapter);
        pilot.Waits(1);
        while (Hand.Find($"Open chapter {chapter}") != null)
            pilot.WaitsForAnAd().Presses($"Open chapter {chapter}").Waits(3);
        if (tab.downloadBtn is { Active: true } download)
            pilot.Clicks(download).Sees("DOWNLOAD SUCCESSFUL!", within: 60).Waits(0.5f).Presses("OK").Waits(1);
        pilot.Clicks(tab.Object).Sees($"Chapter {chapter}").Waits(1).Presses(Key.Enter);
    }

    void Wins(int chapter, int level, bool isLast)
    {
        pilot.Presses("Sneak in", within: 40);
        Assert.Equal((chapter, level), (Constant.currentEpisode, Constant.CurrLevel));
        var hub = GameManager.Instance!;
        var script = LevelScripts.Named(hub.levelSpawner!.currentLevelObject!.Name.Replace("(Clone)", ""));
        hub.neighbourController!.alert!.lineOfSight!.Get<BoxCollider>()!.Size = default;
        pilot.AfterStep = Answers;
        script.Plays(pilot.WatchesTheOpening());
        pilot.Wins(script.Mark.Within);
        pilot.AfterStep = null;
        Saved.EntranceDoors.WriteList(new List<DoorLockInfo>());
        Saved.EntranceWindows.WriteList(new List<DoorLockInfo>());
        pilot.Waits(5);
        // The cat game is praised now and then, and his opinion is asked.
        while (Hand.Find("Later") != null)
            pilot.Presses("Later").Waits(5);
        pilot.Presses(isLast ? "Home" : "Next");
    }

    /// <summary>What comes up unasked while he plays: a can when he is tired, the lesson of the footprints.</summary>
    void Answers()
    {
        if (Time.Step % 10 != 0)
            return;
        pilot.AfterStep = null;
        if (Hand.Find("Offered can") != null)
            Hand.Press("Offered can");
        if (Time.Scale == 0 && pilot.Reads.Any(text => text.Contains("follow the footprints")))
            pilot.Presses(Key.F).Waits(2.2f);
        pilot.AfterStep = Answers;
    }
}
