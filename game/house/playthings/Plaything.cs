namespace Gloomhall_5;

/// <summary>A thing in the house that is only there to be played with. When it is touched, it makes a sound and moves.</summary>
public abstract class Plaything : EnvironmentInteractable
{
    public AudioSource? Sound;

    /// <summary>True if the thing makes a sound at every touch; some make one only when they are switched on.</summary>
    protected virtual bool SoundsAtEachTouch => true;

    public override void OnInteraction()
    {
        base.OnInteraction();
        if (SoundsAtEachTouch)
            Sound?.Play();
        Answer();
    }

    protected abstract void Answer();

    protected static TweenOptions Over(float seconds) => new() { Time = seconds, Local = true };

    protected static TweenOptions ToAndFro => Over(1) with { Ease = Ease.Linear, Loop = LoopKind.PingPong };
}
