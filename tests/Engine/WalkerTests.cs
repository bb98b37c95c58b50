/*
 * Drives a Walker over colliders and checks where it comes to rest, what it touches and whether it
 * gets stuck. Each test starts with a floor whose top is at height 0 and a new walker, and adds
 * its own blocks. Walk moves it once per step with a constant downward push, then runs the game
 * loop and records the position; tests of single moves call Move directly, which changes Position
 * at once. The expected numbers follow from a standing walker 1.1 high with a radius of about
 * 0.25, whose Position is at its feet.
 */
using static Tests.Rig;

namespace Tests;

/// Somebody walks through a small house of boxes.
public class WalkerTests : IDisposable
{
    /// <summary>
    /// Frame is the time of one step in seconds. Fall is a distance, 9.8 m/s over one step, so
    /// about 0.33 m; it doesn't grow during a fall.
    /// </summary>
    const float Frame = 1 / 30f,
        Fall = 9.8f * Frame;
    readonly Walker walker;

    public WalkerTests()
    {
        Session.Begin([], []);
        // The floor is 1 thick and centred at -0.5, so its top lies at 0.
        Block(new(0, -0.5f, 0), new(40, 1, 40));
        walker = World.Place(new SceneObject("walker")).Add<Walker>();
    }

    public void Dispose() => Session.End();

    static SceneObject Block(Vector3 center, Vector3 size, Vector3 angles = default)
    {
        var block = new SceneObject("block") { Position = center, Angles = angles };
        block.Add(new BoxCollider { Size = size });
        return World.Place(block);
    }

    /// Walks for some seconds as the player does: always pressed to the floor.
    List<Vector3> Walk(Vector3 speed, float seconds)
    {
        var track = new List<Vector3>();
        // The count isn't rounded, so a part of a step at the end makes a whole one.
        for (var i = 0; i < seconds / Frame; i++)
        {
            walker.Move(speed * Frame - Vector3.UnitY * Fall);
            GameLoop.Step();
            track.Add(walker.Position);
        }
        return track;
    }

    [Fact]
    public void Standing_pressed_to_the_floor_never_trembles()
    {
        walker.Position = new(0.3f, 0.5f, 0.3f);
        // Lets it drop the 0.5 and settle first; from then on each position must be exactly equal,
        // not just near.
        Walk(default, 0.2f);
        var rest = walker.Position;
        Near(new(0.3f, 0, 0.3f), rest, 0.001f);
        Assert.All(Walk(default, 3), p => Assert.Equal(rest, p));
        Assert.True(walker.IsGrounded);
    }

    [Fact]
    public void It_slides_along_a_wall_of_many_pieces_at_full_pace()
    {
        // The near face is at x = 1, so the walker slides along at 0.75. The pieces meet every
        // metre.
        for (var i = 0; i < 12; i++)
            Block(new(1.1f, 1.5f, i), new(0.2f, 3, 1));
        var track = Walk(new(3, 0, 3), 3);
        Near(new(0.75f, 0, 9), walker.Position, 0.02f);
        // Skips the first steps, in which it still walks up to the wall. Afterwards each step must
        // bring 3 / 30 = 0.1 along Z; a catch at a seam would show as a shorter one.
        for (var i = 20; i < track.Count; i++)
            Assert.InRange(track[i].Z - track[i - 1].Z, 0.099f, 0.101f);
    }

    [Fact]
    public void It_falls_even_when_pressed_to_a_wall_of_many_storeys()
    {
        for (var i = 0; i < 5; i++)
            Block(new(1.5f, i + 0.5f, 0), new(1, 1, 12));
        // A second of falling covers up to 9.8, more than any of these heights. Catching on a
        // seam, at 1, 2, 3 or 4, would leave it above the floor.
        foreach (var from in (float[])[3.2f, 3.76f, 4.1f])
        {
            walker.Position = new(0.7f, from, -3);
            Walk(new(3, 0, 1), 1);
            Assert.Equal(0, walker.Position.Y, 0.01f);
        }
    }

    /// A door 1 m wide, reached from all sides, at a walk and at a run.
    [Theory]
    [InlineData(-0.2f, 2)]
    [InlineData(0.2f, 6.5f)]
    [InlineData(0.35f, 6.5f)]
    [InlineData(-0.45f, 3)]
    public void It_gets_through_a_door_without_catching_on_the_frame(float aside, float speed)
    {
        // The opening runs from -0.5 to 0.5 in X, so the walker's middle fits through within about
        // 0.25 of the centre. Starts at 0.35 and -0.45 run into the frame and have to be led
        // aside.
        Block(new(-5.5f, 1.5f, 2), new(10, 3, 0.12f));
        Block(new(5.5f, 1.5f, 2), new(10, 3, 0.12f));
        Block(new(0, 2.675f, 2), new(1, 0.65f, 0.12f));
        walker.Position = new(aside, 0, 0);
        // Time for 4 m plus half a second of slack, where only 3 m are asked for.
        Walk(new(0, 0, speed), 4 / speed + 0.5f);
        Assert.True(walker.Position.Z > 3, $"stuck at {walker.Position}");
    }

    [Theory]
    [InlineData(1.5f)]
    [InlineData(6.5f)]
    public void Stairs_carry_it_up_and_down_like_a_ramp(float speed)
    {
        const float Tread = 0.3125f,
            Riser = 0.2f;
        // 16 stairs climb to 3.2 over 5 m, from z = 2 to 7, where the landing begins. That is 0.2
        // / 0.3125 = 0.64 up per metre.
        for (var i = 0; i < 16; i++)
            Block(new(0, (i + 1) * Riser / 2, 2 + (i + 0.5f) * Tread), new(1.4f, (i + 1) * Riser, Tread));
        Block(new(0, 1.6f, 9), new(4, 3.2f, 4));

        foreach (var (way, end) in new[] { (1, 3.2f), (-1, 0f) })
        {
            var track = Walk(new(0, 0, way * speed), 8 / speed);
            Assert.Equal(end, Walk(default, 1)[^1].Y, 2);
            for (var i = 1; i < track.Count; i++)
            {
                // Multiplying by way makes a descent count as positive. At speed 1.5 one step may
                // climb 0.05 * 0.64 + 0.07 = 0.102 at most, about half a riser, so hopping up a
                // whole stair at once fails.
                var climb = (track[i].Y - track[i - 1].Y) * way;
                Assert.InRange(climb, -0.001f, speed * Frame * 0.64f + 0.07f);
            }
        }
    }

    [Theory]
    [InlineData(0.29f, true)]
    [InlineData(0.35f, false)]
    public void It_steps_up_only_so_far(float height, bool steps)
    {
        Block(new(0, height / 2, 3), new(4, height, 2));
        // 3 m of walking end on the middle of the block if it can be stepped on, or in front of
        // its face at z = 2 if not.
        Walk(new(0, 0, 2), 1.5f);
        Walk(default, 0.5f);
        Assert.Equal(steps ? height : 0, walker.Position.Y, 2);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(65, false)]
    public void It_climbs_gentle_slopes_and_slides_off_steep_ones(float degrees, bool climbs)
    {
        // Tilted about its middle, which lies at floor height, so only one half rises out of the
        // floor.
        Block(new(0, 0, 4), new(6, 0.2f, 8), new(-degrees, 0, 0));
        Walk(new(0, 0, 2), 2.5f);
        Assert.Equal(climbs, walker.Position.Y > 0.5f);
        if (!climbs)
            return;
        // Once settled, it must not creep down the slope while standing.
        var rest = Walk(default, 0.5f)[^1];
        Near(rest, Walk(default, 2)[^1], 0.001f);
    }

    [Fact]
    public void Nothing_drives_it_through_a_wall()
    {
        Block(new(0, 1.5f, 2), new(10, 3, 0.02f));
        Block(new(3, 1.5f, 0), new(0.02f, 3, 10));
        for (var i = 0; i < 200; i++)
        {
            // Moves of up to 1.5 are far longer than the walls are thick (0.02), so testing only
            // the end position would miss them. The random moves lean towards the corner, and the
            // limits are the near faces, 2.99 and 1.99, less the radius.
            walker.Move(new(Chance.Between(-0.1f, 1.5f), -Fall, Chance.Between(-0.1f, 1.5f)));
            Assert.InRange(walker.Position.X, -10, 2.75f);
            Assert.InRange(walker.Position.Z, -10, 1.75f);
            Assert.Equal(0, walker.Position.Y, 2);
        }
    }

    [Fact]
    public void It_comes_free_of_a_thing_that_is_set_down_on_it()
    {
        // The ladder is set over the walker's own axis, so the two start overlapped.
        var ladder = Block(new(0.1f, 1, 0.05f), new(0.6f, 2, 0.15f));
        Walk(default, 0.5f);
        // Measured at a height of 0.5: a distance of about one radius shows that it got out
        // without being thrown far.
        var apart = Vector3.Distance(
            ladder.Get<BoxCollider>()!.Nearest(walker.Position + Vector3.UnitY * 0.5f),
            walker.Position + Vector3.UnitY * 0.5f
        );
        Assert.InRange(apart, 0.24f, 0.3f);
        Assert.Equal(0, walker.Position.Y, 2);
    }

    [Fact]
    public void A_thing_that_lands_on_it_does_not_press_it_through_a_door()
    {
        // The near face is at z = 0.25, so the walker already touches it. The ball overlaps the
        // walker from the other side and presses it towards the wall.
        Block(new(0, 1.2f, 0.27f), new(4, 2.4f, 0.04f));
        var ball = new SceneObject("ball") { Position = new(0, 0.5f, -0.05f) };
        ball.Add(new SphereCollider { Radius = 0.25f });
        ball.Add(new Body { IsFixed = true });
        World.Place(ball);
        Assert.All(Walk(default, 0.5f), place => Assert.InRange(place.Z, -1, 0.01f));
        Assert.InRange(Walk(new(2, 0, 0), 1)[^1].X, 1, 3);
    }

    /// She stands in the only way out of a corner: against him, or half inside him.
    [Theory]
    [InlineData(0.51f)]
    [InlineData(0.3f)]
    [InlineData(0.2f)]
    public void Nobody_can_hold_it_in_a_corner_or_be_walked_through_elsewhere(float apart)
    {
        Block(new(0, 1.5f, 0.35f), new(10, 3, 0.2f));
        Block(new(0.35f, 1.5f, 0), new(0.2f, 3, 10));
        // 0.7071 is 1 / √2, so she stands on the diagonal at just the distance apart. The radii
        // add up to about 0.51, so the smaller distances start overlapped.
        var she = new SceneObject("she") { Position = new(-apart * 0.7071f, 0, -apart * 0.7071f) };
        she.Add(
            new CapsuleCollider
            {
                Center = new(0, 0.85f, 0),
                Height = 1.7f,
                Radius = 0.26f,
            }
        );
        she.Add(new Body { IsFixed = true });
        she.Add(new Agent { Enabled = false });
        World.Place(she);
        Walk(new(0.5f, 0, -2), 1.5f);
        Assert.InRange(walker.Position.Z, -4, -1);

        // Away from the corner she is solid: walking 2 m at her from 1 m away must stop at about
        // the sum of the radii.
        walker.Position = she.Position + new Vector3(-1, 0, 0);
        Walk(new(2, 0, 0), 1);
        Assert.InRange(Vector3.Distance(walker.Position, she.Position), 0.5f, 0.6f);
    }

    [Fact]
    public void It_jumps_hits_the_ceiling_and_falls()
    {
        Block(new(0, 2, 0), new(4, 1, 4));
        Walk(default, 0.1f);
        // The underside of the block is at 1.5, so a walker 1.1 high gets only 0.4 of the 1 asked
        // for.
        walker.Move(new(0, 1, 0));
        Assert.Equal(0.4f, walker.Position.Y, 2);
        Assert.Equal(Sides.Above, walker.Touched);
        Assert.False(walker.IsGrounded);
        walker.Move(new(0, -0.1f, 0));
        Assert.Equal(0.3f, walker.Position.Y, 2);
        Walk(default, 0.1f);
        Assert.True(walker.IsGrounded);
    }

    [Fact]
    public void A_crouched_walker_fits_under_a_table_and_can_leave_it_standing()
    {
        Block(new(0, 0.75f, 2), new(3, 0.1f, 1.5f));
        // The table top spans 0.7 to 0.8 in height and begins at z = 1.25, so a standing walker
        // stops a radius short of it, at 1.
        Walk(new(0, 0, 2), 1.5f);
        Assert.InRange(walker.Position.Z, 0.9f, 1.05f);

        // Center is kept at half the height so that the feet stay at Position.
        walker.Height = 0.6f;
        walker.Center = new(0, 0.3f, 0);
        Walk(new(0, 0, 2), 0.6f);
        Assert.InRange(walker.Position.Z, 1.8f, 2.4f);

        // It stands up inside the table top and has to walk out without being lifted or pushed
        // into the floor.
        walker.Height = 1.1f;
        walker.Center = new(0, 0.55f, 0);
        Walk(new(0, 0, 2), 1.5f);
        Assert.True(walker.Position.Z > 3, $"stuck at {walker.Position}");
        Assert.Equal(0, walker.Position.Y, 2);
    }
}
