namespace Content.Puzzles;

/// <summary>A door that swings open when this is switched on, which also calls `Then`.</summary>
sealed class SwingsOpen : RotateTween
{
    public SceneEvent Then = new();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Then.Invoke();
    }
}
