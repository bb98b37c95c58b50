/// <summary>The way to the basement, which stands open in each seventh level.</summary>
public class OpenBasementDoor : Component
{
    [Required]
    public DoorManual basementDoor = null!;

    protected override void OnStart()
    {
        if (Constant.CurrLevel != 7)
            return;
        Object.Angles = new(0, 75, 0);
        basementDoor.isOpen = true;
    }
}
