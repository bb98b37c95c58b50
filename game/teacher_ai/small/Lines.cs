/// <summary>She says a line as soon as this is switched on.</summary>
public class DialoguePlayer : Component
{
    public AudioClip? dialogueToPlay;
    public Speech? lipSyncReference;

    protected override void OnEnabled() => GameManager.Instance?.neighbourController?.lipSyncReference?.Say(dialogueToPlay);
}

/// <summary>A place where she has something to say when she passes.</summary>
public class PlaySoundAtPoint : Component
{
    public float WaitToPlayDialogue;
    public AudioClip? audioToPlay;
    public Speech? lipSyncReference;
    public Collider? ColliderToDetect;

    /// <summary>She says it each time.</summary>
    public bool IsRepititive;

    protected override void OnStart() => lipSyncReference = World.WithTag(Constant.TAG.ENEMY)?.Get<Speech>();

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY) return;
        if (audioToPlay != null) Run(Say());
        if (!IsRepititive && ColliderToDetect.Exists()) ColliderToDetect.Enabled = false;
    }

    IEnumerator<Wait> Say()
    {
        yield return Wait.Seconds(WaitToPlayDialogue);
        lipSyncReference?.Say(audioToPlay);
    }
}

/// <summary>She is mute while this is on.</summary>
public class DameVorlaVoiceManipulation : Component
{
    Speech? lipSync;

    protected override void OnWake() => lipSync = World.Find<Speech>();
    protected override void OnEnabled() => SwitchVoice(false);
    protected override void OnDisabled() => SwitchVoice(true);

    void SwitchVoice(bool on)
    {
        if (lipSync.Exists() && lipSync.Object.ChildCount > 0) lipSync.Object.Child(0).Active = on;
    }
}

public class CinematicSounds : Component
{
    public AudioSource? workingAudio;

    public void WorkingSound() => workingAudio?.Play();
}
