/// <summary>A lid or a leaf that is tapped open and shut.</summary>
public class InteractableAsDoor : Interactable
{
    public bool isIterative;
    public AudioClip? openDoorSound,
        closeDoorSound;
    public SceneObject?[] door = [];

    /// <summary>How each leaf stands when open; how it stands at the start counts as closed.</summary>
    public Vector3[] doorOpenValue = [];

    [Fresh]
    public Vector3[] doorCloseValue = [];
    public bool isDoorOpen;
    public AudioSource? Sound;

    protected override void OnStart()
    {
        base.OnStart();
        doorCloseValue = [.. door.Select(leaf => leaf?.LocalAngles ?? default)];
    }

    public override void OnInteraction()
    {
        if (interactionBtn.Exists())
            interactionBtn.Active = isIterative;
        if (objCol.Exists())
            objCol.Enabled = isIterative;
        Sound?.Play();
        SwitchThings();
        for (var i = 0; i < door.Length; i++)
            if (door[i].Exists())
                Tween.Rotate(door[i]!, isDoorOpen ? doorCloseValue[i] : doorOpenValue.ElementAtOrDefault(i), new() { Local = true });
        gameManager?.soundManager?.PlaySingle(isDoorOpen ? closeDoorSound : openDoorSound, 1);
        isDoorOpen = !isDoorOpen;
    }
}
