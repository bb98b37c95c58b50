using static InLevel;

namespace Content.Puzzles;

/// <summary>A wrong code for the drone blows up in the player's face. After the smoke, the drone and his controls come back.</summary>
sealed class BlownFuse : Component
{
    const float Seconds = 1.6f;

    [Required]
    public SceneObject Drone = null!;

    protected override void OnEnabled()
    {
        Hub.ShakeCameraForTime(0.4f);
        Later(nameof(Clear), Seconds);
    }

    public void Clear()
    {
        HUD.Instance?.joystickControl.Object.Parent.Switch(true);
        Drone.Active = true;
        Object.Active = false;
    }
}
