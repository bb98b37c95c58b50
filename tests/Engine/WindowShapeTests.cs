using Raylib_cs;

namespace Tests;

/// The window turns upright for some modes, and back.
[Trait("Category", "Window")]
public sealed class WindowShapeTests : IDisposable
{
    readonly GameWindow window;

    public WindowShapeTests()
    {
        Session.Begin([], []);
        window = GameWindow.Open("shape", 640, 360);
        Settles(() => Raylib.IsWindowFocused());
    }

    public void Dispose()
    {
        window.Dispose();
        Session.End();
    }

    /// <summary>The window manager takes its time.</summary>
    void Settles(Func<bool> isSo)
    {
        var quiet = 0;
        for (var i = 0; quiet < 10; i++)
        {
            Assert.True(i < 1000, $"the window stays at {Place}");
            window.Draw();
            window.Show();
            Raylib.PollInputEvents();
            Thread.Sleep(20);
            quiet = isSo() ? quiet + 1 : 0;
        }
    }

    static (Vector2 Corner, Vector2 Size) Place => (Raylib.GetWindowPosition(), new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void It_is_the_whole_display_and_comes_back(bool isMaximised)
    {
        if (isMaximised)
            Raylib.MaximizeWindow();
        Settles(() => Raylib.IsWindowMaximized() == isMaximised);
        var before = Place;

        Screen.IsFull = true;
        Settles(() => Place.Size == new Vector2(Raylib.GetMonitorWidth(0), Raylib.GetMonitorHeight(0)));
        Screen.IsFull = false;
        Settles(() => Place == before && Raylib.IsWindowMaximized() == isMaximised);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void It_comes_back_to_its_place(bool isMaximised)
    {
        if (isMaximised)
            Raylib.MaximizeWindow();
        Settles(() => Raylib.IsWindowMaximized() == isMaximised);
        var before = Place;

        Screen.IsPortrait = true;
        Settles(() => Place.Size.X < Place.Size.Y);
        Screen.IsPortrait = false;
        Settles(() => Place.Size.X > Place.Size.Y);
        Assert.Equal(before, Place);
    }
}
