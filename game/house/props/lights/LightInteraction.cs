/// <summary>A light switch with a button of its own.</summary>
public class LightInteraction : WallControl
{
    [Required]
    public SceneObject lights = null!;

    public bool isOn;

    public void lightOnOff()
    {
        isOn = !isOn;
        LightOnOFF.Flip(panel, isOn, lights);
    }
}
