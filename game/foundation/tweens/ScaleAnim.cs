/// <summary>Pulses while it is switched on, to draw the eye to a button.</summary>
public class ScaleAnim : Component
{
    public float transformScale = 1.2f;

    RunningTween? pulse;

    protected override void OnEnabled()
    {
        // Resumes the pulse that OnDisabled paused, from where it stopped; a second tween would
        // scale the same object alongside it.
        if (pulse is { IsRunning: true })
        {
            pulse.Paused = false;
            return;
        }
        // The target is a size, not a factor: with 1.2, an object at scale 2 would shrink.
        pulse = Tween.Scale(
            Object,
            new(transformScale, transformScale, 1),
            new()
            {
                Time = 0.4f,
                Ease = Ease.InOutSine,
                Loop = LoopKind.PingPong,
            }
        );
    }

    protected override void OnDisabled()
    {
        if (pulse != null)
            pulse.Paused = true;
    }
}
