using Whiskrun;
using static Content.CatMode.CatWords;

namespace Content.CatMode;

/// <summary>Which sound the cat game plays for what.</summary>
static class CatSounds
{
    /// <param name="people">Their voices follow the slider for sounds too.</param>
    public static SceneObject Board(SceneObject people)
    {
        var stand = new SceneObject("Sound board");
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
        AddHouse(board, stand);
        board.sfxAudioSources =
        [
            .. people.AllInChildren<AudioSource>(),
            .. stand.AllInChildren<AudioSource>().Except([board.music.audioSource, board.music._chaseAudioSource]),
        ];
        return stand;
    }

    static void AddHouse(Whiskrun.SoundManager board, SceneObject stand)
    {
        board.cupboardAudioSource = stand.Speaker("Cupboards");
        board.doorAudioSource = stand.Speaker("Doors");
        board.computerAudioSource = stand.Speaker("Computer");
        board.numpadAudioSource = stand.Speaker("Locks");
        board.propsAnimAudioSource = stand.Speaker("Tools");
        board.playerAudioSource = stand.Speaker("Cat's remarks");
        board.aiVoiceOverManager = stand.Speaker("Her remarks");
        board.lightSwitchAudioSource = stand.Speaker("Light switch", "light_switch");
        board.drawerAudioSource = stand.Speaker("Drawer", "drawer");
        board.speaker3dAudioSource = stand.Speaker("Radio", "music_school_star");
        board.garageDoorAudioSource = stand.Speaker("Garage door", "garage_door");

        board.hintAudioClip = Clip("hint");
        board.ratSound = Clip("mouse");
        board.cupboardAudioClipOpen = Clip("closet_open");
        board.cupboardAudioClipClose = Clip("closet_close");
        board.doorAudioClip = Clip("door_creepy");
        board.lockedDoorAudioClip = Clip("door_locked");
        board.doorUnlockingAudioClip = Clip("key");
        board.keyDropSound = Clip("keys_jingle");
        board.computerErrorSound = Clip("computer_error");
        board.emailNotificationSound = Clip("chat");
        board.computerClickSound = Clip("tick");
        board.computerWelcomeSound = Clip("energy");
        board.computerSuccessSound = Clip("star");
        board.dialSound = Clip("keypad");
        board.wrongSound = Clip("dial_wrong");
        board.centralLocksuccessSound = Clip("dial_right");
        board.vaultDoorSound = Clip("padlock_open");
        board.picSlideSound = Clip("card");
        board.tabPowerOn = Clip("energy");
        board.tabTouchSound = Clip("ui_press");
        board.tabUnlockSound = Clip("dial_right");
        board.tabWrongPasswordSound = Clip("ui_deny");
        board.screwOpeningSounds = Clip("dial");
        board.nailPullerSounds = Clip("creak_floor");
        board.nailsHammeringSounds = Clip("knock");
        board.chargerPluginSounds = Clip("tick");
        board.carHonkSound = Clip("car_horn");
        board.playerFootstepSound = Clip("cat_paws");
        board.startingAudio = Clip("cat_meow");
        board.garageDoorLockedSound = Clip("cat_hiss");
        board.windowsLockedSound = Clip("vorla_laugh_mean");
    }

    static AudioSource Speaker(this SceneObject stand, string name, string? clip = null, bool loops = false) =>
        stand.Part(name).Add(new AudioSource { Loop = loops, Clip = clip == null ? null : Clip(clip) });
}
