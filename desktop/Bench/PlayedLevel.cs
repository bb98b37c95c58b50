/*
 * Brings a level to the point where it can be played and times frames drawn from fixed viewpoints.
 * Load enters the scene, SkipOpening gets past the opening shot, and Begin does both. TellPictures
 * runs this for several levels and a match in one hidden window, and PictureFrom supplies each
 * figure. The game's state is global, so each measurement depends on the level begun last.
 */
using System.Diagnostics;
using System.Numerics;

namespace Desktop;

/// <summary>Measures a level while it is played: how long a step takes, and a frame in every room with Dame Vorla in view.</summary>
static class PlayedLevel
{
    /// <summary>Plays a level until its opening shot is over. The default level is a snowy one.</summary>
    public static void Begin(int chapter = 3, int level = 5)
    {
        Load(chapter, level);
        SkipOpening();
    }

    public static void Load(int chapter, int level, bool isLazy = true)
    {
        // These are set before the scene loads, so that it starts with the chosen chapter and
        // level. Other benchmarks pass isLazy as false.
        Preparation.IsLazy = isLazy;
        Constant.currentEpisode = chapter;
        Constant.CurrLevel = level;
        (chapter is 7 or 12 ? SceneNames.GamePlay_Halloween : SceneNames.GamePlay_OptimizeEnv).Load();
        Play(0.3f);
    }

    public static void SkipOpening()
    {
        // Together with the 0.3 seconds in Load, the opening has run for a second before the
        // camera is told to draw back; two more let it finish.
        Play(0.7f);
        GameManager.Instance!.neighbourController.wayPointMovement.ReduceCamera();
        Play(2);
    }

    static void Play(float seconds)
    {
        // The end is fixed once, and whole steps run until it is reached, so play can last up to a
        // step longer than asked.
        for (var end = Time.RealNow + seconds; Time.RealNow < end; )
            GameLoop.Step();
    }

    public static int TellPictures()
    {
        try
        {
            // Returns 0 after all figures are printed, or 1 if no window can be opened.
            Launch.Begin();
            using var window = GameWindow.Open("bench", 1280, 720, isHidden: true);
            ShownMenu.Tell(window);
            Begin();
            // A first round warms up all rooms and the program itself.
            foreach (var view in Viewpoint.InRooms().Concat(Viewpoint.Outside()).ToList())
                PictureFrom(view, window);
            Tell("room", Viewpoint.InRooms());
            Tell("garden", Viewpoint.Outside());
            Begin(chapter: 5, level: 1);
            Tell("garden in the rain", Viewpoint.Outside());
            Begin(chapter: 7, level: 1);
            Tell("room by night", Viewpoint.InRooms());
            Tell("garden by night", Viewpoint.Outside());
            // The match starts from a fresh launch instead of following the night level, but draws
            // into the same window.
            Launch.Begin();
            PlayedMatch.Begin();
            Tell("match", Viewpoint.InRooms());
            return 0;

            void Tell(string kind, IEnumerable<Viewpoint> views)
            {
                // The list completes the views before the first picture moves the camera.
                var times = views.ToList().ConvertAll(v => (v.Name, Took: PictureFrom(v, window)));
                foreach (var (name, took) in times)
                    Console.WriteLine(FormattableString.Invariant($"{name, -20} {took:0.0} ms"));
                var slowest = times.MaxBy(static t => t.Took);
                Console.WriteLine(FormattableString.Invariant($"The slowest {kind} takes {slowest.Took:0.0} ms: {slowest.Name}"));
            }
        }
        catch (NoWindowException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }

    /// <summary>
    /// Returns the median milliseconds of 15 pictures; only drawing is timed, not the step before
    /// it. The two points of the view must differ, or the direction between them can't be
    /// normalized.
    /// </summary>
    static double PictureFrom(Viewpoint view, GameWindow window)
    {
        var she = GameManager.Instance!.neighbourController;
        // Without her agent she stays where the loop puts her.
        she.NavAgent.Enabled = false;
        var eye = Camera.Main!.Object;
        var ahead = Vector3.Normalize(view.At - view.From);
        var times = new double[15];
        // Rounds -3 to -1 are drawn but not recorded, so that the new view has settled before
        // counting starts.
        for (var i = -3; i < times.Length; i++)
        {
            GameLoop.Step();
            // Set again after each step, since the step may have moved the camera or her. She
            // stands 2.5 ahead of the eye and 1.1 below it.
            eye.Position = view.From;
            eye.LookAt(view.At);
            she.Object.Position = (view.From + ahead * 2.5f) with { Y = view.From.Y - 1.1f };
            var start = Stopwatch.GetTimestamp();
            window.Draw();
            if (i >= 0)
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[times.Length / 2];
    }
}
