/// <summary>The teacher's mouth: one line at a time, and a new one cuts the old one short.</summary>
public class TeaserDialoguePlayer : SingeltonBase<TeaserDialoguePlayer>
{
    [Required]
    public Speech speech = null!;

    public void PlayDialogue(AudioClip clip, bool isLoop = false)
    {
        speech.Source!.Loop = isLoop;
        speech.Say(clip);
    }
}
