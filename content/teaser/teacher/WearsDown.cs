namespace Content.Teaser;

/// <summary>Shows how worn out she is: first a plaster and loose hair, then a cracked lens, and she slumps a little more each time.
/// The more stains she has, the worse she looks, too.</summary>
sealed class WearsDown : Component
{
    const int RuffledAt = 31,
        BatteredAt = 18;

    public SceneObject[] ruffled = [],
        battered = [],
        mess = [];

    /// <summary>Her health is full again as soon as she falls, but she must not look well until she is up again.</summary>
    public int Health => Get<Animator>()!.State() == nameof(TeaserModeAnimations.Fall) ? 0 : TeaserModeHealth.health;

    public int Stains { get; private set; }

    /// <summary>True while a prop is at work on her.</summary>
    public bool IsStartled => TeaserModeUIController.isItemApplying && !Get<Animator>()!.State().StartsWith(Stagehand.Rest);

    protected override void OnFrame()
    {
        var health = Health;
        Stains = 0;
        foreach (var stain in mess)
            Stains += stain.Active ? 1 : 0;
        var wear = (health, Stains) switch
        {
            (<= BatteredAt, _) or (_, >= 5) => 2,
            (<= RuffledAt, _) or (_, >= 2) => 1,
            _ => 0,
        };
        Get<Animator>()!.Set("Wear", wear);
        foreach (var mark in ruffled)
            mark.Active = health <= RuffledAt;
        foreach (var mark in battered)
            mark.Active = health <= BatteredAt;
    }
}
