/*
 * Puts one character close beside another at 600 random places and checks that the other can still
 * walk off. A pair's function starts its game and returns who walks and who stands in the way. The
 * test then moves both by hand for each place, and `GetsAway` tries the directions until one leads
 * out.
 */
namespace Tests;

/// She, a classmate or the dog steps up to somebody who is standing anywhere, corners included. He can always walk away.
public class CornerTests
{
    const int Places = 600;

    /// <summary>
    /// The functions start a game only when they are called. `Pairs` reads just the keys, so
    /// listing the cases launches nothing.
    /// </summary>
    static readonly Dictionary<string, Func<(SceneObject Who, SceneObject Other)>> pairs = new()
    {
        ["career"] = () =>
        {
            Pilot.Plays("Ep3Lvl5Moustache");
            return (InLevel.Player.Object, InLevel.Hub.neighbourController.Object);
        },
        ["duel"] = () =>
        {
            Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
            var match = GameManagerMultiplayer.Instance!;
            return (match.mControlsAdapter!.Object, match.BotClone!);
        },
        ["school"] = () =>
        {
            Pupil.Attends(1);
            return (badStundent.InSchool.Hub.player, badStundent.InSchool.Hub.teacher);
        },
        ["classmate"] = () =>
        {
            Pupil.Attends(1);
            return (badStundent.InSchool.Hub.player, badStundent.InSchool.Hub.AIKids[0]);
        },
        ["cat"] = () =>
        {
            Kitten.Plays(3);
            return (Whiskrun.InCatGame.Hub.player, Whiskrun.InCatGame.Hub.DogAI);
        },
    };

    public static TheoryData<string> Pairs => [.. pairs.Keys];

    [Theory, MemberData(nameof(Pairs))]
    public void Nobody_is_held_in_a_corner_by_somebody_else(string pair)
    {
        var (who, other) = pairs[pair]();
        var walker = who.Get<Walker>()!;
        // The other is only an obstacle here, so an agent, if there is one, must not steer it.
        other.Get<Agent>()?.Enabled = false;
        // A fixed seed draws the same numbers in each run, so a failing place can be met again.
        var random = new Random(1);
        for (var place = 0; place < Places; place++)
        {
            // Drawn around where he stands now, so the places drift along with his last walk.
            var at = Ground(who.Position + new Vector3(Between(-15, 15), 0, Between(-15, 15)));
            var (sin, cos) = MathF.SinCos(Between(0, MathF.Tau));
            var beside = Ground(at + new Vector3(sin, 0, cos) * Between(0.2f, 0.5f));
            other.MoveTo(beside, other.Rotation);
            Assert.True(GetsAway(walker, at), $"At {at} {other.Name} holds {who.Name} from {beside}");
        }

        float Between(float least, float most) => least + random.NextSingle() * (most - least);
    }

    /// <summary>
    /// Throws if no walkable point is found, rather than testing a place off the ground.
    /// </summary>
    static Vector3 Ground(Vector3 near) => Navigation.Nearest(near, 40)!.Value;

    static bool GetsAway(Walker walker, Vector3 from)
    {
        const int Directions = 8,
            Steps = 25;
        for (var direction = 0; direction < Directions; direction++)
        {
            var (sin, cos) = MathF.SinCos(direction * MathF.Tau / Directions);
            walker.Object.MoveTo(from, walker.Rotation);
            for (var step = 0; step < Steps; step++)
                walker.Move(new(sin * 0.07f, -0.3f, cos * 0.07f));
            // Unhindered, 25 steps of 0.07 take him 1.75 along the ground, so 0.6 leaves room for
            // sliding along walls or the other.
            if (Vector3.Distance(walker.Position, from) > 0.6f)
                return true;
        }
        return false;
    }
}
