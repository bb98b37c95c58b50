namespace Content.Scenes;

/// <summary>The sounds of the gameplay scenes: the short effects, and what lies under every level.</summary>
static class LevelSounds
{
    public static SceneObject Effects()
    {
        var sounds = new SceneObject("Sounds");
        // The running loop is stopped through the source beside the manager.
        var effects = sounds.Add<AudioSource>();
        sounds.Add<SoundManager>(m =>
        {
            (m.efxSource, m.newAudioSource, m.clickSource, m.dialoguesAudioSource) = (effects, Source("Buttons"), Source("Clicks"), Source("Voices"));
            (m.FootStepSound, m.TrapAlertSource) = (Source("Steps", "steps_walk"), Source("Trap alarm", "trap_alarm"));
            (m.clickSource.IgnoresPause, m.newAudioSource.IgnoresPause) = (true, true);

            (m.OPEN_DOOR, m.CLOSE_DOOR, m.OPEN_DOOR_HALLOWEEN) = (Clip("door_open"), Clip("door_close"), Clip("door_creepy"));
            (m.MAINDOOROPENSOUND, m.MAINDOORCLOSESOUND) = (Clip("main_door_open"), Clip("main_door_close"));
            (m.DOORLOCK, m.DOORSHAKESOUND, m.UNLOCKINGWITHKEY, m.LOCKOPENSOUND) = (Clip("door_locked"), Clip("door_shake"), Clip("key"), Clip("padlock_open"));
            (m.WINDOWOPENSOUND, m.WINDOWCLOSESOUND) = (Clip("window_open"), Clip("window_close"));
            (m.CABINOPENSOUND, m.CABINCLOSESOUND) = (Clip("closet_open"), Clip("closet_close"));
            (m.CARDCOLLECTION, m.DROPSOUND, m.RUNNING) = (Clip("pick_up"), Clip("drop"), Clip("steps_run"));
            (m.STUNGUN, m.FireSound, m.EggSplatSound, m.TeacherHit) = (Clip("stun_gun"), Clip("ignite"), Clip("egg_splat"), Clip("glass_hits_her"));
            (m.BUTTONCLICKSOUND, m.New_buttonClick, m.PIN_PULLED) = (Clip("ui_pop"), Clip("ui_pop"), Clip("pin_pull"));
        });
        return sounds;

        AudioSource Source(string name, string? loop = null)
        {
            var source = new SceneObject(name);
            source.SetParent(sounds);
            return source.Add<AudioSource>(s => (s.Clip, s.Loop) = (loop == null ? null : Clip(loop), loop != null));
        }
    }

    /// <summary>Found by their names: whoever speaks turns them down for a while.</summary>
    public static IEnumerable<SceneObject> Ambience(bool isHalloween)
    {
        var house = Under("Ambience Sound", isHalloween ? "halloween" : "house", 0.8f);
        if (isHalloween)
        {
            house.Add<BGSoundHandler>(b => (b.audioSource, b.halloweenClip, b.normalClip) = (house.Get<AudioSource>(), Clip("halloween"), Clip("house")));
            house.Add<HalloweenEnvLowQuality>();
        }
        yield return house;
        yield return Under("exterior", isHalloween ? "night" : "outdoors", 0.15f);
    }

    static SceneObject Under(string name, string clip, float volume)
    {
        var sound = new SceneObject(name);
        sound.Add<AudioSource>(s => (s.Clip, s.Loop, s.PlaysOnWake, s.Volume) = (Clip(clip), true, true, volume));
        return sound;
    }

    static AudioClip? Clip(string name) => Resources.Get<AudioClip>("Sounds/" + name);
}
