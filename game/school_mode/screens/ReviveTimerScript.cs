using static badStundent.InSchool;

/// <summary>The ring that runs down while the player may wriggle free; at its end it says no for him.</summary>
public class ReviveTimerScript : Component
{
    public float WaitTime = 5;

    [Required]
    public Image filler = null!;

    [Fresh]
    public Routine? timerCoroutine;

    protected override void OnEnabled() => timerCoroutine = Run(CountDown());

    IEnumerator<Wait> CountDown()
    {
        for (var time = 0f; time <= WaitTime; time += Time.Delta)
        {
            filler.FillAmount = 1 - time / WaitTime;
            yield return Wait.NextFrame;
        }
        Ui.NoThanksRevivePanel();
    }
}
