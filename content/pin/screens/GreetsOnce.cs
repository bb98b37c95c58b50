namespace PullTheString;

/// <summary>Opens the welcome panel on the first visit to the mode's menu in a run.</summary>
sealed class GreetsOnce : Component
{
    [Required]
    public SceneObject Panel = null!;

    protected override void OnStart()
    {
        if (Utilities.WasWelcomed)
            return;
        // The curtain is still down, which gives the ad for the double reward its time to come.
        AdmobAdsManagerForRaveZedAve.instance?.LoadRewardedVideo();
        Later(nameof(Greet), 1.15f);
    }

    void Greet() => Panel.Active = Utilities.WasWelcomed = true;
}
