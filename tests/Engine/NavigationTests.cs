/*
 * Lets an Agent walk through a house with three floors and compares its route, its time and where
 * it stops with known places. The constructor begins a session, places the house and then the
 * agent; a test sets the agent's position and destination, and Walk steps the game until the agent
 * stands still. Some tests also ask Navigation for a path directly, which goes into the shared
 * list of corners. Things placed later in a test, such as a cupboard or a platform, are followed
 * by Navigation.Prepare before the path around them is checked.
 */
using Desktop;

namespace Tests;

/// Paths through a house with three floors, and somebody who walks them.
public class NavigationTests : IDisposable
{
    readonly Agent agent;
    readonly List<Vector3> corners = [];

    public NavigationTests()
    {
        Session.Begin([], []);
        World.Place(PlainHouse.Build());
        agent = World.Place(new SceneObject("walker")).Add<Agent>();
    }

    public void Dispose() => Session.End();

    /// <summary>
    /// The heights 0, 3.2 and -3.2 are the three floors. The last place has no ground near it and
    /// serves as a goal without a path.
    /// </summary>
    static readonly Dictionary<string, Vector3> places = new()
    {
        ["street"] = new(2, 0, 40),
        ["west garden"] = new(-6, 0, 17),
        ["hall"] = new(7, 0, 16),
        ["living room"] = new(3.4f, 0, 18),
        ["bedroom"] = new(5, 3.2f, 23),
        ["guest room"] = new(11, 3.2f, 22),
        ["cellar"] = new(5.2f, -3.2f, 13),
        ["far away"] = new(200, 0, 0),
    };

    /// Walks until the agent stops, and returns how many seconds that took.
    float Walk(float atMost = 60, Action? eachStep = null)
    {
        // Velocity is read after a step, so an agent that does not move in the first one gives 0
        // seconds. The step in which it stands still is not counted, and an agent that never stops
        // gives atMost.
        for (var time = 0f; time < atMost; time += Time.Delta)
        {
            GameLoop.Step();
            eachStep?.Invoke();
            if (agent.Velocity == default)
                return time;
        }
        return atMost;
    }

    [Theory]
    [InlineData("street", "bedroom", 38)]
    [InlineData("west garden", "cellar", 27)]
    [InlineData("guest room", "cellar", 29)]
    [InlineData("hall", "living room", 7)]
    public void Somebody_walks_through_all_floors_without_touching_a_wall(string start, string goal, float metres)
    {
        agent.Position = places[start];
        agent.Destination = places[goal];
        // Read before walking, because it shrinks to 0 on the way. For 38 metres the range is 32.3
        // to 43.7.
        var length = agent.Remaining;
        Assert.InRange(length, metres * 0.85f, metres * 1.15f);

        var touched = new Collider[4];
        var seconds = Walk(eachStep: () =>
        {
            // Checks the space of a slim body from the knees to the head, because the feet touch the stairs.
            for (var height = 0.6f; height < 1.7f; height += 0.3f)
                Assert.True(
                    Physics.InSphere(agent.Position + Vector3.UnitY * height, 0.22f, touched) == 0,
                    $"touches {touched[0]} at {agent.Position}"
                );
            // The ray starts 0.5 m above the feet and is 0.8 m long, so ground up to 0.3 m below
            // them still counts, as it may on stairs.
            Assert.True(Physics.Ray(agent.Position + Vector3.UnitY * 0.5f, -Vector3.UnitY, 0.8f) != null, $"floats at {agent.Position}");
        });
        Assert.True(Vector3.Distance(agent.Position, places[goal]) < 0.3f, $"stopped at {agent.Position}");
        Assert.Equal(0, agent.Remaining, 2);
        // At a speed of 1.5, a way of 30 metres should take 20 seconds, and 19 to 25 are accepted.
        Assert.InRange(seconds, length / agent.Speed * 0.95f, length / agent.Speed * 1.2f + 1);
    }

    /// Whatever happens on the way from the hall to the living room, the agent must still get there.
    [Theory]
    [InlineData("")]
    [InlineData("component off and on")]
    [InlineData("object off and on")]
    [InlineData("put down elsewhere")]
    [InlineData("stopped for a while")]
    [InlineData("time stands still")]
    [InlineData("speed 0 for a while")]
    public void It_always_goes_on_to_its_destination(string interruption)
    {
        agent.Position = places["hall"];
        agent.Destination = places["living room"];
        for (var i = 0; i < 40; i++)
            GameLoop.Step();
        var underWay = agent.Position;
        var step = 0;
        Do(true);
        for (; step < 30; step++)
            GameLoop.Step();
        // The other interruptions must hold the agent exactly in place for the 30 steps. In these
        // two cases it keeps walking, so there is nothing to compare.
        if (interruption is not ("" or "put down elsewhere"))
            Assert.Equal(underWay, agent.Position);
        Do(false);
        // Walk gives up at the first step without movement, so the agent has to set off again at
        // once, with no new destination given.
        Walk();
        Assert.True(Vector3.Distance(agent.Position, places["living room"]) < 0.3f, $"stopped at {agent.Position}");

        void Do(bool begins)
        {
            switch (interruption)
            {
                case "component off and on":
                    agent.Enabled = !begins;
                    break;
                case "object off and on":
                    agent.Object.Active = !begins;
                    break;
                // Happens only at the beginning. Without the condition the agent would be put into
                // the bedroom a second time when the interruption ends.
                case "put down elsewhere" when begins:
                    agent.Position = places["bedroom"];
                    break;
                case "stopped for a while":
                    agent.IsStopped = begins;
                    break;
                case "time stands still":
                    Time.Hold(agent, begins ? 0 : 1);
                    break;
                case "speed 0 for a while":
                    agent.Speed = begins ? 0 : 1.5f;
                    break;
            }
        }
    }

    [Fact]
    public void Closed_doors_are_open_to_it_and_other_things_are_not()
    {
        Put("door", new(6, 1.2f, 20), passable: true);
        Assert.True(Navigation.Path(places["hall"], places["living room"], corners));
        // Measured before the next call of Path, which uses the same list.
        var direct = Navigation.Length(corners);

        // Same size and place as the door, so being Passable is what makes the difference. The way
        // around must be more than 5 m longer.
        Put("cupboard", new(6, 1.2f, 20), passable: false);
        Navigation.Prepare();
        Assert.True(Navigation.Path(places["hall"], places["living room"], corners));
        Assert.True(Navigation.Length(corners) > direct + 5, "walks through a cupboard");

        void Put(string name, Vector3 at, bool passable)
        {
            var thing = new SceneObject(name) { Position = at };
            thing.Add(new BoxCollider { Size = new(0.1f, 2.3f, 1) });
            if (passable)
                thing.Add<Passable>();
            World.Place(thing);
        }
    }

    [Fact]
    public void Without_ground_nearby_there_is_no_way_and_an_unreachable_place_is_approached()
    {
        agent.Position = places["hall"];
        agent.Destination = places["far away"];
        Assert.False(agent.HasPath);
        // Without a path the remaining way is huge and not 0, so it can't be mistaken for having
        // arrived.
        Assert.True(agent.Remaining > 10000);
        Assert.False(Navigation.Path(places["hall"], places["far away"], corners));

        // Adds a platform that no stairs lead to.
        var platform = new SceneObject("platform") { Position = new(-14, 1, 20) };
        // The centre is at height 1 and the box is 2.2 high, so its top is at 2.1. Its near edge
        // is at x = -14 + 2 = -12.
        platform.Add(new BoxCollider { Size = new(4, 2.2f, 4) });
        World.Place(platform);
        Navigation.Prepare();
        Assert.False(Navigation.Path(places["west garden"], new(-12.7f, 2.1f, 20), corners));
        agent.Position = places["west garden"];
        agent.Destination = new(-12.7f, 2.1f, 20);
        Walk();
        // No path leads up, yet the agent goes as near as it can: to the ground 0.3 m in front of
        // the platform's edge.
        Assert.InRange(Vector3.Distance(agent.Position, new(-11.7f, 0, 20)), 0, 0.3f);

        // Now a ladder leads up to the platform.
        var ladder = new SceneObject("ladder") { Position = new(-11, 0, 20) };
        // To is relative to the ladder: -11 - 1.5 = -12.5 at height 2.1, which is half a metre
        // inside the platform's edge.
        ladder.Add(new WayLink { To = new(-1.5f, 2.1f, 0) });
        World.Place(ladder);
        agent.Position = places["west garden"];
        agent.Destination = new(-14, 2.1f, 20.5f);
        var wasOnLink = false;
        // OnLink is set only while the agent is on the ladder, so every step is asked and one hit
        // is enough.
        Walk(eachStep: () => wasOnLink |= agent.OnLink != null);
        Assert.True(wasOnLink);
        Assert.True(Vector3.Distance(agent.Position, new(-14, 2.1f, 20.5f)) < 0.2f, $"stopped at {agent.Position}");
    }
}
