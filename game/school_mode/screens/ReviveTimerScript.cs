/// <summary>The ring that runs down while the player can watch an ad to wriggle free of the teacher.
/// When it is empty, that offer disappears, but the page stays open until he chooses what to do next.</summary>
public class ReviveTimerScript : Component
{
    public float WaitTime = 5;

    [Required]
    public Image filler = null!;

    /// <summary>The offer with its button, which disappears when the time is up.</summary>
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
