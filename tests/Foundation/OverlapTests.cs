/*
 * Opens pages, pauses and a slow throw on top of each other and checks the time scale after each
 * step. Each entry of overlaps has a beginning and a list of steps; the test plays them in order
 * with one pilot, so each step starts from the state the last one left.
 */
using static Tests.Helps;
using static Tests.Pupil;

namespace Tests;

/// Pages, pauses and slow films can open on top of each other. When one closes, time runs as it did before it opened.
/// The next scene always begins at full speed.
public class OverlapTests
{
    /// <summary>
    /// Time is the scale expected once Does has returned.
    /// </summary>
    sealed record Step(Func<Pilot, Pilot> Does, float Time);

    // csharpier-ignore
    static readonly Dictionary<string, (Func<Pilot> Begins, Step[] Steps)> overlaps = new()
    {
        ["the store over hints"] = (() => OnTheDrive(), [Presses(Key.H, 0), Presses("Reveal", 0), Escape(0), Escape(1)]),
        ["the store over the school bag"] = (() => OnTheDrive(), [Presses(Key.I, 0.2f), Presses(Key.D1, 0), Escape(0.2f), Escape(1)]),
        ["a pause over a slow throw"] = (Throws, [new(ComesBackToTheWindow, 0), Escape(0.4f), new(p => p.WaitsUntil(() => Time.Scale != 0.4f, 2), 1)]),
        ["a question out of a pause"] = (() => Pilot.Teases(), [Escape(0), Presses("Home", 0), Escape(0), Escape(1)]),
        ["home from a pause"] = (() => OnTheDrive(), [Escape(0), Presses("Home", 0), Presses("Leave", 0), Arrives(SceneNames.IntermediateToMenu)]),
        ["home from the page before a round"] = (() => Pilot.Starts("Bonkfest"), [new(p => p.Sees("Hit her!"), 0), new(p => p.Presses("Home"), 1)]),
    };

    /// <summary>
    /// Hands over names, since they are plain text for the test runner; the test looks up the
    /// delegates itself.
    /// </summary>
    public static TheoryData<string> Overlaps => [.. overlaps.Keys];

    [Theory]
    [MemberData(nameof(Overlaps))]
    public void Time_waits_for_all_who_hold_it(string what)
    {
        var (begins, steps) = overlaps[what];
        var pilot = begins();
        foreach (var (number, step) in steps.Index())
        {
            step.Does(pilot);
            // The number is compared with itself so that a failure tells which step went wrong.
            Assert.Equal((number, step.Time), (number, Time.Scale));
        }
    }

    static Step Presses(string button, float time) => new(p => p.Presses(button), time);

    static Step Presses(Key key, float time) => new(p => p.Presses(key), time);

    static Step Escape(float time) => Presses(Key.Escape, time);

    static Step Arrives(SceneNames scene) => new(p => p.WaitsUntil(() => scene.IsActive()), 1);

    static Pilot ComesBackToTheWindow(Pilot pilot)
    {
        Session.Pause(true);
        Session.Pause(false);
        return pilot;
    }

    /// <summary>
    /// Leaves time at 0.4, so closing a pause opened over the throw must bring back 0.4 and not 1.
    /// </summary>
    static Pilot Throws()
    {
        var pilot = Attends(4);
        Hands("Ketchup");
        pilot.Faces(Classmate, within: 2.6f).Presses(Key.Q);
        Assert.Equal(0.4f, Time.Scale);
        return pilot;
    }
}
