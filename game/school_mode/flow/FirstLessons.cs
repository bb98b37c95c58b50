using static badStundent.InSchool;
using Prefs = PrefManagerVovAvuMode;

namespace badStundent;

/// <summary>The opening film, and the lessons in the first levels: how to walk, take items, throw
/// them at the teacher, use the microwave, and scratch.</summary>
public class FirstLessons : Component
{
    public VideoPlayer? introCutScene;

    public SceneObject? introCinematicObject,
        LetterPanel,
        objectiveTutorialPanel,
        tutorialImage,
        cameraSwipeTutorial,
        JoystickHandTutorial,
        PickButtonHandTutorial,
        throwButtonHandTutorial,
        ScratchButtonHandTutorial,
        interactionHandTutorial,
        CostumeFillerTutorial,
        TaskTutorail,
        SlapTutorial,
        tutorialObjective;

    public Label? tutorialObjectiveTxt;

    /// <summary>True until the player has scratched the teacher, as a lesson tells him to.</summary>
    public static bool TeachesScratch => Prefs.IsTutorialLevel && Prefs.LevelNumber == 2 && !Prefs.isScratchTutorialShown;

    /// <summary>True if the lesson about throwing is due: on the first day, or later if the player missed it then.</summary>
    static bool TeachesThrow => !Prefs.isTeacherThrowTutorial && (!Prefs.IsTutorialLevel || Prefs.LevelNumber == 3);

    /// <summary>True during the lessons in which arrows show the player where to go.</summary>
    public static bool ShowsTheWay =>
        Prefs.isTeacherThrowTutorialShowing || Prefs.isInteractionTutorialFirstStep && !Prefs.isInteractionTutorialLast;

    /// <summary>True until the player's first throw. His classmates keep their places, so that nobody walks into his aim.</summary>
    public static bool AwaitsFirstThrow => !Prefs.isSwipeTutorialShown && !IsMiniGame;

    public void ShowIntroCutScene()
    {
        introCutScene!.Clip = ThisLevel.cutSceneVideo;
        introCutScene.Object.Active = true;
        introCinematicObject.Switch(true);
    }

    public void DisableCutscene()
    {
        introCutScene!.Object.Active = false;
        introCinematicObject.Switch(false);
        if (Prefs.CostumeChanged)
        {
            Prefs.CostumeChanged = false;
            Prefs.CurrentSelectedCostumeNumber = Prefs.SelectedCostumeNumber;
            ActiveObjectAfterTutorial();
        }
        else if (!Prefs.isObjectiveTutorialShown)
            LetterPanel.Switch(true);
        else if (!Prefs.isUITutorialShown)
            objectiveTutorialPanel.Switch(true);
        else if (Prefs.TutorialShown)
            EnableTutorialUI();
        else
        {
            tutorialImage.Switch(true);
            Prefs.TutorialShown = true;
        }
    }

    public void CloseLetter()
    {
        Prefs.isObjectiveTutorialShown = true;
        LetterPanel.Switch(false);
        ActiveObjectAfterTutorial();
    }

    public void CloseObjectiveTutorial()
    {
        Prefs.isUITutorialShown = true;
        objectiveTutorialPanel.Switch(false);
        ActiveObjectAfterTutorial();
    }

    public void EnableTutorialUI()
    {
        tutorialImage.Switch(false);
        ActiveObjectAfterTutorial();
    }

    public void ActiveObjectAfterTutorial()
    {
        Ui.TurnOnUI();
        Hub.EnablePlayer();
        if (Prefs.isSwipeTutorialShown)
            Hub.ActiveAI();
        TutorialsAfterVideo();
    }

    public void TutorialsAfterVideo()
    {
        if (TeachesScratch)
        {
            this.After(0.1f, LevelManager.Instance!.SpeedZero);
            if (Wardrobe.Has(1) || Prefs.IsTutorialCostumePanelUsed)
                TeachScratch();
            else
            {
                Report("Bonkfest:GamePlay:FreeCostumeScreen:Show");
                CostumeFillerTutorial.Switch(true);
            }
        }
        else if (TeachesThrow)
        {
            Report("Bonkfest:Tutorial2:Start");
            Prefs.isTeacherThrowTutorialShowing = true;
            BullDogInstructions.instance!.ShowInstruction(
                "Now I will teach you how to throw things at Dame Vorla. Go and pick something up!"
            );
            ThisLevel.collidersForTutorial.Switch(true);
            Later(nameof(SetTeacherSpeedForTutorial), 0.1f);
            Later(nameof(TeachWalking), BullDogInstructions.Seconds);
        }
        else
        {
            PaidItem.GiveAgain([.. LevelData.Things, .. Ui.offers.PowerUpItems]);
            if (ThisLevel.tip is { } tip)
                BullDogInstructions.instance!.ShowInstruction(tip);
            Later(nameof(PowerUpsChatBubble), BullDogInstructions.Seconds + 2);
        }
        if (Prefs.IsTutorialLevel && !Prefs.isSlapTutorialShown)
            Every(nameof(PointAtScratch), 1, 0.5f);
    }

    /// <summary>Until the player has scratched somebody, points a finger at the button whenever somebody is within reach.
    /// It doesn't while he is following a hint's arrow.</summary>
    void PointAtScratch()
    {
        const float Reach = 1.1f;
        var isFree = !TeachesScratch && HintManager.instance?.currentHighlightedObject == null;
        SlapTutorial.Switch(isFree && Ui.controls.slapBtn.Active && Hub.playerControllerTP.Get<ConeDetection>()!.HasWithin(Reach));
    }

    /// <summary>Points at the joystick, unless the player has already reached the first item or picked it up.</summary>
    void TeachWalking() => JoystickHandTutorial.Switch(!Prefs.isSwipeTutorialShown && !Ui.controls.pickBtn.Active && !Thrower.IsHolding);

    public void CloseCostumeFiller()
    {
        CostumeFillerTutorial.Switch(false);
        if (TeachesScratch && Ui.hud.Active)
            TeachScratch();
    }

    void TeachScratch()
    {
        BullDogInstructions.instance!.ShowInstructionIndefinetly("Scratch Dame Vorla by using the scratch button!");
        ScratchButtonHandTutorial.Switch(true);
    }

    public void SetTeacherSpeedForTutorial()
    {
        if (!Prefs.isTeacherThrowTutorial)
            LevelManager.Instance!.SetTeacherSpeedForTutorial();
    }

    /// <summary>Until his first throw, points at the throw button, but only while he is aiming at the teacher.</summary>
    protected override void OnFrame() => throwButtonHandTutorial.Switch(AwaitsFirstThrow && Thrower.IsAimingAtHer);

    /// <summary>Called when the player has found something to throw at the teacher. Tells him to aim.</summary>
    public void PickedInThrowLesson()
    {
        if (!Prefs.isTeacherThrowTutorialShowing || !TeachesThrow || cameraSwipeTutorial is not { Active: false })
            return;
        Report("Tutorial2:Step2:End", "Tutorial2:Step3:Start", "Bonkfest:Tutorial2:Step2:End", "Bonkfest:Tutorial2:Step3:Start");
        JoystickHandTutorial.Switch(false);
        HideBullDogInstructions();
        cameraSwipeTutorial.Switch(true);
    }

    /// <summary>Frees everything that a lesson has locked until the first throw.</summary>
    public void EndThrowLessons()
    {
        if (!Prefs.isSwipeTutorialShown)
        {
            Report("Tutorial1:Step4:End", "Tutorial1:End");
            Prefs.isSwipeTutorialShown = true;
            Controls.GiveBack(this);
            EndLesson();
            Hub.ActiveAI();
        }
        // Doesn't check `TeachesThrow`: if this very throw has won the first level, that is already false.
        if (Prefs.isTeacherThrowTutorialShowing && !Prefs.isTeacherThrowTutorial && !IsMiniGame)
        {
            Prefs.isTeacherThrowTutorialShowing = false;
            Prefs.isTeacherThrowTutorial = true;
            EndLesson();
            // She has been waiting for this throw, unless he has scratched her: then she is already after him.
            if (!Teacher.IsDistracted && !ThisLevel.allTasksCompleted)
                Teacher.StartDameVorla();
        }
    }

    void EndLesson()
    {
        JoystickHandTutorial.Switch(false);
        cameraSwipeTutorial.Switch(false);
        ThisLevel.collidersForTutorial.Switch(false);
        HideBullDogInstructions();
    }

    /// <summary>Called by the scratch button.</summary>
    public void EnableScratchImage()
    {
        SlapTutorialComplete();
        Hub.thirdPersonController.Slap();
    }

    /// <summary>Called when the player has scratched the teacher. Returns whether a lesson told him to.</summary>
    public bool EndScratchLesson()
    {
        if (!TeachesScratch)
            return false;
        Prefs.IsTutorialCostumePanelUsed = Prefs.isScratchTutorialShown = true;
        ScratchButtonHandTutorial.Switch(false);
        EndLesson();
        return true;
    }

    public void SlapTutorialComplete()
    {
        Prefs.isSlapTutorialShown = true;
        Cancel(nameof(PointAtScratch));
        SlapTutorial.Switch(false);
    }

    public void TaskTutorialComplete()
    {
        Prefs.isTaskTutorialShown = true;
        TaskTutorail.Switch(false);
    }

    public void TutorialObjective(bool state, string text)
    {
        tutorialObjectiveTxt?.Text = text;
        tutorialObjective.Switch(state);
    }

    public void InteractionTutorial(bool state) => interactionHandTutorial.Switch(state);

    /// <summary>Tells the player about the power-ups in the school, in one level only.</summary>
    public void PowerUpsChatBubble()
    {
        if (Prefs.IsTutorialLevel && Prefs.LevelNumber == 5)
            BullDogInstructions.instance!.ShowInstruction("I've left some awesome power-ups in the school! Go find them!");
    }

    public void HideBullDogInstructions() => BullDogInstructions.instance?.HideInstruction();
}
