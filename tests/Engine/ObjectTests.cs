/*
 * Pins down the order of component hooks, the lifetime of routines, delayed calls and holds on
 * time, and what cloning and reparenting keep. The first tests let Teller components write their
 * hooks into one shared list, which Heard returns as text and empties, so that each comparison
 * covers only what happened since the last one. The tests of time run Worker or Counter components
 * through game steps and look at their counters. The last two work on objects that are never
 * placed in the world.
 */
namespace Tests;

/// The order in which objects and components are told what happens, and what ends a routine or a delayed call.
public class ObjectTests : IDisposable
{
    /// <summary>
    /// Static, because the tellers of a test all write into it. It outlives a single test and is
    /// therefore cleared in the constructor.
    /// </summary>
    static readonly List<string> heard = [];

    public ObjectTests()
    {
        heard.Clear();
        Session.Begin([], []);
    }

    public void Dispose() => Session.End();

    class Teller : Component
    {
        public string Says = "";
        public SceneObject? SwitchesOffAtWake;

        void Tell(string what) => heard.Add($"{Says} {what}");

        protected override void OnWake()
        {
            Tell("wakes");
            if (SwitchesOffAtWake != null)
                SwitchesOffAtWake.Active = false;
        }

        protected override void OnEnabled() => Tell("on");

        protected override void OnStart() => Tell("starts");

        protected override void OnFrame() => Tell("frame");

        protected override void OnLateFrame() => Tell("late");

        protected override void OnDisabled() => Tell("off");

        protected override void OnDestroyed() => Tell("ends");
    }

    static SceneObject Telling(string name, Action<Teller>? fill = null)
    {
        var made = new SceneObject(name);
        // The name is set while the component is being added, before the object is placed, so that
        // even the waking is told under the right name.
        made.Add<Teller>(t =>
        {
            t.Says = name;
            fill?.Invoke(t);
        });
        return made;
    }

    static string Heard()
    {
        var all = string.Join(", ", heard);
        heard.Clear();
        return all;
    }

    [Fact]
    public void A_whole_scene_wakes_then_is_enabled_then_starts()
    {
        var c = Telling("c");
        // All wake before the first is enabled. While waking, b switches c off before its turn
        // comes, so c neither wakes nor is enabled.
        World.PlaceAll([Telling("a"), Telling("b", t => t.SwitchesOffAtWake = c), c]);
        Assert.Equal("a wakes, b wakes, a on, b on", Heard());

        GameLoop.Step();
        Assert.Equal("a starts, b starts, a frame, b frame, a late, b late", Heard());

        // Switching on wakes and enables at once, without a step, but the start waits for the next
        // step.
        c.Active = true;
        Assert.Equal("c wakes, c on", Heard());
        // Destroying takes effect only at the end of the next step: c still starts and has its
        // frame and late frame before it goes off and ends.
        c.Destroy();
        GameLoop.Step();
        Assert.Equal("c starts, a frame, b frame, c frame, a late, b late, c late, c off, c ends", Heard());
        Assert.False(c.Exists());
    }

    [Fact]
    public void Components_hear_in_authored_order_even_after_being_switched()
    {
        var made = Telling("one");
        made.Add(new Teller { Says = "two" });
        World.Place(made);
        GameLoop.Step();
        // Drops the waking, the start and the first frame, so only what follows the switching is
        // compared. The component must keep its place before the second one and must not start
        // again.
        heard.Clear();

        var first = made.Get<Teller>()!;
        first.Enabled = false;
        first.Enabled = true;
        GameLoop.Step();
        Assert.Equal("one off, one on, one frame, two frame, one late, two late", Heard());
    }

    class Worker : Component
    {
        public int Steps,
            Calls;

        public IEnumerator<Wait> Work()
        {
            while (true)
            {
                // Counted before the wait, so a routine that is ended early may still have counted
                // a little. That is why the test asks for more than 5 and not for more than 0.
                Steps++;
                yield return Wait.Seconds(0.1f);
            }
        }

        public void Call() => Calls++;
    }

    /// <summary>
    /// The three answers differ on purpose. Switching a component off ends only its hold on time,
    /// switching its object off also ends the routine, and only destruction or a change of scene
    /// takes the delayed call away as well.
    /// </summary>
    [Theory]
    [InlineData("nothing", true, true, true)]
    [InlineData("component off", true, true, false)]
    [InlineData("object off", false, true, false)]
    [InlineData("object off and on", false, true, false)]
    [InlineData("stopped by name", false, true, true)]
    [InlineData("cancelled", true, false, true)]
    [InlineData("time stands still", false, false, true)]
    [InlineData("destroyed", false, false, false)]
    [InlineData("component destroyed", false, false, false)]
    [InlineData("parent off", false, true, false)]
    [InlineData("another scene", false, false, false)]
    [InlineData("another scene, but kept", true, true, true)]
    public void What_ends_a_routine_a_delayed_call_and_a_hold_on_time(string what, bool routineGoesOn, bool callArrives, bool isHeld)
    {
        var worker = World.Place(new SceneObject("worker")).Add<Worker>();
        worker.Run(nameof(Worker.Work));
        worker.Later(nameof(Worker.Call), 0.5f);
        // 0.9 is slow enough to be told from normal time by Time.Scale and fast enough for the
        // routine and the call to get their time within the 40 steps.
        Time.Hold(worker, 0.9f);

        if (what == "component off")
            worker.Enabled = false;
        if (what.StartsWith("object off"))
            worker.Object.Active = false;
        // Follows the switching off above for "object off and on". Being active again brings back
        // neither the routine nor the hold.
        if (what.EndsWith("and on"))
            worker.Object.Active = true;
        if (what == "stopped by name")
            worker.Stop(nameof(Worker.Work));
        if (what == "cancelled")
            worker.Cancel(nameof(Worker.Call));
        // A second hold by the same worker takes the place of the first. The scale stays below 1,
        // but game time no longer passes, so nothing arrives.
        if (what == "time stands still")
            Time.Hold(worker, 0);
        if (what == "destroyed")
            worker.Object.Destroy();
        if (what == "component destroyed")
            worker.Destroy();
        if (what == "parent off")
        {
            worker.Object.SetParent(World.Place(new SceneObject("parent")));
            worker.Object.Parent!.Active = false;
        }
        // Has to come before the load below, which would otherwise destroy the worker with its
        // scene.
        if (what.EndsWith("kept"))
            Scenes.Keep(worker.Object);
        if (what.StartsWith("another scene"))
        {
            Scenes.Register("another", () => []);
            Scenes.Load("another");
        }

        for (var i = 0; i < 40; i++)
            GameLoop.Step();
        Assert.Equal(routineGoesOn, worker.Steps > 5);
        Assert.Equal(callArrives ? 1 : 0, worker.Calls);
        Assert.Equal(isHeld, Time.Scale < 1);
    }

    sealed class Counter(Wait wait) : Component
    {
        public Counter()
            : this(default) { }

        public bool IsDone;

        /// <summary>
        /// Waking starts the routine, so the counting begins when the component is added to an
        /// object that is already in the world.
        /// </summary>
        protected override void OnWake() => Run(Count());

        IEnumerator<Wait> Count()
        {
            for (var i = 0; i < 100; i++)
                yield return wait;
            IsDone = true;
        }
    }

    [Theory]
    [InlineData(0.05f, false, 5)]
    [InlineData(0.05f, true, 5)]
    [InlineData(0.04f, false, 4)]
    public void A_hundred_short_waits_take_their_sum(float each, bool isRealTime, float seconds)
    {
        var counter = World.Place(new SceneObject("counter")).Add(new Counter(isRealTime ? Wait.RealSeconds(each) : Wait.Seconds(each)));
        // The limit of 10 seconds ends the loop if the routine never finishes, and the comparison
        // then fails.
        while (!counter.IsDone && Time.Now < 10)
            GameLoop.Step();
        // What a wait overshoots must be credited to the next one. Just 1 ms too much in each of
        // 100 waits would add 0.1 s, twice the tolerance.
        Assert.Equal(seconds, Time.Now, 0.05f);
    }

    [Theory]
    [InlineData(100_000)]
    [InlineData(-1)]
    public void Whatever_holds_time_it_never_races_away_or_runs_backwards(float scale)
    {
        // Neither a huge nor a negative scale may move the clock by more than a second, or
        // backwards, in one step.
        Time.Hold(World.Place(new SceneObject("worker")).Add<Worker>(), scale);
        GameLoop.Step();
        Assert.InRange(Time.Now, 0, 1);
    }

    [Fact]
    public void A_delay_of_nothing_or_in_real_time_ends_even_while_time_stands_still()
    {
        var worker = World.Place(new SceneObject("worker")).Add<Worker>();
        Time.Hold(worker, 0);
        worker.Later(nameof(Worker.Call), 0);
        worker.Later(nameof(Worker.Call), 0.1f, inRealTime: true);
        // Even a delay of 0 does not call at once but in the next step. The call in real time
        // follows within four more steps, and the two count separately although they name the same
        // method.
        Assert.Equal(0, worker.Calls);
        GameLoop.Step();
        Assert.Equal(1, worker.Calls);
        for (var i = 0; i < 4; i++)
            GameLoop.Step();
        Assert.Equal(2, worker.Calls);
    }

    class Holder : Component
    {
        public SceneObject? Inside,
            Outside;
        public List<Holder> Friends = [];
        public Material? Paint;
        public SceneEvent Happens = new();
        public int Count;
        int hidden = 3;

        public void Add(int more) => Count += more;

        public int Hidden() => hidden++;
    }

    [Fact]
    public void A_copy_refers_to_itself_and_shares_only_assets_and_the_outside()
    {
        var outside = new SceneObject("outside");
        var template = new SceneObject("box");
        var child = new SceneObject("child");
        child.SetParent(template);
        var friends = new List<Holder>();
        var one = template.Add(
            new Holder
            {
                Inside = child,
                Outside = outside,
                Paint = new("red"),
                Friends = friends,
            }
        );
        var two = child.Add(new Holder { Friends = friends });
        // Both holders already refer to this list, so filling it now fills it for both and closes
        // a circle that the clone has to follow.
        friends.AddRange([one, two]);
        one.Happens.Add(Call.To(two, t => t.Add(3)));
        // Raises the private number of the template to 4. The copy's first answer is still 3, so
        // it starts from the initial value and does not take over the template's.
        one.Hidden();

        var copy = template.Clone();
        Holder first = copy.Get<Holder>()!,
            second = copy.Child(0).Get<Holder>()!;
        Assert.Equal("box(Clone)", copy.Name);
        Assert.Same(copy.Child(0), first.Inside);
        Assert.Same(outside, first.Outside);
        Assert.Same(one.Paint, first.Paint);
        // One shared list in the template becomes one shared list in the copy, and its entries are
        // the copied holders.
        Assert.Same(first.Friends, second.Friends);
        Assert.Equal([first, second], first.Friends);
        Assert.Equal(3, first.Hidden());

        first.Happens.Invoke();
        // The event's target was moved along as well: the copy's child counts 3 and the template's
        // child stays at 0.
        Assert.Equal((0, 3), (two.Count, second.Count));
    }

    [Fact]
    public void Moving_a_parent_moves_its_children_and_reparenting_keeps_the_place()
    {
        SceneObject parent = new("parent"),
            child = new("child");
        child.SetParent(parent);
        child.LocalPosition = new(0, 0, 2);
        parent.Angles = new(0, 90, 0);
        parent.Position = new(1, 0, 0);
        // Turning by 90 degrees brings the child's offset from (0, 0, 2) to (2, 0, 0), and the
        // parent's position adds 1, which gives x = 3.
        Assert.True(Vector3.Distance(new(3, 0, 0), child.Position) < 1e-4f);

        child.Detach();
        Assert.True(Vector3.Distance(new(3, 0, 0), child.Position) < 1e-4f);
        Assert.Equal(90, child.Angles.Y, 2);
        Assert.True(Vector3.Distance(Vector3.UnitX, child.Forward) < 1e-4f);
    }
}
