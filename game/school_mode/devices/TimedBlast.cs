namespace badStundent;

/// <summary>A device that goes off some seconds after it has been rigged, and throws everybody around it.</summary>
public abstract class TimedBlast : PrankDevice
{
    /// <summary>How many seconds into its film the device goes off.</summary>
    const float FilmsHit = 3;

    /// <summary>How many seconds after the blast everybody is up again.</summary>
    protected abstract float LiesFor { get; }

    protected abstract void Panic();

    protected abstract void Launch(KidHitReaction kid);

    public IEnumerator<Wait> DelayedBlast(float delay)
    {
        AnimateBuildup();
        Film(after: delay - FilmsHit);
        yield return Wait.Seconds(delay);

        Bang();
        Tween.On(prop).Scale(new(1.6f), 0.15f).Scale(Vector3.One, 0.3f);
        TaskDelay();
        if (redirectionScript.teacher == null)
            LetHerHear();
        Panic();
        yield return Wait.Seconds(0.15f);
        ThrowKids();
    }

    public void ThrowKids()
    {
        foreach (var kid in redirectionScript.kidsInArea.ToArray())
            Launch(kid);
        LeaveMarks();
        ThrowTeacher(LiesFor);
        Disarm();
    }
}
