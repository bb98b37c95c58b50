namespace Content.Screens;

/// <summary>Nothing happens to the player while he reads this page of a level.</summary>
sealed class StandsStill : Component
{
    float before = 1;

    protected override void OnEnabled()
    {
        if (!GameManager.Instance.Exists())
            return;
        before = Time.Scale;
        Time.Scale = 0;
    }

    /// What lies below may be a page too, or move slowly.
    protected override void OnDisabled()
    {
        if (GameManager.Instance.Exists())
            Time.Scale = before;
    }
}
