/*
 * Sets up single parts of the cat game's kit, lets time pass and reads what became of them. Small
 * parts are built alone and checked as rows of Parts, while the tests that need a voice, a screen
 * or a teacher open a level with Kitten.Plays and then work through Board, Ui and Teacher. These
 * reach the level in play, so the level has to be opened before they are used.
 */
using Whiskrun;
using static Whiskrun.InCatGame;
using Jingle = Whiskrun.SoundManager.Sound;

namespace Tests;

/// <summary>What a level of the cat game can use, although none of ours does.</summary>
public class CatKitTests : KitTests
{
    /// <summary>
    /// A row builds a part, names the value to read from it, and lists pairs of seconds and the
    /// value expected then. DestroyWithDelay with a wait of 1 is still active at 0.9 and inactive
    /// at 1.1, and IsDestroyed is false both times, so the part is switched off and not destroyed.
    /// </summary>
    [Theory, MemberData(nameof(Parts))]
    public void Each_part_does_its_work_at_the_right_time(Trial trial) => Check(trial);

    // csharpier-ignore
    public static TheoryData<Trial> Parts => new()
    {
        Row(() => On(new TutorialStepCompletion(), Zone()), c => c.Object.Active, (0.1, false)),
        Row(() => { PrefManager.IsTutorial = true; return On(new TutorialStepCompletion(), Zone()); }, c => c.Object.Active, (1, true)),
        Row(() => { PrefManager.IsTutorial = true; return Visited(On(new TutorialStepCompletion(), Zone()), PlayerTag); }, c => c.Object.Active, (0.2, false)),
        Row(() => On(new CatRepositioning { ObjectToUnParent = Under(Thing(), new Model()).Object, ShouldUnParentObject = true }), c => c.ObjectToUnParent.Parent == null, (0.9, false), (1.2, true)),
        Row(() => On(new CatRepositioning { ObjectToUnParent = Under(Thing(), new Model()).Object }), c => c.ObjectToUnParent.Parent == null, (2, false)),
        Row(() => Then(On(new BaseVoiceOverManager(), new AudioSource()), c => c.PlayAudioClip(Silence(2))), c => c.audioSrc!.IsPlaying, (0.9, false), (1.2, true), (3.3, false)),
        Row(() => Then(On(new BaseVoiceOverManager(), new AudioSource { Clip = Silence(3), PlaysOnWake = true }), c => c.PlayAudioClip(Silence(1))), c => c.audioSrc!.Clip!.Seconds, (2, 3)),
        Row(() => Then(On(new Whiskrun.CameraShake()), c => c.Shake(0.7f, 0.5f)), c => c.Position.Length() switch { 0 => "still", < 0.01f => "near", _ => "far" }, (0, "still"), (0.06, "far"), (1, "near")),
        Row(() => Then(Smearable(), c => c.CakeFaceEnable()), c => (c.DameVorlaFace.Material!.Name, c.CakeSplatter.Active), (0, ("Cake", true))),
        Row(() => Then(Smearable(), c => { c.CakeFaceEnable(); c.CakeFaceDisable(); }), c => (c.DameVorlaFace.Material!.Name, c.CakeSplatter.Active), (0, ("Skin", false))),
        Row(() => On(new Whiskrun.DestroyWithDelay { waitToDestroy = 1 }), c => (c.Object.Active, c.IsDestroyed), (0.9, (true, false)), (1.1, (false, false))),
    };

    /// <summary>
    /// The face is given no material and the splatter starts inactive, so the names Skin and Cake
    /// can only come from the calls that a row makes.
    /// </summary>
    static CakeFace Smearable() =>
        On(
            new CakeFace
            {
                DameVorlaFace = On(new Model()),
                FaceMaterial = new("Skin"),
                CakeMaterial = new("Cake"),
                CakeSplatter = Thing(false),
            }
        );

    /// <summary>
    /// A drag of 6 is worth 90 degrees, or 15 for each unit. Without smoothing the view gets there
    /// at once, with pitch held at -80 if it is clamped. With smoothing it has come only 15 degrees
    /// after this one call.
    /// </summary>
    [Theory]
    [InlineData(false, true, 90, -80)]
    [InlineData(false, false, 90, -90)]
    [InlineData(true, true, 15, -15)]
    public void A_drag_turns_the_view_at_once_or_trailing_and_within_its_limits(bool smooth, bool clamps, float yaw, float pitch)
    {
        var body = Thing();
        Whiskrun.MouseLook look = new() { smooth = smooth, clampVerticalRotation = clamps };
        Pass(0.1f);

        look.LookRotation(new(6, 6), body);

        Assert.Equal(yaw, Turn.PitchYaw(body.Forward).Yaw, 0.1);
        Assert.Equal(pitch, look.Pitch, 0.1);
    }

    [Theory]
    [InlineData(Jingle.Success, "win_fanfare")]
    [InlineData(Jingle.Fail, "fail_jingle")]
    [InlineData(Jingle.ChaseFootSteps, "steps_run")]
    public void A_jingle_takes_the_place_of_the_rooms_sound_and_lasts_as_long_as_the_board_says(Jingle jingle, string heard)
    {
        var pilot = Kitten.Plays(3);
        // The source is taken before the jingle plays, so the checks below show that the jingle
        // sounds from that very source and not from a second one.
        var source = Board.GetSFXAudioSource();
        Board.ChangeSound();

        Board.PlayAudioClip(jingle);

        Assert.StartsWith(heard, source.Clip!.Name);
        // Stops 0.3 seconds short of the reported length, when the jingle must still be heard.
        pilot.Waits(Board.ReturnAudioClipLength(jingle) - 0.3f);
        Assert.True(source.IsPlaying);
        Board.StopAudio();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void The_slider_for_sounds_reaches_her_voice_and_the_films_but_not_the_music_and_outlasts_the_level()
    {
        var pilot = Kitten.Plays(3);
        Ui.settings.SoundSlider.Value = 0.25f;
        // Moving the slider only sets its value; this call hands it on to the sounds.
        Ui.settings.ChangeSound();

        // The level is started afresh before the volumes are read, so 0.25 must have been kept and
        // applied again. The music stays at 0.75.
        pilot.Presses("Pause").Presses("Again").Waits(2);
        Assert.Equal(
            (0.25f, 0.25f, 0.25f, 0.25f, 0.75f),
            (
                Teacher.audioSource.Volume,
                Dog.dogBarkAudioSource.Volume,
                Punchline.Loudness,
                Button.Loudness,
                Board.GetBackgroundAudioSource().Volume
            )
        );
        pilot.Presses("Pause").Waits(0.5f).Presses("Home").Presses("Leave").WaitsUntil(() => SceneNames.Menu.IsActive());
        // Back in the menu both are at full loudness again, so the level's 0.25 doesn't follow the
        // player out.
        Assert.Equal((1, 1), (Punchline.Loudness, Button.Loudness));
    }

    [Theory]
    [InlineData(nameof(UIManager.NextLevel), false)]
    [InlineData(nameof(UIManager.RestartOnLevelFailHelpPanel), false)]
    [InlineData(nameof(UIManager.OkButtonHintPanel), false)]
    [InlineData(nameof(UIManager.loadNext), true)]
    public void Every_way_on_opens_the_saved_level_and_leaves_nothing_of_the_last(string way, bool keepsTheScene)
    {
        var pilot = Kitten.Plays(3);
        // Kept to tell a new scene from the old one: only loadNext goes on with the same Ui
        // object.
        var before = Ui;
        // Differs from the level in play, so the text about the arcade machine can only come from
        // opening the saved level.
        PrefManager.LevelNumber = 5;

        before.Later(way, 0);
        pilot.Sees("arcade machine in the hall (0/1)").Waits(0.2f);

        Assert.Equal(keepsTheScene, before == Ui);
        // Matters most for loadNext, where the scene stays and the old level has to be taken out
        // of it.
        Assert.Single(World.FindAll<Whiskrun.LevelData>());
    }

    [Fact]
    public void She_switches_what_a_level_lists_each_after_its_delay()
    {
        var pilot = Kitten.Plays(3);
        SceneObject comes = Thing(false),
            goes = Thing();
        (Teacher.ObjectsToEnableOnFail, Teacher.TimeToEnableOnFail) = ([comes], [1]);
        (Teacher.ObjectsToDisableOnFail, Teacher.TimeToDisableOnFail) = ([goes], [2]);

        Teacher.ActivationObjects();
        Teacher.DeActivationObjects();

        // Objects and times belong together by their place in the lists. At 1.5 seconds the first
        // object has come on, at 1, and the second is still there; at 2.5 it has gone, at 2.
        pilot.Waits(1.5f);
        Assert.Equal((true, true), (comes.Active, goes.Active));
        pilot.Waits(1);
        Assert.False(goes.Active);
    }

    [Fact]
    public void At_a_place_she_says_only_the_line_that_is_due_first()
    {
        var voice = On(new Speech(), new AudioSource());
        // The clip listed first is due at 3 seconds and the other at 1, so the order of the list
        // and the order of time disagree.
        var place = On(new Whiskrun.WayPoint { audioClips = [Silence(3), Silence(1)], delaysForAudioClips = [3, 1] });

        place.Run(place.PlayFirstClip(voice));
        Pass(4);

        // At 4 seconds the longer line, due at 3, would be the current one if it had been played.
        // Finding the line of one second shows that it was dropped.
        Assert.Equal(1, voice.Current!.Seconds);
    }
}
