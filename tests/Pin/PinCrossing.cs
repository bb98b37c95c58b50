using PullTheString;

namespace Tests;

public sealed class PinCrossing : Crossing
{
    public override string Name => "pins";

    public override bool IsOn => SoundsManager.Instance != null;

    public override bool IsPlayed => References.Instance is { spawner.CoversLevel: false } && Pilot.PinState == GameState.GAMEPLAY;

    public override bool IsPaused => Hand.Find("Resume") != null;

    /// <summary>The next pin of the solution comes out when he clicks it. Any other might end the puzzle before he can pause.</summary>
    public override bool Obeys(Pilot pilot)
    {
        var solution = Puzzle.All[Utilities.currentSelectedLevel - 1].Solution;
        var next = solution.Select(move => PinOf(move)).FirstOrDefault(pin => pin is { pinState: not PinState.OPEN });
        if (next == null)
            return true;
        pilot.Pulls([$"{next.pinID}"], pause: 0.2f);
        return !next.Exists() || next.pinState == PinState.OPEN;

        static PinHandler? PinOf(string move) => World.FindAll<PinHandler>().Find(pin => $"{pin.pinID}" == move);
    }

    public override IReadOnlyList<Situation> Situations =>
        [
            .. Puzzle.All.Select(puzzle => new Situation(
                $"Pins: {puzzle.Name}",
                seed => Pilot.Puzzles(puzzle.Number, seed),
                12,
                pilot => pilot.Pulls(puzzle.Solution)
            )),
        ];
}
