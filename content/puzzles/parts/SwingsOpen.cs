namespace Content.Puzzles;

/// <summary>Swings open the door of the cage around her computer when switched on, and calls `Then`.</summary>
sealed class SwingsOpen : RotateTween
{
    public SceneEvent Then = new();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Then.Invoke();
    }
}
