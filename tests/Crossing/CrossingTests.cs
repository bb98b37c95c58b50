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
    public void He_can_play_on(string situation, string what) => Plays(Pair.Named(situation, what, seed: 1));

    public static IEnumerable<object[]> Seeds =>
        from mode in Crossing.Modes()
        from round in Enumerable.Range(0, 2)
        select new object[] { mode.Name, 1 + round * PairsInATest };

    [Theory, MemberData(nameof(Seeds))]
    public void He_can_play_on_whatever_the_seed_lets_come_in_between(string mode, int first)
    {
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
