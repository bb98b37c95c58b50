/// <summary>The teacher's shouts and screams. Her animation clips call them at the right moment.</summary>
public class SituationSounds : Component
{
    /// <summary>Moves her mouth while she speaks.</summary>
    public Speech? lipSyncReference;

    /// <summary>
    /// Used by Play for the shouts made without moving her mouth. It holds one clip, so a new shout
    /// replaces the last.
    /// </summary>
    public AudioSource? mAudioSource;

    public AudioClip? pinReaction,
        shoutBeforeLeave,
        shoutInFear,
        shoutInFear2,
        snoring,
        dameVorlaScreem,
        animalTrap,
        animalTrapAfter,
        mouseTrap,
        mouseTrapAfter,
        angerDialogue,
        screamSound;

    /// <summary>
    /// Looked up once. If no enemy is found, the reference stays null and the lines that need her
    /// mouth are skipped.
    /// </summary>
    protected override void OnStart() => lipSyncReference = World.WithTag(Constant.TAG.ENEMY)?.InChildren<Speech>();

    /// <summary>In episode 5 she is a sleepwalker and doesn't move her mouth.</summary>
    static bool MovesMouth => Constant.currentEpisode != 5;

    public void playPinReaction()
    {
        // Speaks directly instead of through SayOverTheRest, so the house's sounds stay up during
        // this line.
        if (MovesMouth)
            lipSyncReference?.Say(pinReaction);
        else
            Play(pinReaction);
    }

    public void DameVorlaScreem()
    {
        // Only the spoken version turns the house down; in episode 5 the scream plays over it.
        if (MovesMouth)
            SayOverTheRest(dameVorlaScreem);
        else
            Play(dameVorlaScreem);
    }

    public void ShoutBeforeleave() => SayOverTheRest(shoutBeforeLeave);

    public void AnimalTrap() => SayOverTheRest(animalTrap);

    public void AnimalTrapAfter() => SayOverTheRest(animalTrapAfter);

    public void MouseTrap() => SayOverTheRest(mouseTrap);

    public void MouseTrapAfter() => SayOverTheRest(mouseTrapAfter);

    public void AngerSound() => SayOverTheRest(angerDialogue);

    public void ShoutInFear() => Play(shoutInFear);

    public void ShoutInFear2() => Play(shoutInFear2);

    public void Snoring() => Play(snoring);

    public void ScreamSound()
    {
        // Takes the weight of animator layer 1 down to 0 before the scream starts.
        Get<Animator>()?.SetLayerWeight(1, 0);
        // Uses the manager's shared effects source, so the scream cuts off a running effect. The
        // house is turned down afterwards even if there is no manager.
        SoundManager.instance?.PlaySingle(screamSound, 1);
        this.QuietTheRest(screamSound);
    }

    void Play(AudioClip? clip)
    {
        if (!mAudioSource.Exists())
            return;
        mAudioSource.Clip = clip;
        mAudioSource.Play();
    }

    /// <summary>
    /// SayAloud returns early if the speech or the clip is missing, so the house isn't turned down
    /// for a line nobody hears.
    /// </summary>
    void SayOverTheRest(AudioClip? clip) => this.SayAloud(lipSyncReference, clip);
}
