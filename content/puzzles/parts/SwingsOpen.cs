namespace Content.Puzzles;

/// <summary>Swings its door open when switched on, and calls `Then`.</summary>
sealed class SwingsOpen : RotateTween
{
    public SceneEvent Then = new();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Then.Invoke();
    }
}
