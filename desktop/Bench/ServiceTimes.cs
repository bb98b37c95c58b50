/*
 * Times the download of a chapter and the logging of events, each in a temporary folder that is
 * deleted afterwards. Load does the download and reports both its whole time and its longest step,
 * from which the public methods pick one. All figures are milliseconds.
 */
using System.Diagnostics;

namespace Desktop;

/// <summary>How much time downloads and logged events take while the game is in the menu.</summary>
static class ServiceTimes
{
    /// The largest chapter to download, because it brings film files of its own.
    const int Chapter = 11;

    public static double? LongestStepOfDownload() => InFolderOfItsOwn(folder => Load(folder).LongestStep);

    /// <summary>
    /// The first load fills the folder, so the second, which counts, finds what that one left
    /// there.
    /// </summary>
    public static double? KeptChapter() =>
        InFolderOfItsOwn(folder =>
        {
            Load(folder);
            return Load(folder).Whole;
        });

    /// <summary>
    /// The average over 2000 calls in a row, with no game steps between them.
    /// </summary>
    public static double? Event() =>
        InFolderOfItsOwn(folder =>
        {
            const int Count = 2000;
            Launch.Begin(folder);
            var clock = Stopwatch.StartNew();
            for (var i = 0; i < Count; i++)
                Constant.LogDesignEvent("Bench:Event");
            return clock.Elapsed.TotalMilliseconds / Count;
        });

    static (double Whole, double LongestStep) Load(string folder)
    {
        Launch.Begin(folder);
        SceneNames.Menu.Load();
        // The menu's own first steps don't count.
        for (var i = 0; i < 3 * Time.StepsPerSecond; i++)
            GameLoop.Step();
        Downloads.FillStore!();
        Downloads.IsInStep = false;

        var clock = Stopwatch.StartNew();
        DLCHandler.Instance!.LoadAssets(Chapter);
        // The call that starts the download counts as a step too, as it can also hold up the game.
        var longest = clock.Elapsed;
        while (DLCHandler.Instance.currentDownloadingChapter != null)
        {
            var begun = clock.Elapsed;
            GameLoop.Step();
            var took = clock.Elapsed - begun;
            longest = took > longest ? took : longest;
            // Sleeps for the rest of the step to keep real pace: with a RealDelta of 0.02, a step
            // that took 5 ms is followed by 15 ms. The sleep counts towards the whole time, not
            // the longest step.
            Thread.Sleep(Math.Max(0, (int)(Time.RealDelta * 1000 - took.TotalMilliseconds)));
        }
        if (!DLCHandler.Instance.IsCurrentChapterLoaded(Chapter))
            throw new InvalidOperationException(
                $"Chapter {Chapter} could not be loaded: {Log.Lines.Last(line => line.StartsWith("warning"))}"
            );
        var whole = clock.Elapsed.TotalMilliseconds;
        Session.End();
        return (whole, longest.TotalMilliseconds);
    }

    static double InFolderOfItsOwn(Func<string, double> measure)
    {
        var folder = Directory.CreateTempSubdirectory("bench");
        var figure = measure(folder.FullName);
        // The session ends before its folder is deleted.
        Session.End();
        folder.Delete(recursive: true);
        return figure;
    }
}
