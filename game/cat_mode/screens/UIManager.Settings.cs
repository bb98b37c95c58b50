/*
 * Stops and restarts the game's clock for the pause panel, and carries the slider values to and
 * from the sound settings. A tap on pause and a return to the window both end in PauseGame, and
 * ClosePausePanel undoes it. The music volume is only stored, because GameplayBgMusic reads it
 * every frame, but the effects volume has to be pushed to the sources.
 */
using static Whiskrun.InCatGame;

namespace Whiskrun;

/// Pause and settings.
public partial class UIManager
{
    [Required]
    public SceneObject pausePanel = null!,
        settingsPanel = null!;

    [Required]
    public Slider backgroundMusicSlider = null!,
        SoundSlider = null!;

    public bool isGamePaused;

    public void OpenPausePanel()
    {
        Report("Pause:Tap");
        PauseGame();
    }

    public void PauseGame()
    {
        Board.Click();
        pausePanel.Active = isGamePaused = true;
        Time.Scale = 0;
    }

    /// <summary>Whoever comes back to the window finds the game waiting for him.</summary>
    protected override void OnPaused(bool paused)
    {
        // Calls PauseGame and not OpenPausePanel, so that no tap is reported.
        if (!paused && IsPlayed)
            PauseGame();
    }

    public void ClosePausePanel()
    {
        Board.Click();
        // Goes back to full speed, whatever the scale was before the pause.
        Time.Scale = 1;
        pausePanel.Active = isGamePaused = false;
        Report("Resume:Tap");
    }

    public void OpenSettings()
    {
        Board.Click();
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
        GDPRHandler.Instance?.WithdrawConsent();
    }

    public void OpenPrivacyPolicy()
    {
        Board.Click();
        Report("SettingPopup:PrivacyPolicyOkPressed");
        Links.Open("privacy");
    }
}
