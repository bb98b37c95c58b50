using static badStundent.InSchool;

namespace badStundent;

/// <summary>Soap on the slide: the next classmate to slide down shoots off the end, into the onlookers.</summary>
public class SoapSlideReaction : PrankDevice
{
    public static SoapSlideReaction? instance
    {
        get => field.IfExists();
        private set;
    }

    [Fresh]
    public KidHitReaction? kidOnSlide;

    public override PickableTypes Needs => PickableTypes.Soap;
    protected override TaskKind Counts => TaskKind.Slide;
    protected override string Reported => "Slide";

    protected override void OnWake() => instance = this;

    protected override void ShowWhatItNeeds() => Ui.controls.ShowToastWaterSlide();

    protected override void Arm() => KeepCalling(redirectionScript.RedirectToMeSoapSlide);

    /// <summary>Called when somebody sits down at the top of the slide.</summary>
    public void Begin(KidHitReaction kid)
    {
        kidOnSlide = kid;
        Film();
    }

    public void ResetSlideKids() => Hub.slidingKid?.RestartKidAI();

    public void ThrowKid()
    {
        LetHerHear();
        Bang();
        Board.PlayAudioClip(Board.fallSound);
        if (kidOnSlide is { } slider && slider.KnockOver(3))
            slider.kidLocomotion.AddForceToRagdollNewCustom(30, 24);
        foreach (var kid in Hub.PlayAreaKids.SkipLast(1))
            if (Floor(kid, 6))
                kid.kidLocomotion.AddForceToRagdollNewCustom(15, 25);
        kidOnSlide = null;
        Disarm();
        TaskDelay();
    }
}
