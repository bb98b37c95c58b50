/*
 * Describes the pin puzzles to a Monkey: Starts gives one name per puzzle, and Begin turns such a
 * name back into a level and loads the splash scene. Plays hands over the things that can be
 * touched, and Watches names conditions, each with the seconds it may last.
 */
using PullTheString;

namespace Tests;

public sealed class PinMonkey : MonkeyMode
{
    public override string Name => "pin";
    public override IEnumerable<string> Starts => Puzzle.All.Select(puzzle => $"pin-{puzzle.Number}");
    public override bool IsOn => SoundsManager.Instance != null;
    public override bool IsPlayed => References.Instance is { spawner.CoversLevel: false } && Pilot.PinState == GameState.GAMEPLAY;
    public override string State =>
        $"level {Utilities.currentSelectedLevel}, states {string.Join(' ', GameStateManager.Instance?.States ?? [])}";

    public override void Begin(string start)
    {
        // "pin-12" gives level 12. A tail that is not a number throws here, before a scene is
        // loaded.
        PreferenceHandler.currentLevel = int.Parse(start["pin-".Length..]);
        // The monkey is here for the puzzle, not for the page before the first one.
        Utilities.WasWelcomed = true;
        Scenes.Load(Utilities.SplashScene);
    }

    public override void Plays(Monkey monkey) =>
        monkey.Touches(() => World.FindAll<BoxCollider>().Select(grip => grip.Object).Where(thing => thing.Get<IPointerTarget>() != null));

    public override void Watches(Monkey monkey)
    {
        // The distance is measured from the world's origin, so it holds for all directions.
        monkey.Lasts("a drop has left the board", Drops.All.Any(drop => drop.Position.Length() > 6.5f), seconds: 1);
        monkey.Lasts("the window lies on its side", !Screen.IsPortrait, seconds: 5);
        monkey.Lasts("no button can be pressed", Hand.InReach().Count == 0, seconds: 10);
    }
}
