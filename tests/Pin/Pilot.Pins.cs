using PullTheString;

namespace Tests;

/// How the pilot plays the pull-the-pin game.
public sealed partial class Pilot
{
    public static GameState PinState => GameStateManager.Instance!.GetCurrentGameState();
    public static bool IsPuzzleOver => PinState is GameState.LEVEL_COMPLETE or GameState.LEVEL_FAILED;

    /// <summary>A fresh game in which this puzzle has just begun.</summary>
    public static Pilot Puzzles(int level, int seed = 1)
    {
        var pilot = Starts(() => [], seed);
        PreferenceHandler.currentLevel = level;
        // Nobody pulls a pin in the very step in which the board is uncovered.
        return pilot.EntersPuzzle().BeginsFilm().Waits(0.4f);
    }

    public static Pilot Puzzles(string name) => Puzzles(Puzzle.All.Single(puzzle => puzzle.Name == name).Number);

    /// <summary>Comes to the puzzles from the menu for the first time, and takes the welcome present.</summary>
    public Pilot EntersPins()
    {
        Scenes.Load(Utilities.SplashScene);
        return Presses("Continue");
    }

    public Pilot EntersPuzzle()
    {
        Scenes.Load(Utilities.GameplayScene);
        return Presses("Start the puzzle").WaitsForPuzzle();
    }

    public Pilot WaitsForPuzzle() =>
        WaitsUntil(() => PinState == GameState.GAMEPLAY && References.Instance is { spawner.CoversLevel: false });

    /// <summary>Clicks pins by their number, and drags the lift (L) and the chute's handle (Y) to their other ends.</summary>
    public Pilot Pulls(IEnumerable<string> moves, float pause = 2)
    {
        foreach (var move in moves.TakeWhile(_ => !IsPuzzleOver))
        {
            if (move == "L")
                MovesLift(World.Find<PinSlider>()!);
            else if (move == "Y")
                MovesHandle(World.Find<mouseDrag_y_axis>()!);
            else
                Clicks(SeenAt(World.WithName("Shaft " + move)!.Position));
            Waits(MathF.Min(pause, 1)).Shows().Waits(MathF.Max(0, pause - 1));
        }
        return this;
    }

    void MovesLift(PinSlider lift)
    {
        var from = SeenAt(lift.Position);
        Input.Feed(InputKind.PointerTo, from);
        Input.Feed(InputKind.PointerDown);
        Input.Feed(InputKind.NextStep);
        Input.Feed(InputKind.PointerTo, from + new Vector2(0, lift.isMaxSuccess ? -110 : 110));
        WaitsUntil(() => lift.reachDest);
        Input.Feed(InputKind.PointerUp);
    }

    void MovesHandle(mouseDrag_y_axis handle)
    {
        var to = handle.Position.Y > (handle.MinPos + handle.MaxPos) / 2 ? handle.MinPos - 0.2f : handle.MaxPos + 0.2f;
        Drags(SeenAt(handle.Position), SeenAt(handle.Position with { Y = to }), seconds: 0.5f);
    }

    static Vector2 SeenAt(Vector3 place) => Camera.Main!.ToScreen(place).AsVector2();

    public Pilot EndsPuzzle(GameState with)
    {
        WatchesUntil(() => IsPuzzleOver, within: 25, lastSeconds: 4, frames: 5, butLast: 0.1f).Waits(0.9f).Shows();
        return PinState == with ? this : throw Fails($"The puzzle ended with {PinState}: {World.Find<Verdict>()!.Reason}");
    }
}
