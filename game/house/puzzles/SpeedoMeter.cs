/// <summary>A gauge whose needle swings from side to side and must be stopped near the top. The player has one try.</summary>
public class SpeedoMeter : Component
{
    const float SweepSeconds = 2;

    [Required]
    public SceneObject needle = null!;

    public SceneObject? winObject,
        lossObject;

    /// <summary>The object that a hit removes, and the one that appears in its place.</summary>
    public SceneObject? dartsApplied,
        dartsFinal;

    /// <summary>The angles between which the needle is swinging now, positive to the left, and how far it has got, from 0 to 1.</summary>
    public float minAngle = 90,
        maxAngle = -90,
        t;
    public bool isStarted;

    /// <summary>The angle of the needle, 0 to 360 degrees.</summary>
    public float needlePos;

    public static bool IsHit(float degrees) => degrees is > 0 and < 30 or > 320 and < 360;

    protected override void OnFrame()
    {
        if (!isStarted)
            return;
        needle.Angles = new(0, 0, float.Lerp(minAngle, maxAngle, Math.Clamp(t, 0, 1)));
        needlePos = needle.LocalAngles.Z;
        t += Time.Delta / SweepSeconds;
        if (t <= 1)
            return;
        t = 0;
        (minAngle, maxAngle) = (maxAngle, minAngle);
    }

    public void StartSpeedometer() => isStarted = true;

    public void StopSpeedometer()
    {
        if (!isStarted)
            return;
        isStarted = false;
        Run(SetBlowerValue());
    }

    public IEnumerator<Wait> SetBlowerValue()
    {
        if (IsHit(needlePos))
        {
            winObject.Switch(true);
            dartsApplied.Switch(false);
            dartsFinal.Switch(true);
        }
        else
            lossObject.Switch(true);
        yield return Wait.Seconds(3);
        Object.Destroy();
    }
}
