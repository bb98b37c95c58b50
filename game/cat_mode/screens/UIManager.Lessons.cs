/*
 * Takes the player from the opening film through the introductory pages into the lessons of levels
 * 0 to 2. The current step is the shared state: the table of steps gives its controls, report name
 * and fence, and Teach is where it changes. TutorialsAfterVideo picks the lesson that is due from
 * the level's number and the saved flags. Did then moves on one step at a time, until Threw or
 * EnableScratchImage ends the lesson and saves that it was learned.
 */
using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The steps in which the first three levels teach the game.</summary>
public enum Lesson
{
    /// <summary>
    /// The order matters: Did goes to the next value, and HoldsTeacher and Teach compare ranges. A
    /// step put in the wrong place would change all three.
    /// </summary>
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

/// <summary>What the player may do.</summary>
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
    /// <summary>
    /// The sum of the nine flags above, 1 + 2 + 4 + … + 256. A new flag has to be added here too,
    /// or free play would not allow it.
    /// </summary>
    All = 511,
}

/// <summary>What is on the screen during a step of a lesson.</summary>
public class LessonCard
{
    /// <summary>
    /// Several cards may name the same step; they are then shown together.
    /// </summary>
    public Lesson step;
    public List<SceneObject> shown = [];
}

/// The opening film, the pages after it, and the lessons. The controls follow from the step alone, so that no lesson can keep them.
public partial class UIManager
{
    /// <param name="Event">Its name among the reported steps.</param>
    sealed record Step(Controls Allows, string Event = "", bool IsFenced = false);

    /// <summary>
    /// Each lesson needs an entry, because the lookups throw for a missing key. A step with an
    /// empty event name is not reported.
    /// </summary>
    static readonly Dictionary<Lesson, Step> steps = new()
    {
        [Lesson.None] = new(Controls.All),
        [Lesson.Walk] = new(Controls.Walk, "Tutorial1:Step1", IsFenced: true),
        [Lesson.Look] = new(Controls.Nod | Controls.Pick, "Tutorial1:Step2", IsFenced: true),
        [Lesson.Pick] = new(Controls.Nod | Controls.Pick, "Tutorial1:Step3", IsFenced: true),
        [Lesson.Throw] = new(Controls.Turn | Controls.Nod | Controls.Throw, "Tutorial1:Step4"),
        [Lesson.Hint] = new(Controls.Hint),
        [Lesson.WalkToHer] = new(Controls.Walk, "Tutorial2:Step1", IsFenced: true),
        [Lesson.PickForHer] = new(Controls.Pick, "Tutorial2:Step2", IsFenced: true),
        [Lesson.LookUp] = new(Controls.Nod, "Tutorial2:Step3"),
        [Lesson.ThrowAtHer] = new(Controls.Throw, "Tutorial2:Step4"),
        [Lesson.FreeCostume] = new(Controls.Store),
        [Lesson.ChooseCostume] = new(Controls.None, "Tutorial3:Step1"),
        [Lesson.TakeCostume] = new(Controls.None, "Tutorial3:Step2"),
        [Lesson.Scratch] = new(Controls.Scratch, IsFenced: true),
    };

    [Required]
    public VideoPlayer introCutScene = null!;

    [Required]
    public SceneObject LetterPanel = null!,
        objectiveTutorialPanel = null!,
        tutorialImage = null!;

    [Required]
    public Label BestOfLuckText = null!;

    public List<LessonCard> lessonCards = [];

    /// <summary>
    /// Starts as None, so everything is allowed until a lesson begins.
    /// </summary>
    public Lesson Lesson { get; private set; }

    /// <summary>
    /// One shared flag is enough: during Look, asking for Pick | Throw gives true although Throw is
    /// not allowed.
    /// </summary>
    public bool Allows(Controls controls) => (steps[Lesson].Allows & controls) != 0;

    /// She stands where the lesson needs her.
    public bool HoldsTeacher => Lesson >= Lesson.Hint;

    public void Teach(Lesson next)
    {
        // Has to run before the step changes, as it reads the old one. When the lesson ends with
        // None, EndLesson has already reported the last step, and a second report would count it
        // twice.
        if (steps[Lesson].Event is not "" and var ended && next != Lesson.None)
            Report(ended + ":End");
        if (steps[next].Event is not "" and var begun)
            Report(begun + ":Start");
        Lesson = next;
        // False sorts before true, so the cards of other steps are hidden first. A part that is on
        // both an old card and the new one therefore ends up visible.
        foreach (var card in lessonCards.OrderBy(card => card.step == next))
            card.shown.ForEach(part => part.Active = card.step == next);
        // The card says what to do; the task would be a second voice.
        mainObjective.Active = next == Lesson.None;
        ThisLevel.collidersForTutorial.Switch(steps[next].IsFenced);
        ThisLevel.arrow.Switch(next is Lesson.Walk or Lesson.WalkToHer);
        PrefManager.isTeacherThrowTutorialShowing = next is >= Lesson.WalkToHer and <= Lesson.ThrowAtHer;
        PrefManager.isTeacherStoreTutorialShowing = next == Lesson.FreeCostume;
        PrefManager.isTeacherScratchTutorialShowing = next == Lesson.Scratch;
        // The message that asked the player to pick something up has no time limit, so it is
        // removed here.
        if (next == Lesson.LookUp)
            HideBullDogInstructions();
        if (next is Lesson.ThrowAtHer or Lesson.FreeCostume or Lesson.Scratch)
            Cat.Watch(Teacher.chest);
        else
            Cat.Watch(null);
    }

    /// <summary>The player did what a step may have asked for; the next one follows.</summary>
    public void Did(params ReadOnlySpan<Lesson> asked)
    {
        // A call that comes at any other step does nothing. Scratch must not be passed, since no
        // step follows it in the table.
        if (asked.Contains(Lesson))
            Teach(Lesson + 1);
    }

    void EndLesson(string name)
    {
        // For the throwing lesson this reports "Tutorial1:Step4:End" and then "Tutorial1:End".
        // Scratch has no event name, so only the lesson's own end is reported.
        if (steps[Lesson].Event is not "" and var last)
            Report(last + ":End");
        Report(name + ":End");
        Teach(Lesson.None);
        Teacher.StartDameVorla();
    }

    /// A lesson that was left is not going on.
    protected override void OnQuit() => PrefManager.isTeacherThrowTutorialShowing = false;

    // -- the opening

    public void ShowIntroCutScene()
    {
        PrefManager.CanShowIntroCutScene = false;
        var hasSeenIt = PrefManager.isObjectiveTutorialShown && !PrefManager.IsTutorialLevel;
        introCutScene.Clip = hasSeenIt ? Hub.firstTimeTutorialVideo : ThisLevel.cutSceneVideo;
        introCutScene.Object.Active = true;
        // The level stays switched off behind the film until DisableCutscene switches it on again.
        ThisLevel.Object.Active = false;
    }

    public void DisableCutscene()
    {
        introCutScene.Object.Active = false;
        ThisLevel.Object.Active = true;
        // While a costume is being changed, neither the player nor the pages are switched on here.
        if (ChangesCostume())
            return;
        Hub.TurnPlayerOn();
        ShowNextPage();
    }

    public void ShowNextPage()
    {
        // At most one page is active, because each waits for those before it. With the letter seen
        // but not the keys, the three lines give false, true, false. Play begins when all three
        // give false.
        LetterPanel.Active = !PrefManager.isObjectiveTutorialShown;
        objectiveTutorialPanel.Active = !LetterPanel.Active && !PrefManager.isUITutorialShown;
        tutorialImage.Active = !LetterPanel.Active && !objectiveTutorialPanel.Active && !PrefManager.TutorialShown;
        if (!LetterPanel.Active && !objectiveTutorialPanel.Active && !tutorialImage.Active)
            BeginPlay();
    }

    // -- which lesson is due

    public void TutorialsAfterVideo()
    {
        var level = LevelManager.Instance!.Number;
        // Lessons begin only at a level's first task.
        if (ThisLevel.taskNo > 0)
            return;
        // The order of the cases decides: in level 1 the hint comes before the throwing lesson,
        // which has to wait until the hint's flag is saved.
        if (level == 0 && !PrefManager.isSwipeTutorialShown)
            Teach(Lesson.Walk);
        else if (level == 1 && !PrefManager.isHintTutorialShown)
            Stage(Lesson.Hint, "Lost, whiskers? Tap the hint button, and I’ll toss you a clue—use it wisely!");
        else if (level == 1 && !PrefManager.isTeacherThrowTutorial)
        {
            Report("Tutorial2:Start");
            Stage(Lesson.WalkToHer);
            Later(nameof(ShowTeacherThrowInstruction), 4);
        }
        else if (level == 2 && !PrefManager.isScratchTutorialShown && (Wardrobe.Has(1) || PrefManager.IsTutorialCostumePanelUsed))
        {
            Report("Tutorial4:Start");
            Stage(Lesson.Scratch, "Now I will teach you how to scratch on Dame Vorla.!");
        }
        else if (level == 2 && !PrefManager.isScratchTutorialShown)
        {
            Report("FreeCostumeScreen:Show");
            Stage(Lesson.FreeCostume, "Try the New Costume Free..!!");
        }
        else if (Hub.teacher.Active && Teacher.TeacherState == TeacherState.Idle)
            Teacher.StartDameVorla();
    }

    void Stage(Lesson lesson, string? says = null)
    {
        LevelManager.Instance!.PlaceCat();
        Teach(lesson);
        SetTeacherSpeedForTutorial();
        if (says != null)
            Guide.ShowInstructionIndefinetly(says);
    }

    public void SetTeacherSpeedForTutorial()
    {
        // Despite the method's name, no speed is set: she is put in her place and her AI is
        // stopped. EndLesson starts her again.
        LevelManager.Instance!.PlaceTeacher();
        Teacher.StopAI();
    }

    void ShowTeacherThrowInstruction()
    {
        // The call is delayed, so the player may already be past these steps, and the message
        // would then be out of date.
        if (Lesson is Lesson.WalkToHer or Lesson.PickForHer)
            Guide.ShowInstructionIndefinetly("Now I will teach you how to throw things on Dame Vorla. Go And Pick Any Thing!");
    }

    public void ActiveObjectAfterTutorial()
    {
        Hub.TurnPlayerOn();
        // During the walking lesson the AI stays off; Threw switches it on when that lesson ends.
        if (Lesson != Lesson.Walk)
            Hub.ActiveAI();
        TurnOnUI();
    }

    // -- how they end

    public void Threw()
    {
        if (Lesson == Lesson.Throw)
        {
            EndLesson("Tutorial1");
            PrefManager.isSwipeTutorialShown = true;
            Hub.ActiveAI();
            Cheer("Best of luck! Space jumps onto the furniture.");
        }
        else if (Lesson == Lesson.ThrowAtHer)
        {
            EndLesson("Tutorial2");
            PrefManager.isTeacherThrowTutorial = true;
            Guide.ShowInstruction("Now run! Or hide in a cardboard box until she gives up.");
        }
    }

    public void EnableScratchImage()
    {
        if (Lesson == Lesson.Scratch)
        {
            EndLesson("Tutorial4");
            PrefManager.isScratchTutorialShown = true;
            HideBullDogInstructions();
            Cheer("Now Run towards Any Safe Place !!");
        }
        // Runs outside the lesson too. Once this is saved, level 2 goes to the scratching lesson
        // instead of offering the free costume.
        PrefManager.IsTutorialCostumePanelUsed = true;
        Cat.EnableAttack();
    }

    public void HideBullDogInstructions() => Guide.HideInstruction();

    void Cheer(string says)
    {
        BestOfLuckText.Text = says;
        BestOfLuckText.Object.Active = true;
    }
}
