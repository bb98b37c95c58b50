using Whiskrun;
using static Content.CatMode.CatWords;

namespace Content.CatMode;

static class CatSounds
{
    public static SceneObject Board()
    {
        var board = new SceneObject("Sound board");
        board.Add(
            new Whiskrun.SoundManager
            {
                music = board.Add(
                    new GameplayBgMusic
                    {
                        bgMusics = Clips("music_cat", "music_school_bunny", "music_school_cowgirl", "music_school_star"),
                        audioSource = Loop("Music", null),
                        _chaseAudioSource = Loop("Chase music", "music_chase"),
                    }
                ),
                genericAudioSource = board.Part("Effects").Add<AudioSource>(),
                CatIdleAudioSource = board.Part("Cat's voice").Add<AudioSource>(),
                playerFootstepsSource = Loop("Paws", "cat_paws"),
                winSound = Clip("win_fanfare"),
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
                dialSound = Clip("keypad"),
                wrongSound = Clip("dial_wrong"),
                centralLocksuccessSound = Clip("dial_right"),
                poofSound = Clip("poof"),
                idleCatSounds = Clips("cat_meow", "purr", "purr"),
            }
        );
        return board;

        AudioSource Loop(string name, string? clip) =>
            board.Part(name).Add(new AudioSource { Loop = true, Clip = clip == null ? null : Clip(clip) });
    }
}
