using PullTheString;

namespace Tests;

public sealed class PinCrossing : Crossing
{
    public override string Name => "pins";

    public override bool IsOn => SoundsManager.Instance != null;

    public override bool IsPlayed =>
        References.Instance is { spawner.CoversLevel: false } && Pilot.PinState == GameState.GAMEPLAY && Hand.Find("Pause") != null;

    public override bool IsPaused => Hand.Find("Resume") != null;

    /// <summary>The next pin of the solution comes out when he clicks it. Any other might end the puzzle before he can pause.</summary>
    public override bool Obeys(Pilot pilot)
    {
        var solution = Puzzle.All[Utilities.currentSelectedLevel - 1].Solution;
        var next = Array.FindIndex(solution, move => PinOf(move) != null);
        if (next < 0)
            return true;
        // What has to be moved first, such as a lift, stands between it and the pin before it.
        var first = Array.FindLastIndex(solution, next, move => char.IsDigit(move[0]) && PinOf(move) == null) + 1;
        pilot.Pulls(solution[first..(next + 1)]);
        return PinOf(solution[next]) == null;

        static PinHandler? PinOf(string move) =>
            World.FindAll<PinHandler>().Find(pin => $"{pin.pinID}" == move && pin.pinState != PinState.OPEN);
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
