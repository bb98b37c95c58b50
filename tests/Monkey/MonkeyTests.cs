/*
 * Checks that each mode survives 30 seconds of random input, and that the monkey does notice
 * faults, by letting it play a mode made to have three.
 */
namespace Tests;

public class MonkeyTests
{
    public static TheoryData<string> Modes => [.. MonkeyMode.All().Select(m => m.Name)];

    [Theory, MemberData(nameof(Modes))]
    public void A_short_while_of_random_input_breaks_nothing(string mode)
    {
        var start = Monkeys.Choose(mode, seed: 2)!;
        var monkey = new Monkey(seed: 2);
        monkey.Plays(start, seconds: 30);
        // The printed command repeats this run: seed 2, one run, half a minute.
        Assert.True(monkey.Faults.Count == 0, $"{string.Join('\n', monkey.Faults)}\nAgain: tools/monkey {start} 2 1 0.5 --trace");
    }

    sealed class DeadEnd : MonkeyMode
    {
        public override string Name => "dead end";
        public override bool IsOn => true;

        public override void Begin(string start)
        {
            World.Place(new SceneObject("Page without a way out")).Add<StopsTheClock>();
            Log.Error("lost 3 keys");
        }

        public override void Watches(Monkey monkey) => monkey.Lasts("nothing happens", true, seconds: 12);
    }

    [Fact]
    public void It_reports_errors_dead_ends_and_what_the_mode_watches_for()
    {
        Launch.Begin();
        var monkey = new Monkey(seed: 1);
        // Fifteen seconds leave room for the limits of 10 and 12 seconds, but not for the 45 after
        // which missing buttons alone count, so exactly three faults come up, in this order.
        monkey.Plays(new DeadEnd(), "dead end", seconds: 15);
        Assert.Equal(
            ["error: lost # keys", "time stands still and no button is in reach", "nothing happens"],
            monkey.Faults.Select(f => f.Kind)
        );
    }
}
