using System.Diagnostics;
using Raylib_cs;

namespace Tests;

/// Clicks and keys that reach the real window faster than it draws.
[Trait("Category", "Window")]
public sealed class QuickHandTests : IDisposable
{
    readonly GameWindow window;

    public QuickHandTests()
    {
        Session.Begin([], []);
        window = GameWindow.Open("quick hand", 320, 180);
    }

    public void Dispose()
    {
        window.Dispose();
        Session.End();
    }

    class Watcher : Component
    {
        public string Clicks = "";
        public int Keys;

        protected override void OnFrame()
        {
            if (Input.WasPressed(Key.E))
                Keys++;
            if (Input.WasPressed(Key.Q))
                Keys++;
            if (Input.PointerPressed)
                Clicks += $"click at {Input.Pointer.X} ";
            if (Input.PointerReleased)
                Clicks += "end ";
        }
    }

    [Fact]
    public void Clicks_and_taps_between_two_pictures_all_arrive_in_their_order()
    {
        var watcher = World.Place(new SceneObject("watcher")).Add<Watcher>();
        // The window manager takes its time showing the window.
        for (var i = 0; i < 600 && !(Raylib.IsWindowFocused() && Raylib.GetMousePosition() == new Vector2(20, 20)); i++)
        {
            window.Show();
            Hand("mousemove --window %1 20 20 sleep 0.05");
            WindowInput.Poll();
        }
        GameLoop.Step();

        Hand("mousemove --window %1 40 50 click 1 mousemove --window %1 90 50 click 1 key e q");
        // On a busy machine the window manager passes clicks and keys on late, so the test waits for them.
        // Those that the window has missed never arrive.
        for (var i = 0; i < 600 && (watcher.Keys < 2 || !watcher.Clicks.EndsWith("90 end ")); i++)
        {
            Thread.Sleep(50);
            WindowInput.Poll();
            for (var step = 0; step < 12; step++)
                GameLoop.Step();
        }
        Assert.Equal("click at 40 end click at 90 end ", watcher.Clicks);
        Assert.Equal(2, watcher.Keys);
    }

    static void Hand(string does)
    {
        using var hand = Process.Start("xdotool", $"search --sync --onlyvisible --name \"quick hand\" {does}");
        if (hand.WaitForExit(120_000))
            return;
        hand.Kill();
        Assert.Fail("The window never appeared");
    }
}
