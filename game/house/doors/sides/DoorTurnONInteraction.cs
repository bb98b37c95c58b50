/// <summary>Lets the player and the teacher use a door again.</summary>
public class DoorTurnONInteraction : Component
{
    public SceneObject? DoorToOpen;
    public DoorManual? DoorScript;

    protected override void OnEnabled()
    {
        DoorScript ??= DoorToOpen?.Get<DoorManual>();
        if (DoorScript != null)
            DoorScript.isInteractable = DoorScript.canOpenByTeacher = true;
    }

    /// <summary>A level can't name a door of the house, so it puts this object into the doorway,
    /// where it finds the door by touch.</summary>
    protected override void ContactBegan(Collider other)
    {
        if (DoorScript != null || other.InParents<DoorManual>() is not { IsLevelTrigger: false } door)
            return;
        DoorToOpen = door.Object;
        OnEnabled();
    }
}
