/// <summary>An office chair takes the place of her own. She dozes off in it, and a flick sends her spinning.</summary>
public class RevolvingChairAction : PlacedProp
{
    const string HintWasShown = "RevolvingChairTutorial";
    const int StepsToTopSpeed = 7;
    const float SpeedStep = 0.3f;

    [Required]
    public SceneObject chairSpinTutorial = null!;

    [Required]
    public AudioClip sleepOnRevolvingChair = null!,
        screamOnRotatingChair = null!,
        headSpinningAfterChairSpin = null!,
        sitToStandOnRotatingChair = null!;

    readonly Flick flick = new();
    bool checkForSwipeInput;

    protected override int PropIndex => 16;
    protected override int? ListIndex => 12;
    protected override int Quiet => 100;

    Animator Her => Teacher.teacherAnimator;

    protected override void Use()
    {
        Events.chair.Active = true;
        hitSource.Play();
        Say(propHitOnBodyDialogue[0]);
        Run(Doze());
    }

    IEnumerator<Wait> Doze()
    {
        yield return Wait.Seconds(1.5f);
        React();
        yield return Wait.Seconds(1.5f);
        Say(sleepOnRevolvingChair, isLoop: true);
        checkForSwipeInput = true;
        // The saved mark is read before the next line sets it. In the other order, the hint would
        // never appear.
        chairSpinTutorial.Active = !PreferenceManager.IsFunctionPerfomed(HintWasShown);
        PreferenceManager.SetFunctionPerformed(HintWasShown, 1);
        yield return Wait.Seconds(10);
        // Still true only if no flick came in those ten seconds. After a flick, Spin calls GetUp
        // itself, and a second call from here would cut the spin short.
        if (checkForSwipeInput)
            GetUp(goneAfter: 1);
    }

    protected override void OnFrame()
    {
        var pull = flick.Pull();
        if (!checkForSwipeInput || Time.Scale == 0 || MathF.Abs(pull) <= Flick.swipeCheckForSlap)
            return;
        // Cleared before the spin starts, so that another flick can't start a second one, and so
        // that Doze leaves getting up to Spin.
        checkForSwipeInput = false;
        Her.Trigger(pull > 0 ? "RotateRight" : "RotateLeft");
        Run(Spin());
    }

    IEnumerator<Wait> Spin()
    {
        Say(screamOnRotatingChair, isLoop: true);
        chairSpinTutorial.Active = false;
        for (var step = 1; step <= 2 * StepsToTopSpeed; step++)
        {
            yield return Wait.Seconds(0.1f);
            // Rises for seven steps and falls for seven: step 1 gives 1.3, step 7 gives 3.1, step
            // 13 gives 1.3 and step 14 gives 1. The last step thus restores normal speed for the
            // movements that follow.
            Her.Speed = 1 + SpeedStep * (StepsToTopSpeed - Math.Abs(step - StepsToTopSpeed));
        }
        Her.Trigger("Dizzy");
        Say(headSpinningAfterChairSpin, isLoop: true);
        yield return Wait.Seconds(5);
        GetUp(destroyTimeForBodyHit);
    }

    void GetUp(float goneAfter)
    {
        // Without a flick, this is where flicks stop counting and the hint goes away. A flick
        // while she stands up would otherwise start Spin.
        checkForSwipeInput = chairSpinTutorial.Active = false;
        Say(sitToStandOnRotatingChair);
        Her.Trigger("Stand");
        Later(nameof(DestroyObject), goneAfter);
    }
}
