/*
 * Lets the player switch sound and music and open the store page or the consent popup.
 * PreferenceHandler holds the only state: a switch flips the preference, then Apply redraws the
 * popup and has SoundsManager check the new status.
 */
namespace PullTheString;

/// <summary>Settings for sound and music, with links to the store page and the ad consent.</summary>
public class SettingsPopup : PopupBase
{
    const string Screen = "MiniGame:MainMenu:Settings:";

    /// <summary>The part of each switch that is shown while the switch is on.</summary>
    [Required]
    public SceneObject onSound = null!,
        OnMusic = null!;

    protected override void OnStart()
    {
        UpdateUI();
        GAHandler.LogDesignEvent(Screen + "Show");
    }

    /// <summary>
    /// Reads the saved preferences afresh, so it must run after every change to them, as well as
    /// once at the start.
    /// </summary>
    public override void UpdateUI()
    {
        onSound.Active = PreferenceHandler.IsSoundOn;
        OnMusic.Active = PreferenceHandler.IsMusicOn;
    }

    public void OnButtonClick(string button)
    {
        SoundsManager.Click();
        switch (button)
        {
            case "sound":
                PreferenceHandler.IsSoundOn = !PreferenceHandler.IsSoundOn;
                Apply();
                break;
            case "music":
                PreferenceHandler.IsMusicOn = !PreferenceHandler.IsMusicOn;
                Apply();
                break;
            case "rateus":
                GAHandler.LogDesignEvent(Screen + "RateUsTap");
                Links.Open(Utilities.StorePage);
                break;
            case "close":
                GAHandler.LogDesignEvent(Screen + "Close");
                OnBackButtonPressed();
                break;
            case "withdrawConsent":
                GAHandler.LogDesignEvent(Screen + "WithdrawConsent");
                // Without a GDPRHandler instance nothing opens, though the tap has been logged.
                GDPRHandler.Instance?.ShowConsentWithdrawPopup();
                break;
        }
    }

    /// <summary>
    /// Call this after the preference has been flipped, since UpdateUI would otherwise draw the old
    /// value.
    /// </summary>
    void Apply()
    {
        UpdateUI();
        SoundsManager.Instance?.CheckSoundMusicStatus();
    }
}
