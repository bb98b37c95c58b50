namespace Content.Teaser;

/// <summary>Her health as one sees it: first a plaster and loose hair, then a cracked lens, and she sits worse each time. So she does the more sticks to her.</summary>
sealed class WearsDown : Component
{
    const int RuffledAt = 31,
        BatteredAt = 18;

    public SceneObject[] ruffled = [],
        battered = [],
        mess = [];

    /// <summary>Her health is full again as she falls, but it must not look so until she is up.</summary>
    public int Health => Get<Animator>()!.State() == nameof(TeaserModeAnimations.Fall) ? 0 : TeaserModeHealth.health;

    public int Stains { get; private set; }

    /// <summary>Some trick is at work on her.</summary>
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
