/// <summary>Counts up the tickets that the player has earned in a capture-the-flag match.</summary>
public class TicketCounter : Component
{
    [Required]
    public Label scoreText = null!;

    public float duration = 1.5f;
    public AudioSource? countUpSound;

    protected override void OnStart()
    {
        if (Constant.RewardTickets > 1)
            Run(Count(Constant.RewardTickets));
    }

    IEnumerator<Wait> Count(int tickets)
    {
        yield return Wait.Seconds(1.5f);
        // The pattern also fails for null, so a missing sound is skipped and one already playing
        // isn't restarted.
        if (countUpSound is { IsPlaying: false })
        {
            countUpSound.Loop = true;
            countUpSound.Play();
        }
        // Halfway through, 30 tickets show as 15. A duration of 0 skips the loop, so nothing is
        // divided by it.
        for (var elapsed = Time.Delta; elapsed < duration; elapsed += Time.Delta)
        {
            scoreText.Text = MathF.Round(tickets * elapsed / duration).ToString();
            yield return Wait.NextFrame;
        }
        // The loop stops short of the full duration, so the exact total is set here.
        scoreText.Text = tickets.ToString();
        countUpSound?.Stop();
        countUpSound?.Loop = false;
    }
}
