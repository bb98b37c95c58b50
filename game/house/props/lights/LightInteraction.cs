/// <summary>A light switch with its own button.</summary>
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
