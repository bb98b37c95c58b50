/// <summary>Squashes its object for a moment when switched on.</summary>
public class StretchOnEnable : Component
{
    /// <summary>
    /// The width goes to 0.4 in 0.2 seconds, then the tween calls ReturnToOrignalScale, which waits
    /// 0.2 seconds more before the last step.
    /// </summary>
    protected override void OnEnabled() => StretchTo(0.4f, 0.2f, nameof(ReturnToOrignalScale));

    public void ReturnToOrignalScale()
    {
        Logger.Log("Scale Reset");
        Later(nameof(ReturnToOrignal), 0.2f);
    }

    public void ReturnToOrignal()
    {
        Logger.Log("Scale Reset1");
        // The X scale ends at 0.29, whatever it was before; null ends the chain.
        StretchTo(0.29f, 0.05f, null);
    }

    /// <summary>
    /// Y and Z keep their values from the moment of the call.
    /// </summary>
    void StretchTo(float width, float seconds, string? then) =>
        Tween.Scale(
            Object,
            Object.LocalScale with
            {
                X = width,
            },
            new()
            {
                Time = seconds,
                Ease = Ease.InElastic,
                ThenCall = then == null ? null : (this, then),
            }
        );
}
