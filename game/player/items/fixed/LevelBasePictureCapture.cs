using Gloomhall_5;

/// <summary>A picture that changes while the player looks at it.</summary>
public class LevelBasePictureCapture : EnvironmentInteractable
{
    public SceneObject? rightPicture,
        wrongPicture;

    /// <summary>The picture can only be looked at.</summary>
    public override bool CanBeUsed => false;

    public override void OnDetected(bool b)
    {
        rightPicture.Switch(b);
        wrongPicture.Switch(!b);
    }
}
