/*
 * Damages the game's files in seven ways and checks that the game still starts with its coins and
 * chapter. The first test keeps good bytes in memory and harms one file per trial; the second
 * damages downloaded chapters; the third harms the whole data folder between two runs of the real
 * program. One seeded random source is shared by the harms, so the order in which files are
 * visited affects the results.
 */
using System.Diagnostics;

namespace Tests;

/// Whatever has happened to one of its files, the game starts, and the last good save isn't lost.
public sealed class DamagedFilesTests : IDisposable
{
    const int Coins = 777,
        Chapter = 9;

    /// <summary>
    /// The chapter test picks the third harm by its index, so the order matters. A cut can fall
    /// anywhere from the first byte to the very end.
    /// </summary>
    static readonly Func<byte[], Random, byte[]>[] harms =
    [
        (_, _) => [],
        (bytes, random) => bytes[..random.Next(bytes.Length + 1)],
        (bytes, random) => [.. bytes.Select(each => random.Next(40) == 0 ? (byte)random.Next(256) : each)],
        (bytes, random) => [.. bytes.Select(each => char.IsDigit((char)each) && random.Next(4) == 0 ? (byte)'9' : each)],
        (bytes, random) => [.. bytes.Select(_ => (byte)random.Next(256))],
        (bytes, _) => new byte[bytes.Length],
        (bytes, _) => [.. bytes, .. bytes],
    ];

    /// <summary>
    /// The fixed seed lets a failing trial come out the same on the next run.
    /// </summary>
    readonly Random random = new(1);
    readonly string elsewhere = Directory.CreateTempSubdirectory("damaged").FullName;

    public void Dispose()
    {
        Session.End();
        Directory.Delete(elsewhere, recursive: true);
    }

    [Fact]
    public void The_game_starts_with_his_coins_and_his_chapter_after_each_of_two_hundred_harms()
    {
        var pilot = Pilot.InTheMenu(() => PreferenceManager.setLevelLockingIndexEP(1, 3));
        Economy.Wallet.currentCoins = Coins;
        Scoreboard.Report("wins", 12);
        // Writes the remote values and a settings file, so that these are among the files to be
        // harmed.
        File.WriteAllText(DataFolder.File("remote.txt"), Resources.Text("remote.txt"));
        File.WriteAllLines(
            DataFolder.File(Settings.FileName),
            Settings.Known.Where(setting => setting.Name != "server").Select(setting => $"{setting.Name} = {setting.Example}")
        );
        LoadsTheChapter(pilot).Restarts("Menu").Restarts("Menu");
        var folder = DataFolder.Path!;
        Session.End();
        var files = FilesIn(folder).ToDictionary(file => file, File.ReadAllBytes);
        // Without a chapter file among them, the trials would pass without ever testing one.
        Assert.Contains(files.Keys, IsChapter);

        // Trials go round the files in order while the harm is drawn at random: with 10 files,
        // trial 23 harms the fourth. The folder is rebuilt from the good bytes each time, so harms
        // don't add up.
        for (var trial = 0; trial < 200; trial++)
        {
            Session.End();
            Directory.Delete(folder, recursive: true);
            var harmed = files.Keys.ElementAt(trial % files.Count);
            var harm = random.Next(harms.Length);
            foreach (var (file, bytes) in files)
                WholeFile.Write(file, file == harmed ? harms[harm](bytes, random) : bytes);

            // Only a damaged save is logged as an error.
            pilot.Restarts(errors: Path.GetFileName(harmed) == "preferences.txt" ? 1 : 0);
            pilot.WaitsUntil(() => SceneNames.Menu.IsActive(), within: 30, $"the menu after harm {harm} to {harmed}").Waits(0.5f);
            Assert.True(Economy.Wallet.currentCoins == Coins, $"Harm {harm} to {harmed} left {Economy.Wallet.currentCoins} coins");
            if (IsChapter(harmed))
                LoadsTheChapter(pilot);
        }
    }

    [Fact]
    public void A_damaged_chapter_that_the_games_own_server_offers_is_written_again()
    {
        LoadsFromTheStore();
        // Changes about one byte in forty, which leaves the length as it was, so the damage can't
        // be noticed by size.
        foreach (var file in FilesIn(elsewhere).Where(IsChapter))
            File.WriteAllBytes(file, harms[2](File.ReadAllBytes(file), random));
        LoadsFromTheStore();

        void LoadsFromTheStore()
        {
            var pilot = Pilot.InTheMenu();
            Downloads.Store = elsewhere;
            LoadsTheChapter(pilot);
        }
    }

    /// A process keeps in memory what it has once prepared, so this test starts the program as a new process each time.
    [Fact, Trait("Category", "Window")]
    public void The_program_starts_with_all_its_files_damaged_and_mends_what_it_had_prepared()
    {
        StartsTheProgram();
        // The first run has filled the folder, since XDG_DATA_HOME points there.
        var files = FilesIn(elsewhere);
        var prepared = files.FindAll(file => Path.GetFileName(Path.GetDirectoryName(file)) == "prepared");
        // Fourteen files are twice the number of harms. Too few would leave kinds of damage
        // untried on prepared files.
        Assert.InRange(prepared.Count, 2 * harms.Length, 1000);
        foreach (var (number, file) in files.Index())
            File.WriteAllBytes(file, harms[number % harms.Length](File.ReadAllBytes(file), random));

        var complaints = StartsTheProgram().Split('\n');
        // A damaged save may be reported as an error; another error line fails the test.
        Assert.DoesNotContain(complaints, line => line.StartsWith("error: ") && !line.Contains("The saved progress"));
        // Opens each prepared file again, to prove that the second run left it readable.
        Assert.All(prepared, file => PackedFile.Read(file).Dispose());
    }

    /// <summary>Starts the program, and returns the complaints that it printed before its first picture.</summary>
    string StartsTheProgram()
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "DameVorla.dll"), "--until-first-picture"])
        {
            Environment = { ["XDG_DATA_HOME"] = elsewhere },
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var program = Process.Start(start)!;
        // Reading to the end also waits until the program closes the stream. The text then
        // explains the failure if no first picture came.
        var complaints = program.StandardError.ReadToEnd();
        Assert.True(program.StandardOutput.ReadToEnd().Contains("The first picture came"), complaints);
        program.WaitForExit();
        return complaints;
    }

    static Pilot LoadsTheChapter(Pilot pilot)
    {
        DLCHandler.Instance!.LoadAssets(Chapter);
        return pilot.WaitsUntil(() => DLCHandler.Instance.IsCurrentChapterLoaded(Chapter), within: 60);
    }

    static bool IsChapter(string file) => file.EndsWith(".bundle");

    /// <summary>
    /// Sorted, because the system promises no order and the tests hand out harms by position.
    /// </summary>
    static List<string> FilesIn(string folder) => [.. Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order()];
}
