using Gloomhall_5;

/// <summary>Shows another picture while the player looks at it.</summary>
public class LevelBasePictureCapture : EnvironmentInteractable
{
    public SceneObject? rightPicture,
        wrongPicture;

    public override void OnDetected(bool b)
    {
        // Looking is all there is to do with it.
        GameManager.Instance?.mhud?.Toggle_Interact_Btn(false);
        if (rightPicture.Exists())
            rightPicture.Active = b;
        if (wrongPicture.Exists())
            wrongPicture.Active = !b;
    }
}
