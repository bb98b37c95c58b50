using Gloomhall_5;

/// <summary>Shows another picture while the player looks at it.</summary>
public class LevelBasePictureCapture : EnvironmentInteractable
{
    public SceneObject? rightPicture,
        wrongPicture;

    public override void OnDetected(bool b)
    {
        if (rightPicture.Exists())
            rightPicture.Active = b;
        if (wrongPicture.Exists())
            wrongPicture.Active = !b;
    }
}
