namespace Gloomhall_5;

/// <summary>Keeps the held thing in the player's hands and closes them around it: the right one, or both.</summary>
public class HandGrip : Component
{
    [Required]
    public SceneObject leftHand = null!,
        rightHand = null!;

    /// <summary>Moves the arms.</summary>
    [Required]
    public Animator arms = null!;

    public Grip grip;

    /// <summary>Makes the hands hold things in this way from now on.</summary>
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
