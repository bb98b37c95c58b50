/*
 * Describes the school to a randomly playing monkey and names the signs that play has got stuck
 * there. Begin opens one of the places listed in Starts, Plays picks keys and targets by chance,
 * and Watches passes suspicious conditions to monkey.Lasts, each with a number of seconds. These
 * methods keep no state of their own but read the running game through InSchool. The test at the
 * end calls Watches once a second without Plays, to prove that a teacher who waits for a throw is
 * not reported.
 */
using badStundent;
using static badStundent.InSchool;

namespace Tests;

/// <summary>The levels of the school, with all their lessons.</summary>
public sealed class SchoolMonkey : MonkeyMode
{
    const string MiniGame = "school-mini";

    public override string Name => "school";

    public override int Weight => 2;

    public override IEnumerable<string> Starts =>
        Enumerable.Range(0, ConstantDivadizediGame.totalLevels + 1).Select(level => $"school-{level}").Append(MiniGame);

    public override bool IsOn => SchoolScenes.IsActive && LevelManager.Instance?.currentLevel != null;

    public override bool IsPlayed => Time.Scale > 0 && Input.IsCaptured;

    /// <summary>
    /// Takes the names from Starts: "school-12" is cut after the prefix and enrols in level 12. The
    /// mini game must be tested first, because it shares the prefix and int.Parse would throw on
    /// "mini".
    /// </summary>
    public override void Begin(string start)
    {
        if (start == MiniGame)
            Scenes.Load(ConstantDivadizediGame.miniGamemode);
        else
            Pupil.Enrol(int.Parse(start["school-".Length..]), isTaught: false);
    }

    public override void Plays(Monkey monkey)
    {
        // The order of the cases decides: with something in his hand it is Q, even in the mini
        // game.
        if (monkey.Is(0.01))
            monkey.Presses(
                Thrower.IsHolding ? Key.Q
                : IsMiniGame ? monkey.Of([Key.D1, Key.D3, Key.D4, Key.C])
                : Key.F
            );
        monkey.Walks(
            Hub.player,
            () => monkey.Is(0.3) ? [.. Hub.AIKids, Hub.teacher] : World.FindAll<Offering>().Select(thing => thing.Object)
        );
    }

    public override void Watches(Monkey monkey)
    {
        if (!IsPlayed)
            return;

        monkey.Lasts("somebody left the school", Hub.AIKids.Append(Hub.player).Append(Hub.teacher).Any(IsOutside), seconds: 20);
        // Standing still counts against her only while she is active, the player has the use of
        // his legs and no lesson in throwing needs her as a target.
        monkey.Lasts(
            "the teacher stands still",
            Hub.teacher.Active && Controls.Has(Control.Legs) && !WaitsForHisFirstThrow && !monkey.HasMoved(Hub.teacher),
            seconds: 60
        );
        foreach (var kid in Hub.AIKids.Where(kid => kid.Get<AiLocomotionKid>()!.IsRunning))
            monkey.Lasts($"{kid.Name} stands still", !monkey.HasMoved(kid) && !IsAtHisDesk(kid), seconds: 90);
    }

    /// She is the target in the lesson about throwing, and stands still for it.
    static bool WaitsForHisFirstThrow => PrefManagerVovAvuMode.isTeacherThrowTutorialShowing;

    /// In the mini game the classmates are meant to stay at their desks.
    static bool IsAtHisDesk(SceneObject kid) =>
        SceneNames.MiniGame.IsActive() && kid.InChildren<Animator>()!.Acting() is "Task1" or "Task15";

    public override string State =>
        $"{ThisLevel.Name}: player at {Hub.player.Position:0.0}, teacher at {Hub.teacher.Position:0.0} in {InSchool.Teacher.animator.Acting()}; "
        + string.Join(", ", Hub.AIKids.Select(kid => $"{kid.Name} at {kid.Position:0.0} in {kid.InChildren<Animator>()!.Acting()}"));

    /// <summary>
    /// The bounds are exclusive and the pattern is negated, so breaking one of them is enough: X =
    /// 27.3 is already outside, whatever Y and Z are.
    /// </summary>
    static bool IsOutside(SceneObject who) => who.Position is not { X: > -12.3f and < 27.3f, Y: > -1 and < 8, Z: > -11 and < 9.5f };
}

public class SchoolMonkeyTests
{
    [Fact]
    public void She_waits_for_his_first_throw_without_a_false_alarm()
    {
        var pilot = Pilot.Starts(() => []);
        Pupil.Enrol(3, isTaught: false);
        pilot.Waits(0.1f).Begins();
        var (monkey, school) = (new Monkey(seed: 1), new SchoolMonkey());
        // 70 seconds exceed the 60 that Watches grants a motionless teacher, so Faults stays empty
        // only if the exception for the throwing lesson works.
        for (var second = 0; second < 70; second++)
        {
            pilot.GoesOn().Waits(1);
            school.Watches(monkey);
        }
        Assert.Empty(monkey.Faults);
    }
}
