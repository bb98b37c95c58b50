namespace Gloomhall_5;

/// <summary>A door that the teacher opens as she comes and shuts as she goes, without a sound.</summary>
public class DoorManualScript : DoorManual
{
    protected override void ContactBegan(Collider other) => CheckForTeacher(other.Tag);

    protected override void ContactEnded(Collider other) => CheckForTeacher(other.Tag);
}
