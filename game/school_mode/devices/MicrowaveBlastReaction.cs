using static badStundent.InSchool;
using Prefs = PrefManagerVovAvuMode;

namespace badStundent;

/// <summary>A spoon in the microwave: it sparks, the cafeteria comes to look, and it blows up.
/// The first level uses it to teach how devices work.</summary>
public class MicrowaveBlastReaction : TimedBlast
{
    public override PickableTypes Needs => PickableTypes.MetalUtensil;
    protected override TaskKind Counts => TaskKind.Microwave;
    protected override string Reported => "Microwave";
    protected override float LiesFor => 11;

    static bool LessonBegins => Prefs.isInteractionTutorialFirstStep && !Prefs.isInteractionTutorial2nd;

    /// <summary>Shows nothing during the lesson, because the guide already says what the microwave needs.</summary>
    protected override void ShowWhatItNeeds()
    {
        if (Ui.lessons.tutorialObjective is not { Active: true })
            Ui.controls.ShowToastMicrowave();
    }

    public override void Offer()
    {
        base.Offer();
        if (!LessonBegins)
            return;
        Report("InteractionTutorial:Step1:End", "InteractionTutorial:Step2:Start");
        Ui.lessons.InteractionTutorial(true);
        Ui.lessons.TutorialObjective(true, "Try the microwave.");
    }

    public override void Apply()
    {
        Ui.lessons.InteractionTutorial(false);
        if (LessonBegins)
        {
            Report("InteractionTutorial:Step2:End", "InteractionTutorial:Step3:Start");
            Ui.lessons.TutorialObjective(true, "Move towards the metal utensil.");
            ThisLevel.objectsForTutorial.Switch(true);
            Prefs.isInteractionTutorial2nd = true;
        }
        // Bringing the spoon ends the lesson, even if the player does so before he is told to.
        if (Thrower.currentPickable == Needs && Prefs.isInteractionTutorial2nd && !Prefs.isInteractionTutorialLast)
        {
            Report("InteractionTutorial:Step4:End", "InteractionTutorial:End");
            Ui.lessons.TutorialObjective(false, "");
            ThisLevel.objectsForTutorial.Switch(false);
            Prefs.isInteractionTutorial3rd = Prefs.isInteractionTutorialLast = true;
        }
        base.Apply();
    }

    protected override void Arm()
    {
        redirectionScript.RedirectToMeFunction();
        Run(DelayedBlast(3));
    }

    protected override void Panic() => Hub.PlayKidsBlastReaction();

    protected override void Launch(KidHitReaction kid)
    {
        if (Floor(kid, LiesFor))
            kid.kidLocomotion.AddForceToRagdollNewCustom(25, 15);
    }
}
