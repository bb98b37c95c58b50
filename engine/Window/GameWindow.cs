using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The native window: runs the game's steps, draws between them as often as the
/// display allows, and passes on the player's input.</summary>
public sealed class GameWindow : IDisposable
{
    // At most this many game steps run between two frames. If the machine needs more to keep up, the game slows down.
    const int MostSteps = 3;

    // If nothing moves for longer than this, the player may think that the game has frozen.
    const int MostMillisecondsWithoutPicture = 250;

    readonly Renderer renderer = new();
    readonly WindowShape shape = new();
    readonly int thread = Environment.CurrentManagedThreadId;
    readonly Stopwatch sinceShown = Stopwatch.StartNew();
    WaitingPicture? waiting;
    bool isEnding,
        isDrawing,
        hasWaited,
        isNewScene;

    GameWindow()
    {
        Foresight.IsNeeded = true;
        Scenes.Shows = renderer.Take;
        Scenes.Ends = ShowEnd;
        Preparation.Wait = Wait;
        Preparation.GoesOn = GoOn;
    }

    /// <summary>Draws the old scene once more right after the press that leads to a new
    /// one, so that the player sees at once that the press had an effect.</summary>
    void ShowEnd()
    {
        if (Raylib.IsWindowMinimized())
            return;
        WidgetLayer.Arrange();
        Draw();
        Show();
    }

    /// <summary>Makes the rooms of the next scene, and shows how many are ready.</summary>
    void Wait(StillScene scene)
    {
        int done = 0,
            all = 0;
        var making = Task.Run(() =>
            scene.Prepare(
                (ready, wanted, _) =>
                {
                    done = ready;
                    all = wanted;
                }
            )
        );
        while (!making.Wait(100))
            ShowWaiting(done, all);
    }

    /// <summary>Called repeatedly while the game has to wait for something to be made. If that
    /// takes too long, the player sees a loading screen.</summary>
    void GoOn()
    {
        if (Environment.CurrentManagedThreadId != thread || isDrawing)
            return;
        if (sinceShown.ElapsedMilliseconds > MostMillisecondsWithoutPicture)
            ShowWaiting(0, 0);
    }

    void ShowWaiting(int done, int all)
    {
        if (!Raylib.IsWindowMinimized())
        {
            shape.Follow();
            (waiting ??= new()).Draw(done, all);
            Show();
        }
        hasWaited = true;
        Raylib.PollInputEvents();
        if (!Raylib.WindowShouldClose() && !isEnding)
            return;

        // A player who closes the window now doesn't want to wait. The rooms that are ready are saved, so the next start needn't make them.
        Session.End();
        Environment.Exit(0);
    }

    /// <summary>Opens the window, or throws an exception that says what is missing.</summary>
    public static GameWindow Open(string title, int width = 1280, int height = 720, bool isHidden = false)
    {
        if (OperatingSystem.IsLinux() && IsUnset("DISPLAY") && IsUnset("WAYLAND_DISPLAY"))
            throw new NoWindowException("There is no display to open a window on. " + WindowProblems.WhereToStart);

        // AlwaysRunWindow, because otherwise checking for input in a minimised window would
        // never return, and the game wouldn't notice that it is minimised.
        const ConfigFlags Always = ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow;
        Raylib.SetConfigFlags(Always | (isHidden ? ConfigFlags.HiddenWindow : 0));
        WindowProblems.EndOn(() => Raylib.InitWindow(width, height, title));
        // If an earlier window in this process was hidden, the library would hide this one too.
        if (!isHidden)
            Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        Raylib.SetExitKey(KeyboardKey.Null);
        WaitingClicks.Open();
        try
        {
            Gl.Load();
        }
        catch (Exception e) when (e is NotSupportedException or DllNotFoundException)
        {
            Raylib.CloseWindow();
            throw new NoWindowException($"The window can't draw: {e.Message}");
        }
        Screen.Width = width;
        Screen.Height = height;
        return new();

        static bool IsUnset(string name) => string.IsNullOrEmpty(Environment.GetEnvironmentVariable(name));
    }

    /// <summary>Plays until the window is closed or the process is told to end.</summary>
    public void Run()
    {
        using var term = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        Scenes.Loaded += static _ => Device.LookAtMemory();
        Scenes.Loaded += _ => isNewScene = true;
        var clock = Stopwatch.StartNew();
        var isMinimised = false;
        double last = 0,
            owed = 0;
        while (!isEnding && !Session.WantsToEnd && !Raylib.WindowShouldClose())
        {
            WindowInput.Poll();
            if (Raylib.IsWindowMinimized() != isMinimised)
                Session.Pause(isMinimised = !isMinimised);
            var now = clock.Elapsed.TotalSeconds;
            if (isMinimised)
            {
                last = now;
                Reminders.ShowDue();
                Thread.Sleep(50);
                continue;
            }

            owed = Math.Min(owed + now - last, MostSteps * (double)Time.RealDelta);
            last = now;
            // A new scene takes its first step before it is drawn, because only that step puts cameras and other things into position.
            for (; (owed >= Time.RealDelta || isNewScene) && !isEnding; owed = Math.Max(0, owed - Time.RealDelta))
            {
                isNewScene = false;
                GameLoop.Step();
            }
            if (isEnding)
                return;
            Draw((float)(owed / Time.RealDelta));
            Show();
        }
    }

    void End(PosixSignalContext signal)
    {
        signal.Cancel = true;
        isEnding = true;
    }

    /// <summary>Draws one frame.</summary>
    /// <param name="share">How far the frame is between the previous game step (0) and the latest one (1).</param>
    public void Draw(float share = 1)
    {
        do
        {
            shape.Follow();
            isDrawing = true;
            hasWaited = false;
            renderer.Draw(share);
            isDrawing = false;
            WidgetLayer.Draw(share);
        }
        // If pictures for the widgets had to be made first, there is now a waiting picture behind them, so everything is drawn again.
        while (hasWaited);
    }

    /// <summary>Draws at the game's own size into a corner of the window. Never reshapes the window or shows a waiting picture.</summary>
    internal void DrawAside()
    {
        renderer.Draw(1);
        WidgetLayer.Draw(1);
    }

    /// <summary>Shows the finished frame on the display.</summary>
    public void Show()
    {
        Raylib.SwapScreenBuffer();
        sinceShown.Restart();
    }

    /// <summary>Returns the last frame drawn: red, green, blue and alpha of each pixel, top row first.</summary>
    public static byte[] Pixels() => RenderTarget.ReadWindow(Screen.Width, Screen.Height);

    public void Dispose()
    {
        Scenes.Shows = null;
        Scenes.Ends = null;
        Preparation.Wait = null;
        Preparation.GoesOn = null;
        WidgetLayer.Forget();
        Foresight.IsNeeded = false;
        Textures.Forget();
        OnCard.ForgetAll();
        Finish.Forget();
        WaitingClicks.Close();
        Raylib.CloseWindow();
    }
}

/// <summary>Thrown if the machine can't show a window. The message says why and what to do.</summary>
public sealed class NoWindowException(string message) : Exception(message);
