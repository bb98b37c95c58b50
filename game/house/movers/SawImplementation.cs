/// <summary>A saw that slides to and fro for two seconds.</summary>
public class SawImplementation : Component
{
    public Vector3 to;
    public float duration = 1,
        delay;
    public LoopKind Looptype = LoopKind.Loop;
    public Ease easing;

    protected override void OnEnabled()
    {
        StartCutting();
        // Started together with the slide, so any delay before the slide uses up part of the two
        // seconds. Showing the saw again starts both anew.
        Later(nameof(DisableObject), 2);
    }

    /// <summary>
    /// A looping slide doesn't finish by itself; switching the object off ends the show.
    /// </summary>
    public void StartCutting() =>
        Tween.Move(
            Object,
            to,
            new()
            {
                Time = duration,
                Delay = delay,
                Loop = Looptype,
                Ease = easing,
                Local = true,
            }
        );

    public void DisableObject() => Object.Active = false;
}
