namespace Content.Teaser;

/// <summary>Nobody leaves during the lesson, so the buttons for it are gone until it ends, and Escape pauses.</summary>
sealed class BarsTheWayOut : Component
{
    public SceneObject[] waysOut = [];

    [Required]
    public Button pause = null!;

    protected override void OnEnabled() => Bar(true);

    protected override void OnDisabled() => Bar(false);

    void Bar(bool isBarred)
    {
        DelayedSwitch.Now(waysOut, !isBarred);
        pause.IsWayBack = isBarred;
    }
}
