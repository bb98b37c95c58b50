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

    [Loses("Ep2Lvl3Lizard", "bare-hands")]
    static void BareHands(Pilot pilot) => OpensTheCrate(pilot).Takes("LIZARD");

    internal static Pilot OpensTheCrate(Pilot pilot)
    {
        pilot.Taps("Look under the mat").Sees("Take the key").Waits(1).Takes(GOLDENKEY).WalksTo(-2, 0, 27.5).WalksTo("back garden");
        return pilot.WalksTo(-4.2, 0, 4).Taps("Unlock the door").Waits(1.5f).Taps("Open the crate").Waits(0.6f);
    }

    [Wins("Ep2Lvl5Chandelier")]
    internal static void Chandelier(Pilot pilot) => SeatsTheCat(FetchesTheCat(LeansTheLadder(pilot)));

    [Wins("Ep2Lvl5Chandelier", "cat-let-go")]
    static void CatLetGo(Pilot pilot) => SeatsTheCat(FetchesTheCat(FetchesTheCat(LeansTheLadder(pilot)).Drops().Waits(4)));

    [Fact]
    public static void A_player_who_walks_at_the_ladder_askew_still_gets_up()
    {
        var pilot = LeansTheLadder(Pilot.Plays("Ep2Lvl5Chandelier").WatchesTheOpening()).WalksTo(-3.3, 0, 2.4);
        GameManager.Instance!.playerController!.cameraFollowExample.LookAlong(Vector3.Transform(Vector3.UnitZ, Turn.Yaw(252)));
        pilot.Holds(Key.W, 1.6f);
        Assert.InRange(GameManager.Instance.player!.Position.Y, 2, 3.5f);
    }

    static Pilot LeansTheLadder(Pilot pilot) =>
        pilot
            .Takes(LADDER)
            .WalksTo(17.5, 0, 28)
            .WalksTo(-2, 0, 27.5)
            .WalksTo("back garden")
            .WalksTo(-3.4, 0, 2.4)
            .Uses(LADDER, on: "The shed's wall");

    static Pilot FetchesTheCat(Pilot pilot)
    {
        pilot.WalksTo(-3, 0, 2.4).Clambers(-5.4, 2.4).Clambers(-6.6, 3.1).Takes(CAT);
        return pilot.Clambers(-5.4, 2.4).Clambers(-2.6, 2.4).Waits(1.5f);
    }

    static void SeatsTheCat(Pilot pilot)
    {
        pilot.WalksTo(-2, 0, 17).WaitsTillSheIsAway("living/sofa", 7).WalksTo(1.8, 0, 20.3);
        pilot.Uses(CAT, on: "Her sofa").WalksTo(-2, 0, 17).WalksTo(-2, 0, 11);
    }
}
