/*
 * Plays the lizard and chandelier levels through a Pilot, and tests closely how he gets up the
 * ladder. The chandelier scripts are built from steps that take and return the pilot: bring the
 * ladder, lean it, fetch the cat, seat the cat. Each step starts where the one before it ended, so
 * their order matters. The two ladder tests start the level themselves and stop after the climb,
 * without winning.
 */
using static ItemName;

namespace Tests;

/// The two levels that begin at the shed.
public static class LizardAndChandelier
{
    [Wins("Ep2Lvl3Lizard")]
    static void Lizard(Pilot pilot)
    {
        OpensTheCrate(pilot).Takes("GLOVES").Waits(1.5f).Takes(LIZARD).Waits(0.5f).Shows();
        pilot.WalksTo(17.5, 0, 7.5).WalksTo("side path").WaitsTillSheIsAway("Her cookbook", 8);
        pilot.Uses(LIZARD, on: "Her cookbook").WalksTo("side path").WalksTo(18, 0, 27);
    }

    /// <summary>
    /// Same crate as in the winning run, but he takes the lizard without putting on the gloves.
    /// </summary>
    [Loses("Ep2Lvl3Lizard", "bare-hands")]
    static void BareHands(Pilot pilot) => OpensTheCrate(pilot).Takes("LIZARD");

    internal static Pilot OpensTheCrate(Pilot pilot)
    {
        pilot.Taps("Look under the mat").Sees("Take the key").Waits(1).Takes(GOLDENKEY).WalksTo(-2, 0, 27.5).WalksTo("back garden");
        return pilot.WalksTo(-4.2, 0, 4).Taps("Unlock the door").Waits(1.5f).Taps("Open the crate").Waits(0.6f);
    }

    [Wins("Ep2Lvl5Chandelier")]
    internal static void Chandelier(Pilot pilot) => SeatsTheCat(FetchesTheCat(LeansTheLadder(pilot)));

    /// <summary>
    /// Fetches the cat twice with a drop in between. The four seconds let it get back to its place
    /// on the shed, and the ladder is still leaning there for the second climb.
    /// </summary>
    [Wins("Ep2Lvl5Chandelier", "cat-let-go")]
    static void CatLetGo(Pilot pilot) => SeatsTheCat(FetchesTheCat(FetchesTheCat(LeansTheLadder(pilot)).Drops().Waits(4)));

    [Fact]
    public static void A_player_who_walks_at_the_ladder_askew_still_gets_up()
    {
        var pilot = LeansTheLadder(Pilot.Plays("Ep2Lvl5Chandelier").WatchesTheOpening()).WalksTo(-3.3, 0, 2.4);
        // Straight at the wall would be 270 degrees, along negative X. At 252 he is 18 degrees
        // off, and holding W must still bring him up.
        GameManager.Instance!.playerController!.cameraFollowExample.LookAlong(Vector3.Transform(Vector3.UnitZ, Turn.Yaw(252)));
        pilot.Holds(Key.W, 1.6f);
        // The ground is at 0, so a height between 2 and 3.5 means that he is up on the shed and
        // not stuck at the foot of the ladder.
        Assert.InRange(GameManager.Instance.player!.Position.Y, 2, 3.5f);
    }

    /// He stands where the ladder will stand, or right at the wall.
    [Theory, Film("ladder-at-the-shed-{0}")]
    [InlineData(-3.9f)]
    [InlineData(-4.5f)]
    public static void A_player_who_leans_the_ladder_from_close_to_the_wall_sees_it_and_only_has_to_walk_on(float x)
    {
        var pilot = BringsTheLadder(Pilot.Plays("Ep2Lvl5Chandelier").WatchesTheOpening().IsOverlooked());
        pilot.Stands(new(x, 0, 2.4f)).Uses(LADDER, on: "The shed's wall").Waits(0.5f).Shows();
        var ladder = World.FindAll<Gloomhall_5.Ladder>().Single(ladder => ladder.Name == "Leaning ladder");
        // Asks for the hint, because revealing it makes the footprints appear, and closes the page
        // so that he can move again.
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        var guide = FootstepsGuideManager.instance!;
        // Waits until the path is active and its coroutine has finished. Before that the last
        // active footprint might not be the end of the path.
        pilot.WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false }, 5, "the footprints").Waits(0.5f).Shows();
        Assert.InRange(Vector3.Distance(guide.footStepsAll.Last(step => step.Active).Position, ladder.Position), 0, 1);
        var arrow = guide.TargetArrowHandler_.targetBody.InChildren<Model>()!;
        Assert.True(arrow is { Enabled: true, Object.ActiveInScene: true });
        // Between the instruction and his pockets.
        Assert.InRange(Camera.Main!.ToScreen(arrow.WorldBounds.Center).Y / Screen.Height, 0.25f, 0.75f);
        pilot.Holds(Key.W, 2.5f).Shows();
        Assert.InRange(GameManager.Instance!.player!.Position.Y, 2, 3.5f);
        // Once he is up, the path must be switched off, or it would send him back to the foot of
        // the ladder.
        Assert.False(guide.activePath, "The footprints lead him down again");
    }

    static Pilot LeansTheLadder(Pilot pilot) => BringsTheLadder(pilot).WalksTo(-3.4, 0, 2.4).Uses(LADDER, on: "The shed's wall");

    static Pilot BringsTheLadder(Pilot pilot) => pilot.Takes(LADDER).WalksTo(17.5, 0, 28).WalksTo(-2, 0, 27.5).WalksTo("back garden");

    static Pilot FetchesTheCat(Pilot pilot)
    {
        // Climbs in two stages, up the ladder and then over the roof to the cat. The way back uses
        // the same points in reverse and ends in a drop from the edge, hence the wait.
        pilot.WalksTo(-3, 0, 2.4).Clambers(-5.4, 2.4).Clambers(-6.6, 3.1).Takes(CAT);
        return pilot.Clambers(-5.4, 2.4).Clambers(-2.6, 2.4).Waits(1.5f);
    }

    static void SeatsTheCat(Pilot pilot)
    {
        // Waits outside until she has left the sofa, so that he doesn't meet her while he carries
        // the cat in.
        pilot.WalksTo(-2, 0, 17).WaitsTillSheIsAway("living/sofa", 7).WalksTo(1.8, 0, 20.3);
        pilot.Uses(CAT, on: "Her sofa").WalksTo(-2, 0, 17).WalksTo(-2, 0, 11);
    }
}
