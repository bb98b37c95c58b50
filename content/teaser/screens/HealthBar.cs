namespace Content.Teaser;

/// <summary>How much more she can take before she falls off her chair.</summary>
sealed class HealthBar : Component
{
    [Required]
    public Image fill = null!;

    [Required]
    public WearsDown her = null!;

    protected override void OnFrame() =>
        fill.FillAmount = float.Lerp(fill.FillAmount, her.Health / (float)TeaserModeHealth.teacherInitialHealth, 0.4f);
}
