/// <summary>Makes its object grow and shrink over and over, with a pause at full size.</summary>
public class ScaleUpDown : Component
{
    /// <summary>
    /// Size at the peak, as an absolute local scale; it is not multiplied by the starting scale.
    /// </summary>
    public Vector3 targetScale = new(1.2f);
    public float scaleDuration = 2,
        delayDuration = 1;

    Vector3 originalScale;

    protected override void OnStart()
    {
        // Taken before the loop starts, because the loop changes the scale and needs the first
        // value to shrink back to.
        originalScale = Object.LocalScale;
        Run(Breathe());
    }

    IEnumerator<Wait> Breathe()
    {
        while (true)
        {
            // Waiting for the inner run keeps growing and shrinking from overlapping.
            yield return Wait.For(Run(ScaleTo(targetScale)));
            yield return Wait.Seconds(delayDuration);
            // No pause follows here, so the next growth starts as soon as the shrinking ends.
            yield return Wait.For(Run(ScaleTo(originalScale)));
        }
    }

    IEnumerator<Wait> ScaleTo(Vector3 target)
    {
        var from = Object.LocalScale;
        // With a duration of 0 the loop is skipped and the size jumps to the target, so the
        // division never sees 0.
        for (var passed = 0f; passed < scaleDuration; passed += Time.Delta)
        {
            Object.LocalScale = Vector3.Lerp(from, target, passed / scaleDuration);
            yield return Wait.NextFrame;
        }
        // The last step inside the loop falls short of the full fraction, so the exact target is
        // set here.
        Object.LocalScale = target;
    }
}
