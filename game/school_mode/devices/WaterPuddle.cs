/*
 * Enabling the puddle draws classmates through SlipTrap, and the teacher or a classmate who
 * touches it slips. A slip schedules SlipDelay, which shrinks and then destroys the puddle, except
 * during a food fight.
 */
using badStundent;
using static badStundent.InSchool;

/// <summary>The puddle that a water bottle leaves. It dries soon after somebody has slipped on it.</summary>
public class WaterPuddle : SlipTrap
{
    bool hasCounted;

    protected override void OnEnabled()
    {
        if (Hub.isFoodFight)
            return;
        ThisLevel.Await(TaskKind.Puddle);
        if (ThisLevel.IsVictimComing)
            Ui.controls.ShowToastCustomItemApplication();
        RedirectToMe(attempts: 3);
    }

    /// <summary>
    /// Runs after three rounds of 5 seconds, so the task is awaited for about 15 seconds.
    /// </summary>
    protected override void NobodyElseComes() => ThisLevel.Await(TaskKind.Puddle, isSet: false);

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == TeacherTag)
            Teacher.MakeDameVorlaSlip(slipPos);
        else if (KidOf(other) is { } kid)
            kid.MoveKidToWaterSlipPosition(slipPos);
        else
            return;
        Shows(other.Object);
        Later(nameof(SlipDelay), 2);
        if (!hasCounted)
            ThisLevel.Count(TaskKind.Puddle);
        hasCounted = true;
    }

    void SlipDelay()
    {
        // Several slips can each ask for this call; a disabled collider means that the fade has
        // already begun.
        if (!Hub.isFoodFight && Get<Collider>()!.Enabled)
            FadeOutParticles();
    }

    public void FadeOutParticles()
    {
        Get<Collider>()!.Enabled = false;
        Tween.On(Object).Scale(new(0.05f), 2.25f, Ease.InCubic).AtEnd(() => Object.Destroy());
    }

    public void ChangeTask() => Hub.ChangeTask();
}
