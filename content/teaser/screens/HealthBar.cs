namespace Content.Teaser;

/// <summary>Shows how well she is bearing up: her health, less what the pranks have shaken out of her.
/// The bar drops at once, and refills slowly.</summary>
sealed class HealthBar : Component
{
    const float Fright = 0.22f,
        EachStain = 0.07f,
        StainsAtMost = 0.42f,
        Least = 0.08f,
        CalmsEachSecond = 1f / TeaserModeHealth.teacherInitialHealth,
        FillsEachSecond = 0.2f;

    [Required]
    public TeaserModeUIController teaser = null!;

    [Required]
    public Image fill = null!;

    [Required]
    public WearsDown her = null!;

    /// <summary>Says what the bar is for and, after her first fall, how often she has fallen.</summary>
    [Required]
    public Label goal = null!;

    /// <summary>Shown while she falls, to congratulate the player.</summary>
    [Required]
    public SceneObject triumph = null!;

    float shaken;
    int falls;

    protected override void OnFrame()
    {
        if (teaser.IsAtTheWheel)
            return;
        var health = her.Health / (float)TeaserModeHealth.teacherInitialHealth;
        var upsets = (her.IsStartled ? Fright : 0) + MathF.Min(StainsAtMost, her.Stains * EachStain);
        // The fright wears off only once the prank is over. Washing her doesn't help.
        shaken = MathF.Max(upsets, shaken - (her.IsStartled ? 0 : CalmsEachSecond * Time.Delta));
        if (health == 0)
            Fall();
        else
            triumph.Active = false;
        // Fright and stains can't make her fall, so they never quite empty the bar. Only the loss of all her health does.
        var bears = health == 0 ? 0 : MathF.Max(Least, health * (1 - shaken));
        if (bears < fill.FillAmount)
            fill.FillAmount = float.Lerp(fill.FillAmount, bears, 0.4f);
        else if (!her.IsStartled)
            fill.FillAmount = MathF.Min(bears, fill.FillAmount + FillsEachSecond * Time.Delta);
    }

    void Fall()
    {
        shaken = 0;
        if (triumph.Active)
            return;
        triumph.Active = true;
        goal.Text = ++falls == 1 ? "They snapped! Again?" : $"They snapped {falls} times!";
    }
}
