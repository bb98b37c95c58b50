/// <summary>As it comes on, Pudrick says his line.</summary>
public class PudrickDialoguePlayer : Component
{
    public Speech? lipSyncReference;
    public AudioClip? Dialogue;

    protected override void OnEnabled() => lipSyncReference?.Say(Dialogue);
}
