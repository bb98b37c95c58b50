namespace Content.Teaser;

/// <summary>Her health as one sees it: first a plaster and loose hair, then a black eye and a bump, and she sits worse each time.</summary>
sealed class WearsDown : Component
{
    const int RuffledAt = 31,
        BatteredAt = 18;

    public SceneObject[] ruffled = [],
        battered = [];

    protected override void OnFrame()
    {
        var animator = Get<Animator>()!;
        // Her health is full again as she falls, but she must not look it.
        var health = animator.State() == nameof(TeaserModeAnimations.Fall) ? 0 : TeaserModeHealth.health;
        animator.Set(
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
