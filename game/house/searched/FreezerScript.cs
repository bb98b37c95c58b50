/// <summary>A freezer. The lid flies up, and the thing inside rises.</summary>
public class FreezerScript : Interactable
{
    public SceneObject? pics,
        door;

    public override void OnInteraction()
    {
        SwitchCollider(false);
        interactionBtn.Switch(false);
        if (door.Exists())
            Tween.Rotate(door, new(-90, 0, 0), new() { Local = true });
        if (pics.Exists())
            Tween.Move(pics, new(0, 1.6f, 0), new() { Local = true });
    }
}
