/// <summary>A light switch. Its button shows while the player stands in front of it.</summary>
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
