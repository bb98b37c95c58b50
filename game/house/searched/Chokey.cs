/// <summary>One of the cupboards that the player searches for hidden pictures. Each opens when it is tapped.</summary>
public class Chokey : Interactable
{
    [Required]
    public SceneObject door = null!;

    public SceneObject? pics;

    /// <summary>True if the hidden pictures are in this cupboard.</summary>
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
