namespace Tests;

/// A player who buys every help and does exactly what it says is never misled, and wins.
public class ObedienceTests
{
    /// Seconds after the opening at which he sets out.
    static readonly float[] moments = [0, 20, 45];

    /// Leaves out levels with lessons, because their versions without lessons lead through the same places. Also leaves out
    /// the level with a ring of toys on the floor: its script knows only one way through them, so `PaidHelpTests` has tests for it.
    public static TheoryData<string, float> Plays
    {
        get
        {
            var plays = new TheoryData<string, float>();
            foreach (var script in LevelScripts.All)
                if (script.Mark is WinsAttribute { Template: var level, Name: var name } && name == level && !level.EndsWith("Tutorial"))
                    foreach (var moment in level == PaidHelpTests.RingOfToys ? [] : moments)
                        plays.Add(level, moment);
            return plays;
        }
    }

    [Theory, MemberData(nameof(Plays))]
    public void A_player_who_buys_every_help_and_obeys_it_wins_unseen(string level, float setsOutAfter) =>
        Obedient.Plays(level, setsOutAfter);
}
