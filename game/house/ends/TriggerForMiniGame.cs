/// <summary>Opens the dial game when the player enters this trigger.</summary>
public class TriggerForMiniGame : Component
{
    public SceneObject? knob2DCanvas;

    protected override void ContactBegan(Collider other)
    {
        // Otherwise the floor, or the teacher's gaze as it sweeps by, would open it too.
        if (other.Tag == Constant.TAG.PLAYER)
            knob2DCanvas.Switch(true);
    }
}
