/// <summary>Makes Pudrick say his line when switched on.</summary>
public class PudrickDialoguePlayer : Component
{
    public Speech? lipSyncReference;
    public AudioClip? Dialogue;

    protected override void OnEnabled() => lipSyncReference?.Say(Dialogue);
}
