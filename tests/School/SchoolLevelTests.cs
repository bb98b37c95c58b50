/*
 * Plays the levels from 1 to the last, then level 0, through simulated input and checks what
 * winning does to the saved progress. The test goes through the tasks of the running level and
 * hands each one that is not done to Attempts, which fetches a fitting item and then uses it as
 * that kind of task demands. Attempts returns nothing: the test reads task.IsDone afterwards and
 * tries again up to a limit. Once the tasks are done, it pages through to the last page and waits
 * for the level to be gone.
 */
using badStundent;
using static badStundent.InSchool;
using static Tests.Pupil;
using Prefs = PrefManagerVovAvuMode;

namespace Tests;

public class SchoolLevelTests : Playing
{
    /// <summary>
    /// Kinds of task that are done at a device. Attempts looks for the PrankDevice that is an
    /// instance of the type given here, with Single, so the level must hold exactly one. A kind
    /// missing here ends up in the food fight, the puddle or a plain throw.
    /// </summary>
    static readonly Dictionary<TaskKind, Type> devices = new()
    {
        [TaskKind.Microwave] = typeof(MicrowaveBlastReaction),
        [TaskKind.Vending] = typeof(InteractionObject),
        [TaskKind.Slide] = typeof(SoapSlideReaction),
        [TaskKind.Horse] = typeof(RockingHorseReaction),
        [TaskKind.Sandpit] = typeof(FireCrackerBlastReaction),
        [TaskKind.Confetti] = typeof(ConfettiLauncherReaction),
    };

    /// The first day at school (0) comes last, because the runs with a veteran's saved game play only the first rows,
    /// and he had his first day long ago.
    public static TheoryData<int> Levels => [.. Enumerable.Range(1, ConstantDivadizediGame.totalLevels), 0];

    [TheoryForBoth(VeteranRows = 2), MemberData(nameof(Levels)), Film("school-{0}")]
    public void Each_level_is_won_with_what_lies_in_it_and_counts_once(int number)
    {
        var pilot = Attends(number).Shows();
        var won = Prefs.CompletedLevels;
        // Held in a variable, so that the wait at the end asks about this level and not about
        // whatever ThisLevel returns by then.
        var level = ThisLevel;
        foreach (var task in level.tasks)
            for (var tries = 0; !task.IsDone; tries++)
            {
                // The limit grows with what the task needs: for a need of 3 it is 4 + 2 * 3 = 10,
                // so ten attempts may miss or count before the test fails.
                Assert.True(tries < 4 + 2 * task.Kind.Needed(task), $"\"{task.taskDescription}\" does not count");
                Attempts(pilot, task);
                // The page of another finished task may be in the way.
                if (!task.IsDone && Ui.tasks.mainTaskPanel!.Active)
                    ReadsThePage().GoesOn().LooksOn(2);
            }
        // A player who closes the game before the last page has won anyway.
        Assert.Equal(won + 1, Prefs.CompletedLevels);
        // The condition waits for a page again after each Continue, so the loop ends at the page
        // with "Lesson done!" and not at the first page that appears.
        while (!pilot.WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active).Reads.Contains("Lesson done!"))
            ReadsThePage().Waits(1).Presses("Continue").Waits(0.2f);
        ReadsThePage().GoesOn().WaitsUntil(() => !level.Exists());

        Assert.Equal(won + 1, Prefs.CompletedLevels);
        // With number 3 both bounds are 4. After the last level the bounds are 1 and totalLevels,
        // so any level may follow.
        Assert.InRange(
            Prefs.LevelNumber,
            number == ConstantDivadizediGame.totalLevels ? 1 : number + 1,
            Math.Min(number + 1, ConstantDivadizediGame.totalLevels)
        );

        // Only a player who has done everything is praised.
        Pilot ReadsThePage()
        {
            Assert.Equal(pilot.Reads.Contains("Lesson done!"), pilot.Reads.Contains("Well done!"));
            return pilot;
        }
    }

    static void Attempts(Pilot pilot, Tasks task)
    {
        var kind = task.Kind;
        if (kind == TaskKind.ScratchKid || kind == TaskKind.ScratchTeacher)
        {
            pilot.Faces(kind == TaskKind.ScratchKid ? Classmate : () => Hub.teacher, within: 1).Presses(Key.F).LooksOn(2);
            return;
        }

        if (kind == TaskKind.FartBomb && World.Find<ChestOpener>() is { Enabled: true })
            pilot.Fetches(PickableTypes.ChestKey);
        // The order matters: the particular kinds come before the hint, and the last case takes
        // any fixed item inside this level that is not locked away.
        if (kind == TaskKind.FartBomb)
            pilot.Fetches(PickableTypes.FartBomb);
        else if (kind == TaskKind.Throw)
            pilot.Fetches(item => task.thrownItemName.Contains(item.Thing.Get<PickableItem>()!.itemName));
        else if (task.shouldUseCustomizedHint)
            pilot.Fetches(task.hintPickableType);
        else
            pilot.Fetches(item => !item.isLockedAway && item.Thing.IsInside(ThisLevel.Object) && item.Thing.Get<Body>()!.IsFixed);

        if (devices.TryGetValue(kind, out var type))
        {
            var device = World.FindAll<PrankDevice>().Single(type.IsInstanceOfType);
            pilot.Works(device).Awaits(() => SchoolFilm.Current != null || task.IsDone, seconds: 40).Waits(0.5f).LooksOn(14);
        }
        else if (kind == TaskKind.FoodFight)
        {
            pilot.ThrowsAt(() => ThisLevel.bully!.Object.Parent!).Waits(1);
            // If the throw started no fight, this is skipped and the caller's next attempt throws
            // again.
            if (Hub.isFoodFight)
                pilot.Holds(Key.S, 1).LooksOn(35, everyFrame: 4);
        }
        else if (kind == TaskKind.Puddle)
            pilot.Faces(Classmate, within: 4).LooksAtTheFloor().Presses(Key.Q).LooksOn(14, everyFrame: 2);
        else
            pilot.ThrowsAt(kind == TaskKind.HitTeacher ? () => Hub.teacher : Classmate).Waits(0.5f).LooksOn(6, everyFrame: 2);
    }
}
