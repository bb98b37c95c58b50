namespace PullTheString;

/// <summary>Hides the overlay once its card has flown off, and plays the sound with which a puzzle begins.</summary>
sealed class HidesAfterMove : Component
{
    [Required]
    public SceneObject Hidden = null!;

    protected override void OnFrame()
    {
        if (!Get<MoveTween>()!.Enabled || Tween.IsRunningOn(Object))
            return;
        Hidden.Active = false;
        if (PreferenceHandler.IsSoundOn)
            AudioManagerRaveZedAve.instance!.playGameSounds(0);
    }
}
