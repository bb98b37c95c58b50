namespace Tests;

public sealed class SavingWarningTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("saving").FullName;

    public void Dispose()
    {
        Session.End();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("in-use", "the game is already running")]
    [InlineData("preferences.new.txt", "the disk is full")]
    public void The_player_reads_once_that_nothing_will_be_saved(string blocked, string why)
    {
        using var other = new FileStream(Path.Combine(folder, blocked), FileMode.Create, FileAccess.Write, FileShare.None);
        Launch.Begin(folder);
        Ads.Settings.Instant = true;
        SceneNames.Menu.Load();
        Saves(seconds: 1);
        Assert.StartsWith($"Nothing will be saved: {why}", Toast.current!.toast_Text!.Text);
        Assert.InRange(Toast.current.canvasGroup!.Alpha, 0.5f, 1);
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
