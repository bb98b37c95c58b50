using Gloomhall_5;

namespace Tests;

/// What a player gets for his tickets and stars.
public class PaidHelpTests
{
    const string RingOfToys = "Ep3Lvl6Book";

    static FootstepsGuideManager Guide => FootstepsGuideManager.instance!;
    static float Energy => EnergyManager.Instance?.currentEnergy ?? 0;

    /// A guided play leads him by the hand, through the same places. The ring of toys has a test of its own, since scripts know one way through it.
    public static TheoryData<string> Levels =>
        [
            .. from script in LevelScripts.All
            where
                script.Mark is WinsAttribute
                && script.Mark.Name == script.Mark.Template
                && !script.Mark.Name.EndsWith("Tutorial")
                && script.Mark.Name != RingOfToys
            select script.Mark.Name,
        ];

    /// Before the winning script sends him anywhere, he walks from print to print to what the guide leads to.
    [Theory, MemberData(nameof(Levels))]
    public void Who_follows_the_footprints_is_neither_lost_nor_hurt(string level)
    {
        const float Hurts = 5,
            Near = 3;
        var (mark, plays) = LevelScripts.Named(level);
        var pilot = Pilot.Plays(mark.Template).WatchesTheOpening().IsOverlooked();
        Economy.Wallet.currentTickets = 99;
        SceneObject? followed = null;
        var (energy, isFollowing) = (Energy, false);
        pilot.BeforeHeSetsOut = Follows;
        pilot.AfterStep = () =>
        {
            // That she comes upon him is another matter.
            if (GameManager.Instance?.neighbourController is { isAlert: true } she)
                she.alert.StopLookingForTarget();
            if (isFollowing && energy - Energy > Hurts)
                Assert.Fail($"{EnergyManager.Instance!.cause} on the way to {followed!.Path}");
            energy = Energy;
        };
        Follows();
        plays(pilot);
        pilot.Wins(mark.Within);

        void Follows()
        {
            if (isFollowing || Hand.Find("Footsteps") == null || !Guide.HasTarget)
                return;
            var next = Guide.currentItems[Guide.footstepCounter];
            if (next == followed || Vector3.Distance(next.Position, Pilot.Feet) < Near)
                return;
            followed = next;
            isFollowing = true;
            pilot.FollowsTheFootprints().Waits(0.5f);
            isFollowing = false;
        }
    }

    [Fact]
    public void Footprints_lead_through_the_ring_of_toys_to_the_book_and_on_to_the_fire()
    {
        var pilot = Pilot.Plays(RingOfToys).WatchesTheOpening().IsOverlooked();
        Economy.Wallet.currentTickets = 9;
        pilot
            .FollowsTheFootprints()
            .WalksTo(5.3, 0, 11)
            .Sees("Step round")
            .Waits(1)
            .FollowsTheFootprints()
            .Sees("Take the book")
            .Waits(1)
            .Takes(ItemName.BOOK);
        pilot.Sees("Burn it").Waits(1).FollowsTheFootprints().Waits(3);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("Squeak"));
        Assert.InRange(Vector3.Distance(Pilot.Feet, pilot.Finds("The fire").Position), 0, 1.6f);
    }
}
