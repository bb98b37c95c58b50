/*
 * Checks that Preferences keeps ints, floats and texts across sessions, by ending one session and
 * beginning another on the same temporary folder. What the second session reads must have come
 * from disk. Other tests damage or block the files between or during sessions, then look at the
 * values read, the files put aside and the lines in the log.
 */
namespace Tests;

/// Saved values come back as they were, whatever happened to their file.
public sealed class PreferenceTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("preferences").FullName;

    public void Dispose()
    {
        // Ending the session writes unsaved values into the folder, so it has to come before the
        // folder is deleted.
        Session.End();
        Directory.Delete(folder, recursive: true);
    }

    string Saved => Path.Combine(folder, "preferences.txt");

    void Start() => Session.Begin([], [], folder);

    [Fact]
    public void Values_come_back_exactly()
    {
        Start();
        Preferences.SetInt("COINSBALANCE", int.MinValue);
        Preferences.SetFloat("Touch_Sensitivity", 0.1f + 0.2f);
        Preferences.SetText("odd\tkey\n", "[{\"itemName\":80}]\r\n\\u0041 \ud800 ü 日本 🎂 \0");
        Preferences.SetText("gone", "");
        Preferences.Delete("gone");
        Session.End();

        Start();
        Assert.Equal(int.MinValue, Preferences.GetInt("COINSBALANCE"));
        Assert.Equal(0.1f + 0.2f, Preferences.GetFloat("Touch_Sensitivity"));
        Assert.Equal("[{\"itemName\":80}]\r\n\\u0041 \ud800 ü 日本 🎂 \0", Preferences.GetText("odd\tkey\n"));
        Assert.False(Preferences.Has("gone"));
        // The key holds a float, so asking for an int gives the fallback 7 rather than a converted
        // number.
        Assert.Equal(7, Preferences.GetInt("Touch_Sensitivity", 7));
    }

    [Theory]
    [InlineData("whole", 3, 0)]
    [InlineData("cut in half", 2, 1)]
    [InlineData("zeros", 2, 1)]
    [InlineData("empty", 2, 1)]
    [InlineData("missing", 2, 0)]
    [InlineData("both damaged", 0, 2)]
    public void A_damaged_file_is_put_aside_and_the_last_good_copy_taken(string damage, int level, int putAside)
    {
        Start();
        // Three saves leave 3 in the file and 2 in the older copy, which is why most damaged cases
        // expect 2. Ending the session without a change must not push the 2 out.
        for (var i = 1; i <= 3; i++)
        {
            Preferences.SetInt("Level", i);
            Preferences.Save();
        }
        Session.End();

        var text = File.ReadAllText(Saved);
        if (damage == "cut in half")
            File.WriteAllText(Saved, text[..(text.Length / 2)]);
        if (damage == "zeros")
            File.WriteAllBytes(Saved, new byte[text.Length]);
        if (damage is "empty" or "both damaged")
            File.WriteAllText(Saved, "");
        if (damage == "both damaged")
            File.WriteAllText(Path.Combine(folder, "preferences.old.txt"), "Level 2");
        if (damage == "missing")
            File.Delete(Saved);

        Start();
        Assert.Equal(level, Preferences.GetInt("Level"));
        Preferences.SetInt("Level", 9);
        Session.End();
        Assert.Equal(putAside, Directory.GetFiles(folder, "*.damaged-*").Length);
        Start();
        Assert.Equal(9, Preferences.GetInt("Level"));
    }

    [Theory]
    [InlineData("settings.txt")]
    [InlineData("scores.txt")]
    public void Other_files_that_are_no_longer_text_are_reported_and_kept(string name)
    {
        var path = Path.Combine(folder, name);
        File.WriteAllBytes(path, [0, 1, 2, 250, 251, 10, 0]);
        Start();
        Settings.Read();
        Scoreboard.Report("coins", 5);
        Assert.Single(Log.Lines, line => line.Contains(name) && line.Contains("damaged-1"));
        Session.End();
        // The seven bytes survive whole under the new name, for example settings.damaged-1.txt.
        Assert.Equal(7, new FileInfo(Path.ChangeExtension(path, "damaged-1.txt")).Length);
    }

    sealed class LongStep(Action work) : Component
    {
        protected override void OnFrame() => work();
    }

    [Fact]
    public void A_change_is_on_disk_within_a_second_even_if_the_next_step_does_not_end()
    {
        Start();
        var meanwhile = "nothing";
        World.Place(new SceneObject()).Add(new LongStep(Works));
        Preferences.SetInt("Level", 5);
        // Works runs inside this step and must find 5, the value from before the step, already on
        // disk. Its own 6 may follow later, but has to be there once Step returns.
        GameLoop.Step();
        Assert.Contains("Level\t5", meanwhile);
        Assert.Contains("Level\t6", File.ReadAllText(Saved));

        void Works()
        {
            Preferences.SetInt("Level", 6);
            Preferences.Save();
            if (SpinWait.SpinUntil(() => File.Exists(Saved), TimeSpan.FromSeconds(1)))
                meanwhile = File.ReadAllText(Saved);
        }
    }

    [Theory]
    [InlineData("a file, not a folder")]
    [InlineData("another running game")]
    public void A_folder_that_cannot_be_used_is_reported_once_and_the_game_goes_on(string problem)
    {
        File.WriteAllText(Saved, "");
        // Holding in-use open without sharing is how another running game looks to Session.Begin.
        // In the other case the path of a file is passed as the folder.
        using var other = new FileStream(Path.Combine(folder, "in-use"), FileMode.Create, FileAccess.Write, FileShare.None);
        Session.Begin([], [], problem == "another running game" ? folder : Saved);
        Preferences.SetInt("Level", 5);
        Preferences.Save();
        Assert.Equal(5, Preferences.GetInt("Level"));
        Assert.Single(Log.Lines, line => line.Contains("--data"));
    }
}
