/// <summary>Scissors that cut a sheet into a ghost. If <see cref="papercutting"/> is false,
/// the door in front of them swings open instead.</summary>
public class PaperCutting : Interactable
{
    public SceneObject? scissor,
        GhostPaper,
        door;
    public bool papercutting;
    public AudioSource? cuttingSound;

    public override void OnInteraction()
    {
        interactionBtn.Switch(false);
        if (papercutting)
        {
            Run(Cut());
            UpdateHint();
            return;
        }
        DoorLeaves.SwingOpen(door);
        cuttingSound?.Play();
    }

    IEnumerator<Wait> Cut()
    {
        SwitchCollider(false);
        scissor.Switch(true);
        yield return Wait.Seconds(scissor?.Get<ClipPlayer>()?.Clips.FirstOrDefault()?.Length ?? 0);
        mObject.Switch(false);
        scissor.Switch(false);
        GhostPaper.Switch(true);
        SwitchCollider(true);
    }
}
