namespace Gloomhall_5;

/// <summary>The part of a trap that the teacher steps on. The trap disappears soon afterwards.</summary>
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
