/// <summary>Shows the dial of a lock close up when the player enters this trigger.</summary>
public class TriggerForMiniGame : Component
{
    public SceneObject? knob2DCanvas;

    protected override void ContactBegan(Collider other)
    {
        // Checks the tag, because the floor and the volume in front of the teacher's eyes touch this trigger too.
        if (other.Tag == Constant.TAG.PLAYER)
            knob2DCanvas.Switch(true);
    }
}
