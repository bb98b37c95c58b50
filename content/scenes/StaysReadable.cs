namespace Content.Scenes;

/// <summary>Keeps a message fully visible for two thirds of its time, and only then fades it out.</summary>
sealed class StaysReadable : Component
{
    /// A hidden group that only measures the time: its alpha falls evenly from 1 to 0 while the message is shown.
    [Required]
    public FadeGroup Clock = null!;

    protected override void OnLateFrame() => Get<FadeGroup>()!.Alpha = MathF.Min(1, 3 * Clock.Alpha);
}
