namespace Gloomhall_5;

/// <summary>The tall clock. The first touch sets its pendulum going, and the next one stops it.</summary>
public class PendulumMovement : Plaything
{
    public bool isPendulumMoving;
    public AudioClip? PendulumSound;

    [Required]
    public SceneObject Pendulum = null!;

    public Vector3 pendulumMoveValue,
        pendulumStartValue;
    public bool isClockStarted;

    protected override void Answer()
    {
        if (objectCollider.Exists())
            objectCollider.Enabled = true;
        StartClock();
    }

    public void StartClock()
    {
        isClockStarted = !isClockStarted;
        if (!isClockStarted)
        {
            Tween.Stop(Pendulum);
            return;
        }
        // Starts at the end of the swing; if it started where it was stopped, the swing would get shorter each time.
        Pendulum.LocalAngles = pendulumStartValue;
        Tween.Rotate(Pendulum, pendulumMoveValue, ToAndFro);
    }
}
