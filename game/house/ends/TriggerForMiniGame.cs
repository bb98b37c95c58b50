/// <summary>Opens the dial game.</summary>
public class TriggerForMiniGame : Component
{
    public SceneObject? knob2DCanvas;

    protected override void ContactBegan(Collider other)
    {
        if (knob2DCanvas.Exists())
            knob2DCanvas.Active = true;
    }
}
