/*
 * Sends a player into the pool from each side and throws a hammer in, then checks the splash and
 * the way back. The drop test ends by taking the hammer again, which fails if it cannot be
 * reached.
 */
namespace Tests;

/// The teacher forbids swimming in her pool and throwing things into it. Both are possible.
public class PoolTests
{
    static GameManager Hub => GameManager.Instance!;

    [Theory, Film("pool-{0}")]
    [InlineData("north", 10, 0.5, 180)]
    [InlineData("south", 4, -9, 0)]
    [InlineData("west", 1, -6, 90)]
    [InlineData("east", 13, -2, 270)]
    public void A_player_who_gets_in_makes_a_splash_and_gets_out_over_the_edge_that_he_came_from(string _, double x, double z, float yaw)
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().IsOverlooked().Stands(new((float)x, 0, (float)z)).Waits(0.3f);
        Looks(yaw);
        pilot.BeginsFilm().Holds(Key.W, 0.5f).Watches(1.2f, frames: 12);
        Assert.InRange(Pilot.Feet.Y, -1.5f, -1.3f);
        // SingleOrDefault throws on two active children, so this asks for exactly one splash.
        Assert.NotNull(World.Find<PoolWater>()!.Object.Children.SingleOrDefault(child => child.Active));
        Looks(yaw + 180);
        pilot.Holds(Key.W, 1).Presses(Key.Space).Holds(Key.W, 1).Waits(0.5f).Shows();
        Assert.InRange(Pilot.Feet.Y, -0.05f, 0.1f);
    }

    [Fact, Film("pool-throw")]
    public void What_falls_in_splashes_and_can_be_fetched()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().IsOverlooked().Takes("HAMMER").Stands(new(10, 0, -0.75f)).Waits(0.3f);
        pilot.LooksAt(pilot.Finds("Swim ring")).Waits(0.8f).BeginsFilm().Presses("Drop").Watches(1.6f, frames: 14);
        Assert.Contains(World.Find<PoolWater>()!.Object.Children, child => child.Active);
        pilot.Waits(3).Takes("HAMMER");
    }

    /// <summary>
    /// Yaw 0 looks along +z and 180 along -z, so the north case, at z 0.5, faces the water with 180
    /// and the edge after another half turn.
    /// </summary>
    static void Looks(float yaw) => Hub.playerController!.cameraFollowExample.LookAlong(Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw)));
}
