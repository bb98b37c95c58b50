/*
 * Copies the stored volumes into the sliders when the page opens, and writes each slider's value
 * back through its own change method.
 */
using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The cat game's settings page: how loud music and sounds are, and what the player agreed to.</summary>
public class CatSettings : Component
{
    [Required]
    public SceneObject settingsPanel = null!;

    [Required]
    public Slider backgroundMusicSlider = null!,
        SoundSlider = null!;

    public void OpenSettings()
    {
        Board.Click();
        // Both sliders are filled before the panel appears, so that it opens showing the volumes
        // in force.
        backgroundMusicSlider.Value = SoundManager.MusicVolume;
        SoundSlider.Value = SoundManager.SoundVolume;
        settingsPanel.Active = true;
        Report("MainMenu:Settings:Tap");
    }

    public void ChangeVolumeFromSlider() => SoundManager.MusicVolume = backgroundMusicSlider.Value;

    public void ChangeSound() => Board.SetSoundVolume(SoundSlider.Value);

    public void WithdrawConsent()
    {
        Report("SettingPopup:WithdrawConsentPressed");
        // Without a handler instance, the press is still reported but no consent is withdrawn.
        GDPRHandler.Instance?.WithdrawConsent();
    }

    public void OpenPrivacyPolicy()
    {
        Board.Click();
        Report("SettingPopup:PrivacyPolicyOkPressed");
        Links.Open("privacy");
    }
}
