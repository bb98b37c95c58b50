using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The native window: runs the game's steps, draws between them as often as the display allows, and passes on what the player does.</summary>
public sealed class GameWindow : IDisposable
{
    // A slow machine falls behind by at most this many steps a picture; then time stretches.
    const int MostSteps = 3;

    // The player may think that the game hangs when nothing moves for so long.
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

    /// <summary>In the very step of a press that leads to another scene: the player sees at once that it was heard.</summary>
    void ShowEnd()
    {
        if (Raylib.IsWindowMinimized())
            return;
        WidgetLayer.Arrange();
        Draw();
        Show();
    }

    /// <summary>Shows how far the rooms of the next scene are.</summary>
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

    /// <summary>One of many things is made that the game can't go on without.</summary>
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

        // Who leaves now doesn't want to wait for the end of this step. What was made is kept, so that the next start goes on from there.
        Session.End();
        Environment.Exit(0);
    }

    /// <summary>Opens the window, or says what is missing.</summary>
    public static GameWindow Open(string title, int width = 1280, int height = 720, bool isHidden = false)
    {
        if (OperatingSystem.IsLinux() && IsUnset("DISPLAY") && IsUnset("WAYLAND_DISPLAY"))
            throw new NoWindowException("There is no display to open a window on. " + WindowProblems.WhereToStart);

        // Else whoever asks for input stands still in a minimised window, and the game never hears that it is one.
        const ConfigFlags Always = ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow;
        Raylib.SetConfigFlags(Always | (isHidden ? ConfigFlags.HiddenWindow : 0));
        WindowProblems.EndOn(() => Raylib.InitWindow(width, height, title));
        // What was asked of an earlier window of this process is remembered.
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
            // A new scene takes its first step unseen: before it, cameras and lids are still where they were authored.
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

    /// <summary>Draws one picture, <paramref name="share"/> of the way from the game step before to the last one.</summary>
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
        // Widgets whose pictures had to be made first now lie on a waiting picture.
        while (hasWaited);
    }

    /// <summary>Draws at the game's own size into a corner, leaving the window as it is; nobody waits before it.</summary>
    internal void DrawAside()
    {
        renderer.Draw(1);
        WidgetLayer.Draw(1);
    }

    /// <summary>Puts what was drawn on the display.</summary>
    public void Show()
    {
        Raylib.SwapScreenBuffer();
        sinceShown.Restart();
    }

    /// <summary>What was drawn last: red, green, blue and alpha of each point, top row first.</summary>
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

/// <summary>The machine can't show a window; the message says why and what to do.</summary>
public sealed class NoWindowException(string message) : Exception(message);
