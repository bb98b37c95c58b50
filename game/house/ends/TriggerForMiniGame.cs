/// <summary>Opens the dial game.</summary>
public class TriggerForMiniGame : Component
{
    public SceneObject? knob2DCanvas;

    protected override void ContactBegan(Collider other)
    {
        // The floor, or her gaze as it sweeps by, would open it too.
        if (other.Tag == Constant.TAG.PLAYER)
            knob2DCanvas.Switch(true);
    }
}
