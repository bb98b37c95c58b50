namespace PullTheString;

/// <summary>Opens the welcome panel on the first visit to the mode's menu in a run.</summary>
sealed class GreetsOnce : Component
{
    [Required]
    public SceneObject Panel = null!;

    protected override void OnStart()
    {
        Panel.Active = !Utilities.WasWelcomed;
        Utilities.WasWelcomed = true;
    }
}
