/*
 * Opens a real window and checks that filling the display, turning upright and minimising change
 * it as asked, and that it comes back to where it was. The constructor begins a session and waits
 * for focus; each test then sets a flag on Screen or calls Raylib. The window manager answers
 * late, so Settles keeps frames going until a condition holds steadily, and only then are places
 * compared.
 */
using Raylib_cs;

namespace Tests;

/// The window turns upright for some modes, and back.
[Trait("Category", "Window")]
public sealed class WindowShapeTests : IDisposable
{
    /// Windows keeps windows at least 115 pixels wide, so an upright one can't be much smaller.
    static readonly Vector2 lying = new(640, 360),
        upright = new(202, 360);

    readonly GameWindow window;

    public WindowShapeTests()
    {
        Session.Begin([], []);
        window = GameWindow.Open("shape", (int)lying.X, (int)lying.Y);
        Settles(() => Raylib.IsWindowFocused());
    }

    public void Dispose()
    {
        window.Dispose();
        Session.End();
    }

    /// <summary>Waits until the condition has held for a while, because the window manager takes its time.</summary>
    void Settles(Func<bool> isSo)
    {
        var quiet = 0;
        // Ten rounds in a row must agree, and one that doesn't sets the count back to zero. With
        // 20 ms of sleep a round that is at least 0.2 seconds of quiet, and the test gives up
        // after 1000 rounds, at least 20 seconds.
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

    static Vector2 Display => new(Raylib.GetMonitorWidth(0), Raylib.GetMonitorHeight(0));

    static (Vector2 Corner, Vector2 Size) Place => (Raylib.GetWindowPosition(), new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void It_fills_the_whole_display_and_comes_back(bool isMaximised)
    {
        if (isMaximised)
            Raylib.MaximizeWindow();
        // The plain case waits too, so that the place noted next isn't one that the window is
        // still passing through.
        Settles(() => Raylib.IsWindowMaximized() == isMaximised);
        var before = Place;

        Screen.IsFull = true;
        Settles(() => Place.Size == Display);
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
        // The height stays 360, and 360 * 9 / 16 = 202.5 is cut to 202.
        Settles(() => Place.Size == upright);
        Screen.IsPortrait = false;
        // Waits only for a lying shape. The exact corner and size are compared afterwards, so a
        // wrong place fails with both values in the message instead of running into the time
        // limit.
        Settles(() => Place.Size.X > Place.Size.Y);
        Assert.Equal(before, Place);
    }

    [Fact]
    public void On_the_whole_display_an_upright_picture_is_in_the_middle()
    {
        Screen.IsFull = true;
        Screen.IsPortrait = true;
        Settles(() => Place.Size == Display);
        // Whole-number division cuts the width: a display of 1920 by 1080 gives 1080 * 9 / 16 =
        // 607, and a left edge of (1920 - 607) / 2 = 656.
        Assert.Equal(((int)Display.Y * 9 / 16, (int)Display.Y), (Screen.Width, Screen.Height));
        Assert.Equal(((int)Display.X - Screen.Width) / 2, Screen.Left);

        Screen.IsFull = false;
        Settles(() => Place.Size == upright);
        Screen.IsPortrait = false;
        Settles(() => Place.Size == lying);
    }

    [Fact]
    public void A_game_hears_at_once_that_its_window_was_minimised()
    {
        var game = World.Place(new SceneObject()).Add<Leaves>();
        Raylib.MinimizeWindow();
        // If the game's loop stops in a minimised window, the test must not hang with it.
        using var end = new Timer(static _ => Rescue(), null, TimeSpan.FromSeconds(10), Timeout.InfiniteTimeSpan);
        // Returns once the session wants to end, which either Leaves or the timer brings about.
        // The timer doesn't touch WasMinimised, so the assertion fails if the game never heard
        // that it was paused.
        window.Run();
        Assert.True(game.WasMinimised);

        static void Rescue()
        {
            Session.WantsToEnd = true;
            Raylib.RestoreWindow();
        }
    }

    /// <summary>Ends the game as soon as its window is minimised.</summary>
    sealed class Leaves : Component
    {
        public bool WasMinimised;

        protected override void OnPaused(bool paused) => Session.WantsToEnd = WasMinimised = paused;
    }
}
