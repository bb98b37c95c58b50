using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The steps by which the first three levels teach the game.</summary>
public enum Lesson
{
    None,
    Walk,
    Look,
    Pick,
    Throw,
    Hint,
    WalkToHer,
    PickForHer,
    LookUp,
    ThrowAtHer,
    FreeCostume,
    ChooseCostume,
    TakeCostume,
    Scratch,
}

/// <summary>What a lesson can allow the player to do.</summary>
[Flags]
public enum Controls
{
    None = 0,
    Walk = 1,
    Turn = 2,
    Nod = 4,
    Pick = 8,
    Throw = 16,
    Scratch = 32,
    Hint = 64,
    Store = 128,
    Jump = 256,
    All = 511,
}

/// <summary>What is shown on the screen during one step of a lesson.</summary>
public class LessonCard
{
    public Lesson step;
    public List<SceneObject> shown = [];
}

/// <summary>The current step of a lesson. It alone decides what the player can do and what is
/// shown on the screen, so no lesson can forget to hand back the controls.</summary>
public class LessonSteps : Component
{
    /// <param name="Event">The step's name in the reports.</param>
    sealed record Step(Controls Allows, string Event = "", bool IsFenced = false);

    static readonly Dictionary<Lesson, Step> steps = new()
    {
        [Lesson.None] = new(Controls.All),
        [Lesson.Walk] = new(Controls.Walk, "Tutorial1:Step1", IsFenced: true),
        [Lesson.Look] = new(Controls.Nod | Controls.Pick, "Tutorial1:Step2", IsFenced: true),
        [Lesson.Pick] = new(Controls.Nod | Controls.Pick, "Tutorial1:Step3", IsFenced: true),
        [Lesson.Throw] = new(Controls.Turn | Controls.Nod | Controls.Throw, "Tutorial1:Step4"),
        [Lesson.Hint] = new(Controls.All),
        [Lesson.WalkToHer] = new(Controls.Walk, "Tutorial2:Step1", IsFenced: true),
        [Lesson.PickForHer] = new(Controls.Pick, "Tutorial2:Step2", IsFenced: true),
        [Lesson.LookUp] = new(Controls.Nod, "Tutorial2:Step3"),
        [Lesson.ThrowAtHer] = new(Controls.Throw, "Tutorial2:Step4"),
        [Lesson.FreeCostume] = new(Controls.Store),
        [Lesson.ChooseCostume] = new(Controls.None, "Tutorial3:Step1"),
        [Lesson.TakeCostume] = new(Controls.None, "Tutorial3:Step2"),
        [Lesson.Scratch] = new(Controls.Scratch, IsFenced: true),
    };

    public List<LessonCard> lessonCards = [];

    public Lesson Now { get; private set; }

    /// <summary>True if no lesson limits what the player can do.</summary>
    public bool IsFree => steps[Now].Allows == Controls.All;

    public bool Allows(Controls controls) => (steps[Now].Allows & controls) != 0;

    /// True while she has to stay where the lesson needs her.
    public bool HoldsTeacher => Now > Lesson.Hint;

    public void Teach(Lesson next)
    {
        if (steps[Now].Event is not "" and var ended && next != Lesson.None)
            Report(ended + ":End");
        if (steps[next].Event is not "" and var begun)
            Report(begun + ":Start");
        Now = next;
        foreach (var card in lessonCards.OrderBy(card => card.step == next))
            card.shown.ForEach(part => part.Active = card.step == next);
        // The card already says what to do, so the task is hidden.
        Ui.tasks.mainObjective.Active = IsFree;
        ThisLevel.collidersForTutorial.Switch(steps[next].IsFenced);
        ThisLevel.arrow.Switch(next is Lesson.Walk or Lesson.WalkToHer);
        PrefManager.isTeacherThrowTutorialShowing = next is >= Lesson.WalkToHer and <= Lesson.ThrowAtHer;
        PrefManager.isTeacherStoreTutorialShowing = next == Lesson.FreeCostume;
        PrefManager.isTeacherScratchTutorialShowing = next == Lesson.Scratch;
        if (next == Lesson.PickForHer)
            Guide.ShowInstructionIndefinetly("Now I will teach you how to throw things at Dame Vorla. Go and pick something up!");
        if (next == Lesson.LookUp)
            Ui.plan.HideBullDogInstructions();
        Cat.Watch(next is Lesson.ThrowAtHer or Lesson.FreeCostume or Lesson.Scratch ? Teacher.chest : null, by: this);
    }

    /// <summary>Called when the player has done something that completes the given steps.
    /// If the current step is among them, the next step begins.</summary>
    public void Did(params ReadOnlySpan<Lesson> asked)
    {
        if (asked.Contains(Now))
            Teach(Now + 1);
    }

    /// <summary>Ends a lesson after its last step, and reports that both have ended.</summary>
    public void End(string name)
    {
        if (steps[Now].Event is not "" and var last)
            Report(last + ":End");
        Report(name + ":End");
        Teach(Lesson.None);
        Teacher.StartDameVorla();
    }

    /// A lesson doesn't continue when the game is started again.
    protected override void OnQuit() => PrefManager.isTeacherThrowTutorialShowing = false;
}
