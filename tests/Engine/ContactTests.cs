/*
 * Moves colliders in and out of each other, steps the game and compares the contact messages heard
 * with the expected ones. The constructor places a trigger volume at the origin and a visitor
 * outside it, and Listener components write what they are told into a shared list that Heard reads
 * and empties. Changes made between two steps are seen together at the next step, so each test
 * steps the game before it looks. The tests cover volumes, still pairs, walkers, handlers that
 * switch things off, and memory use.
 */
namespace Tests;

/// Which colliders notice each other, and when.
public class ContactTests : IDisposable
{
    readonly List<string> heard = [];
    readonly SceneObject volume,
        visitor;

    public ContactTests()
    {
        Session.Begin([], []);
        volume = Thing("volume", default, trigger: true);
        visitor = Thing("visitor", Outside);
        volume.Add(new Listener { Heard = heard });
    }

    public void Dispose() => Session.End();

    static readonly Vector3 Outside = new(5, 0, 0);

    class Listener : Component
    {
        [Fresh]
        public List<string> Heard = [];
        /// <summary>
        /// By default a listener writes only "began" and "ended". SaysWho adds its own name and the
        /// other's tag, and HearsStays adds an entry for each message that a contact lasts.
        /// </summary>
        public bool SaysWho,
            HearsStays;

        protected override void ContactBegan(Collider other) => Heard.Add(SaysWho ? $"{Name} met {other.Tag}" : "began");

        protected override void ContactStays(Collider other)
        {
            if (HearsStays)
                Heard.Add("stays");
        }

        protected override void ContactEnded(Collider other) => Heard.Add(SaysWho ? $"{Name} lost {other.Tag}" : "ended");

        protected override void Collided(Collision collision) => Heard.Add($"{Name} hit {collision.Other.Name}");

        protected override void CollisionEnded(Collider other) => Heard.Add($"{Name} left {other.Name}");
    }

    static SceneObject Thing(string name, Vector3 at, bool trigger = false)
    {
        // Tag and name are the same, so a message that gives the tag tells which object was met.
        var thing = new SceneObject(name) { Tag = name, Position = at };
        thing.Add(new BoxCollider { IsTrigger = trigger });
        return World.Place(thing);
    }

    string Heard()
    {
        // Emptying the list means that the next check sees only what came after this one.
        var all = string.Join(", ", heard);
        heard.Clear();
        return all;
    }

    /// Each semicolon stands for one step of the game; everything between two of them happens in the same step.
    [Theory]
    [InlineData("goes in; goes out", "began, ended")]
    [InlineData("goes in; ; ; ", "began")]
    [InlineData("goes in, goes out; ", "")]
    [InlineData("visitor off, goes in; visitor on", "began")]
    [InlineData("volume off, goes in; volume on", "began")]
    [InlineData("goes in; visitor off; ", "began")]
    [InlineData("goes in; volume off; ", "began")]
    [InlineData("goes in; visitor off, visitor on", "began, began")]
    [InlineData("goes in; volume off, volume on", "began, began")]
    [InlineData("goes in; volume off; volume on", "began, began")]
    [InlineData("goes in; visitor off; goes out; ; visitor on", "began, ended")]
    [InlineData("goes in; visitor off, goes out, visitor on", "began, ended")]
    [InlineData("goes in; volume off; goes out; volume on", "began")]
    [InlineData("goes in; visitor off; volume off; volume on; goes out, visitor on", "began")]
    [InlineData("goes in; visitor destroyed; ", "began")]
    [InlineData("goes in; loses its body; ", "began, ended")]
    [InlineData("listener off, goes in; goes out", "began, ended")]
    [InlineData("time stands still, goes in; ; time runs", "began")]
    [InlineData("grows", "began")]
    [InlineData("parent moves in; parent moves out", "began, ended")]
    public void A_volume_notices_a_visitor(string story, string expected)
    {
        var parent = World.Place(new SceneObject("parent"));
        visitor.SetParent(parent);
        // The visitor needs a body, because two bare colliders do not notice each other. It is
        // fixed, so that only the story moves it.
        visitor.Add(new Body { IsFixed = true });
        // One step with the two apart comes first, so that what is heard later stems from the
        // story.
        GameLoop.Step();
        foreach (var moment in story.Split(';'))
        {
            // An empty moment has no deeds but still takes a step: "goes in; ; ; " steps four
            // times and hears "began" once. In "goes in, goes out; " both deeds come before the
            // same step, so the visit is never noticed.
            foreach (var deed in moment.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
                Do(deed);
            GameLoop.Step();
        }
        // Switching a side off is silent. If both are on again and still touching, the contact
        // begins anew: "began, began". If the visitor was off and comes back outside, the end is
        // told then; if the volume's collider was off meanwhile, it is not told at all.
        Assert.Equal(expected, Heard());

        void Do(string deed)
        {
            switch (deed)
            {
                case "goes in":
                    visitor.Position = new(0.5f, 0, 0);
                    break;
                case "goes out":
                    visitor.Position = Outside;
                    break;
                case "visitor off":
                    visitor.Active = false;
                    break;
                case "visitor on":
                    visitor.Active = true;
                    break;
                case "visitor destroyed":
                    visitor.Destroy();
                    break;
                case "volume off":
                    // Only the collider goes off here, and the listener stays on. "visitor off"
                    // switches the whole object.
                    volume.Get<BoxCollider>()!.Enabled = false;
                    break;
                case "volume on":
                    volume.Get<BoxCollider>()!.Enabled = true;
                    break;
                case "listener off":
                    // A disabled listener is still told about contacts: its row expects both
                    // "began" and "ended".
                    volume.Get<Listener>()!.Enabled = false;
                    break;
                case "loses its body":
                    // Without its body the visitor is a bare collider like the volume, so the
                    // contact ends although nothing has moved.
                    visitor.Get<Body>()!.Destroy();
                    break;
                case "time stands still":
                    // The collider serves as the holder of the pause, and the same one must
                    // release it.
                    Time.Hold(visitor.Get<BoxCollider>()!, 0);
                    break;
                case "time runs":
                    Time.Release(visitor.Get<BoxCollider>()!);
                    break;
                case "grows":
                    // The visitor stays at x = 5, but half of 12 reaches back to -1 and so over
                    // the volume.
                    visitor.Get<BoxCollider>()!.Size = new(12, 1, 1);
                    break;
                case "parent moves in":
                    // The visitor hangs 5 units from its parent, so this carries it to the origin
                    // without setting its own position.
                    parent.Position = new(-5, 0, 0);
                    break;
                case "parent moves out":
                    parent.Position = default;
                    break;
                default:
                    // A misspelt deed fails the test instead of passing as a step in which nothing
                    // happens.
                    throw new ArgumentException(deed);
            }
        }
    }

    /// Each row says what is inside the volume from the start, and whether the two notice each other.
    [Theory]
    [InlineData("a house thing", false)]
    [InlineData("a house trigger", false)]
    [InlineData("a thing with a body", true)]
    [InlineData("a trigger with a body", true)]
    [InlineData("a thing under a body", true)]
    [InlineData("a walker", true)]
    [InlineData("a part of the volume's own body", false)]
    public void Still_pairs_need_a_body_on_one_side(string what, bool notices)
    {
        volume.Add(new Listener { Heard = heard });
        SceneObject owner = World.Place(new SceneObject("owner")),
            thing = new("thing");
        thing.SetParent(owner);
        // A walker gets no collider and no body here and must be noticed all the same.
        if (what == "a walker")
            thing.Add<Walker>();
        else
            thing.Add(new SphereCollider { IsTrigger = what.Contains("trigger") });
        if (what.Contains("with a body"))
            thing.Add(new Body { IsFixed = true });
        if (what.Contains("under a body"))
            owner.Add(new Body { IsFixed = true });
        if (what.Contains("own body"))
        {
            owner.Add(new Body { IsFixed = true });
            // Both colliders now belong to the owner's body, and parts of one body do not notice
            // each other.
            volume.SetParent(owner);
        }
        GameLoop.Step();
        // The volume has two listeners here, so a noticed contact may be written twice; only
        // whether it was heard counts.
        Assert.Equal(notices, heard.Contains("began"));
    }

    [Fact]
    public void Both_sides_of_a_contact_hear_the_others_own_tag_and_a_volume_hears_while_it_lasts()
    {
        heard.Clear();
        volume.Get<Listener>()!.SaysWho = true;
        visitor.Add(new Body { IsFixed = true });
        var eye = new SceneObject("eye") { Tag = "eye" };
        eye.Add(new SphereCollider { IsTrigger = true });
        eye.Add(
            new Listener
            {
                Heard = heard,
                SaysWho = true,
                HearsStays = true,
            }
        );
        eye.SetParent(visitor, keepWorldPose: false);
        // The eye has no body of its own and relies on the visitor's. With the visitor at z = -3
        // the eye is at the origin, inside the volume, while the visitor's own box stays outside.
        // The volume must therefore hear the tag "eye" and not "visitor".
        eye.LocalPosition = new(0, 0, 3);

        visitor.Position = new(0, 0, -3);
        GameLoop.Step();
        // The first step may already report that the contact lasts, so that word is taken out; the
        // next step must report it.
        Assert.Equal("volume met eye, eye met volume", Heard().Replace(", stays", ""));
        GameLoop.Step();
        Assert.Contains("stays", Heard());
        visitor.Position = Outside;
        GameLoop.Step();
        Assert.Equal("volume lost eye, eye lost volume", Heard());
    }

    class Swallower : Component
    {
        /// <summary>
        /// Switches the other object off in the middle of the messages, while another volume is
        /// still waiting to hear of it.
        /// </summary>
        protected override void ContactBegan(Collider other) => other.Object.Active = false;
    }

    [Fact]
    public void What_a_handler_switches_off_is_not_heard_of_again()
    {
        var second = Thing("second volume", default, trigger: true);
        second.Add(new Listener { Heard = heard });
        volume.Add<Swallower>();
        visitor.Add(new Body { IsFixed = true });
        visitor.Position = default;
        GameLoop.Step();
        // The first volume's listener hears the visitor before the swallower switches it off. The
        // second volume hears nothing, and no end is reported either.
        Assert.Equal("began", Heard());
    }

    [Fact]
    public void A_walker_reports_what_it_bumps_into()
    {
        // The volume sits where the walker starts and would add its own contact.
        volume.Active = false;
        Thing("floor", new(0, -0.5f, 0)).LocalScale = new(20, 1, 20);
        Thing("wall", new(0, 1, 2));
        var walker = World.Place(new SceneObject("walker"), new(0, 0.02f, 0));
        walker.Add<Walker>();
        walker.Add(new Listener { Heard = heard });
        // Twenty moves of 0.1 would go 2 units, but the wall's near face is at 1.5. The downward
        // part keeps the walker on the floor. Both are touched step after step and still reported
        // once each.
        for (var i = 0; i < 20; i++)
        {
            walker.Get<Walker>()!.Move(new(0, -0.1f, 0.1f));
            GameLoop.Step();
        }
        Assert.Equal("walker hit floor, walker hit wall", Heard());
        // Lifted clear of both without a move; the next step alone has to notice that the contacts
        // are gone.
        walker.Position = new(0, 3, 0);
        GameLoop.Step();
        Assert.Equal("walker left floor, walker left wall", Heard());
    }

    [Fact]
    public void Steady_contacts_allocate_nothing()
    {
        for (var i = 0; i < 60; i++)
        {
            // The boxes stand 0.1 apart and overlap many neighbours, and every second one is a
            // trigger, so both kinds of contact are present.
            var thing = Thing("thing", new(i * 0.1f, 0, 0), trigger: i % 2 == 0);
            thing.Add(new Body { IsFixed = true });
            thing.Add<Listener>();
        }
        var step = 0;
        // The first 60 steps let contacts begin and lists grow to their size. Only the 30 after
        // them are measured, and they may not allocate a single byte on this thread.
        for (; step < 60; step++)
            Wiggle();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (; step < 90; step++)
            Wiggle();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Wiggle()
        {
            for (var i = 0; i < World.Roots.Count; i++)
                World.Roots[i].Position += new Vector3(step % 2 == 0 ? 0.01f : -0.01f, 0, 0);
            GameLoop.Step();
        }
    }
}
