/*
 * Checks what happens when the save folder is shared with another game, can't be written to, or
 * isn't named at all. Each test gets a temporary folder of its own, as xUnit creates the class
 * anew for each. The first two tests start the real program as a second process, while the last
 * runs the game in this one and blocks a file that saving needs.
 */
using System.Diagnostics;

namespace Tests;

public sealed class SavingWarningTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("saving").FullName;

    public void Dispose()
    {
        // Ends the session first, as files that it still holds open could keep the folder from
        // being deleted.
        Session.End();
        Directory.Delete(folder, recursive: true);
    }

    /// Two games that share one folder, each in its own process.
    [Fact, Trait("Category", "Window")]
    public void A_second_window_waits_for_the_first_and_goes_on_from_what_that_one_saved()
    {
        Launch.Begin(folder);
        var program = Path.Combine(AppContext.BaseDirectory, "DameVorla.dll");
        using var second = Process.Start(new ProcessStartInfo("dotnet", [program, "--data", folder, "--hasty"]))!;
        try
        {
            // Gives the second game time to start and meet the first. It must wait and not exit.
            Thread.Sleep(TimeSpan.FromSeconds(15));
            Assert.False(second.HasExited);
            // Set after the second game has started, so that one can know it only by reading the
            // folder once this session has ended.
            Preferences.SetInt("won meanwhile", 7);
            Session.End();
            var save = Path.Combine(folder, "preferences.txt");
            // Read after the session's last save, so any later change comes from the second game.
            var left = File.ReadAllText(save);
            Assert.True(SpinWait.SpinUntil(() => File.ReadAllText(save) != left, TimeSpan.FromSeconds(60)), "The second game never saves");
            Assert.Contains("won meanwhile\t7", File.ReadAllText(save));
        }
        finally
        {
            // Also runs when an assertion fails; otherwise the process would live on in a folder
            // that Dispose deletes.
            second.Kill(entireProcessTree: true);
            second.WaitForExit();
        }
    }

    [Fact]
    public void An_empty_folder_name_is_refused_with_a_reason()
    {
        var program = Path.Combine(AppContext.BaseDirectory, "DameVorla.dll");
        using var game = Process.Start(new ProcessStartInfo("dotnet", [program, "--data", ""]) { RedirectStandardError = true })!;
        // Read to the end before waiting, since a full pipe would block the game and neither side
        // would go on.
        var says = game.StandardError.ReadToEnd();
        game.WaitForExit();
        Assert.Equal((2, "--data needs a value."), (game.ExitCode, says.Trim()));
    }

    [Theory]
    [InlineData("in-use", "the game is already running")]
    [InlineData("preferences.new.txt", "the disk is full")]
    public void The_player_reads_once_that_nothing_will_be_saved(string blocked, string why)
    {
        // Holding the file without sharing makes the game's own attempt to open it fail.
        using var other = new FileStream(Path.Combine(folder, blocked), FileMode.Create, FileAccess.Write, FileShare.None);
        Launch.Begin(folder);
        Ads.Settings.Instant = true;
        SceneNames.Menu.Load();
        Saves(seconds: 1);
        Assert.StartsWith($"Nothing will be saved: {why}", Toast.current!.toast_Text!.Text);
        Assert.InRange(Toast.current.canvasGroup!.Alpha, 0.5f, 1);
        // Another message only interrupts the warning, which then comes back.
        Toast.current.Show("Hush!", 0.5f);
        Saves(seconds: 5);
        Assert.StartsWith("Nothing will be saved", Toast.current.toast_Text.Text);
        // Saving still fails at each step, yet the warning must not come a third time.
        Saves(seconds: 15);
        Assert.True(Toast.current.canvasGroup.Alpha <= 0);

        static void Saves(int seconds)
        {
            for (var step = 0; step < seconds * Time.StepsPerSecond; step++)
            {
                Preferences.SetInt("step", step);
                Preferences.Save();
                GameLoop.Step();
            }
        }
    }
}
