/*
 * Places simple colliders in a fresh world and compares what Physics.Ray, SphereSweep and InSphere
 * report with distances worked out by hand. Thing builds an object around one collider and places
 * it; the queries follow at once, without a step of the game between. Boxes and balls of default
 * size reach 0.5 to each side of their centre.
 */
namespace Tests;

/// What rays, moving spheres and still spheres hit.
public class RayTests : IDisposable
{
    public RayTests() => Session.Begin([], []);

    public void Dispose() => Session.End();

    static SceneObject Thing(string name, Collider shape, Vector3 at, int layer = 0)
    {
        var thing = new SceneObject(name) { Position = at, Layer = layer };
        thing.Add(shape);
        return World.Place(thing);
    }

    /// <summary>
    /// The order 0, 2, 1 makes the triangle face towards negative z, where the rays come from.
    /// </summary>
    static Mesh Wall() => new() { Positions = [new(-2, -2, 0), new(2, -2, 0), new(0, 2, 0)], Triangles = [0, 2, 1] };

    /// The ray passes a volume at 2, a volume that rays ignore at 3, a ball at 4 in layer 5, a box at 6, a capsule at 8 and a mesh at 10.
    [Theory]
    [InlineData(0, 100, Layers.Everything, false, "ball", 3.5f)]
    [InlineData(0, 100, Layers.Everything, true, "volume", 1.5f)]
    [InlineData(0, 100, ~(1 << 5), false, "box", 5.5f)]
    [InlineData(0, 100, 1 << 5, true, "ball", 3.5f)]
    [InlineData(0, 3, Layers.Everything, false, null, 0)]
    [InlineData(4, 100, Layers.Everything, false, "box", 1.5f)]
    [InlineData(2, 100, Layers.Everything, true, "ball", 1.5f)]
    [InlineData(6.2f, 100, Layers.Everything, true, "capsule", 1.55f)]
    [InlineData(9, 100, Layers.Everything, false, "mesh", 1)]
    [InlineData(11, 100, Layers.Everything, false, null, 0)]
    public void A_ray_hits_the_next_thing_that_it_may(float start, float length, int mask, bool triggers, string? expected, float distance)
    {
        Thing("volume", new BoxCollider { IsTrigger = true }, new(0, 0, 2));
        Thing("zone", new BoxCollider { IsTrigger = true }, new(0, 0, 3), Layers.IgnoresRays);
        Thing("ball", new SphereCollider(), new(0, 0, 4), 5);
        Thing("box", new BoxCollider(), new(0, 0, 6));
        Thing("capsule", new CapsuleCollider { Radius = 0.25f, Height = 2 }, new(0, 0, 8));
        Thing("mesh", new MeshCollider { Mesh = Wall() }, new(0, 0, 10));

        // The direction is 2 long, yet distances count in plain units: from 0 the ball at 4 is met
        // at 3.5. A shape around the start isn't hit, so from 4, inside the ball, the box is next,
        // 1.5 away.
        var hit = Physics.Ray(new(0, 0, start), new(0, 0, 2), length, mask, triggers);
        Assert.Equal(expected, hit?.Object.Name);
        Assert.Equal(distance, hit?.Distance ?? 0, 3);
        if (hit is { } met)
            Assert.True(Vector3.Distance(-Vector3.UnitZ, met.Normal) < 0.01f, $"faces {met.Normal}");
    }

    [Fact]
    public void A_ray_hits_things_where_they_are_at_that_moment()
    {
        // The box is shifted by half its width, so the door swings around its edge. Turned by 90
        // degrees it leaves x = 0.5 free, and its face stands at x = -0.025, which is 0.475 from a
        // start at -0.5.
        var door = Thing("door", new BoxCollider { Center = new(0.5f, 0, 0), Size = new(1, 2, 0.05f) }, default);
        Assert.NotNull(Physics.Ray(new(0.5f, 0, -1), Vector3.UnitZ, 2));
        door.Angles = new(0, 90, 0);
        Assert.Null(Physics.Ray(new(0.5f, 0, -1), Vector3.UnitZ, 2));
        Assert.Equal(0.475f, Physics.Ray(new(-0.5f, 0, -0.5f), Vector3.UnitX, 2)!.Value.Distance, 3);
        door.Active = false;
        Assert.Null(Physics.Ray(new(-0.5f, 0, -0.5f), Vector3.UnitX, 2));
    }

    [Fact]
    public void A_flying_ball_stops_a_radius_before_the_wall()
    {
        Thing("wall", new BoxCollider { Size = new(10, 10, 1) }, new(0, 0, 5));
        // The wall's face is at 4.5, so the ball's centre travels 4 and the contact is at 4.5.
        // Started at 4.2 the ball already overlaps the wall, and such a start gives no hit.
        var hit = Physics.SphereSweep(default, 0.5f, Vector3.UnitZ, 20)!.Value;
        Assert.Equal((4, 4.5f), (MathF.Round(hit.Distance, 3), MathF.Round(hit.Point.Z, 3)));
        Assert.Null(Physics.SphereSweep(new(0, 0, 4.2f), 0.5f, Vector3.UnitZ, 20));
    }

    [Fact]
    public void A_ball_finds_what_it_touches_in_authored_order_up_to_the_buffers_end()
    {
        for (var i = 0; i < 6; i++)
            Thing($"{i}", new SphereCollider { IsTrigger = i == 2 }, new(i, 0, 0));
        var found = new Collider[3];
        // A reach of 2.2 plus the balls' own 0.5 touches all six. Number 2 is a trigger and is
        // left out, and the buffer is full after 0, 1 and 3.
        Assert.Equal(3, Physics.InSphere(new(2.5f, 0, 0), 2.2f, found));
        Assert.Equal("0, 1, 3", string.Join(", ", found.Select(f => f.Name)));
        Assert.Equal(1, Physics.InSphere(new(2, 0, 0), 0.3f, found, triggers: true));
    }
}
