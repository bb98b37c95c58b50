/*
 * Lets bodies fall, fly and collide in simulated time above a floor whose top lies at height 0,
 * then checks where they are and how fast. Block makes still obstacles from a collider alone,
 * while Thing makes a moving body whose collisions go into one shared list. Tests change the scene
 * between steps, for example by taking a support away, and expect the bodies to react. The
 * constructor opens the session before it places the floor, and Dispose closes it.
 */
using static Tests.Rig;

namespace Tests;

/// Things fall, fly, hit, roll and come to rest.
public class BodyTests : IDisposable
{
    /// <summary>
    /// Every Thing in a test writes here, so the first entry is the first collision of them all.
    /// </summary>
    readonly List<Collision> hits = [];

    public BodyTests()
    {
        Session.Begin([], []);
        Block(new(0, -0.1f, 0), new(40, 0.2f, 40)).Name = "floor";
    }

    public void Dispose() => Session.End();

    class Ears : Component
    {
        [Fresh]
        public List<Collision> Hits = [];

        protected override void Collided(Collision collision) => Hits.Add(collision);
    }

    static SceneObject Block(Vector3 center, Vector3 size)
    {
        var block = new SceneObject("block") { Position = center };
        block.Add(new BoxCollider { Size = size });
        return World.Place(block);
    }

    Body Thing<T>(Vector3 at, Action<T>? shape = null, Action<Body>? body = null)
        where T : Collider, new()
    {
        var thing = new SceneObject("thing") { Position = at };
        // Collider, ears and body are put together before the object enters the world, so the
        // first step already finds the shape, mass and gravity a test asked for.
        thing.Add<T>(shape ?? (_ => { }));
        thing.Add(new Ears { Hits = hits });
        thing.Add<Body>(body ?? (_ => { }));
        return World.Place(thing).Get<Body>()!;
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(1e9f, 1, 1)]
    [InlineData(1, 0, 1)]
    [InlineData(1, 1, float.NaN)]
    public void One_impossible_thing_does_not_end_the_game_for_the_others(float size, float mass, float place)
    {
        var impossible = Thing<BoxCollider>(new(place), shape: c => c.Size = new(size), body: b => b.Mass = mass);
        var ball = Thing<SphereCollider>(new(5, 4, 5));
        Pass(1);
        // The log has to name the object in trouble. The ball must go on falling both while that
        // object exists and after it is destroyed.
        Assert.Contains(Log.Lines, line => line.Contains("thing"));
        impossible.Object.Destroy();
        Pass(2);
        Near(new(5, 0.5f, 5), ball.Position, 0.1f);
    }

    /// Two balls in a shaft lie on each other and against its walls, so they still touch something when the plate below them is gone.
    [Fact]
    public void A_pile_falls_whenever_its_support_vanishes()
    {
        // The plate goes after 15 steps, then 16, and so on up to 59, so the pile is caught at
        // many stages of falling and settling.
        for (var wait = 15; wait < 60; wait++)
        {
            var plate = Block(new(0, 3, 0), new(2, 0.1f, 1));
            var walls = new[] { Block(new(-0.75f, 4, 0), new(0.1f, 2, 1)), Block(new(0.75f, 4, 0), new(0.1f, 2, 1)) };
            var balls = new[] { Thing<SphereCollider>(new(-0.2f, 3.6f, 0)), Thing<SphereCollider>(new(0.2f, 4.4f, 0)) };
            Steps(wait);
            plate.Destroy();
            Pass(2);
            // The balls have radius 0.5. Even if one lay right on top of the other on the floor,
            // the upper centre would be at 1.5, so 1.6 means that both came down.
            foreach (var ball in balls)
                Assert.True(ball.Position.Y < 1.6f, $"After {wait} steps a ball stays at {ball.Position}");
            // Each round clears away its own balls and walls, or the next pile would land among
            // them.
            foreach (var each in balls.Select(ball => ball.Object).Concat(walls))
                each.Destroy();
        }
    }

    [Theory]
    [InlineData(PushKind.Force, 0.06f)]
    [InlineData(PushKind.Acceleration, 0.12f)]
    [InlineData(PushKind.Impulse, 3)]
    [InlineData(PushKind.Speed, 6)]
    public void Pushes_change_the_speed_as_their_kind_says(PushKind kind, float speed)
    {
        var thing = Thing<BoxCollider>(
            new(0, 5, 0),
            body: b =>
            {
                b.Mass = 2;
                b.HasGravity = false;
            }
        );
        // The push is 6 on a mass of 2, and a step lasts 0.02 seconds. Force gives 6 / 2 * 0.02 =
        // 0.06, acceleration 6 * 0.02 = 0.12, impulse 6 / 2 = 3 and speed 6. A force acts for one
        // step only, though five pass here.
        thing.Push(new(6, 0, 0), kind);
        Pass(0.1f);
        Near(new(speed, 0, 0), thing.Velocity, 0.01f);
        Assert.True(thing.Position.X > 0);
    }

    [Fact]
    public void A_thrown_ball_hits_the_wall_rolls_and_comes_to_rest()
    {
        var wall = Block(new(0, 1.5f, 4), new(10, 3, 0.1f));
        var ball = Thing<SphereCollider>(new(0, 1, 0), s => s.Radius = 0.06f);
        ball.Velocity = new(1, 2, 12);
        Pass(0.5f);
        // At 12 units a second the ball reaches the wall after about a third of a second, still in
        // the air, so the wall and not the floor comes first. The normal points back from the wall
        // towards the ball.
        Assert.Equal(wall.Get<BoxCollider>(), hits[0].Other);
        Assert.InRange(hits[0].Speed, 11, 12.5f);
        Near(-Vector3.UnitZ, hits[0].Normal);
        Assert.InRange(ball.Position.Z, 1, 4);
        Pass(8);
        Assert.Equal(0.06f, ball.Position.Y, 2);
        var rest = ball.Position;
        Pass(1);
        // The comparison is exact on purpose: a resting ball may not creep at all.
        Assert.Equal(rest, ball.Position);
        Assert.Equal(default, ball.Velocity);
    }

    /// Small and thin things at the speeds of the game's throws, falls and shots.
    [Theory]
    [InlineData(13)]
    [InlineData(40)]
    public void Nothing_flies_through_a_thin_wall(float speed)
    {
        Block(new(0, 1.5f, 4), new(10, 3, 0.02f));
        // At speed 40 a box covers 0.8 units in a step, forty times the thickness of the wall. The
        // different starting depths make the boxes meet it at different points within a step.
        for (var i = 0; i < 10; i++)
            Thing<BoxCollider>(new(i * 0.4f - 2, 1 + i * 0.1f, i * 0.13f), b => b.Size = new(0.07f, 0.02f, 0.05f)).Velocity = new(
                0,
                0,
                speed
            );
        Pass(2);
        foreach (var body in World.FindAll<Body>())
            Assert.True(body.Position is { Z: < 4, Y: > 0 }, $"is at {body.Position}");
    }

    /// What happens around a box that rests on a table.
    [Theory]
    [InlineData("nothing", 1)]
    [InlineData("the table goes away", 0)]
    [InlineData("the table moves away", 0)]
    [InlineData("the table sinks", 0.5f)]
    [InlineData("something pushes it off", 0)]
    [InlineData("it becomes fixed and the table goes away", 1)]
    [InlineData("its body comes later", 0)]
    public void A_resting_thing_notices_what_changes_around_it(string change, float height)
    {
        var table = Block(new(0, 0.95f, 0), new(1, 0.1f, 1));
        var box = Thing<BoxCollider>(new(0, 1.1f, 0), b => b.Size = new(0.2f, 0.2f, 0.2f));
        // The box must have come to rest before the change, for a thing at rest is the one that
        // could miss it. The table's top is at 1 and half the box is 0.1, hence 1.1.
        Pass(3);
        Assert.Equal(1.1f, box.Position.Y, 2);
        switch (change)
        {
            case "the table goes away":
                table.Active = false;
                break;
            case "the table moves away":
                table.Position = new(5, 0.95f, 0);
                break;
            case "the table sinks":
                Tween.Height(table, 0.45f, new() { Time = 1, Ease = Ease.Linear });
                break;
            case "something pushes it off":
                var hand = Block(new(-1, 1.1f, 0), new(0.2f, 0.2f, 0.2f));
                // The hand's front ends at 0.7, which puts the middle of the box at 0.8, beyond
                // the table's edge at 0.5.
                Tween.Move(hand, new(0.6f, 1.1f, 0), new() { Time = 1, Ease = Ease.Linear });
                break;
            case "it becomes fixed and the table goes away":
                box.IsFixed = true;
                table.Active = false;
                break;
            case "its body comes later":
                // Only the body goes; the object and its collider stay. Without a body the box
                // hangs at 1.1 when the table disappears, and it falls once it gets a new one.
                box.Destroy();
                Pass(0.1f);
                table.Active = false;
                Pass(0.5f);
                Assert.Equal(1.1f, box.Object.Position.Y, 2);
                box.Object.Add<Body>();
                break;
        }
        Pass(3);
        // The rows give the height of the surface below, and the box's centre lies 0.1 above it.
        Assert.Equal(height + 0.1f, box.Object.Position.Y, 2);
    }

    [Fact]
    public void A_door_on_a_hinge_swings_only_as_far_as_it_may()
    {
        var door = Thing<BoxCollider>(new(0.5f, 1.2f, 0), b => b.Size = new(1, 2, 0.05f), b => b.Mass = 10);
        var hinge = door.Object.Add(
            new Joint
            {
                Place = new(-0.5f, 0, 0),
                Axis = Vector3.UnitY,
                IsHinge = true,
                Least = -10,
                Most = 60,
            }
        );
        // The hinge is at x = 0 and the push meets the free edge at x = 1. Pushing towards -Z
        // there turns the door to positive yaw, towards the limit of 60.
        door.PushAt(new(0, 0, -30), new(1, 1.2f, 0));
        float least = 0,
            most = 0;
        for (var i = 0; i < 150; i++)
        {
            GameLoop.Step();
            var yaw = Turn.Signed(door.Object.Angles.Y);
            least = MathF.Min(least, yaw);
            most = MathF.Max(most, yaw);
            // Checked after every step, because the hinge must hold its place during the swing and
            // not just at the end. The ranges below allow a few degrees beyond the limits of 60
            // and -10.
            Near(new(0, 1.2f, 0), door.Object.ToWorldPoint(hinge.Place), 0.03f);
        }
        Assert.InRange(most, 55, 68);
        Assert.InRange(least, -16, 0);
    }

    [Fact]
    public void A_hundred_flat_circles_settle_in_their_plane()
    {
        for (var i = 0; i < 100; i++)
            Thing<SphereCollider>(new(i % 10 * 0.1f - 0.45f, 0.5f + i / 10 * 0.11f, 0), s => s.Radius = 0.05f, b => b.IsFlat = true);
        Block(new(-0.6f, 1, 0), new(0.1f, 2, 1));
        Block(new(0.6f, 1, 0), new(0.1f, 2, 1));
        Pass(6);
        foreach (var body in World.FindAll<Body>())
        {
            Assert.Equal(0, body.Position.Z, 4);
            Assert.InRange(body.Position.Y, 0.04f, 1);
            // The walls' inner faces are at 0.55, so a circle of radius 0.05 may reach 0.5; the
            // rest is tolerance.
            Assert.InRange(body.Position.X, -0.52f, 0.52f);
        }
    }

    [Fact]
    public void Three_hundred_things_in_one_place_do_not_stop_the_game()
    {
        const int Parts = 5;
        // All 300 bodies overlap from the start, which makes 44,850 pairs of bodies, with five
        // colliders on each.
        for (var i = 0; i < 300; i++)
        {
            var thing = Thing<BoxCollider>(new(0, 2, 0)).Object;
            for (var part = 1; part < Parts; part++)
                thing.Add(new BoxCollider { Center = new(0, part * 0.1f, 0) });
        }
        var watch = System.Diagnostics.Stopwatch.StartNew();
        Steps(5);
        // Without a limit, even the first step takes longer.
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 15);
    }

    [Fact]
    public void The_same_throw_ends_the_same_way()
    {
        var ends = new List<Vector3>();
        for (var run = 0; run < 2; run++)
        {
            // Each run needs a fresh session, and with it a new floor, so that nothing of the run
            // before can touch the second.
            Session.Begin([], []);
            Block(new(0, -0.1f, 0), new(40, 0.2f, 40));
            var bodies = Enumerable
                .Range(0, 20)
                .Select(i => Thing<BoxCollider>(new(0, 0.5f + i * 0.5f, 0), b => b.Size = new(0.4f, 0.3f, 0.35f)))
                .ToList();
            bodies[0].Velocity = new(3, 0, 1);
            Pass(4);
            ends.AddRange(bodies.Select(b => b.Position));
        }
        // The first 20 places are from one run and the last 20 from the other. They must agree
        // exactly, without tolerance.
        Assert.Equal(ends.Take(20), ends.Skip(20));
    }
}
