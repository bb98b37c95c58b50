/// <summary>A lid or a door that opens and shuts when it is tapped.</summary>
public class InteractableAsDoor : Interactable
{
    public bool isIterative;
    public AudioClip? openDoorSound,
        closeDoorSound;
    public SceneObject?[] door = [];

    /// <summary>The angles of each leaf when open. Its angles at the start count as closed.</summary>
    public Vector3[] doorOpenValue = [];

    [Fresh]
    public Vector3[] doorCloseValue = [];
    public bool isDoorOpen;
    public AudioSource? Sound;

    protected override void OnStart()
    {
        base.OnStart();
        doorCloseValue = DoorLeaves.AnglesOf(door);
    }

    public override void OnInteraction()
    {
        interactionBtn.Switch(isIterative);
        SwitchCollider(isIterative);
        Sound?.Play();
        SwitchThings();
        DoorLeaves.Turn(door, isDoorOpen ? doorCloseValue : doorOpenValue);
        gameManager?.soundManager.PlaySingle(isDoorOpen ? closeDoorSound : openDoorSound, 1);
        isDoorOpen = !isDoorOpen;
    }
}
