/// <summary>A place where the teacher says something as she passes.</summary>
public class PlaySoundAtPoint : Component
{
    public float WaitToPlayDialogue;

    [Required]
    public AudioClip audioToPlay = null!;

    public Speech? lipSyncReference;

    [Required]
    public Collider ColliderToDetect = null!;

    /// <summary>Whether she says the line every time she passes.</summary>
    public bool IsRepititive;

    protected override void OnStart() => lipSyncReference = World.WithTag(Constant.TAG.ENEMY)?.Get<Speech>();

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY)
            return;
        // If the teacher wasn't in the house yet when this started, her voice is only found now.
        lipSyncReference ??= other.Get<Speech>();
        Run(Say());
        if (!IsRepititive)
            ColliderToDetect.Enabled = false;
    }

    IEnumerator<Wait> Say()
    {
        yield return Wait.Seconds(WaitToPlayDialogue);
        lipSyncReference?.Say(audioToPlay);
    }
}
