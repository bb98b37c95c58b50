/*
 * Plays the puzzles from their own data: the solution must win at different speeds, seeds and
 * physics steps, and the wrong way must lose for the stated reason. Two more tests pull all pins
 * at once or none at all, to see that nothing leaks and nothing ends by itself. Level numbers
 * start at 1 and index Puzzle.All after subtracting one. Board and AssertNobodyIsHidden read the
 * world as it is at that moment, so they are used while the puzzle is still there.
 */
using PullTheString;

namespace Tests;

/// Plays all thirty puzzles with the pointer.
public class PinLevelTests
{
    public static TheoryData<int> Levels => [.. Enumerable.Range(1, Utilities.LevelCount)];
    /// <summary>
    /// Level 1 has no wrong way. The second argument is a count: with 30 levels, 29 numbers from 2
    /// give 2 to 30.
    /// </summary>
    public static TheoryData<int> LevelsThatCanBeLost => [.. Enumerable.Range(2, Utilities.LevelCount - 1)];

    [TheoryForBoth(VeteranRows = 3), MemberData(nameof(Levels)), Film("pin-won-{0}")]
    public void Its_solution_wins_and_leads_on(int level)
    {
        var pilot = Pilot.Puzzles(level).Shows().Pulls(Puzzle.All[level - 1].Solution).EndsPuzzle(GameState.LEVEL_COMPLETE);
        AssertNobodyIsHidden();
        pilot.WaitsUntil(() => Hand.Find("Continue") != null, within: 2).Waits(0.5f).Shows();
        // The last level leads back to the first: 30 % 30 + 1 = 1, while 7 leads to 8.
        Assert.Equal(level % Utilities.LevelCount + 1, PreferenceHandler.currentLevel);
    }

    [Theory, MemberData(nameof(Levels))]
    public void Its_solution_wins_for_the_hasty_and_for_the_slow(int level)
    {
        // Seed 1 with a pause of 2 seconds is what the test above plays.
        foreach (var (seed, pause) in ((int, float)[])[(2, 1.5f), (3, 6)])
        {
            Pilot.Puzzles(level, seed).Pulls(Puzzle.All[level - 1].Solution, pause).EndsPuzzle(GameState.LEVEL_COMPLETE);
        }
    }

    /// When memory runs low, physics takes longer steps. They, or a hair's breadth, make things meet at quite different angles.
    [Theory, MemberData(nameof(Levels))]
    public void Its_solution_wins_on_any_machine_and_loses_nothing_on_the_way(int level)
    {
        foreach (var isMemoryLow in (bool[])[false, true])
        foreach (var shift in (Vector3[])[default, new(-0.002f, 0.002f, 0)])
        {
            var pilot = Pilot.Puzzles(level);
            if (isMemoryLow)
                Device.TellMemoryIsLow();
            // The board is loaded again so that low memory counts from its first step. The normal
            // case does the same, to keep the two alike.
            Scenes.Load(Utilities.GameplayScene);
            // WaitsForPuzzle looks before it steps, so without this short wait the old board could
            // satisfy it.
            pilot.Waits(0.1f).WaitsForPuzzle();
            // The list is made before play, so that a thing which flies off the board is still
            // checked at the end. Things no longer running by then are left out.
            var things = World.FindAll<Body>().Where(body => body.IsFlat).ToList();
            foreach (var thing in things)
                thing.Object.MoveTo(thing.Position + shift, thing.Rotation);
            pilot.Waits(0.4f).Pulls(Puzzle.All[level - 1].Solution).EndsPuzzle(GameState.LEVEL_COMPLETE);
            Assert.All(
                things.Where(thing => thing.IsRunning),
                thing => Assert.True(Board.Contains(thing.Position), $"{thing.Name} is lost")
            );
        }
    }

    /// <summary>
    /// The smallest box around all walls named "Wood", worked out anew at each use.
    /// </summary>
    static Box Board =>
        Box.Around([
            .. World
                .FindAll<BoxCollider>()
                .Where(box => box.Name == "Wood")
                .SelectMany(wall => new[] { wall.WorldBounds.Min, wall.WorldBounds.Max }),
        ]);

    /// The hive must not hang in the air if it comes to rest just as its pin slides away.
    [Fact]
    public void The_hive_falls_on_her_however_long_he_waits_between_two_pins()
    {
        var puzzle = Puzzle.All.Single(each => each.Name == "Special delivery");
        // Pauses from 1.00 to 1.98 s make 50 games. Counting in whole hundredths keeps rounding
        // errors from adding up.
        for (var hundredths = 100; hundredths < 200; hundredths += 2)
            Pilot.Puzzles(puzzle.Number).Pulls(puzzle.Solution, hundredths / 100f).EndsPuzzle(GameState.LEVEL_COMPLETE);
    }

    [Theory, MemberData(nameof(LevelsThatCanBeLost)), Film("pin-lost-{0}")]
    public void A_wrong_order_loses_and_tells_why(int level)
    {
        var puzzle = Puzzle.All[level - 1];
        // Films only the last mistake and what comes of it.
        var pilot = Pilot.Puzzles(level).Pulls(puzzle.WrongWay[..^1]).BeginsFilm().Shows();
        // The last move is played apart from the rest. If the wrong way has a single move, the
        // first call pulls nothing.
        pilot.Pulls(puzzle.WrongWay[^1..]).EndsPuzzle(GameState.LEVEL_FAILED);

        var verdict = World.Find<Verdict>()!;
        Assert.NotEmpty(verdict.Reason);
        pilot.Sees(verdict.Reason);
        if (puzzle.Older == null)
            Assert.Equal(puzzle.WrongEnd, verdict.Mishap);
        // A loss must not move him on.
        Assert.Equal(level, PreferenceHandler.currentLevel);
        AssertNobodyIsHidden();
    }

    static void AssertNobodyIsHidden()
    {
        var people = World.FindAll<Speech>().Where(person => person.IsRunning).ToList();
        // Each pair is compared once: three people give 0-1, 0-2 and 1-2.
        foreach (var (index, one) in people.Index())
        foreach (var other in people.Skip(index + 1))
        {
            var apart = Vector3.Distance(one.Position, other.Position);
            Assert.True(apart > 0.9f, $"{one.Name} and {other.Name} end {apart:0.00} m apart");
        }
    }

    [Theory, MemberData(nameof(Levels))]
    public void With_all_pins_pulled_at_once_nothing_leaks_and_one_press_starts_it_again(int level)
    {
        var pilot = Pilot.Puzzles(level);
        var drops = Drops.All.Count;
        var walls = World.FindAll<BoxCollider>().Where(box => box.Name == "Wood").Select(box => box.WorldBounds).ToList();
        var board = Board;
        // All keys go down before the next step, so the pins start to move together.
        for (var key = Key.D1; key <= Key.D6; key++)
            Hand.Press(key);
        // Looks four times a second for six seconds. Drops may vanish but not multiply, and none
        // may be outside the board or inside a wall.
        for (var i = 0; i < 24; i++)
        {
            pilot.Waits(0.25f);
            Assert.InRange(Drops.All.Count, 0, drops);
            Assert.DoesNotContain(Drops.All, drop => !board.Contains(drop.Position) || walls.Exists(wall => wall.Contains(drop.Position)));
        }

        // Kept to recognise the new board, which brings another instance.
        var played = References.Instance;
        pilot.WaitsUntil(() => Hand.Find("Again") != null || Hand.Find("Try again") != null || Hand.Find("Continue") != null);
        // Enter answers the popup after an end; R starts again while the puzzle is still
        // undecided.
        pilot.Presses(Pilot.IsPuzzleOver ? Key.Enter : Key.R).WaitsUntil(() => References.Instance != played).WaitsForPuzzle();
    }

    [Fact, Film("pin-boards")]
    public void No_puzzle_moves_or_ends_by_itself()
    {
        var pilot = Pilot.Puzzles(1).BeginsFilm();
        foreach (var puzzle in Puzzle.All)
        {
            PreferenceHandler.currentLevel = puzzle.Number;
            Scenes.Load(Utilities.GameplayScene);
            pilot.Waits(1.5f).Shows().WaitsUntil(() => Drops.AreAtRest);
            // The name stands on both sides so that a failure tells which puzzle it was.
            Assert.Equal(
                (puzzle.Name, GameState.GAMEPLAY, ""),
                (puzzle.Name, Pilot.PinState, puzzle.Older == null ? World.Find<Verdict>()!.Reason : "")
            );
        }
    }
}
