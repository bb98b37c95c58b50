namespace PullTheString;

/// <summary>Hides the shade over a pin puzzle once the card with the puzzle's number has flown off,
/// and plays the sound with which the puzzle begins.</summary>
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
