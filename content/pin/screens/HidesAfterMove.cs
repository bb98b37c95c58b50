namespace PullTheString;

/// <summary>Hides the overlay once its card has flown off.</summary>
sealed class HidesAfterMove : Component
{
    [Required]
    public SceneObject Hidden = null!;

    protected override void OnFrame()
    {
        if (Get<MoveTween>()!.Enabled && !Tween.IsRunningOn(Object))
            Hidden.Active = false;
    }
}
