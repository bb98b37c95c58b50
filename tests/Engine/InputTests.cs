/*
 * Checks how key and pointer events that are fed between game steps reach components in OnFrame
 * and in OnStep, which runs for physics. A Watcher notes what both hooks see; a test feeds events,
 * runs some steps and compares the notes, while the last test reads Input.Touch directly. A
 * session begins and ends around each test, so nothing is placed before the constructor has run.
 */
using static Tests.Rig;

namespace Tests;

/// What each step of the game sees of the keys and the pointer, no matter when the events arrive.
public class InputTests : IDisposable
{
    public InputTests() => Session.Begin([], []);

    public void Dispose() => Session.End();

    class Watcher : Component
    {
        public string InFrames = "",
            InPhysics = "";
        public float MovedInFrames,
            MovedInPhysics;
        public Action? Acts;

        /// <summary>
        /// Acts runs after the notes are taken, so what it does to the input or to time shows up in
        /// later hooks and not in this frame's own note.
        /// </summary>
        protected override void OnFrame()
        {
            InFrames += Seen();
            MovedInFrames += Input.PointerMove.X;
            Acts?.Invoke();
        }

        protected override void OnStep()
        {
            InPhysics += Seen();
            MovedInPhysics += Input.PointerMove.X;
        }

        /// <summary>
        /// The press is written before the release, so one step that sees both leaves the same text
        /// as two steps that see one each.
        /// </summary>
        static string Seen() => (Input.WasPressed(Key.E) ? "pressed " : "") + (Input.WasReleased(Key.E) ? "released " : "");
    }

    /// <summary>
    /// The extra step lets the watcher start before a test feeds anything.
    /// </summary>
    static Watcher Watch()
    {
        var watcher = World.Place(new SceneObject("watcher")).Add<Watcher>();
        GameLoop.Step();
        return watcher;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(5)]
    public void A_press_and_its_release_are_seen_once_by_each_kind_of_step(int stepsBetween)
    {
        var watcher = Watch();
        Input.Feed(InputKind.KeyDown, Key.E);
        Steps(stepsBetween);
        Input.Feed(InputKind.KeyUp, Key.E);
        Steps(4);
        Assert.Equal("pressed released ", watcher.InFrames);
        Assert.Equal("pressed released ", watcher.InPhysics);
    }

    [Fact]
    public void Slow_time_delays_a_press_for_physics_and_a_pause_drops_it()
    {
        var watcher = Watch();
        Time.Hold(watcher, 0.1f);
        Hand.Press(Key.E);
        Steps(10);
        Assert.Equal("pressed released ", watcher.InPhysics);

        watcher.InPhysics = "";
        Time.Hold(watcher, 0);
        Hand.Press(Key.E);
        // Time is let go only after a frame has seen the press, so the physics steps that follow
        // must not find it still waiting. InFrames was not cleared and therefore holds both
        // presses.
        watcher.Acts = () => Time.Release(watcher);
        Steps(4);
        Assert.Equal("pressed released pressed released ", watcher.InFrames);
        Assert.DoesNotContain("pressed", watcher.InPhysics);
    }

    sealed class Ad : Interruption;

    [Fact]
    public void What_the_pointer_does_over_an_ad_turns_nothing_afterwards()
    {
        var watcher = Watch();
        var ad = World.Place(new SceneObject("ad")).Add<Ad>();
        Steps(1);
        Input.Feed(InputKind.PointerTo, new Vector2(300, 0));
        Steps(4);
        ad.Object.Active = false;
        Steps(4);
        Assert.Equal(0, watcher.MovedInPhysics);
    }

    [Fact]
    public void A_press_that_somebody_took_is_gone_until_the_next_one()
    {
        var watcher = Watch();
        watcher.Acts = () =>
        {
            if (Input.WasPressed(Key.E))
                Input.Take(Key.E);
        };
        // Placed after the watcher, so its frame comes second, when the key is already taken.
        // Taking the press swallows its release too, which is why neither text has one.
        var later = World.Place(new SceneObject("later")).Add<Watcher>();
        Hand.Press(Key.E);
        Steps(4);
        Assert.Equal(("pressed ", ""), (watcher.InFrames, later.InFrames));

        watcher.Acts = null;
        Hand.Press(Key.E);
        Steps(4);
        Assert.Equal("pressed released ", later.InFrames);
    }

    [Fact]
    public void Losing_the_focus_lets_keys_go_without_a_release()
    {
        var watcher = Watch();
        Hand.Hold(Key.E);
        Steps(2);
        Input.Feed(InputKind.FocusLost);
        Steps(2);
        Assert.False(Input.IsDown(Key.E));
        Assert.Equal("pressed ", watcher.InFrames);
    }

    [Fact]
    public void Both_kinds_of_steps_see_the_whole_way_of_the_pointer()
    {
        var watcher = Watch();
        for (var i = 1; i <= 50; i++)
        {
            Input.Feed(InputKind.PointerTo, new Vector2(i * 7, 0));
            GameLoop.Step();
        }
        // Positions are absolute and the moves are their differences: 50 times 7 makes 350. One
        // more step lets physics catch up with the last event.
        Steps(1);
        Assert.Equal((350, 350), (watcher.MovedInFrames, watcher.MovedInPhysics));
    }

    [Fact]
    public void A_click_looks_like_the_touch_of_a_finger()
    {
        var phases = new List<TouchPhase?>();
        Hand.Drag(new(100, 100), new(160, 100), steps: 2);
        for (var i = 0; i < 6; i++)
        {
            GameLoop.Step();
            phases.Add(Input.Touch?.Phase);
        }
        Assert.Equal([TouchPhase.Began, TouchPhase.Moved, TouchPhase.Ended, null, null, null], phases);
    }
}
