namespace badStundent;

/// <summary>Shakes a camera when something explodes, and can turn it slowly to one of two people.</summary>
[Spare("Films shake their own cameras, and GameManager the player's")]
public class CameraShake : Component
{
    public float shakeAmount = 0.7f,
        shakeDuration = 0.5f;

    /// <summary>Degrees that the camera turns per second.</summary>
    public float rotationSpeed = 5;
    public SceneObject? target,
        dadAI,
        momAI;
    public bool camNeedRotation;

    public void Shake() => Tween.ShakePosition(Object, new(shakeAmount), new() { Time = shakeDuration, Local = true });

    public void RotateCamera(bool male)
    {
        camNeedRotation = true;
        target = male ? dadAI : momAI;
    }

    protected override void OnFrame()
    {
        if (!camNeedRotation || !target.Exists())
            return;
        var wanted = Turn.Towards(target.Position - Position);
        var left = InSchool.DegreesBetween(Rotation, wanted);
        var step = rotationSpeed * Time.Delta;
        Rotation = left <= step ? wanted : Quaternion.Slerp(Rotation, wanted, step / left);
    }
}
