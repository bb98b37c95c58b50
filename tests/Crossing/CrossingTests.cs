/*
 * Plays pairs of a situation and an event as tests: some are named in the rows, the others are
 * drawn from a seed. The tests build a Pair and pass it to Plays, which fails with the command
 * that repeats it. Named rows are looked up by exact name, so renaming a situation or an event
 * makes its row throw until the row is changed too.
 */
namespace Tests;

/// <summary>About a minute of pairs. <c>tools/monkey pairs</c> plays as many as you like.</summary>
public class CrossingTests
{
    const int PairsInATest = 8;

    // csharpier-ignore
    [Theory]
    [InlineData("In a hiding place", "seen by her")]
    [InlineData("On the drive with a thing in his hand", "caught, freed and caught again")]
    [InlineData("The opening shot", "minimised for 7 s")]
    [InlineData("Fire hazard: beside Pudrick", "caught, then freed")]
    [InlineData("First level: along the wall behind the coat", "nothing", 12)]
    [InlineData("First drink: what the bag is for", "caught, then freed")]
    [InlineData("First lock pick: in the bag", "caught, freed and caught again")]
    [InlineData("Her secret: he runs by himself", "E and Escape at once")]
    [InlineData("Her secret: he runs by himself", "caught, then freed")]
    [InlineData("Her secret: the flash", "Escape")]
    [InlineData("Itching powder: the talc", "Escape twice", 3182)]
    [InlineData("The cat at the arcade machine", "Escape with E held")]
    [InlineData("Pins: See-saw", "memory low")]
    public void He_can_play_on(string situation, string what, int seed = 1) => Plays(Pair.Named(situation, what, seed));

    // csharpier-ignore
    [Theory]
    [InlineData("First level: he covers the pin while she pauses", "a knock at the door")]
    [InlineData("Guard dog: he puts the drum down while she pauses", "a noise", 19)]
    [InlineData("Spike strip: he takes the biscuits just after it", "a noise")]
    [InlineData("Broken TV: just as it breaks", "a knock at the door", 2)]
    public void The_joke_still_comes(string situation, string what, int seed = 1) => Plays(Pair.Named(situation, what, seed));

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void The_joke_still_comes_whatever_the_seed_lets_come_in_between(int round)
    {
        // Round 1 plays seeds 8 to 15 and round 4 plays 32 to 39, so the rounds don't overlap. The
        // situation stays the same, and the seed draws the event.
        for (var seed = round * PairsInATest; seed < (round + 1) * PairsInATest; seed++)
            Plays(Pair.In(Walkthrough.Any, seed));
    }

    /// <summary>
    /// Yields the first seeds 1 and 9 for each mode, so two tests cover seeds 1 to 16. The modes
    /// are found by reflection, so a new mode gets its rows by itself.
    /// </summary>
    public static IEnumerable<object[]> Seeds =>
        from mode in Crossing.Modes()
        from round in Enumerable.Range(0, 2)
        select new object[] { mode.Name, 1 + round * PairsInATest };

    [Theory, MemberData(nameof(Seeds))]
    public void He_can_play_on_whatever_the_seed_lets_come_in_between(string mode, int first)
    {
        // With one mode in the list, Pair.Of has to pick it, because seed % 1 is 0. The seed then
        // draws the situation and the event.
        var modes = Crossing.Modes().FindAll(each => each.Name == mode);
        for (var seed = first; seed < first + PairsInATest; seed++)
            Plays(Pair.Of(modes, seed));
    }

    static void Plays(Pair pair)
    {
        var problem = pair.Play();
        Assert.True(problem == null, $"{pair.Again}\n{problem}");
    }
}
