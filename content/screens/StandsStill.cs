namespace Content.Screens;

/// <summary>Nothing happens to the player while he reads this page of a level.</summary>
sealed class StandsStill : Component
{
    /// Nothing where no level runs yet: it may come while the page is open, and time is its own then.
    float? before;

    protected override void OnEnabled()
    {
        before = GameManager.Instance.Exists() ? Time.Scale : null;
        if (before != null)
            Time.Scale = 0;
    }

    /// What lies below may be a page too, or move slowly.
    protected override void OnDisabled()
    {
        if (before is { } scale && GameManager.Instance.Exists())
            Time.Scale = scale;
    }
}
