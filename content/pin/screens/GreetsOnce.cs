namespace PullTheString;

/// <summary>Opens the welcome panel when the player first comes to the mode's menu after the game has started.</summary>
sealed class GreetsOnce : Component
{
    [Required]
    public SceneObject Panel = null!;

    protected override void OnStart()
    {
        if (Utilities.WasWelcomed)
            return;
        // The curtain is still down, so there is time to load the ad that doubles the welcome present.
        AdmobAdsManagerForRaveZedAve.instance?.LoadRewardedVideo();
        Later(nameof(Greet), 1.15f);
    }

    void Greet() => Panel.Active = Utilities.WasWelcomed = true;
}
