namespace Gloomhall_5;

/// <summary>The tall clock: a touch sets its pendulum going, the next holds it.</summary>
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
        // From wherever it was held, its swing would grow shorter with each start.
        Pendulum.LocalAngles = pendulumStartValue;
        Tween.Rotate(Pendulum, pendulumMoveValue, ToAndFro);
    }
}
