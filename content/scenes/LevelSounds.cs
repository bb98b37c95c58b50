/*
 * Creates the sound objects that gameplay scenes put into their lists. Effects builds one object
 * with the SoundManager, its sources and its clips, while Ambience yields two looping sources, one
 * for inside and one for outside. The object names in Ambience are part of the contract with the
 * game, so they can't be changed here alone.
 */
namespace Content.Scenes;

/// <summary>The sounds of the gameplay scenes: the short effects, and the background of every level.</summary>
static class LevelSounds
{
    public static SceneObject Effects()
    {
        var sounds = new SceneObject("Sounds");
        // This source is on the same object as the `SoundManager`, because `StopSound` looks for it there.
        var effects = sounds.Add<AudioSource>();
        // The manager is filled in by this callback. The sources are made on the way by the local
        // Source function, which hangs each one on a child of the sounds object.
        sounds.Add<SoundManager>(m =>
        {
            m.efxSource = effects;
            m.newAudioSource = Source("Buttons");
            m.clickSource = Source("Clicks");
            m.dialoguesAudioSource = Source("Voices");
            m.FootStepSound = Source("Steps", "steps_walk");
            m.TrapAlertSource = Source("Trap alarm", "trap_alarm");
            // These two sources keep sounding while the game is paused, so that buttons can still
            // be heard in a paused game.
            m.clickSource.IgnoresPause = true;
            m.newAudioSource.IgnoresPause = true;

            m.OPEN_DOOR = Clip("door_open");
            m.CLOSE_DOOR = Clip("door_close");
            m.OPEN_DOOR_HALLOWEEN = Clip("door_creepy");
            m.MAINDOOROPENSOUND = Clip("main_door_open");
            m.MAINDOORCLOSESOUND = Clip("main_door_close");
            m.DOORLOCK = Clip("door_locked");
            m.DOORSHAKESOUND = Clip("door_shake");
            m.UNLOCKINGWITHKEY = Clip("key");
            m.LOCKOPENSOUND = Clip("padlock_open");
            m.WINDOWOPENSOUND = Clip("window_open");
            m.WINDOWCLOSESOUND = Clip("window_close");
            m.CABINOPENSOUND = Clip("closet_open");
            m.CABINCLOSESOUND = Clip("closet_close");
            m.CARDCOLLECTION = Clip("pick_up");
            m.DROPSOUND = Clip("drop");
            m.RUNNING = Clip("steps_run");
            m.STUNGUN = Clip("stun_gun");
            m.FireSound = Clip("ignite");
            m.EggSplatSound = Clip("egg_splat");
            m.TeacherHit = Clip("glass_hits_her");
            m.BUTTONCLICKSOUND = Clip("ui_pop");
            m.New_buttonClick = Clip("ui_pop");
            m.PIN_PULLED = Clip("pin_pull");
        });
        return sounds;

        // Without a loop name the source starts with no clip and doesn't loop. With one, it holds
        // a looping clip but isn't set to play on wake, so the steps and the alarm stay silent
        // until something starts them.
        AudioSource Source(string name, string? loop = null)
        {
            var source = sounds.Part(name);
            return source.Add(new AudioSource { Clip = loop == null ? null : Clip(loop), Loop = loop != null });
        }
    }

    /// <summary>The background sounds. The game finds them by their names to turn them down while somebody is speaking.</summary>
    public static IEnumerable<SceneObject> Ambience(bool isHalloween)
    {
        // Under has to come first, because the Halloween handler below takes the AudioSource that
        // it puts on this object.
        var house = Under("Ambience Sound", isHalloween ? "halloween" : "house", 0.8f);
        if (isHalloween)
        {
            house.Add(
                new BGSoundHandler
                {
                    audioSource = house.Get<AudioSource>(),
                    halloweenClip = Clip("halloween"),
                    normalClip = Clip("house"),
                }
            );
            house.Add<HalloweenEnvLowQuality>();
        }
        else
            house.Add(new RandomBGAudioManager { audioClips = [.. Clips("house", "house_pipes", "house_pigeons")] });
        // The house starts with its plain clip, and the manager gets that clip again among its
        // three, so the plain background stays one of the choices.
        yield return house;
        yield return Under("exterior", isHalloween ? "night" : "outdoors", 0.15f);
    }

    /// <summary>
    /// Unlike the sources in Effects, this one plays as soon as it wakes. The volume sets the
    /// balance: the house at 0.8 is well above the outdoors at 0.15.
    /// </summary>
    static SceneObject Under(string name, string clip, float volume)
    {
        var sound = new SceneObject(name);
        sound.Add(
            new AudioSource
            {
                Clip = Clip(clip),
                Loop = true,
                PlaysOnWake = true,
                Volume = volume,
            }
        );
        return sound;
    }
}
