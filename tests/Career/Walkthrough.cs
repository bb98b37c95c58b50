using Gloomhall_5;
using Xunit.Sdk;
using static Tests.Helps;

namespace Tests;

/// <summary>
/// He plays a level, and something comes in between. Then he goes on from where he was, and the joke must still come.
/// </summary>
/// <param name="Level">The script that wins the level. If null, the seed chooses a level, a step, and what she is doing.</param>
/// <param name="Step">The instruction that he is following when it happens.</param>
/// <param name="GoesOn">What she is doing when he goes on; if null, he goes on at once.</param>
sealed record Walkthrough(string Name, string? Level = null, string? Step = null, float Seconds = 12, Doing? GoesOn = null)
    : Crossing.Situation(Name, seed => Pilot.Plays(Script(Level, seed).Mark.Template, seed).WatchesTheOpening().IsOverlooked(), Seconds)
{
    /// <summary>The situation in which the seed chooses everything.</summary>
    public const string Any = "Any level, up to its joke";

    /// The joke must come within so many seconds.
    const float LongestWait = 240;

    /// How many seconds he waits, at most, for her to do something else.
    const float Patience = 25;

    /// Once she is doing it, he goes on within so many seconds, which is about as long as she looks round after a noise.
    const float LongestPause = 4;

    static readonly LevelScripts.Script[] wins =
    [
        .. LevelScripts.All.Where(script => script.Mark is WinsAttribute && script.Mark.Name == script.Mark.Template),
    ];

    static LevelScripts.Script Script(string? level, int seed) =>
        level == null ? wins[new Random(seed).Next(wins.Length)] : LevelScripts.Named(level);

    static NeighbourController She => Hub.neighbourController;

    /// Everything that she can be doing while he is free to act.
    static readonly Func<bool>[] moments =
    [
        () => true,
        () => Hub.wayPointMovement.IsAtATask,
        () => She.Doing == Doing.Working && !Hub.wayPointMovement.IsAtATask,
        .. Enum.GetValues<Doing>().Where(doing => doing is > Doing.Working and < Doing.Holding).Select(Is),
    ];

    static Func<bool> Is(Doing doing) => () => She.Doing == doing;

    public override void IsCrossedWith(Crossing.Event what, Pilot pilot, Crossing mode)
    {
        var dice = new Random(pilot.Seed);
        var instructions = Hub.mhud.instructionManager.instructions;
        // Later steps are likelier, because most levels call her only in the end.
        var anyStep = Math.Max(dice.Next(instructions.Count), dice.Next(instructions.Count));
        var step = Step == null ? anyStep : instructions.IndexOf(Step);
        // Every other time, it comes as soon as he is told what to do next.
        var waits = dice.Next(2) * dice.NextSingle() * Seconds;
        var comes = AnyMoment();
        var goesOn = GoesOn is { } doing ? Is(doing) : AnyMoment();
        var dawdles = dice.NextSingle() * LongestPause;
        pilot.IsInterrupted(
            () => Constant.InstructionsCount >= step && (waits -= Time.Delta) < 0,
            () =>
            {
                WaitsFor(comes);
                what.Comes(pilot);
                pilot.PlaysOn(mode, hasPlans: true);
                WaitsFor(goesOn);
                pilot.Waits(dawdles);
            }
        );
        try
        {
            PlaysToTheEnd(pilot, Script(Level, pilot.Seed).Plays);
        }
        catch (OperationCanceledException)
        {
            // He may have left the level, or begun it again.
            Assert.True(!SceneNames.LevelCompleteFail.IsActive() || Constant.IS_LEVEL_COMPLETE || WasCaught, "He has lost the level");
        }

        Func<bool> AnyMoment() => moments[Level == null ? dice.Next(moments.Length) : 0];

        void WaitsFor(Func<bool> moment) => pilot.Comes(() => !mode.IsOn || moment(), Patience);
    }

    static void PlaysToTheEnd(Pilot pilot, Action<Pilot> script)
    {
        var errors = Log.Errors;
        string? problem = null;
        try
        {
            script(pilot);
        }
        // The script knows only how things are at the start of a level, and something may have moved them.
        catch (XunitException failure) when (Log.Errors == errors)
        {
            problem = failure.Message;
        }
        pilot.Waits(1);
        if (!pilot.Comes(HasMoreToDo, LongestWait))
            throw pilot.Fails($"The joke hasn't come within {LongestWait} s");
        if (pilot.Improvises().TriesToWin(script, LongestWait, hasLearnt: true) is { } why)
            throw new XunitException($"{why}\n\nAt first: {problem ?? "the prank came to nothing"}");
    }

    /// Whether he is told to do more than to hide or to watch her, perhaps because a prank has come to nothing.
    static bool HasMoreToDo() => World.Find<LevelSteps>() is { Current: { hidingPlace: null, targetCount: > 0 } };

    /// Whether she has ended the level by catching him, and not by finding the prank.
    static bool WasCaught => LevelFailCaseManager.instance is { levelFailCase: LevelFailCase.PrankFailed };
}
