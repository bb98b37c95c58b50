/// <summary>The ring that runs down while the player may wriggle free. At its end the offer is gone, but what to do next stays his choice.</summary>
public class ReviveTimerScript : Component
{
    public float WaitTime = 5;

    [Required]
    public Image filler = null!;

    [Required]
    public SceneObject offer = null!;

    [Fresh]
    public Routine? timerCoroutine;

    protected override void OnEnabled()
    {
        offer.Active = true;
        timerCoroutine = Run(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        for (var time = 0f; time <= WaitTime; time += Time.Delta)
        {
            filler.FillAmount = 1 - time / WaitTime;
            yield return Wait.NextFrame;
        }
        offer.Active = false;
    }
}
