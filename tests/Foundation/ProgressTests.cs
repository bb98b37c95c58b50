/*
 * Plays whole sessions through a Pilot, which presses buttons and restarts the game, and checks
 * what one session hands on to the next: won lessons, earned coins, a warning already read. Two
 * further tests cover a level that fails to build and what still moves during a pause. Level and
 * Coins read the running game through its singletons, so a scene that creates those must be loaded
 * before they are used.
 */
namespace Tests;

/// What a player did yesterday counts today.
public class ProgressTests
{
    /// <summary>
    /// Looks the level up anew on each call, because winning or restarting replaces it. No level
    /// gives null, but no GameManager throws.
    /// </summary>
    static string? Level => GameManager.Instance!.levelSpawner.currentLevelObject?.Name;

    [Fact]
    public void Lessons_come_until_they_are_won_and_a_won_level_leads_on()
    {
        var pilot = Pilot.Starts("Menu");
        pilot.OpensTheCareer();
        Assert.Equal("Ep1Lvl1Tutorial(Clone)", Begins("Pin on the couch"));
        // A lost lesson must come again as it was, so the same guided level is expected after "Try
        // again".
        GameManager.Instance!.mhud.LevelFailed(0, LevelFailCase.PrankFailed);
        Assert.Equal("Ep1Lvl1Tutorial(Clone)", Begins("Try again"));
        GameManager.Instance.mhud.ShowLevelWin();
        Assert.Equal("Ep1Lvl2Tutorial(Clone)", Begins("Next"));
        // Level 1 was won before the restart, so it now comes in its free variation and no longer
        // as a lesson.
        pilot.Restarts("Menu").OpensTheCareer();
        Assert.Equal("Ep1Lvl1Free(Clone)", Begins("Pin on the couch"));

        string? Begins(string button)
        {
            pilot.Presses(button, within: 20).Presses("Sneak in", within: 30);
            return Level;
        }
    }

    [Fact]
    public void A_reward_is_paid_as_tuned_and_outlives_a_damaged_save()
    {
        var pilot = Pilot.Starts();
        File.WriteAllText(Path.Combine(DataFolder.Path!, "remote.txt"), "CatVGPLevel = four\nLC_Divider = 2\n");
        pilot.Presses("Accept").ReadsTheStory().Presses("Sneak in", within: 30);
        GameManager.Instance!.mhud.ShowLevelWin();
        pilot.WaitsUntil(() => Coins == 25);
        pilot.Restarts("Menu").Waits(seconds: 1);
        Assert.Equal(25, Coins);

        // Saves again, so that the save with the earned coins becomes the last good copy.
        PreferenceManager.setHasRated();
        Preferences.Save();
        var save = Path.Combine(DataFolder.Path!, "preferences.txt");
        // The session ends before the file is cut, or its own last save could overwrite the
        // damage.
        Session.End();
        // Keeps the first 100 characters. The range throws if the save is shorter, so the test
        // can't go on with an undamaged file.
        File.WriteAllText(save, File.ReadAllText(save)[..100]);
        pilot.Restarts(errors: 1).WaitsUntil(() => Scenes.Active == "Menu", within: 20);
        Assert.Equal(25, Coins);
        Assert.Contains(Log.Lines, l => l.Contains("preferences.damaged"));
    }

    static int Coins => Gloomhall_5.InventoryList.instance!.localInventory.currentCoins;

    [Fact]
    public void A_weak_computer_is_told_so_once_and_sees_less()
    {
        var pilot = Pilot.Starts();
        BecomesWeak();
        pilot.Presses("Accept").Sees("work hard").Presses("All right").Sees("strictest teacher");
        PreferenceManager.setEPUnlockedStatus(7, ChapterLocks.ForGood);
        World.Find<Paging>()!.OnCancelBtn();
        pilot.OpensTheCareer().Sees("Mouse trap");
        Assert.DoesNotContain("Goblin night", pilot.Reads);
        pilot.Picks("Mouse trap").Presses("Sneak in", within: 30).Waits(seconds: 10);
        Assert.Equal(19, Camera.Main!.Far);

        pilot.Restarts();
        BecomesWeak();
        // Waits until the computer counts as weak again. Otherwise the missing message could just
        // mean that the weakness had not been noticed yet.
        pilot.WaitsUntil(() => Constant.isLowRamDevice).Waits(seconds: 1);
        Assert.DoesNotContain(pilot.Reads, t => t.Contains("work hard"));

        static void BecomesWeak()
        {
            Device.MemoryMegabytes = 1000;
            Device.Processors = 2;
            Device.ProcessorMegahertz = 1200;
        }
    }

    [Theory]
    [InlineData("is gone")]
    [InlineData("is damaged")]
    public void A_level_that_can_not_be_built_leads_back_to_the_menu(string problem)
    {
        var pilot = Pilot.Starts("Menu");
        // Two ways to fail: a name without a level behind it, and a level that exists but lacks a
        // list it needs.
        if (problem == "is gone")
            EpisodeMetaManager.instance!.GetSpecificLevelMeta(1, 2)!.levelNames = ["Gone"];
        else
            Resources.Get<SceneObject>("Levels/Ep1Lvl2Tutorial")!.Get<LevelData>()!.chockeysToLock = null!;
        pilot.Picks("Mouse trap").Expects(errors: 2).Sees("could not be built", within: 20);
        // A level holds time at 0 until the player begins, so a scale left there would freeze the
        // menu.
        Assert.Equal(("Menu", 1f), (Scenes.Active, Time.Scale));
    }

    [Fact]
    public void While_the_game_is_paused_she_stands_still_but_buttons_and_typed_notes_go_on()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").Waits(seconds: 8).Presses(Key.Escape).Waits(seconds: 0.5f);
        var she = GameManager.Instance!.neighbor;
        var place = she.Position;
        var clock = GameManager.Instance.LevelProgressionTime;
        var note = World.Place(new SceneObject("note"));
        var text = note.Add<Label>();
        // Ten letters in 2 s make about five after 1 s, hence 3 to 7. A text that followed the
        // stopped game clock would show none.
        note.Add(new TypeWritterEffect { TimeForExecution = 2 }).SetText("Still here");
        pilot.Waits(seconds: 1);
        Assert.InRange(text.Shown, 3, 7);
        pilot.Waits(seconds: 2);
        Assert.Equal(("Still here", place, clock), (text.Text, she.Position, GameManager.Instance.LevelProgressionTime));

        var button = Hand.Find("Keep sneaking")!.Object;
        var least = 1f;
        Hand.Press(button);
        // The left side is there to sample the smallest width at each step; the wait really ends
        // when time runs again. A button that never shrinks leaves 1, which fails the range.
        pilot.WaitsUntil(() => (least = MathF.Min(least, button.LocalScale.X)) < 0 || Time.Scale == 1);
        Assert.InRange(least, 0.9f, 0.99f);
    }
}
