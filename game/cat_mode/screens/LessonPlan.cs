using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// Shows the opening film with her letter and the pages that explain the game, and decides when each lesson begins and ends.
/// </summary>
public class LessonPlan : Component
{
    [Required]
    public VideoPlayer introCutScene = null!;

    [Required]
    public SceneObject LetterPanel = null!,
        objectiveTutorialPanel = null!,
        tutorialImage = null!;

    [Required]
    public Label BestOfLuckText = null!;

    // -- the opening

    public void ShowIntroCutScene()
    {
        PrefManager.CanShowIntroCutScene = false;
        var hasSeenIt = PrefManager.isObjectiveTutorialShown && !PrefManager.IsTutorialLevel;
        introCutScene.Clip = hasSeenIt ? Hub.firstTimeTutorialVideo : ThisLevel.cutSceneVideo;
        introCutScene.Object.Active = true;
        ThisLevel.Object.Active = false;
    }

    public void DisableCutscene()
    {
        introCutScene.Object.Active = false;
        ThisLevel.Object.Active = true;
        if (Ui.dressing.ChangesCostume())
            return;
        Hub.TurnPlayerOn();
        LetterPanel.Active = !PrefManager.isObjectiveTutorialShown;
        if (!LetterPanel.Active)
            Ui.BeginPlay();
    }

    // -- the pages that explain the game, each shown when it is needed, so that nobody has to read them all before he can play

    /// <summary>At least this many seconds of play pass between two pages that explain the game.</summary>
    const float ApartBy = 6;

    /// She starts her chase this many seconds late if the player has just learned to prank her, so that he can read that he must run.
    const float ReadsLesson = 2.5f;

    float closedAt;

    public void ShowPagesLater()
    {
        if (!PrefManager.isUITutorialShown || !PrefManager.TutorialShown)
            Every(nameof(ShowDuePage), 1, 0.5f);
    }

    void ShowDuePage()
    {
        // A player who jumps evidently knows the controls.
        PrefManager.TutorialShown |= Cat.m_Jumping;
        if (!Ui.IsPlayed || Teaching.Now != Lesson.None || Picker.IsThrowing || Time.Now - closedAt < ApartBy)
            return;
        objectiveTutorialPanel.Active = !PrefManager.isUITutorialShown;
        tutorialImage.Active = !objectiveTutorialPanel.Active && !PrefManager.TutorialShown && Cat.jumpAim.Place != null;
    }

    public void ClosePages()
    {
        LetterPanel.Active = objectiveTutorialPanel.Active = tutorialImage.Active = false;
        closedAt = Time.Now;
    }

    // -- which lesson is due

    public void TutorialsAfterVideo()
    {
        var level = LevelManager.Instance!.Number;
        if (ThisLevel.taskNo > 0)
            return;
        if (level == 0 && !PrefManager.isSwipeTutorialShown)
            Teaching.Teach(Lesson.Walk);
        else if (level == 1 && !PrefManager.isTeacherThrowTutorial)
        {
            Report("Tutorial2:Start");
            Stage(Lesson.WalkToHer);
        }
        else if (level == 2 && !PrefManager.isScratchTutorialShown && (Wardrobe.Has(1) || PrefManager.IsTutorialCostumePanelUsed))
        {
            Report("Tutorial4:Start");
            Stage(Lesson.Scratch, "Now I will teach you how to scratch Dame Vorla!");
        }
        else if (level == 2 && !PrefManager.isScratchTutorialShown)
        {
            Report("FreeCostumeScreen:Show");
            Stage(Lesson.FreeCostume, "Try the new costume for free!");
        }
        else if (Hub.teacher.Active && Teacher.TeacherState == TeacherState.Idle)
            Teacher.StartDameVorla();
    }

    void Stage(Lesson lesson, string? says = null)
    {
        LevelManager.Instance!.PlaceCat();
        Teaching.Teach(lesson);
        SetTeacherSpeedForTutorial();
        if (says != null)
            Guide.ShowInstructionIndefinetly(says);
    }

    public void SetTeacherSpeedForTutorial()
    {
        LevelManager.Instance!.PlaceTeacher();
        Teacher.StopAI();
    }

    /// <summary>If the player has spent a while looking for the second task's things in vain,
    /// teaches him about hints and gives him the first one free.</summary>
    public void TeachHintLater()
    {
        if (LevelManager.Instance!.Number == 1 && !PrefManager.isHintTutorialShown)
            Every(nameof(TeachHint), 15, 2);
    }

    void TeachHint()
    {
        if (!PrefManager.isHintTutorialShown && (!Ui.IsPlayed || Teacher.IsPranked || Teaching.Now != Lesson.None))
            return;
        Cancel(nameof(TeachHint));
        if (PrefManager.isHintTutorialShown || ThisLevel.allTasksCompleted)
            return;
        Teaching.Teach(Lesson.Hint);
        Guide.ShowInstruction("Lost, Whiskers? Press the hint button, and I’ll toss you a clue. Use it wisely!");
        Later(nameof(LetGoOfHint), badStundent.BullDogInstructions.Seconds);
    }

    void LetGoOfHint()
    {
        if (Teaching.Now == Lesson.Hint)
            Teaching.Teach(Lesson.None);
    }

    public void ActiveObjectAfterTutorial()
    {
        Hub.TurnPlayerOn();
        if (Teaching.Now != Lesson.Walk)
            Hub.ActiveAI();
        Ui.TurnOnUI();
    }

    // -- how lessons end

    public void Threw()
    {
        if (Teaching.Now == Lesson.Throw)
        {
            Teaching.End("Tutorial1");
            PrefManager.isSwipeTutorialShown = true;
            Hub.ActiveAI();
            Cheer("Good luck! Press Space to jump onto the furniture.");
        }
        else if (Teaching.Now == Lesson.ThrowAtHer)
        {
            Teaching.End("Tutorial2");
            PrefManager.isTeacherThrowTutorial = true;
            TellToRun();
            Teacher.SecondsToRead = ReadsLesson;
        }
    }

    public void EnableScratchImage()
    {
        if (Teaching.Now == Lesson.Scratch)
        {
            Teaching.End("Tutorial4");
            PrefManager.isScratchTutorialShown = true;
            HideBullDogInstructions();
            Cheer("Now run to any safe place!");
            Teacher.SecondsToRead = ReadsLesson;
            Ui.tasks.trail.ShowBox();
        }
        PrefManager.IsTutorialCostumePanelUsed = true;
        Cat.EnableAttack();
    }

    public const string RunOrHide = "Now run! Or hide in a cardboard box until she gives up.";

    public void TellToRun()
    {
        Ui.tasks.trail.ShowBox();
        Teacher.LetReadAnswer();
        Guide.ShowInstruction(RunOrHide);
    }

    public void HideBullDogInstructions() => Guide.HideInstruction();

    void Cheer(string says)
    {
        BestOfLuckText.Text = says;
        BestOfLuckText.Object.Active = true;
    }
}
