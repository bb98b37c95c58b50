/*
 * Plays Ep9Lvl1 to a win with and without the notes, to a loss with one particular wrong code, and
 * checks two things around it: the film that follows a win and the way in from the career page.
 * The scripts type their codes through Programmes, which goes to the drone and presses one letter
 * key per colour. The notes only tell the player the code, so a script that knows it can skip
 * them.
 */
namespace Tests;

/// The level of the ninth chapter, which is played from its downloaded file.
public class AirRaid
{
    const string Code = "RGBYG";

    [Wins("Ep9Lvl1")]
    static void ByTheNotes(Pilot pilot)
    {
        Reads(pilot, "A colour note", "BEGINS").Sees("Find the other colour note");
        Reads(pilot, "A torn colour note", "ENDS").Sees("Program the drone");
        Programmes(pilot, Code);
    }

    /// <summary>
    /// A wrong code need not end the level: after BBBBB and a pause of 4 s he can use the drone
    /// again, and the right code still wins.
    /// </summary>
    [Wins("Ep9Lvl1", "after-a-bang")]
    static void WithoutTheNotes(Pilot pilot)
    {
        Programmes(pilot, "BBBBB").Waits(0.1f).Shows().Waits(4);
        Programmes(pilot, Code);
    }

    /// <summary>
    /// This is the right code with its two parts swapped: RGB then YG wins, YG then RGB loses.
    /// </summary>
    [Loses("Ep9Lvl1", "wrong-way-round")]
    static void TrapCode(Pilot pilot) => Programmes(pilot, "YGRGB");

    [Theory]
    [InlineData(DevicePerformance.High)]
    [InlineData(DevicePerformance.Low)]
    public void The_postcard_from_the_chapters_file_follows_the_raid(DevicePerformance machine)
    {
        var pilot = Pilot.Plays("Ep9Lvl1").IsOverlooked();
        // Set once the level is running but before the drone is programmed. Both settings must
        // show the same clip, but only High may leave a fetchedGameObject behind.
        Constant.myPerformance = machine;
        Programmes(pilot, Code).Sees("Breakfast came by air mail.", within: 20);

        Assert.Same(DLCHandler.Instance!.LoadCinematic("Success"), World.Find<VideoPlayer>()!.Clip);
        Assert.Equal(machine == DevicePerformance.High, DLCHandler.Instance.fetchedGameObject != null);
    }

    [Fact]
    public void The_career_page_leads_through_the_download_into_the_level()
    {
        var pilot = Pilot.InTheMenu();
        ChapterLocks.Open(9, ChapterLocks.ForGood);
        pilot.OpensTheCareer();
        var tab = World.FindAll<EpisodeManager>().Single(tile => tile.epNum == 9);
        World.Find<LevelScreenUIHandler>()!.ScrollTo(9);
        // Without this check an earlier download could let the rest pass without testing the
        // download at all.
        Assert.False(PreferenceManager.GetChapterDownloadedStatus(9));

        pilot.Waits(seconds: 1).Clicks(tab.downloadBtn).Sees("DOWNLOAD SUCCESSFUL!", within: 30).Waits(0.5f).Presses("OK");
        // The player reads "Chapter 7" here although the code counts this chapter as 9, as the
        // tile's epNum and the last assertion show.
        pilot.Waits(seconds: 1).Clicks(tab.Object).Sees("Chapter 7").Waits(seconds: 1).Presses(Key.Enter);
        pilot.Presses("Sneak in", within: 30).Sees("Not a cloud in the sky").WatchesTheOpening().Sees("Find the first colour note");

        Assert.True(DLCHandler.Instance!.IsCurrentChapterLoaded(9));
        Assert.Equal((9, 1), (Constant.currentEpisode, Constant.CurrLevel));
    }

    static Pilot Reads(Pilot pilot, string note, string says) => pilot.Uses(note).Sees(says).Waits(2.5f).Shows().Presses(Key.Enter);

    static Pilot Programmes(Pilot pilot, string colours)
    {
        pilot.Uses("Egg drone").Waits(0.6f);
        // Letter keys follow one another in Key, so the distance from 'A' picks the key: 'B' is 1
        // past 'A' and gives Key.B. This holds for capital letters only.
        foreach (var colour in colours)
            pilot.Presses(Key.A + (colour - 'A')).Waits(0.15f);
        return pilot;
    }
}
