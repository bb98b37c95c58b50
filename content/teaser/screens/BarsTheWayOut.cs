namespace Content.Teaser;

/// <summary>Nobody leaves during the lesson, so the buttons for it are gone until it ends.</summary>
sealed class BarsTheWayOut : Component
{
    public SceneObject[] waysOut = [];

    protected override void OnEnabled() => DelayedSwitch.Now(waysOut, false);

    protected override void OnDisabled() => DelayedSwitch.Now(waysOut, true);
}
