/// <summary>Replaces two paintings with two others.</summary>
public class SwapPictures : Interactable
{
    public SceneObject? pictureThree,
        pictureFour;
    public AudioClip? swapPicSound;

    public override void OnInteraction()
    {
        base.OnInteraction();
        // The base class handles the tap first; this override itself only switches these two
        // pictures off.
        pictureThree.Switch(false);
        pictureFour.Switch(false);
    }
}
