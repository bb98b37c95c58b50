/// <summary>Stops the player and the teacher from using a door in this level.</summary>
public class DoorTurnoffInteraction : Component
{
    public SceneObject? DoorToClose;
    public DoorManual? DoorScript;

    protected override void OnStart()
    {
        DoorScript = DoorToClose?.Get<DoorManual>();
        if (DoorScript != null)
            DoorScript.isInteractable = DoorScript.canOpenByTeacher = false;
    }
}
