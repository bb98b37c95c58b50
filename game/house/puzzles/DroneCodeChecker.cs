/// <summary>The remote control of the drone, which takes five colours.
/// One code sends the drone to the teacher, one to the player, and all others blow a fuse.</summary>
public class DroneCodeChecker : HoldsTeacher
{
    const int Letters = 5;

    public HUD? hUD;

    /// <summary>The code entered so far, the code that sends the drone to the teacher, and the one that sends it to the player.
    /// Each letter is a colour.</summary>
    public string code = "",
        proposalcode = "RGBYG",
        AttackCode = "YBRRG";
    public int count;
    public SceneObject? Fail,
        Success,
        Camera_,
        DroneOn,
        DroneOff,
        Explosion;

    protected override void OnStart() => hUD = HUD.Instance;

    public void AddString(string colors)
    {
        code += colors;
        if (++count == Letters)
            checkcode();
    }

    public void checkcode()
    {
        if (code == proposalcode || code == AttackCode)
        {
            (code == proposalcode ? Success : Fail).Switch(true);
            DroneOn.Switch(true);
        }
        else
        {
            Explosion.Switch(true);
            hUD?.joystickControl.Object.Parent.Switch(false);
        }
        new[] { DroneOff, Camera_, Object }.Switch(false);
    }

    public void emptycode()
    {
        code = "";
        count = 0;
    }
}
