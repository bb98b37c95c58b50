/// <summary>One of several cupboards: each opens at a tap, and one of them holds the pictures.</summary>
public class Chokey : Interactable
{
    [Required]
    public SceneObject door = null!;

    public SceneObject? pics;

    /// <summary>The pictures are in this one.</summary>
    public bool targetChokey;
    public AudioSource? chokeySound;

    protected virtual bool Opens => true;

    public override void OnInteraction()
    {
        interactionBtn.Switch(false);
        if (targetChokey)
            pics.Switch(true);
        if (Opens)
        {
            DoorLeaves.SwingOpen(door);
            chokeySound?.Play();
        }
        SwitchCollider(false);
    }
}
