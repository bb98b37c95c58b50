/// <summary>Shows an instruction when the player enters this trigger.</summary>
[Spare("LevelSteps shows the instruction of the first step that isn't done")]
public class UpdateHintOnPlayerTrigger : Component
{
    public int HintIndex;

    /// <summary>If true, the instruction is shown only the first time that the player enters.</summary>
    public bool disableTrigger = true;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        HintUpdateUtility.Show(HintIndex);
        if (disableTrigger && Get<BoxCollider>() is { } volume)
            volume.Enabled = false;
    }
}
