namespace Gloomhall_5;

/// <summary>A picture that hangs crooked after a touch, and straight after the next.</summary>
public class InteractWithPictures : Plaything
{
    public AudioClip? PictureTiltSound;
    public Vector3 PictureRotationValue,
        PreviousRotationOfPicture;
    public SceneObject? EnabledObject;
    public bool isPictureTilt;

    protected override void OnStart()
    {
        base.OnStart();
        PreviousRotationOfPicture = Object.LocalAngles;
    }

    protected override void Answer() => MovePicture();

    public void MovePicture()
    {
        Tween.Rotate(Object, isPictureTilt ? PreviousRotationOfPicture : PictureRotationValue, Over(1));
        isPictureTilt = !isPictureTilt;
    }
}
