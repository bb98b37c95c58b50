/*
 * Plays the pin game's audio through three sources, one each for music, effects and spoken lines.
 * The first manager to start becomes Instance, survives scene changes and follows the game state,
 * which starts and stops the music. Effects are looked up by name in a dictionary built in
 * OnStart, and the preferences are checked at each effect or line.
 */
namespace PullTheString;

public enum SoundClipName
{
    BUTTON_CLICK,
    PIN_PULLED,
    ITEM_DROPPED,
    PRANK_SUCCESS,
    BLAST,
    LEVEL_COMPLETE,
    LEVEL_FAILED,
    PIN_LOCKED,
    COINS,
}

public record struct SoundData(SoundClipName clipName, AudioClip? clip);

/// <summary>The music, effects and lines of the pin game.
/// The music continues behind every popup except those at the end of a level.</summary>
public class SoundsManager : Component
{
    public static SoundsManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public AudioSource bgMusicAudioSource = null!,
        soundEffectAudioSource = null!,
        dialoguesAudioSource = null!;
    public AudioClip? gameplayAudioClip;
    public SoundData[] soundClipsData = [];

    Dictionary<SoundClipName, AudioClip?> clipsData = [];

    protected override void OnStart()
    {
        if (Instance == null)
        {
            Instance = this;
            Scenes.Keep(Object);
            GameStateManager.OnGameStateChangedEvent += FollowState;
        }
        CheckSoundMusicStatus();
        // A name that is listed twice makes this throw, and PlaySound throws for a name that isn't
        // listed.
        clipsData = soundClipsData.ToDictionary(data => data.clipName, data => data.clip);
    }

    protected override void OnDisabled()
    {
        GameStateManager.OnGameStateChangedEvent -= FollowState;
        Button.Loudness = 1;
    }

    public static void Click() => Instance?.PlaySound(SoundClipName.BUTTON_CLICK);

    public void PlaySound(SoundClipName name)
    {
        if (PreferenceHandler.IsSoundOn)
            soundEffectAudioSource.PlayOnce(clipsData[name]);
    }

    public void PlayDialogue(AudioClip? clip)
    {
        // Lines are heard only during play. Without a state manager the comparison is false, so
        // nothing is spoken.
        if (PreferenceHandler.IsSoundOn && GameStateManager.Instance?.GetCurrentGameState() == GameState.GAMEPLAY)
            dialoguesAudioSource.PlayOnce(clip);
    }

    public void StopDialogue() => dialoguesAudioSource.Stop();

    /// <summary>
    /// Applies the preferences to the sources and the buttons, so it has to be called again after a
    /// switch changes.
    /// </summary>
    public void CheckSoundMusicStatus()
    {
        if (bgMusicAudioSource.IsRunning)
        {
            bgMusicAudioSource.IsMute = !PreferenceHandler.IsMusicOn;
            if (PreferenceHandler.IsMusicOn)
                bgMusicAudioSource.Play();
        }
        soundEffectAudioSource.IsMute = dialoguesAudioSource.IsMute = !PreferenceHandler.IsSoundOn;
        Button.Loudness = PreferenceHandler.IsSoundOn ? 1 : 0;
    }

    public void DestroySoundManagr() => Object.Destroy();

    void FollowState(GameState state)
    {
        if (!PreferenceHandler.IsMusicOn)
            return;
        StopDialogue();
        // Other states keep the current clip, so the music goes on behind a pause.
        if (state == GameState.GAMEPLAY)
            bgMusicAudioSource.Clip = gameplayAudioClip;
        if (state is GameState.LEVEL_COMPLETE or GameState.LEVEL_FAILED)
            bgMusicAudioSource.Stop();
        else if (!bgMusicAudioSource.IsPlaying)
            bgMusicAudioSource.Play();
    }
}
