/*
 * Connects the school's two volume sliders to everything that makes a sound, and opens the
 * settings, costume and privacy pages. On start the sliders take their values from the sound
 * board, which outlives a scene, and then pass them on to the other receivers.
 */
using static badStundent.InSchool;

namespace badStundent;

/// <summary>The school's volume settings, the teacher's dressing room, and the privacy page.</summary>
public class SchoolSettings : Component
{
    public SceneObject? settingsPanel,
        characterSelectionPanel;

    [Required]
    public Slider backgroundMusicSlider = null!,
        SoundSlider = null!;

    protected override void OnStart() => TakeOverLoudness();

    public void OpenSettings()
    {
        Board.Click();
        settingsPanel.Switch(true);
        Report("Bonkfest:MainMenu:Settings:Tap");
    }

    public void OpenStore()
    {
        Report("Bonkfest:MainMenu:CharacterSelection:Tap");
        characterSelectionPanel.Switch(true);
        Hub.costumeManager!.OnEnablePanel();
        Report("Bonkfest:MainMenu:CharacterSelectionPanel:Show");
    }

    /// <summary>Sets the sliders to the volume that the sound board has kept from the previous scene.</summary>
    void TakeOverLoudness()
    {
        backgroundMusicSlider.Value = Board.bgAudioSource.Volume;
        SoundSlider.Value = Board.genericAudioSource.Volume;
        // Both calls read the sliders, so the sliders must be set first. They carry the kept
        // volume to receivers other than the board, such as the teacher and the punchlines.
        ChangeVolumeFromSlider();
        ChangeSound();
    }

    public void ChangeVolumeFromSlider() => Board.bgAudioSource.Volume = Band.Loudness = backgroundMusicSlider.Value;

    /// <summary>
    /// One slider drives all these volumes, so a new source of effects has to join this chain to
    /// follow the setting.
    /// </summary>
    public void ChangeSound() =>
        Board.genericAudioSource.Volume =
            Board.BreakSoundrAudioSource.Volume =
            Teacher.audioSource.Volume =
            Punchline.Loudness =
            Button.Loudness =
                SoundSlider.Value;

    public void WithdrawConsent() => Report("Bonkfest:SettingPopup:WithdrawConsentPressed");

    public void OpenPrivacyPolicy()
    {
        Board.Click();
        Report("Bonkfest:SettingPopup:PrivacyPolicyOkPressed");
        Links.Open("privacy");
    }
}
