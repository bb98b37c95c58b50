/*
 * Checks which step the instruction line shows, when a step is held back, and how the text is
 * animated. The constructor gives the line six words, so step 2 reads "two" and a test can tell
 * the step from the text. Steps go straight to InstructionsManager or through a ContextsQueue,
 * which holds them until a step they depend on was shown.
 */
using Gloomhall_5;

namespace Tests;

/// The line on the screen that tells the player what to do next. Some of a level's steps are shown only after others.
public class InstructionTests : Playing
{
    readonly InstructionsManager line;
    readonly Label text;

    public InstructionTests()
    {
        line = PlaceHub().mhud.instructionManager;
        line.instructions = ["zero", "one", "two", "three", "four", "five"];
        text = line.instructionsText;
    }

    /// Step 5 waits for 2 or 3, both of these wait for 1, and step 4 waits for nothing.
    static ContextsQueue Queue() =>
        Place<ContextsQueue>(q =>
            q.contextEntities = [
                new() { ContextIndex = 5, backLogDependencyHints = [2, 3] },
                new() { ContextIndex = 4 },
                new() { ContextIndex = 3, backLogDependencyHints = [1] },
                new() { ContextIndex = 2, backLogDependencyHints = [1] },
            ]
        );

    /// <summary>
    /// In "5 1 3", step 5 is held, 1 is shown, then 3 is shown and frees 5, so the line ends at
    /// "five". In "2 3 1" both wait for 1 and the line ends at "two"; 5 stays away because nobody
    /// asked for it.
    /// </summary>
    [Theory]
    [InlineData("4", "four")]
    [InlineData("5", "zero")]
    [InlineData("5 1", "one")]
    [InlineData("5 1 3", "five")]
    [InlineData("1 2 3 5", "five")]
    [InlineData("2 3 1", "two")]
    public void A_step_waits_until_one_of_those_it_depends_on_was_shown(string asked, string shown)
    {
        line.ShowNextInstruction(0);
        var queue = Queue();
        foreach (var step in asked.Split(' '))
            queue.RevealInstruction(int.Parse(step));
        Assert.Equal(shown, text.Text);
    }

    [Fact]
    public void A_step_is_shown_once_in_a_row_and_a_level_can_hold_the_line()
    {
        line.ShowNextInstruction(3);
        line.ShowNextInstruction(3);
        // The second call for the same step must not log it again, so Assert.Single finds one
        // line.
        Assert.Equal("primary: design GamePlay:EP1:Level0:Step3_Done", Assert.Single(EventLog.Lines, l => l.Contains("Step3")));
        Assert.Equal((3, 0), (Constant.InstructionsCount, Constant.previousInstructionIndex));

        // While the level holds the line, the queue still counts step 4 as revealed but the text
        // stays.
        GameManager.Instance!.canUpdateContext = false;
        var queue = Queue();
        queue.RevealInstruction(4);
        Assert.Equal("three", text.Text);
        Assert.True(queue.CheckIsInstructionRevealed(4));
    }

    [Fact]
    public void A_missing_step_leaves_the_text_and_says_so()
    {
        line.ShowNextInstruction(2);
        // The last index is 5, so 9 returns false and logs one error. Showing the current
        // instruction afterwards still gives "two": the failed call has not moved the line on.
        Assert.False(line.ShowNextInstruction(9));
        Assert.Equal(("two", 1), (text.Text, Log.Errors));
        line.ShowCurrentInstruction();
        Assert.Equal("two", text.Text);
    }

    [Fact]
    public void A_new_step_is_typed_large_and_then_goes_to_its_place()
    {
        line.ShowNextInstruction(1);
        Pass(0.5f);
        // Half a second in, one or two of the three letters of "one" are typed, and the text is
        // still large and away from its place.
        Assert.InRange(text.Shown, 1, 2);
        Assert.Equal((1.5f, -64f), (text.Object.LocalScale.X, text.Object.LocalPosition.Y));
        Pass(4);
        // Scale and position are eased, so the comparison allows a total difference of 0.01
        // instead of asking for equal floats.
        Assert.Equal(
            (1f, -0.21f),
            (text.Object.LocalScale.X, text.Object.LocalPosition.Y),
            (a, b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 0.01f
        );
    }
}
