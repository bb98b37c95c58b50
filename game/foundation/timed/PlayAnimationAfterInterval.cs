/// <summary>Plays an animation again and again. Its sound is played too, except on the hint button.</summary>
public class PlayAnimationAfterInterval : Component
{
    public bool isHintButton;
    public Animator? animator;
    public AudioSource? audioSource;
    public float intervalTime = 10;

    protected override void OnStart() => Run(Repeat());

    IEnumerator<Wait> Repeat()
    {
        while (true)
        {
            if (!isHintButton)
                ResetAudioSource();
            yield return Wait.Seconds(intervalTime);
            if (animator.Exists())
                animator.Trigger("Play");
            // Switching the source on makes it play.
            if (!isHintButton && audioSource.Exists())
                audioSource.Enabled = true;
            yield return Wait.Seconds(1.2f);
        }
    }

    public void ResetAudioSource()
    {
        if (audioSource.Exists())
            audioSource.Enabled = false;
    }
}
