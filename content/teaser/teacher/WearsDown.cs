namespace Content.Teaser;

/// <summary>Her health as one sees it: first a plaster and loose hair, then a black eye and a bump, and she sits worse each time.</summary>
sealed class WearsDown : Component
{
    const int RuffledAt = 31,
        BatteredAt = 18;

    public SceneObject[] ruffled = [],
        battered = [];

    /// <summary>Her health is full again as she falls, but it must not look so until she is up.</summary>
    public int Health => Get<Animator>()!.State() == nameof(TeaserModeAnimations.Fall) ? 0 : TeaserModeHealth.health;

    protected override void OnFrame()
    {
        var health = Health;
        Get<Animator>()!
            .Set(
                "Wear",
                health switch
                {
                    <= BatteredAt => 2,
                    <= RuffledAt => 1,
                    _ => 0,
                }
            );
        foreach (var mark in ruffled)
            mark.Active = health <= RuffledAt;
        foreach (var mark in battered)
            mark.Active = health <= BatteredAt;
    }
}
