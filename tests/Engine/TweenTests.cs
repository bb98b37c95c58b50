/*
 * Checks tweens by starting them on a placed box, letting time run and comparing the box's
 * position, angles and scale with worked-out values. The constructor begins a session and places
 * the box, and Dispose ends the session; xUnit makes a new instance for each test case, so no box
 * is carried over. Time passes through Pass, or through GameLoop.Step where single steps matter.
 * Tests vary the shared options through copies made by with.
 */
using static Tests.Rig;

namespace Tests;

/// How tweens run, repeat, replace each other and end.
public class TweenTests : IDisposable
{
    readonly SceneObject box;

    public TweenTests()
    {
        Session.Begin([], []);
        box = World.Place(new SceneObject("box"));
    }

    public void Dispose() => Session.End();

    /// <summary>
    /// No duration is given, and the tests rely on the default of one second: half a second brings
    /// a move over 1 to 0.5.
    /// </summary>
    static readonly TweenOptions evenly = new() { Ease = Ease.Linear };
    static readonly Vector3 east = Vector3.UnitX;

    [Theory]
    [InlineData(LoopKind.None, 0, "0.5 1 1 1 1")]
    [InlineData(LoopKind.Loop, 0, "0.5 0 0.5 0 0.5")]
    [InlineData(LoopKind.PingPong, 0, "0.5 1 0.5 0 0.5")]
    [InlineData(LoopKind.None, 0.5f, "0 0.5 1 1 1")]
    [InlineData(LoopKind.PingPong, 0.5f, "0 0.5 1 1 0.5")]
    [InlineData(LoopKind.Loop, 0.5f, "0 0.5 0 0 0.5")]
    public void Loops_and_delays(LoopKind loop, float delay, string placesEachHalfSecond)
    {
        var ends = 0;
        // The delay comes before each leg, not just the first. Loop with 0.5 waits until 0.5, is
        // halfway at 1, is back at 0 at 1.5, waits again until 2 and is halfway at 2.5, hence 0
        // 0.5 0 0 0.5.
        Tween.Move(box, east, evenly with { Loop = loop, Delay = delay, Then = () => ends++ });
        var places = new List<string>();
        for (var i = 0; i < 5; i++)
        {
            Pass(0.5f);
            places.Add(MathF.Round(box.Position.X, 3).ToString(System.Globalization.CultureInfo.InvariantCulture));
        }
        Assert.Equal(placesEachHalfSecond, string.Join(' ', places));
        // Then runs at the end of each leg. In 2.5 seconds, legs of 1 second end at 1 and 2, but
        // with the delay a leg takes 1.5 seconds and only one has ended.
        Assert.Equal(
            loop == LoopKind.None ? 1
                : delay > 0 ? 1
                : 2,
            ends
        );
    }

    [Fact]
    public void Every_curve_goes_from_start_to_end_and_the_named_pairs_mirror_each_other()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Eases.At(ease, 0));
            // Punch swings out and returns, so it ends at 0. The range below leaves room for
            // curves that overshoot.
            Assert.Equal(ease == Ease.Punch ? 0 : 1, Eases.At(ease, 1));
            for (var t = 0.01f; t < 1; t += 0.01f)
                Assert.InRange(Eases.At(ease, t), -0.5f, 1.5f);
        }
        // Pins three enum numbers, so a curve inserted ahead of them fails here.
        Assert.Equal((0, 24, 32), ((int)Ease.InQuad, (int)Ease.OutBounce, (int)Ease.Punch));
        Assert.Equal(0.25f, Eases.At(Ease.InQuad, 0.5f), 4);
        // 1 - 2^(-10 * 0.5) = 1 - 1/32 = 0.96875.
        Assert.Equal(0.96875f, Eases.At(Ease.OutExpo, 0.5f), 4);
        // Mirrored means Out(t) = 1 - In(1 - t), here with t = 0.3.
        Assert.Equal(1 - Eases.At(Ease.InBounce, 0.7f), Eases.At(Ease.OutBounce, 0.3f), 4);
        Assert.True(Eases.At(Ease.OutBack, 0.6f) > 1.05f);
    }

    /// <summary>
    /// The expected way is counted from the start angle. 0 to 270 turns -90 in all, so -45 by half
    /// time; 350 to 10 turns +20, so 10. Targets a full turn or more away aren't shortened, and 90
    /// to -90, exactly half a turn, keeps its minus sign.
    /// </summary>
    [Theory]
    [InlineData(0, 270, -45)] // the shorter way round
    [InlineData(0, 360, 180)] // a whole turn
    [InlineData(0, 720, 360)]
    [InlineData(350, 10, 10)]
    [InlineData(90, -90, -90)]
    public void Turns(float from, float to, float expectedWayAtHalfTime)
    {
        box.Angles = new(0, from, 0);
        Tween.Rotate(box, new(0, to, 0), evenly);
        Pass(0.5f);
        // Signed folds the difference, so angles a whole turn apart count as equal.
        Assert.Equal(0, Turn.Signed(box.Angles.Y - from - expectedWayAtHalfTime), 2);
        Pass(0.5f);
        Assert.Equal(0, Turn.Signed(box.Angles.Y - to), 2);
    }

    [Fact]
    public void A_lid_that_was_open_past_upright_swings_straight_back()
    {
        // A pitch of 120 is the same pose as pitch 60 with yaw and roll 180. Starting from that
        // second reading would twist the lid sideways, so yaw must still be 0 halfway.
        box.Angles = new(120, 0, 0);
        Tween.Rotate(box, Vector3.Zero, evenly);
        Pass(0.5f);
        Assert.Equal(60, box.Angles.X, 2);
        Assert.Equal(0, Turn.Signed(box.Angles.Y), 2);
    }

    [Fact]
    public void A_new_tween_takes_the_place_of_the_old_one_of_its_kind_only()
    {
        var ended = false;
        Tween.Move(box, east, evenly with { Then = () => ended = true });
        Tween.Scale(box, new(2), evenly);
        Pass(0.5f);
        // From 0.5 back to 0 at speed 2 takes 0.25 seconds; the extra 0.05 is slack.
        Tween.Move(box, Vector3.Zero, evenly with { Speed = 2 });
        Pass(0.25f + 0.05f);
        Assert.Equal(Vector3.Zero, box.Position);
        Pass(1);
        // The scaling has run to its end undisturbed, while Then of the replaced move was not
        // called.
        Assert.Equal((Vector3.Zero, new Vector3(2), false), (box.Position, box.LocalScale, ended));
        Assert.False(Tween.IsRunningOn(box));
    }

    class Listener : Component
    {
        public int Heard;

        /// <summary>
        /// Called by its name through ThenCall, so renaming it breaks the test without a compile
        /// error.
        /// </summary>
        void Done() => Heard++;
    }

    [Fact]
    public void Tweens_outlive_hiding_and_a_component_but_not_their_object_and_stand_still_with_time()
    {
        var listener = box.Add<Listener>();
        SceneObject doomed = World.Place(new SceneObject("doomed")),
            clock = World.Place(new SceneObject("clock"));
        Tween.Move(box, east, evenly with { ThenCall = (listener, "Done") });
        Tween.Move(doomed, east, evenly);
        Tween.Height(clock, 2, evenly with { RealTime = true });
        listener.Enabled = false;
        box.Active = false;
        doomed.Destroy();

        // While the page is active, game time stands still: the box stays at 0, and only the
        // RealTime tween gets halfway, to 1 of 2.
        var page = World.Place(new SceneObject("page")).Add<StopsTheClock>();
        Pass(0.5f);
        Assert.Equal((0, 1), (box.Position.X, MathF.Round(clock.Position.Y, 3)));
        page.Object.Active = false;
        Pass(1);
        // With the page hidden the move gets its full second, and the callback reaches the
        // listener although it is disabled.
        Assert.Equal((1, 1, 0), (box.Position.X, listener.Heard, doomed.Position.X));
    }

    [Fact]
    public void A_shake_dies_away_and_leaves_other_movements_alone()
    {
        float early = 0,
            late = 0;
        Tween.ShakePosition(box, new(0.1f, 0, 0));
        Tween.ShakeRotation(box, new(0, 0, 10));
        for (var i = 0; i < 30; i++)
        {
            GameLoop.Step();
            var off = MathF.Abs(box.Position.X);
            Assert.InRange(off, 0, 0.1f);
            if (i < 10)
                early = MathF.Max(early, off);
            if (i >= 25)
                late = MathF.Max(late, off);
            // Something else moves the box during the shake. Z reaching 30 shows that the shake
            // adds and removes its own offset instead of writing back a stored position.
            box.Position += Vector3.UnitZ;
        }
        Assert.True(early > 0.05f && late < 0.02f);
        Assert.Equal((0f, 0f), (box.Position.X, Turn.Signed(box.Angles.Z)));
        Assert.Equal(30, box.Position.Z, 3);
    }

    /// <summary>This happens to a locked door under an impatient hand.</summary>
    [Fact]
    public void What_is_shaken_again_and_again_stays_where_it_was()
    {
        // If a new shake took the offset of a running one for the resting pose, the error would
        // pile up over the 30 rounds.
        for (var i = 0; i < 30; i++)
        {
            Tween.ShakePosition(box, new(0.1f, 0, 0));
            Tween.ShakeRotation(box, new(0, 0, 40));
            Pass(0.1f);
        }
        // Stop must also take away whatever offset the last shake still has.
        Tween.Stop(box);
        Assert.Equal((0, 0), (MathF.Round(box.Position.X, 4), MathF.Round(Turn.Signed(box.Angles.Z), 2)));
    }

    [Fact]
    public void A_line_of_changes_plays_in_order_and_repeats()
    {
        var told = "";
        // With lets the move start together with the scaling before it, so a round lasts 0.2 + 0.1
        // + 0.1 = 0.4 seconds and three rounds 1.2, just the time passed below. EachTime runs
        // after the last round too, ahead of AtEnd.
        var line = Tween
            .On(box)
            .Scale(new(2), 0.1f)
            .With()
            .Move(east, 0.2f, Ease.Linear)
            .Do(() => told += "moved ")
            .Wait(0.1f)
            .Scale(Vector3.One, 0.1f)
            .Loops(times: 3)
            .EachTime(() => told += "again ")
            .AtEnd(() => told += "end");
        Pass(0.2f);
        Assert.Equal((east, new Vector3(2), "moved "), (box.Position, box.LocalScale, told));
        Pass(1);
        Assert.Equal(("moved again moved again moved again end", false, Vector3.One), (told, line.IsRunning, box.LocalScale));
        // Restart puts the box back to where the move began at once, before any step.
        line.Restart();
        Assert.Equal(Vector3.Zero, box.Position);
        Pass(0.1f);
        Assert.Equal(0.5f, box.Position.X, 3);
    }

    [Fact]
    public void A_tween_that_goes_there_and_back_can_be_held_and_go_on_slower()
    {
        var mole = Tween.On(box).Move(new(0, 1, 0), 0.2f, Ease.Linear).Loops(LoopKind.PingPong);
        Pass(0.2f);
        mole.Pause();
        Pass(1);
        Assert.Equal(1, box.Position.Y, 3);
        mole.Resume();
        // A new duration counts for the leg under way: at 1 second per leg, 0.5 seconds bring it
        // from 1 down to 0.5.
        mole.Duration = 1;
        Pass(0.5f);
        Assert.Equal(0.5f, box.Position.Y, 3);
        mole.Stop();
        Pass(0.5f);
        Assert.Equal((0.5f, false), (MathF.Round(box.Position.Y, 3), mole.IsRunning));
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        for (var i = 0; i < 20; i++)
        {
            // A tween replaces one of its kind on the same object, so many objects are needed to
            // keep many tweens running.
            var each = World.Place(new SceneObject());
            Tween.Move(each, east, new() { Loop = LoopKind.PingPong });
            Tween.Rotate(each, new(0, 360, 0), new() { Loop = LoopKind.Loop });
            Tween.ShakeScale(each, east, new() { Loop = LoopKind.Loop });
            Tween.Value(each, 0, 1, _ => { }, new() { Loop = LoopKind.Loop });
        }
        // Starting may allocate, so the first seconds are left out of the count. The tweens all
        // loop, so none comes to its end while it is measured.
        Pass(3);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 60; i++)
            GameLoop.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
