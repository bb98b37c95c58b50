namespace Content.Scenes;

/// <summary>Whole until the last third of the time that a message has, and fades only then.</summary>
sealed class StaysReadable : Component
{
    /// Its alpha falls evenly.
    [Required]
    public FadeGroup Clock = null!;

    protected override void OnLateFrame() => Get<FadeGroup>()!.Alpha = MathF.Min(1, 3 * Clock.Alpha);
}
