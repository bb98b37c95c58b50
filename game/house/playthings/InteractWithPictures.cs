namespace Gloomhall_5;

/// <summary>A picture on the wall. One touch tilts it, and the next one straightens it again.</summary>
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
