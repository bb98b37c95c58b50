/// <summary>Makes the player that was chosen in the menu.</summary>
public class CharacterSelector : Component
{
    public Joystick? movementJoystick;
    public PlayerController? currentPlayerController;
    public SceneObject? playerObj;
}
