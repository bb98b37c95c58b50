using Content.Gags;
using static Content.Gags.GagWords;

namespace Content.Levels;

/// What she does until a prank calls her, and what the opening film shows her doing.
static partial class LevelWords
{
    const float OpeningSeconds = 4.4f;

    public static Chore Does(TaskName task) => task;

    /// <summary>A task unique to this level.</summary>
    public static Chore Does(Enemy_States state, Spot at, double seconds)
    {
        var chore = new Chore(TaskName.IdleForCatLevel).At(at).For(seconds);
        chore.It.Object.Name = state.ToString();
        chore.It.taskName = TaskName.None;
        chore.It.animationOnReachNavigationPoint = state;
        return chore;
    }

    /// <summary>
    /// The last task of her day. If she gets there before the prank has called her, the film shows what she finds and the level is lost.
    /// </summary>
    public static Chore TooLate(Chore task, Reel film, Answer unless, string advice = "")
    {
        var shown = Lost(film, "Too late!", advice);
        shown.Get<LevelFilm>()!.mark = task.It.Object;
        var there = Volume("She is there", task.It.Position, new(1.2f, 1.8f, 1.2f));
        there.Add(new ActionOnEnemyTrigger { objectsToEnable = [shown] });
        var hurry = Remarks("Hurry, she is on her way!", 3);
        hurry.Get<Remark>()!.urges = true;
        // Once the prank has called her, the level can no longer be lost at this task,
        // even while she waits a few seconds before she sets out, to give him time to get away.
        unless.It.Object.Add(
            new ManipulateObjectsOnEnable { ObjectsToDisable = [Group("NotReady", default, there, hurry)], timeToDisable = [0] }
        );
        return task.OnSettingOut(hurry).OnArrival(0, there);
    }

    /// <summary>When switched on, this ends her current task and sends her to the given one.</summary>
    public static SceneObject SheGoesOnTo(Chore task) =>
        new SceneObject("Her next task").Hidden().With(new NextTask { task = task.It.taskName, point = task.It });

    static Reel UsualOpening(Role? glimpse) =>
        glimpse == null
            ? Film(OpeningSeconds, At(0, Wide().From(30)), At(2, Medium().From(15)))
            : Film(
                OpeningSeconds,
                At(0, Wide().From(30)),
                At(1.5, Medium().From(15)),
                At(3, Insert(glimpse).From(20, above: 14).Room(1.5))
            );

    /// <summary>Her first task comes twice, because she does a short copy of it during the opening shot.</summary>
    static void PlanHerDay(LevelData level, Chore[] day, Reel opening, int? comesLookingAfter)
    {
        var first = (day.FirstOrDefault() ?? TaskName.yawn).Point;
        var shot = first.Copy().Hidden().Named("Opening").Get<Task>()!;
        shot.taskName = TaskName.None;
        shot.timeForDoingTask = opening.Seconds;
        shot.objectsToEnableOnNavEnd = [opening.On(new OpeningShot(), "Opening shot").Object];
        shot.timeForEnableObjectsOnNavEnd = [0];
        shot.enemyObjectsToDisableOnNavEnd = [];
        // He can't move during the opening shot, so she must not notice him yet.
        shot.shouldDetectOnStartNavigation = shot.shouldDetectOnReachNavigationPoint = false;

        level.NeighbourStartPosition = new Spot(first.Position, first.Angles.Y).Put(new("Her start"));
        level.enemyTasksInLevels =
        [
            new()
            {
                taskName = TaskName.None,
                taskNumberInSequence = 1,
                point = shot,
            },
            .. day.Select((chore, i) => chore.Step(i + 2)),
        ];
        level.remainingTimeValueForMovingToPlayer =
            comesLookingAfter ?? (day.Any(chore => chore.Point.Get<Task>()!.timeForDoingTask >= Task.Endless) ? Task.Endless : 80);
    }
}
