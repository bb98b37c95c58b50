namespace Content.Services;

/// <summary>Shows something when the objective screen is gone. The level itself is ready behind that screen long before.</summary>
sealed class AtLevelStart : Component
{
    [Required]
    public SceneObject Shows = null!;

    protected override void OnFrame()
    {
        if (Gloomhall_5.LoadingScreen.HidesTheLevel)
            return;
        Shows.Active = true;
        Enabled = false;
    }
}
