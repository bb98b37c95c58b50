namespace Gloomhall_5;

/// <summary>The place in a trap where the teacher's foot ends its career.</summary>
public class DameVorlaDetection : Component
{
    public Vector3 CameraAngle,
        CameraPosition;

    /// <summary>Seconds until the trap disappears.</summary>
    public float DisableTrapTime;

    public SceneObject? Trap;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY)
            Later(nameof(DisableTrap), DisableTrapTime);
    }

    public void DisableTrap()
    {
        Trap.Switch(false);
    }
}
