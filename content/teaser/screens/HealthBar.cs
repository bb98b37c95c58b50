namespace Content.Teaser;

/// <summary>How she bears up: her health, less the fright that she is in and all that sticks to her. It drops at once, and fills slowly.</summary>
sealed class HealthBar : Component
{
    const float Fright = 0.22f,
        EachStain = 0.07f,
        StainsAtMost = 0.42f,
        Least = 0.08f,
        FillsEachSecond = 0.2f;

    [Required]
    public Image fill = null!;

    [Required]
    public WearsDown her = null!;

    /// <summary>What the bar is for; shown until she has fallen once.</summary>
    [Required]
    public SceneObject goal = null!;

    protected override void OnFrame()
    {
        var health = her.Health / (float)TeaserModeHealth.teacherInitialHealth;
        var nerves = (her.IsStartled ? Fright : 0) + MathF.Min(StainsAtMost, her.Stains * EachStain);
        if (health == 0)
            goal.Active = false;
        // Only bare hits make her fall, so nothing else empties it.
        var bears = health == 0 ? 0 : MathF.Max(Least, health - nerves);
        fill.FillAmount =
            bears < fill.FillAmount
                ? float.Lerp(fill.FillAmount, bears, 0.4f)
                : MathF.Min(bears, fill.FillAmount + FillsEachSecond * Time.Delta);
    }
}
