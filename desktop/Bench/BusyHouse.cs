/*
 * Builds the loads that Bench steps through or copies. Place fills a house whose loops add up to
 * fixed totals, PlaceVolumes puts trigger boxes without a house into the world, and Props returns
 * a template without placing it. All three make their objects with Add and scatter most of them
 * with Anywhere. Once placed, the nested components keep bodies and clocks moving, while Note adds
 * bulk and counts contacts.
 */
using System.Numerics;

namespace Desktop;

/// <summary>
/// A house with as much going on as in a full level: 2,500 objects, 4,000 components (400
/// of them with something to do in each frame), 500 colliders, 60 moving bodies, 12 of them walkers.
/// </summary>
static class BusyHouse
{
    static readonly Vector3[] places =
    [
        new(3.4f, 0, 18),
        new(5, 3.2f, 23),
        new(11, 3.2f, 22),
        new(5.2f, -3.2f, 13),
        new(8, 0, 30),
        new(-6, 0, 17),
    ];

    /// <summary>
    /// The loops are tuned to each other: 12 + 18 + 30 bodies make 60, and one component on each of
    /// them plus 340 clocks make the 400 that act in each frame. Changing one count changes the
    /// load that the targets are meant for.
    /// </summary>
    public static void Place()
    {
        // The house and its furniture have 300 colliders. Everything added below brings the total to 500.
        var bare = PlainHouse.Build(furniture: 0).ChildCount;
        var house = PlainHouse.Build(furniture: 300 - bare);
        for (var i = 0; i < 12; i++)
            Add(
                house,
                "inhabitant",
                places[i % places.Length],
                new CapsuleCollider { Center = new(0, 0.9f, 0), Height = 1.8f },
                new Body { IsFixed = true },
                new Agent(),
                new Patrol { Next = i }
            );
        for (var i = 0; i < 18; i++)
            Add(
                house,
                "lift",
                new(12 + i % 3, 0.3f, 11 + i),
                new BoxCollider { Size = new(0.5f) },
                new Body { IsFixed = true },
                new Sway()
            );
        for (var i = 0; i < 30; i++)
            Add(house, "ball", new(1 + i % 5, 1, 30 + i / 5), new SphereCollider { Radius = 0.1f }, new Body(), new Kick());
        for (var i = 0; i < 140; i++)
            Add(house, "volume", Anywhere(), new BoxCollider { IsTrigger = true }, new Note());
        for (var i = 0; i < 1999; i++)
        {
            var prop = Add(house, "prop", Anywhere(), i < 340 ? new Clock { IsFast = i % 4 == 0 } : new Note());
            // Gives 1229 props a second component, which brings the total to 4,000 if each of the
            // house's 300 colliders counts as one.
            if (i < 1229)
                prop.Add<Note>();
        }
        World.Place(house);
    }

    public static void PlaceVolumes(int count, int moving)
    {
        var all = new SceneObject("volumes");
        for (var i = 0; i < count; i++)
        {
            var volume = Add(all, "volume", Anywhere(), new BoxCollider { IsTrigger = true }, new Note());
            if (i >= moving)
                continue;
            volume.Add(new Body { IsFixed = true });
            volume.Add<Sway>();
        }
        World.Place(all);
    }

    /// <summary>A template with two components on each object, which refer to each other.</summary>
    public static SceneObject Props(int count)
    {
        var all = new SceneObject("props");
        var group = all;
        // Starts at 1 because the root counts as an object. Each 20th prop hangs on the root and
        // holds the props after it; for 400 objects that makes 19 such groups, and props 1 to 19
        // hang on the root too.
        for (var i = 1; i < count; i++)
        {
            var prop = Add(
                i % 20 == 0 ? all : group,
                "prop",
                Anywhere(),
                new Note { Subject = group },
                new Note { Subject = all, Others = [group, all] }
            );
            if (i % 20 == 0)
                group = prop;
        }
        all.Add<Note>();
        all.Add<Note>();
        return all;
    }

    static SceneObject Add(SceneObject parent, string name, Vector3 at, params Component[] components)
    {
        var made = new SceneObject(name) { Position = at };
        foreach (var component in components)
            made.Add(component);
        made.SetParent(parent);
        return made;
    }

    /// <summary>
    /// Heights lie 1 above floors that are 3.2 apart: a draw of -1 gives -2.2, and 0 gives 1.
    /// </summary>
    static Vector3 Anywhere() => new(Chance.Between(0, 16f), Chance.Between(-1, 2) * 3.2f + 1, Chance.Between(9, 25f));

    // -- components of the busy house

    /// <summary>Has a few fields, as most components of a level do, and is called when something touches it.</summary>
    sealed class Note : Component
    {
        public string Text = "a note";
        public float Number = 1;
        public SceneObject? Subject;
        public List<SceneObject> Others = [];

        [Fresh]
        public int Visitors;

        protected override void ContactBegan(Collider other) => Visitors++;

        protected override void ContactEnded(Collider other) => Visitors--;
    }

    sealed class Clock : Component
    {
        public bool IsFast;
        float seconds;

        /// <summary>
        /// The angle comes from the game's time and not from the last angle, so a slow clock
        /// catches up on what it skipped. With steps of 0.4 s, it first turns at 1.2 s.
        /// </summary>
        protected override void OnFrame()
        {
            seconds += Time.Delta;
            if (!IsFast && seconds < 1)
                return;
            Object.LocalRotation = Turn.Yaw(Time.Now * 6);
            seconds = 0;
        }
    }

    sealed class Patrol : Component
    {
        public int Next;

        protected override void OnFrame()
        {
            var agent = Get<Agent>()!;
            if (agent.HasPath && agent.Remaining > 0.1f)
                return;
            // Next goes up before it is used, so an inhabitant set down at place 0 heads for place
            // 1; the remainder leads from the last place back to the first.
            agent.Destination = places[++Next % places.Length];
        }
    }

    sealed class Sway : Component
    {
        Vector3 middle;

        /// <summary>
        /// The position must be set before the start, as Add does, because the sway goes 1 to
        /// either side of it.
        /// </summary>
        protected override void OnStart() => middle = Position;

        protected override void OnFrame() => Position = middle + Vector3.UnitX * MathF.Sin(Time.Now);
    }

    /// <summary>Never lets a ball lie still.</summary>
    sealed class Kick : Component
    {
        protected override void OnFrame()
        {
            var body = Get<Body>()!;
            // Compares squares, so 0.5 stands for a speed of about 0.71.
            if (body.Velocity.LengthSquared() < 0.5f)
                body.Push(new(Chance.Between(-2, 2f), 3, Chance.Between(-2, 2f)), PushKind.Speed);
        }
    }
}
