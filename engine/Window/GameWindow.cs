using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The native window: runs the game's steps, draws between them as often as the display allows, and passes on what the player does.</summary>
public sealed class GameWindow : IDisposable
{
    // A slow machine falls behind by at most this many steps a picture; then time stretches.
    const int MostSteps = 3;

    readonly Renderer renderer;
    bool isEnding;

    GameWindow()
    {
        renderer = new();
        Preparation.Wait = Wait;
    }

    /// <summary>Shows how far the rooms of the next scene are.</summary>
    void Wait(StillPart[] parts)
    {
        var (done, all, waiting) = (0, parts.Count(p => !p.IsPrepared), new WaitingPicture());
        var making = Task.Run(() => Preparation.Make(parts, (ready, _, _) => done = ready));
        do
        {
            waiting.Draw(done, all);
            Show();
            Raylib.PollInputEvents();
            // What is done is kept, so the next start goes on from here.
            if (Raylib.WindowShouldClose()) isEnding = true;
        }
        while (!isEnding && !making.Wait(100));
    }

    /// <summary>Opens the window, or says what is missing.</summary>
    public static GameWindow Open(string title, int width = 1280, int height = 720, bool isHidden = false)
    {
        if (OperatingSystem.IsLinux() && IsUnset("DISPLAY") && IsUnset("WAYLAND_DISPLAY"))
            throw new NoWindowException("There is no display to open a window on. " + WindowProblems.WhereToStart);

        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | (isHidden ? ConfigFlags.HiddenWindow : 0));
        WindowProblems.EndOn(() => Raylib.InitWindow(width, height, title));
        Raylib.SetExitKey(KeyboardKey.Null);
        WaitingClicks.Open();
        try { Gl.Load(); }
        catch (Exception e) when (e is NotSupportedException or DllNotFoundException)
        {
            Raylib.CloseWindow();
            throw new NoWindowException($"The window can't draw: {e.Message}");
        }
        (Screen.Width, Screen.Height) = (width, height);
        return new();

        static bool IsUnset(string name) => string.IsNullOrEmpty(Environment.GetEnvironmentVariable(name));
    }

    /// <summary>Plays until the window is closed or the process is told to end.</summary>
    public void Run()
    {
        using var term = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        var clock = Stopwatch.StartNew();
        var isMinimised = false;
        double last = 0, owed = 0;
        while (!isEnding && !Raylib.WindowShouldClose())
        {
            WindowInput.Poll();
            if (Raylib.IsWindowMinimized() != isMinimised) Session.Pause(isMinimised = !isMinimised);
            var now = clock.Elapsed.TotalSeconds;
            if (isMinimised)
            {
                last = now;
                Thread.Sleep(50);
                continue;
            }

            owed = Math.Min(owed + now - last, MostSteps * (double)Time.RealDelta);
            last = now;
            for (; owed >= Time.RealDelta; owed -= Time.RealDelta) GameLoop.Step();
            if (isEnding) return;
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
        (Screen.Width, Screen.Height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        renderer.Draw(share);
        WidgetLayer.Draw(share);
    }

    /// <summary>Puts what was drawn on the display.</summary>
    public void Show() => Raylib.SwapScreenBuffer();

    /// <summary>What was drawn last: red, green, blue and alpha of each point, top row first.</summary>
    public static byte[] Pixels() => Sheet.ReadWindow(Screen.Width, Screen.Height);

    public void Dispose()
    {
        Preparation.Wait = null;
        WidgetLayer.Forget();
        Textures.Forget();
        GpuMesh.Forget();
        BentMesh.Forget();
        Finish.Forget();
        WaitingClicks.Close();
        Raylib.CloseWindow();
    }
}

/// <summary>The machine can't show a window; the message says why and what to do.</summary>
public sealed class NoWindowException(string message) : Exception(message);
