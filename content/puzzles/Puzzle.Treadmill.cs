/*
 * Builds the treadmill's panel as four pages, one for each pace, of which the first starts active.
 * Each "Faster" button switches its own page off and the next one on, so the pages themselves
 * remember the speed. Enabling the last page sets off the outcome, takes away the panel in the
 * house and closes the screen.
 */
namespace Content.Puzzles;

sealed partial class Puzzle
{
    /// <summary>The panel of her treadmill. Each press makes the belt faster, and the last one makes it too fast.</summary>
    public static Puzzle Treadmill(SceneObject tooFast)
    {
        (string Says, Tone Tone)[] paces = [("Stroll", Tone.Sky), ("Trot", Tone.Mint), ("Gallop", Tone.Honey), ("ROCKET", Tone.Tomato)];
        var puzzle = new Puzzle("Treadmill");
        var screen = puzzle.Screen<TreadmilManual>();
        Opens(puzzle.Stand("Treadmill panel", "dressingroom/treadmill", new(0, 0.9f, 0.72f)), screen, new(0.86f, 0.4f, 0.3f));

        var casing = Casing(screen, Tone.Plum, 1040, 720);
        var glass = Pane(casing, "Glass", 0, 110, 900, 380, "3A2B45", "2A1D33");
        // Unlit bars for all four paces stay on the glass. The pages draw lit ones over them,
        // which fit because `glass` and `shown` are both centred at (0, 110).
        for (var i = 0; i < paces.Length; i++)
            Bar(glass, i, Tone.Plum.Deep);
        var pages = paces
            .Select(
                (pace, i) =>
                {
                    var page = Page(casing, pace.Says, isShown: i == 0);
                    var shown = page.Area("Shown", 0, 110, 0, 0);
                    shown.Heading(pace.Says, 96, -190, -90, 460, 130, pace.Tone).Object.Add<Pops>();
                    var runner = shown.Show("Runner", Signs.Of("run"), -190, 70, 290, 290);
                    runner.Color = pace.Tone.Light;
                    // The runner leans 12 degrees more with each pace, up to 36.
                    runner.Object.LocalAngles = new(0, 0, -12 * i);
                    for (var bar = 0; bar <= i; bar++)
                        Bar(shown, bar, paces[bar].Tone.Face);
                    return page;
                }
            )
            .ToArray();

        var beep = puzzle.Sounds("keypad");
        // Pairing each page with its follower gives three buttons and none on the last page.
        foreach (var (page, next) in pages.Zip(pages.Skip(1)))
            page.Button("Faster", Tone.Honey, 0, -226, 460, 140, Key.Enter, beep, Call.Switch(page, false), Call.Switch(next, true));
        pages[^1].Heading("Hold on tight!", 80, 0, -226, 900, 120, Tone.Plum);
        // The sound belongs to the puzzle's group, so it plays on although `Thing` is switched off
        // here.
        pages[^1]
            .Add(
                new EnableDisableInvoke
                {
                    onEnable = new(Call.Switch(puzzle.Outcome(tooFast), true), Call.Switch(puzzle.Thing, false), puzzle.Sounds("sprint")),
                }
            );
        // The screen stays for another 0.9, so that the last page can be seen. The two lists go
        // together by position.
        pages[^1].Add(new ManipulateObjectsOnEnable { ObjectsToDisable = [screen], timeToDisable = [0.9f] });
        return puzzle;

        static void Bar(SceneObject parent, int number, Color color)
        {
            // Heights run from 90 to 300. Adding half the height to -150 puts all the bars on one
            // base line.
            var height = 90 + number * 70;
            parent.Area("Bar", 110 + number * 90, height / 2 - 150, 68, height).Add(new Capsule { Fill = color, HasEdge = false });
        }
    }
}
