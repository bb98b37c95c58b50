/// <summary>A fire that dies down some time after another object has appeared.</summary>
public class TempTrukeyFireOff : Component
{
    public SceneObject? ReferOBJ,
        PrticleObject;
    public float time;
    /// <summary>
    /// isObjectCheck makes sure that the wait is started only once; isCheck lets the flames shrink.
    /// </summary>
    public bool isCheck,
        isObjectCheck;

    /// <summary>The size of the flames.</summary>
    public float particleValue = 1;

    protected override void OnFrame()
    {
        if (!isObjectCheck && ReferOBJ is { ActiveInScene: true })
        {
            isObjectCheck = true;
            Run(GoOut());
        }
        if (!isCheck || particleValue <= 0)
            return;
        Logger.Log("I am here in Update");
        // At 2 a second, the starting size of 1 is gone in half a second. The last step can fall
        // below zero, which is why the size is clamped below.
        particleValue -= 2 * Time.Delta;
        // Only the first two children are shrunk, and none if PrticleObject is missing.
        for (var i = 0; i < Math.Min(2, PrticleObject?.ChildCount ?? 0); i++)
            if (PrticleObject!.Child(i).Get<Particles>() is { } flames)
                flames.Size = Math.Max(0, particleValue);
    }

    IEnumerator<Wait> GoOut()
    {
        yield return Wait.Seconds(time);
        // The other object must still be showing when the time is up. If it isn't, the flames keep
        // their size, as the wait isn't started again.
        isCheck = ReferOBJ is { ActiveInScene: true };
    }
}
