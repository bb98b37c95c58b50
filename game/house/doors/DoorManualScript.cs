namespace Gloomhall_5;

/// <summary>A door that silently opens when the teacher comes, and shuts when she leaves.</summary>
public class DoorManualScript : DoorManual
{
    protected override void ContactBegan(Collider other) => CheckForTeacher(other.Tag);

    protected override void ContactEnded(Collider other) => CheckForTeacher(other.Tag);
}
