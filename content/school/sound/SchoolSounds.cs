/*
 * Builds the two objects that make the sound of a school scene. Board gives the sound manager a
 * source for each sort of sound, each on a child of its own, and a table of clips found by name.
 * Band puts one source and the music component on the same object. In both, the sources are made
 * while the component's fields are being filled, so they exist before the component is attached.
 * Neither method keeps what it makes; the caller gets the new object.
 */
using badStundent;

namespace Content.School;

/// <summary>The sound board of a school scene, and the band that plays its music.</summary>
static class SchoolSounds
{
    /// <summary>
    /// Some clips serve two fields: "bonk" is the hit and the soda can, and "kid_scream" is the
    /// calculator scream and the run. Changing such a clip changes both sounds.
    /// </summary>
    public static SceneObject Board()
    {
        // Needs a name of its own because Source hangs its children under it before the manager is
        // added. The hum is the one source that loops and starts by itself.
        var board = new SceneObject("Sound board");
        return board.With(
            new SoundManagerdivAdizedi
            {
                kidDialogueAudioSource = Source("Talk"),
                bgAudioSource = board
                    .Part("Hum")
                    .Add(
                        new AudioSource
                        {
                            Clip = Clip("school_hum"),
                            Loop = true,
                            PlaysOnWake = true,
                        }
                    ),
                genericAudioSource = Source("Effects"),
                teacherHitAudioSrc = Source("Hits"),
                screamAudioSource = Source("Screams"),
                DiscoMusicAudioSource = Source("Disco"),
                CatScratchSource = Source("Scratch", "scratch"),
                BreakSoundrAudioSource = Source("Breaking", "plate_break"),
                doorAudioSource = Source("Doors"),
                slapSound = Clip("slap"),
                hitSound = Clip("bonk"),
                throwSound = Clip("throw"),
                completeTask = Clip("task_done"),
                buttonClick = Clip("ui_pop"),
                kidCalculatorScream = Clip("kid_scream"),
                ketchupHitSound = Clip("splat"),
                dameVorlaAngrySound = Clip("vorla_anger"),
                dameVorlaAngrySound1 = Clip("vorla_scold"),
                beehiveKidSound = Clip("bees"),
                kidDiscoSound = Clip("music_school_disco"),
                plungerHitSound = Clip("plunger"),
                kidAngrySound = Clip("kid_angry"),
                kidCrySound = Clip("kid_cry"),
                kidRunSound = Clip("kid_scream"),
                kidWaterSplashSound = Clip("splash"),
                metalHitSodaCan = Clip("bonk"),
                vendingMachineCanThrow = Clip("balloon_pop"),
                fallSound = Clip("fall_whistle"),
                teacherStateChangefx = Clip("poof"),
                kidChaosScream = Clip("kid_chaos"),
                electricGunSfx = Clip("stun_gun"),
                electricImpactSfx = Clip("lamp_buzz"),
                shrinkGunSfx = Clip("shrink_gun"),
                winSound = Clip("win_fanfare"),
                failSound = Clip("fail_jingle"),
                chaseFootSteps = Clip("vorla_steps_run"),
                doorAudioClip = Clip("closet_open"),
                lockedDoorAudioClip = Clip("door_locked"),
                pickSound = Clip("pick_up"),
                kidDialogues = Clips("kid_talk", "kid_ouch"),
            }
        );

        // Without a clip the source starts empty, and the check keeps null from being looked up as
        // a name. Scratch and Breaking get a fixed clip this way, while Talk or Doors must be
        // given one before they can be heard.
        AudioSource Source(string name, string? clip = null) =>
            board.Part(name).Add(new AudioSource { Clip = clip == null ? null : Clip(clip) });
    }

    public static SceneObject Band()
    {
        // The source gets no clip here, so the band is silent until one of the clips below is put
        // into it.
        var band = new SceneObject("Band");
        return band.With(
            new GameplayBgMusic
            {
                audioSource = band.Add<AudioSource>(),
                bgMusics = Clips("music_school", "music_school_bunny", "music_school_cowgirl", "music_school_star"),
                suspenseAudioClip = Clip("music_school_suspense"),
                foodFightAudioClip = Clip("music_school_food_fight"),
            }
        );
    }
}
