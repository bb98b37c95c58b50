/// <summary>Gives a door back to its users.</summary>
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
}
