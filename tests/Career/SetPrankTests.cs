/*
 * Checks that a finished prank catches her in the middle of a chase, and that a lone bear trap
 * works and is set again. Each case puts the prank in place while he is overlooked, stands him on
 * the far side of it, warps her to the near side and only then lets her see him. The table of
 * chases holds the positions and the setup for each level, and its keys feed the theory, so a new
 * entry becomes a new test case. Positions are tied together: the prank must lie between From and
 * He.
 */
using Gloomhall_5;
using static ItemName;

namespace Tests;

/// A prank that is set up for her catches her wherever she comes from, even if nothing has called her there.
public class SetPrankTests
{
    /// <summary>
    /// Looked up at each use, so it is the controller of the level that is being played now.
    /// </summary>
    static NeighbourController She => GameManager.Instance!.neighbourController;

    /// <param name="Sets">Completes the prank.</param>
    /// <param name="From">The place from which she sees him, with the prank between them.</param>
    /// <param name="He">Where he is standing when she sees him.</param>
    /// <param name="Runs">Where he runs to.</param>
    sealed record Chase(Action<Pilot> Sets, Vector3 From, Vector3 He, Vector3 Runs);

    static readonly Dictionary<string, Chase> chases = new()
    {
        ["Ep7Lvl1Goblin"] = new(StringsTheWire, From: new(9.2f, 2, 15.3f), He: new(9.2f, 3.2f, 19.5f), Runs: new(8, 3.2f, 20)),
        ["Ep1Lvl4Cat"] = new(FreesTheCat, From: new(8, 0, 26.6f), He: new(8, 0, 30.5f), Runs: new(8, 0, 36)),
        ["Ep3Lvl7Window"] = new(TiesTheTrap, From: new(4.4f, 3.2f, 20.8f), He: new(4.2f, 3.2f, 24.4f), Runs: new(4.2f, 3.2f, 24.4f)),
        ["Ep1Lvl7Cake"] = new(DropsTheCake, From: new(11.2f, 0, 22.3f), He: new(14, 0, 21.7f), Runs: new(14.4f, 0, 21.6f)),
        ["Ep3Lvl10Car"] = new(StealsTheBiscuits, From: new(20, 0, 23.4f), He: new(20, 0, 28), Runs: new(20, 0, 32)),
    };

    public static TheoryData<string> Levels => [.. chases.Keys];

    [Theory, MemberData(nameof(Levels)), Film("chased-into-{0}")]
    public void A_chase_over_a_prank_that_is_set_up_ends_in_it(string level)
    {
        var chase = chases[level];
        var pilot = Pilot.Plays(level).WatchesTheOpening();
        var eyes = She.alert.lineOfSight.Get<BoxCollider>()!;
        // Keeps the size of her field of view from before he is overlooked, so that it can be put
        // back for the chase.
        var sees = eyes.Size;
        chase.Sets(pilot.IsOverlooked());

        pilot.Stands(chase.He);
        // Her sight is restored after the setup is done and he is in place. Any earlier, she could
        // notice him while he is still preparing the prank.
        eyes.Size = sees;
        She.NavAgent.Warp(chase.From);
        // Aims at his place but at her own height, so that she turns without tilting. On the
        // goblin level she starts at 2 and he stands at 3.2.
        She.Object.LookAt(chase.He with { Y = She.Position.Y });
        She.EnableLineOfSight();
        pilot.LooksAt(She.Object).WaitsUntil(() => She.isAlert, 2, "her to see him");
        // Checked after every step from now on: she may chase, answer or perform, but must not
        // give up or go back to her day before the prank catches her.
        pilot.AfterStep = () =>
            Assert.True(She.Doing is Doing.Chasing or Doing.Answering or Doing.Performing, $"She is {She.Doing} at {She.Position:0.0}");
        // Puts up a message that would last longer than the run, so that the later check proves
        // that the prank takes it away.
        Economy.Say("Run!", 9);
        pilot.WalksTo(chase.Runs).WaitsUntil(() => She.Doing == Doing.Performing, 5, $"the prank, with her at {She.Position:0.0}");
        // The check ends here, because once the prank has caught her she is free to do something
        // else.
        pilot.AfterStep = null;
        Assert.False(Toast.current!.IsShown);
        pilot.Waits(0.4f);
        // The sound of the chase gets 0.4 seconds to stop once the prank begins.
        Assert.False(She.alert.chaseSound.IsPlaying);
        pilot.Wins();
    }

    /// In these levels the prank isn't complete: the cat isn't free yet, or the rope isn't tied.
    [Theory]
    [InlineData("Ep1Lvl4Cat", 8, 0, 26.6f, 8, 32)]
    [InlineData("Ep3Lvl7Window", 4.4f, 3.2f, 20.8f, 4.2f, 24.4f)]
    public void A_bear_trap_bites_her_before_its_prank_is_complete_and_is_set_again(
        string level,
        float x,
        float y,
        float z,
        float hisX,
        float hisZ
    )
    {
        var pilot = Pilot.Plays(level).WatchesTheOpening();
        var eyes = She.alert.lineOfSight.Get<BoxCollider>()!;
        var sees = eyes.Size;
        pilot.IsOverlooked().Takes(BEAR_TRAP);
        // The spot for the trap depends on the level. He then stands behind it at the same height
        // as her, so that her way to him leads over the trap.
        pilot.Uses(BEAR_TRAP, on: level == "Ep1Lvl4Cat" ? "In front of her door" : "Her bedroom floor").Stands(new(hisX, y, hisZ));
        eyes.Size = sees;
        She.NavAgent.Warp(new(x, y, z));
        She.Object.LookAt(new(hisX, y, hisZ));
        She.EnableLineOfSight();
        pilot.WaitsUntil(() => She.isAlert, 2, "her to see him");
        pilot.WaitsUntil(() => State == Enemy_States.FootStepInAnimalTrap, 4, $"the bite, with her at {She.Position:0.0}");
        // The bite must end the chase as well as hold her.
        Assert.False(She.isAlert);
        pilot.IsOverlooked().Waits(7);
        // More than seven seconds after the bite she is still held, and until she is free no trap
        // may be set.
        Assert.Equal(Enemy_States.FootStepInAnimalTrap, State);
        Assert.DoesNotContain(World.FindAll<TrapPlacement>(), IsSet);
        // A new trap replaces the sprung one, but doesn't bite her while she is still standing there.
        pilot
            .WaitsUntil(() => State != Enemy_States.FootStepInAnimalTrap, 3)
            .WaitsUntil(() => World.FindAll<TrapPlacement>().Exists(IsSet), 8);
        // She gets a second next to the new trap. If it bit again at once, she could never get
        // away from it.
        pilot.Waits(1);
        Assert.NotEqual(Enemy_States.FootStepInAnimalTrap, State);

        // A set trap is active in the scene and can't be picked up or used.
        static bool IsSet(TrapPlacement trap) => trap is { isInteractable: false, Object.ActiveInScene: true };
    }

    /// <summary>
    /// Read from her animator, where the state is stored as a number.
    /// </summary>
    static Enemy_States State => (Enemy_States)She.EnemyAnimator.Get("State");

    /// <summary>
    /// Uses Stands instead of walking between the places, which keeps the setup short. The winning
    /// script for this level walks the same errand.
    /// </summary>
    static void StringsTheWire(Pilot pilot)
    {
        pilot.Stands(new(-2.4f, 0, 5.4f)).Taps("Dig").Waits(1).Takes(GOLD_COIN).Stands(new(5.6f, 0, 4.8f));
        pilot.Uses(GOLD_COIN, on: "The goblin").Waits(1).Takes(TRIPPING_WIRE).Stands(new(9.2f, 3.2f, 19));
        pilot.Uses(TRIPPING_WIRE, on: "The head of the stairs");
    }

    /// <summary>
    /// The trap goes down before the cat is freed, since freeing it completes the prank.
    /// </summary>
    static void FreesTheCat(Pilot pilot)
    {
        LaysTheTrap(pilot);
        FirstLessons.FreesTheCat(pilot.Takes(CAGELOCKKEY).Stands(new(-6.9f, 0, 4)));
    }

    static void LaysTheTrap(Pilot pilot) => pilot.Takes(BEAR_TRAP).Stands(new(8, 0, 29.6f)).Uses(BEAR_TRAP, on: "In front of her door");

    static void TiesTheTrap(Pilot pilot) =>
        pilot.Takes(ROPE).Takes(BEAR_TRAP).Uses(BEAR_TRAP, on: "Her bedroom floor").Uses(ROPE, on: "The window handle");

    /// <summary>
    /// The carton has to be in front of the cellar door before the cake lands on the kitchen floor.
    /// </summary>
    static void DropsTheCake(Pilot pilot)
    {
        pilot.Takes(BOXCARTON).WalksTo(9, 0, 20.2).Uses(BOXCARTON, on: "In front of the cellar door");
        BlanketCakeAndSpray.TakesTheCake(pilot).Uses(CAKE, on: "The kitchen floor");
    }

    static void StealsTheBiscuits(Pilot pilot) => pilot.Takes(NAILS).Uses(NAILS, on: "In front of her car").Takes(BrownCookies_Winter);
}
