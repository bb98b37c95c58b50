using static InLevel;

/// <summary>The teacher says a line as soon as this is switched on.</summary>
public class DialoguePlayer : Component
{
    public AudioClip? dialogueToPlay;
    public Speech? lipSyncReference;

    protected override void OnEnabled() => Hub.neighbourController.lipSyncReference.Say(dialogueToPlay);
}
