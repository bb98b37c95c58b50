/*
 * Tests the handover between animation and physics on a loaded person. The constructor lays a
 * floor whose top is at height 0, gives the person bodies and stores where they rest; GoLimp then
 * switches between the animator and the moving bodies. The test steps through a fall, checking the
 * joints on the way, and lets the person stand up again.
 */
namespace Tests;

/// People who are knocked over fall like rag dolls.
public class RagdollTests : IDisposable
{
    readonly SceneObject person;
    readonly List<Body> bodies;
    readonly List<Vector3> rest;

    public RagdollTests()
    {
        Launch.Begin();
        var floor = new SceneObject("floor") { Position = new(0, -0.1f, 0) };
        floor.Add(new BoxCollider { Size = new(200, 0.2f, 200) });
        World.Place(floor);

        person = Resources.Get<SceneObject>("People/Jory")!;
        person.Position = new(2, 0, 3);
        person.Angles = new(0, 70, 0);
        var bones = person.Get<Figure>()!.Skeleton!;
        bodies = Ragdoll.Give(person, bones, 30);
        rest = [.. bodies.Select(b => b.Object.LocalPosition)];
        World.Place(person);
        GameLoop.Step();
    }

    public void Dispose() => Session.End();

    /// Makes the person go limp or get up again, as the school's pranks do.
    void GoLimp(bool limp)
    {
        person.Get<Animator>()!.Enabled = !limp;
        // Animator and physics take turns: the bodies are fixed and without colliders while it
        // plays, and free while it is off.
        foreach (var body in bodies)
        {
            body.IsFixed = !limp;
            body.Get<Collider>()!.Enabled = limp;
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(15)]
    [InlineData(500)]
    public void A_limp_person_falls_stays_in_one_piece_and_gets_up_again(float impulse)
    {
        var head = person.Get<Animator>()!.Bone("Jaw")!;
        var standing = head.Position.Y;
        GoLimp(true);
        foreach (var body in bodies)
            body.Push(new(0, impulse, impulse), PushKind.Impulse);
        for (var step = 0; step < 240; step++)
        {
            GameLoop.Step();
            foreach (var body in bodies)
            {
                Assert.InRange(body.Position.Y, -0.15f, 14);
                if (body.Get<Joint>() is not { } joint)
                    continue;
                // The offset between the two bodies at rest, carried along by the partner's
                // present place and turn, tells where this body should hang.
                var socket = joint.To!.Object.ToWorldPoint(rest[bodies.IndexOf(body)] - rest[bodies.IndexOf(joint.To)]);
                Assert.True(
                    Vector3.Distance(socket, body.Position) < 0.1f,
                    $"{body} is torn off by {Vector3.Distance(socket, body.Position)} in step {step}"
                );
            }
        }
        Assert.All(bodies, b => Assert.InRange(b.Position.Y, -0.01f, 0.45f));
        // Exactly zero, so the bodies must have come to a stop and not just slowed down.
        Assert.All(bodies, b => Assert.Equal(default, b.Velocity));
        Assert.True(
            Vector3.Distance(head.Position, bodies.Find(b => b.Name == "Head")!.Position) < 0.3f,
            "the bones don't follow the bodies"
        );

        GoLimp(false);
        for (var step = 0; step < 3; step++)
            GameLoop.Step();
        // The whole number 1 asks for equality to one decimal place, the 0.3f below for a
        // tolerance of 0.3.
        Assert.Equal(standing, head.Position.Y, 1);
        Assert.Equal(standing, bodies.Find(b => b.Name == "Head")!.Position.Y, 0.3f);
    }
}
