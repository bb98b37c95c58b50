/// <summary>The ring that runs down while the player can watch an ad to wriggle free of the teacher.
/// When it is empty, that offer disappears, but the page stays open until he chooses what to do next.</summary>
public class ReviveTimerScript : Component
{
    public float WaitTime = 5;

    [Required]
    public Image filler = null!;

    /// <summary>The parts of the ad offer, which disappear when the time is up.</summary>
    public SceneObject[] offer = [];

    [Fresh]
    public Routine? timerCoroutine;

    protected override void OnEnabled()
    {
        Offer(true);
        timerCoroutine = Run(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        for (var time = 0f; time <= WaitTime; time += Time.Delta)
        {
            filler.FillAmount = 1 - time / WaitTime;
            yield return Wait.NextFrame;
        }
        Offer(false);
    }

    void Offer(bool stands)
    {
        foreach (var part in offer)
            part.Active = stands;
    }
}
