namespace Gloomhall_5;

/// <summary>A door that the teacher opens when she comes and shuts when she leaves, without a sound.</summary>
public class DoorManualScript : DoorManual
{
    protected override void ContactBegan(Collider other) => CheckForTeacher(other.Tag);

    protected override void ContactEnded(Collider other) => CheckForTeacher(other.Tag);
}
