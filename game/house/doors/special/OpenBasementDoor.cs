/// <summary>The door to the basement, which is open in the seventh level of each episode.</summary>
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
