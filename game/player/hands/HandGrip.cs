namespace Gloomhall_5;

/// <summary>Keeps the held item in the player's hands, and closes the right hand or both around it.</summary>
public class HandGrip : Component
{
    [Required]
    public SceneObject leftHand = null!,
        rightHand = null!;

    [Required]
    public Animator arms = null!;

    public Grip grip;

    /// <summary>From now on, makes the hands hold items with this grip.</summary>
    public void Holds(Grip how)
    {
        grip = how;
        arms.Set("GRIP", (int)how);
    }

    protected override void OnLateFrame()
    {
        if (grip.TakesBothHands())
        {
            Position = (leftHand.Position + rightHand.Position) / 2;
            Object.LocalRotation = Quaternion.Identity;
        }
        else
        {
            Position = rightHand.Position;
            Rotation = rightHand.Rotation;
        }
    }
}
