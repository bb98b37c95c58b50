/*
 * Builds the object that holds the cat game's loudspeakers and fills a SoundManager with its
 * clips. Board makes the music and general sources, AddHouse adds those of the house, and Speaker
 * gives each source a child object of its own. Board then collects the sources that follow the
 * sound-effects volume, so people must already have their voices when it is called.
 */
using Whiskrun;

namespace Content.CatMode;

/// <summary>The cat game's sounds, and when each is played.</summary>
static class CatSounds
{
    /// <param name="people">The people whose voices also follow the volume slider for sounds.</param>
    public static SceneObject Board(SceneObject people)
    {
        var stand = new SceneObject("Sound board");
        // In idleCatSounds the purr stands twice, so an even pick gives it two times in three.
        var board = stand.Add(
            new Whiskrun.SoundManager
            {
                music = stand.Add(
                    new GameplayBgMusic
                    {
                        bgMusics = Clips("music_cat", "music_school_bunny", "music_school_cowgirl", "music_school_star"),
                        audioSource = stand.Speaker("Music", loops: true),
                        _chaseAudioSource = stand.Speaker("Chase music", "music_chase", loops: true),
                    }
                ),
                audioSource = stand.Speaker("Jingles"),
                genericAudioSource = stand.Speaker("Effects"),
                CatIdleAudioSource = stand.Speaker("Cat's voice"),
                playerFootstepsSource = stand.Speaker("Paws", "cat_paws", loops: true),
                winSound = Clip("win_fanfare"),
                failSound = Clip("fail_jingle"),
                chaseFootSteps = Clip("steps_run"),
                groundfloorAmbientSound = Clip("clock_tick"),
                levelFail = Clip("fail_jingle"),
                buttonClick = Clip("ui_pop"),
                completeTask = Clip("task_done"),
                HitAudio = Clip("cat_bonked"),
                CatAttack = Clip("cat_attack"),
                scratchSound = Clip("scratch"),
                pickSound = Clip("pick_up"),
                throwSound = Clip("throw"),
                InsertCoinSound = Clip("coin"),
                GameTransitionSound = Clip("transition"),
                poofSound = Clip("poof"),
                idleCatSounds = Clips("cat_meow", "purr", "purr"),
            }
        );
        // Has to come before the list below, which takes in the sources this call creates.
        AddHouse(board, stand);
        // A list taken once: a source added to people or stand later isn't in it. The two music
        // sources are left out so that the effects volume doesn't change them; chase music counts
        // as music here.
        board.sfxAudioSources =
        [
            .. people.AllInChildren<AudioSource>(),
            .. stand.AllInChildren<AudioSource>().Except([board.music.audioSource, board.music._chaseAudioSource]),
        ];
        return stand;
    }

    /// <summary>
    /// Separate sources for the hatch, ladder, lock and remarks let their sounds overlap instead of
    /// cutting one another off.
    /// </summary>
    static void AddHouse(Whiskrun.SoundManager board, SceneObject stand)
    {
        board.doorAudioSource = stand.Speaker("Hatch");
        board.drawerAudioSource = stand.Speaker("Ladder", "drawer");
        board.numpadAudioSource = stand.Speaker("Lock");
        board.playerAudioSource = stand.Speaker("Cat's remarks");
        board.doorAudioClip = Clip("door_creepy");
        board.dialSound = Clip("keypad");
        board.wrongSound = Clip("dial_wrong");
        board.centralLocksuccessSound = Clip("dial_right");
        board.hintAudioClip = Clip("hint");
        board.ratSound = Clip("mouse");
        board.startingAudio = Clip("cat_meow");
    }

    /// <summary>
    /// Without a clip the source starts empty, for code that supplies the sound when it plays; the
    /// null check keeps Clip from being asked for a sound with no name.
    /// </summary>
    static AudioSource Speaker(this SceneObject stand, string name, string? clip = null, bool loops = false) =>
        stand.Part(name).Add(new AudioSource { Loop = loops, Clip = clip == null ? null : Clip(clip) });
}
